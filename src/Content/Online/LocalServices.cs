namespace Tormalyn.Content;

/// <summary>
/// Registers the services for profiles, ads, cloud saves, notifications and web requests. Web requests are answered
/// locally unless a server is configured.
/// </summary>
public static class LocalServices
{
    public static void Register()
    {
        bool hasServer = !Endpoints.IsLocal;
        Web.Client = hasServer ? new HttpWebClient() : new LocalServer();
        Services.Players = new LocalProfile();
        Services.Ads = new LocalAds();
        Services.Cloud = new FolderCloud(Device.CloudFolder, getPlayerId: static () => Services.Players.UserId);
        Services.Notifications = new Reminders();
    }
}
