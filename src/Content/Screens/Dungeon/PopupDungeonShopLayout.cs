/*
 * Lays out the rest area's shop: the player's two currencies on the top edge, a row of goods with
 * one shared description and buy button, and below them the refill rows. Popup builds the goods
 * and refills by running Item and Refill over a range of indexes, and PriceButton serves both
 * parts. Because labelGold names the coin total as well as the label in each price button, a
 * search by that name has to start from the right parent.
 */
namespace Tormalyn.Content;

/// <summary>The shop in the rest area of the daily dungeon.</summary>
static class PopupDungeonShopLayout
{
    /// <summary>
    /// The counts are tied to fixed positions. Four goods at steps of 320 from -480 end at 480 and
    /// so stay centred; a fourth refill row would reach about -929, past the window's lower edge at
    /// -890.
    /// </summary>
    const int itemCount = 4, refillCount = 3, width = 1420, height = 1780;

    public static Node Popup => new Popup("popupDungeonShop")
    {
        With<PopupDungeonShop>(),
        new Window("container", size: (width, height), at: (0, -60))
        {
            CurrencyAmount("icon_coin", "labelGold", x: -250),
            CurrencyAmount("icon_epicCoin", "labelEpic", x: 170),
            new Box("parentShop", at: (0, 430))
            {
                new Title("labelTitle", "CHOOSE ONE", at: (0, 340), size: 72, color: UiColors.Gold),
                new Box("parentItems", at: (-480, 160)) { Each(Enumerable.Range(0, itemCount).Select(Item)) },
                new Image("plate", "panel_dark", at: (0, -170), size: (1300, 330)),
                new Icon("spriteIcon", "", at: (-510, -170), size: 220),
                new BodyText("labelItemName", "", at: (-370, -75), size: 64, box: (960, 80), color: UiColors.Gold,
                    pivot: Pivot.Left),
                new BodyText("labelItemDesc", "", at: (-370, -205), size: 46, box: (560, 160), color: Color.White,
                    pivot: Pivot.Left, align: Align.Left),
                PriceButton("buttonBuy", "spriteGold", at: (420, -215), size: (400, 150)),
            },
            new Title("labelRefill", "REFILL", at: (0, 5), size: 72, color: UiColors.Gold),
            new Box("parentRefill", at: (0, -160)) { Each(Enumerable.Range(0, refillCount).Select(Refill)) },
            new CloseButton(at: (width / 2 - 20, height / 2 - 20)),
        },
    };

    /// <summary>
    /// The three nodes are returned as a group without a box of their own, so each carries the full
    /// position. At height / 2 + 10 = 900 they straddle the window's top edge at 890.
    /// </summary>
    static Node CurrencyAmount(string icon, string label, int x) => Node.Each(
    [
        new Image("purse" + label, "notice", at: (x, height / 2 + 10), size: (380, 100)),
        new Icon("coin" + label, icon, at: (x - 175, height / 2 + 10), size: 110),
        new BodyText(label, "", at: (x + 160, height / 2 + 10), size: 52, box: (260, 70), color: UiColors.Gold,
            pivot: Pivot.Right),
    ]);

    static Node Item(int index)
    {
        // Used for the border and the touch area alike, so a tap anywhere within the frame counts,
        // not just on the icon of 180.
        const int borderSize = 270;
        // Only the last item, index 3 of 4, gets the epic frame. The flag sets nothing but the
        // frame here, so the price and its coin must agree with it elsewhere.
        bool costsEpicCoins = index == itemCount - 1;
        string border = costsEpicCoins ? "dungeonHub_Frame_Epic" : "dailyLogin_frame_White";
        return new Icon("item" + index, "", at: (index * 320, 0), size: 180, depth: 1)
        {
            With<TouchArea>(t => t.Size = new(borderSize, borderSize)),
            With<ButtonOvi>(b => b.hasOver = false),
            new Image("spriteBorder", border, size: (borderSize, borderSize)),
            new Image("spritePlate", "panel_sunk", size: (226, 226)),
        };
    }

    /// <summary>A row that refills the hero's health, his mana or, in the last row, one of his items.</summary>
    static Node Refill(int row)
    {
        // The game finds the icon in the last row by its name, and shows the item there.
        string iconName = row == refillCount - 1 ? "spriteItem" : "spriteSign";
        string sprite = row == 0 ? "pickupHeart" : "icon_smallSpell";
        // Rows go downwards in steps of 222; at a height of 205 that leaves 17 between them.
        return new Row("refill" + row, at: (0, -row * 222), size: (1300, 205))
        {
            new Icon(iconName, sprite, at: (-545, 0), size: 130),
            new BodyText("labelRefill", "", at: (-450, 0), size: 54, box: (680, 150), pivot: Pivot.Left, align: Align.Left),
            PriceButton("buttonRefill", "spriteCoin", at: (435, 0), size: (380, 140)),
        };
    }

    /// <summary>A button with a price. After the purchase, a lock is shown in place of the price.</summary>
    static Node PriceButton(string name, string coin, (float X, float Y) at, (int Width, int Height) size) =>
        new CostButton<ButtonOvi>(name, "icon_coin", at, size, iconName: coin, label: "labelGold")
        {
            new Icon("spriteLock", "icon_lock", at: (0, 8), size: 86, depth: 2, active: false),
        };
}
