namespace Engine;

public enum Platform { Android, Apple, Other }

/// <summary>The machine around the game, as far as the game asks. Tests put their own answers in.</summary>
public static class Device
{
    /// <summary>The desktop plays by the rules of the first one.</summary>
    public static Platform Platform = Platform.Android;

    /// <summary>Where saved games and settings lie.</summary>
    public static string Folder = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Tormalyn");

    public static Func<DateTime> Clock = () => DateTime.UtcNow;
    public static TimeZoneInfo TimeZone = TimeZoneInfo.Local;
    public static DateTime UtcNow => Clock();
    public static DateTime Now => TimeZoneInfo.ConvertTimeFromUtc(Clock(), TimeZone);

    /// <summary>
    /// How long the machine has been up, sleep included, and what tells this boot from all others. Only the window
    /// brings them.
    /// </summary>
    public static Func<TimeSpan>? Uptime;
    public static string BootId = "";

    /// <summary>The folder that the player has chosen for the copy of his heroes, or none.</summary>
    public static string? CloudFolder;

    /// <summary>Shows a title and a text outside the window. It is called on any thread.</summary>
    public static Action<string, string> ShowNotification = (_, _) => { };

    /// <summary>What the window shows, as packed colors row by row from the top. None without a window.</summary>
    public static Func<(int Width, uint[] Colors)?> CaptureScreen = () => null;

    public static Action Quit = () => { };

    /// <summary>Opens an address of the web in a browser. Others are refused.</summary>
    public static bool OpenLink(string address) => IsLink(address) && OpenBrowser(new Uri(address).AbsoluteUri);

    public static bool IsLink(string address) => Uri.TryCreate(address, UriKind.Absolute, out var link) && link.Scheme is "http" or "https";

    public static string? GetLinkSetting(string name) => GetEnvironmentSetting(name, IsLink, "an address that begins with http:// or https://");

    /// <summary>
    /// From the environment. One that is of no use counts as not set, and whoever has set it is told.
    /// </summary>
    public static string? GetEnvironmentSetting(string name, Func<string, bool> isValid, string requirement)
    {
        if (Environment.GetEnvironmentVariable(name) is not { Length: > 0 } value) return null;
        if (isValid(value)) return value;
        Log.ErrorOnce($"Ignored: {name}. It has to be {requirement}.");
        return null;
    }

    public static Func<string, bool> OpenBrowser = _ => false;
}
