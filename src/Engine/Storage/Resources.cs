namespace Engine;

/// <summary>
/// What ships with the game, by path: templates, curves, texts and data. Pictures are in <see cref="Sprites"/>, sounds
/// with the audio device.
/// </summary>
public static class Resources
{
    static readonly Dictionary<string, Func<Node>> templates = [];
    static readonly Dictionary<string, SceneObject> previews = [];
    static readonly Dictionary<string, object> data = [];

    public static IReadOnlyCollection<string> TemplatePaths => templates.Keys;

    public static void Add(string path, Func<Node> template)
    {
        templates[path] = template;
        previews.Remove(path);
    }

    public static void Add(string path, object asset) => data[path] = asset;

    /// <summary>A template as an object to read from and to clone, or none. The same one each time.</summary>
    public static SceneObject? FindTemplate(string path)
    {
        if (previews.TryGetValue(path, out var known)) return known;
        return templates.TryGetValue(path, out var template) ? previews[path] = template().BuildPreview() : null;
    }

    /// <summary>A template that has to be there, to build from.</summary>
    public static Node GetTemplateNode(string path) =>
        FindTemplate(path)?.TemplateNode ?? throw new InvalidOperationException($"There is no template {path}.");

    /// <summary>All templates whose path begins with a folder, in the order of their paths.</summary>
    public static IEnumerable<SceneObject> FindTemplatesIn(string folder) =>
        templates.Keys.Where(path => path.StartsWith(folder + "/", StringComparison.Ordinal))
            .Order(StringComparer.Ordinal).Select(path => FindTemplate(path)!);

    /// <summary>Any other asset, such as a curve or a text.</summary>
    public static T? Load<T>(string path) where T : class => data.GetValueOrDefault(path) as T;
}
