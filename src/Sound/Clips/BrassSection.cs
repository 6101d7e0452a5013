namespace Sound.Clips;

/// <summary>
/// Two brass players who play the same note. They differ slightly in their tuning and don't start at exactly the same
/// time. Without these differences, a chord would sound like an organ.
/// </summary>
static class BrassSection
{
    /// <param name="tubeSize">Length of the tubes: 1 for trumpets and 2 for trombones.</param>
    public static Recording Play(double hz, double length, double tubeSize)
    {
        const int playerCount = 2;
        var result = Recording.CreateSilence(0, stereo: false);
        for (var player = 0; player < playerCount; player++)
        {
            var noise = new Noise(100 * player + (int)hz);
            var playerHz = hz * noise.Between(0.9985, 1.0015);
            result.MixIn(PlayAlone(noise, playerHz, length, tubeSize), at: noise.Between(0, 0.02));
        }
        return result.Normalize(0.8);
    }

    static Recording PlayAlone(Noise noise, double hz, double length, double tubeSize)
    {
        const double attack = 0.018, release = 0.12;
        var tone = new HarmonicOscillator(hz, phase: noise.Between(0, 1));
        var breathFilter = new Filter();
        var vibratoHz = noise.Between(4.8, 5.8);
        var force = 0.0;
        Func<double, double> getAmplitude = harmonicHz => GetTrumpetAmplitude(harmonicHz * tubeSize, force);
        return Recording.Generate(length + release, t =>
        {
            // The start of a note is duller, since the lips need a moment to vibrate strongly.
            var loudness = Envelope.Adsr(t, length, attack, decay: 0.25, sustain: 0.8, release);
            force = loudness * (1 - 0.6 * Exp(-t * 25));

            // The pitch is unsteady until the lips have found it. Long notes have a slight vibrato.
            var wobble = (0.002 + 0.02 * Exp(-t * 40)) * noise.Wander(56);
            var vibrato = 0.003 * Clamp(4 * t - 1, 0, 1) * Sin(2 * PI * vibratoHz * t);
            var playedHz = hz * (1 + wobble + vibrato);

            // The breath is loudest at the start of the note.
            var breathLevel = 0.02 + 0.15 * Exp(-t * 50);
            var breath = breathFilter.BandPass(noise.White(), 1800 / tubeSize) * breathLevel;
            return loudness * (tone.Next(playedHz, getAmplitude) + breath);
        });
    }

    /// <summary>Returns the amplitude of a trumpet's harmonic.</summary>
    /// <param name="force">How hard the player blows, from 0 to 1.</param>
    static double GetTrumpetAmplitude(double harmonicHz, double force)
    {
        // The bell of a trumpet radiates low frequencies poorly.
        const double lowCutoff = 900;
        var lowRolloff = Pow(Min(1, harmonicHz / lowCutoff), 0.7);

        // High frequencies are only loud if the player blows hard.
        const double highCutoff = 1200;
        var highRange = 350 + 1150 * force;
        return lowRolloff * Exp(-Max(0, harmonicHz - highCutoff) / highRange);
    }
}
