namespace Tormalyn;

/// <summary>Each day has its dungeon, with prizes of its own.</summary>
public static class DailyDungeonLoader
{
    const string began = "dungeonDayBegan";

    /// <summary>After so long the days have gone round.</summary>
    static readonly TimeSpan rotation = TimeSpan.FromDays(7);

    /// <summary>
    /// Heroes from the cloud, until the day is known. The day that this machine saw last says nothing of theirs.
    /// </summary>
    static GameSaveData? fetched;

    /// <summary>
    /// Whether this day is new. A clock that is put back brings no day again, unless it was far wrong before; the next
    /// day comes in any case, even a second time.
    /// </summary>
    public static bool TryStartNewDay(int day, DateTime now)
    {
        var settings = SaveDataManager.Settings;
        // The very first day may have the number that new settings hold anyway.
        if (!Invariant.TryParseDate(Preferences.GetText(began), out var last)) Preferences.Set(began, Invariant.Format(last = now));
        var since = now - last;
        bool isPutBack = since < TimeSpan.Zero && -since < rotation;
        // After a week away the same number has come round again.
        if (!isPutBack && day == settings.dungeonDay && since.TotalDays <= 1) return false;
        Preferences.Set(began, Invariant.Format(now));
        settings.dungeonDay = day;
        SaveDataManager.SaveSettings();
        return !isPutBack;
    }

    internal static void OnCloudHeroesLoaded()
    {
        fetched = SaveDataManager.SaveData;
        if (Game.ServerSettings.IsDownloadSuccess) AllocateDungeonFromSettings();
    }

    /// <summary>
    /// A hero doesn't keep his day. A login since dawn proves it, for that sitting has begun the day for him. Without
    /// one the end of his wait has to do, which is as long as his last run was far.
    /// </summary>
    static bool IsOfToday(PlayerDef hero)
    {
        var dawn = Game.ServerSettings.CurrentTimeUTC + Game.DungeonSettings.TimeRemaining - TimeSpan.FromDays(1);
        if (Invariant.TryParseDate(hero.LoginInfo.LastLoginTime, out var login) && login >= dawn) return true;
        if (!Invariant.TryParseDate(hero.DungeonInfo.LastDungeonExitTime, out var opens)) return false;
        float longestRun = MathF.Min(hero.DungeonInfo.AccumulatedDistance, hero.furthestDailyDungeonDist);
        return opens - dawn - Device.TimeZone.GetUtcOffset(opens) >= DailyDungeonInfo.GetCooldown(longestRun);
    }

    internal static void AllocateDungeonFromSettings()
    {
        int day = Game.DungeonSettings.ActiveDayIndex;
        bool areFetched = fetched == SaveDataManager.SaveData;
        fetched = null;
        if (DailyDungeonLoader.TryStartNewDay(day, Game.ServerSettings.CurrentTimeUTC) || areFetched)
        {
            Log.Info($"New dungeon day: {day}");
            foreach (var hero in SaveDataManager.SaveData.Players)
                if (!areFetched || !IsOfToday(hero)) hero.DungeonInfo.Reset();
            SaveDataManager.SavePlayerData();
        }
        AllocateDungeonDirect(Game.DungeonSettings.ActiveDungeonId, Game.DungeonSettings.ActiveItemId, Game.DungeonSettings.ActiveDistance);
    }

    /// <summary>
    /// One that can't be read closes the daily dungeon. The one before it stays, for a run that may still be going on.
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
        catch (Exception fault)
        {
            Game.LogError($"[Dungeon] Error couldn't load dungeon: {dungeonId} Message: {fault.Message}");
            Game.DungeonSettings.Valid = false;
        }
    }
}
