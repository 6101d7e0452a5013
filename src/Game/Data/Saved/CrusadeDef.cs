namespace Tormalyn;

public enum CrusadeType { Run, Kill, Cast, Use, DungeonFloor, CriticalHits, AquireGold, PetAction, KillBoss, DealDamage, CompleteStage, Block }
public enum CrusadeStatus { inProgress, completed, collectedAward }
public enum RewardType { Gold, Xp, Item }

/// A quest of the day: its row, and the one that a hero has.
public partial class CrusadeDef
{
    public int id;
    public string name, desc;
    public CrusadeType type;
    public CrusadeStatus status;
    public int tier;
    public float goal, goalGrowth, currentValue;
    public Reward? reward;
}

public class Reward
{
    public RewardType type;
    public int amount, growth, id;
}
