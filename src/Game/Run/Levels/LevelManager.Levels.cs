namespace Tormalyn;

/// <summary>From one level to the next.</summary>
public partial class LevelManager
{
    /// <summary>
    /// The endless road begins again after its fifth level the first time, and after its last one from then on.
    /// </summary>
    const int lastLevelOfFirstLoop = 4;

    /// <summary>Bats and oozes come out of the scenery, with no wave.</summary>
    static readonly int[] roadsideKinds = [(int)E.Enemies.BabyBat, (int)E.Enemies.Ooze];

    const int areasWithAchievement = 5;

    /// <summary>The next level, or the one of that id.</summary>
    public void SetLevel(bool increment, int levelId = -1)
    {
        Hud.EvaluateSkillButton();
        Game.StopAllEventCoroutines();
        (Game.UI.ShouldShowQuit, areaCounted) = (true, false);
        if (gameMode is not { } mode || mode.gameType == E.GameModes.Minigame) return;
        Hud.EvaluateBossHPToggle(isBoss: false);
        if (mode.gameType == E.GameModes.Arena)
        {
            SetArena(mode);
            return;
        }
        if (!IsDungeon) Hero.useRelativeSpeed = true;
        lastWaveSet = false;
        int previous = curLevelDef?.id ?? 0;

        if (increment && !GoOn(mode)) return;
        if (!TakeLevel(increment, levelId) || curLevelDef is not { } level) return;

        (levelDistance, curLevelDistance, spawnTimer, eventTriggerIndex, shouldSpawn) = (0, 0, 0, 0, true);
        eventTriggers.Clear();
        Hero.StartAreaStats();
        WantPictures(level);
        TakeFirstWave(level, previous);
        BeginWave();
        if (activeState != E.LevelState.ModeEnding && Game.UI.curPanel == UIManager.Panels.HUD)
        {
            Hud.UpdateAll();
            Hud.ShowLevel("");
        }
        Hud.SetEndLevelIcon(EndsWithSkull(mode) ? "icon_skull" : "icon_levelFlag");
        if (mode is { gameType: E.GameModes.Endless, levelIds.Length: >= 4 })
            RaiseStat(E.StatsOverall.FurthestLevel, mode.levelIds[curLevelIndex]);
        // While the last level says goodbye, nobody is to come any more, and the road stays as it is.
        if (activeState != E.LevelState.ModeEnding)
        {
            activeState = E.LevelState.Vell;
            // Where the land stays, only its scenes begin again.
            if (increment && HasNoEnd) Scenery.eventIndex = 0;
            else SetScenery(level);
        }
        Hud.UpdateLoopIcon();
        Hero.GiveCurrency();
        BuildEventTriggerList();
        int achievement = IsDungeon ? AchievementId.ANewChallengeAwaits : level.enviroPrefabIndex is >= 1
            and <= areasWithAchievement ? AchievementId.DarkForestExplorer + level.enviroPrefabIndex - 1 : -1;
        if (achievement >= 0) Game.AchievementM.CheckAndSet(achievement, 1);
    }

    void SetArena(GameModeDef mode)
    {
        Game.EnviroM.SetEnviroBG(mode.levelIds![0], resetPos: true);
        curLevelDef = new LevelDef { name = "Test Arena" };
        Hud.UpdateAll();
        Hud.Init(null);
        Hud.ShowLevel("Test Arena");
    }

    /// <summary>Counts one level further. False when something else comes first.</summary>
    bool GoOn(GameModeDef mode)
    {
        if (mode.gameType == E.GameModes.Endless && completionLoops == 0 && curLevelIndex == lastLevelOfFirstLoop)
        {
            (curLevelIndex, completionLoops) = (0, 1);
            RaiseStat(E.StatsOverall.MaxLoops, completionLoops);
            return true;
        }
        if (IsDungeon) return GoOnInDungeon();
        if (curLevelIndex < activeLevels!.Length - 1) curLevelIndex++;
        else if (mode.loopAllowed)
        {
            curLevelIndex = 0;
            completionLoops++;
            if (mode.gameType == E.GameModes.Endless) RaiseStat(E.StatsOverall.MaxLoops, completionLoops);
        }
        else StartRoutine(EndLevelSequenceCR());
        return true;
    }

    bool GoOnInDungeon()
    {
        if (Hero.atDailyDungeonHub)
        {
            StopRoutine(nameof(EnterDailyDungHubCR));
            ExitDailyDungeonHub();
            return false;
        }
        Dungeon.UpdateLevelProgress();
        if (!Dungeon.showDailyDungeonHub) return true;
        (levelDistance, curLevelDistance) = (0, 0);
        EnterDailyDungeonHub();
        Dungeon.RemoveDamageModifier();
        Dungeon.ApplyRules();
        return false;
    }

    bool TakeLevel(bool increment, int levelId)
    {
        if (IsDungeon) curLevelDef = Dungeon.curLevelDef;
        else if (increment) curLevelDef = levelData[activeLevels![curLevelIndex]];
        else if (levelId >= 0 && levelId < levelData.Length) (curLevelDef, curLevelIndex) = (levelData[levelId], 0);
        else Log.Error("Error. Level definition not found");
        return curLevelDef is not null;
    }

    void TakeFirstWave(LevelDef level, int previous)
    {
        level.totalDistance = WavesOf(level)
            .Where(static wave => wave is { isBossWave: false, isEndWave: false, isBossWaveDD: false, isEndWaveDD: false })
            .Sum(static wave => wave.GetDistance());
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
        // Who comes round again skips what was only for the first time.
        curWaveIndex = level.id == previous && completionLoops > 0 ? level.loopWaveIndex : 0;
        curWaveDef = GetWaveData(level.id, curWaveIndex);
    }

    bool EndsWithSkull(GameModeDef mode) =>
        mode.gameType is E.GameModes.Endless or E.GameModes.Hero || Game.ActiveMapNode?.spriteName == "nodeBoss"
        || IsDungeon && Dungeon.IsBossLevel;

    void SetScenery(LevelDef level)
    {
        bool resetPos = !Hero.justSawTutorialDontResetLevelPos;
        Hero.justSawTutorialDontResetLevelPos = false;
        Game.EnviroM.SetEnviroBG(level.enviroPrefabIndex, resetPos);
        if (level.enviroEffectSettings is { } weather) Game.EnviroM.SetEnviroEffect(weather);
        var track = Game.ActiveGameMode!.isMaster ? E.MusicList.Adv3 : level.musicTrack;
        Game.SoundM.SetMusicTrackFaded(track, 0.25f);
    }

    /// <summary>
    /// Whoever may come on this level is on the graphics card before he is seen, and all that a fight throws up.
    /// </summary>
    void WantPictures(LevelDef level)
    {
        foreach (var effect in Resources.FindTemplatesIn("Prefabs/FX")) effect.PreloadTextures();
        foreach (int kind in roadsideKinds) WantPictures(kind);
        foreach (var wave in WavesOf(level))
            foreach (int kind in wave.spawnIDS.Concat(wave.staticIDS)) WantPictures(kind);
    }

    /// <summary>A dungeon brings waves of its own.</summary>
    IEnumerable<WaveDef> WavesOf(LevelDef level) =>
        IsDungeon ? Dungeon.curLevSet.waveDefs[Dungeon.curLevSet.curLevelDefIndex] : level.waveIDs.Select(id => waveData[id]);

    /// <summary>Some leave young behind.</summary>
    static void WantPictures(int kind)
    {
        if (RowOf(kind) is not { } def) return;
        def.GetPrefab()?.Object.PreloadTextures();
        foreach (int young in def.spawnOnDeathIDs) RowOf(young)?.GetPrefab()?.Object.PreloadTextures();
    }

    static void RaiseStat(E.StatsOverall stat, int value)
    {
        var stats = Game.CurPlayer.statsOverall;
        if (stats[(int)stat] < value) stats[(int)stat] = value;
    }

    /// <summary>What lies on the road of this level, nearest first.</summary>
    public void BuildEventTriggerList()
    {
        eventTriggers.Clear();
        eventTriggers.AddRange(curLevelDef?.eventTriggers ?? []);
        eventTriggers.AddRange(Game.ActiveMapNode?.eventTriggers ?? []);
        eventTriggers.AddRange(curWaveDef?.eventTriggers ?? []);
        if (eventTriggers.Count < 2) return;
        var sorted = eventTriggers.OrderBy(static trigger => trigger.triggerDistance).ToArray();
        eventTriggers.Clear();
        eventTriggers.AddRange(sorted);
    }

    /// <summary>One at a time. What the hero isn't ready for is passed over.</summary>
    void PlaceNextFind()
    {
        if (eventTriggerIndex >= eventTriggers.Count || levelDistance + eventAhead < eventTriggers[eventTriggerIndex].triggerDistance)
            return;
        var found = Game.Data.events.eventData[eventTriggers[eventTriggerIndex++].eventId];
        if (!IsReadyFor(found)) return;
        if (GameResources.GetPrefab("Prefabs/" + found.prefab) is not { } template)
        {
            Game.LogError($"There is no template for {found.prefab}.");
            return;
        }
        var item = World.Clone(template, new Vector3(0, 10, 0), Quaternion.Identity);
        if (item.Get<EventItem>() is { } content) content.eventId = found.id;
        item.Add<StayOnGround>();
    }

    bool IsReadyFor(EventDef found) =>
        Game.CurPlayer.level > found.reqLevel && !Hero.HasEventTriggered(found.id)
        && (found.reqGameMode == E.GameModes.Any || found.reqGameMode == gameMode!.gameType) && completionLoops >= found.reqLoops
        && Array.TrueForAll(found.reqKeyItems, static id => Game.KeyItemM.GetKeyItemStatus(id) > 0)
        && Array.TrueForAll(found.reqEvents, static id => Hero.HasEventTriggered(id));
}
