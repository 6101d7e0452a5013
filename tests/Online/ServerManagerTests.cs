/*
 * Runs the game's requests for statistics, scores, party quests, gifts and purchases against a
 * FakeServer. A test first sets the saved data and the responses, then calls ServerManager or the
 * store, and then calls ProcessRequests, which plays frames until the requests have ended. Only
 * after that can it check the request texts, the save data and the popups. The key given to
 * SetResponse is a piece of the request text, so a longer key picks out a narrower request. The
 * save data is static, so tests set the fields they depend on, and JoinQuest starts the party
 * quest tests from a known quest.
 */
using Tormalyn;

namespace Tests.Online;

public class ServerManagerTests : ServerTestBase
{
    const string quest = "id=7|Goal_Type=DISTALL|Active=True|Goal=1000|PersonalGoal1=10|SecondsLeft=600";
    const string errorPage = "Warning: database is busy";

    /// <summary>
    /// Differs from the first quest only in its id, so a sync that receives it must treat the
    /// joined quest 7 as over.
    /// </summary>
    static readonly string nextQuest = quest.Replace("id=7", "id=8");

    static GameSaveData Save => SaveDataManager.SaveData;

    [Fact]
    public void First_login_reports_all_statistics_and_later_logins_only_the_changes()
    {
        // The saved id is one below the 101 that the server sends, so the login counts as the next
        // day and the streak goes from 0 to 1.
        Save.dailyLoginID = 100;
        Save.loginStreak = 0;
        // With an id of 0 the first report asks the server for one. The 42 in the response must
        // then appear in the second report.
        Save.playerMetricIDV2 = 0;
        Save.playerServerData = null;
        Server.SetResponse("DAUID", "101");
        Server.SetResponse("PlayerToTableV2", "42");
        ServerManager.ReportPlayerLogin();
        ProcessRequests();

        // The request carries the saved id 100, because the 101 is only known once the response
        // has arrived.
        Assert.Equal("POST /scripts/Metric.php MetricToTable=METRIC_ANDROID&DAUID=100&DAU=1", Server.Requests.First());
        Assert.Matches(
            @"^POST /scripts/Metric\.php PlayerToTableV2=PLAYER_ANDROID&PlayerMetricID=0&UserName=.*&Slot_2_Lvl=1&",
            Server.Requests.Last());

        Save.Players[1].level = 9;
        ServerManager.ReportPlayerLogin();
        ProcessRequests();

        // The end anchor right after the level of slot 1 proves that no unchanged statistic
        // follows it. The streak stays at 1 because the second login receives 101 again.
        Assert.Matches("&PlayerMetricID=42&UserName=[^&]*&Slot_1_Lvl=9$", Server.Requests.Last());
        Assert.Equal(1, Save.loginStreak);
    }

    [Fact]
    public void Loading_cloud_heroes_during_a_login_keeps_the_login_day_and_the_reported_statistics()
    {
        Save.dailyLoginID = 100;
        Save.loginStreak = 0;
        Server.SetResponse("DAUID", "101");
        Server.SetResponse("PlayerToTableV2", "42");
        // The snapshot is taken before any response is processed, so it still holds login id 100
        // and streak 0. If loading it undid the login, the two checks below would see those
        // values.
        SaveDataManager.LoadDataFromCloud(Convert.ToBase64String(SaveDataManager.SavePlayerDataToBytes()));
        SaveDataManager.Init();
        ProcessRequests();

        Assert.Equal(101, Save.dailyLoginID);
        Assert.Equal(1, Save.loginStreak);

        // Empty server data means that nothing counts as reported yet, so the next report has to
        // include the level 9.
        Save.playerServerData = new();
        Save.Players[1].level = 9;
        Game.Server.StartRoutine(ServerManager.ReportPlayerInfoByIDCR());
        // Two reports overlap on purpose. After both have ended, the statistics must be remembered
        // as reported, so the login that follows has nothing to add after the user name.
        Game.Server.StartRoutine(ServerManager.ReportPlayerInfoByIDCR());
        ProcessRequests();
        ServerManager.ReportPlayerLogin();
        ProcessRequests();

        Assert.Matches("&UserName=[^&]*$", Server.Requests.Last());
    }

    [Fact]
    public void Metrics_are_added_up_and_sent_in_one_request()
    {
        // Counts gathered before this point would otherwise end up in the request that is compared
        // below.
        MetricTicker.Clear();
        // The totals are 1 + 1 = 2 for "a&b", 3 - 3 = 0 for "zero" and 1 for "c". A total of 0 is
        // left out, and the ampersand in the name must be escaped so that it doesn't split the
        // field.
        ServerManager.ReportMultiMetricV2(["a&b", "zero", "c", "a&b", "zero"], [1, 3, 1, 1, -3]);
        MetricTicker.SendOverMetrics();
        // The second call must send nothing, since the first has already taken the totals. The
        // check below allows exactly one request.
        MetricTicker.SendOverMetrics();
        ProcessRequests();

        Assert.Equal(["POST /scripts/Metric.php MetricToTable=METRIC_ANDROID&a%26b=2&c=1"], Server.Requests);
    }

    /// <summary>
    /// In a valid response the first field is the rank, the third the player's id and the fourth
    /// the table's id. One unreadable field rejects the whole response: with "x" as the third, the
    /// rank is 0 and the table id stays 4, although the 5 could be read.
    /// </summary>
    [Theory]
    [InlineData("12|340|77|5", 12, 77, 5)]
    [InlineData("12|340|x|5", 0, 3, 4)]
    [InlineData(errorPage, 0, 3, 4)]
    public void Reported_score_gets_a_rank_and_an_invalid_response_changes_no_ids(
        string response, int expectedRank, int expectedPlayerId, int expectedTableId)
    {
        List<bool> results = [];
        Save.playerLBID = 3;
        Save.LBID = 4;
        Server.SetResponse("LBEntryToTable", response);
        ServerManager.ReportLBEntry(250, results.Add);
        ProcessRequests();

        // The list also proves that the callback runs exactly once, with false for an invalid
        // response.
        Assert.Equal([expectedRank > 0], results);
        Assert.Equal(expectedRank, Game.curDailyDungeonRank);

        Server.SetResponse("LBRankFromTable", "2|9");
        // This request shows which ids were kept: 77 and 5 after a valid report, 3 and 4 after an
        // invalid one. It also covers a call without a callback.
        ServerManager.GetLBRank(null);
        ProcessRequests();

        Assert.Equal(2, Game.curDailyDungeonRank);
        Assert.Equal(9, Game.curDailyDungeonTotal);

        string[] expectedRequests =
        [
            "POST /scripts/ZelkLB.php LBEntryToTable=LB_ANDROID&id=3&tableId=4&score=250",
            $"POST /scripts/ZelkLB.php LBRankFromTable=LB_ANDROID&id={expectedPlayerId}&tableId={expectedTableId}",
        ];
        Assert.Equal(expectedRequests, Server.Requests);
    }

    /// <summary>
    /// Only the first case confirms the update. The others fail by their text, by status 500
    /// despite a valid text, or by their charset, and must leave the 50 in place so that it isn't
    /// lost.
    /// </summary>
    [Theory]
    [InlineData(quest, 200, "utf-8", 0)]
    [InlineData(errorPage, 200, "utf-8", 50)]
    [InlineData(quest, 500, "utf-8", 50)]
    [InlineData(quest, 200, "utf-7", 50)]
    public void Party_quest_progress_is_kept_for_the_next_report_if_the_server_does_not_confirm_it(
        string response, int status, string charset, int expectedProgress)
    {
        var progress = JoinQuest(quest);
        ServerManager.TryAddProgress(GlobalGoalType.DISTALL, 50);
        Server.SetResponse("UpdateLatestGoal", response, status, charset);
        ServerManager.SendInProgressUpdate();
        ProcessRequests();

        // The first request comes from JoinQuest, and the second is the progress report.
        string[] expectedRequests =
        [
            "POST /scripts/ZelkGoal.php GetLatestGoalInfo=GOAL_ANDROID_IOS",
            "POST /scripts/ZelkGoal.php UpdateLatestGoal=GOAL_ANDROID_IOS&Current=50&NewHelper=1",
        ];
        Assert.Equal(expectedRequests, Server.Requests);
        Assert.Equal(expectedProgress, progress.progress);
        Assert.False(progress.hasBeenRewarded);
        // A failed report must not drop the quest itself, and no form may stay in the queue
        // whether the report succeeded or not.
        Assert.Equal("7", ServerManager.CurrentGlobalGoal!.id);
        Assert.Empty(ServerManager.FormRequests);
    }

    /// <summary>
    /// An inactive quest and id=0 both count as valid answers that the quest is over. An error page
    /// says nothing about the quest, so the player must neither get rewards nor lose the quest.
    /// </summary>
    [Theory]
    [InlineData("id=7|Active=False|Current=1000", true)]
    [InlineData("id=0", true)]
    [InlineData(errorPage, false)]
    public void Ended_party_quest_gives_rewards_only_after_a_valid_response(string response, bool isRewarded)
    {
        var progress = JoinQuest(quest);
        // The latest quest has id 8 while the player is in quest 7, which makes the sync ask for
        // the result of quest 7 by its id.
        Server.SetResponse("GetLatestGoalInfo", nextQuest);
        Server.SetResponse("GetGoalInfoOfId=GOAL_ANDROID_IOS&id=7", response);
        ServerManager.SyncGlobalGoals();
        ProcessRequests();

        // The next quest replaces the ended one as soon as the rewards have been given.
        Assert.Equal(isRewarded, progress.hasBeenRewarded);
        Assert.Equal(isRewarded ? "8" : "7", Save.goalInformation!.oldGoal!.id);
    }

    [Fact]
    public void Announced_party_quest_gives_no_rewards_before_it_has_started_and_ended()
    {
        string inactiveQuest = quest.Replace("True", "False");
        var progress = JoinQuest(inactiveQuest);
        // Each round first checks the state left by the previous one, so the rewards may come only
        // from the third sync. Of the three attempts to add 50, only the one in the second round
        // counts, because the quest is active only then. That gives 50 and not 150.
        foreach (string state in (string[])[inactiveQuest, quest, inactiveQuest])
        {
            Assert.False(progress.hasBeenRewarded);
            Server.SetResponse("GetLatestGoalInfo", state);
            ServerManager.SyncGlobalGoals();
            ProcessRequests();
            ServerManager.TryAddProgress(GlobalGoalType.DISTALL, 50);
        }

        Assert.Equal(50, progress.fullProgress);
        Assert.True(progress.hasBeenRewarded);
    }

    [Theory]
    [InlineData("popupSaleActive")]
    [InlineData("popupPartyPrize")]
    [InlineData("popupConfirmation")]
    [InlineData("popupPurchaseComplete")]
    public void Popup_for_a_response_that_arrives_during_a_run_opens_after_the_run(string popup)
    {
        JoinQuest(quest).fullProgress = 1;
        Hero.sawTutorial = true;
        Save.playerMetricIDV2 = 42;
        Server.SetResponse("GetLatestGoalInfo", nextQuest);
        Server.SetResponse("GetGoalInfoOfId", "id=7|Active=False|Current=400");
        Server.SetResponse("CheckingDevGift", "MESSAGE:Thanks!");
        // The offer is taken before the run starts, so that its purchase completes during the run.
        // The other three popups are triggered after the start.
        if (popup == "popupPurchaseComplete") Game.StoreItemM.TakeOffer(Game.StoreItemM.GetDefById(0));
        Game.StartGameMode(E.GameModes.Endless);
        if (popup == "popupSaleActive") DownloadSettings("""{"Sales":[{"Amount":0.25,"EndTime":"1/1/2027"}]}""");
        if (popup == "popupPartyPrize") ServerManager.SyncGlobalGoals();
        if (popup == "popupConfirmation") ServerManager.CheckForDevGift();
        ProcessRequests(frames: 150);

        // The responses have arrived by now, but a popup must not interrupt the run.
        Assert.Null(PopupManager.FrontPopup);

        Game.StopGame();
        // The closing animation and the menu need time before a waiting popup can open.
        RunSeconds(AnimationSeconds);
        Game.UI.ShowPanel(UIManager.Panels.MainMenu);
        RunSeconds(3);

        Assert.Equal(popup, PopupManager.FrontPopup?.Name);

        if (popup == "popupPartyPrize")
        {
            // The result has no goal of its own, so the distance comes from the joined quest: 1000
            // - 400 = 600.
            Assert.Contains(PopupManager.FrontPopup!.All<Label>(), label => label.Text == "Missed reward by 600m");
        }
    }

    [Theory]
    [InlineData(null, false)]
    [InlineData("", false)]
    [InlineData("3/5/2026 12:00:00 PM", true)]
    [InlineData("3/5/2026 12:00:00 PM", false, "{")]
    [InlineData("3/5/2026 12:00:00 PM", false, "")]
    public void Open_game_restarts_for_a_new_day_only_if_the_server_sends_a_valid_time_and_settings(
        string? time, bool restarts, string settings = "{}")
    {
        // Only the broken JSON is expected to log an error. An empty document counts as a failed
        // download instead.
        ExpectsErrors = settings == "{";
        Server.SetResponse("Settings_Live", settings);
        // No time left in the dungeon's day makes a new day due, so only the server's answers
        // decide whether the game restarts.
        Game.DungeonSettings.TimeRemaining = TimeSpan.Zero;
        Server.SetResponse("GetServerTime", time ?? "", status: time is null ? 503 : 200);
        // Coming back from a pause makes the game check for a new day.
        World.SetAppPaused(true);
        World.SetAppPaused(false);
        ProcessRequests();

        Assert.Equal(restarts, World.IsRestartRequested);
    }

    [Fact]
    public void Purchase_is_not_given_to_another_hero_after_the_player_has_switched_heroes()
    {
        // The amounts are copied before the purchase, so the check compares all heroes and not
        // just the one now selected.
        int[] gold = [.. Save.Players.Select(hero => hero.currentGold)];
        Game.StoreItemM.TakeOffer(Game.StoreItemM.GetDefById(0));
        // The switch happens while the purchase is still under way, since no frame has run after
        // the offer was taken.
        PlayerManager.SetCurrentPlayer(1);
        RunSeconds(3);

        Assert.Equal(gold, Save.Players.Select(hero => hero.currentGold));
    }

    /// <param name="isRewardedBefore">
    /// If true, the server responds and the current heroes get their rewards before the cloud heroes replace them. If
    /// false, the server responds after that.
    /// </param>
    [Theory, InlineData(false), InlineData(true)]
    public void Cloud_heroes_get_their_own_party_quest_result_and_not_that_of_the_previous_heroes(bool isRewardedBefore)
    {
        var progress = JoinQuest(quest);
        progress.fullProgress = 50;
        // The cloud save holds quest 7 with a progress of 50 and no rewards yet. It must stay in
        // that state whatever the current heroes receive afterwards.
        string cloudSave = Convert.ToBase64String(SaveDataManager.SavePlayerDataToBytes());
        Server.SetResponse("GetLatestGoalInfo", nextQuest);
        Server.SetResponse("GetGoalInfoOfId", "id=7|Active=False|Current=400");

        // This message delays the popup with the result of the quest.
        Game.PopupM.ShowNotice("Confirm", "");
        ServerManager.SyncUpOldGoal(sameID: false);
        if (isRewardedBefore) ProcessRequests();

        Assert.Equal(isRewardedBefore, progress.hasBeenRewarded);

        SaveDataManager.LoadDataFromCloud(cloudSave);
        // If the server hasn't responded yet, its answer arrives here. It was requested for the
        // previous heroes, so it must not reward the new ones.
        ProcessRequests();

        Assert.Equal("7", Save.goalInformation!.oldGoal!.id);
        Assert.False(Save.goalInformation.hasBeenRewarded);

        // With the notice gone, a popup left over from the previous heroes would now open.
        Game.PopupM.RemovePopup(PopupManager.activeOtherUI[^1]);
        RunSeconds(1);

        Assert.Null(PopupManager.FrontPopup);

        // A new sync gives the cloud heroes their own result, which shows that it was only held
        // back and not lost.
        ServerManager.SyncGlobalGoals();
        ProcessRequests();

        Assert.Equal("popupPartyPrize", PopupManager.FrontPopup?.Name);
    }

    [Fact]
    public void Party_quest_with_goals_of_zero_is_never_complete()
    {
        Open("panelPlayer");
        // A progress of 0 equals each of these goals, so a plain comparison would call the quest
        // complete. The expected tier of -1 stands for no tier reached.
        JoinQuest("id=7|Active=True|Goal=0|PersonalGoal1=0|PersonalGoal2=0|PersonalGoal3=0|SecondsLeft=600");
        Game.PopupM.SetActivePopup(E.PopupList.PartyQuest);

        Assert.DoesNotContain(PopupManager.activePopup!.All<Label>(), label => label.Text == "Complete!");
        Assert.Equal(-1, PopupManager.activePopup!.Get<PopupPartyQuest>()!.tierOfCompletion);
    }

    /// <param name="repeatCount">The number of times that the gift repeats the commands.</param>
    [Theory]
    [InlineData("MODGOLD:500|SETLEVEL:7|SETSKILLPOINTS:4|MODSKILLPOINTS:3|MESSAGE:Thanks for playing!", 1, 600, 7, 1)]
    [InlineData("SETGOLD:abc|SETLEVEL:-4|MESSAGE:a:b|UNLOCKKEYITEM:999|modgold:5", 1, 100, 1, 0)]
    [InlineData(errorPage, 1, 100, 3, 0)]
    [InlineData("MODGOLD:1|MESSAGE:Again", 1500, 100, 3, 0)]
    public void Developer_gift_runs_its_valid_commands_unless_it_has_too_many(
        string commands, int repeatCount, int expectedGold, int expectedLevel, int expectedMessages)
    {
        // The first gift gives 100 + 500 = 600 gold. In the second, the bad number, the unknown
        // item, the lowercase command and the message with a second colon have no effect, while
        // level -4 is raised to 1. The last has 2 * 1500 = 3000 commands, and none of them runs,
        // so the gold stays at 100.
        Open("panelPlayer");
        ProcessRequests();
        var hero = Game.CurPlayer;
        Save.playerMetricIDV2 = 42;
        hero.currentGold = 100;
        hero.level = 3;
        string gift = string.Join('|', Enumerable.Repeat(commands, repeatCount));
        Server.SetResponse("PlayerToTableV2=PLAYER_ANDROID&PlayerMetricID=42&CheckingDevGift=yes", gift);
        ServerManager.CheckForDevGift();
        ProcessRequests();

        Assert.Equal(expectedGold, hero.currentGold);
        Assert.Equal(expectedLevel, hero.level);
        // Only bonus points are kept when the hero resets his skills.
        Assert.Equal(hero.skillPoints, hero.skillPointsBonus);

        // Popups are counted by title, since others may be open as well.
        int messageCount = PopupManager.activeOtherUI.Count(popup =>
            popup.Get<PopupConfirmation>()?.labelTitle.Text == "Developer Gift!");
        Assert.Equal(expectedMessages, messageCount);
    }

    /// <summary>Lets the player take part in the given quest, and returns the player's progress.</summary>
    GlobalGoalInfo JoinQuest(string goal)
    {
        // Without an earlier quest, the sync takes the given one directly instead of first asking
        // for an old result.
        Save.goalInformation = null;
        Server.SetResponse("GetLatestGoalInfo", goal);
        ServerManager.SyncGlobalGoals();
        // The save data gets its quest information only when the response is handled, so it can't
        // be returned before this call.
        ProcessRequests();
        return Save.goalInformation!;
    }
}
