using Tormalyn;

namespace Tests.Enemies;

public class EnemyBehaviorTests : EnemyTestBase
{
    [Theory]
    //          mode                   loops growth master status  level
    [InlineData(E.GameModes.Hero,         2, 2,     false, 0,      7)]
    [InlineData(E.GameModes.Endless,      2, 3,     false, 0,      7)]
    [InlineData(E.GameModes.DailyDungeon, 2, 3,     false, 0,      4)]
    [InlineData(E.GameModes.WorldMapBattle, 0, 5,   true,  3,      11)]
    [InlineData(E.GameModes.WorldMapBattle, 0, 5,   true,  1,      1)]
    public void Later_rounds_bring_stronger_foes(E.GameModes mode, int loops, int growth, bool isMaster, int status, int level)
    {
        Game.ActiveGameMode = new GameModeDef(0, mode, 1, 1) { enemyLevelGrowth = growth, isMaster = isMaster };
        Game.ActiveMapNode = Game.Data.mapNodeData.mapData[NodeId.VellsHouse];
        PlayerManager.CurPlayer.MapInfo.nodeStatus[NodeId.VellsHouse] = status;
        Game.LevelM.completionLoops = loops;
        var row = CopyDefinition(E.Enemies.Goblin);
        var foe = SpawnEnemy(row);
        Assert.Equal(level, foe.spawnedLevel);
        Assert.Equal(row.AttribHP + row.GrowthHP * (level - 1), foe.hp, 0.01f);
    }

    [Fact]
    public void They_walk_their_whole_way_and_shoot_from_every_place_that_says_so()
    {
        var row = CopyDefinition(E.Enemies.Wizards);
        Vector3[] way = [new(1.5f, 6, 0), new(1, 4.5f, 0), new(-1, 4.5f, 0)];
        row.movement = [new(way, [0.5f, 0, 0], [1, 1, 2], [true, false, true], -1)];
        var foe = SpawnEnemy(row, y: 8);
        var places = new HashSet<int>();
        int shots = 0;
        for (int i = 0; i < 600; i++)
        {
            RunFrames(1);
            for (int at = 0; at < way.Length; at++)
                if (Vector3.Distance(foe.GetPivotPosition(), way[at]) < 0.15f) places.Add(at);
            shots = Math.Max(shots, Shots.Count());
        }
        Assert.Equal([0, 1, 2], places.Order());
        Assert.Equal(2, shots);
    }

    [Fact]
    public void Who_stops_on_his_way_shoots_from_there_again_and_again()
    {
        var row = CopyDefinition(E.Enemies.DarkElves);
        row.movement = [new([new(2, 4.5f, 0)], [0], [1], [true], 1)];
        row.AttribAttackRate = 1;
        var foe = SpawnEnemy(row, x: 2, y: 5);
        RunSeconds(0.5f);
        Assert.True(foe.stopMovement);
        var place = foe.Transform.Position;
        RunSeconds(5);
        Assert.Equal(place, foe.Transform.Position);
        Assert.InRange(Game.genericCleanupList.Count(entry => entry.Value is EnemyProjectile), 5, 7);
    }

    [Theory, InlineData(E.Enemies.AcidBat), InlineData(E.Enemies.IceSkulls)]
    public void Who_has_no_place_to_shoot_from_shoots_on_his_way(E.Enemies kind)
    {
        SpawnEnemy(CopyDefinition(kind), y: 8);
        RunSeconds(1.5f);
        Assert.Single(Game.genericCleanupList, entry => entry.Value is EnemyProjectile);
    }

    [Fact]
    public void The_sign_comes_a_moment_before_the_blow_and_the_first_blow_comes_soon()
    {
        var row = CopyDefinition(E.Enemies.Goblin);
        (row.AttribAttackRate, row.AttribHP) = (2, 1000);
        var foe = SpawnEnemy(row, y: 1);
        int sign = 0, blow = 0, second = 0;
        for (int frame = 1; frame < 200; frame++)
        {
            RunFrames(1);
            if (sign == 0 && foe.attackSymbolUI!.isActive) sign = frame;
            if (blow == 0 && foe.attackCount == 1) blow = frame;
            if (second == 0 && foe.attackCount == 2) second = frame;
        }
        Assert.InRange(sign, 17, 20);
        Assert.InRange(blow, 29, 32);
        Assert.InRange(second - blow, 120, 142);
    }

    [Fact]
    public void Those_who_press_on_the_hero_are_counted_until_they_are_gone()
    {
        var row = CopyDefinition(E.Enemies.BabyBat2);
        Hero.Controller.curSpeed = 3;
        Enemy killed = SpawnEnemy(row, y: 1), removed = SpawnEnemy(row, y: 1), pushed = SpawnEnemy(row, y: 1);
        RunFrames(1);
        Assert.Equal(3, Game.LevelM.enemiesAtPlayer);
        Assert.Equal(0, Hero.Controller.curSpeed);
        killed.DeathEffect(-1);
        removed.KillEnemy();
        pushed.Knockback(2, 0);
        Assert.Equal(0, Game.LevelM.enemiesAtPlayer);
    }

    [Fact]
    public void A_bush_bursts_at_a_touch_and_a_stump_hurts_once()
    {
        int kills = Hero.enemyKills;
        var bush = SpawnEnemy(CopyDefinition((int)E.StaticEnemies.Bush), y: 1);
        RunFrames(2);
        Assert.False(bush.isAlive);
        Assert.True(bush.deathSpriteT!.Object.IsActive);
        Assert.Equal(kills, Hero.enemyKills);

        float health = Hero.stamina;
        var stump = SpawnEnemy(CopyDefinition((int)E.StaticEnemies.Stump), y: 1);
        RunFrames(60);
        Assert.True(stump.isAlive && stump.stoppedPlayer);
        Assert.True(Hero.stamina < health);
        health = Hero.stamina;
        RunFrames(60);
        Assert.Equal(health, Hero.stamina, 0.2f);
    }

    [Fact]
    public void The_dead_leave_the_road_also_when_only_ruins_are_left()
    {
        var stump = SpawnEnemy(CopyDefinition((int)E.StaticEnemies.Stump));
        stump.DeathEffect(-1);
        Hero.Controller.IsStopped = false;
        RunSeconds(12);
        Assert.False(stump.Object.IsActive);
        Assert.Empty(Game.ActiveEnemyMap);
    }

    [Fact]
    public void A_frozen_one_stands_and_goes_on_later()
    {
        var foe = SpawnEnemy(CopyDefinition(E.Enemies.Goblin));
        RunFrames(10);
        foe.Freeze(2);
        float y = foe.Transform.Position.Y;
        RunSeconds(1.7f);
        Assert.Equal(y, foe.Transform.Position.Y, 0.01f);
        foe.Freeze(2);
        RunSeconds(0.5f);
        Assert.False(foe.frozen);
        Assert.True(foe.Transform.Position.Y < y - 0.3f);
    }

    [Fact]
    public void Sixty_foes_cost_no_memory()
    {
        Hero.Controller.canPlayerInput = false;
        for (int i = 0; i < 60; i++)
        {
            var row = CopyDefinition(new[] { E.Enemies.Goblin, E.Enemies.Spider, E.Enemies.Bat, E.Enemies.Ogre }[i % 4]);
            (row.AttribSpeed, row.AttribHP) = (0.05f, 1000);
            SpawnEnemy(row, x: i % 8 - 3.5f, y: 3 + i / 8);
        }
        RunSeconds(3);
        Assert.InRange(MeasureAllocatedBytes(() => RunSeconds(5)), 0, 500);
    }

    static IEnumerable<EnemyProjectile> Shots =>
        Game.genericCleanupList.Select(entry => entry.Value).OfType<EnemyProjectile>();
}
