namespace Tormalyn;

/// <summary>
/// Easing curves for the animations of all screens. They run from 0 to 1, and some overshoot in between.
/// </summary>
public sealed class Curves
{
    public Curve transIn, transOut, bulgeIn, bulgeOut, buttonBulge, slowIn, fastToSlow, backHalfToFinal;
}

/// <summary>Holds the animation curves of a scene.</summary>
public sealed class CurveContainer : Component
{
    public static CurveContainer Instance;

    public Curve[] Curves = [];

    /// <summary>The curves of the current scene: first for how coins rise, then for how they shrink.</summary>
    public static Curve[] At => Instance.Curves;

    protected override void OnCreate() => Instance = this;
}
