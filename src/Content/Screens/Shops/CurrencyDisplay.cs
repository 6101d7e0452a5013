namespace Tormalyn.Content;

/// <summary>
/// What the hero has of the money that counts here. Its icon is "spriteGoldIcon", with the amount below it.
/// </summary>
static class CurrencyDisplay
{
    public static Node Create(float x, float y, int width = 340, string icon = "spriteGoldIcon") => Node.Each(
    [
        new Image("spritePurse", "notice", at: (x, y), size: (width, 94)) { ShopLink(E.PopupList.GoldShop, width) },
        new Icon(icon, "icon_coin", at: (x + 12 - width / 2f, y), size: 104)
        {
            new BodyText("labelGold", "", at: (width - 42, 0), size: 50, box: (width - 110, 70), color: UiColors.Gold, pivot: Pivot.Right),
        },
    ]);

    /// <summary>Makes a counter of money a way to more of it.</summary>
    public static Node ShopLink(E.PopupList shop, int width) => new BuyMoreButton<ButtonShowPopup>("buttonMore", width, set: b => b.popup = shop);
}
