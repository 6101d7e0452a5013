/*
 * Simulates time with two separate clocks: Now, which a player could change, and the machine's
 * uptime. PassTime moves both together and then lets due reminders appear, while a test that
 * changes Now alone imitates a changed clock. LeaveGameFor wraps this in a pause and a return,
 * after which the game decides whether to restart for a new day. Notifications end up in a list
 * through a hook on Device, and Dispose must remove the hooks because they are static.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Online;

/// <summary>
/// Tests what happens after the player has been away for some time: buffs end, a new day starts, and notifications are
/// shown.
/// </summary>
public class TimeAwayTests : ScreenTestBase
{
    readonly List<string> shownNotifications = [];
    TimeSpan uptime = TimeSpan.FromHours(3);

    public TimeAwayTests()
    {
        // The function reads the field at each call, so the game sees each change that PassTime
        // makes.
        Device.Uptime = () => uptime;
        Device.BootId = "first";
        Device.ShowNotification = (title, _) => shownNotifications.Add(title);
        RunSeconds(1);
        // The game may have queued its own reminders in the second before. They are removed so
        // that the list holds only those that a test causes.
        ServerManager.notifsOnClose.Clear();
        ServerManager.ClearNotifs();
    }

    public override void Dispose()
    {
        Device.Uptime = null;
        Device.ShowNotification = (_, _) => { };
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    void PassTime(int minutes, bool isPlaying = false)
    {
        // Both clocks must move by the same amount, or the game would see a changed clock.
        uptime += TimeSpan.FromMinutes(minutes);
        Now += TimeSpan.FromMinutes(minutes);
        // An open game gets a frame at the new time before the reminders are checked, so it can
        // deal with reminders that became due while it was running.
        if (isPlaying) RunFrames(1);
        ((Reminders)Services.Notifications).ShowDueReminders();
    }

    /// <summary>Minimizes the game for some hours.</summary>
    void LeaveGameFor(int hours)
    {
        World.SetAppPaused(true);
        PassTime(hours * 60);
        World.SetAppPaused(false);
        // The game needs some frames after its return to notice the new day.
        RunSeconds(1);
    }

    /// <summary>The uptime can't be changed by the player, but it starts again at 0 with each boot.</summary>
    [Fact]
    public void Changing_the_clock_does_not_change_the_time_left_on_a_buff_until_the_machine_reboots()
    {
        TimedBuffManager.AddTimedBuffOfType(TimedBuffTypes.Defence);
        var buff = Game.CurPlayer.curBuffs[(int)TimedBuffTypes.Defence]!;
        // The full duration is read before any time passes, and the used minutes are measured
        // against it.
        var duration = TimedBuffManager.GetTimeLeftOnBoost(buff);

        PassTime(minutes: 5);
        // Neither the day added to the clock nor the shifted time zone may count, so only the 5
        // minutes of uptime are used.
        Now += TimeSpan.FromDays(1);
        Device.TimeZone = TimeZoneInfo.CreateCustomTimeZone("summer", TimeSpan.FromHours(1), "", "");

        Assert.Equal(5, GetUsedMinutes());

        // The game restarts.
        Preferences.Flush();
        // Reading the file again shows that the start of the buff survives in the saved
        // preferences, which is why they are flushed first.
        Preferences.Open(Path.Combine(Device.Folder, "preferences.json"));

        Assert.Equal(5, GetUsedMinutes());

        // The machine restarts.
        Device.BootId = "second";
        Device.TimeZone = TimeZoneInfo.Utc;
        Now = DayWithoutEvents.AddMinutes(9);

        Assert.Equal(9, GetUsedMinutes());

        double GetUsedMinutes() => (duration - TimedBuffManager.GetTimeLeftOnBoost(buff)).TotalMinutes;
    }

    [Fact]
    public void Countdowns_continue_while_the_window_is_minimized()
    {
        var timeBefore = Game.ServerSettings.Now;
        World.SetAppPaused(true);
        PassTime(minutes: 60);
        World.SetAppPaused(false);
        RunFrames(1);

        // The tolerance of 0.1 minutes leaves room for the frame that runs after the pause.
        Assert.InRange((Game.ServerSettings.Now - timeBefore).TotalMinutes, 59.9, 60.1);
    }

    [Fact]
    public void Game_that_stays_open_starts_a_new_day_as_soon_as_the_run_and_all_popups_are_closed()
    {
        Hero.level = 10;
        Hero.sawTutorial = true;
        Hero.KeyItemInfo.keyItemLevels[KeyItemId.QuestScroll] = 1;
        Hero.lastCrusadeTimeStamp = Invariant.Format(Now);
        int firstDungeon = Game.DungeonSettings.ActiveDayIndex;
        // The first day passes in the menu, and the other two during a run.
        for (int day = 0; day < 3; day++)
        {
            Tap("button1");
            Assert.Equal(day, Hero.LoginInfo.LoginStreak);
            Assert.Equal(Invariant.Format(Now), Hero.lastCrusadeTimeStamp);
            // The dungeons repeat after seven days, so the index wraps around.
            Assert.Equal((firstDungeon + day) % 7, Game.DungeonSettings.ActiveDayIndex);

            if (day > 0) Game.StartGame(SimulatedRun.CreateSingleLevelMode(9));
            LeaveGameFor(hours: 1);
            Assert.False(World.IsRestartRequested);
            // Together with the hour before, this makes 24 hours. The first hour alone must not
            // restart the game.
            LeaveGameFor(hours: 23);
            if (day > 0)
            {
                Game.StopGame();
                WaitFor(() => Game.UI.curPanel == UIManager.Panels.GameOver);
                RunSeconds(5);
                // The run has ended, but its result is still on screen, and a restart now would
                // take it away from the player.
                Assert.False(World.IsRestartRequested);
                Game.UI.gameOver.GoChar();
            }
            // Popups are closed in each frame, because an open one holds back the restart.
            WaitFor(() => World.IsRestartRequested, timeoutSeconds: 5, eachFrame: () => TestHelper.ClosePopups());
            Restart();
            RunSeconds(1);
        }
    }

    /// <param name="isPrize">True to test the login prize, and false to test the daily quests.</param>
    [Theory, InlineData(true), InlineData(false)]
    public void Open_game_restarts_when_the_next_login_prize_or_new_quests_become_due(bool isPrize)
    {
        // After the first hour away the last login or quest is 21 hours old and nothing is due.
        // After the second it is 22 hours old, and the game must restart.
        string yesterday = Invariant.Format(Now.AddHours(-20));
        if (isPrize) Hero.LoginInfo.LastLoginTime = yesterday;
        else Hero.lastCrusadeTimeStamp = yesterday;

        foreach (bool isDue in (bool[])[false, true])
        {
            LeaveGameFor(hours: 1);
            Assert.Equal(isDue, World.IsRestartRequested);
        }
    }

    [Fact]
    public void Only_the_latest_reminder_of_each_type_is_shown()
    {
        ServerManager.PushNotif(5 * 60, E.PNType.NewFreeChest);
        // This replaces the first reminder, since both have the same type. Nothing may appear
        // after 20 + 9 = 29 minutes, and one notification appears after 31. The further hour shows
        // that it isn't repeated.
        ServerManager.PushNotif(30 * 60, E.PNType.NewFreeChest);
        PassTime(minutes: 20, isPlaying: true);
        World.SetAppPaused(true);
        PassTime(minutes: 9);

        Assert.Empty(shownNotifications);

        PassTime(minutes: 2);
        PassTime(minutes: 60);

        Assert.Equal(["New Free Gift!"], shownNotifications);
    }

    [Theory]
    [InlineData("due while the game was open")]
    [InlineData("canceled")]
    [InlineData("notifications disabled")]
    [InlineData("unknown type")]
    public void Canceled_disabled_unknown_or_outdated_reminder_is_not_shown(string reason)
    {
        // The number 7 stands for a type that the game doesn't know.
        var type = reason == "unknown type" ? (E.PNType)7 : E.PNType.DailyDungeonTimeout;
        ServerManager.PushNotif(10 * 60, type);
        // The reminder is due after 10 minutes, so it passes while the game is open and must not
        // appear later, when the game is paused.
        if (reason == "due while the game was open") PassTime(minutes: 11, isPlaying: true);
        if (reason == "canceled") ServerManager.CancelNotif(type);
        SaveDataManager.SaveData.noPushNotifications = reason == "notifications disabled";
        World.SetAppPaused(true);
        PassTime(minutes: 60);

        Assert.Empty(shownNotifications);
    }

    [Fact]
    public void Permission_callback_runs_once_and_is_cleared_by_any_response()
    {
        int allowedCount = 0;
        ZelkPlugin.onAllowPermissionCallback = () => allowedCount++;
        // "Hello" is no response and leaves the callback in place. The first permission runs and
        // clears it, so the second finds nothing to run.
        SendMessages("Hello", "OnPermissionAllow", "OnPermissionAllow");
        ZelkPlugin.onAllowPermissionCallback = () => allowedCount++;
        // The denial clears the new callback without running it, so the permission after it has no
        // effect and the count stays at 1.
        SendMessages("OnPermissionDeny", "OnPermissionAllow");

        Assert.Equal(1, allowedCount);

        static void SendMessages(params string[] messages)
        {
            foreach (string message in messages) ZelkPlugin.HandleJavaMessage(message);
        }
    }
}
