namespace Tormalyn;

/// <summary>
/// The mini-game gallery: a list of all challenges and mini-games of the world map, so that the player can start them
/// without opening the map.
/// </summary>
public sealed partial class PopupMiniGames : SlidingPopup, IRefreshable
{
    /// <summary>The map nodes of the challenges and mini-games, in the order of the list.</summary>
    static readonly int[] gameNodeIds =
    [
        NodeId.GoblinHorde, NodeId.BatBattalion, NodeId.OozeArmy, NodeId.SwampStomp, NodeId.CastleCrusade,
        NodeId.LichsLegion, NodeId.Archery
    ];
    static readonly Vector3 mainPosition = default;
    static readonly Vector3 hiddenPosition = new(hiddenX, 0, 0);

    public Node cmpGameModePrefab, cmpPrizeItemPrefab;
    public readonly List<cmpGameMode> miniGameModes = [];
    public readonly List<MapNodeDef> mapNodeDefs = [];
    public readonly List<cmpPrizeItem> possiblePrizes = [];

    /// <summary>The index in <see cref="miniGameModes"/>, or -1 if nothing is selected.</summary>
    public int selectedMode = -1;

    /// <summary>The index in <see cref="possiblePrizes"/>.</summary>
    public int selectedPrize;

    public bool hitPlay, showingPrizes;

    Dictionary<string, Component> componentsByName = [];
    Label[] ruleLabels = [];
    Transform prizesWindow;
    Vector3 descriptionPosition;
    ButtonOvi closeButton;

    protected override void OnCreate()
    {
        base.OnCreate();
        Game.DicAll(Object, out componentsByName);
        prizesWindow = GetByName<Layer>("PrizesWindow").Transform;
        ruleLabels = [.. Enumerable.Range(0, 4).Select(i => GetByName<Label>($"Condition_{i}"))];
        descriptionPosition = GetByName<Label>("Desc").Transform.LocalPosition;
        closeButton = GetByName<ButtonOvi>("Close");
        closeButton.ClickCallback = TransOut;
        GetByName<ButtonOvi>("Leaderboard").ClickCallback = LeaderboardClick;
        GetByName<ButtonOvi>("Prizes").ClickCallback = ShowPossiblePrizes;
        GetByName<ButtonOvi>("Play").ClickCallback = Play;
        GetByName<ButtonOvi>("PrizeWindowClose").ClickCallback = HidePossiblePrizes;
        prizesWindow.LocalPosition = hiddenPosition;
    }

    protected override void OnStart()
    {
        Init();

        // Selects the first prize, but no game.
        HandlePrizeItemClick(0);
        SetSelected(-1);
        base.OnStart();
        ServerManager.ReportMetricV2(nameof(E.MetricType.MiniGameWindowOpened), 1);
    }

    /// <summary>Creates the tiles for the games and for the possible prizes.</summary>
    public void Init()
    {
        var modesGrid = GetByName<Grid>("GameModesGrid");
        var prizesGrid = GetByName<Grid>("PrizesGrid");
        for (int i = 0; i < gameNodeIds.Length; i++)
        {
            var node = Game.MapM.GetMapNodeByID(gameNodeIds[i])!;
            mapNodeDefs.Add(node);
            var tile = cmpGameModePrefab.BuildAsChildOf(modesGrid.Transform);
            miniGameModes.Add(new cmpGameMode(tile, i, node, HandleCmpClick));
        }
        foreach (var (icon, name, description) in MiniGamePrizes.All)
        {
            var tile = cmpPrizeItemPrefab.BuildAsChildOf(prizesGrid.Transform);
            possiblePrizes.Add(
                new cmpPrizeItem(tile, possiblePrizes.Count, icon, name, description, HandlePrizeItemClick));
        }
        modesGrid.Reposition();
        prizesGrid.Reposition();
    }

    public void Refresh() => SetSelected(selectedMode);

    public void HandleCmpClick(int index) => SetSelected(index);

    /// <summary>Describes a game, or asks the player to select one if the index is -1.</summary>
    public void SetSelected(int index)
    {
        selectedMode = index;
        for (int i = 0; i < miniGameModes.Count; i++) miniGameModes[i].SetSelected(i == index);
        GetByName<Picture>("GameIcon").Object.SetActive(index != -1);
        if (index == -1)
        {
            ShowNoSelection();
            return;
        }

        GetByName<Label>("Desc").Transform.LocalPosition = descriptionPosition;
        var node = mapNodeDefs[index];
        bool isLocked = miniGameModes[index].locked;
        if (isLocked)
        {
            ShowTexts(node.name, node.lockedText[1], "----");
        }
        else
        {
            int bestScore = PlayerManager.CurPlayer.MapInfo.modeBest[node.subTypeID];
            ShowTexts(node.name, node.desc ?? "", Invariant.Format(bestScore));
        }
        RuleRows.Show(Game.Data.gameModes.gameModeData[node.subTypeID], ruleLabels);

        var icon = GetByName<Picture>("GameIcon");
        icon.SpriteName = node.challengeIcon ?? "";
        icon.Color = isLocked ? Color.Black : Color.White;
        GetByName<Picture>("Play_Lock").Alpha = isLocked ? 1 : 0;
        var cost = GetByName<Label>("Play_label");
        cost.Text = isLocked ? "?" : Invariant.Format(node.challengeTicketCost);
        cost.Color = ButtonPopupNodeChallenge.CanAfford(node) ? Color.White : Color.Red;
    }

    /// <summary>Asks the player to select a game. The text is centered, since there is no icon beside it.</summary>
    void ShowNoSelection()
    {
        GetByName<Label>("Desc").Transform.LocalPosition = GetByName<Picture>("Desc_Dim").Transform.LocalPosition;
        ShowTexts("Minigame Gallery", "Select a Challenge or Minigame below to play", "----");
        foreach (var label in ruleLabels) label.Object.SetActive(false);
    }

    void ShowTexts(string title, string description, string bestScore)
    {
        GetByName<Label>("GameTitle").Text = title;
        GetByName<Label>("Desc").Text = description;
        GetByName<Label>("BestAmount").Text = bestScore;
    }

    /// <summary>Selects a prize in the list of possible prizes, and describes it.</summary>
    public void HandlePrizeItemClick(int index)
    {
        selectedPrize = index;
        var prize = possiblePrizes[index];
        GetByName<Label>("PrizesName").Text = prize.name;
        GetByName<Label>("PrizesDesc").Text = prize.description;
        GetByName<Picture>("PrizesIcon").SpriteName = prize.mainIcon.SpriteName;
        foreach (var item in possiblePrizes)
        {
            item.mainFrame.Color = item == prize ? Color.White : GameDetails.GetColor(E.Colors.Brown);
        }
    }

    /// <summary>Pays for the selected game, closes the gallery and starts the game.</summary>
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
        callBack = () => StartMiniGame(node);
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
        else closeButton.OnClick();
    }

    /// <summary>Returns the component on the scene object with this name, which is unique in the popup.</summary>
    T GetByName<T>(string name) where T : Component => componentsByName.GetRequired<T>(name);
}
