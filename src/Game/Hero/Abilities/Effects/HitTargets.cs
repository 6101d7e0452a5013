namespace Tormalyn;

/// <summary>
/// The targets that an attack has already hit. A hit can push an enemy forward, where the same projectile touches it
/// again, and that must not count as a second hit.
/// </summary>
public sealed class HitTargets
{
    /// <summary>
    /// The <see cref="BattleObject.SpawnCount"/> distinguishes enemies that have used the same object one after the
    /// other.
    /// </summary>
    readonly List<(SceneObject Object, int SpawnCount)> targets = [];

    /// <summary>Adds the object that a collider belongs to. Returns false if the attack has already hit it.</summary>
    public bool TryAdd(Collider other)
    {
        int spawnCount = Game.GetMappedEnemy(other.Object)?.SpawnCount ?? 0;
        foreach (var target in targets)
        {
            if (target.Object == other.Object && target.SpawnCount == spawnCount) return false;
        }

        targets.Add((other.Object, spawnCount));
        return true;
    }

    public void Clear() => targets.Clear();
}
