using Sound.Clips;
using Sound.Files;
using Sound.Music;

string outputFolder = AssetBuild.EnterProjectFolder("Sound", "sound");

// The path of each sound file without its extension, a function that creates its contents, and the code that does so.
(string Path, Func<Recording> Play, string Code)[] tracks =
[
    .. SoundEffects.Tracks.Select(track => (track.Path, track.Play, nameof(SoundEffects))),
    .. Soundtrack.Songs.Select(song =>
        ($"Sounds/music/{song.Name}", (Func<Recording>)song.Record, $"{nameof(SongFile)} {song.Code}")),
];

// "look NAME" saves the matching sounds as WAV files and prints a report about each.
if (args is ["look", var searchedName])
{
    Directory.CreateDirectory(Path.Combine(outputFolder, "look"));
    var matches = tracks.Where(track => track.Path.Contains(searchedName, StringComparison.OrdinalIgnoreCase));
    foreach (var (path, play, _) in matches)
    {
        var sound = play();
        Wav.Write(Path.Combine(outputFolder, "look", Path.GetFileName(path) + ".wav"), sound);
        SoundReport.Print(path, sound);
    }
    return;
}

string GetFile(string path, string extension) => Path.Combine(outputFolder, $"{path}.{extension}");
bool HasText(string file, string text) => File.Exists(file) && File.ReadAllText(file) == text;

string codeFile = GetFile("code", "txt");
string codeHash = SourceCode.HashAllFiles();
if (HasText(codeFile, codeHash) && tracks.All(track => File.Exists(GetFile(track.Path, "qoa")))) return;

// This file is written again at the end, so that an interrupted run continues next time, even with older code.
Directory.CreateDirectory(outputFolder);
File.Delete(codeFile);

// Creates the sounds that are missing or whose code has changed. Next to each sound, a text file has the hash of its
// code.
var hashes = tracks.Select(track => track.Code).Distinct()
    .ToDictionary(code => code, code => SourceCode.HashUsedFiles($"{code} {nameof(Qoa)}"));
bool IsUpToDate((string Path, Func<Recording>, string Code) track) =>
    File.Exists(GetFile(track.Path, "qoa")) && HasText(GetFile(track.Path, "txt"), hashes[track.Code]);
var tracksToCreate = tracks.Where(track => !IsUpToDate(track))
    .Reverse()
    .ToList();

// The tracks are handed out one by one, starting with the music, which takes longest. So all processors finish at about
// the same time.
int doneCount = 0;
AssetBuild.RunInParallel(tracksToCreate, track =>
{
    var sound = track.Play();
    // A sound without a peak is empty, or a filter has become unstable and returned values that aren't numbers.
    bool isAudible = sound.Peak > 0;
    if (!isAudible) throw new InvalidOperationException($"The sound {track.Path} is silent.");

    // The hash is written last, so that an interrupted run creates this sound again.
    string hashFile = GetFile(track.Path, "txt");
    Directory.CreateDirectory(Path.GetDirectoryName(hashFile)!);
    File.Delete(hashFile);
    Qoa.Write(GetFile(track.Path, "qoa"), sound);
    File.WriteAllText(hashFile, hashes[track.Code]);
    AssetBuild.ShowProgress("Creating sounds:", Interlocked.Increment(ref doneCount), tracksToCreate.Count);
});

File.WriteAllText(codeFile, codeHash);
