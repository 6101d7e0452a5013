/*
 * Fills in the screen shown after a run. OnCreate looks the widgets up once, and each Init then
 * reads the finished run from Hero and the active game mode, which must still be set. Init settles
 * isDungeon first, because PrepareButtons and the choice between ShowDungeonProgress and SetQuest
 * depend on it. Buttons call back into the panel: ButtonGetItem hides its offer through
 * SetWatchAd, and the quest buttons hand SetQuest to the quest popup as a callback.
 */
namespace Tormalyn;

/// <summary>
/// The panel with the results of a run. Shows the stats first, then the quest's progress, then a tip or an ad offer,
/// and the buttons last.
/// </summary>
public sealed partial class GameOver : Panel
{
    const int loopIconCount = 4;

    public Label labelTitle, labelDistance, labelEnemies, labelGold, labelEpic, labelMultipleGold, labelMultipleEpic;
    public Label labelNewBest, labelTip, labelRareChance, labelQuestDesc, labelDDRank;
    public Picture spriteCoinIcon, spriteQuestIcon, spriteQuestCompleteIcon, spriteQuestFill, spriteLoop;
    public Widget containerGold, containerEpic, containerKills, containerTime;
    public Transform containerStats, containerWatchAd, containerButtons, containerTips, containerQuest, containerDDRank;
    public ButtonWatchAd buttonBonusAd;
    public ButtonGetItem buttonGetItem;
    public ButtonOvi buttonOkay;
    public SceneObject buttonTweet, buttonLeaderboard, buttonRetry;
    /// <summary>
    /// Resting place of the rank container in its parent's space. It is read in OnCreate, before
    /// PrepareButtons moves the container, because a later reading could catch it in mid-slide.
    /// </summary>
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

    /// <summary>
    /// Without a context, both flags are false, so the panel shows a lost run outside the dungeon.
    /// ShowTitle has to run before ShowDungeonProgress, which replaces the title.
    /// </summary>
    public override void Init(Context? ctx = null)
    {
        bool hasWon = ctx?["FinishedMode"] ?? false;
        isDungeon = ctx?["IsDailyD"] ?? false;
        Object.SetActive(true);
        StartReveal();
        ShowTitle(hasWon);
        ShowStats(hasWon);
        PrepareButtons(hasWon);
        if (isDungeon)
        {
            ShowDungeonProgress();
        }
        else
        {
            SetQuest();
            // SetQuest leaves the bar alone, so it is set here, from startingQuestProgress rather
            // than the current progress.
            spriteQuestFill.FillAmount = Hero.startingQuestProgress;
        }
        // Must follow SetQuest, which shows the container whenever there is a quest. Otherwise it
        // would appear together with the stats.
        containerQuest.Object.SetActive(false);
        ChooseTip();
    }

    /// <summary>
    /// Since the record already contains this run, the two distances are equal when the run set or
    /// tied it. A strict comparison would never be true.
    /// </summary>
    void ShowTitle(bool hasWon)
    {
        labelTitle.Text = hasWon ? "VICTORY!" : "GAME OVER";
        // The best distance already includes this run.
        bool isBest = Hero.GetDistance() >= RunDistance.BestDistance;
        labelNewBest.Object.SetActive(isBest && !hasWon);
        if (isBest) Game.SoundM.Play2DSound(E.SoundList.UINewBest);
    }

    void ShowStats(bool hasWon)
    {
        var mode = Game.ActiveGameMode!;
        // The casts cut off the fraction, so 812.9 is shown as 812.
        labelDistance.Text = Invariant.Format((int)Hero.runStats[RunStat.Distance]);
        labelEnemies.Text = Invariant.Format((int)Hero.runStats[RunStat.Kills]);
        labelGold.Text = Invariant.Format(Hero.runStats[RunStat.Gold]);
        labelEpic.Text = Invariant.Format(Hero.currencyEpicCoins);
        labelMultipleGold.Object.SetActive(hasWon);
        labelMultipleEpic.Object.SetActive(SaveDataManager.Settings.purchaseEpicCoinDoubler);
        containerEpic.Object.SetActive(mode.currency == (int)E.Currency.Epic);
        containerGold.Object.SetActive(mode.currency == (int)E.Currency.Gold);

        int loops = Game.LevelM.completionLoops;
        spriteLoop.Object.SetActive(loops > 0 && !hasWon);
        // The icons are numbered from loop1 to loop4. Seven loops give loop4, and zero loops give
        // loop1, which stays hidden.
        spriteLoop.SpriteName = "loop" + Invariant.Format(Math.Clamp(loops, 1, loopIconCount));
    }

    void PrepareButtons(bool hasWon)
    {
        containerDDRank.Object.SetActive(isDungeon);
        if (isDungeon)
        {
            // Setting the world position puts the rank on top of the stats. Reading LocalPosition
            // afterwards gives that spot in the parent's space, the same space as the final
            // position, so the slide needs this order.
            containerDDRank.Position = containerStats.Position;
            StartRoutine(ZelkUtils.Move(containerDDRank, containerDDRank.LocalPosition,
                containerDDRankFinalPos, 0.35f, Game.curves.transIn));
        }

        buttonTweet.SetActive(!isDungeon && ButtonTweet.CanShare);
        spriteQuestIcon.Object.SetActive(!isDungeon);
        spriteQuestCompleteIcon.Object.SetActive(!isDungeon);
        buttonLeaderboard.SetActive(ZelkSOCIAL.IsLoggedIn());
        // The retry button always starts a classic run, so other modes don't have the button.
        buttonRetry.SetActive(Game.ActiveGameMode == Game.Data.gameModes.gameModeData[ModeId.Classic]);
        containerQuest.GetChild("spriteDungeon").SetActive(isDungeon);
        labelQuestTitle.Text = isDungeon ? "DAILY DUNGEON" : "QUEST";
        // Chosen anew on each Init, since the same button leads to the map after a win and to the
        // player panel after a loss.
        buttonOkay.ClickCallback = hasWon ? GoMap : GoChar;

        string rareChance = Invariant.Format(Game.GetAttrib(E.Attribs.TreasureHunt));
        // The bracketed codes color the text. The number comes from the attribute that
        // ButtonGetItem rolls against, so the label and the roll have to change together.
        labelRareChance.Text = $"[4CFF4C]{rareChance}%[-] chance for [eec400]Rare[-]!";
        // The button needs this reference to hide the offer after the reward, so it is set before
        // the offer can be shown.
        buttonGetItem.gameOver = this;
        SetWatchAd(false);
        PrepareBonusGoldButton();
    }

    /// <summary>Offers bonus gold for watching an ad, after battles on the world map.</summary>
    void PrepareBonusGoldButton()
    {
        bool isMapBattle = Game.ActiveGameMode!.gameType == E.GameModes.WorldMapBattle;
        buttonBonusAd.Object.SetActive(isMapBattle && ZelkADS.IsRewardedAdReady());
        buttonBonusAd.rewardType = 0;
        buttonBonusAd.useOverrideGoldAmount = true;
        float bonusGold = Hero.runStats[RunStat.Gold] * GameDetails.onCompleteBonusAdGoldMultiplier;
        // The cast drops the fraction, and Math.Max keeps the offer at one coin or more. With a
        // multiplier of 0.5, for example, 25 gold would give 12, and 1 gold would give 0, raised
        // to 1.
        buttonBonusAd.goldOverrideAmount = Math.Max(1, (int)bonusGold);
        // After an aborted ad, the callback returns early and the button stays for another try.
        // Only a watched ad hides it.
        buttonBonusAd.onFinishedWatching = hasWatched =>
        {
            if (!hasWatched) return;

            Game.SoundM.Play2DSound(E.SoundList.Cheer);
            Game.FireWorkShow();
            buttonBonusAd.Object.SetActive(false);
        };
    }

    /// <summary>
    /// Both distances are rounded to whole meters before they are compared, so 249.6 of 250 counts
    /// as completed. At 100 of 250, the bar is filled to 0.4 and 150m remain.
    /// </summary>
    void ShowDungeonProgress()
    {
        var dungeon = Game.DailyDungeon!;
        int distance = (int)(dungeon.totalAccumulatedDist + 0.5f);
        int targetDistance = (int)(dungeon.targetDistance + 0.5f);
        int remaining = targetDistance - distance;
        // A target of zero counts as reached, which also avoids a division by zero.
        spriteQuestFill.FillAmount = targetDistance > 0 ? (float)distance / targetDistance : 1;
        labelQuestDesc.Text = remaining > 0 ? $"You're {remaining}m away from completing today's dungeon!" : "";
        // Replaces the title from ShowTitle, because the accumulated distance decides here, not
        // the FinishedMode flag.
        labelTitle.Text = remaining > 0 ? "GAME OVER" : "VICTORY!";
    }

    /// <summary>
    /// Without a quest, the container is hidden, but its icons and description are still set.
    /// </summary>
    public void SetQuest()
    {
        var quest = Game.QuestM.GetQuest();
        containerQuest.Object.SetActive(quest is not null);
        spriteQuestIcon.SpriteName = Game.UI.GetQuestIconName(isHudIcon: true);
        spriteQuestCompleteIcon.SpriteName = "quest_reward";
        // The null test comes first, so progress is only read for an existing quest. Progress is a
        // fraction that is complete at 1, the same limit as in ButtonQuestReward.
        bool isCompleted = quest is not null && Game.QuestM.GetQuestProgress() >= 1;
        labelQuestDesc.Text = isCompleted ? "Quest Completed!" : Game.QuestM.GetQuestDesc();
    }

    /// <summary>Shows or hides the offer to get an item for watching an ad.</summary>
    public void SetWatchAd(bool available)
    {
        containerWatchAd.Object.SetActive(available);
        // The tip becomes transparent whether or not the offer is available, so code that wants to
        // show it has to raise the alpha afterwards.
        containerTips.Object.Get<Widget>()!.Alpha = 0;
        Analytics.ReportEvent("Watch Ad - Free item", "Free item ad watched?", true);
    }

    public void GoChar() => Game.UI.ShowPanel(UIManager.Panels.Player);
    public void GoMap() => Game.UI.ShowPanel(UIManager.Panels.WorldMap);
}
