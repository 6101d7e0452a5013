namespace Tormalyn.Content;

/// Answers the same questions as the publisher's scripts, from what lies on this machine.
public sealed class HomeServer : IWebClient
{
    const int secondsOfDay = 24 * 60 * 60;

    public bool IsReachable => true;

    public WebRequest Get(string address)
    {
        if (address.StartsWith(Endpoints.Settings, StringComparison.Ordinal))
            return Answer(static () => ServerManager.Decrypt(HomeCalendar.Document(Device.UtcNow)));
        return address == Endpoints.Time ? Answer(static () => Plain.Text(Device.UtcNow)) : Refuse(address);
    }

    public WebRequest Post(string address, IReadOnlyList<(string Name, string Value)> fields)
    {
        string Field(string name) => fields.FirstOrDefault(field => field.Name == name).Value ?? "";
        bool Has(string name) => fields.Any(field => field.Name == name);

        if (address == Endpoints.Metrics)
            return Has("DAUID") ? Answer(static () => Today.ToString()) : Has("CheckingDevGift")
                || !Has("PlayerToTableV2") ? Answer(static () => "") : Answer(static () => "1");
        if (address == Endpoints.Leaderboard) return Answer(() => HomeRanks.Answer(Today, Field("score")));
        if (address == Endpoints.Goals) return Answer(() => HomeGoals.Answer(Device.UtcNow, Field("id"), Field("Current")));
        return Refuse(address);
    }

    public WebRequest Ping(string address) => Answer(static () => "");

    /// Days since the first of January 2000.
    static int Today => (int)((Device.UtcNow - new DateTime(2000, 1, 1)).TotalSeconds / secondsOfDay);

    /// Like all answers, it comes in a later frame.
    static WebRequest Answer(Func<string> text)
    {
        var request = new WebRequest();
        MainLoop.Post(() => request.Answer(text()));
        return request;
    }

    static WebRequest Refuse(string address)
    {
        var request = new WebRequest();
        MainLoop.Post(() => request.Fail("Nothing answers at " + address));
        return request;
    }
}
