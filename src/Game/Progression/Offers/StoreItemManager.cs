namespace Tormalyn;

/// <summary>
/// Manages the items of the premium shops, and gives them to the hero when the player takes an offer.
/// </summary>
public class StoreItemManager
{
    public StoreItemData storeItemData => Game.Data.storeItems;

    static PlayerDef Hero => PlayerManager.CurPlayer;

    /// <summary>
    /// True while the connection is tested for an offer that the player has taken. Until then, the player can't take
    /// another offer.
    /// </summary>
    bool isTestingConnection;

    public StoreItemDef GetDefById(int id) => storeItemData.storeItemData[id];

    /// <summary>
    /// Returns the store item of a bundle. Only the server's bundle keeps its own content, which was validated after
    /// the download. Other bundles may come from a saved game that was manipulated, so their content comes from the
    /// game's data.
    /// </summary>
    public StoreItemDef GetOfferFor(BundleDef bundle)
    {
        var offer = ZelkUtils.DeepCopy(GetDefById(bundle.storeItemId));
        if (bundle == Game.ServerSettings.BundleOffer) offer.bundle = bundle;
        return offer;
    }

    public int GetPurchaseCount(int id) => Hero.iapCounts[id];

    public bool GetIsOnSale(int id) =>
        Game.Server.IsSaleActive() && Game.ServerSettings.CurrentSale.ItemIds.Contains(id);

    /// <summary>Returns the amount that an item gives, including the bonus of the current sale.</summary>
    public float GetSaleAmount(int id)
    {
        float amount = GetDefById(id).value;
        return GetIsOnSale(id) ? MathF.Round(amount * (1 + Game.ServerSettings.CurrentSale.Amount)) : amount;
    }

    public string GetSaleTimeLeft()
    {
        if (!Game.Server.IsSaleActive()) return "-";
        var timeLeft = Game.ServerSettings.CurrentSale.TimeRemaining - TimeSpan.FromSeconds(Time.RealNow);
        return $"{(int)timeLeft.TotalHours:D2}:{timeLeft.Minutes:D2}:{timeLeft.Seconds:D2}";
    }

    /// <summary>
    /// Tests the connection and then gives an offer to the hero. Without a connection, the player only sees a message.
    /// All shops must use this method. <paramref name="onStart"/> is called before the hero gets anything, and
    /// <paramref name="onDone"/> after that.
    /// </summary>
    public void TakeOffer(StoreItemDef offer, Action? onStart = null, Action? onDone = null)
    {
        if (isTestingConnection || offer.IsMaxed) return;
        isTestingConnection = true;
        var hero = Hero;
        var shop = PopupManager.activePopup;
        ServerManager.PingTest(() => OnTested(GiveOffer), () => OnTested(ServerManager.ShowOfflineMessage));

        void OnTested(Action showResult)
        {
            isTestingConnection = false;

            // If the player has closed the shop, a run may have started. In this case, wait until it ends.
            if (shop.Exists()) showResult();
            else Game.RunWhenInMenu(showResult);
        }

        void GiveOffer()
        {
            // Only the hero who was active at the beginning gets the offer.
            if (Hero != hero || offer.IsMaxed) return;
            onStart?.Invoke();
            HandlePurchaseSucceded(offer);
            onDone?.Invoke();
        }
    }

    /// <summary>Gives an offer to the hero, shows the success popup and updates the open screens.</summary>
    public void HandlePurchaseSucceded(StoreItemDef offer)
    {
        AddOrUnlockItem(offer);
        if (!offer.dontShowSuccessPopup)
        {
            string amount = Invariant.FormatWithCommas((long)GetSaleAmount(offer.id));
            string text = offer.purchasedResponse.Replace("[value]", amount);
            Game.PopupM.Open<PopupInfo>(E.PopupList.PurchaseComplete)?.SetValues("SUCCESS!", text, "popUp_chest");
        }
        ServerManager.ReportMetricV2($"{E.MetricType.StorePurchase}_{offer.id}", 1);

        if (Game.UI.curPanel == UIManager.Panels.Player) RefreshHeroScreen();
        CloseShields();
    }

    static void RefreshHeroScreen()
    {
        using var context = Context.Get();
        context.Set("Tab", Game.UI.panelPlayer.curTabIndex);
        Game.UI.panelPlayer.Init(context);
    }

    /// <summary>Gives the content of an offer to the hero.</summary>
    public void AddOrUnlockItem(StoreItemDef offer)
    {
        UnlockPermanently(offer.id);
        int amount = (int)GetSaleAmount(offer.id);
        switch (offer.type)
        {
            case StorePurchaseType.Gold:
                GiveCurrency(E.Currency.Gold, amount);
                break;
            case StorePurchaseType.PetOrbs:
                GiveCurrency(E.Currency.Orbs, amount);
                break;
            case StorePurchaseType.Tickets:
                GiveCurrency(E.Currency.Tickets, amount);
                break;
            case StorePurchaseType.EpicCoins:
                GiveCurrency(E.Currency.Epic, amount);
                break;
            case StorePurchaseType.PerkPoints when offer.value > 0:
                // This offer doubles the perk points of the last restart as a legend, so its own amount isn't used.
                GiveCurrency(E.Currency.Perks, Game.PrestigeM.StoredPerkPoints);
                break;
            case StorePurchaseType.Bundle:
                BundleManager.RewardPlayer(offer.bundle ?? BundleManager.GetBundleDefOfType(offer.bundleDefId));
                Game.UI.SetBundleState(BundleManager.HasOffer);
                break;
            case StorePurchaseType.Tier1Chest:
                OpenChest(LootChestTier.IAPLootChestTier1, UseableItemType.LootChestTier1);
                break;
            case StorePurchaseType.Tier2Chest:
                OpenChest(LootChestTier.IAPLootChestTier2, UseableItemType.LootChestTier2);
                break;
            case StorePurchaseType.BoostBundle:
                TimedBuffManager.RewardIAP();
                PopupManager.ShowBoostIAP();
                break;
            case StorePurchaseType.Subscription:
                ActivateVIP(offer.name);
                break;
        }
        Hero.iapCounts[offer.id]++;
        SaveDataManager.SavePlayerData();
    }

    static void GiveCurrency(E.Currency currency, int amount)
    {
        if (amount > 0) Game.PlayerM.IncreaseCurrency(currency, amount);
    }

    /// <summary>Saves a purchase that counts for all heroes on this device. Does nothing for other items.</summary>
    internal static void UnlockPermanently(int id)
    {
        SaveDataManager.DataKey? setting = id switch
        {
            StoreItemId.RemoveAds => SaveDataManager.DataKey.purchaseRemovedAds,
            StoreItemId.DoubleXP => SaveDataManager.DataKey.purchaseDoubleXP,
            StoreItemId.DoubleDozuVoded => SaveDataManager.DataKey.purchaseEpicCoinDoubler,
            _ => null,
        };
        if (setting is { } key) SaveDataManager.SetSetting(key, true);
    }

    /// <summary>
    /// Opens a chest immediately. If there are no drop tables, the hero gets an ordinary chest for his inventory
    /// instead.
    /// </summary>
    static void OpenChest(LootChestTier tier, UseableItemType replacement)
    {
        bool isOpened = LootChestManager.RewardPlayer(tier);
        if (isOpened) LootChestManager.AquiredLoot(tier);
        else Game.CurPlayerInv.AddItemEvenIfFull(replacement);
    }

    /// <summary>
    /// Activates the VIP subscription. VIPs wait half as long for their chests, so the current waiting times are
    /// halved.
    /// </summary>
    static void ActivateVIP(string storeName)
    {
        Subscriptions.SetCurrentActive(storeName);
        foreach (var chest in Hero.lootChests) HalveWaitingTime(chest);
        HalveWaitingTime(Hero.freeChest);
        LootChestManager.NewVIPChest(isFirst: true);

        if (PopupVIP.instance.Exists()) PopupVIP.instance.PurchasedVIP();
        else if (PopupPremiumShop.Instance.Exists()) PopupPremiumShop.Instance.PurchasedVIPJuice();
    }

    static void HalveWaitingTime(LootChest? chest)
    {
        double minutesLeft = LootChestManager.GetTimeLeftOnChest(chest).TotalMinutes;
        if (minutesLeft > 0) LootChestManager.ModMins(chest!, -(int)(minutesLeft / 2));
    }

    /// <summary>
    /// Removes the shields that block taps in the shops during a purchase, also in shops behind other popups.
    /// </summary>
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
