namespace Tormalyn;

/// <summary>Creates the hero's <see cref="BattleEffect"/>s and reuses them after they have ended.</summary>
public sealed class BattleEffectManager
{
    const string prefix = "BattleEffect";

    /// <summary>The templates of all effects, by name. The names start with "BattleEffect".</summary>
    public readonly Dictionary<string, BattleEffect> battleEffectPrefabs = [];
    public readonly Dictionary<string, List<BattleEffect>> effectPool = [];
    public Transform parent;

    public void Init(Transform effectParent)
    {
        parent = effectParent;
        battleEffectPrefabs.Clear();
        effectPool.Clear();
        foreach (var template in Resources.FindTemplatesIn("Prefabs/BattleEffects"))
        {
            if (template.Get<BattleEffect>() is { } effect) battleEffectPrefabs[template.Name] = effect;
        }
    }

    /// <summary>Starts an effect. Returns null if there is no effect with this name.</summary>
    /// <param name="name">The effect's name without "BattleEffect".</param>
    /// <param name="destroyTime">Seconds until the effect ends, or -1 if it ends by itself.</param>
    /// <param name="preInstantiate">If true, only creates the effect, so that it can start without delay later.</param>
    /// <param name="dontOnSpawn">If true, the caller has to start the effect itself.</param>
    public BattleEffect? CreateBattleEffect(
        string name, float[]? values, Vector3 position, float destroyTime = -1,
        bool preInstantiate = false, bool dontOnSpawn = false)
    {
        if (TakeFromPool(prefix + name, position) is not { } effect) return null;

        if (preInstantiate)
        {
            effect.DestroyEffect();
            return effect;
        }

        effect.Transform.Position = position;
        if (values is not null) effect.SetValues(values);
        if (destroyTime > 0) effect.TimedDestroy(destroyTime);
        if (!dontOnSpawn) effect.ResetEffect();
        return effect;
    }

    /// <summary>Creates effects in advance until there are at least <paramref name="count"/> with this name.</summary>
    public void Preload(string name, int count)
    {
        string key = prefix + name;
        if (!battleEffectPrefabs.TryGetValue(key, out var template)) return;

        for (int i = GetPool(key).Count; i < count; i++) MakeEffect(template, Vector3.Zero, key).DestroyEffect();
    }

    public BattleEffect MakeEffect(BattleEffect template, Vector3 position, string key)
    {
        var effect = World.Clone(template, position, Quaternion.Identity, parent);
        GetPool(key).Add(effect);
        return effect;
    }

    public void StopAllBattleEffects()
    {
        foreach (var pool in effectPool.Values)
        {
            foreach (var effect in pool)
            {
                if (effect.Exists()) effect.Object.SetActive(false);
            }
        }
    }

    public void DestroyAllBattleEffects()
    {
        foreach (var pool in effectPool.Values)
        {
            foreach (var effect in pool)
            {
                if (effect.Exists()) Game.ZelkDestroy(effect.Object);
            }

            pool.Clear();
        }
    }

    /// <summary>Moves all effects back to <see cref="parent"/>, and removes those that no longer exist.</summary>
    public void ReorderDictionaries()
    {
        foreach (var pool in effectPool.Values)
        {
            for (int i = pool.Count - 1; i >= 0; i--)
            {
                if (pool[i].Exists())
                {
                    pool[i].Transform.SetParent(parent);
                }
                else
                {
                    Game.LogError("[Warning] Null effect in effects list/pool. Removing it from the list");
                    pool.RemoveAt(i);
                }
            }
        }
    }

    /// <summary>Activates an effect that isn't in use, or creates a new one.</summary>
    BattleEffect? TakeFromPool(string key, Vector3 position)
    {
        foreach (var effect in GetPool(key))
        {
            if (!effect.Exists() || effect.Object.ActiveSelf) continue;

            effect.Object.SetActive(true);
            return effect;
        }

        return battleEffectPrefabs.TryGetValue(key, out var template) ? MakeEffect(template, position, key) : null;
    }

    List<BattleEffect> GetPool(string key)
    {
        if (!effectPool.TryGetValue(key, out var pool))
        {
            pool = [];
            effectPool[key] = pool;
        }

        return pool;
    }
}
