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

        // The average is rounded down to whole seconds. The lost seconds are added to the new session, so that the
        // total play time stays the same: the cloud rejects a save with less play time than the previous one.
        int earlierSeconds = save.AverageSessionTime * (save.SessionCount - 1);
        int totalSeconds = earlierSeconds + (int)MathF.Round(save.curSessionTime);
        save.AverageSessionTime = totalSeconds / save.SessionCount;
        save.curSessionTime = totalSeconds % save.SessionCount;

        SaveDataManager.SavePlayerData();
        ServerManager.ReportPlayerLogin();
    }
}
