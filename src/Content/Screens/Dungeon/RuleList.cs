namespace Tormalyn.Content;

/// <summary>A list of up to four dungeon rules, with a skull in front of each.</summary>
static class RuleList
{
    const int maxRuleCount = 4;

    /// <summary>Creates the list of rules. The visible rows are centered.</summary>
    /// <param name="labelName">The name of the label in each row.</param>
    public static Node Create(string labelName, (float X, float Y) at, int columns) => new Box("parentMod", at)
    {
        With<Grid>(g =>
        {
            g.CellWidth = 630;
            g.CellHeight = 106;
            g.Columns = columns;
            g.Pivot = Pivot.Center;
        }),
        Each(Enumerable.Range(0, maxRuleCount).Select(row => new Box("mod" + row)
        {
            new Icon("spriteBullet", "icon_skull", at: (-250, 0), size: 68),
            new BodyText(labelName, "", at: (-198, 0), size: 52, box: (500, 70), color: Color.White,
                pivot: Pivot.Left),
        })),
    };
}
