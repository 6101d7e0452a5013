namespace Sound.Synth;

/// <summary>
/// The wooden body of bowed string instruments, which makes some frequencies louder and others quieter. Its resonances
/// are so narrow that a vibrato moves each harmonic in and out of them. This is the typical sound of a violin.
/// </summary>
public sealed class StringBody
{
    public static readonly StringBody Violin = new(
        (200, -18), (280, -6), (450, 6), (560, 4), (800, -1), (1300, -3), (2200, 0), (3000, 4), (3600, 1), (5700, -9),
        (9000, -18), (14000, -26));

    /// <summary>The average of violins, violas and cellos.</summary>
    public static readonly StringBody Section = new(
        (70, -8), (100, -4), (250, 1), (700, 2), (1000, 0), (1300, 0), (1800, 4), (2500, 1), (3500, -5), (5700, -16),
        (9000, -27), (14000, -41));

    readonly List<(double Hz, double Sharpness, double Level)> resonances = [];

    /// <param name="response">Average loudness at different frequencies, measured from real instruments.</param>
    StringBody(params (double Hz, double Decibels)[] response)
    {
        const double firstNarrowHz = 900;
        var points = response.Select(point => (Log2(point.Hz), point.Decibels)).ToArray();
        var random = new Noise(4);
        var sign = 1;
        for (var hz = 75.0; hz < 15000;)
        {
            // The wood has a few wide resonances at low frequencies, and many narrow ones at high frequencies.
            var isNarrow = hz > firstNarrowHz;
            var decibels = Envelope.Line(Log2(hz), points) + (isNarrow ? random.Between(-4, 4) : 0);
            resonances.Add((hz, isNarrow ? 50 : 6, sign * Pow(10, decibels / 20)));

            // Neighboring resonances with the same sign cancel each other out between their peaks. The wide ones have
            // alternating signs, since they would otherwise silence the lowest harmonic of some notes.
            if (!isNarrow || random.Between(0, 1) < 0.5) sign = -sign;
            hz *= isNarrow ? random.Between(1.03, 1.07) : 1.19;
        }
    }

    /// <summary>Returns the sound of the body when the recorded strings make it vibrate.</summary>
    public Recording Resonate(Recording strings) => strings.MapChannels(samples =>
    {
        var result = new float[samples.Length];
        foreach (var (hz, sharpness, level) in resonances) AddResonance(samples, result, hz, sharpness, level);
        return result;
    });

    /// <summary>
    /// Adds the input, filtered by a band-pass. This is much faster than <see cref="Filter"/>, whose frequency may
    /// change with each sample.
    /// </summary>
    static void AddResonance(float[] input, float[] result, double hz, double sharpness, double level)
    {
        var angle = 2 * PI * hz / Recording.SampleRate;
        var width = Sin(angle) / (2 * sharpness);
        var gain = level * width / (1 + width);
        var firstFactor = 2 * Cos(angle) / (1 + width);
        var secondFactor = (1 - width) / (1 + width);
        var previous = 0.0;
        var beforePrevious = 0.0;
        for (var i = 2; i < input.Length; i++)
        {
            var current = gain * (input[i] - input[i - 2]) - secondFactor * beforePrevious + firstFactor * previous;
            result[i] += (float)current;
            beforePrevious = previous;
            previous = current;
        }
    }
}
