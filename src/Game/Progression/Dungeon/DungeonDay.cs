namespace Tormalyn;

/// Each day has its dungeon, with prizes of its own.
public static class DungeonDay
{
    const string began = "dungeonDayBegan";

    /// After so long the days have gone round.
    static readonly TimeSpan rotation = TimeSpan.FromDays(7);

    /// True once for each new day. A clock that is put back brings no day again, unless it was far wrong before.
    public static bool HasBegun(int day, DateTime now)
    {
        var settings = SaveDataManager.Settings;
        // The very first day may have the number that new settings hold anyway.
        if (!Plain.TryDate(Preferences.Text(began), out var last)) Preferences.Set(began, Plain.Text(last = now));
        var since = now - last;
        // After a week away the same number has come round again.
        if (day == settings.dungeonDay && since.TotalDays <= 1) return false;
        if (since < TimeSpan.Zero && -since < rotation) return false;
        Preferences.Set(began, Plain.Text(now));
        settings.dungeonDay = day;
        return true;
    }

    internal static void AllocateDungeonFromSettings()
    {
        int day = Game.DungeonSettings.ActiveDayIndex;
        if (DungeonDay.HasBegun(day, Game.ServerSettings.CurrentTimeUTC))
        {
            Log.Info($"New dungeon day: {day}");
            foreach (var hero in SaveDataManager.SaveData.Players) hero.DungeonInfo.Reset();
            SaveDataManager.SaveSettings();
            SaveDataManager.SavePlayerData();
        }
        AllocateDungeonDirect(Game.DungeonSettings.ActiveDungeonId, Game.DungeonSettings.ActiveItemId, Game.DungeonSettings.ActiveDistance);
    }

    /// One that can't be read closes the daily dungeon. The one before it stays, for a run that may still be going on.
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
