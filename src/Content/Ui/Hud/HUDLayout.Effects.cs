namespace Tormalyn.Content;

static partial class HUDLayout
{
    /// A little more than the canvas.
    static readonly (int, int) whole = (1560, 2080);

    static Node[] Glows =>
    [
        new("containerDamageFlash") { Edge(Color.Of(0xFF2418)) },
        new("containerCurseFlash") { Curse },
        new Image("spriteFlash", "white", size: whole, alpha: 0),
    ];

    /// The drawing is the faint shade of a dark place: in another colour, and twice, it warns.
    static Node Edge(Color color) => new Image("spriteFlash", "vignette_dark", size: whole, alpha: 0, set: Tint(color))
    {
        new Image("again", "vignette_dark", size: whole, alpha: 0.6f, set: Tint(color)),
    };

    static Node Curse
    {
        get
        {
            var edge = Edge(Colors.UIPurple);
            edge.Add(With<AlphaTween>(t => t.Style = Style.PingPong));
            return edge;
        }
    }

    static Action<Picture> Tint(Color color) => picture => picture.Look = Look.Highlight(color, 1);

    static Node[] Splats =>
    [
        new("containerScreenSplat")
        {
            new Image("spriteSplat1", "screenSplat1", at: (-470, 380), size: (700, 716), alpha: 0),
            new Image("spriteSplat2", "screenSplat2", at: (520, 200), size: (640, 655), alpha: 0, angle: 70),
            new Image("spriteSplat3", "screenSplat3", at: (-470, -480), size: (560, 580), alpha: 0, angle: 200),
        },
    ];

    /// What the weather of a level does to the hero. There is one at a time.
    static Node[] Weather =>
    [
        Harm("containerFrozen", "fxSnowflake"),
        Harm("containerDehydrate", "itemIcon_3"),
        new Box("containerCursed", at: (-383, 848))
        {
            Each(Enumerable.Range(0, 5).Select(i =>
                new Icon("place", "icon_skull", at: (i * 78 - 156, 0), size: 72, color: Shades.Night, alpha: 0.5f))),
            Each(Enumerable.Range(0, 5).Select(i =>
                new Icon("spriteSkull_" + i, "icon_skull", at: (i * 78 - 156, 0), size: 72, color: Color.Clear))),
        },
        new Box("containerReviveBonus", at: (-678, 390))
        {
            new Icon("reviveBonusSprite", "icon_ReviveBonus_0", size: 150) { With<AlphaTween>(t => t.Style = Style.PingPong) },
        },
    ];

    static Node Harm(string name, string icon) =>
        new Bar(name, "plain", at: (-383, 850), size: (400, 62)) { new Icon("spriteIcon", icon, at: (-196, 0), size: 84) };
}
