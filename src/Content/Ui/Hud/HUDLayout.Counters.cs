/*
 * Builds the row of bars and counters at the top of the HUD, which Panel adds as a group. Counters
 * lists the nodes, and the helpers below it finish them: FlashOverlay adds a hidden white layer,
 * MakeWhite turns an icon into a white copy of itself, and ScaleProgressBar shrinks the two bars
 * in the middle. FlashOverlay and MakeWhite also serve the mana bar.
 */
namespace Tormalyn.Content;

static partial class HUDLayout
{
    /// <summary>
    /// The shared Y position of the row. The stamina box sits 6 lower, but its bar is raised by 6,
    /// so the bar lines up with the counters at 934.
    /// </summary>
    const int counterY = 934;

    /// <summary>Makes the progress bar fit between the health bar and the gold counter.</summary>
    const float progressBarScale = 0.72f;

    /// <summary>
    /// The progress bar's size before scaling. Its inner width is 454, the distance that <see cref="HUD"/> moves the
    /// hero's icon along the bar.
    /// </summary>
    static readonly (int, int) progressBarSize = (482, 76);

    /// <summary>
    /// Some nodes share a place. The boss bar lies exactly over the progress bar and the score
    /// overlaps both, so those two start inactive. The stamina bar ends at x = -148, and the scaled
    /// progress bar spans about -114 to 234, which keeps them apart.
    /// </summary>
    static Node[] Counters =>
    [
        new Box("containerStamina", at: (-648, counterY - 6))
        {
            With<UIObject>(),
            new Image("spriteFrame", "bar_frame_gold", at: (265, 6), size: (470, 76)),
            new Image("spriteStaminaBar", "bar_fill_health", at: (265, 6), size: (442, 48)) { FlashOverlay("spriteStaminaBar_flash", (442, 48)) },
            new Icon("spriteHeart", "pickupHeart", at: (464, 6), size: 64)
            {
                With<ScaleTween>(t =>
                {
                    // The small heart at the end of the bar swells by 30 percent and shrinks back,
                    // over and over.
                    t.To = new(1.3f);
                    t.Duration = 0.25f;
                    t.RepeatMode = RepeatMode.PingPong;
                }),
            },
            new Icon("spriteHeartBig", "pickupHeart", size: 156)
            {
                new Icon("spriteHeartBig_flash", "pickupHeart", size: 156, alpha: 0) { Do(MakeWhite) },
                new Title("labelHP", "", at: (0, 8), size: 60, box: (112, 64)),
            },
        },

        new ProgressBar("containerProgress", "gold", at: (60, counterY), size: progressBarSize)
        {
            Do(ScaleProgressBar),
            new Icon("spriteEndL", "icon_levelFlag", at: (280, 0), size: 120),
            new Icon("spriteIcon", "portrait_vell_determined", size: 124),
            new Title("labelWave", "", at: (0, -170), size: 40),
        },
        new ProgressBar("containerBossHP", "boss", at: (60, counterY), size: progressBarSize, active: false)
        {
            Do(ScaleProgressBar),
            FlashOverlay("spriteBarFillFlash", (454, 48)),
            new Icon("spriteBossIcon", "icon_skull", at: (243, 0), size: 190),
        },
        new Box("containerDistance", at: (60, 862))
        {
            new Title("labelDistance", "", size: 54, box: (220, 60)),
            new Icon("spriteLoop", "loop1", at: (-150, 0), size: 74) { new Title("labelLoopCount", "", at: (26, -18), size: 40) },
        },
        new Counter("containerScore", "fxStar", "labelScore", at: (110, counterY), width: 330, active: false),

        new Counter("containerGold", "icon_coin", "labelGold", at: (500, counterY)) { With<UIObject>() },
        new Counter("containerEpic", "icon_epicCoin", "labelEpic", at: (500, counterY)) { With<UIObject>() },
        new("containerPause", at: (706, counterY)) { new RoundButton<ButtonPause>("buttonPause", "II", size: 104) },
        new Box("containerLoot", at: (0, -840), alpha: 0) { new Title("labelLoot", "", size: 60, box: (640, 80), color: UiColors.Gold) },
    ];

    /// <summary>A white overlay that flashes when the value of a bar changes.</summary>
    static Node FlashOverlay(string name, (int, int) size) => new Image(name, "bar_fill_plain", size: size, alpha: 0);

    /// <summary>
    /// Needs a part that has a Picture, such as an Icon; without one, the null result would throw
    /// here. The flash icons start at alpha 0, so the white copy stays hidden until its alpha is
    /// raised.
    /// </summary>
    static void MakeWhite(SceneObject part) => part.Get<Picture>()!.Look = Look.Highlight(Color.White, 1);

    /// <summary>
    /// Scales the transform instead of the size, so that the children shrink and move along with
    /// the bar. The flag at x = 280 ends up 201.6 from the center, and the inner width of 454
    /// becomes about 327.
    /// </summary>
    static void ScaleProgressBar(SceneObject part) => part.Transform.LocalScale = new Vector3(progressBarScale);
}
