namespace Tormalyn;

/// Where the publisher's services are. Nothing leaves the machine unless an address is set; until then the game answers itself.
public static class Endpoints
{
    /// The part of an address that the game's own answers come from.
    public const string Home = "http://localhost";

    public static string Server = Environment.GetEnvironmentVariable("TORMALYN_SERVER")?.TrimEnd('/') is { Length: > 0 } set ? set : Home;
    public static bool IsHome => Server == Home;

    /// The settings document is combined with this, here and where it is published. It hides nothing; it is how the two speak.
    public static byte Scramble = byte.TryParse(Environment.GetEnvironmentVariable("TORMALYN_SCRAMBLE"), out byte set) ? set : (byte)0;

    public static readonly string[] PingAddresses = Environment.GetEnvironmentVariable("TORMALYN_PING")?.Split(',') is { Length: 4 } set
        ? set
        : ["127.0.0.1", "127.0.0.1", "127.0.0.1", "127.0.0.1"];

    public static string Settings => Server + "/settings/tormalyn/Settings_Live.txt";
    public static string Time => Server + "/scripts/Services.php?action=GetServerTime";
    public static string Metrics => Server + "/scripts/Metric.php";
    public static string Leaderboard => Server + "/scripts/ZelkLB.php";
    public static string Goals => Server + "/scripts/ZelkGoal.php";
}
