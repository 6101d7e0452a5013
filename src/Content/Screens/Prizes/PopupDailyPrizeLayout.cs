namespace Tormalyn.Content;

/// <summary>The popup with the chest for the fifth day's login prize.</summary>
static class PopupDailyPrizeLayout
{
    public static Node Popup => new Popup("popupDailyPrize")
    {
        With<PopupDailyPrize>(),
        new Box("containerBG")
        {
            // The background has to hide the popup with the login prizes behind this one.
            new Image("spriteBG", "popUp_frame_epic", size: (1460, 1640)),
            new Title("labelTake", "Tap to take it", at: (0, -660), size: 70, depth: 2, active: false),
            new Title("labelClaimPrize", "Tap the chest!", at: (0, -470), size: 84)
            {
                With<ScaleTween>(t =>
                {
                    t.To = new(1.08f);
                    t.Duration = 0.4f;
                    t.RepeatMode = RepeatMode.PingPong;
                }),
            },
            new Icon("spritePrize", "itemIcon_21", at: (0, 470), size: 300, depth: 2, active: false),
            new Title("labelPrize", "", at: (0, -520), size: 90, box: (1300, 120), color: UiColors.Gold, depth: 2,
                active: false),
        },
        new Image("spriteFlash", "white", size: (1368, 1548), depth: 3, active: false),
    };
}
