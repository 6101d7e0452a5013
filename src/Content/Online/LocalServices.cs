namespace Tormalyn.Content;

/// <summary>
/// Registers the services for profiles, adverts, cloud saves, notifications and web requests. Web requests are answered
/// locally unless a server is configured.
/// </summary>
public static class LocalServices
{
    public static void Register()
    {
        bool hasServer = !Endpoints.IsHome;
        Web.Client = hasServer ? new HttpWeb() : new LocalServer();
        Services.Players = new LocalProfile();
        Services.Adverts = new LocalAdverts();
        Services.Cloud = new FolderCloud(Device.CloudFolder, player: static () => Services.Players.UserId);
        Services.Notifications = new Reminders();
    }
}
