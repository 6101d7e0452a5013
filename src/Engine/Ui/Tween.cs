namespace Engine;

/// <summary>
/// Changes a value gradually over time. It runs while it is enabled, so a new tween starts automatically.
/// </summary>
public abstract class Tween : Component
{
    float progress;                         // from 0 to 1
    float waitedSeconds;
    bool isBackward;

    /// <summary>The duration in seconds, without the <see cref="Delay"/>.</summary>
    public float Duration = 1;

    /// <summary>
    /// Maps the progress, from 0 to 1, to how far the value has changed. Without a curve, the value changes evenly.
    /// </summary>
    public Curve? Curve;
    public RepeatMode RepeatMode;

    /// <summary>Seconds before the value begins to change.</summary>
    public float Delay;

    /// <summary>
    /// Called when the tween has reached its end, in either direction. Never called for tweens that repeat.
    /// </summary>
    public Action? Finished;

    /// <summary>Runs from the current value back to the start value.</summary>
    public void PlayReverse()
    {
        isBackward = true;
        Enabled = true;
    }

    /// <summary>Sets the value to the start of the run, without starting or stopping the tween.</summary>
    public void Reset()
    {
        waitedSeconds = 0;
        progress = isBackward ? 1 : 0;
        ApplyProgress();
    }

    /// <summary>Runs forward from the start.</summary>
    public void Restart()
    {
        isBackward = false;
        Reset();
        Enabled = true;
    }

    protected internal override void OnFrame()
    {
        if (waitedSeconds < Delay)
        {
            waitedSeconds += Time.DeltaTime;
            return;
        }

        float change = Duration <= 0 ? 1 : Time.DeltaTime / Duration;
        progress += isBackward ? -change : change;
        bool isAtEnd = isBackward ? progress <= 0 : progress >= 1;
        if (isAtEnd)
        {
            switch (RepeatMode)
            {
                case RepeatMode.Once:
                    progress = Math.Clamp(progress, 0, 1);
                    break;
                case RepeatMode.Loop:
                    progress -= MathF.Floor(progress);
                    break;
                case RepeatMode.PingPong:
                    isBackward = !isBackward;
                    progress = Math.Clamp(progress > 1 ? 2 - progress : -progress, 0, 1);
                    break;
            }
        }
        ApplyProgress();

        if (!isAtEnd || RepeatMode != RepeatMode.Once) return;
        Enabled = false;
        Finished?.Invoke();
    }

    void ApplyProgress() => Apply(Curve is null ? progress : Curve.Evaluate(progress));

    /// <summary>
    /// Sets the value. <paramref name="fraction"/> is 0 for the start value and 1 for the end value; a curve can go
    /// beyond both.
    /// </summary>
    protected abstract void Apply(float fraction);
}

/// <summary>Decides whether a tween stops at its end, starts again, or runs back and forth.</summary>
public enum RepeatMode { Once, Loop, PingPong }

/// <summary>Moves the object. The positions are relative to its parent.</summary>
public sealed class PositionTween : Tween
{
    public Vector3 From, To;
    protected override void Apply(float fraction) => Transform.LocalPosition = From + (To - From) * fraction;
}

public sealed class ScaleTween : Tween
{
    public Vector3 From = Vector3.One, To = Vector3.One;
    protected override void Apply(float fraction) => Transform.LocalScale = From + (To - From) * fraction;
}

/// <summary>Rotates the object. The angles are in degrees.</summary>
public sealed class RotationTween : Tween
{
    public Vector3 From, To;
    protected override void Apply(float fraction) =>
        Transform.LocalRotation = Rotations.FromDegrees(From + (To - From) * fraction);
}

/// <summary>Fades the widget on the same object or, without one, the layer or the sprite.</summary>
public sealed class AlphaTween : Tween
{
    public float From = 1, To = 1;

    protected override void Apply(float fraction)
    {
        float alpha = From + (To - From) * fraction;
        if (Get<Widget>() is { } widget) widget.Alpha = alpha;
        else if (Get<Layer>() is { } layer) layer.Alpha = alpha;
        else if (Get<SpriteRenderer>() is { } sprite) sprite.Color = sprite.Color.WithAlpha(alpha);
    }
}

/// <summary>Changes the color of the widget on the same object or, without one, of the sprite.</summary>
public sealed class ColorTween : Tween
{
    public Color From = Color.White, To = Color.White;

    protected override void Apply(float fraction)
    {
        var color = Color.Lerp(From, To, fraction);
        if (Get<Widget>() is { } widget) widget.Color = color;
        else if (Get<SpriteRenderer>() is { } sprite) sprite.Color = color;
    }
}
