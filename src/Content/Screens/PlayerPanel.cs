/*
 * Builds the panel of the hero: a header with currencies, five tab pages with their keys, and a
 * column of offers at the side. The table of tabs drives both the pages in containerActive and the
 * keys in containerTabs, so a page and its key belong together by their position in it. Much
 * starts inactive here, such as the keys, the locked cover, the offers and the marks, and stays
 * unseen until other code switches it on.
 */
namespace Tormalyn.Content;

/// The hero between two runs: what he owns above, then the tabs with all that is his, and ways to offers at the side.
/// Keys to tabs and offers stay hidden as long as nothing lies behind them.
static class PlayerPanel
{
    const int left = 0, middle = -75, width = 1440, height = 1830;

    /// <summary>
    /// The position in this table is the number of the tab, which names its key, places it and sets
    /// its tabIndex. Tab also chooses the marks by number, 3 for cmpPrestige and 4 for cmpRelics,
    /// so a new order here needs a change there.
    /// </summary>
    static readonly (string Part, string Icon, string Title)[] tabs =
    [
        ("cmpPlayer", "tabiconHero", "VELL"),
        ("cmpInventory", "tabiconKey", "KEY ITEMS"),
        ("cmpPets", "tabiconPet", "PETS"),
        ("cmpPrestige", "tabiconLegend", "LEGEND"),
        ("cmpRelics", "tabiconItem", "CONSUMABLES"),
    ];

    public static Node Panel => new Sheet("panelPlayer")
    {
        With<PanelPlayer>(),
        new Image("spriteBG", "white", size: (1600, 2100), color: Shades.Night) { With<TouchArea>() },
        Header,
        new Box("containerMain")
        {
            new Box("containerActive", at: (left, middle))
            {
                // CharacterTab builds the first page, so the windows below start from index 1 of
                // the table.
                CharacterTab.Tab(width, height),
                Each(tabs[1..].Select(tab => new Window(tab.Part, (width, height), tab.Title) { With<CmpActiveTab>() })),
            },
            // Above the tabs' own content, whenever that is made.
            new Box("containerTabs")
            {
                With<Layer>(l => l.Depth = Depths.Panel + 1),
                Each(tabs.Select((tab, i) => Tab(i, tab.Icon))),
                new Image("containerLocked", "popUp_frame", at: (left, middle), size: (width, height), active: false)
                {
                    With<TouchArea>(),
                    new Icon("spriteIcon", "", at: (0, 160), size: 360),
                    new Line("labelDesc", "", at: (0, -160), size: 60, box: (1000, 300)),
                },
                Side,
            },
        },
    };

    static Node Header => new Box("cmpHeader", at: (0, 930))
    {
        With<CmpHeader>(),
        new RoundButton<ButtonBack>("buttonBack", "<", at: (-680, 0), size: 120, set: b => b.panel = UIManager.Panels.MainMenu),
        new Counter("containerGold", "icon_coin", "labelGold", at: (-360, 0), width: 360),
        new Counter("containerEpicCoins", "icon_epicCoin", "labelAmount", at: (60, 0), width: 320),
        new Box("containerQuest", at: (660, 0))
        {
            new Icon("spriteQuest", "quest_Icon", size: 130) { With<TouchArea>(), With<ButtonCharQuest>(), Mark("spriteNotif") },
        },
    };

    /// <summary>
    /// The keys stand 290 apart: numbers 0 to 4 land at x = -580, -290, 0, 290 and 580. The offset
    /// of 580 centres just five keys, so it has to change with the length of the table.
    /// </summary>
    static Node Tab(int number, string icon) => new Image("buttonTab" + number, "frame_tab", at: (number * 290 - 580, -930), size: (250, 170), active: false)
    {
        With<TouchArea>(),
        With<ButtonPlayerTab>(b => b.tabIndex = number),
        new Image("spriteHighlight", ""),
        new Icon("spriteIcon", icon, size: 96),
        new Icon("spriteLock", "icon_lock", size: 80, active: false),
        Each(number switch { 3 => [Mark("spritePoints")], 4 => [Mark("notifItems")], _ => [] }),
    };

    /// <summary>
    /// The offers are active themselves but hidden by their inactive parent. The key for the party
    /// quest is written out because Offer can give neither a mark nor an inactive start.
    /// </summary>
    static Node Side => new("sideButtonGrid", at: (654, 700), active: false)
    {
        With<Grid>(g => (g.CellWidth, g.CellHeight, g.Columns, g.Pivot) = (160, 180, 1, Pivot.Top)),
        Offer<ButtonHUDPromo>("buttonPromo", "icon_shop_boost"),
        Offer<ButtonOvi>("buttonBundle", "starterBundleIcon"),
        new Icon("buttonPartyQuest", "icon_quests", size: 150, active: false) { With<TouchArea>(), With<ButtonOvi>(), Mark("Notif") },
        Offer<ButtonOvi>("buttonVIP", "icon_legend"),
        Offer<ButtonOvi>("buttonHolidayShop", "icon_GiftPiece_0"),
    };

    static Node Offer<T>(string name, string icon) where T : ButtonOvi, new() => new Icon(name, icon, size: 150) { With<TouchArea>(), With<T>() };

    /// <summary>
    /// The name is a parameter because the owners call their marks differently, for example
    /// spriteNotif, notifItems or Notif.
    /// </summary>
    static Node Mark(string name) => new Icon(name, "notifybig", at: (50, 50), size: 70, active: false);
}
