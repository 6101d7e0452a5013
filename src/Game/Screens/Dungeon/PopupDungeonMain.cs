namespace Tormalyn;

/// <summary>
/// The way into the daily dungeon: its rules and prizes, how far the hero has come today, and how long it stays closed
/// after a run.
/// </summary>
public sealed class PopupDungeonMain : OviPopup
{
    const int kGoldPerSecond = 12, loadingDots = 4, allPrizes = 3, kNumModifiers = 4;
    const float kGoldUpdateMinutes = 0.25f, dotTime = 0.5f;

    /// <summary>By <see cref="EnviroEffectType"/>, from 1.</summary>
    static readonly string[] warnings =
    [
        "The Ice Dungeon is extremely cold! Did you buy enough [ffa200]Sun Stones[-]?",
        "The Desert Ruins are extremely hot! Did you buy enough [0182dc]Water Skins[-]?",
        "This dungeon is Cursed! Did you buy enough [11c45f]Sacred Charms[-]?",
        "This dungeon is Fogged! Did you buy enough [11c45f]Spirit Stones[-]?",
    ];

    public Label labelName, labelDesc, labelTargetDist, labelRank, labelProgress, labelReady, labelGold;
    public Label[] labelMods = [];
    public Picture spriteBar, spriteItem, spriteCheckmark;
    public Picture[] spriteChests = [];
    public ButtonOvi buttonPlay, buttonRefresh, buttonItem;
    SceneObject parentRefresh;

    public bool canPlay, gettingRank;
    float timer, goldUpdateTimer, curLoadingTime;
    int curLoadingDots;

    public void Initialize()
    {
        var board = GetChild("containerBG");
        buttonPlay = board.Get<ButtonOvi>("buttonPlay");
        parentRefresh = board.GetChild("parentRefresh");
        buttonRefresh = parentRefresh.Get<ButtonOvi>("buttonRefresh");
        labelGold = parentRefresh.Get<Label>("buttonRefresh/labelGold");
        labelReady = parentRefresh.Get<Label>("labelReady");
        labelRank = board.Get<Label>("labelRank");
        labelName = board.Get<Label>("parentDesc/labelName");
        labelDesc = board.Get<Label>("parentDesc/labelDesc");
        labelMods = [.. Enumerable.Range(0, kNumModifiers)
            .Select(row => board.Get<Label>($"parentDesc/parentMod/mod{row}/labelAttribute"))];
        labelTargetDist = board.Get<Label>("parentTargetDistance/labelTargetDistance");
        spriteBar = board.Get<Picture>("parentItem/parentProgressBar/spriteBar");
        labelProgress = board.Get<Label>("parentItem/parentProgressBar/labelProgress");
        spriteChests = [.. Enumerable.Range(0, 2).Select(i => board.Get<Picture>("parentItem/parentProgressBar/spriteChest" + i))];
        buttonItem = board.Get<ButtonOvi>("parentItem/buttonItem");
        spriteItem = board.Get<Picture>("parentItem/buttonItem/spriteItem");
        spriteCheckmark = board.Get<Picture>("parentItem/buttonItem/spriteCheckmark");
        buttonPlay.ClickCallback = StartDungeon;
        buttonRefresh.ClickCallback = SkipCooldown;
        AskForRank();
    }

    /// <summary>The answer of the last request holds for a while.</summary>
    void AskForRank()
    {
        if (Game.curLBGetRankTime > 0)
        {
            ShowRank();
            return;
        }
        labelRank.Text = "Your Rank: ";
        Game.curLBGetRankTime = Game.LBGetRankTime;
        gettingRank = true;
        ServerManager.GetLBRank(_ =>
        {
            gettingRank = false;
            if (labelRank.Exists()) ShowRank();
        });
    }

    /// <summary>Who hasn't run today has none.</summary>
    void ShowRank() => labelRank.Text = Game.curDailyDungeonRank != 0 && Game.curDailyDungeonTotal != 0
        ? $"Your Rank: {Game.curDailyDungeonRank} / {Game.curDailyDungeonTotal}"
        : "Your Rank: ???";

    public void SetContent(DailyDungeonDef dungeon)
    {
        labelTargetDist.Text = $"Legendary Prize at [FFAE00FF]{dungeon.GetRoundedTargetDistance()}[-]m";
        (labelName.Text, labelDesc.Text) = (dungeon.originalName, dungeon.description);
        RuleRows.Show(dungeon, labelMods);

        bool isWon = Game.CurDungeonInfo.AwardedPrizes == allPrizes;
        spriteCheckmark.Object.SetActive(isWon);
        if (!isWon) buttonItem.ClickCallback = static () => PopupManager.ShowDungeonPopup(DungeonPopupType.Teaser);
        spriteItem.SpriteName = LootChestManager.GetDefString(LootChestTier.LootChestTier3, LootChest.DefValues.icon);
        PopupDungeonReward.ShowDistance(dungeon, spriteBar, labelProgress);
        for (int i = 0; i < spriteChests.Length; i++)
            spriteChests[i].SpriteName = spriteBar.FillAmount >= (i + 1) * 0.333f ? "dungeon_OpenChest" : "dungeon_ClosedChest";

        int seconds = Game.CurDungeonInfo.GetSecondsTillNextRun();
        SetCanPlay(seconds <= 0);
        if (canPlay) return;
        ServerManager.ReportMetricV2(nameof(E.MetricType.DailyDungeonRefreshOpGiven), 1);
        SetReadyText(seconds);
        ServerManager.PushNotif(seconds, E.PNType.DailyDungeonTimeout);
        labelGold.Text = Invariant.Format(GetGoldCooldownCost());
    }

    void SetCanPlay(bool isOpen)
    {
        canPlay = isOpen;
        buttonPlay.Object.SetActive(isOpen);
        parentRefresh.SetActive(!isOpen);
    }

    public void SetReadyText(int seconds)
    {
        var left = TimeSpan.FromSeconds(seconds);
        labelReady.Text = $"Ready in: [4CFF4C]{left.Hours:D2}:{left.Minutes:D2}:{left.Seconds:D2}[-]";
    }

    public int GetGoldCooldownCost() => Math.Max(0, Game.CurDungeonInfo.GetSecondsTillNextRun() * kGoldPerSecond);

    /// <summary>Whoever goes into bad weather is warned, on whichever floor it begins.</summary>
    public void StartDungeon()
    {
        var floors = Game.DailyDungeon?.levelSets.SelectMany(set => set._LevelDefs) ?? [];
        if (floors.Select(floor => floor.enviroEffectSettings).FirstOrDefault(effect => effect is { useEnviroEffect: true }) is { } weather)
            Game.PopupM.CreateConfirmation(["WARNING!", warnings[(int)weather.type - 1]], callBackYes: Enter);
        else Enter();
    }

    void Enter()
    {
        this.ClosePopup();
        if (PanelGameMode.isActive && PanelGameMode.canClick) PanelGameMode.TransOutAndDungeon();
        else Game.StartDailyD();
    }

    /// <summary>Nobody pays for a dungeon that can't be opened.</summary>
    public void SkipCooldown()
    {
        int amount = GetGoldCooldownCost();
        if (!Game.PlayerM.HasCurrency(E.Currency.Gold, amount))
        {
            Game.UI.ShowNotEnoughGoldPopup();
            return;
        }
        Game.AllocateDungeonFromSettings();
        if (Game.DungeonSettings.Valid)
        {
            ServerManager.ReportMetricV2(nameof(E.MetricType.DailyDungeonRefreshGold), 1);
            ServerManager.CancelNotif(E.PNType.DailyDungeonTimeout);
            Game.PlayerM.DecreaseCurrency(E.Currency.Gold, amount);
        }
        Enter();
    }

    protected override void OnFrame()
    {
        if (canPlay) return;
        if ((goldUpdateTimer += Time.DeltaTime) >= kGoldUpdateMinutes * 60)
        {
            goldUpdateTimer = 0;
            labelGold.Text = Invariant.Format(GetGoldCooldownCost());
        }
        if ((timer += Time.DeltaTime) >= 1)
        {
            timer = 0;
            int seconds = Game.CurDungeonInfo.GetSecondsTillNextRun();
            SetReadyText(seconds);
            if (seconds <= 0) SetCanPlay(true);
        }
        if (!gettingRank || (curLoadingTime += Time.DeltaTime) <= dotTime) return;
        (curLoadingTime, curLoadingDots) = (0, (curLoadingDots + 1) % (loadingDots + 1));
        labelRank.Text = "Rank: " + new string('.', curLoadingDots);
    }
}
