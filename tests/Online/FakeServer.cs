using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Tests.Online;

/// <summary>A server on this machine that answers as a test says, and keeps what it was asked.</summary>
public sealed class FakeServer : IDisposable
{
    public sealed record Response(string Text, int Status = 200, string Charset = "utf-8");

    readonly TcpListener listener = new(IPAddress.Loopback, 0);

    /// <summary>Each request as a line: its method, its path and its form.</summary>
    public readonly ConcurrentQueue<string> Requests = [];

    /// <summary>The first whose words are in a request answers it. To all else the server has nothing to say.</summary>
    public volatile (string Words, Response Reply)[] Responses = [];

    public string Address => $"http://{listener.LocalEndpoint}";

    public FakeServer()
    {
        listener.Start();
        new Thread(Serve) { IsBackground = true }.Start();
    }

    public void SetResponse(string requestPart, string text, int status = 200, string charset = "utf-8") =>
        Responses = [(requestPart, new(text, status, charset)), .. Responses];

    void Serve()
    {
        try
        {
            while (true)
            {
                using var client = listener.AcceptTcpClient();
                try { Converse(client.GetStream()); }
                catch (IOException) { }
            }
        }
        catch (Exception closed) when (closed is SocketException or InvalidOperationException) { }
    }

    void Converse(NetworkStream stream)
    {
        const string lengthHeader = "Content-Length: ";
        using var reader = new StreamReader(stream);
        if (reader.ReadLine()?.Split(' ') is not [var method, var path, _]) return;
        char[] form = [];
        while (reader.ReadLine() is { Length: > 0 } header)
            if (header.StartsWith(lengthHeader, StringComparison.Ordinal)) form = new char[int.Parse(header[lengthHeader.Length..])];
        if (form.Length > 0) reader.ReadBlock(form);

        string request = $"{method} {path} {new string(form)}".TrimEnd();
        Requests.Enqueue(request);
        var reply = Array.Find(Responses, known => request.Contains(known.Words)).Reply ?? new("");
        stream.Write(Encoding.UTF8.GetBytes($"HTTP/1.1 {reply.Status} Said\r\nContent-Type: text/plain; charset={reply.Charset}\r\n"
            + $"{lengthHeader}{Encoding.UTF8.GetByteCount(reply.Text)}\r\nConnection: close\r\n\r\n{reply.Text}"));
    }

    public void Dispose() => listener.Dispose();
}
