namespace Tormalyn;

/// <summary>A place on a boss's way, and the least time from setting out for it to going on.</summary>
public record struct BossMoveCoord(Vector3 pos, float delay);

public static class BossMoveCoordExtention
{
    public static Vector3[] ToCoords(this List<BossMoveCoord> list) => [.. list.Select(static place => place.pos)];
    public static float[] ToDelays(this List<BossMoveCoord> list) => [.. list.Select(static place => place.delay)];
}
