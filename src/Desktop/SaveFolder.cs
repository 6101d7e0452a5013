namespace Tormalyn.Desktop;

/// One game to a folder: of two, each would wipe out what the other has saved.
static class SaveFolder
{
    /// Holds a file there open for nobody else. The system lets go of it however the game ends, so nobody is ever locked out.
    /// Without a folder to write to there is nothing to guard: the game goes on, and tells the player when a save fails.
    public static IDisposable? Claim()
    {
        string claim = Path.Combine(Device.Folder, "running.lock");
        try
        {
            Directory.CreateDirectory(Device.Folder);
            return File.Open(claim, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
        }
        catch (IOException) when (File.Exists(claim))
        {
            throw new Excuse("Tormalyn is already running.");
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Tormalyn can't write to {Device.Folder}, so progress will not be saved.");
            return null;
        }
    }
}
