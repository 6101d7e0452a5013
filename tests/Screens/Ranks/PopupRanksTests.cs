using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>The local profile and its leaderboards.</summary>
public class PopupRanksTests : ScreenTestBase
{
    static string Text(string path) => World.Get<Label>("popupRanks/" + path).Text;

    static void Run(int hero, int metres, int mode = ModeId.Classic)
    {
        PlayerManager.SetCurrentPlayer(hero);
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[mode]);
        RunSeconds(2);
        Game.PlayerM.distance = metres;
        Game.StopGame();
        RunSeconds(1);
    }

    [Fact]
    public void The_title_ranks_the_runs_of_all_heroes_and_each_mode_has_its_own_page()
    {
        Run(hero: 0, metres: 8);
        Run(hero: 1, metres: 11);
        Run(hero: 0, metres: 5);
        Game.UI.ShowPanel(UIManager.Panels.MainMenu);
        RunSeconds(1);
        Tap("panelMainMenu/containerButtons/buttonLeaderboard");
        RunSeconds(AnimationSeconds);
        Assert.Equal(["11 m", "8 m", "5 m", ""], Enumerable.Range(0, 4).Select(place => Text($"place{place}/labelScore")));
        Assert.StartsWith("Hero 2", Text("place0/labelHero"));
        Tap("buttonLater");
        Assert.Equal(("HERO MODE", ""), (Text("header/labelMode"), Text("place0/labelScore")));
    }

    [Theory]
    [InlineData(ModeId.Classic, "CLASSIC")]
    [InlineData(ModeId.Hero, "HERO MODE")]
    public void A_result_opens_the_page_of_its_run(int mode, string page)
    {
        Run(hero: 0, metres: 8, mode);
        RunSeconds(8);
        Tap("panelGameOver/containerButtons/buttonLeaderboard");
        RunSeconds(AnimationSeconds);
        Assert.Equal((page, "8 m"), (Text("header/labelMode"), Text("place0/labelScore")));
    }

    [Fact]
    public void A_challenge_opens_its_own_board_with_the_record_that_the_hero_brought_along()
    {
        Game.CurPlayer.MapInfo.modeBest[Game.Data.mapNodeData.mapData[NodeId.OozeArmy].subTypeID] = 21400;
        var challenge = Open("popupNodeChallenge");
        RunSeconds(1);
        TapChild(challenge, "containerBG/buttonLeaderboard");
        Assert.Equal(("OOZE ARMY", "21,400 pts"), (Text("header/labelMode"), Text("place0/labelScore")));
        PressBack();
        Assert.Equal(challenge, PopupManager.activePopup);
    }

    [Fact]
    public void The_profile_keeps_a_name_of_its_own()
    {
        string name = ZelkSOCIAL.GetUserName();
        Assert.NotEqual(Environment.UserName, name);
        Assert.Equal(name, new Tormalyn.Content.LocalProfile().UserName);
    }
}
