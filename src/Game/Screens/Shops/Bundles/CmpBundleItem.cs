/*
 * Fills one tile with a use item, a piece of gear, a timed buff or an amount of currency. OnCreate
 * blanks the labels and hides the optional children; a caller then picks the method for the
 * content, which shows the children it needs. Each of these methods ends in SetIcon, which gives
 * the button its sprite and the click action that opens PopupBundleInfo.
 */
namespace Tormalyn;

/// <summary>A tile for an item in a bundle. A tap on the tile shows the item's details.</summary>
public sealed class CmpBundleItem : Component
{
    const string buffDescription = "8 Boosts for 24h";

    ButtonOvi button;
    Picture icon, currencyIcon;
    Label amountLabel, descLabel, currencyLabel;

    protected override void OnCreate()
    {
        button = Get<ButtonOvi>()!;
        icon = Get<Picture>()!;
        amountLabel = Get<Label>("Amount");
        descLabel = Get<Label>("BotDesc");
        currencyLabel = Get<Label>("BotAmount");
        currencyIcon = Get<Picture>("BotAmount/botAmountIcon");

        amountLabel.Text = "";
        descLabel.Text = "";
        currencyLabel.Text = "";
        // Hides whole objects, not just their text, so a method that writes to BotDesc or
        // BotAmount has to activate it first.
        foreach (string name in (string[])["TopCost", "BotDesc", "BotAmount"]) GetChild(name).SetActive(false);
    }

    public void SetContent(UseItemDef useItem, int amount)
    {
        // A single item shows no number: 1 gives an empty text, 3 gives "x3". The details popup
        // gets the same text.
        string amountText = amount >= 2 ? "x" + Invariant.Format(amount) : "";
        amountLabel.Text = amountText;
        SetIcon("itemIcon_" + Invariant.Format(useItem.id), () => PopupBundleInfo.Show(useItem, amountText));
    }

    public void SetContent(GearDef gear) =>
        SetIcon("gearIcon_" + Invariant.Format(gear.id), () => PopupBundleInfo.Show(gear));

    public void SetAsTimedBuff()
    {
        descLabel.Object.SetActive(true);
        descLabel.Text = buffDescription;
        SetIcon("icon_shop_boost",
            static () => PopupBundleInfo.Show("Timed Boosts", buffDescription, "", "icon_shop_boost"));
    }

    public void SetCurrency(E.Currency currency, int amount)
    {
        currencyLabel.Object.SetActive(true);
        currencyLabel.Text = "+" + Invariant.Format(amount);
        // Another currency keeps the sprites that the tile already has and gets an empty title.
        // For 500 gold, the details read "500 Gold Coins!".
        var (title, coinIconName, iconName) = currency switch
        {
            E.Currency.Epic => ("Dozu Voded!", "icon_epicCoin", "icon_shop_epic03"),
            E.Currency.Gold => ("Gold Coins!", "icon_coin", "icon_shop_gold04"),
            _ => ("", currencyIcon.SpriteName, icon.SpriteName),
        };
        currencyIcon.SpriteName = coinIconName;
        SetIcon(iconName, () => PopupBundleInfo.Show(title, $"{Invariant.Format(amount)} {title}", "", iconName));
    }

    void SetIcon(string iconName, Action showDetails)
    {
        // Set the sprite through the button. The button would otherwise restore its old sprite after a click.
        button.SetButtonSprite(iconName);
        button.ClickCallback = showDetails;
    }
}
