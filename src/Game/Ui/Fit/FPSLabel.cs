/*
 * Adds up one frame rate per frame until the interval has run out, then writes their mean to the
 * label on the same object and starts a new sum. Without a label, it disables itself, so OnFrame
 * can rely on having one.
 */
namespace Tormalyn;

/// <summary>
/// Shows the frames per second: green, yellow below 30 and red below 10. The HUD uses <see cref="FrameCounter"/>
/// instead.
/// </summary>
public sealed class FPSLabel : Component
{
    static readonly Color yellow = new(1, 0.92157f, 0.01569f);

    public float updateInterval = 0.5f;
    public float accum, timeleft;
    public int frames;
    Label? label;

    protected override void OnStart()
    {
        timeleft = updateInterval;
        label = Get<Label>();
        if (label is null) Enabled = false;
    }

    protected override void OnFrame()
    {
        timeleft -= Time.DeltaTime;
        accum += 1 / Time.DeltaTime;
        frames++;
        if (timeleft > 0) return;

        // Frames count equally, however long they took: 0.1 and 0.01 seconds give (10 + 100) / 2 =
        // 55.
        float fps = accum / frames;
        label!.Text = string.Create(System.Globalization.CultureInfo.InvariantCulture, $"FPS {fps:F2}");
        label.Color = fps switch
        {
            < 10 => Color.Red,
            < 30 => yellow,
            _ => Color.Green,
        };

        accum = 0;
        frames = 0;
        timeleft = updateInterval;
    }
}
