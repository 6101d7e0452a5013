namespace Tormalyn;

/// <summary>Updates the game in every frame, and saves when the player leaves the window or quits.</summary>
public partial class Game
{
    /// <summary>
    /// The time between two saves during a run. If the game crashes, the player loses the progress of this time at
    /// most.
    /// </summary>
    const float secondsBetweenSaves = 20;
    float secondsSinceSave;

    protected override bool RunsWhilePaused => true;

    protected override void OnFrame()
    {
        if (Dbg.IsDebug && Input.WasPressed(Key.L)) DailyLoginManager.LoginCheck(CurPlayer);

        // Everything up to the next `return` is also updated while the game is paused.
        Clock.Tick();
        ZelkADS.Tick(Clock.deltaTime);
        SoundM.Tick();
        SaveDataManager.SaveData.curSessionTime += Time.DeltaTime;
        curLBGetRankTime -= Time.DeltaTime;
        Pools.UpdateTimedReturns();
        if (playerActive)
        {
            secondsSinceSave += Time.DeltaTime;
            if (secondsSinceSave >= secondsBetweenSaves) SaveRun();
        }
        if (Clock.isPaused) return;

        FXManager.Tick();
        bool isHeroDown = !PlayerM.isAlive || PlayerM.isDying;
        EnviroM.Tick();
        if (!isHeroDown && !PlayerM.isInvisible)
        {
            PlayerM.Tick();
            PlayerM.Controller.Tick();
            EnviroM.SetFog(GetAttrib(E.Attribs.Visibility));
        }
        EnemyRegistry.Tick(isHeroDown);
        if (Dbg.IsDebug) UpdateDebugTools(isHeroDown);
    }

    static void UpdateDebugTools(bool isHeroDown)
    {
        bool hasAutoCheat = PopupCheats.autoAttack || PopupCheats.autoBlock;
        if (!isHeroDown && hasAutoCheat) PopupCheats.UpdateAutoAttackAndBlock();
        if (!isHeroDown) ButtonCheatKill.KillNearbyEnemies(PlayerM.Controller);
        FrameCounter.Tick();
    }

    /// <summary>Called when the player confirms that they want to quit.</summary>
    public static void Quit()
    {
        showingQuitConfirmation = false;
        Device.Quit();
    }

    /// <summary>Called when the player decides not to quit.</summary>
    public static void Resume() => showingQuitConfirmation = false;

    protected override void OnAppPause(bool paused)
    {
        if (paused)
        {
            SaveBeforeLeaving();
        }
        else
        {
            // When the player returns during a run, the pause menu gives them time to get ready.
            bool isBetweenLevels = UI.curPanel == UIManager.Panels.LevelEnd;
            if (playerActive && PopupManager.FrontPopup is null && !isBetweenLevels) PopupManager.ShowPauseMenu();
            StartCR(RestartOnNewDay());
        }
        Log.Info($"[GAME] -- OnApplicationPause: {paused}");
    }

    /// <summary>
    /// Restarts the game if a new day has begun since the last start, so that the player gets the new dungeon, quests
    /// and login prize. Waits until a menu is open without a popup, since the player may be in a run or looking at a
    /// prize.
    /// </summary>
    internal static IEnumerator<Wait> RestartOnNewDay()
    {
        // Wait for the next frame, in which `Time.RealNow` includes the time for which the player was away.
        yield return Wait.Frame;
        if (!ServerSettings.IsDailyRefreshDue) yield break;

        // Only restart if the new settings can be loaded, since yesterday's dungeon is better than none. After sleep,
        // the computer may not be connected to the network yet, and the server's new settings may contain a mistake.
        bool isAvailable = false;
        yield return Wait.For(Server.GetTime(text => isAvailable = ServerManager.TryParseServerTime(text, out _)));
        if (isAvailable) yield return Wait.For(Server.CheckSettings(areValid => isAvailable = areValid));
        if (!isAvailable) yield break;

        while (!UI.IsInMenu || PopupManager.FrontPopup is not null) yield return Wait.Frame;
        World.IsRestartRequested = true;
    }

    protected override void OnAppQuit()
    {
        Log.Info("[GAME] -- OnApplicationQuit");
        if (playerActive) StopGameImmediately();
        if (Device.Platform == Platform.Android) ZelkSOCIAL.LogOut();
        SaveBeforeLeaving();
    }

    void SaveRun()
    {
        secondsSinceSave = 0;
        PlayerM.GiveCurrency(isMidArea: true);
    }

    /// <summary>
    /// Saves everything and schedules notifications. Called whenever the player leaves the window, since they may not
    /// come back to it.
    /// </summary>
    void SaveBeforeLeaving()
    {
        if (playerActive) SaveRun();
        else SaveDataManager.SavePlayerData();

        // Normally, the settings are saved when the options are closed. The options may still be open.
        SaveDataManager.SaveSettings();

        // The player may have turned off notifications after some were scheduled.
        if (SaveDataManager.SaveData.noPushNotifications) ServerManager.CancelAllNotifications();
        foreach (var notification in ServerManager.notifsOnClose)
        {
            ServerManager.PushNotif(notification.secondsLeft, notification.type, notification.AdditionalData,
                notification.optionalTitle, notification.optionalDesc, scheduleForFuture: false);
        }
    }
}
