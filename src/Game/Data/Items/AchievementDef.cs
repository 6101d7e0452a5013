namespace Tormalyn;

/// <summary>An achievement: its goal and its reward.</summary>
public class AchievementDef
{
    public int id = -1;
    public string name = "Name", desc = "Desc";

    /// <summary>
    /// Three numbers: the type of the goal or reward, the id of the enemy or item that it is about, and the amount.
    /// </summary>
    public int[] goal = [-1, -1, -1], reward = [-1, -1, -1];
    public string iconName = "", achievementId_IOS = "", achievementId_Android = "";
    public bool enabled = true;

    public void SetGoal(int type, int id, int quantity) => goal = [type, id, quantity];
    public void SetReward(int type, int rewardId, int quantity) => reward = [type, rewardId, quantity];

    public int GetGoalType() => goal[0];
    public int GetGoalID() => goal[1];
    public int GetGoalQuantity() => goal[2];
    public int GetRewardType() => reward[0];
    public int GetRewardID() => reward[1];
    public int GetRewardQuantity() => reward[2];

    public string GetAchievementId() => Device.Platform == Platform.Android ? achievementId_Android : achievementId_IOS;
}

/// <summary>A statistic that the statistics screen shows.</summary>
public class StatisticDef
{
    public E.StatsOverall stat = E.StatsOverall.AreasCompleted;
    public string name = "Stat Name";
    public int value;
}
