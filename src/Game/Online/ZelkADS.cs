namespace Tormalyn;

public enum eShowingAdType { NONE, REWARDED, INTERSTITIAL }

/// <summary>
/// Shows ads and reports whether the player has earned a reward. Rewards are given in a later frame, after the ad was
/// closed.
/// </summary>
public static class ZelkADS
{
    public enum eRewardedAdStatus { None, Success, Failed }

    const float AdWatchSpamDelay = 1;

    static float AdWatchSpamTimer;

    /// <summary>Called with true when an ad opens, and with false when it closes.</summary>
    static Action<bool>? IsWatchingFN;

    /// <summary>Called after a rewarded ad, with true if the player has earned the reward.</summary>
    static Action<bool>? RewardFN;
    static eRewardedAdStatus RewardStatus;
    static eShowingAdType ShowingAdType;

    /// <summary>True for a second after an ad was requested. Further requests are refused during that time.</summary>
    public static bool AdWatchSpamLock => AdWatchSpamTimer > 0;
    public static bool IsShowingAd => ShowingAdType != eShowingAdType.NONE;

    /// <param name="onWatchingChanged">Called with true when an ad opens and with false when it closes.</param>
    public static void Initialize(Action<bool>? onWatchingChanged)
    {
        IsWatchingFN = onWatchingChanged;
        RewardFN = null;
        RewardStatus = eRewardedAdStatus.None;
        ShowingAdType = eShowingAdType.NONE;
        AdWatchSpamTimer = 0;
        Services.Ads.AdEventOccurred -= OnAdEvent;
        Services.Ads.AdEventOccurred += OnAdEvent;
        Services.Ads.Initialize();
        WriteLog("Initialize");
    }

    public static bool IsRewardedAdReady(string placement = "default") => Services.Ads.IsReady(AdKind.Rewarded);

    /// <summary>Shows a rewarded ad. The callback gets true if the player has earned the reward.</summary>
    public static void ShowRewardedAd(Action<bool>? Callback, string Placement = "default")
    {
        if (IsRequestedTooOften())
        {
            Invoke(Callback, Arg: false);
            return;
        }

        if (IsRewardedAdReady(Placement))
        {
            WriteLog("ShowRewardedAd: Showing ad...");

            // An earlier ad that has not finished can't give a reward any more.
            Invoke(RewardFN, Arg: false);
            RewardFN = Callback;
            Services.Ads.Show(AdKind.Rewarded);
        }
        else
        {
            WriteLog("ShowRewardedAd: not ready to show...");
            Invoke(Callback, Arg: false);
        }
        AdWatchSpamTimer = AdWatchSpamDelay;
    }

    public static void ShowInterstitialAd(string Placement = "default")
    {
        if (IsRequestedTooOften()) return;

        if (Services.Ads.IsReady(AdKind.Interstitial))
        {
            WriteLog("ShowInterstitialAd: Showing ad...");
            Services.Ads.Show(AdKind.Interstitial);
        }
        else
        {
            WriteLog("ShowInterstitialAd: Not ready to show...");
            Services.Ads.Load(AdKind.Interstitial);
        }
        AdWatchSpamTimer = AdWatchSpamDelay;
    }

    /// <summary>Shows developers which types of ads are ready.</summary>
    public static void ShowDebugUI()
    {
        string rewardedState = GetStateText(AdKind.Rewarded);
        string interstitialState = GetStateText(AdKind.Interstitial);
        Game.PopupM.ShowNotice("Adverts", $"Rewarded: {rewardedState}\nInterstitial: {interstitialState}");

        static string GetStateText(AdKind kind) => Services.Ads.IsReady(kind) ? "ready" : "not ready";
    }

    /// <summary>Gives a pending reward if no ad is open. Called in each frame.</summary>
    public static void Tick(float dt)
    {
        if (IsShowingAd) return;

        if (RewardStatus != eRewardedAdStatus.None) FinishRewardedAd();
        AdWatchSpamTimer = MathF.Max(0, AdWatchSpamTimer - dt);
    }

    static void FinishRewardedAd()
    {
        var callback = RewardFN;
        bool hasEarnedReward = RewardStatus == eRewardedAdStatus.Success;
        RewardFN = null;
        RewardStatus = eRewardedAdStatus.None;
        WriteLog($"Tick award success: {hasEarnedReward}");
        try
        {
            Invoke(callback, hasEarnedReward);
        }
        catch (Exception exception)
        {
            Log.Error($"[ZelkADS] [Error] Exception with show callback: {exception}");
        }
    }

    /// <summary>Calls a function if it isn't null. Returns whether it was called.</summary>
    public static bool Invoke(Action<bool>? FN, bool Arg)
    {
        FN?.Invoke(Arg);
        return FN is not null;
    }

    static bool IsRequestedTooOften()
    {
        if (AdWatchSpamLock) WriteLog("Already trying to watch an ad, you spammer!");
        return AdWatchSpamLock;
    }

    static void OnAdEvent(AdKind kind, AdEvent adEvent, string details)
    {
        WriteLog($"{kind} {adEvent} {details}".TrimEnd());
        bool isRewardedAd = kind == AdKind.Rewarded;
        switch (adEvent)
        {
            case AdEvent.Opened when !isRewardedAd:
                SetShowingAdType(eShowingAdType.INTERSTITIAL);
                break;
            case AdEvent.Started when isRewardedAd:
                SetShowingAdType(eShowingAdType.REWARDED);
                break;
            case AdEvent.Rewarded:
                RewardStatus = eRewardedAdStatus.Success;
                break;
            case AdEvent.Ended or AdEvent.Closed:
                bool hasNoReward = isRewardedAd && RewardStatus == eRewardedAdStatus.None && RewardFN is not null;
                if (hasNoReward) RewardStatus = eRewardedAdStatus.Failed;
                SetShowingAdType(eShowingAdType.NONE);
                break;
            case AdEvent.ShowFailed:
                if (isRewardedAd) RewardStatus = eRewardedAdStatus.Failed;
                SetShowingAdType(eShowingAdType.NONE);
                break;
        }
    }

    static void SetShowingAdType(eShowingAdType type)
    {
        ShowingAdType = type;
        Invoke(IsWatchingFN, IsShowingAd);
    }

    static void WriteLog(string message) => Log.Info("[ZelkADS] " + message);
}
