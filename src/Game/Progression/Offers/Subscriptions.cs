namespace Tormalyn;

public enum eSubscriptionType { None, Tier1 }

/// <summary>What a tier gives for as long as it lasts.</summary>
public class SubscriptionDef
{
    public string ProductId = "";
    public eSubscriptionType subscriptionType;
    public float goldMultiplier = 1, epicMultiplier = 1, xpMultiplier = 1, chestOpenMultiplier = 1;
    public bool noAdsAfterAreaComplete, dailyVipChests;
    public int freeVipChestMinutesWait = 1440;
}

/// <summary>The VIP tier of this device.</summary>
public static class Subscriptions
{
    public static List<SubscriptionDef> subscriptionDefs = [];
    public static bool initialized;
    public static SubscriptionDef? active;

    public static bool IsSubscribed => active is not null;

    /// <summary>
    /// Once at the start, when the heroes are there: whoever has taken the offer before still has it.
    /// </summary>
    public static void Init()
    {
        string name = Game.StoreItemM.GetDefById(StoreItemId.Vip).name;
        (initialized, active) = (true, null);
        subscriptionDefs =
        [
            new()
            {
                ProductId = name, subscriptionType = eSubscriptionType.Tier1, goldMultiplier = 2, epicMultiplier = 2, xpMultiplier = 2,
                chestOpenMultiplier = 2, noAdsAfterAreaComplete = true, dailyVipChests = true,
            },
        ];
        Game.UI.SetVIPButtonState(true);
        if (SaveDataManager.SaveData.Players.Any(hero => hero.iapCounts[StoreItemId.Vip] > 0)) SetCurrentActive(name);
    }

    /// <summary>There is one tier, whatever the name.</summary>
    public static void SetCurrentActive(string storeName)
    {
        active = initialized ? subscriptionDefs.FirstOrDefault() : null;
        if (IsSubscribed) Game.UI.SetVIPButtonState(false);
    }
}
