namespace Tormalyn;

public enum eShowingAdType { NONE, REWARDED, INTERSTITIAL }

/// <summary>
/// Between the game and the adverts. Results reach the game only in a later frame, when nothing is shown any more.
/// </summary>
public static class ZelkADS
{
    public enum eRewardedAdStatus { None, Success, Failed }

    const float AdWatchSpamDelay = 1;

    static float AdWatchSpamTimer;
    static Action<bool>? IsWatchingFN, RewardFN;
    static eRewardedAdStatus RewardStatus;
    static eShowingAdType ShowingAdType;

    public static bool AdWatchSpamLock => AdWatchSpamTimer > 0;
    public static bool IsShowingAd => ShowingAdType != eShowingAdType.NONE;

    public static void Initialize(Action<bool>? onWatchingChanged)
    {
        (IsWatchingFN, RewardFN, RewardStatus, ShowingAdType, AdWatchSpamTimer) =
            (onWatchingChanged, null, eRewardedAdStatus.None, eShowingAdType.NONE, 0);
        Services.Ads.Happened -= Handle;
        Services.Ads.Happened += Handle;
        Services.Ads.Initialize();
        Say("Initialize");
    }

    public static bool IsRewardedAdReady(string placement = "default") => Services.Ads.IsReady(AdKind.Rewarded);

    /// <summary>Hears true when the reward was earned.</summary>
    public static void ShowRewardedAd(Action<bool>? Callback, string Placement = "default")
    {
        if (IsLocked())
        {
            Invoke(Callback, Arg: false);
            return;
        }
        if (IsRewardedAdReady(Placement))
        {
            Say("ShowRewardedAd: Showing ad...");
            // Whoever still waits for an earlier one has waited in vain.
            Invoke(RewardFN, Arg: false);
            RewardFN = Callback;
            Services.Ads.Show(AdKind.Rewarded);
        }
        else
        {
            Say("ShowRewardedAd: not ready to show...");
            Invoke(Callback, Arg: false);
        }
        AdWatchSpamTimer = AdWatchSpamDelay;
    }

    public static void ShowInterstitialAd(string Placement = "default")
    {
        if (IsLocked()) return;
        if (Services.Ads.IsReady(AdKind.Interstitial))
        {
            Say("ShowInterstitialAd: Showing ad...");
            Services.Ads.Show(AdKind.Interstitial);
        }
        else
        {
            Say("ShowInterstitialAd: Not ready to show...");
            Services.Ads.Load(AdKind.Interstitial);
        }
        AdWatchSpamTimer = AdWatchSpamDelay;
    }

    /// <summary>Tells what could be shown now, for those who try the adverts out.</summary>
    public static void ShowDebugUI()
    {
        Game.PopupM.ShowNotice("Adverts", $"Rewarded: {State(AdKind.Rewarded)}\nInterstitial: {State(AdKind.Interstitial)}");

        static string State(AdKind kind) => Services.Ads.IsReady(kind) ? "ready" : "not ready";
    }

    public static void Tick(float dt)
    {
        if (IsShowingAd) return;
        if (RewardStatus != eRewardedAdStatus.None)
        {
            var (waiting, earned) = (RewardFN, RewardStatus == eRewardedAdStatus.Success);
            (RewardFN, RewardStatus) = (null, eRewardedAdStatus.None);
            Say($"Tick award success: {earned}");
            try { Invoke(waiting, earned); }
            catch (Exception fault) { Log.Error($"[ZelkADS] [Error] Exception with show callback: {fault}"); }
        }
        AdWatchSpamTimer = MathF.Max(0, AdWatchSpamTimer - dt);
    }

    public static bool Invoke(Action<bool>? FN, bool Arg)
    {
        FN?.Invoke(Arg);
        return FN is not null;
    }

    static bool IsLocked()
    {
        if (AdWatchSpamLock) Say("Already trying to watch an ad, you spammer!");
        return AdWatchSpamLock;
    }

    static void Handle(AdKind kind, AdEvent moment, string detail)
    {
        Say($"{kind} {moment} {detail}".TrimEnd());
        bool isRewarded = kind == AdKind.Rewarded;
        switch (moment)
        {
            case AdEvent.Opened when !isRewarded:
                Watch(eShowingAdType.INTERSTITIAL);
                break;
            case AdEvent.Started when isRewarded:
                Watch(eShowingAdType.REWARDED);
                break;
            case AdEvent.Rewarded:
                RewardStatus = eRewardedAdStatus.Success;
                break;
            case AdEvent.Ended or AdEvent.Closed:
                if (isRewarded && RewardStatus == eRewardedAdStatus.None && RewardFN is not null) RewardStatus = eRewardedAdStatus.Failed;
                Watch(eShowingAdType.NONE);
                break;
            case AdEvent.ShowFailed:
                if (isRewarded) RewardStatus = eRewardedAdStatus.Failed;
                Watch(eShowingAdType.NONE);
                break;
        }
    }

    static void Watch(eShowingAdType shown)
    {
        ShowingAdType = shown;
        Invoke(IsWatchingFN, IsShowingAd);
    }

    static void Say(string line) => Log.Info("[ZelkADS] " + line);
}
