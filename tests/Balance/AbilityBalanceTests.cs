using Tests.Hero;
using Tormalyn;
using Xunit.Abstractions;

namespace Tests.Balance;

/// <summary>
/// Tries each weapon item, attack spell and attacking pet on the same crowd of enemies. To see the results, run
/// <c>dotnet test tests --filter AbilityBalanceTests --logger "console;verbosity=detailed"</c>.
/// </summary>
public class AbilityBalanceTests(ITestOutputHelper output) : HeroTestBase
{
    const int secondsPerAbility = 12;

    /// <summary>
    /// The limit for the total damage of an ability: twelve times the health of the strongest normal enemy, because the
    /// crowd consists of twelve enemies.
    /// </summary>
    const float maxDamage = 12 * 8000;

    /// <summary>The one item that is meant to do more than <see cref="maxDamage"/>.</summary>
    const string doomSkull = "Doom Skull";

    static readonly int[] weaponItems =
    [
        ItemId.StarChunk, ItemId.Shuriken, ItemId.Bomb, ItemId.MegaBomb, ItemId.DoomSkull, ItemId.Snowball, ItemId.HolyBomb,
        ItemId.MagicMissileScroll, ItemId.ThrowingAxes, ItemId.FireballScroll, ItemId.ChargedRelic, ItemId.LightningScroll,
        ItemId.BombBrigade, ItemId.KnightsSoulShard, ItemId.DaggerFan, ItemId.ApprenticesBow, ItemId.BasicSlingshot, ItemId.WoodenBoomerang,
        ItemId.HerosBow, ItemId.HerosSlingshot, ItemId.HerosBoomerang, ItemId.FlameStaff, ItemId.HerosFlameStaff, ItemId.SacredChime,
        ItemId.HerosSacredChime, ItemId.OrnamentBomb, ItemId.WindRod, ItemId.HerosWindRod
    ];

    static readonly int[] attackSpells =
    [
        SpellId.MagicMissile, SpellId.Fireball, SpellId.IceNova, SpellId.BladeRing, SpellId.Holy, SpellId.Lightning, SpellId.AcidRain,
        SpellId.GhostKnight, SpellId.LightningOrb, SpellId.Tornado, SpellId.Hydra
    ];

    /// <summary>The result of one ability.</summary>
    /// <param name="FirstHit">Seconds from the use of the ability to its first hit.</param>
    /// <param name="LastHit">Seconds from the use of the ability to its last hit.</param>
    record AbilityResult(
        string Name, float Damage, int HitEnemyCount, float FirstHit, float LastHit, string Cost, float Cooldown)
    {
        public const string TableHeader = "                            damage  enemies  from   to s  cost       cooldown s";

        public override string ToString() => FormattableString.Invariant(
            $"{Name,-24} {Damage,9:0} {HitEnemyCount,8} {FirstHit,5:0.0} {LastHit,5:0.0}   {Cost,-9} {Cooldown,5:0}");
    }

    [Fact, Trait("Speed", "Slow")]
    public void Every_attack_ability_hits_within_four_seconds_and_is_not_overpowered()
    {
        List<AbilityResult> results = [];
        output.WriteLine(AbilityResult.TableHeader);
        foreach (int id in weaponItems) results.Add(TryItem(id));
        foreach (int id in attackSpells)
        {
            results.Add(TrySpell(id, level: 1));
            results.Add(TrySpell(id, level: 5));
        }

        foreach (int id in new[] { PetId.Dragon, PetId.Bear }) results.Add(TryPet(id));

        Assert.All(results, result =>
        {
            bool isDamageAllowed = result.Damage < maxDamage || result.Name == doomSkull;
            Assert.True(result.HitEnemyCount > 0 && isDamageAllowed && result.FirstHit < 3.5f, $"{result}");
        });
    }

    AbilityResult TryItem(int id)
    {
        var item = Game.UseItemM.GetItemById(id)!;
        string currency = item.costType == 1 ? " epic" : "";
        return TryAbility(item.name, $"{item.cost}{currency}", Game.UseItemM.GetItemCooldown(id),
            () => Game.UseItemM.UseItem(id, forceUse: true));
    }

    AbilityResult TrySpell(int id, int level)
    {
        // Each missile damages only its target and is lost if it hits another enemy first. So there is only one enemy.
        int enemyCount = id == SpellId.MagicMissile ? 1 : 12;
        string name = $"{Game.SpellM.GetSpellById(id)!.name} {level}";
        return TryAbility(name, $"{Game.SpellM.GetSpellCost(id)} mana", Game.SpellM.GetSpellCooldown(id),
            () => Game.SpellM.UseSpell(id, isFreeCast: true, level), enemyCount);
    }

    AbilityResult TryPet(int id)
    {
        SavedHero.PetInfo.petLevels[id] = 6;
        SavedHero.PetInfo.curPet = id;
        var pet = Game.PetM.SpawnPet()!;
        RunSeconds(3);
        return TryAbility(pet.petDef!.name, "", pet.GetModifiedTriggerRate(), Game.PetM.DoPetAction);
    }

    /// <summary>Uses an ability on a crowd, and prints and returns the result.</summary>
    AbilityResult TryAbility(string name, string cost, float cooldown, Action useAbility, int enemyCount = 12)
    {
        Rng.Seed(1);
        var crowd = new Crowd(enemyCount);
        Vell.magic = 1000;
        useAbility();

        float firstHit = 0, lastHit = 0, damage = 0;
        for (int frame = 1; frame <= secondsPerAbility * 60; frame++)
        {
            World.Step();
            if (crowd.TotalDamage == damage) continue;

            damage = crowd.TotalDamage;
            lastHit = frame / 60f;
            if (firstHit == 0) firstHit = lastHit;
        }

        var result = new AbilityResult(name, crowd.TotalDamage, crowd.HitEnemyCount, firstHit, lastHit, cost, cooldown);
        output.WriteLine(result.ToString());
        return result;
    }
}
