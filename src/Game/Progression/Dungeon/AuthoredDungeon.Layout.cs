/*
 * Builds an authored dungeon and edits its sets, levels, waves, prizes and rules. Level and wave
 * edits go through the set that currentLevelSetIndex selects, so a set must be selected before it
 * is changed. Within a set, several lists run parallel with one entry per level, and wavesEnabled
 * holds one entry per wave of the whole set. When sets or levels come or go, the levels are
 * numbered anew across the dungeon, and Recalc derives the waves' length and density from their
 * position.
 */
namespace Tormalyn;

/// <summary>How a new dungeon is laid out and changed while it is written.</summary>
public partial class DailyDungeonEditorDef
{
    const int levelsOfNewSet = 5, wavesOfNewLevel = 7;

    DailyDungeonEditorLevelSet Selected => levelSets[currentLevelSetIndex];

    public void CreateEmpty(int numSets, int numLevels, int numWaves)
    {
        (numLevelSets, levelSets, otherPrizes) = (numSets, [], []);
        for (int i = 0; i < numSets; i++)
        {
            // Selects the new set too, so the Resize that follows fills this one.
            AddLevelSet(i);
            Resize(numLevels, numWaves);
        }
        currentLevelSetIndex = 0;
        RefreshAllLevelNumbers();
    }

    /// <summary>
    /// The index must be the position the set will get, because it becomes the selection.
    /// numLevelSets is left to the callers: CreateEmpty sets it up front, AddSet counts it up.
    /// </summary>
    public void AddLevelSet(int index)
    {
        levelSets.Add(new());
        currentLevelSetIndex = index;
    }

    public void AddSet()
    {
        AddLevelSet(levelSets.Count);
        Resize(levelsOfNewSet, wavesOfNewLevel);
        numLevelSets++;
        RefreshAllLevelNumbers();
    }

    /// <summary>One always stays.</summary>
    public void RemoveSet()
    {
        if (levelSets.Count < 2) return;
        levelSets.RemoveAt(levelSets.Count - 1);
        numLevelSets--;
        // The selected set may be the one just removed, so the selection returns to one that
        // surely exists.
        currentLevelSetIndex = 0;
        RefreshAllLevelNumbers();
    }

    public void Resize(int numLevels, int numWaves) => Selected.Resize(numLevels, numWaves);
    public void Recalc() => Selected.Recalc();

    public void AddLevel()
    {
        Selected.AddLevel(wavesOfNewLevel);
        RefreshAllLevelNumbers();
        Recalc();
    }

    public void RemoveLevel()
    {
        Selected.RemoveLevel();
        RefreshAllLevelNumbers();
        Recalc();
    }

    public void AddWave(int level) => Selected.AddWave(level);
    public void RemoveWave(int level) => Selected.RemoveWave(level);

    /// <summary>Levels count on from set to set.</summary>
    public void RefreshAllLevelNumbers()
    {
        // Two sets of five levels get 1 to 5 and 6 to 10.
        totalNumberOfLevels = 0;
        foreach (var set in levelSets)
            for (int level = 0; level < set.levelNumber.Count; level++) set.levelNumber[level] = ++totalNumberOfLevels;
    }

    /// <summary>
    /// With sets of five levels, index 2 gives 10 and index 0 gives 0.
    /// </summary>
    public int GetPreviousLevelSetsTotalLevels(int index) => levelSets.Take(index).Sum(set => set.levels);

    public void AddPrize() => Array.Resize(ref otherPrizes, otherPrizes.Length + 1);
    public void RemovePrize() => Array.Resize(ref otherPrizes, Math.Max(0, otherPrizes.Length - 1));

    /// <summary>1 adds a rule, still to be chosen; anything else takes the last one away.</summary>
    public void AlterGameRules(int dir)
    {
        var rules = Selected.gameModeRules;
        // END only holds the place. Loading rejects a set that still contains it.
        if (dir == 1) Selected.gameModeRules = [.. rules, ModeRules.END];
        else if (rules.Length > 0) Selected.gameModeRules = rules[..^1];
    }

    /// <summary>Older dungeons know nothing of weather.</summary>
    public void CompatibilityCheck()
    {
        foreach (var set in levelSets)
        {
            if (set.levelEnviroEffects is not null) continue;
            set.levelEnviroEffects = [.. set.waveStats.Select(_ => new EnviroEffectSettings())];
            set.levelEnviroEffectsEnabled = [.. set.waveStats.Select(_ => true)];
        }
    }
}

public partial class DailyDungeonEditorLevelSet
{
    const float mostMetresBetweenSpawns = 9;

    /// <summary>
    /// Rebuilds the set from nothing, so its former levels, waves and weather are lost. The count
    /// starts at 0 because AddLevel raises it, and the new levels keep number 0 until
    /// RefreshAllLevelNumbers runs.
    /// </summary>
    public void Resize(int numLevels, int numWaves)
    {
        (levels, waves) = (0, numWaves);
        (waveStats, levelNumber, levelEnabled, wavesEnabled) = ([], [], [], []);
        (LevelEnviros, levelEnviroEffects, levelEnviroEffectsEnabled) = ([], [], []);
        for (int level = 0; level < numLevels; level++) AddLevel(numWaves);
        Recalc();
    }

    public void AddLevel(int numWaves)
    {
        levels++;
        levelNumber.Add(0);
        levelEnabled.Add(false);
        LevelEnviros.Add(E.LevelEnviro.GoblinHills);
        levelEnviroEffects.Add(new());
        levelEnviroEffectsEnabled.Add(false);
        List<WaveEditor> its = [];
        for (int wave = 0; wave < numWaves; wave++)
        {
            its.Add(new());
            wavesEnabled.Add(false);
        }
        waveStats.Add(its);
    }

    public void RemoveLevel()
    {
        if (waveStats.Count == 0) return;
        levels--;
        // Must come before the level leaves waveStats, because its wave count tells how many flags
        // to cut from the end.
        wavesEnabled.RemoveRange(wavesEnabled.Count - waveStats[^1].Count, waveStats[^1].Count);
        int last = waveStats.Count - 1;
        waveStats.RemoveAt(last);
        levelNumber.RemoveAt(last);
        levelEnabled.RemoveAt(last);
        LevelEnviros.RemoveAt(last);
        levelEnviroEffects.RemoveAt(last);
        levelEnviroEffectsEnabled.RemoveAt(last);
    }

    public void AddWave(int level)
    {
        waves++;
        waveStats[level].Add(new());
        wavesEnabled.Add(false);
        Recalc();
    }

    public void RemoveWave(int level)
    {
        if (waveStats[level].Count == 0) return;
        waves--;
        waveStats[level].RemoveAt(waveStats[level].Count - 1);
        wavesEnabled.RemoveAt(wavesEnabled.Count - 1);
    }

    /// <summary>The further in, the longer and denser the waves.</summary>
    public void Recalc()
    {
        for (int level = 0; level < waveStats.Count; level++)
            for (int wave = 0; wave < waveStats[level].Count; wave++)
            {
                // With the default modifiers in the first cycle, wave 7 of level 5 has depth 35:
                // distance 0.2 * 35 + 5 = 12 and spawnRate 3 - 0.03 * 35 = 1.95.
                int depth = (wave + 1) * (level + 1) * currLevelSet;
                waveStats[level][wave].distance = distanceModifier * depth + baseDistance;
                // A smaller spawnRate means a denser wave. The clamp keeps great depths from
                // making the spacing negative.
                waveStats[level][wave].spawnRate = Math.Clamp(baseSpawnRate - spawnRateModifier * depth, 0, mostMetresBetweenSpawns);
            }
    }
}

public partial class WaveEditor
{
    public void AddStatic() => staticStats.Add(WaveStatEditor.Bush());
    public void RemoveStatic() => RemoveLast(staticStats);
    /// <summary>
    /// Adds an entry to this wave, not a further wave. As the last entry, it now decides the kind
    /// of wave.
    /// </summary>
    public void AddWave() => waveStats.Add(new());
    public void RemoveWave() => RemoveLast(waveStats);

    static void RemoveLast(List<WaveStatEditor> entries)
    {
        if (entries.Count > 0) entries.RemoveAt(entries.Count - 1);
    }
}
