namespace Tormalyn;

/// Finds the parts of a screen by the names of their objects and kinds: "Title_Label" is the label on the object "Title".
public static class InstaFinderUtils
{
    public static void Dic(SceneObject go, out Dictionary<string, Component> components)
    {
        go.Name = Clean(go.Name);
        components = [];
        foreach (var component in go.All<Component>(inactive: true))
            components[$"{component.Object.Name}_{component.GetType().Name}"] = component;
    }

    /// Puts the part of that name into the field, or nothing when it isn't there.
    public static void Set<T>(ref T? field, string key, Dictionary<string, Component> components) where T : Component
    {
        if (!components.TryGetValue(key, out var found))
            Log.Error($"[INSTAFINDER] -- Object: {field?.Object.Name} Didn't have key in components: {key}");
        field = found as T;
    }

    internal static string Clean(string name) => name.Replace("(Clone)", "").Replace(" ", "");
}
