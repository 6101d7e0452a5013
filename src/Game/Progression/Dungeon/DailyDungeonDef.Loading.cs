namespace Tormalyn;

/// <summary>From the stored dungeon to the one that is played.</summary>
public partial class DailyDungeonDef
{
    const int modeId = 9999;

    /// <summary>Raises an error that names the file when it is missing, damaged or not whole.</summary>
    public void LoadAndInit(int dungeonId, int finalPrizeItemId, float targetDistance)
    {
        string path = "DailyDungeonDefs/TestDungeon_" + dungeonId;
        try
        {
            Init(DungeonSerializer.Read(Resources.Load<string>(path) ?? throw new FileNotFoundException("There is no such dungeon.")));
        }
        catch (Exception fault)
        {
            throw new InvalidDataException($"{path} can't be played: {fault.Message}", fault);
        }
        (itemId, this.targetDistance) = (finalPrizeItemId, targetDistance);
        Reset();
        currentGameModeDef = curLevSet._GameModeDef;
        // The settings may arrive in the middle of another run.
        if (!Game.playerActive) Game.ActiveGameMode = currentGameModeDef;
    }

    void Init(DailyDungeonEditorDef authored)
    {
        if (authored.levelSets is not { Count: > 0 }) throw new InvalidDataException("It has no levels.");
        (levelSetCount, totalNumLevels) = (authored.levelSets.Count, authored.totalNumberOfLevels);
        (originalName, description) = (authored.name, authored.description);
        levelSets = [.. authored.levelSets.Select(MakeSet)];
    }

    LevelSet MakeSet(DailyDungeonEditorLevelSet authored)
    {
        Check(authored);
        var set = new LevelSet
        {
            levelSetDescription = authored.levelSetDescription,
            spawnRateModifier = authored.spawnRateModifier,
            distanceModifier = authored.distanceModifier,
            levelSetDifficultyModifier = authored.levelSetDifficultyModifier == 0 ? 1 : authored.levelSetDifficultyModifier,
            enemyLevelSetModifier = authored.enemyLevelModifier,
            _GameModeDef = MakeMode(authored),
        };
        foreach (var waves in authored.waveStats) set.waveDefs.Add([.. waves.Select(DungeonWaveFactory.Create)]);
        set._LevelDefs = [.. authored.waveStats.Select((_, level) => MakeLevel(authored, level))];
        return set;
    }

    static void Check(DailyDungeonEditorLevelSet set)
    {
        int levels = set.waveStats?.Count ?? 0;
        if (levels == 0 || set.levelNumber?.Count < levels || set.LevelEnviros?.Count < levels
            || set.levelNumber is null || set.LevelEnviros is null)
            throw new InvalidDataException("A set has no whole lists of its levels.");
        if (set.gameModeRules is null || set.gameModeRules.Any(rule => rule is < 0 or >= ModeRules.END))
            throw new InvalidDataException("A set has no valid rules.");
        foreach (var waves in set.waveStats!)
            if (waves is not { Count: > 0 } || waves.Any(wave => wave?.waveStats is not { Count: > 0 }))
                throw new InvalidDataException("A wave has nobody who comes.");
    }

    static GameModeDef MakeMode(DailyDungeonEditorLevelSet authored)
    {
        var mode = new GameModeDef(modeId, E.GameModes.DailyDungeon, authored.goldMultiple, authored.xpMultiple)
        {
            enemyLevelGrowth = 0,
            levelIds = [.. Enumerable.Range(0, authored.waveStats.Count)],
            loopAllowed = true,
            finishPrizeID = PrizeId.DungeonFinished,
        };
        foreach (var rule in authored.gameModeRules) mode.modeRules[(int)rule] = 1;
        return mode;
    }

    LevelDef MakeLevel(DailyDungeonEditorLevelSet authored, int level) => new()
    {
        enviroEffectSettings = authored.levelEnviroEffects?.ElementAtOrDefault(level) is { useEnviroEffect: true } weather ? weather : null,
        dailyDungeonLev = authored.levelNumber[level],
        name = $"{originalName} {authored.levelNumber[level]}",
        waveIDs = [.. Enumerable.Range(0, authored.waveStats[level].Count)],
        enviroPrefabIndex = (int)authored.LevelEnviros[level],
        charScreenIconID = 1,
        bossIcon = DungeonWaveFactory.GetBossIcon(authored.waveStats[level][^1]),
        musicTrack = E.MusicList.Adv2,
        lastLevOfSet = level == authored.waveStats.Count - 1,
    };
}
