using System.Net.NetworkInformation;

namespace Engine;

/// <summary>The real network. Answers are handed over between two frames.</summary>
public sealed class HttpWebClient : IWebClient
{
    const int longestAnswer = 1 << 18;

    /// <summary>Whoever ends the game waits no longer for a server.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(2);

    /// <summary>Forms that are under way, and one for the game itself.</summary>
    static readonly CountdownEvent underWay = new(1);

    static HttpWebClient() => AppDomain.CurrentDomain.ProcessExit += static (_, _) =>
    {
        underWay.Signal();
        underWay.Wait(patience);
    };

    readonly HttpClient client = new() { Timeout = TimeSpan.FromSeconds(10), MaxResponseContentBufferSize = longestAnswer };

    public bool IsReachable => NetworkInterface.GetIsNetworkAvailable();

    public WebRequest Get(string address) => Run(() => client.GetAsync(address));

    public WebRequest Post(string address, IReadOnlyList<(string Name, string Value)> fields)
    {
        var form = new FormUrlEncodedContent([.. fields.Select(static field => KeyValuePair.Create(field.Name, field.Value))]);
        return Run(async () =>
        {
            underWay.AddCount();
            try { return await client.PostAsync(address, form); }
            finally { underWay.Signal(); }
        });
    }

    public WebRequest Ping(string address)
    {
        var request = new WebRequest();
        _ = Try();
        return request;

        async Task Try()
        {
            try
            {
                using var ping = new Ping();
                if ((await ping.SendPingAsync(address, 2000)).Status == IPStatus.Success) MainLoop.Post(() => request.Complete(""));
            }
            catch (Exception fault) when (fault is PingException or ArgumentException or InvalidOperationException
                or System.Net.Sockets.SocketException) { }
        }
    }

    static WebRequest Run(Func<Task<HttpResponseMessage>> send)
    {
        var request = new WebRequest();
        _ = Try();
        return request;

        async Task Try()
        {
            try
            {
                using var answer = await send();
                string text = await answer.Content.ReadAsStringAsync();
                if (answer.IsSuccessStatusCode) MainLoop.Post(() => request.Complete(text));
                else MainLoop.Post(() => request.Fail($"{(int)answer.StatusCode} {answer.ReasonPhrase}"));
            }
            // Whatever goes wrong, the request has to end: all later forms wait behind it.
            catch (Exception fault)
            {
                MainLoop.Post(() => request.Fail(fault.Message));
            }
        }
    }
}
