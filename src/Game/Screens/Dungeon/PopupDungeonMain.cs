/*
 * Runs the entrance screen of the daily dungeon, which is in one of two states: open, with a play
 * button, or cooling down, with a countdown and a price in gold. Initialize must run first, since
 * it finds the controls, connects the buttons and asks for the rank. SetContent then fills in the
 * dungeon and picks the state. During the cooldown, OnFrame updates the countdown and the price,
 * and switches to the open state when the time is up. Both buttons lead to Enter, one by way of a
 * weather warning and the other by way of a payment.
 */
namespace Tormalyn;

/// <summary>
/// The entrance to the daily dungeon, with its rules and prizes, the hero's distance so far and the cooldown after a
/// run.
/// </summary>
public sealed class PopupDungeonMain : OviPopup
{
    /// <summary>
    /// At 12 gold per second, a cooldown with one hour left costs 3600 * 12 = 43200 gold to skip.
    /// </summary>
    const int kGoldPerSecond = 12, loadingDots = 4, prizeCount = 3, kNumModifiers = 4;
    const float kGoldUpdateMinutes = 0.25f, secondsPerLoadingDot = 0.5f;

    /// <summary>The warning for each <see cref="EnviroEffectType"/>, which starts at 1.</summary>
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

    /// <summary>
    /// While canPlay is false, OnFrame runs the countdown. While gettingRank is true as well, it
    /// also writes the loading dots into labelRank.
    /// </summary>
    public bool canPlay, gettingRank;
    float timer, goldUpdateTimer, curLoadingTime;
    int curLoadingDots;

    public void Initialize()
    {
        var container = GetChild("containerBG");
        buttonPlay = container.Get<ButtonOvi>("buttonPlay");
        parentRefresh = container.GetChild("parentRefresh");
        buttonRefresh = parentRefresh.Get<ButtonOvi>("buttonRefresh");
        labelGold = parentRefresh.Get<Label>("buttonRefresh/labelGold");
        labelReady = parentRefresh.Get<Label>("labelReady");
        labelRank = container.Get<Label>("labelRank");
        labelName = container.Get<Label>("parentDesc/labelName");
        labelDesc = container.Get<Label>("parentDesc/labelDesc");
        labelMods = [.. Enumerable.Range(0, kNumModifiers)
            .Select(row => container.Get<Label>($"parentDesc/parentMod/mod{row}/labelAttribute"))];
        labelTargetDist = container.Get<Label>("parentTargetDistance/labelTargetDistance");
        spriteBar = container.Get<Picture>("parentItem/parentProgressBar/spriteBar");
        labelProgress = container.Get<Label>("parentItem/parentProgressBar/labelProgress");
        // These chests stand for the first two prizes. The third has its own button and picture.
        spriteChests = [.. Enumerable.Range(0, 2)
            .Select(i => container.Get<Picture>("parentItem/parentProgressBar/spriteChest" + i))];
        buttonItem = container.Get<ButtonOvi>("parentItem/buttonItem");
        spriteItem = container.Get<Picture>("parentItem/buttonItem/spriteItem");
        spriteCheckmark = container.Get<Picture>("parentItem/buttonItem/spriteCheckmark");
        buttonPlay.ClickCallback = StartDungeon;
        buttonRefresh.ClickCallback = SkipCooldown;
        RequestRank();
    }

    /// <summary>
    /// Requests the player's rank from the server. If the last request was only a short time ago, shows its result
    /// again.
    /// </summary>
    void RequestRank()
    {
        // While this time is positive, the rank stored in Game is shown and no request is sent.
        if (Game.curLBGetRankTime > 0)
        {
            ShowRank();
            return;
        }
        labelRank.Text = "Your Rank: ";
        // Set before the answer arrives, so opening the popup again in the meantime doesn't send a
        // second request.
        Game.curLBGetRankTime = Game.LBGetRankTime;
        gettingRank = true;
        ServerManager.GetLBRank(_ =>
        {
            // Cleared before the rank is shown, or OnFrame would write dots over it. The popup may
            // have been closed while the request was running, hence the check that the label still
            // exists.
            gettingRank = false;
            if (labelRank.Exists()) ShowRank();
        });
    }

    /// <summary>Shows the rank, or question marks if the hero hasn't run in today's dungeon yet.</summary>
    void ShowRank()
    {
        bool hasRank = Game.curDailyDungeonRank != 0 && Game.curDailyDungeonTotal != 0;
        labelRank.Text = hasRank
            ? $"Your Rank: {Game.curDailyDungeonRank} / {Game.curDailyDungeonTotal}"
            : "Your Rank: ???";
    }

    public void SetContent(DailyDungeonDef dungeon)
    {
        labelTargetDist.Text = $"Legendary Prize at [FFAE00FF]{dungeon.GetRoundedTargetDistance()}[-]m";
        labelName.Text = dungeon.originalName;
        labelDesc.Text = dungeon.description;
        RuleRows.Show(dungeon, labelMods);

        // Once all three prizes are awarded, the checkmark appears and the teaser isn't connected
        // to the item button.
        bool hasAllPrizes = Game.CurDungeonInfo.AwardedPrizes == prizeCount;
        spriteCheckmark.Object.SetActive(hasAllPrizes);
        if (!hasAllPrizes)
        {
            buttonItem.ClickCallback = static () => PopupManager.ShowDungeonPopup(DungeonPopupType.Teaser);
        }
        spriteItem.SpriteName = LootChestManager.GetDefString(LootChestTier.LootChestTier3, LootChest.DefValues.icon);
        // Sets the fill amount of the bar, which the loop below reads, so it has to come first.
        PopupDungeonReward.ShowDistance(dungeon, spriteBar, labelProgress);
        for (int i = 0; i < spriteChests.Length; i++)
        {
            // The limits are 0.333 and 0.666, just under one and two thirds, so that exact thirds
            // count as reached. With a target of 3000 m, 1000 m opens the first chest and 2000 m
            // the second.
            bool isReached = spriteBar.FillAmount >= (i + 1) * 0.333f;
            spriteChests[i].SpriteName = isReached ? "dungeon_OpenChest" : "dungeon_ClosedChest";
        }

        int seconds = Game.CurDungeonInfo.GetSecondsTillNextRun();
        SetCanPlay(seconds <= 0);
        if (canPlay) return;

        ServerManager.ReportMetricV2(nameof(E.MetricType.DailyDungeonRefreshOpGiven), 1);
        SetReadyText(seconds);
        // Schedules the notification for the end of the cooldown. SkipCooldown cancels it when the
        // hero pays to enter early.
        ServerManager.PushNotif(seconds, E.PNType.DailyDungeonTimeout);
        labelGold.Text = Invariant.Format(GetGoldCooldownCost());
    }

    /// <summary>Shows the button that enters the dungeon, or the one that skips the cooldown.</summary>
    void SetCanPlay(bool isOpen)
    {
        canPlay = isOpen;
        buttonPlay.Object.SetActive(isOpen);
        parentRefresh.SetActive(!isOpen);
    }

    public void SetReadyText(int seconds)
    {
        // Splits the seconds into two-digit parts: 3725 seconds appear as 01:02:05.
        var left = TimeSpan.FromSeconds(seconds);
        labelReady.Text = $"Ready in: [4CFF4C]{left.Hours:D2}:{left.Minutes:D2}:{left.Seconds:D2}[-]";
    }

    /// <summary>Returns how much gold it costs to skip the rest of the cooldown.</summary>
    public int GetGoldCooldownCost() => Math.Max(0, Game.CurDungeonInfo.GetSecondsTillNextRun() * kGoldPerSecond);

    /// <summary>Enters the dungeon. Warns the player first if any floor has harmful weather.</summary>
    public void StartDungeon()
    {
        // Without a dungeon the list of floors is empty, so no warning appears and Enter runs at
        // once.
        var floors = Game.DailyDungeon?.levelSets.SelectMany(set => set._LevelDefs) ?? [];
        var weather = floors.Select(floor => floor.enviroEffectSettings)
            .FirstOrDefault(effect => effect is { useEnviroEffect: true });
        // Only the first floor with an active effect decides the warning, even if later floors
        // have other weather. Type 1 reads warnings[0], so a new effect type needs its own entry
        // at the end of the array.
        if (weather is null) Enter();
        else Game.PopupM.CreateConfirmation(["WARNING!", warnings[(int)weather.type - 1]], callBackYes: Enter);
    }

    /// <summary>
    /// Closes the popup, then leaves through the game mode panel if that is active and accepts
    /// clicks. Otherwise the dungeon starts directly.
    /// </summary>
    void Enter()
    {
        this.ClosePopup();
        if (PanelGameMode.isActive && PanelGameMode.canClick) PanelGameMode.TransOutAndDungeon();
        else Game.StartDailyD();
    }

    /// <summary>Enters the dungeon during the cooldown, for gold.</summary>
    public void SkipCooldown()
    {
        // Calculated once, so the amount checked is also the amount paid. The label is renewed
        // only every 15 seconds, so the price paid can be up to about 180 gold below the one
        // shown.
        int amount = GetGoldCooldownCost();
        if (!Game.PlayerM.HasCurrency(E.Currency.Gold, amount))
        {
            Game.UI.ShowNotEnoughGoldPopup();
            return;
        }

        // Entering only costs gold if the dungeon's settings are valid, since the dungeon can't be opened otherwise.
        Game.AllocateDungeonFromSettings();
        if (Game.DungeonSettings.Valid)
        {
            ServerManager.ReportMetricV2(nameof(E.MetricType.DailyDungeonRefreshGold), 1);
            ServerManager.CancelNotif(E.PNType.DailyDungeonTimeout);
            Game.PlayerM.DecreaseCurrency(E.Currency.Gold, amount);
        }
        // Also runs when the settings aren't valid, in which case no gold was taken.
        Enter();
    }

    protected override void OnFrame()
    {
        if (canPlay) return;

        goldUpdateTimer += Time.DeltaTime;
        // 0.25 minutes * 60 gives 15 seconds between updates of the price.
        if (goldUpdateTimer >= kGoldUpdateMinutes * 60)
        {
            goldUpdateTimer = 0;
            labelGold.Text = Invariant.Format(GetGoldCooldownCost());
        }

        timer += Time.DeltaTime;
        if (timer >= 1)
        {
            timer = 0;
            // The remaining time is read afresh each second instead of being counted down, so the
            // fraction lost when the timer returns to 0 doesn't add up to an error.
            int seconds = Game.CurDungeonInfo.GetSecondsTillNextRun();
            SetReadyText(seconds);
            // Swaps the buttons and sets canPlay, which ends the work in OnFrame from the next
            // frame on.
            if (seconds <= 0) SetCanPlay(true);
        }

        if (gettingRank) AnimateLoadingDots();
    }

    void AnimateLoadingDots()
    {
        curLoadingTime += Time.DeltaTime;
        if (curLoadingTime <= secondsPerLoadingDot) return;

        curLoadingTime = 0;
        // The remainder of the division by 5 makes the dots run 1, 2, 3, 4, 0 and start again,
        // with a step about every half second.
        curLoadingDots = (curLoadingDots + 1) % (loadingDots + 1);
        labelRank.Text = "Rank: " + new string('.', curLoadingDots);
    }
}
