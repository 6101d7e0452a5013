namespace Tormalyn;

/// <summary>
/// Where the game can be met on the web. Each address is a setting; one that is not set is empty, and no button leads
/// to it.
/// </summary>
public static partial class GameDetails
{
    public static string GetAppStoreLink(int premiumVersion = 0)
    {
        if (isAndroid || isIOS) return Link("TORMALYN_LINK_STORE");
        Log.Error("Error. Platform link not found on this platform.");
        return "";
    }

    public static string GetZelkBraskTwitter() => Link("TORMALYN_LINK_FOLLOW");
    public static string GetZelkForums() => Link("TORMALYN_LINK_CONTACT");
    public static string GetZelkBraskApps(bool fbPage) =>
        Link(!fbPage && (isAndroid || isIOS) ? "TORMALYN_LINK_GAMES" : "TORMALYN_LINK_SOCIAL");

    /// <summary>What a shared text is appended to.</summary>
    public static string GetShareLink() => Link("TORMALYN_LINK_SHARE");

    static string Link(string setting) => Device.GetLinkSetting(setting) ?? "";
}
