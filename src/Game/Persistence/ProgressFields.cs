namespace Tormalyn;

/// <summary>How far a hero has come, in one record for each thing he pursues.</summary>
static class ProgressFields
{
    public static void ReadOrWritePets(PetInfo pets, FieldSerializer keys)
    {
        keys.ReadOrWrite("curPet", ref pets.curPet);
        keys.ReadOrWrite("petOrbs", ref pets.petOrbs);
        keys.ReadOrWrite("petLevels", ref pets.petLevels);
        keys.ReadOrWrite("petXP", ref pets.petXP);
        keys.ReadOrWrite("petCharms", ref pets.petCharms);
    }

    public static void ReadOrWriteKeyItems(KeyItemInfo items, FieldSerializer keys)
    {
        keys.ReadOrWrite("keyItems", ref items.keyItems);
        keys.ReadOrWrite("keyItemLevels", ref items.keyItemLevels);
    }

    public static void ReadOrWriteMap(MapInfo map, FieldSerializer keys)
    {
        keys.ReadOrWrite("curNode", ref map.curNode);
        keys.ReadOrWrite("nodeStatus", ref map.nodeStatus);
        keys.ReadOrWrite("modeBest", ref map.modeBest);
        keys.ReadOrWrite("prizesCollected", ref map.prizesCollected);
        keys.ReadOrWrite("modeCompleted", ref map.modeCompleted);
    }

    public static void ReadOrWriteLegend(LegendInfo legend, FieldSerializer keys)
    {
        keys.ReadOrWrite("legendLevel", ref legend.legendLevel);
        keys.ReadOrWrite("legendXP", ref legend.legendXP);
        keys.ReadOrWrite("perkPoints", ref legend.perkPoints);
        keys.ReadOrWrite("perkLevels", ref legend.perkLevels);
    }

    public static void ReadOrWriteLogin(DailyLoginInfo login, FieldSerializer keys)
    {
        keys.ReadOrWrite("LoginStreak", ref login.LoginStreak);
        keys.ReadOrWrite("LastLoginTime", ref login.LastLoginTime);
    }

    public static void ReadOrWriteDungeon(DailyDungeonInfo dungeon, FieldSerializer keys)
    {
        keys.ReadOrWrite("AccumulatedDistance", ref dungeon.AccumulatedDistance);
        keys.ReadOrWrite("AwardedPrizes", ref dungeon.AwardedPrizes);
        keys.ReadOrWrite("LastDungeonExitTime", ref dungeon.LastDungeonExitTime);
    }

    public static void ReadOrWriteQuest(QuestDef quest, FieldSerializer keys)
    {
        keys.ReadOrWrite("name", ref quest.name);
        keys.ReadOrWrite("desc", ref quest.desc);
        keys.ReadOrWrite("questType", ref quest.questType);
        keys.ReadOrWrite("questValue", ref quest.questValue);
        keys.ReadOrWrite("questValueGrowth", ref quest.questValueGrowth);
        keys.ReadOrWrite("rewardType", ref quest.rewardType);
        keys.ReadOrWrite("rewardValue", ref quest.rewardValue);
        keys.ReadOrWrite("questProgress", ref quest.questProgress);
    }

    public static void ReadOrWriteCrusade(CrusadeDef crusade, FieldSerializer keys)
    {
        keys.ReadOrWrite("id", ref crusade.id);
        keys.ReadOrWrite("name", ref crusade.name);
        keys.ReadOrWrite("desc", ref crusade.desc);
        keys.ReadOrWrite("type", ref crusade.type);
        keys.ReadOrWrite("status", ref crusade.status);
        keys.ReadOrWrite("tier", ref crusade.tier);
        keys.ReadOrWrite("goal", ref crusade.goal);
        keys.ReadOrWrite("goalGrowth", ref crusade.goalGrowth);
        keys.ReadOrWrite("currentValue", ref crusade.currentValue);
        keys.ReadOrWrite("reward", ref crusade.reward);
    }

    public static void ReadOrWriteReward(Reward reward, FieldSerializer keys)
    {
        keys.ReadOrWrite("type", ref reward.type);
        keys.ReadOrWrite("amount", ref reward.amount);
        keys.ReadOrWrite("growth", ref reward.growth);
        keys.ReadOrWrite("id", ref reward.id);
    }
}
