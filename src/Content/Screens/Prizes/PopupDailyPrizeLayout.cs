namespace Tormalyn.Content;

/// <summary>The chest of the last day.</summary>
static class PopupDailyPrizeLayout
{
    public static Node Popup => new Popup("popupDailyPrize")
    {
        With<PopupDailyPrize>(),
        new Box("containerBG")
        {
            // It hides the strip below.
            new Image("spriteBG", "popUp_frame_epic", size: (1460, 1640)),
            new Title("labelTake", "Tap to take it", at: (0, -660), size: 70, depth: 2, active: false),
            new Title("labelClaimPrize", "Tap the chest!", at: (0, -470), size: 84)
            {
                With<ScaleTween>(t => (t.To, t.Duration, t.RepeatMode) = (new(1.08f), 0.4f, RepeatMode.PingPong)),
            },
            new Icon("spritePrize", "itemIcon_21", at: (0, 470), size: 300, depth: 2, active: false),
            new Title("labelPrize", "", at: (0, -520), size: 90, box: (1300, 120), color: UiColors.Gold, depth: 2, active: false),
        },
        new Image("spriteFlash", "white", size: (1600, 2100), depth: 3, active: false),
    };
}
