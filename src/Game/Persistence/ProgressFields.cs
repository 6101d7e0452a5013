/*
 * Determines which values of a hero's pets, key items, map, legend, logins, dungeon, quests,
 * crusades and rewards go into a save, with one method for each type. Each line serves both saving
 * and loading, since the field is passed by ref and the serializer decides the direction. The
 * methods hold no state and return nothing: what is read appears in the object passed in, which
 * must not be null.
 */
namespace Tormalyn;

/// <summary>
/// Reads or writes the fields that store a hero's progress, such as his pets, quests and the world map. The keys are
/// part of the save format and must not change.
/// </summary>
static class ProgressFields
{
    /// <summary>
    /// The key petOrbs also occurs in BundleDef, where it is part of an offer. The two don't clash,
    /// because each belongs to a different object.
    /// </summary>
    public static void ReadOrWritePets(PetInfo pets, FieldSerializer fields)
    {
        fields.ReadOrWrite("curPet", ref pets.curPet);
        fields.ReadOrWrite("petOrbs", ref pets.petOrbs);
        fields.ReadOrWrite("petLevels", ref pets.petLevels);
        fields.ReadOrWrite("petXP", ref pets.petXP);
        fields.ReadOrWrite("petCharms", ref pets.petCharms);
    }

    public static void ReadOrWriteKeyItems(KeyItemInfo items, FieldSerializer fields)
    {
        fields.ReadOrWrite("keyItems", ref items.keyItems);
        fields.ReadOrWrite("keyItemLevels", ref items.keyItemLevels);
    }

    public static void ReadOrWriteMap(MapInfo map, FieldSerializer fields)
    {
        fields.ReadOrWrite("curNode", ref map.curNode);
        fields.ReadOrWrite("nodeStatus", ref map.nodeStatus);
        fields.ReadOrWrite("modeBest", ref map.modeBest);
        fields.ReadOrWrite("prizesCollected", ref map.prizesCollected);
        fields.ReadOrWrite("modeCompleted", ref map.modeCompleted);
    }

    public static void ReadOrWriteLegend(LegendInfo legend, FieldSerializer fields)
    {
        fields.ReadOrWrite("legendLevel", ref legend.legendLevel);
        fields.ReadOrWrite("legendXP", ref legend.legendXP);
        fields.ReadOrWrite("perkPoints", ref legend.perkPoints);
        fields.ReadOrWrite("perkLevels", ref legend.perkLevels);
    }

    /// <summary>
    /// The keys here and in ReadOrWriteDungeon start with a capital, unlike the others in this
    /// class. The case is part of the key, so it must not be aligned.
    /// </summary>
    public static void ReadOrWriteLogin(DailyLoginInfo login, FieldSerializer fields)
    {
        fields.ReadOrWrite("LoginStreak", ref login.LoginStreak);
        fields.ReadOrWrite("LastLoginTime", ref login.LastLoginTime);
    }

    public static void ReadOrWriteDungeon(DailyDungeonInfo dungeon, FieldSerializer fields)
    {
        fields.ReadOrWrite("AccumulatedDistance", ref dungeon.AccumulatedDistance);
        fields.ReadOrWrite("AwardedPrizes", ref dungeon.AwardedPrizes);
        fields.ReadOrWrite("LastDungeonExitTime", ref dungeon.LastDungeonExitTime);
    }

    /// <summary>
    /// The task and its reward are stored along with questProgress, so reading replaces them
    /// together and the progress still fits the questValue it was counted against.
    /// </summary>
    public static void ReadOrWriteQuest(QuestDef quest, FieldSerializer fields)
    {
        fields.ReadOrWrite("name", ref quest.name);
        fields.ReadOrWrite("desc", ref quest.desc);
        fields.ReadOrWrite("questType", ref quest.questType);
        fields.ReadOrWrite("questValue", ref quest.questValue);
        fields.ReadOrWrite("questValueGrowth", ref quest.questValueGrowth);
        fields.ReadOrWrite("rewardType", ref quest.rewardType);
        fields.ReadOrWrite("rewardValue", ref quest.rewardValue);
        fields.ReadOrWrite("questProgress", ref quest.questProgress);
    }

    public static void ReadOrWriteCrusade(CrusadeDef crusade, FieldSerializer fields)
    {
        fields.ReadOrWrite("id", ref crusade.id);
        fields.ReadOrWrite("name", ref crusade.name);
        fields.ReadOrWrite("desc", ref crusade.desc);
        fields.ReadOrWrite("type", ref crusade.type);
        fields.ReadOrWrite("status", ref crusade.status);
        fields.ReadOrWrite("tier", ref crusade.tier);
        fields.ReadOrWrite("goal", ref crusade.goal);
        fields.ReadOrWrite("goalGrowth", ref crusade.goalGrowth);
        fields.ReadOrWrite("currentValue", ref crusade.currentValue);
        // A quest has its reward in two plain keys, but a crusade has it in an object whose keys
        // are in ReadOrWriteReward.
        fields.ReadOrWrite("reward", ref crusade.reward);
    }

    /// <summary>
    /// The growth is only passed along and not applied to the amount, so saving and loading
    /// repeatedly doesn't raise the reward.
    /// </summary>
    public static void ReadOrWriteReward(Reward reward, FieldSerializer fields)
    {
        fields.ReadOrWrite("type", ref reward.type);
        fields.ReadOrWrite("amount", ref reward.amount);
        fields.ReadOrWrite("growth", ref reward.growth);
        fields.ReadOrWrite("id", ref reward.id);
    }
}
