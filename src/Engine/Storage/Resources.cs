namespace Engine;

/// <summary>
/// The game's object templates, curves and other data, by path. Images are in <see cref="Sprites"/>, and the
/// <see cref="IAudioDevice"/> loads the sounds.
/// </summary>
public static class Resources
{
    static readonly Dictionary<string, Func<Node>> templateFactories = [];

    /// <summary>The objects that <see cref="FindTemplate"/> has already built.</summary>
    static readonly Dictionary<string, SceneObject> templates = [];
    static readonly Dictionary<string, object> assets = [];

    public static IReadOnlyCollection<string> TemplatePaths => templateFactories.Keys;

    public static void Add(string path, Func<Node> createTemplate)
    {
        templateFactories[path] = createTemplate;
        templates.Remove(path);
    }

    public static void Add(string path, object asset) => assets[path] = asset;

    /// <summary>
    /// Returns a template as an object outside the scene, or null if there is none. Read its values or clone it, but
    /// don't change it: each call returns the same object.
    /// </summary>
    public static SceneObject? FindTemplate(string path)
    {
        if (templates.TryGetValue(path, out var template)) return template;
        if (!templateFactories.TryGetValue(path, out var createTemplate)) return null;

        template = createTemplate().BuildOutsideScene();
        templates[path] = template;
        return template;
    }

    /// <summary>Returns the node that builds a template. Throws an exception if there is no such template.</summary>
    public static Node GetTemplateNode(string path) =>
        FindTemplate(path)?.TemplateNode ?? throw new InvalidOperationException($"There is no template {path}.");

    /// <summary>Returns all templates in a folder and its subfolders, sorted by path.</summary>
    public static IEnumerable<SceneObject> FindTemplatesIn(string folder) =>
        templateFactories.Keys
            .Where(path => path.StartsWith(folder + "/", StringComparison.Ordinal))
            .Order(StringComparer.Ordinal)
            .Select(path => FindTemplate(path)!);

    /// <summary>
    /// Returns a curve, a text or other data. Returns null if there is none at this path, or none of this type.
    /// </summary>
    public static T? Load<T>(string path) where T : class => assets.GetValueOrDefault(path) as T;
}
