namespace Sound.Synth;

/// <summary>Effects for whole recordings. Each method returns a new recording.</summary>
public static class RecordingEffects
{
    public static Recording LowPass(this Recording sound, double hz, double resonance = 0.7) => sound.Process(() =>
    {
        var filter = new Filter();
        return (x, _) => filter.LowPass(x, hz, resonance);
    });

    public static Recording HighPass(this Recording sound, double hz, double resonance = 0.7) => sound.Process(() =>
    {
        var filter = new Filter();
        return (x, _) => filter.HighPass(x, hz, resonance);
    });

    /// <summary>Boosts or cuts the frequencies around <paramref name="hz"/>.</summary>
    public static Recording Equalize(this Recording sound, double hz, double factor, double resonance = 1)
    {
        return sound.Process(() =>
        {
            var filter = new Filter();
            return (x, _) => x + (factor - 1) * filter.BandPass(x, hz, resonance);
        });
    }

    /// <summary>Adds soft distortion, which compresses loud parts and makes quiet parts louder.</summary>
    public static Recording Saturate(this Recording sound, double drive = 2) =>
        sound.Process(() => (x, _) => Tanh(x * drive) / Tanh(drive));

    /// <summary>
    /// Makes a sound seem wider by adding copies with slowly changing delays. The result is always stereo.
    /// </summary>
    /// <param name="depth">How much the delays change, in seconds.</param>
    /// <param name="speed">How often the delays change per second.</param>
    public static Recording Chorus(this Recording sound, double mix = 0.5, double depth = 0.002, double speed = 0.7)
    {
        const double firstAverageDelay = 0.007, secondAverageDelay = 0.013;
        var channels = new float[2][];
        for (var channel = 0; channel < 2; channel++)
        {
            var original = sound.Channels[Min(channel, sound.Channels.Length - 1)];
            var result = new float[original.Length];
            for (var i = 0; i < original.Length; i++)
            {
                var phase = 2 * PI * (speed * i / Recording.SampleRate + channel * 0.25);
                var firstDelay = Recording.SampleRate * (firstAverageDelay + depth * Sin(phase));
                var secondDelay = Recording.SampleRate * (secondAverageDelay + depth * Sin(phase * 0.77 + 2));

                // The second copy is subtracted, since two added copies would boost low frequencies.
                var copies = GetInterpolated(original, i - firstDelay) - GetInterpolated(original, i - secondDelay);
                result[i] = (float)((original[i] + mix * copies) / (1 + 0.5 * mix));
            }
            channels[channel] = result;
        }
        return new(channels);
    }

    /// <summary>Returns the value at a position between two samples, or 0 outside the recording.</summary>
    static double GetInterpolated(float[] samples, double position)
    {
        var index = (int)Floor(position);
        if (index < 0 || index + 1 >= samples.Length) return 0;
        return samples[index] + (samples[index + 1] - samples[index]) * (position - index);
    }

    /// <summary>
    /// Limits all peaks to <paramref name="ceiling"/>. The volume is reduced gradually just before each peak, and
    /// recovers afterwards.
    /// </summary>
    public static Recording Limit(this Recording sound, double ceiling = 0.95, double lookAheadSeconds = 0.003,
        double recoverySeconds = 0.08)
    {
        var lookAhead = Recording.GetSampleCount(lookAheadSeconds);
        var gain = new float[sound.Length];
        Array.Fill(gain, 1);
        for (var i = 0; i < sound.Length; i++)
        {
            var peak = 0f;
            foreach (var samples in sound.Channels) peak = Max(peak, Abs(samples[i]));
            if (peak <= ceiling) continue;

            // The gain falls linearly until the peak. If this overlaps with the reduction for another peak, the lower
            // gain is used.
            var peakGain = ceiling / peak;
            for (var distance = 0; distance <= Min(lookAhead, i); distance++)
            {
                var gainBeforePeak = peakGain + (1 - peakGain) * distance / lookAhead;
                gain[i - distance] = (float)Min(gain[i - distance], gainBeforePeak);
            }
        }

        var recovery = (float)(1 - Exp(-1 / (recoverySeconds * Recording.SampleRate)));
        for (var i = 1; i < gain.Length; i++) gain[i] = Min(gain[i], gain[i - 1] + (1 - gain[i - 1]) * recovery);
        return sound.MapChannels(samples => [.. samples.Zip(gain, (x, g) => x * g)]);
    }
}
