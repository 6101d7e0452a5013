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

    static IEnumerable<SceneObject> Targets => Range.GetChild("Tracks").All<SpriteContainer>().Select(target => target.Object);
    static int Arrows => Range.Object.All<TargetRangeArrow>().Count();

    /// <summary>Until the countdown can be cut short.</summary>
    static void WalkToTheBow()
    {
        for (int i = 0; i < 600 && !Game.PlayerM.AtTargetPosition(); i++) RunFrames(1);
        Tap();
    }

    [Fact]
    public void Nobody_shoots_before_the_start_or_too_fast()
    {
        Assert.Equal(0, Arrows);
        WalkToTheBow();
        Assert.Equal(0, Arrows);
        RunSeconds(0.6f);
        Tap();
        Assert.Equal(1, Arrows);
        Tap();
        Assert.Equal(1, Arrows);
    }

    [Fact]
    public void Targets_come_one_by_one_and_stay_on_their_rails()
    {
        WalkToTheBow();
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
    public void A_game_ends_with_its_time()
    {
        WalkToTheBow();
        RunSeconds(59);
        Assert.True(Game.playerActive);
        RunSeconds(6);
        Assert.False(Game.playerActive);
    }

    [Fact]
    public void The_score_counts_when_the_window_is_closed()
    {
        int mode = Game.ActiveGameMode!.id;
        WalkToTheBow();
        for (int i = 0; i < 900; i++) Tap();
        Assert.True(Game.playerActive);
        Restart();
        Assert.True(Game.CurPlayer.MapInfo.modeBest[mode] > 0);
    }

    [Fact]
    public void The_range_has_its_own_music()
    {
        RunSeconds(1);
        Assert.Equal((int)E.MusicList.Minigame, Game.SoundM.currentTrackIndex);
    }

    [Fact]
    public void A_pause_stops_the_range()
    {
        WalkToTheBow();
        RunSeconds(4.5f);
        Game.Clock.Pause();
        var places = Targets.Select(target => target.Transform.Position).ToArray();
        RunSeconds(70);
        Assert.Equal(places, Targets.Select(target => target.Transform.Position));
        Assert.True(Game.playerActive);
    }
}
