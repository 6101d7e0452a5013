namespace Sound.Clips;

/// <summary>
/// The instruments that play the short melodies in sound effects, such as those for rewards. They are simpler than the
/// instruments of the music and independent of them, so a change to the music doesn't change any effect.
/// </summary>
static class RewardInstruments
{
    static readonly Material harpString = new([.. Enumerable.Range(1, 16).Select(GetHarpPartial)]);
    static readonly Material marimbaBar = new((1, 1, 1), (4, 0.4, 0.45), (9.8, 0.14, 0.15));
    static readonly Material kettledrum = new(
        (1, 1, 1), (1.5, 0.7, 0.9), (1.98, 0.4, 0.7), (2.44, 0.25, 0.5), (2.9, 0.15, 0.4));

    public static Recording Trumpet(double hz, double length) => BrassSection.Play(hz, length, tubeSize: 1);

    public static Recording Trombone(double hz, double length) => BrassSection.Play(hz, length, tubeSize: 2);

    public static Recording Harp(double hz)
    {
        var finger = new Noise((int)hz).PlayBands((450, 0.15, 0.06), (1100, 0.12, 0.05), (2600, 0.09, 0.03));
        return Struck.Play(harpString, hz, ring: 2.2, hardness: 1, maxSeconds: 0.9)
            .MixIn(finger).Normalize(0.8).Fade(end: 0.35);
    }

    public static Recording Timpani(double hz)
    {
        var mallet = new Noise((int)hz).PlayBands((200, 0.3, 0.15), (500, 0.2, 0.08), (1300, 0.1, 0.04));
        return Struck.Play(kettledrum, hz, ring: 0.9, hardness: 1).MixIn(mallet).Normalize(0.8);
    }

    /// <summary>A marimba. Its notes start softly, since the tubes below the bars need a moment to resonate.</summary>
    public static Recording Marimba(double hz)
    {
        var mallet = new Noise((int)hz).PlayBands((300, 0.03, 0.05), (900, 0.025, 0.04), (2500, 0.012, 0.03));
        return Struck.Play(marimbaBar, hz, ring: 0.7, hardness: 1).Fade(0.008).MixIn(mallet);
    }

    public static Recording Chime(double hz) => Struck.Play(Material.Glockenspiel, hz, ring: 0.7, hardness: 0.35);

    /// <summary>Metal bars that hang in a row. A hand makes them swing and knock against each other.</summary>
    /// <param name="seconds">Time that the hand takes to touch all bars.</param>
    public static Recording WindChimes(Noise noise, double seconds)
    {
        const int barCount = 16, knocksPerBar = 3;
        const double tailSeconds = 0.7;
        var result = Recording.CreateSilence(seconds);
        for (var i = 0; i < barCount; i++)
        {
            var note = noise.Pick("D", "E", "F#", "A", "B") + noise.Pick(6, 7);
            var hz = Pitch.FromNote(note) * noise.Between(0.99, 1.01);
            var bar = Struck.Play(Material.Glockenspiel, hz, ring: noise.Between(0.5, 1.1), hardness: 0.6);
            var start = seconds * i / barCount;
            var level = noise.Between(0.4, 1);
            var pan = noise.Between(-0.7, 0.7);
            for (var knock = 0; knock < knocksPerBar; knock++)
            {
                result.MixIn(bar, start, level, pan);
                start += noise.Between(0.08, 0.3);
                level *= 0.6;
            }
        }
        return result.Cut(0, seconds + tailSeconds).Fade(end: 0.3);
    }

    /// <summary>A soft, hollow note that starts slightly lower than its pitch, like a drop of water.</summary>
    public static Recording Drop(double hz)
    {
        var tone = new Oscillator(Wave.Triangle);
        return Recording.Generate(0.22, t =>
        {
            var risingHz = hz * (1 - 0.3 * Exp(-t * 90));
            return tone.Next(risingHz) * Envelope.Strike(t, decay: 0.24, attack: 0.004);
        }).Fade(end: 0.05);
    }

    /// <summary>A choir that sings a soft chord, which fades in and out. Used for magic.</summary>
    /// <param name="notes">The notes of the chord, separated by spaces.</param>
    public static Recording Choir(Noise noise, string notes, double seconds, double peakPosition = 0.35)
    {
        const int singersPerNote = 3;
        var result = Recording.CreateSilence(seconds);
        foreach (var note in notes.Split(' '))
        {
            for (var i = 0; i < singersPerNote; i++)
            {
                var hz = Pitch.FromNote(note) * noise.Between(0.995, 1.005);
                result.MixIn(Sing(noise, hz, seconds, peakPosition), pan: noise.Between(-0.7, 0.7));
            }
        }
        return result;
    }

    static Recording Sing(Noise noise, double hz, double seconds, double peakPosition)
    {
        var voice = new Voice(noise, hz);
        var vibratoHz = noise.Between(4.5, 6);
        return Recording.Generate(seconds, t =>
        {
            var loudness = Envelope.Swell(t, seconds, peakPosition);
            var vibrato = 1 + 0.004 * Sin(2 * PI * vibratoHz * t);
            var vowel = Vowel.Oo.Blend(Vowel.Ah, loudness);
            return voice.Next(hz * vibrato, vowel, loudness, breath: 0.3 * loudness);
        });
    }

    static (double Ratio, double Level, double Ring) GetHarpPartial(int number)
    {
        // The string is plucked near its middle, which makes the even harmonics very quiet.
        const double pluckPosition = 0.48;
        var level = Abs(Sin(PI * number * pluckPosition)) / Pow(number, 1.8);
        var ring = 1 / (0.6 + 0.4 * number);
        return (number, level, ring);
    }
}
