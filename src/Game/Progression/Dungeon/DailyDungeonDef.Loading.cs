namespace Tormalyn;

/// <summary>Loads the stored definition of a daily dungeon.</summary>
public partial class DailyDungeonDef
{
    /// <summary>Id of the dungeon's game mode, which isn't in the table of game modes.</summary>
    const int gameModeId = 9999;

    /// <summary>
    /// Loads a dungeon and starts it from the beginning. Throws an exception that names the file if it is missing or
    /// damaged.
    /// </summary>
    public void LoadAndInit(int dungeonId, int finalPrizeItemId, float targetDistance)
    {
        string path = "DailyDungeonDefs/TestDungeon_" + dungeonId;
        try
        {
            string text = Resources.Load<string>(path) ?? throw new FileNotFoundException("There is no such dungeon.");
            Init(DungeonSerializer.Read(text));
        }
        catch (Exception exception)
        {
            throw new InvalidDataException($"{path} can't be loaded: {exception.Message}", exception);
        }

        itemId = finalPrizeItemId;
        this.targetDistance = targetDistance;
        Reset();
        currentGameModeDef = curLevSet._GameModeDef;

        // The server's settings can arrive during a run. In this case, the mode of that run must not change.
        if (!Game.playerActive) Game.ActiveGameMode = currentGameModeDef;
    }

    void Init(DailyDungeonEditorDef authored)
    {
        if (authored.levelSets is not { Count: > 0 }) throw new InvalidDataException("The dungeon has no level sets.");
        levelSetCount = authored.levelSets.Count;
        totalNumLevels = authored.totalNumberOfLevels;
        originalName = authored.name;
        description = authored.description;
        levelSets = [.. authored.levelSets.Select(CreateLevelSet)];
    }

    LevelSet CreateLevelSet(DailyDungeonEditorLevelSet authored)
    {
        Validate(authored);
        float difficultyModifier = authored.levelSetDifficultyModifier;
        var set = new LevelSet
        {
            levelSetDescription = authored.levelSetDescription,
            spawnRateModifier = authored.spawnRateModifier,
            distanceModifier = authored.distanceModifier,
            levelSetDifficultyModifier = difficultyModifier == 0 ? 1 : difficultyModifier,
            enemyLevelSetModifier = authored.enemyLevelModifier,
            _GameModeDef = CreateGameMode(authored),
        };
        foreach (var waves in authored.waveStats) set.waveDefs.Add([.. waves.Select(DungeonWaveFactory.Create)]);
        set._LevelDefs = [.. authored.waveStats.Select((_, level) => CreateLevel(authored, level))];
        return set;
    }

    /// <summary>Throws an exception if a level set is incomplete.</summary>
    static void Validate(DailyDungeonEditorLevelSet set)
    {
        int levelCount = set.waveStats?.Count ?? 0;
        bool hasAllLevelNumbers = set.levelNumber?.Count >= levelCount;
        bool hasAllAreas = set.LevelEnviros?.Count >= levelCount;
        if (levelCount == 0 || !hasAllLevelNumbers || !hasAllAreas)
        {
            throw new InvalidDataException("The list of levels in a level set is incomplete.");
        }

        if (set.gameModeRules is null || set.gameModeRules.Any(rule => rule is < 0 or >= ModeRules.END))
        {
            throw new InvalidDataException("A level set has missing or invalid rules.");
        }

        foreach (var waves in set.waveStats!)
        {
            if (waves is not { Count: > 0 } || waves.Any(wave => wave?.waveStats is not { Count: > 0 }))
            {
                throw new InvalidDataException("A level has no waves, or a wave is empty.");
            }
        }
    }

    /// <summary>Creates the game mode for a level set. Its level ids are the indexes of the set's levels.</summary>
    static GameModeDef CreateGameMode(DailyDungeonEditorLevelSet authored)
    {
        var mode = new GameModeDef(gameModeId, E.GameModes.DailyDungeon, authored.goldMultiple, authored.xpMultiple)
        {
            enemyLevelGrowth = 0,
            levelIds = [.. Enumerable.Range(0, authored.waveStats.Count)],
            loopAllowed = true,
            finishPrizeID = PrizeId.DungeonFinished,
        };
        foreach (var rule in authored.gameModeRules) mode.modeRules[(int)rule] = 1;
        return mode;
    }

    LevelDef CreateLevel(DailyDungeonEditorLevelSet authored, int level)
    {
        var weather = authored.levelEnviroEffects?.ElementAtOrDefault(level);
        bool hasWeather = weather is { useEnviroEffect: true };
        return new()
        {
            enviroEffectSettings = hasWeather ? weather : null,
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
}
