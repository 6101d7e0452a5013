namespace Tormalyn;

/// <summary>Given back by the next clean-up, if they are still in use then.</summary>
public readonly record struct GenericCleanupEntry(string Name, Component Value);

/// <summary>
/// What comes and goes in a run is not destroyed but waits in pools: effects as they are, anything else by its main
/// component.
/// </summary>
static class Pools
{
    public static List<GenericCleanupEntry> genericCleanupList = [];

    static TemplatePool projectilePool, effects, generics;

    public static Transform projectilePoolT => projectilePool.Parent.Transform;
    public static SceneObject EffectsParent => effects.Parent;
    public static SceneObject GenericsParent => generics.Parent;

    /// <summary>A new game looks for its content anew.</summary>
    public static void InitPools()
    {
        projectilePool = new TemplatePool(Game.CreateManagerObject("ProjectilePool"));
        GameResources.Clear();
        effects = new TemplatePool(Game.CreateManagerObject("EffectsParent"));
        generics = new TemplatePool(Game.CreateManagerObject("GenericsParent"));
        genericCleanupList = [];
        loans.Clear();
    }

    /// <summary>Destroys everything that came from the pools.</summary>
    public static void CleanUpPools()
    {
        projectilePool.DestroyAll(Game.CreateManagerObject("ProjectilePool"));
        effects.DestroyAll(Game.CreateManagerObject("EffectsParent"));
        generics.DestroyAll(Game.CreateManagerObject("GenericsParent"));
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

    public static void ProjectileDead(Projectile proj, string name)
    {
        if (!projectilePool.Return(proj.Object, name)) Log.Error($"[Error] PROJECTILE TRYING TO BE DESTROYED:  {ZelkUtils.GetCallStack()}");
    }

    public static void AddEffectPrefabToDic(string effName)
    {
        if (effects.IsRegistered(effName)) return;
        var template = Resources.FindTemplate("Prefabs/FX/" + effName);
        if (template is null) Game.LogError($"[Tolmar AddEffectPrefabToDic] prefab is null: {effName}");
        effects.Register(effName, template);
    }

    public static SceneObject? GetEffect(string effName, Vector3 pos, Quaternion rot)
    {
        var effect = effects.Take(effName, pos, rot);
        if (effect is not null) return effect;
        if (effects.IsRegistered(effName)) Game.LogError($"[Tolmar MakeEffect] prefab is null: {effName}");
        Game.LogError($"[Tolmar Pool] Couldn't find pool object: {effName}");
        return null;
    }

    /// <summary>One that is too rare for a pool and destroys itself. At the latest it goes with the run.</summary>
    public static SceneObject MakeEffect(SceneObject template, Vector3 pos) => World.Clone(template, pos, parent: EffectsParent.Transform);

    public static void EffectDead(SceneObject effect, string effectName)
    {
        if (effects.Return(effect, effectName)) return;
        Game.LogError($"[Tolmar] Couldn't find effect in pool. Name: {effectName} Destroying instead. This could lead to problems");
        Game.ZelkDestroy(effect);
    }

    public static void AddGenericPrefabToDic<T>(string path, string name) where T : Component
    {
        if (generics.IsRegistered(name)) return;
        var template = Resources.FindTemplate(path + name);
        if (template?.Get<T>() is null) Game.LogError($"[Tolmar Pool] There is no {typeof(T).Name} at {path}{name}");
        generics.Register(name, template?.Get<T>()?.Object);
    }

    /// <summary>Makes some beforehand, so that a run doesn't have to.</summary>
    public static void GenericFill<T>(string name, int count) where T : Component
    {
        var filled = new List<T>();
        while (filled.Count < count && GetGeneric<T>(name, Vector3.Zero, Quaternion.Identity) is { } component) filled.Add(component);
        foreach (var component in filled) GenericDead(component, name);
    }

    public static T? GetGeneric<T>(string projName, Vector3 pos, Quaternion rot) where T : Component
    {
        if (generics.Take(projName, pos, rot) is not { } thing) return null;
        if (thing.Get<T>() is { } component) return component;
        Game.LogError($"[Tolmar Pool] {projName} is no {typeof(T).Name}");
        generics.Return(thing, projName);
        return null;
    }

    public static void GenericDead(Component component, string name) => generics.Return(component.Object, name);

    public static void AddGenericCleanup(Component value, string name) => genericCleanupList.Add(new GenericCleanupEntry(name, value));

    /// <summary>
    /// What is given back when its time is over, unless somebody has done so before: then it is in another use.
    /// </summary>
    readonly record struct Loan(PooledObject Thing, int Use, float Left, Action<SceneObject> GiveBack);

    static readonly List<Loan> loans = [];

    /// <summary>Gives the effect back after seconds in which no pause has held it.</summary>
    public static void TimedEffectPoolDestroy(SceneObject obj, float time) =>
        Lend(obj, time, static thing => EffectDead(thing, thing.Name));

    public static void TimedGenericPoolDestroy(Component component, float time) => Lend(component.Object, time, static thing =>
    {
        if (thing.IsActive) generics.Return(thing, thing.Name);
    });

    static void Lend(SceneObject thing, float time, Action<SceneObject> giveBack)
    {
        var lent = thing.GetOrAdd<PooledObject>();
        loans.Add(new(lent, lent.UseCount, time, giveBack));
    }

    public static void UpdateTimedReturns()
    {
        for (int i = loans.Count - 1; i >= 0; i--)
        {
            if (loans[i].Thing.IsPaused) continue;
            var loan = loans[i] with { Left = loans[i].Left - Time.DeltaTime };
            loans[i] = loan;
            if (loan.Left > 0) continue;
            loans[i] = loans[^1];
            loans.RemoveAt(loans.Count - 1);
            if (loan.Thing.Exists() && loan.Thing.UseCount == loan.Use) loan.GiveBack(loan.Thing.Object);
        }
    }
}
