namespace Tormalyn;

/// <summary>
/// A pooled object that the next <see cref="Game.CleanUp"/> returns to its pool if it is still in use.
/// </summary>
public readonly record struct GenericCleanupEntry(string Name, Component Value);

/// <summary>
/// Pools for objects that appear and disappear often during a run. There is a pool for projectiles, one for effects,
/// and one for all other ("generic") objects, which are accessed through their main component.
/// </summary>
static class Pools
{
    public static List<GenericCleanupEntry> genericCleanupList = [];

    static TemplatePool projectilePool, effectPool, genericPool;

    public static Transform projectilePoolT => projectilePool.Parent.Transform;
    public static SceneObject EffectsParent => effectPool.Parent;
    public static SceneObject GenericsParent => genericPool.Parent;

    public static void InitPools()
    {
        projectilePool = new TemplatePool(Game.CreateManagerObject("ProjectilePool"));
        GameResources.Clear();
        effectPool = new TemplatePool(Game.CreateManagerObject("EffectsParent"));
        genericPool = new TemplatePool(Game.CreateManagerObject("GenericsParent"));
        genericCleanupList = [];
        timedReturns.Clear();
    }

    /// <summary>Destroys all pooled objects, including those that are in use.</summary>
    public static void CleanUpPools()
    {
        projectilePool.DestroyAll(Game.CreateManagerObject("ProjectilePool"));
        effectPool.DestroyAll(Game.CreateManagerObject("EffectsParent"));
        genericPool.DestroyAll(Game.CreateManagerObject("GenericsParent"));
    }

    public static void AddProjPrefabToDic(string path, string name) =>
        AddProjPrefabToDic(GameResources.GetComponent<Projectile>(path + name), name);

    public static void AddProjPrefabToDic(Projectile? template, string name)
    {
        if (template is null) Game.LogError($"[Tolmar Pool] There is no Projectile for {name}");
        projectilePool.Register(name, template?.Object);
    }

    public static Projectile? GetProjectile(string projName, Vector3 pos, Quaternion rot)
    {
        if (projectilePool.Take(projName, pos, rot)?.Get<Projectile>() is not { } projectile) return null;
        projectile.projName = projName;
        return projectile;
    }

    /// <summary>Puts a projectile back into its pool.</summary>
    public static void ProjectileDead(Projectile proj, string name)
    {
        bool isReturned = projectilePool.Return(proj.Object, name);
        if (!isReturned) Log.Error($"[Error] PROJECTILE TRYING TO BE DESTROYED:  {ZelkUtils.GetCallStack()}");
    }

    public static void AddEffectPrefabToDic(string effName)
    {
        if (effectPool.IsRegistered(effName)) return;
        var template = Resources.FindTemplate("Prefabs/FX/" + effName);
        if (template is null) Game.LogError($"[Tolmar AddEffectPrefabToDic] prefab is null: {effName}");
        effectPool.Register(effName, template);
    }

    public static SceneObject? GetEffect(string effName, Vector3 pos, Quaternion rot)
    {
        var effect = effectPool.Take(effName, pos, rot);
        if (effect is not null) return effect;
        if (effectPool.IsRegistered(effName)) Game.LogError($"[Tolmar MakeEffect] prefab is null: {effName}");
        Game.LogError($"[Tolmar Pool] Couldn't find pool object: {effName}");
        return null;
    }

    /// <summary>
    /// Creates an effect that is used too rarely to be worth pooling. The effect has to destroy itself, or is destroyed
    /// at the end of the run.
    /// </summary>
    public static SceneObject MakeEffect(SceneObject template, Vector3 pos) =>
        World.Clone(template, pos, parent: EffectsParent.Transform);

    /// <summary>Puts an effect back into its pool.</summary>
    public static void EffectDead(SceneObject effect, string effectName)
    {
        if (effectPool.Return(effect, effectName)) return;
        Game.LogError($"[Tolmar] Couldn't find effect in pool. Name: {effectName} "
            + "Destroying instead. This could lead to problems");
        Game.ZelkDestroy(effect);
    }

    public static void AddGenericPrefabToDic<T>(string path, string name) where T : Component
    {
        if (genericPool.IsRegistered(name)) return;
        var template = Resources.FindTemplate(path + name)?.Get<T>();
        if (template is null) Game.LogError($"[Tolmar Pool] There is no {typeof(T).Name} at {path}{name}");
        genericPool.Register(name, template?.Object);
    }

    /// <summary>Creates objects in advance, so that they are ready when a run needs them.</summary>
    public static void GenericFill<T>(string name, int count) where T : Component
    {
        var components = new List<T>();
        while (components.Count < count)
        {
            var component = GetGeneric<T>(name, Vector3.Zero, Quaternion.Identity);
            if (component is null) break;
            components.Add(component);
        }
        foreach (var component in components) GenericDead(component, name);
    }

    /// <summary>Takes an object from its pool, or creates one, and returns its main component.</summary>
    public static T? GetGeneric<T>(string projName, Vector3 pos, Quaternion rot) where T : Component
    {
        if (genericPool.Take(projName, pos, rot) is not { } pooledObject) return null;
        if (pooledObject.Get<T>() is { } component) return component;
        Game.LogError($"[Tolmar Pool] {projName} is no {typeof(T).Name}");
        genericPool.Return(pooledObject, projName);
        return null;
    }

    /// <summary>Puts an object back into its pool.</summary>
    public static void GenericDead(Component component, string name) => genericPool.Return(component.Object, name);

    public static void AddGenericCleanup(Component value, string name) =>
        genericCleanupList.Add(new GenericCleanupEntry(name, value));

    /// <summary>
    /// An object that returns to its pool after a certain time. If its <see cref="PooledObject.UseCount"/> has changed
    /// by then, the object has already been returned and reused, and nothing happens.
    /// </summary>
    readonly record struct TimedReturn(
        PooledObject PooledObject, int UseCount, float SecondsLeft, Action<SceneObject> ReturnToPool);

    static readonly List<TimedReturn> timedReturns = [];

    /// <summary>
    /// Returns an effect to its pool after a number of seconds. Pauses that stop the effect don't count.
    /// </summary>
    public static void TimedEffectPoolDestroy(SceneObject obj, float time) =>
        AddTimedReturn(obj, time, static effect => EffectDead(effect, effect.Name));

    public static void TimedGenericPoolDestroy(Component component, float time)
    {
        AddTimedReturn(component.Object, time, static pooledObject =>
        {
            if (pooledObject.IsActive) genericPool.Return(pooledObject, pooledObject.Name);
        });
    }

    static void AddTimedReturn(SceneObject sceneObject, float seconds, Action<SceneObject> returnToPool)
    {
        var pooledObject = sceneObject.GetOrAdd<PooledObject>();
        timedReturns.Add(new(pooledObject, pooledObject.UseCount, seconds, returnToPool));
    }

    /// <summary>Puts all objects whose time has expired back into their pools. Called every frame.</summary>
    public static void UpdateTimedReturns()
    {
        for (int i = timedReturns.Count - 1; i >= 0; i--)
        {
            var timedReturn = timedReturns[i];
            if (timedReturn.PooledObject.IsPaused) continue;
            timedReturn = timedReturn with { SecondsLeft = timedReturn.SecondsLeft - Time.DeltaTime };
            timedReturns[i] = timedReturn;
            if (timedReturn.SecondsLeft > 0) continue;

            // Remove the entry by replacing it with the last one, since the order of the entries doesn't matter.
            timedReturns[i] = timedReturns[^1];
            timedReturns.RemoveAt(timedReturns.Count - 1);

            var pooledObject = timedReturn.PooledObject;
            bool isSameUse = pooledObject.Exists() && pooledObject.UseCount == timedReturn.UseCount;
            if (isSameUse) timedReturn.ReturnToPool(pooledObject.Object);
        }
    }
}
