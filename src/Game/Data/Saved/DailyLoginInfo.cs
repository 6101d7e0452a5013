namespace Tormalyn;

public class DailyLoginInfo
{
    /// <summary>Days in a row after the first; -1 when it was broken.</summary>
    public int LoginStreak;
    public string? LastLoginTime;

    public int LoginCycle => LoginStreak % 5;
}
