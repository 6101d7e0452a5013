namespace Tormalyn;

/// What follows when the player is signed in, or could not be.
static class SignIn
{
    /// The phone game service has answered.
    public static void HandleAuthentication(bool success)
    {
        if (!success)
        {
            Game.PopupM.Notice("Failed!", "Couldn't authenticate");
            return;
        }
        SaveDataManager.InitialSync_Begin();
        var save = SaveDataManager.SaveData;
        save.hasAppActive = true;
        save.SessionCount++;
        save.AverageSessionTime = (save.AverageSessionTime * Math.Max(save.SessionCount - 1, 0)
            + (int)MathF.Round(save.curSessionTime)) / save.SessionCount;
        save.curSessionTime = 0;
        SaveDataManager.SavePlayerData();
        ServerManager.ReportPlayerLogin();
    }
}
