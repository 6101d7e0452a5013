/*
 * Splits a sound into frequency bands by filtering, and prints each band's share of their summed
 * energy below the sound's length, peak and loudness.
 */
namespace Sound.Files;

/// <summary>Prints measurements of a sound, so that developers can judge it without listening.</summary>
public static class SoundReport
{
    static readonly (string Name, double MinHz, double MaxHz)[] bands =
        [("rumble", 20, 120), ("body", 120, 400), ("middle", 400, 1500), ("edge", 1500, 5000), ("air", 5000, 20000)];

    public static void Print(string name, Recording sound)
    {
        // The array stores the energies, since the sum below is computed again for each band and
        // would otherwise repeat all the filtering.
        var energies = bands.Select(band => GetEnergy(sound, band.MinHz, band.MaxHz)).ToArray();
        var percentages = bands.Zip(energies, (band, energy) => $"{band.Name} {100 * energy / energies.Sum():0}%");
        // A peak of 1 gives 0 dB, and 0.5 gives about -6 dB.
        var peak = 20 * Log10(sound.Peak);
        var loudest = Loudness.MeasureLoudest(sound);
        var average = Loudness.MeasureAverage(sound);
        Console.WriteLine($"""
            {name}
                {sound.Seconds:0.00} s, peak {peak:0.0} dB, loudest {loudest:0.0} dB, average {average:0.0} dB
                {string.Join(", ", percentages)}
            """);
    }

    static double GetEnergy(Recording sound, double minHz, double maxHz)
    {
        // Each filter is applied twice, to separate the bands more clearly.
        var band = sound.HighPass(minHz).HighPass(minHz).LowPass(maxHz).LowPass(maxHz);
        // This sum grows with length and channel count, so only ratios between bands are
        // meaningful.
        return band.Channels.Sum(samples => samples.Sum(x => (double)x * x));
    }
}
