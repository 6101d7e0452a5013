namespace Art.Sheets;

/// One folder of drawings, and how finely its sheets are drawn: the first row counts whose letters a sheet's name begins with.
public sealed record Room(string Name, Func<IEnumerable<Sprite>> Sprites, params (string Sheets, float Scale)[] Scales)
{
    static readonly string[] Kit = ["Ink", "Motion", "Sheets"];

    public IEnumerable<Sheet> Sheets => Sprites().GroupBy(sprite => sprite.Sheet)
        .Select(sheet => new Sheet(sheet.Key, Scales.First(row => sheet.Key.StartsWith(row.Sheets)).Scale, [.. sheet]));

    public string Index(string folder) => Path.Combine(folder, Name, "index.txt");

    /// Whether the folder holds what today's code would draw.
    public bool IsPrinted(string folder) => File.Exists(Index(folder)) && File.ReadLines(Index(folder)).First() == Stamp;

    /// Other rooms whose drawings are used in this one.
    public string[] Borrows { get; init; } = [];

    /// Changes with the code that this room's pictures come from.
    public string Stamp => stamp ??= Workshop.Stamp([.. Kit, .. Borrows, Name], string.Join(' ', Scales));
    string? stamp;
}
