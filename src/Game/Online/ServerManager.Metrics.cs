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
        var save = SaveDataManager.SaveData;
        if (Dbg.IsDebug && save is not null) save.hasBeenDebug = true;

        string suffix = type == TableType.GOAL ? "_ANDROID_IOS" : "_ANDROID";
        bool usesDebugTable = Dbg.IsDebug || save is { hasBeenDebug: true };
        if (usesDebugTable) suffix = "_DEV";

        string table = type + suffix;
        if (Dbg.IsDebug) Log.Info("[ServerManager] -- Returning Table: " + table);
        return table;
    }

    public static bool CanReportMetrics() => Instance?.Settings.Misc.ReportMetrics ?? false;

    /// <param name="forcedNow">Has no effect, because metrics are always sent together.</param>
    public static void ReportMetricV2(string name, int amount = 1, bool forcedNow = false)
    {
        if (CanReportMetrics()) MetricTicker.AddMetric(name, amount);
    }

    /// <summary>Reports several metrics. Each name belongs to the amount with the same index.</summary>
    /// <param name="forcedNow">Has no effect, because metrics are always sent together.</param>
    public static void ReportMultiMetricV2(List<string> names, List<int> amounts, bool forcedNow = false)
    {
        if (names.Count != amounts.Count) return;

        for (int i = 0; i < names.Count; i++) ReportMetricV2(names[i], amounts[i]);
    }
}
