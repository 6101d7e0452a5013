using Sound.Clips;
using Sound.Files;
using Sound.Music;

string outputFolder = AssetBuild.EnterProjectFolder("Sound", "sound");

// The path of each sound file without its extension, and a function that creates its contents.
(string Path, Func<Recording> Play)[] tracks = [.. SoundEffects.Tracks, .. Soundtrack.Tracks];

// "look NAME" saves the matching sounds as WAV files and prints a report about each.
if (args is ["look", var searchedName])
{
    Directory.CreateDirectory(Path.Combine(outputFolder, "look"));
    var matches = tracks.Where(track => track.Path.Contains(searchedName, StringComparison.OrdinalIgnoreCase));
    if (!matches.Any()) Console.Error.WriteLine($"No sound has a name that contains \"{searchedName}\".");
    foreach (var (path, play) in matches)
    {
        var sound = play();
        Wav.Write(Path.Combine(outputFolder, "look", Path.GetFileName(path) + ".wav"), sound);
        SoundReport.Print(path, sound);
    }
    return;
}

AssetBuild.UpdateIfNeeded(outputFolder, () => tracks.All(track => File.Exists(GetSoundFile(track.Path))), UpdateSounds);

// On Windows, GetFullPath also replaces the slashes in the path. Otherwise, DeleteOldFiles wouldn't recognize the file.
string GetSoundFile(string path) => Path.GetFullPath(path + ".qoa", outputFolder);

// Creates the sounds that are missing or whose code has changed. Next to each sound, a text file has the hash of its
// code.
void UpdateSounds()
{
    // The tracks are handed out one by one, starting with the music, which takes longest. So all processors finish at
    // about the same time.
    var changedTracks = tracks.Reverse()
        .Select(track => (track.Path, track.Play, CodeHash: CompiledCode.Hash(track.Play, Qoa.Write)))
        .Where(track => !IsUpToDate(track.Path, track.CodeHash))
        .ToList();
    int doneCount = 0;
    AssetBuild.RunInParallel(changedTracks, track =>
    {
        CreateSound(track.Path, track.Play, track.CodeHash);
        AssetBuild.ShowProgress("Creating sounds:", Interlocked.Increment(ref doneCount), changedTracks.Count);
    });

    DeleteOldFiles();
}

// Deletes the files of sounds that no longer exist.
void DeleteOldFiles()
{
    var currentSounds = tracks.Select(track => GetSoundFile(track.Path)).ToHashSet();
    foreach (string extension in new[] { "qoa", "txt" })
    {
        foreach (string file in Directory.GetFiles(outputFolder, "*." + extension, SearchOption.AllDirectories))
        {
            if (!currentSounds.Contains(Path.ChangeExtension(file, "qoa"))) File.Delete(file);
        }
    }
}

bool IsUpToDate(string path, string codeHash)
{
    string soundFile = GetSoundFile(path);
    string hashFile = Path.ChangeExtension(soundFile, "txt");
    return File.Exists(soundFile) && File.Exists(hashFile) && File.ReadAllText(hashFile) == codeHash;
}

void CreateSound(string path, Func<Recording> play, string codeHash)
{
    var sound = play();
    // A sound without a peak is empty, or a filter has become unstable and returned values that aren't numbers.
    bool isAudible = sound.Peak > 0;
    if (!isAudible) throw new InvalidOperationException($"The sound {path} is silent.");

    // The hash is written last, so that an interrupted run creates this sound again.
    string soundFile = GetSoundFile(path);
    string hashFile = Path.ChangeExtension(soundFile, "txt");
    Directory.CreateDirectory(Path.GetDirectoryName(soundFile)!);
    File.Delete(hashFile);
    Qoa.Write(soundFile, sound);
    File.WriteAllText(hashFile, codeHash);
}
