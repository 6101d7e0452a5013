namespace Tormalyn;

/// <summary>
/// A chest for those who have won nothing. It is tapped open; what is in it was given before, and saved with the run.
/// </summary>
public sealed class PopupConsolationPrize : ChestPopup
{
    const int bestTier = 4;

    /// <summary>1 to 4: the better the score, the better the chest.</summary>
    public int prizeTier, score;
    public Widget containerNextChest;
    public Label labelScore;
    public MapNodeTipInfo tierTip;

    protected override void OnCreate()
    {
        base.OnCreate();
        containerNextChest = Get<Widget>("containerBG/containerNextChest");
        labelScore = Get<Label>("containerBG/labelScore");
    }

    public void SetValue(PrizeDef prizeDef, int prizeTier)
    {
        (this.prizeDef, this.prizeTier, score) = (prizeDef, prizeTier, Game.PlayerM.score);
        Init();
    }

    public void Init()
    {
        spritePrize.SpriteName = prizeDef!.prizeType switch
        {
            PrizeTypes.Gold => "icon_coin",
            PrizeTypes.Item => "itemIcon_" + Invariant.Format((int)prizeDef.prizeValue),
            PrizeTypes.Gear => "gearIcon_" + Invariant.Format((int)prizeDef.prizeValue),
            _ => spritePrize.SpriteName,
        };
        SetChest("UI/WorldMap/cmpContainerChestTier" + Invariant.Format(prizeTier));
        labelScore.Text = Invariant.Format(score);
        tierTip = new(Encouragement(), 50, "popUp_jebTip");
    }

    string Encouragement()
    {
        if (prizeTier >= bestTier || Game.ActiveMapNode?.scoreNeeded is not { } bands)
            return "Get high scores to continue earning epic chests!";
        return $"You were only {Invariant.Format(bands[prizeTier, 0] - score)} points away from a better prize! Better scores earn better prizes!";
    }

    public override void OpenChest()
    {
        base.OpenChest();
        containerNextChest.Object.SetActive(true);
        Game.UI.ShowTipText(tierTip);
    }

    protected override IEnumerator<Wait> AwardPrize()
    {
        while (!PopupManager.IsTappedAnywhere(Object)) yield return Wait.Frame;
        Game.UI.CloseTipText("");
        this.ClosePopup();
        PopupChallengeOver.Show(Game.ActiveMapNode, score);
        Game.PopupM.Open<PopupPrize>(E.PopupList.Prize)?.SetValue(prizeDef, playSound: true);
    }
}
