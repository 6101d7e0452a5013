using Tormalyn;
using Xunit.Abstractions;

namespace Tests.Hero;

/// <summary>
/// <c>dotnet test tests --filter SpellBalance --logger "console;verbosity=detailed"</c> prints the results.
/// </summary>
public class SpellBalanceTests(ITestOutputHelper paper) : SpellTestBase
{
    [Fact, Trait("Speed", "Slow")]
    public void Attack_spells_deal_a_balanced_amount_of_damage_for_their_mana()
    {
        const int level = 5;
        paper.WriteLine("spell            magic   damage  enemies  damage for each magic");
        foreach (int id in new[] { SpellId.MagicMissile, SpellId.Fireball, SpellId.IceNova, SpellId.BladeRing, SpellId.Holy,
            SpellId.Lightning, SpellId.AcidRain, SpellId.GhostKnight, SpellId.LightningOrb, SpellId.Tornado, SpellId.Hydra })
        {
            // Missiles and orbs hurt only their target, and a crowd in the way would waste them.
            // So they get a single enemy.
            var crowd = id is SpellId.MagicMissile or SpellId.LightningOrb ? [SpawnStandingGoblin(0, 4)] : SpawnCrowd();
            RunFrames(2);
            CastSpell(id, level);
            RunSeconds(16);
            float damage = crowd.Sum(enemy => enemyHealth - enemy.hp), worth = damage / Game.SpellM.GetSpellCost(id);
            paper.WriteLine(FormattableString.Invariant(
                $"{Game.Data.spells.spellData[id].name,-15} {Game.SpellM.GetSpellCost(id),6} {damage,8:0} {crowd.Count(enemy => enemy.hp < enemyHealth),8} {worth,8:0}"));
            // Eight orbs of 125 damage for 50 mana can't deal more than 20 damage per mana.
            Assert.InRange(worth, id == SpellId.LightningOrb ? 20 : 40, 2000);
            Game.KillAllEnemies(reward: false, includeStatic: true, includeBosses: true);
            Vell.stamina = 1000;
            RunSeconds(1);
        }
    }
}
