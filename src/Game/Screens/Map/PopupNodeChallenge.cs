namespace Tormalyn;

/// A challenge, or a small game: its rules, the best score, the next prize and the price.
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
        var board = Child("containerBG");
        buttonPlay = board.Part<ButtonPopupNodeChallenge>("buttonPlay");
        buttonLeaderboard = board.Part<ButtonPopupNodeLeaderboard>("buttonLeaderboard");
        buttonClose = board.Part<ButtonClose>("buttonClose");
        labelName = board.Part<Label>("labelTitle");
        labelDesc = board.Part<Label>("labelDesc");
        labelBest = board.Part<Label>("labelBest");
        labelPrize = board.Part<Label>("containerPrize/labelNextScore");
        spriteIcon = board.Part<Picture>("spriteIcon");
    }

    public override void Init()
    {
        if (nodeDef is not { } node) return;
        buttonPlay.SetValue(node, this);
        buttonLeaderboard.SetValue(node);
        labelName.Text = node.name;
        labelDesc.Text = node.desc ?? "";
        labelPrize.Text = node.GetNextPrizeDef() is { } next ? Plain.Text(next.scoreRequired) : "???";
        spriteIcon.SpriteName = node.challengeIcon ?? "";
        labelBest.Text = Plain.Text(PlayerManager.CurPlayer.MapInfo.modeBest[node.subTypeID]);
        // Small games have no rules to choose from, and no place for them.
        if (node.nodeType == E.NodeType.Challenge)
        {
            labelConditions = [.. Enumerable.Range(0, mostRules)
                .Select(i => Part<Label>($"containerBG/containerConditions/labelCondition{i}"))];
            RuleRows.Show(Game.Data.gameModes.gameModeData[node.subTypeID], labelConditions);
        }
        buttonPlay.ClickCallback = buttonClose.ClickCallback = CloseTip;
        Explore();
        Log.Info($"Next prize id: {Game.MapM.GetNextPrizeIndex(node.id)}");
    }
}
