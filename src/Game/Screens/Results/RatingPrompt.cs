namespace Tormalyn;

/// <summary>After some runs the player is asked to rate the game.</summary>
static class RatingPrompt
{
    public static void ShowIfDue(PlayerDef player)
    {
        const int leastLevel = 8, runsBetween = 5;
        SaveDataManager.SetSetting(SaveDataManager.DataKey.ratingCountdown, -1);
        var settings = SaveDataManager.Settings;
        if (Game.PlayerM.quitLast || settings.hasRated || player.level < leastLevel || settings.ratingCountdown > 0
            || !Game.ServerSettings.Misc.showTheRateUsPopup)
            return;
        if (GameDetails.GetAppStoreLink(0) == "") return;
        Game.PopupM.CreateConfirmation(["ENJOYING?", "If you're enjoying the game, please rate us! :)"], callBackYes: RateUsCallback);
        settings.ratingCountdown = runsBetween;
        SaveDataManager.SaveSettings();
    }

    /// <summary>Counts as rated only when there was a page to rate it on.</summary>
    public static void RateUsCallback()
    {
        if (!Device.OpenLink(GameDetails.GetAppStoreLink(0))) return;
        SaveDataManager.Settings.hasRated = true;
        SaveDataManager.SaveSettings();
    }
}
