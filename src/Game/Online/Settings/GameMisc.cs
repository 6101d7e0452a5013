namespace Tormalyn;

/// <summary>
/// Various settings from the server. The names are the keys of the settings document and must not change.
/// </summary>
public class GameMisc
{
    /// <summary>Number of runs between two full-screen ads, or 0 to turn these ads off.</summary>
    public int GameEndInterstitialAdRate = 2;

    /// <summary>Number of completed areas between two full-screen ads, or 0 to turn these ads off.</summary>
    public int AreaClearInsterstitialAdRate = 2;
    public bool ReportMetrics = true, showTheRateUsPopup;

    /// <summary>Hours until a hero gets new daily quests.</summary>
    public int crusadeHourRequirement = 22;
    public int freeLootChestMinutesWait = 6;
    public int maxAmountOfUseableItemSlots = 32;

    // These settings are still part of the document, but the game no longer uses them.
    public bool AdGoldWatch = GameDetails.watchAdForGold;
    public int AdRate = GameDetails.adPlayerLevelThreshold, StarterBundleHoursActive = 48, playerRevivePopUpTime = 3;
}
