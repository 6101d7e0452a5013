using Tormalyn;

namespace Tests.Online;

public class ServerManagerTests : ServerTestBase
{
    const string quest = "id=7|Goal_Type=DISTALL|Active=True|Goal=1000|PersonalGoal1=10|SecondsLeft=600",
        busy = "Warning: database is busy";

    static GameSaveData Saved => SaveDataManager.SaveData;

    [Fact]
    public void A_login_tells_the_day_and_then_only_what_has_changed()
    {
        (Saved.dailyLoginID, Saved.loginStreak, Saved.playerMetricIDV2, Saved.playerServerData) = (100, 0, 0, null);
        Server.SetResponse("DAUID", "101");
        Server.SetResponse("PlayerToTableV2", "42");
        ServerManager.ReportPlayerLogin();
        ProcessRequests();
        Assert.Equal("POST /scripts/Metric.php MetricToTable=METRIC_ANDROID&DAUID=100&DAU=1", Server.Requests.First());
        Assert.Matches(@"^POST /scripts/Metric\.php PlayerToTableV2=PLAYER_ANDROID&PlayerMetricID=0&UserName=.*&Slot_2_Lvl=1&",
            Server.Requests.Last());

        Saved.Players[1].level = 9;
        ServerManager.ReportPlayerLogin();
        ProcessRequests();
        Assert.Matches("&PlayerMetricID=42&UserName=[^&]*&Slot_1_Lvl=9$", Server.Requests.Last());
        Assert.Equal(1, Saved.loginStreak);
    }

    [Fact]
    public void Two_logins_around_a_fetched_copy_keep_the_day_and_what_was_told()
    {
        (Saved.dailyLoginID, Saved.loginStreak) = (100, 0);
        Server.SetResponse("DAUID", "101");
        Server.SetResponse("PlayerToTableV2", "42");
        SaveDataManager.LoadDataFromCloud(Convert.ToBase64String(SaveDataManager.SavePlayerDataToBytes()));
        SaveDataManager.Init();
        ProcessRequests();
        Assert.Equal((101, 1), (Saved.dailyLoginID, Saved.loginStreak));

        (Saved.playerServerData, Saved.Players[1].level) = (new(), 9);
        Game.Server.StartRoutine(ServerManager.ReportPlayerInfoByIDCR());
        Game.Server.StartRoutine(ServerManager.ReportPlayerInfoByIDCR());
        ProcessRequests();
        ServerManager.ReportPlayerLogin();
        ProcessRequests();
        Assert.Matches("&UserName=[^&]*$", Server.Requests.Last());
    }

    [Fact]
    public void Counts_go_in_one_form()
    {
        MetricTicker.Clear();
        ServerManager.ReportMultiMetricV2(["a&b", "gone", "c", "a&b", "gone"], [1, 3, 1, 1, -3]);
        MetricTicker.SendOverMetrics();
        MetricTicker.SendOverMetrics();
        ProcessRequests();
        Assert.Equal(["POST /scripts/Metric.php MetricToTable=METRIC_ANDROID&a%26b=2&c=1"], Server.Requests);
    }

    [Theory]
    [InlineData("12|340|77|5", 12, 77, 5)]
    [InlineData("12|340|x|5", 0, 3, 4)]
    [InlineData(busy, 0, 3, 4)]
    public void A_score_gets_its_rank_or_changes_nothing(string reply, int rank, int entry, int table)
    {
        List<bool> heard = [];
        (Saved.playerLBID, Saved.LBID) = (3, 4);
        Server.SetResponse("LBEntryToTable", reply);
        ServerManager.ReportLBEntry(250, heard.Add);
        ProcessRequests();
        Assert.Equal([rank > 0], heard);
        Assert.Equal(rank, Game.curDailyDungeonRank);

        Server.SetResponse("LBRankFromTable", "2|9");
        ServerManager.GetLBRank(null);
        ProcessRequests();
        Assert.Equal((2, 9), (Game.curDailyDungeonRank, Game.curDailyDungeonTotal));
        Assert.Equal(["POST /scripts/ZelkLB.php LBEntryToTable=LB_ANDROID&id=3&tableId=4&score=250",
            $"POST /scripts/ZelkLB.php LBRankFromTable=LB_ANDROID&id={entry}&tableId={table}"], Server.Requests);
    }

    [Theory]
    [InlineData(quest, 200, "utf-8", 0)]
    [InlineData(busy, 200, "utf-8", 50)]
    [InlineData(quest, 500, "utf-8", 50)]
    [InlineData(quest, 200, "utf-7", 50)]
    public void Deeds_that_did_not_arrive_are_kept_and_the_quest_goes_on(string reply, int status, string charset, int kept)
    {
        var own = Join(quest);
        ServerManager.TryAddProgress(GlobalGoalType.DISTALL, 50);
        Server.SetResponse("UpdateLatestGoal", reply, status, charset);
        ServerManager.SendInProgressUpdate();
        ProcessRequests();
        Assert.Equal(["POST /scripts/ZelkGoal.php GetLatestGoalInfo=GOAL_ANDROID_IOS",
            "POST /scripts/ZelkGoal.php UpdateLatestGoal=GOAL_ANDROID_IOS&Current=50&NewHelper=1"], Server.Requests);
        Assert.Equal((kept, false, "7"), (own.progress, own.hasBeenRewarded, ServerManager.CurrentGlobalGoal!.id));
        Assert.Empty(ServerManager.FormRequests);
    }

    [Theory]
    [InlineData("id=7|Active=False|Current=1000", true)]
    [InlineData("id=0", true)]
    [InlineData(busy, false)]
    public void A_quest_that_is_over_is_settled_when_the_server_has_told_of_it(string reply, bool isSettled)
    {
        var own = Join(quest);
        Server.SetResponse("GetLatestGoalInfo", quest.Replace("id=7", "id=8"));
        Server.SetResponse("GetGoalInfoOfId=GOAL_ANDROID_IOS&id=7", reply);
        ServerManager.SyncGlobalGoals();
        ProcessRequests();
        Assert.Equal((isSettled, isSettled ? "8" : "7"), (own.hasBeenRewarded, Saved.goalInformation!.oldGoal!.id));
    }

    [Fact]
    public void A_quest_that_was_announced_ahead_pays_when_it_is_over_and_not_before()
    {
        string closed = quest.Replace("True", "False");
        var own = Join(closed);
        foreach (string now in (string[])[closed, quest, closed])
        {
            Assert.False(own.hasBeenRewarded);
            Server.SetResponse("GetLatestGoalInfo", now);
            ServerManager.SyncGlobalGoals();
            ProcessRequests();
            ServerManager.TryAddProgress(GlobalGoalType.DISTALL, 50);
        }
        Assert.Equal((50, true), (own.fullProgress, own.hasBeenRewarded));
    }

    [Theory]
    [InlineData("popupSaleActive")]
    [InlineData("popupPartyPrize")]
    [InlineData("popupConfirmation")]
    [InlineData("popupPurchaseComplete")]
    public void What_a_late_answer_opens_waits_until_the_run_is_over(string popup)
    {
        Join(quest).fullProgress = 1;
        (Hero.sawTutorial, Saved.playerMetricIDV2) = (true, 42);
        Server.SetResponse("GetLatestGoalInfo", quest.Replace("id=7", "id=8"));
        Server.SetResponse("GetGoalInfoOfId", "id=7|Active=False|Current=400");
        Server.SetResponse("CheckingDevGift", "MESSAGE:Thanks!");
        if (popup == "popupPurchaseComplete") Game.StoreItemM.TakeOffer(Game.StoreItemM.GetDefById(0));
        Game.StartGameMode(E.GameModes.Endless);
        if (popup == "popupSaleActive") DownloadSettings("""{"Sales":[{"Amount":0.25,"EndTime":"1/1/2027"}]}""");
        else if (popup == "popupPartyPrize") ServerManager.SyncGlobalGoals();
        else if (popup == "popupConfirmation") ServerManager.CheckForDevGift();
        ProcessRequests(frames: 150);
        Assert.Null(PopupManager.FrontPopup);

        Game.StopGame();
        RunSeconds(AnimationSeconds);
        Game.UI.ShowPanel(UIManager.Panels.MainMenu);
        RunSeconds(3);
        Assert.Equal(popup, PopupManager.FrontPopup?.Name);
        if (popup == "popupPartyPrize") Assert.Contains(PopupManager.FrontPopup!.All<Label>(), label => label.Text == "Missed reward by 600m");
    }

    [Theory, InlineData(null, false), InlineData("", false), InlineData("3/5/2026 12:00:00 PM", true)]
    [InlineData("3/5/2026 12:00:00 PM", false, "{"), InlineData("3/5/2026 12:00:00 PM", false, "")]
    public void A_new_day_comes_only_when_the_server_can_be_asked_for_it(string? time, bool comes, string document = "{}")
    {
        ExpectsErrors = document == "{";
        Server.SetResponse("Settings_Live", document);
        Game.DungeonSettings.TimeRemaining = TimeSpan.Zero;
        Server.SetResponse("GetServerTime", time ?? "", status: time is null ? 503 : 200);
        World.SetAppPaused(true);
        World.SetAppPaused(false);
        ProcessRequests();
        Assert.Equal(comes, World.IsRestartRequested);
    }

    [Fact]
    public void An_offer_is_for_nobody_but_the_hero_who_took_it()
    {
        int[] gold = [.. Saved.Players.Select(hero => hero.currentGold)];
        Game.StoreItemM.TakeOffer(Game.StoreItemM.GetDefById(0));
        PlayerManager.SetCurrentPlayer(1);
        RunSeconds(3);
        Assert.Equal(gold, Saved.Players.Select(hero => hero.currentGold));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Heroes_from_the_cloud_have_nothing_to_do_with_the_quest_of_those_before(bool isSettled)
    {
        var own = Join(quest);
        own.fullProgress = 50;
        string cloud = Convert.ToBase64String(SaveDataManager.SavePlayerDataToBytes());
        Server.SetResponse("GetLatestGoalInfo", quest.Replace("id=7", "id=8"));
        Server.SetResponse("GetGoalInfoOfId", "id=7|Active=False|Current=400");
        // Its prize waits behind a question.
        Game.PopupM.ShowNotice("Confirm", "");
        ServerManager.SyncUpOldGoal(sameID: false);
        if (isSettled) ProcessRequests();
        Assert.Equal(isSettled, own.hasBeenRewarded);
        SaveDataManager.LoadDataFromCloud(cloud);
        ProcessRequests();
        Assert.Equal(("7", false), (Saved.goalInformation!.oldGoal!.id, Saved.goalInformation.hasBeenRewarded));

        Game.PopupM.RemovePopup(PopupManager.activeOtherUI[^1]);
        RunSeconds(1);
        Assert.Null(PopupManager.FrontPopup);
        ServerManager.SyncGlobalGoals();
        ProcessRequests();
        Assert.Equal("popupPartyPrize", PopupManager.FrontPopup?.Name);
    }

    [Fact]
    public void A_goal_without_a_size_is_never_complete()
    {
        Open("panelPlayer");
        Join("id=7|Active=True|Goal=0|PersonalGoal1=0|PersonalGoal2=0|PersonalGoal3=0|SecondsLeft=600");
        Game.PopupM.SetActivePopup(E.PopupList.PartyQuest);
        Assert.DoesNotContain(PopupManager.activePopup!.All<Label>(), label => label.Text == "Complete!");
        Assert.Equal(-1, PopupManager.activePopup!.Get<PopupPartyQuest>()!.tierOfCompletion);
    }

    [Theory]
    [InlineData("MODGOLD:500|SETLEVEL:7|MESSAGE:Thanks for playing!", 1, 600, 7, 1)]
    [InlineData("SETGOLD:abc|SETLEVEL:-4|MESSAGE:a:b|UNLOCKKEYITEM:999|modgold:5", 1, 100, 1, 0)]
    [InlineData(busy, 1, 100, 3, 0)]
    [InlineData("MODGOLD:1|MESSAGE:Again", 1500, 100, 3, 0)]
    public void A_gift_gives_what_can_be_given(string gift, int times, int gold, int level, int messages)
    {
        Open("panelPlayer");
        ProcessRequests();
        var hero = Game.CurPlayer;
        (Saved.playerMetricIDV2, hero.currentGold, hero.level) = (42, 100, 3);
        Server.SetResponse("PlayerToTableV2=PLAYER_ANDROID&PlayerMetricID=42&CheckingDevGift=yes",
            string.Join('|', Enumerable.Repeat(gift, times)));
        ServerManager.CheckForDevGift();
        ProcessRequests();
        Assert.Equal((gold, level), (hero.currentGold, hero.level));
        Assert.Equal(messages, PopupManager.activeOtherUI.Count(open =>
            open.Get<PopupConfirmation>()?.labelTitle.Text == "Developer Gift!"));
    }

    GlobalGoalInfo Join(string goal)
    {
        Saved.goalInformation = null;
        Server.SetResponse("GetLatestGoalInfo", goal);
        ServerManager.SyncGlobalGoals();
        ProcessRequests();
        return Saved.goalInformation!;
    }
}
