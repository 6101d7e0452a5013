namespace Tormalyn.Content;

/// <summary>
/// Answers the game's web requests if no server is configured. docs/server.md describes the requests.
/// </summary>
public sealed class LocalServer : IWebClient
{
    /// <summary>The hour (UTC) at which a new daily dungeon opens. Settings.json contains the same hour.</summary>
    const int dungeonStartHour = 6;

    /// <summary>
    /// The time at which the game started. The hero stays in the dungeon of that day until the game restarts, so his
    /// scores belong to the leaderboard of that day.
    /// </summary>
    readonly DateTime startTime = Device.UtcNow;

    public bool IsReachable => true;

    public WebRequest Get(string address)
    {
        // The game adds a random query string to the address of the settings.
        bool isSettingsRequest = address.StartsWith(Endpoints.Settings, StringComparison.Ordinal);
        if (isSettingsRequest)
        {
            // The game expects encrypted settings. Decrypt also encrypts, since it XORs the text with a key.
            string settings = LocalSettings.CreateJson(Device.UtcNow);
            return RespondNextFrame(ServerManager.Decrypt(settings));
        }

        if (address == Endpoints.Time) return RespondNextFrame(Invariant.Format(Device.UtcNow));

        return FailNextFrame(address);
    }

    public WebRequest Post(string address, IReadOnlyList<(string Name, string Value)> fields)
    {
        if (address == Endpoints.Metrics) return RespondNextFrame(AnswerMetricsRequest(fields));

        if (address == Endpoints.Leaderboard)
        {
            int dungeonDay = GetDayNumber(startTime.AddHours(-dungeonStartHour));
            string score = GetField(fields, "score");
            return RespondNextFrame(LocalDungeonRanks.AnswerRankRequest(dungeonDay, score));
        }

        if (address == Endpoints.Goals)
        {
            string id = GetField(fields, "id");
            string progress = GetField(fields, "Current");
            return RespondNextFrame(LocalGoals.AnswerGoalRequest(Device.UtcNow, id, progress));
        }

        return FailNextFrame(address);
    }

    public WebRequest Ping(string address) => RespondNextFrame("");

    static string AnswerMetricsRequest(IReadOnlyList<(string Name, string Value)> fields)
    {
        bool HasField(string name) => fields.Any(field => field.Name == name);

        bool isDailyReport = HasField("DAUID");
        if (isDailyReport) return GetDayNumber(Device.UtcNow).ToString();

        const string playerId = "1";
        bool isPlayerReport = HasField("PlayerToTableV2") && !HasField("CheckingDevGift");
        return isPlayerReport ? playerId : "";
    }

    static string GetField(IReadOnlyList<(string Name, string Value)> fields, string name) =>
        fields.FirstOrDefault(field => field.Name == name).Value ?? "";

    /// <summary>Returns the number of days since January 1, 2000.</summary>
    static int GetDayNumber(DateTime time) => (int)(time - new DateTime(2000, 1, 1)).TotalDays;

    /// <summary>
    /// Creates a request that receives its response in the next frame, since the game expects to wait for a server.
    /// Save any changes before calling this, because the game may close before the next frame.
    /// </summary>
    static WebRequest RespondNextFrame(string response)
    {
        var request = new WebRequest();
        MainLoop.Post(() => request.Complete(response));
        return request;
    }

    static WebRequest FailNextFrame(string address)
    {
        var request = new WebRequest();
        MainLoop.Post(() => request.Fail("Nothing answers at " + address));
        return request;
    }
}
