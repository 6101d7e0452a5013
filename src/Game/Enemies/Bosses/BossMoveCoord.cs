namespace Tormalyn;

/// <summary>
/// A position on a boss's path. The boss moves on <paramref name="delay"/> seconds after he has left the position
/// before it, or as soon as he arrives if that takes longer.
/// </summary>
public record struct BossMoveCoord(Vector3 pos, float delay);

public static class BossMoveCoordExtention
{
    public static Vector3[] ToCoords(this List<BossMoveCoord> list) => [.. list.Select(static coord => coord.pos)];
    public static float[] ToDelays(this List<BossMoveCoord> list) => [.. list.Select(static coord => coord.delay)];
}
