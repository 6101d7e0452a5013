namespace Tormalyn;

/// <summary>Key items that the hero gets for what he has done or bought elsewhere.</summary>
static class KeyItemRewards
{
    static readonly int[] birthdayItems = [KeyItemId.StatueOfVell, KeyItemId.DerivavirAdornment, KeyItemId.SwordAdornment];

    /// <summary>Whenever the hero is looked at.</summary>
    public static void CheckKeyItems()
    {
        var settings = SaveDataManager.Settings;
        Grant(KeyItemId.MedallionOfXP, settings.purchaseDoubleXP);
        Grant(KeyItemId.ShieldOfFavor, settings.purchaseRemovedAds);
        Grant(KeyItemId.PhilosophersStone, settings.purchaseEpicCoinDoubler);
        Grant(KeyItemId.EpicKey, Game.CurPlayer.currencyEpicCoins > 0);
        Grant(KeyItemId.LegendsBadge, Game.CurPlayer.level >= GameDetails.legendMinLevel);

        static void Grant(int id, bool deserved)
        {
            if (deserved && Game.KeyItemM.GetKeyItemStatus(id) == KeyItemStatus.NotFound)
                Game.KeyItemM.AddKeyItemLevel(id, removeCurrency: false);
        }
    }

    /// <summary>
    /// What was bought for all heroes is kept with the machine. Those who come from another one bring it along.
    /// </summary>
    public static void OnCloudHeroesLoaded()
    {
        Regain(StoreItemId.DoubleXP, KeyItemId.MedallionOfXP);
        Regain(StoreItemId.RemoveAds, KeyItemId.ShieldOfFavor);
        Regain(StoreItemId.DoubleDozuVoded, KeyItemId.PhilosophersStone);

        static void Regain(int offer, int keyItem)
        {
            if (SaveDataManager.SaveData.Players.Any(hero => hero.iapCounts[offer] > 0 || hero.KeyItemInfo.keyItems[keyItem] != 0))
                StoreItemManager.UnlockPermanently(offer);
        }
    }

    public static void InitBirthdayPackage()
    {
        if (!SaveDataManager.Settings.recievedBirthdayPackage) return;
        for (int slot = 0; slot < SaveDataManager.HeroCount; slot++)
        {
            if (birthdayItems.All(id => Game.KeyItemM.GetKeyItemStatus(id, slot) > 0)) continue;
            foreach (int id in birthdayItems) Game.KeyItemM.SetKeyItemStatus(id, KeyItemStatus.On, slot);
        }
    }
}
