namespace Tormalyn;

/// <summary>A tile for an item in a bundle. A tap on the tile shows the item's details.</summary>
public sealed class CmpBundleItem : Component
{
    const string boosts = "8 Boosts for 24h";

    ButtonOvi button;
    Picture icon, botAmountIcon;
    Label amount, botDesc, botAmount;

    protected override void OnCreate()
    {
        button = Get<ButtonOvi>()!;
        icon = Get<Picture>()!;
        amount = Get<Label>("Amount");
        botDesc = Get<Label>("BotDesc");
        botAmount = Get<Label>("BotAmount");
        botAmountIcon = Get<Picture>("BotAmount/botAmountIcon");
        amount.Text = botDesc.Text = botAmount.Text = "";
        foreach (string caption in (string[])["TopCost", "BotDesc", "BotAmount"]) GetChild(caption).SetActive(false);
    }

    public void SetContent(UseItemDef useItem, int amount)
    {
        string text = this.amount.Text = amount >= 2 ? "x" + Invariant.Format(amount) : "";
        Show("itemIcon_" + Invariant.Format(useItem.id), () => PopupBundleInfo.Show(useItem, text));
    }

    public void SetContent(GearDef gear) => Show("gearIcon_" + Invariant.Format(gear.id), () => PopupBundleInfo.Show(gear));

    public void SetAsTimedBuff()
    {
        botDesc.Object.SetActive(true);
        botDesc.Text = boosts;
        Show("icon_shop_boost", static () => PopupBundleInfo.Show("Timed Boosts", boosts, "", "icon_shop_boost"));
    }

    public void SetCurrency(E.Currency currency, int amount)
    {
        botAmount.Object.SetActive(true);
        botAmount.Text = "+" + Invariant.Format(amount);
        var (title, coin, picture) = currency switch
        {
            E.Currency.Epic => ("Dozu Voded!", "icon_epicCoin", "icon_shop_epic03"),
            E.Currency.Gold => ("Gold Coins!", "icon_coin", "icon_shop_gold04"),
            _ => ("", botAmountIcon.SpriteName, icon.SpriteName),
        };
        botAmountIcon.SpriteName = coin;
        Show(picture, () => PopupBundleInfo.Show(title, $"{Invariant.Format(amount)} {title}", "", picture));
    }

    void Show(string picture, Action tell)
    {
        // Set the sprite through the button. The button would otherwise restore its old sprite after a click.
        button.SetButtonSprite(picture);
        button.ClickCallback = tell;
    }
}
