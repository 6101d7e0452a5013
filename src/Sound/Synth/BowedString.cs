namespace Sound.Synth;

/// <summary>
/// The vibration of a bowed string. The string sticks to the bow until it slips back, again and again, so the waveform
/// is a sawtooth with rounded corners. Needs much less processing time than an <see cref="Oscillator"/>.
/// </summary>
/// <param name="phase">Initial position in the cycle, from 0 to 1.</param>
public sealed class BowedString(double phase = 0)
{
    /// <summary>
    /// Returns how long the string takes to slip back. Higher pressure shortens this time, which makes the tone
    /// brighter.
    /// </summary>
    /// <param name="pressure">Pressure of the bow on the string. 1 is a loud note.</param>
    public static double GetSlipSeconds(double pressure) => 0.00012 / Sqrt(Max(0.2, pressure));

    public double Next(double hz, double slipSeconds)
    {
        phase += hz / Recording.SampleRate;
        if (phase >= 1) phase -= 1;

        // The slip is in the middle of the cycle. Before and after it, the waveform is a straight line.
        var phaseFromSlip = phase - 0.5;
        var halfSlipWidth = 0.5 * hz * slipSeconds;
        if (phaseFromSlip >= halfSlipWidth) return 2 * phaseFromSlip - 1;
        if (phaseFromSlip <= -halfSlipWidth) return 2 * phaseFromSlip + 1;

        // During the slip, a smooth curve connects the two lines.
        var slipPosition = phaseFromSlip / halfSlipWidth;
        return 2 * phaseFromSlip - slipPosition * (2 - Abs(slipPosition));
    }
}
