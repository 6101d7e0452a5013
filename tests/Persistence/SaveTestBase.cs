using Tormalyn;

namespace Tests.Persistence;

/// <summary>Base class for tests of saved games. Each test has its own data folder.</summary>
public abstract class SaveTestBase : TestBase
{
    protected readonly string Folder = Directory.CreateTempSubdirectory("tormalyn-").FullName;
    protected string HeroFile => Path.Combine(Folder, "tyd.dat");
    protected string SettingsFile => Path.Combine(Folder, "tys.dat");

    /// <summary>The titles of all messages that the player has seen.</summary>
    protected readonly List<string> Notices = [];

    readonly string previousFolder = Device.Folder;

    protected SaveTestBase()
    {
        UseFolder(Folder);
        SaveCallbacks.ShowNotice = (title, _) => Notices.Add(title);
    }

    protected static void UseFolder(string folder)
    {
        Device.Folder = folder;
        Preferences.Open(Path.Combine(folder, "preferences.json"));
    }

    /// <summary>Loads everything from disk again, as if the player had closed the game and started it again.</summary>
    protected static void Restart()
    {
        Preferences.Flush();
        UseFolder(Device.Folder);
        SaveDataManager.Init();
    }

    public override void Dispose()
    {
        FileQueue.Finish();
        Device.Folder = previousFolder;
        SaveCallbacks.ShowNotice = (_, _) => { };
        Directory.Delete(Folder, recursive: true);
        base.Dispose();
    }
}
