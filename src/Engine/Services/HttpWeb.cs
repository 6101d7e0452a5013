/*
 * Starts each web request in the background and returns its WebRequest at once, still unfinished.
 * Get and Post hand their call to Run, which turns a response or an exception into an answer or a
 * failure. Ping takes its own path and reports only success. Results reach the request through
 * MainLoop.Post, not on the thread that received them.
 */
using System.Net.NetworkInformation;

namespace Engine;

/// The real network. Answers are handed over between two frames.
public sealed class HttpWeb : IWebClient
{
    /// <summary>
    /// In bytes: 262,144. A longer body makes the send throw, so Run reports a failure instead of a
    /// shortened text.
    /// </summary>
    const int longestAnswer = 1 << 18;

    readonly HttpClient client = new() { Timeout = TimeSpan.FromSeconds(10), MaxResponseContentBufferSize = longestAnswer };

    public bool IsReachable => NetworkInterface.GetIsNetworkAvailable();

    public WebRequest Get(string address) => Run(() => client.GetAsync(address));

    public WebRequest Post(string address, IReadOnlyList<(string Name, string Value)> fields)
    {
        var form = new FormUrlEncodedContent([.. fields.Select(static field => KeyValuePair.Create(field.Name, field.Value))]);
        return Run(() => client.PostAsync(address, form));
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
                // With any other status, or after a caught exception, the request stays
                // unfinished, so callers need their own time limit.
                if ((await ping.SendPingAsync(address, 2000)).Status == IPStatus.Success) MainLoop.Post(() => request.Answer(""));
            }
            catch (Exception fault) when (fault is PingException or ArgumentException or InvalidOperationException
                or System.Net.Sockets.SocketException) { }
        }
    }

    /// <summary>
    /// Takes a function instead of a started task, so that exceptions thrown while starting, as for
    /// a malformed address, also reach the catch block.
    /// </summary>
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
                if (answer.IsSuccessStatusCode) MainLoop.Post(() => request.Answer(text));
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
