/*
 * Builds the legend tab and three popups around it: the question before starting over, the
 * congratulation afterwards, and the list of bonuses. Tab, Perk, Question, Complete and Bonuses
 * each return a new tree whenever they are called or read, and share no state but the two sizes.
 * The trees hold fixed positions and blank texts; the components attached at each root are what
 * can fill them in. Those components and the nodes are tied by name, so renaming a node here can
 * break them.
 */
namespace Tormalyn.Content;

/// Where a hero who has come far becomes a legend, and learns what only legends know.
static class LegendHall
{
    /// <summary>
    /// A perk is 180 wide in a cell of 188, which leaves a gap of 8. Five columns take 940 of the
    /// list's 1290 width.
    /// </summary>
    const int perkSize = 180, cell = 188;

    /// <summary>
    /// States that exclude each other lie on one spot: labelLegend with labelCant at (0, 74), and
    /// labelReqLegend, labelMaxed and buttonPerk at (452, -66). All of them start active, so the
    /// unwanted ones must be hidden. The names labelLevel and labelPoints occur in two containers
    /// each. The three round buttons at the end take their place from their index: -600, -490 and
    /// -380, each 90 wide, with gaps of 20.
    /// </summary>
    public static Node Tab(int width, int height) => new Window("cmpPrestige", (width, height))
    {
        With<CmpPrestige>(),
        new Box("containerLevel", at: (-480, 662))
        {
            new Icon("spriteLevelFrame", "legendBanner_0", size: 310),
            new Title("labelLevel", "", at: (0, 10), size: 110),
            new Title("labelPoints", "LEGEND", at: (0, -132), size: 50, color: Shades.Gold),
        },
        new Image("spriteLegendBG", "panel_dark", at: (170, 650), size: (960, 330)),
        new Box("containerLegend", at: (170, 650))
        {
            new Line("labelLegend", "", at: (0, 74), size: 52, box: (880, 140), color: Shades.Cream, align: Align.Center),
            new Line("labelCant", "", at: (0, 74), size: 52, box: (880, 140), color: Shades.Cream, align: Align.Center),
            new Button<ButtonLegendBonus>("buttonBonuses", "BONUSES", at: (-220, -82), size: (400, 130), look: "buttonMainGame_purple", letters: 52),
            new Button<ButtonOvi>("buttonLegend", "LEGEND", at: (220, -82), size: (400, 130), look: "buttonFancy", letters: 58),
        },
        new Image("spriteInfoBG", "panel_dark", at: (0, 314), size: (PlayerPanel.Inner, 320)),
        new Box("containerPerkInfo", at: (0, 314))
        {
            new Title("labelName", "", at: (-616, 102), size: 66, box: (640, 86), color: Shades.Gold, pivot: Pivot.Left),
            new Title("labelLevel", "", at: (250, 102), size: 50, box: (240, 70), pivot: Pivot.Right),
            new Line("labelDesc", "", at: (-616, 46), size: 48, box: (860, 180), color: Shades.Cream, pivot: Pivot.TopLeft),
            new Icon("spritePoints", "icon_perkPoint", at: (400, 92), size: 110),
            new Title("labelPoints", "", at: (470, 92), size: 80, pivot: Pivot.Left) { With<AlphaTween>(t => (t.From, t.To, t.Duration, t.Style) = (1, 0.55f, 0.6f, Style.PingPong)) },
            new Title("labelReqLegend", "", at: (452, -66), size: 50, box: (360, 140), color: Shades.Red, align: Align.Center),
            new Title("labelMaxed", "MAXED", at: (452, -66), size: 72, color: Shades.Gold),
            new CostButton<ButtonOvi>("buttonPerk", "icon_perkPoint", at: (452, -66), size: (360, 140), label: "label"),
        },
        Rows.Of("containerPerks", "panelGrid", at: (0, -332), size: (1290, 5 * cell), columns: 5, cell, PlayerPanel.Lists),
        Each(new[] { ("buttonTest", "+1"), ("buttonTest1", "0"), ("buttonTest2", "+L") }.Select((test, i) => new RoundButton<ButtonOvi>(test.Item1, test.Item2, at: (-600 + i * 110, 850), size: 90))),
    };

    /// <summary>
    /// Depth decides what covers what: chosen frame 1, icon 2, lock 3, and the level on the lock 4.
    /// The lock reaches 52 + 43 = 95 to the right, slightly past the tile's edge at 90. Its label
    /// is a child, so hiding the lock hides the level too.
    /// </summary>
    public static Node Perk => new Image("cmpPerkIcon", "frame_gear", size: (perkSize, perkSize))
    {
        With<TouchArea>(),
        With<ButtonOvi>(b => b.dontRunPopOnClick = true),
        With<CmpPerkIcon>(),
        new Image("spriteSelected", "frame_gear_chosen", size: (perkSize, perkSize), depth: 1),
        new Icon("spriteIcon", "", size: perkSize - 48, depth: 2),
        new Icon("spriteLock", "icon_lock", at: (52, -46), size: 86, depth: 3) { new Title("labelLevel", "", at: (0, -14), size: 42, depth: 4) },
    };

    /// <summary>
    /// The text holds two slots to be filled, [value1] for the legend level and [value] for the
    /// perk points. Both must survive any rewording, and so must each pair of [FF7CFF] and [-],
    /// which colours the words between. The text box is 280 high on a panel of 330, so a longer
    /// text has little room to grow.
    /// </summary>
    public static Node Question => new Popup("popupLegend")
    {
        With<PopupLegend>(),
        new Window("containerBG", size: (1240, 1120), "BECOME A LEGEND", frame: "popUp_frame_epic", ribbon: "ribbon_purple")
        {
            new Icon("spriteRays", "fxRays", at: (0, 250), size: 460, color: Shades.Gold, alpha: 0.7f) { Showcase.Turning() },
            new Icon("spriteIcon", "icon_legend", at: (0, 250), size: 330),
            new Image("spriteDescBG", "panel_dark", at: (0, -120), size: (1100, 330)),
            new Line("labelDesc", "Begin anew as [FF7CFF]Legend [value1][-]! It brings [FF7CFF][value][-] Perk Points and a bonus for ever. Your level, your gold and nearly all that you own stay behind.",
                at: (0, -120), size: 54, box: (1020, 280), color: Shades.Cream, align: Align.Center),
            new Button<ButtonOvi>("buttonYes", "LEGEND", at: (0, -400), size: (560, 170), look: "buttonFancy", letters: 76),
        },
        new CloseButton(at: (580, 520)),
    };

    /// <summary>
    /// The offer in containerSpecial and the empty containerNoSpecial share the place (0, -340),
    /// and the second starts inactive. The last two images measure 1600 by 2100, more than the
    /// window's 1300 by 1500. The shield is inactive until needed and then catches touches over the
    /// whole popup, while the flash is present from the start but fully transparent.
    /// </summary>
    public static Node Complete => new Popup("popupLegendComplete")
    {
        With<PopupLegendComplete>(),
        new Window("containerBG", size: (1300, 1500), "LEGEND!", frame: "popUp_frame_epic", ribbon: "ribbon_purple")
        {
            new Icon("spriteRays", "fxRays", at: (0, 390), size: 620, color: Shades.Gold, alpha: 0.7f) { Showcase.Turning() },
            new Icon("spriteIcon", "legendBanner_0", at: (0, 390), size: 440),
            new Title("labelLevel", "", at: (0, 400), size: 150),
            new Image("spriteDescBG", "panel_dark", at: (0, 40), size: (1140, 210)),
            new Line("labelDesc", "", at: (0, 40), size: 56, box: (1040, 160), color: Shades.Cream, align: Align.Center),
            new Box("containerSpecial", at: (0, -340))
            {
                new Image("spriteBG", "panel_dark", size: (1140, 460)),
                new Line("labelBonusDesc", "", at: (0, 104), size: 56, box: (1020, 160), color: Shades.Cream, align: Align.Center),
                new Button<ButtonPurchasePerks>("buttonYes", "DOUBLE", at: (0, -96), size: (520, 170), icon: "icon_perkPoint", letters: 70),
            },
            new Box("containerNoSpecial", at: (0, -340), active: false),
        },
        new CloseButton(at: (610, 710)),
        new Image("ClickShieldActive", "white", size: (1600, 2100), color: Shades.Veil, active: false) { With<TouchArea>() },
        new Image("spriteFlash", "white", size: (1600, 2100), alpha: 0),
    };

    /// <summary>
    /// Makes one entry for each element of BonusDefs, in the order of the array. With an empty
    /// array the window and its close button remain, with no entries.
    /// </summary>
    public static Node Bonuses => new Popup("popupLegendBonus")
    {
        With<PopupLegendBonus>(),
        new Window("containerBG", size: (1460, 1820), "LEGEND BONUSES", ribbon: "ribbon_purple"),
        new Node("parentItems")
        {
            new Node("panelGrid", at: (0, -24))
            {
                // Cells exceed the 654 by 152 entries by 14 and 12, which makes the gaps. With the
                // pivot in the centre, the grid grows both up and down as rows are added.
                With<Grid>(g => (g.CellWidth, g.CellHeight, g.Columns, g.Pivot) = (668, 164, 2, Pivot.Center)),
                Each(Enumerable.Range(0, LegendBonusData.BonusDefs.Length).Select(Bonus)),
            },
        },
        new CloseButton(at: (660, 890)),
    };

    /// <summary>
    /// Despite its name, the argument is the index from Range, which starts at 0 and becomes part
    /// of the node's name. The icon ends at -244 + 68 = -176, and the text starts at -160, so a
    /// larger icon would touch it.
    /// </summary>
    static Node Bonus(int level) => new Image("item" + level, "panel_dark", size: (654, 152))
    {
        new Icon("spriteItem", "icon_legend", at: (-244, 0), size: 136) { new Title("labelItem", "", at: (0, 4), size: 54) },
        new Line("labelDesc", "", at: (-160, 0), size: 42, box: (456, 116), color: Shades.Cream, pivot: Pivot.Left),
    };
}
