/*
 * Lays out the pet tab from top to bottom: pet icons, a card for the chosen pet, its charms, a
 * strip on the next upgrade, and the orb counter with the shop and equip buttons. Tab puts these
 * together, calling PetIcon and CharmIcon once per index and reading EquipButton once. The strip
 * has three alternative contents on the same spot. Apart from the pet numbers, which come from
 * Game.Data, the layout holds no game values, and the attached components have to supply the rest.
 */
namespace Tormalyn.Content;

/// <summary>The tab for pets and their charms.</summary>
static class CmpPetsLayout
{
    const int iconSize = 232;
    const int charmSize = 200;

    /// <summary>
    /// At (0, -397) lie a plain labelUpgrade, containerUpgrade and containerFind, of which one
    /// should show at a time. The name labelUpgrade occurs twice, once directly in the window and
    /// once inside containerUpgrade, so a search by name must start at the right parent. Game.Data
    /// has to be loaded before this is called, because the pet icons read it while they are built.
    /// </summary>
    public static Node Tab(int width, int height) => new Window("cmpPets", (width, height))
    {
        With<CmpPets>(),
        new Box("containerPetSelect", at: (0, 700)) { Each(Enumerable.Range(0, 8).Select(PetIcon)) },
        new Image("spriteBG", "panel_dark", at: (0, 298), size: (PanelPlayerLayout.InnerWidth, 540)),
        new Box("containerPetInfo", at: (0, 298))
        {
            new Image("spritePetFrame", "frame_pet", at: (-400, 0), size: (440, 440)),
            new Icon("spritePetIcon", "", at: (-400, 6), size: 360),
            new Icon("spriteFrame", "frame_petLevel", at: (-214, -170), size: 148, depth: 1),
            new Title("labelLevel", "", at: (-214, -166), size: 76, depth: 2),
            new Title("labelName", "", at: (-140, 186), size: 80, box: (740, 100), color: UiColors.Gold, pivot: Pivot.Left),
            new Image("spriteDescBG", "panel_dark", at: (240, 16), size: (780, 226), color: UiColors.TintBehindRedText),
            new BodyText("labelDesc", "", at: (240, 16), size: 50, box: (710, 180), color: UiColors.Cream, align: Align.Left),
            new Image("spriteBarFill", "bar_fill_experience", at: (240, -166), size: (672, 52), depth: 2)
            {
                new Image("spriteBarFrame", "frame_xp", size: (700, 80), depth: 1),
            },
            new Title("labelXP", "", at: (240, -166), size: 46, depth: 3),
        },
        new Box("containerCharms", at: (0, -122)) { Each(Enumerable.Range(0, 5).Select(CharmIcon)) },
        new Image("spriteNextBG", "panel_dark", at: (0, -397), size: (PanelPlayerLayout.InnerWidth, 200)),
        new BodyText("labelUpgrade", "", at: (0, -397), size: 54, box: (1240, 70), color: Color.White),
        new Box("containerUpgrade", at: (0, -397))
        {
            new BodyText("labelUpgrade", "", at: (-620, 0), size: 48, box: (790, 150), color: UiColors.Cream, pivot: Pivot.Left),
            new CostButton<ButtonUpgradePet>("buttonUpgrade", "icon_petorb", at: (420, 0), size: (420, 144),
                sprite: "buttonMainGame_purple", label: "labelOkay"),
        },
        new Box("containerFind", at: (0, -397)) { new BodyText("labelFind", "", size: 54, box: (1240, 70)) },
        new Counter("containerOrbs", "icon_petorb", "labelOrbs", at: (-420, -590), width: 330)
        {
            new BuyMoreButton<ButtonGetOrbs>("buttonOrbs", 330),
        },
        new Button<ButtonShowPopup>("buttonOrbShop", "ORB SHOP", at: (-436, -720), size: (380, 124), sprite: "button_game_blue", fontSize: 52,
            setUp: b => b.popup = E.PopupList.PetOrbShop),
        EquipButton,
    };

    /// <summary>
    /// Gives the icon its pet number, or -1 if there is no pet for the index: with three pets,
    /// indexes 0 to 2 keep their number and 3 to 7 get -1. Code that uses petID as an array index
    /// must check for that first. The check mark sits in the upper right corner and the lock in the
    /// lower right, so both can show at once.
    /// </summary>
    static Node PetIcon(int index) =>
        new Image("cmpPetIcon" + index, "frame_petIcon", at: (index * 262 - 524, 0), size: (iconSize, iconSize))
        {
            With<TouchArea>(),
            With<CmpPetIcon>(icon => icon.petID = index < Game.Data.pets.petData.Length ? index : -1),
            With<ButtonSelectPet>(),
            new Image("spriteSelected", "frame_petIcon_selected", size: (iconSize, iconSize), depth: 1),
            new Icon("spriteIcon", "", size: iconSize - 56, depth: 2),
            new Icon("spriteEquipped", "checkbox_mark", at: (74, 74), size: 90, depth: 3),
            new Icon("spriteLock", "icon_lock", at: (64, -60), size: 96, depth: 3),
        };

    /// <summary>
    /// The index goes only into the node's name and position, x = -524 to 524 in steps of 262. The
    /// component isn't told it here. Touches are taken by the inner icon, 200 - 44 = 156 wide, so
    /// the rim of the frame doesn't react.
    /// </summary>
    static Node CharmIcon(int index) =>
        new Image("cmpPetCharmIcon" + index, "frame_gear", at: (index * 262 - 524, 0), size: (charmSize, charmSize))
        {
            With<CmpPetCharmIcon>(),
            new Image("spriteSelect", "frame_gear_chosen", size: (charmSize, charmSize), depth: 1)
            {
                With<AlphaTween>(t =>
                {
                    // Fades the selection frame in from nothing and, with PingPong, out again, so
                    // it pulses around the icon without ever hiding it.
                    t.From = 0;
                    t.To = 1;
                    t.Duration = 0.7f;
                    t.RepeatMode = RepeatMode.PingPong;
                }),
            },
            new Icon("spriteIcon", "", size: charmSize - 44, depth: 2) { With<TouchArea>(), With<ButtonSelectCharm>() },
            new Icon("spriteLock", "icon_lock", at: (58, -52), size: 80, depth: 3),
        };

    /// <summary>
    /// The two labels are alternatives on the same button. The price is moved right by 56 to make
    /// room for its coin: the coin spans -230 to -122 and the text box -119 to 231, so the pair is
    /// centred. The coin is a child of the price and hides with it.
    /// </summary>
    static Node EquipButton => new Image("buttonEquip", "buttonPlain", at: (230, -660), size: (640, 180))
    {
        With<TouchArea>(),
        With<ButtonEquipPet>(),
        new Image("spriteFlash", "buttonPlain_over", size: (640, 180))
        {
            With<AlphaTween>(t =>
            {
                // Pulses a highlight of the same size as the button. The labels have depth 1,
                // which keeps them above it.
                t.From = 0;
                t.To = 1;
                t.Duration = 0.8f;
                t.RepeatMode = RepeatMode.PingPong;
            }),
        },
        new Title("labelEquip", "", at: (0, 10), size: 80, depth: 1),
        new Title("labelCost", "", at: (56, 10), size: 80, box: (350, 100), depth: 1)
        {
            new Icon("spriteIcon", "icon_coin", at: (-232, 0), size: 108, depth: 1),
        },
    };
}
