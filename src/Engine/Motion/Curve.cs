namespace Engine;

/// <summary>
/// A value over time, given by keys and smooth between them. Before the first and after the last key it stays.
/// </summary>
public sealed class Curve(params Curve.Key[] keys)
{
    /// <summary>A moment, its value, and how steeply the curve comes and goes there.</summary>
    public readonly record struct Key(float Time, float Value, float InSlope = 0, float OutSlope = 0);

    public int Length => keys.Length;
    public IReadOnlyList<Key> Keys => keys;

    /// <summary>Through the given values at even distances, smooth in between.</summary>
    public static Curve FromValues(params float[] values)
    {
        float step = 1f / (values.Length - 1);
        float Slope(int at) => at == 0 || at == values.Length - 1 ? 0 : (values[at + 1] - values[at - 1]) / (2 * step);
        return new Curve([.. values.Select((value, at) => new Key(at * step, value, Slope(at), Slope(at)))]);
    }

    public float Evaluate(float time)
    {
        if (keys.Length == 0) return 0;
        if (time <= keys[0].Time) return keys[0].Value;
        if (time >= keys[^1].Time) return keys[^1].Value;
        int next = 1;
        while (keys[next].Time < time) next++;
        var (a, b) = (keys[next - 1], keys[next]);
        float span = b.Time - a.Time, t = (time - a.Time) / span, rest = 1 - t;
        return (1 + 2 * t) * rest * rest * a.Value + t * rest * rest * span * a.OutSlope
            + t * t * (3 - 2 * t) * b.Value - t * t * rest * span * b.InSlope;
    }
}
