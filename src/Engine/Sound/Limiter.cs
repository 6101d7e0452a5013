namespace Engine;

/// <summary>
/// Makes a stereo mix louder, and turns it down just before a peak that would clip. The sound comes out two
/// milliseconds later.
/// </summary>
public sealed class Limiter(float gainDecibels)
{
    /// <summary>A decibel below full scale: the system may resample what it gets, and overshoots then.</summary>
    public const float Ceiling = 0.89f;

    const int Ahead = 96;

    // Back to the full level in about a tenth of a second.
    const float Recovery = 1 / 4800f;

    readonly float gain = MathF.Pow(10, gainDecibels / 20);
    readonly (float Left, float Right, float Cut)[] waiting = new (float, float, float)[Ahead];
    double cuts;
    float cut;
    int at, hold;

    /// <summary>Left and right by turns, changed in place.</summary>
    public void Process(Span<float> samples)
    {
        for (int i = 0; i < samples.Length; i += 2)
        {
            float left = samples[i] * gain, right = samples[i + 1] * gain, peak = MathF.Max(MathF.Abs(left), MathF.Abs(right));
            if (peak > Ceiling) (cut, hold) = (MathF.Max(cut, 1 - Ceiling / peak), Ahead);
            else if (hold > 0) hold--;
            else cut = cut < 1e-4f ? 0 : cut * (1 - Recovery);

            // A cut lasts as long as its peak waits, so their average has grown to all of it when the peak comes out.
            cuts += (double)cut - waiting[at].Cut;
            waiting[at] = (left, right, cut);
            at = (at + 1) % Ahead;
            float level = 1 - (float)(cuts / Ahead);
            (samples[i], samples[i + 1]) = (waiting[at].Left * level, waiting[at].Right * level);
        }
    }
}
