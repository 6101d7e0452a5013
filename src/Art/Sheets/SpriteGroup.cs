namespace Art.Sheets;

/// <summary>
/// One folder of drawings, and how finely its sheets are drawn: the first row counts whose letters a sheet's name
/// begins with.
/// </summary>
public sealed record SpriteGroup(string Name, Func<IEnumerable<Sprite>> Sprites, params (string Sheets, float Scale)[] Scales)
{
    static readonly string[] Kit = ["Ink", "Motion", "Sheets"];

    public IEnumerable<SpriteSheet> Sheets => Sprites().GroupBy(sprite => sprite.Sheet)
        .Select(sheet => new SpriteSheet(sheet.Key, Scales.First(row => sheet.Key.StartsWith(row.Sheets)).Scale, [.. sheet]));

    public string GetIndexPath(string folder) => Path.Combine(folder, Name, "index.txt");

    /// <summary>Whether the folder holds what today's code would draw.</summary>
    public bool IsUpToDate(string folder) => File.Exists(GetIndexPath(folder)) && File.ReadLines(GetIndexPath(folder)).First() == SourceHash;

    /// <summary>Other rooms whose drawings are used in this one.</summary>
    public string[] UsedGroups { get; init; } = [];

    /// <summary>Changes with the code that this room's pictures come from.</summary>
    public string SourceHash => stamp ??= AssetBuild.HashSources([.. Kit, .. UsedGroups, Name], string.Join(' ', Scales));
    string? stamp;
}
