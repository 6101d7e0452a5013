/*
 * Fires events of the road and checks what they leave behind: creatures, enemies, gifts, and
 * whether the hero may run again. The constructor starts a level and takes away its wave data so
 * that no other enemies appear; tests that need the data put it back with GetWaveData. RunUntil
 * then plays frame by frame until a condition holds, while it heals the hero and closes popups. An
 * event counts as running while the level is in the state Event, and the state Vell is the normal
 * one afterwards.
 */
using Tormalyn;
using static Tormalyn.EnviroEventType;

namespace Tests.Run;

/// <summary>Tests the events of a run, such as a swarm of bats, in a level without other enemies.</summary>
public class RoadEventTests : GameTestBase
{
    /// <summary>
    /// Cast to int, because the definitions of enemies return their id as a number.
    /// </summary>
    const int babyBat = (int)E.Enemies.BabyBat, ooze = (int)E.Enemies.Ooze;

    static SpriteAnimMoveTo[] Creatures => [.. Game.GenericsParent.All<SpriteAnimMoveTo>()];
    static List<BattleObject> Enemies => Game.GetAllActiveEnemies();
    static bool IsEventRunning => Game.LevelM.activeState == E.LevelState.Event;
    static Enviro Background => Game.EnviroM.CurEnviro!;
    static IEnumerable<EventItem> Messages => World.Objects.SelectMany(root => root.All<EventItem>());

    public RoadEventTests()
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(0));
        Game.LevelM.curWaveDef = null;
        RunSeconds(2);
    }

    /// <summary>Plays until the condition is true, with a hero who can't die.</summary>
    static void RunUntil(Func<bool> condition, float timeoutSeconds = 40) => WaitFor(condition, timeoutSeconds, () =>
    {
        // Runs in each frame of the wait. An open popup that pauses the clock has to be closed,
        // since the condition might otherwise never become true.
        TestHelper.HealHero();
        if (Game.Clock.isPaused) SimulatedRun.ClosePopups();
    });

    /// <summary>Places a message in front of the hero if he meets its requirements.</summary>
    static void PlaceOnRoad(EventDef message)
    {
        // Leaves a single trigger at distance 0, which is due at once. The index is set back
        // because an earlier message may have advanced it. The wave data is present only for the
        // two frames in which the trigger is handled, so that no wave can build up.
        Game.LevelM.eventTriggers.Clear();
        Game.LevelM.eventTriggers.Add(new EventTrigger(message.id, triggerDistance: 0));
        Game.LevelM.eventTriggerIndex = 0;
        Game.LevelM.curWaveDef = Game.LevelM.GetWaveData(0, 0);
        RunFrames(2);
        Game.LevelM.curWaveDef = null;
    }

    /// <summary>
    /// Gives no reward, because gold for enemies would be mistaken for a gift in CountGifts.
    /// </summary>
    static void RemoveObstacles() => Game.KillAllEnemies(reward: false, includeStatic: true);

    /// <summary>Returns how much the hero owns of everything that this message gives him.</summary>
    static int CountGifts(EventDef message) => message.eventContents.Sum(gift => gift.eventContent switch
    {
        E.EventContents.Gold => Game.PlayerM.gold + Game.PlayerM.totaledGoldAccum,
        E.EventContents.Item => Game.CurPlayer.ownedUseItems[gift.id],
        E.EventContents.Spell => Game.CurPlayer.ownedSpells[gift.id],
        E.EventContents.KeyItem => Game.KeyItemM.GetKeyItemLevel(gift.id),
        _ => throw new ArgumentException($"{gift.eventContent}"),
    });

    [Theory]
    [InlineData(BirdsFlyingAbove, 5, 0), InlineData(RabbitsFollowVell, 6, 0), InlineData(BugsFlyingAround, 10, 0)]
    [InlineData(FishJumpingOutOfWaterOverPath, 4, 0), InlineData(BabyBatSpawning, 15, 15), InlineData(KnightsComingAlive, 0, 0)]
    public void Event_creatures_cross_the_screen_and_only_bats_become_enemies(
        EnviroEventType eventType, int creatureCount, int enemyCount)
    {
        // Remembers the last delay of each object, to recognize when it is used for another
        // creature.
        Dictionary<SpriteAnimMoveTo, float> lastDelays = [];
        int seenCreatures = 0;
        Game.FireEnviroEvent(eventType);
        // The condition also counts, since it is evaluated in each frame. A creature is counted
        // when it is first seen on the screen, and again only if its delay has grown. For example,
        // an object seen with delay 0.2 counts once however long it stays visible, and once more
        // when it returns with 1.4. The wait ends when the event is over and the last creature is
        // gone.
        RunUntil(() =>
        {
            var visibleBounds = Camera.Main!.VisibleBounds;
            foreach (var creature in Creatures.Where(creature => visibleBounds.Contains(creature.Transform.Position)))
            {
                // The pool may reuse an object for the next creature, which then has a longer delay.
                if (creature.moveDelay > lastDelays.GetValueOrDefault(creature, float.MinValue)) seenCreatures++;
                lastDelays[creature] = creature.moveDelay;
            }
            return !IsEventRunning && Creatures.Length == 0;
        });
        Assert.Equal(creatureCount, seenCreatures);
        // Compares the whole list, so with an expected count of 0 there must be no enemies of any
        // kind.
        Assert.Equal(Enumerable.Repeat(babyBat, enemyCount), Enemies.Select(enemy => enemy.definition.GetID()));
        Assert.Equal((E.LevelState.Vell, false), (Game.LevelM.activeState, Game.Player.IsStopped));
    }

    [Fact]
    public void Hero_finds_each_message_only_once_and_gets_its_gift()
    {
        // Some messages appear only after the hero has completed all levels once. Others need the hero mode, and are
        // left out here.
        Game.LevelM.completionLoops = 1;
        foreach (var message in Game.Data.events.eventData.Where(message => message.reqGameMode == E.GameModes.Any))
        {
            // Only the difference counts, because the hero keeps the gifts of earlier messages.
            int giftsBefore = CountGifts(message);
            PlaceOnRoad(message);
            var item = Assert.Single(Messages);
            // Moves the message to 2 units ahead of the hero so that he reaches it soon. Obstacles
            // are removed while waiting, as they could stop him before it.
            item.Transform.Position = Game.PlayerPos + new Vector3(0, 2, 0);
            WaitFor(() => PopupManager.activeOtherUI.Count > 0, timeoutSeconds: 10, RemoveObstacles);
            PopupManager.activeOtherUI[0].Get<Dialog>()!.ClosePopup();
            RunFrames(2);
            int expectedGifts = message.eventContents.Sum(gift => gift.quantity);
            // The id is on both sides so that a failure shows which message was wrong.
            Assert.Equal((message.id, expectedGifts), (message.id, CountGifts(message) - giftsBefore));

            SimulatedRun.ClosePopups();
            // The old object must be gone before the message is placed again, or Messages would
            // still find it. The second attempt must create nothing, because the hero already
            // knows the message.
            item.Object.Destroy();
            PlaceOnRoad(message);
            Assert.Empty(Messages);
        }
    }

    [Fact]
    public void Ooze_event_stops_the_hero_until_all_oozes_are_dead()
    {
        Game.FireEnviroEvent(OozeSpawnEvent);
        RunUntil(() => Enemies.Count(enemy => enemy.definition.GetID() == ooze) == 15);
        // Leaves one ooze alive. The array is a copy, so the deaths can't change the collection
        // during the loop.
        foreach (var enemy in Enemies.Skip(1).ToArray()) enemy.DeathEffect(-1, wasDeathBox: true, showFX: false);
        double endTime = Time.RealNow + 3;
        // Waits 3 seconds with RunUntil, which keeps healing the hero. One remaining ooze must be
        // enough to hold him.
        RunUntil(() => Time.RealNow > endTime);
        Assert.True(Game.Player.IsStopped);

        Game.KillAllEnemies();
        // The short timeout demands that the event ends almost at once after the last death.
        RunUntil(() => !IsEventRunning, timeoutSeconds: 0.1f);
        Assert.False(Game.Player.IsStopped);
    }

    [Fact]
    public void Globe_blocks_the_hero_until_the_player_has_broken_it()
    {
        Game.FireEnviroEvent(GlobeFallRollToPlayerTapToDestroy);
        var globe = Game.GenericsParent.All<ClickBreakable>().Single();

        // The hero stops while the globe falls, and then runs until he reaches it.
        RunUntil(() => !Game.Player.IsStopped);
        RunUntil(() => Game.Player.IsStopped);

        // Taps exactly as often as the globe has health. The hero must still be stopped before
        // each tap, which proves that fewer taps aren't enough. Releasing for 10 frames separates
        // one tap from the next.
        for (int tap = 0; tap < globe.MaxHealth; tap++)
        {
            Assert.True(Game.Player.IsStopped);
            Input.MovePointer(Camera.Main!.WorldToScreen(globe.Transform.Position));
            Input.PressPointer();
            RunFrames(2);
            Input.ReleasePointer();
            RunFrames(10);
        }
        Assert.False(IsEventRunning);
        Assert.False(Game.Player.IsStopped);
    }

    [Fact]
    public void New_level_ends_the_current_event_and_lets_the_hero_run_again()
    {
        Game.FireEnviroEvent(OozeSpawnEvent);
        Game.LevelM.SetLevel(increment: false, 1);
        // Cleared again after the change of level, so that its waves add no enemies to the count.
        Game.LevelM.curWaveDef = null;
        RunSeconds(2);
        Assert.Single(Enemies);
        Assert.Equal((E.LevelState.Vell, false), (Game.LevelM.activeState, Game.Player.IsStopped));
    }

    [Fact]
    public void Hero_does_not_run_past_the_boss_when_a_bat_event_ends()
    {
        var level = Game.LevelM;
        // The boss only comes with wave data, and the distance is set to the end of the level so
        // that the run leads straight to him.
        level.curWaveDef = level.GetWaveData(0, 0);
        level.curLevelDistance = level.curLevelDef!.totalDistance;
        var run = new SimulatedRun();
        while (level.activeState != E.LevelState.Boss)
        {
            // Starts the bats when the top of the boss section is less than 2 units above the
            // upper limit, so that they are still flying when the boss fight begins.
            bool isBossNear = Background.currentSection == Background.bossSection
                && Background.bossSection!.Bounds.Max.Y < Game.maxY + 2;
            if (!IsEventRunning && isBossNear) Game.FireEnviroEvent(BabyBatSpawning);
            run.Step();
        }
        // Makes sure that the bats outlast the change to the boss fight, since otherwise the end
        // of the event wouldn't be tested.
        Assert.NotEmpty(Creatures);
        RunUntil(() => Creatures.Length == 0);
        RunSeconds(0.5f);
        // The end of the event must neither change the state back nor release the hero, and the
        // boss section has to stay aligned with the top of the screen.
        Assert.Equal((E.LevelState.Boss, true), (level.activeState, Game.Player.IsStopped));
        Assert.Equal(Background.maxScreenY, Background.bossSection!.Bounds.Max.Y, 0.01f);
    }
}
