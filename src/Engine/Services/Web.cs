namespace Engine;

/// A request that is on its way, or has been answered.
public sealed class WebRequest
{
    public bool IsDone { get; private set; }
    public string Error { get; private set; } = "";
    public string Text { get; private set; } = "";

    public void Complete(string text) => (Text, IsDone) = (text, true);
    public void Fail(string error) => (Error, IsDone) = (error, true);
}

/// Asks a server. The request starts at once; its answer is there in a later frame.
public interface IWebClient
{
    WebRequest Get(string address);
    WebRequest Post(string address, IReadOnlyList<(string Name, string Value)> fields);

    /// Whether there is any network at all.
    bool IsReachable { get; }

    /// A reply to a ping sets `IsDone`.
    WebRequest Ping(string address);
}

public static class Web
{
    public static IWebClient Client = new Nobody();

    /// Nobody is there to ask.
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
