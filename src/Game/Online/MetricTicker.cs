namespace Tormalyn;

/// <summary>
/// Adds up the game's statistics until they are sent to the server. They are sent in the order in which they were first
/// added.
/// </summary>
public static class MetricTicker
{
    static readonly List<(string Name, int Value)> metrics = [];

    public static void AddMetric(string name, int value)
    {
        int index = metrics.FindIndex(metric => metric.Name == name);
        if (index < 0) metrics.Add((name, value));
        else metrics[index] = (name, metrics[index].Value + value);
    }

    /// <summary>Sends all statistics without waiting for a response, and clears them.</summary>
    public static void SendOverMetrics()
    {
        if (metrics.Count == 0) return;

        string table = ServerManager.GetTable(ServerManager.TableType.METRIC);
        var changedMetrics = metrics.Where(static metric => metric.Value != 0);
        Web.Client.Post(Endpoints.Metrics,
        [
            ("MetricToTable", table),
            .. changedMetrics.Select(static metric => (metric.Name, metric.Value.ToString())),
        ]);
        metrics.Clear();
        if (Dbg.IsDebug) Log.Info("[ServerManager] -- Sent Over Metrics");
    }

    public static void Clear() => metrics.Clear();
}
