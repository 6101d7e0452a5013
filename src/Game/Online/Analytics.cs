namespace Tormalyn;

/// <summary>Tells what players do to whoever counts it. The game never waits for it.</summary>
public static class Analytics
{
    public static void ReportEvent(string name, string field = "", object? value = null) => Services.SendAnalyticsEvent(name, field, value);
}
