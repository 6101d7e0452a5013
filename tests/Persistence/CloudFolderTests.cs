using System.Diagnostics;
using System.Reflection;
using System.Text.Json.Nodes;
using Tests.Ui;
using Tormalyn;
using Tormalyn.Content;
using Xunit.Sdk;

namespace Tests.Persistence;

/// <summary>Tests cloud saves with two machines ("desk" and "laptop") that use the same cloud folder.</summary>
public class CloudFolderTests : ScreenTestBase
{
    readonly string root;

    string CloudFolder => Path.Combine(root, "shared");
    string CloudFile => Path.Combine(CloudFolder, "PlayerData.json");

    public CloudFolderTests()
    {
        root = Device.Folder;
        Device.CloudFolder = Directory.CreateDirectory(CloudFolder).FullName;
    }

    public override void Dispose()
    {
        Device.CloudFolder = null;
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Closes the game and starts it with the data folder of the given machine.</summary>
    void StartGameOn(string machine)
    {
        Preferences.Flush();
        World.Reset();
        Device.Folder = Directory.CreateDirectory(Path.Combine(root, machine)).FullName;
        Preferences.Open(Path.Combine(Device.Folder, "preferences.json"));
        Start.Begin();
        RunSeconds(1);
    }

    /// <summary>Starts and ends a run as if the hero had played for the given time.</summary>
    static void PlayRun(int level, float seconds)
    {
        Game.CurPlayer.sawTutorial = true;
        Game.CurPlayer.level = level;
        SaveDataManager.SaveData.curSessionTime += seconds;
        Game.CurPlayer.statsOverall[(int)E.StatsOverall.TotalVellTime] += seconds;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        RunSeconds(1);
        Game.StopGame();
        RunSeconds(1);
        FileQueue.Finish();
    }

    /// <summary>The text of the message that is open, or an empty string.</summary>
    static string MessageText
    {
        get
        {
            if (PopupManager.activeOtherUI is not [.., var message]) return "";

            return string.Join(' ', message.All<Label>().Select(label => label.Text));
        }
    }

    static void TapMessageButton(string name)
    {
        var message = PopupManager.activeOtherUI[^1];
        Finger.Tap(message.All<ButtonOvi>().First(button => button.Object.Name == name).Object);
        RunSeconds(1);
    }

    static void LoadCloudSaveFromOptions()
    {
        Tap("buttonOptions");
        RunSeconds(0.5f);
        Tap("buttonSync");
        RunSeconds(0.5f);
        TapMessageButton("buttonYes");
    }

    [Fact]
    public void Hero_can_be_played_on_another_machine_and_then_on_the_first_one_again()
    {
        StartGameOn("desk");
        var quest = ServerManager.CurrentGlobalGoal!;
        ServerManager.TryAddProgress(quest.Type, quest.Goal);
        PlayRun(level: 12, seconds: 900);

        StartGameOn("laptop");
        Assert.Contains("levels: 12, 1 and 1", MessageText);

        TapMessageButton("buttonYes");
        Assert.Contains("Success!", MessageText);
        Assert.True(ServerManager.CurrentGlobalGoal!.IsReached);
        Assert.True(File.Exists(Path.Combine(Device.Folder, "tyd.before-cloud.dat")));

        TapMessageButton("buttonNo");
        Assert.Equal(12, Game.CurPlayer.level);

        PlayRun(level: 13, seconds: 100);

        StartGameOn("desk");
        TapMessageButton("buttonNo");

        Assert.Equal(12, Game.CurPlayer.level);

        LoadCloudSaveFromOptions();
        TapMessageButton("buttonYes");
        StartGameOn("desk");

        Assert.Equal(13, Game.CurPlayer.level);
        Assert.Empty(MessageText);
    }

    [Fact]
    public void Options_show_the_cloud_folder_and_whether_the_last_copy_failed()
    {
        StartGameOn("desk");
        Tap("buttonOptions");
        Assert.Equal(CloudFolder, World.GetChild("noteCloud/labelPlace").Get<Label>()!.Text);
        Tap("buttonOkay");

        Directory.Delete(CloudFolder);
        PlayRun(level: 12, seconds: 900);
        Game.UI.ShowPanel(UIManager.Panels.MainMenu);
        Tap("buttonOptions");
        Assert.Contains("couldn't be copied", World.GetChild("noteCloud/labelWhat").Get<Label>()!.Text);
    }

    /// <summary>
    /// The hero leaves the dungeon at noon. The dungeon's day ends 18 hours later, and new quests are due after 20
    /// hours. He may enter the dungeon again after 4 seconds for each meter that he ran, but after a day at the latest.
    /// </summary>
    [Theory]
    [InlineData(true, 1, 1000, 0, true)]
    [InlineData(true, 1, 30_000, 0, true)]
    [InlineData(false, 17, 1000, -11, true)]
    [InlineData(false, 19, 1000, 13, false)]
    [InlineData(false, 19, 17_000, 0, false)]
    [InlineData(false, 24, 1000, 0, false)]
    [InlineData(true, 7 * 24, 1000, 0, false)]
    public void Loading_cloud_heroes_resets_their_daily_dungeon_and_quests_if_a_new_day_has_begun(
        bool loadsAtStart, int hoursLater, int meters, int timeZone, bool keepsPrizes)
    {
        Device.TimeZone = TimeZoneInfo.CreateCustomTimeZone("home", TimeSpan.FromHours(timeZone), null, null);
        StartGameOn("desk");
        PlayerManager.SetCurrentPlayer(1);
        Hero.iapCounts[StoreItemId.Vip] = 1;
        Hero.KeyItemInfo.keyItemLevels[KeyItemId.QuestScroll] = 1;
        Hero.KeyItemInfo.keyItems[KeyItemId.PhilosophersStone] = 1;
        Hero.DungeonInfo.AwardedPrizes = 2;
        Hero.DungeonInfo.AccumulatedDistance = meters;
        Hero.furthestDailyDungeonDist = meters;
        Hero.DungeonInfo.SetLastExitTime(Device.Now + DailyDungeonInfo.GetCooldown(meters));
        string questTime = Invariant.Format(Now);
        Hero.lastCrusadeTimeStamp = questTime;
        PlayRun(level: 12, seconds: 900);

        Now += TimeSpan.FromHours(hoursLater);
        StartGameOn("laptop");
        if (!loadsAtStart)
        {
            TapMessageButton("buttonNo");
            LoadCloudSaveFromOptions();
        }
        TapMessageButton("buttonYes");
        var cloudHero = PlayerManager.GetPlayer(1);

        Assert.Equal(keepsPrizes ? 2 : 0, cloudHero.DungeonInfo.AwardedPrizes);
        Assert.Equal(hoursLater < 20, cloudHero.lastCrusadeTimeStamp == questTime);
        Assert.True(Subscriptions.IsSubscribed);
        Assert.True(SaveDataManager.Settings is { purchaseEpicCoinDoubler: true, purchaseDoubleXP: false });
        Assert.Equal(ServerManager.CurrentGlobalGoal!.id, SaveDataManager.SaveData.goalInformation!.oldGoal!.id);

        TapMessageButton("buttonNo");
        TestHelper.ClosePopups();
        RunSeconds(1);
        Tap("button2");

        Assert.Equal(0, PlayerManager.GetPlayer(0).currentGold);
        Assert.Equal(500, cloudHero.currentGold);
    }

    /// <summary>
    /// The hero ran 6000 meters, paid to enter the dungeon again, and ran 10 more. His cooldown belongs to the last 10
    /// meters, so it ends long before the day does.
    /// </summary>
    [Fact]
    public void Cloud_hero_does_not_get_the_dungeon_prizes_of_the_same_day_again()
    {
        StartGameOn("desk");
        Hero.DungeonInfo.AwardedPrizes = 2;
        Hero.DungeonInfo.AccumulatedDistance = 6010;
        Hero.furthestDailyDungeonDist = 6000;
        Hero.DungeonInfo.SetLastExitTime(Device.Now.AddSeconds(10 * Game.kDungeonSecondsPerMeter));
        DailyLoginManager.LoginCheck(Hero);
        TestHelper.ClosePopups();
        PlayRun(level: 12, seconds: 900);

        StartGameOn("laptop");
        TapMessageButton("buttonYes");

        Assert.Equal(2, Hero.DungeonInfo.AwardedPrizes);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Cloud_save_that_arrives_during_a_run_is_offered_after_the_run(bool isRequestedAtStart)
    {
        StartGameOn("desk");
        PlayRun(level: 12, seconds: 900);
        StartGameOn("laptop");
        TapMessageButton("buttonNo");
        if (isRequestedAtStart)
        {
            SaveDataManager.InitialSync_Begin();
        }
        else
        {
            Tap("buttonOptions");
            RunSeconds(0.5f);
            World.GetChild("buttonSync").Get<ButtonSync>()!.LoadCallback();
        }
        Game.StartGameMode(E.GameModes.Endless);
        RunSeconds(1);

        Assert.Equal("", MessageText);

        Game.StopGame();
        Game.UI.ShowPanel(UIManager.Panels.Player);
        RunSeconds(1);

        Assert.NotEmpty(Game.PopupM.activePopups);

        TapMessageButton("buttonYes");
        Assert.Equal(12, Hero.level);
        Assert.Empty(Game.PopupM.activePopups);
    }

    /// <summary>
    /// Changes the cloud save to the format of an earlier version, which identified the writer by the player's id. That
    /// version may also have counted more play time than the current one does.
    /// </summary>
    void ConvertCloudSaveToOldFormat(TimeSpan playedTime)
    {
        var cloudSave = JsonNode.Parse(File.ReadAllBytes(CloudFile))!;
        cloudSave["Writer"] = Services.Players.UserId;
        cloudSave["Played"] = playedTime.ToString();
        File.WriteAllText(CloudFile, cloudSave.ToString());
    }

    /// <param name="hasCopiedSaves">
    /// If true, the second machine started with a copy of the first machine's files, so both have the same player id.
    /// </param>
    /// <param name="hasOldFormat">If true, an earlier version of the game wrote the cloud save.</param>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void Machine_with_less_play_time_does_not_overwrite_the_cloud_save(bool hasCopiedSaves, bool hasOldFormat)
    {
        StartGameOn("desk");
        if (hasCopiedSaves)
        {
            _ = Services.Players.UserId;
            Preferences.Flush();
            Directory.CreateDirectory(Path.Combine(root, "laptop"));
            foreach (string file in Directory.GetFiles(Device.Folder)) File.Copy(file, file.Replace("desk", "laptop"));
        }
        PlayRun(level: 40, seconds: 9000);
        if (hasOldFormat) ConvertCloudSaveToOldFormat(TimeSpan.FromSeconds(9000));
        byte[] cloudSave = File.ReadAllBytes(CloudFile);

        StartGameOn("laptop");
        TapMessageButton("buttonNo");
        PlayRun(level: 4, seconds: 100);

        Assert.Equal(cloudSave, File.ReadAllBytes(CloudFile));
        Assert.True(ZelkCLOUD.HasLastSaveFailed);
    }

    [Fact]
    public void Machine_can_overwrite_its_own_cloud_save_from_an_earlier_version()
    {
        StartGameOn("desk");
        PlayRun(level: 12, seconds: 9000);
        ConvertCloudSaveToOldFormat(TimeSpan.FromSeconds(10_000));
        StartGameOn("desk");
        PlayRun(level: 13, seconds: 100);

        Assert.False(ZelkCLOUD.HasLastSaveFailed);
    }

    /// <summary>Cloud saves are compared by their play time, so no second of it may get lost by rounding.</summary>
    [Fact]
    public void Sign_in_keeps_the_total_play_time()
    {
        var save = SaveDataManager.SaveData;
        save.SessionCount = 3000;
        save.AverageSessionTime = 431;
        save.curSessionTime = 1200;
        Game.HandleAuthentication(true);

        Assert.Equal(3000 * 431 + 1200, save.AverageSessionTime * save.SessionCount + save.curSessionTime);
    }

    /// <summary>
    /// Other people may write to the cloud folder and read it. A symbolic link must not make the game overwrite or
    /// publish the player's private files.
    /// </summary>
    [SymbolicLinkFact]
    public void Symbolic_links_in_the_cloud_folder_are_not_followed()
    {
        string diary = Path.Combine(root, "diary.txt");
        File.WriteAllText(diary, "Dear diary");
        File.CreateSymbolicLink(CloudFile, diary);
        File.CreateSymbolicLink(CloudFile + ".new", diary);
        StartGameOn("desk");
        PlayRun(level: 12, seconds: 900);

        Assert.Equal("Dear diary", File.ReadAllText(diary));
        Assert.False(ZelkCLOUD.HasLastSaveFailed);
        Assert.Equal(diary, new FileInfo(CloudFile + ".unreadable").LinkTarget);
    }

    [Theory]
    [InlineData("missing folder", false)]
    [InlineData("unwritable", false)]
    [NamedPipeData("pipe that blocks", false)]
    [InlineData("half a file", true)]
    [InlineData("other JSON", true)]
    public void Broken_cloud_folder_shows_an_error_and_keeps_the_local_heroes(string problem, bool canSaveAgain)
    {
        StartGameOn("desk");
        PlayRun(level: 12, seconds: 900);
        string cloudSave = File.ReadAllText(CloudFile);
        File.Delete(CloudFile);
        switch (problem)
        {
            case "missing folder":
                Directory.Delete(CloudFolder);
                break;
            case "unwritable":
                Directory.CreateDirectory(CloudFile + ".new");
                break;
            case "pipe that blocks":
                // Opening a named pipe blocks until another process writes to it.
                Process.Start("mkfifo", CloudFile).WaitForExit();
                break;
            case "half a file":
                File.WriteAllText(CloudFile, cloudSave[..(cloudSave.Length / 2)]);
                break;
            default:
                File.WriteAllText(CloudFile, "{}");
                break;
        }

        StartGameOn("desk");
        LoadCloudSaveFromOptions();

        Assert.Contains("We couldn't load your Cloud data.", MessageText);

        TapMessageButton("buttonNo");
        Assert.Equal(12, Game.CurPlayer.level);

        PlayRun(level: 13, seconds: 100);
        Assert.Equal(canSaveAgain, File.Exists(CloudFile + ".unreadable"));
        Assert.Equal(!canSaveAgain, ZelkCLOUD.HasLastSaveFailed);

        StartGameOn("desk");
        Assert.Equal(13, Game.CurPlayer.level);
    }

    [Fact]
    public void Cloud_service_that_throws_exceptions_does_not_block_later_operations()
    {
        RunSeconds(1);
        Services.Cloud = new ThrowingCloud();
        List<byte[]?> results = [];
        ZelkCLOUD.SaveData([1]);
        ZelkCLOUD.LoadData(results.Add);

        Assert.Null(Assert.Single(results));
        Assert.Equal(CloudState.Idle, ZelkCLOUD.CurrentState);
    }

    sealed class ThrowingCloud : ICloudSlots
    {
        public bool IsAvailable => true;
        public string Location => "";

        public void Read(string name, Action<bool, byte[]?> answer) => throw new InvalidOperationException();

        public void Write(string name, byte[] data, TimeSpan played, string description, Action<bool> answer) =>
            throw new InvalidOperationException();
    }
}

/// <summary>
/// Marks a test that creates symbolic links. Windows allows that only to administrators and in Developer Mode.
/// </summary>
sealed class SymbolicLinkFactAttribute : FactAttribute
{
    public SymbolicLinkFactAttribute()
    {
        if (OperatingSystem.IsWindows()) Skip = "This test needs symbolic links.";
    }
}

/// <summary>Arguments for a test that creates a named pipe in a folder, which isn't possible on Windows.</summary>
sealed class NamedPipeDataAttribute : DataAttribute
{
    readonly object[] arguments;

    public NamedPipeDataAttribute(params object[] arguments)
    {
        this.arguments = arguments;
        if (OperatingSystem.IsWindows()) Skip = "This test needs a named pipe.";
    }

    public override IEnumerable<object[]> GetData(MethodInfo testMethod) => [arguments];
}
