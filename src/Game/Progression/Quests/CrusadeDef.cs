namespace Tormalyn;

public enum CrusadeType
{
    Run, Kill, Cast, Use, DungeonFloor, CriticalHits, AquireGold, PetAction, KillBoss, DealDamage, CompleteStage, Block,
}
public enum CrusadeStatus { inProgress, completed, collectedAward }
public enum RewardType { Gold, Xp, Item }

public class Reward
{
    public RewardType type;
    public int amount, growth, id;
}

/// <summary>
/// A quest of the day: its row, and the one that a hero has. The names of its fields are keys of saved games.
/// </summary>
public class CrusadeDef
{
    public int id;
    public string name, desc;
    public CrusadeType type;
    public CrusadeStatus status;
    public int tier;
    public float goal, goalGrowth, currentValue;
    public Reward? reward;

    public float Progress => currentValue / goal;

    public string DescToString() => desc.Replace("[value]", $"[00FF00]{(int)MathF.Round(Math.Clamp(goal - currentValue, 0, goal))}[-]");

    public string RewardToString()
    {
        const string congrats = "Congrats! You recieved ";
        return reward switch
        {
            { type: RewardType.Gold } => $"{congrats}{reward.amount} Gold!",
            { type: RewardType.Xp } => $"{congrats}{reward.amount} Experience!",
            { type: RewardType.Item } =>
                $"{congrats}{reward.amount} {Game.UseItemM.GetItemById(reward.id)?.name}{(reward.amount > 1 ? "s" : "")} !",
            _ => congrats,
        };
    }

    /// <summary>Once.</summary>
    public void RewardPlayer()
    {
        if (status == CrusadeStatus.collectedAward) return;
        status = CrusadeStatus.collectedAward;
        switch (reward)
        {
            case { type: RewardType.Gold }: Game.PlayerM.IncreaseCurrency(E.Currency.Gold, reward.amount); break;
            case { type: RewardType.Xp }: Game.PlayerM.ModifyXP(reward.amount); break;
            case { type: RewardType.Item } when Game.UseItemM.GetItemById(reward.id) is { } item:
                Game.UseItemM.BoughtItem(item, deductGold: false, reward.amount);
                break;
        }
    }
}
