namespace Sound.Synth;

/// <summary>What is done to a whole recording. Each call gives a new one.</summary>
public static class RecordingEffects
{
    public static Recording LowPass(this Recording sound, double hz, double resonance = 0.7) =>
        sound.Process(() => { var filter = new Filter(); return (x, _) => filter.LowPass(x, hz, resonance); });

    public static Recording HighPass(this Recording sound, double hz, double resonance = 0.7) =>
        sound.Process(() => { var filter = new Filter(); return (x, _) => filter.HighPass(x, hz, resonance); });

    /// <summary>Raises (or, below 1, lowers) the surroundings of a pitch.</summary>
    public static Recording Equalize(this Recording sound, double hz, double factor, double resonance = 1) =>
        sound.Process(() => { var filter = new Filter(); return (x, _) => x + (factor - 1) * filter.BandPass(x, hz, resonance); });

    /// <summary>Warm overdrive: peaks are rounded, quiet parts come up.</summary>
    public static Recording Saturate(this Recording sound, double drive = 2) =>
        sound.Process(() => (x, _) => Tanh(x * drive) / Tanh(drive));

    /// <summary>Repeats that die away; in stereo they swap sides.</summary>
    public static Recording Echo(this Recording sound, double seconds = 0.25, double feedback = 0.35,
        double mix = 0.3, double brightness = 3000)
    {
        var result = Recording.CreateSilence(0, sound.IsStereo).MixIn(sound);
        var repeat = sound;
        for (var (level, i) = (mix, 1); level > 0.003; level *= feedback, i++)
        {
            repeat = repeat.LowPass(brightness);
            if (repeat.IsStereo) repeat = new(repeat.Channels[1], repeat.Channels[0]);
            result.MixIn(repeat, i * seconds, level);
        }
        return result;
    }

    /// <summary>Widens a sound with slowly drifting copies of itself; the result is stereo.</summary>
    public static Recording Chorus(this Recording sound, double mix = 0.5, double depth = 0.002, double speed = 0.7)
    {
        var sides = new float[2][];
        for (var side = 0; side < 2; side++)
        {
            var dry = sound.Channels[Min(side, sound.Channels.Length - 1)];
            var wet = sides[side] = new float[dry.Length];
            for (var i = 0; i < dry.Length; i++)
            {
                var turn = 2 * PI * (speed * i / Recording.SampleRate + side * 0.25);
                var first = Between(dry, i - Recording.SampleRate * (0.007 + depth * Sin(turn)));
                var second = Between(dry, i - Recording.SampleRate * (0.013 + depth * Sin(turn * 0.77 + 2)));
                wet[i] = (float)((dry[i] + mix * (first - second)) / (1 + 0.5 * mix));
            }
        }
        return new(sides);
    }

    static double Between(float[] samples, double at)
    {
        var i = (int)Floor(at);
        return i < 0 || i + 1 >= samples.Length ? 0 : samples[i] + (samples[i + 1] - samples[i]) * (at - i);
    }

    /// <summary>Holds every peak below the ceiling by turning down smoothly shortly before it comes.</summary>
    public static Recording Limit(this Recording sound, double ceiling = 0.95, double ahead = 0.003, double recovery = 0.08)
    {
        var reach = Recording.GetSampleCount(ahead);
        var gain = new float[sound.Length];
        Array.Fill(gain, 1);
        for (var i = 0; i < sound.Length; i++)
        {
            var peak = 0f;
            foreach (var channel in sound.Channels) peak = Max(peak, Abs(channel[i]));
            if (peak <= ceiling) continue;
            // A straight way down to each peak; where ways cross, the lowest holds.
            var needed = ceiling / peak;
            for (var k = 0; k <= Min(reach, i); k++)
                gain[i - k] = (float)Min(gain[i - k], needed + (1 - needed) * k / reach);
        }

        var recover = (float)(1 - Exp(-1 / (recovery * Recording.SampleRate)));
        for (var i = 1; i < gain.Length; i++)
            gain[i] = Min(gain[i], gain[i - 1] + (1 - gain[i - 1]) * recover);
        return sound.MapChannels(c => [.. c.Zip(gain, (x, g) => x * g)]);
    }
}
