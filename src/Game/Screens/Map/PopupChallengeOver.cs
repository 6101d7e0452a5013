namespace Tormalyn;

/// <summary>
/// The results of a challenge or mini-game, with the score, the chests that can be won and a button to play again.
/// </summary>
public sealed class PopupChallengeOver : OviPopup
{
    const int maxChestCount = 5;
    static readonly Color lockedColor = new(0.3f, 0.3f, 0.3f, 1);

    public static PopupChallengeOver? Instance;

    /// <summary>
    /// True if the run was started from the mini-game gallery, so that closing the popup returns there.
    /// </summary>
    public static bool startedFromMiniGamePopup;

    public MapNodeDef? nodeDef;
    public int score;
    public ButtonPopupNodeChallenge buttonPlay;
    public ButtonPopupNodeLeaderboard buttonLeaderboard;
    public ButtonClose buttonClose;
    public ButtonTweet buttonTweet;
    public Label labelName, labelScore, labelPrize, labelBest;
    public Picture spriteBurst, spriteHeader;
    public Picture[] spriteChests = [];

    /// <summary>Opens the popup, or updates it if it is already open.</summary>
    public static void Show(MapNodeDef? node, int score)
    {
        var popup = Instance.Exists() ? Instance : Game.PopupM.Open<PopupChallengeOver>(E.PopupList.ChallengeOver);
        popup?.SetValue(node, score);
    }

    /// <summary>
    /// Appears without fading in. The popup often replaces the one with the consolation prize, and the run behind them
    /// would briefly be visible otherwise.
    /// </summary>
    protected override bool FadesIn => false;

    protected override void OnCreate()
    {
        base.OnCreate();
        Instance = this;
        var container = GetChild("containerBG");
        buttonPlay = container.Get<ButtonPopupNodeChallenge>("buttonPlay");
        buttonLeaderboard = container.Get<ButtonPopupNodeLeaderboard>("containerButtons/buttonLeaderboard");
        buttonClose = container.Get<ButtonClose>("buttonClose");
        buttonTweet = Object.GetBelow<ButtonTweet>(inactive: true)!;
        labelName = container.Get<Label>("labelTitle");
        labelScore = container.Get<Label>("labelScore");
        labelPrize = container.Get<Label>("containerPrize/labelNextScore");
        labelBest = container.Get<Label>("labelNewBest");
        spriteBurst = container.Get<Picture>("containerChests/spriteBurst");
        spriteHeader = container.Get<Picture>("spriteHeader");
        spriteChests = [.. Enumerable.Range(0, maxChestCount)
            .Select(i => container.Get<Picture>($"containerChests/spritePrize{i}"))];
    }

    public void SetValue(MapNodeDef? nodeDef, int score)
    {
        this.nodeDef = nodeDef;
        this.score = score;
        if (nodeDef?.nodeType == E.NodeType.Minigame) spriteHeader.SpriteName = "popUpHeader_miniGame";
        Init();
    }

    public void Init()
    {
        if (nodeDef is not { } node) return;

        buttonPlay.SetValue(node, this);
        buttonTweet.SetTwitterMessage(score, node.name);
        buttonLeaderboard.SetValue(node);
        buttonLeaderboard.Object.SetActive(ZelkSOCIAL.IsLoggedIn());
        buttonTweet.Object.SetActive(ButtonTweet.CanShare);
        Get<Grid>("containerBG/containerButtons").Reposition();
        buttonClose.ClickCallback = CloseCallback;

        labelName.Text = node.name;
        labelPrize.Text = node.GetNextPrizeDef() is { } next ? Invariant.Format(next.scoreRequired) : "????";
        labelScore.Text = Invariant.Format(score);

        // The best score already includes this run.
        bool isBest = score >= PlayerManager.CurPlayer.MapInfo.modeBest[node.subTypeID];
        labelBest.Object.SetActive(isBest);
        if (isBest) Game.SoundM.Play2DSound(E.SoundList.UINewBest);
        ShowChests(node);
    }

    /// <summary>
    /// Shows a chest for each prize. Chests with collected prizes are open, the next one is highlighted, and later ones
    /// are dark. If the hero has all prizes, the last chest is highlighted.
    /// </summary>
    void ShowChests(MapNodeDef node)
    {
        int nextPrize = Game.MapM.GetNextPrizeIndex(node.id);
        bool hasAllPrizes = nextPrize == -1;
        int highlightedChest = hasAllPrizes ? maxChestCount - 1 : nextPrize;

        int[] prizes = node.mapNodePrizes ?? [];
        for (int i = 0; i < maxChestCount; i++)
        {
            var chest = spriteChests[i];
            chest.Object.SetActive(i < prizes.Length);
            if (i >= prizes.Length) continue;

            string closedSprite = chest.SpriteName.Replace("_open", "");
            chest.SpriteName = Game.MapM.GetPrizeCollected(prizes[i]) ? closedSprite + "_open" : closedSprite;
            chest.Color = i <= highlightedChest ? Color.White : lockedColor;
        }
        spriteBurst.Transform.LocalPosition = spriteChests[highlightedChest].Transform.LocalPosition;
    }

    /// <summary>Returns to the world map, or to the mini-game gallery if the run was started there.</summary>
    public void CloseCallback()
    {
        if (!startedFromMiniGamePopup)
        {
            Game.UI.ShowPanel(UIManager.Panels.WorldMap);
            return;
        }

        PanelGameMode.showMiniGamesPopupOnFinish = true;
        Game.UI.ShowPanel(UIManager.Panels.GameMode);
        Game.SoundM.SetMusicTrackFaded(E.MusicList.Menu, 0.5f);
        startedFromMiniGamePopup = false;
        Game.UsingMiniGameTimer = false;
        ServerManager.ReportMetricV2(nameof(E.MetricType.MiniGameDuration), (int)MathF.Round(Game.curMiniGameTimer));
        Game.curMiniGameTimer = 0;
    }
}
