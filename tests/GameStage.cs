using Tormalyn;

namespace Tests;

/// The whole game as it starts on a new machine, without a window.
public abstract class GameStage : Stage
{
    readonly string folder = Directory.CreateTempSubdirectory("tormalyn-").FullName, oldFolder = Device.Folder;

    protected GameStage()
    {
        Device.Folder = folder;
        Preferences.Open(Path.Combine(folder, "preferences.json"));
        Tormalyn.Content.Start.Begin();
        Frames(2);
    }

    /// Closes the game as its window does, or just ends it, and starts it again on the same machine.
    protected static void Restart(TimeSpan after = default, int seed = 1, bool isKilled = false)
    {
        if (!isKilled)
        {
            World.Quit();
            Preferences.Flush();
        }
        FileQueue.Finish();
        World.Reset(seed);
        Now += after;
        Preferences.Open(Path.Combine(Device.Folder, "preferences.json"));
        Tormalyn.Content.Start.Begin();
    }

    /// Plays on until something is so, and fails with what is on the screen when it doesn't come.
    protected static void WaitFor(Func<bool> isSo, float mostSeconds = 60, Action? meanwhile = null)
    {
        for (int frame = 0; !isSo(); frame++)
        {
            if (frame >= mostSeconds * 60)
                Assert.Fail(
                    $"It doesn't come: {(Game.playerActive ? Run.SteadyRun.State() : $"{Game.UI.curPanel}, {PopupManager.Front}")}");
            meanwhile?.Invoke();
            Frames(1);
        }
    }

    public override void Dispose()
    {
        Dbg.IsDebug = false;
        FileQueue.Finish();
        Device.Folder = oldFolder;
        base.Dispose();
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }
}
