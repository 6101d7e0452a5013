/*
 * Builds and edits the nested lists of a daily dungeon: level sets, their levels, and the waves
 * and entries of each level. The methods of DailyDungeonEditorDef work on the set that
 * currentLevelSetIndex selects and delegate to the method of the same name there. Levels start
 * with number 0 and waves without distances, so adding levels must be followed by
 * RefreshAllLevelNumbers and Recalc. Each set keeps parallel lists with one entry per level, which
 * have to grow and shrink together.
 */
namespace Tormalyn;

/// <summary>Methods for creating and changing a daily dungeon while it is authored.</summary>
public partial class DailyDungeonEditorDef
{
    const int defaultLevelCount = 5;
    const int defaultWaveCount = 7;

    /// <summary>
    /// Throws if the index is out of range, so at least one level set must exist before a method
    /// that uses it is called.
    /// </summary>
    DailyDungeonEditorLevelSet CurrentLevelSet => levelSets[currentLevelSetIndex];

    public void CreateEmpty(int numSets, int numLevels, int numWaves)
    {
        numLevelSets = numSets;
        levelSets = [];
        otherPrizes = [];
        for (int i = 0; i < numSets; i++)
        {
            // Also selects the new set, so that Resize fills this one and not the previous one.
            AddLevelSet(i);
            Resize(numLevels, numWaves);
        }
        currentLevelSetIndex = 0;
        RefreshAllLevelNumbers();
    }

    /// <summary>
    /// The caller must pass the position that the new set gets at the end of the list. It also has
    /// to update numLevelSets.
    /// </summary>
    public void AddLevelSet(int index)
    {
        levelSets.Add(new());
        currentLevelSetIndex = index;
    }

    public void AddSet()
    {
        // Count is read before the set is added, so it equals the new set's index.
        AddLevelSet(levelSets.Count);
        Resize(defaultLevelCount, defaultWaveCount);
        numLevelSets++;
        RefreshAllLevelNumbers();
    }

    /// <summary>Removes the last level set, unless it is the only one.</summary>
    public void RemoveSet()
    {
        if (levelSets.Count < 2) return;
        levelSets.RemoveAt(levelSets.Count - 1);
        numLevelSets--;
        // The selected set may be the one just removed, and the first one still exists.
        currentLevelSetIndex = 0;
        RefreshAllLevelNumbers();
    }

    public void Resize(int numLevels, int numWaves) => CurrentLevelSet.Resize(numLevels, numWaves);

    /// <summary>Recalculates the length and the spawn distance of all waves in the current level set.</summary>
    public void Recalc() => CurrentLevelSet.Recalc();

    public void AddLevel()
    {
        CurrentLevelSet.AddLevel(defaultWaveCount);
        RefreshAllLevelNumbers();
        Recalc();
    }

    public void RemoveLevel()
    {
        CurrentLevelSet.RemoveLevel();
        RefreshAllLevelNumbers();
        Recalc();
    }

    public void AddWave(int level) => CurrentLevelSet.AddWave(level);
    public void RemoveWave(int level) => CurrentLevelSet.RemoveWave(level);

    /// <summary>Numbers the levels of all sets consecutively, starting at 1.</summary>
    public void RefreshAllLevelNumbers()
    {
        totalNumberOfLevels = 0;
        foreach (var set in levelSets)
        {
            for (int level = 0; level < set.levelNumber.Count; level++)
            {
                totalNumberOfLevels++;
                set.levelNumber[level] = totalNumberOfLevels;
            }
        }
    }

    /// <summary>
    /// Counts only the sets before the index. With sets of 5 levels each, index 0 gives 0 and index
    /// 2 gives 10.
    /// </summary>
    public int GetPreviousLevelSetsTotalLevels(int index) => levelSets.Take(index).Sum(set => set.levels);

    public void AddPrize() => Array.Resize(ref otherPrizes, otherPrizes.Length + 1);
    /// <summary>
    /// A negative length would make Array.Resize throw, so removing from an empty array leaves it
    /// empty.
    /// </summary>
    public void RemovePrize() => Array.Resize(ref otherPrizes, Math.Max(0, otherPrizes.Length - 1));

    /// <summary>
    /// Adds a rule to the current level set if <paramref name="dir"/> is 1, and removes the last rule otherwise. The
    /// new rule is <see cref="ModeRules.END"/> until the author chooses one.
    /// </summary>
    public void AlterGameRules(int dir)
    {
        var rules = CurrentLevelSet.gameModeRules;
        if (dir == 1) CurrentLevelSet.gameModeRules = [.. rules, ModeRules.END];
        else if (rules.Length > 0) CurrentLevelSet.gameModeRules = rules[..^1];
    }

    /// <summary>Adds the weather settings, which older dungeon files don't contain.</summary>
    public void CompatibilityCheck()
    {
        foreach (var set in levelSets)
        {
            // A missing effects list alone decides this, and both lists are then filled with one
            // entry per level to match waveStats.
            if (set.levelEnviroEffects is not null) continue;
            set.levelEnviroEffects = [.. set.waveStats.Select(_ => new EnviroEffectSettings())];
            set.levelEnviroEffectsEnabled = [.. set.waveStats.Select(_ => true)];
        }
    }
}

public partial class DailyDungeonEditorLevelSet
{
    const float maxMetersBetweenSpawns = 9;

    public void Resize(int numLevels, int numWaves)
    {
        // AddLevel counts the levels up again, but it doesn't change waves.
        levels = 0;
        waves = numWaves;
        waveStats = [];
        levelNumber = [];
        levelEnabled = [];
        wavesEnabled = [];
        LevelEnviros = [];
        levelEnviroEffects = [];
        levelEnviroEffectsEnabled = [];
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

        List<WaveEditor> newWaves = [];
        for (int wave = 0; wave < numWaves; wave++)
        {
            newWaves.Add(new());
            wavesEnabled.Add(false);
        }
        waveStats.Add(newWaves);
    }

    public void RemoveLevel()
    {
        if (waveStats.Count == 0) return;
        int lastLevel = waveStats.Count - 1;
        int waveCount = waveStats[lastLevel].Count;
        levels--;
        // The flags of all levels share one flat list, so the last level's flags are its final
        // entries. The wave count must be read before the level is removed.
        wavesEnabled.RemoveRange(wavesEnabled.Count - waveCount, waveCount);
        waveStats.RemoveAt(lastLevel);
        levelNumber.RemoveAt(lastLevel);
        levelEnabled.RemoveAt(lastLevel);
        LevelEnviros.RemoveAt(lastLevel);
        levelEnviroEffects.RemoveAt(lastLevel);
        levelEnviroEffectsEnabled.RemoveAt(lastLevel);
    }

    public void AddWave(int level)
    {
        waves++;
        waveStats[level].Add(new());
        wavesEnabled.Add(false);
        Recalc();
    }

    /// <summary>
    /// The remaining waves keep their indices and therefore their distances, so no recalculation is
    /// needed.
    /// </summary>
    public void RemoveWave(int level)
    {
        if (waveStats[level].Count == 0) return;
        waves--;
        waveStats[level].RemoveAt(waveStats[level].Count - 1);
        wavesEnabled.RemoveAt(wavesEnabled.Count - 1);
    }

    /// <summary>Makes later waves longer and reduces the distance between their enemies.</summary>
    public void Recalc()
    {
        for (int level = 0; level < waveStats.Count; level++)
        {
            for (int wave = 0; wave < waveStats[level].Count; wave++)
            {
                // With the default values, the third wave of the second level has difficulty 3 * 2
                // * 1 = 6. Its length is 0.2 * 6 + 5 = 6.2 meters, with 3 - 0.03 * 6 = 2.82 meters
                // between spawns.
                int difficulty = (wave + 1) * (level + 1) * currLevelSet;
                float metersBetweenSpawns = baseSpawnRate - spawnRateModifier * difficulty;
                waveStats[level][wave].distance = distanceModifier * difficulty + baseDistance;
                // High difficulties would make the distance negative, with the default values
                // above 100.
                waveStats[level][wave].spawnRate = Math.Clamp(metersBetweenSpawns, 0, maxMetersBetweenSpawns);
            }
        }
    }
}

public partial class WaveEditor
{
    public void AddStatic() => staticStats.Add(WaveStatEditor.Bush());
    public void RemoveStatic() => RemoveLast(staticStats);
    public void AddWave() => waveStats.Add(new());
    public void RemoveWave() => RemoveLast(waveStats);

    /// <summary>
    /// Does nothing on an empty list. The last entry can be removed too, which leaves the wave
    /// without any.
    /// </summary>
    static void RemoveLast(List<WaveStatEditor> entries)
    {
        if (entries.Count > 0) entries.RemoveAt(entries.Count - 1);
    }
}
