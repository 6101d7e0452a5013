namespace Tormalyn;

/// <summary>
/// Manages a single quest that lasts until the game is closed. The game never calls <see cref="CreateQuest"/>, so
/// heroes only have the daily quests of <see cref="CrusadeManager"/>.
/// </summary>
public class QuestManager
{
    enum RewardKind { XP, Gold, Item }

    /// <summary>The possible reward items for each quest tier. The tier depends on the hero's level.</summary>
    static readonly int[][] rewardItems =
    [
        [ItemId.HPPotion, ItemId.ManaPot, ItemId.Bomb],
        [ItemId.HPPotion, ItemId.ManaPot, ItemId.Bomb],
        [ItemId.HPPotion, ItemId.ManaPot, ItemId.WarriorsDrink, ItemId.MagesJuice, ItemId.Bomb, ItemId.HolyGel],
        [ItemId.WarriorsDrink, ItemId.MagesJuice, ItemId.HolyGel, ItemId.ManaVial],
        [ItemId.WarriorsDrink, ItemId.MagesJuice, ItemId.Elixir, ItemId.StarChunk, ItemId.TastyBait],
    ];

    static PlayerDef Hero => PlayerManager.CurPlayer;

    public QuestDef? GetQuest() => Hero.curQuest;
    public void RemoveQuest() => Hero.curQuest = null;
    public void ShowQuestPopup(Action? callBack) => Game.PopupM.SetActivePopup(E.PopupList.Quest, callBack: callBack);

    /// <summary>Gives the hero a random quest. Its type is always different from that of the previous quest.</summary>
    public void CreateQuest(bool removeCurrent)
    {
        if (GetQuest() is not null && !removeCurrent) return;

        int? previousType = GetQuest()?.questType;
        QuestDef[] choices = [.. Game.Data.quests.questData.Where(quest => quest.questType != previousType)];
        var definition = ZelkUtils.RandomElement(choices);
        int tier = Hero.level / GameDetails.questLevelFactor;
        int goal = (int)definition.questValue + tier * definition.questValueGrowth;
        var quest = new QuestDef(
            definition.name, definition.desc, definition.questType, goal, definition.questValueGrowth);
        SetRandomReward(quest, tier);
        Hero.curQuest = quest;
    }

    static void SetRandomReward(QuestDef quest, int tier)
    {
        // Heroes with the highest level, which is maxLevel + 1, can't use experience.
        bool hasMaxLevel = Hero.level == GameDetails.maxLevel + 1;
        var firstKind = hasMaxLevel ? RewardKind.Gold : RewardKind.XP;
        var rewardKind = (RewardKind)Rng.Range((int)firstKind, (int)RewardKind.Item + 1);
        int reward = rewardKind switch
        {
            RewardKind.XP => tier * 25 + 15,
            RewardKind.Gold => tier * 175 + 50,
            _ => ZelkUtils.RandomElement(rewardItems[Math.Min(tier, rewardItems.Length - 1)]),
        };
        quest.SetReward((int)rewardKind, reward);
    }

    /// <summary>Returns the progress of the quest as a fraction of its goal.</summary>
    public float GetQuestProgress()
    {
        if (GetQuest() is not { } quest) return 0;
        return Math.Min(quest.questProgress / quest.questValue, 1);
    }

    public string GetQuestDesc()
    {
        if (GetQuest() is not { } quest) return "";
        string amountLeft = Invariant.Format(quest.questValue - quest.questProgress);
        return quest.desc.Replace("[value]", $"[00FF00]{amountLeft}[-]");
    }

    public void UpdateQuestProgress(float value, int questType)
    {
        if (GetQuest() is not { } quest || quest.questType != questType) return;
        quest.questProgress = Math.Min(quest.questProgress + value, quest.questValue);
    }

    public string GetRewardText()
    {
        if (GetQuest() is not { } quest) return "";

        // Depending on the kind of reward, this is an amount or an item id.
        int value = (int)MathF.Round(quest.rewardValue);
        return (RewardKind)quest.rewardType switch
        {
            RewardKind.Item => $"1x {Game.UseItemM.GetItemById(value)?.name}",
            RewardKind.Gold => $"{value} Gold",
            RewardKind.XP => $"You have earned {value} XP",
            _ => "You have earned ",
        };
    }

    /// <summary>Gives the reward to the hero and removes the quest.</summary>
    public void Reward()
    {
        if (GetQuest() is not { } quest) return;
        int value = (int)MathF.Round(quest.rewardValue);
        switch ((RewardKind)quest.rewardType)
        {
            case RewardKind.Item when Game.UseItemM.GetItemById(value) is { } item:
                Game.UseItemM.BoughtItem(item, deductGold: false, 1);
                break;
            case RewardKind.Gold:
                Game.PlayerM.IncreaseCurrency(E.Currency.Gold, value);
                break;
            case RewardKind.XP:
                Game.PlayerM.ModifyXP(value);
                break;
        }
        Game.SoundM.Play2DSound(E.SoundList.AreaComplete);
        Hero.statsOverall[(int)E.StatsOverall.QuestsComplete]++;
        RemoveQuest();
    }
}
