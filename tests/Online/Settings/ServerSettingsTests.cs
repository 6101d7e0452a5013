/*
 * Downloads settings documents from the FakeServer and checks which values the game takes from
 * them, and which failure reason the callback gets when the document or the server's time can't be
 * used. DownloadSettings serves the document and hands successful results to the game, so the
 * tests can read the outcome from Game.ServerSettings. The server's time and any key must be set
 * before that call, because promos, sales, offers and dungeons are compared with that time.
 */
using Tormalyn;
using static Tormalyn.DownloadFailureReason;

namespace Tests.Online;

public class ServerSettingsTests : ServerTestBase
{
    /// <summary>
    /// A weekly promo is moved on from its first week to the current one, so it needs date
    /// arithmetic. This matters for the cases whose time lies at the very start or end of the range
    /// of DateTime.
    /// </summary>
    const string weeklyPromo = """{"Promos":[{"IsWeekly":true,"StartTime":"1/4/2026","EndTime":"1/10/2026"}]}""";

    [Fact]
    public void Encrypted_settings_are_read_and_compared_with_the_servers_time()
    {
        // DownloadSettings passes the document through Decrypt before serving it. XOR undoes
        // itself when applied twice, so the game reads the plain text again, provided that the key
        // is set first.
        Endpoints.XorKey = 21;
        Server.SetResponse("GetServerTime", "2026-02-27T17:00:00Z");

        Assert.Equal([None], DownloadSettings("""
            { "Misc": { "crusadeHourRequirement": 5 }, "Unknown": 1,
              "Promos": [ { "Name": "ended", "StartTime": "1/1/2026", "EndTime": "1/2/2026" },
                          { "Name": "first", "EndTime": "3/1/2026" }, { "Name": "second", "EndTime": "3/1/2026" } ],
              "Sales": [ { "Amount": 0.25, "IsMonthly": true, "StartTime": "1/25/2026", "EndTime": "1/31/2026 6:00:00 PM" } ],
              "Events": [ { "Title": "on", "Enabled": true, "EndTime": "3/1/2026" }, { "Title": "off", "EndTime": "3/1/2026" } ],
              "BundleOffer": { "expiryTime": "12/24/2025 5:00:00 PM",
                               "serverStartTime": "2/1/2026", "serverEndTime": "2/28/2026" },
              "Dungeon": { "StartTime": "2/12/2026 2:00:00 PM", "Dungeons": [0,4,0,0,0,0,0],
                           "Items": [3,5,3,3,3,3,3], "Distances": [1,700,1,1,1,1,1] } }
            """));

        var settings = Game.ServerSettings;
        Assert.Matches(@"^GET /settings/tormalyn/Settings_Live\.txt\?c=[-0-9a-f]{36}$", Server.Requests.First());
        Assert.Contains("GET /scripts/Services.php?action=GetServerTime", Server.Requests);
        Assert.Equal(5, settings.Misc.crusadeHourRequirement);
        // The promo "ended" is over, and of the two that are still running the first in the list
        // wins.
        Assert.Equal("first", settings.CurrentPromo.Name);
        // The event "off" is within its time but isn't enabled.
        Assert.Equal("on", settings.ActiveEvent.Title);
        Assert.True(Game.GetAttrib(E.Attribs.MaxHP) > 0);
        // The monthly sale moves from January to February, where its end on day 31 becomes day 28.
        // From February 27, 17:00 to February 28, 18:00 is 25 hours.
        Assert.Equal(25, settings.CurrentSale.TimeRemaining.TotalHours);
        // The offer ends at midnight on February 28, 7 hours after 17:00. The expiry time in the
        // past doesn't shorten this.
        Assert.Equal(7, settings.BundleOffer!.serverTimeRemaining.TotalHours);
        // The dungeons started 15 days and 3 hours ago, and 15 % 7 = 1, so the entries at index 1
        // are active: dungeon 4 and distance 700.
        Assert.Equal(4, settings.Dungeon.ActiveDungeonId);
        Assert.Equal(700, settings.Dungeon.ActiveDistance);
        // 3 hours of the current dungeon day have passed, which leaves 24 - 3 = 21.
        Assert.Equal(21, settings.Dungeon.TimeRemaining.TotalHours);
    }

    /// <summary>
    /// Many null parts and unknown names are accepted, but wrong types, duplicate names and values
    /// out of range reject the document. Computed values such as "Valid" can't be set by the
    /// document. An empty document counts as a failed download, not as a parse error.
    /// </summary>
    [Theory]
    [InlineData("""{"Dungeon":{"Distances":null},"Promos":null,"Sales":[null],"Misc":null,"BonusBoxSettings":null,"Shop":{"Tab0":null}}""", None)]
    [InlineData("""{"Dungeon":null,"Platforms":[{"Notification":null}],"BonusBoxSettings":{"miniDef":{"rewards":[null]}}}""", None)]
    [InlineData("""{"ActivePromoIndex":0,"CurrentPlatformIndex":9,"ActiveSale":{"Active":true},"Dungeon":{"Valid":true}}""", None)]
    [InlineData("""{"BundleOffer":{"keyItemUnlockId":-1}}""", None)]
    [InlineData("""{"Platforms":[null]}""", FailedToParseJSON)]
    [InlineData("""{"Misc":[]}""", FailedToParseJSON)]
    [InlineData("""{"Misc":{},"Misc":{}}""", FailedToParseJSON)]
    [InlineData("""{"Misc":{"maxAmountOfUseableItemSlots":2000000000}}""", FailedToParseJSON)]
    [InlineData("""{"Misc":{"crusadeHourRequirement":2000000000}}""", FailedToParseJSON)]
    [InlineData("""{"BundleOffer":{"storeItemId":999}}""", FailedToParseJSON)]
    [InlineData("""{"BundleOffer":{"storeItemId":0}}""", FailedToParseJSON)]
    [InlineData("""{"BundleOffer":{"expiryTime":5}}""", FailedToParseJSON)]
    [InlineData("""{"BundleOffer":{"UseItemAmounts":[-100]}}""", FailedToParseJSON)]
    [InlineData("""{"BundleOffer":{"gold":-100}}""", FailedToParseJSON)]
    [InlineData("""{"BundleOffer":{"commonRunes":2000000000}}""", FailedToParseJSON)]
    [InlineData("""{"Promos":[{"Attribute":0,"Value":0}]}""", FailedToParseJSON)]
    [InlineData("""{"Dungeon":{"Items":[3,999]}}""", FailedToParseJSON)]
    [InlineData("""{"BonusBoxSettings":{"megaDef":{"rewards":[{"itemType":999}]}}}""", FailedToParseJSON)]
    [InlineData("null", FailedToParseJSON)]
    [InlineData("Warning: database is busy", FailedToParseJSON)]
    [InlineData("", FailedToDownloadSettings)]
    [InlineData(weeklyPromo, FailedToParseTime, "1/1/0001 12:00:00 AM")]
    [InlineData(weeklyPromo, FailedToParseTime, "12/31/9999 11:00:00 PM")]
    [InlineData(weeklyPromo, FailedToGetTime, "")]
    public void Game_works_and_reports_the_reason_if_settings_are_incomplete_or_invalid(
        string document, DownloadFailureReason expectedReason, string time = "3/4/2026 1:00:00 PM")
    {
        // This is set for all cases, because the last check counts the errors itself.
        ExpectsErrors = true;
        Server.SetResponse("GetServerTime", time);

        Assert.Equal([expectedReason], DownloadSettings(document));
        // Even in accepted documents nothing is active here, so the same checks hold for all
        // cases.
        Assert.False(Game.ServerSettings.CurrentPromo.Active);
        Assert.False(Game.ServerSettings.CurrentSale.Active);
        Assert.False(Game.DungeonSettings.Valid);

        Open("panelPlayer");
        Game.CurPlayer.sawTutorial = true;
        // Starting a run shows that the game can be played with whatever settings remain after a
        // failure.
        Game.StartGameMode(E.GameModes.Endless);
        RunSeconds(3);

        // Only a document that can't be parsed logs an error. Failed downloads and unusable times
        // are reported through the callback alone.
        Assert.Equal(expectedReason == FailedToParseJSON ? 1 : 0, Errors.Count);
    }

    [Fact]
    public void Failed_download_is_tried_six_times()
    {
        List<string?> results = [];
        Server.SetResponse("GetServerTime", "Sorry", status: 500);
        Game.Server.GetTime(results.Add);
        // The attempts are spread over time, so this needs far more frames than the default of 20.
        ProcessRequests(frames: 8 * 60);

        // The callback hears of the failure once, after the last attempt, and not once per
        // attempt. The 6 requests include the first.
        Assert.Equal([null], results);
        Assert.Equal(6, Server.Requests.Count);
    }
}
