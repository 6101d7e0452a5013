namespace Tormalyn;

/// <summary>A position on a boss's path.</summary>
/// <param name="delay">The minimum time in seconds that the boss takes to get to this position and wait there.</param>
public record struct BossMoveCoord(Vector3 pos, float delay);

public static class BossMoveCoordExtention
{
    public static Vector3[] ToCoords(this List<BossMoveCoord> list) => [.. list.Select(static coord => coord.pos)];
    public static float[] ToDelays(this List<BossMoveCoord> list) => [.. list.Select(static coord => coord.delay)];
}
