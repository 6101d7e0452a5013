namespace Engine;

public enum Platform { Android, Apple, Other }

/// The machine around the game, as far as the game asks. Tests put their own answers in.
public static class Device
{
    /// The desktop plays by the rules of the first one.
    public static Platform Platform = Platform.Android;

    /// Where saved games and settings lie.
    public static string Folder = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Tormalyn");

    public static Func<DateTime> Clock = () => DateTime.UtcNow;
    public static TimeZoneInfo TimeZone = TimeZoneInfo.Local;
    public static DateTime UtcNow => Clock();
    public static DateTime Now => TimeZoneInfo.ConvertTimeFromUtc(Clock(), TimeZone);

    /// How long the machine has been up, sleep included, and what tells this boot from all others. Only the window brings them.
    public static Func<TimeSpan>? Uptime;
    public static string BootId = "";

    /// The folder that the player has chosen for the copy of his heroes, or none.
    public static string? CloudFolder;

    /// Shows a title and a text outside the window. It is called on any thread.
    public static Action<string, string> ShowNotification = (_, _) => { };

    /// What the window shows, as packed colours row by row from the top. None without a window.
    public static Func<(int Width, uint[] Colors)?> CaptureScreen = () => null;

    public static Action Quit = () => { };

    /// Opens an address of the web in a browser. Others are refused.
    public static bool OpenLink(string address) => IsLink(address) && OpenBrowser(new Uri(address).AbsoluteUri);

    public static bool IsLink(string address) => Uri.TryCreate(address, UriKind.Absolute, out var link) && link.Scheme is "http" or "https";

    public static string? GetLinkSetting(string name) => GetEnvironmentSetting(name, IsLink, "an address that begins with http:// or https://");

    /// From the environment. One that is of no use counts as not set, and whoever has set it is told.
    public static string? GetEnvironmentSetting(string name, Func<string, bool> isValid, string requirement)
    {
        if (Environment.GetEnvironmentVariable(name) is not { Length: > 0 } value) return null;
        if (isValid(value)) return value;
        Log.ErrorOnce($"Ignored: {name}. It has to be {requirement}.");
        return null;
    }

    public static Func<string, bool> OpenBrowser = _ => false;
}
