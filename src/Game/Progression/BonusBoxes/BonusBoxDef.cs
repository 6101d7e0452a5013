namespace Tormalyn;

using static E.LootItemTypes;

public enum BonusBoxType { Mini, Mega }

/// <summary>A box that turns up on the road: gold at once, and what is in it for watching an advert.</summary>
public class BonusBoxDef
{
    public BonusBoxType type;
    public int baseGold, rewardCount;

    /// <summary>What it may hold.</summary>
    public RewardDef[] rewards = [];

    public void ShowPopup() => PopupManager.ShowPopupBonusBoxOpen(this);

    /// <summary>Draws without putting back, and never gold or Dozu Voded twice.</summary>
    public List<Item> GenerateItems()
    {
        List<RewardDef> pool = [.. rewards];
        List<Item> drawn = [];
        while (pool.Count > 0 && drawn.Count < rewardCount)
        {
            var reward = ZelkUtils.RandomElement(pool);
            pool.Remove(reward);
            foreach (string money in new[] { "Epic", "Gold" })
                if (reward.itemType.ToString().Contains(money)) pool.RemoveAll(other => other.itemType.ToString().Contains(money));
            drawn.Add(new Item { type = reward.itemType, amount = reward.amount });
        }
        return drawn;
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

    /// <summary>Of a use item.</summary>
    public int amount;
}

/// <summary>How often boxes come and what is in them. The publisher can change it from afar.</summary>
public class BonusBoxSettings
{
    public bool disableMiniBox, disableMegaBox;

    /// <summary>Minutes on the road from one to the next.</summary>
    public int miniBoxShowMins = 5;
    public int miniBoxDailyShowMax = 99, megaBoxDailyShowMax = 99;

    /// <summary>Percent, for each boss.</summary>
    public float megaBoxRollChance = 100;

    public BonusBoxDef miniDef = new()
    {
        type = BonusBoxType.Mini, baseGold = 500, rewardCount = 1,
        rewards = Rewards((PetOrbs1, 1), (Gold250, 1), (Gold500, 1), (Gold1000, 1), (HPPotion, 3),
            (WarriorsDrink, 1), (ManaPot, 3), (MagesJuice, 1)),
    };

    public BonusBoxDef megaDef = new()
    {
        type = BonusBoxType.Mega, baseGold = 1000, rewardCount = 2,
        rewards = Rewards((PetOrbs3, 1), (Gold2000, 1), (Gold3000, 1), (Gold4000, 1), (Gold5000, 1), (Epic10, 1), (Epic15, 1),
            (HPPotion, 5), (WarriorsDrink, 3), (ManaPot, 5), (MagesJuice, 3)),
    };

    static RewardDef[] Rewards(params (E.LootItemTypes type, int amount)[] rows) =>
        [.. rows.Select(row => new RewardDef { itemType = row.type, amount = row.amount })];
}
