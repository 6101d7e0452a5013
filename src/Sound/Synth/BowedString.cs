namespace Sound.Synth;

/// <summary>
/// The vibration of a bowed string. The bow pulls the string along at a constant speed until it slips back, which gives
/// the shape of a saw blade. Much faster than an <see cref="Oscillator"/> with <see cref="Wave.Saw"/>.
/// </summary>
public sealed class BowedString(double phase = 0)
{
    /// <param name="slipSeconds">
    /// Half the duration of the slip. It is shorter if the bow presses harder, which makes the tone brighter. About
    /// 0.00005 for a violin, and at least 0.00003, since the tone is distorted otherwise.
    /// </param>
    public double Next(double hz, double slipSeconds)
    {
        phase += hz * (1.0 / Recording.SampleRate);
        if (phase >= 1) phase -= 1;

        // The slip is in the middle of the cycle. The curve is rounded there, so that it has no jump.
        var slipLength = hz * slipSeconds;
        var cyclesSinceSlip = phase - 0.5;
        if (cyclesSinceSlip >= slipLength) return 2 * cyclesSinceSlip - 1;
        if (cyclesSinceSlip <= -slipLength) return 2 * cyclesSinceSlip + 1;

        var progress = cyclesSinceSlip / slipLength;
        return 2 * cyclesSinceSlip - progress * (2 - Abs(progress));
    }
}
