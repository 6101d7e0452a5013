namespace Sound.Clips;

/// <summary>The instruments that play the short melodies in sound effects, such as those for rewards.</summary>
static class RewardInstruments
{
    /// <summary>A horn that becomes brighter at the start of the note.</summary>
    public static Recording Horn(double hz, double length)
    {
        Oscillator first = new(Wave.Saw), second = new(Wave.Saw, 0.3);
        var filter = new Filter();
        return Recording.Generate(length + 0.25, t =>
        {
            var level = Envelope.Adsr(t, length, attack: 0.025, decay: 0.15, sustain: 0.7, release: 0.25);
            var vibrato = 1 + 0.005 * Min(1, t * 3) * Sin(2 * PI * 5.5 * t);
            var tone = first.Next(hz * vibrato) + 0.7 * second.Next(hz * 1.004 * vibrato);
            return filter.LowPass(tone, hz + 2600 * level * level, 0.8) * level;
        }).Normalize(0.8);
    }

    public static Recording Harp(double hz) => Pluck.Play(hz, 1.1, 0.35, seed: (int)hz);

    public static Recording Chime(double hz) => Struck.Play(Material.Glockenspiel, hz, 0.7, 0.35);

    public static Recording Marimba(double hz) => Struck.Play(Material.Marimba, hz, 0.35, 0.5);

    /// <summary>A soft, hollow note that starts slightly lower than its pitch, like a drop of water.</summary>
    public static Recording Drop(double hz)
    {
        var tone = new Oscillator(Wave.Triangle);
        return Recording.Generate(0.22, t =>
        {
            var pitch = hz * (1 - 0.3 * Exp(-t * 90));
            return tone.Next(pitch) * Envelope.Strike(t, 0.24, 0.004);
        }).Fade(end: 0.05);
    }

    /// <summary>A soft chord that fades in and out. Used for magic.</summary>
    /// <param name="notes">The notes of the chord, separated by spaces.</param>
    public static Recording Glow(string notes, double seconds, double peakPosition = 0.35, double brightness = 1800)
    {
        var result = Recording.CreateSilence(seconds, stereo: false);
        foreach (var note in notes.Split(' '))
        {
            Oscillator first = new(Wave.Saw), second = new(Wave.Saw, 0.4);
            var filter = new Filter();
            var hz = Pitch.FromNote(note);
            result.MixIn(Recording.Generate(seconds, t =>
            {
                var swell = Envelope.Swell(t, seconds, peakPosition);
                var tone = first.Next(hz * 0.997) + second.Next(hz * 1.003);
                return filter.LowPass(tone, 200 + brightness * swell, 0.9) * swell;
            }));
        }
        return result.Normalize(0.8).Chorus(0.6);
    }
}
