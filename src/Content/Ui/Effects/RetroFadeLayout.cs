namespace Tormalyn.Content;

/// <summary>A dark color that fades in and out to hide a scene change.</summary>
static class RetroFadeLayout
{
    /// <summary>
    /// Makes the color cover the screen within 1.5 seconds. After that time, the run continues in another area.
    /// </summary>
    const float fadeSpeed = 0.8f;

    public static Node Fade =>
        new Image("cmpFade", "white", size: (1600, 2100), color: UiColors.DarkPurple, alpha: 0)
        {
            With<Layer>(l => l.Depth = LayerDepths.Fade),
            With<RetroFade>(f => f.speed = fadeSpeed),
        };
}
