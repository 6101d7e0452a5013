namespace Tormalyn.Content;

/// <summary>The popup with the consolation prize for a challenge.</summary>
static class PopupConsolationPrizeLayout
{
    public static Node Popup => new Popup("popupConsolationPrize")
    {
        With<PopupConsolationPrize>(),
        new Box("containerBG")
        {
            new Title("labelCaption", "Your score", at: (0, 800), size: 64),
            new Title("labelScore", "0", at: (0, 680), size: 170, color: UiColors.Gold, depth: 1),
            new Title("labelClaimPrize", "Tap the chest!", at: (0, -470), size: 84)
            {
                With<ScaleTween>(t =>
                {
                    t.To = new(1.08f);
                    t.Duration = 0.4f;
                    t.RepeatMode = RepeatMode.PingPong;
                }),
            },
            new Box("containerNextChest", active: false)
            {
                new Title("labelTake", "Tap to take it", at: (0, -690), size: 84),
            },
            new Icon("spritePrize", "icon_storeItems", at: (0, 400), size: 280, depth: 2, active: false),
        },

        // This popup has no window that could flash, so a burst covers the chest.
        new Icon("spriteFlash", "fxBurst_1", at: (0, 40), size: 1560, depth: 3, active: false),
    };
}
