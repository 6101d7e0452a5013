using Sound.Music.Songs;

namespace Sound.Music;

/// <summary>All songs in the game.</summary>
public static class Soundtrack
{
    public static readonly (string FileName, Func<Song> CreateSong)[] Songs =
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

    /// <summary>The path of each sound file, without its extension, and a function that creates its contents.</summary>
    public static IEnumerable<(string Path, Func<Recording> Play)> Tracks => Songs.Select(song =>
        ($"Sounds/music/{song.FileName}", (Func<Recording>)(() => Record(song.FileName, song.CreateSong()))));

    /// <summary>Records a song and prints the mistakes that <see cref="SongChecker"/> finds.</summary>
    static Recording Record(string name, Song song)
    {
        try
        {
            var recording = Mixer.Record(song);
            foreach (var message in SongChecker.CheckScore(song).Concat(SongChecker.CheckRecording(song, recording)))
                Console.WriteLine($"{name}: {message}");
            return recording;
        }
        catch (Exception exception)
        {
            throw new FormatException($"{name}: {exception.Message}", exception);
        }
    }
}
