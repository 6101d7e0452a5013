/*
 * Builds one page of the bestiary: the enemy's picture with buttons to go back and forth, two
 * groups of stats, and three rows of text. There is a single set of nodes, so turning a page means
 * filling the same labels again. Captions and values are separate labels that line up only because
 * they share the font size, the line height and statsY.
 */
namespace Tormalyn.Content;

/// <summary>The bestiary, with one enemy per page.</summary>
static class PopupBeastiaryLayout
{
    /// <summary>
    /// The ground lies at y 165, which is 70 above the lower edge of the picture. The enemy's image
    /// has its pivot at the bottom, so enemies of different heights stand on the same ground.
    /// </summary>
    const int imageSize = 600, imageY = 395, groundY = imageY - 230, fontSize = 48;
    const float statsY = -235;

    /// <summary>The distance between the lines of a label, which is always 1.2 times the font size.</summary>
    const float lineHeight = fontSize * 1.2f;

    /// <summary>
    /// The captions of the left group must keep the order in which the lines of labelStatValues are
    /// filled, because that is one label with a line per stat. In the right group each value has
    /// its own label.
    /// </summary>
    public static Node Popup => new Popup("popupBeastiary")
    {
        With<PopupBeastiary>(),
        LargePopup.TitledWindow("FOES", "ribbon_blue"),
        new BodyText("labelFound", "", at: (0, 775), size: 50, box: (900, 70), color: UiColors.Brown),
        new Image("spriteFrame", "frame_pet", at: (0, imageY), size: (imageSize + 50, imageSize + 50)),
        new Image("spriteEnemyIconBG", "charScreen_area0", at: (0, imageY), size: (imageSize, imageSize)),
        new RoundButton<ButtonCycle>("buttonBack", "<", at: (-480, imageY), size: 170, setUp: b => b.direction = -1),
        new RoundButton<ButtonCycle>("buttonForward", ">", at: (480, imageY), size: 170),
        new Box("cmpMonsterInfo")
        {
            new Image("spriteEnemy", "", at: (0, groundY), pivot: Pivot.Bottom),
            new Icon("spriteBossIcon", "icon_skull", at: (250, imageY + 250), size: 120),
            new Title("labelName", "", at: (0, 0), size: 90, box: (1200, 110), color: UiColors.Gold),
            Captions(x: -298, width: 700, ("pickupHeart", "HP"), ("icon_smallSword", "Damage"),
                ("icon_smallArmor", "Defense"), ("icon_smallSpell", "Magic Defense")),
            new Title("labelStatValues", "", at: (20, statsY), size: fontSize, color: UiColors.Gold, pivot: Pivot.Right),
            Captions(x: 360, width: 576, ("icon_skull", "Defeated"), ("icon_coin", "Gold"), ("icon_levelUp", "XP")),
            new Box("containerRewards", at: (616, statsY))
            {
                RewardValue("labelDefeated", lineHeight),
                RewardValue("labelGold", 0),
                RewardValue("labelXP", -lineHeight),
            },
            InfoRow("labelSpecial", "Special", y: -485),
            InfoRow("labelWeakness", "Weakness", y: -635),
            InfoRow("labelAppears", "Appears in", y: -785),
        },
        LargePopup.CloseButton,
    };

    /// <summary>A box with an icon and a name for each stat. The values are in a separate label.</summary>
    static Node Captions(float x, int width, params (string Icon, string Name)[] stats) =>
        new Row("row", at: (x, statsY), size: (width, 330))
        {
            Each(stats.Select((stat, i) => new Icon("icon", stat.Icon,
                at: (52 - width / 2, ((stats.Length - 1) / 2f - i) * lineHeight), size: 54))),
            new BodyText("labelNames", string.Join('\n', stats.Select(stat => stat.Name)), at: (96 - width / 2, 0),
                size: fontSize, pivot: Pivot.Left),
        };

    /// <summary>
    /// The offsets match the icons in Captions. For three stats these lie at (2 / 2f - i) * 57.6,
    /// so at 57.6, 0 and -57.6.
    /// </summary>
    static Node RewardValue(string name, float y) =>
        new Title(name, "", at: (0, y), size: fontSize, color: UiColors.Gold, pivot: Pivot.Right);

    /// <summary>
    /// Yields two siblings, not a row with both texts inside: the value label is found by its name
    /// directly under cmpMonsterInfo. Rows are 136 high and 150 apart, which leaves gaps of 14.
    /// </summary>
    static Node InfoRow(string name, string caption, float y) => Each(
    [
        new Row("row" + caption, at: (0, y), size: (1296, 136))
        {
            new BodyText("labelCaption", caption, at: (-618, 0), size: 50, color: UiColors.Brown, pivot: Pivot.Left),
        },
        new BodyText(name, "", at: (-300, y), size: 50, box: (910, 110), pivot: Pivot.Left),
    ]);
}
