using Tormalyn;

namespace Tests;

/// <summary>The whole game as it starts on a new machine, without a window.</summary>
public abstract class GameTestBase : TestBase
{
    readonly string folder = Directory.CreateTempSubdirectory("tormalyn-").FullName, oldFolder = Device.Folder;

    protected GameTestBase()
    {
        Device.Folder = folder;
        Preferences.Open(Path.Combine(folder, "preferences.json"));
        Tormalyn.Content.Start.Begin();
        RunFrames(2);
    }

    /// <summary>Closes the game as its window does, or just ends it, and starts it again on the same machine.</summary>
    protected static void Restart(TimeSpan timeAway = default, int seed = 1, bool isKilled = false)
    {
        if (!isKilled)
        {
            World.Quit();
            Preferences.Flush();
        }
        FileQueue.Finish();
        World.Reset(seed);
        Now += timeAway;
        Preferences.Open(Path.Combine(Device.Folder, "preferences.json"));
        Tormalyn.Content.Start.Begin();
    }

    /// <summary>Plays on until something is so, and fails with what is on the screen when it doesn't come.</summary>
    protected static void WaitFor(Func<bool> condition, float timeoutSeconds = 60, Action? eachFrame = null)
    {
        for (int frame = 0; !condition(); frame++)
        {
            if (frame >= timeoutSeconds * 60)
                Assert.Fail(
                    $"It doesn't come: {(Game.playerActive ? Run.SimulatedRun.DescribeState() : $"{Game.UI.curPanel}, {PopupManager.FrontPopup}")}");
            eachFrame?.Invoke();
            RunFrames(1);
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
