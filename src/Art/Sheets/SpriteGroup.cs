namespace Art.Sheets;

/// <summary>
/// The sprites of one source folder, and the scales at which their sheets are drawn: for each sheet, the first row
/// applies whose text its name starts with.
/// </summary>
public sealed record SpriteGroup(
    string Name, Func<IEnumerable<Sprite>> Sprites, params (string SheetStart, float Scale)[] Scales)
{
    public IEnumerable<SpriteSheet> Sheets
    {
        get
        {
            string codeHash = SourceCode.HashUsedFiles($"{Name} {nameof(SpriteSheet)}");
            return Sprites().GroupBy(sprite => sprite.Sheet).Select(sprites =>
                new SpriteSheet($"{Name}/{sprites.Key}", GetScale(sprites.Key), [.. sprites], codeHash));
        }
    }

    float GetScale(string sheetName) => Scales.First(row => sheetName.StartsWith(row.SheetStart)).Scale;
}
