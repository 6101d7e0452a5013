namespace Tormalyn;

/// <summary>The premium shop, with two chests that can be opened again after some time.</summary>
public sealed class PopupPremiumShop : OviPopup, IRefreshable
{
    public const int vipTab = 0;
    public const int goldTab = 1;
    public const int consumablesTab = 2;
    public const int orbsAndTicketsTab = 3;

    const float maxClickShieldSeconds = 3;

    /// <summary>
    /// The tab to open if the player needs more gold. Players without a membership see the VIP offer first.
    /// </summary>
    public static int GoldOfferTab => Subscriptions.IsSubscribed ? goldTab : vipTab;

    /// <summary>The premium shop if it is open, or null.</summary>
    public static PopupPremiumShop? Instance;

    public readonly string[] tabNames = ["VIP Membership", "Gold Bundles", "Consumable Items", "Orbs 'n Tickets"];

    /// <summary>Names of the analytics events for opening a tab.</summary>
    static readonly string[] tabEvents = ["", "Gold Bundle Tab", "Consumables Tab", "Orbs n' Tix Tab"];

    /// <summary>Names of the tabs as they appear in the data of the analytics events.</summary>
    static readonly string[] tabEventNames = ["", "Gold Bundles", "Consumables", "Orbs n' Tix"];

    public Widget containerSale, containerTabs;
    public Label labelSaleTitle, labelSaleTime, labelDesc, labelSubtitle;
    public ButtonOvi[] tabButtons;
    public SceneObject containerItems, containerWatchAd, containerVIP, containerVIPPurchased;
    public ScrollView scrollView;
    public Grid grid;
    public readonly List<CmpPremiumShopItem> cmpStoreItems = [];
    public ButtonOvi buttonTryVIP;
    public CmpTimedChest freeChest, VIPChest;
    public int curTab;

    /// <summary>Blocks taps while an offer is being bought.</summary>
    public SceneObject? clickShield;

    public float clickShieldTimer;
    RefreshTimer saleTimeRefresh;

    static GameServerSettings Settings => Game.ServerSettings;
    static bool HasDailyChest => Subscriptions.active is { dailyVipChests: true };

    /// <summary>Opens the shop with the given tab, or switches to the tab if the shop is already open.</summary>
    public static void Open(int tab)
    {
        var shop = Instance.Exists()
            ? Instance
            : Game.PopupM.SetActivePopup(E.PopupList.PremiumShop)?.Get<PopupPremiumShop>();
        shop?.Init(tab);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Instance = this;

        containerSale = Get<Widget>("containerSale");
        labelSaleTitle = containerSale.Get<Label>("labelTitle");
        labelSaleTime = containerSale.Get<Label>("labelTimeLeft");

        labelDesc = Get<Label>("labelDesc");
        labelSubtitle = Get<Label>("labelSubtitle");

        containerTabs = Get<Widget>("containerTabs");
        tabButtons = [.. tabNames.Select((_, i) => containerTabs.Get<ButtonOvi>("buttonTab" + i))];
        for (int i = 0; i < tabButtons.Length; i++)
        {
            int tab = i;
            tabButtons[i].ClickCallback = () => Init(tab);
        }

        containerItems = GetChild("containerItems");
        scrollView = containerItems.Get<ScrollView>()!;
        grid = containerItems.Get<Grid>("panelGrid");
        clickShield = Find("containerClickShield");
        containerWatchAd = GetChild("containerWatchAd");
        containerVIP = GetChild("containerVIP");
        containerVIPPurchased = GetChild("containerVIPPurchased");

        buttonTryVIP = containerVIP.Get<ButtonOvi>("buttonTry");
        buttonTryVIP.ClickCallback = () =>
        {
            if (!Subscriptions.IsSubscribed) TakeOffer(Game.StoreItemM.GetDefById(StoreItemId.Vip));
        };

        freeChest = Get<CmpTimedChest>("FreeChest");
        VIPChest = Get<CmpTimedChest>("VIPChest");
        freeChest.Get<ButtonOvi>()!.ClickCallback = ClickFreeChest;
        VIPChest.Get<ButtonOvi>()!.ClickCallback = ClickVIPChest;
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (labelSubtitle.Text == "") Init(curTab);
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }

    public void Init(int tab)
    {
        curTab = tab;
        SetClickShield(false);
        containerVIP.SetActive(tab == vipTab && !Subscriptions.IsSubscribed);
        containerVIPPurchased.SetActive(tab == vipTab && Subscriptions.IsSubscribed);
        containerItems.SetActive(tab != vipTab);
        containerWatchAd.SetActive(false);

        if (tab != vipTab)
        {
            Populate(tab switch
            {
                goldTab => Settings.Shop.Tab0,
                consumablesTab => Settings.Shop.Tab3,
                _ => Settings.Shop.Tab1,
            });
            Analytics.ReportEvent("IAP Shop - " + tabEvents[tab], tabEventNames[tab] + " opened?", true);
        }

        labelSubtitle.Text = tabNames[tab];

        bool hasSale = Game.Server.IsSaleActive();
        labelSaleTitle.Text = $"[F9E019FF]SALE![-] {MathF.Round(Settings.CurrentSale.Amount * 100)}% Bonus!";
        containerSale.Object.SetActive(hasSale);
        labelDesc.Object.SetActive(!hasSale);
        for (int i = 0; i < tabButtons.Length; i++) tabButtons[i].GetChild("spriteOn").SetActive(i == tab);
    }

    /// <summary>
    /// Updates the VIP tab if the player has become a VIP in another popup. After a purchase in this tab, its button is
    /// already hidden, and the animation that is running will update the tab.
    /// </summary>
    public void Refresh()
    {
        if (Subscriptions.IsSubscribed && buttonTryVIP.Object.IsActive) Init(vipTab);
    }

    /// <summary>Shows the offers with these ids. Skips unknown ids, since the list comes from the server.</summary>
    public void Populate(List<int> ids)
    {
        List<StoreItemDef> offers = [];
        foreach (int id in ids)
        {
            if (Game.StoreItemM.storeItemData.storeItemData.ElementAtOrDefault(id) is { } offer) offers.Add(offer);
            else Log.Info($"[Shop] There is no offer {id}.");
        }

        // Use larger columns for up to four offers, so that they fill two rows instead of leaving half of the shop
        // empty.
        grid.Columns = offers.Count <= 4 ? 2 : 3;
        grid.Fill(cmpStoreItems, "UI/Cmps/cmpPremiumShopItem", offers, (card, offer) => card.Init(offer, this));
    }

    public void RefreshItems()
    {
        foreach (var card in cmpStoreItems) card.Init(card.storeItem, this);
    }

    public void SetClickShield(bool turnOn)
    {
        clickShieldTimer = 0;
        clickShield?.SetActive(turnOn);
        RefreshItems();
    }

    public void TakeOffer(StoreItemDef offer) => Game.StoreItemM.TakeOffer(offer, () => SetClickShield(true));

    protected override void OnFrame()
    {
        if (containerSale.Object.IsActive && saleTimeRefresh.TryStartNextInterval())
        {
            labelSaleTime.Text = Game.StoreItemM.GetSaleTimeLeft();
        }

        if (clickShield is { IsActive: true })
        {
            clickShieldTimer += Time.DeltaTime;
            if (clickShieldTimer >= maxClickShieldSeconds) SetClickShield(false);
        }

        float vipChestMinutes = Subscriptions.active?.freeVipChestMinutesWait ?? 1;
        freeChest.Show(LootChestManager.CurPlayerFreeChest, Settings.Misc.freeLootChestMinutesWait, isUnlocked: true);
        VIPChest.Show(LootChestManager.CurPlayerVIPChest, vipChestMinutes, HasDailyChest);
    }

    public void ClickFreeChest()
    {
        if (!LootChestManager.CanOpenChest(LootChestManager.CurPlayerFreeChest))
        {
            freeChest.Shake();
            return;
        }

        if (!LootChestManager.RewardPlayer(LootChestManager.CurPlayerFreeChest!)) return;

        LootChestManager.NewFreeChest(isFirst: false);
        freeChest.Celebrate(fireworkCount: 3);
        Analytics.ReportEvent("Opened Free Chest", "Was the Free Chest opened?", true);
    }

    public void ClickVIPChest()
    {
        if (!HasDailyChest || !LootChestManager.CanOpenChest(LootChestManager.CurPlayerVIPChest))
        {
            VIPChest.Shake();
            if (!Subscriptions.IsSubscribed) PopupManager.ShowVIP();
            return;
        }

        if (!LootChestManager.RewardPlayer(LootChestManager.CurPlayerVIPChest!)) return;

        LootChestManager.NewVIPChest(isFirst: false);
        VIPChest.Celebrate(fireworkCount: 6);
        Game.FireBalloons(5, 0.1f, 1, -0.01f);
        Analytics.ReportEvent("Opened VIP Chest", "Was the VIP Chest opened?", true);
    }

    /// <summary>Celebrates that the player has just become a VIP.</summary>
    public void PurchasedVIPJuice()
    {
        buttonTryVIP.Object.SetActive(false);
        StartRoutine(RemoveVipOffer());
    }

    /// <summary>
    /// Makes the lines of the VIP offer disappear one after the other, with fireworks, and then shows the VIP page.
    /// </summary>
    IEnumerator<Wait> RemoveVipOffer()
    {
        Game.SoundM.Play2DSound(E.SoundList.PlayerLevelUp);
        for (int i = 0; i < containerVIP.Transform.Count; i++)
        {
            var line = containerVIP.Transform[i];
            StartRoutine(ZelkUtils.Scale(line, Vector3.One, Vector3.Zero, 0.2f, Game.curves.transOut));
            Game.ShootFireWork(line.Position, Colors.RandConfettiColor());
            yield return Wait.Seconds(0.1f);
            if (i == 0) Game.SoundM.Play2DSound(E.SoundList.Cheer);
        }

        yield return Wait.Seconds(0.5f);
        Game.SoundM.Play2DSound(E.SoundList.PlayerHealed);
        Game.FireBalloons(25, 0.1f, 1, -0.01f);
        Init(vipTab);
    }
}
