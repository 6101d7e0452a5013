namespace Tormalyn;

/// <summary>Who comes along a piece of the road, how many and how often.</summary>
public class WaveDef
{
    public int id;

    /// <summary>Length, distance between spawns, how that grows, its least.</summary>
    public float[] spawnControl = new float[5];

    /// <summary>Whom, and their weights. -1 is nobody.</summary>
    public int[] spawnIDS = [0], spawnChances = [0];

    /// <summary>From the first number up to, but not including, the second.</summary>
    public int[] spawnCounts = [1, 2];

    /// <summary>As many entries as the wave uses places to come from.</summary>
    public int[] spawnBounds = [0, 1, 2];
    public int[] staticIDS = [-1], staticChances = [1];

    /// <summary>Seconds between obstacles, how much that varies, how many at most (-1 without end).</summary>
    public float[] staticSpawnDetails = [5, 4, -1];
    public bool isBossWave, isEndWave, isEndWaveDD, isBossWaveDD, isBufferWaveDD;
    public EventTrigger[]? eventTriggers;

    /// <summary>For each of <see cref="spawnIDS"/>: the lowest level, and the one that is no longer reached.</summary>
    public int[] spawnMinLevel = [1], spawnMaxLevel = [1];
    public int enemyLevelOffset;

    public void SetSpawnControl(float distance, float rate, float growth, float minRate) =>
        (spawnControl[0], spawnControl[1], spawnControl[2], spawnControl[3]) = (distance, rate, growth, minRate);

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
