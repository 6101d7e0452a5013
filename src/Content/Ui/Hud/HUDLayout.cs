namespace Tormalyn.Content;

/// What lies over a run: the counters along the upper edge, the abilities under the thumbs, and between them as little as possible.
static partial class HUDLayout
{
    /// How far from the middle of the canvas the abilities stand, and how high the first ones.
    const int aside = 636, floor = -890;

    /// What is further down lies above.
    public static Node Panel => new Sheet("panelHUD", Depths.Hud)
    {
        With<HUD>(),
        Each(Glows),
        Each(Splats),
        Each(Announcements),
        Each(Hints),
        Each(Counters),
        Each(Weather),
        Each(Abilities),
        Each(Dungeon),
        Each(Offers),
        Each(ForDevelopers),
    };

    static Node[] Offers =>
    [
        new("containerOffer", at: (655, 530)) { CmpShoutoutOfferLayout.Box },
        new("containerPromo", at: (-678, 740))
        {
            new Icon("buttonPromo", "icon_shop_boost", size: 170) { With<TouchArea>(), With<ButtonHUDPromo>() },
        },
    ];

    static Node[] ForDevelopers =>
    [
        new("containerDebugText", at: (-740, 480))
        {
            new Line("labelText", "", size: 32, box: (620, 0), color: Shades.Cream, pivot: Pivot.TopLeft,
                set: l => (l.Grows, l.Outline) = (true, Shades.Night)),
        },
        new("containerCheat"),
        new Line("labelFPS", "", at: (-540, -996), size: 30, set: l => l.Outline = Shades.Night),
    ];
}
