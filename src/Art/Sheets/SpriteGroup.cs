namespace Art.Sheets;

/// <summary>
/// The sprites of one source folder, and the scales at which their sheets are drawn: for each sheet, the first row
/// applies whose text its name starts with.
/// </summary>
public sealed record SpriteGroup(
    string Name, Func<IEnumerable<Sprite>> Sprites, params (string SheetStart, float Scale)[] Scales)
{
    /// <summary>The folders with code that all groups use.</summary>
    static readonly string[] sharedFolders = ["Ink", "Motion", "Sheets"];

    string? sourceHash;

    /// <summary>Other folders whose drawings are used in this group.</summary>
    public string[] UsedFolders { get; init; } = [];

    /// <summary>A hash of all code that affects the sprites of this group.</summary>
    public string SourceHash =>
        sourceHash ??= AssetBuild.GetSourceHashLine([.. sharedFolders, .. UsedFolders, Name], string.Join(' ', Scales));

    public IEnumerable<SpriteSheet> Sheets => Sprites()
        .GroupBy(sprite => sprite.Sheet)
        .Select(sprites => new SpriteSheet(sprites.Key, GetScale(sprites.Key), [.. sprites]));

    /// <summary>Returns true if the output folder holds the sprites that the current code draws.</summary>
    public bool IsUpToDate(string folder)
    {
        string index = GetIndexPath(folder);
        return File.Exists(index) && File.ReadLines(index).First() == SourceHash;
    }

    public string GetIndexPath(string folder) => Path.Combine(folder, Name, "index.txt");

    float GetScale(string sheetName) => Scales.First(row => sheetName.StartsWith(row.SheetStart)).Scale;
}
