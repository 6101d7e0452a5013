namespace Tormalyn.Content;

/// A deed that is done, and what it brings.
static class CmpAchievementUnlockedLayout
{
    public static Node Banner => new Banners.Board("cmpAchievementUnlocked", at: (0, 676), size: (1240, 300))
    {
        With<CmpAchievementUnlocked>(),
        new Tile("tile", "", at: (-480, 0), size: 210, iconName: "none"),
        new Icon("spriteIcon", "icon_quests", at: (-480, 0), size: 164),
        new Line("labelName", "", at: (-350, 74), size: 60, box: (920, 76), color: Shades.Gold, pivot: Pivot.Left),
        new Line("labelDesc", "", at: (-350, 6), size: 42, box: (920, 52), color: Shades.Cream, pivot: Pivot.Left),
        new Line("labelReward", "", at: (-350, -74), size: 46, box: (700, 58), color: Shades.Green, pivot: Pivot.Left),
        new Image("spriteComplete", "dailyLogin_checkmark", at: (520, -80), size: (110, 110), set: p => p.KeepsShape = true),
    };
}
