using System.Net.NetworkInformation;
using System.Net.Sockets;

namespace Engine;

/// <summary>Sends requests over the network. The responses arrive on the main thread, between two frames.</summary>
public sealed class HttpWebClient : IWebClient
{
    const int maxResponseBytes = 1 << 18;
    const int pingTimeoutMilliseconds = 2000;

    /// <summary>The maximum time to wait for the server if the player quits while a form is being sent.</summary>
    static readonly TimeSpan quitTimeout = TimeSpan.FromSeconds(2);

    /// <summary>Counts the forms that are being sent, plus 1 until the game ends.</summary>
    static readonly CountdownEvent pendingForms = new(1);

    static HttpWebClient() => AppDomain.CurrentDomain.ProcessExit += static (_, _) =>
    {
        pendingForms.Signal();
        pendingForms.Wait(quitTimeout);
    };

    readonly HttpClient client = new()
    {
        Timeout = TimeSpan.FromSeconds(10),
        MaxResponseContentBufferSize = maxResponseBytes,
    };

    public bool IsReachable => NetworkInterface.GetIsNetworkAvailable();

    public WebRequest Get(string address) => Send(() => client.GetAsync(address));

    public WebRequest Post(string address, IReadOnlyList<(string Name, string Value)> fields)
    {
        var pairs = fields.Select(static field => KeyValuePair.Create(field.Name, field.Value));
        var form = new FormUrlEncodedContent([.. pairs]);
        return Send(async () =>
        {
            pendingForms.AddCount();
            try { return await client.PostAsync(address, form); }
            finally { pendingForms.Signal(); }
        });
    }

    public WebRequest Ping(string address)
    {
        var request = new WebRequest();
        _ = SendPing();
        return request;

        async Task SendPing()
        {
            try
            {
                using var ping = new Ping();
                var reply = await ping.SendPingAsync(address, pingTimeoutMilliseconds);
                if (reply.Status == IPStatus.Success) MainLoop.Post(() => request.Complete(""));
            }
            catch (Exception exception)
                when (exception is PingException or ArgumentException or InvalidOperationException or SocketException)
            {
                // A ping that has failed leaves the request unfinished, like one that gets no reply.
            }
        }
    }

    static WebRequest Send(Func<Task<HttpResponseMessage>> send)
    {
        var request = new WebRequest();
        _ = SendAndComplete();
        return request;

        async Task SendAndComplete()
        {
            try
            {
                using var response = await send();
                string text = await response.Content.ReadAsStringAsync();
                if (response.IsSuccessStatusCode) MainLoop.Post(() => request.Complete(text));
                else MainLoop.Post(() => request.Fail($"{(int)response.StatusCode} {response.ReasonPhrase}"));
            }
            // Catch all exceptions: a request that never ends would block all forms that are sent after it.
            catch (Exception exception)
            {
                MainLoop.Post(() => request.Fail(exception.Message));
            }
        }
    }
}
