/*
 * Builds the spells popup: the box about the selected spell with its mana cost and buy button,
 * three slots for equipped spells, the gold display, and a scrolling grid of spells. The grid
 * starts empty and takes tiles from the Tile property. The slots are children of the info box,
 * although they are drawn below it, so they move and hide along with it.
 */
namespace Tormalyn.Content;

/// <summary>The popup in which the hero buys and equips spells.</summary>
static class PopupSpellsLayout
{
    /// <summary>
    /// slotY counts from the centre of the info box. With the box at 575 the slots end up at y 235,
    /// level with the gold display and above the list, whose background starts at 114.
    /// </summary>
    const int listHeight = 1000, listY = -402, columns = 5, slotCount = 3, slotY = -340, slotSize = 190;

    public static Node Popup => new Popup("popupSpells")
    {
        With<PopupSpells>(),
        LargePopup.TitledWindow("SPELLS", "ribbon_blue"),
        new Box("containerInfo", at: (0, 575))
        {
            new LearnableInfoBox("cmpShopSpellInfo", height: 450)
            {
                // The mana cost and the buy button sit in the lowest part of the box. The button
                // is 600 wide and ends at x 606, flush with TextRight.
                With<CmpShopSpellInfo>(),
                new Box("containerManaCost", at: (LearnableInfoBox.TextLeft + 40, -145))
                {
                    new Icon("spriteMana", "pickupMana", size: 80),
                    new Title("labelManaCost", "", at: (60, 0), size: 56, pivot: Pivot.Left),
                },
                new CostButton<ButtonBuySpell>("buttonBuy", "icon_coin", at: (306, -146), size: (600, 130),
                    caption: "LEARN", iconName: "spriteGoldIcon"),
                new Box("containerEquippedSpells", at: (-530, slotY))
                {
                    Each(Enumerable.Range(0, slotCount).Select(i =>
                        new Image("frame" + i, "frame_gear_empty", at: (i * (slotSize + 16), 0),
                            size: (slotSize, slotSize)))),
                    Each(Enumerable.Range(0, slotCount).Select(SpellSlot)),
                },
            },
        },
        CurrencyDisplay.Create(430, 235, width: 400, icon: "spriteGold"),
        new Image("spriteListBG", "panel_sunk", at: (0, listY), size: (LargePopup.InnerWidth, listHeight + 32)),
        new Scroll("containerGear", at: (-24, listY), size: (columns * LearnableTile.CellSize, listHeight))
        {
            new Node("panelGrid", at: (-columns * LearnableTile.CellSize / 2, listHeight / 2))
            {
                // The parent node lies at the upper left corner of the scroll area, half its width
                // and height from the centre.
                With<Grid>(g =>
                {
                    g.CellWidth = LearnableTile.CellSize;
                    g.CellHeight = LearnableTile.CellSize;
                    g.Columns = columns;
                }),
            },
        },
        new ScrollBarTrack("scrollBar", at: (622, listY), height: listHeight - 20),
        LargePopup.CloseButton,
    };

    /// <summary>
    /// Slots are 206 apart, so they lie at x 0, 206 and 412, exactly on the frames made with the
    /// same formula. Change both together.
    /// </summary>
    static Node SpellSlot(int slot) =>
        new Icon("buttonSpell" + slot, "icon_add", at: (slot * (slotSize + 16), 0), size: 130, depth: 2)
        {
            // The icon is only 130 wide, so the touch area is set to the full 190 of the frame.
            With<TouchArea>(t => t.Size = new(slotSize, slotSize)),
            With<ButtonEquipSpell>(b => b.index = slot),
            new Image("spriteSelect", "frame_gear_chosen", size: (slotSize, slotSize), depth: 1),
            new Icon("spriteLock", "icon_lock", size: 100, depth: 3),
            new Image("spriteRemove", "buttonRed_round", at: (70, 70), size: (64, 70), depth: 3)
            {
                new Title("label", "×", at: (0, 4), size: 44, depth: 4),
            },
        };

    /// <summary>
    /// This adds a second lock overlay to the one every LearnableTile has, under its own name so
    /// that the two can be switched separately. The equipped mark sits at the upper left, opposite
    /// the lock sign at the upper right.
    /// </summary>
    public static Node Tile => new LearnableTile("cmpShopSpellIcon", "spriteIcon")
    {
        With<CmpShopSpellIcon>(),
        LearnableTile.LockOverlay("spriteMysteryLock", "frame_gear_legend", "icon_lock_purple"),
        new Icon("spriteEquipped", "checkbox_mark", at: (-72, 66), size: 84, depth: LearnableTile.BadgeDepth),
        LearnableTile.SelectButton<ButtonSelectSpell>(),
    };
}
