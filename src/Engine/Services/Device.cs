namespace Engine;

public enum Platform { Android, Apple, Other }

/// <summary>
/// Gives the game access to the operating system and the window. The program connects the real functions, and tests
/// replace them.
/// </summary>
public static class Device
{
    /// <summary>The platform whose rules and texts the game uses. On a desktop computer, it is Android too.</summary>
    public static Platform Platform = Platform.Android;

    /// <summary>The folder for saved games and settings.</summary>
    public static string Folder = Path.Combine(GetLocalDataFolder(), "Tormalyn");

    /// <summary>Returns the current time in UTC.</summary>
    public static Func<DateTime> Clock = () => DateTime.UtcNow;
    public static TimeZoneInfo TimeZone = TimeZoneInfo.Local;
    public static DateTime UtcNow => Clock();
    public static DateTime Now => TimeZoneInfo.ConvertTimeFromUtc(Clock(), TimeZone);

    /// <summary>
    /// Returns the time since the computer was started, including sleep. Null if the game runs without a window.
    /// </summary>
    public static Func<TimeSpan>? Uptime;

    /// <summary>An id that changes whenever the computer is started.</summary>
    public static string BootId = "";

    /// <summary>The folder that the player has chosen for copies of the saved games, or null.</summary>
    public static string? CloudFolder;

    /// <summary>Shows a desktop notification with a title and a text. Can be called on any thread.</summary>
    public static Action<string, string> ShowNotification = (_, _) => { };

    /// <summary>
    /// Returns the frame that the window shows, as packed colors: row by row from the top. Returns null if there is no
    /// window.
    /// </summary>
    public static Func<(int Width, uint[] Colors)?> CaptureScreen = () => null;

    public static Action Quit = () => { };

    /// <summary>
    /// Opens a web page in the browser. Returns false if that fails or if the address is not a web address.
    /// </summary>
    public static bool OpenLink(string address) => IsLink(address) && OpenBrowser(new Uri(address).AbsoluteUri);

    public static bool IsLink(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var link) && link.Scheme is "http" or "https";

    /// <summary>Returns a web address from an environment variable. See <see cref="GetEnvironmentSetting"/>.</summary>
    public static string? GetLinkSetting(string name) =>
        GetEnvironmentSetting(name, IsLink, "an address that begins with http:// or https://");

    /// <summary>
    /// Returns the value of an environment variable. Returns null if the variable is not set, and also logs an error if
    /// its value is invalid.
    /// </summary>
    /// <param name="requirement">Describes a valid value, for the error message.</param>
    public static string? GetEnvironmentSetting(string name, Func<string, bool> isValid, string requirement)
    {
        if (Environment.GetEnvironmentVariable(name) is not { Length: > 0 } value) return null;
        if (isValid(value)) return value;

        Log.ErrorOnce($"The environment variable {name} is ignored, because its value is not {requirement}.");
        return null;
    }

    /// <summary>Opens an address in the browser. Returns false if no browser could be started.</summary>
    public static Func<string, bool> OpenBrowser = _ => false;

    static string GetLocalDataFolder() => Environment.GetFolderPath(
        Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
}
