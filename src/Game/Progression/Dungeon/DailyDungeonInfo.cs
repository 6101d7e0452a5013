namespace Tormalyn;

/// <summary>
/// A hero's day in the dungeon. After each run it stays closed for a while. The names of its fields are keys of saved
/// games.
/// </summary>
public class DailyDungeonInfo
{
    /// <summary>Nobody has to wait longer than the dungeon lasts. If it looks so, the clock was put back.</summary>
    static readonly TimeSpan longestWait = TimeSpan.FromDays(1);

    /// <summary>Meters of the whole day.</summary>
    public float AccumulatedDistance;
    public int AwardedPrizes;

    /// <summary>When it may be entered again.</summary>
    public string? LastDungeonExitTime;

    /// <summary>The further he has run, the longer.</summary>
    public static TimeSpan GetCooldown(float meters)
    {
        var wait = TimeSpan.FromSeconds((int)(meters + 0.5f) * Game.kDungeonSecondsPerMeter);
        return wait < longestWait ? wait : longestWait;
    }

    public void SetLastExitTime(DateTime Time) => LastDungeonExitTime = Invariant.Format(Time);

    public void Reset() => (AccumulatedDistance, AwardedPrizes, LastDungeonExitTime) = (0, 0, "");

    public int GetSecondsTillNextRun()
    {
        if (!Invariant.TryParseDate(LastDungeonExitTime, out var opens)) return 0;
        var left = opens - Device.Now;
        return left <= TimeSpan.Zero || left > longestWait ? 0 : (int)left.TotalSeconds;
    }
}
