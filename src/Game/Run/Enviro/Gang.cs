namespace Tormalyn;

/// <summary>Manages groups of creatures that run in a line. Each group has a name.</summary>
public static class Gang
{
    public static readonly Dictionary<string, List<Follower>> gangs = [];

    public static List<Follower> GetFollowers(string name)
    {
        if (!gangs.TryGetValue(name, out var followers))
        {
            followers = [];
            gangs[name] = followers;
        }
        return followers;
    }

    public static void RemoveGang(string name) => gangs.Remove(name);

    public static void NewFollowersList(string name) => GetFollowers(name).Clear();

    public static Follower NewFollower(string name, Transform self, Vector3 target, float followDist)
    {
        var follower = new Follower
        {
            name = name,
            self = self,
            followDist = followDist,
            distToTarget = Vector3.Distance(self.Position, target),
        };
        GetFollowers(name).Add(follower);
        return follower;
    }

    /// <summary>
    /// Makes the creature that is closest to its target the leader. Each of the others follows the one before it.
    /// </summary>
    public static void ApplyTheLeader(string name)
    {
        var followers = GetFollowers(name);
        followers.Sort();
        for (int i = 1; i < followers.Count; i++) followers[i].following = followers[i - 1].self;
    }
}

/// <summary>A member of a <see cref="Gang"/>.</summary>
public sealed class Follower : IComparable<Follower>
{
    public string name = "";
    public float followDist, distToTarget;
    public Transform self;
    public Transform? following;

    public int CompareTo(Follower? other) => distToTarget.CompareTo(other?.distToTarget ?? 0);
}
