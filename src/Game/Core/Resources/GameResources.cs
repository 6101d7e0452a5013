namespace Tormalyn;

/// <summary>
/// What ships with the game, asked for by path and found once. What was not there the first time stays missing, so
/// content has to be registered before a run.
/// </summary>
public static class GameResources
{
    static readonly Dictionary<string, SceneObject?> prefabs = [];
    static readonly Dictionary<string, Component?> components = [];
    static readonly Dictionary<string, Sprite?> sprites = [];
    static readonly Dictionary<string, Sprite[]> series = [];
    static readonly Dictionary<string, string?> clips = [];

    /// <summary>For a new start with other content.</summary>
    public static void Clear()
    {
        prefabs.Clear();
        components.Clear();
        sprites.Clear();
        series.Clear();
        clips.Clear();
    }

    public static SceneObject? GetPrefab(string path) => GetResource(path, prefabs, Resources.FindTemplate);

    /// <summary>The template's component. Each path has one kind: asked for another, it is none.</summary>
    public static T? GetComponent<T>(string path) where T : Component =>
        GetResource(path, components, static path => Resources.FindTemplate(path)?.Get<T>()) as T;

    public static Sprite? GetSprite(string path) => GetResource(path, sprites, static path => Sprites.Find(Name(path)));

    /// <summary>All frames of a series, in their order.</summary>
    public static Sprite[] GetSprites(string path) => GetResource(path, series, static path => LoadAll(path));

    /// <summary>The path itself when there is such a sound.</summary>
    public static string? GetClip(string path) => GetResource(path, clips, static path => Audio.Device.Has(path) ? path : null);

    static T GetResource<T>(string path, Dictionary<string, T> known, Func<string, T> load)
    {
        if (!known.TryGetValue(path, out var found)) known[path] = found = load(path);
        return found;
    }

    /// <summary>The frames of that series, or else every sprite whose name begins as the path ends.</summary>
    public static Sprite[] LoadAll(string path)
    {
        string name = Name(path);
        return Sprites.Has(name + "_0") ? Sprites.GetFrames(name) : Sprites.FindByPrefix(name);
    }

    /// <summary>Pictures are known by their names alone, whatever folder the rules expect them in.</summary>
    static string Name(string path) => path[(path.LastIndexOf('/') + 1)..];

    /// <summary>
    /// A new object from the template at that path, at the middle of the world; returns its component.
    /// </summary>
    public static T? InstantiateResource<T>(string path) where T : Component =>
        Resources.FindTemplate(path) is { } template ? World.Clone(template, Vector3.Zero, Quaternion.Identity).Get<T>() : null;

    public static SceneObject Instantiate(SceneObject source, Transform? parent = null) =>
        Instantiate(source, Vector3.Zero, Quaternion.Identity, parent);
    public static SceneObject Instantiate(Component source, Transform? parent = null) => Instantiate(source.Object, parent);
    public static SceneObject Instantiate(SceneObject source, Vector3 position, Quaternion rotation, Transform? parent = null) =>
        World.Clone(source, position, rotation, parent);
    public static SceneObject Instantiate(Component source, Vector3 position, Quaternion rotation, Transform? parent = null) =>
        Instantiate(source.Object, position, rotation, parent);

    /// <summary>At the template's own place unless another is given, and without a parent.</summary>
    public static SceneObject InstantiateRaw(SceneObject source, Vector3? position = null, Quaternion? rotation = null) =>
        World.Clone(source, position, rotation);
    public static T InstantiateRaw<T>(T source, Vector3? position = null, Quaternion? rotation = null) where T : Component =>
        World.Clone(source, position, rotation);

    public static void Destroy(Entity? entity) => World.Destroy(entity);
}
