namespace Engine;

/// <summary>Writes files so that the old content or the new one is there, whatever happens in between.</summary>
public static class SafeFile
{
    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        string beside = path + ".new";
        try
        {
            // Never into what lies there already: in a shared folder it could be a link to any file of the player's.
            File.Delete(beside);
            using (var stream = new FileStream(beside, FileMode.CreateNew, FileAccess.Write))
            {
                stream.Write(content);
                stream.Flush(flushToDisk: true);
            }
            File.Move(beside, path, overwrite: true);
        }
        catch
        {
            // On a full disk, half a file would take the room that the next attempt needs.
            TryDelete(beside);
            throw;
        }
    }

    /// <summary>
    /// Copies a file that can't be read out of the way before it is replaced. Returns the copy's place, or none when
    /// that failed.
    /// </summary>
    public static string? BackUpUnreadableFile(string path)
    {
        try
        {
            byte[] content = File.ReadAllBytes(path);
            string aside = path + ".unreadable";
            for (int copy = 2; File.Exists(aside); copy++)
            {
                // Until the next save replaces the file, every start finds it again.
                if (File.ReadAllBytes(aside).AsSpan().SequenceEqual(content)) return aside;
                aside = $"{path}.unreadable{copy}";
            }
            Write(aside, content);
            return aside;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} can't be set aside: {fault.Message}");
            return null;
        }
    }

    static void TryDelete(string path)
    {
        try { File.Delete(path); }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }
    }
}
