namespace Tormalyn.Desktop;

/// One game to a folder: of two, each would wipe out what the other has saved.
static class SaveFolder
{
    /// What Linux and macOS call a drive that takes no writing.
    const int readOnlyDrive = 30;

    /// Holds a file there open for nobody else. The system lets go of it however the game ends, so nobody is ever locked out.
    /// Without a folder to write to there is nothing to guard: the game goes on, and tells the player when a save fails.
    public static IDisposable? Claim()
    {
        string claim = Path.Combine(Device.Folder, "running.lock");
        try
        {
            Directory.CreateDirectory(Device.Folder);
            CloseToOthers();
            return Hold(claim);
        }
        catch (IOException fault) when (fault.HResult != readOnlyDrive && File.Exists(claim))
        {
            throw new Excuse("Tormalyn is already running.");
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Tormalyn can't write to {Device.Folder}, so progress will not be saved.");
            return null;
        }
    }

    /// Over a network, only who may write to a file can keep others out of it. One that he may only read still does on this machine.
    static FileStream Hold(string claim)
    {
        try { return File.Open(claim, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None); }
        catch (UnauthorizedAccessException) { return File.Open(claim, FileMode.Open, FileAccess.Read, FileShare.None); }
    }

    /// Another user could hold that file, and keep him out of his own game. On Windows the folder is closed anyway.
    static void CloseToOthers()
    {
        const UnixFileMode his = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
        if (OperatingSystem.IsWindows()) return;
        try { File.SetUnixFileMode(Device.Folder, File.GetUnixFileMode(Device.Folder) & his); }
        // It is not his own.
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }
    }
}
