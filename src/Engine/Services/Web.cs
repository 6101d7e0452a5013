namespace Engine;

/// <summary>A request to a server. It is finished when <see cref="IsDone"/> is true.</summary>
public sealed class WebRequest
{
    public bool IsDone { get; private set; }

    /// <summary>The error message, or "" if the request has succeeded.</summary>
    public string Error { get; private set; } = "";

    /// <summary>The text of the response.</summary>
    public string Text { get; private set; } = "";

    public void Complete(string text)
    {
        Text = text;
        IsDone = true;
    }

    public void Fail(string error)
    {
        Error = error;
        IsDone = true;
    }
}

/// <summary>Sends requests to servers. Each request is sent immediately, and finishes in a later frame.</summary>
public interface IWebClient
{
    WebRequest Get(string address);
    WebRequest Post(string address, IReadOnlyList<(string Name, string Value)> fields);

    /// <summary>True if the computer is connected to a network.</summary>
    bool IsReachable { get; }

    /// <summary>Pings a server. The request never finishes if there is no reply.</summary>
    WebRequest Ping(string address);
}

public static class Web
{
    public static IWebClient Client = new OfflineClient();

    /// <summary>Answers every request with an error. Used until the program sets another client.</summary>
    sealed class OfflineClient : IWebClient
    {
        public bool IsReachable => false;
        public WebRequest Get(string address) => CreateFailedRequest();
        public WebRequest Post(string address, IReadOnlyList<(string, string)> fields) => CreateFailedRequest();
        public WebRequest Ping(string address) => new();

        static WebRequest CreateFailedRequest()
        {
            var request = new WebRequest();
            request.Fail("The game is offline.");
            return request;
        }
    }
}
