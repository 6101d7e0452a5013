/*
 * Shows one store offer as a card and starts its purchase when its button is tapped. Init copies
 * the offer and the popup to both the card and its button, then sets the texts, icons and badges.
 * A tap takes the offer through the popup at once, except for permanent upgrades, which first open
 * a description whose callback takes it. Init also runs again on existing cards to refresh them,
 * so it has to set each part for both outcomes, shown and hidden.
 */
namespace Tormalyn;

/// <summary>A card with an offer in the premium shop.</summary>
public sealed class CmpPremiumShopItem : Component
{
    public SceneObject containerSale, containerBestValue, containerMostPopular;
    public Label labelAmount, labelAmountOld, labelSoldOut, labelDesc;
    public Picture spriteCurrencyIcon, spriteIcon, spriteShadow;
    public ButtonPremiumShopItem button;
    public StoreItemDef storeItem;
    public PopupPremiumShop? popup;

    protected override void OnCreate()
    {
        containerSale = GetChild("containerSale");
        containerBestValue = GetChild("containerBestValue");
        containerMostPopular = GetChild("containerMostPopular");

        labelAmount = Get<Label>("labelAmount");
        spriteCurrencyIcon = labelAmount.Get<Picture>("spriteCurrencyIcon");
        labelAmountOld = Get<Label>("labelOld");
        labelSoldOut = Get<Label>("labelSoldOut");
        labelDesc = Get<Label>("labelDesc");

        spriteIcon = Get<Picture>("spriteIcon");
        spriteShadow = Get<Picture>("spriteShadow");
        button = Get<ButtonPremiumShopItem>("buttonSelect");
    }

    public void Init(StoreItemDef storeItem, PopupPremiumShop? popup)
    {
        this.storeItem = storeItem;
        this.popup = popup;
        // The button buys from its own copy, so both fields must change together with those of the
        // card. Otherwise a tap could take a different offer from the one shown.
        button.storeItem = storeItem;
        button.popup = popup;

        int id = storeItem.id;
        bool isOnSale = Game.StoreItemM.GetIsOnSale(id);
        labelAmount.Text = "+" + Invariant.FormatWithCommas((long)Game.StoreItemM.GetSaleAmount(id));
        // An offer with a value of 0 has no amount to show, and its description appears instead.
        labelAmount.Object.SetActive(storeItem.value > 0);
        // The regular amount is shown only during a sale, when labelAmount holds the sale amount.
        labelAmountOld.Text = isOnSale ? $"[s]+{Invariant.FormatWithCommas(storeItem.value)}[/s]" : "";

        labelDesc.Text = storeItem.desc;
        labelDesc.Object.SetActive(storeItem.value == 0);

        spriteIcon.SpriteName = storeItem.iconName;
        spriteShadow.Object.SetActive(storeItem.type != StorePurchaseType.Permanents);
        spriteCurrencyIcon.SpriteName = storeItem.type switch
        {
            StorePurchaseType.Gold => "icon_coin",
            StorePurchaseType.PetOrbs => "icon_petorb",
            StorePurchaseType.Tickets => "icon_challengeTickets",
            StorePurchaseType.EpicCoins => "icon_epicCoin",
            _ => "",
        };

        // Place the icon directly to the left of the number.
        float iconX = -labelAmount.TextSize.X / 2 - spriteCurrencyIcon.Width / 2f - 6;
        // The position is relative to the centre of the label. For a text 100 wide and an icon 40
        // wide, x is -50 - 20 - 6 = -76. The text must be set before this, since its width is
        // measured.
        spriteCurrencyIcon.Transform.LocalPosition = new Vector3(iconX, 0, 0);

        var shop = Game.ServerSettings.Shop;
        // The lists of ids may be null. Comparing with true then gives false, so no badge is
        // shown.
        bool isBestValue = shop.bestValueIds?.Contains(id) == true;
        containerSale.SetActive(isOnSale);
        containerBestValue.SetActive(isBestValue);
        // An id that is in both lists gets only the best value badge.
        containerMostPopular.SetActive(!isBestValue && shop.mostPopularIds?.Contains(id) == true);
        labelSoldOut.Object.SetActive(storeItem.IsMaxed);
    }
}

/// <summary>Buys the offer of its card. For permanent upgrades, shows a description first.</summary>
public sealed class ButtonPremiumShopItem : ButtonOvi
{
    /// <summary>
    /// Both fields are filled by the card's Init, which must run before the first tap.
    /// </summary>
    public StoreItemDef storeItem;
    public PopupPremiumShop? popup;

    protected override void OnCreate()
    {
        base.OnCreate();
        popParentOnClick = true;
    }

    public override void OnClick()
    {
        base.OnClick();
        Analytics.ReportEvent("IAP Clicked - " + storeItem.name, $"IAP {storeItem.name} was clicked", true);
        if (storeItem.type != StorePurchaseType.Permanents)
        {
            TakeOffer();
            return;
        }

        // The callback runs while the description is still closing, so wait for the next frame before taking the offer.
        var infoPopup = Game.PopupM.Open<PopupInfo>(E.PopupList.Info);
        // If the description can't be opened, its callback never runs and the offer is not taken.
        infoPopup?.SetValues(storeItem.name, storeItem.purchasedDesc, storeItem.iconName,
            () => Game.DelayedFunction(0, TakeOffer));
    }

    void TakeOffer()
    {
        // This is checked here and not at the tap, because the shop may have closed while the
        // description was open.
        if (popup.Exists()) popup.TakeOffer(storeItem);
    }
}
