using System.Text;

namespace Engine;

/// <summary>A text file with the game's errors, which players can send to the developers.</summary>
/// <param name="path">The path of the file.</param>
/// <param name="systemInfo">The version of the game and the operating system, written above each error.</param>
public sealed class ErrorFile(string path, string systemInfo)
{
    /// <summary>If the file gets larger than this, only its last errors are kept.</summary>
    const int maxFileBytes = 200_000;
    const int maxErrorLength = 5_000;

    static readonly string userFolder = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);

    readonly HashSet<string> writtenErrors = [];

    public string Path => path;

    /// <summary>
    /// Writes an error to the file, unless the same error has already been written since the game was started. Returns
    /// false if the file can't be written.
    /// </summary>
    public bool Add(string message)
    {
        // Remove the name of the user's folder, since it is often the real name of the player.
        if (userFolder.Length > 1) message = message.Replace(userFolder, "~");
        message = message[..Math.Min(message.Length, maxErrorLength)];
        if (writtenErrors.Contains(message)) return true;

        try
        {
            // Don't use `AppendAllText`: it throws an exception if the message was cut in the middle of an emoji.
            string entry = $"{Device.UtcNow:u} {systemInfo}\n{message}\n\n";
            File.AppendAllBytes(path, Encoding.UTF8.GetBytes(entry));
            writtenErrors.Add(message);
            if (new FileInfo(path).Length > maxFileBytes) RemoveOldestErrors();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    void RemoveOldestErrors()
    {
        const int remainingBytes = maxFileBytes / 2;
        SafeFile.Write(path, File.ReadAllBytes(path).AsSpan()[^remainingBytes..]);
        writtenErrors.Clear();
    }
}
