namespace Tormalyn;

/// <summary>A hero's daily logins, which decide his next login prize.</summary>
public class DailyLoginInfo
{
    /// <summary>
    /// Number of days in a row on which the player logged in, not counting the first day. -1 if the streak was broken.
    /// </summary>
    public int LoginStreak;
    public string? LastLoginTime;

    public int LoginCycle => LoginStreak % 5;
}
