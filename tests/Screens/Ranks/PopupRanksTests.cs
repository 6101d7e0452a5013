/*
 * Checks the leaderboard popup as it is opened from the main menu, the results screen and a
 * challenge, and the name of the local profile. PlayRun produces the scores by starting and
 * stopping real runs, and GetText reads the labels of the popup by their path. A score lands on
 * the page of the mode that was played, whichever hero ran.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupRanksTests : ScreenTestBase
{
    static string GetText(string path) => World.Get<Label>("popupRanks/" + path).Text;

    /// <summary>
    /// The distance is set by hand right before the run is stopped, so the score is exactly the
    /// given number of meters. The tutorial is marked as seen before the run starts.
    /// </summary>
    static void PlayRun(int hero, int meters, int mode = ModeId.Classic)
    {
        PlayerManager.SetCurrentPlayer(hero);
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[mode]);
        RunSeconds(2);
        Game.PlayerM.distance = meters;
        Game.StopGame();
        RunSeconds(1);
    }

    [Fact]
    public void Leaderboard_ranks_the_runs_of_all_heroes_with_one_page_for_each_mode()
    {
        PlayRun(hero: 0, meters: 8);
        PlayRun(hero: 1, meters: 11);
        PlayRun(hero: 0, meters: 5);
        Game.UI.ShowPanel(UIManager.Panels.MainMenu);
        RunSeconds(1);
        Tap("panelMainMenu/containerButtons/buttonLeaderboard");
        RunSeconds(AnimationSeconds);
        Assert.Equal(["11 m", "8 m", "5 m", ""],
            Enumerable.Range(0, 4).Select(rank => GetText($"place{rank}/labelScore")));
        // Heroes are counted from 0 in the code and from 1 in the name, so the 11 m of hero 1
        // belong to "Hero 2".
        Assert.StartsWith("Hero 2", GetText("place0/labelHero"));

        // The next page is for hero mode. The three runs used the default mode, Classic, and must
        // not appear there.
        Tap("buttonLater");
        Assert.Equal(("HERO MODE", ""), (GetText("header/labelMode"), GetText("place0/labelScore")));
    }

    [Theory]
    [InlineData(ModeId.Classic, "CLASSIC")]
    [InlineData(ModeId.Hero, "HERO MODE")]
    public void Leaderboard_button_on_the_results_screen_opens_the_page_for_the_mode_just_played(int mode, string page)
    {
        PlayRun(hero: 0, meters: 8, mode);
        RunSeconds(8);
        Tap("panelGameOver/containerButtons/buttonLeaderboard");
        RunSeconds(AnimationSeconds);
        Assert.Equal((page, "8 m"), (GetText("header/labelMode"), GetText("place0/labelScore")));
    }

    [Fact]
    public void Leaderboard_of_a_challenge_includes_the_best_score_from_the_saved_game()
    {
        // The best score is stored under the subTypeID of the map node and not under the node's
        // own ID. No run is played here, so the 21,400 points can only come from this entry.
        Game.CurPlayer.MapInfo.modeBest[Game.Data.mapNodeData.mapData[NodeId.OozeArmy].subTypeID] = 21400;
        var challenge = Open("popupNodeChallenge");
        RunSeconds(1);
        TapChild(challenge, "containerBG/buttonLeaderboard");
        Assert.Equal(("OOZE ARMY", "21,400 pts"), (GetText("header/labelMode"), GetText("place0/labelScore")));

        PressBack();
        Assert.Equal(challenge, PopupManager.activePopup);
    }

    [Fact]
    public void Local_profile_keeps_its_name_and_does_not_use_the_name_of_the_computer_user()
    {
        string name = ZelkSOCIAL.GetUserName();
        Assert.NotEqual(Environment.UserName, name);
        // A newly created profile has to report the same name, so the name can't be made up anew
        // for each instance.
        Assert.Equal(name, new Tormalyn.Content.LocalProfile().UserName);
    }
}
