namespace Tormalyn;

/// <summary>A wave of enemies: a part of a level with its own enemies and obstacles.</summary>
public class WaveDef
{
    public int id;

    /// <summary>
    /// The length of the wave, the distance between two groups of enemies, how much this distance changes, and its
    /// minimum.
    /// </summary>
    public float[] spawnControl = new float[5];

    /// <summary>The ids of the enemies, and how likely each of them is. -1 means that no enemy appears.</summary>
    public int[] spawnIDS = [0], spawnChances = [0];

    /// <summary>The size of a group of enemies: at least the first number, and less than the second one.</summary>
    public int[] spawnCounts = [1, 2];

    /// <summary>Contains an entry for each position at which enemies can appear.</summary>
    public int[] spawnBounds = [0, 1, 2];
    public int[] staticIDS = [-1], staticChances = [1];

    /// <summary>
    /// Seconds between two obstacles, their random variation, and the maximum number of obstacles (-1 for no limit).
    /// </summary>
    public float[] staticSpawnDetails = [5, 4, -1];
    public bool isBossWave, isEndWave, isEndWaveDD, isBossWaveDD, isBufferWaveDD;
    public EventTrigger[]? eventTriggers;

    /// <summary>
    /// The level range for each of the enemies in <see cref="spawnIDS"/>. Their level is lower than
    /// <see cref="spawnMaxLevel"/>.
    /// </summary>
    public int[] spawnMinLevel = [1], spawnMaxLevel = [1];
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
