using System.Runtime.Intrinsics;

namespace Sound.Synth;

/// <summary>
/// The resonances of the wooden body of bowed string instruments. They are so narrow that vibrato moves the harmonics
/// in and out of them, so the timbre constantly changes. This is typical of a violin.
/// </summary>
public sealed class StringBody
{
    public static readonly StringBody Violin = new(
        (200, 0), (290, 5), (430, 5), (520, 2), (760, -3), (1500, -6), (1800, 1), (2400, 2), (3500, 1), (4200, -1),
        (6200, -3), (15000, -3));

    /// <summary>The average of violins, violas and cellos.</summary>
    public static readonly StringBody Section = new(
        (80, -3), (160, -3), (200, -6), (320, 1), (500, 0), (630, 5), (800, 0), (1400, -4), (1800, 3), (2900, 1),
        (4000, -8), (6000, -14), (8500, -23), (15000, -37));

    const double lowestHz = 75, highestHz = 15000;

    /// <summary>Above this frequency, the wood has many narrow resonances instead of a few wide ones.</summary>
    const double lowestNarrowHz = 900;

    /// <summary>Q factors of the resonances. A higher Q makes a resonance narrower.</summary>
    const double wideQ = 6, narrowQ = 50;

    readonly ResonanceGroup[] groups;

    /// <param name="response">Average frequency response, measured on real instruments.</param>
    StringBody(params (double Hz, double Decibels)[] response)
    {
        var points = response.Select(point => (Log2(point.Hz), point.Decibels)).ToArray();
        var random = new Noise(4);
        var sign = 1;
        var resonances = new List<(double Hz, double Q, double Level)>();
        for (var hz = lowestHz; hz < highestHz;)
        {
            var isNarrow = hz > lowestNarrowHz;
            var decibels = Envelope.Line(Log2(hz), points) + (isNarrow ? random.Between(-4, 4) : 0);
            resonances.Add((hz, isNarrow ? narrowQ : wideQ, sign * Pow(10, decibels / 20)));

            // Neighboring resonances with the same sign cancel each other out between their peaks. The wide ones have
            // alternating signs, since they would otherwise silence the lowest harmonic of some notes.
            if (!isNarrow || random.Between(0, 1) < 0.5) sign = -sign;
            hz *= isNarrow ? random.Between(1.03, 1.07) : 1.19;
        }
        groups = [.. resonances.Chunk(Vector256<double>.Count).Select(group => new ResonanceGroup(group))];
    }

    /// <summary>Returns the sound of the body while the recorded strings make it vibrate.</summary>
    public Recording Resonate(Recording strings) => strings.MapChannels(samples =>
    {
        var result = new float[samples.Length];
        foreach (var group in groups) group.AddTo(result, samples);
        return result;
    });

    /// <summary>
    /// Four band-pass filters that are calculated together. This is much faster than using a <see cref="Filter"/> for
    /// each resonance, since their frequencies don't change.
    /// </summary>
    sealed class ResonanceGroup
    {
        readonly Vector256<double> gain, firstFeedback, secondFeedback;

        public ResonanceGroup((double Hz, double Q, double Level)[] resonances)
        {
            for (var i = 0; i < resonances.Length; i++)
            {
                var (hz, q, level) = resonances[i];
                var angle = 2 * PI * hz / Recording.SampleRate;
                var damping = Sin(angle) / (2 * q);
                gain = gain.WithElement(i, level * damping / (1 + damping));
                firstFeedback = firstFeedback.WithElement(i, 2 * Cos(angle) / (1 + damping));
                secondFeedback = secondFeedback.WithElement(i, (damping - 1) / (1 + damping));
            }
        }

        public void AddTo(float[] result, float[] input)
        {
            var previousOutput = Vector256<double>.Zero;
            var olderOutput = Vector256<double>.Zero;
            for (var i = 2; i < input.Length; i++)
            {
                var output = gain * (input[i] - input[i - 2])
                    + secondFeedback * olderOutput + firstFeedback * previousOutput;
                result[i] += (float)Vector256.Sum(output);
                olderOutput = previousOutput;
                previousOutput = output;
            }
        }
    }
}
