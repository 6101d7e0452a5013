namespace Tormalyn.Content;

/// What covers the picture between two places.
static class Transitions
{
    /// The sheet with the hole reaches past the screen wherever the hero stands.
    const float sheetSize = 40;

    /// The screen is covered before a run goes on elsewhere, a second and a half later.
    const float fadeSpeed = 0.8f;

    /// Higher than anything in a run.
    const int topLayer = 7;

    public static Node Fade => new Image("cmpFade", "white", size: (1600, 2100), color: Shades.Night, alpha: 0) { With<Layer>(l => l.Depth = Depths.Fade), With<RetroFade>(f => f.speed = fadeSpeed) };

    public static Node Wipe => new("cmpScreenWipe")
    {
        With<SpriteRenderer>(s => (s.Sprite, s.Size, s.Layer, s.Color) = ("white", new(sheetSize), topLayer, Color.Black)),
        With<UVShrinker>(),
    };
}
