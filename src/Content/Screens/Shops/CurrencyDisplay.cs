namespace Tormalyn.Content;

/// <summary>
/// Shows how much of a shop's currency the hero has: a background, and an icon that contains the amount.
/// </summary>
static class CurrencyDisplay
{
    public static Node Create(float x, float y, int width = 340, string icon = "spriteGoldIcon") => Node.Each(
    [
        new Image("spritePurse", "notice", at: (x, y), size: (width, 94)) { ShopLink(E.PopupList.GoldShop, width) },
        new Icon(icon, "icon_coin", at: (x + 12 - width / 2f, y), size: 104)
        {
            new BodyText("labelGold", "", at: (width - 42, 0), size: 50, box: (width - 110, 70), color: UiColors.Gold,
                pivot: Pivot.Right),
        },
    ]);

    /// <summary>Turns a counter into a button that opens the shop for its currency.</summary>
    public static Node ShopLink(E.PopupList shop, int width) =>
        new BuyMoreButton<ButtonShowPopup>("buttonMore", width, setUp: b => b.popup = shop);
}
