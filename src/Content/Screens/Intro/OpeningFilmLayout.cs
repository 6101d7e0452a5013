/*
 * Builds the node tree that OpeningFilm animates. The film finds its nodes by path, such as
 * screen/burst/innerRays and screen/burst/star0, so names and nesting must match those lookups.
 * The burst starts at scale 0, and the stars and logo at alpha 0, so they stay unseen until
 * OnFrame changes them.
 */
namespace Tormalyn.Content;

/// <summary>The opening film's rays, stars, hero and logo, with their own camera.</summary>
static class OpeningFilmLayout
{
    public const int StarCount = 14;

    /// <summary>
    /// The hero is a child of the burst, so the tree gives it the offset heroY - burstY, here -330
    /// + 130 = -200.
    /// </summary>
    const int burstY = -130, heroY = -330;
    const float heroScale = 2.2f;

    public static Node Film => new("film", scale: Scene.UnitsPerPixel)
    {
        With<Camera>(c =>
        {
            c.Size = 1;
            c.Depth = 2;
        }),
        With<Interlude>(i => i.Enabled = false),
        With<OpeningFilm>(),
        new Popup("screen", LayerDepths.Interlude, backdrop: Color.Black)
        {
            new Node("burst", at: (0, burstY), scale: 0)
            {
                new Image("rays", "fxRays", size: (1400, 1400), color: Color.FromRgb(0x3B2068)),
                new Image("innerRays", "fxRays", size: (980, 980), color: Color.FromRgb(0x7A45C8)),
                Each(Enumerable.Range(0, StarCount).Select(i =>
                    new Icon("star" + i, "fxStar", size: 56 + i % 3 * 22, alpha: 0))),
                new Node("hero", at: (0, heroY - burstY), scale: Sprite.PixelsPerUnit * heroScale)
                {
                    With<SpriteRenderer>(s => s.Order = LayerDepths.Interlude + 2),
                },
            },
            new Image("name", "logo", alpha: 0),
        },
    };
}
