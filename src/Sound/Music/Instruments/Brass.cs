namespace Sound.Music.Instruments;

/// <summary>
/// A group of brass players. The louder they play, the brighter they sound. The strengths of their harmonics resemble
/// those of recorded instruments.
/// </summary>
/// <param name="attack">Seconds until a note has reached its full loudness.</param>
public abstract class Brass(
    string range, string home, double level, double pan, double distance, int playerCount, double attack)
    : Instrument(range, home, level, pan, distance)
{
    public override Recording Play(PlayedNote note)
    {
        var group = Recording.CreateSilence(note.Seconds, stereo: false);
        for (var i = 0; i < playerCount; i++)
        {
            var noise = new Noise(note.Seed + i);
            group.MixIn(PlayAlone(note, noise), at: i * noise.Between(0, 0.012), gain: 1 / Sqrt(playerCount));
        }
        return group;
    }

    /// <summary>Returns the strength of one harmonic of a note.</summary>
    /// <param name="force">How hard the player blows, from 0 to about 1.5.</param>
    protected abstract double GetStrength(double harmonicHz, double noteHz, double force);

    Recording PlayAlone(PlayedNote note, Noise noise)
    {
        var tone = new HarmonicOscillator(note.Hz, phase: noise.Between(0, 0.3));
        var breathFilter = new Filter();
        var tuning = noise.Between(0.9975, 1.0025);
        var firstWobble = note.HasNewAttack ? 0.025 : 0;
        var force = 0.0;
        Func<double, double> getStrength = harmonicHz => GetStrength(harmonicHz, note.Hz, force);
        return Recording.Generate(note.Seconds + 0.1, t =>
        {
            // The pitch is unsteady until the lips have found it.
            var wobble = 0.0015 * noise.Wander(6) + firstWobble * Exp(-t * 30) * noise.Wander(50);
            var hz = note.GetPitch(t, vibrato: 0.002, vibratoSpeed: 4.8, vibratoDelay: 0.5, scoop: 0.01);
            var loudness = note.GetLoudness(t, attack, release: 0.09) * (1 + 0.25 * Exp(-t * 12));
            // The high harmonics start later than the low ones.
            force = loudness * (1 - 0.7 * Exp(-t * 28));
            var breath = breathFilter.BandPass(noise.White(), 1800) * (0.02 + 0.1 * Exp(-t * 40));
            return 0.42 * loudness * (tone.Next(hz * (tuning + wobble), getStrength) + breath);
        });
    }
}
