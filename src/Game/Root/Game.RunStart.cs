namespace Tormalyn;

/// <summary>Starts runs in all game modes.</summary>
public partial class Game
{
    /// <summary>The id of the area for the archery minigame.</summary>
    const int targetRangeArea = 7;

    /// <summary>The level id of modes without waves of enemies. It is also the id of the arena's area.</summary>
    const int emptyLevel = -2;

    /// <summary>
    /// Called when the player selects a game mode. For the story, opens the map and doesn't start a run yet.
    /// </summary>
    public static void StartGameMode(E.GameModes gameMode)
    {
        E.MetricType? metric = gameMode switch
        {
            E.GameModes.Endless => E.MetricType.GameStartClassic,
            E.GameModes.Hero => E.MetricType.GameStartHero,
            E.GameModes.Challenge => E.MetricType.GameStartStory,
            _ => null,
        };
        if (metric is not null) ServerManager.ReportMetricV2(metric.Value.ToString(), 1);

        if (gameMode == E.GameModes.Challenge)
        {
            UI.ShowPanel(UIManager.Panels.WorldMap);
            return;
        }
        UI.HidePanel(hideCurrent: true);
        StartGame(Data.gameModes.gameModeData[(int)gameMode]);
    }

    /// <summary>Starts a run.</summary>
    /// <param name="mapNode">
    /// The map node that the player has selected, or null if the run isn't started from the map.
    /// </param>
    public static void StartGame(GameModeDef gameMode, MapNodeDef? mapNode = null)
    {
        ActiveGameMode = gameMode;
        ActiveMapNode = mapNode;
        isStopping = false;
        StopRunRoutines();
        bool isDungeon = gameMode.gameType == E.GameModes.DailyDungeon;
        if (!isDungeon && ButtonDungeonMod.Instance.Exists()) ButtonDungeonMod.Instance.Hide();
        ReportStart(gameMode.gameType);
        if (gameMode.gameType == E.GameModes.Minigame) StartMinigame(gameMode);
        else UI.ShowPanel(UIManager.Panels.HUD);

        // The first endless run of a hero begins with the tutorial, which calls `InitLevel` at its end.
        bool startsWithTutorial = gameMode.gameType == E.GameModes.Endless && !CurPlayer.sawTutorial;
        if (startsWithTutorial)
        {
            UI.HidePanel(hideCurrent: true);
            EnviroM.ShowFirstArea();
        }
        else
        {
            InitLevel();
        }

        CleanUp();
        playerActive = true;
        PlayerM.Init();

        // Decide now whether to show the tutorial. If the player resets it during the run, that counts for the next
        // run.
        PlayerM.seenInstructions = CurPlayer.sawTutorial || !AllowsTutorial(gameMode);
        PlayerM.SpawnPlayer();
        foreach (int id in CurPlayer.curUseItems) UseItemM.UseItem(id, forceUse: true, preInstantiate: true);
        foreach (int id in CurPlayer.curSpells) SpellM.UseSpell(id, isFreeCast: true, preInstantiate: true);

        // The attributes that the hero has now are used for the whole run.
        PlayerM.SetAllFinalAttribValues();
        PlayerM.usingFinalAttribValues = true;
        UIManager.PreloadHPBars();

        // Free the memory of the menus now, since players would notice the delay during a fight.
        GC.Collect();
    }

    /// <summary>
    /// Returns false if the hero can't attack, block or charge in this game mode, since he could never finish the
    /// tutorial.
    /// </summary>
    static bool AllowsTutorial(GameModeDef mode) =>
        mode.gameType != E.GameModes.Minigame
        && !GetRule(ModeRules.NoAttack)
        && !GetRule(ModeRules.NoBlock)
        && !GetRule(ModeRules.NoCharge);

    static void ReportStart(E.GameModes mode)
    {
        string? name = mode switch
        {
            E.GameModes.DailyDungeon => "Daily Dungeon",
            E.GameModes.Any or E.GameModes.Arena or E.GameModes.Ultra => null,
            _ => mode.ToString(),
        };
        if (name is not null) Analytics.ReportEvent("Start Mode - " + name, "Number of times played", 1);
    }

    static void StartMinigame(GameModeDef gameMode)
    {
        var context = Context.Get();
        context.Set("MinigameID", gameMode.minigameID);
        UI.ShowPanel(UIManager.Panels.Minigame, context);
        context.Dispose();

        bool isArchery = Data.minigameData.data[gameMode.minigameID].name == "TargetRange";
        if (!isArchery) return;

        EnviroM.SetEnviroBG(targetRangeArea, resetPos: false);
        SoundM.SetMusicTrackFaded(E.MusicList.Minigame, 0.25f);
        var targetRange = World.Find("enviro_" + targetRangeArea)?.GetBelow<TargetRange>(inactive: true);
        gameMode.levelIds = [emptyLevel];
        LevelM.curWaveDef = null;
        targetRange?.RestartGame();
    }

    public static void StartDailyD()
    {
        ServerManager.ReportMetricV2(nameof(E.MetricType.GameStartDailyDungeon), 1);
        DungeonShop ??= new DailyDungeonShop();
        AllocateDungeonFromSettings();
        if (!DungeonSettings.Valid || DailyDungeon is null)
        {
            PopupM.ShowNotice("Failed!", "The daily dungeon couldn't be opened.");
            return;
        }
        DailyDungeon.currentAccumulatedDist = 0;
        EnviroEffect.curAmount = 0;
        StartGame(DailyDungeon.curLevSet._GameModeDef);
        DailyDungeon.CheckDamageModifier();
    }

    public static void InitLevel() => LevelM.Init(ActiveGameMode!);

    public static void StartArena()
    {
        LevelM.curWaveDef = null;
        StartGame(new GameModeDef(0, E.GameModes.Arena, 1, 1) { levelIds = [emptyLevel] });
    }

    /// <summary>Removes the enemies, items and effects of the last run from the scene.</summary>
    public static void CleanUp()
    {
        FXManager.FXKillAll();
        foreach (var enemy in IterateEnemies())
        {
            if (enemy.Exists()) enemy.PoolUIElements();
        }
        EnemyRegistry.Reset();
        LevelM.enemiesAtPlayer = 0;

        foreach (var (name, component) in genericCleanupList)
        {
            if (component.Exists() && component.Object.IsActive) GenericDead(component, name);
        }
        genericCleanupList.Clear();
        foreach (var sceneObject in cleanupDestroyList) ZelkDestroy(sceneObject);
        cleanupDestroyList.Clear();
        DestroyObjectsWithTag("Item");
        DestroyObjectsWithTag("Event");
    }

    public static void DestroyObjectsWithTag(string tag)
    {
        foreach (var sceneObject in World.FindTagged(tag).ToArray()) ZelkDestroy(sceneObject);
    }
}
