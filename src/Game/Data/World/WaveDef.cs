namespace Tormalyn;

/// <summary>A wave of enemies: a part of a level with its own enemies and obstacles.</summary>
public class WaveDef
{
    public int id;

    /// <summary>
    /// The length of the wave in meters, the distance between two groups of enemies, the growth of this distance, and
    /// its minimum.
    /// </summary>
    public float[] spawnControl = new float[5];

    /// <summary>The ids of the enemies. -1 means that no enemy appears.</summary>
    public int[] spawnIDS = [0];

    /// <summary>The weight of each of the <see cref="spawnIDS"/>. Higher weights are more likely.</summary>
    public int[] spawnChances = [0];

    /// <summary>The minimum size of a group of enemies, and the maximum size plus 1.</summary>
    public int[] spawnCounts = [1, 2];

    /// <summary>Contains an entry for each position at which enemies can appear.</summary>
    public int[] spawnBounds = [0, 1, 2];

    /// <summary>The ids of the obstacles and pickups. -1 means that none appears.</summary>
    public int[] staticIDS = [-1];

    /// <summary>The weight of each of the <see cref="staticIDS"/>. Higher weights are more likely.</summary>
    public int[] staticChances = [1];

    /// <summary>
    /// Meters between two obstacles, their random variation, and the maximum number of obstacles (-1 for no limit).
    /// </summary>
    public float[] staticSpawnDetails = [5, 4, -1];
    public bool isBossWave, isEndWave;

    // Only for the daily dungeon (DD): the end of a level, its boss, and a pause.
    public bool isEndWaveDD, isBossWaveDD, isBufferWaveDD;
    public EventTrigger[]? eventTriggers;

    /// <summary>The lowest level of each of the enemies in <see cref="spawnIDS"/>.</summary>
    public int[] spawnMinLevel = [1];

    /// <summary>The highest level of each of the enemies in <see cref="spawnIDS"/>, plus 1.</summary>
    public int[] spawnMaxLevel = [1];

    /// <summary>Added to the level of every enemy in the wave.</summary>
    public int enemyLevelOffset;

    public void SetSpawnControl(float distance, float rate, float growth, float minRate)
    {
        spawnControl[0] = distance;
        spawnControl[1] = rate;
        spawnControl[2] = growth;
        spawnControl[3] = minRate;
    }

    public float GetDistance() => spawnControl[0];
    public float GetRate() => spawnControl[1];
    public float GetGrowth() => spawnControl[2];
    public float GetMinRate() => spawnControl[3];

    public int GetRandomLevelAtIndex(int index)
    {
        index = Math.Clamp(index, 0, spawnMinLevel.Length - 1);
        return Rng.Range(spawnMinLevel[index], spawnMaxLevel[index]);
    }
}
