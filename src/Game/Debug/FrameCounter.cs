namespace Tormalyn;

/// <summary>The label that tells how fast the game runs.</summary>
static class FrameCounter
{
    /// <summary>Green when the game runs as fast as it should, red when it crawls.</summary>
    public static void Tick()
    {
        const float wanted = 1 / Time.StepLength;
        Game.updatesPerSec++;
        Game.curUpdateTime += Time.DeltaTime;
        if (Game.curUpdateTime < 1) return;
        float share = Math.Clamp(Game.updatesPerSec / wanted, 0, 1);
        Game.UI.hud.FPS.Text = $"FPS: {Game.updatesPerSec}";
        Game.UI.hud.FPS.Color = new Color(1 - share, share, 0, 1);
        Game.updatesPerSec = 0;
        Game.curUpdateTime = 0;
    }
}
