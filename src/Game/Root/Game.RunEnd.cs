namespace Tormalyn;

/// <summary>Ends a run: shows the prizes and the results, and saves the hero.</summary>
public partial class Game
{
    /// <summary>
    /// Heroes below this level aren't saved to the cloud, since the player may not continue with them.
    /// </summary>
    const int minLevelForCloud = 3;

    /// <summary>True from the call of <see cref="StopGame"/> until the results are shown.</summary>
    public static bool isStopping { get; private set; }

    /// <summary>The running <see cref="StopGameCR"/>.</summary>
    static IEnumerator<Wait>? stopRoutine;

    /// <summary>Ends the current run. Further calls have no effect until the next run.</summary>
    public static void StopGame(bool finishedGameMode = false, int finishStatus = 0)
    {
        if (isStopping || !playerActive) return;
        isStopping = true;
        StopRunRoutines();
        stopRoutine = StopGameCR(finishedGameMode, finishStatus);
        StartCR(stopRoutine, nameof(StopGameCR));
    }

    /// <summary>
    /// Ends the run without waiting for anything. Called when the player closes the window, since there will be no more
    /// frames or taps that the routines could wait for.
    /// </summary>
    static void StopGameImmediately()
    {
        PlayerM.quitLast = true;

        // Some dialogs give the hero an item when they are closed.
        var dialogs = PopupManager.activeOtherUI.FindAll(popup => popup.Get<Dialog>() is not null);
        foreach (var dialog in dialogs) PopupM.RemovePopup(dialog);

        if (!isStopping) LevelM.SkipVictorySequence();
        StopGame();
        while (isStopping && stopRoutine!.MoveNext()) { }
    }

    /// <summary>Stops all routines of the run, and removes the transitions that they have left on the screen.</summary>
    static void StopRunRoutines()
    {
        LevelM.StopCoroutines();
        PlayerM.StopRoutines();
        UI.ClearTransitions();
        instructionsActive = false;
    }

    /// <summary>
    /// Removes the hero, the enemies and all effects from the scene. The menus are transparent, so the empty scene is
    /// visible behind them.
    /// </summary>
    static void ClearScene(E.GameModes mode)
    {
        StopRunRoutines();
        CleanUp();
        PetM.DestroyPet();
        ZelkDestroy(PlayerM.goPlayer);
        EnviroM.SetFog(0);
        UI.hud.ClearFlashes();
        UI.hud.SetEventNear(turnOn: false, "");

        // The area is hidden when the hero leaves the dungeon, so show it again.
        if (mode == E.GameModes.DailyDungeon)
        {
            EnviroM.SetEnviroBG(LevelM.curLevelDef!.enviroPrefabIndex, resetPos: true);
        }
    }

    static IEnumerator<Wait> StopGameCR(bool finishedGameMode, int finishStatus)
    {
        var mode = ActiveGameMode!;
        Interstitials.OnRunEnded(mode.gameType);
        if (ActiveMapNode is { } node)
        {
            // The final score is visible behind the prize, so update it first.
            PlayerM.UpdateCurrencies();
            if (finishedGameMode && finishStatus != -1)
            {
                MapM.SetNodeStatus(node.id, finishStatus);
                CurPlayer.MapInfo.modeCompleted[mode.id]++;
            }

            bool hasFinishPrize = finishedGameMode && mode.finishPrizeID != -1;
            bool hasWonPrize = hasFinishPrize
                ? MapM.AwardPrize(mode.finishPrizeID, showPopup: true)
                : MapM.CheckNodePrize(node);
            if (hasWonPrize) yield return Wait.For(WaitForPrizePopup());

            bool canGetConsolationPrize = !hasWonPrize && node.nodeType is E.NodeType.Challenge or E.NodeType.Minigame;
            consolationPrizeAwarded = canGetConsolationPrize && MapM.CheckForConsolationPrize(node);

            bool hasMasteredMode = finishedGameMode && mode.isMaster && finishStatus == MapManager.MasteredStatus;
            if (hasMasteredMode && mode.masteredPrizeID != -1)
            {
                bool hasWonMasterPrize = MapM.AwardPrize(mode.masteredPrizeID, showPopup: true);
                if (hasWonMasterPrize) yield return Wait.For(WaitForPrizePopup());
            }
        }

        ProcessGameOver(finishedGameMode, finishStatus);
        playerActive = false;
        PlayerM.isAlive = false;
        UseItemM.GiveRemainingXp();
        LevelM.Stop();
        ClearScene(mode.gameType);
        isStopping = false;
        if (mode.isMaster && finishedGameMode) AchievementM.UpdateProgress(AchievementGoal.FinishMasterStage, 1);
        SaveAfterRun();
    }

    /// <summary>
    /// Pauses the game until the player taps anywhere on the prize, and then closes the popup. If the prize is a key
    /// item, another popup is open in front of it, which the player has to close first.
    /// </summary>
    static IEnumerator<Wait> WaitForPrizePopup()
    {
        if (PopupM.activePopups.Find(popup => popup.Get<PopupPrize>() is not null) is not { } prize) yield break;

        Clock.PauseWhileExists(prize);
        do
        {
            yield return Wait.Frame;
        }
        while (prize.Exists() && !PopupManager.IsTappedAnywhere(prize));
        PopupM.RemovePopup(prize);
        yield return Wait.FrameEnd;
    }

    static void SaveAfterRun()
    {
        bool canSaveToCloud = CurPlayer.LegendInfo.legendLevel != 0 || CurPlayer.level >= minLevelForCloud;
        if (!canSaveToCloud)
        {
            SaveDataManager.SavePlayerData();
            return;
        }
        Log.Info("Attempting cloud save.");
        Log.Info($"IsCloudSupported: {ZelkCLOUD.CanSaveToCloud()}");
        SaveDataManager.SavePlayerDataToCloud();
    }
}
