namespace Tormalyn;

/// <summary>
/// Starts the game. The order of the steps matters, since many of them use the results of earlier ones.
/// </summary>
public partial class Game
{
    /// <summary>Delay in seconds before the title music starts.</summary>
    const float musicDelay = 2;

    protected override void OnCreate()
    {
        Instance = this;
        ResetState();
        ServerManager.ClearNotifs();
        ServerManager.CancelAllNotifications();
        ServerManager.ClearRecievedNotifications();
        curves = Resources.Load<Curves>("Curves")!;
        Clock = new Clock();
        World.PauseCondition = static () => Clock.isPaused && playerActive;
        CR.Init(this);
        FXManager.FXInit();

        CreateManagers();
        cameraFollow = Camera.Main!.Object.Get<CameraFollow>()!;
        SpellM = CreateManagerObject("SpellManager").Add<SpellManager>();
        SpellM.Init();
        BattleEffectM = new BattleEffectManager();
        BattleEffectM.Init(CreateManagerObject("BattleEffectManager").Transform);
        InitPools();
        Server = Object.Add<ServerManager>();
        Server.Init(HandleServerSettings);
        ZelkPlugin.InitAndroidUtils();

        SetSaveCallbacks();
        SaveDataManager.Init();
        SaveDataManager.Settings.timesPlayed++;
        SoundM.Init(CreateManagerObject("Sounds"));

        ReadScene();
        PoolTemplates.Register();
        if (GameDetails.UsingLootDrops) LoadUpLootTables();
        eventCoroutines = [.. Enum.GetNames<EnviroEventType>().Select(name => name + "CR")];
        DelayedFunction(musicDelay, static () =>
        {
            // The player may already have opened a screen with other music.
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

    /// <summary>Connects to the online services, once all objects of the scene exist.</summary>
    protected override void OnStart()
    {
        ZelkSOCIAL.Initialize(DelayedFunction);
        ZelkCLOUD.Initialize("PlayerData", ZelkSOCIAL.IsLoggedIn);
        ZelkADS.Initialize(null);
        Subscriptions.Init();
    }

    protected override void OnDestroy() => SaveCallbacks.Reset();

    /// <summary>Creates an empty object for a manager, as a child of the root object.</summary>
    internal static SceneObject CreateManagerObject(string name) => new(name, Instance.Transform);

    /// <summary>
    /// Resets all static fields. The game can be started several times in the same process: on a new day, and in tests.
    /// </summary>
    static void ResetState()
    {
        playerActive = false;
        instructionsActive = false;
        isStopping = false;
        consolationPrizeAwarded = false;
        showingQuitConfirmation = false;
        ActiveGameMode = null;
        ActiveMapNode = null;
        DungeonShop = null;
        DailyDungeon = null;
        spawnedInEnviroEffectPrefab = null;
        droppingSnow = false;
        droppingSnowComplete = true;
        curDropTableFileName = "DropTables_0";
        curDropTables = null;
        curLootDrops = [];
        cleanupDestroyList = [];
        UsingMiniGameTimer = false;
        curMiniGameTimer = 0;
        PopupChallengeOver.startedFromMiniGamePopup = false;
        curDailyDungeonRank = 0;
        curDailyDungeonTotal = 0;
        curLBGetRankTime = 0;
        updatesPerSec = 0;
        curUpdateTime = 0;
        effectsData = null;
        PlayerManager.SetCurrentPlayer(0);
        EnemyRegistry.Reset();
        AttributeBoosts.Clear();
        ServerManager.notifsOnClose.Clear();
        PopupCheats.ResetCheats();
        PopupPartyQuest.syncAtZero = false;
    }

    void CreateManagers()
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

    static void SetSaveCallbacks()
    {
        SaveCallbacks.CanSaveToCloud = ZelkCLOUD.CanSaveToCloud;
        SaveCallbacks.SaveToCloud = ZelkCLOUD.SaveData;

        // Wait for a menu, since the heroes must not be replaced during a run.
        SaveCallbacks.LoadFromCloud =
            static onLoaded => ZelkCLOUD.LoadData(data => RunWhenInMenu(() => onLoaded(data)));
        SaveCallbacks.ShowNotice = static (title, text) => PopupM.ShowNotice(title, text);
        SaveCallbacks.ShowQuestion =
            static (title, text, onYes) => PopupM.CreateConfirmation([title, text], callBackYes: onYes);
        SaveCallbacks.SetMusicVolume = static volume => SoundM.MusicVolume = volume;
        SaveCallbacks.SetSfxVolume = static volume => SoundM.SFXVolume = volume;
        SaveCallbacks.ReportLogin = static () => ServerManager.ReportPlayerLogin();
        SaveCallbacks.ClosePopup = static () => PopupM.activePopups.ToList().ForEach(PopupM.RemovePopup);
        SaveCallbacks.ShowMainMenu = static () => UI.ShowPanel(UIManager.Panels.MainMenu);
        SaveCallbacks.CacheBonuses = static () => BonusM.CacheBonusStatus();
        SaveCallbacks.OnCloudHeroesLoaded = OnCloudHeroesLoaded;
    }

    /// <summary>Repeats those steps of the game's start that depend on the heroes.</summary>
    static void OnCloudHeroesLoaded()
    {
        Subscriptions.Init();
        KeyItemRewards.OnCloudHeroesLoaded();
        DailyDungeonLoader.OnCloudHeroesLoaded();
        DailyQuestRenewal.RenewIfDue(ServerSettings, ServerSettings.IsDownloadSuccess);
        ServerManager.SyncGlobalGoals();

        // Today's login prize may have been given to a hero who was replaced, so check it again.
        var firstTab = UI.panelPlayer?.cmpActiveTabs[0];
        if (firstTab is CmpCharacter characterTab) characterTab.checkedDailyLogin = false;
    }

    /// <summary>Stores positions and sizes from the scene in static fields.</summary>
    static void ReadScene()
    {
        bounds = GetBoxBounds("prefabBounds");
        boundsSpells = GetBoxBounds("prefabSpellBounds");
        dummyDeath = World.FindTagged("Death").First().Transform;
        EnviroM.ShowFirstArea();

        var visibleWorld = Camera.Main!.VisibleBounds;
        minX = visibleWorld.Min.X;
        minY = visibleWorld.Min.Y;
        maxX = visibleWorld.Max.X;
        maxY = visibleWorld.Max.Y;
        camW = visibleWorld.Size.X;
        camH = visibleWorld.Size.Y;

        var visibleUI = UI.uiCamera.VisibleBounds;
        UIminX = visibleUI.Min.X;
        UIminY = visibleUI.Min.Y;
        UImaxX = visibleUI.Max.X;
        UImaxY = visibleUI.Max.Y;
        UIcamW = visibleUI.Size.X;
        UIcamH = visibleUI.Size.Y;
    }

    static Bounds GetBoxBounds(string name) => World.Get<BoxCollider>(name).Bounds;
}
