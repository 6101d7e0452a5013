namespace Engine;

/// <summary>Limits how often a countdown updates its text.</summary>
public struct RefreshTimer
{
    /// <summary>The time between two updates. It is short, so that the displayed seconds change evenly.</summary>
    const double intervalSeconds = 0.2;

    double nextTime;

    /// <summary>Returns true the first time, and then once every <see cref="intervalSeconds"/>.</summary>
    public bool TryStartNextInterval()
    {
        if (Time.RealNow < nextTime) return false;
        nextTime = Time.RealNow + intervalSeconds;
        return true;
    }
}
