namespace Tormalyn;

/// <summary>
/// A quest, such as "Run 500 more meters!". Either a row of <see cref="QuestData"/> or the hero's current quest.
/// </summary>
public class QuestDef
{
    public string name, desc;
    public int questType;

    /// <summary>The goal of the quest, for example the number of meters.</summary>
    public float questValue;

    /// <summary>The amount by which the goal grows after every ten levels of the hero.</summary>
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
