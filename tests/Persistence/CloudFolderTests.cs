using System.Diagnostics;
using System.Text.Json.Nodes;
using Tests.Ui;
using Tormalyn;
using Tormalyn.Content;

namespace Tests.Persistence;

/// <summary>Two installations and the folder that they share.</summary>
public class CloudFolderTests : ScreenTestBase
{
    readonly string root;

    string Shared => Path.Combine(root, "shared");
    string Copy => Path.Combine(Shared, "PlayerData.json");

    public CloudFolderTests()
    {
        root = Device.Folder;
        Device.CloudFolder = Directory.CreateDirectory(Shared).FullName;
    }

    public override void Dispose()
    {
        Device.CloudFolder = null;
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    void StartOn(string machine)
    {
        Preferences.Flush();
        World.Reset();
        Device.Folder = Directory.CreateDirectory(Path.Combine(root, machine)).FullName;
        Preferences.Open(Path.Combine(Device.Folder, "preferences.json"));
        Start.Begin();
        RunSeconds(1);
    }

    static void Run(int level, float seconds)
    {
        (Game.CurPlayer.sawTutorial, Game.CurPlayer.level) = (true, level);
        SaveDataManager.SaveData.curSessionTime += seconds;
        Game.CurPlayer.statsOverall[(int)E.StatsOverall.TotalVellTime] += seconds;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        RunSeconds(1);
        Game.StopGame();
        RunSeconds(1);
        FileQueue.Finish();
    }

    static string Says => PopupManager.activeOtherUI is [.., var top] ? string.Join(' ', top.All<Label>().Select(label => label.Text)) : "";

    static void Answer(string button)
    {
        Finger.Tap(PopupManager.activeOtherUI[^1].All<ButtonOvi>().First(each => each.Object.Name == button).Object);
        RunSeconds(1);
    }

    static void AskForTheCopy()
    {
        Tap("buttonOptions");
        RunSeconds(0.5f);
        Tap("buttonSync");
        RunSeconds(0.5f);
        Answer("buttonYes");
    }

    [Fact]
    public void A_hero_goes_there_and_back_again()
    {
        StartOn("desk");
        var quest = ServerManager.CurrentGlobalGoal!;
        ServerManager.TryAddProgress(quest.Type, quest.Goal);
        Run(level: 12, seconds: 900);
        StartOn("laptop");
        Assert.Contains("levels: 12, 1 and 1", Says);
        Answer("buttonYes");
        Assert.Contains("Success!", Says);
        Assert.True(ServerManager.CurrentGlobalGoal!.IsReached);
        Assert.True(File.Exists(Path.Combine(Device.Folder, "tyd.before-cloud.dat")));
        Answer("buttonNo");
        Assert.Equal(12, Game.CurPlayer.level);
        Run(level: 13, seconds: 100);

        StartOn("desk");
        Answer("buttonNo");
        Assert.Equal(12, Game.CurPlayer.level);
        AskForTheCopy();
        Answer("buttonYes");
        StartOn("desk");
        Assert.Equal((13, ""), (Game.CurPlayer.level, Says));
    }

    /// <summary>
    /// He leaves the dungeon at noon. Its day ends 18 hours later, his quests after 20, and his wait after 4 seconds a
    /// meter, or a day.
    /// </summary>
    [Theory]
    [InlineData(true, 1, 1000, 0, true)]
    [InlineData(true, 1, 30_000, 0, true)]
    [InlineData(false, 17, 1000, -11, true)]
    [InlineData(false, 19, 1000, 13, false)]
    [InlineData(false, 19, 17_000, 0, false)]
    [InlineData(false, 24, 1000, 0, false)]
    [InlineData(true, 7 * 24, 1000, 0, false)]
    public void Fetched_heroes_are_brought_up_to_the_day(bool atTheStart, int hoursLater, int metres, int zone, bool keepsPrizes)
    {
        Device.TimeZone = TimeZoneInfo.CreateCustomTimeZone("home", TimeSpan.FromHours(zone), null, null);
        StartOn("desk");
        PlayerManager.SetCurrentPlayer(1);
        (Hero.iapCounts[StoreItemId.Vip], Hero.KeyItemInfo.keyItemLevels[KeyItemId.QuestScroll]) = (1, 1);
        Hero.KeyItemInfo.keyItems[KeyItemId.PhilosophersStone] = 1;
        (Hero.DungeonInfo.AwardedPrizes, Hero.DungeonInfo.AccumulatedDistance, Hero.furthestDailyDungeonDist) = (2, metres, metres);
        Hero.DungeonInfo.SetLastExitTime(Device.Now + DailyDungeonInfo.GetCooldown(metres));
        string quests = Hero.lastCrusadeTimeStamp = Invariant.Format(Now);
        Run(level: 12, seconds: 900);

        Now += TimeSpan.FromHours(hoursLater);
        StartOn("laptop");
        if (!atTheStart)
        {
            Answer("buttonNo");
            AskForTheCopy();
        }
        Answer("buttonYes");
        var fetched = PlayerManager.GetPlayer(1);
        Assert.Equal((keepsPrizes ? 2 : 0, hoursLater < 20), (fetched.DungeonInfo.AwardedPrizes, fetched.lastCrusadeTimeStamp == quests));
        Assert.True(Subscriptions.IsSubscribed && SaveDataManager.Settings is { purchaseEpicCoinDoubler: true, purchaseDoubleXP: false });
        Assert.Equal(ServerManager.CurrentGlobalGoal!.id, SaveDataManager.SaveData.goalInformation!.oldGoal!.id);

        Answer("buttonNo");
        TestHelper.ClosePopups();
        RunSeconds(1);
        Tap("button2");
        Assert.Equal((0, 500), (PlayerManager.GetPlayer(0).currentGold, fetched.currentGold));
    }

    /// <summary>The wait after a short run that he has paid for is no measure of the long one before it.</summary>
    [Fact]
    public void Who_was_greeted_today_keeps_the_days_prizes_taken()
    {
        StartOn("desk");
        (Hero.DungeonInfo.AwardedPrizes, Hero.DungeonInfo.AccumulatedDistance, Hero.furthestDailyDungeonDist) = (2, 6010, 6000);
        Hero.DungeonInfo.SetLastExitTime(Device.Now.AddSeconds(10 * Game.kDungeonSecondsPerMeter));
        DailyLoginManager.LoginCheck(Hero);
        TestHelper.ClosePopups();
        Run(level: 12, seconds: 900);
        StartOn("laptop");
        Answer("buttonYes");
        Assert.Equal(2, Hero.DungeonInfo.AwardedPrizes);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_late_copy_is_offered_when_the_run_is_over(bool atTheStart)
    {
        StartOn("desk");
        Run(level: 12, seconds: 900);
        StartOn("laptop");
        Answer("buttonNo");
        if (atTheStart) SaveDataManager.InitialSync_Begin();
        else
        {
            Tap("buttonOptions");
            RunSeconds(0.5f);
            World.GetChild("buttonSync").Get<ButtonSync>()!.LoadCallback();
        }
        Game.StartGameMode(E.GameModes.Endless);
        RunSeconds(1);
        Assert.Equal("", Says);

        Game.StopGame();
        Game.UI.ShowPanel(UIManager.Panels.Player);
        RunSeconds(1);
        Assert.NotEmpty(Game.PopupM.activePopups);
        Answer("buttonYes");
        Assert.Equal(12, Hero.level);
        Assert.Empty(Game.PopupM.activePopups);
    }

    /// <summary>
    /// As an earlier version wrote it: with the player's id, and perhaps with hours that it has forgotten since.
    /// </summary>
    void MakeCopyOlder(TimeSpan played)
    {
        var copy = JsonNode.Parse(File.ReadAllBytes(Copy))!;
        (copy["Writer"], copy["Played"]) = (Services.Players.UserId, played.ToString());
        File.WriteAllText(Copy, copy.ToString());
    }

    /// <summary>He may have begun there with a copy of the veteran's saved games, and so with his id.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void A_beginner_on_another_machine_does_not_overwrite_a_veteran(bool beganWithACopy, bool isOlder)
    {
        StartOn("desk");
        if (beganWithACopy)
        {
            _ = Services.Players.UserId;
            Preferences.Flush();
            Directory.CreateDirectory(Path.Combine(root, "laptop"));
            foreach (string file in Directory.GetFiles(Device.Folder)) File.Copy(file, file.Replace("desk", "laptop"));
        }
        Run(level: 40, seconds: 9000);
        if (isOlder) MakeCopyOlder(TimeSpan.FromSeconds(9000));
        byte[] veteran = File.ReadAllBytes(Copy);
        StartOn("laptop");
        Answer("buttonNo");
        Run(level: 4, seconds: 100);
        Assert.Equal(veteran, File.ReadAllBytes(Copy));
        Assert.True(ZelkCLOUD.HasLastSaveFailed);
    }

    [Fact]
    public void Who_comes_from_an_earlier_version_still_replaces_his_own_copy()
    {
        StartOn("desk");
        Run(level: 12, seconds: 9000);
        MakeCopyOlder(TimeSpan.FromSeconds(10_000));
        StartOn("desk");
        Run(level: 13, seconds: 100);
        Assert.False(ZelkCLOUD.HasLastSaveFailed);
    }

    /// <summary>The cloud goes by it.</summary>
    [Fact]
    public void A_start_forgets_no_played_time()
    {
        var save = SaveDataManager.SaveData;
        (save.SessionCount, save.AverageSessionTime, save.curSessionTime) = (3000, 431, 1200);
        Game.HandleAuthentication(true);
        Assert.Equal(3000 * 431 + 1200, save.AverageSessionTime * save.SessionCount + save.curSessionTime);
    }

    /// <summary>Others may write to the folder, and read what lies there.</summary>
    [Fact]
    public void A_link_in_the_folder_opens_no_other_file()
    {
        string diary = Path.Combine(root, "diary.txt");
        File.WriteAllText(diary, "Dear diary");
        File.CreateSymbolicLink(Copy, diary);
        File.CreateSymbolicLink(Copy + ".new", diary);
        StartOn("desk");
        Run(level: 12, seconds: 900);
        Assert.Equal("Dear diary", File.ReadAllText(diary));
        Assert.Equal((false, diary), (ZelkCLOUD.HasLastSaveFailed, new FileInfo(Copy + ".unreadable").LinkTarget));
    }

    [Theory]
    [InlineData("missing", false)]
    [InlineData("unwritable", false)]
    [InlineData("hanging", false)]
    [InlineData("half a file", true)]
    [InlineData("another's file", true)]
    public void A_bad_folder_is_told_and_costs_no_hero(string trouble, bool takesTheNextCopy)
    {
        StartOn("desk");
        Run(level: 12, seconds: 900);
        string whole = File.ReadAllText(Copy);
        File.Delete(Copy);
        if (trouble == "missing") Directory.Delete(Shared);
        else if (trouble == "unwritable") Directory.CreateDirectory(Copy + ".new");
        // Who opens a pipe waits until somebody writes into it.
        else if (trouble == "hanging") Process.Start("mkfifo", Copy).WaitForExit();
        else File.WriteAllText(Copy, trouble == "half a file" ? whole[..(whole.Length / 2)] : "{}");

        StartOn("desk");
        AskForTheCopy();
        Assert.Contains("We couldn't load your Cloud data.", Says);
        Answer("buttonNo");
        Assert.Equal(12, Game.CurPlayer.level);
        Run(level: 13, seconds: 100);
        Assert.Equal((takesTheNextCopy, !takesTheNextCopy), (File.Exists(Copy + ".unreadable"), ZelkCLOUD.HasLastSaveFailed));
        StartOn("desk");
        Assert.Equal(13, Game.CurPlayer.level);
    }

    sealed class BrokenCloud : ICloudSlots
    {
        public bool IsAvailable => true;
        public string Location => "";
        public void Read(string name, Action<bool, byte[]?> answer) => throw new InvalidOperationException();
        public void Write(string name, byte[] data, TimeSpan played, string description, Action<bool> answer) =>
            throw new InvalidOperationException();
    }

    [Fact]
    public void A_service_that_throws_holds_nobody_up()
    {
        RunSeconds(1);
        Services.Cloud = new BrokenCloud();
        List<byte[]?> answers = [];
        ZelkCLOUD.SaveData([1]);
        ZelkCLOUD.LoadData(answers.Add);
        Assert.Null(Assert.Single(answers));
        Assert.Equal(CloudState.Idle, ZelkCLOUD.CurrentState);
    }
}
