/*
 * Lays out the legend tab in three bands: the legend level with its buttons, a card for the chosen
 * perk, and a scrolling grid of perks. PanelPlayerLayout calls Tab once for each panel it builds,
 * while Perk builds a single grid tile on each read. Alternative states are stacked on the same
 * spot, and nothing here picks between them. Several node names occur in more than one container,
 * so a lookup has to start from the right parent.
 */
namespace Tormalyn.Content;

/// <summary>The tab on which a high-level hero can start over as a legend, and learn perks.</summary>
static class CmpPrestigeLayout
{
    const int perkSize = 180;
    /// <summary>
    /// Eight more than the tile, which is the gap between perks. The list is 5 * 188 = 940 high.
    /// </summary>
    const int cellSize = 188;

    /// <summary>
    /// The names labelLevel and labelPoints each occur in both containerLevel and
    /// containerPerkInfo. Labels labelLegend and labelCant overlap, as do labelReqLegend,
    /// labelMaxed and buttonPerk, so one of each set should be visible at a time. The bands are
    /// tight: the perk card reaches down to 314 - 160 = 154 and the list up to -332 + 470 = 138, so
    /// 16 remain.
    /// </summary>
    public static Node Tab(int width, int height) => new Window("cmpPrestige", (width, height))
    {
        With<CmpPrestige>(),
        new Box("containerLevel", at: (-480, 662))
        {
            new Icon("spriteLevelFrame", "legendBanner_0", size: 310),
            new Title("labelLevel", "", at: (0, 10), size: 110),
            new Title("labelPoints", "LEGEND", at: (0, -132), size: 50, color: UiColors.Gold),
        },
        new Image("spriteLegendBG", "panel_dark", at: (170, 650), size: (960, 330)),
        new Box("containerLegend", at: (170, 650))
        {
            new BodyText("labelLegend", "", at: (0, 74), size: 52, box: (880, 140), color: UiColors.Cream, align: Align.Center),
            new BodyText("labelCant", "", at: (0, 74), size: 52, box: (880, 140), color: UiColors.Cream, align: Align.Center),
            new Button<ButtonLegendBonus>("buttonBonuses", "BONUSES", at: (-220, -82), size: (400, 130),
                sprite: "buttonMainGame_purple", fontSize: 52),
            new Button<ButtonOvi>("buttonLegend", "LEGEND", at: (220, -82), size: (400, 130), sprite: "buttonFancy", fontSize: 58),
        },
        new Image("spriteInfoBG", "panel_dark", at: (0, 314), size: (PanelPlayerLayout.InnerWidth, 320)),
        new Box("containerPerkInfo", at: (0, 314))
        {
            new Title("labelName", "", at: (-616, 102), size: 66, box: (640, 86), color: UiColors.Gold, pivot: Pivot.Left),
            new Title("labelLevel", "", at: (250, 102), size: 50, box: (240, 70), pivot: Pivot.Right),
            new BodyText("labelDesc", "", at: (-616, 46), size: 48, box: (860, 180), color: UiColors.Cream, pivot: Pivot.TopLeft),
            new Icon("spritePoints", "icon_perkPoint", at: (400, 92), size: 110),
            new Title("labelPoints", "", at: (470, 92), size: 80, box: (170, 110), pivot: Pivot.Left)
            {
                With<AlphaTween>(t =>
                {
                    // Fades the perk points from full to just over half opacity, so the number
                    // stays readable at the faintest moment.
                    t.From = 1;
                    t.To = 0.55f;
                    t.Duration = 0.6f;
                    // Runs the fade back as well, where a plain loop would jump from 0.55 to 1.
                    t.RepeatMode = RepeatMode.PingPong;
                }),
            },
            new Title("labelReqLegend", "", at: (452, -66), size: 50, box: (360, 140), color: UiColors.Red, align: Align.Center),
            new Title("labelMaxed", "MAXED", at: (452, -66), size: 72, color: UiColors.Gold),
            new CostButton<ButtonOvi>("buttonPerk", "icon_perkPoint", at: (452, -66), size: (360, 140), label: "label"),
        },
        ScrollGrid.Create("containerPerks", "panelGrid", at: (0, -332), size: (1290, 5 * cellSize),
            columns: 5, cellSize, PanelPlayerLayout.ListDepth),
        CheatButton("buttonTest", "+1", x: -600),
        CheatButton("buttonTest1", "0", x: -490),
        CheatButton("buttonTest2", "+L", x: -380),
    };

    /// <summary>A button that is only visible in debug mode.</summary>
    static Node CheatButton(string name, string caption, int x) =>
        new RoundButton<ButtonOvi>(name, caption, at: (x, 850), size: 90);

    /// <summary>
    /// The tile's root is itself the image and the touch target, unlike the key item tile, which
    /// uses a child for this. The level label is a child of the lock, so it moves and hides with
    /// it.
    /// </summary>
    public static Node Perk => new Image("cmpPerkIcon", "frame_gear", size: (perkSize, perkSize))
    {
        With<TouchArea>(),
        With<ButtonOvi>(b => b.dontRunPopOnClick = true),
        With<CmpPerkIcon>(),
        new Image("spriteSelected", "frame_gear_chosen", size: (perkSize, perkSize), depth: 1),
        new Icon("spriteIcon", "", size: perkSize - 48, depth: 2),
        new Icon("spriteLock", "icon_lock", at: (52, -46), size: 86, depth: 3)
        {
            new Title("labelLevel", "", at: (0, -14), size: 42, depth: 4),
        },
    };
}
