namespace Tormalyn;

public enum StorePurchaseType
{
    Gold, Permanents, PetOrbs, Tickets, EpicCoins, PerkPoints, Bundle, Tier1Chest, Tier2Chest, BoostBundle, Subscription,
}

/// An offer of the shop.
public class StoreItemDef
{
    public int id;
    public string name = "StoreItem", desc = "desc", purchasedDesc = "";

    /// How much of its type it gives.
    public int value;
    public StorePurchaseType type = StorePurchaseType.Gold;

    /// -1 is without end.
    public int purchaseLimit = -1;
    public LocalBundleType bundleDefId;

    /// What it gives in place of the one above: the pack that a screen sells with it.
    public BundleDef? bundle;
    public string purchasedResponse = "Purchase successful!", iconName = "";
    public bool dontShowSuccessPopup;
    public int keyItemId = -1;

    /// What was taken for good belongs to the device, all else to the hero.
    public bool IsMaxed => id switch
    {
        StoreItemId.RemoveAds => SaveDataManager.Settings.purchaseRemovedAds,
        StoreItemId.DoubleXP => SaveDataManager.Settings.purchaseDoubleXP,
        StoreItemId.DoubleDozuVoded => SaveDataManager.Settings.purchaseEpicCoinDoubler,
        _ => purchaseLimit != -1 && PlayerManager.CurPlayer.iapCounts[id] >= purchaseLimit,
    };
}
