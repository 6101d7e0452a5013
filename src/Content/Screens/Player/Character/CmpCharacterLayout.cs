/*
 * Builds the hero tab from a few tables and small helper methods. Tab puts everything at fixed
 * positions in one window and passes the rows of gearSlots and bonusRows to GearSlot and Medal,
 * together with each row's index. That index ends up in node names and, for medals, in the bonus
 * number, so the order of the tables matters. Stats are split into names, made by StatColumn, and
 * values, made by StatValue, which have to line up. Most labels with changing content start empty.
 */
namespace Tormalyn.Content;

/// <summary>
/// The first tab of the hero screen: the hero with his gear and stats, and buttons for shops and other popups.
/// </summary>
static class CmpCharacterLayout
{
    /// <summary>
    /// The frame is 44 units larger than the picture, so it shows 22 units on each side. It reaches
    /// 312 from the center, while the gear slots begin at 496 - 143 = 353.
    /// </summary>
    const int playerIconSize = 580;
    /// <summary>
    /// Slots above each other are 680 - 378 = 302 apart, which leaves 16 units between them. The
    /// touchable child in GearSlot uses the same size, so that it covers the whole slot.
    /// </summary>
    const int gearSize = 286;
    /// <summary>
    /// Used for the stat names and for their values. They are separate labels with several lines,
    /// so a different size for one of them would push the lines out of step.
    /// </summary>
    const int statFontSize = 45;

    /// <summary>
    /// The gear slots for the weapon, the armor and two accessories. Tapping a slot opens the matching tab of the gear
    /// shop.
    /// </summary>
    static readonly (int Slot, int ShopTab, string EmptyIcon, int X, int Y)[] gearSlots =
    [
        (0, 0, "icon_smallSword", -496, 680), (2, 1, "icon_smallArmor", -496, 378),
        (3, 2, "icon_smallAccessory", 496, 680), (4, 2, "icon_smallAccessory", 496, 378),
    ];

    /// <summary>The key item that unlocks each bonus, and the tip that explains the bonus.</summary>
    static readonly (int KeyItem, int Tip)[] bonusRows = [(7, 10), (8, 11), (9, 12)];

    /// <summary>
    /// The given size goes to the window only; the children don't adapt to it. A PopupButton that
    /// is handed its own button component, like the premium shop, doesn't get the usual
    /// ButtonShowPopup. Its popup argument then has no effect, and buttonClickIndex has to be set
    /// here.
    /// </summary>
    public static Node Tab(int width, int height) => new Window("cmpPlayer", (width, height))
    {
        With<CmpCharacter>(),
        new Box("containerGear") { Each(gearSlots.Select(GearSlot)) },
        new Box("containerPlayerIcon", at: (0, 528))
        {
            new Image("spriteAreaFrame", "frame_pet", size: (playerIconSize + 44, playerIconSize + 44)),
            new Image("spriteAreaBG", "charScreen_area0", size: (playerIconSize, playerIconSize))
            {
                With<TouchArea>(),
                With<ButtonPlayer>(b => b.hasOver = false),
            },
            CharacterSprite.Hero("spritePlayer", at: (-20, -205), size: 1.95f),
            new Icon("spriteLoop", "loop1", at: (-225, 225), size: 110),
            Each(bonusRows.Select(Medal)),
            new Icon("spriteIcon", "icon_shield", at: (-322, -322), size: 190, depth: 2),
            new Title("labelLevel", "", at: (-322, -312), size: 74, box: (120, 90), depth: 3),
        },
        new Box("containerXP", at: (30, 170))
        {
            new Image("spriteBarFrame", "frame_xp", size: (640, 80)),
            new Image("spriteBarFill", "bar_fill_experience", size: (612, 52)),
            new Title("labelXP", "", size: 46, box: (560, 60)),
            new Icon("spriteDoubleXP", "Bonus_XP_Icon", at: (372, 0), size: 100),
        },
        new Box("containerStats", at: (0, -64))
        {
            StatColumn("pickupHeart", "Health", "Damage\nDefense\nSpeed\nIntelligence\nLuck", x: -330),
            StatColumn("pickupMana", "Mana", "Delay\nRange\nCritical\nDodge\nResistance", x: 330),
            StatValue("labelHP", at: (-50, 138)),
            StatValue("labelMP", at: (610, 138)),
            StatValue("labelStatValues", at: (-50, -32)),
            StatValue("labelStatValuesTwo", at: (610, -32)),
        },
        new("containerShops", at: (0, -345))
        {
            With<Grid>(g =>
            {
                // Cells are a little larger than the buttons of 318 by 176, leaving 14 units
                // between them sideways. Four cells take 4 * 332 = 1328 units, nearly the same as
                // the six smaller cells below with 6 * 222 = 1332.
                g.CellWidth = 332;
                g.CellHeight = 180;
                g.Pivot = Pivot.Center;
            }),
            ShopButton(0, "buttonGear", "GEAR", "icon_storeGear", E.PopupList.GearShop),
            ShopButton(1, "buttonItems", "ITEMS", "icon_storeItems", E.PopupList.Items),
            ShopButton(2, "buttonSpells", "SPELLS", "icon_storeSpells", E.PopupList.Spells),
            new PopupButton("buttonGoldShop", "PREMIUM", "icon_storeGold", E.PopupList.PremiumShop, shopButtonSize, "buttonFancy",
                With<ButtonGoldShop>(b => b.buttonClickIndex = 0))
            {
                new Icon("spriteSale", "Bonus_Gold_Icon", at: (-116, 46), size: 76, depth: PopupButton.IconDepth),
                PopupButton.Notification("spriteNotif", shopButtonSize),
            },
        },
        new("containerMoreButtons", at: (0, -517))
        {
            With<Grid>(g =>
            {
                g.CellWidth = 222;
                g.CellHeight = 150;
                g.Pivot = Pivot.Center;
            }),
            new PopupButton("buttonSkills", "SKILLS", "icon_levelUp", E.PopupList.Skills, smallButtonSize, "buttonMainGame_purple")
            {
                new Image("spritePoints", "buttonRed_round", at: (84, 52), size: (70, 76), depth: PopupButton.IconDepth)
                {
                    // One level above the red badge, which is itself above the button's icon and
                    // caption at depth 1, so that the number isn't covered.
                    new Title("labelPoints", "", at: (0, 4), size: 42, box: (52, 50), depth: PopupButton.IconDepth + 1),
                },
            },
            new PopupButton("buttonRunes", "RUNES", "icon_smallRune", E.PopupList.RuneShop, smallButtonSize, "buttonMainGame_purple")
            {
                PopupButton.Notification("runesNotif", smallButtonSize),
            },
            new PopupButton("buttonAttributes", "TRAITS", "icon_smallArmor", E.PopupList.AllAttributes, smallButtonSize, "button_game_blue"),
            new PopupButton("buttonAchievements", "AWARDS", "quest_reward", E.PopupList.Achievements, smallButtonSize, "button_game_blue"),
            new PopupButton("buttonBeastiary", "FOES", "icon_skull", E.PopupList.Beastiary, smallButtonSize, "button_game_blue"),
            new PopupButton("buttonStats", "RECORDS", "icon_levelFlag", E.PopupList.Stats, smallButtonSize, "button_game_blue"),
        },
        new RoundButton<ButtonShowPopup>("buttonLevelUp", "icon_levelUp", at: (-590, 178), size: 96,
            setUp: b => b.popup = E.PopupList.LevelUp),
        new RoundButton<ButtonShowPopup>("buttonMeanings", "?", at: (590, 178), size: 96, setUp: b => b.popup = E.PopupList.Attributes),
        new PopupButton("buttonOptions", "OPTIONS", "icon_options", E.PopupList.Options, smallButtonSize, "button_game_blue", at: (-555, -714)),
        new PopupButton("buttonQuillop", "GAMES", "QN_Vertical1", default, smallButtonSize, "button_game_blue",
            With<ButtonMainMenuMoreGames>(), at: (555, -714))
        {
            Do(button => button.SetActive(GameDetails.GetZelkBraskApps(fbPage: false) != "")),
        },
        new Button<ButtonCharacterPlay>("buttonPlay", "PLAY", at: (0, -714), size: (680, 186), fontSize: 100)
        {
            new Image("spriteShine", "shine", at: (0, 10), size: (590, 126), alpha: 0.35f)
            {
                With<UIShine>(s =>
                {
                    s.steps = 48;
                    s.stepTime = 0.01f;
                    s.finishDelay = 4;
                    s.shineLeft = false;
                }),
            },
        },
    };

    /// <summary>
    /// Besides the buttons, this sizes the lock that covers them and places the notification.
    /// PopupButton derives the rest from the height: 176 gives a font size of 44 and an icon of 88.
    /// The notification goes to (318 / 2 - 24, 176 / 2 - 24) = (135, 64), near the top right
    /// corner.
    /// </summary>
    static readonly (int Width, int Height) shopButtonSize = (318, 176);
    /// <summary>
    /// The font size is a whole number, so a height of 146 gives 146 / 4 = 36, and the icon is 73.
    /// </summary>
    static readonly (int Width, int Height) smallButtonSize = (210, 146);

    /// <summary>
    /// The index i only names the node, while slot.Slot is the number that the gear components work
    /// with. They differ because slot 1 isn't in the table: the armor is "cmpGear1" but has
    /// gearIndex 2. The faint icon lies behind spriteIcon, which starts without a picture.
    /// </summary>
    static Node GearSlot((int Slot, int ShopTab, string EmptyIcon, int X, int Y) slot, int i) =>
        new Image("cmpGear" + i, "frame_gear", at: (slot.X, slot.Y), size: (gearSize, gearSize))
        {
            With<CmpGearIcon>(g => g.gearIndex = slot.Slot),
            new Icon("spriteBG", slot.EmptyIcon, size: 170, alpha: 0.2f),
            new Icon("spriteIcon", "", size: 216),
            new Image("button", "", size: (gearSize, gearSize))
            {
                With<TouchArea>(),
                With<ButtonGearShop>(b =>
                {
                    // Both accessory slots open tab 2, so the tab can't tell which of them was
                    // tapped. The slot number below does, with 3 or 4.
                    b.index = slot.ShopTab;
                    b.gearClickIndex = slot.Slot;
                }),
            },
        };

    /// <summary>A medal whose color shows the level of the bonus.</summary>
    static Node Medal((int KeyItem, int Tip) bonus, int i) =>
        new Image("spriteBonus" + i, "buttonPlain_round", at: (228, 228 - i * 118), size: (104, 113))
        {
            With<TouchArea>(),
            With<ButtonBonus>(b =>
            {
                // The bonus number is the row's position in bonusRows, while the tip is read from
                // the row. The second row thus has bonusID 1, tip 11 and key item 8, and sits at
                // 228 - 118 = 110. Reordering the table changes which bonus a medal stands for.
                b.bonusID = i;
                b.tipID = bonus.Tip;
            }),
            new Icon("sign", "keyItemIcon_" + bonus.KeyItem, at: (0, 6), size: 74),
        };

    /// <summary>
    /// All stat names are one label with a line for each stat. The values belong to a separate
    /// label at the same height, so both need the same number of lines in the same order. The
    /// column at x = -330 spans -650 to -10, and its values end at -50, 40 units before the edge.
    /// </summary>
    static Node StatColumn(string icon, string name, string statNames, int x) =>
        new Row("row" + name, at: (x, 0), size: (640, 372))
        {
            new Icon("spriteIcon", icon, at: (-258, 138), size: 74),
            new BodyText("labelName", name, at: (-205, 138), size: 54, pivot: Pivot.Left),
            new BodyText("labelNames", statNames, at: (-282, -32), size: statFontSize, pivot: Pivot.Left),
        };

    /// <summary>
    /// Starts empty and is anchored at its right end, so longer numbers grow to the left, toward
    /// the names, and stay aligned at the edge.
    /// </summary>
    static Node StatValue(string name, (float X, float Y) at) =>
        new Title(name, "", at, size: statFontSize, color: UiColors.Gold, pivot: Pivot.Right);

    /// <summary>
    /// The index picks the entry of shopUnlockLevels and is also handed to ButtonShopLocked, so it
    /// has to be valid for that list. The lock is as large as the button and starts inactive. Its
    /// level text is made once, when the button is built. The premium shop isn't built here and so
    /// has no lock.
    /// </summary>
    static Node ShopButton(int index, string name, string caption, string icon, E.PopupList popup) =>
        new PopupButton(name, caption, icon, popup, shopButtonSize, "buttonMainGame_orange")
        {
            new Image("lock", "buttonPlain_off", size: shopButtonSize, depth: PopupButton.IconDepth, active: false)
            {
                // The lock has a touch area of its own, since tapping it should run
                // ButtonShopLocked instead of the popup button below.
                With<TouchArea>(),
                With<ButtonShopLocked>(b =>
                {
                    b.unlockIndex = index;
                    // Turns the caption in capitals into a normal name, such as "GEAR" into "G" +
                    // "ear" = "Gear". The invariant methods give the same result whatever the
                    // device's language. An empty caption would throw at caption[0].
                    b.shopName = char.ToUpperInvariant(caption[0]) + caption[1..].ToLowerInvariant();
                }),
                new Icon("sign", "icon_lock", at: (0, 28), size: 92, depth: PopupButton.IconDepth + 1),
                new Title("label", "Level " + GameDetails.shopUnlockLevels[index], at: (0, -48), size: 42, depth: PopupButton.IconDepth + 1),
            },
        };
}
