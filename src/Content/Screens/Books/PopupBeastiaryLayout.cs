namespace Tormalyn.Content;

/// <summary>A page for each creature.</summary>
static class PopupBeastiaryLayout
{
    const int picture = 600, pictureAt = 395, ground = pictureAt - 230, letters = 48;

    public static Node Popup => new Popup("popupBeastiary")
    {
        With<PopupBeastiary>(),
        LargePopup.TitledWindow("FOES", "ribbon_blue"),
        new BodyText("labelFound", "", at: (0, 775), size: 50, box: (900, 70), color: UiColors.Brown),
        new Image("spriteFrame", "frame_pet", at: (0, pictureAt), size: (picture + 50, picture + 50)),
        new Image("spriteEnemyIconBG", "charScreen_area0", at: (0, pictureAt), size: (picture, picture)),
        new RoundButton<ButtonCycle>("buttonBack", "<", at: (-480, pictureAt), size: 170, set: b => b.direction = -1),
        new RoundButton<ButtonCycle>("buttonForward", ">", at: (480, pictureAt), size: 170),
        new Box("cmpMonsterInfo")
        {
            new Image("spriteEnemy", "", at: (0, ground), pivot: Pivot.Bottom),
            new Icon("spriteBossIcon", "icon_skull", at: (250, pictureAt + 250), size: 120),
            new Title("labelName", "", at: (0, 0), size: 90, box: (1200, 110), color: UiColors.Gold),
            Captions(x: -298, width: 700, ("pickupHeart", "HP"), ("icon_smallSword", "Damage"), ("icon_smallArmor", "Defense"),
                ("icon_smallSpell", "Magic Defense")),
            new Title("labelStatValues", "", at: (20, numbersAt), size: letters, color: UiColors.Gold, pivot: Pivot.Right),
            Captions(x: 360, width: 576, ("icon_skull", "Defeated"), ("icon_coin", "Gold"), ("icon_levelUp", "XP")),
            new Box("containerRewards", at: (616, numbersAt))
            {
                Reward("labelDefeated", line),
                Reward("labelGold", 0),
                Reward("labelXP", -line),
            },
            Note("labelSpecial", "Special", y: -485),
            Note("labelWeakness", "Weakness", y: -635),
            Note("labelAppears", "Appears in", y: -785),
        },
        LargePopup.CloseButton,
    };

    /// <summary>The lines of a label are six fifths of its letters apart.</summary>
    const float numbersAt = -235, line = letters * 1.2f;

    static Node Captions(float x, int width, params (string Icon, string Name)[] lines) =>
        new Row("row", at: (x, numbersAt), size: (width, 330))
        {
            Each(lines.Select((row, i) =>
                new Icon("icon", row.Icon, at: (52 - width / 2, ((lines.Length - 1) / 2f - i) * line), size: 54))),
            new BodyText("labelNames", string.Join('\n', lines.Select(row => row.Name)), at: (96 - width / 2, 0),
                size: letters, pivot: Pivot.Left),
        };

    static Node Reward(string name, float y) => new Title(name, "", at: (0, y), size: letters, color: UiColors.Gold, pivot: Pivot.Right);

    static Node Note(string name, string caption, float y) => Each(
    [
        new Row("row" + caption, at: (0, y), size: (1296, 136))
        {
            new BodyText("labelCaption", caption, at: (-618, 0), size: 50, color: UiColors.Brown, pivot: Pivot.Left),
        },
        new BodyText(name, "", at: (-300, y), size: 50, box: (910, 110), pivot: Pivot.Left),
    ]);
}
