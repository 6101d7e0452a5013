namespace Sound.Music.Instruments;

/// <summary>
/// The sound of a drum or a wood block that is hit at one place. It consists of a few clear tones, and of noise instead
/// of all tones that are too close together to be told apart.
/// </summary>
/// <param name="Tones">
/// Frequency and volume of each tone, and seconds until it has died away. A negative volume inverts a tone, so that the
/// tones don't all peak at the same moment.
/// </param>
/// <param name="Noise">Center and volume of each band of noise, and seconds until it has died away.</param>
sealed record DrumStroke(
    (double Hz, double Level, double Seconds)[] Tones, (double Hz, double Level, double Seconds)[] Noise)
{
    /// <summary>If a stroke is twice as strong, each octave gains this factor compared to the octave below it.</summary>
    const double brightnessFactor = 1.12;

    /// <param name="pitch">Factor for the frequencies of the tones. The noise stays the same.</param>
    public Recording Play(PlayedNote note, double pitch = 1)
    {
        var noise = new Noise(note.Seed);
        var lowestHz = Tones[0].Hz;

        // Each stroke hits a slightly different place, which changes the volume of the tones.
        var material = new Material([.. Tones.Select(tone =>
            (tone.Hz / lowestHz, tone.Level * GetBrightness(tone.Hz) * noise.Between(0.5, 1.5), tone.Seconds))]);
        var bands = Noise.Select(band => (band.Hz, band.Level * GetBrightness(band.Hz), band.Seconds));

        return Struck.Play(material, lowestHz * pitch, ring: 1, hardness: 1)
            .MixIn(noise.PlayBands([.. bands]))
            .Gain(note.Strength);

        // A stronger stroke has louder high frequencies.
        double GetBrightness(double hz) => Pow(brightnessFactor, Log2(note.Strength) * Log2(hz / lowestHz));
    }
}
