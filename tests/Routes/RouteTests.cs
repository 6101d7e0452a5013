/*
 * Drives the real game through routes written as strings of steps, where a name in brackets is a
 * screen that has to appear. A test case looks up its route by name, prepares a hero, restarts the
 * game on a chosen day and lets a RouteWalker follow the steps. Most of the work happens on the
 * global game state (save data, current player, clock, web client), so the order of these calls
 * matters. A second test never plays: it compares the screens named in the routes with the enums
 * of popups and panels.
 */
using Tests.Bot;
using Tormalyn;

namespace Tests.Routes;

/// <summary>
/// Opens every screen of the game by tapping, and returns to the title screen. See <see cref="RouteWalker"/> for the
/// steps of a route.
/// </summary>
public class RouteTests : GameTestBase
{
    // The steps to some screens from which many routes continue.
    const string home = "button1 [Player] ";
    /// <summary>
    /// These constants build on each other and begin at the title screen, so a route uses only one
    /// of them as its start: modes already contains the steps of home. The space at the end keeps
    /// the last step apart from the text that follows.
    /// </summary>
    const string modes = home + "buttonPlay [GameMode] ";
    const string map = modes + "containerAdventure/buttonGo [WorldMap] ";
    const string classic = modes + "containerEndless/buttonGo containerClassic/buttonGo [HUD] ";
    const string dungeon = modes + "containerDailyDungeon/buttonGo [DungeonMain] ";
    /// <summary>
    /// Unlike the constants above, this is a middle part. It needs a run in progress and stops at
    /// [GameOver], so the route has to go on with a button of that screen, such as buttonRetry or
    /// buttonOkay.
    /// </summary>
    const string quit = " buttonPause [Options] buttonQuit [Confirmation] buttonYes [GameOver] ";

    /// <summary>A route for an experienced hero, who no longer gets tips and introductions.</summary>
    /// <param name="Before">Changes the hero before the game is restarted.</param>
    /// <param name="Day">The day on which the player follows the route.</param>
    /// <param name="Published">Settings that a server sends, as JSON.</param>
    /// <param name="Then">Called after the restart, for example to open a screen that has no button.</param>
    /// <param name="IsOnce">True if a part of the route is only possible once after a start of the game.</param>
    sealed record Route(string Steps, Action? Before = null, DateTime? Day = null, string? Published = null,
        Action? Then = null, bool IsOnce = false);

    /// <summary>
    /// The keys are the names of the test cases and must differ from those in unreachableScreens,
    /// because a lookup finds this dictionary first. The screens in brackets also count as visited
    /// in the coverage test. Unless IsOnce is set, a route is followed twice, so its Before and
    /// Then actions must work twice in the same session.
    /// </summary>
    static readonly Dictionary<string, Route> routes = new()
    {
        ["title"] = new("""
            buttonOptions [Options] buttonCredits [Credits] buttonOkay [Options] buttonOkay [MainMenu]
            buttonLeaderboard [Ranks] buttonClose
            """),
        ["new hero"] = new($"""
            button2 [Intro] buttonContinue [Instructions] attack block charge [HUD] {quit} buttonRetry [HUD] {quit}
            buttonOkay [DailyLogin] [Prize] buttonOkay buttonClose [Info] buttonOkay [VIP] closeButton
            """, IsOnce: true),
        ["delete hero"] = new($"""
            {home} buttonOptions [Options] buttonMoreOptions [MoreOptions] buttonOkay
            buttonDelete buttonYes buttonYes [MainMenu]
            button1 [Intro] buttonContinue [Instructions] attack block charge [HUD] {quit}
            buttonOkay [Info] buttonOkay [VIP] closeButton
            """),
        ["shops"] = new($"""
            {home} buttonGear [GearShop] buttonMore [GoldShop] buttonBuyGold [PurchaseComplete] buttonOkay
            buttonClose buttonClose buttonSpells [Spells] buttonClose
            buttonGoldShop [PremiumShop] FreeChest [LootOpen] Okay [PremiumShop] buttonClose
            """),
        ["buffs"] = new($"""
            {home} buttonItems [Items] buttonBuffsTab [Squire] Close [Items] BotBuy [BoostIAP] [Items] buttonClose
            """),
        ["hero details"] = new($"""
            {home} buttonAttributes [AllAttributes] buttonClose buttonMeanings [Attributes] buttonOkay
            buttonAchievements [Achievements] buttonClose buttonBeastiary [Beastiary] buttonClose
            buttonStats [Stats] buttonClose buttonRunes [RuneShop] Main_buttonClose
            """),
        ["skills"] = new($"""
            {home} buttonLevelUp [LevelUp] buttonSkills [Skills] buttonClose [LevelUp] buttonClose
            """,
            Before: () => Hero.skillPoints = 3),
        ["pets"] = new($"""
            {home} buttonTab2 cmpPetCharmIcon0/spriteIcon [PetCharm] buttonClose
            buttonOrbShop [PetOrbShop] buttonClose
            """),
        ["legend"] = new($"""
            {home} buttonTab3 buttonBonuses [LegendBonus] buttonClose
            buttonLegend [Legend] buttonYes buttonYes [LegendComplete] buttonClose
            """,
            Before: () => Hero.level = 200),
        ["quests"] = new($"""
            {home} spriteQuest [Quest] Reward [ZelkPrize] Okay [Quest] Close buttonPartyQuest [PartyQuest] Okay
            """,
            CompleteQuest),
        ["bundles"] = new($"""
            {home} buttonBundle [BundlesOffer] CmpBundleItem [BundleInfo] buttonClose
            buttonMerchant [BundleOffer] buttonClose
            """),
        ["second bundle"] = new($"""
            {home} buttonBundle buttonMerchant [BundleOfferII] buttonClose
            """,
            Before: () => Hero.purhchasedBundles[0] = 1),

        ["login prize"] = new("""
            button1 [DailyLogin] [DailyPrize] tap [Prize] buttonOkay [DailyLogin] buttonClose
            """,
            LogInForThreeDays, IsOnce: true),
        ["promotion"] = new("button1 [Promo] buttonClose", Day: new(2026, 3, 6), IsOnce: true),
        ["party quest prize"] = new("[PartyPrize] Okay", ContributeToPartyQuest, Day: new(2026, 3, 11), IsOnce: true),
        ["sale"] = new("[SaleActive] buttonClose", Day: new(2026, 3, 21), IsOnce: true),
        ["holiday shop"] = new($"{home} buttonHolidayShop [HolidayShop] Close", Day: new(2026, 12, 16)),

        ["map"] = new($"""
            {map} buttonTickets/buttonMore [TicketShop] buttonClose
            buttonShop [PremiumShop] buttonClose
            node0 [NodeEndless] buttonClose node1 [NodeStory] buttonClose node2 [NodeBattle] buttonClose
            node59 [NodeMerchant] buttonYes [ItemShop] buttonClose
            """),
        ["challenge"] = new($"""
            {map} node46 [NodeChallenge] buttonPlay [HUD] fight [ConsolationPrize]
            tap [Prize] buttonOkay [ChallengeOver] buttonClose
            """,
            CollectAllMapPrizes),
        ["archery"] = new($"""
            {modes} containerMiniGames/buttonGo [MiniGames] Close
            containerAdventure/buttonGo node53 [NodeMinigame] buttonPlay [Minigame] idle [ChallengeOver]
            buttonLeaderboard [Ranks] buttonClose [ChallengeOver] buttonClose
            """),
        ["boss"] = new($"""
            {classic} fight [Dialog] buttonNext fight [LevelEnd] tap [HUD] {quit} buttonOkay
            """),
        ["defeat"] = new($"""
            {classic} defeat [Revive] Main_buttonClose [GameOver] buttonOkay
            """,
            Before: () => Hero.KeyItemInfo.keyItems[KeyItemId.FairysBlessing] = 1),
        ["dungeon"] = new($"""
            {dungeon} buttonItem [DungeonReward] buttonOkay buttonPlay [Confirmation] buttonYes [HUD]
            buttonMod [DungeonMod] buttonOkay fightHealed buttonSetDesc [DungeonLevSetDesc] tap [HUD]
            shop [DungeonShop] buttonClose fountain [DungeonFountain] tap [Prize] buttonOkay buttonClose
            {quit} buttonOkay
            """,
            // Skip the first prize of the day, which the hero would win just before the resting place.
            Then: () => Game.CurDungeonInfo.AwardedPrizes = 1),
    };

    /// <summary>
    /// Screens that players can't open, each with the reason and a route that opens it with the help of the test.
    /// </summary>
    static readonly Dictionary<string, (string Reason, Route Route)> unreachableScreens = new()
    {
        ["Birthday"] = ("The anniversary was in October 2016.", new("""
            button1 [Birthday] buttonOkay buttonOkay buttonOkay buttonOkay
            """,
            Day: new(2016, 10, 12), IsOnce: true)),
        ["News"] = ("The local server has no news.", new("[News] buttonClose", Published: """
            "Platforms": [{ "Name": "android", "Notification": { "Id": 1, "Title": "Hello", "Message": "Good news" } }]
            """, IsOnce: true)),
        ["Cheats"] = ("They only exist with the option --debug.", new("[Cheats] buttonOkay", Then: OpenCheats)),
        ["RuneEquip"] = ("The rune shop equips runes itself.", new("""
            [RuneEquip] EquipSlot_0 [RuneShop] Inv_buttonClose Main_buttonClose
            """,
            Then: OpenRuneEquip)),
        ["Pause"] = ("The pause button opens the options instead.", new($"""
            [Pause] tap [HUD] {quit} buttonOkay
            """,
            Then: OpenPause)),
        ["GamePromo"] = ("There is no other game to advertise.", new($"""
            {classic} fight [GamePromo] noThanksButton [LevelEnd] tap [HUD] {quit} buttonOkay
            """,
            Published: """
            "GamePromoDef": { "StartTime": "1/1/2026 12:00:00 AM", "EndTime": "1/1/2027 12:00:00 AM",
                "MinimumTimeMins": 0, "FollowURL": "https://example.com/" }
            """, IsOnce: true)),
    };

    /// <summary>
    /// Only the names are passed, because Route is private and can't be part of the type of a
    /// public member.
    /// </summary>
    public static TheoryData<string> RouteNames => [.. routes.Keys, .. unreachableScreens.Keys];

    /// <summary>
    /// Looked up again at each use. The actions in the static dictionaries therefore change the
    /// hero who is current when they run, not the one from the time when the dictionaries were
    /// built.
    /// </summary>
    static PlayerDef Hero => PlayerManager.CurPlayer;

    [Theory, MemberData(nameof(RouteNames))]
    public void Player_can_open_all_screens_of_the_route_and_return_to_the_title(string name)
    {
        // A name that is in neither dictionary makes the indexer throw a KeyNotFoundException.
        var route = routes.GetValueOrDefault(name) ?? unreachableScreens[name].Route;
        var day = route.Day ?? DayWithoutEvents;
        RunSeconds(1);
        // The last login is on the day of the restart, so a route doesn't meet [DailyLogin] unless
        // its Before action sets an earlier login. The hero has to exist before that action
        // changes him.
        CreateExperiencedHero(lastLogin: day);
        // This comes before the restart because RestartOn saves the player data first, and the
        // save then includes these changes.
        route.Before?.Invoke();
        RestartOn(day, route.Published);
        route.Then?.Invoke();

        var firstWaits = FollowToTitle(route);
        if (route.IsOnce) return;

        // The next hero plays without a restart. Everything has to work for him too, and as fast.
        CreateExperiencedHero(lastLogin: day);
        // No restart comes between these two actions now, and the clock runs on from the first
        // pass. The only Before action that restarts the game itself, ContributeToPartyQuest,
        // belongs to a route with IsOnce and doesn't get here.
        route.Before?.Invoke();
        route.Then?.Invoke();
        var secondWaits = FollowToTitle(route);
        // Zip pairs the waits by position, which fits because both passes follow the same steps.
        // Waits of the walkers that a Then action creates are not in these lists.
        foreach (var (first, second) in firstWaits.Zip(secondWaits))
        {
            // Either pass may be the slow one, so the limit is based on the shorter wait. The
            // constant part keeps short waits from failing over a few frames: after 10 frames, the
            // other pass may take up to 159, and after 100 frames up to 519.
            int shorter = Math.Min(first.Frames, second.Frames);
            int longer = Math.Max(first.Frames, second.Frames);
            Assert.True(longer < 4 * shorter + 120,
                $"{first.Step} comes after {first.Frames} frames, but the second time after {second.Frames}.");
        }
    }

    /// <summary>
    /// Checks the lists in both directions, so neither a new screen nor an outdated entry in
    /// unreachableScreens goes unnoticed. It only reads the text of the steps; whether they work is
    /// left to the other test.
    /// </summary>
    [Fact]
    public void Every_screen_is_opened_by_a_test_or_listed_as_unreachable()
    {
        var screens = Enum.GetNames<E.PopupList>().Concat(Enum.GetNames<UIManager.Panels>())
            .Where(name => name != nameof(UIManager.Panels.none));
        // The routes in unreachableScreens are left out on purpose. If they counted, their screens
        // would be visited, and the last check would reject the very entries that explain them.
        var visitedScreens = routes.Values.SelectMany(route => RouteWalker.GetScreens(route.Steps));
        string[] unvisitedScreens = [.. screens.Except(visitedScreens)];
        Assert.Empty(unvisitedScreens.Except(unreachableScreens.Keys)
            .Select(name => $"{name}: add a route with this screen to {nameof(routes)}"));
        // An entry fails here if a normal route names its screen, or if no popup or panel has that
        // name. For example, [Pause] in one of the routes would make the entry "Pause" fail.
        Assert.Empty(unreachableScreens.Keys.Except(unvisitedScreens)
            .Select(name => $"{name}: remove this screen from {nameof(unreachableScreens)}"));
    }

    /// <summary>Follows a route and returns to the title screen. Returns how long each step had to wait.</summary>
    static List<(string Step, int Frames)> FollowToTitle(Route route)
    {
        // A new walker for each pass keeps its waits apart from those of the other pass.
        var walker = new RouteWalker();
        walker.Follow(route.Steps);
        // Routes can end on other screens, but the second pass starts with the steps from the
        // title screen again.
        walker.ReturnToTitle();
        return walker.Waits;
    }

    /// <summary>
    /// Sets up the state that the routes take for granted. Call it before an action that changes
    /// the hero, since it makes a new one and would discard the change.
    /// </summary>
    static void CreateExperiencedHero(DateTime lastLogin)
    {
        HeroSetup.CreateHero(90);
        // This belongs to the save data and not to the hero, so it is cleared separately.
        SaveDataManager.SaveData.goalInformation = null;
        Hero.highScore = 100;
        Hero.seenVIPPopup = true;
        Hero.LoginInfo.LastLoginTime = Invariant.Format(lastLogin);
        Hero.currencyChallengeTickets = 5;

        // The numbers are indexes into the hero's key items. FairysBlessing is missing here
        // because the route "defeat" adds it itself before it expects [Revive].
        int[] keyItems =
        [
            KeyItemId.Leash, KeyItemId.EpicKey, KeyItemId.WorldMap,
            KeyItemId.LegendsBadge, KeyItemId.QuestScroll, KeyItemId.RuneTablet,
        ];
        foreach (int keyItem in keyItems) Hero.KeyItemInfo.keyItems[keyItem] = 1;
        TestHelper.MarkAllTipsSeen();
        // The routes tap nodes such as node46 and node59 directly, without playing the ones before
        // them.
        foreach (int node in GameDetails.mapNodePath) Hero.MapInfo.nodeStatus[node] = 1;
    }

    static void LogInForThreeDays()
    {
        Hero.LoginInfo.LoginStreak = 3;
        // The route has no Day of its own, so the game restarts on DayWithoutEvents, exactly one
        // day after this login. If the route gets another day, this date has to move with it.
        Hero.LoginInfo.LastLoginTime = Invariant.Format(DayWithoutEvents.AddDays(-1));
    }

    static void CompleteQuest()
    {
        Hero.crusades = [.. CrusadeManager.GenerateDailyCrusades(Hero, 3)];
        Hero.crusades[0].status = CrusadeStatus.completed;
        // The same day as the one on which the route "quests" runs, because that route sets no
        // Day.
        Hero.lastCrusadeTimeStamp = Invariant.Format(DayWithoutEvents);
    }

    static void ContributeToPartyQuest()
    {
        // The progress has to be added while the clock is at an earlier day than that of the
        // route. The test then restarts a second time, on the route's own day, when [PartyPrize]
        // is expected.
        RestartOn(DayWithoutEvents);
        // There must be a current goal on this day; without one, reading its type throws an
        // exception.
        ServerManager.TryAddProgress(ServerManager.CurrentGlobalGoal!.Type);
    }

    /// <summary>
    /// Used by the route "challenge", which expects [ConsolationPrize] after its fight.
    /// </summary>
    static void CollectAllMapPrizes()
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
        // This walker stops in the middle of the run and doesn't return to the title. The steps of
        // the route continue from there, so they start with [Pause] and not with the title screen.
        new RouteWalker().Follow(classic);
        Game.PopupM.SetActivePopup(E.PopupList.Pause);
    }

    static void OpenRuneEquip()
    {
        // The two lists belong together by index: the first attribute, Damage, has level 3.
        var rune = new RuneDef
        {
            id = 1,
            stackAmount = 1,
            attribsApplied = [E.Attribs.Damage],
            attribsAppliedLevel = [3],
        };
        // Replaces the whole inventory before the shop opens, so this is the only rune that the
        // steps below can select.
        Hero.inventoryRunes = [rune];
        new RouteWalker().Follow(home + "buttonRunes [RuneShop] EquipSlot_0 buttonSelect");
        PopupManager.ShowRuneEquip();
    }

    /// <summary>Restarts the game at noon on the given day.</summary>
    /// <param name="serverSettings">If set, the game then downloads these settings from a server.</param>
    static void RestartOn(DateTime day, string? serverSettings = null)
    {
        SaveDataManager.SavePlayerData();
        // Restart takes a duration, not a date, so this is the distance from the current game
        // time. From Monday at 9:00 to a Wednesday, it is 51 hours. The time of day in the
        // argument is ignored.
        Restart(timeAway: day.Date.AddHours(12) - Now);
        RunSeconds(1);
        if (serverSettings is null) return;

        // The new client wraps the current one and must be in place before Init, whose request for
        // the settings it answers. The second that follows gives the game time to handle them.
        Web.Client = new SettingsServer(Web.Client, serverSettings);
        Game.Server.Init(Game.HandleServerSettings);
        RunSeconds(1);
    }

    /// <summary>Answers requests for the settings, and passes all others to another client.</summary>
    sealed class SettingsServer(IWebClient otherClient, string settings) : IWebClient
    {
        /// <summary>
        /// True whatever the other client reports, so the game can count on a connection for its
        /// settings.
        /// </summary>
        public bool IsReachable => true;
        public WebRequest Ping(string address) => otherClient.Ping(address);

        public WebRequest Post(string address, IReadOnlyList<(string, string)> fields) =>
            otherClient.Post(address, fields);

        public WebRequest Get(string address)
        {
            // Compares only the start, so an address with something after the endpoint also gets
            // the settings.
            if (!address.StartsWith(Endpoints.Settings)) return otherClient.Get(address);
            var request = new WebRequest();
            // The routes write their settings without the outer braces, which are added here. The
            // request is completed before it is returned, so the caller gets the answer without
            // waiting.
            request.Complete(ServerManager.Decrypt("{" + settings + "}"));
            return request;
        }
    }
}
