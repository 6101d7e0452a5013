namespace Tormalyn;

/// Where the game can be met on the web. They stay empty until it is published, and a link that is empty is never opened.
public static partial class GameDetails
{
    const string StoreAndroid = "", StoreApple = "", MakersAndroid = "", MakersApple = "", MakersSocialApp = "", MakersSocial = "";
    const string ShortMessages = "", Board = "";

    public static string GetAppStoreLink(int premiumVersion = 0)
    {
        if (isAndroid) return StoreAndroid;
        if (isIOS) return StoreApple;
        Log.Error("Error. Platform link not found on this platform.");
        return "";
    }

    public static string GetZelkBraskTwitter() => ShortMessages;
    public static string GetZelkForums() => Board;

    public static string GetZelkBraskApps(bool fbPage) => (isAndroid, isIOS, fbPage) switch
    {
        (true, _, false) => MakersAndroid,
        (_, true, true) => MakersSocialApp,
        (_, true, false) => MakersApple,
        _ => MakersSocial,
    };
}
