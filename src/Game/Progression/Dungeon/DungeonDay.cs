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
        if (day == settings.dungeonDay) return false;
        if (Plain.TryDate(Preferences.Text(began), out var last) && now < last && last - now < rotation) return false;
        Preferences.Set(began, Plain.Text(now));
        settings.dungeonDay = day;
        return true;
    }
}
