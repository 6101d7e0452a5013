namespace Tormalyn;

/// <summary>
/// Where the publisher's services are. Nothing leaves the machine unless an address is set; until then the game answers
/// itself.
/// </summary>
public static class Endpoints
{
    /// <summary>The part of an address that the game's own answers come from. No server can have it.</summary>
    public const string Local = "home:";

    public static string Server = Device.GetLinkSetting("TORMALYN_SERVER")?.TrimEnd('/') ?? Local;
    public static bool IsLocal => Server == Local;

    /// <summary>
    /// The settings document is combined with this, here and where it is published. It hides nothing; it is how the two
    /// speak.
    /// </summary>
    public static byte XorKey =
        byte.Parse(Device.GetEnvironmentSetting("TORMALYN_SCRAMBLE", static set => byte.TryParse(set, out _), "a number from 0 to 255") ?? "0");

    public static readonly string[] PingAddresses =
        Device.GetEnvironmentSetting("TORMALYN_PING", static set => set.Split(',').Length == 4, "four addresses with commas between")?.Split(',')
        ?? ["127.0.0.1", "127.0.0.1", "127.0.0.1", "127.0.0.1"];

    public static string Settings => Server + "/settings/tormalyn/Settings_Live.txt";
    public static string Time => Server + "/scripts/Services.php?action=GetServerTime";
    public static string Metrics => Server + "/scripts/Metric.php";
    public static string Leaderboard => Server + "/scripts/ZelkLB.php";
    public static string Goals => Server + "/scripts/ZelkGoal.php";
}
