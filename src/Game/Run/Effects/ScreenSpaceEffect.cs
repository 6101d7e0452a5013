namespace Tormalyn;

/// <summary>
/// Confetti and the like are kept with the things of the world but belong to the interface: its camera shows them, over
/// everything, and no pause holds them.
/// </summary>
public sealed class ScreenSpaceEffect : Component
{
    const int overAllScreens = 30000;

    public int Order = overAllScreens;

    protected override void OnCreate()
    {
        Object.RunsWhilePaused = true;
        foreach (var renderer in Object.All<Renderer>(inactive: true)) (renderer.CameraOverride, renderer.Order) = (OviExtentions.UICamera, Order);
    }
}
