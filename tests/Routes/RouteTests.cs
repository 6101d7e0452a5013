using Tests.Bot;
using Tormalyn;

namespace Tests.Routes;

/// <summary>
/// Every screen is reached from the title by taps, and left again. <see cref="RouteWalker"/> tells how a route is read.
/// </summary>
public class RouteTests : GameTestBase
{
    const string home = "button1 [Player] ", modes = home + "buttonPlay [GameMode] ",
        map = modes + "containerAdventure/buttonGo [WorldMap] ";
    const string classic = modes + "containerEndless/buttonGo containerClassic/buttonGo [HUD] ";
    const string dungeon = modes + "containerDailyDungeon/buttonGo [DungeonMain] ";
    const string quit = " buttonPause [Options] buttonQuit [Confirmation] buttonYes [GameOver] ";

    /// <summary>
    /// The hero is a veteran who has heard all that is told only once, and <see cref="Before"/> is what else he has
    /// done. He comes back on <see cref="Day"/>, and <see cref="Published"/> is a publisher's settings in place of the
    /// shipped ones. <see cref="Then"/> opens what no tap does.
    /// </summary>
    sealed record Way(string Route, Action? Before = null, DateTime? Day = null, string? Published = null, Action? Then = null);

    static readonly Dictionary<string, Way> ways = new()
    {
        ["title"] = new("buttonOptions [Options] buttonCredits [Credits] buttonOkay [Options] buttonOkay [MainMenu]"
            + " buttonLeaderboard [Ranks] buttonClose"),
        ["new hero"] = new("button2 [Intro] buttonContinue [Instructions] strike block charge [HUD]" + quit
            + "buttonRetry [HUD]" + quit + "buttonOkay [DailyLogin] [Prize] buttonOkay buttonClose [Info] buttonOkay [VIP] closeButton"),
        ["erasing"] = new(home
            + "buttonOptions [Options] buttonMoreOptions [MoreOptions] buttonOkay buttonDelete buttonYes buttonYes [MainMenu]"
            + " button1 [Intro] buttonContinue [Instructions] strike block charge [HUD]" + quit
            + "buttonOkay [Info] buttonOkay [VIP] closeButton"),
        ["shops"] = new(home
            + "buttonGear [GearShop] buttonMore [GoldShop] buttonBuyGold [PurchaseComplete] buttonOkay buttonClose buttonClose"
            + " buttonSpells [Spells] buttonClose buttonGoldShop [PremiumShop] FreeChest [LootOpen] Okay [PremiumShop] buttonClose"),
        ["buffs"] = new(home + "buttonItems [Items] buttonBuffsTab [Squire] Close [Items] BotBuy [BoostIAP] [Items] buttonClose"),
        ["books"] = new(home + "buttonAttributes [AllAttributes] buttonClose buttonMeanings [Attributes] buttonOkay"
            + " buttonAchievements [Achievements] buttonClose buttonBeastiary [Beastiary] buttonClose buttonStats [Stats] buttonClose"
            + " buttonRunes [RuneShop] Main_buttonClose"),
        ["skills"] = new(home + "buttonLevelUp [LevelUp] buttonSkills [Skills] buttonClose [LevelUp] buttonClose",
            () => Hero.skillPoints = 3),
        ["pets"] = new(home + "buttonTab2 cmpPetCharmIcon0/spriteIcon [PetCharm] buttonClose buttonOrbShop [PetOrbShop] buttonClose"),
        ["legend"] = new(home + "buttonTab3 buttonBonuses [LegendBonus] buttonClose"
            + " buttonLegend [Legend] buttonYes buttonYes [LegendComplete] buttonClose", () => Hero.level = 200),
        ["quests"] = new(home + "spriteQuest [Quest] Reward [ZelkPrize] Okay [Quest] Close buttonPartyQuest [PartyQuest] Okay",
            FinishQuest),
        ["packs"] =
            new(home + "buttonBundle [BundlesOffer] CmpBundleItem [BundleInfo] buttonClose buttonMerchant [BundleOffer] buttonClose"),
        ["second pack"] = new(home + "buttonBundle buttonMerchant [BundleOfferII] buttonClose", () => Hero.purhchasedBundles[0] = 1),

        ["fifth day"] = new("button1 [DailyLogin] [DailyPrize] knock [Prize] buttonOkay [DailyLogin] buttonClose",
            () => (Hero.LoginInfo.LoginStreak, Hero.LoginInfo.LastLoginTime) = (3, Invariant.Format(DayWithoutEvents.AddDays(-1)))),
        ["Friday"] = new("button1 [Promo] buttonClose", Day: new(2026, 3, 6)),
        ["next week"] = new("[PartyPrize] Okay", HelpTheParty, Day: new(2026, 3, 11)),
        ["market days"] = new("[SaleActive] buttonClose", Day: new(2026, 3, 21)),
        ["winter"] = new(home + "buttonHolidayShop [HolidayShop] Close", Day: new(2026, 12, 16)),

        ["map"] = new(map
            + "buttonTickets/buttonMore [TicketShop] buttonClose node0 [NodeEndless] buttonClose node1 [NodeStory] buttonClose"
            + " node2 [NodeBattle] buttonClose node59 [NodeMerchant] buttonYes [ItemShop] buttonClose"),
        ["challenge"] = new(map + "node46 [NodeChallenge] buttonPlay [HUD] fight [ConsolationPrize] knock [Prize] buttonOkay"
            + " [ChallengeOver] buttonClose", WinAllPrizes),
        ["archery"] = new(modes + "containerMiniGames/buttonGo [MiniGames] Close containerAdventure/buttonGo"
            + " node53 [NodeMinigame] buttonPlay [Minigame] rest [ChallengeOver] buttonClose"),
        ["boss"] = new(classic + "fight [Dialog] buttonNext fight [LevelEnd] knock [HUD]" + quit + "buttonOkay"),
        ["fall"] = new(classic + "rest [Revive] Main_buttonClose [GameOver] buttonOkay",
            () => Hero.KeyItemInfo.keyItems[KeyItemId.FairysBlessing] = 1),
        ["dungeon"] = new(dungeon + "buttonItem [DungeonReward] buttonOkay buttonPlay [Confirmation] buttonYes [HUD]"
            + " buttonMod [DungeonMod] buttonOkay win buttonSetDesc [DungeonLevSetDesc] knock [HUD] stand [DungeonShop] buttonClose"
            + " fountain [DungeonFountain] knock [Prize] buttonOkay buttonClose" + quit + "buttonOkay",
            // Today's first prize falls on the last steps before the resting place.
            Then: () => Game.CurDungeonInfo.AwardedPrizes = 1),
    };

    /// <summary>Why no player gets there, and what opens it all the same.</summary>
    static readonly Dictionary<string, (string Reason, Way Way)> closed = new()
    {
        ["Birthday"] = ("The anniversary was in October 2016.",
            new("button1 [Birthday] buttonOkay buttonOkay buttonOkay buttonOkay", Day: new(2016, 10, 12))),
        ["News"] = ("Only a publisher has news.", new("[News] buttonClose", Published: """
            "Platforms": [{ "Name": "android", "Notification": { "Id": 1, "Title": "Hello", "Message": "Good news" } }]
            """)),
        ["Cheats"] = ("Only the developers' game has them.", new("[Cheats] buttonOkay", Then: OpenCheats)),
        ["RuneEquip"] = ("The rune page does its work itself.",
            new("[RuneEquip] EquipSlot_0 [RuneShop] Inv_buttonClose Main_buttonClose", Then: OpenRuneEquip)),
        ["Pause"] = ("The one pause button of a run opens the options.", new("[Pause] knock [HUD]" + quit + "buttonOkay", Then: OpenPause)),
        ["GamePromo"] = ("There is no other game.",
            new(classic + "fight [GamePromo] noThanksButton [LevelEnd] knock [HUD]" + quit + "buttonOkay", Published: """
            "GamePromoDef": { "StartTime": "1/1/2026 12:00:00 AM", "EndTime": "1/1/2027 12:00:00 AM",
                "MinimumTimeMins": 0, "FollowURL": "https://example.com/" }
            """)),
    };

    public static TheoryData<string> Names => [.. ways.Keys, .. closed.Keys];

    static PlayerDef Hero => PlayerManager.CurPlayer;

    [Theory, MemberData(nameof(Names))]
    public void There_and_back(string name)
    {
        var way = ways.GetValueOrDefault(name) ?? closed[name].Way;
        RunSeconds(1);
        BeVeteran(way.Day ?? DayWithoutEvents);
        way.Before?.Invoke();
        ComeBack(way.Day ?? DayWithoutEvents, way.Published);
        way.Then?.Invoke();
        var walker = new RouteWalker();
        walker.Follow(way.Route);
        walker.ReturnToTitle();
    }

    [Fact]
    public void Every_screen_has_a_way_or_a_reason_why_not()
    {
        var all = Enum.GetNames<E.PopupList>().Concat(Enum.GetNames<UIManager.Panels>())
            .Where(name => name != nameof(UIManager.Panels.none));
        var walked = ways.Values.SelectMany(way => RouteWalker.GetScreens(way.Route));
        string[] unreached = [.. all.Except(walked)];
        Assert.Empty(unreached.Except(closed.Keys).Select(name => $"{name}: no route in ways has it"));
        Assert.Empty(closed.Keys.Except(unreached).Select(name => $"{name}: take it out of closed"));
    }

    static void BeVeteran(DateTime lastSeen)
    {
        HeroSetup.CreateHero(90);
        var hero = Hero;
        SaveDataManager.SaveData.goalInformation = null;
        (hero.highScore, hero.seenVIPPopup, hero.LoginInfo.LastLoginTime, hero.currencyChallengeTickets) =
            (100, true, Invariant.Format(lastSeen), 5);
        foreach (int key in (int[])[KeyItemId.Leash, KeyItemId.EpicKey, KeyItemId.WorldMap, KeyItemId.LegendsBadge, KeyItemId.QuestScroll,
            KeyItemId.RuneTablet]) hero.KeyItemInfo.keyItems[key] = 1;
        TestHelper.MarkAllTipsSeen();
        foreach (int node in GameDetails.mapNodePath) hero.MapInfo.nodeStatus[node] = 1;
    }

    static void FinishQuest()
    {
        Hero.crusades = [.. CrusadeManager.GenerateDailyCrusades(Hero, 3)];
        (Hero.crusades[0].status, Hero.lastCrusadeTimeStamp) = (CrusadeStatus.completed, Invariant.Format(DayWithoutEvents));
    }

    static void HelpTheParty()
    {
        ComeBack(DayWithoutEvents);
        ServerManager.TryAddProgress(ServerManager.CurrentGlobalGoal!.Type);
    }

    static void WinAllPrizes()
    {
        for (int i = 0; i < Hero.MapInfo.prizesCollected.Count; i++) Hero.MapInfo.prizesCollected[i] = 1;
    }

    static void OpenCheats()
    {
        Dbg.IsDebug = true;
        PopupCheats.Open();
    }

    static void OpenPause()
    {
        new RouteWalker().Follow(classic);
        Game.PopupM.SetActivePopup(E.PopupList.Pause);
    }

    static void OpenRuneEquip()
    {
        Hero.inventoryRunes = [new RuneDef { id = 1, stackAmount = 1, attribsApplied = [E.Attribs.Damage], attribsAppliedLevel = [3] }];
        new RouteWalker().Follow(home + "buttonRunes [RuneShop] EquipSlot_0 buttonSelect");
        PopupManager.ShowRuneEquip();
    }

    static void ComeBack(DateTime day, string? published = null)
    {
        SaveDataManager.SavePlayerData();
        Restart(timeAway: day.Date.AddHours(12) - Now);
        RunSeconds(1);
        if (published is null) return;
        Web.Client = new Publisher(Web.Client, published);
        Game.Server.Init(Game.HandleServerSettings);
        RunSeconds(1);
    }

    sealed class Publisher(IWebClient home, string settings) : IWebClient
    {
        public bool IsReachable => true;
        public WebRequest Ping(string address) => home.Ping(address);
        public WebRequest Post(string address, IReadOnlyList<(string, string)> fields) => home.Post(address, fields);

        public WebRequest Get(string address)
        {
            if (!address.StartsWith(Endpoints.Settings)) return home.Get(address);
            var request = new WebRequest();
            request.Complete(ServerManager.Decrypt("{" + settings + "}"));
            return request;
        }
    }
}
