namespace Tormalyn;

public enum StorePurchaseType
{
    Gold, Permanents, PetOrbs, Tickets, EpicCoins, PerkPoints, Bundle, Tier1Chest, Tier2Chest, BoostBundle, Subscription,
}

/// <summary>An offer of the shop.</summary>
public class StoreItemDef
{
    public int id;
    public string name = "StoreItem", desc = "desc", purchasedDesc = "";

    /// <summary>How much of its type it gives.</summary>
    public int value;
    public StorePurchaseType type = StorePurchaseType.Gold;

    /// <summary>-1 is without end.</summary>
    public int purchaseLimit = -1;
    public LocalBundleType bundleDefId;

    /// <summary>What it gives in place of the one above: the pack that a screen sells with it.</summary>
    public BundleDef? bundle;
    public string purchasedResponse = "Purchase successful!", iconName = "";
    public bool dontShowSuccessPopup;
    public int keyItemId = -1;

    /// <summary>What was taken for good belongs to the device, all else to the hero.</summary>
    public bool IsMaxed => id switch
    {
        StoreItemId.RemoveAds => SaveDataManager.Settings.purchaseRemovedAds,
        StoreItemId.DoubleXP => SaveDataManager.Settings.purchaseDoubleXP,
        StoreItemId.DoubleDozuVoded => SaveDataManager.Settings.purchaseEpicCoinDoubler,
        _ => purchaseLimit != -1 && PlayerManager.CurPlayer.iapCounts[id] >= purchaseLimit,
    };
}
