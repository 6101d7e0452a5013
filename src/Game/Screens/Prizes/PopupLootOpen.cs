namespace Tormalyn;

/// <summary>
/// Opens a chest, a sack or a bonus box. The hero already has the content of chests and sacks when the popup opens. The
/// content of bonus boxes is only given if the player watches an ad.
/// </summary>
public sealed partial class PopupLootOpen : SlidingPopup
{
    public Node lootDescPrefab;
    public List<Item> rewards = [];
    public LootChestTier tierOfChestOpening;
    public BonusBoxDef? bonusBoxDef;
    public bool isASack, useCollectButton, useCloseButton, useTitleBanner;
    public lootComponent[] lootComponents = [];

    Picture paper;
    Label title;
    ButtonOvi okayButton, collectButton;
    ButtonClosePopup closeButton;
    Grid grid;
    ScrollView list;

    /// <summary>
    /// True while an ad is running. The popup can't be closed during the ad, and a second ad can't be started.
    /// </summary>
    bool isWatchingAd;

    protected override float ExitX => -hiddenX;

    protected override void OnCreate()
    {
        base.OnCreate();
        paper = Get<Picture>("Main/BG");
        title = Get<Label>("Main/BG/Title");
        list = Get<ScrollView>("Main/LootScrollView");
        grid = Get<Grid>("Main/LootScrollView/LootGrid");
        okayButton = Get<ButtonOvi>("Main/BG/Buttons/Okay");
        collectButton = Get<ButtonOvi>("Main/BG/Buttons/Collect");
        closeButton = Get<ButtonClosePopup>("Main/BG/buttonClose");
        okayButton.ClickCallback = CloseWithEffect;
        collectButton.ClickCallback = WatchAdThenTransout;
        closeButton.secondaryAction = CloseWithEffect;
        FindAnimationComponents();
    }

    /// <summary>Sets the content of a chest or a sack.</summary>
    /// <param name="additionalObjects">
    /// More details for each reward. See the parameter <c>extra</c> of <see cref="lootComponent.SetFromItem"/>.
    /// </param>
    public void SetContent(List<Item> rewards, LootChestTier tier, params object?[] additionalObjects)
    {
        this.rewards = rewards;
        tierOfChestOpening = tier;
        isASack = tier.ToString().Contains("LootSack");
        SetFinalComponents(additionalObjects);
    }

    /// <summary>Sets the content of a bonus box.</summary>
    public void SetContent(BonusBoxDef bonusBoxDef)
    {
        ServerManager.ReportMetricV2($"{E.MetricType.ShowedBoxContents}_{bonusBoxDef.type}", 1);
        bool isMega = bonusBoxDef.type == BonusBoxType.Mega;
        this.bonusBoxDef = bonusBoxDef;
        rewards = bonusBoxDef.GenerateItems();
        tierOfChestOpening = isMega ? LootChestTier.BonusBoxMega : LootChestTier.BonusBoxMini;
        paper.SpriteName = isMega ? "popUp_paper_Fancy_purple" : "popUp_paper_Fancy_blue";
        useCollectButton = true;
        useCloseButton = true;
        useTitleBanner = isMega;

        // Shows which items the hero can't carry, so that the player knows this before watching an ad.
        SetFinalComponents([.. rewards.Select(LootChestManager.GetNoRoomText)]);
    }

    /// <summary>Creates a row for each reward.</summary>
    void SetFinalComponents(object?[] additionalObjects)
    {
        title.Text = $"You found [00ff00]{rewards.Count}[-] items!";
        lootComponents = new lootComponent[rewards.Count];
        for (int i = 0; i < rewards.Count; i++)
        {
            lootComponents[i] = new(lootDescPrefab.BuildAsChildOf(grid.Transform), i);
            lootComponents[i].SetFromItem(rewards[i], additionalObjects.ElementAtOrDefault(i));
        }
    }

    protected override void OnFrame()
    {
        if (!Game.CanBackOutPopup(Object)) return;

        if (closeButton.Object.IsActive) closeButton.OnClick();
        else if (okayButton.Object.IsActive) okayButton.OnClick();
    }

    void CloseWithEffect()
    {
        if (isWatchingAd) return;

        SetButtons(showsOkay: false, showsCollect: false, showsClose: false);
        Game.ClickEffect();
        TransOut();
    }

    void SetButtons(bool showsOkay, bool showsCollect, bool showsClose)
    {
        okayButton.Object.SetActive(showsOkay);
        collectButton.Object.SetActive(showsCollect);
        closeButton.Object.SetActive(showsClose);
    }

    public void WatchAdThenTransout()
    {
        if (isWatchingAd || isClosing) return;
        if (!ZelkADS.IsRewardedAdReady("default"))
        {
            Game.PopupM.ShowNotice("ERROR", "No Ads Available at this moment, check back later.");
            return;
        }

        isWatchingAd = true;
        ZelkADS.ShowRewardedAd(WatchedAdTransOut, "default");
    }

    /// <summary>Gives the rewards if the player has watched the whole ad.</summary>
    public void WatchedAdTransOut(bool success)
    {
        Log.Info($"[PopupLootOpen] ==> Success:{success}");

        // Runs on the game's root object, so that the player gets the reward even if this popup has been closed.
        if (success) Game.StartCR(WatchedAdCr());
        else isWatchingAd = false;
    }

    IEnumerator<Wait> WatchedAdCr()
    {
        yield return Wait.Frame;
        if (bonusBoxDef is not { } box) yield break;

        bonusBoxDef = null;
        ServerManager.ReportMetricV2($"{E.MetricType.WatchedBoxAd}_{box.type}", 1);
        box.GivePlayerRewards(rewards);
        if (!this.Exists()) yield break;

        isWatchingAd = false;
        SetButtons(showsOkay: true, showsCollect: false, showsClose: false);
        Game.ClickEffect();
        Game.FireWorkShow();
        StartRoutine(Congratulate());
    }
}
