/*
 * Fills the popup of a challenge or mini-game from its map node. SetValue in the base class stores
 * the node and calls Init, which passes it to the play and leaderboard buttons, shows the texts
 * and scores, and collects the node's item. The play button checks and charges the tickets itself.
 */
namespace Tormalyn;

/// <summary>
/// Describes a challenge or mini-game, with its rules, the best score, the next prize and the price in tickets.
/// </summary>
public sealed class PopupNodeChallenge : NodePopup
{
    const int maxRuleCount = 4;

    public ButtonPopupNodeChallenge buttonPlay;
    public ButtonPopupNodeLeaderboard buttonLeaderboard;
    public ButtonClose buttonClose;
    public Label labelName, labelDesc, labelBest, labelPrize;
    /// <summary>
    /// Stays empty for mini-games. Init looks the labels up, because the node type isn't known yet
    /// in OnCreate.
    /// </summary>
    public Label[] labelConditions = [];
    public Picture spriteIcon;

    protected override void OnCreate()
    {
        base.OnCreate();
        var container = GetChild("containerBG");
        buttonPlay = container.Get<ButtonPopupNodeChallenge>("buttonPlay");
        buttonLeaderboard = container.Get<ButtonPopupNodeLeaderboard>("buttonLeaderboard");
        buttonClose = container.Get<ButtonClose>("buttonClose");
        labelName = container.Get<Label>("labelTitle");
        labelDesc = container.Get<Label>("labelDesc");
        labelBest = container.Get<Label>("labelBest");
        labelPrize = container.Get<Label>("containerPrize/labelNextScore");
        spriteIcon = container.Get<Picture>("spriteIcon");
    }

    public override void Init()
    {
        if (nodeDef is not { } node) return;

        // Also shows the price, in red if the hero has too few tickets.
        buttonPlay.SetValue(node, this);
        buttonLeaderboard.SetValue(node);
        labelName.Text = node.name;
        labelDesc.Text = node.desc ?? "";
        // Without a next prize there is no score to reach, so question marks appear.
        labelPrize.Text = node.GetNextPrizeDef() is { } next ? Invariant.Format(next.scoreRequired) : "???";
        spriteIcon.SpriteName = node.challengeIcon ?? "";
        // The subtype ID indexes both the best scores and the game modes.
        labelBest.Text = Invariant.Format(PlayerManager.CurPlayer.MapInfo.modeBest[node.subTypeID]);

        // Mini-games have no special rules, and their popup has no labels for them.
        if (node.nodeType == E.NodeType.Challenge)
        {
            // Finds labelCondition0 to labelCondition3, with paths that start at the popup, not at
            // containerBG.
            labelConditions = [.. Enumerable.Range(0, maxRuleCount)
                .Select(i => Get<Label>($"containerBG/containerConditions/labelCondition{i}"))];
            RuleRows.Show(Game.Data.gameModes.gameModeData[node.subTypeID], labelConditions);
        }

        // Both callbacks update the map and hide the tip.
        buttonPlay.ClickCallback = CloseTip;
        buttonClose.ClickCallback = CloseTip;
        CollectItemAndShowTip();
        Log.Info($"Next prize id: {Game.MapM.GetNextPrizeIndex(node.id)}");
    }
}
