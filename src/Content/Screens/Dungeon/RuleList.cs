namespace Tormalyn.Content;

/// <summary>The rules of a dungeon, each behind a skull.</summary>
static class RuleList
{
    const int rules = 4;

    /// <summary>However many there are, they stand in the middle.</summary>
    public static Node Create(string labelName, (float X, float Y) at, int columns) => new Box("parentMod", at)
    {
        With<Grid>(g => (g.CellWidth, g.CellHeight, g.Columns, g.Pivot) = (630, 106, columns, Pivot.Center)),
        Each(Enumerable.Range(0, rules).Select(row => new Box("mod" + row)
        {
            new Icon("spriteBullet", "icon_skull", at: (-250, 0), size: 68),
            new BodyText(labelName, "", at: (-198, 0), size: 52, box: (500, 70), color: Color.White, pivot: Pivot.Left),
        })),
    };
}
