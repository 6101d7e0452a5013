namespace Tormalyn;

/// <summary>Flies a tour over the road: a few places one after the other, then some rounds near a last one.</summary>
sealed class Swarm
{
    const string eventProps = "Prefabs/Enviro/Event/";
    const int roundsAtTheEnd = 2;

    readonly SpriteAnimMoveTo?[] members;
    readonly int[] legsLeft;
    readonly Vector3[] tour;
    readonly Func<Vector3> lastPlace;
    readonly Action<SpriteAnimMoveTo> leave;

    public const float Spread = 2;
    public int FlyingCount { get; private set; }
    public ReadOnlySpan<SpriteAnimMoveTo?> Members => members;

    /// <summary>The tour goes from its last place to its first.</summary>
    public Swarm(string name, int count, Vector3 from, Vector3[] tour, Func<Vector3> lastPlace, Action<SpriteAnimMoveTo> leave)
    {
        Game.AddGenericPrefabToDic<SpriteAnimMoveTo>(eventProps, name);
        (this.tour, this.lastPlace, this.leave) = (tour, lastPlace, leave);
        (members, legsLeft) = (new SpriteAnimMoveTo[count], new int[count]);
        for (int i = 0; i < count; i++)
        {
            if (Game.GetGeneric<SpriteAnimMoveTo>(name, RandXY(from), Quaternion.Identity) is not { } member) return;
            members[i] = member;
            FlyingCount++;
            member.GoToPos = RandXY(tour[^1]);
            legsLeft[i] = tour.Length - 1;
            member.id = i;
            member.AtDestEvent += Arrive;
        }
    }

    static Vector3 RandXY(Vector3 place) => place + new Vector3(Rng.Range(-Spread, Spread), Rng.Range(-Spread, Spread), 0);

    void Arrive(int id)
    {
        if (members[id] is not { } member) return;
        int left = legsLeft[id];
        if (left <= -roundsAtTheEnd)
        {
            members[id] = null;
            FlyingCount--;
            member.AtDestEvent -= Arrive;
            leave(member);
            return;
        }
        legsLeft[id]--;
        member.GoToPos = left <= 0 ? lastPlace() : RandXY(tour[left - 1]);
    }
}
