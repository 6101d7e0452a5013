namespace Sound.Synth;

/// <summary>
/// The strengths of a wind instrument's harmonics, for a <see cref="HarmonicOscillator"/>. The harder the player blows,
/// the stronger the high harmonics become.
/// </summary>
public sealed class Timbre
{
    /// <summary>The harmonics below this frequency don't depend on how hard the player blows.</summary>
    const double lowestChangingHz = 500;

    const double highestHz = 12000;
    const double hzPerStep = 10;
    static readonly double logPerDecibel = Log(10) / 20;

    /// <summary>
    /// Logarithms of the strengths at multiples of <see cref="hzPerStep"/>, and how much they change with the force.
    /// </summary>
    readonly (double Loud, double Change)[] levels = new (double, double)[(int)(highestHz / hzPerStep)];

    /// <param name="decibelsPerOctave">
    /// How much the high harmonics of loud notes are stronger than those of extremely soft notes.
    /// </param>
    /// <param name="loudNotes">Levels of the harmonics of loud notes, measured from recorded instruments.</param>
    public Timbre(double decibelsPerOctave, params (double Hz, double Decibels)[] loudNotes)
    {
        var points = loudNotes.Select(point => (Log2(point.Hz), point.Decibels)).ToArray();
        for (var i = 0; i < levels.Length; i++)
        {
            var octave = Log2(i * hzPerStep + 1);
            var changingOctaves = Max(0, octave - Log2(lowestChangingHz));
            var loud = Envelope.Line(octave, points);
            var change = decibelsPerOctave * changingOctaves;
            levels[i] = (loud * logPerDecibel, change * logPerDecibel);
        }
    }

    /// <summary>Returns the strength of the harmonic with the given frequency.</summary>
    /// <param name="force">How hard the player blows: 0 is extremely soft, 1 is loud, more is brighter.</param>
    public double GetStrength(double harmonicHz, double force)
    {
        var (loud, change) = levels[(int)(harmonicHz / hzPerStep)];
        return Exp(loud + change * (force - 1));
    }
}
