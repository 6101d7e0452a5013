/*
 * Connects the fields of the shared records to their keys, once for both directions.
 * ValueSerializers registers each method with a RecordSerializer, which calls it with a
 * FieldSerializer that either writes or reads. When writing, each call appends a key and a value,
 * in the order of the lines; when reading, the value is looked up by key, so order doesn't matter
 * and a missing key leaves the field unchanged. The declared type of a field selects its
 * serializer, and a type without one causes a NotSupportedException.
 */
namespace Tormalyn;

/// <summary>
/// Reads or writes the fields that all heroes share: the settings, the party quest and the player's statistics. The
/// keys are part of the save format and must not change.
/// </summary>
static class SharedFields
{
    /// <summary>
    /// Nothing here states how many fields there are. FieldSerializer counts the calls, 15 for the
    /// settings, and RecordSerializer puts that number into the header afterwards, so a new line
    /// needs no other change to the count.
    /// </summary>
    public static void ReadOrWriteSettings(SettingsDef settings, FieldSerializer fields)
    {
        fields.ReadOrWrite("musicVolume", ref settings.musicVolume);
        fields.ReadOrWrite("sfxVolume", ref settings.sfxVolume);
        fields.ReadOrWrite("timesPlayed", ref settings.timesPlayed);
        fields.ReadOrWrite("ratingCountdown", ref settings.ratingCountdown);
        fields.ReadOrWrite("adCounter", ref settings.adCounter);
        fields.ReadOrWrite("hasRated", ref settings.hasRated);
        fields.ReadOrWrite("hasLiked", ref settings.hasLiked);
        fields.ReadOrWrite("purchaseRemovedAds", ref settings.purchaseRemovedAds);
        fields.ReadOrWrite("purchaseDoubleXP", ref settings.purchaseDoubleXP);
        fields.ReadOrWrite("purchaseEpicCoinDoubler", ref settings.purchaseEpicCoinDoubler);
        fields.ReadOrWrite("recievedBirthdayPackage", ref settings.recievedBirthdayPackage);
        fields.ReadOrWrite("lastNotificationId", ref settings.lastNotificationId);
        fields.ReadOrWrite("guid", ref settings.guid);
        fields.ReadOrWrite("dungeonDay", ref settings.dungeonDay);
        // The version is a field like the others: it is read last and no line depends on it. A
        // save without this key leaves the value that the settings object already had.
        fields.ReadOrWrite("Version", ref settings.Version);
    }

    public static void ReadOrWriteSave(GameSaveData save, FieldSerializer fields)
    {
        // Each hero is handled by the serializer for PlayerDef. On reading, the array is cut to
        // SaveDataManager.HeroCount elements.
        fields.ReadOrWrite("Players", ref save.Players);
        fields.ReadOrWrite("hasBeenDebug", ref save.hasBeenDebug);
        fields.ReadOrWrite("noPushNotifications", ref save.noPushNotifications);
        fields.ReadOrWrite("sawPushNotificationWarning", ref save.sawPushNotificationWarning);
        fields.ReadOrWrite("playerMetricIDV2", ref save.playerMetricIDV2);
        fields.ReadOrWrite("SessionCount", ref save.SessionCount);
        fields.ReadOrWrite("AverageSessionTime", ref save.AverageSessionTime);
        fields.ReadOrWrite("curSessionTime", ref save.curSessionTime);
        fields.ReadOrWrite("dailyLoginID", ref save.dailyLoginID);
        fields.ReadOrWrite("loginStreak", ref save.loginStreak);
        fields.ReadOrWrite("highestLoginStreak", ref save.highestLoginStreak);
        fields.ReadOrWrite("hasAppActive", ref save.hasAppActive);
        // A null record is saved as null, and reading it sets the field to null. That differs from
        // a missing key, which leaves the existing record in place.
        fields.ReadOrWrite("goalInformation", ref save.goalInformation);
        fields.ReadOrWrite("sawConsumableInventory", ref save.sawConsumableInventory);
        fields.ReadOrWrite("sawBuffShop", ref save.sawBuffShop);
        fields.ReadOrWrite("aquiredChestCounts", ref save.aquiredChestCounts);
        fields.ReadOrWrite("playerServerData", ref save.playerServerData);
        fields.ReadOrWrite("playerLBID", ref save.playerLBID);
        fields.ReadOrWrite("LBID", ref save.LBID);
    }

    public static void ReadOrWriteGoalProgress(GlobalGoalInfo progress, FieldSerializer fields)
    {
        fields.ReadOrWrite("progress", ref progress.progress);
        fields.ReadOrWrite("fullProgress", ref progress.fullProgress);
        // Nests a second record: the serializer for GlobalGoal calls ReadOrWriteGoal with a
        // FieldSerializer of its own, so the keys and the count of the goal stay separate from
        // those of the progress.
        fields.ReadOrWrite("oldGoal", ref progress.oldGoal);
        fields.ReadOrWrite("hasBeenRewarded", ref progress.hasBeenRewarded);
        fields.ReadOrWrite("sentInParticipationStatus", ref progress.sentInParticipationStatus);
        fields.ReadOrWrite("sawTier1RewardNotif", ref progress.sawTier1RewardNotif);
        fields.ReadOrWrite("sawTier2RewardNotif", ref progress.sawTier2RewardNotif);
        fields.ReadOrWrite("sawTier3RewardNotif", ref progress.sawTier3RewardNotif);
        fields.ReadOrWrite("sawGlobalGoalRewardNotif", ref progress.sawGlobalGoalRewardNotif);
    }

    public static void ReadOrWriteGoal(GlobalGoal goal, FieldSerializer fields)
    {
        fields.ReadOrWrite("id", ref goal.id);
        fields.ReadOrWrite("Type", ref goal.Type);
        fields.ReadOrWrite("Active", ref goal.Active);
        fields.ReadOrWrite("Name", ref goal.Name);
        fields.ReadOrWrite("Desc", ref goal.Desc);
        fields.ReadOrWrite("PersonalGoal1", ref goal.PersonalGoal1);
        fields.ReadOrWrite("PersonalGoal2", ref goal.PersonalGoal2);
        fields.ReadOrWrite("PersonalGoal3", ref goal.PersonalGoal3);
        // If a field is a DateTime, the save gets only an empty object for it, and loading leaves
        // the field as it was. Such a date therefore has to come from somewhere other than the
        // save.
        fields.ReadOrWrite("StartDate", ref goal.StartDate);
        fields.ReadOrWrite("EndDate", ref goal.EndDate);
        fields.ReadOrWrite("Goal", ref goal.Goal);
        fields.ReadOrWrite("Current", ref goal.Current);
    }

    /// <summary>
    /// ListSerializer reads the entries by position and never shortens the list. With five entries
    /// in memory and three in the save, the first three are replaced and the last two remain.
    /// </summary>
    public static void ReadOrWriteStatistics(PlayerServerData statistics, FieldSerializer fields)
    {
        fields.ReadOrWrite("OldEntries", ref statistics.OldEntries);
    }

    /// <summary>
    /// On loading, the list gives each entry a fresh object, so a key missing from the data leaves
    /// the value set by the constructor, not that of the entry previously at this position.
    /// </summary>
    public static void ReadOrWriteStatistic(PlayerSeverEntry entry, FieldSerializer fields)
    {
        fields.ReadOrWrite("Key", ref entry.Key);
        fields.ReadOrWrite("Value", ref entry.Value);
    }
}
