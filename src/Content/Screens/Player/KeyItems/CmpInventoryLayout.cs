/*
 * Lays out the key item tab as a card for one chosen item above a scrolling grid.
 * PanelPlayerLayout calls Tab with its own width and height and places the result among the other
 * tabs. Tab leaves the grid without tiles, while Tile builds one cell for it on each read. The
 * texts and icons start blank, so the attached components can only fill them by node name.
 */
namespace Tormalyn.Content;

/// <summary>The tab for key items, including those that the hero hasn't found yet.</summary>
static class CmpInventoryLayout
{
    const int cellSize = 208;
    /// <summary>
    /// Six less than the cell, which leaves a gap of 6 between neighbouring tiles.
    /// </summary>
    const int tileSize = 202;
    const int cardHeight = 476;

    /// <summary>
    /// Containers containerUpgrade and containerFind share the spot (0, 352), so only one of them
    /// can be legible at a time. The list is five cells high, 5 * 208 = 1040, and centred on -302,
    /// so its top is at 218. The card ends at 505 - 238 = 267, which leaves 49 between them. A
    /// larger cell makes the list grow towards the card.
    /// </summary>
    public static Node Tab(int width, int height) => new Window("cmpInventory", (width, height))
    {
        With<CmpInventory>(),
        new Image("spriteBG", "panel_dark", at: (0, 505), size: (PanelPlayerLayout.InnerWidth, cardHeight)),
        new Title("labelCollected", "", at: (0, 788), size: 56),
        new Box("containerInfo", at: (0, 505))
        {
            new Box("spriteFrame", at: (-510, 84)) { new Image("Sprite", "frame_gear", size: (256, 256)) },
            new Icon("spriteIcon", "", at: (-510, 84), size: 196),
            new Title("labelLevel", "", at: (-412, -8), size: 70, color: UiColors.Gold, pivot: Pivot.Right),
            new Title("labelName", "", at: (-356, 182), size: 66, box: (720, 84), color: UiColors.Gold, pivot: Pivot.Left),
            new BodyText("labelDesc", "", at: (-356, 130), size: 48, box: (970, 180), color: UiColors.Cream, pivot: Pivot.TopLeft),
            new Button<ButtonToggleKeyItem>("buttonToggle", "on", at: (518, 172), size: (220, 112), sprite: "buttonPlain"),
        },
        new Box("containerUpgrade", at: (0, 352))
        {
            new BodyText("labelUpgrade", "", at: (-620, 0), size: 48, box: (820, 130), color: UiColors.Cream, pivot: Pivot.Left),
            new CostButton<ButtonUpgradeKeyItem>("buttonUpgrade", "icon_coin", at: (430, 0), size: (400, 136), label: "labelOkay"),
        },
        new Box("containerFind", at: (0, 352))
        {
            new BodyText("labelFind", "", size: 50, box: (1240, 130), color: UiColors.Cream, align: Align.Center),
        },
        ScrollGrid.Create("containerSelect", "panelGrid", at: (0, -302), size: (1296, 5 * cellSize),
            columns: 6, cellSize, PanelPlayerLayout.ListDepth),
    };

    /// <summary>
    /// Depths stack the chosen frame (1), the icon (2) and the OFF label (3). The frame and the
    /// label start inactive, so a new tile looks unselected and switched on.
    /// </summary>
    public static Node Tile => new Box("cmpKeyItemIcon", size: (tileSize, tileSize))
    {
        With<CmpKeyItemIcon>(),
        ItemCell.TintedFrame(tileSize, "spriteFrame"),
        new Image("spriteSelected", "frame_gear_chosen", size: (tileSize, tileSize), depth: 1, active: false),
        new Icon("spriteIcon", "", size: tileSize - 60, depth: 2),
        new Title("labelOff", "OFF", at: (0, -62), size: 42, color: UiColors.Red, depth: 3, active: false),
        new Image("buttonSelect", "", size: (tileSize, tileSize))
        {
            With<TouchArea>(),
            With<ButtonSelectKeyItem>(b =>
            {
                // Set on the child that takes the touches, not on the tile's root, which has no
                // touch area of its own.
                b.popParentOnClick = true;
                b.dontRunPopOnClick = true;
            }),
        },
    };
}
