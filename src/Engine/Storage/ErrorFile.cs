using System.Text;

namespace Engine;

/// <summary>
/// What has gone wrong, for a player to send to the makers. <paramref name="systemInfo"/> says which game it was, on which
/// system.
/// </summary>
public sealed class ErrorFile(string path, string systemInfo)
{
    /// <summary>Bytes of the file, and letters of one error.</summary>
    const int Most = 200_000, Longest = 5_000;

    static readonly string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);

    readonly HashSet<string> noted = [];

    public string Path => path;

    /// <summary>Returns whether it is there. What fails in every frame is there once.</summary>
    public bool Add(string message)
    {
        // His folder often has his name.
        if (home.Length > 1) message = message.Replace(home, "~");
        message = message[..Math.Min(message.Length, Longest)];
        if (noted.Contains(message)) return true;
        try
        {
            // `AppendAllText` throws over half a letter.
            File.AppendAllBytes(path, Encoding.UTF8.GetBytes($"{Device.UtcNow:u} {systemInfo}\n{message}\n\n"));
            noted.Add(message);
            if (new FileInfo(path).Length > Most) ForgetOldest();
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    void ForgetOldest()
    {
        SafeFile.Write(path, File.ReadAllBytes(path).AsSpan()[^(Most / 2)..]);
        noted.Clear();
    }
}
