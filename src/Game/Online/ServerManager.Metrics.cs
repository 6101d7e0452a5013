namespace Tormalyn;

public partial class ServerManager
{
    public enum TableType { METRIC, LB, PLAYER, GOAL }

    /// <summary>A hero who was once played in a debug build is counted apart for good.</summary>
    public static string GetTable(TableType type)
    {
        if (Dbg.IsDebug && SaveDataManager.SaveData is { } saved) saved.hasBeenDebug = true;
        bool isApart = Dbg.IsDebug || SaveDataManager.SaveData is { hasBeenDebug: true };
        string table = type + (isApart ? "_DEV" : type == TableType.GOAL ? "_ANDROID_IOS" : "_ANDROID");
        if (Dbg.IsDebug) Log.Info("[ServerManager] -- Returning Table: " + table);
        return table;
    }

    public static bool CanReportMetrics() => Instance?.Settings.Misc.ReportMetrics ?? false;

    public static void ReportMetricV2(string name, int amount = 1, bool forcedNow = false)
    {
        if (CanReportMetrics()) MetricTicker.AddMetric(name, amount);
    }

    public static void ReportMultiMetricV2(List<string> names, List<int> amounts, bool forcedNow = false)
    {
        if (names.Count != amounts.Count) return;
        for (int i = 0; i < names.Count; i++) ReportMetricV2(names[i], amounts[i]);
    }
}
