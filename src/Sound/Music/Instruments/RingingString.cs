namespace Sound.Music.Instruments;

/// <summary>
/// A plucked string. As on a real one, each harmonic decays at its own speed: high ones almost immediately, and low
/// ones within seconds.
/// </summary>
/// <param name="pluckPosition">
/// Where the string is plucked, as a fraction of its length. Values near 0 sound thin, and values near 0.5 sound soft.
/// </param>
/// <param name="ringSeconds">Decay time of the low harmonics.</param>
/// <param name="dampingHz">Frequency at which a harmonic decays twice as fast as a low one.</param>
/// <param name="aftersound">
/// Fraction of the sound that rings much longer. The string also vibrates parallel to the body, which absorbs little
/// energy from this movement.
/// </param>
/// <param name="attackSeconds">Time until the finger has released the string.</param>
/// <param name="body">Frequency response of the instrument's body.</param>
/// <param name="finger">
/// Center frequency, volume and decay time of each band of noise, for the finger and the knock that it causes in the
/// body.
/// </param>
public sealed class RingingString(double pluckPosition, double ringSeconds, double dampingHz, double aftersound,
    double attackSeconds, (double Hz, double Decibels)[] body, (double Hz, double Level, double Seconds)[] finger)
{
    const int maxHarmonics = 40;
    const double highestHz = 11000;

    /// <summary>Harmonics below this level are inaudible. The loudest one has a level of 1.</summary>
    const double lowestLevel = 0.0006;

    /// <summary>How much longer the low harmonics ring in the aftersound.</summary>
    const double aftersoundRatio = 5;

    /// <summary>
    /// Real strings are slightly stiff. Therefore, their harmonics are higher than exact multiples of the fundamental.
    /// </summary>
    const double stiffness = 0.0001;

    readonly (double, double)[] bodyCurve = [.. body.Select(point => (Log2(point.Hz), point.Decibels))];

    /// <summary>Plays a note of the given length, which includes the time in which it fades out.</summary>
    public Recording Play(PlayedNote note, double seconds, double fadeSeconds)
    {
        // A string that is plucked gently has quieter high harmonics.
        var hardness = Pow(note.Strength, 0.3);
        // The finger never plucks the string at exactly the same place, so repeated notes differ slightly.
        var noise = new Noise(note.Seed);
        var position = pluckPosition + noise.Between(-0.02, 0.02);
        return Struck.Play(CreatePartials(note.Hz, position), note.Hz, ring: 1, hardness, seconds)
            .Gain(GetLoudness)
            .MixIn(noise.PlayBands(finger), gain: note.Strength);

        double GetLoudness(double t)
        {
            var fadeIn = Min(1, t / attackSeconds);
            var fadeOut = Min(1, (seconds - t) / fadeSeconds);
            return note.Strength * fadeIn * fadeOut;
        }
    }

    Material CreatePartials(double hz, double position)
    {
        // The wood has many narrow resonances, so the harmonics of each pitch have different levels and decay times.
        // The level of the fundamental doesn't vary, since some notes would be too loud.
        var wood = new Noise((int)hz);
        var partials = new List<(double Ratio, double Level, double Ring)>();
        for (var number = 1; number <= maxHarmonics && number * hz < highestHz; number++)
        {
            var ratio = number * Sqrt(1 + stiffness * number * number);
            var resonance = number == 1 ? 0 : wood.Between(-4, 4);
            var decibels = Envelope.Line(Log2(ratio * hz), bodyCurve) + resonance;
            var level = Sin(PI * number * position) / (number * number) * Pow(10, decibels / 20);

            var ring = ringSeconds * wood.Between(0.7, 1.3);
            var damping = Pow(ratio * hz / dampingHz, 2);
            partials.Add((ratio, level * (1 - aftersound), ring / (1 + damping)));
            partials.Add((ratio, level * aftersound, ring / (1 / aftersoundRatio + damping)));
        }

        var highestLevel = partials.Max(partial => Abs(partial.Level));
        return new([.. partials.Where(partial => Abs(partial.Level) > lowestLevel * highestLevel)]);
    }
}
