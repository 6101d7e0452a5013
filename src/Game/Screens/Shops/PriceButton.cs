namespace Tormalyn;

/// <summary>
/// A button that says what something costs, in red when the hero can't pay it, or has a word where nothing is to be
/// paid.
/// </summary>
public abstract class PriceButton : ButtonOvi
{
    public Label labelCost, labelEquip;
    public Picture spriteGoldIcon, spriteFlasher;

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
        Show(isPrice: true, color);
        labelCost.Text = Invariant.FormatWithCommas(price);
        labelCost.Color = Game.PlayerM.GetHasEnoughCurrency(price, costType) ? Color.White : GameDetails.GetColor(E.Colors.DamageRed);
        spriteGoldIcon.SpriteName = ShopStyle.GetCurrencyIcon(costType);
    }

    protected void ShowText(string text, E.UIColors color = E.UIColors.Teal)
    {
        Show(isPrice: false, color);
        labelEquip.Text = text;
    }

    /// <summary>What is not paid with money has a word for it.</summary>
    protected void ShowPriceOrText(BaseItemDef item, int price)
    {
        switch (item.costType)
        {
            case CostType.LikeUs or CostType.Follow when PageOf(item.costType) == "": ShowText("Free"); break;
            case CostType.Follow: ShowText("Follow"); break;
            case CostType.LikeUs: ShowText("Like Us"); break;
            case CostType.NotForSale: ShowText("Special"); break;
            default: ShowPrice(price, item.costType); break;
        }
    }

    void Show(bool isPrice, E.UIColors color)
    {
        labelCost.Object.SetActive(isPrice);
        spriteGoldIcon.Object.SetActive(isPrice);
        labelEquip.Object.SetActive(!isPrice);
        SetButtonColor(GameDetails.UIColors[(int)color]);
        spriteFlasher.Color = sprite!.Color with { A = spriteFlasher.Alpha };
    }

    /// <summary>The makers' page that a good asks to be looked at for. Before they have one, it is a gift.</summary>
    protected static void OpenDeveloperPage(int costType)
    {
        if (PageOf(costType) is not "" and var page) WebPage.Open(page);
    }

    static string PageOf(int costType) =>
        costType switch
        {
            CostType.LikeUs => GameDetails.GetZelkBraskApps(fbPage: true),
            CostType.Follow => GameDetails.GetZelkBraskTwitter(),
            _ => "",
        };

    /// <summary>Leads to where more of that money is.</summary>
    protected static void ShowNotEnoughCurrency(int costType) => Game.UI.ShowNotEnoughCurrencyPopup(gold: costType != CostType.Epic);
}
