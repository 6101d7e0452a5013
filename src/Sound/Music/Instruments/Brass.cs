namespace Sound.Music.Instruments;

/// <summary>A group of brass players. The harder they blow, the brighter and harsher they sound.</summary>
/// <param name="attack">Seconds until a note has reached its full loudness.</param>
/// <param name="playerGain">
/// Volume of each player, compared to the previous one. Equally loud players would cancel each other out in some notes,
/// especially if their tone has few overtones.
/// </param>
public abstract class Brass(
    string range, string home, double level, double pan, double distance, double attack, double playerGain,
    Timbre timbre)
    : Instrument(range, home, level, pan, distance)
{
    const int playerCount = 3;

    public override Recording Play(PlayedNote note)
    {
        var group = Recording.CreateSilence(note.Seconds, stereo: false);
        for (var i = 0; i < playerCount; i++)
        {
            var noise = new Noise(note.Seed + i);
            var lipNoise = new Noise(note.Seed + playerCount + i);

            var gain = 0.82 * Pow(playerGain, i);
            group.MixIn(PlayAlone(note, noise, lipNoise), at: i * noise.Between(0, 0.012), gain);
        }
        return group;
    }

    Recording PlayAlone(PlayedNote note, Noise noise, Noise lipNoise)
    {
        var tone = new HarmonicOscillator(note.Hz, phase: noise.Between(0, 0.3));
        var breathFilter = new Filter();
        var tuning = noise.Between(0.998, 1.002);
        var attackStrength = note.HasNewAttack ? 1 : 0.3;
        var force = 0.0;
        Func<double, double> getAmplitude = harmonicHz => timbre.GetAmplitude(harmonicHz, force);
        return Recording.Generate(note.Seconds + 0.1, t =>
        {
            var accent = 1 + 0.25 * attackStrength * Exp(-t * 12);
            var loudness = note.GetLoudness(t, attack, release: 0.09) * accent;

            // The high harmonics start later than the low ones.
            force = loudness * (1 - attackStrength * Exp(-t / (1.5 * attack)));

            // The pitch is unsteady until the lips have found it. In loud notes, it stays unsteady, which sounds rough.
            var unsteadiness = 0.003 * loudness + 0.025 * attackStrength * Exp(-t * 30);
            var detuning = tuning + 0.0015 * noise.Wander(6) + unsteadiness * lipNoise.Wander(50);
            var hz = detuning * note.GetFrequency(t, vibrato: 0.002, vibratoSpeed: 4.8, vibratoDelay: 0.5, scoop: 0.01);

            var breathLevel = 0.035 + 0.1 * Exp(-t * 40);
            var breath = breathFilter.LowPass(noise.White(), 1800) * breathLevel;
            return 0.42 * loudness * (tone.Next(hz, getAmplitude) + breath);
        });
    }
}
