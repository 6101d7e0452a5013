/*
 * Builds a popup with an introduction, three rows for health, mana and skill points, and two
 * buttons. The texts are fixed here, and BenefitRow computes the place of each row from its index.
 */
namespace Tormalyn.Content;

/// <summary>The popup that explains what the hero gains with each new level.</summary>
static class PopupLevelUpLayout
{
    public static Node Popup => new Popup("popupLevelUp")
    {
        With<PopupLevelUp>(),
        new Window("containerBG", size: (1280, 1220), title: "LEVELS")
        {
            new BodyText("labelDesc", "Each new level makes Vell stronger", at: (0, 450), size: 56, box: (1050, 80)),
            BenefitRow(0, "pickupHeart", "Health", "You can take more hits"),
            BenefitRow(1, "icon_smallSpell", "Mana", "You can cast more spells"),
            BenefitRow(2, "icon_levelUp", "Skill Points", "Spend them on what you like best"),
            new Button<ButtonLevelUpSkills>("buttonSkills", "SKILLS", at: (-280, -470), size: (490, 150), sprite: "buttonMainGame_purple"),
            new Button<ButtonLevelUpClose>("buttonClose", "CONTINUE", at: (280, -470), size: (490, 150)),
        },
    };

    /// <summary>
    /// Rows are 235 apart and 205 high, which leaves gaps of 30: indexes 0, 1 and 2 give the
    /// heights 270, 35 and -200. A fourth row would land at -435 and overlap the buttons at -470.
    /// The index also forms the node's name, so it must be unique.
    /// </summary>
    static Node BenefitRow(int index, string icon, string name, string description) =>
        new Row("row" + index, at: (0, 270 - index * 235), size: (1136, 205))
        {
            new Tile("tile", icon, at: (-465, 0), size: 152),
            new BodyText("labelName", name, at: (-350, 30), size: 62, pivot: Pivot.Left),
            new BodyText("labelMeaning", description, at: (-350, -38), size: 40, box: (740, 50), color: UiColors.Brown, pivot: Pivot.Left),
        };
}
