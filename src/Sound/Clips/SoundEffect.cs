namespace Sound.Clips;

/// <summary>
/// A sound effect: its path, how loud it seems beside the others (decibels), and how it is played.
/// A clip with variants is played once for each, with other chances and another size of whatever sounds.
/// </summary>
public sealed record SoundEffect(string Path, double Loudness, int Variants, Func<Noise, double, Recording> Take)
{
    // Above this there is only what tires the ear over an evening.
    const double Warmth = 11000;

    public SoundEffect(string path, double loudness, Func<Noise, Recording> take) : this(path, loudness, 0, (chance, _) => take(chance)) { }

    /// <summary>A loop keeps its ends as they are, so that they go on meeting.</summary>
    public bool Loops { get; init; }

    public IEnumerable<(string Path, Func<Recording> Play)> Variations => Variants == 0
        ? [($"Sounds/{Path}", () => Finished(0, size: 1))]
        : Enumerable.Range(1, Variants).Select(n => ($"Sounds/{Path}_{n}", (Func<Recording>)(() =>
            Finished(n, size: Envelope.Glide(n - 1, 0.84, 1.2, Variants - 1)))));

    Recording Finished(int variant, double size)
    {
        var seed = Path.Aggregate(variant, (sum, letter) => sum * 31 + letter);
        var take = Take(new Noise(seed), size);
        return Loops ? take.SetLoudness(Loudness) : take.HighPass(35).LowPass(Warmth).SetLoudness(Loudness).Limit(0.9).Trim().Fade(end: 0.015);
    }
}
