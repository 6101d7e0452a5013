/*
 * Builds the node trees for the rune popup and for a single rune tile, and attaches the components
 * PopupRuneShop and CmpRune to them. Popup holds three boxes: Main with the hero and his slots,
 * Inv with a scrolling grid, and Info with the details of a rune. Slot turns an entry of Slots
 * into an equipment slot, and Tile makes a cell that fits the grid in Inv. Names, levels and rune
 * icons start as empty strings, to be filled in through the node names.
 */
namespace Tormalyn.Content;

/// <summary>
/// The popup for runes: four slots around the hero, and a second page with all runes that he has found.
/// </summary>
static class PopupRuneShopLayout
{
    const int width = 1420;
    const int height = 1640;
    const int centerY = 110;
    const int slotSize = 330;
    /// <summary>
    /// Five columns of 246 make a grid 1230 wide. At x = -20 it runs from -635 to 595, inside the
    /// panel behind it that ends at -650 and 650, so a sixth column would stick out.
    /// </summary>
    const int cellSize = 246;
    const int columnCount = 5;
    /// <summary>
    /// The panel behind the grid is 24 higher than this, which leaves a rim of 12 above and below
    /// the scrolling area.
    /// </summary>
    const int inventoryHeight = 850;
    const int inventoryY = 390;
    /// <summary>
    /// 12 less than cellSize, so neighbouring tiles keep a gap of 12.
    /// </summary>
    const int tileSize = 234;

    /// <summary>Final position of the rune details after they have slid in.</summary>
    static readonly (int X, int Y) infoPosition = (0, -348);

    /// <summary>Positions of the four slots.</summary>
    public static readonly (int X, int Y)[] Slots = [(-482, 598), (482, 598), (-482, 230), (482, 230)];

    /// <summary>
    /// The glass is fitted to Slots by hand: its centre at 414 lies halfway between the rows at 598
    /// and 230, and its height of 698 reaches from 598 + 165 = 763 down to 230 - 165 = 65. If a
    /// slot moves or slotSize changes, the glass and the rays have to follow. The panel in Info is
    /// 20 larger than the hint both ways, so it hides the hint completely at infoPosition.
    /// </summary>
    public static Node Popup => new Popup("popupRuneShop")
    {
        With<PopupRuneShop>(),
        new Box("Main")
        {
            new Window("board", (width, height), "RUNES", at: (0, centerY), frame: "popUp_frame_epic", ribbon: "ribbon_purple"),
            new Image("spriteGlass", "panel_sunk", at: (0, 414), size: (580, 698)),
            // This hint is only visible until the rune details slide in, because they cover it.
            new Image("spriteHint", "panel_sunk", at: infoPosition, size: (1280, 440)),
            new BodyText("labelHint", "Tap on any slot to equip a new Rune.", at: infoPosition, size: 52, box: (1100, 130),
                color: UiColors.Brown, align: Align.Center),
            new Icon("spriteRays", "fxRays", at: (0, 414), size: 560, alpha: 0.4f) { Showcase.ContinuousRotation() },
            CharacterSprite.HeroOnPopup("Main_Player", at: (16, 170), size: 2f),
            Each(Slots.Select(Slot)),
            new RoundButton<ButtonOvi>("Main_buttonClose", "×", at: (640, 900), sprite: "buttonRed_round"),
        },
        new Box("Inv")
        {
            new Window("board", (width, height), "CHOOSE A RUNE", at: (0, centerY), frame: "popUp_frame_epic", ribbon: "ribbon_purple"),
            new Image("spriteBagBG", "panel_sunk", at: (0, inventoryY), size: (1300, inventoryHeight + 24)),
            ScrollGrid.Create("containerGrid", "Grid", at: (-20, inventoryY),
                size: (columnCount * cellSize, inventoryHeight), columnCount, cellSize),
            new BodyText("Inv_NoRunes", "You have no runes yet. Chests and fallen foes may drop some.", at: (0, inventoryY),
                size: 64, box: (1000, 300), align: Align.Center),
            new RoundButton<ButtonOvi>("Inv_buttonClose", "<", at: (640, 900)),
        },
        new Box("Info")
        {
            new Image("spriteBG", "panel_dark", size: (1300, 460)),
            new Title("RuneInfo_Name", "", at: (0, 156), size: 72, box: (1200, 90)),
            new BodyText("RuneInfo_Desc", "", at: (0, 52), size: 52, box: (1200, 130), color: UiColors.Cream, align: Align.Center),
            new BodyText("RuneInfo_Attrib_0", "", at: (-590, -126), size: 54, box: (680, 70), color: UiColors.Cream, pivot: Pivot.Left),
            new BodyText("RuneInfo_Attrib_1", "", at: (-590, -126), size: 54, box: (680, 70), color: UiColors.Cream, pivot: Pivot.Left),
            new Button<ButtonOvi>("Info_buttonReplace", "", at: (380, -124), size: (460, 150), label: "buttonReplace_Label"),
        },
    };

    /// <summary>
    /// Select passes the index i, which becomes part of the node names: 0 and 1 are the upper
    /// slots, left and right, 2 and 3 the lower ones. Depth stacks the parts: the lock at 4 and 5
    /// covers the rune and its level, and the explosion at 6 covers the lock.
    /// </summary>
    static Node Slot((int X, int Y) at, int i) =>
        new Image("EquipSlot_" + i, "frame_gear", at: at, size: (slotSize, slotSize))
        {
            With<TouchArea>(),
            With<ButtonOvi>(),
            new Image($"EquipSlot_{i}_Selected", "frame_gear_chosen", size: (slotSize, slotSize), depth: 1),
            new Icon($"EquipSlot_{i}_Rune", "", at: (0, 16), size: 210, depth: 2),
            new Title($"EquipSlot_{i}_LabelLvl", "", at: (0, -100), size: 56, color: UiColors.Gold, depth: 3),
            new Image($"EquipSlot_{i}_Lock", "frame_gear_locked", size: (slotSize, slotSize), depth: 4)
            {
                new Icon("sign", "icon_lock", size: 150, depth: 5),
            },
            new Icon($"EquipSlot_{i}_Explosion", "fxRays", size: 520, depth: 6)
            {
                With<AlphaTween>(t =>
                {
                    // Fades the burst from opaque to invisible, so that nothing of it is left over
                    // the slot at the end.
                    t.From = 1;
                    t.To = 0;
                    t.Duration = 0.8f;
                }),
            },
        };

    /// <summary>
    /// The button has the size of the whole tile, so that a tap need not hit the icon. The level is
    /// anchored at its left end and the stack count at its right end, so both grow towards the
    /// middle and not over the tile's edge.
    /// </summary>
    public static Node Tile => new Box("cmpRune", size: (tileSize, tileSize))
    {
        With<CmpRune>(),
        ItemCell.TintedFrame(tileSize, "spriteFrame"),
        new Image("spriteSelected", "frame_gear_chosen", size: (tileSize, tileSize), depth: 1),
        new Icon("runeIcon", "", at: (0, 12), size: 160, depth: 2),
        new Title("labelLevel", "", at: (-84, -76), size: 44, color: UiColors.Gold, pivot: Pivot.Left, depth: 3),
        new Title("labelStack", "", at: (88, -76), size: 44, pivot: Pivot.Right, depth: 3),
        new Image("buttonSelect", "", size: (tileSize, tileSize))
        {
            With<TouchArea>(),
            With<ButtonOvi>(b =>
            {
                b.popParentOnClick = true;
                b.dontRunPopOnClick = true;
            }),
        },
    };
}
