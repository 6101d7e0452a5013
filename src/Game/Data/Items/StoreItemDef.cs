namespace Tormalyn;

public enum StorePurchaseType
{
    Gold, Permanents, PetOrbs, Tickets, EpicCoins, PerkPoints, Bundle, Tier1Chest, Tier2Chest, BoostBundle,
    Subscription,
}

/// <summary>An offer in the premium shop.</summary>
public class StoreItemDef
{
    public int id;
    public string name = "StoreItem", desc = "desc", purchasedDesc = "";

    /// <summary>The amount that the player gets.</summary>
    public int value;
    public StorePurchaseType type = StorePurchaseType.Gold;

    /// <summary>Maximum number of purchases, or -1 without a limit.</summary>
    public int purchaseLimit = -1;
    public LocalBundleType bundleDefId;

    /// <summary>
    /// The bundle that the player gets, or null for the built-in bundle of <see cref="bundleDefId"/>.
    /// </summary>
    public BundleDef? bundle;
    public string purchasedResponse = "Purchase successful!", iconName = "";
    public bool dontShowSuccessPopup;
    public int keyItemId = -1;

    /// <summary>
    /// True if the offer can't be bought again. Some offers are for all heroes on the device, so they are stored in the
    /// settings and not with a hero.
    /// </summary>
    public bool IsMaxed => id switch
    {
        StoreItemId.RemoveAds => SaveDataManager.Settings.purchaseRemovedAds,
        StoreItemId.DoubleXP => SaveDataManager.Settings.purchaseDoubleXP,
        StoreItemId.DoubleDozuVoded => SaveDataManager.Settings.purchaseEpicCoinDoubler,
        _ => purchaseLimit != -1 && PlayerManager.CurPlayer.iapCounts[id] >= purchaseLimit,
    };
}
