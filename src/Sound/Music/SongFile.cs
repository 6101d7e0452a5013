using System.Runtime.CompilerServices;

namespace Sound.Music;

/// <summary>A sound file with a song.</summary>
/// <param name="Code">The text of the second argument, which the compiler inserts.</param>
public sealed record SongFile(
    string Name, Func<Song> CreateSong, [CallerArgumentExpression(nameof(CreateSong))] string Code = "")
{
    /// <summary>Records the song and prints the mistakes that <see cref="SongChecker"/> finds.</summary>
    public Recording Record()
    {
        try
        {
            var song = CreateSong();
            var recording = Mixer.Record(song);
            foreach (var message in SongChecker.CheckScore(song).Concat(SongChecker.CheckRecording(song, recording)))
                Console.WriteLine($"{Name}: {message}");
            return recording;
        }
        catch (Exception exception)
        {
            throw new FormatException($"{Name}: {exception.Message}", exception);
        }
    }
}
