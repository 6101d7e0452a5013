namespace Sound.Synth;

/// <summary>
/// The vibration of a bowed string. The bow pulls the string along until it slips back, again and again, so the wave is
/// a sawtooth with rounded corners. Much faster than an <see cref="Oscillator"/>.
/// </summary>
/// <param name="phase">Position in the first cycle, from 0 to 1.</param>
public sealed class BowedString(double phase = 0)
{
    /// <summary>
    /// Returns how long the string takes to slip back. The harder the bow presses, the shorter is this time and the
    /// brighter is the tone.
    /// </summary>
    /// <param name="pressure">1 for a loud note.</param>
    public static double GetSlipSeconds(double pressure) => 0.00012 / Sqrt(Max(0.2, pressure));

    public double Next(double hz, double slipSeconds)
    {
        phase += hz / Recording.SampleRate;
        if (phase >= 1) phase -= 1;

        // The slip is in the middle of the cycle.
        var cyclesSinceSlip = phase - 0.5;
        var halfSlip = 0.5 * hz * slipSeconds;
        if (cyclesSinceSlip >= halfSlip) return 2 * cyclesSinceSlip - 1;
        if (cyclesSinceSlip <= -halfSlip) return 2 * cyclesSinceSlip + 1;

        var progress = cyclesSinceSlip / halfSlip;
        return 2 * cyclesSinceSlip - progress * (2 - Abs(progress));
    }
}
