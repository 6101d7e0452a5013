namespace Tormalyn;

/// <summary>What a run was worth: records, statistics, reports and pay, and then its result on the screen.</summary>
static class RunResults
{
    /// <summary>One after the other: each step reads what the ones before have left.</summary>
    public static void ProcessGameOver(bool finishedMode, int finishStatus)
    {
        var player = Game.CurPlayer;
        var mode = Game.ActiveGameMode!.gameType;
        int distance = Game.PlayerM.GetDistance();

        Game.UI.hud.shoutOutOffer.PayRemainingGold();
        Game.PlayerM.UpdateCurrencies();
        Game.PlayerM.usingFinalAttribValues = false;
        AttributeBoosts.Clear();
        SetBestScore();
        ReportGameOverMetrics();
        PromoManager.CheckGoldAndEpic();
        BundleManager.TryToApplyABundle();
        Game.SpellM.DestroyAllSpells();
        Game.BattleEffectM.DestroyAllBattleEffects();
        Game.CleanUpPools();

        SettleDistance(player, mode, distance);
        Game.ZelkDestroy(Game.spawnedInEnviroEffectPrefab);
        CrusadeManager.UpdateProgress(CrusadeType.Run, distance);
        ServerManager.TryAddProgress(GlobalGoalType.DISTALL, distance);
        TeachPet();
        AddToStatistics(player);
        ServerManager.ReportMetricV2(nameof(E.MetricType.MonsterKillsAll), Game.PlayerM.enemyKills);
        Game.PlayerM.GiveCurrency();
        for (int id = 0; id < player.achievementProgress.Count; id++)
        {
            var def = Game.AchievementM.GetAchievementDefByID(id);
            ZelkSOCIAL.ReportAchievementProgress(def.GetAchievementId(), Game.AchievementM.CheckProgress(def) * 100, null);
        }
        RatingPrompt.ShowIfDue(player);
        ShowResult(mode, finishedMode, finishStatus);
    }

    static void SettleDistance(PlayerDef player, E.GameModes mode, int distance)
    {
        switch (mode)
        {
            case E.GameModes.DailyDungeon:
                LeaveDungeon(player, Game.DailyDungeon!.currentAccumulatedDist);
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
        (Game.PlayerM.atDailyDungeonHub, Game.PlayerM.useRelativeSpeed, Game.PlayerM.specialItemId) = (false, true, -1);
        if (Game.PetM.curPetGO.Exists()) Game.PetM.curPetGO.SetActive(true);
        Game.EnviroM.ShowDailyDungeonHub(on: false, showFountain: false);
        Game.UI.hud.HideStuffForHub(false);
        // The gate tells of the floor where the next run begins.
        Game.DailyDungeon!.Reset();

        Game.CurDungeonInfo.SetLastExitTime(Device.Now + DailyDungeonInfo.GetCooldown(distance));
        int rounded = (int)MathF.Round(distance);
        if (distance > player.furthestDailyDungeonDist) player.furthestDailyDungeonDist = rounded;
        ServerManager.ReportLBEntry(rounded, null);
        ServerManager.TryAddProgress(GlobalGoalType.DISTDAILYD, (int)distance);
    }

    static void TeachPet()
    {
        if (Game.PetM.GetEquippedPetDef() is null) return;
        int learnt = (int)MathF.Round(Game.PlayerM.runStats[RunStat.Distance] * GameDetails.petXPDistanceModifier);
        int bonus = (int)MathF.Round(Game.GetAttrib(E.Attribs.PetXP) * learnt);
        Game.PetM.AddXP(learnt + bonus, -1);
    }

    static void AddToStatistics(PlayerDef player)
    {
        CheckNewBestStat(E.StatsOverall.BestGold, Game.PlayerM.gold);
        CheckNewBestStat(E.StatsOverall.BestDistance, Game.PlayerM.GetDistance());
        player.statsOverall[(int)E.StatsOverall.TotalGold] += Game.PlayerM.gold;
        player.statsOverall[(int)E.StatsOverall.TotalDistance] += Game.PlayerM.GetDistance();
        player.statsOverall[(int)E.StatsOverall.TotalVellTime] += Game.PlayerM.vellTime;
        player.statsOverall[(int)E.StatsOverall.LoopsCompleted] += Game.LevelM.completionLoops;
    }

    public static void CheckNewBestStat(E.StatsOverall stat, float val)
    {
        if (val > Game.CurPlayer.statsOverall[(int)stat]) Game.CurPlayer.statsOverall[(int)stat] = val;
    }

    public static void SetBestScore()
    {
        if (Game.ActiveGameMode is not { } mode || mode.gameType == E.GameModes.DailyDungeon) return;
        var best = Game.CurPlayer.MapInfo.modeBest;
        int old = best[mode.id], score = mode.gameType is E.GameModes.Endless or E.GameModes.Hero
            ? Game.PlayerM.GetDistance()
            : Game.PlayerM.score;
        best[mode.id] = Math.Max(old, score);
        // A second-best run has its place among the ranks too.
        if (score > 0 && mode.GetLeaderboardID() is { Length: > 0 } list) ZelkSOCIAL.SubmitLeaderboardScore(score, list, null);
    }

    public static void ReportGameOverMetrics()
    {
        var (kills, over, earned, amount) = Game.ActiveGameMode?.gameType switch
        {
            E.GameModes.Endless => ("MonsterKillsClassic", "GameOverClassic", "GoldEarnedClassic", Game.PlayerM.gold),
            E.GameModes.Hero => ("MonsterKillsHero", "GameOverHero", "EpicEarnedHero", Game.PlayerM.currencyEpicCoins),
            E.GameModes.DailyDungeon => ("MonsterKillsDailyD", "GameOverDailyDungeon", "GoldEarnedDungeon", Game.PlayerM.gold),
            E.GameModes.Challenge or E.GameModes.WorldMapBattle => ("MonsterKillsWorldMap", null, null, 0),
            E.GameModes.Minigame => ("MonsterKillsMiniGame", null, null, 0),
            _ => default((string?, string?, string?, int)),
        };
        if (kills is not null) ServerManager.ReportMetricV2(kills, Game.PlayerM.enemyKills);
        if (over is not null) ServerManager.ReportMultiMetricV2([earned!, over + "_Dist", over], [amount, Game.PlayerM.GetDistance(), 1]);
    }

    static void ShowResult(E.GameModes mode, bool finishedMode, int finishStatus)
    {
        if (mode is not (E.GameModes.Minigame or E.GameModes.Challenge))
        {
            var context = Context.Get();
            context.Set("FinishedMode", finishedMode);
            context.Set("FinishStatus", finishStatus);
            context.Set("IsDailyD", mode == E.GameModes.DailyDungeon);
            Game.UI.ShowPanel(UIManager.Panels.GameOver, context);
            context.Dispose();
        }
        else if (!Game.consolationPrizeAwarded)
            PopupChallengeOver.Show(Game.ActiveMapNode, Game.PlayerM.score);
    }
}
