namespace Sound.Music;

/// <summary>How one note is to sound.</summary>
/// <param name="SlideFrom">The pitch that the player slides over from, or 0 for a fresh breath.</param>
/// <param name="Seed">Differs from note to note, so that no two are alike.</param>
public readonly record struct PlayedNote(double Hz, double Seconds, double Strength, double SlideFrom, char Stroke, int Seed)
{
    const double Slide = 0.035;

    public bool HasNewAttack => SlideFrom == 0;

    /// <summary>The pitch over time: slides in, then after a while the vibrato comes up.</summary>
    /// <param name="vibrato">Its width as a share of the pitch; 0.006 is a tenth of a tone.</param>
    public double GetPitch(double t, double vibrato = 0.005, double vibratoSpeed = 5.2, double vibratoDelay = 0.3, double scoop = 0.02)
    {
        var start = HasNewAttack ? 1 - scoop : Clamp(SlideFrom / Hz, 0.97, 1.03);
        var slide = t < Slide ? (start - 1) * (1 - t / Slide) * (1 - t / Slide) : 0;
        if (t <= vibratoDelay) return Hz * (1 + slide);
        var wide = vibrato * Min(1, (t - vibratoDelay) / 0.5);
        return Hz * (1 + slide + wide * Sin(2 * PI * (vibratoSpeed + Seed % 7 * 0.06) * (t - vibratoDelay)));
    }

    /// <summary>The loudness over time of everything that is blown, bowed or sung: a soft start, a slight swell, a soft end.</summary>
    public double GetLoudness(double t, double attack = 0.05, double release = 0.08)
    {
        attack = Min(HasNewAttack ? attack : 0.035, 0.01 + 0.3 * Seconds);
        var start = t < attack ? Smooth(t / attack) : 1;
        var end = t > Seconds ? Smooth(1 - (t - Seconds) / release) : 1;
        // Every note leans back towards its end; a long one blooms on the way.
        var done = Min(1, t / Seconds);
        var swell = 1 - 0.24 * done + (Seconds > 0.5 ? 0.2 * Sin(PI * done) : 0);
        var unsteady = 1 + 0.025 * Sin((19 + Seed % 7) * t + Seed);
        return Strength * start * end * swell * unsteady;
    }

    static double Smooth(double x) => x <= 0 ? 0 : x * x * (3 - 2 * x);
}
