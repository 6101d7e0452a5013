namespace Sound.Clips;

/// <summary>
/// A voice that laughs, shouts, sighs or sings. The vocal cords produce a tone, and the breath produces noise. The
/// resonances of the mouth (formants) turn both into a vowel.
/// </summary>
sealed class NaturalVoice
{
    readonly double size;
    readonly Noise noise;
    readonly HarmonicOscillator vocalCords;

    /// <summary>Stored, so that the delegate isn't created again for each sample.</summary>
    readonly Func<double, double> getAmplitude;

    readonly Filter firstFilter = new(), secondFilter = new(), thirdFilter = new();
    Vowel vowel;
    double loudness;

    /// <param name="typicalHz">Approximate frequency of the voice.</param>
    /// <param name="size">Size of the head: 1 for an adult, and less for a child.</param>
    public NaturalVoice(Noise noise, double typicalHz, double size = 1)
    {
        this.noise = noise;
        this.size = size;
        vocalCords = new(typicalHz, phase: noise.Between(0, 1));
        getAmplitude = GetAmplitude;
    }

    /// <param name="loudness">Loudness of the tone, from 0 to 1. A loud voice is also brighter.</param>
    /// <param name="breath">Loudness of the breath. If the tone is silent, this sounds like the letter h.</param>
    public double Next(double hz, Vowel vowel, double loudness, double breath)
    {
        this.vowel = vowel;
        this.loudness = loudness;
        return loudness * vocalCords.Next(hz, getAmplitude) + breath * FilterBreath(noise.White());
    }

    /// <summary>Returns the amplitude of a harmonic after it has passed through the mouth.</summary>
    double GetAmplitude(double harmonicHz)
    {
        // A louder voice has stronger high harmonics.
        var cutoff = 250 + 500 * loudness;
        var amplitude = 1 / (1 + Pow(harmonicHz / cutoff, 1.6));

        // The fourth formant is almost the same for all vowels.
        const double fourthFormant = 3600;
        var hz = harmonicHz * size;
        return amplitude
            * GetFormantGain(hz, vowel.FirstFormant, bandwidth: 110)
            * GetFormantGain(hz, vowel.SecondFormant, bandwidth: 130)
            * GetFormantGain(hz, vowel.ThirdFormant, bandwidth: 200)
            * GetFormantGain(hz, fourthFormant, bandwidth: 300);
    }

    /// <summary>
    /// Returns the factor by which a formant changes the amplitude of a frequency. Frequencies far below the formant
    /// aren't changed.
    /// </summary>
    static double GetFormantGain(double hz, double formantHz, double bandwidth)
    {
        var ratio = hz / formantHz;
        var damping = ratio * bandwidth / formantHz;
        return 1 / Sqrt(Pow(1 - ratio * ratio, 2) + damping * damping);
    }

    double FilterBreath(double breath) =>
        firstFilter.BandPass(breath, vowel.FirstFormant / size, resonance: 4)
        + 0.7 * secondFilter.BandPass(breath, vowel.SecondFormant / size, resonance: 5)
        + 0.5 * thirdFilter.BandPass(breath, vowel.ThirdFormant / size, resonance: 5);
}
