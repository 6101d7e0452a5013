namespace Tormalyn;

/// <summary>An object of a screen with its components, found by exact kind.</summary>
public sealed class Buddy(Transform transform)
{
    public readonly Transform t = transform;
    public readonly SceneObject go = transform.Object;
    public readonly List<Component> cmps = [.. transform.Object.Components];

    /// <summary>Everything from the root down, by name. Of two with the same name the later one stays.</summary>
    public static Buds GetBuds(Transform root)
    {
        var buds = new Buds();
        foreach (var transform in Below(root))
        {
            string name = transform.Object.Name;
            if (name.Contains("(Clone)")) name = InstaFinderUtils.CleanName(name);
            if (buds.ContainsKey(name)) Log.Info($"[Buddy] - Warning Duplicate TransformNames :{name} *Will Override Buddy*");
            buds[name] = new Buddy(transform);
        }
        return buds;
    }

    static IEnumerable<Transform> Below(Transform root) => root.Children.SelectMany(Below).Prepend(root);

    public T? Get<T>() where T : Component
    {
        foreach (var component in cmps)
            if (component.GetType() == typeof(T)) return (T)component;
        Log.Error($"[Buddy] - Warning No Component Found of Type: {typeof(T).FullName} on {go.Name}");
        return null;
    }

    public SpriteRenderer? SR => Get<SpriteRenderer>();
    public static implicit operator SpriteRenderer?(Buddy buddy) => buddy.SR;

    public T Add<T>() where T : Component, new() => go.Add<T>();

    public void DebugLog() => Tell(go.Name);

    public static void DebugLog(Buds buds)
    {
        Log.Info($"Total Buddies: \n{buds.Count}");
        foreach (var (name, buddy) in buds) buddy.Tell(name);
    }

    void Tell(string name)
    {
        Log.Info($"Buddy: {name} Has {cmps.Count} Components");
        foreach (var component in cmps) Log.Info($"Component == {component.GetType().FullName}");
    }
}

/// <summary>Objects by name. Asking for one that isn't there is told and gives none.</summary>
public sealed class Buds : Dictionary<string, Buddy>
{
    public new Buddy? this[string key]
    {
        get
        {
            if (TryGetValue(key, out var buddy)) return buddy;
            Log.Error($"[Buddy] -- Couldn't find buddy: {key}");
            return null;
        }
        set => base[key] = value!;
    }
}
