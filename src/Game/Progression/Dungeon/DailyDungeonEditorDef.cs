namespace Tormalyn;

/// <summary>
/// A daily dungeon as it is authored and stored. It consists of level sets, levels and waves. The names of these
/// classes and their fields are used in the stored files.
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

/// <summary>Consecutive levels of a daily dungeon that share the same rules.</summary>
public partial class DailyDungeonEditorLevelSet
{
    public string levelSetDescription = "";
    public int day = 1;
    public E.Months month = E.Months.January;
    public int year = 2016;
    public int levels = 5, waves = 7, baseDistance = 5;

    /// <summary>
    /// Meters by which the distance between enemies is reduced from wave to wave, and again each time the dungeon
    /// restarts.
    /// </summary>
    public float spawnRateModifier = 0.03f;

    /// <summary>Meters added to the length of each wave, and again each time the dungeon restarts.</summary>
    public float distanceModifier = 0.2f;
    public float goldMultiple = 1, xpMultiple = 1, enemyDamageMultiple = 1, enemyHPMultiple = 1;

    /// <summary>Number of levels that enemies gain each time the dungeon restarts.</summary>
    public int enemyLevelModifier = 1;

    /// <summary>Factor for gold and experience each time the dungeon restarts.</summary>
    public float levelSetDifficultyModifier = 2;
    public int minLevel, maxLevel, currLevelSet = 1, baseSpawnRate = 3;

    // These lists have one entry for each level, except wavesEnabled, which has one for each wave.
    public List<List<WaveEditor>> waveStats = [];
    public List<int> levelNumber = [];
    public List<bool> levelEnabled = [], wavesEnabled = [];
    public List<E.LevelEnviro> LevelEnviros = [];
    public List<bool> levelEnviroEffectsEnabled = [];
    public List<EnviroEffectSettings> levelEnviroEffects = [];

    public ModeRules[] gameModeRules = [];
}

/// <summary>One wave of a daily dungeon's level.</summary>
public partial class WaveEditor
{
    public int levelNumber;

    /// <summary>Length of the wave in meters.</summary>
    public float distance;

    /// <summary>Meters between two spawns of enemies.</summary>
    public float spawnRate;

    /// <summary>The enemies, boss or object of the wave. The last entry decides the type of the whole wave.</summary>
    public List<WaveStatEditor> waveStats = [new()];

    /// <summary>The static enemies, such as bushes.</summary>
    public List<WaveStatEditor> staticStats = [WaveStatEditor.Bush(), WaveStatEditor.Bush()];
}

/// <summary>One entry of a wave: a kind of enemy or object, and how often it appears.</summary>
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
