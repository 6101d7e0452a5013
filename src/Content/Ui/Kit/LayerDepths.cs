namespace Tormalyn.Content;

/// <summary>
/// Depths of the layers of the user interface. Layers with a higher depth cover those with a lower one.
/// </summary>
static class LayerDepths
{
    public const int Hud = 0;

    /// <summary>The layer of the color that covers the screen during a scene change.</summary>
    public const int Fade = 50;

    public const int Panel = 60;

    // Popups have depths from 200 on, in the order in which they were opened.

    /// <summary>The layer of the banners, which cover popups unless a run is paused.</summary>
    public const int Banners = 1500;

    public const int Dialogs = 2000;

    /// <summary>The layer of the opening film and the ads, which cover everything else.</summary>
    public const int Interlude = 3000;
}
