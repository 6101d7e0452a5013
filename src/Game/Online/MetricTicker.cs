namespace Tormalyn;

/// <summary>Counts that wait to be sent, in the order in which their names first came.</summary>
public static class MetricTicker
{
    static readonly List<(string Name, int Value)> metrics = [];

    public static void AddMetric(string name, int value)
    {
        int known = metrics.FindIndex(metric => metric.Name == name);
        if (known < 0) metrics.Add((name, value));
        else metrics[known] = (name, metrics[known].Value + value);
    }

    /// <summary>Nobody reads the answer.</summary>
    public static void SendOverMetrics()
    {
        if (metrics.Count == 0) return;
        Web.Client.Post(Endpoints.Metrics, [("MetricToTable", ServerManager.GetTable(ServerManager.TableType.METRIC)),
            .. metrics.Where(static metric => metric.Value != 0).Select(static metric => (metric.Name, metric.Value.ToString()))]);
        metrics.Clear();
        if (Dbg.IsDebug) Log.Info("[ServerManager] -- Sent Over Metrics");
    }

    public static void Clear() => metrics.Clear();
}
