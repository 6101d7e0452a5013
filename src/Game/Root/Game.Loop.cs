namespace Tormalyn;

/// <summary>One frame of the game, and what happens when the player goes away.</summary>
public partial class Game
{
    /// <summary>
    /// Seconds of a run between two saves. No more than these are lost when the program ends without a word.
    /// </summary>
    const float saveEvery = 20;
    float sinceSave;

    protected override bool RunsWhilePaused => true;

    protected override void OnFrame()
    {
        if (Dbg.IsDebug && Input.WasPressed(Key.L)) DailyLoginManager.LoginCheck(CurPlayer);
        Clock.Tick();
        ZelkADS.Tick(Clock.deltaTime);
        SoundM.Tick();
        SaveDataManager.SaveData.curSessionTime += Time.DeltaTime;
        curLBGetRankTime -= Time.DeltaTime;
        Pools.UpdateTimedReturns();
        if (playerActive && (sinceSave += Time.DeltaTime) >= saveEvery) SaveRun();
        if (Clock.isPaused) return;

        FXManager.Tick();
        bool heroDown = !PlayerM.isAlive || PlayerM.isDying;
        EnviroM.Tick();
        if (!heroDown && !PlayerM.isInvisible)
        {
            PlayerM.Tick();
            PlayerM.Controller.Tick();
            EnviroM.SetFog(GetAttrib(E.Attribs.Visibility));
        }
        EnemyRegistry.Tick(heroDown);
        if (!Dbg.IsDebug) return;
        if (!heroDown && (PopupCheats.autoAttack || PopupCheats.autoBlock)) PopupCheats.UpdateAutoAttackAndBlock();
        if (!heroDown) ButtonCheatKill.KillNearbyEnemies(PlayerM.Controller);
        FrameCounter.Tick();
    }

    /// <summary>The answers to the question whether to leave.</summary>
    public static void Quit()
    {
        showingQuitConfirmation = false;
        Device.Quit();
    }

    public static void Resume() => showingQuitConfirmation = false;

    protected override void OnAppPause(bool paused)
    {
        if (paused) PrepareForAbsence();
        else if (playerActive && PopupManager.FrontPopup is null && UI.curPanel != UIManager.Panels.LevelEnd)
        {
            // A run never goes on by itself when the player comes back.
            PopupManager.ShowPauseMenu();
        }
        if (!paused) StartCR(RestartOnNewDay());
        Log.Info($"[GAME] -- OnApplicationPause: {paused}");
    }

    /// <summary>
    /// Who comes back, to the window or to the title, on another day finds everything as after a start. That waits for
    /// a menu with nothing open: he may be in a run, or have a prize before him.
    /// </summary>
    internal static IEnumerator<Wait> RestartOnNewDay()
    {
        // How long he was away is known from the next step on.
        yield return Wait.Frame;
        if (!ServerSettings.IsDailyRefreshDue) yield break;
        // Yesterday's dungeon is better than none: a machine that has just woken up may not have found its network yet,
        // and today's settings may have been published with a mistake.
        bool isThere = false;
        yield return Wait.For(Server.GetTime(text => isThere = ServerManager.TryParseServerTime(text, out _)));
        if (isThere) yield return Wait.For(Server.CheckSettings(canBeRead => isThere = canBeRead));
        if (!isThere) yield break;
        while (!UI.IsInMenu || PopupManager.FrontPopup is not null) yield return Wait.Frame;
        World.IsRestartRequested = true;
    }

    protected override void OnAppQuit()
    {
        Log.Info("[GAME] -- OnApplicationQuit");
        if (playerActive) StopGameAtOnce();
        if (Device.Platform == Platform.Android) ZelkSOCIAL.LogOut();
        PrepareForAbsence();
    }

    void SaveRun()
    {
        sinceSave = 0;
        PlayerM.GiveCurrency(isMidArea: true);
    }

    /// <summary>The player may not come back.</summary>
    void PrepareForAbsence()
    {
        if (playerActive) SaveRun();
        else SaveDataManager.SavePlayerData();
        // The options save them when they are closed, and may still be open.
        SaveDataManager.SaveSettings();
        // Some may be left from before the player switched them off.
        if (SaveDataManager.SaveData.noPushNotifications) ServerManager.CancelAllNotifications();
        foreach (var notice in ServerManager.notifsOnClose)
            ServerManager.PushNotif(notice.secondsLeft, notice.type, notice.AdditionalData, notice.optionalTitle,
                notice.optionalDesc, scheduleForFuture: false);
    }
}
