namespace Tormalyn.Content;

/// <summary>The banner for completed achievements and their rewards.</summary>
static class CmpAchievementUnlockedLayout
{
    public static Node Banner => new Banners.Frame("cmpAchievementUnlocked", at: (0, 676), size: (1240, 300))
    {
        With<CmpAchievementUnlocked>(),
        new Tile("tile", "", at: (-480, 0), size: 210, iconName: "none"),
        new Icon("spriteIcon", "icon_quests", at: (-480, 0), size: 164),
        new BodyText("labelName", "", at: (-350, 74), size: 60, box: (920, 76), color: UiColors.Gold, pivot: Pivot.Left),
        new BodyText("labelDesc", "", at: (-350, 6), size: 42, box: (920, 52), color: UiColors.Cream, pivot: Pivot.Left),
        new BodyText("labelReward", "", at: (-350, -74), size: 46, box: (700, 58), color: UiColors.Green, pivot: Pivot.Left),
        new Image("spriteComplete", "dailyLogin_checkmark", at: (520, -80), size: (110, 110), setUp: p => p.KeepsAspectRatio = true),
    };
}
