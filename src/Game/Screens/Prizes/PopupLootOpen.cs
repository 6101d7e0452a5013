namespace Tormalyn;

/// Shows what was in a chest, which is the hero's already, or what a box from the road holds for whoever watches an advert.
public sealed class PopupLootOpen : Component
{
    const float popTime = 0.2f, popGrowth = 0.2f, rowDelay = 0.12f;

    public List<Item> rewards = [];
    public LootChestTier tier;
    public BonusBoxDef? bonusBoxDef;

    Label title;
    Picture chest;
    ButtonOvi okay, collect, close;

    protected override void OnCreate()
    {
        title = Find("Main/Title")!.Get<Label>()!;
        chest = Find("Main/ChestOpen")!.Get<Picture>()!;
        okay = Find("Main/Okay")!.Get<ButtonOvi>()!;
        collect = Find("Main/Collect")!.Get<ButtonOvi>()!;
        close = Find("Main/buttonClose")!.Get<ButtonOvi>()!;
        collect.ClickCallback = WatchAdvert;
    }

    public void SetContent(List<Item> rewards, LootChestTier tier, params object?[] additionalObjects)
    {
        (this.rewards, this.tier) = (rewards, tier);
        Show(additionalObjects, isGiven: true);
    }

    public void SetContent(BonusBoxDef def)
    {
        Game.Clock.Pause();
        ServerManager.ReportMetricV2($"{E.MetricType.ShowedBoxContents}_{def.type}", 1, false);
        (bonusBoxDef, rewards) = (def, def.GenerateItems());
        tier = def.type == BonusBoxType.Mega ? LootChestTier.BonusBoxMega : LootChestTier.BonusBoxMini;
        Show([], isGiven: false);
    }

    void Show(object?[] extra, bool isGiven)
    {
        title.Text = $"You found [00ff00]{rewards.Count}[-] items!";
        chest.SpriteName = LootChestManager.GetOpenAnimation(tier);
        SetButtons(isGiven);
        for (int i = 0; Find($"Main/row{i}") is { } row; i++)
        {
            row.SetActive(false);
            if (i >= rewards.Count) continue;
            var look = LootLook.Of(rewards[i], extra.ElementAtOrDefault(i));
            row.Find("tile/spriteIcon")!.Get<Picture>()!.SpriteName = look.Icon;
            row.Find("labelName")!.Get<Label>()!.Text = look.Name;
            row.Find("labelDesc")!.Get<Label>()!.Text = look.Desc;
        }
        StartRoutine(ShowRows());
    }

    void SetButtons(bool isGiven)
    {
        okay.Object.SetActive(isGiven);
        collect.Object.SetActive(!isGiven);
        close.Object.SetActive(!isGiven);
    }

    /// One after the other, so that each is a surprise.
    IEnumerator<Wait> ShowRows()
    {
        for (int i = 0; i < rewards.Count && Find($"Main/row{i}") is { } row; i++)
        {
            yield return Wait.Seconds(rowDelay);
            row.SetActive(true);
            Coroutines.Pop(row.Transform, popTime, popGrowth);
        }
    }

    void WatchAdvert()
    {
        if (ZelkADS.IsRewardedAdReady()) ZelkADS.ShowRewardedAd(Collect);
        else Game.PopupM.CreateConfirmation(["ERROR", "No Ads Available at this moment, check back later."], isDialog: true);
    }

    /// Once, however often somebody reports an advert.
    void Collect(bool success)
    {
        if (!success || bonusBoxDef is not { } box || !this.Exists()) return;
        bonusBoxDef = null;
        ServerManager.ReportMetricV2($"{E.MetricType.WatchedBoxAd}_{box.type}", 1, false);
        box.GivePlayerRewards(rewards);
        title.Text = $"Congrats! You got {rewards.Count} rewards!";
        SetButtons(isGiven: true);
    }
}
