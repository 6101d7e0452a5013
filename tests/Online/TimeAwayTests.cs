using Tests.Ui;
using Tormalyn;

namespace Tests.Online;

/// <summary>Time that passes while nobody plays, and the reminders that come of it.</summary>
public class TimeAwayTests : ScreenTestBase
{
    readonly List<string> shown = [];
    TimeSpan uptime = TimeSpan.FromHours(3);

    public TimeAwayTests()
    {
        (Device.Uptime, Device.BootId, Device.ShowNotification) = (() => uptime, "first", (title, _) => shown.Add(title));
        RunSeconds(1);
        ServerManager.notifsOnClose.Clear();
        ServerManager.ClearNotifs();
    }

    public override void Dispose()
    {
        (Device.Uptime, Device.ShowNotification) = (null, (_, _) => { });
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    void Pass(int minutes, bool isPlaying = false)
    {
        uptime += TimeSpan.FromMinutes(minutes);
        Now += TimeSpan.FromMinutes(minutes);
        if (isPlaying) RunFrames(1);
        ((Reminders)Services.Notifications).ShowDueReminders();
    }

    [Fact]
    public void A_buff_runs_by_the_time_the_machine_is_up_until_it_boots_again()
    {
        TimedBuffManager.AddTimedBuffOfType(TimedBuffTypes.Defence);
        var buff = Game.CurPlayer.curBuffs[(int)TimedBuffTypes.Defence]!;
        var whole = TimedBuffManager.GetTimeLeftOnBoost(buff);
        double Used() => (whole - TimedBuffManager.GetTimeLeftOnBoost(buff)).TotalMinutes;

        Pass(minutes: 5);
        Now += TimeSpan.FromDays(1);
        Device.TimeZone = TimeZoneInfo.CreateCustomTimeZone("summer", TimeSpan.FromHours(1), "", "");
        Assert.Equal(5, Used());

        // The game is started again, and then the machine.
        Preferences.Flush();
        Preferences.Open(Path.Combine(Device.Folder, "preferences.json"));
        Assert.Equal(5, Used());
        (Device.BootId, Device.TimeZone, Now) = ("second", TimeZoneInfo.Utc, DayWithoutEvents.AddMinutes(9));
        Assert.Equal(9, Used());
    }

    [Fact]
    public void Countdowns_go_on_while_the_window_is_minimised()
    {
        var before = Game.ServerSettings.Now;
        World.SetAppPaused(true);
        Pass(minutes: 60);
        World.SetAppPaused(false);
        RunFrames(1);
        Assert.InRange((Game.ServerSettings.Now - before).TotalMinutes, 59.9, 60.1);
    }

    [Fact]
    public void A_game_that_is_never_closed_has_its_new_days_as_soon_as_nothing_is_left_to_see()
    {
        (Hero.level, Hero.sawTutorial, Hero.KeyItemInfo.keyItemLevels[KeyItemId.QuestScroll]) = (10, true, 1);
        Hero.lastCrusadeTimeStamp = Invariant.Format(Now);
        int firstDungeon = Game.DungeonSettings.ActiveDayIndex;
        for (int day = 0; day < 3; day++)
        {
            Tap("button1");
            Assert.Equal((day, Invariant.Format(Now), (firstDungeon + day) % 7),
                (Hero.LoginInfo.LoginStreak, Hero.lastCrusadeTimeStamp, Game.DungeonSettings.ActiveDayIndex));
            if (day > 0) Game.StartGame(Run.SimulatedRun.CreateSingleLevelMode(9));
            ComeBackAfter(hours: 1);
            Assert.False(World.IsRestartRequested);
            ComeBackAfter(hours: 23);
            if (day > 0)
            {
                Game.StopGame();
                WaitFor(() => Game.UI.curPanel == UIManager.Panels.GameOver);
                RunSeconds(5);
                Assert.False(World.IsRestartRequested);
                Game.UI.gameOver.GoChar();
            }
            WaitFor(() => World.IsRestartRequested, timeoutSeconds: 5, eachFrame: () => TestHelper.ClosePopups());
            Restart();
            RunSeconds(1);
        }
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_prize_or_quests_that_come_by_the_hour_come_later_on_the_same_day_too(bool isPrize)
    {
        string yesterday = Invariant.Format(Now.AddHours(-20));
        if (isPrize) Hero.LoginInfo.LastLoginTime = yesterday;
        else Hero.lastCrusadeTimeStamp = yesterday;
        foreach (bool isDue in (bool[])[false, true])
        {
            ComeBackAfter(hours: 1);
            Assert.Equal(isDue, World.IsRestartRequested);
        }
    }

    void ComeBackAfter(int hours)
    {
        World.SetAppPaused(true);
        Pass(hours * 60);
        World.SetAppPaused(false);
        RunSeconds(1);
    }

    [Fact]
    public void The_latest_reminder_of_a_kind_comes_once_and_on_time()
    {
        ServerManager.PushNotif(5 * 60, E.PNType.NewFreeChest);
        ServerManager.PushNotif(30 * 60, E.PNType.NewFreeChest);
        Pass(minutes: 20, isPlaying: true);
        World.SetAppPaused(true);
        Pass(minutes: 9);
        Assert.Empty(shown);
        Pass(minutes: 2);
        Pass(minutes: 60);
        Assert.Equal(["New Free Gift!"], shown);
    }

    [Theory]
    [InlineData("seen in the game")]
    [InlineData("cancelled")]
    [InlineData("switched off")]
    [InlineData("of no known kind")]
    public void No_reminder_comes_that_was(string what)
    {
        var kind = what == "of no known kind" ? (E.PNType)7 : E.PNType.DailyDungeonTimeout;
        ServerManager.PushNotif(10 * 60, kind);
        if (what == "seen in the game") Pass(minutes: 11, isPlaying: true);
        if (what == "cancelled") ServerManager.CancelNotif(kind);
        SaveDataManager.SaveData.noPushNotifications = what == "switched off";
        World.SetAppPaused(true);
        Pass(minutes: 60);
        Assert.Empty(shown);
    }

    [Fact]
    public void An_answer_about_permissions_ends_the_waiting_of_all_and_foreign_text_does_not()
    {
        int allowed = 0;
        ZelkPlugin.onAllowPermissionCallback = () => allowed++;
        foreach (string message in (string[])["Hello", "OnPermissionAllow", "OnPermissionAllow"]) ZelkPlugin.HandleJavaMessage(message);
        ZelkPlugin.onAllowPermissionCallback = () => allowed++;
        foreach (string message in (string[])["OnPermissionDeny", "OnPermissionAllow"]) ZelkPlugin.HandleJavaMessage(message);
        Assert.Equal(1, allowed);
    }
}
