namespace Tormalyn;

/// <summary>Those who run in a line, by the name of their gang.</summary>
public static class Gang
{
    public static readonly Dictionary<string, List<Follower>> gangs = [];

    public static List<Follower> GetFollowers(string name)
    {
        if (!gangs.TryGetValue(name, out var gang)) gangs[name] = gang = [];
        return gang;
    }

    public static void RemoveGang(string name) => gangs.Remove(name);

    public static void NewFollowersList(string name) => GetFollowers(name).Clear();

    public static Follower NewFollower(string name, Transform self, Vector3 target, float followDist)
    {
        var follower = new Follower { name = name, self = self, followDist = followDist, distToTarget =
            Vector3.Distance(self.Position, target) };
        GetFollowers(name).Add(follower);
        return follower;
    }

    /// <summary>
    /// Who is nearest to where they are going leads, and everybody else runs behind the one before him.
    /// </summary>
    public static void ApplyTheLeader(string name)
    {
        var gang = GetFollowers(name);
        gang.Sort();
        for (int i = 1; i < gang.Count; i++) gang[i].following = gang[i - 1].self;
    }
}

public sealed class Follower : IComparable<Follower>
{
    public string name = "";
    public float followDist, distToTarget;
    public Transform self;
    public Transform? following;

    public int CompareTo(Follower? other) => distToTarget.CompareTo(other?.distToTarget ?? 0);
}
