using static Tormalyn.AchievementData;

namespace Tormalyn;

/// <summary>Tracks the hero's progress towards achievements, and gives the rewards.</summary>
public class AchievementManager
{
    public AchievementData achievementData => Game.Data.achievements;

    static PlayerDef Hero => PlayerManager.CurPlayer;

    public AchievementDef GetAchievementDefByID(int id) => achievementData.achievementData[id];

    /// <summary>Returns the progress of an achievement as a fraction of its goal, at most 1.</summary>
    public float CheckProgress(AchievementDef row) =>
        Math.Min(Hero.achievementProgress[row.id] / row.GetGoalQuantity(), 1);

    public int GetCompletedTotal() => achievementData.achievementData.Count(row => CheckProgress(row) >= 1);

    /// <summary>
    /// Adds progress to all achievements with this type of goal, or only to <paramref name="row"/>. If
    /// <paramref name="forceEqualValue"/> is true, the value replaces the previous progress. Then gives the rewards of
    /// completed achievements.
    /// </summary>
    /// <param name="subId">Id of the enemy or prize, for example. Goals with another id make no progress.</param>
    public void UpdateProgress(
        AchievementGoal type, float value, int subId = -1, AchievementDef? row = null, bool forceEqualValue = false)
    {
        if (row is not null)
        {
            AddProgress(row, value, forceEqualValue);
            RewardCheck(row);
            return;
        }

        foreach (var achievement in achievementData.achievementData)
        {
            if (Hero.achievementRewarded[achievement.id] != 0) continue;
            bool matchesId = subId == -1 || achievement.GetGoalID() == -1 || achievement.GetGoalID() == subId;
            if (achievement.GetGoalType() == (int)type && matchesId) AddProgress(achievement, value, forceEqualValue);
            RewardCheck(achievement);
        }
    }

    void AddProgress(AchievementDef achievement, float value, bool replacesProgress)
    {
        if (CheckProgress(achievement) >= 1) return;
        if (replacesProgress) Hero.achievementProgress[achievement.id] = value;
        else Hero.achievementProgress[achievement.id] += value;
    }

    /// <summary>
    /// Sets the progress of an achievement for a single event, such as entering an area for the first time.
    /// </summary>
    public void CheckAndSet(int id, float value)
    {
        id = Math.Clamp(id, 0, achievementData.achievementData.Length - 1);
        if (Hero.achievementRewarded[id] == value) return;
        UpdateProgress(AchievementGoal.ReachMilestone, value, row: GetAchievementDefByID(id), forceEqualValue: true);
    }

    /// <summary>
    /// Resets the progress of all achievements with this type of goal, or only of one achievement. Completed
    /// achievements stay completed.
    /// </summary>
    public void ResetProgress(AchievementGoal type, int specificId = -1)
    {
        foreach (var achievement in achievementData.achievementData)
        {
            bool isSelected = specificId == -1
                ? achievement.GetGoalType() == (int)type
                : achievement.id == specificId;
            if (isSelected && CheckProgress(achievement) < 1) Hero.achievementProgress[achievement.id] = 0;
        }
    }

    /// <summary>Gives the reward of an achievement if it is completed and hasn't been rewarded yet.</summary>
    public void RewardCheck(AchievementDef row)
    {
        if (CheckProgress(row) < 1 || Hero.achievementRewarded[row.id] != 0) return;
        Reward(row);
        ZelkSOCIAL.ReportAchievementProgress(row.GetAchievementId(), CheckProgress(row) * 100, null);
    }

    public void Reward(AchievementDef row)
    {
        // Set first, because the reward can add progress to achievements, including this one.
        Hero.achievementRewarded[row.id] = 1;

        int id = row.GetRewardID();
        int quantity = row.GetRewardQuantity();
        switch ((RewardKind)row.GetRewardType())
        {
            case RewardKind.Gold:
                Game.PlayerM.IncreaseCurrency(E.Currency.Gold, quantity);
                break;
            case RewardKind.Item:
                Hero.ownedUseItems[id] += quantity;
                break;
            case RewardKind.Unlock:
                Hero.specialUnlocks[id] = 1;
                break;
            case RewardKind.Orbs:
                Game.PlayerM.IncreaseCurrency(E.Currency.Orbs, quantity);
                break;
            case RewardKind.Coins:
                Game.PlayerM.IncreaseCurrency(E.Currency.Epic, quantity);
                break;
            case RewardKind.Tickets:
                Game.PlayerM.IncreaseCurrency(E.Currency.Tickets, quantity);
                break;
            case RewardKind.KeyItem:
                Game.KeyItemM.AddKeyItemLevel(id, removeCurrency: false);
                break;
        }

        Game.UI.ShowAchievementUnlocked(row);
        Game.UI.UpdatePlayerHeader();
        if (Game.UI.curPanel == UIManager.Panels.HUD) Game.UI.hud.UpdateItems();

        // During a run, save in the next frame: the frame in which an enemy dies already takes long enough.
        if (Game.playerActive) Game.DelayedFunction(0, static () => SaveDataManager.SavePlayerData());
        else SaveDataManager.SavePlayerData();
    }

    /// <summary>Describes the reward of an achievement. The coins are epic coins, or Dozu Voded.</summary>
    public string GetRewardText(AchievementDef row)
    {
        int id = row.GetRewardID();
        int quantity = row.GetRewardQuantity();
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
