namespace Tormalyn;

/// <summary>
/// Covers the whole screen with a color, or uncovers it, in steps that can be seen, faster and faster.
/// </summary>
public sealed class RetroFade : Component
{
    const float hidesFrom = 0.5f;

    public float speed = 0.1f;
    public bool isFading;
    public Picture sprite;
    TouchArea shield;

    /// <summary>It lies in the interface but is part of the run.</summary>
    protected override bool RunsWhilePaused => false;

    protected override void OnCreate()
    {
        (sprite, shield) = (Get<Picture>()!, Object.GetOrAdd<TouchArea>());
        Show(sprite.Color);
    }

    /// <summary>What it hides takes no taps.</summary>
    void Show(Color color) => (sprite.Color, shield.Enabled) = (color, color.A > hidesFrom);

    /// <summary>dir 1 covers, -1 uncovers.</summary>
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
        float alpha = dir == 1 ? 0 : 1, rate = accel, step = 0;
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
