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
            // The lambda is never called. It only refers to the code that updates a sheet.
            string codeHash = CompiledCode.Hash(Sprites, (SpriteSheet sheet) => sheet.Update(""));
            return Sprites().GroupBy(sprite => sprite.Sheet).Select(sprites =>
            {
                float scale = GetScale(sprites.Key);
                return new SpriteSheet($"{Name}/{sprites.Key}", scale, [.. sprites], $"{codeHash} {scale}");
            });
        }
    }

    float GetScale(string sheetName) => Scales.First(row => sheetName.StartsWith(row.SheetStart)).Scale;
}
