namespace Tormalyn;

/// <summary>A challenge, or a small game: its rules, the best score, the next prize and the price.</summary>
public sealed class PopupNodeChallenge : NodePopup
{
    const int mostRules = 4;

    public ButtonPopupNodeChallenge buttonPlay;
    public ButtonPopupNodeLeaderboard buttonLeaderboard;
    public ButtonClose buttonClose;
    public Label labelName, labelDesc, labelBest, labelPrize;
    public Label[] labelConditions = [];
    public Picture spriteIcon;

    protected override void OnCreate()
    {
        base.OnCreate();
        var board = GetChild("containerBG");
        buttonPlay = board.Get<ButtonPopupNodeChallenge>("buttonPlay");
        buttonLeaderboard = board.Get<ButtonPopupNodeLeaderboard>("buttonLeaderboard");
        buttonClose = board.Get<ButtonClose>("buttonClose");
        labelName = board.Get<Label>("labelTitle");
        labelDesc = board.Get<Label>("labelDesc");
        labelBest = board.Get<Label>("labelBest");
        labelPrize = board.Get<Label>("containerPrize/labelNextScore");
        spriteIcon = board.Get<Picture>("spriteIcon");
    }

    public override void Init()
    {
        if (nodeDef is not { } node) return;
        buttonPlay.SetValue(node, this);
        buttonLeaderboard.SetValue(node);
        labelName.Text = node.name;
        labelDesc.Text = node.desc ?? "";
        labelPrize.Text = node.GetNextPrizeDef() is { } next ? Invariant.Format(next.scoreRequired) : "???";
        spriteIcon.SpriteName = node.challengeIcon ?? "";
        labelBest.Text = Invariant.Format(PlayerManager.CurPlayer.MapInfo.modeBest[node.subTypeID]);
        // Small games have no rules to choose from, and no place for them.
        if (node.nodeType == E.NodeType.Challenge)
        {
            labelConditions = [.. Enumerable.Range(0, mostRules)
                .Select(i => Get<Label>($"containerBG/containerConditions/labelCondition{i}"))];
            RuleRows.Show(Game.Data.gameModes.gameModeData[node.subTypeID], labelConditions);
        }
        buttonPlay.ClickCallback = buttonClose.ClickCallback = CloseTip;
        CollectItemAndShowTip();
        Log.Info($"Next prize id: {Game.MapM.GetNextPrizeIndex(node.id)}");
    }
}
