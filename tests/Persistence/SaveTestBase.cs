using Tormalyn;

namespace Tests.Persistence;

/// <summary>A data folder of its own for each test.</summary>
public abstract class SaveTestBase : TestBase
{
    protected readonly string Folder = Directory.CreateTempSubdirectory("tormalyn-").FullName;
    protected string HeroFile => Path.Combine(Folder, "tyd.dat");
    protected string SettingsFile => Path.Combine(Folder, "tys.dat");
    protected readonly List<string> Notices = [];

    readonly string oldFolder = Device.Folder;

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

    /// <summary>As after quitting and starting again.</summary>
    protected static void Restart()
    {
        Preferences.Flush();
        UseFolder(Device.Folder);
        SaveDataManager.Init();
    }

    public override void Dispose()
    {
        FileQueue.Finish();
        Device.Folder = oldFolder;
        SaveCallbacks.ShowNotice = (_, _) => { };
        Directory.Delete(Folder, recursive: true);
        base.Dispose();
    }
}
