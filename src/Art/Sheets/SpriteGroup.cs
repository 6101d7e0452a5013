namespace Art.Sheets;

/// <summary>
/// The sprites of one source folder, and the scales at which their sheets are drawn: for each sheet, the first row
/// applies whose text its name starts with.
/// </summary>
public sealed record SpriteGroup(
    string Name, Func<IEnumerable<Sprite>> Sprites, params (string Sheets, float Scale)[] Scales)
{
    static readonly string[] Kit = ["Ink", "Motion", "Sheets"];

    public IEnumerable<SpriteSheet> Sheets => Sprites().GroupBy(sprite => sprite.Sheet).Select(sheet =>
        new SpriteSheet(sheet.Key, Scales.First(row => sheet.Key.StartsWith(row.Sheets)).Scale, [.. sheet]));

    public string GetIndexPath(string folder) => Path.Combine(folder, Name, "index.txt");

    /// <summary>Returns true if the output folder holds the sprites that the current code draws.</summary>
    public bool IsUpToDate(string folder) =>
        File.Exists(GetIndexPath(folder)) && File.ReadLines(GetIndexPath(folder)).First() == SourceHash;

    /// <summary>Other groups whose drawings are used in this one.</summary>
    public string[] UsedGroups { get; init; } = [];

    /// <summary>A hash of all code that affects the sprites of this group.</summary>
    public string SourceHash =>
        stamp ??= AssetBuild.HashSources([.. Kit, .. UsedGroups, Name], string.Join(' ', Scales));
    string? stamp;
}
