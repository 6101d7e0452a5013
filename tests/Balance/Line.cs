using Tormalyn;

namespace Tests.Balance;

/// What a piece of road asks and gives, for a hero as he is when he comes there. Hurts are counted in full healths of his.
sealed class Line(string place, TypicalHero hero)
{
    public const string Head =
        "place                    hero  foes damage    hp  metres   min  foes  sec each  slowest           hurts   boss sec  hurts      xp    gold   before: plays   min  weapon";

    public readonly string Place = place;
    public readonly int HeroLevel = hero.Level;
    readonly float damage = hero.Damage, hp = hero.Hp;
    readonly string weapon = hero.Weapon.name;

    public int FoeLevel;
    public float Metres, Foes, Fighting, Hurts, BossFight, BossHurts, Xp, Gold;

    float slowest;
    string slowestName = "";

    /// What he had to repeat before he dared to come here.
    public int Lessons;
    public float LessonMinutes;

    public float Minutes => (Metres / hero.MetresPerSecond + Fighting + BossFight) / 60;
    public float AllHurts => Hurts + BossHurts;

    public void Meet(BattleObjectDef foe, int level, float count)
    {
        var fight = Encounter.Of(hero, foe, level);
        Foes += count;
        Fighting += count * fight.Seconds;
        Hurts += count * fight.Hurts / hp;
        FoeLevel = Math.Max(FoeLevel, level);
        if (fight.Seconds > slowest) (slowest, slowestName) = (fight.Seconds, foe.GetName());
    }

    public void MeetBoss(BattleObjectDef boss, int level)
    {
        var fight = Encounter.Of(hero, boss, level);
        BossFight += fight.Seconds;
        BossHurts += fight.Hurts / hp;
    }

    /// This road and then the next, without a rest.
    public void GoOn(Line next)
    {
        Metres += next.Metres;
        Fighting += next.Fighting;
        Hurts += next.Hurts;
        BossFight += next.BossFight;
        BossHurts += next.BossHurts;
        Xp += next.Xp;
        Gold += next.Gold;
    }

    public override string ToString() => FormattableString.Invariant(
        $"{Place,-24} {HeroLevel,4}  {FoeLevel,4} {damage,6:0} {hp,5:0} {Metres,7:0} {Minutes,5:0.0} {Foes,5:0} {Fighting / Math.Max(Foes, 1),9:0.0} {slowest,5:0.0} {slowestName,-13} {Hurts,3:0.0} {BossFight,10:0} {BossHurts,6:0.0} {Xp,7:0} {Gold,7:0} {Lessons,15} {LessonMinutes,5:0}  {weapon}");
}
