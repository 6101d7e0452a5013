namespace Sound.Synth;

/// <summary>
/// The strengths of a wind instrument's harmonics, for a <see cref="HarmonicOscillator"/>. The harder the player blows,
/// the stronger the high harmonics become.
/// </summary>
public sealed class Timbre
{
    const double hzPerStep = 10;

    /// <summary>Harmonics below this frequency are always equally strong compared to each other.</summary>
    const double lowestChangingHz = 500;

    readonly (double Loud, double Change)[] levels = new (double, double)[2000];

    /// <param name="decibelsPerOctave">
    /// How much weaker the high harmonics of an extremely soft note are, compared to those of a loud one.
    /// </param>
    /// <param name="decibels">Levels of the harmonics of loud notes, measured from recorded instruments.</param>
    public Timbre(double decibelsPerOctave, params (double Hz, double Decibels)[] decibels)
    {
        var points = decibels.Select(point => (Log2(point.Hz), point.Decibels)).ToArray();
        for (var i = 0; i < levels.Length; i++)
        {
            var octave = Log2(Max(1, i * hzPerStep));
            var changingOctaves = Max(0, octave - Log2(lowestChangingHz));
            var logPerDecibel = Log(10) / 20;
            levels[i] = (Envelope.Line(octave, points) * logPerDecibel, decibelsPerOctave * changingOctaves * logPerDecibel);
        }
    }

    /// <summary>Returns the strength of the harmonic with the given frequency.</summary>
    /// <param name="force">How hard the player blows: 0 is extremely soft, 1 is loud, and more is even brighter.</param>
    public double GetStrength(double harmonicHz, double force)
    {
        var (loud, change) = levels[(int)(harmonicHz / hzPerStep)];
        return Exp(loud + change * (force - 1));
    }
}
