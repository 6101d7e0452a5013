namespace Tormalyn;

/// <summary>
/// A quadratic Bézier curve from <see cref="A"/> to <see cref="C"/>, with the control point <see cref="B"/>.
/// </summary>
public sealed class Bezier2(Vector3 start, Vector3 mid, Vector3 end)
{
    public Vector3 A = start, B = mid, C = end;

    /// <summary>Creates a curve whose control point is the midpoint of both ends plus an offset.</summary>
    public Bezier2(Vector3 start, Vector3 end, float midXOffset, float midYOffset)
        : this(start, start.MidPoint(end).ModXY(midXOffset, midYOffset), end) { }

    /// <summary>
    /// Returns the point at <paramref name="t"/>, which is 0 at the start of the curve and 1 at its end. Lower and higher
    /// values return points beyond the ends.
    /// </summary>
    public Vector3 Evaluate(float t) => QuardBezierPoint(t, A, B, C);

    public static Vector3 QuardBezierPoint(float t, Vector3 start, Vector3 mid, Vector3 end) =>
        (1 - t) * (1 - t) * start + 2 * t * (1 - t) * mid + t * t * end;

    public float Length => Bezier2DLength(A, B, C);

    /// <summary>
    /// Returns the length of a quadratic curve, measured in steps of about 0.001 units. Returns 0 if the curve ends where
    /// it starts.
    /// </summary>
    public static float Bezier2DLength(Vector3 start, Vector3 mid, Vector3 end)
    {
        float step = 0.001f / Vector3.Distance(end, start);

        float length = 0;
        var previous = start;
        for (float t = step; t < 1; t += step)
        {
            var next = QuardBezierPoint(t, start, mid, end);
            length += Vector3.Distance(previous, next);
            previous = next;
        }
        return length;
    }

    /// <summary>Fills the list with points of the curve at equal steps of t, including both ends.</summary>
    public static void GetPointsFromCurve(Bezier2 curve, ref List<Vector2>? points, int pointCount)
    {
        ZelkUtils.AllocOrClear(ref points);
        for (int i = 0; i < pointCount; i++) points.Add(curve.Evaluate(i / (pointCount - 1f)).Vec2());
    }

    /// <summary>Fills the list with <paramref name="count"/> values, evenly spaced from start to end.</summary>
    public static void GetPathSpeedModifiers(List<float>? list, int count, float start, float end) =>
        Fill(list, count, t => start + (end - start) * Math.Clamp(t, 0, 1));

    /// <summary>Fills the list with <paramref name="count"/> evenly spaced values of the curve, from time 0 to 1.</summary>
    public static void GetPathSpeedModifiers(List<float>? list, int count, Curve curve) =>
        Fill(list, count, curve.Evaluate);

    static void Fill(List<float>? list, int count, Func<float, float> getValue)
    {
        list?.Clear();
        for (int i = 0; i < count; i++) list?.Add(getValue(i / (count - 1f)));
    }
}
