namespace Sound.Music;

/// <summary>Plays all instruments of a song and mixes them in a common room.</summary>
public static class Mixer
{
    /// <summary>
    /// Average loudness of a track in decibels. With the default volume settings, the music is 8 decibels quieter than
    /// a hit with a sword.
    /// </summary>
    const double averageLoudness = -23;

    /// <summary>Hits and voices are most audible at this frequency, so it is reduced in the music.</summary>
    const double effectsFrequency = 3000;

    /// <summary>The noise of breath, bows and strings is audible at this frequency.</summary>
    const double airFrequency = 9000;

    /// <summary>How long the last chord can fade out if a song doesn't loop.</summary>
    const double fadeSeconds = 1.3;

    /// <summary>Time for the last notes to die away before the recording is cut.</summary>
    const double tailSeconds = 4;

    public static Recording Record(Song song)
    {
        var (cues, seconds) = Performer.Perform(song);
        var directSound = Recording.CreateSilence(seconds + tailSeconds);
        var reverbInput = Recording.CreateSilence(seconds + tailSeconds);
        foreach (var instrumentCues in cues.GroupBy(cue => cue.Instrument))
        {
            var instrument = instrumentCues.Key;
            var recording = Recording.CreateSilence(seconds + tailSeconds, stereo: false);
            foreach (var cue in instrumentCues) recording.MixIn(instrument.Play(cue.Note), cue.Start);
            recording = instrument.ShapeTone(recording);
            directSound.MixIn(recording, 0, instrument.Level * (1 - 0.35 * instrument.Distance), instrument.Pan);
            reverbInput.MixIn(recording, 0, instrument.Level * instrument.Distance);
        }

        var mix = directSound.MixIn(CreateReverb(reverbInput, song.ReverbSeconds))
            .HighPass(45).Equalize(effectsFrequency, 0.8, 0.8).Equalize(airFrequency, 2.3, 0.5);
        mix = song.Loops ? mix.WrapTail(seconds) : mix.Cut(0, seconds + fadeSeconds).Fade(end: fadeSeconds);

        var missingDecibels = averageLoudness + song.ExtraDecibels - Loudness.MeasureAverage(mix);
        return mix.Gain(Pow(10, missingDecibels / 20)).Limit(0.7);
    }

    /// <summary>
    /// Returns only the reverb, without the direct sound: first the reflections of the near walls, then those of the
    /// whole hall.
    /// </summary>
    static Recording CreateReverb(Recording input, double seconds) =>
        input.AddReverb(0.45, mix: 0.27, size: 0.8, brightness: 5500, preDelay: 0.004)
            .MixIn(input.AddReverb(seconds, mix: 0.4, size: 2.2, brightness: 4500, preDelay: 0.006))
            .MixIn(input, gain: -2);
}
