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
/// A daily quest. Used both for the definitions in <see cref="CrusadeManager.data"/> and for the quests of a hero. The
/// field names are keys in saved games.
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

    /// <summary>Returns the description with the amount that is left to do.</summary>
    public string DescToString()
    {
        int amountLeft = (int)MathF.Round(Math.Clamp(goal - currentValue, 0, goal));
        return desc.Replace("[value]", $"[00FF00]{amountLeft}[-]");
    }

    public string RewardToString()
    {
        const string congratulations = "Congrats! You recieved ";
        switch (reward?.type)
        {
            case RewardType.Gold:
                return $"{congratulations}{reward.amount} Gold!";
            case RewardType.Xp:
                return $"{congratulations}{reward.amount} Experience!";
            case RewardType.Item:
                string? itemName = Game.UseItemM.GetItemById(reward.id)?.name;
                string plural = reward.amount > 1 ? "s" : "";
                return $"{congratulations}{reward.amount} {itemName}{plural} !";
            default:
                return congratulations;
        }
    }

    /// <summary>Gives the reward to the current hero, unless he already has it.</summary>
    public void RewardPlayer()
    {
        if (status == CrusadeStatus.collectedAward) return;
        status = CrusadeStatus.collectedAward;
        switch (reward?.type)
        {
            case RewardType.Gold:
                Game.PlayerM.IncreaseCurrency(E.Currency.Gold, reward.amount);
                break;
            case RewardType.Xp:
                Game.PlayerM.ModifyXP(reward.amount);
                break;
            case RewardType.Item when Game.UseItemM.GetItemById(reward.id) is { } item:
                Game.UseItemM.BoughtItem(item, deductGold: false, reward.amount);
                break;
        }
    }
}
