namespace Sound.Music.Instruments;

/// <summary>
/// A plucked string that is made of its overtones. As in a real string, each of them dies away at its own speed: high
/// ones within a moment, and low ones within seconds.
/// </summary>
/// <param name="pluckPosition">
/// Where the string is plucked, as a fraction of its length. It sounds thin near the end and soft near the middle.
/// </param>
/// <param name="overtoneSlope">
/// How quickly the overtones become weaker: 1 for metal strings, 2 for thick gut strings.
/// </param>
/// <param name="ringSeconds">Time until a very low tone has died away.</param>
/// <param name="dampingHz">Frequency at which a tone dies away twice as fast.</param>
/// <param name="highestHz">Frequency above which there are almost no overtones.</param>
/// <param name="fingerNoise">Volume of the noise when the finger leaves the string.</param>
public sealed class RingingString(double pluckPosition, double overtoneSlope, double ringSeconds, double dampingHz,
    double highestHz, double fingerNoise)
{
    const int maxOvertones = 40;

    /// <summary>Plays a note. The string is stopped after the given time.</summary>
    public Recording Play(double hz, double seconds, int seed)
    {
        var overtoneCount = (int)Clamp(1.6 * highestHz / hz, 1, maxOvertones);
        var overtones = Enumerable.Range(1, overtoneCount).Select(number =>
        {
            var overtoneHz = number * hz;
            var level = Sin(PI * number * pluckPosition) / Pow(number, overtoneSlope);
            return ((double)number, level / (1 + Pow(overtoneHz / highestHz, 4)), 1 / (1 + overtoneHz / dampingHz));
        });
        var finger = new Noise(seed).PlayBands((1000, 0.04, 0.05), (2100, 0.03, 0.05), (4400, 0.025, 0.04));
        return Struck.Play(new([.. overtones]), hz, ringSeconds, hardness: 1, maxSeconds: seconds)
            .MixIn(finger, gain: fingerNoise);
    }
}
