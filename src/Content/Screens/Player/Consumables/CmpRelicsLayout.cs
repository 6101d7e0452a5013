/*
 * Builds the consumables tab from top to bottom: three chest slots, a card with the selected item,
 * and a scrolling inventory. ChestSlot makes each slot from its index, and SelectedItem supplies
 * the card's content as a list of nodes. The card's buttons all share one position, so showing two
 * at once would stack them. Names carry the slot number, because the nodes inside a slot are told
 * apart by prefix.
 */
namespace Tormalyn.Content;

/// <summary>The tab for consumables: three slots with waiting chests, the selected item, and the inventory.</summary>
static class CmpRelicsLayout
{
    /// <summary>
    /// Slots are 446 apart, which leaves 20 units between two chests.
    /// </summary>
    const int chestWidth = 426;
    const int chestHeight = 300;
    /// <summary>
    /// The card covers 504 to 200, just below the chests, which end at 668 - 150 = 518. A taller
    /// card needs the chests or the inventory to move.
    /// </summary>
    const int cardHeight = 304;
    /// <summary>
    /// The panel behind the list is 24 units higher than this, so its top is at -326 + 517 = 191,
    /// only 9 below the card.
    /// </summary>
    const int inventoryHeight = 1010;
    const int cellSize = 250;
    /// <summary>
    /// Together with cellSize this sets the width of the list, 5 * 250 = 1250.
    /// </summary>
    const int columnCount = 5;

    public static Node Tab(int width, int height) => new Window("cmpRelics", (width, height))
    {
        With<CmpRelics>(),
        Each(Enumerable.Range(0, 3).Select(ChestSlot)),
        new Box("card", at: (0, 352)) { SelectedItem },
        new Image("spriteBagBG", "panel_sunk", at: (0, -326), size: (PanelPlayerLayout.InnerWidth, inventoryHeight + 24)),
        ScrollGrid.Create("Inventory", "InventoryGrid", at: (-20, -326),
            size: (columnCount * cellSize, inventoryHeight), columnCount, cellSize, PanelPlayerLayout.ListDepth),
    };

    /// <summary>A slot for a waiting chest. A shadow over the chest shrinks as the waiting time passes.</summary>
    static Node ChestSlot(int slot)
    {
        // Slots count from 0 but names from 1: slot 0 is "Chest1" at x = -446, and slot 2 is
        // "Chest3" at 446. The depths inside a slot put the selection frame lowest, then the time
        // fill, the chest icon and the remaining time, so the text stays readable.
        string name = "Chest" + (slot + 1);
        return new Image(name, "frame_gear", at: (slot * 446 - 446, 668), size: (chestWidth, chestHeight))
        {
            With<TouchArea>(),
            With<ButtonOvi>(),
            new Icon(name + "_Empty", "lootChest_0_Icon", at: (0, 16), size: 190, color: UiColors.Brown, alpha: 0.16f),
            new Image(name + "_Selected", "frame_gear_chosen", size: (chestWidth, chestHeight), depth: 1, active: false),
            new Image(name + "_TimeFill", "white", size: (chestWidth - 56, chestHeight - 60), color: UiColors.DarkPurple,
                depth: 2, alpha: 0.28f, setUp: p => p.Fill = Fill.Up),
            new Icon(name + "_Icon", "", at: (0, 16), size: 210, depth: 3),
            new Title(name + "_TimeAmount", "", at: (0, -96), size: 56, depth: 4),
        };
    }

    /// <summary>The details of the selected item or chest. At most one of the buttons is visible.</summary>
    static Node SelectedItem => Node.Each(
    [
        new Image("spriteBG", "panel_dark", size: (PanelPlayerLayout.InnerWidth, cardHeight)),
        new Image("tile", "frame_gear", at: (-510, 0), size: (256, 256)),
        new Image("Desc_TimeFill", "white", at: (-510, 0), size: (204, 204), color: UiColors.DarkPurple, depth: 1,
            alpha: 0.28f, active: false, setUp: p => p.Fill = Fill.Up),
        new Icon("Desc_IconFrameInner", "icon_buff_frame", at: (-510, 0), size: 196, depth: 2, active: false),
        new Icon("Desc_Icon", "", at: (-510, 0), size: 176, depth: 3),
        new Image("Desc_Dim", "white", at: (-510, 0), size: (204, 204), color: UiColors.DarkPurple, depth: 4, alpha: 0.5f, active: false),
        new Title("Desc_Name", "", at: (-356, 92), size: 64, box: (620, 84), color: UiColors.Gold, pivot: Pivot.Left),
        new BodyText("Desc_Desc", "", at: (-356, 40), size: 46, box: (600, 176), color: UiColors.Cream, pivot: Pivot.TopLeft),
        new BodyText("Desc_OpenNow", "Open it now:", at: (452, 66), size: 46, color: UiColors.Cream),
        new Button<ButtonOvi>("UseButton", "USE", at: (452, -50), size: (350, 146)),
        new Button<ButtonOvi>("ClaimButton", "USE", at: (452, -50), size: (350, 146), label: "ClaimButton_label"),
        new Button<ButtonOvi>("OpenButton", "OPEN", at: (452, -50), size: (350, 146), sprite: "buttonFancy"),
        new CostButton<ButtonOvi>("OpenNowButton", "icon_epicCoin", at: (452, -50), size: (350, 146),
            sprite: "buttonMainGame_purple", label: "OpenNowButton_label"),
    ]);
}
