namespace Tormalyn;

/// <summary>The movements that all screens share, from 0 to 1; bulges may go beyond.</summary>
public sealed class Curves
{
    public Curve transIn, transOut, bulgeIn, bulgeOut, buttonBulge, slowIn, fastToSlow, backHalfToFinal;
}

/// <summary>Holds the curves that belong to a scene.</summary>
public sealed class CurveContainer : Component
{
    public static CurveContainer Instance;

    public Curve[] Curves = [];

    /// <summary>Those of the scene: how coins rise, and how they shrink.</summary>
    public static Curve[] At => Instance.Curves;

    protected override void OnCreate() => Instance = this;
}
