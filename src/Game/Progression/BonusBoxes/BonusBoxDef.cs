namespace Tormalyn;

using static E.LootItemTypes;

public enum BonusBoxType { Mini, Mega }

/// <summary>The content of a bonus box: gold that the player always gets, and rewards for watching an ad.</summary>
public class BonusBoxDef
{
    public BonusBoxType type;

    /// <summary>Gold that the player gets without watching an ad.</summary>
    public int baseGold;

    /// <summary>Number of rewards that are drawn from <see cref="rewards"/>.</summary>
    public int rewardCount;

    /// <summary>The possible rewards for watching an ad.</summary>
    public RewardDef[] rewards = [];

    public void ShowPopup() => PopupManager.ShowPopupBonusBoxOpen(this);

    /// <summary>
    /// Draws random rewards. None is drawn twice, and at most one of them is gold and one is Dozu Voded (Epic).
    /// </summary>
    public List<Item> GenerateItems()
    {
        List<RewardDef> pool = [.. rewards];
        List<Item> drawnItems = [];
        while (pool.Count > 0 && drawnItems.Count < rewardCount)
        {
            var reward = ZelkUtils.RandomElement(pool);
            pool.Remove(reward);

            // The type of a currency reward starts with the currency, for example Gold500 or Epic10.
            foreach (string currency in new[] { "Epic", "Gold" })
            {
                bool isCurrency = reward.itemType.ToString().Contains(currency);
                if (isCurrency) pool.RemoveAll(other => other.itemType.ToString().Contains(currency));
            }
            drawnItems.Add(new Item { type = reward.itemType, amount = reward.amount });
        }
        return drawnItems;
    }

    public void GivePlayerRewards(List<Item> items)
    {
        ServerManager.ReportMetricV2($"{E.MetricType.BoxRewardsGiven}_{type}", items.Count);
        LootChestManager.GivePlayerRewards(ref items);
        SaveDataManager.SavePlayerData();
    }
}

public class RewardDef
{
    public E.LootItemTypes itemType = None;

    /// <summary>Number of items. Only used for consumables such as potions.</summary>
    public int amount;
}

/// <summary>Frequency and content of bonus boxes. The server's settings can replace these values.</summary>
public class BonusBoxSettings
{
    public bool disableMiniBox, disableMegaBox;

    /// <summary>Minutes that the hero has to run until the next mini box appears.</summary>
    public int miniBoxShowMins = 5;
    public int miniBoxDailyShowMax = 99, megaBoxDailyShowMax = 99;

    /// <summary>Percent chance that a boss leaves a mega box.</summary>
    public float megaBoxRollChance = 100;

    public BonusBoxDef miniDef = new()
    {
        type = BonusBoxType.Mini,
        baseGold = 500,
        rewardCount = 1,
        rewards = CreateRewards((PetOrbs1, 1), (Gold250, 1), (Gold500, 1), (Gold1000, 1), (HPPotion, 3),
            (WarriorsDrink, 1), (ManaPot, 3), (MagesJuice, 1)),
    };

    public BonusBoxDef megaDef = new()
    {
        type = BonusBoxType.Mega,
        baseGold = 1000,
        rewardCount = 2,
        rewards = CreateRewards((PetOrbs3, 1), (Gold2000, 1), (Gold3000, 1), (Gold4000, 1), (Gold5000, 1), (Epic10, 1),
            (Epic15, 1), (HPPotion, 5), (WarriorsDrink, 3), (ManaPot, 5), (MagesJuice, 3)),
    };

    static RewardDef[] CreateRewards(params (E.LootItemTypes Type, int Amount)[] rewards) =>
        [.. rewards.Select(reward => new RewardDef { itemType = reward.Type, amount = reward.Amount })];
}
