using System.Runtime.Intrinsics;

namespace Sound.Synth;

/// <summary>
/// Plays a tone whose timbre can change while it sounds, like that of a voice or a wind instrument. Adds up the tone's
/// harmonics, which are sine waves at multiples of its frequency.
/// </summary>
/// <param name="typicalHz">Approximate frequency of the tone. Determines how many harmonics are calculated.</param>
public sealed class HarmonicOscillator(double typicalHz, double phase = 0)
{
    const double highestFrequency = 11000;
    const int samplesPerUpdate = 64;

    /// <summary>Harmonics that are weaker than this are inaudible. The strength of the whole tone is 1.</summary>
    const double lowestAudibleStrength = 0.0002;

    // Each vector contains four neighboring harmonics, which are calculated together.
    readonly Vector256<double>[] strengths = new Vector256<double>[GetVectorCount(typicalHz)];
    readonly Vector256<double>[] strengthChanges = new Vector256<double>[GetVectorCount(typicalHz)];
    int audibleVectorCount;
    int sampleIndex;

    /// <param name="getStrength">
    /// Returns the strength of the harmonic with the given frequency. This changes only the timbre: the loudness of the
    /// whole tone is always the same. Called every 64 samples for each harmonic.
    /// </param>
    public double Next(double hz, Func<double, double> getStrength)
    {
        if (sampleIndex % samplesPerUpdate == 0) UpdateStrengths(hz, getStrength);
        sampleIndex++;
        phase += hz / Recording.SampleRate;
        if (phase >= 1) phase--;

        var (sin1, cos1) = SinCos(2 * PI * phase);
        var sin2 = 2 * sin1 * cos1;
        var sin3 = sin1 * (3 - 4 * sin1 * sin1);
        var sin4 = 2 * sin2 * (1 - 2 * sin1 * sin1);
        var cos4 = 1 - 2 * sin2 * sin2;

        // Each vector follows from the two before it: sin((n + 4)x) = 2 cos(4x) sin(nx) - sin((n - 4)x).
        var previous = Vector256.Create(-sin3, -sin2, -sin1, 0);
        var current = Vector256.Create(sin1, sin2, sin3, sin4);
        var sum = Vector256<double>.Zero;
        for (var i = 0; i < audibleVectorCount; i++)
        {
            strengths[i] += strengthChanges[i];
            sum += strengths[i] * current;
            (previous, current) = (current, 2 * cos4 * current - previous);
        }
        return Vector256.Sum(sum);
    }

    static int GetVectorCount(double hz) => (int)(highestFrequency / hz / Vector256<double>.Count) + 1;

    /// <summary>Lets the strengths move evenly to their new values, which they reach at the next update.</summary>
    void UpdateStrengths(double hz, Func<double, double> getStrength)
    {
        var targets = new double[strengths.Length * Vector256<double>.Count];
        var power = 1e-12;
        for (var i = 0; i < targets.Length; i++)
        {
            var harmonicHz = hz * (i + 1);
            targets[i] = harmonicHz < highestFrequency ? getStrength(harmonicHz) : 0;
            power += targets[i] * targets[i];
        }

        audibleVectorCount = 0;
        var lowestStrength = Vector256.Create(lowestAudibleStrength);
        for (var i = 0; i < strengths.Length; i++)
        {
            var target = Vector256.Create(targets, i * Vector256<double>.Count) / Sqrt(power);
            if (sampleIndex == 0) strengths[i] = target;
            strengthChanges[i] = (target - strengths[i]) / samplesPerUpdate;

            var isAudible = Vector256.GreaterThanAny(Vector256.Max(target, strengths[i]), lowestStrength);
            if (isAudible) audibleVectorCount = i + 1;
        }
    }
}
