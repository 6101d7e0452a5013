/*
 * Lays out the popup in which a rune is given a slot, with the rune's name and attributes above
 * and a row of slots below. The number of slots comes from PopupRuneShopLayout.Slots, so the two
 * popups agree.
 */
namespace Tormalyn.Content;

/// <summary>The popup for choosing a slot for a rune.</summary>
static class PopupRuneEquipLayout
{
    public static Node Popup => new Popup("popupRuneEquip")
    {
        With<PopupRuneEquip>(),
        new Window("containerBG", (1300, 1040), "WHERE?", frame: "popUp_frame_epic", ribbon: "ribbon_purple"),
        new Box("containerInfo", at: (0, 220))
        {
            new Image("spriteBG", "panel_dark", size: (1160, 400)),
            new Title("labelName", "", at: (0, 130), size: 70, box: (1060, 90)),
            new BodyText("labelDesc", "", at: (0, 30), size: 50, box: (1060, 110), color: UiColors.Cream, align: Align.Center),
            new BodyText("attrib0", "", at: (0, -110), size: 54, color: UiColors.Cream),
            new BodyText("attrib1", "", at: (0, -110), size: 54, color: UiColors.Cream),
        },
        new Box("containerSlots", at: (0, -220))
        {
            Each(Enumerable.Range(0, PopupRuneShopLayout.Slots.Length).Select(Slot)),
        },
        new CloseButton(at: (600, 500)),
    };

    /// <summary>
    /// Slots are 280 apart and 264 wide, so the gaps are 16. The start at -420 centres a row of
    /// four: -420, -140, 140 and 420. Another count needs another start. The lock image is as large
    /// as the slot, so it covers the rune and its level while it shows.
    /// </summary>
    static Node Slot(int i) => new Image("EquipSlot_" + i, "frame_gear", at: (i * 280 - 420, 0), size: (264, 264))
    {
        With<TouchArea>(),
        With<ButtonOvi>(),
        new Icon("spriteRune", "", at: (0, 16), size: 180),
        new Title("labelLevel", "", at: (0, -90), size: 50),
        new Image("spriteLock", "frame_gear_locked", size: (264, 264)) { new Icon("sign", "icon_lock", size: 130) },
    };
}
