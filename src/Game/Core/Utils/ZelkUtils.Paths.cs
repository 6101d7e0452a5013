namespace Tormalyn;

/// <summary>Objects found or made by their names and paths, upward and downward.</summary>
public static partial class ZelkUtils
{
    static SceneObject? emptyGO;

    /// <summary>One empty object for everybody.</summary>
    public static SceneObject EmptyGO => emptyGO.Exists() ? emptyGO : emptyGO = World.Find("__Empty") ?? CreateGo("__Empty");

    public static SceneObject CreateGo(string name, Transform? parent = null) => new(name, parent);

    public static T CreateGoWithMb<T>(string name, out SceneObject createdGo, Transform? parent = null) where T : Component, new() =>
        (createdGo = CreateGo(name, parent)).Add<T>();
    public static T CreateGoWithMb<T>(string name, Transform? parent = null) where T : Component, new() =>
        CreateGoWithMb<T>(name, out _, parent);

    public static SceneObject AddRelative(SceneObject go, string name, Action<Transform> place)
    {
        var relative = CreateGo(name);
        place(relative.Transform);
        return relative;
    }

    public static SceneObject AddChild(SceneObject parent, string name) =>
        AddRelative(parent, name, child => PutUnder(child, parent.Transform));
    public static SceneObject AddParent(SceneObject child, string name) =>
        AddRelative(child, name, parent => PutUnder(child.Transform, parent));

    static void PutUnder(Transform child, Transform parent)
    {
        child.SetParent(parent);
        Reset(child);
    }

    public static SceneObject GetOrAddChild(SceneObject parent, string name, bool recursive = false) =>
        GetChild(parent, name, recursive) ?? AddChild(parent, name);
    public static SceneObject GetOrAddParent(SceneObject child, string name) => GetParent(child, name) ?? AddParent(child, name);

    /// <summary>The object with everything below it, depth first.</summary>
    static IEnumerable<SceneObject> Family(SceneObject go, bool inactive) =>
        inactive || go.IsActive ? GetChildren(go).SelectMany(child => Family(child, inactive)).Prepend(go) : [];

    public static SceneObject[] GetChildren(SceneObject go, bool includeInactive = true) =>
        [.. go.Transform.Children.Select(static child => child.Object)];
    public static SceneObject? GetChild(SceneObject go, string wantedName, bool recursive = false) =>
        (recursive ? Family(go, inactive: true).Skip(1) : GetChildren(go)).FirstOrDefault(child => child.Name == wantedName);
    public static SceneObject? GetChildWithTag(SceneObject go, string tag) =>
        Family(go, inactive: false).FirstOrDefault(found => found.Tag == tag);
    public static Transform? FindChildRecursive(Transform root, string name) =>
        Family(root.Object, inactive: true).FirstOrDefault(found => found.Name == name)?.Transform;

    public static IEnumerable<SceneObject> EnumerateParentObjects(SceneObject go)
    {
        for (var at = go.Transform.Parent; at is not null; at = at.Parent) yield return at.Object;
    }

    public static SceneObject[] GetParents(SceneObject go) => [.. EnumerateParentObjects(go)];
    public static SceneObject? GetParent(SceneObject child, string wantedName) =>
        EnumerateParentObjects(child).FirstOrDefault(parent => parent.Name == wantedName);
    public static string GetParentName(SceneObject go) => go.Transform.Parent?.Object.Name ?? "";
    public static string GetLongName(SceneObject go) => string.Join(".", GetParents(go).Reverse().Append(go).Select(static at => at.Name));

    public static SceneObject? GetChildAtPath(SceneObject inside, string path, bool throwIfNotFound = true) =>
        GetRelativeAtPath(inside, path, "child", static (name, at) => GetChild(at, name), throwIfNotFound);
    public static SceneObject? GetParentAtPath(SceneObject inside, string path, bool throwIfNotFound = true) =>
        GetRelativeAtPath(inside, path, "parent", static (name, at) => GetParent(at, name), throwIfNotFound);
    public static SceneObject GetOrAddChildAtPath(SceneObject inside, string path) =>
        GetOrAddRelativeAtPath(inside, path, static (name, at) => GetChild(at, name), static (name, at) => AddChild(at, name));
    public static SceneObject GetOrAddParentAtPath(SceneObject inside, string path) =>
        GetOrAddRelativeAtPath(inside, path, static (name, at) => GetParent(at, name), static (name, at) => AddParent(at, name));

    public static SceneObject? GetRelativeAtPath(SceneObject inside, string path, string kind,
        Func<string, SceneObject, SceneObject?> get, bool throwIfNotFound) =>
        OperateOnRelativeAtPath(inside, path, get,
            (_, _, found) => found ?? (throwIfNotFound
                ? throw new InvalidOperationException($"{kind} wasn't found at path `{path}`")
                : null));
    public static SceneObject GetOrAddRelativeAtPath(SceneObject inside, string path, Func<string, SceneObject, SceneObject?> get,
        Func<string, SceneObject, SceneObject> add) =>
        OperateOnRelativeAtPath(inside, path, get, (name, at, found) => found ?? add(name, at))!;

    /// <summary>Goes from name to name; each step decides where the next one begins, or that there is none.</summary>
    public static SceneObject? OperateOnRelativeAtPath(SceneObject inside, string path,
        Func<string, SceneObject, SceneObject?> get, Func<string, SceneObject, SceneObject?, SceneObject?> operate)
    {
        if (!inside.Exists()) throw new ArgumentNullException(nameof(inside));
        foreach (string name in path.Split('/'))
        {
            if (operate(name, inside, get(name, inside)) is not { } next) return null;
            inside = next;
        }
        return inside;
    }

    /// <summary>The object itself too.</summary>
    public static void DestroyChildren(SceneObject go)
    {
        foreach (var found in Family(go, inactive: false).ToArray()) Game.ZelkDestroy(found);
    }
    public static void DestroyChildren(Transform transform) => DestroyChildren(transform.Object);

    /// <summary>All below it that is active, the last one first.</summary>
    public static void ClearChildren(SceneObject go, Func<SceneObject, bool>? predicate = null)
    {
        foreach (var found in Family(go, inactive: false).Skip(1).Reverse().ToArray())
            if (predicate?.Invoke(found) ?? true) Destroy(found);
    }

    public static void ClearComponents(SceneObject go, Func<Component, bool>? predicate = null)
    {
        foreach (var component in GetAllComponents(go).Reverse())
            if (predicate?.Invoke(component) ?? true) Destroy(component);
    }

    public static Component[] GetAllComponents(SceneObject go) => [.. go.Components];
    public static object[] GetAllComponentsIncludingSelf(SceneObject go) => [go, .. go.Components];
    public static string[] GetComponentsNames(SceneObject go) => [.. go.Components.Select(static component => component.GetType().Name)];
    public static bool HasComponent(SceneObject go, Type type) => go.Components.Any(type.IsInstanceOfType);
    public static bool HasComponent(SceneObject go, string type) => GetComponentsNames(go).Contains(type);
    public static bool HasComponent(Transform transform, Type type) => HasComponent(transform.Object, type);
    public static bool HasComponent(Transform transform, string type) => HasComponent(transform.Object, type);
    public static Component GetOrAddComponent(Component c, Type type) => GetOrAddComponent(c.Object, type);
    public static Component GetOrAddComponent(SceneObject go, Type type) =>
        go.Components.FirstOrDefault(type.IsInstanceOfType) ?? go.Add((Component)ActivatorInstance(type));
}
