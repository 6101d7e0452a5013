namespace Tormalyn;

/// <summary>Reports the game's statistics to the server.</summary>
public partial class ServerManager
{
    public enum TableType { METRIC, LB, PLAYER, GOAL }

    /// <summary>
    /// Returns the name of a table on the server. Saves that were ever used in a debug build have separate tables, so
    /// that they don't distort the statistics of normal players.
    /// </summary>
    public static string GetTable(TableType type)
    {
        if (Dbg.IsDebug && SaveDataManager.SaveData is { } save) save.hasBeenDebug = true;

        bool usesDebugTable = Dbg.IsDebug || SaveDataManager.SaveData is { hasBeenDebug: true };
        string suffix = type == TableType.GOAL ? "_ANDROID_IOS" : "_ANDROID";
        string table = type + (usesDebugTable ? "_DEV" : suffix);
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
