using System.Globalization;

namespace Engine;

/// <summary>Every picture of the game by its name.</summary>
public static class Sprites
{
    /// <summary>A white dot that takes any color and size.</summary>
    public static readonly Sprite White = new("white", new Page(""), Vector2.Zero, Vector2.One, Vector2.One / 2, 0, 1);

    static readonly Dictionary<string, Sprite> known = new() { [White.Name] = White };
    static readonly Dictionary<string, Page> pages = [];
    static readonly Dictionary<string, Sprite[]> series = [];
    static readonly Dictionary<string, string> otherNames = [];

    public static IReadOnlyCollection<Page> Pages => pages.Values;
    public static IReadOnlyCollection<Sprite> All => known.Values;
    public static bool IsLoaded { get; private set; }

    /// <summary>
    /// Reads the index that the art program writes: name page x y width height pivotX pivotY border scale.
    /// </summary>
    public static void Load(string index)
    {
        known.Clear();
        known[White.Name] = White;
        pages.Clear();
        series.Clear();
        foreach (string line in File.ReadLines(index))
        {
            if (line.StartsWith('#')) continue;
            string[] word = line.Split(' ');
            float Number(int at) => float.Parse(word[at], CultureInfo.InvariantCulture);
            if (!pages.TryGetValue(word[1], out var page)) pages[word[1]] = page = new Page(word[1]);
            known[word[0]] = new Sprite(word[0], page, new(Number(2), Number(3)), new(Number(4), Number(5)),
                new(Number(6), Number(7)), Number(8), Number(9));
        }
        IsLoaded = known.Count > 1;     // an empty index takes all pictures away again
        if (IsLoaded) Font.Load(Path.Combine(Path.GetDirectoryName(index)!, "letters.txt"));
    }

    /// <summary>
    /// Frames are counted anew, and what was asked for in one of the old would seem to be wanted for hours.
    /// </summary>
    internal static void Reset()
    {
        foreach (var page in pages.Values) page.LastNeededFrame = -1;
    }

    /// <summary>A new picture of packed colors, row by row from the top. It has no name to be found by.</summary>
    public static Sprite CreateFromPixels(int width, uint[] colors)
    {
        string name = "made " + pages.Count;
        var size = new Vector2(width, colors.Length / width);
        return new Sprite(name, pages[name] = new Page(name) { GeneratedImage = (width, colors) }, Vector2.Zero, size, size / 2, 0, 1);
    }

    /// <summary>Lets a drawing answer to a second name.</summary>
    public static void AddAlias(string alias, string spriteName) => otherNames[alias] = spriteName;

    public static bool Has(string name) => Find(name) is not null;

    public static Sprite? Find(string name) =>
        known.TryGetValue(name, out var sprite) ? sprite
        : otherNames.TryGetValue(name, out string? drawing) ? known.GetValueOrDefault(drawing) : null;

    /// <summary>A missing picture is logged once and drawn as a labelled tile. No name draws nothing.</summary>
    public static Sprite Get(string name)
    {
        if (Find(name) is { } sprite) return sprite;
        if (IsLoaded && name != "") Log.ErrorOnce($"There is no sprite \"{name}\".");
        var tile = pages[name] = new Page(name) { IsMissing = true };
        return known[name] = new Sprite(name, tile, Vector2.Zero, new(96, 96), new(48, 48), 0, 1);
    }

    public static bool IsMissing(Sprite sprite) => sprite.Page.IsMissing;

    /// <summary>The frames name_0, name_1 … in their order.</summary>
    public static Sprite[] GetFrames(string name)
    {
        if (series.TryGetValue(name, out var frames)) return frames;
        var found = new List<Sprite>();
        while (Find($"{name}_{found.Count}") is { } frame) found.Add(frame);
        if (found.Count == 0) found.Add(Get(Has(name) ? name : name + "_0"));
        return series[name] = [.. found];
    }

    /// <summary>Every sprite whose name begins so, frames in numeric order.</summary>
    public static Sprite[] FindByPrefix(string prefix) =>
        [.. known.Values.Where(sprite => !IsMissing(sprite) && sprite.Name.StartsWith(prefix, StringComparison.Ordinal))
            .OrderBy(sprite => Stem(sprite.Name), StringComparer.Ordinal).ThenBy(sprite => Number(sprite.Name))];

    static string Stem(string name) => name.TrimEnd("0123456789".ToCharArray());
    static int Number(string name) => int.TryParse(name.AsSpan(Stem(name).Length), out int number) ? number : -1;
}
