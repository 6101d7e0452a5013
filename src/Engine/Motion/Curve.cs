namespace Engine;

/// <summary>
/// A smooth curve through given points. Before the first point and after the last one, the value stays the same.
/// </summary>
/// <param name="keys">The points, sorted by time.</param>
public sealed class Curve(params Curve.Key[] keys)
{
    /// <summary>A point of the curve, and the slope of the curve just before and just after this point.</summary>
    public readonly record struct Key(float Time, float Value, float InSlope = 0, float OutSlope = 0);

    public int Length => keys.Length;
    public IReadOnlyList<Key> Keys => keys;

    /// <summary>
    /// Creates a smooth curve that passes through the values at equal intervals, from time 0 to time 1.
    /// </summary>
    public static Curve FromValues(params float[] values)
    {
        float interval = 1f / (values.Length - 1);
        return new Curve([.. values.Select(CreateKey)]);

        Key CreateKey(float value, int index)
        {
            bool isEnd = index == 0 || index == values.Length - 1;
            float slope = isEnd ? 0 : (values[index + 1] - values[index - 1]) / (2 * interval);
            return new Key(index * interval, value, slope, slope);
        }
    }

    /// <summary>Returns the value at a time.</summary>
    public float Evaluate(float time)
    {
        if (keys.Length == 0) return 0;
        if (time <= keys[0].Time) return keys[0].Value;
        if (time >= keys[^1].Time) return keys[^1].Value;

        int next = 1;
        while (keys[next].Time < time) next++;
        var a = keys[next - 1];
        var b = keys[next];

        // Cubic Hermite interpolation.
        float duration = b.Time - a.Time;
        float t = (time - a.Time) / duration;
        float rest = 1 - t;
        return (1 + 2 * t) * rest * rest * a.Value + t * rest * rest * duration * a.OutSlope
            + t * t * (3 - 2 * t) * b.Value - t * t * rest * duration * b.InSlope;
    }
}
