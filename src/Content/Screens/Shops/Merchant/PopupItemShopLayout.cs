/*
 * Builds the merchant's popup and its tile template. The info board has one set of common nodes
 * for picture, name, level, description and purchase, plus a box for each kind of good with its
 * own component: gear, item, spell, key item and pet. Those boxes start inactive, so a selection
 * has to turn on the fitting one and turn off the last. The goods go into "panelGrid" inside a
 * scroll area below the board.
 */
namespace Tormalyn.Content;

/// <summary>The shop of a merchant on the world map: a few items, and the details of the selected one.</summary>
static class PopupItemShopLayout
{
    const int width = 1440;
    const int height = 1420;
    const int boardWidth = 1330;
    const int boardHeight = 600;

    /// <summary>
    /// labelSoldOut and buttonBuy have the same position, so only one may be visible. The
    /// description also lies over the stat plates of the gear box and has to give way to them. The
    /// ad row starts inactive and hangs below the window, whose lower edge is at y -710.
    /// </summary>
    public static Node Popup => new Popup("popupItemShop")
    {
        With<PopupItemShop>(),
        new Window("containerBG", size: (width, height), title: "MERCHANT"),
        CurrencyDisplay.Create(0, 855, width: 400, icon: "spriteCurrencyIcon"),
        new Box("containerInfo", at: (0, 300))
        {
            new Image("spriteBoard", "panel_dark", size: (boardWidth, boardHeight)),
            Showcase.Create(-425, 68, width: 440, height: 410),
            new Icon("spriteItem", "", at: (-425, 68), size: 300),
            new Icon("spriteIconType", "icon_smallItem", at: (-140, 232), size: 84),
            new BodyText("labelName", "", at: (-85, 234), size: 70, box: (450, 90), pivot: Pivot.Left),
            new BodyText("labelLevel", "", at: (630, 234), size: 42, box: (230, 52), pivot: Pivot.Right),
            new BodyText("labelDesc", "", at: (230, 130), size: 44, box: (810, 114), color: Color.White, align: Align.Left),
            new Title("labelSoldOut", "OWNED", at: (-425, -212), size: 70, color: UiColors.Gold),
            new PurchaseButton<ButtonBuyShopItem>("buttonBuy", at: (-425, -212), size: (440, 132)),
            new Box("cmpShopGearInfo", at: (-70, 0), active: false)
            {
                With<CmpShopGearInfoNew>(),
                Each(Enumerable.Range(0, 3).Select(GearStatsLayout.StatRow)),
                Each(Enumerable.Range(0, 2).Select(GearStatsLayout.SpecialRow)),
            },
            new Box("cmpShopItemInfo", active: false) { With<CmpShopItemInfoNew>(), new Box("containerEquippedItems") },
            new Box("cmpShopSpellInfo", active: false)
            {
                With<CmpShopSpellInfoNew>(),
                new Box("containerEquippedSpells"),
                new BodyText("labelNextTitle", ""),
                new BodyText("labelNext", ""),
                new Box("containerManaCost", at: (-140, -30))
                {
                    new Icon("spriteIcon", "pickupMana", size: 76),
                    new BodyText("labelManaCost", "", at: (60, 0), size: 56, pivot: Pivot.Left),
                    new BodyText("labelWhat", "Mana for each cast", at: (170, 0), size: 44, color: UiColors.Cream, pivot: Pivot.Left),
                },
            },
            new Box("cmpShopKeyItemInfo", active: false) { With<CmpShopKeyItemInfoNew>() },
            new Box("cmpShopPetInfo", active: false) { With<CmpShopPetInfoNew>() },
        },
        new Scroll("containerItems", at: (0, -345), size: (1300, 600))
        {
            new("panelGrid")
            {
                // Four columns of 300 take 1200 of the 1300 units of the scroll area, and two rows
                // of 290 fit its height of 600; further rows are reached by scrolling. Pivot.Top
                // keeps the rows centred and lets them grow downward.
                With<Grid>(g =>
                {
                    g.CellWidth = 300;
                    g.CellHeight = 290;
                    g.Columns = 4;
                    g.Pivot = Pivot.Top;
                }),
            },
        },
        new Row("containerWatchAd", at: (0, -820), size: (1130, 154), active: false)
        {
            new BodyText("label", "View a card for gold", at: (-530, 0), size: 52, pivot: Pivot.Left),
            new Button<ButtonWatchAd>("buttonWatchAd", "VIEW", at: (390, 0), size: (310, 120), sprite: "button_game_blue", fontSize: 50),
        },
        new CloseButton(at: (680, 685)),
    };

    /// <summary>
    /// Makes one empty icon per kind, spriteIcon0 up to COUNT - 1, all in the same place, so a tile
    /// should fill just the one for its good. This relies on the kinds being numbered from 0
    /// without gaps and on COUNT coming after the last.
    /// </summary>
    public static Node Tile => new ShopTile<CmpShopIcon, ButtonSelectShopIcon>("cmpShopIcon",
    [
        .. Enumerable.Range(0, (int)E.ShopItemTypes.COUNT).Select(kind => new Icon("spriteIcon" + kind, "", size: 170)),
        new Icon("spriteLegendLock", "icon_legend", at: (62, -58), size: 100, active: false)
        {
            new Title("labelLevel", "", size: 44),
        },
    ]);
}
