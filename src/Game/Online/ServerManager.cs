namespace Tormalyn;

public enum DownloadFailureReason
{
    None, FailedToGetTime, FailedToParseTime, FailedToDownloadSettings, FailedToParseJSON,
}

/// <summary>A form that was sent to the server, and the function that handles the response.</summary>
public sealed record WWWFormRequest(WebRequest www, Action<bool, string>? callback);

/// <summary>
/// Communicates with the publisher's server in the background. The game also works without a connection.
/// </summary>
public partial class ServerManager : Component
{
    public delegate void SettingsDelegate(GameServerSettings? Settings, bool Success, DownloadFailureReason Reason);

    /// <summary>The number of times that a failed download is tried again.</summary>
    const int retryCount = 5;
    const float retrySeconds = 1;

    public static ServerManager Instance;
    public static readonly Queue<WWWFormRequest> FormRequests = [];

    public GameServerSettings Settings = new();
    public SettingsDelegate? SettingsCallback;

    protected override bool RunsWhilePaused => true;

    public void Init(SettingsDelegate SettingsCallbackHandler)
    {
        Instance = this;
        SettingsCallback = SettingsCallbackHandler;
        CurrentGlobalGoal = null;
        FormRequests.Clear();
        notifsOnClose.Clear();
        MetricTicker.Clear();
        StartRoutine(DownloadSettingsCR());
    }

    /// <summary>Handles at most one response per frame, in the order in which the forms were sent.</summary>
    protected override void OnFrame()
    {
        if (!FormRequests.TryPeek(out var request) || !request.www.IsDone) return;

        FormRequests.Dequeue();
        bool success = request.www is { Error: "", Text.Length: > 0 };
        if (!success) Log.Info("[ServerManager] Recieved Error: " + request.www.Error);
        request.callback?.Invoke(success, success ? request.www.Text : "");
    }

    static void PostForm(string address, Action<bool, string>? callback, params (string, string)[] fields) =>
        FormRequests.Enqueue(new(Web.Client.Post(address, fields), callback));

    /// <summary>Downloads a text with the default number of tries.</summary>
    IEnumerator<Wait> DownloadCR(string url, Action<string?> onResult) =>
        DownloadFileCR(url, currentTries: 0, retryCount, retrySeconds, onResult);

    /// <summary>Downloads a text. Passes null to <paramref name="setValue"/> if all tries have failed.</summary>
    public IEnumerator<Wait> DownloadFileCR(
        string url, int currentTries, int totalTries, float waitBetweenPings, Action<string?> setValue)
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

            string waitText = Invariant.Format(waitBetweenPings);
            Log.Info($"[Server] ERROR: failed to download from {url}. Waiting {waitText} seconds to try again");
            yield return Wait.Seconds(waitBetweenPings);
        }

        Log.Info("Exceeded maximum number of tries to download the data from the server. " + url);
        setValue(null);
    }

    public void PingServerForTime()
    {
        StartRoutine(DownloadCR(Endpoints.Time, OnDownloaded));

        void OnDownloaded(string? text)
        {
            if (text is null)
            {
                Settings.EstablishedValidTime = false;
                Log.Info("[Server] ERROR couldn't fetch time value");
                return;
            }

            Settings.EstablishedValidTime = TryParseServerTime(text, out Settings.CurrentTimeUTC);
            string result = Settings.EstablishedValidTime ? "SUCCESS parsed time value" : "ERROR parse time value";
            Log.Info($"[Server] {result}: {text}");
        }
    }

    /// <summary>Downloads the server's time as text. Passes null to the callback if all tries have failed.</summary>
    public Routine GetTime(Action<string?> setTime) => StartRoutine(DownloadCR(Endpoints.Time, setTime));

    public static void PingTest(Action? OnSuccess) => PingTest(OnSuccess, ShowOfflineMessage);

    public static void ShowOfflineMessage() =>
        Game.PopupM.ShowNotice("ERROR", "Couldn't establish internet connection");

    /// <summary>Checks whether the device is online, and then calls one of the functions.</summary>
    public static void PingTest(Action? OnSuccess, Action? OnFailure) =>
        Instance.StartRoutine(PingTestCR(OnSuccess, OnFailure));

    static IEnumerator<Wait> PingTestCR(Action? onSuccess, Action? onFailure)
    {
        float[] timeouts = [2, 1.5f, 1, 0.5f];
        // Intended: a network connection is enough, even if no address responds, because many networks block pings.
        bool success = Web.Client.IsReachable;

        // The first address is always pinged, and the others only until one of them responds.
        for (int i = 0; i < timeouts.Length; i++)
        {
            if (i > 0 && success) break;

            var ping = Web.Client.Ping(Endpoints.PingAddresses[i]);
            float elapsed = 0;
            while (!ping.IsDone && elapsed < timeouts[i])
            {
                yield return Wait.Frame;
                elapsed += Time.DeltaTime;
            }

            success |= ping.IsDone;
            if (!success) Log.Info($"[Server] Ping Test {i + 1} Failed");
        }

        if (success) Log.Info("[Server] Ping Test Success!");
        var callback = success ? onSuccess : onFailure;
        callback?.Invoke();
    }
}
