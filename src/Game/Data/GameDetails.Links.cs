namespace Tormalyn;

/// <summary>
/// The addresses of the game's web pages. They are environment variables. If one is missing, its address is empty and
/// the button for that page is hidden.
/// </summary>
public static partial class GameDetails
{
    public static string GetAppStoreLink(int premiumVersion = 0)
    {
        if (isAndroid || isIOS) return GetLink("TORMALYN_LINK_STORE");

        Log.Error("Error. Platform link not found on this platform.");
        return "";
    }

    public static string GetZelkBraskTwitter() => GetLink("TORMALYN_LINK_FOLLOW");
    public static string GetZelkForums() => GetLink("TORMALYN_LINK_CONTACT");

    public static string GetZelkBraskApps(bool fbPage)
    {
        bool opensStore = !fbPage && (isAndroid || isIOS);
        return GetLink(opensStore ? "TORMALYN_LINK_GAMES" : "TORMALYN_LINK_SOCIAL");
    }

    /// <summary>Returns the address of the page that shares a text. The text is appended to the address.</summary>
    public static string GetShareLink() => GetLink("TORMALYN_LINK_SHARE");

    static string GetLink(string setting) => Device.GetLinkSetting(setting) ?? "";
}
