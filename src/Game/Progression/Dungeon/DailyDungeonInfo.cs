namespace Tormalyn;

/// <summary>
/// A hero's progress in today's daily dungeon, and the time until he may enter it again. The field names are keys in
/// saved games.
/// </summary>
public class DailyDungeonInfo
{
    /// <summary>Maximum cooldown, because a new dungeon starts every day.</summary>
    static readonly TimeSpan maxCooldown = TimeSpan.FromDays(1);

    /// <summary>Meters that the hero has run in the dungeon today.</summary>
    public float AccumulatedDistance;
    public int AwardedPrizes;

    /// <summary>
    /// The time when the hero may enter the dungeon again (not the time when he left it, despite the name).
    /// </summary>
    public string? LastDungeonExitTime;

    /// <summary>Returns the cooldown after a run. It is longer if the hero has run further.</summary>
    public static TimeSpan GetCooldown(float meters)
    {
        var cooldown = TimeSpan.FromSeconds((int)(meters + 0.5f) * Game.kDungeonSecondsPerMeter);
        return cooldown < maxCooldown ? cooldown : maxCooldown;
    }

    public void SetLastExitTime(DateTime Time) => LastDungeonExitTime = Invariant.Format(Time);

    public void Reset()
    {
        AccumulatedDistance = 0;
        AwardedPrizes = 0;
        LastDungeonExitTime = "";
    }

    public int GetSecondsTillNextRun()
    {
        if (!Invariant.TryParseDate(LastDungeonExitTime, out var cooldownEnd)) return 0;
        var timeLeft = cooldownEnd - Device.Now;

        // A longer cooldown than the maximum means that the system clock was set back.
        if (timeLeft <= TimeSpan.Zero || timeLeft > maxCooldown) return 0;
        return (int)timeLeft.TotalSeconds;
    }
}
