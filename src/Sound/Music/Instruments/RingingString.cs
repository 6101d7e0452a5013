namespace Sound.Music.Instruments;

/// <summary>
/// A plucked string that is made of its overtones. As in a real string, each of them dies away at its own speed: high
/// ones within a moment, and low ones within seconds.
/// </summary>
/// <param name="pluckPosition">
/// Where the string is plucked, as a fraction of its length. It sounds thin near the end and soft near the middle.
/// </param>
/// <param name="ringSeconds">Time until a low overtone has died away.</param>
/// <param name="dampingHz">Frequency at which an overtone dies away twice as fast as a low one.</param>
/// <param name="afterglow">
/// Fraction of the sound that rings much longer. The string also vibrates parallel to the body, which takes little
/// energy from this movement.
/// </param>
/// <param name="attackSeconds">Time until the finger has released the string.</param>
/// <param name="body">How loud the instrument's body makes each frequency, in decibels.</param>
/// <param name="finger">
/// The noise of the finger, and the knock that it causes in the body. Each band has a frequency, a volume, and the
/// seconds until it has died away.
/// </param>
public sealed class RingingString(double pluckPosition, double ringSeconds, double dampingHz, double afterglow,
    double attackSeconds, (double Hz, double Decibels)[] body, (double Hz, double Level, double Seconds)[] finger)
{
    const int maxOvertones = 40;
    const double highestHz = 11000;

    /// <summary>Overtones below this level are inaudible. The loudest one has a level of 1.</summary>
    const double lowestLevel = 0.0006;

    /// <summary>How much longer low overtones ring in the afterglow.</summary>
    const double afterglowRatio = 5;

    /// <summary>
    /// Real strings are slightly stiff. Therefore, their overtones are higher than exact multiples of the lowest tone.
    /// </summary>
    const double stiffness = 0.0001;

    readonly (double, double)[] bodyCurve = [.. body.Select(point => (Log2(point.Hz), point.Decibels))];

    /// <summary>Plays a note of the given length, which includes the time in which it fades out.</summary>
    public Recording Play(PlayedNote note, double seconds, double fadeSeconds)
    {
        // A string that is plucked gently has weaker overtones.
        var hardness = Pow(note.Strength, 0.3);
        // The finger never plucks the string at exactly the same place, so repeated notes differ slightly.
        var noise = new Noise(note.Seed);
        var position = pluckPosition + noise.Between(-0.02, 0.02);
        return Struck.Play(CreateOvertones(note.Hz, position), note.Hz, ring: 1, hardness, seconds)
            .Gain(t => note.Strength * Min(1, t / attackSeconds) * Min(1, (seconds - t) / fadeSeconds))
            .MixIn(noise.PlayBands(finger), gain: note.Strength);
    }

    Material CreateOvertones(double hz, double position)
    {
        // The wood has many narrow resonances, so the overtones of each pitch have different levels and durations. The
        // level of the lowest tone doesn't vary, since some notes would be too loud.
        var wood = new Noise((int)hz);
        var overtones = new List<(double Ratio, double Level, double Ring)>();
        for (var number = 1; number <= maxOvertones && number * hz < highestHz; number++)
        {
            var ratio = number * Sqrt(1 + stiffness * number * number);
            var resonance = number == 1 ? 0 : wood.Between(-4, 4);
            var decibels = Envelope.Line(Log2(ratio * hz), bodyCurve) + resonance;
            var level = Sin(PI * number * position) / (number * number) * Pow(10, decibels / 20);
            var ring = ringSeconds * wood.Between(0.7, 1.3);
            var damping = Pow(ratio * hz / dampingHz, 2);
            overtones.Add((ratio, level * (1 - afterglow), ring / (1 + damping)));
            overtones.Add((ratio, level * afterglow, ring / (1 / afterglowRatio + damping)));
        }

        var highestLevel = overtones.Max(overtone => Abs(overtone.Level));
        return new([.. overtones.Where(overtone => Abs(overtone.Level) > lowestLevel * highestLevel)]);
    }
}
