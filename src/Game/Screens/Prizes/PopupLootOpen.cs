namespace Tormalyn;

/// <summary>
/// Opens a chest or a pouch, whose content is the hero's already, or a box from the road for whoever watches an advert.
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
    ButtonOvi okay, collect;
    ButtonClosePopup close;
    Grid grid;
    ScrollView list;

    /// <summary>What is in the box is given once, and nobody leaves while an advert runs.</summary>
    bool isWatching;

    protected override float ExitX => -hiddenX;

    protected override void OnCreate()
    {
        base.OnCreate();
        paper = Get<Picture>("Main/BG");
        title = Get<Label>("Main/BG/Title");
        list = Get<ScrollView>("Main/LootScrollView");
        grid = Get<Grid>("Main/LootScrollView/LootGrid");
        okay = Get<ButtonOvi>("Main/BG/Buttons/Okay");
        collect = Get<ButtonOvi>("Main/BG/Buttons/Collect");
        close = Get<ButtonClosePopup>("Main/BG/buttonClose");
        okay.ClickCallback = Leave;
        collect.ClickCallback = WatchAdThenTransout;
        close.secondaryAction = Leave;
        BindShow();
    }

    /// <summary>A chest or a pouch.</summary>
    public void SetContent(List<Item> rewards, LootChestTier tier, params object?[] additionalObjects)
    {
        (this.rewards, tierOfChestOpening) = (rewards, tier);
        isASack = tier.ToString().Contains("LootSack");
        SetFinalComponents(additionalObjects);
    }

    public void SetContent(BonusBoxDef bonusBoxDef)
    {
        ServerManager.ReportMetricV2($"{E.MetricType.ShowedBoxContents}_{bonusBoxDef.type}", 1);
        bool isMega = bonusBoxDef.type == BonusBoxType.Mega;
        (this.bonusBoxDef, rewards) = (bonusBoxDef, bonusBoxDef.GenerateItems());
        tierOfChestOpening = isMega ? LootChestTier.BonusBoxMega : LootChestTier.BonusBoxMini;
        paper.SpriteName = isMega ? "popUp_paper_Fancy_purple" : "popUp_paper_Fancy_blue";
        (useCollectButton, useCloseButton, useTitleBanner) = (true, true, isMega);
        // He hears of a full bag before he sits through an advert.
        SetFinalComponents([.. rewards.Select(LootChestManager.GetNoRoomText)]);
    }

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
        if (close.Object.IsActive) close.OnClick();
        else if (okay.Object.IsActive) okay.OnClick();
    }

    void Leave()
    {
        if (isWatching) return;
        SetButtons(showsOkay: false, showsCollect: false, showsClose: false);
        Game.ClickEffect();
        TransOut();
    }

    void SetButtons(bool showsOkay, bool showsCollect, bool showsClose)
    {
        okay.Object.SetActive(showsOkay);
        collect.Object.SetActive(showsCollect);
        close.Object.SetActive(showsClose);
    }

    public void WatchAdThenTransout()
    {
        if (isWatching || isClosing) return;
        if (!ZelkADS.IsRewardedAdReady("default"))
        {
            Game.PopupM.ShowNotice("ERROR", "No Ads Available at this moment, check back later.");
            return;
        }
        isWatching = true;
        ZelkADS.ShowRewardedAd(WatchedAdTransOut, "default");
    }

    public void WatchedAdTransOut(bool success)
    {
        Log.Info($"[PopupLootOpen] ==> Success:{success}");
        // On the root, as an advert that was watched counts whatever has become of this screen.
        if (success) Game.StartCR(WatchedAdCr());
        else isWatching = false;
    }

    IEnumerator<Wait> WatchedAdCr()
    {
        yield return Wait.Frame;
        if (bonusBoxDef is not { } box) yield break;
        bonusBoxDef = null;
        ServerManager.ReportMetricV2($"{E.MetricType.WatchedBoxAd}_{box.type}", 1);
        box.GivePlayerRewards(rewards);
        if (!this.Exists()) yield break;
        isWatching = false;
        SetButtons(showsOkay: true, showsCollect: false, showsClose: false);
        Game.ClickEffect();
        Game.FireWorkShow();
        StartRoutine(Congratulate());
    }
}
