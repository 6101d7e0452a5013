using Tormalyn;

namespace Tests.Balance;

/// <summary>
/// What a piece of road asks and gives, for a hero as he is when he comes there. Hurts are counted in full healths of
/// his.
/// </summary>
sealed class StageEstimate(string place, TypicalHero hero)
{
    public const string TableHeader =
        "place                    hero  foes damage    hp  metres   min  foes  sec each  slowest           hurts   boss sec  hurts      xp    gold   before: plays   min  weapon";

    public readonly string Place = place;
    public readonly int HeroLevel = hero.Level;
    readonly float damage = hero.Damage, hp = hero.Hp;
    readonly string weapon = hero.Weapon.name;

    public int EnemyLevel;
    public float Meters, EnemyCount, FightSeconds, Hurts, BossSeconds, BossHealthBarsLost, Xp, Gold;

    float slowest;
    string slowestName = "";

    /// <summary>What he had to repeat before he dared to come here.</summary>
    public int Lessons;
    public float PracticeMinutes;

    public float Minutes => (Meters / hero.MetersPerSecond + FightSeconds + BossSeconds) / 60;
    public float TotalHealthBarsLost => Hurts + BossHealthBarsLost;

    public void AddEnemies(BattleObjectDef foe, int level, float count)
    {
        var fight = FightEstimate.Estimate(hero, foe, level);
        EnemyCount += count;
        FightSeconds += count * fight.Seconds;
        Hurts += count * fight.HealthLost / hp;
        EnemyLevel = Math.Max(EnemyLevel, level);
        if (fight.Seconds > slowest) (slowest, slowestName) = (fight.Seconds, foe.GetName());
    }

    public void AddBoss(BattleObjectDef boss, int level)
    {
        var fight = FightEstimate.Estimate(hero, boss, level);
        BossSeconds += fight.Seconds;
        BossHealthBarsLost += fight.HealthLost / hp;
    }

    /// <summary>This road and then the next, without a rest.</summary>
    public void Append(StageEstimate next)
    {
        Meters += next.Meters;
        FightSeconds += next.FightSeconds;
        Hurts += next.Hurts;
        BossSeconds += next.BossSeconds;
        BossHealthBarsLost += next.BossHealthBarsLost;
        Xp += next.Xp;
        Gold += next.Gold;
    }

    public override string ToString() => FormattableString.Invariant(
        $"{Place,-24} {HeroLevel,4}  {EnemyLevel,4} {damage,6:0} {hp,5:0} {Meters,7:0} {Minutes,5:0.0} {EnemyCount,5:0} {FightSeconds / Math.Max(EnemyCount, 1),9:0.0} {slowest,5:0.0} {slowestName,-13} {Hurts,3:0.0} {BossSeconds,10:0} {BossHealthBarsLost,6:0.0} {Xp,7:0} {Gold,7:0} {Lessons,15} {PracticeMinutes,5:0}  {weapon}");
}
