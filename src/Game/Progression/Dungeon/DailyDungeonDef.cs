namespace Tormalyn;

/// <summary>
/// The dungeon of the day as it is played: sets of levels with rules of their own, and after the last set the first
/// again, but harder.
/// </summary>
public partial class DailyDungeonDef
{
    /// <summary>Meters to the great prize.</summary>
    public float targetDistance;
    public Action<int>? OnLevelIncrease, OnLevelSetIncrease;
    public LevelSet[] levelSets = [];
    public string originalName = "", description = "";
    public int totalNumLevels;

    /// <summary>The set that is played, and how many were finished since the dungeon began (again).</summary>
    public int curLevelSetIndex, curLevelSetIncrement;
    public int levelSetCount;

    /// <summary>The gear that is the great prize.</summary>
    public int itemId;

    /// <summary>Meters of this run. Those of the day are the hero's.</summary>
    public float currentAccumulatedDist;

    /// <summary>A set has been finished, so the place to rest comes next.</summary>
    public bool showDailyDungeonHub;
    public bool atLastLevelOfDungeon;
    public GameModeDef? currentGameModeDef;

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

    List<WaveDef> Waves => curLevSet.waveDefs[curLevSet.curLevelDefIndex];
    public WaveDef curWaveDef => Waves[curLevSet.curWaveDefIndex];
    public WaveDef GetWaveDef() => curWaveDef;
    public WaveDef GetLastWaveDef() => Waves[^1];
    public int curWaveCount => Waves.Count;
    public bool IsBossLevel => GetLastWaveDef().isBossWaveDD;

    public float GetProgress() => targetDistance > 0 ? totalAccumulatedDist / targetDistance : 0;
    public int GetRoundedTargetDistance() => (int)(targetDistance + 0.5f);
    public int GetRoundedCurrentDistance() => (int)(totalAccumulatedDist + 0.5f);

    public float GetTotalDistance() =>
        levelSets.Sum(set => set.waveDefs.Sum(waves =>
            waves.Where(wave => !wave.isBossWave && !wave.isEndWave).Sum(wave => wave.GetDistance())));
}

/// <summary>
/// A few levels with their rules, what they pay, and how all of it grows when the dungeon begins again.
/// </summary>
public class LevelSet
{
    public GameModeDef _GameModeDef;
    public LevelDef[] _LevelDefs;
    public List<List<WaveDef>> waveDefs = [];
    public string levelSetDescription = "";
    public Enviro? dailyEnviro;
    public int curLevelDefIndex, curWaveDefIndex;
    public float levelSetDifficultyModifier, enemyLevelSetModifier, spawnRateModifier = 0.3f, distanceModifier = 5;
}
