namespace Tormalyn;

/// <summary>
/// The consolation prize for a challenge in which the hero hasn't won anything else. The hero already has the prize
/// when the popup opens, and the game saves the prize together with the results of the run.
/// </summary>
public sealed class PopupConsolationPrize : ChestPopup
{
    const int bestTier = 4;

    /// <summary>The tier of the chest from 1 to 4. Higher scores give higher tiers.</summary>
    public int prizeTier;

    public int score;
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
        this.prizeDef = prizeDef;
        this.prizeTier = prizeTier;
        score = Game.PlayerM.score;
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
        tierTip = new(GetTip(), 50, "popUp_jebTip");
    }

    string GetTip()
    {
        int[,]? scoreRanges = Game.ActiveMapNode?.scoreNeeded;
        if (prizeTier >= bestTier || scoreRanges is null) return "Get high scores to continue earning epic chests!";

        string missingPoints = Invariant.Format(scoreRanges[prizeTier, 0] - score);
        return $"You were only {missingPoints} points away from a better prize! Better scores earn better prizes!";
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
