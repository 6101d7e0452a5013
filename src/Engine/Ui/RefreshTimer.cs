namespace Engine;

/// <summary>Limits how often a countdown writes its text.</summary>
public struct RefreshTimer
{
    /// <summary>Short enough that the displayed seconds change evenly.</summary>
    const double IntervalSeconds = 0.2;

    double nextTime;

    /// <summary>Returns true the first time, and then once every <see cref="IntervalSeconds"/>.</summary>
    public bool TryStartNextInterval()
    {
        if (Time.RealNow < nextTime) return false;
        nextTime = Time.RealNow + IntervalSeconds;
        return true;
    }
}
