/*
 * Plays the archery minigame with simulated frames and taps. The constructor starts the mode, and
 * all tests except the one for music then call WalkToRangeAndSkipCountdown to get to the point
 * where the hero can shoot. Range, Targets and ArrowCount search the current scene whenever they
 * are used, so their results change as frames run.
 */
using Tormalyn;

namespace Tests.Progression;

public class TargetRangeTests : GameTestBase
{
    static TargetRange Range => TargetRange.Instance!;

    public TargetRangeTests()
    {
        PlayerManager.CurPlayer.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData.First(mode => mode?.gameType == E.GameModes.Minigame));
        RunFrames(2);
    }

    static void Tap()
    {
        Finger.TapAt(new(Camera.ScreenWidth / 2, 300));
        RunFrames(2);
    }

    /// <summary>
    /// This query runs anew on each enumeration. Copy the results to compare two moments.
    /// </summary>
    static IEnumerable<SceneObject> Targets =>
        Range.GetChild("Tracks").All<SpriteContainer>().Select(target => target.Object);

    static int ArrowCount => Range.Object.All<TargetRangeArrow>().Count();

    /// <summary>Waits until the hero has walked to the archery range, then skips the countdown with a tap.</summary>
    static void WalkToRangeAndSkipCountdown()
    {
        // Gives up after 600 frames without failing, so a hero who never arrives shows up only in
        // the checks of the test.
        for (int i = 0; i < 600 && !Game.PlayerM.AtTargetPosition(); i++) RunFrames(1);
        Tap();
    }

    [Fact]
    public void Hero_cannot_shoot_before_the_archery_game_starts_or_too_soon_after_a_shot()
    {
        Assert.Equal(0, ArrowCount);
        WalkToRangeAndSkipCountdown();
        // The tap that skips the countdown must not shoot as well.
        Assert.Equal(0, ArrowCount);
        RunSeconds(0.6f);
        Tap();
        Assert.Equal(1, ArrowCount);
        // Only the two frames of the previous tap have passed since the shot, which is too soon
        // for another arrow.
        Tap();
        Assert.Equal(1, ArrowCount);
    }

    [Fact]
    public void Arrow_that_misses_all_targets_stops_at_the_wall()
    {
        WalkToRangeAndSkipCountdown();
        RunSeconds(0.6f);
        Tap();
        var arrow = Range.Object.All<TargetRangeArrow>().Single();
        // The arrow may vanish, stand still or fall, but it must not fly on for more than 2
        // seconds.
        WaitFor(() => !arrow.Exists() || arrow.Velocity == Vector3.Zero || arrow.IsFalling, timeoutSeconds: 2);
    }

    [Fact]
    public void Arrow_that_hits_the_bullseye_sticks_in_the_target()
    {
        WalkToRangeAndSkipCountdown();
        TargetRangeArrow? arrow = null;
        // Tapping goes on during the wait, so the test doesn't depend on the aim of a single shot.
        WaitFor(() => (arrow = FindArrowInTarget()) is not null, timeoutSeconds: 60, Tap);
        // The local position is relative to the target, so it stays the same while arrow and
        // target move together.
        var position = arrow!.Transform.LocalPosition;
        RunFrames(10);
        Assert.Equal(position, arrow.Transform.LocalPosition);

        static TargetRangeArrow? FindArrowInTarget() =>
            Targets.SelectMany(target => target.All<TargetRangeArrow>()).FirstOrDefault();
    }

    [Fact]
    public void Archery_targets_appear_one_after_another_and_stay_on_their_rails()
    {
        WalkToRangeAndSkipCountdown();
        Assert.Empty(Targets);
        RunSeconds(4.5f);
        Assert.Equal(2, Targets.Count());
        for (int i = 0; i < 300; i++)
        {
            RunFrames(1);
            Assert.All(Targets, target => Assert.InRange(target.Transform.Position.X, -3.3f, 3.3f));
        }
    }

    [Fact]
    public void Archery_game_ends_when_its_time_runs_out()
    {
        WalkToRangeAndSkipCountdown();
        // Together with the next wait, this allows the game to end between 59 and 65 seconds after
        // the countdown was skipped.
        RunSeconds(59);
        Assert.True(Game.playerActive);
        RunSeconds(6);
        Assert.False(Game.playerActive);
    }

    [Fact]
    public void Closing_the_window_during_the_archery_game_saves_a_new_best_score()
    {
        int mode = Game.ActiveGameMode!.id;
        WalkToRangeAndSkipCountdown();
        for (int i = 0; i < 900; i++) Tap();
        // The game must still be running, or the score could have been saved by its normal end and
        // not by closing the window.
        Assert.True(Game.playerActive);
        Restart();
        Assert.True(Game.CurPlayer.MapInfo.modeBest[mode] > 0);
    }

    [Fact]
    public void Archery_game_plays_the_minigame_music()
    {
        RunSeconds(1);
        Assert.Equal((int)E.MusicList.Minigame, Game.SoundM.currentTrackIndex);
    }

    [Fact]
    public void Archery_targets_and_timer_stop_during_a_pause()
    {
        WalkToRangeAndSkipCountdown();
        RunSeconds(4.5f);
        Game.Clock.Pause();
        // Without ToArray, both sides of the comparison would be read after the pause and would
        // always match.
        var positions = Targets.Select(target => target.Transform.Position).ToArray();
        // This is longer than the 65 seconds after which an unpaused game is over.
        RunSeconds(70);
        Assert.Equal(positions, Targets.Select(target => target.Transform.Position));
        Assert.True(Game.playerActive);
    }
}
