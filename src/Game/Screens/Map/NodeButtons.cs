namespace Tormalyn;

/// <summary>Starts the run that belongs to a map node, in normal or master mode.</summary>
public sealed class ButtonPopupNodeBattle : ButtonOvi
{
    public bool isMaster;
    public MapNodeDef? nodeDef;
    public OviPopup? popup;

    /// <summary>Sets the map node, and the popup that closes when the run starts.</summary>
    public void SetValue(MapNodeDef nodeDef, OviPopup popup)
    {
        this.nodeDef = nodeDef;
        this.popup = popup;
    }

    public override void OnClick()
    {
        BulgeCallback = Play;
        base.OnClick();
    }

    void Play()
    {
        if (nodeDef is null || Game.playerActive) return;

        int mode = isMaster && nodeDef.subTypeIDMaster != -1 ? nodeDef.subTypeIDMaster : nodeDef.subTypeID;
        Game.StartGame(Game.Data.gameModes.gameModeData[mode], nodeDef);
        popup!.Remove();
    }
}

/// <summary>Starts a challenge or mini-game, which costs tickets.</summary>
public sealed class ButtonPopupNodeChallenge : ButtonOvi, IRefreshable
{
    public MapNodeDef? nodeDef;
    public OviPopup? popup;
    public Label labelCost;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelCost = Get<Label>("label");
    }

    /// <summary>Sets the map node, and the popup that closes when the run starts.</summary>
    public void SetValue(MapNodeDef nodeDef, OviPopup popup)
    {
        this.nodeDef = nodeDef;
        this.popup = popup;
        Refresh();
    }

    public void Refresh()
    {
        if (nodeDef is null) return;

        labelCost.Text = Invariant.Format(nodeDef.challengeTicketCost);
        labelCost.Color = CanAfford(nodeDef) ? Color.White : Color.Red;
    }

    public static bool CanAfford(MapNodeDef node) =>
        PlayerManager.CurPlayer.currencyChallengeTickets >= node.challengeTicketCost;

    public override void OnClick()
    {
        if (nodeDef is null) return;

        BulgeCallback = Play;
        base.OnClick();
    }

    void Play()
    {
        if (Game.playerActive) return;

        if (!CanAfford(nodeDef!))
        {
            Game.UI.ShowNotEnoughChallengeTickets(null);
            return;
        }
        Game.PlayerM.DecreaseCurrency(E.Currency.Tickets, nodeDef!.challengeTicketCost);
        Game.StartGame(Game.Data.gameModes.gameModeData[nodeDef.subTypeID], nodeDef);
        popup!.Remove();
    }
}

/// <summary>Opens the leaderboard for a challenge or mini-game.</summary>
public sealed class ButtonPopupNodeLeaderboard : ButtonOvi
{
    public MapNodeDef? nodeDef;

    public void SetValue(MapNodeDef nodeDef) => this.nodeDef = nodeDef;

    public override void OnClick()
    {
        BulgeCallback = () => Game.ShowLeaderBoard(nodeDef);
        base.OnClick();
    }
}
