namespace Tormalyn;

/// The end of a run: prizes, one after the other, then what it was worth, then the save. It comes once, whoever calls for it.
public partial class Game
{
    const int masterStatus = 6, leastLevelForCloud = 3;

    /// From the first call until everything is settled.
    public static bool isStopping { get; private set; }

    public static void StopGame(bool finishedGameMode = false, int finishStatus = 0)
    {
        if (isStopping || !playerActive) return;
        isStopping = true;
        BreakOffSequences();
        StartCR(StopGameCR(finishedGameMode, finishStatus));
    }

    /// Whatever was under way goes no further, and whatever it has drawn over the screen is taken away.
    static void BreakOffSequences()
    {
        LevelM.StopCoroutines();
        PlayerM.StopRoutines();
        UI.ClearTransitions();
        instructionsActive = false;
    }

    /// The results and the menus are see-through. Behind them lies an empty road, as before the first run.
    static void LeaveRoad(E.GameModes mode)
    {
        BreakOffSequences();
        CleanUp();
        PetM.DestroyPet();
        ZelkDestroy(PlayerM.goPlayer);
        EnviroM.SetFog(0);
        UI.hud.ClearFlashes();
        if (mode == E.GameModes.DailyDungeon) EnviroM.ShowHome();
    }

    static IEnumerator<Wait> StopGameCR(bool finishedGameMode, int finishStatus)
    {
        var mode = ActiveGameMode!;
        ShowAdvertAfterSomeRuns(mode.gameType);
        if (ActiveMapNode is { } node)
        {
            if (finishedGameMode && finishStatus != -1)
            {
                MapM.SetNodeStatus(node.id, finishStatus);
                CurPlayer.MapInfo.modeCompleted[mode.id]++;
            }
            bool won = finishedGameMode && mode.finishPrizeID != -1 ? MapM.AwardPrize(mode.finishPrizeID, showPopup: true) : MapM.CheckNodePrize(node);
            if (won) yield return Wait.For(ShowPrize());
            consolationPrizeAwarded = !won && node.nodeType is E.NodeType.Challenge or E.NodeType.Minigame && MapM.CheckForConsolationPrize(node);
            if (finishedGameMode && mode.isMaster && mode.masteredPrizeID != -1 && finishStatus == masterStatus && MapM.AwardPrize(mode.masteredPrizeID, showPopup: true))
                yield return Wait.For(ShowPrize());
        }

        ProcessGameOver(finishedGameMode, finishStatus);
        playerActive = false;
        PlayerM.isAlive = false;
        UseItemM.GiveRestOfXp();
        LevelM.Stop();
        LeaveRoad(mode.gameType);
        isStopping = false;
        if (mode.isMaster && finishedGameMode) AchievementM.UpdateProgress(14, 1);
        SaveAfterRun();
    }

    static void ShowAdvertAfterSomeRuns(E.GameModes mode)
    {
        var settings = SaveDataManager.Settings;
        settings.adCounter++;
        int rate = ServerSettings.Misc.GameEndInterstitialAdRate;
        if (CurPlayer.level < GameDetails.adPlayerLevelThreshold || rate == 0 || settings.adCounter % rate != 0) return;
        if (mode is E.GameModes.Minigame or E.GameModes.Challenge or E.GameModes.DailyDungeon || Subscriptions.IsSubscribed) return;
        settings.adCounter = 0;
        ShowInterstitialAd();
    }

    /// The prize stays on the screen until the player has seen it. His touch closes it and nothing else.
    static IEnumerator<Wait> ShowPrize()
    {
        if (PopupManager.activePopup is not { } prize || prize.Get<PopupPrize>() is null) yield break;
        do yield return Wait.Frame;
        while (prize.Exists() && !PopupManager.IsTapped(prize));
        PopupM.RemovePopup(prize);
        yield return Wait.FrameEnd;
    }

    /// New heroes stay off the cloud until it is clear that somebody plays them.
    static void SaveAfterRun()
    {
        if (CurPlayer.LegendInfo.legendLevel != 0 || CurPlayer.level >= leastLevelForCloud)
        {
            Log.Info("Attempting cloud save.");
            Log.Info($"IsCloudSupported: {ZelkCLOUD.CanSaveToCloud()}");
            SaveDataManager.SavePlayerDataToCloud();
        }
        else SaveDataManager.SavePlayerData();
    }

    /// One after the other: each step reads what the ones before have left.
    public static void ProcessGameOver(bool finishedMode = false, int finishStatus = 0)
    {
        var player = CurPlayer;
        var mode = ActiveGameMode!.gameType;
        int distance = PlayerM.GetDistance();

        PlayerM.usingFinalAttribValues = false;
        ForgetBoosts();
        SetBestScore();
        ReportGameOverMetrics();
        PromoManager.CheckGoldAndEpic();
        BundleManager.TryToApplyABundle();
        SpellM.DestroyAllSpells();
        BattleEffectM.DestroyAllBattleEffects();
        CleanUpPools();

        SettleDistance(player, mode, distance);
        ZelkDestroy(spawnedInEnviroEffectPrefab);
        CrusadeManager.UpdateProgress(CrusadeType.Run, distance);
        ServerManager.TryAddProgress(GlobalGoalType.DISTALL, distance);
        TeachPet();
        AddToStatistics(player);
        ServerManager.ReportMetricV2(nameof(E.MetricType.MonsterKillsAll), PlayerM.enemyKills);
        PlayerM.GiveCurrency();
        for (int id = 0; id < player.achievementProgress.Count; id++)
        {
            var def = AchievementM.GetAchievementDefByID(id);
            ZelkSOCIAL.ReportAchievementProgress(def.GetAchievementId(), AchievementM.CheckProgress(def) * 100, null);
        }
        AskForRating(player);
        ShowResult(mode, finishedMode, finishStatus);
    }

    static void SettleDistance(PlayerDef player, E.GameModes mode, int distance)
    {
        switch (mode)
        {
            case E.GameModes.DailyDungeon:
                LeaveDungeon(player, DailyDungeon!.currentAccumulatedDist);
                break;
            case E.GameModes.Hero:
                player.highScoreHero = Math.Max(player.highScoreHero, distance);
                ServerManager.TryAddProgress(GlobalGoalType.DISTHERO, distance);
                break;
            case E.GameModes.Endless:
                player.highScore = Math.Max(player.highScore, distance);
                ServerManager.TryAddProgress(GlobalGoalType.DISTCLASSIC, distance);
                break;
        }
    }

    static void LeaveDungeon(PlayerDef player, float distance)
    {
        (PlayerM.atDailyDungeonHub, PlayerM.useRelativeSpeed, PlayerM.specialItemId) = (false, true, -1);
        if (PetM.curPetGO.Exists()) PetM.curPetGO.SetActive(true);
        EnviroM.ShowDailyDungeonHub(on: false, showFountain: false);
        UI.hud.HideStuffForHub(false);

        CurDungeonInfo.SetLastExitTime(Device.Now.AddSeconds((int)(distance + 0.5f) * kDungeonSecondsPerMeter));
        int rounded = (int)MathF.Round(distance);
        if (distance > player.furthestDailyDungeonDist) player.furthestDailyDungeonDist = rounded;
        ServerManager.ReportLBEntry(rounded, null);
        ServerManager.TryAddProgress(GlobalGoalType.DISTDAILYD, (int)distance);
    }

    static void TeachPet()
    {
        if (PetM.GetEquippedPetDef() is null) return;
        int learnt = (int)MathF.Round(PlayerM.runStats[0] * GameDetails.petXPDistanceModifier);
        int bonus = (int)MathF.Round(Attrib(E.Attribs.PetXP) * learnt);
        PetM.AddXP(learnt + bonus, -1);
    }

    static void AddToStatistics(PlayerDef player)
    {
        CheckNewBestStat(E.StatsOverall.BestGold, PlayerM.gold);
        CheckNewBestStat(E.StatsOverall.BestDistance, PlayerM.GetDistance());
        player.statsOverall[(int)E.StatsOverall.TotalGold] += PlayerM.gold;
        player.statsOverall[(int)E.StatsOverall.TotalDistance] += PlayerM.GetDistance();
        player.statsOverall[(int)E.StatsOverall.TotalVellTime] += PlayerM.vellTime;
        player.statsOverall[(int)E.StatsOverall.MonsterKills] += PlayerM.enemyKills;
        player.statsOverall[(int)E.StatsOverall.LoopsCompleted] += LevelM.completionLoops;
    }

    public static void CheckNewBestStat(E.StatsOverall stat, float val)
    {
        if (val > CurPlayer.statsOverall[(int)stat]) CurPlayer.statsOverall[(int)stat] = val;
    }

    public static void SetBestScore()
    {
        if (ActiveGameMode is not { } mode || mode.gameType == E.GameModes.DailyDungeon) return;
        var best = CurPlayer.MapInfo.modeBest;
        int old = best[mode.id], score = mode.gameType is E.GameModes.Endless or E.GameModes.Hero ? PlayerM.GetDistance() : PlayerM.score;
        best[mode.id] = Math.Max(old, score);
        // A second-best run has its place among the ranks too.
        if (score > 0 && mode.GetLeaderboardID() is { Length: > 0 } list) ZelkSOCIAL.SubmitLeaderboardScore(score, list, null);
    }

    public static void ReportGameOverMetrics()
    {
        var (kills, over, earned, amount) = ActiveGameMode?.gameType switch
        {
            E.GameModes.Endless => ("MonsterKillsClassic", "GameOverClassic", "GoldEarnedClassic", PlayerM.gold),
            E.GameModes.Hero => ("MonsterKillsHero", "GameOverHero", "EpicEarnedHero", PlayerM.currencyEpicCoins),
            E.GameModes.DailyDungeon => ("MonsterKillsDailyD", "GameOverDailyDungeon", "GoldEarnedDungeon", PlayerM.gold),
            E.GameModes.Challenge or E.GameModes.WorldMapBattle => ("MonsterKillsWorldMap", null, null, 0),
            E.GameModes.Minigame => ("MonsterKillsMiniGame", null, null, 0),
            _ => default((string?, string?, string?, int)),
        };
        if (kills is not null) ServerManager.ReportMetricV2(kills, PlayerM.enemyKills);
        if (over is not null) ServerManager.ReportMultiMetricV2([earned!, over + "_Dist", over], [amount, PlayerM.GetDistance(), 1]);
    }

    static void AskForRating(PlayerDef player)
    {
        const int leastLevel = 8, runsBetween = 5;
        SaveDataManager.SetSetting(SaveDataManager.DataKey.ratingCountdown, -1);
        var settings = SaveDataManager.Settings;
        if (PlayerM.quitLast || settings.hasRated || player.level < leastLevel || settings.ratingCountdown > 0 || !ServerSettings.Misc.showTheRateUsPopup) return;
        if (GameDetails.GetAppStoreLink(0) == "") return;
        PopupM.CreateConfirmation(["ENJOYING?", "If you're enjoying the game, please rate us! :)"], callBackYes: RateUsCallback);
        settings.ratingCountdown = runsBetween;
        SaveDataManager.SaveSettings();
    }

    /// Counts as rated only when there was a page to rate it on.
    public static void RateUsCallback()
    {
        if (!Device.OpenLink(GameDetails.GetAppStoreLink(0))) return;
        SaveDataManager.Settings.hasRated = true;
        SaveDataManager.SaveSettings();
    }

    static void ShowResult(E.GameModes mode, bool finishedMode, int finishStatus)
    {
        if (mode is not (E.GameModes.Minigame or E.GameModes.Challenge))
        {
            var context = Context.Get();
            context.Set("FinishedMode", finishedMode);
            context.Set("FinishStatus", finishStatus);
            context.Set("IsDailyD", mode == E.GameModes.DailyDungeon);
            UI.ShowPanel(UIManager.Panels.GameOver, context);
            context.Dispose();
        }
        else if (!consolationPrizeAwarded)
            PopupChallengeOver.Show(ActiveMapNode, PlayerM.score);
    }

    public static void MiniGameTimer() => ServerManager.ReportMetricV2("MiniGameDuration", 1);
}
