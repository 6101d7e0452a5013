using System.Globalization;

namespace Engine;

/// <summary>All sprites of the game, by name.</summary>
public static class Sprites
{
    /// <summary>A single white pixel, which can be drawn in any color and size.</summary>
    public static readonly Sprite White =
        new("white", new Page(""), Vector2.Zero, Vector2.One, pivot: Vector2.One / 2, border: 0, pixelDensity: 1);

    static readonly Dictionary<string, Sprite> sprites = new() { [White.Name] = White };
    static readonly Dictionary<string, Page> pages = [];

    /// <summary>The results of <see cref="GetFrames"/>.</summary>
    static readonly Dictionary<string, Sprite[]> framesCache = [];

    /// <summary>The names of sprites, by their aliases.</summary>
    static readonly Dictionary<string, string> aliases = [];

    public static IReadOnlyCollection<Page> Pages => pages.Values;
    public static IReadOnlyCollection<Sprite> All => sprites.Values;

    /// <summary>False if the game runs without sprites, as in most tests.</summary>
    public static bool IsLoaded { get; private set; }

    /// <summary>
    /// Replaces all sprites with those of an index file. Each line is a sprite: name, page, x, y, width, height,
    /// pivotX, pivotY, border and pixel density, separated by spaces.
    /// </summary>
    public static void Load(string index)
    {
        sprites.Clear();
        sprites[White.Name] = White;
        pages.Clear();
        framesCache.Clear();
        foreach (string line in File.ReadLines(index))
        {
            bool isComment = line.StartsWith('#');
            if (!isComment) AddSprite(line.Split(' '));
        }

        // Tests load an empty index to remove all sprites.
        IsLoaded = sprites.Count > 1;
        if (IsLoaded) Font.Load(Path.Combine(Path.GetDirectoryName(index)!, "letters.txt"));
    }

    static void AddSprite(string[] values)
    {
        string name = values[0];
        string pageName = values[1];
        if (!pages.TryGetValue(pageName, out var page))
        {
            page = new Page(pageName);
            pages[pageName] = page;
        }
        sprites[name] = new Sprite(name, page, GetVector(2), GetVector(4), GetVector(6), GetNumber(8), GetNumber(9));

        Vector2 GetVector(int index) => new(GetNumber(index), GetNumber(index + 1));
        float GetNumber(int index) => float.Parse(values[index], CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Called when the world is reset. Frames are counted from 0 again then, so without this call, pages of the old
    /// world would seem to be in use for hours, and would not be unloaded.
    /// </summary>
    internal static void Reset()
    {
        foreach (var page in pages.Values) page.LastNeededFrame = -1;
    }

    /// <summary>Creates a sprite from packed colors: row by row from the top. It can't be found by name.</summary>
    public static Sprite CreateFromPixels(int width, uint[] colors)
    {
        string name = "made " + pages.Count;
        var page = new Page(name) { GeneratedImage = (width, colors) };
        pages[name] = page;
        var size = new Vector2(width, colors.Length / width);
        return new Sprite(name, page, Vector2.Zero, size, pivot: size / 2, border: 0, pixelDensity: 1);
    }

    /// <summary>Gives a sprite an additional name.</summary>
    public static void AddAlias(string alias, string spriteName) => aliases[alias] = spriteName;

    public static bool Has(string name) => Find(name) is not null;

    /// <summary>Returns the sprite with this name or alias, or null.</summary>
    public static Sprite? Find(string name)
    {
        if (sprites.TryGetValue(name, out var sprite)) return sprite;
        return aliases.TryGetValue(name, out string? spriteName) ? sprites.GetValueOrDefault(spriteName) : null;
    }

    /// <summary>
    /// Returns the sprite with this name. If there is none, logs an error once and returns a placeholder that shows the
    /// name. The placeholder for "" is invisible.
    /// </summary>
    public static Sprite Get(string name)
    {
        if (Find(name) is { } sprite) return sprite;
        if (IsLoaded && name != "") Log.ErrorOnce($"The sprite \"{name}\" is missing, so the game shows its name.");

        var page = new Page(name) { IsMissing = true };
        pages[name] = page;
        var size = new Vector2(96, 96);
        var placeholder = new Sprite(name, page, Vector2.Zero, size, pivot: size / 2, border: 0, pixelDensity: 1);
        sprites[name] = placeholder;
        return placeholder;
    }

    public static bool IsMissing(Sprite sprite) => sprite.Page.IsMissing;

    /// <summary>
    /// Returns the sprites name_0, name_1 and so on. If there is none, returns the sprite with the name itself.
    /// </summary>
    public static Sprite[] GetFrames(string name)
    {
        if (framesCache.TryGetValue(name, out var cachedFrames)) return cachedFrames;

        var frames = new List<Sprite>();
        while (Find($"{name}_{frames.Count}") is { } frame) frames.Add(frame);
        if (frames.Count == 0) frames.Add(Get(Has(name) ? name : name + "_0"));

        Sprite[] result = [.. frames];
        framesCache[name] = result;
        return result;
    }

    /// <summary>
    /// Returns all sprites whose names start with a prefix. They are sorted by name, with the numbers at the end in
    /// numerical order.
    /// </summary>
    public static Sprite[] FindByPrefix(string prefix) =>
    [
        .. sprites.Values
            .Where(sprite => !IsMissing(sprite) && sprite.Name.StartsWith(prefix, StringComparison.Ordinal))
            .OrderBy(sprite => RemoveNumber(sprite.Name), StringComparer.Ordinal)
            .ThenBy(sprite => GetNumber(sprite.Name)),
    ];

    static string RemoveNumber(string name) => name.TrimEnd("0123456789".ToCharArray());

    /// <summary>Returns the number at the end of a name, or -1 if there is none.</summary>
    static int GetNumber(string name) =>
        int.TryParse(name.AsSpan(RemoveNumber(name).Length), out int number) ? number : -1;
}
