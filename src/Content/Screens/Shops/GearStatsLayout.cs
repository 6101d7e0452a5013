/*
 * Makes the numbered rows that the gear, holiday and merchant layouts place inside their own info
 * boxes, so a change of spacing here moves all three.
 */
namespace Tormalyn.Content;

/// <summary>The stats and special attributes of gear, as shown in all shops.</summary>
static class GearStatsLayout
{
    /// <summary>
    /// Plates are 270 wide and 276 apart: rows 0, 1 and 2 lie at x 25, 301 and 577. Only row 0 has
    /// a spriteMagicDamage.
    /// </summary>
    public static Node StatRow(int row) => new Box("containerValue" + row, at: (25 + row * 276, 130))
    {
        new Image("plate", "notice", size: (270, 104)),
        new BodyText("labelStat", "", at: (-108, 0), size: 40, box: (88, 60), color: UiColors.Cream, pivot: Pivot.Left),
        new BodyText("labelValue", "", at: (110, 0), size: 50, box: (120, 70), pivot: Pivot.Right),
        Each(row == 0 ? [new Icon("spriteMagicDamage", "icon_smallSpell", at: (-124, 40), size: 64)] : []),
    };

    /// <summary>
    /// Rows go down in steps of 54, from y 46 to -8 and -62.
    /// </summary>
    public static Node SpecialRow(int row) => new Box("containerSpecial" + row, at: (-105, 46 - row * 54))
    {
        new Icon("spriteSpecialIcon", "icon_perkPoint", at: (24, 0), size: 48),
        new BodyText("labelSpecial", "", at: (64, 0), size: 46, box: (760, 58), color: Color.White, pivot: Pivot.Left),
    };
}
