namespace Tormalyn;

/// <summary>A position on a boss's path.</summary>
/// <param name="delay">See <see cref="State.positionDelay"/>.</param>
public record struct BossMoveCoord(Vector3 pos, float delay);

public static class BossMoveCoordExtention
{
    public static Vector3[] ToCoords(this List<BossMoveCoord> list) => [.. list.Select(static coord => coord.pos)];
    public static float[] ToDelays(this List<BossMoveCoord> list) => [.. list.Select(static coord => coord.delay)];
}
