/*
 * Builds the words that appear over the road, and the hints for the player. Both lists hold plain
 * nodes in drawing order, and child positions count from their container. Movement comes from
 * components set up in place: tweens for blinking and pulsing, and a FlipBook for the ring.
 */
namespace Tormalyn.Content;

static partial class HUDLayout
{
    /// Words over the road, from the top down so that none covers another. Between the first two is the place of the banners.
    static Node[] Announcements =>
    [
        new Image("containerBossNear", "popUpHeader_boss", at: (0, 770), size: (520, 128), set: p => p.KeepsShape = true)
        {
            // The tuple assigns three properties at once, matched by position, so both sides must
            // keep the same order.
            With<AlphaTween>(t => (t.From, t.Duration, t.Style) = (0.35f, 0.4f, Style.PingPong)),
        },
        new Box("containerEffectText", at: (0, 452)) { new Title("labelEffect", "", size: 104, box: (940, 130)) },
        // Most events come without a word.
        new Box("containerEventNear", at: (0, 270))
        {
            new Icon("spriteIcon", "fxAttackSign_2", size: 190)
            {
                // Here new(1.25f) takes its type from t.To. The tween sits on the icon, so the
                // label beside it doesn't pulse.
                With<ScaleTween>(t => (t.To, t.Duration, t.Style) = (new(1.25f), 0.25f, Style.PingPong)),
            },
            new Title("label", "", at: (0, -130), size: 62, box: (900, 76)),
        },
        LevelName,
        new Box("containerAreaComplete", at: (0, 530))
        {
            new Title("label", "AREA COMPLETE!", size: 136, box: (1180, 170), color: Shades.Gold)
            {
                // The bonus text is a child of this title, 130 below it, so it moves and hides
                // together with the title.
                With<UIObject>(),
                new Title("labelGoldBonus", "Bonus gold!", at: (0, -130), size: 72),
            },
        },
        new Box("containerEnemyDetails", active: false),
    ];

    /// What to do now.
    static Node[] Hints =>
    [
        new Box("containerGuideBlock", at: (-500, 200))
        {
            // The icon and its text are offset from the container at x = -500, so moving the
            // container moves both.
            new Icon("spriteIcon", "icon_shield", size: 190),
            new Title("label", "BLOCK WHEN\nHE SWINGS!", at: (0, -190), size: 66, box: (560, 160), color: Shades.Gold),
        },
        new Box("containerTapVell", at: (0, -520))
        {
            Ring(460),
            new Title("label", "TAP TO BREAK FREE!", at: (0, -190), size: 76, box: (800, 100), color: Shades.Gold),
        },
    ];

    /// <summary>
    /// Starts on tapRing_0 and names the frames by their common prefix, at 0.09 seconds each, or
    /// about 11 per second.
    /// </summary>
    static Node Ring(int size) =>
        new Icon("spriteRing", "tapRing_0", size: size) { With<FlipBook>(b => (b.Frames, b.SecondsPerFrame) = ("tapRing", 0.09f)) };
}
