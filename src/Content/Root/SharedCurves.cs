namespace Tormalyn.Content;

/// <summary>Animation curves that all screens and all coins share.</summary>
static class SharedCurves
{
    public static readonly Curves Screens = new()
    {
        transIn = Curve.FromValues(0, 0.55f, 0.92f, 1.05f, 1),
        transOut = Curve.FromValues(0, -0.05f, 0.08f, 0.45f, 1),
        bulgeIn = Curve.FromValues(0, 0.7f, 1.12f, 1),
        bulgeOut = Curve.FromValues(0, -0.12f, 0.3f, 1),
        buttonBulge = Curve.FromValues(0, 1, 0.3f, -0.2f, 0),
        slowIn = Curve.FromValues(0, 0.1f, 0.4f, 1),
        fastToSlow = Curve.FromValues(0, 0.6f, 0.9f, 1),
        backHalfToFinal = Curve.FromValues(0.5f, 0.8f, 0.95f, 1),
    };

    /// <summary>The position and the scale of a coin while it rises from a defeated enemy.</summary>
    public static readonly Curve[] Coins = [Curve.FromValues(0, 0.7f, 0.95f, 1), Curve.FromValues(0, 0.9f, 1.05f, 1)];

    public static void Register() => Resources.Add("Curves", Screens);
}
