using Tormalyn;

namespace Tests.Enemies;

public class RewardTests : EnemyTestBase
{
    [Theory]
    //          gold  mode  chance  rewarded  pays
    [InlineData(40,   1,    100,    true,     40)]
    [InlineData(40,   2.5f, 100,    true,     100)]
    [InlineData(40,   1,    0,      true,     0)]
    [InlineData(40,   1,    100,    false,    0)]
    // A kill is never worth nothing, unless the place pays no gold at all.
    [InlineData(0,    1,    100,    true,     1)]
    [InlineData(40,   0,    100,    true,     0)]
    public void A_kill_pays_what_its_row_and_the_place_say(float gold, float mode, int chance, bool rewarded, int pays)
    {
        Game.ActiveGameMode = new GameModeDef(0, E.GameModes.Endless, mode, 1);
        var row = CopyDefinition(E.Enemies.Goblin);
        row.SetGold(gold, chance);
        int kills = Hero.enemyKills, combo = Hero.comboCur, score = Hero.score;
        float counted = PlayerManager.CurPlayer.spawnItemCounts[(int)E.Enemies.Goblin];
        int told = 0;
        var foe = SpawnEnemy(row);
        foe.OnDeathEvent = _ => told++;
        foe.DeathEffect(-1, !rewarded);
        foe.DeathEffect(-1, !rewarded);

        int one = rewarded ? 1 : 0;
        Assert.Equal(pays, Hero.totaledGoldAccum);
        Assert.Equal((kills + one, combo + one, counted + one),
            (Hero.enemyKills, Hero.comboCur, PlayerManager.CurPlayer.spawnItemCounts[(int)E.Enemies.Goblin]));
        Assert.Equal(score + one * ((int)gold + row.GetLootXP()) / 2, Hero.score);
        Assert.Equal(1, told);
        Assert.False(foe.Object.IsActive);
    }

    [Fact]
    public void Nobody_dies_while_the_hero_lies_there()
    {
        var foe = SpawnEnemy(CopyDefinition(E.Enemies.Goblin));
        Hero.isAlive = false;
        foe.DeathEffect(-1);
        Assert.True(foe.isAlive);
        Hero.isAlive = true;
    }
}
