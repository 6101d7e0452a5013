namespace Tormalyn;

/// <summary>
/// Finds the parts of a screen by the names of their objects and kinds: "Title_Label" is the label on the object
/// "Title".
/// </summary>
public static class InstaFinderUtils
{
    public static void Dic(SceneObject go, out Dictionary<string, Component> components)
    {
        go.Name = CleanName(go.Name);
        components = [];
        foreach (var component in go.All<Component>(inactive: true))
            components[$"{component.Object.Name}_{component.GetType().Name}"] = component;
    }

    /// <summary>Puts the part of that name into the field, or nothing when it isn't there.</summary>
    public static void Set<T>(ref T? field, string key, Dictionary<string, Component> components) where T : Component
    {
        if (!components.TryGetValue(key, out var found))
            Log.Error($"[INSTAFINDER] -- Object: {field?.Object.Name} Didn't have key in components: {key}");
        field = found as T;
    }

    /// <summary>A part that has to be among those that <see cref="Game.DicAll"/> found.</summary>
    public static T GetRequired<T>(this Dictionary<string, Component> components, string name) where T : Component =>
        components.GetValueOrDefault($"{name}_{typeof(T).Name}") as T
        ?? throw new InvalidOperationException($"{components.Values.First().Object.Name} has no {typeof(T).Name} called {name}.");

    internal static string CleanName(string name) => name.Replace("(Clone)", "").Replace(" ", "");

    /// <summary>Finds all parts of a screen by the names of their objects and kinds.</summary>
    internal static void DicAll(SceneObject obj, out Dictionary<string, Component> components)
    {
        components = [];
        foreach (var component in obj.All<Component>(inactive: true))
        {
            var home = component.Object;
            if (home.Name.Contains("(Clone)") || home.Name.Contains(' '))
            {
                Log.Info("[INSTAFINDER] -- Contained (Clone) / Space in transform name: " + home.Name);
                home.Name = InstaFinderUtils.CleanName(home.Name);
            }
            string key = GetFinalVariableName(component);
            if (!components.TryAdd(key, component)) Log.Info($"[INSTAFINDER] -- Contained Duplicate Key({key}) From: ({obj.Name})");
            components[key] = component;
        }
    }

    internal static string GetFinalVariableName(Component cmp) => $"{cmp.Object.Name}_{GetShortPostFix(cmp.GetType().Name)}";

    internal static string GetShortPostFix(string finaName) => finaName switch
    {
        "Transform" => "T",
        "RigidBody" => "RB",
        "MeshRenderer" => "MR",
        "CapsuleCollider" => "CCollider",
        "MeshCollider" => "MCollider",
        _ => finaName,
    };
}
