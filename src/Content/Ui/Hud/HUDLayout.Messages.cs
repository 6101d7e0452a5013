/*
 * Builds the messages and hints in the middle of the screen, in two groups that Panel adds one
 * after the other. Announcements holds the texts about the run, including LevelName, and Hints
 * tells the player what to do. Labels with an empty text are filled in later. The blinking and
 * pulsing come from tweens attached to the nodes, so no code here drives them.
 */
namespace Tormalyn.Content;

static partial class HUDLayout
{
    /// <summary>
    /// Large messages during a run, from top to bottom. The gap after the first one is for banners.
    /// </summary>
    static Node[] Announcements =>
    [
        new Image("containerBossNear", "popUpHeader_boss", at: (0, 770), size: (520, 128), setUp: p => p.KeepsAspectRatio = true)
        {
            With<AlphaTween>(t =>
            {
                // Sets just the lower end of the blink, so the header fades but doesn't vanish
                // completely.
                t.From = 0.35f;
                t.Duration = 0.4f;
                t.RepeatMode = RepeatMode.PingPong;
            }),
        },
        new Box("containerEffectText", at: (0, 452)) { new Title("labelEffect", "", size: 104, box: (940, 130)) },
        new Box("containerEventNear", at: (0, 270))
        {
            new Icon("spriteIcon", "fxAttackSign_2", size: 190)
            {
                With<ScaleTween>(t =>
                {
                    // The icon pulses around its own center. The text below is a sibling, not a
                    // child, so it keeps its size.
                    t.To = new(1.25f);
                    t.Duration = 0.25f;
                    t.RepeatMode = RepeatMode.PingPong;
                }),
            },
            new Title("label", "", at: (0, -130), size: 62, box: (900, 76)),
        },
        LevelName,
        new Box("containerAreaComplete", at: (0, 190))
        {
            new Title("label", "AREA COMPLETE!", size: 136, box: (1080, 170), color: UiColors.Gold)
            {
                With<UIObject>(),
                new Title("labelGoldBonus", "Bonus gold!", at: (0, -130), size: 72),
            },
        },
        new Box("containerEnemyDetails", active: false),
    ];

    static Node[] Hints =>
    [
        new Box("containerGuideBlock", at: (-500, 200))
        {
            // The icon spans 105 to 295 on the screen and the two lines of text -70 to 90, which
            // leaves a gap of 15.
            new Icon("spriteIcon", "icon_shield", size: 190),
            new Title("label", "BLOCK WHEN\nHE SWINGS!", at: (0, -190), size: 66, box: (560, 160), color: UiColors.Gold),
        },
        new Box("containerTapVell", at: (0, -520))
        {
            TapRing(460),
            new Title("label", "TAP TO BREAK FREE!", at: (0, -190), size: 76, box: (800, 100), color: UiColors.Gold),
        },
    ];

    /// <summary>
    /// The label of containerTapVell comes after the ring and crosses its lower edge, so the text
    /// is drawn in front.
    /// </summary>
    static Node TapRing(int size) => new Icon("spriteRing", "tapRing_0", size: size)
    {
        With<FlipBook>(b =>
        {
            // The prefix leaves out the frame number that the first sprite, tapRing_0, carries.
            b.SpritePrefix = "tapRing";
            b.SecondsPerFrame = 0.09f;
        }),
    };
}
