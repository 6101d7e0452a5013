using static Tormalyn.AchievementData;

namespace Tormalyn;

/// <summary>Counts what the hero does towards his achievements, and rewards each of them once.</summary>
public class AchievementManager
{
    public AchievementData achievementData => Game.Data.achievements;

    static PlayerDef Hero => PlayerManager.CurPlayer;

    public AchievementDef GetAchievementDefByID(int id) => achievementData.achievementData[id];

    /// <summary>From 0 to 1.</summary>
    public float CheckProgress(AchievementDef row) => Math.Min(Hero.achievementProgress[row.id] / row.GetGoalQuantity(), 1);

    public int GetCompletedTotal() => achievementData.achievementData.Count(row => CheckProgress(row) >= 1);

    /// <summary>
    /// Something was done that may count for many achievements, or for one that is named. The value is added, or put in
    /// place of the old one.
    /// </summary>
    public void UpdateProgress(AchievementGoal type, float value, int subId = -1, AchievementDef? row = null, bool forceEqualValue = false)
    {
        if (row is not null)
        {
            Advance(row, value, forceEqualValue);
            RewardCheck(row);
            return;
        }
        foreach (var def in achievementData.achievementData)
        {
            if (Hero.achievementRewarded[def.id] != 0) continue;
            if (def.GetGoalType() == (int)type && (subId == -1 || def.GetGoalID() == -1 || def.GetGoalID() == subId))
                Advance(def, value, forceEqualValue);
            RewardCheck(def);
        }
    }

    void Advance(AchievementDef row, float value, bool forceEqualValue)
    {
        if (CheckProgress(row) < 1) Hero.achievementProgress[row.id] = forceEqualValue ? value : Hero.achievementProgress[row.id] + value;
    }

    /// <summary>For deeds that are done at once.</summary>
    public void CheckAndSet(int id, float value)
    {
        id = Math.Clamp(id, 0, achievementData.achievementData.Length - 1);
        if (Hero.achievementRewarded[id] != value) UpdateProgress(AchievementGoal.ReachMilestone, value, row: GetAchievementDefByID(id), forceEqualValue: true);
    }

    /// <summary>What is reached already stays.</summary>
    public void ResetProgress(AchievementGoal type, int specificId = -1)
    {
        foreach (var row in achievementData.achievementData)
            if ((specificId == -1 ? row.GetGoalType() == (int)type : row.id == specificId) && CheckProgress(row) < 1)
                Hero.achievementProgress[row.id] = 0;
    }

    public void RewardCheck(AchievementDef row)
    {
        if (CheckProgress(row) < 1 || Hero.achievementRewarded[row.id] != 0) return;
        Reward(row);
        ZelkSOCIAL.ReportAchievementProgress(row.GetAchievementId(), CheckProgress(row) * 100, null);
    }

    public void Reward(AchievementDef row)
    {
        // The gift may count for achievements itself.
        Hero.achievementRewarded[row.id] = 1;
        int id = row.GetRewardID(), quantity = row.GetRewardQuantity();
        switch ((RewardKind)row.GetRewardType())
        {
            case RewardKind.Gold: Game.PlayerM.IncreaseCurrency(E.Currency.Gold, quantity); break;
            case RewardKind.Item: Hero.ownedUseItems[id] += quantity; break;
            case RewardKind.Unlock: Hero.specialUnlocks[id] = 1; break;
            case RewardKind.Orbs: Game.PlayerM.IncreaseCurrency(E.Currency.Orbs, quantity); break;
            case RewardKind.Coins: Game.PlayerM.IncreaseCurrency(E.Currency.Epic, quantity); break;
            case RewardKind.Tickets: Game.PlayerM.IncreaseCurrency(E.Currency.Tickets, quantity); break;
            case RewardKind.KeyItem: Game.KeyItemM.AddKeyItemLevel(id, removeCurrency: false); break;
        }
        Game.UI.ShowAchievementUnlocked(row);
        Game.UI.UpdatePlayerHeader();
        if (Game.UI.curPanel == UIManager.Panels.HUD) Game.UI.hud.UpdateItems();
        // The step in which a foe falls has enough to do.
        if (Game.playerActive) Game.DelayedFunction(0, static () => SaveDataManager.SavePlayerData());
        else SaveDataManager.SavePlayerData();
    }

    public string GetRewardText(AchievementDef row)
    {
        int id = row.GetRewardID(), quantity = row.GetRewardQuantity();
        return (RewardKind)row.GetRewardType() switch
        {
            RewardKind.Gold => $"{quantity} Gold",
            RewardKind.Item => $"{quantity}x {Game.UseItemM.GetItemById(id)?.name}",
            RewardKind.Unlock => Game.GearM.GetSpecialUnlock(id)?.name ?? "",
            RewardKind.Orbs => $"{quantity} Pet Orbs",
            RewardKind.Coins => $"{quantity} Dozu Voded",
            RewardKind.Tickets => $"{quantity} Challenge Tickets",
            RewardKind.KeyItem => Game.KeyItemM.GetKeyItemByID(id)?.name ?? "",
            _ => "",
        };
    }
}
