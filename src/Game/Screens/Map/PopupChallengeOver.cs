namespace Tormalyn;

/// <summary>How a challenge went: the score, the five chests that there are to win, and another try.</summary>
public sealed class PopupChallengeOver : OviPopup
{
    const int mostChests = 5;
    static readonly Color outOfReach = new(0.3f, 0.3f, 0.3f, 1);

    public static PopupChallengeOver? Instance;

    /// <summary>The run was begun in the gallery of small games, so the way leads back there.</summary>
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

    /// <summary>There is never more than one of them.</summary>
    public static void Show(MapNodeDef? node, int score) =>
        (Instance.Exists() ? Instance : Game.PopupM.Open<PopupChallengeOver>(E.PopupList.ChallengeOver))?.SetValue(node, score);

    /// <summary>The chest of consolation has just gone, and the road would flash up in between.</summary>
    protected override bool FadesIn => false;

    protected override void OnCreate()
    {
        base.OnCreate();
        Instance = this;
        var board = GetChild("containerBG");
        buttonPlay = board.Get<ButtonPopupNodeChallenge>("buttonPlay");
        buttonLeaderboard = board.Get<ButtonPopupNodeLeaderboard>("containerButtons/buttonLeaderboard");
        buttonClose = board.Get<ButtonClose>("buttonClose");
        buttonTweet = Object.GetBelow<ButtonTweet>(inactive: true)!;
        labelName = board.Get<Label>("labelTitle");
        labelScore = board.Get<Label>("labelScore");
        labelPrize = board.Get<Label>("containerPrize/labelNextScore");
        labelBest = board.Get<Label>("labelNewBest");
        spriteBurst = board.Get<Picture>("containerChests/spriteBurst");
        spriteHeader = board.Get<Picture>("spriteHeader");
        spriteChests = [.. Enumerable.Range(0, mostChests).Select(i => board.Get<Picture>($"containerChests/spritePrize{i}"))];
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
        // The record is in the book already.
        bool isBest = score >= PlayerManager.CurPlayer.MapInfo.modeBest[node.subTypeID];
        labelBest.Object.SetActive(isBest);
        if (isBest) Game.SoundM.Play2DSound(E.SoundList.UINewBest);
        ShowChests(node);
    }

    void ShowChests(MapNodeDef node)
    {
        int next = Game.MapM.GetNextPrizeIndex(node.id);
        int[] prizes = node.mapNodePrizes ?? [];
        for (int i = 0; i < mostChests; i++)
        {
            var chest = spriteChests[i];
            chest.Object.SetActive(i < prizes.Length);
            if (i >= prizes.Length) continue;
            string closed = chest.SpriteName.Replace("_open", "");
            chest.SpriteName = Game.MapM.GetPrizeCollected(prizes[i]) ? closed + "_open" : closed;
            chest.Color = next == -1 || i <= next ? Color.White : outOfReach;
        }
        spriteBurst.Transform.LocalPosition = spriteChests[next == -1 ? mostChests - 1 : next].Transform.LocalPosition;
    }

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
        startedFromMiniGamePopup = Game.UsingMiniGameTimer = false;
        ServerManager.ReportMetricV2(nameof(E.MetricType.MiniGameDuration), (int)MathF.Round(Game.curMiniGameTimer));
        Game.curMiniGameTimer = 0;
    }
}
