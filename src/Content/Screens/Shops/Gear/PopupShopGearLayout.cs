/*
 * Builds the node tree of the gear shop and the template for a tile of its grid. Popup joins the
 * tab row, the window, the info board with the hero preview and Details, and the grid below;
 * reading the property makes a new tree each time. The layout sets positions, names and start
 * values, and attaches components such as PopupShopGear and CmpShopGearInfo to the nodes they
 * belong to. Sprites and texts given as "" have no content until something fills them.
 */
namespace Tormalyn.Content;

/// <summary>
/// The gear shop: a tab for each type of gear, a preview of the hero wearing the selected gear, and its details.
/// </summary>
static class PopupShopGearLayout
{
    const int width = 1440;
    const int height = 1820;
    /// <summary>
    /// With a height of 1820 around -90, the window runs from y 820 down to -1000. The tabs, 130
    /// high around y 870, therefore reach 15 units below its upper edge, and have to move with it.
    /// </summary>
    const int centerY = -90;
    const int boardWidth = 1330;
    const int boardHeight = 580;

    /// <summary>
    /// The order counts: the position of an icon here becomes the index of its tab, and so its
    /// name, its x and its tabIndex. It has to agree with PopupShopGear.epicTab.
    /// </summary>
    static readonly string[] tabIcons =
        ["tabiconWeapon", "tabiconArmor", "tabiconAccessory", "tabiconEpic", "tabiconLegend"];

    public static Node Popup => new Popup("popupGearShop", backdrop: UiColors.DenseBackdrop)
    {
        With<PopupShopGear>(),
        new Box("containerTabs", at: (-590, 870)) { Each(tabIcons.Select(TabButton)) },
        new Window("containerBG", size: (width, height), at: (0, centerY)),
        CurrencyDisplay.Create(440, 890, width: 330),
        new Box("containerInfo", at: (0, 500))
        {
            new Image("spriteBoard", "panel_dark", size: (boardWidth, boardHeight)),
            new Box("mirror", at: (-425, 68))
            {
                With<GearPreview>(),
                Showcase.Create(0, 0, width: 440, height: 400),
                new Icon("spritePiece", "", at: (-145, 8), size: 126),
                CharacterSprite.HeroOnPopup("spritePlayer", at: (35, -165), size: 1.5f),
            },
            Details,
        },
        ShopGrid.Create(-372, height: 1140),
        new RoundButton<ButtonShopGearClose>("buttonClose", "×", at: (690, 890), sprite: "buttonRed_round"),
    };

    /// <summary>
    /// Tabs are 170 wide and 174 apart, which leaves a gap of 4. Index 2 lies at x 348 within
    /// containerTabs, so at -242 in the popup.
    /// </summary>
    static Node TabButton(string icon, int index) =>
        new Image("buttonTab" + index, "frame_tabWhite", at: (index * 174, 0), size: (170, 130))
        {
            With<TouchArea>(),
            new Image("spriteHighlight", ""),
            new Icon("spriteTabIcon", icon, at: (0, 4), size: 92),
            Each(index == PopupShopGear.epicTab ? [new Icon("spriteLock", "icon_lock_purple", at: (52, 24), size: 60)] : []),
            Do(tabObject =>
            {
                var button = tabObject.Add<ButtonSelectTab>();
                button.tabIndex = index;
                button.isEpicShopTab = index == PopupShopGear.epicTab;
                // The lock is looked up by its name and exists just on the epic tab; on other tabs
                // Find has nothing to return and the field becomes null.
                button.spriteLock = tabObject.Find("spriteLock")?.Get<Picture>();
            }),
        };

    /// <summary>
    /// The description and the three stat plates lie in the same band around y 130, so they are
    /// readable only if one of them is hidden. The offset of -70 puts buttonBuy at x -425 on the
    /// board, centred below the mirror.
    /// </summary>
    static Node Details => new Box("cmpShopGearInfo", at: (-70, 0))
    {
        With<CmpShopGearInfo>(),
        new Icon("spriteIconType", "icon_smallSword", at: (-70, 232), size: 84),
        new BodyText("labelName", "", at: (-15, 234), size: 70, box: (450, 90), pivot: Pivot.Left),
        new BodyText("labelLevel", "", at: (700, 234), size: 42, box: (230, 52), pivot: Pivot.Right),
        new BodyText("labelDesc", "", at: (300, 132), size: 46, box: (810, 116), color: Color.White, align: Align.Left),
        Each(Enumerable.Range(0, 3).Select(GearStatsLayout.StatRow)),
        Each(Enumerable.Range(0, 3).Select(GearStatsLayout.SpecialRow)),
        new BodyText("labelNext", "", at: (-105, -118), size: 42, box: (810, 56), pivot: Pivot.Left),
        new PurchaseButton<ButtonBuyGear>("buttonBuy", at: (-355, -208), size: (440, 132)),
        new Button<ButtonOvi>("buttonUpgrade", "UPGRADE", at: (505, -208), size: (390, 132), sprite: "buttonMainGame_purple"),
    };

    /// <summary>
    /// The price and the legendary level share one place at the bottom of the tile. The level
    /// starts inactive, so whatever shows it has to hide the price.
    /// </summary>
    public static Node Tile => new ShopTile<CmpShopGearIcon, ButtonSelectGear>("cmpShopGearIcon",
    [
        new Icon("spriteGearIcon", "", at: (0, 14), size: 164),
        new Title("labelPrice", "", at: (0, -78), size: 40, box: (204, 50), color: UiColors.Gold),
        new Title("labelLegendaryLevel", "", at: (0, -78), size: 44, box: (204, 54), active: false),
        new Icon("spriteLegendLock", "icon_legend", at: (62, -58), size: 100, active: false)
        {
            new Title("labelLevel", "", size: 44),
        },
    ]);
}
