namespace Sound.Clips;

/// <summary>The instruments that play the short melodies in sound effects, such as those for rewards.</summary>
static class RewardInstruments
{
    /// <summary>A group of trumpets.</summary>
    public static Recording Horn(double hz, double length) => PlayBrass(hz, length, tubeSize: 1);

    /// <summary>A group of trombones. Their tubes are twice as long as those of trumpets.</summary>
    public static Recording Trombone(double hz, double length) => PlayBrass(hz, length, tubeSize: 2);

    /// <summary>Three players, who differ slightly in their tuning and don't start at exactly the same time.</summary>
    static Recording PlayBrass(double hz, double length, double tubeSize)
    {
        const int playerCount = 3;
        var result = Recording.CreateSilence(0, stereo: false);
        for (var player = 0; player < playerCount; player++)
        {
            var noise = new Noise(100 * player + (int)hz);
            var playerHz = hz * noise.Between(0.9965, 1.0035);
            result.MixIn(PlayBrassAlone(noise, playerHz, length, tubeSize), at: player * 0.005);
        }
        return result.Normalize(0.8);
    }

    static Recording PlayBrassAlone(Noise noise, double hz, double length, double tubeSize)
    {
        const double attack = 0.018, release = 0.12;
        var tone = new HarmonicOscillator(hz, phase: noise.Between(0, 1));
        var breathFilter = new Filter();
        var vibratoHz = noise.Between(4.8, 5.8);
        var force = 0.0;
        Func<double, double> getStrength = harmonicHz => GetTrumpetStrength(harmonicHz * tubeSize, force);
        return Recording.Generate(length + release, t =>
        {
            // The start of a note is duller, since the lips need a moment to vibrate strongly.
            var loudness = Envelope.Adsr(t, length, attack, decay: 0.25, sustain: 0.8, release);
            force = loudness * (1 - 0.6 * Exp(-t * 25));

            // The pitch is unsteady until the lips have found it. Long notes have a slight vibrato.
            var wobble = 0.02 * Exp(-t * 40) * noise.Wander(50) + 0.002 * noise.Wander(6);
            var vibrato = 0.003 * Clamp(4 * t - 1, 0, 1) * Sin(2 * PI * vibratoHz * t);
            var breath = breathFilter.BandPass(noise.White(), 1800 / tubeSize) * (0.02 + 0.15 * Exp(-t * 50));
            return loudness * (tone.Next(hz * (1 + wobble + vibrato), getStrength) + breath);
        });
    }

    /// <summary>Returns the strength of a trumpet's harmonic.</summary>
    /// <param name="force">How hard the player blows, from 0 to 1.</param>
    static double GetTrumpetStrength(double harmonicHz, double force)
    {
        // The bell of the trumpet holds low frequencies back. High ones need a strong wave in the tube.
        const double lowestFreeHz = 900, highestFreeHz = 1500;
        var lowLevel = Pow(Min(1, harmonicHz / lowestFreeHz), 0.7);
        return lowLevel * Exp(-Max(0, harmonicHz - highestFreeHz) / (350 + 1150 * force));
    }

    /// <summary>A harp string, made of its overtones. The high ones die away first.</summary>
    static readonly Material harpString = new([.. Enumerable.Range(1, 16).Select(GetHarpOvertone)]);

    static (double Ratio, double Level, double Ring) GetHarpOvertone(int number)
    {
        // The string is plucked near its middle, where the even overtones hardly move.
        const double pluckPosition = 0.42;
        return (number, Abs(Sin(PI * number * pluckPosition)) / Pow(number, 1.8), 1 / (0.6 + 0.4 * number));
    }

    public static Recording Harp(double hz)
    {
        var finger = new Noise((int)hz).PlayBands((450, 0.15, 0.06), (1100, 0.12, 0.05), (2600, 0.09, 0.03));
        return Struck.Play(harpString, hz, ring: 2.2, hardness: 1, maxSeconds: 0.9)
            .MixIn(finger).Normalize(0.8).Fade(end: 0.35);
    }

    /// <summary>A kettledrum. Unlike other drums, it has a clear pitch.</summary>
    public static Recording Timpani(double hz)
    {
        var mallet = new Noise((int)hz).PlayBands((200, 0.3, 0.15), (500, 0.2, 0.08), (1300, 0.1, 0.04));
        return Struck.Play(kettle, hz, ring: 0.9, hardness: 1).MixIn(mallet).Normalize(0.8);
    }

    static readonly Material kettle = new((1, 1, 1), (1.5, 0.7, 0.9), (1.98, 0.4, 0.7), (2.44, 0.25, 0.5), (2.9, 0.15, 0.4));

    public static Recording Chime(double hz) => Struck.Play(Material.Glockenspiel, hz, ring: 0.7, hardness: 0.35);

    /// <summary>Metal bars that hang in a row. A hand lets them swing, so that they knock against each other.</summary>
    /// <param name="seconds">Time in which the hand touches all bars.</param>
    public static Recording WindChimes(Noise noise, double seconds)
    {
        const int barCount = 16, knocksPerBar = 3;
        var result = Recording.CreateSilence(seconds);
        for (var i = 0; i < barCount; i++)
        {
            var note = noise.Pick("D", "E", "F#", "A", "B") + noise.Pick(6, 7);
            var hz = Pitch.FromNote(note) * noise.Between(0.99, 1.01);
            var bar = Struck.Play(Material.Glockenspiel, hz, ring: noise.Between(0.5, 1.1), hardness: 0.6);
            var start = seconds * i / barCount;
            var pan = noise.Between(-0.7, 0.7);
            var level = noise.Between(0.4, 1);
            for (var knock = 0; knock < knocksPerBar; knock++)
            {
                result.MixIn(bar, start, level, pan);
                start += noise.Between(0.08, 0.3);
                level *= 0.6;
            }
        }
        return result.Cut(0, seconds + 0.7).Fade(end: 0.3);
    }

    /// <summary>A marimba. The tube below each bar makes the lowest tone louder, and needs a moment to answer.</summary>
    public static Recording Marimba(double hz) => Struck.Play(marimbaBar, hz, ring: 0.8, hardness: 1).Fade(0.008);

    static readonly Material marimbaBar = new((1, 1, 1), (4, 0.4, 0.45), (9.8, 0.14, 0.15));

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

    /// <summary>A choir that sings a soft chord, which fades in and out. Used for magic.</summary>
    /// <param name="notes">The notes of the chord, separated by spaces.</param>
    public static Recording Glow(Noise noise, string notes, double seconds, double peakPosition = 0.35)
    {
        const int singersPerNote = 3;
        var result = Recording.CreateSilence(seconds);
        foreach (var note in notes.Split(' '))
        {
            for (var i = 0; i < singersPerNote; i++)
            {
                var hz = Pitch.FromNote(note) * noise.Between(0.995, 1.005);
                result.MixIn(SingGlow(noise, hz, seconds, peakPosition), pan: noise.Between(-0.7, 0.7));
            }
        }
        return result;
    }

    static Recording SingGlow(Noise noise, double hz, double seconds, double peakPosition)
    {
        var voice = new EmotionalVoice(noise, hz);
        var vibratoHz = noise.Between(4.5, 6);
        return Recording.Generate(seconds, t =>
        {
            var loudness = Envelope.Swell(t, seconds, peakPosition);
            var vibrato = 1 + 0.004 * Sin(2 * PI * vibratoHz * t);
            return voice.Next(hz * vibrato, Vowel.Oo.Blend(Vowel.Ah, loudness), loudness, breath: 0.3 * loudness);
        });
    }
}
