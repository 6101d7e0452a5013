namespace Tormalyn;

/// <summary>
/// The daily dungeon during play. It consists of level sets with different rules. After the last set it restarts with
/// the first one at a higher difficulty.
/// </summary>
public partial class DailyDungeonDef
{
    /// <summary>Meters that the hero has to run in a day for the final prize.</summary>
    public float targetDistance;
    public Action<int>? OnLevelIncrease, OnLevelSetIncrease;
    public LevelSet[] levelSets = [];
    public string originalName = "", description = "";
    public int totalNumLevels;

    public int curLevelSetIndex;

    /// <summary>Number of level sets that were finished since the dungeon started or restarted.</summary>
    public int curLevelSetIncrement;
    public int levelSetCount;

    /// <summary>Id of the gear that is the final prize.</summary>
    public int itemId;

    /// <summary>
    /// Meters that the hero has run in the dungeon since the current run started. <see cref="totalAccumulatedDist"/>
    /// also contains today's previous runs.
    /// </summary>
    public float currentAccumulatedDist;

    /// <summary>True if a level set was just finished, so that the hub comes before the next level.</summary>
    public bool showDailyDungeonHub;
    public bool atLastLevelOfDungeon;
    public GameModeDef? currentGameModeDef;

    /// <summary>Meters that the current hero has run in the dungeon today.</summary>
    public float totalAccumulatedDist
    {
        get => Game.CurDungeonInfo.AccumulatedDistance;
        set => Game.CurDungeonInfo.AccumulatedDistance = value;
    }

    public int PlayerIndex => Game.CurPlayerIndex;
    public bool IsActive => Game.ActiveGameMode?.gameType == E.GameModes.DailyDungeon;

    public LevelSet curLevSet => levelSets[curLevelSetIndex];
    public LevelDef curLevelDef => curLevSet._LevelDefs[curLevSet.curLevelDefIndex];
    public int curLevelCount => curLevSet._LevelDefs.Length;

    /// <summary>The waves of the current level.</summary>
    List<WaveDef> Waves => curLevSet.waveDefs[curLevSet.curLevelDefIndex];
    public WaveDef curWaveDef => Waves[curLevSet.curWaveDefIndex];
    public WaveDef GetWaveDef() => curWaveDef;
    public WaveDef GetLastWaveDef() => Waves[^1];
    public int curWaveCount => Waves.Count;
    public bool IsBossLevel => GetLastWaveDef().isBossWaveDD;

    /// <summary>Returns the fraction of the target distance that the hero has run today.</summary>
    public float GetProgress() => targetDistance > 0 ? totalAccumulatedDist / targetDistance : 0;
    public int GetRoundedTargetDistance() => (int)(targetDistance + 0.5f);
    public int GetRoundedCurrentDistance() => (int)(totalAccumulatedDist + 0.5f);

    /// <summary>Returns the length of all levels in meters.</summary>
    public float GetTotalDistance()
    {
        return levelSets.Sum(set => set.waveDefs.Sum(GetLevelDistance));

        static float GetLevelDistance(List<WaveDef> waves) =>
            waves.Where(wave => !wave.isBossWave && !wave.isEndWave).Sum(wave => wave.GetDistance());
    }
}

/// <summary>
/// Consecutive levels of the daily dungeon that share the same rules. The modifiers say how their difficulty and
/// rewards change each time the dungeon restarts.
/// </summary>
public class LevelSet
{
    public GameModeDef _GameModeDef;
    public LevelDef[] _LevelDefs;

    /// <summary>The waves of each level.</summary>
    public List<List<WaveDef>> waveDefs = [];
    public string levelSetDescription = "";
    public Enviro? dailyEnviro;
    public int curLevelDefIndex, curWaveDefIndex;
    public float levelSetDifficultyModifier, enemyLevelSetModifier, spawnRateModifier = 0.3f, distanceModifier = 5;
}
