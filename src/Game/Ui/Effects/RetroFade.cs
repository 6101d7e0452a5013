namespace Tormalyn;

/// <summary>Fades the whole screen to a color, or back from it, in visible steps and with increasing speed.</summary>
public sealed class RetroFade : Component
{
    const float hidesFrom = 0.5f;

    public float speed = 0.1f;
    public bool isFading;
    public Picture sprite;
    TouchArea shield;

    /// <summary>The fade belongs to the run although it is part of the interface, so it pauses with the run.</summary>
    protected override bool RunsWhilePaused => false;

    protected override void OnCreate()
    {
        sprite = Get<Picture>()!;
        shield = Object.GetOrAdd<TouchArea>();
        Show(sprite.Color);
    }

    /// <summary>Sets the color, and blocks taps on the screen while the color hides most of it.</summary>
    void Show(Color color)
    {
        sprite.Color = color;
        shield.Enabled = color.A > hidesFrom;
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
        Show(sprite.Color.WithAlpha(0));
    }

    IEnumerator<Wait> Fade(float accel, float stepSize, float dir, Color color)
    {
        isFading = true;
        float alpha = dir == 1 ? 0 : 1;
        float rate = accel;
        float step = 0;
        for (bool isLast = false; !isLast;)
        {
            float by = Game.Clock.deltaTime * speed * rate * dir;
            step += MathF.Abs(by);
            alpha += by;
            rate += Game.Clock.deltaTime * accel;
            if (step > stepSize)
            {
                Show(color.WithAlpha(alpha));
                step = 0;
            }

            isLast = dir == 1 ? alpha > 1 : alpha < 0;
            yield return Wait.Frame;
        }

        Show(color.WithAlpha(dir == 1 ? 1 : 0));
        yield return Wait.Frame;
        isFading = false;
    }
}
