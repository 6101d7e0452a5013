namespace Tormalyn;

/// <summary>Gives the key items that belong to purchases and milestones.</summary>
static class KeyItemRewards
{
    static readonly int[] birthdayItems =
        [KeyItemId.StatueOfVell, KeyItemId.DerivavirAdornment, KeyItemId.SwordAdornment];

    /// <summary>Gives the hero the key items that he has earned but doesn't own yet.</summary>
    public static void CheckKeyItems()
    {
        var settings = SaveDataManager.Settings;
        GiveIf(settings.purchaseDoubleXP, KeyItemId.MedallionOfXP);
        GiveIf(settings.purchaseRemovedAds, KeyItemId.ShieldOfFavor);
        GiveIf(settings.purchaseEpicCoinDoubler, KeyItemId.PhilosophersStone);
        GiveIf(Game.CurPlayer.currencyEpicCoins > 0, KeyItemId.EpicKey);
        GiveIf(Game.CurPlayer.level >= GameDetails.legendMinLevel, KeyItemId.LegendsBadge);

        static void GiveIf(bool isEarned, int id)
        {
            if (isEarned && !Game.KeyItemM.Owned(id)) Game.KeyItemM.AddKeyItemLevel(id, removeCurrency: false);
        }
    }

    /// <summary>
    /// Restores purchases that apply to all heroes, such as the removal of ads, after heroes were loaded from the
    /// cloud. The cloud doesn't contain the device's settings, in which these purchases are saved. They are inferred
    /// from the purchase counts and key items of the heroes.
    /// </summary>
    public static void OnCloudHeroesLoaded()
    {
        RestorePurchase(StoreItemId.DoubleXP, KeyItemId.MedallionOfXP);
        RestorePurchase(StoreItemId.RemoveAds, KeyItemId.ShieldOfFavor);
        RestorePurchase(StoreItemId.DoubleDozuVoded, KeyItemId.PhilosophersStone);

        static void RestorePurchase(int storeItemId, int keyItemId)
        {
            bool wasPurchased = SaveDataManager.SaveData.Players.Any(hero =>
                hero.iapCounts[storeItemId] > 0 || hero.KeyItemInfo.keyItems[keyItemId] != KeyItemStatus.NotFound);
            if (wasPurchased) StoreItemManager.UnlockPermanently(storeItemId);
        }
    }

    /// <summary>
    /// Gives the key items of the birthday package to all heroes, if this device has received the package.
    /// </summary>
    public static void InitBirthdayPackage()
    {
        if (!SaveDataManager.Settings.recievedBirthdayPackage) return;
        for (int playerIndex = 0; playerIndex < SaveDataManager.HeroCount; playerIndex++)
        {
            bool ownsAllItems = birthdayItems.All(id => Game.KeyItemM.Owned(id, playerIndex));
            if (ownsAllItems) continue;
            foreach (int id in birthdayItems) Game.KeyItemM.SetKeyItemStatus(id, KeyItemStatus.On, playerIndex);
        }
    }
}
