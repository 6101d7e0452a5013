namespace Tormalyn;

/// <summary>
/// A scene object together with a list of its components. Screens use <see cref="GetBuds"/> to find their objects by
/// name.
/// </summary>
public sealed class Buddy(Transform transform)
{
    public readonly Transform t = transform;
    public readonly SceneObject go = transform.Object;
    public readonly List<Component> cmps = [.. transform.Object.Components];

    /// <summary>
    /// Returns the root and all its descendants by name. If two objects have the same name, the later one replaces the
    /// first.
    /// </summary>
    public static Buds GetBuds(Transform root)
    {
        var buds = new Buds();
        foreach (var transform in GetSelfAndDescendants(root))
        {
            string name = transform.Object.Name;
            if (name.Contains("(Clone)")) name = InstaFinderUtils.CleanName(name);
            if (buds.ContainsKey(name))
            {
                Log.Info($"[Buddy] - Warning Duplicate TransformNames :{name} *Will Override Buddy*");
            }

            buds[name] = new Buddy(transform);
        }
        return buds;
    }

    static IEnumerable<Transform> GetSelfAndDescendants(Transform root) =>
        root.Children.SelectMany(GetSelfAndDescendants).Prepend(root);

    /// <summary>
    /// Returns the component of exactly this type, not of a derived type. Logs an error and returns null if there is
    /// none.
    /// </summary>
    public T? Get<T>() where T : Component
    {
        foreach (var component in cmps)
        {
            if (component.GetType() == typeof(T)) return (T)component;
        }
        Log.Error($"[Buddy] - Warning No Component Found of Type: {typeof(T).FullName} on {go.Name}");
        return null;
    }

    public SpriteRenderer? SR => Get<SpriteRenderer>();
    public static implicit operator SpriteRenderer?(Buddy buddy) => buddy.SR;

    public T Add<T>() where T : Component, new() => go.Add<T>();

    public void DebugLog() => LogComponents(go.Name);

    public static void DebugLog(Buds buds)
    {
        Log.Info($"Total Buddies: \n{buds.Count}");
        foreach (var (name, buddy) in buds) buddy.LogComponents(name);
    }

    void LogComponents(string name)
    {
        Log.Info($"Buddy: {name} Has {cmps.Count} Components");
        foreach (var component in cmps) Log.Info($"Component == {component.GetType().FullName}");
    }
}

/// <summary>
/// A dictionary of <see cref="Buddy"/> objects by name. Logs an error and returns null for a name that it doesn't
/// contain.
/// </summary>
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
