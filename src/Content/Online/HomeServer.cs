namespace Tormalyn.Content;

/// Answers the same questions as the publisher's scripts, from what lies on this machine.
public sealed class HomeServer : IWebClient
{
    /// The hour at which Settings.json opens the next dungeon.
    const int dungeonOpens = 6;

    /// The game has the dungeon of the day on which it began, until it begins anew.
    readonly DateTime began = Device.UtcNow;

    public bool IsReachable => true;

    public WebRequest Get(string address)
    {
        if (address.StartsWith(Endpoints.Settings, StringComparison.Ordinal))
            return Answer(ServerManager.Decrypt(HomeCalendar.Document(Device.UtcNow)));
        return address == Endpoints.Time ? Answer(Plain.Text(Device.UtcNow)) : Refuse(address);
    }

    public WebRequest Post(string address, IReadOnlyList<(string Name, string Value)> fields)
    {
        string Field(string name) => fields.FirstOrDefault(field => field.Name == name).Value ?? "";
        bool Has(string name) => fields.Any(field => field.Name == name);

        if (address == Endpoints.Metrics)
            return Answer(Has("DAUID") ? DayOf(Device.UtcNow).ToString() : Has("PlayerToTableV2") && !Has("CheckingDevGift") ? "1" : "");
        if (address == Endpoints.Leaderboard) return Answer(HomeRanks.Answer(DayOf(began.AddHours(-dungeonOpens)), Field("score")));
        if (address == Endpoints.Goals) return Answer(HomeGoals.Answer(Device.UtcNow, Field("id"), Field("Current")));
        return Refuse(address);
    }

    public WebRequest Ping(string address) => Answer("");

    /// Days since the first of January 2000.
    static int DayOf(DateTime time) => (int)(time - new DateTime(2000, 1, 1)).TotalDays;

    /// Like all answers, it comes in a later frame. What was asked for is done by then: after a closed window no frame comes.
    static WebRequest Answer(string text)
    {
        var request = new WebRequest();
        MainLoop.Post(() => request.Answer(text));
        return request;
    }

    static WebRequest Refuse(string address)
    {
        var request = new WebRequest();
        MainLoop.Post(() => request.Fail("Nothing answers at " + address));
        return request;
    }
}
