namespace Tormalyn;

/// <summary>
/// What a run was worth. First the figures, then the quest, then a hint or an offer, then the ways to go on.
/// </summary>
public sealed partial class GameOver : Panel
{
    const int loopPictures = 4;

    public Label labelTitle, labelDistance, labelEnemies, labelGold, labelEpic, labelMultipleGold, labelMultipleEpic;
    public Label labelNewBest, labelTip, labelRareChance, labelQuestDesc, labelDDRank;
    public Picture spriteCoinIcon, spriteQuestIcon, spriteQuestCompleteIcon, spriteQuestFill, spriteLoop;
    public Widget containerGold, containerEpic, containerKills, containerTime;
    public Transform containerStats, containerWatchAd, containerButtons, containerTips, containerQuest, containerDDRank;
    public ButtonWatchAd buttonBonusAd;
    public ButtonGetItem buttonGetItem;
    public ButtonOvi buttonOkay;
    public SceneObject buttonTweet, buttonLeaderboard, buttonRetry;
    public Vector3 containerDDRankFinalPos;
    Label labelQuestTitle;
    bool isDungeon;

    static PlayerManager Hero => Game.PlayerM;

    protected override void OnCreate()
    {
        base.OnCreate();
        containerStats = GetChild("containerStats").Transform;
        containerWatchAd = GetChild("containerWatchAd").Transform;
        containerButtons = GetChild("containerButtons").Transform;
        containerTips = GetChild("containerTips").Transform;
        containerQuest = GetChild("containerQuest").Transform;
        containerDDRank = GetChild("containerDDRank").Transform;
        containerDDRankFinalPos = containerDDRank.LocalPosition;

        containerGold = containerStats.Get<Widget>("containerGold");
        containerEpic = containerStats.Get<Widget>("containerEpic");
        containerKills = containerStats.Get<Widget>("containerKills");
        containerTime = containerStats.Get<Widget>("containerTime");
        labelTitle = containerStats.Get<Label>("labelTitle");
        labelDistance = containerTime.Get<Label>("labelTime");
        labelEnemies = containerKills.Get<Label>("labelKills");
        labelGold = containerGold.Get<Label>("labelGold");
        labelEpic = containerEpic.Get<Label>("labelEpic");
        labelMultipleGold = containerGold.Get<Label>("labelMultiplier");
        labelMultipleEpic = containerEpic.Get<Label>("labelMultiplier");
        spriteCoinIcon = containerGold.Get<Picture>("spriteIcon");
        spriteLoop = containerTime.Get<Picture>("spriteLoop");
        labelNewBest = Get<Label>("labelNewBest");
        labelTip = containerTips.Get<Label>("labelTip");
        labelDDRank = containerDDRank.Get<Label>("labelDDRank");

        labelQuestTitle = containerQuest.Get<Label>("labelTitle");
        labelQuestDesc = containerQuest.Get<Label>("labelDesc");
        spriteQuestIcon = containerQuest.Get<Picture>("spriteQuest");
        spriteQuestCompleteIcon = containerQuest.Get<Picture>("spriteCollect");
        spriteQuestFill = containerQuest.Get<Picture>("spriteFill");

        buttonBonusAd = Get<ButtonWatchAd>("buttonBonusAd");
        buttonGetItem = containerWatchAd.Get<ButtonGetItem>("buttonWatchAd");
        labelRareChance = buttonGetItem.Get<Label>("labelRareChance");
        buttonOkay = containerButtons.Get<ButtonOvi>("buttonOkay");
        buttonTweet = containerButtons.GetChild("buttonTweet");
        buttonLeaderboard = containerButtons.GetChild("buttonLeaderboard");
        buttonRetry = containerButtons.Get<ButtonOvi>("buttonRetry").Object;
    }

    public override void Init(Context? ctx = null)
    {
        bool won = ctx?["FinishedMode"] ?? false;
        isDungeon = ctx?["IsDailyD"] ?? false;
        Object.SetActive(true);
        BeginReveal();
        ShowTitle(won);
        ShowFigures(won);
        ShowWaysOn(won);
        if (isDungeon) ShowDungeon();
        else
        {
            SetQuest();
            spriteQuestFill.FillAmount = Hero.startingQuestProgress;
        }
        containerQuest.Object.SetActive(false);
        ChooseTip();
    }

    void ShowTitle(bool won)
    {
        labelTitle.Text = won ? "VICTORY!" : "GAME OVER";
        // The record is already in the book when this opens.
        bool isBest = Hero.GetDistance() >= RunDistance.BestDistance;
        labelNewBest.Object.SetActive(isBest && !won);
        if (isBest) Game.SoundM.Play2DSound(E.SoundList.UINewBest);
    }

    void ShowFigures(bool won)
    {
        var mode = Game.ActiveGameMode!;
        labelDistance.Text = Invariant.Format((int)Hero.runStats[RunStat.Distance]);
        labelEnemies.Text = Invariant.Format((int)Hero.runStats[RunStat.Kills]);
        labelGold.Text = Invariant.Format(Hero.runStats[RunStat.Gold]);
        labelEpic.Text = Invariant.Format(Hero.currencyEpicCoins);
        labelMultipleGold.Object.SetActive(won);
        labelMultipleEpic.Object.SetActive(SaveDataManager.Settings.purchaseEpicCoinDoubler);
        containerEpic.Object.SetActive(mode.currency == (int)E.Currency.Epic);
        containerGold.Object.SetActive(mode.currency == (int)E.Currency.Gold);
        int loops = Game.LevelM.completionLoops;
        spriteLoop.Object.SetActive(loops > 0 && !won);
        spriteLoop.SpriteName = "loop" + Invariant.Format(Math.Clamp(loops, 1, loopPictures));
    }

    void ShowWaysOn(bool won)
    {
        containerDDRank.Object.SetActive(isDungeon);
        if (isDungeon)
        {
            containerDDRank.Position = containerStats.Position;
            StartRoutine(ZelkUtils.Move(containerDDRank, containerDDRank.LocalPosition,
                containerDDRankFinalPos, 0.35f, Game.curves.transIn));
        }
        buttonTweet.SetActive(!isDungeon && ButtonTweet.CanShare);
        spriteQuestIcon.Object.SetActive(!isDungeon);
        spriteQuestCompleteIcon.Object.SetActive(!isDungeon);
        buttonLeaderboard.SetActive(ZelkSOCIAL.IsLoggedIn());
        // It begins the classic run, so it is a second try for no other.
        buttonRetry.SetActive(Game.ActiveGameMode == Game.Data.gameModes.gameModeData[ModeId.Classic]);
        labelQuestTitle.Text = isDungeon ? "DAILY DUNGEON" : "QUEST";
        buttonOkay.ClickCallback = won ? GoMap : GoChar;

        labelRareChance.Text = $"[4CFF4C]{Invariant.Format(Game.GetAttrib(E.Attribs.TreasureHunt))}%[-] chance for [eec400]Rare[-]!";
        buttonGetItem.gameOver = this;
        SetWatchAd(false);
        OfferMoreGold();
    }

    /// <summary>After a battle of the world map the gold can be had twice.</summary>
    void OfferMoreGold()
    {
        buttonBonusAd.Object.SetActive(Game.ActiveGameMode!.gameType == E.GameModes.WorldMapBattle && ZelkADS.IsRewardedAdReady());
        (buttonBonusAd.rewardType, buttonBonusAd.useOverrideGoldAmount) = (0, true);
        buttonBonusAd.goldOverrideAmount = Math.Max(1, (int)(Hero.runStats[RunStat.Gold] * GameDetails.onCompleteBonusAdGoldMultiplier));
        buttonBonusAd.onFinishedWatching = watched =>
        {
            if (!watched) return;
            Game.SoundM.Play2DSound(E.SoundList.Cheer);
            Game.FireWorkShow();
            buttonBonusAd.Object.SetActive(false);
        };
    }

    void ShowDungeon()
    {
        var dungeon = Game.DailyDungeon!;
        int covered = (int)(dungeon.totalAccumulatedDist + 0.5f), target = (int)(dungeon.targetDistance + 0.5f), left = target - covered;
        spriteQuestFill.FillAmount = target > 0 ? (float)covered / target : 1;
        labelQuestDesc.Text = left > 0 ? $"You're {left}m away from completing today's dungeon!" : "";
        labelTitle.Text = left > 0 ? "GAME OVER" : "VICTORY!";
    }

    public void SetQuest()
    {
        var quest = Game.QuestM.GetQuest();
        containerQuest.Object.SetActive(quest is not null);
        spriteQuestIcon.SpriteName = Game.UI.GetQuestIconName(isHudIcon: true);
        spriteQuestCompleteIcon.SpriteName = "quest_reward";
        labelQuestDesc.Text = quest is not null && Game.QuestM.GetQuestProgress() >= 1 ? "Quest Completed!" : Game.QuestM.GetQuestDesc();
    }

    public void SetWatchAd(bool available)
    {
        containerWatchAd.Object.SetActive(available);
        containerTips.Object.Get<Widget>()!.Alpha = 0;
        Analytics.ReportEvent("Watch Ad - Free item", "Free item ad watched?", true);
    }

    public void GoChar() => Go(UIManager.Panels.Player);
    public void GoMap() => Go(UIManager.Panels.WorldMap);

    static void Go(UIManager.Panels panel) => Game.UI.ShowPanel(panel);
}
