/*
 * Assembles the hero screen from a background, a header, five tabs that lie on top of each other,
 * the buttons to switch between them, and a cover for locked tabs. The tabs array drives the
 * buttons, and its order matches that of the tab layouts, so a change to one needs the same change
 * to the other. The tab layouts in turn read InnerWidth and ListDepth from here. Layer depths keep
 * the lists above the tab backgrounds and the lock cover above both.
 */
namespace Tormalyn.Content;

/// <summary>The hero screen: currencies and offers at the top, then the tabs.</summary>
static class PanelPlayerLayout
{
    /// <summary>Width of the tabs.</summary>
    public const int Width = 1440;

    /// <summary>Height of the tabs.</summary>
    public const int Height = 1744;

    /// <summary>Width of the space inside a tab's frame.</summary>
    public const int InnerWidth = 1320;

    /// <summary>
    /// Shared by the tabs and the lock cover so that they coincide. With a height of 1744 both run
    /// from 742 down to -1002.
    /// </summary>
    const int centerY = -130;

    /// <summary>Size of the offer buttons, small enough for five of them next to the currencies.</summary>
    const int offerButtonSize = 102;

    /// <summary>
    /// Depth of scrollable lists. They are drawn above the tab's background, and below the hero and the lock.
    /// </summary>
    public const int ListDepth = LayerDepths.Panel + 1;

    /// <summary>
    /// Must stay above ListDepth, or the scrolling lists would show through the cover.
    /// </summary>
    const int lockDepth = LayerDepths.Panel + 4;

    /// <summary>
    /// The icon of each tab, the key item that it requires or -1, and the name of the feature that this key item
    /// unlocks.
    /// </summary>
    static readonly (string Icon, int KeyItem, string Feature)[] tabs =
        [("tabiconHero", -1, ""), ("tabiconKey", -1, ""), ("tabiconPet", 1, "pets"),
            ("tabiconLegend", 19, "legend levels"), ("tabiconItem", -1, "")];

    /// <summary>
    /// Builds the whole screen, with all five tabs, on each read. The background has a touch area,
    /// so touches that miss the controls land on it.
    /// </summary>
    public static Node Panel => new FullScreenPanel("panelPlayer")
    {
        With<PanelPlayer>(),
        new Image("spriteBG", "white", size: (1600, 2100), color: UiColors.DarkPurple) { With<TouchArea>() },
        Header,
        new Box("containerMain")
        {
            new Box("containerActive", at: (0, centerY))
            {
                // Same order as the tabs array: hero, key items, pets, legend, items. All five get
                // the same size and place, so only one should be active at a time.
                CmpCharacterLayout.Tab(Width, Height),
                CmpInventoryLayout.Tab(Width, Height),
                CmpPetsLayout.Tab(Width, Height),
                CmpPrestigeLayout.Tab(Width, Height),
                CmpRelicsLayout.Tab(Width, Height),
            },
            new Box("containerTabs")
            {
                With<Layer>(l => l.Depth = ListDepth),
                Each(tabs.Select(TabButton)),
                SideButtons,
                Locked,
            },
        },
    };

    /// <summary>
    /// Holds only the left part and the right end of the top row. The offers between them belong to
    /// SideButtons, which uses the same HeaderY to line up.
    /// </summary>
    static Node Header => new Box("cmpHeader", at: (0, BackButton.HeaderY))
    {
        With<CmpHeader>(),
        new BackButton(UIManager.Panels.MainMenu),
        new Counter("containerGold", "icon_coin", "labelGold", at: (-396, 0), width: 330)
        {
            CurrencyDisplay.ShopLink(E.PopupList.GoldShop, 330),
        },
        new Counter("containerEpicCoins", "icon_epicCoin", "labelAmount", at: (-50, 0), width: 270),
        new Box("containerQuest", at: (690, 0))
        {
            new Icon("spriteQuest", "quest_Icon", size: 124)
            {
                With<TouchArea>(),
                With<ButtonCharQuest>(),
                NotificationIcon("spriteNotif"),
            },
        },
    };

    /// <summary>
    /// Select passes the entry and its index. Buttons are 262 wide and 274 apart, and subtracting
    /// 548 centres the five: index 0 is at -548, 2 at 0 and 4 at 548. Only indexes 3 and 4 get a
    /// notification icon, so moving a tab in the array means changing the switch as well.
    /// </summary>
    static Node TabButton((string Icon, int KeyItem, string Feature) tab, int index) =>
        new Image("buttonTab" + index, "frame_tab", at: (index * 274 - 548, 798), size: (262, 140))
        {
            With<TouchArea>(),
            With<ButtonPlayerTab>(b =>
            {
                b.tabIndex = index;
                // The value -1 means that the tab needs no key item; the legend tab, for example,
                // gets 19.
                b.requireKeyItem = tab.KeyItem;
                b.desc = tab.Feature;
            }),
            new Image("spriteHighlight", ""),
            new Icon("spriteIcon", tab.Icon, size: 96),
            new Icon("spriteLock", "icon_lock", size: 80, active: false),
            Each(index switch
            {
                3 => [NotificationIcon("spritePoints")],
                4 => [NotificationIcon("notifItems")],
                _ => [],
            }),
        };

    /// <summary>
    /// The grid is anchored at its right end, x = 624. Five cells of 102 + 4 = 106 take 530 and
    /// reach left to 94, just clear of the epic coins, which end at -50 + 135 = 85. A sixth visible
    /// button would run into them.
    /// </summary>
    static Node SideButtons => new("sideButtonGrid", at: (624, BackButton.HeaderY))
    {
        With<Grid>(g =>
        {
            g.CellWidth = offerButtonSize + 4;
            g.CellHeight = offerButtonSize;
            g.Pivot = Pivot.Right;
        }),
        OfferButton<ButtonHUDPromo>("buttonPromo", "icon_shop_boost"),
        new Box("buttonBundle", size: (offerButtonSize, offerButtonSize))
        {
            new Icon("spriteIcon", "starterBundleIcon", size: offerButtonSize),
            With<TouchArea>(),
            With<ButtonBundleOffer>(),
            With<GridButtonHider>(),
        },
        new Box("buttonPartyQuest", size: (offerButtonSize, offerButtonSize), active: false)
        {
            new Icon("spriteIcon", "icon_quests", size: offerButtonSize),
            With<TouchArea>(),
            With<ButtonOvi>(),
            With<GridButtonHider>(),
            NotificationIcon("Notif"),
        },
        OfferButton<ButtonOvi>("buttonVIP", "lootChest_vip_Icon"),
        OfferButton<ButtonOvi>("buttonHolidayShop", "icon_GiftPiece_0"),
    };

    /// <summary>
    /// One node serves as picture and touch target. The constraint lets the caller choose which
    /// ButtonOvi type reacts.
    /// </summary>
    static Node OfferButton<T>(string name, string icon) where T : ButtonOvi, new() =>
        new Icon(name, icon, size: offerButtonSize) { With<TouchArea>(), With<T>() };

    /// <summary>
    /// Starts inactive and, once shown, covers exactly the area of a tab. It sits inside
    /// containerTabs but has its own layer, which lifts it over the lists. The tab buttons reach
    /// down only to 728, 14 below its top edge, so they remain free for switching away. The big
    /// icon starts empty and is tinted dark, which turns any sprite into a silhouette.
    /// </summary>
    static Node Locked =>
        new Image("containerLocked", "popUp_frame", at: (0, centerY), size: (Width, Height), active: false)
        {
            With<Layer>(l => l.Depth = lockDepth),
            With<TouchArea>(),
            new Image("spriteHole", "panel_sunk", at: (0, 170), size: (620, 620)),
            new Icon("spriteIcon", "", at: (0, 170), size: 440, color: UiColors.DarkPurple),
            new Icon("spriteLock", "icon_lock", at: (210, -40), size: 190),
            new Image("spriteDescBG", "panel_dark", at: (0, -310), size: (1180, 250)),
            new BodyText("labelDesc", "", at: (0, -310), size: 60, box: (1080, 190), color: UiColors.Cream, align: Align.Center),
        };

    /// <summary>
    /// Starts inactive, so something has to switch it on. The offset is fixed whatever the parent's
    /// size: on a tab button 140 high it reaches 44 + 35 = 79, so it sticks out 9 above the edge.
    /// </summary>
    static Node NotificationIcon(string name) =>
        new Icon(name, "notifybig", at: (48, 44), size: 70, depth: 7, active: false);
}
