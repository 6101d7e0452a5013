namespace Engine;

/// <summary>A request that is on its way, or has been answered.</summary>
public sealed class WebRequest
{
    public bool IsDone { get; private set; }
    public string Error { get; private set; } = "";
    public string Text { get; private set; } = "";

    public void Complete(string text) => (Text, IsDone) = (text, true);
    public void Fail(string error) => (Error, IsDone) = (error, true);
}

/// <summary>Asks a server. The request starts at once; its answer is there in a later frame.</summary>
public interface IWebClient
{
    WebRequest Get(string address);
    WebRequest Post(string address, IReadOnlyList<(string Name, string Value)> fields);

    /// <summary>Whether there is any network at all.</summary>
    bool IsReachable { get; }

    /// <summary>A reply to a ping sets <c>IsDone</c>.</summary>
    WebRequest Ping(string address);
}

public static class Web
{
    public static IWebClient Client = new Nobody();

    /// <summary>Nobody is there to ask.</summary>
    sealed class Nobody : IWebClient
    {
        public bool IsReachable => false;
        public WebRequest Get(string address) => Refuse();
        public WebRequest Post(string address, IReadOnlyList<(string, string)> fields) => Refuse();
        public WebRequest Ping(string address) => new();

        static WebRequest Refuse()
        {
            var request = new WebRequest();
            request.Fail("There is no network.");
            return request;
        }
    }
}
