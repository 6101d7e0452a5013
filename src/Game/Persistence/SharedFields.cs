namespace Tormalyn;

/// <summary>What hangs above the heroes: the settings of the device, and what all heroes share.</summary>
static class SharedFields
{
    public static void ReadOrWriteSettings(SettingsDef settings, FieldSerializer keys)
    {
        keys.ReadOrWrite("musicVolume", ref settings.musicVolume);
        keys.ReadOrWrite("sfxVolume", ref settings.sfxVolume);
        keys.ReadOrWrite("timesPlayed", ref settings.timesPlayed);
        keys.ReadOrWrite("ratingCountdown", ref settings.ratingCountdown);
        keys.ReadOrWrite("adCounter", ref settings.adCounter);
        keys.ReadOrWrite("hasRated", ref settings.hasRated);
        keys.ReadOrWrite("hasLiked", ref settings.hasLiked);
        keys.ReadOrWrite("purchaseRemovedAds", ref settings.purchaseRemovedAds);
        keys.ReadOrWrite("purchaseDoubleXP", ref settings.purchaseDoubleXP);
        keys.ReadOrWrite("purchaseEpicCoinDoubler", ref settings.purchaseEpicCoinDoubler);
        keys.ReadOrWrite("recievedBirthdayPackage", ref settings.recievedBirthdayPackage);
        keys.ReadOrWrite("lastNotificationId", ref settings.lastNotificationId);
        keys.ReadOrWrite("guid", ref settings.guid);
        keys.ReadOrWrite("dungeonDay", ref settings.dungeonDay);
        keys.ReadOrWrite("Version", ref settings.Version);
    }

    public static void ReadOrWriteSave(GameSaveData save, FieldSerializer keys)
    {
        keys.ReadOrWrite("Players", ref save.Players);
        keys.ReadOrWrite("hasBeenDebug", ref save.hasBeenDebug);
        keys.ReadOrWrite("noPushNotifications", ref save.noPushNotifications);
        keys.ReadOrWrite("sawPushNotificationWarning", ref save.sawPushNotificationWarning);
        keys.ReadOrWrite("playerMetricIDV2", ref save.playerMetricIDV2);
        keys.ReadOrWrite("SessionCount", ref save.SessionCount);
        keys.ReadOrWrite("AverageSessionTime", ref save.AverageSessionTime);
        keys.ReadOrWrite("curSessionTime", ref save.curSessionTime);
        keys.ReadOrWrite("dailyLoginID", ref save.dailyLoginID);
        keys.ReadOrWrite("loginStreak", ref save.loginStreak);
        keys.ReadOrWrite("highestLoginStreak", ref save.highestLoginStreak);
        keys.ReadOrWrite("hasAppActive", ref save.hasAppActive);
        keys.ReadOrWrite("goalInformation", ref save.goalInformation);
        keys.ReadOrWrite("sawConsumableInventory", ref save.sawConsumableInventory);
        keys.ReadOrWrite("sawBuffShop", ref save.sawBuffShop);
        keys.ReadOrWrite("aquiredChestCounts", ref save.aquiredChestCounts);
        keys.ReadOrWrite("playerServerData", ref save.playerServerData);
        keys.ReadOrWrite("playerLBID", ref save.playerLBID);
        keys.ReadOrWrite("LBID", ref save.LBID);
    }

    public static void ReadOrWriteGoalProgress(GlobalGoalInfo progress, FieldSerializer keys)
    {
        keys.ReadOrWrite("progress", ref progress.progress);
        keys.ReadOrWrite("fullProgress", ref progress.fullProgress);
        keys.ReadOrWrite("oldGoal", ref progress.oldGoal);
        keys.ReadOrWrite("hasBeenRewarded", ref progress.hasBeenRewarded);
        keys.ReadOrWrite("sentInParticipationStatus", ref progress.sentInParticipationStatus);
        keys.ReadOrWrite("sawTier1RewardNotif", ref progress.sawTier1RewardNotif);
        keys.ReadOrWrite("sawTier2RewardNotif", ref progress.sawTier2RewardNotif);
        keys.ReadOrWrite("sawTier3RewardNotif", ref progress.sawTier3RewardNotif);
        keys.ReadOrWrite("sawGlobalGoalRewardNotif", ref progress.sawGlobalGoalRewardNotif);
    }

    public static void ReadOrWriteGoal(GlobalGoal goal, FieldSerializer keys)
    {
        keys.ReadOrWrite("id", ref goal.id);
        keys.ReadOrWrite("Type", ref goal.Type);
        keys.ReadOrWrite("Active", ref goal.Active);
        keys.ReadOrWrite("Name", ref goal.Name);
        keys.ReadOrWrite("Desc", ref goal.Desc);
        keys.ReadOrWrite("PersonalGoal1", ref goal.PersonalGoal1);
        keys.ReadOrWrite("PersonalGoal2", ref goal.PersonalGoal2);
        keys.ReadOrWrite("PersonalGoal3", ref goal.PersonalGoal3);
        keys.ReadOrWrite("StartDate", ref goal.StartDate);
        keys.ReadOrWrite("EndDate", ref goal.EndDate);
        keys.ReadOrWrite("Goal", ref goal.Goal);
        keys.ReadOrWrite("Current", ref goal.Current);
    }

    public static void ReadOrWriteStatistics(PlayerServerData statistics, FieldSerializer keys)
    {
        keys.ReadOrWrite("OldEntries", ref statistics.OldEntries);
    }

    public static void ReadOrWriteStatistic(PlayerSeverEntry entry, FieldSerializer keys)
    {
        keys.ReadOrWrite("Key", ref entry.Key);
        keys.ReadOrWrite("Value", ref entry.Value);
    }
}
