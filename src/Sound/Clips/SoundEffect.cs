namespace Sound.Clips;

/// <summary>A sound effect.</summary>
/// <param name="Loudness">Loudness in decibels, compared to the other sound effects.</param>
/// <param name="Variants">Number of different versions, each with its own file, or 0 for a single file.</param>
/// <param name="Create">
/// Creates a version. The second argument is the size of the object that causes the sound. Larger objects have lower
/// sounds.
/// </param>
public sealed record SoundEffect(string Path, double Loudness, int Variants, Func<Noise, double, Recording> Create)
{
    /// <summary>Frequencies above this one are removed, since they become tiring if a sound is played often.</summary>
    const double highestFrequency = 11000;

    const double smallestSize = 0.84, largestSize = 1.2;

    public SoundEffect(string path, double loudness, Func<Noise, Recording> create)
        : this(path, loudness, 0, (noise, _) => create(noise)) { }

    /// <summary>
    /// If true, the sound is a loop. Its start and end aren't trimmed or faded, so that it repeats seamlessly.
    /// </summary>
    public bool Loops { get; init; }

    /// <summary>The path of each version, without its extension, and a function that creates it.</summary>
    public IEnumerable<(string Path, Func<Recording> Play)> Variations
    {
        get
        {
            if (Variants == 0) return [($"Sounds/{Path}", () => CreateVariant(0, size: 1))];
            return Enumerable.Range(1, Variants).Select(number =>
            {
                var size = Envelope.Glide(number - 1, smallestSize, largestSize, Variants - 1);
                return ($"Sounds/{Path}_{number}", (Func<Recording>)(() => CreateVariant(number, size)));
            });
        }
    }

    Recording CreateVariant(int number, double size)
    {
        var seed = Path.Aggregate(number, (sum, character) => sum * 31 + character);
        var recording = Create(new Noise(seed), size);
        if (Loops) return recording.SetLoudness(Loudness);
        return recording.HighPass(35).LowPass(highestFrequency)
            .SetLoudness(Loudness).Limit(0.9)
            .Trim().Fade(end: 0.015);
    }
}
