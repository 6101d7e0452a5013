namespace Tormalyn;

/// <summary>From the choice of a mode to the hero on the road.</summary>
public partial class Game
{
    const int targetRangeEnviro = 7, openAirLevel = -2;

    /// <summary>From the screen of modes.</summary>
    public static void StartGameMode(E.GameModes gameMode)
    {
        E.MetricType? metric = gameMode switch
        {
            E.GameModes.Endless => E.MetricType.GameStartClassic,
            E.GameModes.Hero => E.MetricType.GameStartHero,
            E.GameModes.Challenge => E.MetricType.GameStartStory,
            _ => null,
        };
        if (metric is { } started) ServerManager.ReportMetricV2(started.ToString(), 1);
        if (gameMode == E.GameModes.Challenge)
        {
            UI.ShowPanel(UIManager.Panels.WorldMap);
            return;
        }
        UI.HidePanel(hideCurrent: true);
        StartGame(Data.gameModes.gameModeData[(int)gameMode]);
    }

    public static void StartGame(GameModeDef gameMode, MapNodeDef? mapNode = null)
    {
        (ActiveGameMode, ActiveMapNode) = (gameMode, mapNode);
        isStopping = false;
        BreakOffSequences();
        if (gameMode.gameType != E.GameModes.DailyDungeon && ButtonDungeonMod.Instance.Exists()) ButtonDungeonMod.Instance.Hide();
        ReportStart(gameMode.gameType);
        if (gameMode.gameType == E.GameModes.Minigame) StartMinigame(gameMode);
        else UI.ShowPanel(UIManager.Panels.HUD);

        // The first endless run of a hero begins with the lessons, which set up the level when they are over.
        if (gameMode.gameType != E.GameModes.Endless || CurPlayer.sawTutorial) InitLevel();
        else
        {
            UI.HidePanel(hideCurrent: true);
            EnviroM.ShowFirstArea();
        }

        CleanUp();
        playerActive = true;
        PlayerM.Init();
        // Decided here and now: what the player asks for in the middle of a run is for the next one.
        PlayerM.seenInstructions = CurPlayer.sawTutorial || !AllowsLessons(gameMode);
        PlayerM.SpawnPlayer();
        foreach (int id in CurPlayer.curUseItems) UseItemM.UseItem(id, forceUse: true, preInstantiate: true);
        foreach (int id in CurPlayer.curSpells) SpellM.UseSpell(id, isFreeCast: true, preInstantiate: true);

        // From here on the hero is worth what he is worth now.
        PlayerM.SetAllFinalAttribValues();
        PlayerM.usingFinalAttribValues = true;
        UIManager.PreloadHPBars();
        // The memory of the screens before is tidied up now, when nobody notices, and not in the middle of a fight.
        GC.Collect();
    }

    /// <summary>Nobody could pass them where he may not strike, block or charge.</summary>
    static bool AllowsLessons(GameModeDef mode) =>
        mode.gameType != E.GameModes.Minigame && !GetRule(ModeRules.NoAttack) && !GetRule(ModeRules.NoBlock)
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

        if (Data.minigameData.data[gameMode.minigameID].name != "TargetRange") return;
        EnviroM.SetEnviroBG(targetRangeEnviro, resetPos: false);
        SoundM.SetMusicTrackFaded(E.MusicList.Minigame, 0.25f);
        var range = World.Find("enviro_" + targetRangeEnviro)?.GetBelow<TargetRange>(inactive: true);
        gameMode.levelIds = [openAirLevel];
        LevelM.curWaveDef = null;
        range?.RestartGame();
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
        StartGame(new GameModeDef(0, E.GameModes.Arena, 1, 1) { levelIds = [openAirLevel] });
    }

    /// <summary>Clears away what the last run has left.</summary>
    public static void CleanUp()
    {
        FXManager.FXKillAll();
        foreach (var enemy in IterateEnemies())
            if (enemy.Exists()) enemy.PoolUIElements();
        EnemyRegistry.Reset();
        LevelM.enemiesAtPlayer = 0;

        foreach (var (name, thing) in genericCleanupList)
            if (thing.Exists() && thing.Object.IsActive) GenericDead(thing, name);
        genericCleanupList.Clear();
        foreach (var thing in cleanupDestroyList) ZelkDestroy(thing);
        cleanupDestroyList.Clear();
        DestroyObjectsWithTag("Item");
        DestroyObjectsWithTag("Event");
    }

    public static void DestroyObjectsWithTag(string tag)
    {
        foreach (var thing in World.FindTagged(tag).ToArray()) ZelkDestroy(thing);
    }
}
