namespace Tormalyn.Content;

/// The dark that covers the picture between two places.
static class RetroFadeLayout
{
    /// The screen is covered before a run goes on elsewhere, a second and a half later.
    const float fadeSpeed = 0.8f;

    public static Node Fade =>
        new Image("cmpFade", "white", size: (1600, 2100), color: Shades.Night, alpha: 0)
        {
            With<Layer>(l => l.Depth = Depths.Fade),
            With<RetroFade>(f => f.speed = fadeSpeed),
        };
}
