namespace Engine;

/// A change from one value to another over a time. It runs while it is switched on, and begins on its own.
public abstract class Tween : Component
{
    float share, waited;
    bool isBackward;

    public float Duration = 1;

    /// How it gets on, from 0 to 1. Without one it is even.
    public Curve? Curve;
    public Style Style;

    /// Seconds before it begins.
    public float Delay;

    /// Each time a single run has come to its end, in either direction.
    public Action? Finished;

    public void PlayForward() => Play(backward: false);
    public void PlayReverse() => Play(backward: true);

    void Play(bool backward)
    {
        isBackward = backward;
        Enabled = true;
    }

    /// Shows the value that it begins with, whether it runs or not.
    public void Reset()
    {
        waited = 0;
        share = isBackward ? 1 : 0;
        Show();
    }

    /// Plays from the beginning.
    public void Restart()
    {
        isBackward = false;
        Reset();
        Enabled = true;
    }

    protected internal override void OnFrame()
    {
        if (waited < Delay) { waited += Time.Frame; return; }
        share += (isBackward ? -1 : 1) * (Duration <= 0 ? 1 : Time.Frame / Duration);
        bool isOver = share is >= 1 or <= 0 && (share > 0) != isBackward;
        if (isOver && Style == Style.Loop) share -= MathF.Floor(share);
        else if (isOver && Style == Style.PingPong)
        {
            isBackward = !isBackward;
            share = Math.Clamp(share > 1 ? 2 - share : -share, 0, 1);
        }
        else if (isOver) share = Math.Clamp(share, 0, 1);
        Show();
        if (!isOver || Style != Style.Once) return;
        Enabled = false;
        Finished?.Invoke();
    }

    void Show() => Apply(Curve is null ? share : Curve.At(share));

    protected abstract void Apply(float share);
}

public enum Style { Once, Loop, PingPong }

/// Moves its object, as seen from its parent.
public sealed class PositionTween : Tween
{
    public Vector3 From, To;
    protected override void Apply(float share) => Transform.LocalPosition = From + (To - From) * share;
}

public sealed class ScaleTween : Tween
{
    public Vector3 From = Vector3.One, To = Vector3.One;
    protected override void Apply(float share) => Transform.LocalScale = From + (To - From) * share;
}

/// Turns its object; the angles are in degrees.
public sealed class RotationTween : Tween
{
    public Vector3 From, To;
    protected override void Apply(float share) => Transform.LocalRotation = Turn.Of(From + (To - From) * share);
}

/// Fades the widget beside it, or else the layer.
public sealed class AlphaTween : Tween
{
    public float From = 1, To = 1;

    protected override void Apply(float share)
    {
        float alpha = From + (To - From) * share;
        if (Get<Widget>() is { } widget) widget.Alpha = alpha;
        else if (Get<Layer>() is { } layer) layer.Alpha = alpha;
        else if (Get<SpriteRenderer>() is { } sprite) sprite.Color = sprite.Color.WithAlpha(alpha);
    }
}

public sealed class ColorTween : Tween
{
    public Color From = Color.White, To = Color.White;

    protected override void Apply(float share)
    {
        var color = Color.Lerp(From, To, share);
        if (Get<Widget>() is { } widget) widget.Color = color;
        else if (Get<SpriteRenderer>() is { } sprite) sprite.Color = color;
    }
}
