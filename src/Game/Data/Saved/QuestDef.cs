namespace Tormalyn;

/// <summary>A goal for the next runs, as a row of its table and as the one that the hero has.</summary>
public class QuestDef
{
    public string name, desc;
    public int questType;
    public float questValue;
    public int questValueGrowth;
    public int rewardType;
    public float rewardValue, questProgress;

    public QuestDef() { }

    public QuestDef(string name, string desc, int questType, float questValue, int questValueGrowth) =>
        (this.name, this.desc, this.questType, this.questValue, this.questValueGrowth) =
            (name, desc, questType, questValue, questValueGrowth);

    public void SetReward(int rewardType, float rewardValue) => (this.rewardType, this.rewardValue) = (rewardType, rewardValue);
}
