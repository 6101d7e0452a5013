/*
 * Kills enemies by calling DeathEffect directly, without a fight, and checks the gold, score, kill
 * counts, loot and new enemies that follow. Each test changes a copied definition to remove
 * chance, for example with a drop chance of 0 or 100, and then spawns from it. The boss payment
 * test only reads the game's data table and spawns nothing. The hero's counters carry the results,
 * so they are read before the kill and compared after it.
 */
#pragma warning disable format // Keep the columns of the tables.
using Tormalyn;

namespace Tests.Enemies;

public class RewardTests : EnemyTestBase
{
    [Theory]
    //          gold of    gold factor  chance   gives    expected
    //          the enemy  of the mode  of gold  rewards  gold
    [InlineData(40,        1,           100,     true,    40)]
    [InlineData(40,        2.5f,        100,     true,    100)]
    [InlineData(40,        1,           0,       true,    0)]
    [InlineData(40,        1,           100,     false,   0)]
    // The least reward is 1 gold, except in modes that pay no gold.
    [InlineData(0,         1,           100,     true,    1)]
    [InlineData(40,        0,           100,     true,    0)]
    public void Killed_enemy_gives_its_gold_and_score_and_counts_once_unless_rewards_are_off(
        float enemyGold, float goldFactor, int goldChance, bool givesRewards, int expectedGold)
    {
        // The mode is set before the kill because its gold factor scales the payment: 40 * 2.5 =
        // 100.
        Game.ActiveGameMode = new GameModeDef(id: 0, E.GameModes.Endless, goldMultiple: goldFactor, xpMultiple: 1);
        var definition = CopyDefinition(E.Enemies.Goblin);
        definition.SetGold(enemyGold, goldChance);

        // These counters may not start at zero, so the assertions compare against their earlier
        // values.
        int kills = Hero.enemyKills, combo = Hero.comboCur, score = Hero.score;
        float goblinKills = PlayerManager.CurPlayer.spawnItemCounts[(int)E.Enemies.Goblin];
        int deathEvents = 0;
        var enemy = SpawnEnemy(definition);
        enemy.OnDeathEvent = _ => deathEvents++;
        enemy.DeathEffect(attackType: -1, wasDeathBox: !givesRewards);
        // The second call must change nothing. Otherwise the counters would rise by 2 and the
        // death event would fire twice.
        enemy.DeathEffect(attackType: -1, wasDeathBox: !givesRewards);

        int countedKills = givesRewards ? 1 : 0;
        Assert.Equal(expectedGold, Hero.totaledGoldAccum);
        Assert.Equal((kills + countedKills, combo + countedKills, goblinKills + countedKills),
            (Hero.enemyKills, Hero.comboCur, PlayerManager.CurPlayer.spawnItemCounts[(int)E.Enemies.Goblin]));
        // The score adds half of the sum of gold and experience. It uses the enemy's own gold, so
        // the factor of the mode has no effect on it.
        Assert.Equal(score + countedKills * ((int)enemyGold + definition.GetLootXP()) / 2, Hero.score);
        // The event fires even when rewards are off.
        Assert.Equal(1, deathEvents);
        Assert.False(enemy.Object.IsActive);
    }

    [Fact]
    public void Bosses_pay_more_gold_than_the_other_enemies_of_their_area_and_the_wraith_also_gives_experience()
    {
        var enemies = Game.Data.battleObjects.battleObjectData;
        Assert.True(enemies[(int)E.Boss.Wraith].GetLootXP() > 1000);
        foreach (var boss in enemies.Where(row => row.IsBoss()))
        {
            // The comparison takes ordinary enemies that share the first area of the boss. It uses
            // their average, so a single rich enemy may still come close to the boss.
            var others = enemies.Where(row =>
                !row.IsBoss() && row.GetSpawnType() == E.SpawnTypes.Enemy && row.appearsIn.Contains(boss.appearsIn[0]));
            Assert.True(boss.GetLootGold() > 2 * others.Average(row => row.GetLootGold()), boss.GetName());
        }
    }

    [Fact]
    public void Only_the_first_boss_is_certain_to_drop_a_chest()
    {
        var boss = CopyDefinition((int)E.Boss.GoblinKing);
        // Without loot tables, ordinary loot cannot disturb the count of items below.
        boss.lootTableIds = [];
        for (int i = 0; i < 2; i++)
        {
            SpawnEnemy(boss).DeathEffect(attackType: -1);
            // Counts the filled inventory slots. The first kill adds one item, and the second must
            // leave the count at 1.
            Assert.Equal(1, Game.CurPlayerInv.items!.Count(item => item is not null));
        }
    }

    [Fact]
    public void Three_enemies_come_out_of_an_enemy_that_contains_three()
    {
        var definition = CopyDefinition(E.Enemies.Ooze);
        definition.spawnOnDeathIDs = [(int)E.Enemies.Goblin];
        definition.spawnOnDeathChances = [100];
        definition.spawnOnDeathAmount = 3;
        SpawnEnemy(definition).DeathEffect(attackType: -1);
        RunFrames(2);
        // The killed enemy is no longer active, so only the three new ones are counted.
        Assert.Equal(3, Game.GetAllActiveEnemies().Count);
    }

    [Fact]
    public void Enemy_does_not_die_while_the_hero_is_dead()
    {
        var enemy = SpawnEnemy(CopyDefinition(E.Enemies.Goblin));
        // With the hero marked dead, DeathEffect must return without killing the enemy. The flag
        // is set back at the end.
        Hero.isAlive = false;
        enemy.DeathEffect(attackType: -1);
        Assert.True(enemy.isAlive);
        Hero.isAlive = true;
    }
}
