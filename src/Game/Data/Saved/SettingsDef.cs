namespace Tormalyn;

/// <summary>What is kept for the device and all its heroes. The names are read by others.</summary>
[Meta]
public class SettingsDef
{
    public float musicVolume = 0.4f, sfxVolume = 0.7f;
    public int timesPlayed, ratingCountdown = 3;

    /// <summary>Runs since the last advert.</summary>
    public int adCounter;
    public bool hasRated, hasLiked;
    public bool purchaseRemovedAds, purchaseDoubleXP, purchaseEpicCoinDoubler, recievedBirthdayPackage;
    public int lastNotificationId;
    public string? guid;
    public int dungeonDay;
    public float Version;
}
