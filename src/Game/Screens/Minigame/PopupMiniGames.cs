namespace Tormalyn;

/// <summary>
/// All challenges and small games of the map in one place, for those who would rather not walk there.
/// </summary>
public sealed partial class PopupMiniGames : SlidingPopup, IRefreshable
{
    /// <summary>Those of the map, in the order of the list.</summary>
    static readonly int[] games =
    [
        NodeId.GoblinHorde, NodeId.BatBattalion, NodeId.OozeArmy, NodeId.SwampStomp, NodeId.CastleCrusade,
        NodeId.LichsLegion, NodeId.Archery
    ];
    static readonly Vector3 mainPosition = default, hiddenPosition = new(hiddenX, 0, 0);

    public Node cmpGameModePrefab, cmpPrizeItemPrefab;
    public readonly List<cmpGameMode> miniGameModes = [];
    public readonly List<MapNodeDef> mapNodeDefs = [];
    public readonly List<cmpPrizeItem> possiblePrizes = [];

    /// <summary>Places in the lists; -1 is none.</summary>
    public int selectedMode = -1, selectedPrize;
    public bool hitPlay, showingPrizes;

    Dictionary<string, Component> parts = [];
    Label[] conditions = [];
    Transform prizesWindow;
    Vector3 besideIcon;
    ButtonOvi close;

    /// <summary>Every part has a name of its own, wherever it lies.</summary>
    T Named<T>(string name) where T : Component => parts.GetRequired<T>(name);

    protected override void OnCreate()
    {
        base.OnCreate();
        Game.DicAll(Object, out parts);
        prizesWindow = Named<Layer>("PrizesWindow").Transform;
        conditions = [.. Enumerable.Range(0, 4).Select(i => Named<Label>($"Condition_{i}"))];
        besideIcon = Named<Label>("Desc").Transform.LocalPosition;
        close = Named<ButtonOvi>("Close");
        close.ClickCallback = TransOut;
        Named<ButtonOvi>("Leaderboard").ClickCallback = LeaderboardClick;
        Named<ButtonOvi>("Prizes").ClickCallback = ShowPossiblePrizes;
        Named<ButtonOvi>("Play").ClickCallback = Play;
        Named<ButtonOvi>("PrizeWindowClose").ClickCallback = HidePossiblePrizes;
        prizesWindow.LocalPosition = hiddenPosition;
    }

    protected override void OnStart()
    {
        Init();
        HandlePrizeItemClick(0);
        SetSelected(-1);
        base.OnStart();
        ServerManager.ReportMetricV2(nameof(E.MetricType.MiniGameWindowOpened), 1);
    }

    public void Init()
    {
        for (int i = 0; i < games.Length; i++)
        {
            var node = Game.MapM.GetMapNodeByID(games[i])!;
            mapNodeDefs.Add(node);
            miniGameModes.Add(new cmpGameMode(cmpGameModePrefab.BuildAsChildOf(Named<Grid>("GameModesGrid").Transform), i, node, HandleCmpClick));
        }
        foreach (var (icon, name, description) in MiniGamePrizes.All)
            possiblePrizes.Add(new cmpPrizeItem(cmpPrizeItemPrefab.BuildAsChildOf(Named<Grid>("PrizesGrid").Transform), possiblePrizes.Count,
                icon, name, description, HandlePrizeItemClick));
        Named<Grid>("GameModesGrid").Reposition();
        Named<Grid>("PrizesGrid").Reposition();
    }

    public void Refresh() => SetSelected(selectedMode);

    public void HandleCmpClick(int index) => SetSelected(index);

    public void SetSelected(int index)
    {
        selectedMode = index;
        for (int i = 0; i < miniGameModes.Count; i++) miniGameModes[i].SetSelected(i == index);
        Named<Picture>("GameIcon").Object.SetActive(index != -1);
        // Alone it stands in the middle.
        Named<Label>("Desc").Transform.LocalPosition = index == -1 ? Named<Picture>("Desc_Dim").Transform.LocalPosition : besideIcon;
        if (index == -1)
        {
            Tell("Minigame Gallery", "Select a Challenge or Minigame below to play", "----");
            foreach (var row in conditions) row.Object.SetActive(false);
            return;
        }

        var (node, isLocked) = (mapNodeDefs[index], miniGameModes[index].locked);
        Tell(node.name, isLocked ? node.lockedText[1] : node.desc ?? "",
            isLocked ? "----" : Invariant.Format(PlayerManager.CurPlayer.MapInfo.modeBest[node.subTypeID]));
        RuleRows.Show(Game.Data.gameModes.gameModeData[node.subTypeID], conditions);
        Named<Picture>("Play_Lock").Alpha = isLocked ? 1 : 0;
        var icon = Named<Picture>("GameIcon");
        (icon.SpriteName, icon.Color) = (node.challengeIcon ?? "", isLocked ? Color.Black : Color.White);
        var cost = Named<Label>("Play_label");
        cost.Text = isLocked ? "?" : Invariant.Format(node.challengeTicketCost);
        cost.Color = ButtonPopupNodeChallenge.CanAfford(node) ? Color.White : new Color(1, 0, 0, 1);
    }

    void Tell(string title, string text, string best) =>
        (Named<Label>("GameTitle").Text, Named<Label>("Desc").Text, Named<Label>("BestAmount").Text) = (title, text, best);

    public void HandlePrizeItemClick(int index)
    {
        selectedPrize = index;
        var prize = possiblePrizes[index];
        (Named<Label>("PrizesName").Text, Named<Label>("PrizesDesc").Text) = (prize.name, prize.description);
        Named<Picture>("PrizesIcon").SpriteName = prize.mainIcon.SpriteName;
        foreach (var other in possiblePrizes) other.mainFrame.Color = other == prize ? Color.White : GameDetails.GetColor(E.Colors.Brown);
    }

    public void Play()
    {
        if (isClosing || selectedMode == -1 || miniGameModes[selectedMode].locked) return;
        var node = mapNodeDefs[selectedMode];
        if (!ButtonPopupNodeChallenge.CanAfford(node))
        {
            Game.UI.ShowNotEnoughChallengeTickets(null);
            return;
        }
        hitPlay = true;
        Game.PlayerM.DecreaseCurrency(E.Currency.Tickets, node.challengeTicketCost);
        callBack = () => Begin(node);
        TransOut();
    }

    public void LeaderboardClick()
    {
        if (selectedMode != -1) Game.ShowLeaderBoard(mapNodeDefs[selectedMode]);
    }

    protected override void OnFrame()
    {
        if (!Game.CanBackOutPopup(Object)) return;
        if (showingPrizes) HidePossiblePrizes();
        else close.OnClick();
    }
}
