namespace Tormalyn;

public enum eSubscriptionType { None, Tier1 }

/// <summary>The advantages of a subscription.</summary>
public class SubscriptionDef
{
    public string ProductId = "";
    public eSubscriptionType subscriptionType;
    public float goldMultiplier = 1, epicMultiplier = 1, xpMultiplier = 1, chestOpenMultiplier = 1;
    public bool noAdsAfterAreaComplete, dailyVipChests;
    public int freeVipChestMinutesWait = 1440;
}

/// <summary>The VIP subscription, which counts for all heroes on this device.</summary>
public static class Subscriptions
{
    public static List<SubscriptionDef> subscriptionDefs = [];
    public static bool initialized;

    /// <summary>The subscription that the player has bought, or null.</summary>
    public static SubscriptionDef? active;

    public static bool IsSubscribed => active is not null;

    /// <summary>
    /// Activates the subscription if one of the heroes has bought it before. Called when the heroes have been loaded.
    /// </summary>
    public static void Init()
    {
        string productId = Game.StoreItemM.GetDefById(StoreItemId.Vip).name;
        initialized = true;
        active = null;
        subscriptionDefs =
        [
            new()
            {
                ProductId = productId,
                subscriptionType = eSubscriptionType.Tier1,
                goldMultiplier = 2,
                epicMultiplier = 2,
                xpMultiplier = 2,
                chestOpenMultiplier = 2,
                noAdsAfterAreaComplete = true,
                dailyVipChests = true,
            },
        ];
        Game.UI.SetVIPButtonState(true);

        bool wasBought = SaveDataManager.SaveData.Players.Any(hero => hero.iapCounts[StoreItemId.Vip] > 0);
        if (wasBought) SetCurrentActive(productId);
    }

    /// <summary>Activates the only subscription that exists. The name is ignored.</summary>
    public static void SetCurrentActive(string storeName)
    {
        active = initialized ? subscriptionDefs.FirstOrDefault() : null;
        if (IsSubscribed) Game.UI.SetVIPButtonState(false);
    }
}
