namespace Tormalyn;

/// <summary>Keeps what fights for the hero for a while, and brings it back when it is called again.</summary>
public sealed class BattleEffectManager
{
    const string prefix = "BattleEffect";

    public readonly Dictionary<string, BattleEffect> battleEffectPrefabs = [];
    public readonly Dictionary<string, List<BattleEffect>> effectPool = [];
    public Transform parent;

    public void Init(Transform effectParent)
    {
        parent = effectParent;
        battleEffectPrefabs.Clear();
        effectPool.Clear();
        foreach (var template in Resources.FindTemplatesIn("Prefabs/BattleEffects"))
            if (template.Get<BattleEffect>() is { } effect) battleEffectPrefabs[template.Name] = effect;
    }

    /// <summary>
    /// The one way to start an effect. It ends after <paramref name="destroyTime"/> seconds of the game, or by itself when
    /// that is not above 0. With <paramref name="preInstantiate"/> it is only made, for later.
    /// </summary>
    public BattleEffect? CreateBattleEffect(string name, float[]? values, Vector3 position, float destroyTime = -1,
        bool preInstantiate = false, bool dontOnSpawn = false)
    {
        if (Take(prefix + name, position) is not { } effect) return null;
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

    /// <summary>Makes sure that so many can be called at once without making new ones.</summary>
    public void Preload(string name, int count)
    {
        string key = prefix + name;
        if (!battleEffectPrefabs.TryGetValue(key, out var template)) return;
        for (int made = PoolOf(key).Count; made < count; made++) MakeEffect(template, Vector3.Zero, key).DestroyEffect();
    }

    List<BattleEffect> PoolOf(string key)
    {
        if (!effectPool.TryGetValue(key, out var made)) effectPool[key] = made = [];
        return made;
    }

    BattleEffect? Take(string key, Vector3 position)
    {
        foreach (var effect in PoolOf(key))
        {
            if (!effect.Exists() || effect.Object.ActiveSelf) continue;
            effect.Object.SetActive(true);
            return effect;
        }
        return battleEffectPrefabs.TryGetValue(key, out var template) ? MakeEffect(template, position, key) : null;
    }

    public BattleEffect MakeEffect(BattleEffect template, Vector3 position, string key)
    {
        var effect = World.Clone(template, position, Quaternion.Identity, parent);
        PoolOf(key).Add(effect);
        return effect;
    }

    public void StopAllBattleEffects()
    {
        foreach (var made in effectPool.Values)
            foreach (var effect in made)
                if (effect.Exists()) effect.Object.SetActive(false);
    }

    public void DestroyAllBattleEffects()
    {
        foreach (var made in effectPool.Values)
        {
            foreach (var effect in made)
                if (effect.Exists()) Game.ZelkDestroy(effect.Object);
            made.Clear();
        }
    }

    public void ReorderDictionaries()
    {
        foreach (var made in effectPool.Values)
            for (int i = made.Count - 1; i >= 0; i--)
                if (made[i].Exists()) made[i].Transform.SetParent(parent);
                else
                {
                    Game.LogError("[Warning] Null effect in effects list/pool. Removing it from the list");
                    made.RemoveAt(i);
                }
    }
}
