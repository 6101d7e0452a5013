namespace Tormalyn;

/// <summary>Asks the player to rate the game after a few runs.</summary>
static class RatingPrompt
{
    public static void ShowIfDue(PlayerDef player)
    {
        const int minLevel = 8;
        const int runsBetweenPrompts = 5;

        // Counts down the runs until the player is asked.
        SaveDataManager.SetSetting(SaveDataManager.DataKey.ratingCountdown, -1);

        var settings = SaveDataManager.Settings;
        if (Game.PlayerM.quitLast || settings.hasRated) return;
        if (player.level < minLevel || settings.ratingCountdown > 0) return;
        if (!Game.ServerSettings.Misc.showTheRateUsPopup || GameDetails.GetAppStoreLink(0) == "") return;

        Game.PopupM.CreateConfirmation(["ENJOYING?", "If you're enjoying the game, please rate us! :)"],
            callBackYes: RateUsCallback);
        settings.ratingCountdown = runsBetweenPrompts;
        SaveDataManager.SaveSettings();
    }

    /// <summary>Opens the store page. If that works, the player isn't asked again.</summary>
    public static void RateUsCallback()
    {
        if (!Device.OpenLink(GameDetails.GetAppStoreLink(0))) return;

        SaveDataManager.Settings.hasRated = true;
        SaveDataManager.SaveSettings();
    }
}
