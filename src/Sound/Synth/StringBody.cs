using System.Runtime.Intrinsics;

namespace Sound.Synth;

/// <summary>
/// The wooden body of bowed string instruments, which makes some frequencies louder and others quieter. Its resonances
/// are so narrow that a vibrato moves each harmonic in and out of them. This is the typical sound of a violin.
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

    /// <summary>Frequency above which the wood has many narrow resonances instead of a few wide ones.</summary>
    const double firstNarrowHz = 900;

    readonly ResonanceGroup[] groups;

    /// <param name="response">Average loudness at different frequencies, measured from real instruments.</param>
    StringBody(params (double Hz, double Decibels)[] response)
    {
        var points = response.Select(point => (Log2(point.Hz), point.Decibels)).ToArray();
        var random = new Noise(4);
        var sign = 1;
        var resonances = new List<(double Hz, double Sharpness, double Level)>();
        for (var hz = 75.0; hz < 15000;)
        {
            var isNarrow = hz > firstNarrowHz;
            var decibels = Envelope.Line(Log2(hz), points) + (isNarrow ? random.Between(-4, 4) : 0);
            resonances.Add((hz, isNarrow ? 50 : 6, sign * Pow(10, decibels / 20)));

            // Neighboring resonances with the same sign cancel each other out between their peaks. The wide ones have
            // alternating signs, since they would otherwise silence the lowest harmonic of some notes.
            if (!isNarrow || random.Between(0, 1) < 0.5) sign = -sign;
            hz *= isNarrow ? random.Between(1.03, 1.07) : 1.19;
        }
        groups = [.. resonances.Chunk(Vector256<double>.Count).Select(group => new ResonanceGroup(group))];
    }

    /// <summary>Returns the sound of the body when the recorded strings make it vibrate.</summary>
    public Recording Resonate(Recording strings) => strings.MapChannels(samples =>
    {
        var result = new float[samples.Length];
        foreach (var group in groups) group.AddTo(result, samples);
        return result;
    });

    /// <summary>
    /// Four resonances that are calculated together. They are much faster than a <see cref="Filter"/>, whose frequency
    /// may change with each sample.
    /// </summary>
    sealed class ResonanceGroup
    {
        readonly Vector256<double> gain, previousFactor, beforePreviousFactor;

        public ResonanceGroup((double Hz, double Sharpness, double Level)[] resonances)
        {
            for (var i = 0; i < resonances.Length; i++)
            {
                var (hz, sharpness, level) = resonances[i];
                var angle = 2 * PI * hz / Recording.SampleRate;
                var width = Sin(angle) / (2 * sharpness);
                gain = gain.WithElement(i, level * width / (1 + width));
                previousFactor = previousFactor.WithElement(i, 2 * Cos(angle) / (1 + width));
                beforePreviousFactor = beforePreviousFactor.WithElement(i, (width - 1) / (1 + width));
            }
        }

        public void AddTo(float[] result, float[] input)
        {
            var previous = Vector256<double>.Zero;
            var beforePrevious = Vector256<double>.Zero;
            for (var i = 2; i < input.Length; i++)
            {
                var current = gain * (input[i] - input[i - 2])
                    + beforePreviousFactor * beforePrevious + previousFactor * previous;
                result[i] += (float)Vector256.Sum(current);
                beforePrevious = previous;
                previous = current;
            }
        }
    }
}
