namespace Tormalyn;

/// <summary>
/// Whom something that flies has met. A hit pushes enemies up the road, and meeting them there again is no second hit.
/// </summary>
public sealed class HitTargets
{
    readonly List<(SceneObject Body, int Life)> met = [];

    /// <summary>True for each of them once. A body that has come back from the pool is somebody else.</summary>
    public bool TryAdd(Collider other)
    {
        int life = Game.GetMappedEnemy(other.Object)?.SpawnCount ?? 0;
        foreach (var known in met)
            if (known.Body == other.Object && known.Life == life) return false;
        met.Add((other.Object, life));
        return true;
    }

    public void Clear() => met.Clear();
}
