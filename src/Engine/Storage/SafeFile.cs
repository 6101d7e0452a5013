namespace Engine;

/// Writes files so that the old content or the new one is there, whatever happens in between.
public static class SafeFile
{
    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        string beside = path + ".new";
        using (var stream = new FileStream(beside, FileMode.Create, FileAccess.Write))
        {
            stream.Write(content);
            stream.Flush(flushToDisk: true);
        }
        File.Move(beside, path, overwrite: true);
    }

    /// Moves a file that can't be read out of the way, keeping it. Returns its new place, or none when that failed.
    public static string? SetAside(string path)
    {
        try
        {
            string aside = path + ".unreadable";
            for (int copy = 2; File.Exists(aside); copy++) aside = $"{path}.unreadable{copy}";
            File.Copy(path, aside);
            return aside;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} can't be set aside: {fault.Message}");
            return null;
        }
    }
}
