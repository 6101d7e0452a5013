namespace Tormalyn;

/// <summary>Updates the label in the HUD that shows the number of frames per second.</summary>
static class FrameCounter
{
    /// <summary>
    /// Counts a frame, and updates the label once per second. The label is green at full speed and turns red as the
    /// game gets slower.
    /// </summary>
    public static void Tick()
    {
        const float fullSpeed = 1 / Time.StepLength;
        Game.updatesPerSec++;
        Game.curUpdateTime += Time.DeltaTime;
        if (Game.curUpdateTime < 1) return;

        float speedRatio = Math.Clamp(Game.updatesPerSec / fullSpeed, 0, 1);
        Game.UI.hud.FPS.Text = $"FPS: {Game.updatesPerSec}";
        Game.UI.hud.FPS.Color = new Color(1 - speedRatio, speedRatio, 0, 1);
        Game.updatesPerSec = 0;
        Game.curUpdateTime = 0;
    }
}
