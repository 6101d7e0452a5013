using Tests.Ui;
using Tormalyn;

namespace Tests.Online;

/// The game with a server's address set: all that it asks goes over the wire.
public abstract class ServerStage : ScreenStage
{
    protected readonly FakeServer Server = new();
    readonly IWebClient home = Web.Client;
    readonly Watched wire = new();

    protected ServerStage()
    {
        Seconds(Moment);
        (Endpoints.Server, Web.Client) = (Server.Address, wire);
        Server.Answer("GetServerTime", Plain.Text(PlainDay));
    }

    /// Plays some frames. The game's time waits for the wire, however busy the machine is.
    protected void Converse(int frames = 20)
    {
        for (int i = 0; i < frames; i++)
        {
            Assert.True(SpinWait.SpinUntil(() =>
            {
                Frames(1);
                return wire.Requests.TrueForAll(request => request.IsDone);
            }, TimeSpan.FromSeconds(30)),
                "A request never ended.");
        }
    }

    /// Starts the download anew, and gives all that the callback heard.
    protected List<DownloadFailureReason> Download(string document)
    {
        List<DownloadFailureReason> heard = [];
        Server.Answer("Settings_Live", ServerManager.Decrypt(document));
        Game.Server.Init((settings, success, reason) =>
        {
            heard.Add(reason);
            if (success) Game.HandleServerSettings(settings, success, reason);
        });
        Converse();
        return heard;
    }

    public override void Dispose()
    {
        (Endpoints.Server, Endpoints.Scramble, Web.Client) = (Endpoints.Home, 0, home);
        Server.Dispose();
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    /// The real client, with a list of what it has sent. Pings get lost, so that each test of the connection takes two seconds.
    sealed class Watched : IWebClient
    {
        readonly HttpWeb web = new();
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
