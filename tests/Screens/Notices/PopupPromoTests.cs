/*
 * Sets the remaining time of the current promo by hand and reads the label after it has had time
 * to refresh.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupPromoTests : ScreenTestBase
{
    static SceneObject TopPopup => PopupManager.activePopup!;

    /// <summary>
    /// 1805 minutes show as 30 hours, not as a day and 6 hours, and negative time shows as zeros.
    /// </summary>
    [Theory]
    [InlineData(30 * 60 + 5, "Time Left: [FF0B15]30:0")]
    [InlineData(100, "Time Left: [FF0B15]01:")]
    [InlineData(-1, "Time Left: [FF0B15]00:00:00[-]")]
    public void Promo_shows_the_remaining_hours_minutes_and_seconds_until_it_ends(int minutes, string text)
    {
        Open("popupPromo");
        Game.ServerSettings.CurrentPromo.TimeRemaining = TimeSpan.FromMinutes(minutes);
        RunSeconds(0.25f);
        Assert.StartsWith(text, TopPopup.Get<PopupPromo>()!.labelTime.Text);

        Game.ServerSettings.CurrentPromo.Active = false;
        RunSeconds(0.25f);
        Assert.Equal("Time Left: -", TopPopup.Get<PopupPromo>()!.labelTime.Text);
    }
}
