using System.Text.Json;

namespace Engine;

/// <summary>
/// Stores copies of the saved games in a folder, with one file for each copy. Several computers can share the folder. A
/// copy is only replaced by a saved game that was played for longer.
/// </summary>
/// <param name="chosenFolder">
/// The folder that the player has chosen, or null for a folder beside the saved games. If the chosen folder doesn't
/// exist, its drive isn't connected. The game doesn't create the folder then, since nobody would find the copies there.
/// </param>
/// <param name="getPlayerId">Returns the player's id.</param>
public sealed class FolderCloud(string? chosenFolder, Func<string> getPlayerId) : ICloudSlots
{
    /// <summary>The time after which a drive that doesn't respond is considered hung.</summary>
    static readonly TimeSpan driveTimeout = TimeSpan.FromSeconds(3);

    /// <summary>
    /// Earlier versions of the game lost some play time at each start. A copy from such a version may be replaced even
    /// if its play time is longer than that of the new saved game, up to this factor.
    /// </summary>
    const double maxLostPlayTimeFactor = 1.25;

    /// <summary>Twice the size of the largest possible saved game.</summary>
    const int maxFileBytes = 48 << 20;

    /// <summary>A copy of a saved game, as it is written to the file.</summary>
    /// <param name="Writer">
    /// The player's id in copies from earlier versions of the game, and empty in new ones. The id doesn't identify the
    /// computer, since players can start on a second computer with their old saved games.
    /// </param>
    sealed record Slot(string Description, TimeSpan Played, string Writer, byte[] Data);

    static readonly JsonSerializerOptions jsonOptions = new()
    {
        WriteIndented = true,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
    };

    /// <summary>The last attempt to read a file. It never ends if the drive hangs.</summary>
    Task<Slot?> lastRead = Task.FromResult<Slot?>(null);

    public bool IsAvailable => true;
    public string Location { get; } = chosenFolder ?? Path.Combine(Device.Folder, "cloud");

    public void Read(string name, Action<bool, byte[]?> onResult)
    {
        try
        {
            byte[]? data = ReadSlot(name)?.Data;
            MainLoop.Post(() => onResult(true, data));
        }
        catch (Exception exception)
            when (exception is IOException or UnauthorizedAccessException or TimeoutException || IsDamaged(exception))
        {
            Log.Info($"The cloud save {GetPath(name)} can't be read: {exception.Message}");
            MainLoop.Post(() => onResult(false, null));
        }
    }

    public void Write(string name, byte[] data, TimeSpan playTime, string description, Action<bool> onResult)
    {
        var slot = new Slot(description, playTime, "", data);
        string playerId = getPlayerId();
        string path = GetPath(name);
        FileQueue.Write(path, () => CreateFileContent(name, slot, playerId), OnWritten, isExternalDrive: true);

        void OnWritten(Exception? exception)
        {
            if (exception is not null) Log.Info($"The cloud save {path} was not written: {exception.Message}");
            onResult(exception is null);
        }
    }

    string GetPath(string name) => Path.Combine(Location, name + ".json");

    /// <summary>Returns true if an exception means that the content of a file is invalid.</summary>
    static bool IsDamaged(Exception exception) => exception is JsonException or InvalidDataException;

    /// <summary>
    /// Reads a copy, or returns null if there is none. Reads on another thread, since a hung drive can block the thread
    /// for ever. While the drive hangs, all further calls fail immediately.
    /// </summary>
    Slot? ReadSlot(string name)
    {
        if (!lastRead.IsCompleted) throw new TimeoutException("The drive doesn't respond.");
        lastRead = Task.Run(() => ReadSlotFile(name));
        return lastRead.WaitAsync(driveTimeout).GetAwaiter().GetResult();
    }

    Slot? ReadSlotFile(string name)
    {
        bool isFolderMissing = chosenFolder is not null && !Directory.Exists(chosenFolder);
        if (isFolderMissing) throw new DirectoryNotFoundException("The folder doesn't exist. Is its drive connected?");

        string path = GetPath(name);
        if (!File.Exists(path)) return null;

        using var file = File.OpenRead(path);
        if (file.Length > maxFileBytes) throw new InvalidDataException($"The file is too large ({file.Length} bytes).");
        byte[] content = new byte[file.Length];
        file.ReadExactly(content);
        return JsonSerializer.Deserialize<Slot>(content, jsonOptions)
            ?? throw new InvalidDataException("The file contains no saved game.");
    }

    /// <summary>
    /// Returns the content of the file for a new copy. Throws an exception if the existing copy must not be replaced.
    /// </summary>
    byte[] CreateFileContent(string name, Slot newSlot, string playerId)
    {
        try
        {
            if (ReadSlot(name) is { } oldSlot)
            {
                bool hasLostPlayTime = oldSlot.Writer == playerId;
                var maxPlayTime = hasLostPlayTime ? newSlot.Played * maxLostPlayTimeFactor : newSlot.Played;
                if (oldSlot.Played > maxPlayTime)
                    throw new IOException("The existing copy has been played for longer, and is kept.");
            }
        }
        catch (Exception exception) when (IsDamaged(exception))
        {
            RenameDamagedFile(GetPath(name));
        }
        return JsonSerializer.SerializeToUtf8Bytes(newSlot, jsonOptions);
    }

    /// <summary>
    /// Renames a damaged file. Never copies the file: in a shared folder, another user could have replaced it with a
    /// link to one of the player's private files, and everybody could read the copy.
    /// </summary>
    static void RenameDamagedFile(string path)
    {
        string newPath = path + ".unreadable";
        for (int number = 2; Path.Exists(newPath); number++) newPath = $"{path}.unreadable{number}";
        File.Move(path, newPath, overwrite: true);
    }
}
