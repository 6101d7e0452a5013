namespace Tormalyn;

/// <summary>What follows when the player is signed in, or could not be.</summary>
static class SignIn
{
    /// <summary>The phone game service has answered.</summary>
    public static void HandleAuthentication(bool success)
    {
        if (!success)
        {
            Game.PopupM.ShowNotice("Failed!", "Couldn't authenticate");
            return;
        }
        SaveDataManager.InitialSync_Begin();
        var save = SaveDataManager.SaveData;
        save.hasAppActive = true;
        save.SessionCount = Math.Max(save.SessionCount, 0) + 1;
        int played = save.AverageSessionTime * (save.SessionCount - 1) + (int)MathF.Round(save.curSessionTime);
        // What the average can't hold stays with the new session, or the cloud would be told less with every start.
        (save.AverageSessionTime, save.curSessionTime) = (played / save.SessionCount, played % save.SessionCount);
        SaveDataManager.SavePlayerData();
        ServerManager.ReportPlayerLogin();
    }
}
