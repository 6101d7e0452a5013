using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupPromoTests : ScreenTestBase
{
    static SceneObject Top => PopupManager.activePopup!;

    [Theory]
    [InlineData(30 * 60 + 5, "Time Left: [FF0B15]30:0")]
    [InlineData(100, "Time Left: [FF0B15]01:")]
    [InlineData(-1, "Time Left: [FF0B15]00:00:00[-]")]
    public void A_special_day_counts_down_in_hours(int minutes, string text)
    {
        Open("popupPromo");
        Game.ServerSettings.CurrentPromo.TimeRemaining = TimeSpan.FromMinutes(minutes);
        RunSeconds(0.25f);
        Assert.StartsWith(text, Top.Get<PopupPromo>()!.labelTime.Text);
        Game.ServerSettings.CurrentPromo.Active = false;
        RunSeconds(0.25f);
        Assert.Equal("Time Left: -", Top.Get<PopupPromo>()!.labelTime.Text);
    }
}
