namespace Tormalyn.Content;

/// What the hero has become.
static class PopupLevelUpLayout
{
    public static Node Popup => new Popup("popupLevelUp")
    {
        With<PopupLevelUp>(),
        new Window("containerBG", size: (1280, 1220), title: "LEVELS")
        {
            new Line("labelDesc", "Each new level makes Vell stronger", at: (0, 450), size: 56, box: (1050, 80)),
            Gain(0, "pickupHeart", "Health", "You can take more blows"),
            Gain(1, "icon_smallSpell", "Mana", "You can cast more spells"),
            Gain(2, "icon_levelUp", "Skill Points", "Spend them on what you like best"),
            new Button<ButtonLevelUpSkills>("buttonSkills", "SKILLS", at: (-280, -470), size: (490, 150), look: "buttonMainGame_purple"),
            new Button<ButtonLevelUpClose>("buttonClose", "CONTINUE", at: (280, -470), size: (490, 150)),
        },
    };

    static Node Gain(int row, string icon, string name, string meaning) => new Row("row" + row, at: (0, 270 - row * 235), size: (1136, 205))
    {
        new Tile("tile", icon, at: (-465, 0), size: 152),
        new Line("labelName", name, at: (-350, 30), size: 62, pivot: Pivot.Left),
        new Line("labelMeaning", meaning, at: (-350, -38), size: 40, box: (740, 50), color: Shades.Brown, pivot: Pivot.Left),
    };
}
