namespace Tormalyn;

/// <summary>
/// A button that shows a price, in red if the hero can't afford it, or a text if there is nothing to pay.
/// </summary>
public abstract class PriceButton : ButtonOvi
{
    public Label labelCost, labelEquip;
    public Picture spriteGoldIcon;

    /// <summary>Pulses on top of the button while the hero can afford the price.</summary>
    public Picture spriteFlasher;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelCost = Get<Label>("labelCost");
        labelEquip = Get<Label>("labelEquip");
        spriteGoldIcon = Get<Picture>("spriteGoldIcon");
        spriteFlasher = Get<Picture>("spriteFlash");
    }

    protected void ShowPrice(int price, int costType, E.UIColors color = E.UIColors.Teal)
    {
        SetLook(showsPrice: true, color);
        labelCost.Text = Invariant.FormatWithCommas(price);
        bool canAfford = Game.PlayerM.GetHasEnoughCurrency(price, costType);
        labelCost.Color = canAfford ? Color.White : GameDetails.GetColor(E.Colors.DamageRed);
        spriteGoldIcon.SpriteName = ShopStyle.GetCurrencyIcon(costType);
    }

    protected void ShowText(string text, E.UIColors color = E.UIColors.Teal)
    {
        SetLook(showsPrice: false, color);
        labelEquip.Text = text;
    }

    /// <summary>Shows the price of the item, or a text if the item isn't paid for with money.</summary>
    protected void ShowPriceOrText(BaseItemDef item, int price)
    {
        switch (item.costType)
        {
            case CostType.LikeUs or CostType.Follow when GetDeveloperPage(item.costType) == "":
                ShowText("Free");
                break;
            case CostType.Follow:
                ShowText("Follow");
                break;
            case CostType.LikeUs:
                ShowText("Like Us");
                break;
            case CostType.NotForSale:
                ShowText("Special");
                break;
            default:
                ShowPrice(price, item.costType);
                break;
        }
    }

    /// <summary>Sets the color of the button, and shows either the price or the text.</summary>
    void SetLook(bool showsPrice, E.UIColors color)
    {
        labelCost.Object.SetActive(showsPrice);
        spriteGoldIcon.Object.SetActive(showsPrice);
        labelEquip.Object.SetActive(!showsPrice);
        SetButtonColor(GameDetails.UIColors[(int)color]);
        spriteFlasher.Color = sprite!.Color with { A = spriteFlasher.Alpha };
    }

    /// <summary>
    /// Opens the web page of the developers that the player has to visit to get the item. Without such a page, the item
    /// is free.
    /// </summary>
    protected static void OpenDeveloperPageIfRequired(int costType)
    {
        string page = GetDeveloperPage(costType);
        if (page != "") WebPage.Open(page);
    }

    static string GetDeveloperPage(int costType) =>
        costType switch
        {
            CostType.LikeUs => GameDetails.GetZelkBraskApps(fbPage: true),
            CostType.Follow => GameDetails.GetZelkBraskTwitter(),
            _ => "",
        };

    /// <summary>Tells the player that the hero can't afford the item, and offers to buy more of the currency.</summary>
    protected static void ShowNotEnoughCurrency(int costType) =>
        Game.UI.ShowNotEnoughCurrencyPopup(gold: costType != CostType.Epic);
}
