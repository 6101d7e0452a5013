using Sound.Clips;
using Sound.Files;
using Sound.Music;

string outputFolder = AssetBuild.EnterProjectFolder("Sound", "sound");
(string Name, IEnumerable<(string Path, Func<Recording> Play)> Tracks)[] groups =
    [("Clips", SoundEffects.Tracks), ("Music", Soundtrack.Tracks)];

// "look NAME" saves the matching sounds as WAV files and prints a report about each.
if (args is ["look", var searchedName])
{
    Directory.CreateDirectory(Path.Combine(outputFolder, "look"));
    var matches = groups.SelectMany(group => group.Tracks)
        .Where(track => track.Path.Contains(searchedName, StringComparison.OrdinalIgnoreCase));
    foreach (var (path, play) in matches)
    {
        var sound = play();
        Wav.Write(Path.Combine(outputFolder, "look", Path.GetFileName(path) + ".wav"), sound);
        SoundReport.Print(path, sound);
    }
    return;
}

// All sounds of a group are created again if the code of the group or the shared code has changed. Otherwise, only
// missing files are created.
string GetHashFile(string group) => Path.Combine(outputFolder, group + ".txt");
string GetSoundFile(string path) => Path.Combine(outputFolder, path + ".qoa");
var hashes = groups.ToDictionary(group => group.Name, group => AssetBuild.GetSourceHashLine(["Synth", "Files", group.Name]));
var changedGroups = groups.Where(group =>
    !File.Exists(GetHashFile(group.Name)) || File.ReadAllText(GetHashFile(group.Name)) != hashes[group.Name]).ToList();
var tracksToCreate = groups
    .SelectMany(group => group.Tracks
        .Where(track => changedGroups.Contains(group) || !File.Exists(GetSoundFile(track.Path))))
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

    string file = GetSoundFile(track.Path);
    Directory.CreateDirectory(Path.GetDirectoryName(file)!);
    Qoa.Write(file, sound);
    AssetBuild.ShowProgress("Creating sounds:", Interlocked.Increment(ref doneCount), tracksToCreate.Count);
});

// The hashes are saved last, so that an interrupted run starts again from the beginning.
foreach (var group in changedGroups) File.WriteAllText(GetHashFile(group.Name), hashes[group.Name]);
