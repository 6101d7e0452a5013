/*
 * Turns the state of a finished run into saved records, pet experience, metrics and a result
 * screen. ProcessGameOver drives the steps and needs an active game mode. The steps read the run's
 * values from Game.PlayerM and write lasting ones to Game.CurPlayer. Records are kept in two
 * places: SetBestScore fills the best scores per mode, while SaveDistance updates the distance
 * that RunDistance compares with during a run. The results are shown last.
 */
namespace Tormalyn;

/// <summary>
/// Processes the end of a run: saves records and statistics, gives the rewards and shows the results.
/// </summary>
static class RunResults
{
    /// <summary>
    /// Processes the end of a run. The order of the steps is important, because many of them use values that previous
    /// steps have changed.
    /// </summary>
    public static void ProcessGameOver(bool finishedMode, int finishStatus)
    {
        var player = Game.CurPlayer;
        var mode = Game.ActiveGameMode!.gameType;
        // Read once at the start, so that the record, the crusade and the global goals get the
        // same number.
        int distance = Game.PlayerM.GetDistance();

        Game.UI.hud.shoutOutOffer.GiveRemainingGold();
        Game.PlayerM.UpdateCurrencies();
        Game.PlayerM.usingFinalAttribValues = false;
        AttributeBoosts.Clear();
        SetBestScore();
        ReportGameOverMetrics();
        PromoManager.CheckGoldAndEpic();
        BundleManager.TryToApplyABundle();
        Game.SpellM.DestroyAllSpells();
        Game.BattleEffectM.DestroyAllBattleEffects();
        // This also destroys pooled objects that are still in use, so later steps must not touch
        // them. The templates stay registered for the next run.
        Game.CleanUpPools();

        SaveDistance(player, mode, distance);
        Game.ZelkDestroy(Game.spawnedInEnviroEffectPrefab);
        CrusadeManager.UpdateProgress(CrusadeType.Run, distance);
        ServerManager.TryAddProgress(GlobalGoalType.DISTALL, distance);
        GivePetExperience();
        UpdateStatistics(player);
        // This total comes on top of the kill metric per mode from ReportGameOverMetrics.
        ServerManager.ReportMetricV2(nameof(E.MetricType.MonsterKillsAll), Game.PlayerM.enemyKills);
        Game.PlayerM.GiveCurrency();
        ReportAchievements(player);
        RatingPrompt.ShowIfDue(player);
        ShowResults(mode, finishedMode, finishStatus);
    }

    /// <summary>Saves the distance as the hero's record if it is his best, and adds it to the global goals.</summary>
    static void SaveDistance(PlayerDef player, E.GameModes mode, int distance)
    {
        // Modes without a case save no distance here. A run of 120 against a record of 150 leaves
        // the record at 150, but still adds 120 to the global goal.
        switch (mode)
        {
            case E.GameModes.DailyDungeon:
                // The distance is passed as a value, so LeaveDungeon can still use it after it has
                // reset the dungeon.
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
        Game.PlayerM.atDailyDungeonHub = false;
        Game.PlayerM.useRelativeSpeed = true;
        Game.PlayerM.specialItemId = -1;
        if (Game.PetM.curPetGO.Exists()) Game.PetM.curPetGO.SetActive(true);
        Game.EnviroM.ShowDailyDungeonHub(on: false, showFountain: false);
        Game.UI.hud.HideStuffForHub(false);

        // Go back to the first floor now, because the dungeon's popup shows the floor where the next run starts.
        Game.DailyDungeon!.Reset();

        // The stored time is the current time plus the cooldown for this distance, not the moment
        // of the exit itself.
        Game.CurDungeonInfo.SetLastExitTime(Device.Now + DailyDungeonInfo.GetCooldown(distance));
        int roundedDistance = (int)MathF.Round(distance);
        // The exact distance is compared, but the rounded one is saved. With a record of 100, a
        // distance of 100.6 saves 101, while 100.4 leaves it at 100.
        if (distance > player.furthestDailyDungeonDist) player.furthestDailyDungeonDist = roundedDistance;
        ServerManager.ReportLBEntry(roundedDistance, null);
        ServerManager.TryAddProgress(GlobalGoalType.DISTDAILYD, (int)distance);
    }

    static void GivePetExperience()
    {
        if (Game.PetM.GetEquippedPetDef() is null) return;
        float distance = Game.PlayerM.runStats[RunStat.Distance];
        int xp = (int)MathF.Round(distance * GameDetails.petXPDistanceModifier);
        // The attribute is a fraction of the base experience, which is already rounded. With 200
        // base points and an attribute of 0.1, the bonus is 20 and the pet gets 220.
        int bonusXP = (int)MathF.Round(Game.GetAttrib(E.Attribs.PetXP) * xp);
        Game.PetM.AddXP(xp + bonusXP, -1);
    }

    /// <summary>
    /// Best values only change when they are beaten, but the totals grow with each call, so this
    /// must run just once per run.
    /// </summary>
    static void UpdateStatistics(PlayerDef player)
    {
        CheckNewBestStat(E.StatsOverall.BestGold, Game.PlayerM.gold);
        CheckNewBestStat(E.StatsOverall.BestDistance, Game.PlayerM.GetDistance());
        player.statsOverall[(int)E.StatsOverall.TotalGold] += Game.PlayerM.gold;
        player.statsOverall[(int)E.StatsOverall.TotalDistance] += Game.PlayerM.GetDistance();
        player.statsOverall[(int)E.StatsOverall.TotalVellTime] += Game.PlayerM.vellTime;
        player.statsOverall[(int)E.StatsOverall.LoopsCompleted] += Game.LevelM.completionLoops;
    }

    static void ReportAchievements(PlayerDef player)
    {
        // The index also serves as the achievement's ID, so the IDs have to run from 0 without
        // gaps.
        for (int id = 0; id < player.achievementProgress.Count; id++)
        {
            var achievement = Game.AchievementM.GetAchievementDefByID(id);
            // Progress is a fraction that is reported as a percentage, so 0.25 becomes 25.
            float percent = Game.AchievementM.CheckProgress(achievement) * 100;
            ZelkSOCIAL.ReportAchievementProgress(achievement.GetAchievementId(), percent, null);
        }
    }

    /// <summary>
    /// The enum value is the index into the saved statistics, so the list needs an entry for it. An
    /// equal value changes nothing.
    /// </summary>
    public static void CheckNewBestStat(E.StatsOverall stat, float val)
    {
        var stats = Game.CurPlayer.statsOverall;
        if (val > stats[(int)stat]) stats[(int)stat] = val;
    }

    /// <summary>Saves the score if it is the best in this mode, and sends it to the leaderboard in any case.</summary>
    public static void SetBestScore()
    {
        // The daily dungeon is left out because LeaveDungeon handles its record and leaderboard
        // entry.
        if (Game.ActiveGameMode is not { } mode || mode.gameType == E.GameModes.DailyDungeon) return;
        bool isDistanceMode = mode.gameType is E.GameModes.Endless or E.GameModes.Hero;
        int score = isDistanceMode ? Game.PlayerM.GetDistance() : Game.PlayerM.score;

        var bestScores = Game.CurPlayer.MapInfo.modeBest;
        bestScores[mode.id] = Math.Max(bestScores[mode.id], score);

        string? leaderboardId = mode.GetLeaderboardID();
        // A score below the saved best is sent too, but a score of 0 or a mode without a
        // leaderboard ID sends nothing.
        if (score > 0 && !string.IsNullOrEmpty(leaderboardId))
        {
            ZelkSOCIAL.SubmitLeaderboardScore(score, leaderboardId, null);
        }
    }

    public static void ReportGameOverMetrics()
    {
        // Without an active mode, or in a mode not listed here, nothing is reported. Hero runs
        // report epic coins where the other two distance modes report gold.
        switch (Game.ActiveGameMode?.gameType)
        {
            case E.GameModes.Endless:
                ReportKills("MonsterKillsClassic");
                ReportResult("GameOverClassic", "GoldEarnedClassic", Game.PlayerM.gold);
                break;
            case E.GameModes.Hero:
                ReportKills("MonsterKillsHero");
                ReportResult("GameOverHero", "EpicEarnedHero", Game.PlayerM.currencyEpicCoins);
                break;
            case E.GameModes.DailyDungeon:
                ReportKills("MonsterKillsDailyD");
                ReportResult("GameOverDailyDungeon", "GoldEarnedDungeon", Game.PlayerM.gold);
                break;
            case E.GameModes.Challenge or E.GameModes.WorldMapBattle:
                ReportKills("MonsterKillsWorldMap");
                break;
            case E.GameModes.Minigame:
                ReportKills("MonsterKillsMiniGame");
                break;
        }

        static void ReportKills(string metric) => ServerManager.ReportMetricV2(metric, Game.PlayerM.enemyKills);

        // Names and values are matched by position, so both lists need the same order. A hero run
        // of 300 meters with 5 epic coins sends EpicEarnedHero 5, GameOverHero_Dist 300 and
        // GameOverHero 1.
        static void ReportResult(string runMetric, string currencyMetric, int earnedAmount)
        {
            string distanceMetric = runMetric + "_Dist";
            int distance = Game.PlayerM.GetDistance();
            ServerManager.ReportMultiMetricV2([currencyMetric, distanceMetric, runMetric], [earnedAmount, distance, 1]);
        }
    }

    static void ShowResults(E.GameModes mode, bool finishedMode, int finishStatus)
    {
        // These modes never open the game over panel, so the two finish parameters have no effect
        // for them.
        if (mode is E.GameModes.Minigame or E.GameModes.Challenge)
        {
            // A consolation prize has its own popup.
            if (!Game.consolationPrizeAwarded) PopupChallengeOver.Show(Game.ActiveMapNode, Game.PlayerM.score);
            return;
        }
        // The context is disposed when the method ends, so it has to be filled and handed to the
        // panel before that.
        using var context = Context.Get();
        context.Set("FinishedMode", finishedMode);
        context.Set("FinishStatus", finishStatus);
        context.Set("IsDailyD", mode == E.GameModes.DailyDungeon);
        Game.UI.ShowPanel(UIManager.Panels.GameOver, context);
    }
}
