namespace Sound.Music;

/// <summary>Everything that an instrument needs to know to play a note.</summary>
/// <param name="SlideFrom">
/// Frequency of the previous note if the player slides from there, or 0 for a separate note.
/// </param>
/// <param name="Stroke">The way to play a drum, such as 'r' for a roll.</param>
/// <param name="Seed">Differs for each note, so that no two notes are exactly the same.</param>
public readonly record struct PlayedNote(
    double Hz, double Seconds, double Strength, double SlideFrom, char Stroke, int Seed)
{
    const double slideSeconds = 0.035;

    public bool HasNewAttack => SlideFrom == 0;

    /// <summary>
    /// Returns the frequency at the time <paramref name="t"/>. The note first slides to its pitch, and later gets a
    /// vibrato.
    /// </summary>
    /// <param name="vibrato">Width of the vibrato, as a fraction of the frequency. 0.006 is a tenth of a tone.</param>
    /// <param name="scoop">How far below its pitch a separate note starts, as a fraction of the frequency.</param>
    public double GetFrequency(double t, double vibrato = 0.005, double vibratoSpeed = 5.2, double vibratoDelay = 0.3,
        double scoop = 0.02)
    {
        var start = HasNewAttack ? 1 - scoop : Clamp(SlideFrom / Hz, 0.97, 1.03);
        var slide = t < slideSeconds ? (start - 1) * (1 - t / slideSeconds) * (1 - t / slideSeconds) : 0;
        if (t <= vibratoDelay) return Hz * (1 + slide);

        var vibratoWidth = vibrato * Min(1, (t - vibratoDelay) / 0.5);
        var vibratoPhase = 2 * PI * (vibratoSpeed + Seed % 7 * 0.06) * (t - vibratoDelay);
        return Hz * (1 + slide + vibratoWidth * Sin(vibratoPhase));
    }

    /// <summary>
    /// Returns the loudness at the time <paramref name="t"/> for wind instruments, bowed strings and voices. The note
    /// has a soft start and end, and swells slightly in between.
    /// </summary>
    public double GetLoudness(double t, double attack = 0.05, double release = 0.08)
    {
        var longestAttack = 0.01 + 0.3 * Seconds;
        var attackSeconds = Min(HasNewAttack ? attack : 0.035, longestAttack);
        var fadeIn = t < attackSeconds ? SmoothStep(t / attackSeconds) : 1;
        var fadeOut = t > Seconds ? SmoothStep(1 - (t - Seconds) / release) : 1;

        // Every note becomes quieter toward its end. Long notes also swell in the middle.
        var progress = Min(1, t / Seconds);
        var swell = 1 - 0.24 * progress + (Seconds > 0.5 ? 0.2 * Sin(PI * progress) : 0);
        var tremolo = 1 + 0.025 * Sin((19 + Seed % 7) * t + Seed);
        return Strength * fadeIn * fadeOut * swell * tremolo;
    }

    static double SmoothStep(double x) => x <= 0 ? 0 : x * x * (3 - 2 * x);
}
