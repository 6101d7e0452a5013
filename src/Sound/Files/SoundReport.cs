namespace Sound.Files;

/// <summary>Describes a sound in figures, for judging it without ears.</summary>
public static class SoundReport
{
    static readonly (string Name, double Low, double High)[] bands =
        [("rumble", 20, 120), ("body", 120, 400), ("middle", 400, 1500), ("edge", 1500, 5000), ("air", 5000, 20000)];

    public static void Print(string name, Recording sound)
    {
        var energies = bands.Select(band => Energy(sound, band.Low, band.High)).ToArray();
        var shares = bands.Zip(energies, (band, energy) => $"{band.Name} {100 * energy / energies.Sum():0}%");
        Console.WriteLine($"""
            {name}
                {sound.Seconds:0.00} s, peak {20 * Log10(sound.Peak):0.0} dB, loudest {Loudness.MeasureLoudest(sound):0.0} dB, average {Loudness.MeasureAverage(sound):0.0} dB
                {string.Join(", ", shares)}
            """);
    }

    // Each filter twice, for steeper sides.
    static double Energy(Recording sound, double low, double high) =>
        sound.HighPass(low).HighPass(low).LowPass(high).LowPass(high).Channels.Sum(c => c.Sum(x => (double)x * x));
}
