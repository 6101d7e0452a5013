namespace Tormalyn;

public enum DownloadFailureReason { None, FailedToGetTime, FailedToParseTime, FailedToDownloadSettings, FailedToParseJSON }

/// <summary>A posted form and who hears its answer.</summary>
public sealed record WWWFormRequest(WebRequest www, Action<bool, string>? callback);

/// <summary>Speaks with the publisher's services. The game never waits for them.</summary>
public partial class ServerManager : Component
{
    public delegate void SettingsDelegate(GameServerSettings? Settings, bool Success, DownloadFailureReason Reason);

    /// <summary>Downloads are tried six times, a second apart.</summary>
    const int lastTry = 5;
    const float pause = 1;

    public static ServerManager Instance;
    public static readonly Queue<WWWFormRequest> FormRequests = [];

    public GameServerSettings Settings = new();
    public SettingsDelegate? SettingsCallback;

    /// <summary>Answers come whether or not the run is paused.</summary>
    protected override bool RunsWhilePaused => true;

    public void Init(SettingsDelegate SettingsCallbackHandler)
    {
        (Instance, SettingsCallback, CurrentGlobalGoal) = (this, SettingsCallbackHandler, null);
        FormRequests.Clear();
        notifsOnClose.Clear();
        MetricTicker.Clear();
        StartRoutine(DownloadSettingsCR());
    }

    /// <summary>One answer a frame, in the order in which they were asked for.</summary>
    protected override void OnFrame()
    {
        if (!FormRequests.TryPeek(out var first) || !first.www.IsDone) return;
        FormRequests.Dequeue();
        bool success = first.www is { Error: "", Text.Length: > 0 };
        if (!success) Log.Info("[ServerManager] Recieved Error: " + first.www.Error);
        first.callback?.Invoke(success, success ? first.www.Text : "");
    }

    static void Ask(string address, Action<bool, string>? callback, params (string, string)[] fields) =>
        FormRequests.Enqueue(new(Web.Client.Post(address, fields), callback));

    /// <summary>Hands over the text, or none after the last try.</summary>
    public IEnumerator<Wait> DownloadFileCR(string url, int currentTries, int totalTries, float waitBetweenPings, Action<string?> setValue)
    {
        for (; currentTries <= totalTries; currentTries++)
        {
            var request = Web.Client.Get(url);
            while (!request.IsDone) yield return Wait.Frame;
            if (request.Error == "")
            {
                setValue(request.Text);
                yield break;
            }
            Log.Info($"[Server] ERROR: failed to download from {url}. Waiting {Invariant.Format(waitBetweenPings)} seconds to try again");
            yield return Wait.Seconds(waitBetweenPings);
        }
        Log.Info("Exceeded maximum number of tries to download the data from the server. " + url);
        setValue(null);
    }

    public void PingServerForTime() => StartRoutine(DownloadFileCR(Endpoints.Time, 0, lastTry, pause, text =>
    {
        Settings.EstablishedValidTime = text is not null && TryParseServerTime(text, out Settings.CurrentTimeUTC);
        if (text is null) Log.Info("[Server] ERROR couldn't fetch time value");
        else
            Log.Info((Settings.EstablishedValidTime ? "[Server] SUCCESS parsed time value: " : "[Server] ERROR parse time value: ") + text);
    }));

    /// <summary>The server's time as it is written.</summary>
    public Routine GetTime(Action<string?> setTime) => StartRoutine(DownloadFileCR(Endpoints.Time, 0, lastTry, pause, setTime));

    public static void PingTest(Action? OnSuccess) => PingTest(OnSuccess, ShowOfflineMessage);

    public static void ShowOfflineMessage() => Game.PopupM.ShowNotice("ERROR", "Couldn't establish internet connection");

    public static void PingTest(Action? OnSuccess, Action? OnFailure) => Instance.StartRoutine(PingTestCR(OnSuccess, OnFailure));

    static IEnumerator<Wait> PingTestCR(Action? onSuccess, Action? onFailure)
    {
        float[] longest = [2, 1.5f, 1, 0.5f];
        bool success = Web.Client.IsReachable;
        for (int i = 0; i < longest.Length && (i == 0 || !success); i++)
        {
            var ping = Web.Client.Ping(Endpoints.PingAddresses[i]);
            for (float waited = 0; !ping.IsDone && waited < longest[i]; waited += Time.DeltaTime) yield return Wait.Frame;
            success |= ping.IsDone;
            if (!success) Log.Info($"[Server] Ping Test {i + 1} Failed");
        }
        if (success) Log.Info("[Server] Ping Test Success!");
        (success ? onSuccess : onFailure)?.Invoke();
    }
}
