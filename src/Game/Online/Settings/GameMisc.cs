namespace Tormalyn;

public class GameMisc
{
    /// <summary>A full-screen advert after every this-many runs or areas; 0 never.</summary>
    public int GameEndInterstitialAdRate = 2, AreaClearInsterstitialAdRate = 2;
    public bool ReportMetrics = true, showTheRateUsPopup;

    /// <summary>Hours from one daily quest to the next.</summary>
    public int crusadeHourRequirement = 22;
    public int freeLootChestMinutesWait = 6;
    public int maxAmountOfUseableItemSlots = 32;

    // The publisher still writes these; the game has other ways now.
    public bool AdGoldWatch = GameDetails.watchAdForGold;
    public int AdRate = GameDetails.adPlayerLevelThreshold, StarterBundleHoursActive = 48, playerRevivePopUpTime = 3;
}
