namespace Tormalyn;

/// <summary>A pair of values. Two pairs are equal if both of their values are.</summary>
public record struct Tuple<T1, T2>(T1 Item1, T2 Item2)
{
    public override readonly int GetHashCode() => ZelkUtils.CombineHashCodes(Item1, Item2);
    public override readonly string ToString() => $"[{Item1}, {Item2}]";
}

public static class Tuple
{
    public static Tuple<T1, T2> Create<T1, T2>(T1 item1, T2 second) => new(item1, second);
}
