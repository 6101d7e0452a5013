using System.Runtime.Intrinsics;

namespace Sound.Synth;

/// <summary>
/// Plays a tone whose timbre can change while it sounds, like that of a voice or a wind instrument. Adds up the tone's
/// harmonics, which are sine waves at multiples of its frequency (additive synthesis).
/// </summary>
/// <param name="typicalHz">Approximate frequency of the tone. Determines how many harmonics are calculated.</param>
public sealed class HarmonicOscillator(double typicalHz, double phase = 0)
{
    const double highestFrequency = 11000;
    const int samplesPerUpdate = 64;

    /// <summary>Harmonics that are weaker than this are inaudible. The whole tone has an amplitude of 1.</summary>
    const double lowestAudibleAmplitude = 0.0002;

    // Each vector contains four neighboring harmonics, which are calculated together.
    readonly Vector256<double>[] amplitudes = new Vector256<double>[GetVectorCount(typicalHz)];
    readonly Vector256<double>[] changesPerSample = new Vector256<double>[GetVectorCount(typicalHz)];
    int audibleVectorCount;
    int sampleIndex;

    /// <param name="getAmplitude">
    /// Returns the amplitude of the harmonic with the given frequency. Only the ratios between the harmonics matter,
    /// since the loudness of the whole tone is always the same. Called every 64 samples for each harmonic.
    /// </param>
    public double Next(double hz, Func<double, double> getAmplitude)
    {
        if (sampleIndex % samplesPerUpdate == 0) UpdateAmplitudes(hz, getAmplitude);
        sampleIndex++;
        phase += hz / Recording.SampleRate;
        if (phase >= 1) phase--;

        // The sines of the first four harmonics follow from the first one.
        var (sin1, cos1) = SinCos(2 * PI * phase);
        var sin2 = 2 * sin1 * cos1;
        var sin3 = sin1 * (3 - 4 * sin1 * sin1);
        var sin4 = 2 * sin2 * (1 - 2 * sin1 * sin1);
        var cos4 = 1 - 2 * sin2 * sin2;

        // Each vector follows from the two before it: sin((n + 4)x) = 2 cos(4x) sin(nx) - sin((n - 4)x).
        var previousSines = Vector256.Create(-sin3, -sin2, -sin1, 0);
        var sines = Vector256.Create(sin1, sin2, sin3, sin4);
        var sum = Vector256<double>.Zero;
        for (var i = 0; i < audibleVectorCount; i++)
        {
            amplitudes[i] += changesPerSample[i];
            sum += amplitudes[i] * sines;
            (previousSines, sines) = (sines, 2 * cos4 * sines - previousSines);
        }
        return Vector256.Sum(sum);
    }

    static int GetVectorCount(double hz) => (int)(highestFrequency / hz / Vector256<double>.Count) + 1;

    /// <summary>
    /// Calculates new amplitudes. The harmonics reach them gradually until the next update, since sudden changes would
    /// be audible as clicks.
    /// </summary>
    void UpdateAmplitudes(double hz, Func<double, double> getAmplitude)
    {
        var targets = new double[amplitudes.Length * Vector256<double>.Count];
        var power = 1e-12;
        for (var i = 0; i < targets.Length; i++)
        {
            var harmonicHz = hz * (i + 1);
            targets[i] = harmonicHz < highestFrequency ? getAmplitude(harmonicHz) : 0;
            power += targets[i] * targets[i];
        }

        audibleVectorCount = 0;
        var audibleAmplitude = Vector256.Create(lowestAudibleAmplitude);
        for (var i = 0; i < amplitudes.Length; i++)
        {
            var target = Vector256.Create(targets, i * Vector256<double>.Count) / Sqrt(power);
            if (sampleIndex == 0) amplitudes[i] = target;
            changesPerSample[i] = (target - amplitudes[i]) / samplesPerUpdate;

            var isAudible = Vector256.GreaterThanAny(Vector256.Max(target, amplitudes[i]), audibleAmplitude);
            if (isAudible) audibleVectorCount = i + 1;
        }
    }
}
