/*
 * Finds, creates and destroys scene objects by following the links between transforms. Deep
 * searches downward filter the walk of GetSelfAndDescendants, and name searches upward filter
 * EnumerateParentObjects. The path methods share OperateOnRelativeAtPath, which handles one name
 * at a time: their callbacks decide whether it moves to children or parents, and whether a missing
 * object ends the walk or is created. Methods that destroy several objects copy the targets into
 * an array first, because the walk reads the hierarchy while it runs. The object behind EmptyGO is
 * kept between calls.
 */
namespace Tormalyn;

/// <summary>Finds and creates the parents and children of scene objects by name or by path.</summary>
public static partial class ZelkUtils
{
    /// <summary>
    /// Cache for EmptyGO. Each read checks it with Exists; if that fails, the object is looked up
    /// by name before a new one is created, so an existing "__Empty" is reused.
    /// </summary>
    static SceneObject? emptyGO;

    /// <summary>An empty scene object that is created once and shared.</summary>
    public static SceneObject EmptyGO =>
        emptyGO.Exists() ? emptyGO : emptyGO = World.Find("__Empty") ?? CreateGo("__Empty");

    public static SceneObject CreateGo(string name, Transform? parent = null) => new(name, parent);

    public static T CreateGoWithMb<T>(string name, out SceneObject createdGo, Transform? parent = null)
        where T : Component, new()
    {
        createdGo = CreateGo(name, parent);
        return createdGo.Add<T>();
    }

    public static T CreateGoWithMb<T>(string name, Transform? parent = null) where T : Component, new() =>
        CreateGoWithMb<T>(name, out _, parent);

    /// <summary>
    /// Creates an object and then calls <paramref name="place"/>, which connects it to its parent or its child.
    /// </summary>
    /// <param name="go">Not used.</param>
    public static SceneObject AddRelative(SceneObject go, string name, Action<Transform> place)
    {
        // The object starts without a parent, because only the callback knows which side of the
        // new link it belongs on.
        var createdGo = CreateGo(name);
        place(createdGo.Transform);
        return createdGo;
    }

    public static SceneObject AddChild(SceneObject parent, string name) =>
        AddRelative(parent, name, child => SetParentAndReset(child, parent.Transform));

    /// <summary>
    /// Here the callback receives the new object as the parent, the reverse of AddChild, where it
    /// receives it as the child.
    /// </summary>
    public static SceneObject AddParent(SceneObject child, string name) =>
        AddRelative(child, name, parent => SetParentAndReset(child.Transform, parent));

    static void SetParentAndReset(Transform child, Transform parent)
    {
        // Reset comes after SetParent, so it acts on the child when it is already attached to its
        // new parent.
        child.SetParent(parent);
        Reset(child);
    }

    /// <summary>
    /// The recursive flag widens only the search. If nothing is found, the new object goes directly
    /// under the given parent.
    /// </summary>
    public static SceneObject GetOrAddChild(SceneObject parent, string name, bool recursive = false) =>
        GetChild(parent, name, recursive) ?? AddChild(parent, name);
    /// <summary>
    /// The search covers ancestors at any height, so an existing grandparent with this name is
    /// returned and no object is added.
    /// </summary>
    public static SceneObject GetOrAddParent(SceneObject child, string name) =>
        GetParent(child, name) ?? AddParent(child, name);

    /// <summary>Returns the object and all its descendants, in depth-first order.</summary>
    static IEnumerable<SceneObject> GetSelfAndDescendants(SceneObject go, bool includeInactive)
    {
        // An inactive object ends its whole branch: the objects below it aren't visited either,
        // whatever their own state.
        if (!includeInactive && !go.IsActive) return [];
        // SelectMany is lazy, so deeper levels are read only as the caller enumerates. Callers
        // that change the hierarchy must copy the result first.
        return GetChildren(go).SelectMany(child => GetSelfAndDescendants(child, includeInactive)).Prepend(go);
    }

    public static SceneObject[] GetChildren(SceneObject go, bool includeInactive = true) =>
        [.. go.Transform.Children.Select(static child => child.Object)];

    public static SceneObject? GetChild(SceneObject go, string wantedName, bool recursive = false)
    {
        // Skip(1) drops the object itself, which comes first in the walk. Depth-first order
        // decides between equal names: if the children are A and X, and A also contains an X, the
        // recursive search returns the X inside A.
        var candidates = recursive ? GetSelfAndDescendants(go, includeInactive: true).Skip(1) : GetChildren(go);
        return candidates.FirstOrDefault(child => child.Name == wantedName);
    }

    /// <summary>
    /// The search includes the object itself and leaves out inactive branches, so an inactive
    /// starting object gives null.
    /// </summary>
    public static SceneObject? GetChildWithTag(SceneObject go, string tag) =>
        GetSelfAndDescendants(go, includeInactive: false).FirstOrDefault(descendant => descendant.Tag == tag);

    /// <summary>
    /// Unlike the recursive GetChild, this can return the root itself if its name matches.
    /// </summary>
    public static Transform? FindChildRecursive(Transform root, string name) =>
        GetSelfAndDescendants(root.Object, includeInactive: true)
            .FirstOrDefault(descendant => descendant.Name == name)?.Transform;

    /// <summary>Returns all ancestors of an object, starting with its parent.</summary>
    public static IEnumerable<SceneObject> EnumerateParentObjects(SceneObject go)
    {
        for (var parent = go.Transform.Parent; parent is not null; parent = parent.Parent) yield return parent.Object;
    }

    /// <summary>
    /// Copies the ancestors into an array, nearest parent first. GetLongName reverses this order to
    /// start at the root.
    /// </summary>
    public static SceneObject[] GetParents(SceneObject go) => [.. EnumerateParentObjects(go)];
    public static SceneObject? GetParent(SceneObject child, string wantedName) =>
        EnumerateParentObjects(child).FirstOrDefault(parent => parent.Name == wantedName);
    public static string GetParentName(SceneObject go) => go.Transform.Parent?.Object.Name ?? "";

    /// <summary>Returns the names of all ancestors and of the object itself, such as "root.panel.button".</summary>
    public static string GetLongName(SceneObject go) =>
        string.Join(".", GetParents(go).Reverse().Append(go).Select(static ancestor => ancestor.Name));

    /// <summary>
    /// Each name in the path is looked up among direct children only. With throwIfNotFound set to
    /// false, the first missing name gives null.
    /// </summary>
    public static SceneObject? GetChildAtPath(SceneObject inside, string path, bool throwIfNotFound = true) =>
        GetRelativeAtPath(inside, path, "child", static (name, current) => GetChild(current, name), throwIfNotFound);

    /// <summary>
    /// Names run upward, and each may skip levels: "panel/root" finds the nearest ancestor named
    /// panel, then any ancestor of that named root.
    /// </summary>
    public static SceneObject? GetParentAtPath(SceneObject inside, string path, bool throwIfNotFound = true) =>
        GetRelativeAtPath(inside, path, "parent", static (name, current) => GetParent(current, name), throwIfNotFound);

    public static SceneObject GetOrAddChildAtPath(SceneObject inside, string path) =>
        GetOrAddRelativeAtPath(inside, path,
            static (name, current) => GetChild(current, name), static (name, current) => AddChild(current, name));

    public static SceneObject GetOrAddParentAtPath(SceneObject inside, string path) =>
        GetOrAddRelativeAtPath(inside, path,
            static (name, current) => GetParent(current, name), static (name, current) => AddParent(current, name));

    public static SceneObject? GetRelativeAtPath(SceneObject inside, string path, string kind,
        Func<string, SceneObject, SceneObject?> get, bool throwIfNotFound) =>
        OperateOnRelativeAtPath(inside, path, get, (_, _, found) =>
        {
            // Returning null stops the walk, so this throws at the first missing name. The message
            // still shows the whole path.
            if (found is null && throwIfNotFound)
            {
                throw new InvalidOperationException($"{kind} wasn't found at path `{path}`");
            }

            return found;
        });

    /// <summary>
    /// Only missing steps are created: for "panel/button" with an existing panel, add runs once,
    /// for button, with panel as the current object. The result is non-null as long as add returns
    /// an object, because the walk then never stops early.
    /// </summary>
    public static SceneObject GetOrAddRelativeAtPath(SceneObject inside, string path,
        Func<string, SceneObject, SceneObject?> get, Func<string, SceneObject, SceneObject> add) =>
        OperateOnRelativeAtPath(inside, path, get, (name, current, found) => found ?? add(name, current))!;

    /// <summary>
    /// Follows a path such as "panel/button" from one object to the next. For each name, <paramref name="get"/> looks
    /// for the next object, and <paramref name="operate"/> returns the object to continue with, or null to stop.
    /// </summary>
    public static SceneObject? OperateOnRelativeAtPath(SceneObject inside, string path,
        Func<string, SceneObject, SceneObject?> get, Func<string, SceneObject, SceneObject?, SceneObject?> operate)
    {
        if (!inside.Exists()) throw new ArgumentNullException(nameof(inside));

        var current = inside;
        // Split keeps empty names, so "a//b" is walked as "a", "" and "b", and the empty name
        // reaches both callbacks like any other.
        foreach (string name in path.Split('/'))
        {
            var next = operate(name, current, get(name, current));
            if (next is null) return null;
            current = next;
        }
        return current;
    }

    /// <summary>Destroys all active descendants of an object, and the object itself.</summary>
    public static void DestroyChildren(SceneObject go)
    {
        // The array completes the walk before the first object is destroyed. The object itself
        // comes first, then its descendants.
        var descendants = GetSelfAndDescendants(go, includeInactive: false).ToArray();
        foreach (var descendant in descendants) Game.ZelkDestroy(descendant);
    }

    public static void DestroyChildren(Transform transform) => DestroyChildren(transform.Object);

    /// <summary>
    /// Destroys all active descendants of an object that match the predicate, in reverse order.
    /// </summary>
    public static void ClearChildren(SceneObject go, Func<SceneObject, bool>? predicate = null)
    {
        // Skip(1) keeps the object itself. Reversing the depth-first order puts descendants before
        // their ancestors: A, A's child B, then C becomes C, B, A. The array is complete before
        // anything is destroyed.
        var descendants = GetSelfAndDescendants(go, includeInactive: false).Skip(1).Reverse().ToArray();
        foreach (var descendant in descendants)
        {
            // Without a predicate the left side is null, so every object in the array is
            // destroyed.
            if (predicate?.Invoke(descendant) ?? true) Destroy(descendant);
        }
    }

    public static void ClearComponents(SceneObject go, Func<Component, bool>? predicate = null)
    {
        // GetAllComponents returns a copy, so destroying components doesn't disturb this loop.
        // Later components go first.
        foreach (var component in GetAllComponents(go).Reverse())
        {
            if (predicate?.Invoke(component) ?? true) Destroy(component);
        }
    }

    public static Component[] GetAllComponents(SceneObject go) => [.. go.Components];
    public static object[] GetAllComponentsIncludingSelf(SceneObject go) => [go, .. go.Components];
    public static string[] GetComponentsNames(SceneObject go) =>
        [.. go.Components.Select(static component => component.GetType().Name)];

    /// <summary>
    /// Matches derived types and implemented interfaces too. The overload that takes a string
    /// compares only the simple name of the component's exact type, so a base class name doesn't
    /// match there.
    /// </summary>
    public static bool HasComponent(SceneObject go, Type type) => go.Components.Any(type.IsInstanceOfType);
    public static bool HasComponent(SceneObject go, string type) => GetComponentsNames(go).Contains(type);
    public static bool HasComponent(Transform transform, Type type) => HasComponent(transform.Object, type);
    public static bool HasComponent(Transform transform, string type) => HasComponent(transform.Object, type);

    public static Component GetOrAddComponent(Component c, Type type) => GetOrAddComponent(c.Object, type);
    /// <summary>
    /// An existing component of a derived type counts as a match. Otherwise the type must produce a
    /// Component, or the cast fails before anything is added.
    /// </summary>
    public static Component GetOrAddComponent(SceneObject go, Type type) =>
        go.Components.FirstOrDefault(type.IsInstanceOfType) ?? go.Add((Component)ActivatorInstance(type));
}
