namespace Tormalyn.Desktop;

/// <summary>
/// Prevents two copies of the game from using the save folder at the same time, since they would overwrite each other's
/// saves.
/// </summary>
static class SaveFolder
{
    /// <summary>The error code EROFS, which Linux and macOS return for a read-only file system.</summary>
    const int readOnlyDriveError = 30;

    /// <summary>
    /// Locks the save folder by keeping a lock file open. The system closes the file even if the game crashes. Returns
    /// null if the folder isn't writable: the game still starts, and reports an error when it can't save.
    /// </summary>
    public static IDisposable? Lock()
    {
        string lockFile = Path.Combine(Device.Folder, "running.lock");
        try
        {
            Directory.CreateDirectory(Device.Folder);
            DenyAccessToOtherUsers();
            return OpenExclusively(lockFile);
        }
        catch (IOException exception) when (IsLockedByOtherGame(exception, lockFile))
        {
            throw new FatalErrorException("Tormalyn is already running. Close it before you start it again.");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Your progress won't be saved, because Tormalyn can't write to {Device.Folder}. "
                + "Check that the drive isn't full and that you may write to this folder.");
            return null;
        }
    }

    /// <summary>Returns true if the lock file can't be opened because another copy of the game has locked it.</summary>
    static bool IsLockedByOtherGame(IOException exception, string lockFile)
    {
        bool isDriveReadOnly = exception.HResult == readOnlyDriveError;
        return !isDriveReadOnly && File.Exists(lockFile);
    }

    /// <summary>
    /// Opens the lock file exclusively. Uses write access if possible, since read access doesn't lock out other
    /// computers on a network drive.
    /// </summary>
    static FileStream OpenExclusively(string lockFile)
    {
        try
        {
            return File.Open(lockFile, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (UnauthorizedAccessException)
        {
            return File.Open(lockFile, FileMode.Open, FileAccess.Read, FileShare.None);
        }
    }

    /// <summary>
    /// Removes other users' access to the save folder. Otherwise, they could lock the lock file, and the game wouldn't
    /// start. On Windows, other users have no access anyway.
    /// </summary>
    static void DenyAccessToOtherUsers()
    {
        if (OperatingSystem.IsWindows()) return;

        const UnixFileMode ownerAccess = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
        try
        {
            var currentAccess = File.GetUnixFileMode(Device.Folder);
            File.SetUnixFileMode(Device.Folder, currentAccess & ownerAccess);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The folder belongs to another user, and only its owner can change the permissions.
        }
    }
}
