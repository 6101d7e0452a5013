namespace Tormalyn;

/// <summary>
/// Finds the components of a screen by a key made of their object's name and their type: "Title_Label" is the label on
/// the object "Title".
/// </summary>
public static class InstaFinderUtils
{
    /// <summary>
    /// Collects all components of a screen by key. Also removes "(Clone)" and spaces from the name of the screen.
    /// </summary>
    public static void Dic(SceneObject go, out Dictionary<string, Component> components)
    {
        go.Name = CleanName(go.Name);
        components = [];
        foreach (var component in go.All<Component>(inactive: true))
        {
            components[$"{component.Object.Name}_{component.GetType().Name}"] = component;
        }
    }

    /// <summary>
    /// Sets the field to the component with this key. Logs an error and sets the field to null if there is none.
    /// </summary>
    public static void Set<T>(ref T? field, string key, Dictionary<string, Component> components) where T : Component
    {
        if (!components.TryGetValue(key, out var component))
        {
            Log.Error($"[INSTAFINDER] -- Object: {field?.Object.Name} Didn't have key in components: {key}");
        }

        field = component as T;
    }

    /// <summary>
    /// Returns the component of type <typeparamref name="T"/> on the object with this name, from the result of
    /// <see cref="Game.DicAll"/>. Throws an exception if it is missing.
    /// </summary>
    public static T GetRequired<T>(this Dictionary<string, Component> components, string name) where T : Component
    {
        if (components.GetValueOrDefault($"{name}_{typeof(T).Name}") is T component) return component;

        string screen = components.Values.First().Object.Name;
        throw new InvalidOperationException($"{screen} has no {typeof(T).Name} called {name}.");
    }

    internal static string CleanName(string name) => name.Replace("(Clone)", "").Replace(" ", "");

    /// <summary>
    /// Collects all components of a screen by key. Unlike <see cref="Dic"/>, shortens some type names in the keys, and
    /// removes "(Clone)" and spaces from the names of all objects in the screen.
    /// </summary>
    internal static void DicAll(SceneObject obj, out Dictionary<string, Component> components)
    {
        components = [];
        foreach (var component in obj.All<Component>(inactive: true))
        {
            var owner = component.Object;
            if (owner.Name.Contains("(Clone)") || owner.Name.Contains(' '))
            {
                Log.Info("[INSTAFINDER] -- Contained (Clone) / Space in transform name: " + owner.Name);
                owner.Name = CleanName(owner.Name);
            }

            string key = GetFinalVariableName(component);
            if (components.ContainsKey(key))
            {
                Log.Info($"[INSTAFINDER] -- Contained Duplicate Key({key}) From: ({obj.Name})");
            }

            components[key] = component;
        }
    }

    internal static string GetFinalVariableName(Component cmp) =>
        $"{cmp.Object.Name}_{GetShortPostFix(cmp.GetType().Name)}";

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
