using System.Text.Json;

namespace Engine;

/// <summary>
/// Saved games in a folder that other machines may share, one file for each. Of two copies the one that was played for
/// longer stays. A folder that the player chose is never made: where it is missing, its drive is, and a copy there
/// would go nowhere.
/// </summary>
public sealed class FolderCloud(string? chosenFolder, Func<string> player) : ICloudSlots
{
    /// <summary>A drive that takes longer to answer hangs.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(3);

    /// <summary>
    /// Earlier versions, which wrote their player's id, also forgot some of his hours with each start.
    /// </summary>
    const double forgotten = 1.25;

    /// <summary>Twice what the largest saved game takes here.</summary>
    const int largestFile = 48 << 20;

    /// <summary>
    /// <see cref="Writer"/> was the player's id, until a second machine turned out to have it too: it had begun with a
    /// copy of the saved games.
    /// </summary>
    sealed record Slot(string Description, TimeSpan Played, string Writer, byte[] Data);

    static readonly JsonSerializerOptions form = new()
    {
        WriteIndented = true, RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true,
    };

    Task<Slot?> asked = Task.FromResult<Slot?>(null);

    public bool IsAvailable => true;
    public string Location { get; } = chosenFolder ?? Path.Combine(Device.Folder, "cloud");

    public void Read(string name, Action<bool, byte[]?> onResult)
    {
        try
        {
            byte[]? data = Open(name)?.Data;
            MainLoop.Post(() => onResult(true, data));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or JsonException or TimeoutException)
        {
            Log.Info($"{FileOf(name)} can't be read: {fault.Message}");
            MainLoop.Post(() => onResult(false, null));
        }
    }

    public void Write(string name, byte[] data, TimeSpan playTime, string description, Action<bool> onResult)
    {
        var slot = new Slot(description, playTime, "", data);
        string id = player();
        FileQueue.Write(FileOf(name), () => Replacing(name, slot, id), fault =>
        {
            if (fault is not null) Log.Info($"{FileOf(name)} was not written: {fault.Message}");
            onResult(fault is null);
        }, isExternalDrive: true);
    }

    string FileOf(string name) => Path.Combine(Location, name + ".json");

    /// <summary>
    /// On another thread, which a drive that hangs may never give back. Until it does, nobody asks the drive again.
    /// </summary>
    Slot? Open(string name)
    {
        if (!asked.IsCompleted) throw new TimeoutException("The drive still hangs.");
        asked = Task.Run(() => Find(name));
        return asked.WaitAsync(patience).GetAwaiter().GetResult();
    }

    Slot? Find(string name)
    {
        if (chosenFolder is not null && !Directory.Exists(chosenFolder)) throw new DirectoryNotFoundException("The folder is not there.");
        if (!File.Exists(FileOf(name))) return null;
        using var file = File.OpenRead(FileOf(name));
        if (file.Length > largestFile) throw new JsonException($"It has {file.Length} bytes.");
        byte[] content = new byte[file.Length];
        file.ReadExactly(content);
        return JsonSerializer.Deserialize<Slot>(content, form) ?? throw new JsonException("It is empty.");
    }

    /// <summary>The new file, if the old one may go.</summary>
    byte[] Replacing(string name, Slot ours, string id)
    {
        try
        {
            if (Open(name) is { } theirs && theirs.Played > (theirs.Writer == id ? ours.Played * forgotten : ours.Played))
                throw new IOException("The copy that is there has been played for longer.");
        }
        catch (JsonException)
        {
            SetAside(FileOf(name));
        }
        return JsonSerializer.SerializeToUtf8Bytes(ours, form);
    }

    /// <summary>
    /// Moved and never copied: a link to any file of the player's could lie there, and everybody would read the copy.
    /// </summary>
    static void SetAside(string path)
    {
        string aside = path + ".unreadable";
        for (int copy = 2; Path.Exists(aside); copy++) aside = $"{path}.unreadable{copy}";
        File.Move(path, aside, overwrite: true);
    }
}
