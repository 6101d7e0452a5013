namespace Tormalyn;

/// <summary>Full-screen ads that the game shows without a request from the player.</summary>
static class Interstitials
{
    public static void ShowInterstitialAd()
    {
        bool hasNoAds = SaveDataManager.Settings.purchaseRemovedAds || Subscriptions.IsSubscribed;
        if (!hasNoAds) ZelkADS.ShowInterstitialAd("default");
    }

    /// <summary>Counts the run, and shows an ad if one is due and the game mode has ads.</summary>
    public static void OnRunEnded(E.GameModes mode)
    {
        var settings = SaveDataManager.Settings;
        settings.adCounter++;

        int runsPerAd = Game.ServerSettings.Misc.GameEndInterstitialAdRate;
        bool isAdDue = runsPerAd != 0 && settings.adCounter % runsPerAd == 0;
        bool isBeginner = Game.CurPlayer.level < GameDetails.adPlayerLevelThreshold;
        bool isModeWithoutAds = mode is E.GameModes.Minigame or E.GameModes.Challenge or E.GameModes.DailyDungeon;
        if (!isAdDue || isBeginner || isModeWithoutAds || Subscriptions.IsSubscribed) return;

        settings.adCounter = 0;
        ShowInterstitialAd();
    }
}
