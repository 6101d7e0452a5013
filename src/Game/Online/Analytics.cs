namespace Tormalyn;

/// <summary>Reports what players do to the analytics service, without waiting for a response.</summary>
public static class Analytics
{
    public static void ReportEvent(string name, string field = "", object? value = null) =>
        Services.SendAnalyticsEvent(name, field, value);
}
