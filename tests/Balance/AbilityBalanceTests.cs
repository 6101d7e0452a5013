using Tests.Hero;
using Tormalyn;
using Xunit.Abstractions;

namespace Tests.Balance;

/// <summary>
/// <c>dotnet test tests --filter AbilityTests --logger "console;verbosity=detailed"</c> prints what everything does to
/// the same crowd.
/// </summary>
public class AbilityBalanceTests(ITestOutputHelper paper) : HeroTestBase
{
    /// <summary>Seconds that an ability is watched.</summary>
    const int watched = 12;

    /// <summary>What twelve foes may lose at most: as much as the strongest of them has.</summary>
    const float absurd = 12 * 8000;

    /// <summary>
    /// The skulls are to obliterate. A missile is lost on whoever walks before its target, so it is tried on one foe.
    /// </summary>
    const string doomSkull = "Doom Skull";

    record Line(string Name, float Damage, int Reached, float First, float Last, string Cost, float Rest)
    {
        public const string Head = "                            damage  reached  from   to s  cost       rest s";
        public override string ToString() =>
            FormattableString.Invariant($"{Name,-24} {Damage,9:0} {Reached,8} {First,5:0.0} {Last,5:0.0}   {Cost,-9} {Rest,5:0}");
    }

    Line Try(string name, string cost, float rest, Action use, int foes = 12)
    {
        Rng.Seed(1);
        var crowd = new Crowd(foes);
        Vell.magic = 1000;
        use();
        float first = 0, last = 0, damage = 0;
        for (int frame = 1; frame <= watched * 60; frame++)
        {
            World.Step();
            if (crowd.Damage == damage) continue;
            damage = crowd.Damage;
            last = frame / 60f;
            if (first == 0) first = last;
        }
        var line = new Line(name, crowd.Damage, crowd.HitEnemyCount, first, last, cost, rest);
        paper.WriteLine(line.ToString());
        return line;
    }

    static readonly int[] weapons =
    [
        ItemId.StarChunk, ItemId.Shuriken, ItemId.Bomb, ItemId.MegaBomb, ItemId.DoomSkull, ItemId.Snowball, ItemId.HolyBomb,
        ItemId.MagicMissileScroll, ItemId.ThrowingAxes, ItemId.FireballScroll, ItemId.ChargedRelic, ItemId.LightningScroll,
        ItemId.BombBrigade, ItemId.KnightsSoulShard, ItemId.DaggerFan, ItemId.ApprenticesBow, ItemId.BasicSlingshot, ItemId.WoodenBoomerang,
        ItemId.HerosBow, ItemId.HerosSlingshot, ItemId.HerosBoomerang, ItemId.FlameStaff, ItemId.HerosFlameStaff, ItemId.SacredChime,
        ItemId.HerosSacredChime, ItemId.OrnamentBomb, ItemId.WindRod, ItemId.HerosWindRod
    ];

    /// <summary>Those that strike by themselves.</summary>
    static readonly int[] strikes =
    [
        SpellId.MagicMissile, SpellId.Fireball, SpellId.IceNova, SpellId.BladeRing, SpellId.Holy, SpellId.Lightning, SpellId.AcidRain,
        SpellId.GhostKnight, SpellId.LightningOrb, SpellId.Tornado, SpellId.Hydra
    ];

    [Fact, Trait("Speed", "Slow")]
    public void Nothing_that_is_meant_to_hurt_is_useless_or_absurd()
    {
        List<Line> all = [];
        paper.WriteLine(Line.Head);
        foreach (int id in weapons)
        {
            var item = Game.UseItemM.GetItemById(id)!;
            all.Add(Try(item.name, $"{item.cost}{(item.costType == 1 ? " epic" : "")}", Game.UseItemM.GetItemCooldown(id),
                () => Game.UseItemM.UseItem(id, forceUse: true)));
        }
        foreach (int id in strikes)
            foreach (int level in new[] { 1, 5 })
                all.Add(Try($"{Game.SpellM.GetSpellById(id)!.name} {level}", $"{Game.SpellM.GetSpellCost(id)} mana",
                    Game.SpellM.GetSpellCooldown(id),
                    () => Game.SpellM.UseSpell(id, isFreeCast: true, level), foes: id == SpellId.MagicMissile ? 1 : 12));
        foreach (int id in new[] { PetId.Dragon, PetId.Bear })
        {
            (SavedHero.PetInfo.petLevels[id], SavedHero.PetInfo.curPet) = (6, id);
            var pet = Game.PetM.SpawnPet()!;
            RunSeconds(3);
            all.Add(Try(pet.petDef!.name, "", pet.GetModifiedTriggerRate(), Game.PetM.DoPetAction));
        }
        Assert.All(all, line =>
            Assert.True(line.Reached > 0 && (line.Damage < absurd || line.Name == doomSkull) && line.First < 3.5f, $"{line}"));
    }
}
