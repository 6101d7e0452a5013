namespace Engine;

/// Limits how often a countdown writes its text.
public struct RefreshTimer
{
    /// Short enough that the displayed seconds change evenly.
    const double IntervalSeconds = 0.2;

    double nextTime;

    /// Returns true the first time, and then once every `IntervalSeconds`.
    public bool TryStartNextInterval()
    {
        if (Time.RealNow < nextTime) return false;
        nextTime = Time.RealNow + IntervalSeconds;
        return true;
    }
}
