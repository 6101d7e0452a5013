namespace Tormalyn;

/// <summary>A position on a boss's path.</summary>
/// <param name="delay">
/// The minimum number of seconds between the moment when the boss leaves the previous position and the moment when it
/// leaves this one.
/// </param>
public record struct BossMoveCoord(Vector3 pos, float delay);

public static class BossMoveCoordExtention
{
    public static Vector3[] ToCoords(this List<BossMoveCoord> list) => [.. list.Select(static coord => coord.pos)];
    public static float[] ToDelays(this List<BossMoveCoord> list) => [.. list.Select(static coord => coord.delay)];
}
