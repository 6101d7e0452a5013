/*
 * Builds the popup for a prize, the screen of the consolation prize and the chest that is tapped
 * open. Prize holds separate boxes for currency and for items. Consolation supplies the texts, the
 * prize icon and the flash around a chest, while Chest builds the chest for a given tier. Parts
 * that belong to a later moment start inactive or with a disabled tween, and wait for code to turn
 * them on.
 */
namespace Tormalyn.Content;

/// What is won on the way, and the chest for those who win nothing.
static class MapPrizes
{
    const int kinds = 5;

    /// From the plainest to the most splendid.
    static readonly string[] chests = ["prizeChest_0", "prizeChest_2", "prizeChest_4", "prizeChest_3"];

    /// <summary>
    /// The boxes for currency and items overlap, both with their picture at (0, 150), and both
    /// start active. The name labelDesc occurs twice, directly in the window and inside
    /// containerItem, so a lookup needs the path to tell them apart. The five item icons are
    /// stacked in one place.
    /// </summary>
    public static Node Prize => new Popup("popupPrize")
    {
        With<PopupPrize>(),
        new Window("containerBG", size: (1240, 1260), title: "PRIZE!")
        {
            new Image("spriteRays", "fxRays", at: (0, 140), size: (640, 640), color: Shades.Gold) { With<RotationTween>(t => (t.To, t.Duration, t.Style) = (new(0, 0, 360), 10, Style.Loop)) },
            new Line("labelDesc", "", at: (0, 450), size: 62, box: (1060, 90)),
            new Box("containerCurrency")
            {
                new Icon("spriteIcon", "", at: (0, 150), size: 330),
                new Title("labelAmount", "", at: (0, -210), size: 140, box: (1000, 170), color: Shades.Gold),
            },
            new Box("containerItem")
            {
                new Image("frame", "frame_gear_chosen", at: (0, 150), size: (400, 400)),
                Each(Enumerable.Range(0, kinds).Select(i => new Icon("spriteIcon" + i, "", at: (0, 150), size: 310))),
                new Title("labelItemQuantity", "", at: (160, 0), size: 90, color: Shades.Gold),
                new Line("labelName", "", at: (0, -130), size: 70, box: (1060, 90)),
                new Line("labelDesc", "", at: (0, -265), size: 48, box: (1060, 160), color: Shades.Brown, align: Align.Center),
            },
            new Button<ButtonClosePopup>("buttonOkay", "OKAY", at: (0, -470), size: (500, 160), letters: 72, set: b => b.hasAutoBackout = true),
        },
    };

    /// <summary>
    /// The depths stack what appears over the chest: the score at 1, the prize at 2 and the flash
    /// at 3, which covers both.
    /// </summary>
    public static Node Consolation => new Popup("popupConsolationPrize")
    {
        With<PopupConsolationPrize>(),
        new Box("containerBG")
        {
            new Title("labelCaption", "Your score", at: (0, 800), size: 64),
            new Title("labelScore", "0", at: (0, 680), size: 170, color: Shades.Gold, depth: 1),
            new Title("labelClaimPrize", "Tap the chest!", at: (0, -470), size: 84) { With<ScaleTween>(t => (t.To, t.Duration, t.Style) = (new(1.08f), 0.4f, Style.PingPong)) },
            new Box("containerNextChest", active: false) { new Title("labelTake", "Tap to take it", at: (0, -690), size: 84) },
            new Icon("spritePrize", "icon_storeItems", at: (0, 400), size: 280, depth: 2, active: false),
        },
        new Image("spriteFlash", "white", size: (1600, 2100), depth: 3, active: false),
    };

    /// <summary>
    /// The tier counts from 1 and picks chests[tier - 1], so a value outside 1 to 4 throws. The
    /// sprite numbers don't follow the tiers: tier 3 shows prizeChest_4, and its open state needs a
    /// sprite named prizeChest_4_open.
    /// </summary>
    public static Node Chest(int tier) => new("cmpContainerChestTier" + tier)
    {
        With<TapChest>(),
        new Image("spriteShine", "fxRays", at: (0, 120), size: (1300, 1300), color: Shades.Gold, active: false) { With<ScaleTween>(t => (t.From, t.To, t.Duration, t.Style) = (new(0.92f), new(1.08f), 0.8f, Style.PingPong)) },
        new Icon("chestClosed", chests[tier - 1], size: 620) { With<RotationTween>(t => (t.To, t.Duration, t.Curve, t.Enabled) = (new(0, 0, 9), 0.25f, Curve.Through(0, 1, -0.8f, 0.5f, -0.2f, 0), false)) },
        new Icon("chestOpen", chests[tier - 1] + "_open", size: 680, active: false),
        new Icon("chestSparkle", "fxSparkle", at: (190, 190), size: 150) { With<ScaleTween>(t => (t.From, t.Duration, t.Style) = (new(0.3f), 0.6f, Style.PingPong)) },
    };
}
