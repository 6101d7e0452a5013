namespace Art;

/// <summary>Random numbers from a fixed seed, so that a drawing never changes.</summary>
sealed class SeededRandom(int seed)
{
    readonly Random random = new(seed * 7919 + 17);

    public float Between(float min, float max) => min + (max - min) * random.NextSingle();

    /// <summary>Returns a number from -<paramref name="max"/> to <paramref name="max"/>.</summary>
    public float Jitter(float max) => Between(-max, max);

    /// <summary>Returns true with this probability, from 0 to 1.</summary>
    public bool Chance(float probability) => random.NextSingle() < probability;

    /// <summary>Returns a number from 0 to <paramref name="count"/> - 1.</summary>
    public int Next(int count) => random.Next(count);

    public T Pick<T>(params ReadOnlySpan<T> choices) => choices[random.Next(choices.Length)];
}
