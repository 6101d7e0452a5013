namespace Tormalyn;

/// <summary>Fades the whole screen to a color, or back from it, in visible steps and with increasing speed.</summary>
public sealed class RetroFade : Component
{
    const float minBlockingAlpha = 0.5f;

    public float speed = 0.1f;
    public bool isFading;
    public Picture sprite;
    TouchArea tapBlocker;

    /// <summary>False, so that the fade pauses together with the run. Most of the interface doesn't.</summary>
    protected override bool RunsWhilePaused => false;

    protected override void OnCreate()
    {
        sprite = Get<Picture>()!;
        tapBlocker = Object.GetOrAdd<TouchArea>();
        SetColor(sprite.Color);
    }

    /// <summary>Sets the color, and blocks taps on the screen while the color hides most of it.</summary>
    void SetColor(Color color)
    {
        sprite.Color = color;
        tapBlocker.Enabled = color.A > minBlockingAlpha;
    }

    /// <summary>Starts a fade to the color if <paramref name="dir"/> is 1, or back from it if it is -1.</summary>
    public void StartFade(float accel, float stepSize, float dir, Color color)
    {
        StopRoutine(nameof(Fade));
        StartRoutine(Fade(accel, stepSize, dir, color));
    }

    public void Clear()
    {
        StopRoutine(nameof(Fade));
        isFading = false;
        SetColor(sprite.Color.WithAlpha(0));
    }

    IEnumerator<Wait> Fade(float accel, float stepSize, float dir, Color color)
    {
        isFading = true;
        float alpha = dir == 1 ? 0 : 1;
        float acceleration = accel;
        float unshownChange = 0;
        bool hasEnded = false;

        while (!hasEnded)
        {
            float alphaChange = Game.Clock.deltaTime * speed * acceleration * dir;
            unshownChange += MathF.Abs(alphaChange);
            alpha += alphaChange;
            acceleration += Game.Clock.deltaTime * accel;

            if (unshownChange > stepSize)
            {
                SetColor(color.WithAlpha(alpha));
                unshownChange = 0;
            }

            hasEnded = dir == 1 ? alpha > 1 : alpha < 0;
            yield return Wait.Frame;
        }

        SetColor(color.WithAlpha(dir == 1 ? 1 : 0));
        yield return Wait.Frame;
        isFading = false;
    }
}
