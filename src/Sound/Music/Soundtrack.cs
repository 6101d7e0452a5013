using Sound.Music.Songs;

namespace Sound.Music;

/// <summary>Every track of the game and the file it becomes.</summary>
public static class Soundtrack
{
    public static readonly (string Name, Func<Song> Song)[] Scores =
    [
        ("Intro", () => Title.Song),
        ("music_menu", () => MenuWaltz.Song),
        ("Victory", () => Triumph.Song),
        ("Death", () => Farewell.Song),
        ("music_adv1", () => GoblinHills.Song),
        ("music_adv2", () => DrippingCaves.Song),
        ("music_adv3", () => MastersRoad.Song),
        ("music_boss", () => BigTrouble.Song),
        ("music_darkcastle", () => DarkCastle.Song),
        ("music_lichbattle", () => LastFight.Song),
        ("music_worldmap", () => WideWorld.Song),
        ("music_minigame", () => FairGround.Song),
    ];

    /// <summary>File path without ending, and the performance that fills it.</summary>
    public static IEnumerable<(string Path, Func<Recording> Play)> Tracks =>
        Scores.Select(track => ($"Sounds/music/{track.Name}", (Func<Recording>)(() => Perform(track.Name, track.Song()))));

    static Recording Perform(string name, Song song)
    {
        var played = Mixer.Record(song);
        foreach (var fault in SongChecker.CheckScore(song).Concat(SongChecker.CheckRecording(song, played))) Console.WriteLine($"{name}: {fault}");
        return played;
    }
}
