namespace Tormalyn;

/// <summary>
/// Draws an effect such as confetti with the UI camera, in front of all screens, and lets it continue during a pause.
/// </summary>
public sealed class ScreenSpaceEffect : Component
{
    const int inFrontOfAllScreens = 30000;

    public int Order = inFrontOfAllScreens;

    protected override void OnCreate()
    {
        Object.RunsWhilePaused = true;
        foreach (var renderer in Object.All<Renderer>(inactive: true))
        {
            renderer.CameraOverride = OviExtentions.UICamera;
            renderer.Order = Order;
        }
    }
}
