/*
 * Checks the daily login popup: its labels and bar for a given streak, and the state of its day
 * buttons while the chest of day five is opened. ShowLoginPopup opens it through
 * DailyLoginManager, and DescribeDays turns the buttons into one short string, so that a whole row
 * can be compared at once.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupDailyLoginTests : ScreenTestBase
{
    /// <summary>
    /// The second argument is the position within the five-day cycle: a streak of 9 gives 9 % 5 =
    /// 4.
    /// </summary>
    static PopupDailyLogin ShowLoginPopup(int streak)
    {
        DailyLoginManager.ShowPopup(new DailyLoginInfo { LoginStreak = streak }, streak % 5);
        return PopupManager.activePopup!.GetBelow<PopupDailyLogin>()!;
    }

    /// <summary>Describes each day as lit or dark, with + for a check mark and ? for a question mark.</summary>
    static string DescribeDays(PopupDailyLogin popup) => string.Join(' ', popup.itemButtons.Select(DescribeDay));

    /// <summary>
    /// An inactive icon is left out whatever its sprite is, and an active one that isn't the
    /// question mark counts as a check mark.
    /// </summary>
    static string DescribeDay(ButtonDailyReward day)
    {
        string color = day.sprite!.Color == Color.White ? "lit" : "dark";
        if (!day.stateIcon.Object.ActiveSelf) return color;
        return color + (day.stateIcon.SpriteName == "questionMark" ? "?" : "+");
    }

    /// <summary>
    /// For a streak of 34, 34 / 5 gives the x6 in the title and 34 % 5 = 4 gives a bar at 4 / 5 =
    /// 0.8 with 1 day left. At 5 the remainder is 0, so the bar is empty again.
    /// </summary>
    [Theory]
    [InlineData(0, false, "Streak Bonus", "500", "Next streak in [FFC407]5[-] days", 0f)]
    [InlineData(5, true, "Streak Bonus [FFC407]x1[-]", "1000", "Next streak in [FFC407]5[-] days", 0f)]
    [InlineData(34, true, "Streak Bonus [FFC407]x6[-]", "2500", "Next streak in [FFC407]1[-] day", 0.8f)]
    public void Login_popup_shows_the_next_gold_bonus_and_the_number_of_days_until_it(
        int streak, bool hasBonus, string title, string nextGold, string countdown, float progress)
    {
        var popup = ShowLoginPopup(streak);
        Assert.Equal(title, popup.labelStreak.Text);
        Assert.Equal((hasBonus, nextGold, countdown, progress),
            (popup.labelGoldLeft.Object.IsActive, popup.labelGoldRight.Text, popup.labelNextStreak.Text,
                popup.spriteBar.FillAmount));
    }

    [Fact]
    public void Login_prizes_are_locked_again_after_the_day_five_chest_has_been_opened()
    {
        var popup = ShowLoginPopup(9);
        Assert.Equal("lit+ lit+ lit+ lit+ dark", DescribeDays(popup));

        RunSeconds(1.5f);
        Assert.Equal("lit+ lit+ lit+ lit+ lit+", DescribeDays(popup));

        var chest = PopupManager.activePopup!.Get<PopupDailyPrize>()!;
        // The back button counts as a tap on the chest here, but once the chest is open, it
        // doesn't close the popup. That takes a tap on the veil.
        for (int i = chest.spriteChest.clicksToOpen; i > 0; i--) PressBack();
        RunSeconds(4);
        PressBack();
        Assert.Same(chest.Object, PopupManager.activePopup);

        Finger.Tap(PopupManager.activePopup!.GetChild("veil"));
        Assert.Equal(254, PopupManager.activePopup!.Get<PopupPrize>()?.prizeDef?.id);

        RunSeconds(3);
        Assert.Equal("dark dark dark dark dark?", DescribeDays(popup));
    }
}
