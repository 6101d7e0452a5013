namespace Tormalyn;

/// <summary>Continues after the player has signed in, or after the sign-in has failed.</summary>
static class SignIn
{
    /// <summary>
    /// Called when the platform's game service has responded. Counts the new session and starts to load the cloud save.
    /// </summary>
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

        // The average is an integer. The new session starts with the remainder of the division. Otherwise the total
        // played time would shrink with each start, and the cloud rejects saves with less played time.
        int previousSessions = save.AverageSessionTime * (save.SessionCount - 1);
        int playedSeconds = previousSessions + (int)MathF.Round(save.curSessionTime);
        save.AverageSessionTime = playedSeconds / save.SessionCount;
        save.curSessionTime = playedSeconds % save.SessionCount;

        SaveDataManager.SavePlayerData();
        ServerManager.ReportPlayerLogin();
    }
}
