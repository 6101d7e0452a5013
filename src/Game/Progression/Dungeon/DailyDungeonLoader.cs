namespace Tormalyn;

/// <summary>Loads the dungeon of the day, and resets the heroes' dungeon progress when a new day starts.</summary>
public static class DailyDungeonLoader
{
    /// <summary>Preferences key of the time when the current dungeon day started.</summary>
    const string dayStartKey = "dungeonDayBegan";

    /// <summary>The time after which the same dungeons are repeated, with the same day numbers.</summary>
    static readonly TimeSpan rotation = TimeSpan.FromDays(7);

    /// <summary>
    /// Heroes that were loaded from the cloud and whose progress hasn't been checked yet. They may have played their
    /// last run on another device, so the day that is saved on this one doesn't apply to them.
    /// </summary>
    static GameSaveData? uncheckedCloudHeroes;

    /// <summary>
    /// Saves the number and start time of the dungeon day if they have changed. Returns true if a new day has started.
    /// Returns false if the system clock was set back by less than a week, so that the player doesn't get a day's
    /// prizes twice.
    /// </summary>
    public static bool TryStartNewDay(int day, DateTime now)
    {
        var settings = SaveDataManager.Settings;
        if (!Invariant.TryParseDate(Preferences.GetText(dayStartKey), out var dayStart))
        {
            // Save the start of the very first day here. If its number is 0, it is equal to the default value in the
            // settings, and the code below would not save anything.
            dayStart = now;
            Preferences.Set(dayStartKey, Invariant.Format(dayStart));
        }

        var elapsed = now - dayStart;
        bool isClockSetBack = elapsed < TimeSpan.Zero && -elapsed < rotation;

        // After a whole week, the number is the same although the day is new.
        bool isSameDay = day == settings.dungeonDay && elapsed.TotalDays <= 1;
        if (!isClockSetBack && isSameDay) return false;

        Preferences.Set(dayStartKey, Invariant.Format(now));
        settings.dungeonDay = day;
        SaveDataManager.SaveSettings();
        return !isClockSetBack;
    }

    internal static void OnCloudHeroesLoaded()
    {
        uncheckedCloudHeroes = SaveDataManager.SaveData;
        if (Game.ServerSettings.IsDownloadSuccess) AllocateDungeonFromSettings();
    }

    /// <summary>
    /// Loads the dungeon from the server's settings. Resets the heroes' progress if a new day has started.
    /// </summary>
    internal static void AllocateDungeonFromSettings()
    {
        var settings = Game.DungeonSettings;
        int day = settings.ActiveDayIndex;
        bool areFromCloud = uncheckedCloudHeroes == SaveDataManager.SaveData;
        uncheckedCloudHeroes = null;

        bool isNewDay = TryStartNewDay(day, Game.ServerSettings.CurrentTimeUTC);
        if (isNewDay || areFromCloud)
        {
            Log.Info($"New dungeon day: {day}");
            foreach (var hero in SaveDataManager.SaveData.Players)
            {
                bool keepsProgress = areFromCloud && IsProgressFromToday(hero);
                if (!keepsProgress) hero.DungeonInfo.Reset();
            }
            SaveDataManager.SavePlayerData();
        }
        AllocateDungeonDirect(settings.ActiveDungeonId, settings.ActiveItemId, settings.ActiveDistance);
    }

    /// <summary>
    /// True if a hero has played in today's dungeon. The saved game doesn't contain the day of his progress, so the day
    /// is derived from other saved times.
    /// </summary>
    static bool IsProgressFromToday(PlayerDef hero)
    {
        var dayStart = Game.ServerSettings.CurrentTimeUTC + Game.DungeonSettings.TimeRemaining - TimeSpan.FromDays(1);

        // If the hero has logged in today, his progress was reset at that time.
        bool hasLoginTime = Invariant.TryParseDate(hero.LoginInfo.LastLoginTime, out var lastLogin);
        if (hasLoginTime && lastLogin >= dayStart) return true;

        // Otherwise use the end of his cooldown. It starts when a run ends, and its length depends on the run's
        // distance.
        if (!Invariant.TryParseDate(hero.DungeonInfo.LastDungeonExitTime, out var cooldownEnd)) return false;
        float maxRunDistance = MathF.Min(hero.DungeonInfo.AccumulatedDistance, hero.furthestDailyDungeonDist);

        // The end of the cooldown is saved in local time, but the start of the day is in UTC.
        var utcOffset = Device.TimeZone.GetUtcOffset(cooldownEnd);
        var cooldownEndAfterDayStart = cooldownEnd - dayStart - utcOffset;
        return cooldownEndAfterDayStart >= DailyDungeonInfo.GetCooldown(maxRunDistance);
    }

    /// <summary>
    /// Loads a dungeon. If it can't be loaded, the daily dungeon is closed. The previous dungeon stays in memory,
    /// because a run in it may still be active.
    /// </summary>
    internal static void AllocateDungeonDirect(int dungeonId, int itemId, float targetDistance)
    {
        try
        {
            var dungeon = new DailyDungeonDef();
            dungeon.LoadAndInit(dungeonId, itemId, targetDistance);
            dungeon.Reset();
            Game.DailyDungeon = dungeon;
            Log.Info($"[Dungeon] Loaded dungeon successfully: {dungeonId}");
        }
        catch (Exception exception)
        {
            Game.LogError($"[Dungeon] Error couldn't load dungeon: {dungeonId} Message: {exception.Message}");
            Game.DungeonSettings.Valid = false;
        }
    }
}
