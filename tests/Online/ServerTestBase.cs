using Tests.Ui;
using Tormalyn;

namespace Tests.Online;

/// <summary>The game with a server's address set: all that it asks goes over the wire.</summary>
public abstract class ServerTestBase : ScreenTestBase
{
    protected readonly FakeServer Server = new();
    readonly IWebClient home = Web.Client;
    readonly Watched wire = new();

    protected ServerTestBase()
    {
        RunSeconds(AnimationSeconds);
        (Endpoints.Server, Web.Client) = (Server.Address, wire);
        Server.SetResponse("GetServerTime", Invariant.Format(DayWithoutEvents));
    }

    /// <summary>Plays some frames. The game's time waits for the wire, however busy the machine is.</summary>
    protected void ProcessRequests(int frames = 20)
    {
        for (int i = 0; i < frames; i++)
        {
            Assert.True(SpinWait.SpinUntil(() =>
            {
                RunFrames(1);
                return wire.Requests.TrueForAll(request => request.IsDone);
            }, TimeSpan.FromSeconds(30)),
                "A request never ended.");
        }
    }

    /// <summary>Starts the download anew, and gives all that the callback heard.</summary>
    protected List<DownloadFailureReason> DownloadSettings(string document)
    {
        List<DownloadFailureReason> heard = [];
        Server.SetResponse("Settings_Live", ServerManager.Decrypt(document));
        Game.Server.Init((settings, success, reason) =>
        {
            heard.Add(reason);
            if (success) Game.HandleServerSettings(settings, success, reason);
        });
        ProcessRequests();
        return heard;
    }

    public override void Dispose()
    {
        (Endpoints.Server, Endpoints.XorKey, Web.Client) = (Endpoints.Local, 0, home);
        Server.Dispose();
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// The real client, with a list of what it has sent. Pings get lost, so that each test of the connection takes two
    /// seconds.
    /// </summary>
    sealed class Watched : IWebClient
    {
        readonly HttpWebClient web = new();
        public readonly List<WebRequest> Requests = [];

        public bool IsReachable => true;
        public WebRequest Get(string address) => Keep(web.Get(address));
        public WebRequest Post(string address, IReadOnlyList<(string Name, string Value)> fields) => Keep(web.Post(address, fields));
        public WebRequest Ping(string address) => new();

        WebRequest Keep(WebRequest request)
        {
            Requests.Add(request);
            return request;
        }
    }
}
