namespace Tormalyn;

/// <summary>From wave to wave, level to level and set to set, and round again.</summary>
public partial class DailyDungeonDef
{
    /// <summary>However often the dungeon has begun again, there are meters between those who come.</summary>
    const float leastMetresBetweenSpawns = 0.25f;

    public void Reset()
    {
        (curLevelSetIndex, curLevelSetIncrement) = (0, 0);
        foreach (var set in levelSets) (set.curLevelDefIndex, set.curWaveDefIndex) = (0, 0);
    }

    public void SetCurrentGameModeDef() => Game.ActiveGameMode = currentGameModeDef = curLevSet._GameModeDef;

    public void UpdateLevelProgress()
    {
        var set = curLevSet;
        set.curWaveDefIndex = 0;
        if (++set.curLevelDefIndex >= set._LevelDefs.Length)
        {
            set.curLevelDefIndex = 0;
            curLevelSetIncrement++;
            if (++curLevelSetIndex >= levelSets.Length)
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

    public void UpdateWaveDefProgress()
    {
        var set = curLevSet;
        set.curWaveDefIndex = Math.Min(set.curWaveDefIndex + 1, curWaveCount - 1);
        int next = set.curWaveDefIndex + 1;
        if (next >= curWaveCount || !Waves[next].isBossWaveDD) Game.UI.hud.SetBossNear(false);
        else if (Game.EnviroM.CurEnviro is not { exitSet: true }) Game.UI.hud.SetBossNear(true);
    }

    /// <summary>The whole dungeon becomes harder and pays more.</summary>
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
                foreach (var wave in waves)
                    if (!wave.isBufferWaveDD && !wave.isBossWaveDD && !wave.isEndWaveDD) Harden(wave, set, isFirst: wave == waves[0]);
        }
    }

    static void Harden(WaveDef wave, LevelSet set, bool isFirst)
    {
        int levels = (int)set.enemyLevelSetModifier;
        for (int i = 0; i < wave.spawnMinLevel.Length; i++)
        {
            wave.spawnMinLevel[i] += levels;
            wave.spawnMaxLevel[i] += levels;
        }
        wave.SetSpawnControl(
            wave.GetDistance() + (isFirst ? 0 : set.distanceModifier),
            MathF.Max(leastMetresBetweenSpawns, wave.GetRate() - set.spawnRateModifier),
            DungeonWaveFactory.growth, DungeonWaveFactory.minRate);
    }
}
