/*
 * Builds the node trees for the premium shop popup and for one offer card, and attaches the
 * components that bring them to life. The popup stacks several alternative contents in the same
 * window: the scrolling card grid, the box for ads, the VIP offer and the thanks to a VIP. The
 * last three start inactive, as do the sale line and the click shield, and nothing here switches
 * them on, so that is up to code at run time. The same goes for labels with empty text. Tabs,
 * chests and badges come from small helper methods that derive names, positions or sizes from
 * their arguments.
 */
namespace Tormalyn.Content;

/// <summary>
/// The premium shop: cards with offers, the VIP membership, and two chests that can be opened again after some time.
/// </summary>
static class PopupPremiumShopLayout
{
    const int width = 1440;
    const int height = 1820;
    /// <summary>
    /// With a height of 1820, the window reaches from 820 down to -1000. The tabs at 870 therefore
    /// stick out at its top, and the chests at -762 lie inside its lower end.
    /// </summary>
    const int centerY = -90;
    /// <summary>
    /// The card size also sets the grid cells and the touch area of the card, so all three change
    /// together.
    /// </summary>
    const int cardWidth = 415;
    const int cardHeight = 510;

    /// <summary>
    /// The order matters: the index of an icon becomes the number in the name of its tab and sets
    /// its position.
    /// </summary>
    static readonly string[] tabIcons = ["icon_legend", "icon_shop_gold02", "lootChest_0_Icon", "icon_shop_orb02"];

    /// <summary>
    /// Each access builds a new tree. "labelDesc" and "containerSale" share the position (0, 575),
    /// so only one of them should be visible at a time.
    /// </summary>
    public static Node Popup => new Popup("popupPremiumShop", backdrop: UiColors.DenseBackdrop)
    {
        With<PopupPremiumShop>(),
        new Box("containerTabs", at: (-520, 870)) { Each(tabIcons.Select(TabButton)) },
        new Window("containerBG", size: (width, height), at: (0, centerY), frame: "popUp_frame_epic"),
        new Image("spriteRibbon", "ribbon_purple", at: (0, 690), size: (1000, 136)),
        new Title("labelSubtitle", "", at: (0, 697), size: 72, box: (680, 96), color: UiColors.Gold),
        new BodyText("labelDesc", "All of this is yours for the asking", at: (0, 575), size: 50, box: (1200, 70)),
        new Box("containerSale", at: (0, 575), active: false)
        {
            new Image("spriteBanner", "notice", size: (1200, 104)),
            new BodyText("labelTitle", "", at: (-555, 0), size: 54, box: (760, 80), color: Color.White, pivot: Pivot.Left),
            new BodyText("labelTimeLeft", "", at: (555, 0), size: 54, box: (320, 80), color: UiColors.Gold, pivot: Pivot.Right),
        },
        new Scroll("containerItems", at: (0, -25), size: (1330, 1066))
        {
            new("panelGrid")
            {
                With<Grid>(g =>
                {
                    // Three cells of 435 take 1305, which just fits into the scroll width of 1330.
                    // Wider cards or gaps need a wider scroll area or fewer columns.
                    g.CellWidth = cardWidth + 20;
                    // Two rows of 530 take 1060, so the scroll height of 1066 shows two full rows.
                    g.CellHeight = cardHeight + 20;
                    g.Columns = 3;
                    g.Pivot = Pivot.Top;
                }),
            },
        },
        new Box("containerWatchAd", active: false),
        new Box("containerVIP", active: false)
        {
            Privileges.Rows(firstRowY: 440),
            Privileges.Terms(y: -330),
            new Button<ButtonOvi>("buttonTry", "BECOME A VIP", at: (0, -470), size: (760, 180), sprite: "buttonFancy", fontSize: 84),
        },
        new Box("containerVIPPurchased", active: false)
        {
            new Image("spriteRays", "fxRays", at: (0, 190), size: (820, 820), color: UiColors.Gold, alpha: 0.8f)
            {
                Showcase.ContinuousRotation(),
            },
            new Icon("spriteIcon", "icon_legend", at: (0, 190), size: 460),
            new Title("labelThanks", "YOU ARE A VIP!", at: (0, -170), size: 120, color: UiColors.Gold),
            new BodyText("labelText",
                "You earn twice the Dozu Voded in Hero Mode.\nMore gold, more experience, and faster chests.\n"
                + "Your VIP chest refills every day.",
                at: (0, -350), size: 48, box: (1180, 200), align: Align.Center),
        },
        Chest("FreeChest", "FREE CHEST", "lootChest_0_Icon", -330),
        Chest("VIPChest", "VIP CHEST", "lootChest_vip_Icon", 330),
        new CloseButton(at: (690, 890)),
        new Box("containerClickShield", active: false)
        {
            new Image("spriteShield", "white", size: (1600, 2100), color: UiColors.Backdrop, depth: 5)
            {
                // The shield is larger than the window, so its touch area also covers the tabs and
                // the close button, which stick out of the window.
                With<TouchArea>(),
            },
            new Title("labelWait", "One moment...", size: 80, depth: 6),
        },
    };

    /// <summary>
    /// Positions are relative to "containerTabs" at x = -520, so tabs 0 to 3 are centered at -520,
    /// -300, -80 and 140. The highlight "spriteOn" starts inactive on every tab, so none is marked
    /// as selected at first.
    /// </summary>
    static Node TabButton(string icon, int index) =>
        new Image("buttonTab" + index, "frame_tab", at: (index * 220, 0), size: (210, 130))
        {
            With<TouchArea>(),
            With<ButtonOvi>(b => b.hasOver = false),
            new Image("spriteOn", "frame_tab_active", size: (210, 130), depth: 1, active: false),
            new Icon("spriteIcon", icon, at: (0, 4), size: 104, depth: 1),
        };

    /// <summary>
    /// The name is also the prefix of the icon, banner, fill and time label, for example
    /// "FreeChest_TimeFill", so renaming a chest renames these children too. "spriteNotif" with
    /// "OPEN!" lies over the time bar and starts inactive. With a width of 640, chests at -330 and
    /// 330 leave a gap of 20 between them.
    /// </summary>
    static Node Chest(string name, string title, string icon, int x) =>
        new Image(name, "popUp_paper_Fancy_purple", at: (x, -762), size: (640, 340))
        {
            With<TouchArea>(),
            With<ScaleTween>(t =>
            {
                t.To = new(1.04f);
                t.Duration = 0.5f;
                // PingPong lets the chest shrink back the way it grew, instead of jumping to its
                // starting size.
                t.RepeatMode = RepeatMode.PingPong;
            }),
            new Icon(name + "_Icon", icon, at: (-180, 0), size: 260),
            new Title("labelTitle", title, at: (130, 95), size: 56, box: (340, 70), color: UiColors.Gold),
            new Image(name + "_Banner", "bar_frame", at: (130, -30), size: (330, 90)),
            new Image(name + "_TimeFill", "bar_fill_gold", at: (130, -30), size: (302, 62), depth: 1),
            new Title(name + "_TimeAmount", "", at: (130, -28), size: 50, box: (290, 60), depth: 2),
            new Image("spriteNotif", "buttonMainGame", at: (130, -45), size: (300, 130), active: false)
            {
                new Title("label", "OPEN!", at: (0, 8), size: 60, depth: 1),
            },
            With<ButtonOvi>(b => b.hasOver = false),
            With<CmpTimedChest>(),
        };

    /// <summary>
    /// The touch area belongs to "buttonSelect", which spans the whole card, so a tap anywhere on
    /// the card counts and "spriteButton" is only a picture. Some children are alternatives in the
    /// same place: "labelAmount" and "labelDesc" at height -94, and the best value and popular
    /// badges at (0, 215).
    /// </summary>
    public static Node Card => new Image("cmpPremiumShopItem", "popUp_paper_Fancy", size: (cardWidth, cardHeight))
    {
        new Image("spriteShadow", "fxRays", at: (0, 90), size: (360, 300), color: UiColors.Gold, alpha: 0.7f),
        new Icon("spriteIcon", "", at: (0, 92), size: 250),
        new BodyText("labelOld", "", at: (0, -46), size: 40, box: (360, 50), color: UiColors.Red),
        new Title("labelAmount", "", at: (30, -94), size: 52, box: (286, 60), color: UiColors.Gold)
        {
            new Icon("spriteCurrencyIcon", "", size: 58),
        },
        new BodyText("labelDesc", "", at: (0, -94), size: 48, box: (360, 64)),
        new Image("spriteButton", "buttonMainGame", at: (0, -186), size: (300, 104))
        {
            new Title("label", "GET IT", at: (0, 6), size: 48),
        },
        new Title("labelSoldOut", "TAKEN", at: (0, 60), size: 90, color: UiColors.Green, depth: 2),
        Badge("containerSale", "SALE", UiColors.Gold, at: (-115, 140)),
        Badge("containerBestValue", "BEST VALUE", UiColors.Green, at: (0, 215)),
        Badge("containerMostPopular", "POPULAR", UiColors.Blue, at: (0, 215)),
        new Image("buttonSelect", "", size: (cardWidth, cardHeight))
        {
            With<TouchArea>(),
            With<ButtonPremiumShopItem>(),
        },
        With<CmpPremiumShopItem>(),
    };

    /// <summary>
    /// The width grows with the text: "SALE" gives 4 * 26 + 80 = 184, and "BEST VALUE" gives 340.
    /// Texts of up to 12 characters (392) stay narrower than the card with its 415.
    /// </summary>
    static Node Badge(string name, string text, Color color, (float, float) at) => new Box(name, at: at, active: false)
    {
        new Image("sprite", "notice", size: (text.Length * 26 + 80, 70), depth: 1),
        new BodyText("label", text, size: 34, color: color, depth: 2),
    };
}
