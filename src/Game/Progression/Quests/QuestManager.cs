namespace Tormalyn;

/// <summary>
/// A quest for the hero's next runs, until the game is closed. Nobody gives him one: he plays those of
/// <see cref="CrusadeManager"/>.
/// </summary>
public class QuestManager
{
    enum Gift { XP, Gold, Item }

    /// <summary>What a quest may give, by how far the hero has come.</summary>
    static readonly int[][] itemGifts =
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

    /// <summary>A new one is never of the kind of the old one.</summary>
    public void CreateQuest(bool removeCurrent)
    {
        if (GetQuest() is not null && !removeCurrent) return;
        QuestDef[] rows = [.. Game.Data.quests.questData.Where(row => row.questType != GetQuest()?.questType)];
        var row = ZelkUtils.RandomElement(rows);
        int tier = Hero.level / GameDetails.questLevelFactor;
        var quest = new QuestDef(row.name, row.desc, row.questType, (int)row.questValue + tier * row.questValueGrowth,
            row.questValueGrowth);

        // Whoever is at the end of all levels has no use for experience.
        var gift = (Gift)Rng.Range(Hero.level == GameDetails.maxLevel + 1 ? 1 : 0, 3);
        quest.SetReward((int)gift, gift switch
        {
            Gift.XP => tier * 25 + 15,
            Gift.Gold => tier * 175 + 50,
            _ => ZelkUtils.RandomElement(itemGifts[Math.Min(tier, itemGifts.Length - 1)]),
        });
        Hero.curQuest = quest;
    }

    public float GetQuestProgress() => GetQuest() is { } quest ? Math.Min(quest.questProgress / quest.questValue, 1) : 0;

    public string GetQuestDesc() =>
        GetQuest() is { } quest ? quest.desc.Replace("[value]", $"[00FF00]{Invariant.Format(quest.questValue - quest.questProgress)}[-]") : "";

    public void UpdateQuestProgress(float value, int questType)
    {
        if (GetQuest() is { } quest && quest.questType == questType)
            quest.questProgress = Math.Min(quest.questProgress + value, quest.questValue);
    }

    public string GetRewardText()
    {
        if (GetQuest() is not { } quest) return "";
        int amount = (int)MathF.Round(quest.rewardValue);
        return (Gift)quest.rewardType switch
        {
            Gift.Item => $"1x {Game.UseItemM.GetItemById(amount)?.name}",
            Gift.Gold => $"{amount} Gold",
            Gift.XP => $"You have earned {amount} XP",
            _ => "You have earned ",
        };
    }

    public void Reward()
    {
        if (GetQuest() is not { } quest) return;
        int amount = (int)MathF.Round(quest.rewardValue);
        switch ((Gift)quest.rewardType)
        {
            case Gift.Item when Game.UseItemM.GetItemById(amount) is { } item: Game.UseItemM.BoughtItem(item, deductGold: false, 1); break;
            case Gift.Gold: Game.PlayerM.IncreaseCurrency(E.Currency.Gold, amount); break;
            case Gift.XP: Game.PlayerM.ModifyXP(amount); break;
        }
        Game.SoundM.Play2DSound(E.SoundList.AreaComplete);
        Hero.statsOverall[(int)E.StatsOverall.QuestsComplete]++;
        RemoveQuest();
    }
}
