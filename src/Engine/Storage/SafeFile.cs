namespace Engine;

/// <summary>
/// Replaces files safely: even if the game or the computer crashes while writing, the file has either its old or its
/// new content.
/// </summary>
public static class SafeFile
{
    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        string temporaryFile = path + ".new";
        try
        {
            // Never write into an existing temporary file: in a folder that is shared with others, it could be a link
            // to one of the player's own files.
            File.Delete(temporaryFile);
            using (var stream = new FileStream(temporaryFile, FileMode.CreateNew, FileAccess.Write))
            {
                stream.Write(content);
                stream.Flush(flushToDisk: true);
            }
            Replace(path, temporaryFile);
        }
        catch
        {
            // If the disk is full, an incomplete file would take up the space that the next attempt needs.
            TryDelete(temporaryFile);
            throw;
        }
    }

    /// <summary>
    /// Copies a damaged file to a new name, so that it can be overwritten. Returns the path of the copy, or null if the
    /// file couldn't be copied.
    /// </summary>
    public static string? BackUpUnreadableFile(string path)
    {
        try
        {
            byte[] content = File.ReadAllBytes(path);
            string backup = path + ".unreadable";
            for (int number = 2; File.Exists(backup); number++)
            {
                // Until the next save replaces the damaged file, each start of the game finds the same file again.
                bool isSameContent = File.ReadAllBytes(backup).AsSpan().SequenceEqual(content);
                if (isSameContent) return backup;
                backup = $"{path}.unreadable{number}";
            }
            Write(backup, content);
            return backup;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The damaged file {path} can't be copied: {exception.Message}");
            return null;
        }
    }

    /// <summary>
    /// Replaces a file with a new one. On Windows, retries for up to a second, since this fails while another program,
    /// such as a virus scanner, has one of the files open.
    /// </summary>
    static void Replace(string path, string newFile)
    {
        const int retryMilliseconds = 50;
        int maxAttempts = OperatingSystem.IsWindows() ? 20 : 1;
        for (int attempt = 1; ; attempt++)
        {
            try
            {
                File.Move(newFile, path, overwrite: true);
                return;
            }
            catch when (attempt < maxAttempts)
            {
                Thread.Sleep(retryMilliseconds);
            }
        }
    }

    static void TryDelete(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The incomplete file stays on the disk, where the next call of `Write` tries to delete it again.
        }
    }
}
