/*
 * Builds the level-up popup and the list of attributes, each as a new tree on every read. The
 * first has three fixed rows made by Gain, while the second takes its rows from the game data
 * through Meanings. Both place a row by its index, counting down from the top.
 */
namespace Tormalyn.Content;

/// What the hero has become, and what it means.
static class Growth
{
    /// <summary>
    /// Sets both the height of an attribute row and, with a gap of 14, the step of 164 to the next.
    /// </summary>
    const int rowHeight = 150;

    public static Node LevelUp => new Popup("popupLevelUp")
    {
        With<PopupLevelUp>(),
        new Window("containerBG", size: (1280, 1220), title: "LEVEL UP!")
        {
            new Line("labelDesc", "Vell has grown stronger", at: (0, 450), size: 56, box: (1050, 80)),
            Gain(0, "pickupHeart", "Health", "You can take more blows"),
            Gain(1, "icon_smallSpell", "Mana", "You can cast more spells"),
            Gain(2, "icon_levelUp", "Skill Points", "Spend them on what you like best"),
            new Button<ButtonLevelUpSkills>("buttonSkills", "SKILLS", at: (-280, -470), size: (490, 150), look: "buttonMainGame_purple"),
            new Button<ButtonLevelUpClose>("buttonClose", "GO ON", at: (280, -470), size: (490, 150)),
        },
    };

    /// <summary>
    /// Rows 0, 1 and 2 are centred at y = 270, 35 and -200, with gaps of 30. A fourth, at -435,
    /// would run into the buttons.
    /// </summary>
    static Node Gain(int row, string icon, string name, string meaning) => new Row("row" + row, at: (0, 270 - row * 235), size: (1136, 205))
    {
        new Tile("tile", icon, at: (-465, 0), size: 152),
        new Line("labelName", name, at: (-350, 30), size: 62, pivot: Pivot.Left),
        new Line("labelMeaning", meaning, at: (-350, -38), size: 40, box: (740, 50), color: Shades.Brown, pivot: Pivot.Left),
        new Icon("spriteMore", "icon_add", at: (480, 0), size: 90),
    };

    /// <summary>
    /// Eight rows end at y = -601, inside the list's lower edge at -700; a ninth ends at -765 and
    /// has to be scrolled to.
    /// </summary>
    public static Node Attributes => new Popup("popupAttributes")
    {
        With<popupAttributes>(),
        new Window("containerBG", size: (1400, 1840), title: "ATTRIBUTES", ribbon: "ribbon_blue")
        {
            new Scroll("containerList", at: (-25, 80), size: (1190, 1400)) { Each(Meanings) },
            new Track("scrollBar", at: (605, 80), height: 1400),
            new Button<ButtonOptionsOkay>("buttonOkay", "OKAY", at: (0, -770), size: (500, 150)),
        },
    };

    /// The rarer ones have no name of their own.
    static IEnumerable<Node> Meanings => Game.Data.attributes.sortedAttribs
        .Where(row => row.showInAttributes && GameDetails.attribBonusText.ElementAtOrDefault((int)row.attrib) is not (null or ""))
        .Select((row, i) => new Row("row" + i, at: (0, 622 - i * (rowHeight + 14)), size: (1170, rowHeight))
        {
            // The index counts only rows that passed the filter, so hidden attributes leave no
            // gaps.
            new Line("labelName", GameDetails.GetAttribText(row.attrib), at: (-545, 26), size: 50, box: (1090, 60), pivot: Pivot.Left),
            new Line("labelDesc", row.desc, at: (-545, -32), size: 38, box: (1090, 48), color: Shades.Brown, pivot: Pivot.Left),
        });
}
