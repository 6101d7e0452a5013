using Tests.Ui;
using Tormalyn;

namespace Tests.Online;

/// <summary>Base class for tests in which the game sends its requests to a <see cref="FakeServer"/>.</summary>
public abstract class ServerTestBase : ScreenTestBase
{
    protected readonly FakeServer Server = new();
    readonly IWebClient previousClient = Web.Client;
    readonly RecordingWebClient client = new();

    protected ServerTestBase()
    {
        RunSeconds(AnimationSeconds);
        Endpoints.Server = Server.Address;
        Web.Client = client;
        Server.SetResponse("GetServerTime", Invariant.Format(DayWithoutEvents));
    }

    /// <summary>
    /// Runs some frames, and waits after each one until all requests have a response. So the game's time doesn't pass
    /// while a slow machine handles the requests.
    /// </summary>
    protected void ProcessRequests(int frames = 20)
    {
        for (int i = 0; i < frames; i++)
        {
            bool isDone = SpinWait.SpinUntil(RunFrameAndCheck, TimeSpan.FromSeconds(30));
            Assert.True(isDone, "A request never ended.");
        }

        bool RunFrameAndCheck()
        {
            RunFrames(1);
            return client.Requests.TrueForAll(request => request.IsDone);
        }
    }

    /// <summary>Downloads the given settings, and returns the result of each call of the settings callback.</summary>
    protected List<DownloadFailureReason> DownloadSettings(string document)
    {
        List<DownloadFailureReason> results = [];
        Server.SetResponse("Settings_Live", ServerManager.Decrypt(document));
        Game.Server.Init((settings, success, reason) =>
        {
            results.Add(reason);
            if (success) Game.HandleServerSettings(settings, success, reason);
        });
        ProcessRequests();
        return results;
    }

    public override void Dispose()
    {
        Endpoints.Server = Endpoints.Local;
        Endpoints.XorKey = 0;
        Web.Client = previousClient;
        Server.Dispose();
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// Sends real requests and remembers them. Pings never get a response, so they end after their timeout.
    /// </summary>
    sealed class RecordingWebClient : IWebClient
    {
        readonly HttpWebClient client = new();
        public readonly List<WebRequest> Requests = [];

        public bool IsReachable => true;

        public WebRequest Get(string address) => Record(client.Get(address));

        public WebRequest Post(string address, IReadOnlyList<(string Name, string Value)> fields) =>
            Record(client.Post(address, fields));

        public WebRequest Ping(string address) => new();

        WebRequest Record(WebRequest request)
        {
            Requests.Add(request);
            return request;
        }
    }
}
