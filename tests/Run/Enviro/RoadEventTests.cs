using Tormalyn;
using static Tormalyn.EnviroEventType;

namespace Tests.Run;

/// <summary>The scenes along the road, each on a road where nothing else comes.</summary>
public class RoadEventTests : GameTestBase
{
    const int miniBat = (int)E.Enemies.BabyBat, ooze = (int)E.Enemies.Ooze;

    static SpriteAnimMoveTo[] Props => [.. Game.GenericsParent.All<SpriteAnimMoveTo>()];
    static List<BattleObject> Foes => Game.GetAllActiveEnemies();
    static bool IsPlaying => Game.LevelM.activeState == E.LevelState.Event;
    static Enviro Land => Game.EnviroM.CurEnviro!;

    public RoadEventTests()
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(0));
        Game.LevelM.curWaveDef = null;
        RunSeconds(2);
    }

    /// <summary>Plays on with a hero who never falls.</summary>
    static void Until(Func<bool> isDone, float mostSeconds = 40) => WaitFor(isDone, mostSeconds, () =>
    {
        TestHelper.HealHero();
        if (Game.Clock.isPaused) SimulatedRun.ClosePopups();
    });

    [Theory]
    [InlineData(BirdsFlyingAbove, 5, 0), InlineData(RabbitsFollowVell, 6, 0), InlineData(BugsFlyingAround, 10, 0)]
    [InlineData(FishJumpingOutOfWaterOverPath, 4, 0), InlineData(BabyBatSpawning, 15, 15), InlineData(KnightsComingAlive, 0, 0)]
    public void Creatures_cross_the_view_and_only_bats_stay_to_fight(EnviroEventType scene, int come, int stay)
    {
        Dictionary<SpriteAnimMoveTo, float> delays = [];
        int seen = 0;
        Game.FireEnviroEvent(scene);
        Until(() =>
        {
            // One that is back in its pool may come again at once as the next, with a new delay.
            foreach (var prop in Props.Where(prop => Camera.Main!.VisibleBounds.Contains(prop.Transform.Position)))
            {
                if (prop.moveDelay > delays.GetValueOrDefault(prop, float.MinValue)) seen++;
                delays[prop] = prop.moveDelay;
            }
            return !IsPlaying && Props.Length == 0;
        });
        Assert.Equal(come, seen);
        Assert.Equal(Enumerable.Repeat(miniBat, stay), Foes.Select(foe => foe.definition.GetID()));
        Assert.Equal((E.LevelState.Vell, false), (Game.LevelM.activeState, Game.Player.IsStopped));
    }

    [Fact]
    public void Oozes_hold_the_hero_up_until_the_last_of_them_is_dead()
    {
        Game.FireEnviroEvent(OozeSpawnEvent);
        Until(() => Foes.Count(foe => foe.definition.GetID() == ooze) == 15);
        foreach (var foe in Foes.Skip(1).ToArray()) foe.DeathEffect(-1, wasDeathBox: true, showFX: false);
        double end = Time.RealNow + 3;
        Until(() => Time.RealNow > end);
        Assert.True(Game.Player.IsStopped);

        Game.KillAllEnemies();
        Until(() => !IsPlaying, mostSeconds: 0.1f);
        Assert.False(Game.Player.IsStopped);
    }

    [Fact]
    public void The_globe_blocks_the_road_until_it_is_tapped_to_pieces()
    {
        Game.FireEnviroEvent(GlobeFallRollToPlayerTapToDestroy);
        var globe = Game.GenericsParent.All<ClickBreakable>().Single();
        Until(() => !Game.Player.IsStopped);
        Until(() => Game.Player.IsStopped);
        for (int tap = 0; tap < globe.MaxHealth; tap++)
        {
            Assert.True(Game.Player.IsStopped);
            Input.MovePointer(Camera.Main!.WorldToScreen(globe.Transform.Position));
            Input.PressPointer();
            RunFrames(2);
            Input.ReleasePointer();
            RunFrames(10);
        }
        Assert.Equal((false, false), (IsPlaying, Game.Player.IsStopped));
    }

    [Fact]
    public void A_new_level_ends_the_scene_and_lets_the_hero_go()
    {
        Game.FireEnviroEvent(OozeSpawnEvent);
        Game.LevelM.SetLevel(increment: false, 1);
        Game.LevelM.curWaveDef = null;
        RunSeconds(2);
        Assert.Single(Foes);
        Assert.Equal((E.LevelState.Vell, false), (Game.LevelM.activeState, Game.Player.IsStopped));
    }

    [Fact]
    public void Bats_that_are_still_flying_when_the_boss_comes_do_not_send_the_hero_on()
    {
        var level = Game.LevelM;
        level.curWaveDef = level.GetWaveData(0, 0);
        level.curLevelDistance = level.curLevelDef!.totalDistance;
        var run = new SimulatedRun();
        while (level.activeState != E.LevelState.Boss)
        {
            if (!IsPlaying && Land.currentSection == Land.bossSection && Land.bossSection!.Bounds.Max.Y < Game.maxY + 2)
                Game.FireEnviroEvent(BabyBatSpawning);
            run.Step();
        }
        Assert.NotEmpty(Props);
        Until(() => Props.Length == 0);
        RunSeconds(0.5f);
        Assert.Equal((E.LevelState.Boss, true), (level.activeState, Game.Player.IsStopped));
        Assert.Equal(Land.maxScreenY, Land.bossSection!.Bounds.Max.Y, 0.01f);
    }
}
