using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Tests.Online;

/// <summary>A web server for tests. It sends the responses that a test has set, and records all requests.</summary>
public sealed class FakeServer : IDisposable
{
    public sealed record Response(string Text, int Status = 200, string Charset = "utf-8");

    readonly TcpListener listener = new(IPAddress.Loopback, 0);

    /// <summary>All requests as texts: the method, the path and the form, such as "POST /scores id=3".</summary>
    public readonly ConcurrentQueue<string> Requests = [];

    /// <summary>
    /// The responses and the texts that a request must contain to get them. The first match is used. All other requests
    /// get an empty response.
    /// </summary>
    public volatile (string RequestPart, Response Response)[] Responses = [];

    public string Address => $"http://{listener.LocalEndpoint}";

    public FakeServer()
    {
        listener.Start();
        new Thread(HandleConnections) { IsBackground = true }.Start();
    }

    public void SetResponse(string requestPart, string text, int status = 200, string charset = "utf-8") =>
        Responses = [(requestPart, new(text, status, charset)), .. Responses];

    void HandleConnections()
    {
        try
        {
            while (true)
            {
                using var client = listener.AcceptTcpClient();
                try
                {
                    HandleRequest(client.GetStream());
                }
                catch (IOException)
                {
                    // The game has closed the connection.
                }
            }
        }
        catch (Exception exception) when (exception is SocketException or InvalidOperationException)
        {
            // The test has ended and disposed of the listener.
        }
    }

    void HandleRequest(NetworkStream stream)
    {
        const string lengthHeader = "Content-Length: ";
        using var reader = new StreamReader(stream);
        if (reader.ReadLine()?.Split(' ') is not [var method, var path, _]) return;

        char[] form = [];
        while (reader.ReadLine() is { Length: > 0 } header)
        {
            bool isLength = header.StartsWith(lengthHeader, StringComparison.Ordinal);
            if (isLength) form = new char[int.Parse(header[lengthHeader.Length..])];
        }
        if (form.Length > 0) reader.ReadBlock(form);

        string request = $"{method} {path} {new string(form)}".TrimEnd();
        Requests.Enqueue(request);

        var match = Array.Find(Responses, candidate => request.Contains(candidate.RequestPart));
        var response = match.Response ?? new("");
        string headers = $"HTTP/1.1 {response.Status} Test response\r\n"
            + $"Content-Type: text/plain; charset={response.Charset}\r\n"
            + $"{lengthHeader}{Encoding.UTF8.GetByteCount(response.Text)}\r\n"
            + "Connection: close\r\n\r\n";
        stream.Write(Encoding.UTF8.GetBytes(headers + response.Text));
    }

    public void Dispose() => listener.Dispose();
}
