namespace Tormalyn;

/// <summary>
/// A group of flying creatures. They visit several positions one after the other, fly around near the last one, and
/// then leave.
/// </summary>
sealed class Swarm
{
    const string prefabFolder = "Prefabs/Enviro/Event/";

    /// <summary>Number of positions that a creature visits after the end of the route.</summary>
    const int finalPositionCount = 2;

    /// <summary>The creatures by their id. Those that have left are null.</summary>
    readonly SpriteAnimMoveTo?[] members;

    /// <summary>The number of positions that each creature has visited, including those after the route.</summary>
    readonly int[] visitedCounts;

    /// <summary>The positions that the swarm visits, in reverse order.</summary>
    readonly Vector3[] route;
    readonly Func<Vector3> getFinalPosition;
    readonly Action<SpriteAnimMoveTo> onLeave;

    /// <summary>Maximum distance by which each creature's positions differ from those of the group.</summary>
    public const float Spread = 2;
    public int FlyingCount { get; private set; }
    public ReadOnlySpan<SpriteAnimMoveTo?> Members => members;

    /// <param name="route">The positions to visit in reverse order: the first element is the last position.</param>
    /// <param name="getFinalPosition">Returns a position near the end of the route.</param>
    /// <param name="onLeave">Called for each creature when it leaves the swarm. Must remove the creature.</param>
    public Swarm(string name, int count, Vector3 start, Vector3[] route, Func<Vector3> getFinalPosition,
        Action<SpriteAnimMoveTo> onLeave)
    {
        Game.AddGenericPrefabToDic<SpriteAnimMoveTo>(prefabFolder, name);
        this.route = route;
        this.getFinalPosition = getFinalPosition;
        this.onLeave = onLeave;
        members = new SpriteAnimMoveTo[count];
        visitedCounts = new int[count];
        for (int i = 0; i < count; i++)
        {
            var member = Game.GetGeneric<SpriteAnimMoveTo>(name, RandXY(start), Quaternion.Identity);
            if (member is null) return;
            members[i] = member;
            FlyingCount++;
            member.GoToPos = RandXY(route[^1]);
            member.id = i;
            member.AtDestEvent += OnArrived;
        }
    }

    static Vector3 RandXY(Vector3 center) =>
        center + new Vector3(Rng.Range(-Spread, Spread), Rng.Range(-Spread, Spread), 0);

    void OnArrived(int id)
    {
        if (members[id] is not { } member) return;

        visitedCounts[id]++;
        int visitedCount = visitedCounts[id];
        if (visitedCount == route.Length + finalPositionCount)
        {
            members[id] = null;
            FlyingCount--;
            member.AtDestEvent -= OnArrived;
            onLeave(member);
            return;
        }

        bool isAtRouteEnd = visitedCount >= route.Length;
        member.GoToPos = isAtRouteEnd ? getFinalPosition() : RandXY(route[^(visitedCount + 1)]);
    }
}
