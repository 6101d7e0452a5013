namespace Tormalyn;

/// <summary>Advances to the next wave, level and level set, and restarts the dungeon after the last set.</summary>
public partial class DailyDungeonDef
{
    /// <summary>Minimum distance between two spawns, no matter how often the dungeon has restarted.</summary>
    const float minMetersBetweenSpawns = 0.25f;

    /// <summary>Resets the progress to the first level.</summary>
    public void Reset()
    {
        curLevelSetIndex = 0;
        curLevelSetIncrement = 0;
        foreach (var set in levelSets)
        {
            set.curLevelDefIndex = 0;
            set.curWaveDefIndex = 0;
        }
    }

    public void SetCurrentGameModeDef()
    {
        currentGameModeDef = curLevSet._GameModeDef;
        Game.ActiveGameMode = currentGameModeDef;
    }

    /// <summary>
    /// Advances to the next level. After the last level of a set, the hub must be shown first. After the last set, the
    /// dungeon restarts with a higher difficulty.
    /// </summary>
    public void UpdateLevelProgress()
    {
        var set = curLevSet;
        set.curWaveDefIndex = 0;
        set.curLevelDefIndex++;
        bool isSetFinished = set.curLevelDefIndex >= set._LevelDefs.Length;
        if (isSetFinished)
        {
            set.curLevelDefIndex = 0;
            curLevelSetIncrement++;
            curLevelSetIndex++;
            if (curLevelSetIndex >= levelSets.Length)
            {
                IncrementLevelSets();
                Reset();
            }
            OnLevelSetIncrease?.Invoke(curLevelSetIncrement);
            showDailyDungeonHub = true;
        }
        OnLevelIncrease?.Invoke(curLevelDef.dailyDungeonLev);
        SetCurrentGameModeDef();
    }

    /// <summary>Advances to the next wave of the level. Shows a warning if a boss comes after it.</summary>
    public void UpdateWaveDefProgress()
    {
        var set = curLevSet;
        set.curWaveDefIndex = Math.Min(set.curWaveDefIndex + 1, curWaveCount - 1);

        int nextWaveIndex = set.curWaveDefIndex + 1;
        bool isBossNext = nextWaveIndex < curWaveCount && Waves[nextWaveIndex].isBossWaveDD;
        if (!isBossNext) Game.UI.hud.SetBossNear(false);
        else if (Game.EnviroM.CurEnviro is not { exitSet: true }) Game.UI.hud.SetBossNear(true);
    }

    /// <summary>Increases the difficulty and the rewards of all levels.</summary>
    public void IncrementLevelSets()
    {
        foreach (var set in levelSets)
        {
            set._GameModeDef.goldMultiple *= set.levelSetDifficultyModifier;
            set._GameModeDef.xpMultiple *= set.levelSetDifficultyModifier;
            foreach (var level in set._LevelDefs)
            {
                level.dailyDungeonLev += totalNumLevels;
                level.name = $"{originalName} {level.dailyDungeonLev}";
            }

            foreach (var waves in set.waveDefs)
            {
                foreach (var wave in waves)
                {
                    bool hasEnemies = !wave.isBufferWaveDD && !wave.isBossWaveDD && !wave.isEndWaveDD;
                    if (hasEnemies) IncreaseDifficulty(wave, set, isFirst: wave == waves[0]);
                }
            }
        }
    }

    static void IncreaseDifficulty(WaveDef wave, LevelSet set, bool isFirst)
    {
        int addedLevels = (int)set.enemyLevelSetModifier;
        for (int i = 0; i < wave.spawnMinLevel.Length; i++)
        {
            wave.spawnMinLevel[i] += addedLevels;
            wave.spawnMaxLevel[i] += addedLevels;
        }

        float distance = wave.GetDistance() + (isFirst ? 0 : set.distanceModifier);
        float metersBetweenSpawns = MathF.Max(minMetersBetweenSpawns, wave.GetRate() - set.spawnRateModifier);
        wave.SetSpawnControl(distance, metersBetweenSpawns, DungeonWaveFactory.growth, DungeonWaveFactory.minRate);
    }
}
