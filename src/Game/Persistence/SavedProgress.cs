/*
 * Lists the saved keys of the records that make up a hero's progress, with one method for each
 * record type. A method passes the fields of its record by reference to the given SavedKeys, in a
 * fixed order and without state of its own. It doesn't descend into nested records: the reward of
 * a crusade is passed on whole.
 */
namespace Tormalyn;

/// How far a hero has come, in one record for each thing he pursues.
static class SavedProgress
{
    public static void Pets(PetInfo pets, SavedKeys keys)
    {
        keys.Field("curPet", ref pets.curPet);
        keys.Field("petOrbs", ref pets.petOrbs);
        keys.Field("petLevels", ref pets.petLevels);
        keys.Field("petXP", ref pets.petXP);
        keys.Field("petCharms", ref pets.petCharms);
    }

    public static void KeyItems(KeyItemInfo items, SavedKeys keys)
    {
        keys.Field("keyItems", ref items.keyItems);
        keys.Field("keyItemLevels", ref items.keyItemLevels);
    }

    public static void Map(MapInfo map, SavedKeys keys)
    {
        keys.Field("curNode", ref map.curNode);
        keys.Field("nodeStatus", ref map.nodeStatus);
        keys.Field("modeBest", ref map.modeBest);
        keys.Field("prizesCollected", ref map.prizesCollected);
        keys.Field("modeCompleted", ref map.modeCompleted);
    }

    public static void Legend(LegendInfo legend, SavedKeys keys)
    {
        keys.Field("legendLevel", ref legend.legendLevel);
        keys.Field("legendXP", ref legend.legendXP);
        keys.Field("perkPoints", ref legend.perkPoints);
        keys.Field("perkLevels", ref legend.perkLevels);
    }

    /// <summary>
    /// LoginStreak begins with a capital here, while SavedRoots.Save has a loginStreak of its own.
    /// They are two values in two records, so neither spelling may be aligned with the other.
    /// </summary>
    public static void Login(DailyLoginInfo login, SavedKeys keys)
    {
        keys.Field("LoginStreak", ref login.LoginStreak);
        keys.Field("LastLoginTime", ref login.LastLoginTime);
    }

    public static void Dungeon(DailyDungeonInfo dungeon, SavedKeys keys)
    {
        keys.Field("AccumulatedDistance", ref dungeon.AccumulatedDistance);
        keys.Field("AwardedPrizes", ref dungeon.AwardedPrizes);
        keys.Field("LastDungeonExitTime", ref dungeon.LastDungeonExitTime);
    }

    /// <summary>
    /// The text, target and growth of the quest are listed next to questProgress, so a saved quest
    /// describes itself and needs no id.
    /// </summary>
    public static void Quest(QuestDef quest, SavedKeys keys)
    {
        keys.Field("name", ref quest.name);
        keys.Field("desc", ref quest.desc);
        keys.Field("questType", ref quest.questType);
        keys.Field("questValue", ref quest.questValue);
        keys.Field("questValueGrowth", ref quest.questValueGrowth);
        keys.Field("rewardType", ref quest.rewardType);
        keys.Field("rewardValue", ref quest.rewardValue);
        keys.Field("questProgress", ref quest.questProgress);
    }

    public static void Crusade(CrusadeDef crusade, SavedKeys keys)
    {
        keys.Field("id", ref crusade.id);
        keys.Field("name", ref crusade.name);
        keys.Field("desc", ref crusade.desc);
        keys.Field("type", ref crusade.type);
        keys.Field("status", ref crusade.status);
        keys.Field("tier", ref crusade.tier);
        keys.Field("goal", ref crusade.goal);
        keys.Field("goalGrowth", ref crusade.goalGrowth);
        keys.Field("currentValue", ref crusade.currentValue);
        // The keys inside the reward are those in the method Reward. A quest, in contrast, has
        // rewardType and rewardValue directly among its own keys.
        keys.Field("reward", ref crusade.reward);
    }

    /// <summary>
    /// The method can share its name with its parameter's type, because C# ignores methods where it
    /// looks up a type. The keys id and type also occur in Crusade, which is no clash, since they
    /// belong to different records.
    /// </summary>
    public static void Reward(Reward reward, SavedKeys keys)
    {
        keys.Field("type", ref reward.type);
        keys.Field("amount", ref reward.amount);
        keys.Field("growth", ref reward.growth);
        keys.Field("id", ref reward.id);
    }
}
