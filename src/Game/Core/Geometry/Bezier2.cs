namespace Tormalyn;

/// <summary>A curved way from <see cref="A"/> to <see cref="C"/>, drawn aside by <see cref="B"/>.</summary>
public sealed class Bezier2(Vector3 start, Vector3 mid, Vector3 end)
{
    public Vector3 A = start, B = mid, C = end;

    /// <summary>Drawn aside from the middle of the way by an offset.</summary>
    public Bezier2(Vector3 start, Vector3 end, float midXOffset, float midYOffset)
        : this(start, start.MidPoint(end).ModXY(midXOffset, midYOffset), end) { }

    /// <summary>Goes on beyond its ends below 0 and above 1.</summary>
    public Vector3 Evaluate(float t) => QuardBezierPoint(t, A, B, C);

    public static Vector3 QuardBezierPoint(float t, Vector3 start, Vector3 mid, Vector3 end) =>
        (1 - t) * (1 - t) * start + 2 * t * (1 - t) * mid + t * t * end;

    public float Length => Bezier2DLength(A, B, C);

    /// <summary>Measured in steps of about a thousandth of a unit. A way back to its start has no length.</summary>
    public static float Bezier2DLength(Vector3 start, Vector3 mid, Vector3 end)
    {
        float step = 0.001f / Vector3.Distance(end, start), length = 0;
        if (!(step < 1)) return 0;
        var last = start;
        for (float t = step; t < 1; t += step)
        {
            var next = QuardBezierPoint(t, start, mid, end);
            length += Vector3.Distance(last, next);
            last = next;
        }
        return length;
    }

    /// <summary>Points at even distances of t, the ends included.</summary>
    public static void GetPointsFromCurve(Bezier2 curve, ref List<Vector2>? points, int pointCount)
    {
        ZelkUtils.AllocOrClear(ref points);
        for (int i = 0; i < pointCount; i++) points.Add(curve.Evaluate(i / (pointCount - 1f)).Vec2());
    }

    public static void GetPathSpeedModifiers(List<float>? list, int count, float start, float end) =>
        Fill(list, count, t => start + (end - start) * Math.Clamp(t, 0, 1));
    public static void GetPathSpeedModifiers(List<float>? list, int count, Curve curve) => Fill(list, count, curve.Evaluate);

    static void Fill(List<float>? list, int count, Func<float, float> value)
    {
        list?.Clear();
        for (int i = 0; i < count; i++) list?.Add(value(i / (count - 1f)));
    }
}
