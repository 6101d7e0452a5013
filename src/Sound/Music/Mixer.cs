namespace Sound.Music;

/// <summary>Seats the players in one room and records them.</summary>
public static class Mixer
{
    /// <summary>Decibels, averaged over a track: with the volumes a new player has, 8 below a sword that hits.</summary>
    const double Level = -23;

    /// <summary>The ear finds blows and voices at this pitch; the music makes room for them.</summary>
    const double EffectsLive = 3000;

    /// <summary>Breath, bows and strings against wood are heard up here.</summary>
    const double Air = 9000;

    /// <summary>Seconds that the last chord may ring when a piece ends.</summary>
    const double Farewell = 1.3;

    public static Recording Record(Song song)
    {
        var (cues, seconds) = Performer.Perform(song);
        var stage = Recording.CreateSilence(seconds + 4);
        var hall = Recording.CreateSilence(seconds + 4);
        foreach (var player in cues.GroupBy(cue => cue.Instrument))
        {
            var by = player.Key;
            var played = Recording.CreateSilence(seconds + 4, stereo: false);
            foreach (var cue in player) played.MixIn(by.Play(cue.Note), cue.Start);
            played = by.Finish(played);
            stage.MixIn(played, 0, by.Level * (1 - 0.35 * by.Distance), by.Pan);
            hall.MixIn(played, 0, by.Level * by.Distance);
        }

        var mix = stage.MixIn(Answer(hall, song.ReverbSeconds)).HighPass(45).Equalize(EffectsLive, 0.8, 0.8).Equalize(Air, 2.3, 0.5);
        mix = song.Loops ? mix.WrapTail(seconds) : mix.Cut(0, seconds + Farewell).Fade(end: Farewell);
        return mix.Gain(Pow(10, (Level + song.ExtraDecibels - Loudness.MeasureAverage(mix)) / 20)).Limit(0.7);
    }

    /// <summary>The room alone, without those who play in it: first the near walls, then the hall behind them.</summary>
    static Recording Answer(Recording players, double seconds) =>
        players.AddReverb(0.45, mix: 0.27, size: 0.8, brightness: 5500, preDelay: 0.004)
            .MixIn(players.AddReverb(seconds, mix: 0.4, size: 2.2, brightness: 4500, preDelay: 0.006))
            .MixIn(players, gain: -2);
}
