namespace Tormalyn;

/// <summary>The adverts that fill the screen without being asked for.</summary>
static class Interstitials
{
    public static void ShowInterstitialAd()
    {
        if (!SaveDataManager.Settings.purchaseRemovedAds && !Subscriptions.IsSubscribed) ZelkADS.ShowInterstitialAd("default");
    }

    public static void OnRunEnded(E.GameModes mode)
    {
        var settings = SaveDataManager.Settings;
        settings.adCounter++;
        int rate = Game.ServerSettings.Misc.GameEndInterstitialAdRate;
        if (Game.CurPlayer.level < GameDetails.adPlayerLevelThreshold || rate == 0 || settings.adCounter % rate != 0) return;
        if (mode is E.GameModes.Minigame or E.GameModes.Challenge or E.GameModes.DailyDungeon || Subscriptions.IsSubscribed) return;
        settings.adCounter = 0;
        ShowInterstitialAd();
    }
}
