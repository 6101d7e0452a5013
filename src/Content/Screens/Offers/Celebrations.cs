/*
 * Builds the trees for the VIP offer, the display of all boosts, a single boost and the birthday
 * gifts. Each public property builds a new tree when it is read, and Offers.Register hands them
 * out under resource paths. The component on a popup's root belongs with the node names in its
 * tree, so the two have to change together. The single boost is a loose part with no popup of its
 * own.
 */
namespace Tormalyn.Content;

/// What comes with fireworks: the VIP's privileges, all boosts at once, and the game's birthday.
static class Celebrations
{
    const int gift = 360;

    /// <summary>
    /// The "grid" node only holds the rows that PremiumShop.Privileges makes, so a change to that
    /// list shows here too. Its top at 290 keeps the rows below the icon, which ends at 550 - 165 =
    /// 385.
    /// </summary>
    public static Node VIP => new Popup("popupVIP")
    {
        With<PopupVIP>(),
        new Window("Main", size: (1420, 1620), frame: "popUp_frame_epic")
        {
            new Image("spriteRays", "fxRays", at: (0, 550), size: (560, 560), color: Shades.Gold, alpha: 0.8f) { Showcase.Turning() },
            new Image("spriteRibbon", "ribbon_purple", at: (0, 800), size: (1100, 150)),
            new Title("labelTitle", "BECOME A VIP!", at: (0, 808), size: 92, box: (770, 120), color: Shades.Gold),
            new Icon("spriteIcon", "icon_legend", at: (0, 550), size: 330),
            new("grid") { PremiumShop.Privileges(top: 290) },
            new Button<ButtonOvi>("tryButton", "TRY IT", at: (0, -635), size: (720, 200), look: "buttonFancy", letters: 96),
            new RoundButton<ButtonOvi>("closeButton", "×", at: (680, 790), look: "buttonRed_round"),
        },
    };

    /// <summary>
    /// "Center" is built without children; CirclePositions has nothing to arrange until some are
    /// added.
    /// </summary>
    public static Node Boosts => new Popup("popupBoostIAP")
    {
        new Image("spriteRays", "fxRays", size: (700, 700), color: Shades.Gold, alpha: 0.35f) { Showcase.Turning(9) },
        new Title("labelTitle", "ALL BOOSTS!", size: 104, color: Shades.Gold) { With<ScaleTween>(t => (t.To, t.Duration, t.Style) = (new(1.1f), 0.4f, Style.PingPong)) },
        new("Center") { With<CirclePositions>(c => c.radius = 0.5f) },
        With<PopupBoostIAP>(),
    };

    /// <summary>
    /// The icon has depth 1 and the bubble depth 2, so the bubble covers the icon until its seven
    /// sprites have run and it hides.
    /// </summary>
    public static Node Boost => new Box("cmpBuffOpen", size: (300, 300))
    {
        new Image("Flame", "fxFire_0", at: (0, 50), size: (330, 330)) { With<FlipBook>(f => (f.Frames, f.SecondsPerFrame) = ("fxFire", 0.08f)) },
        new Icon("Icon", "", size: 190, depth: 1),
        new Icon("Bubble", "fxBubble_0", size: 310, depth: 2) { With<ButtonAnimate>(b => (b.switchRate, b.spriteCount, b.hideWhenFinished) = (0.06f, 7, true)) },
    };

    public static Node Birthday => new Popup("popupBirthday")
    {
        With<PopupBirthday>(),
        new Window("Main", size: (1380, 1300), title: "HAPPY BIRTHDAY!")
        {
            new Line("Desc", "The road to Tormalyn is a year older!\nThese presents are for all of your heroes.", at: (0, 420), size: 62, box: (1200, 200), align: Align.Center),
            Each(Enumerable.Range(0, 3).Select(Gift)),
            new Button<ButtonOvi>("buttonOkay", "THANK YOU!", at: (0, -460), size: (700, 180), look: "buttonFancy", letters: 80, label: "labelOkay"),
        },
    };

    /// <summary>
    /// Numbers 0 to 2 give x = -410, 0 and 410 and the icons keyItemIcon_23 to _25.
    /// </summary>
    static Node Gift(int number) => new Image("Item_" + number, "frame_gear_chosen", at: ((number - 1) * 410, 30), size: (gift, gift))
    {
        // The shine is 320 wide and the icon 270, so a rim of 25 shows around the icon, all inside
        // the frame of 360.
        new Image("Shine", "fxRays", size: (gift - 40, gift - 40), color: Shades.Gold) { Showcase.Turning() },
        new Icon("icon", $"keyItemIcon_{number + 23}", size: gift - 90),
    };
}
