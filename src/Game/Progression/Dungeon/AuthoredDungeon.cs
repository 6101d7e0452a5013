namespace Tormalyn;

/// <summary>
/// A daily dungeon as it is written by its maker and stored: sets of levels, levels of waves, waves of those who come.
/// The names of these records and their fields are those in the stored files.
/// </summary>
public partial class DailyDungeonEditorDef
{
    public string name = "Daily Dungeon";
    public int currentLevelSetIndex, numLevelSets = 5, totalNumberOfLevels;
    public List<DailyDungeonEditorLevelSet> levelSets = [];
    public string description = "";
    public int itemId;
    public E.OtherPrizes[] otherPrizes = [];
}

public partial class DailyDungeonEditorLevelSet
{
    public string levelSetDescription = "";
    public int day = 1;
    public E.Months month = E.Months.January;
    public int year = 2016;
    public int levels = 5, waves = 7, baseDistance = 5;

    /// <summary>
    /// By how much each wave is longer and denser than the one before; and again with every cycle through the dungeon.
    /// </summary>
    public float spawnRateModifier = 0.03f, distanceModifier = 0.2f;
    public float goldMultiple = 1, xpMultiple = 1, enemyDamageMultiple = 1, enemyHPMultiple = 1;

    /// <summary>What a new cycle adds to the level of enemies, and by what it multiplies the pay.</summary>
    public int enemyLevelModifier = 1;
    public float levelSetDifficultyModifier = 2;
    public int minLevel, maxLevel, currLevelSet = 1, baseSpawnRate = 3;

    // One entry for each level.
    public List<List<WaveEditor>> waveStats = [];
    public List<int> levelNumber = [];
    public List<bool> levelEnabled = [], wavesEnabled = [];
    public List<E.LevelEnviro> LevelEnviros = [];
    public List<bool> levelEnviroEffectsEnabled = [];
    public List<EnviroEffectSettings> levelEnviroEffects = [];

    public ModeRules[] gameModeRules = [];
}

public partial class WaveEditor
{
    public int levelNumber;

    /// <summary>Meters: how long it is, and how far apart they come.</summary>
    public float distance, spawnRate;

    /// <summary>The last one decides what kind of wave it is.</summary>
    public List<WaveStatEditor> waveStats = [new()];
    public List<WaveStatEditor> staticStats = [WaveStatEditor.Bush(), WaveStatEditor.Bush()];
}

public class WaveStatEditor
{
    public E.WaveType type = E.WaveType.None;
    public E.Boss bossType = E.Boss.None;
    public E.Enemies enemyType = E.Enemies.None;
    public E.StaticEnemies staticType = E.StaticEnemies.None;
    public E.Misc miscType = E.Misc.None;
    public int spawnChance, spawnCount, minLevel = 1, maxLevel = 1;

    public static WaveStatEditor Bush() => new() { type = E.WaveType.StaticEnemy, staticType = E.StaticEnemies.Bush };
}
