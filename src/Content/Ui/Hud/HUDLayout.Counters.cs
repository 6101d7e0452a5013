namespace Tormalyn.Content;

static partial class HUDLayout
{
    const int row = 934;

    /// The way through the level is drawn as long as its marker goes, and then made to fit between health and gold.
    const float wayScale = 0.72f;

    static readonly (int, int) way = (482, 76);

    static Node[] Counters =>
    [
        new Box("containerStamina", at: (-648, row - 6))
        {
            With<UIObject>(),
            new Image("spriteFrame", "bar_frame_gold", at: (265, 6), size: (470, 76)),
            new Image("spriteStaminaBar", "bar_fill_health", at: (265, 6), size: (442, 48)) { Lit("spriteStaminaBar_flash", (442, 48)) },
            new Icon("spriteHeart", "pickupHeart", at: (464, 6), size: 64)
            {
                With<ScaleTween>(t => (t.To, t.Duration, t.Style) = (new(1.3f), 0.25f, Style.PingPong)),
            },
            new Icon("spriteHeartBig", "pickupHeart", size: 156)
            {
                new Icon("spriteHeartBig_flash", "pickupHeart", size: 156, alpha: 0) { Do(White) },
                new Title("labelHP", "", at: (0, 8), size: 60, box: (112, 64)),
            },
        },

        new Bar("containerProgress", "gold", at: (60, row), size: way)
        {
            Do(Smaller),
            new Icon("spriteEndL", "icon_levelFlag", at: (280, 0), size: 120),
            new Icon("spriteIcon", "portrait_vell_determined", size: 124),
            new Title("labelWave", "", at: (0, -170), size: 40),
        },
        new Bar("containerBossHP", "boss", at: (60, row), size: way, active: false)
        {
            Do(Smaller),
            Lit("spriteBarFillFlash", (454, 48)),
            new Icon("spriteBossIcon", "icon_skull", at: (243, 0), size: 190),
        },
        new Box("containerDistance", at: (60, 862))
        {
            new Title("labelDistance", "", size: 54, box: (220, 60)),
            new Icon("spriteLoop", "loop1", at: (-150, 0), size: 74) { new Title("labelLoopCount", "", at: (26, -18), size: 40) },
        },
        new Counter("containerScore", "fxStar", "labelScore", at: (110, row), width: 330, active: false),

        new Counter("containerGold", "icon_coin", "labelGold", at: (500, row)) { With<UIObject>() },
        new Counter("containerEpic", "icon_epicCoin", "labelEpic", at: (500, row)) { With<UIObject>() },
        new("containerPause", at: (706, row)) { new RoundButton<ButtonPause>("buttonPause", "II", size: 104) },
        new Box("containerLoot", at: (0, -840), alpha: 0) { new Title("labelLoot", "", size: 60, box: (640, 80), color: Shades.Gold) },
    ];

    /// Lights up over a bar or an icon.
    static Node Lit(string name, (int, int) size) => new Image(name, "bar_fill_plain", size: size, alpha: 0);

    static void White(SceneObject part) => part.Get<Picture>()!.Look = Look.Highlight(Color.White, 1);

    static void Smaller(SceneObject part) => part.Transform.LocalScale = new Vector3(wayScale);
}
