namespace Tormalyn;

/// <summary>
/// The settings for the device and all its heroes. The names of the fields are used in the settings file and must not
/// change.
/// </summary>
[Meta]
public class SettingsDef
{
    public float musicVolume = 0.4f, sfxVolume = 0.7f;
    public int timesPlayed, ratingCountdown = 3;

    /// <summary>Number of runs since the last ad.</summary>
    public int adCounter;
    public bool hasRated, hasLiked;
    public bool purchaseRemovedAds, purchaseDoubleXP, purchaseEpicCoinDoubler, recievedBirthdayPackage;
    public int lastNotificationId;
    public string? guid;
    public int dungeonDay;
    public float Version;
}
