namespace Tormalyn;

/// <summary>The start, once, in an order that counts: what comes later reads what was made before.</summary>
public partial class Game
{
    const float musicDelay = 2;

    protected override void OnCreate()
    {
        Instance = this;
        Forget();
        ServerManager.ClearNotifs();
        ServerManager.CancelAllNotifications();
        ServerManager.ClearRecievedNotifications();
        curves = Resources.Load<Curves>("Curves")!;
        Clock = new Clock();
        World.PauseCondition = static () => Clock.isPaused && playerActive;
        CR.Init(this);
        FXManager.FXInit();

        MakeManagers();
        cameraFollow = Camera.Main!.Object.Get<CameraFollow>()!;
        SpellM = CreateManagerObject("SpellManager").Add<SpellManager>();
        SpellM.Init();
        BattleEffectM = new BattleEffectManager();
        BattleEffectM.Init(CreateManagerObject("BattleEffectManager").Transform);
        InitPools();
        Server = Object.Add<ServerManager>();
        Server.Init(HandleServerSettings);
        ZelkPlugin.InitAndroidUtils();

        ConnectSaves();
        SaveDataManager.Init();
        SaveDataManager.Settings.timesPlayed++;
        SoundM.Init(CreateManagerObject("Sounds"));

        ReadScene();
        PoolTemplates.Register();
        if (GameDetails.UsingLootDrops) LoadUpLootTables();
        eventCoroutines = [.. Enum.GetNames<EnviroEventType>().Select(name => name + "CR")];
        DelayedFunction(musicDelay, static () =>
        {
            // Whoever is quick has gone on to a place with music of its own.
            if (!SoundM.HasMusic) SoundM.SetMusicTrackFaded(E.MusicList.Menu, 0.25f);
        });

        BundleManager.Init();
        CrusadeManager.Init();
        RuneManager.Init();
        LootChestManager.Init();
        ServerManager.SyncGlobalGoals();
        TimedBuffManager.Init();
        if (Dbg.IsDebug) Object.Add<FrameStepper>();
    }

    /// <summary>Everything of a game that ran before in this process.</summary>
    static void Forget()
    {
        (playerActive, instructionsActive, isStopping, consolationPrizeAwarded, showingQuitConfirmation) =
            (false, false, false, false, false);
        (ActiveGameMode, ActiveMapNode, DungeonShop, DailyDungeon, spawnedInEnviroEffectPrefab) = (null, null, null, null, null);
        (droppingSnow, droppingSnowComplete) = (false, true);
        (curDropTableFileName, curDropTables, curLootDrops, cleanupDestroyList) = ("DropTables_0", null, [], []);
        (UsingMiniGameTimer, curMiniGameTimer, PopupChallengeOver.startedFromMiniGamePopup) = (false, 0, false);
        (curDailyDungeonRank, curDailyDungeonTotal, curLBGetRankTime) = (0, 0, 0);
        (updatesPerSec, curUpdateTime, effectsData) = (0, 0, null);
        PlayerManager.SetCurrentPlayer(0);
        EnemyRegistry.Reset();
        AttributeBoosts.Clear();
        ServerManager.notifsOnClose.Clear();
        PopupCheats.ResetCheats();
        PopupPartyQuest.syncAtZero = false;
    }

    void MakeManagers()
    {
        UI = Object.Add<UIManager>();
        Data = new DataManager();
        PopupM = new PopupManager();
        GearM = new GearManager();
        SkillM = new SkillManager();
        AchievementM = new AchievementManager();
        StoreItemM = new StoreItemManager();
        QuestM = new QuestManager();
        PetM = new PetManager();
        KeyItemM = new KeyItemManager();
        BonusM = new BonusManager();
        MapM = new MapManager();
        PrestigeM = new PrestigeManager();
        StatusEffectM = new StatusEffectManager();
        EnviroM = new EnvironmentManager();
        SoundM = new SoundManager();
        UseItemM = Object.Add<UseItemManager>();
        LevelM = Object.Add<LevelManager>();
        PlayerM = Object.Add<PlayerManager>();
    }

    static void ConnectSaves()
    {
        SaveCallbacks.CanSaveToCloud = ZelkCLOUD.CanSaveToCloud;
        SaveCallbacks.SaveToCloud = ZelkCLOUD.SaveData;
        // The copy may come late, and heroes are never changed under a run.
        SaveCallbacks.LoadFromCloud = static answer => ZelkCLOUD.LoadData(copy => RunWhenInMenu(() => answer(copy)));
        SaveCallbacks.ShowNotice = static (title, text) => PopupM.ShowNotice(title, text);
        SaveCallbacks.ShowQuestion = static (title, text, yes) => PopupM.CreateConfirmation([title, text], callBackYes: yes);
        SaveCallbacks.SetMusicVolume = static volume => SoundM.MusicVolume = volume;
        SaveCallbacks.SetSfxVolume = static volume => SoundM.SFXVolume = volume;
        SaveCallbacks.ReportLogin = static () => ServerManager.ReportPlayerLogin();
        SaveCallbacks.ClosePopup = static () => PopupM.activePopups.ToList().ForEach(PopupM.RemovePopup);
        SaveCallbacks.ShowMainMenu = static () => UI.ShowPanel(UIManager.Panels.MainMenu);
        SaveCallbacks.CacheBonuses = static () => BonusM.CacheBonusStatus();
        SaveCallbacks.OnCloudHeroesLoaded = TakeInFetched;
    }

    /// <summary>What the start does for the heroes that it finds, for those who come from the cloud.</summary>
    static void TakeInFetched()
    {
        Subscriptions.Init();
        KeyItemRewards.OnCloudHeroesLoaded();
        DailyDungeonLoader.OnCloudHeroesLoaded();
        DailyQuestRenewal.RenewIfDue(ServerSettings, ServerSettings.IsDownloadSuccess);
        ServerManager.SyncGlobalGoals();
        // Today's login prize may have gone to a hero whose place they take.
        if (UI.panelPlayer?.cmpActiveTabs[0] is CmpCharacter home) home.checkedDailyLogin = false;
    }

    protected override void OnDestroy() => SaveCallbacks.Reset();

    /// <summary>An empty object under the root.</summary>
    internal static SceneObject CreateManagerObject(string name) => new(name, Instance.Transform);

    static void ReadScene()
    {
        bounds = BoxOf("prefabBounds");
        boundsSpells = BoxOf("prefabSpellBounds");
        dummyDeath = World.FindTagged("Death").First().Transform;
        EnviroM.ShowFirstArea();

        var world = Camera.Main!.VisibleBounds;
        (minX, minY, maxX, maxY) = (world.Min.X, world.Min.Y, world.Max.X, world.Max.Y);
        (camW, camH) = (world.Size.X, world.Size.Y);
        var screen = UI.uiCamera.VisibleBounds;
        (UIminX, UIminY, UImaxX, UImaxY) = (screen.Min.X, screen.Min.Y, screen.Max.X, screen.Max.Y);
        (UIcamW, UIcamH) = (screen.Size.X, screen.Size.Y);
    }

    static Bounds BoxOf(string name) => World.Get<BoxCollider>(name).Bounds;

    /// <summary>The services around the game, when everybody is there.</summary>
    protected override void OnStart()
    {
        ZelkSOCIAL.Initialize(DelayedFunction);
        ZelkCLOUD.Initialize("PlayerData", ZelkSOCIAL.IsLoggedIn);
        ZelkADS.Initialize(null);
        Subscriptions.Init();
    }
}
