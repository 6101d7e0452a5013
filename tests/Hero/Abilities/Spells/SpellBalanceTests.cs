using Tormalyn;
using Xunit.Abstractions;

namespace Tests.Hero;

/// <summary>
/// Compares the damage of the attack spells with their mana cost. To see the results, run
/// <c>dotnet test tests --filter SpellBalanceTests --logger "console;verbosity=detailed"</c>.
/// </summary>
public class SpellBalanceTests(ITestOutputHelper output) : SpellTestBase
{
    static readonly int[] attackSpells =
    [
        SpellId.MagicMissile, SpellId.Fireball, SpellId.IceNova, SpellId.BladeRing, SpellId.Holy, SpellId.Lightning,
        SpellId.AcidRain, SpellId.GhostKnight, SpellId.LightningOrb, SpellId.Tornado, SpellId.Hydra,
    ];

    [Fact, Trait("Speed", "Slow")]
    public void Each_attack_spell_deals_20_to_2000_damage_per_point_of_mana()
    {
        const int level = 5;
        output.WriteLine("spell             mana   damage  enemies  damage per mana");
        foreach (int id in attackSpells)
        {
            // Missiles and orbs damage only their target and are lost if they hit another enemy, so they get one enemy.
            bool needsSingleEnemy = id is SpellId.MagicMissile or SpellId.LightningOrb;
            var enemies = needsSingleEnemy ? [SpawnStationaryGoblin(0, 4)] : SpawnCrowd();
            RunFrames(2);
            CastSpell(id, level);
            RunSeconds(16);

            string name = Game.Data.spells.spellData[id].name;
            int cost = Game.SpellM.GetSpellCost(id);
            float damage = enemies.Sum(enemy => enemyHealth - enemy.hp);
            float damagePerMana = damage / cost;
            int hitCount = enemies.Count(enemy => enemy.hp < enemyHealth);
            output.WriteLine(FormattableString.Invariant(
                $"{name,-15} {cost,6} {damage,8:0} {hitCount,8} {damagePerMana,8:0}"));

            // Eight orbs of 125 damage for 50 mana can't deal more than 20 damage per mana.
            Assert.InRange(damagePerMana, id == SpellId.LightningOrb ? 20 : 40, 2000);

            Game.KillAllEnemies(reward: false, includeStatic: true, includeBosses: true);
            Vell.stamina = 1000;
            RunSeconds(1);
        }
    }
}
