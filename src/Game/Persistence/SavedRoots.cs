/*
 * Lists the keys of saved data that belongs to no single hero: the settings, the save with its
 * heroes, the global goal and the player's statistics. The methods follow the nesting of the data:
 * Save names goalInformation and playerServerData, whose keys are in GoalProgress and Statistics,
 * and these lead on to Goal and Statistic. Fields go by reference to the given SavedKeys. The same
 * keys stand in the same order in SharedFields, so a change to one list concerns the other.
 */
namespace Tormalyn;

/// What hangs above the heroes: the settings of the device, and what all heroes share.
static class SavedRoots
{
    public static void Settings(SettingsDef settings, SavedKeys keys)
    {
        keys.Field("musicVolume", ref settings.musicVolume);
        keys.Field("sfxVolume", ref settings.sfxVolume);
        keys.Field("timesPlayed", ref settings.timesPlayed);
        keys.Field("ratingCountdown", ref settings.ratingCountdown);
        keys.Field("adCounter", ref settings.adCounter);
        keys.Field("hasRated", ref settings.hasRated);
        keys.Field("hasLiked", ref settings.hasLiked);
        keys.Field("purchaseRemovedAds", ref settings.purchaseRemovedAds);
        keys.Field("purchaseDoubleXP", ref settings.purchaseDoubleXP);
        keys.Field("purchaseEpicCoinDoubler", ref settings.purchaseEpicCoinDoubler);
        keys.Field("recievedBirthdayPackage", ref settings.recievedBirthdayPackage);
        keys.Field("lastNotificationId", ref settings.lastNotificationId);
        // A hero has a guid key as well. The two are told apart by the record they are in, not by
        // their names.
        keys.Field("guid", ref settings.guid);
        keys.Field("dungeonDay", ref settings.dungeonDay);
        keys.Field("Version", ref settings.Version);
    }

    public static void Save(GameSaveData save, SavedKeys keys)
    {
        // Leads down to the heroes, whose keys are in SavedHero.Keys.
        keys.Field("Players", ref save.Players);
        keys.Field("hasBeenDebug", ref save.hasBeenDebug);
        keys.Field("noPushNotifications", ref save.noPushNotifications);
        keys.Field("sawPushNotificationWarning", ref save.sawPushNotificationWarning);
        keys.Field("playerMetricIDV2", ref save.playerMetricIDV2);
        keys.Field("SessionCount", ref save.SessionCount);
        keys.Field("AverageSessionTime", ref save.AverageSessionTime);
        keys.Field("curSessionTime", ref save.curSessionTime);
        keys.Field("dailyLoginID", ref save.dailyLoginID);
        keys.Field("loginStreak", ref save.loginStreak);
        keys.Field("highestLoginStreak", ref save.highestLoginStreak);
        keys.Field("hasAppActive", ref save.hasAppActive);
        keys.Field("goalInformation", ref save.goalInformation);
        keys.Field("sawConsumableInventory", ref save.sawConsumableInventory);
        keys.Field("sawBuffShop", ref save.sawBuffShop);
        keys.Field("aquiredChestCounts", ref save.aquiredChestCounts);
        keys.Field("playerServerData", ref save.playerServerData);
        keys.Field("playerLBID", ref save.playerLBID);
        keys.Field("LBID", ref save.LBID);
    }

    public static void GoalProgress(GlobalGoalInfo progress, SavedKeys keys)
    {
        keys.Field("progress", ref progress.progress);
        keys.Field("fullProgress", ref progress.fullProgress);
        keys.Field("oldGoal", ref progress.oldGoal);
        keys.Field("hasBeenRewarded", ref progress.hasBeenRewarded);
        keys.Field("sentInParticipationStatus", ref progress.sentInParticipationStatus);
        // The tiers have a key each instead of sharing a list, so a further tier would need a new
        // field and a new line.
        keys.Field("sawTier1RewardNotif", ref progress.sawTier1RewardNotif);
        keys.Field("sawTier2RewardNotif", ref progress.sawTier2RewardNotif);
        keys.Field("sawTier3RewardNotif", ref progress.sawTier3RewardNotif);
        keys.Field("sawGlobalGoalRewardNotif", ref progress.sawGlobalGoalRewardNotif);
    }

    public static void Goal(GlobalGoal goal, SavedKeys keys)
    {
        keys.Field("id", ref goal.id);
        keys.Field("Type", ref goal.Type);
        keys.Field("Active", ref goal.Active);
        keys.Field("Name", ref goal.Name);
        keys.Field("Desc", ref goal.Desc);
        keys.Field("PersonalGoal1", ref goal.PersonalGoal1);
        keys.Field("PersonalGoal2", ref goal.PersonalGoal2);
        keys.Field("PersonalGoal3", ref goal.PersonalGoal3);
        keys.Field("StartDate", ref goal.StartDate);
        keys.Field("EndDate", ref goal.EndDate);
        // Names a value inside the goal, the counterpart of Current, and not the record itself.
        keys.Field("Goal", ref goal.Goal);
        keys.Field("Current", ref goal.Current);
    }

    /// <summary>
    /// A statistic is an entry in OldEntries and not a field, so recording another one needs no new
    /// key here.
    /// </summary>
    public static void Statistics(PlayerServerData statistics, SavedKeys keys)
    {
        keys.Field("OldEntries", ref statistics.OldEntries);
    }

    /// <summary>
    /// The literals "Key" and "Value" name the two fields in the save, while entry.Key is data: it
    /// tells which statistic the entry holds.
    /// </summary>
    public static void Statistic(PlayerSeverEntry entry, SavedKeys keys)
    {
        keys.Field("Key", ref entry.Key);
        keys.Field("Value", ref entry.Value);
    }
}
