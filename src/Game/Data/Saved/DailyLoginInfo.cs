namespace Tormalyn;

public class DailyLoginInfo
{
    /// Days in a row after the first; -1 when it was broken.
    public int LoginStreak;
    public string? LastLoginTime;

    public int LoginCycle => LoginStreak % 5;
}
