namespace Tormalyn;

/// <summary>
/// A quest: a goal for the next runs. Used for the rows of the table and for the hero's current quest.
/// </summary>
public class QuestDef
{
    public string name, desc;
    public int questType;
    public float questValue;
    public int questValueGrowth;
    public int rewardType;
    public float rewardValue, questProgress;

    public QuestDef() { }

    public QuestDef(string name, string desc, int questType, float questValue, int questValueGrowth)
    {
        this.name = name;
        this.desc = desc;
        this.questType = questType;
        this.questValue = questValue;
        this.questValueGrowth = questValueGrowth;
    }

    public void SetReward(int rewardType, float rewardValue)
    {
        this.rewardType = rewardType;
        this.rewardValue = rewardValue;
    }
}
