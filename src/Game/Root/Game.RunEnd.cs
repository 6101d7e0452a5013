namespace Tormalyn;

/// <summary>
/// The end of a run: prizes, one after the other, then what it was worth, then the save. It comes once, whoever calls
/// for it.
/// </summary>
public partial class Game
{
    const int leastLevelForCloud = 3;

    /// <summary>From the first call until everything is settled.</summary>
    public static bool isStopping { get; private set; }
    static IEnumerator<Wait>? ending;

    public static void StopGame(bool finishedGameMode = false, int finishStatus = 0)
    {
        if (isStopping || !playerActive) return;
        isStopping = true;
        BreakOffSequences();
        StartCR(ending = StopGameCR(finishedGameMode, finishStatus), nameof(StopGameCR));
    }

    /// <summary>
    /// The window closes, so no frame and no tap will come any more: all that waits for one happens now.
    /// </summary>
    static void StopGameAtOnce()
    {
        PlayerM.quitLast = true;
        // A find on the road is handed over after the last word.
        foreach (var speech in PopupManager.activeOtherUI.FindAll(window => window.Get<Dialog>() is not null)) PopupM.RemovePopup(speech);
        if (!isStopping) LevelM.SkipVictorySequence();
        StopGame();
        while (isStopping && ending!.MoveNext()) { }
    }

    /// <summary>
    /// Whatever was under way goes no further, and whatever it has drawn over the screen is taken away.
    /// </summary>
    static void BreakOffSequences()
    {
        LevelM.StopCoroutines();
        PlayerM.StopRoutines();
        UI.ClearTransitions();
        instructionsActive = false;
    }

    /// <summary>
    /// The results and the menus are see-through. Behind them lies an empty road, as before the first run.
    /// </summary>
    static void LeaveRoad(E.GameModes mode)
    {
        BreakOffSequences();
        CleanUp();
        PetM.DestroyPet();
        ZelkDestroy(PlayerM.goPlayer);
        EnviroM.SetFog(0);
        UI.hud.ClearFlashes();
        UI.hud.SetEventNear(turnOn: false, "");
        // Leaving the dungeon has put its land away.
        if (mode == E.GameModes.DailyDungeon) EnviroM.SetEnviroBG(LevelM.curLevelDef!.enviroPrefabIndex, resetPos: true);
    }

    static IEnumerator<Wait> StopGameCR(bool finishedGameMode, int finishStatus)
    {
        var mode = ActiveGameMode!;
        Interstitials.OnRunEnded(mode.gameType);
        if (ActiveMapNode is { } node)
        {
            // The score behind the prize is the one that has won it.
            PlayerM.UpdateCurrencies();
            if (finishedGameMode && finishStatus != -1)
            {
                MapM.SetNodeStatus(node.id, finishStatus);
                CurPlayer.MapInfo.modeCompleted[mode.id]++;
            }
            bool won = finishedGameMode && mode.finishPrizeID != -1
                ? MapM.AwardPrize(mode.finishPrizeID, showPopup: true)
                : MapM.CheckNodePrize(node);
            if (won) yield return Wait.For(ShowPrize());
            consolationPrizeAwarded = !won && node.nodeType is E.NodeType.Challenge or E.NodeType.Minigame
                && MapM.CheckForConsolationPrize(node);
            if (finishedGameMode && mode.isMaster && mode.masteredPrizeID != -1 && finishStatus == MapManager.MasteredStatus
                && MapM.AwardPrize(mode.masteredPrizeID, showPopup: true))
                yield return Wait.For(ShowPrize());
        }

        ProcessGameOver(finishedGameMode, finishStatus);
        playerActive = false;
        PlayerM.isAlive = false;
        UseItemM.GiveRemainingXp();
        LevelM.Stop();
        LeaveRoad(mode.gameType);
        isStopping = false;
        if (mode.isMaster && finishedGameMode) AchievementM.UpdateProgress(AchievementGoal.FinishMasterStage, 1);
        SaveAfterRun();
    }

    /// <summary>
    /// The prize stays on the screen until the player has seen it. His touch closes it and nothing else. A key item
    /// lays a popup of its own on it.
    /// </summary>
    static IEnumerator<Wait> ShowPrize()
    {
        if (PopupM.activePopups.Find(popup => popup.Get<PopupPrize>() is not null) is not { } prize) yield break;
        Clock.PauseWhileExists(prize);
        do yield return Wait.Frame;
        while (prize.Exists() && !PopupManager.IsTappedAnywhere(prize));
        PopupM.RemovePopup(prize);
        yield return Wait.FrameEnd;
    }

    /// <summary>New heroes stay off the cloud until it is clear that somebody plays them.</summary>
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
}
