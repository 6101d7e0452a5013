using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>What waits for whoever comes back each day.</summary>
public class PopupDailyLoginTests : ScreenTestBase
{
    static PopupDailyLogin ComeBack(int streak)
    {
        DailyLoginManager.ShowPopup(new DailyLoginInfo { LoginStreak = streak }, streak % 5);
        return PopupManager.activePopup!.GetBelow<PopupDailyLogin>()!;
    }

    static string States(PopupDailyLogin strip) => string.Concat(strip.itemButtons.Select(day =>
        (day.sprite!.Color == Color.White ? "lit" : "dark")
        + (day.stateIcon.Object.ActiveSelf ? day.stateIcon.SpriteName == "questionMark" ? "? " : "+ " : " ")));

    [Theory]
    [InlineData(0, false, "500", "Next streak in [FFC407]5[-] days", 0f)]
    [InlineData(5, true, "1000", "Next streak in [FFC407]5[-] days", 0f)]
    [InlineData(34, true, "2500", "Next streak in [FFC407]1[-] day", 0.8f)]
    public void The_strip_tells_what_a_streak_brings(int streak, bool hasBonus, string next, string countdown, float progress)
    {
        var strip = ComeBack(streak);
        Assert.Equal((hasBonus, next, countdown, progress),
            (strip.labelGoldLeft.Object.IsActive, strip.labelGoldRight.Text, strip.labelNextStreak.Text, strip.spriteBar.FillAmount));
    }

    [Fact]
    public void The_fifth_day_has_a_chest_to_tap_open_and_then_all_begins_anew()
    {
        var strip = ComeBack(9);
        Assert.Equal("lit+ lit+ lit+ lit+ dark ", States(strip));
        RunSeconds(1.5f);
        Assert.Equal("lit+ lit+ lit+ lit+ lit+ ", States(strip));
        var chest = PopupManager.activePopup!.Get<PopupDailyPrize>()!;
        for (int i = chest.spriteChest.clicksToOpen; i > 0; i--) PressBack();
        RunSeconds(4);
        PressBack();
        Assert.Same(chest.Object, PopupManager.activePopup);
        Finger.Tap(PopupManager.activePopup!.GetChild("veil"));
        Assert.Equal(254, PopupManager.activePopup!.Get<PopupPrize>()?.prizeDef?.id);
        RunSeconds(3);
        Assert.Equal("dark dark dark dark dark? ", States(strip));
    }
}
