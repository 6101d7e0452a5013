/*
 * Checks how enemies get their level, follow a path, attack, touch the hero, freeze and disappear.
 * The base class has already started a run with a standing hero, so a test copies a definition,
 * changes the copy and spawns an enemy from it. It then advances the game, often frame by frame,
 * and reads the state of the enemy, the hero or the game's lists. Sixty frames make one second.
 */
#pragma warning disable format // Keep the columns of the tables.
using Tormalyn;

namespace Tests.Enemies;

public class EnemyBehaviorTests : EnemyTestBase
{
    static IEnumerable<EnemyProjectile> Projectiles =>
        Game.genericCleanupList.Select(entry => entry.Value).OfType<EnemyProjectile>();

    /// <summary>
    /// Endless fits 1 + 2 * 3 = 7, and the master stage 1 + 5 * (3 - 1) = 11, so a status of 1 adds
    /// nothing. The same 2 and 3 give only 4 in DailyDungeon, so the mode matters too.
    /// </summary>
    [Theory]
    //          mode                        completed  levels     is master  stage   expected
    //                                      rounds     per round  stage      status  enemy level
    [InlineData(E.GameModes.Hero,           2,         2,         false,     0,      7)]
    [InlineData(E.GameModes.Endless,        2,         3,         false,     0,      7)]
    [InlineData(E.GameModes.DailyDungeon,   2,         3,         false,     0,      4)]
    [InlineData(E.GameModes.WorldMapBattle, 0,         5,         true,      3,      11)]
    [InlineData(E.GameModes.WorldMapBattle, 0,         5,         true,      1,      1)]
    public void Enemy_level_and_health_rise_with_each_round_and_master_victory(
        E.GameModes mode, int completedRounds, int levelsPerRound, bool isMaster, int stageStatus, int expectedLevel)
    {
        // The mode, node, status and rounds must be set before the spawn, because level and health
        // are read right after it without running a frame.
        Game.ActiveGameMode = new GameModeDef(id: 0, mode, goldMultiple: 1, xpMultiple: 1)
        {
            enemyLevelGrowth = levelsPerRound,
            isMaster = isMaster,
        };
        Game.ActiveMapNode = Game.Data.mapNodeData.mapData[NodeId.VellsHouse];
        PlayerManager.CurPlayer.MapInfo.nodeStatus[NodeId.VellsHouse] = stageStatus;
        Game.LevelM.completionLoops = completedRounds;

        var definition = CopyDefinition(E.Enemies.Goblin);
        var enemy = SpawnEnemy(definition);

        Assert.Equal(expectedLevel, enemy.spawnedLevel);
        Assert.Equal(definition.AttribHP + definition.GrowthHP * (expectedLevel - 1), enemy.hp, 0.01f);
    }

    [Fact]
    public void Enemy_visits_all_positions_of_its_path_and_shoots_only_where_the_path_says_so()
    {
        var definition = CopyDefinition(E.Enemies.Wizards);
        Vector3[] path = [new(1.5f, 6, 0), new(1, 4.5f, 0), new(-1, 4.5f, 0)];
        bool[] shootsFrom = [true, false, true];
        // The arrays run parallel to the path, with one entry for each position. The fourth allows
        // shots from the first and last position only.
        definition.movement = [new(path, [0.5f, 0, 0], [1, 1, 2], shootsFrom, -1)];
        var enemy = SpawnEnemy(definition, y: 8);

        var visitedPositions = new HashSet<int>();
        int projectileCount = 0;
        for (int frame = 0; frame < 600; frame++)
        {
            RunFrames(1);
            for (int i = 0; i < path.Length; i++)
            {
                if (Vector3.Distance(enemy.GetPivotPosition(), path[i]) < 0.15f) visitedPositions.Add(i);
            }

            // The peak survives later removals from the list, but it reaches 2 only if both
            // projectiles are in the list at once.
            projectileCount = Math.Max(projectileCount, Projectiles.Count());
        }

        Assert.Equal([0, 1, 2], visitedPositions.Order());
        Assert.Equal(2, projectileCount);
    }

    [Fact]
    public void Enemy_at_the_end_of_its_path_stands_still_and_keeps_shooting()
    {
        var definition = CopyDefinition(E.Enemies.DarkElves);
        definition.movement = [new([new(2, 4.5f, 0)], [0], [1], [true], 1)];
        definition.AttribAttackRate = 1;
        var enemy = SpawnEnemy(definition, x: 2, y: 5);
        RunSeconds(0.5f);
        Assert.True(enemy.stopMovement);

        var position = enemy.Transform.Position;
        RunSeconds(5);
        Assert.Equal(position, enemy.Transform.Position);
        // At one attack a second, about 5 shots are due after 5.5 seconds; the range leaves room
        // for an early first one.
        Assert.InRange(Game.genericCleanupList.Count(entry => entry.Value is EnemyProjectile), 5, 7);
    }

    [Theory, InlineData(E.Enemies.AcidBat), InlineData(E.Enemies.IceSkulls)]
    public void Enemy_shoots_while_walking_if_its_path_has_no_position_to_shoot_from(E.Enemies id)
    {
        SpawnEnemy(CopyDefinition(id), y: 8);
        RunSeconds(1.5f);
        Assert.Single(Game.genericCleanupList, entry => entry.Value is EnemyProjectile);
    }

    [Fact]
    public void Attack_symbol_appears_shortly_before_the_attack_and_the_first_attack_comes_early()
    {
        var definition = CopyDefinition(E.Enemies.Goblin);
        definition.AttribAttackRate = 2;
        definition.AttribHP = 1000;
        var enemy = SpawnEnemy(definition, y: 1);

        // Zero means "not seen yet", so the loop counts from 1 and each of these frames is stored
        // only once.
        int symbolFrame = 0, firstAttackFrame = 0, secondAttackFrame = 0;
        for (int frame = 1; frame < 200; frame++)
        {
            RunFrames(1);
            if (symbolFrame == 0 && enemy.attackSymbolUI!.isActive) symbolFrame = frame;
            if (firstAttackFrame == 0 && enemy.attackCount == 1) firstAttackFrame = frame;
            if (secondAttackFrame == 0 && enemy.attackCount == 2) secondAttackFrame = frame;
        }

        Assert.InRange(symbolFrame, 17, 20);
        Assert.InRange(firstAttackFrame, 29, 32);
        // An attack rate of 2 means 2 seconds, or 120 frames, between attacks, plus up to 22
        // frames of delay. The latest second attack allowed, 32 + 142 = 174, still falls within
        // the loop. If it doesn't come, the difference is negative and the check fails.
        Assert.InRange(secondAttackFrame - firstAttackFrame, 120, 142);
    }

    [Fact]
    public void Every_enemy_holds_its_weapon_up_before_a_blow_even_if_it_was_just_hit()
    {
        // Mini Bats attack so often that they can't do it for longer.
        const int minRaisedFrames = 14;

        Sprites.Load(Folders.GetBuildOutput("art/index.txt"));
        Hero.isImmortal = true;
        var failures = new List<string>();
        for (int id = 0; id < BattleObjectData.Count; id++)
        {
            // Objects without attack sprites can't show a raised weapon, so they are skipped. The
            // Goblin King is tested even if no sprite has this name.
            bool hasAttackSprites = Sprites.Has($"enemy_{id}_attack_0") || id == (int)E.Enemies.GoblinKing;
            if (!hasAttackSprites) continue;

            var definition = CopyDefinition(id);
            definition.AttribHP = 100_000;
            definition.movement = CopyDefinition(E.Enemies.Goblin).movement;
            var enemy = SpawnEnemy(definition, y: 3);
            string sprite = "";
            int raisedFrames = 0;
            for (int frame = 0; frame < 1200 && enemy.attackCount < 4; frame++)
            {
                int attackCount = enemy.attackCount;
                // Hits at frames 0, 47, 94 and so on fall into different phases of the attacks.
                // They are far too weak to use up 100,000 health.
                if (frame % 47 == 0) enemy.TakeDamage(1, DamageType.Physical);
                RunFrames(1);

                string newSprite = enemy.renderer!.Sprite!.Name;
                bool isBlowVisible = newSprite.Contains("_attack_") && newSprite != sprite;
                // The sprite and raisedFrames still describe the previous frame here, so they must
                // be updated only after this check. A sprite shown for 14 frames passes, one shown
                // for 13 fails.
                bool isRaised = sprite.Contains("_attack_") && raisedFrames >= minRaisedFrames;
                if (enemy.attackCount > attackCount && !(isBlowVisible && isRaised))
                {
                    failures.Add($"{definition.GetName()}: {raisedFrames} frames of {sprite}, then {newSprite}");
                }

                // A new sprite starts at 1, because it has already been shown for this frame.
                raisedFrames = newSprite == sprite ? raisedFrames + 1 : 1;
                sprite = newSprite;
            }

            if (enemy.attackCount < 4) failures.Add($"{definition.GetName()} hardly attacks");
            enemy.KillEnemy();
        }

        Assert.Empty(failures);
    }

    [Fact]
    public void Enemy_holds_its_weapon_up_only_for_a_moment_if_the_hero_stays_out_of_reach()
    {
        const float halfHeight = 0.5f;
        const float distance = 0.8f;

        var definition = CopyDefinition(E.Enemies.Goblin);
        definition.AttribAttackRate = 1;
        // Paths hold pivot positions, so the pivot stops 0.3 above the hero's position. Half the
        // goblin's height on top of that makes the distance of 0.8.
        Vector3 pathEnd = new(0, Game.PlayerPos.Y + distance - halfHeight, 0);
        definition.movement = [new([pathEnd], [0], [1], [false], -1)];
        var enemy = SpawnEnemy(definition, y: 3);

        RunSeconds(1.2f);
        Assert.False(enemy.atPlayer || enemy.canMove);
        Assert.Equal("WindUp", enemy.animator!.State);

        RunSeconds(1);
        Assert.False(enemy.atPlayer || enemy.canMove);
        // Only the animation goes back to walking; the goblin still can't move, as the check above
        // shows.
        Assert.Equal("Walk", enemy.animator.State);
    }

    [Fact]
    public void Enemies_touching_the_hero_slow_him_until_they_are_killed_removed_or_pushed_away()
    {
        var definition = CopyDefinition(E.Enemies.BabyBat2);
        Hero.Controller.curSpeed = 3;
        var killedEnemy = SpawnEnemy(definition, y: 1);
        var removedEnemy = SpawnEnemy(definition, y: 1);
        var pushedEnemy = SpawnEnemy(definition, y: 1);
        RunFrames(1);
        Assert.Equal(3, Game.LevelM.enemiesAtPlayer);
        Assert.Equal(0, Hero.Controller.curSpeed);

        killedEnemy.DeathEffect(attackType: -1);
        removedEnemy.KillEnemy();
        pushedEnemy.Knockback(2, 0);
        // No frame runs after the three calls, so each of them has to take its enemy off the
        // counter at once, and only once.
        Assert.Equal(0, Game.LevelM.enemiesAtPlayer);
    }

    [Fact]
    public void Hero_breaks_a_bush_by_running_into_it_but_a_stump_stops_him_and_hurts_him_once()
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

        // A fresh baseline limits the last check to the next 60 frames, in which the lasting
        // contact must not hurt again.
        health = Hero.stamina;
        RunFrames(60);
        Assert.Equal(health, Hero.stamina, 0.2f);
    }

    [Fact]
    public void Broken_obstacle_is_removed_after_it_has_left_the_screen()
    {
        var stump = SpawnEnemy(CopyDefinition((int)E.StaticEnemies.Stump));
        stump.DeathEffect(attackType: -1);
        // The base class has stopped the hero. He has to run again so that the remains scroll off
        // the screen.
        Hero.Controller.IsStopped = false;
        RunSeconds(12);
        Assert.False(stump.Object.IsActive);
        Assert.Empty(Game.ActiveEnemyMap);
    }

    [Fact]
    public void Frozen_enemy_stands_still_and_walks_on_when_the_ice_melts()
    {
        var enemy = SpawnEnemy(CopyDefinition(E.Enemies.Goblin));
        RunFrames(10);
        enemy.Freeze(2);
        float y = enemy.Transform.Position.Y;
        RunSeconds(1.7f);
        Assert.Equal(y, enemy.Transform.Position.Y, 0.01f);

        // This comes 1.7 seconds into the first freeze and must not prolong it. The ice melts at 2
        // seconds and the checks follow at 2.2. If the time started again, the goblin would stay
        // frozen until 3.7.
        enemy.Freeze(2);
        RunSeconds(0.5f);
        Assert.False(enemy.frozen);
        Assert.True(enemy.Transform.Position.Y < y - 0.3f);
    }

    [Fact]
    public void Updating_sixty_enemies_allocates_almost_no_memory()
    {
        E.Enemies[] ids = [E.Enemies.Goblin, E.Enemies.Spider, E.Enemies.Bat, E.Enemies.Ogre];
        Hero.Controller.canPlayerInput = false;
        for (int i = 0; i < 60; i++)
        {
            var definition = CopyDefinition(ids[i % 4]);
            definition.AttribSpeed = 0.05f;
            definition.AttribHP = 1000;
            // Rows of eight reach from x = -3.5 to 3.5, and the integer division moves each row up
            // by 1. The last enemy, i = 59, stands at x = -0.5 and y = 10.
            SpawnEnemy(definition, x: i % 8 - 3.5f, y: 3 + i / 8);
        }

        RunSeconds(3);
        // Five seconds are 300 frames, so 500 bytes allow less than 2 per frame, and even one
        // small object per frame would fail. The 3 seconds before let one-time allocations happen
        // outside the measurement.
        Assert.InRange(MeasureAllocatedBytes(() => RunSeconds(5)), 0, 500);
    }
}
