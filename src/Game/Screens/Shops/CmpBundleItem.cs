/*
 * Turns an item, a piece of gear, a buff or a currency into a sprite name and a short text, which
 * Show writes to the tile.
 */
namespace Tormalyn;

/// A tile for one thing that is in a pack.
public sealed class CmpBundleItem : Component
{
    Picture? icon;
    Label? amount;

    protected override void OnCreate() => (icon, amount) = (Get<Picture>(), Find("Amount")?.Get<Label>());

    /// <summary>
    /// An amount of 3 reads "x3", while 1 or less leaves the label empty.
    /// </summary>
    public void SetContent(UseItemDef useItem, int amount) => Show($"itemIcon_{useItem.id}", amount > 1 ? $"x{amount}" : "");
    public void SetContent(GearDef gear) => Show($"gearIcon_{gear.id}", "");
    public void SetAsTimedBuff() => Show("icon_shop_boost", "");
    public void SetCurrency(E.Currency currency, int amount) => Show(currency == E.Currency.Epic ? "icon_shop_epic03" : "icon_shop_gold04", $"+{amount}");

    void Show(string picture, string text)
    {
        if (icon is not null) icon.SpriteName = picture;
        if (amount is not null) amount.Text = text;
    }
}
