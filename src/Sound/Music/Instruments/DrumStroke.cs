namespace Sound.Music.Instruments;

/// <summary>
/// The sound of a drum or a wood block that is hit in a certain place. It consists of a few distinct tones, and of
/// noise that replaces the countless other partials.
/// </summary>
/// <param name="Tones">
/// Frequency, volume and decay time of each tone. A negative volume inverts a tone, so that the tones don't all peak at
/// the same moment.
/// </param>
/// <param name="Noise">Center frequency, volume and decay time of each band of noise.</param>
sealed record DrumStroke(
    (double Hz, double Level, double Seconds)[] Tones, (double Hz, double Level, double Seconds)[] Noise)
{
    /// <summary>
    /// If a stroke is twice as strong, each octave becomes louder than the one below it by this factor.
    /// </summary>
    const double brightnessFactor = 1.12;

    /// <param name="pitch">Factor for the frequencies of the tones. The noise stays the same.</param>
    public Recording Play(PlayedNote note, double pitch = 1)
    {
        var noise = new Noise(note.Seed);
        var lowestHz = Tones[0].Hz;

        // Each stroke hits a slightly different place, which changes the volumes of the tones.
        var partials = Tones.Select(tone =>
        {
            var level = tone.Level * GetBrightness(tone.Hz) * noise.Between(0.5, 1.5);
            return (tone.Hz / lowestHz, level, tone.Seconds);
        });
        var material = new Material([.. partials]);
        var bands = Noise.Select(band => (band.Hz, band.Level * GetBrightness(band.Hz), band.Seconds));

        return Struck.Play(material, lowestHz * pitch, ring: 1, hardness: 1)
            .MixIn(noise.PlayBands([.. bands]))
            .Gain(note.Strength);

        // A stronger stroke has louder high frequencies.
        double GetBrightness(double hz) => Pow(brightnessFactor, Log2(note.Strength) * Log2(hz / lowestHz));
    }
}
