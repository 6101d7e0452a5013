/*
 * Builds the items popup, whose two tabs are both in the tree from the start, and the template for
 * an item tile. The tab buttons, the window and the close button are shared; the ItemsTab box has
 * the counter, Details and the grid, while BuffsTabLayout supplies the other box. PopupItems sits
 * on the root, CmpShopItemInfo on the details.
 */
namespace Tormalyn.Content;

/// <summary>
/// The shop for potions, bombs and scrolls, with the three slots for equipped items. A second tab sells buffs.
/// </summary>
static class PopupItemsLayout
{
    const int width = 1440;
    const int height = 1820;
    const int centerY = -90;
    /// <summary>
    /// Public because BuffsTabLayout uses it for its own panels, which keeps the boards of both
    /// tabs equally wide. It leaves 55 units on each side of the window.
    /// </summary>
    public const int BoardWidth = 1330;

    /// <summary>
    /// ItemsTab and BuffsTab cover the same area and neither starts inactive here, so one has to be
    /// hidden while the other is shown.
    /// </summary>
    public static Node Popup => new Popup("popupItems", backdrop: UiColors.DenseBackdrop)
    {
        With<PopupItems>(),
        TabButton("buttonItemsTab", "tabiconItem", "ITEMS", -470),
        TabButton("buttonBuffsTab", "tabiconBuff", "BOOSTS", -110),
        new Window("containerBG", size: (width, height), at: (0, centerY)),
        new CloseButton(at: (690, 890)),
        new Box("ItemsTab")
        {
            CurrencyDisplay.Create(440, 890, width: 330),
            new Box("containerInfo", at: (0, 440)) { Details },
            ShopGrid.Create(-412, height: 1060),
        },
        BuffsTabLayout.Tab,
    };

    /// <summary>
    /// Buttons are 346 wide; the x values passed in, -470 and -110, leave 14 units between them.
    /// </summary>
    static Node TabButton(string name, string icon, string caption, int x) =>
        new Image(name, "frame_tab", at: (x, 870), size: (346, 130))
        {
            With<TouchArea>(),
            With<ButtonOvi>(b => b.hasOver = false),
            new Icon("spriteIcon", icon, at: (-110, 2), size: 84),
            new Title("label", caption, at: (45, 2), size: 56, box: (210, 70)),
        };

    /// <summary>
    /// Placed at y 440, the board comes to y 562, the same as the board of the boosts tab. The buy
    /// button, labelRequires and labelSoldOut all begin at x -215 in one strip, so just one of them
    /// can be shown at a time.
    /// </summary>
    static Node Details => new Box("cmpShopItemInfo")
    {
        With<CmpShopItemInfo>(),
        new Image("spriteBoard", "panel_dark", at: (0, 122), size: (BoardWidth, 456)),
        Showcase.Create(-448, 122),
        new Icon("spriteItem", "", at: (-448, 122), size: 290),
        new BodyText("labelName", "", at: (-215, 278), size: 70, box: (590, 90), pivot: Pivot.Left),
        new BodyText("labelQuantity", "", at: (630, 278), size: 48, box: (230, 60), pivot: Pivot.Right),
        new BodyText("labelDesc", "", at: (207, 150), size: 48, box: (844, 150), color: Color.White, align: Align.Left),
        new BodyText("labelRequires", "", at: (207, -10), size: 46, box: (844, 130),
            color: GameDetails.GetColor(E.Colors.DamageRed), align: Align.Left),
        new BodyText("labelSoldOut", "You can't carry any more", at: (-215, -10), size: 50, box: (844, 80),
            color: GameDetails.GetColor(E.Colors.CautionYellow), pivot: Pivot.Left),
        new PurchaseButton<ButtonBuyItem>("buttonBuy", at: (-5, -10), size: (420, 140)),
        new Box("containerEquippedItems", at: (0, -212))
        {
            new Image("spriteStrip", "popUp_paper_Fancy", size: (BoardWidth, 196)),
            new BodyText("labelBag", "Tap to pack", at: (-635, 0), size: 44, box: (190, 120), pivot: Pivot.Left),
            Each(Enumerable.Range(0, 3).Select(ItemSlot)),
            new Image("buttonRefill", "button_game_blue", at: (465, 0), size: (350, 160))
            {
                With<TouchArea>(),
                With<ButtonRefill>(),
                new Title("label", "REFILL", at: (0, 38), size: 46),
                new Icon("spriteIcon", "icon_coin", at: (-95, -20), size: 58),
                new Title("labelCost", "", at: (35, -20), size: 48, box: (190, 60)),
            },
        },
    };

    /// <summary>
    /// Slots are 190 apart and lie at x -340, -150 and 40. The touch area is set to the 174 of the
    /// frame, because the icon alone is only 118 and taps near the edge would miss. The lock starts
    /// visible and the remove mark hidden, so both have to be set for the state of the slot.
    /// </summary>
    static Node ItemSlot(int index) => Each(
    [
        new Image("frameItem" + index, "frame_gear", at: (index * 190 - 340, 0), size: (174, 174)),
        new Icon("buttonItem" + index, "icon_add", at: (index * 190 - 340, 0), size: 118, depth: 2)
        {
            With<TouchArea>(t => t.Size = new(174, 174)),
            With<ButtonEquipItem>(b => b.index = index),
            new Image("spriteSelect", "frame_gear_chosen", size: (174, 174), depth: 1)
            {
                With<AlphaTween>(t =>
                {
                    // Fades the selection frame from 0.2 up and back, 0.8 seconds each way, so
                    // that a chosen slot pulses.
                    t.From = 0.2f;
                    t.Duration = 0.8f;
                    t.RepeatMode = RepeatMode.PingPong;
                }),
            },
            new Title("labelQty", "", at: (0, -58), size: 40, depth: 3),
            new Icon("spriteRemove", "icon_remove", at: (62, 62), size: 62, depth: 3, active: false),
            new Icon("spriteLock", "icon_lock", size: 80, depth: 3),
        },
    ]);

    /// <summary>
    /// Price and quantity share the bottom line: the price grows from the left edge, the quantity
    /// from the right, so longer numbers run toward the middle.
    /// </summary>
    public static Node Tile => new ShopTile<CmpShopItemIcon, ButtonSelectItem>("cmpShopItemIcon",
    [
        new Icon("spriteGearIcon", "", at: (0, 16), size: 150),
        new Title("labelPrice", "", at: (-104, -80), size: 38, box: (130, 48), pivot: Pivot.Left),
        new Title("labelQty", "", at: (106, -80), size: 42, pivot: Pivot.Right)
        {
            new Title("labelX", "", size: 34, pivot: Pivot.Right),
        },
    ]);
}
