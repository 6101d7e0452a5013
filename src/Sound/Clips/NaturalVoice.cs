namespace Sound.Clips;

/// <summary>
/// A voice that laughs, shouts, sighs or sings. The throat creates a tone and the lungs a noise. The mouth turns both
/// into a vowel.
/// </summary>
sealed class NaturalVoice
{
    readonly double size;
    readonly Noise noise;
    readonly HarmonicOscillator throat;
    readonly Func<double, double> getStrength;
    readonly Filter firstFilter = new(), secondFilter = new(), thirdFilter = new();
    Vowel vowel;
    double loudness;

    /// <param name="typicalHz">Approximate frequency of the voice.</param>
    /// <param name="size">Size of the head: 1 for an adult, and less for a child.</param>
    public NaturalVoice(Noise noise, double typicalHz, double size = 1)
    {
        this.noise = noise;
        this.size = size;
        throat = new(typicalHz, phase: noise.Between(0, 1));
        getStrength = GetStrength;
    }

    /// <param name="loudness">Loudness of the tone, from 0 to 1. A loud voice is also brighter.</param>
    /// <param name="breath">Loudness of the breath. The sound is an h if the tone is silent.</param>
    public double Next(double hz, Vowel vowel, double loudness, double breath)
    {
        this.vowel = vowel;
        this.loudness = loudness;
        return loudness * throat.Next(hz, getStrength) + breath * FilterBreath(noise.White());
    }

    /// <summary>Returns the strength of a harmonic when it leaves the mouth.</summary>
    double GetStrength(double harmonicHz)
    {
        // The fourth resonance is almost the same for all vowels.
        const double fourthFormant = 3600;
        var hz = harmonicHz * size;
        var throatStrength = 1 / (1 + Pow(harmonicHz / (250 + 500 * loudness), 1.6));
        return throatStrength
            * GetResonance(hz, vowel.FirstFormant, width: 110)
            * GetResonance(hz, vowel.SecondFormant, width: 130)
            * GetResonance(hz, vowel.ThirdFormant, width: 200)
            * GetResonance(hz, fourthFormant, width: 300);
    }

    /// <summary>Returns how much a resonance emphasizes a frequency. Lower frequencies aren't changed.</summary>
    static double GetResonance(double hz, double resonanceHz, double width)
    {
        var ratio = hz / resonanceHz;
        var damping = ratio * width / resonanceHz;
        return 1 / Sqrt(Pow(1 - ratio * ratio, 2) + damping * damping);
    }

    double FilterBreath(double breath) =>
        firstFilter.BandPass(breath, vowel.FirstFormant / size, 4)
        + 0.7 * secondFilter.BandPass(breath, vowel.SecondFormant / size, 5)
        + 0.5 * thirdFilter.BandPass(breath, vowel.ThirdFormant / size, 5);
}
