using System.Collections.Concurrent;
using Sound.Clips;
using Sound.Files;
using Sound.Music;

string folder = AssetBuild.EnterProjectFolder("Sound", "sound");
(string Name, IEnumerable<(string Path, Func<Recording> Play)> Tracks)[] shelves = [("Clips", SoundEffects.Tracks), ("Music", Soundtrack.Tracks)];

if (args is ["look", var name])
{
    Directory.CreateDirectory(Path.Combine(folder, "look"));
    foreach (var (path, play) in shelves.SelectMany(shelf => shelf.Tracks)
        .Where(track => track.Path.Contains(name, StringComparison.OrdinalIgnoreCase)))
    {
        var sound = play();
        Wav.Write(Path.Combine(folder, "look", Path.GetFileName(path) + ".wav"), sound);
        SoundReport.Print(path, sound);
    }
    return;
}

// A shelf is played again when its own code or the instrument room has changed, a single sound when its file is missing.
string StampOf(string shelf) => Path.Combine(folder, shelf + ".txt");
string FileOf(string path) => Path.Combine(folder, path + ".qoa");
var stamps = shelves.ToDictionary(shelf => shelf.Name, shelf => AssetBuild.HashSources(["Synth", "Files", shelf.Name]));
var old = shelves.Where(shelf => !File.Exists(StampOf(shelf.Name)) || File.ReadAllText(StampOf(shelf.Name)) != stamps[shelf.Name]).ToList();
var work = shelves.SelectMany(shelf =>
    shelf.Tracks.Where(track => old.Contains(shelf) || !File.Exists(FileOf(track.Path)))).Reverse().ToList();

// One at a time for each processor, the long music first, so that it does not fall to a single one at the end.
int done = 0;
Parallel.ForEach(Partitioner.Create(work, EnumerablePartitionerOptions.NoBuffering), track =>
{
    string file = FileOf(track.Path);
    Directory.CreateDirectory(Path.GetDirectoryName(file)!);
    Qoa.Write(file, track.Play());
    AssetBuild.ShowProgress("Playing sounds:", Interlocked.Increment(ref done), work.Count);
});

// The stamps come last: a run that was broken off begins again.
foreach (var shelf in old) File.WriteAllText(StampOf(shelf.Name), stamps[shelf.Name]);
