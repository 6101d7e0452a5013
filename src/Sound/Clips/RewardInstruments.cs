namespace Sound.Clips;

/// <summary>The small band that plays the rewards and lends its notes to magic.</summary>
static class RewardInstruments
{
    /// <summary>A warm brass note that opens as it is blown.</summary>
    public static Recording Horn(double hz, double length)
    {
        var (first, second, bell) = (new Oscillator(Wave.Saw), new Oscillator(Wave.Saw, 0.3), new Filter());
        return Recording.Generate(length + 0.25, t =>
        {
            var held = Envelope.Adsr(t, length, attack: 0.025, decay: 0.15, sustain: 0.7, release: 0.25);
            var vibrato = 1 + 0.005 * Min(1, t * 3) * Sin(2 * PI * 5.5 * t);
            var brass = first.Next(hz * vibrato) + 0.7 * second.Next(hz * 1.004 * vibrato);
            return bell.LowPass(brass, hz + 2600 * held * held, 0.8) * held;
        }).Normalize(0.8);
    }

    public static Recording Harp(double hz) => Pluck.Play(hz, 1.1, 0.35, seed: (int)hz);

    public static Recording Chime(double hz) => Struck.Play(Material.Glockenspiel, hz, 0.7, 0.35);

    public static Recording Marimba(double hz) => Struck.Play(Material.Marimba, hz, 0.35, 0.5);

    /// <summary>A round, hollow note with a little bend at its start, between a whistle and a water drop.</summary>
    public static Recording Drop(double hz)
    {
        var tone = new Oscillator(Wave.Triangle);
        return Recording.Generate(0.22, t => tone.Next(hz * (1 - 0.3 * Exp(-t * 90))) * Envelope.Strike(t, 0.24, 0.004)).Fade(end: 0.05);
    }

    /// <summary>A soft chord that swells and fades, for everything that glows.</summary>
    public static Recording Glow(string notes, double seconds, double peakPosition = 0.35, double brightness = 1800)
    {
        var result = Recording.CreateSilence(seconds, stereo: false);
        foreach (var note in notes.Split(' '))
        {
            var (low, high, filter, hz) = (new Oscillator(Wave.Saw), new Oscillator(Wave.Saw, 0.4), new Filter(), Pitch.FromNote(note));
            result.MixIn(Recording.Generate(seconds, t =>
            {
                var swell = Envelope.Swell(t, seconds, peakPosition);
                return filter.LowPass(low.Next(hz * 0.997) + high.Next(hz * 1.003), 200 + brightness * swell, 0.9) * swell;
            }));
        }
        return result.Normalize(0.8).Chorus(0.6);
    }
}
