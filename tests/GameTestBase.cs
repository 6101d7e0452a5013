using Tormalyn;

namespace Tests;

/// <summary>
/// Base class of tests that need the whole game. Each test starts the game as on a player's first launch, without any
/// saved games. The game has no window.
/// </summary>
public abstract class GameTestBase : TestBase
{
    readonly string saveFolder = Directory.CreateTempSubdirectory("tormalyn-").FullName;
    readonly string previousSaveFolder = Device.Folder;

    protected GameTestBase()
    {
        Device.Folder = saveFolder;
        StartGame();
        RunFrames(2);
    }

    /// <summary>Quits the game and starts it again with the same save folder.</summary>
    /// <param name="timeAway">The time between the two.</param>
    /// <param name="isKilled">If true, the game is ended by force, and has no chance to save.</param>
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
        StartGame();
    }

    /// <summary>
    /// Runs the game until a condition is true. If that takes too long, the test fails with a description of the
    /// current screen.
    /// </summary>
    protected static void WaitFor(Func<bool> condition, float timeoutSeconds = 60, Action? eachFrame = null)
    {
        for (int frame = 0; !condition(); frame++)
        {
            bool hasTimedOut = frame >= timeoutSeconds * 60;
            if (hasTimedOut) Assert.Fail($"The test has waited in vain. The state of the game: {DescribeGame()}");
            eachFrame?.Invoke();
            RunFrames(1);
        }
    }

    /// <summary>Starts a fight against the Goblin King, and waits until he has appeared.</summary>
    protected static void StartBossFight()
    {
        Tormalyn.Content.BossTryout.StartFight(E.Boss.GoblinKing);
        WaitFor(() => Game.LevelM.activeBoss.Exists(),
            eachFrame: () => Game.KillAllEnemies(reward: false, includeStatic: true));
    }

    public override void Dispose()
    {
        Dbg.IsDebug = false;
        FileQueue.Finish();
        Device.Folder = previousSaveFolder;
        base.Dispose();
        Directory.Delete(saveFolder, recursive: true);
        GC.SuppressFinalize(this);
    }

    static void StartGame()
    {
        Preferences.Open(Path.Combine(Device.Folder, "preferences.json"));
        Tormalyn.Content.Start.Begin();
    }

    static string DescribeGame() =>
        Game.playerActive ? SimulatedRun.DescribeState() : $"{Game.UI.curPanel}, {PopupManager.FrontPopup}";
}
