namespace Tormalyn.Content;

/// <summary>The banners for completed achievements and their rewards.</summary>
static class CmpAchievementUnlockedLayout
{
    public static Node Banner => new Banners.Frame("cmpAchievementUnlocked", at: (0, 640), size: (1240, 264))
    {
        With<CmpAchievementUnlocked>(),
        new Tile("tile", "", at: (-480, 0), size: 210, iconName: "none"),
        new Icon("spriteIcon", "icon_quests", at: (-480, 0), size: 164),
        new BodyText("labelName", "", at: (-350, 74), size: 60, box: (920, 76), color: UiColors.Gold, pivot: Pivot.Left),
        new BodyText("labelDesc", "", at: (-350, 6), size: 42, box: (920, 52), color: UiColors.Cream, pivot: Pivot.Left),
        new BodyText("labelReward", "", at: (-350, -74), size: 46, box: (700, 58), color: UiColors.Green, pivot: Pivot.Left),
        new Image("spriteComplete", "dailyLogin_checkmark", at: (520, -66), size: (110, 110), setUp: p => p.KeepsAspectRatio = true),
    };

    /// <summary>
    /// A flat banner at the bottom edge of the screen. It doesn't cover the buttons of popups, what the player has just
    /// bought there, or a boss.
    /// </summary>
    public static Node BannerForPopups => new Banners.Frame("cmpAchievementInPopup", at: (0, -956), size: (1040, 130))
    {
        With<CmpAchievementUnlocked>(),
        new Tile("tile", "", at: (-450, 0), size: 104, iconName: "none"),
        new Icon("spriteIcon", "icon_quests", at: (-450, 0), size: 82),
        new BodyText("labelName", "", at: (-380, 25), size: 46, box: (430, 58), color: UiColors.Gold, pivot: Pivot.Left),
        new BodyText("labelDesc", "", at: (-380, -27), size: 36, box: (770, 46), color: UiColors.Cream, pivot: Pivot.Left),
        new BodyText("labelReward", "", at: (390, 25), size: 40, box: (320, 52), color: UiColors.Green, pivot: Pivot.Right),
        new Image("spriteComplete", "dailyLogin_checkmark", at: (450, 0), size: (80, 80), setUp: p => p.KeepsAspectRatio = true),
    };
}
