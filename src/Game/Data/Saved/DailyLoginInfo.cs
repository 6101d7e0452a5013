namespace Tormalyn;

/// <summary>A hero's daily logins, which decide his next login prize.</summary>
public class DailyLoginInfo
{
    /// <summary>
    /// Number of days in a row on which the player logged in, not counting the first day. -1 if the streak was broken.
    /// </summary>
    public int LoginStreak;
    public string? LastLoginTime;

    /// <summary>The number of the next login prize. The prizes 0 to 4 are given in turn.</summary>
    public int LoginCycle => LoginStreak % 5;
}
