namespace Tormalyn;

/// <summary>The base class of the small shops that sell a single currency.</summary>
public abstract class CurrencyShop(int offerCount, bool hasAds) : OviPopup
{
    public Transform containerItems, containerWatchAd;

    /// <summary>Blocks taps while an offer is being bought.</summary>
    public Transform clickShieldActive;

    public readonly CmpStoreItem[] cmpStoreItems = new CmpStoreItem[offerCount];

    protected override void OnCreate()
    {
        base.OnCreate();
        containerItems = GetChild("containerPopup/containerItems").Transform;
        containerWatchAd = containerItems.GetChild("containerWatchAd").Transform;
        clickShieldActive = GetChild("ClickShieldActive").Transform;
        for (int i = 0; i < offerCount; i++) cmpStoreItems[i] = containerItems.Get<CmpStoreItem>("containerItem" + i);
    }

    protected override void OnStart()
    {
        base.OnStart();
        ToggleClickShield(false);

        // Only show the row for ads if an ad is available.
        containerWatchAd.Object.SetActive(hasAds && ZelkADS.IsRewardedAdReady());
        RefreshItems();
    }

    public void RefreshItems()
    {
        foreach (var item in cmpStoreItems) item.Init(this);
    }

    public void ToggleClickShield(bool turnOn) => clickShieldActive.Object.SetActive(turnOn);
}

/// <summary>A row for one offer of a <see cref="CurrencyShop"/>.</summary>
public sealed class CmpStoreItem : Component
{
    /// <summary>The offer's index in the table of store items.</summary>
    public int iapIndex;

    public Label labelDesc;
    public ButtonBuyGold buyButton;
    public StoreItemDef storeItemDef;

    protected override void OnCreate()
    {
        labelDesc = Get<Label>("labelDescription");
        buyButton = Get<ButtonBuyGold>("buttonBuyGold");
        storeItemDef = Game.StoreItemM.GetDefById(iapIndex);
    }

    public void Init(CurrencyShop shop)
    {
        buyButton.Init(storeItemDef, shop);
        bool isSoldOut = storeItemDef.IsMaxed;
        if (isSoldOut)
        {
            labelDesc.Text = storeItemDef.purchasedDesc;
        }
        else if (storeItemDef.type == StorePurchaseType.Gold)
        {
            labelDesc.Text = Invariant.FormatWithCommas(storeItemDef.value);
        }
        else
        {
            labelDesc.Text = storeItemDef.desc;
        }

        buyButton.Object.SetActive(!isSoldOut);
    }
}

/// <summary>Buys the offer of its row. Despite the name, this can be any currency or upgrade.</summary>
public sealed class ButtonBuyGold : ButtonOvi
{
    public StoreItemDef storeItemDef;
    public CurrencyShop popup;

    public void Init(StoreItemDef itemDef, CurrencyShop shop)
    {
        storeItemDef = itemDef;
        popup = shop;
    }

    /// <summary>Blocks or allows taps, and updates the offers.</summary>
    public void PopupCheck(bool turnOn)
    {
        popup.ToggleClickShield(turnOn);
        popup.RefreshItems();
    }

    public override void OnClick()
    {
        base.OnClick();
        Game.StoreItemM.TakeOffer(storeItemDef, () => PopupCheck(true));
    }
}
