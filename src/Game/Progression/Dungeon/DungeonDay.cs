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
}
