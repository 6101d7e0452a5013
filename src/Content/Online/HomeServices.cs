namespace Tormalyn.Content;

/// The services around the game when no address is set: this machine answers for itself, and says no more than it knows.
public static class HomeServices
{
    public static void Register()
    {
        Web.Client = Endpoints.IsHome ? new HomeServer() : new HttpWeb();
        Services.Players = new HomeProfile();
        Services.Adverts = new HomeAdverts();
        Services.Cloud = new FolderCloud(Device.CloudFolder, player: static () => Services.Players.UserId);
        Services.Notifications = new Reminders();
    }
}
