namespace Tormalyn;

/// <summary>The offers of the premium shops: what each gives, today.</summary>
public class StoreItemManager
{
    public StoreItemData storeItemData => Game.Data.storeItems;

    static PlayerDef Hero => PlayerManager.CurPlayer;

    /// <summary>
    /// An offer was taken, and the connection is being tried. Until that has answered nobody can take another.
    /// </summary>
    bool isTaking;

    public StoreItemDef GetDefById(int id) => storeItemData.storeItemData[id];

    /// <summary>
    /// The offer that sells a pack. What is in the publisher's has been checked; what is in the others no saved game
    /// can say.
    /// </summary>
    public StoreItemDef GetOfferFor(BundleDef bundle)
    {
        var offer = ZelkUtils.DeepCopy(GetDefById(bundle.storeItemId));
        if (bundle == Game.ServerSettings.BundleOffer) offer.bundle = bundle;
        return offer;
    }

    public int GetPurchaseCount(int id) => Hero.iapCounts[id];

    public bool GetIsOnSale(int id) => Game.Server.IsSaleActive() && Game.ServerSettings.CurrentSale.ItemIds.Contains(id);

    public float GetSaleAmount(int id)
    {
        float amount = GetDefById(id).value;
        return GetIsOnSale(id) ? MathF.Round(amount * (1 + Game.ServerSettings.CurrentSale.Amount)) : amount;
    }

    public string GetSaleTimeLeft()
    {
        if (!Game.Server.IsSaleActive()) return "-";
        var left = Game.ServerSettings.CurrentSale.TimeRemaining - TimeSpan.FromSeconds(Time.RealNow);
        return $"{(int)left.TotalHours:D2}:{left.Minutes:D2}:{left.Seconds:D2}";
    }

    /// <summary>
    /// The one way to take an offer. Without a connection the player hears of it and gets nothing. <paramref name="onStart"/>
    /// is called before anything is given, <paramref name="onDone"/> when it has been.
    /// </summary>
    public void TakeOffer(StoreItemDef offer, Action? onStart = null, Action? onDone = null)
    {
        if (isTaking || offer.IsMaxed) return;
        isTaking = true;
        var (hero, shop) = (Hero, PopupManager.activePopup);
        ServerManager.PingTest(() => Answer(Give), () => Answer(ServerManager.ShowOfflineMessage));

        // Who has left the shop may have set out by now.
        void Answer(Action answer)
        {
            isTaking = false;
            if (shop.Exists()) answer();
            else Game.RunWhenInMenu(answer);
        }

        void Give()
        {
            // It is for the hero who asked for it, and for nobody who has come after him.
            if (Hero != hero || offer.IsMaxed) return;
            onStart?.Invoke();
            HandlePurchaseSucceded(offer);
            onDone?.Invoke();
        }
    }

    /// <summary>The player has taken an offer.</summary>
    public void HandlePurchaseSucceded(StoreItemDef offer)
    {
        AddOrUnlockItem(offer);
        if (!offer.dontShowSuccessPopup)
        {
            string answer = offer.purchasedResponse.Replace("[value]", Invariant.FormatWithCommas((long)GetSaleAmount(offer.id)));
            Game.PopupM.Open<PopupInfo>(E.PopupList.PurchaseComplete)?.SetValues("SUCCESS!", answer, "popUp_chest");
        }
        ServerManager.ReportMetricV2($"{E.MetricType.StorePurchase}_{offer.id}", 1);
        if (Game.UI.curPanel == UIManager.Panels.Player)
        {
            var context = Context.Get();
            context.Set("Tab", Game.UI.panelPlayer.curTabIndex);
            Game.UI.panelPlayer.Init(context);
            context.Dispose();
        }
        CloseShields();
    }

    /// <summary>Gives what is in an offer.</summary>
    public void AddOrUnlockItem(StoreItemDef offer)
    {
        UnlockPermanently(offer.id);
        int amount = (int)GetSaleAmount(offer.id);
        switch (offer.type)
        {
            case StorePurchaseType.Gold: Give(E.Currency.Gold, amount); break;
            case StorePurchaseType.PetOrbs: Give(E.Currency.Orbs, amount); break;
            case StorePurchaseType.Tickets: Give(E.Currency.Tickets, amount); break;
            case StorePurchaseType.EpicCoins: Give(E.Currency.Epic, amount); break;
            // Whatever the offer's own number says: it doubles what the last new beginning gave.
            case StorePurchaseType.PerkPoints when offer.value > 0: Give(E.Currency.Perks, Game.PrestigeM.StoredPerkPoints); break;
            case StorePurchaseType.Bundle:
                BundleManager.RewardPlayer(offer.bundle ?? BundleManager.GetBundleDefOfType(offer.bundleDefId));
                Game.UI.SetBundleState(BundleManager.HasOffer);
                break;
            case StorePurchaseType.Tier1Chest: OpenChest(LootChestTier.IAPLootChestTier1, UseableItemType.LootChestTier1); break;
            case StorePurchaseType.Tier2Chest: OpenChest(LootChestTier.IAPLootChestTier2, UseableItemType.LootChestTier2); break;
            case StorePurchaseType.BoostBundle:
                TimedBuffManager.RewardIAP();
                PopupManager.ShowBoostIAP();
                break;
            case StorePurchaseType.Subscription: BecomeVIP(offer.name); break;
        }
        Hero.iapCounts[offer.id]++;
        SaveDataManager.SavePlayerData();
    }

    static void Give(E.Currency currency, int amount)
    {
        if (amount > 0) Game.PlayerM.IncreaseCurrency(currency, amount);
    }

    internal static void UnlockPermanently(int id)
    {
        SaveDataManager.DataKey? key = id switch
        {
            StoreItemId.RemoveAds => SaveDataManager.DataKey.purchaseRemovedAds,
            StoreItemId.DoubleXP => SaveDataManager.DataKey.purchaseDoubleXP,
            StoreItemId.DoubleDozuVoded => SaveDataManager.DataKey.purchaseEpicCoinDoubler,
            _ => null,
        };
        if (key is { } forGood) SaveDataManager.SetSetting(forGood, true);
    }

    /// <summary>When nobody knows what is in it, a chest of its kind waits in the bag instead.</summary>
    static void OpenChest(LootChestTier tier, UseableItemType instead)
    {
        if (LootChestManager.RewardPlayer(tier)) LootChestManager.AquiredLoot(tier);
        else Game.CurPlayerInv.AddItemEvenIfFull(instead);
    }

    /// <summary>Chests that wait are ready in half the time from now on, and so are these.</summary>
    static void BecomeVIP(string storeName)
    {
        Subscriptions.SetCurrentActive(storeName);
        foreach (var chest in Hero.lootChests) HalveWait(chest);
        HalveWait(Hero.freeChest);
        LootChestManager.NewVIPChest(isFirst: true);

        if (PopupVIP.instance.Exists()) PopupVIP.instance.PurchasedVIP();
        else if (PopupPremiumShop.Instance.Exists()) PopupPremiumShop.Instance.PurchasedVIPJuice();
    }

    static void HalveWait(LootChest? chest)
    {
        double minutes = LootChestManager.GetTimeLeftOnChest(chest).TotalMinutes;
        if (minutes > 0) LootChestManager.ModMins(chest!, -(int)(minutes / 2));
    }

    /// <summary>Lets the shops take touches again, also those that lie under the word of success.</summary>
    public void CloseShields()
    {
        foreach (var popup in Game.PopupM.activePopups)
        {
            if (!popup.Exists()) continue;
            if (popup.Get<CurrencyShop>() is { } shop)
            {
                shop.RefreshItems();
                shop.ToggleClickShield(false);
            }
            popup.Get<PopupPremiumShop>()?.SetClickShield(false);
            popup.Get<PopupLegendComplete>()?.ToggleClickShield(false);
        }
    }
}
