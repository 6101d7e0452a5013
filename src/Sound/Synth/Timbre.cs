namespace Sound.Synth;

/// <summary>
/// The amplitudes of a wind instrument's harmonics, for a <see cref="HarmonicOscillator"/>. The harder the player
/// blows, the louder the high harmonics are.
/// </summary>
public sealed class Timbre
{
    /// <summary>Below this frequency, the timbre doesn't depend on how hard the player blows.</summary>
    const double lowestChangingHz = 500;

    const double highestHz = 12000;
    const double hzPerStep = 10;
    static readonly double logPerDecibel = Log(10) / 20;

    /// <summary>
    /// Natural logarithms of the amplitudes of loud notes at multiples of <see cref="hzPerStep"/>, and how much they
    /// change with the force.
    /// </summary>
    readonly (double Loud, double Change)[] levels = new (double, double)[(int)(highestHz / hzPerStep)];

    /// <param name="decibelsPerOctave">
    /// How much louder the high harmonics of loud notes are than those of extremely soft notes.
    /// </param>
    /// <param name="loudNotes">Levels of the harmonics of loud notes, measured on recorded instruments.</param>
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

    /// <summary>Returns the amplitude of the harmonic with the given frequency.</summary>
    /// <param name="force">How hard the player blows: 0 is extremely soft, and 1 is loud.</param>
    public double GetAmplitude(double harmonicHz, double force)
    {
        var (loud, change) = levels[(int)(harmonicHz / hzPerStep)];
        return Exp(loud + change * (force - 1));
    }
}
