namespace Tormalyn;

/// <summary>
/// The addresses of the publisher's services. The player sets the server with an environment variable. Without one, the
/// game answers all requests itself and sends nothing over the network.
/// </summary>
public static class Endpoints
{
    /// <summary>The start of all addresses if no server is set. No real server can have this address.</summary>
    public const string Local = "home:";

    public static string Server = Device.GetLinkSetting("TORMALYN_SERVER")?.TrimEnd('/') ?? Local;
    public static bool IsLocal => Server == Local;

    /// <summary>
    /// Each character of the settings document is XORed with this number, on the server and in the game. This is part
    /// of the protocol, not a protection: anyone can decode the document.
    /// </summary>
    public static byte XorKey = ReadXorKey();

    /// <summary>The game pings these addresses to find out if the device is online.</summary>
    public static readonly string[] PingAddresses = ReadPingAddresses();

    public static string Settings => Server + "/settings/tormalyn/Settings_Live.txt";
    public static string Time => Server + "/scripts/Services.php?action=GetServerTime";
    public static string Metrics => Server + "/scripts/Metric.php";
    public static string Leaderboard => Server + "/scripts/ZelkLB.php";
    public static string Goals => Server + "/scripts/ZelkGoal.php";

    static byte ReadXorKey()
    {
        string? setting = Device.GetEnvironmentSetting(
            "TORMALYN_SCRAMBLE", static text => byte.TryParse(text, out _), "a number from 0 to 255");
        return setting is null ? (byte)0 : byte.Parse(setting);
    }

    static string[] ReadPingAddresses()
    {
        string? setting = Device.GetEnvironmentSetting(
            "TORMALYN_PING", static text => text.Split(',').Length == 4, "four addresses with commas between");
        return setting?.Split(',') ?? ["127.0.0.1", "127.0.0.1", "127.0.0.1", "127.0.0.1"];
    }
}
