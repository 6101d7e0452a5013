namespace Tormalyn;

/// <summary>
/// Loads templates, sprites and sounds by path and caches the results. A missing resource is cached too, so all content
/// has to be registered before it is first requested.
/// </summary>
public static class GameResources
{
    static readonly Dictionary<string, SceneObject?> prefabs = [];
    static readonly Dictionary<string, Component?> components = [];
    static readonly Dictionary<string, Sprite?> sprites = [];
    static readonly Dictionary<string, Sprite[]> animations = [];
    static readonly Dictionary<string, string?> clips = [];

    /// <summary>Empties the cache. Needed before the game starts again with other content.</summary>
    public static void Clear()
    {
        prefabs.Clear();
        components.Clear();
        sprites.Clear();
        animations.Clear();
        clips.Clear();
    }

    public static SceneObject? GetPrefab(string path) => GetResource(path, prefabs, Resources.FindTemplate);

    /// <summary>
    /// Returns a component of the template at this path. Only one component per path is cached: if another type is
    /// requested later, the result is null.
    /// </summary>
    public static T? GetComponent<T>(string path) where T : Component =>
        GetResource(path, components, static path => Resources.FindTemplate(path)?.Get<T>()) as T;

    public static Sprite? GetSprite(string path) =>
        GetResource(path, sprites, static path => Sprites.Find(GetFileName(path)));

    /// <summary>Returns all frames of an animation, in order.</summary>
    public static Sprite[] GetSprites(string path) => GetResource(path, animations, static path => LoadAll(path));

    /// <summary>Returns the path itself if there is a sound at this path, otherwise null.</summary>
    public static string? GetClip(string path) =>
        GetResource(path, clips, static path => Audio.Device.Has(path) ? path : null);

    static T GetResource<T>(string path, Dictionary<string, T> cache, Func<string, T> load)
    {
        if (!cache.TryGetValue(path, out var resource))
        {
            resource = load(path);
            cache[path] = resource;
        }
        return resource;
    }

    /// <summary>
    /// Returns all frames of the animation with this name. If there is no such animation, returns all sprites whose
    /// names start with it.
    /// </summary>
    public static Sprite[] LoadAll(string path)
    {
        string name = GetFileName(path);
        return Sprites.Has(name + "_0") ? Sprites.GetFrames(name) : Sprites.FindByPrefix(name);
    }

    /// <summary>Returns the last part of a path, since sprites are stored by name only.</summary>
    static string GetFileName(string path) => path[(path.LastIndexOf('/') + 1)..];

    /// <summary>
    /// Creates an object from the template at this path, at position (0, 0, 0). Returns its component of type
    /// <typeparamref name="T"/>, or null if there is no such template.
    /// </summary>
    public static T? InstantiateResource<T>(string path) where T : Component
    {
        if (Resources.FindTemplate(path) is not { } template) return null;
        return World.Clone(template, Vector3.Zero, Quaternion.Identity).Get<T>();
    }

    public static SceneObject Instantiate(SceneObject source, Transform? parent = null) =>
        Instantiate(source, Vector3.Zero, Quaternion.Identity, parent);
    public static SceneObject Instantiate(Component source, Transform? parent = null) =>
        Instantiate(source.Object, parent);
    public static SceneObject Instantiate(SceneObject source, Vector3 position, Quaternion rotation,
        Transform? parent = null) =>
        World.Clone(source, position, rotation, parent);
    public static SceneObject Instantiate(Component source, Vector3 position, Quaternion rotation,
        Transform? parent = null) =>
        Instantiate(source.Object, position, rotation, parent);

    /// <summary>
    /// Clones an object without a parent. Without a position or rotation, the clone has those of the original.
    /// </summary>
    public static SceneObject InstantiateRaw(SceneObject source, Vector3? position = null,
        Quaternion? rotation = null) =>
        World.Clone(source, position, rotation);
    public static T InstantiateRaw<T>(T source, Vector3? position = null,
        Quaternion? rotation = null) where T : Component =>
        World.Clone(source, position, rotation);

    public static void Destroy(Entity? entity) => World.Destroy(entity);
}
