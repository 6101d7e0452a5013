namespace Tormalyn;

/// <summary>Starts the levels of a run.</summary>
public partial class LevelManager
{
    /// <summary>
    /// Index of the last level before the first restart in endless mode. Later restarts come after the last level of
    /// the mode.
    /// </summary>
    const int lastLevelOfFirstLoop = 4;

    /// <summary>Number of areas with an achievement for the first visit.</summary>
    const int areasWithAchievement = 5;

    /// <summary>
    /// Enemies that can appear in all levels, because they come from the background and not from a wave.
    /// </summary>
    static readonly int[] backgroundEnemies = [(int)E.Enemies.BabyBat, (int)E.Enemies.Ooze];

    /// <summary>
    /// Starts the next level if <paramref name="increment"/> is true, or else the level with this id.
    /// </summary>
    public void SetLevel(bool increment, int levelId = -1)
    {
        Hud.EvaluateSkillButton();
        Game.StopAllEventCoroutines();
        Game.UI.ShouldShowQuit = true;
        isAreaCounted = false;
        if (gameMode is not { } mode || mode.gameType == E.GameModes.Minigame) return;

        Hud.EvaluateBossHPToggle(isBoss: false);
        if (mode.gameType == E.GameModes.Arena)
        {
            StartArena(mode);
            return;
        }
        if (!IsDungeon) Hero.useRelativeSpeed = true;
        lastWaveSet = false;
        int previousLevelId = curLevelDef?.id ?? 0;

        if (increment)
        {
            bool startsNextLevel = AdvanceLevelIndex(mode);
            if (!startsNextLevel) return;
        }
        ChooseLevelDef(increment, levelId);
        if (curLevelDef is not { } level) return;

        levelDistance = 0;
        curLevelDistance = 0;
        spawnTimer = 0;
        eventTriggerIndex = 0;
        shouldSpawn = true;
        eventTriggers.Clear();
        Hero.StartAreaStats();
        PreloadTextures(level);
        SetFirstWave(level, previousLevelId);
        ResetWave();
        UpdateHud(mode);
        if (mode is { gameType: E.GameModes.Endless, levelIds.Length: >= 4 })
        {
            RaiseStat(E.StatsOverall.FurthestLevel, mode.levelIds[curLevelIndex]);
        }

        // After the last level, the victory sequence is still running. It needs the current state and background.
        if (activeState != E.LevelState.ModeEnding)
        {
            activeState = E.LevelState.Vell;

            // Challenges keep their background when the next level starts. The events of the background start again.
            if (increment && IsEndlessChallenge) Background.eventIndex = 0;
            else ShowBackground(level);
        }
        Hud.UpdateLoopIcon();
        Hero.GiveCurrency();
        BuildEventTriggerList();
        UpdateAreaAchievement(level);
    }

    void StartArena(GameModeDef mode)
    {
        Game.EnviroM.SetEnviroBG(mode.levelIds![0], resetPos: true);
        curLevelDef = new LevelDef { name = "Test Arena" };
        Hud.UpdateAll();
        Hud.Init(null);
        Hud.ShowLevel("Test Arena");
    }

    /// <summary>
    /// Advances <see cref="curLevelIndex"/>, or restarts the levels after the last one. Returns false if the next level
    /// must not start yet, because the hero enters or leaves the dungeon's hub first.
    /// </summary>
    bool AdvanceLevelIndex(GameModeDef mode)
    {
        bool isEndless = mode.gameType == E.GameModes.Endless;
        bool isFirstLoopOver = isEndless && completionLoops == 0 && curLevelIndex == lastLevelOfFirstLoop;
        if (isFirstLoopOver)
        {
            curLevelIndex = 0;
            completionLoops = 1;
            RaiseStat(E.StatsOverall.MaxLoops, completionLoops);
            return true;
        }
        if (IsDungeon) return AdvanceDungeonLevel();

        if (curLevelIndex < activeLevels!.Length - 1)
        {
            curLevelIndex++;
        }
        else if (mode.loopAllowed)
        {
            curLevelIndex = 0;
            completionLoops++;
            if (isEndless) RaiseStat(E.StatsOverall.MaxLoops, completionLoops);
        }
        else
        {
            StartRoutine(EndLevelSequenceCR());
        }
        return true;
    }

    bool AdvanceDungeonLevel()
    {
        if (Hero.atDailyDungeonHub)
        {
            StopRoutine(nameof(EnterDailyDungHubCR));
            ExitDailyDungeonHub();
            return false;
        }

        Dungeon.UpdateLevelProgress();
        if (!Dungeon.showDailyDungeonHub) return true;
        levelDistance = 0;
        curLevelDistance = 0;
        EnterDailyDungeonHub();
        Dungeon.RemoveDamageModifier();
        Dungeon.ApplyRules();
        return false;
    }

    void ChooseLevelDef(bool increment, int levelId)
    {
        if (IsDungeon)
        {
            curLevelDef = Dungeon.curLevelDef;
        }
        else if (increment)
        {
            curLevelDef = levelData[activeLevels![curLevelIndex]];
        }
        else if (levelId >= 0 && levelId < levelData.Length)
        {
            curLevelDef = levelData[levelId];
            curLevelIndex = 0;
        }
        else
        {
            Log.Error("Error. Level definition not found");
        }
    }

    void SetFirstWave(LevelDef level, int previousLevelId)
    {
        level.totalDistance = GetWaves(level).Where(HasDistance).Sum(static wave => wave.GetDistance());
        if (IsDungeon)
        {
            curWaveIndex = Dungeon.curLevSet.curWaveDefIndex;
            Hud.SetDailyDungeonLev(level.dailyDungeonLev);
            curWaveDef = Dungeon.GetWaveDef();
            Hud.UpdateAll();
            Hud.Init(null);
            Hud.ShowLevel("");
            return;
        }

        // When a level is repeated, it can start with a later wave.
        bool isRepeated = level.id == previousLevelId && completionLoops > 0;
        curWaveIndex = isRepeated ? level.loopWaveIndex : 0;
        curWaveDef = GetWaveData(level.id, curWaveIndex);

        static bool HasDistance(WaveDef wave) =>
            !wave.isBossWave && !wave.isEndWave && !wave.isBossWaveDD && !wave.isEndWaveDD;
    }

    void UpdateHud(GameModeDef mode)
    {
        if (activeState != E.LevelState.ModeEnding && Game.UI.curPanel == UIManager.Panels.HUD)
        {
            Hud.UpdateAll();
            Hud.ShowLevel("");
        }
        Hud.SetEndLevelIcon(EndsWithBoss(mode) ? "icon_skull" : "icon_levelFlag");
    }

    bool EndsWithBoss(GameModeDef mode)
    {
        if (mode.gameType is E.GameModes.Endless or E.GameModes.Hero) return true;
        if (Game.ActiveMapNode?.spriteName == "nodeBoss") return true;
        return IsDungeon && Dungeon.IsBossLevel;
    }

    void ShowBackground(LevelDef level)
    {
        bool resetPos = !Hero.justSawTutorialDontResetLevelPos;
        Hero.justSawTutorialDontResetLevelPos = false;
        Game.EnviroM.SetEnviroBG(level.enviroPrefabIndex, resetPos);
        if (level.enviroEffectSettings is { } weather) Game.EnviroM.SetEnviroEffect(weather);
        var track = Game.ActiveGameMode!.isMaster ? E.MusicList.Adv3 : level.musicTrack;
        Game.SoundM.SetMusicTrackFaded(track, fadeTime: 0.25f);
    }

    /// <summary>Updates the achievement for the first visit to an area or to the daily dungeon.</summary>
    void UpdateAreaAchievement(LevelDef level)
    {
        int areaIndex = level.enviroPrefabIndex;
        if (IsDungeon)
        {
            Game.AchievementM.CheckAndSet(AchievementId.ANewChallengeAwaits, 1);
        }
        else if (areaIndex is >= 1 and <= areasWithAchievement)
        {
            Game.AchievementM.CheckAndSet(AchievementId.DarkForestExplorer + areaIndex - 1, 1);
        }
    }

    /// <summary>Loads the textures of all effects and of all enemies that can appear in a level.</summary>
    void PreloadTextures(LevelDef level)
    {
        foreach (var effect in Resources.FindTemplatesIn("Prefabs/FX")) effect.PreloadTextures();
        foreach (int enemyId in backgroundEnemies) PreloadEnemyTextures(enemyId);
        foreach (var wave in GetWaves(level))
        {
            foreach (int enemyId in wave.spawnIDS) PreloadEnemyTextures(enemyId);
            foreach (int enemyId in wave.staticIDS) PreloadEnemyTextures(enemyId);
        }
    }

    /// <summary>Loads the textures of an enemy, and of the enemies that appear when it dies.</summary>
    static void PreloadEnemyTextures(int enemyId)
    {
        if (GetEnemyDef(enemyId) is not { } def) return;
        def.GetPrefab()?.Object.PreloadTextures();
        foreach (int id in def.spawnOnDeathIDs) GetEnemyDef(id)?.GetPrefab()?.Object.PreloadTextures();
    }

    IEnumerable<WaveDef> GetWaves(LevelDef level)
    {
        if (!IsDungeon) return level.waveIDs.Select(id => waveData[id]);
        var levelSet = Dungeon.curLevSet;
        return levelSet.waveDefs[levelSet.curLevelDefIndex];
    }

    static void RaiseStat(E.StatsOverall stat, int value)
    {
        var stats = Game.CurPlayer.statsOverall;
        if (stats[(int)stat] < value) stats[(int)stat] = value;
    }

    /// <summary>Collects the event items of the level, the map node and the wave, sorted by distance.</summary>
    public void BuildEventTriggerList()
    {
        eventTriggers.Clear();
        eventTriggers.AddRange(curLevelDef?.eventTriggers ?? []);
        eventTriggers.AddRange(Game.ActiveMapNode?.eventTriggers ?? []);
        eventTriggers.AddRange(curWaveDef?.eventTriggers ?? []);
        if (eventTriggers.Count < 2) return;

        var sortedTriggers = eventTriggers.OrderBy(static trigger => trigger.triggerDistance).ToArray();
        eventTriggers.Clear();
        eventTriggers.AddRange(sortedTriggers);
    }

    /// <summary>
    /// Spawns the next event item if the hero is close to it. Skips the item if its conditions aren't met.
    /// </summary>
    void SpawnNextEventItem()
    {
        if (eventTriggerIndex >= eventTriggers.Count) return;
        var trigger = eventTriggers[eventTriggerIndex];
        if (levelDistance + eventItemAhead < trigger.triggerDistance) return;
        eventTriggerIndex++;

        var eventDef = Game.Data.events.eventData[trigger.eventId];
        if (!AreConditionsMet(eventDef)) return;
        if (GameResources.GetPrefab("Prefabs/" + eventDef.prefab) is not { } template)
        {
            Game.LogError($"There is no template for {eventDef.prefab}.");
            return;
        }
        var item = World.Clone(template, new Vector3(0, 10, 0), Quaternion.Identity);
        if (item.Get<EventItem>() is { } eventItem) eventItem.eventId = eventDef.id;
        item.Add<StayOnGround>();
    }

    bool AreConditionsMet(EventDef eventDef)
    {
        if (Game.CurPlayer.level <= eventDef.reqLevel || completionLoops < eventDef.reqLoops) return false;
        if (Hero.HasEventTriggered(eventDef.id)) return false;
        bool isRightMode = eventDef.reqGameMode == E.GameModes.Any || eventDef.reqGameMode == gameMode!.gameType;
        return isRightMode
            && Array.TrueForAll(eventDef.reqKeyItems, static id => Game.KeyItemM.GetKeyItemStatus(id) > 0)
            && Array.TrueForAll(eventDef.reqEvents, static id => Hero.HasEventTriggered(id));
    }
}
