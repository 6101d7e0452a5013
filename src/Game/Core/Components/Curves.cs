namespace Tormalyn;

/// The movements that all screens share, from 0 to 1; bulges may go beyond.
public sealed class Curves
{
    public Curve transIn, transOut, bulgeIn, bulgeOut, buttonBulge, slowIn, fastToSlow, backHalfToFinal;
}

/// Holds the curves that belong to a scene.
public sealed class CurveContainer : Component
{
    public static CurveContainer Instance;

    public Curve[] Curves = [];

    /// Those of the scene: how coins rise, and how they shrink.
    public static Curve[] At => Instance.Curves;

    protected override void OnCreate() => Instance = this;
}
