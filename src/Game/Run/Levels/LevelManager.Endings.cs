namespace Tormalyn;

/// <summary>
/// Ends levels: with a boss, or when the hero reaches the end. All endings call <see cref="LevelEndLogic"/>. If the
/// hero dies during an ending, the ending continues when he revives. If the run ends, all endings are stopped.
/// </summary>
public partial class LevelManager
{
    const float aboveScreenY = 10, belowScreenY = -3;

    /// <summary>The hero's speed when he runs off the screen.</summary>
    const float runOffSpeed = 4;

    /// <summary>Directions of <see cref="UIManager.AreaFade"/>.</summary>
    const float toBlack = 1, fromBlack = -1;

    /// <summary>True if the gold of a map battle has been doubled in this run.</summary>
    bool hasDoubledGold;

    /// <summary>True if the current level has been counted as completed.</summary>
    bool isAreaCounted;

    static bool IsHeroAlive => Hero.isAlive && !Hero.isDying;

    IEnumerator<Wait> StartBossSequence()
    {
        activeState = E.LevelState.Boss;
        while (!Background.ExitDone) yield return Wait.Frame;
        Hero.Controller.IsStopped = true;
        if (IsDungeon) Hud.ShowDailyDungeonHud(atBoss: true);

        int bossId = curWaveDef!.spawnIDS[0];
        int bossLevel = curWaveDef.GetRandomLevelAtIndex(0);
        activeBoss = SpawnSpecific(bossId, bossLevel, Vector3.Zero, delay: 0)?.Get<Boss>();
        if (!activeBoss.Exists())
        {
            // Without a boss, the hero has won.
            Game.LogError($"There is no boss {bossId}.");
            Hero.Controller.IsStopped = false;
            StartRoutine(EndLevelSequenceCR());
            yield break;
        }

        var enemy = activeBoss.enemy;
        bossHealth = enemy.GetLife();
        if (bossHealth > 0)
        {
            enemy.SetLife(bossHealth);
            Hud.UpdateBossHP(enemy.GetLifePercent());
        }
        Game.KillAllEnemies(reward: true, includeStatic: true);
        Game.SoundM.SetMusicTrack(E.MusicList.NewBoss);
    }

    /// <summary>Ends the level after the boss has died. Does nothing if the run has already ended.</summary>
    public void EndBossSequence(Enemy enemy)
    {
        if (Game.playerActive && gameMode is not null) StartRoutine(EndBossSequenceCR(enemy));
    }

    IEnumerator<Wait> EndBossSequenceCR(Enemy enemy)
    {
        activeState = E.LevelState.Inactive;
        killedBoss = true;
        CountCompletedArea();
        if (enemy.definition is { } def)
        {
            int itemId = ZelkUtils.GetWeightedChoice(def.spawnOnDeathIDs, def.spawnOnDeathChances);
            SpawnSpecific(itemId, level: 1, new Vector3(0, 3, 0), delay: 0);
            Game.SoundM.Play2DSound(E.SoundList.ItemAppeared);
        }
        BonusBox.TrySpawnMegaBonusChest(enemy.renderer?.Bounds.Center ?? enemy.Transform.Position);
        yield return Wait.Seconds(0.35f);
        while (!IsHeroAlive) yield return Wait.Frame;

        DoubleGoldOfMapBattle();
        HealAfterStage();
        Hero.Controller.AnimCheer();
        yield return Wait.Seconds(0.65f);
        Hero.itemMagnetOn = true;
        yield return Wait.For(ShowGamePromo());
        while (!IsHeroAlive) yield return Wait.Frame;

        Hero.Controller.IsStopped = false;
        Hero.useRelativeSpeed = false;
        MoveHeroOffScreen();
        Hero.Controller.SetDefaultState();
        if (IsDungeon)
        {
            Game.AchievementM.CheckAndSet(AchievementId.FloorMaster, 1);
            Hud.ShowDailyDungeonHud(atBoss: false);
        }
        yield return Wait.For(FadeOut());

        bool atHub = Hero.atDailyDungeonHub;
        Hero.ForceMovePlayer(new Vector3(0, belowScreenY, 0), setTarget: !atHub, atHub ? 0 : belowScreenY);
        LevelEndLogic();
        activeBoss = null;
    }

    public void EndLevelSequence() => StartRoutine(EndLevelSequenceCR());

    IEnumerator<Wait> EndLevelSequenceCR()
    {
        StartEnding();
        DoubleGoldOfMapBattle();
        yield return Wait.Seconds(0.5f);
        while (!IsHeroAlive) yield return Wait.Frame;
        CountCompletedArea();
        Hero.Controller.AnimCheer();
        yield return Wait.Seconds(0.65f);
        yield return Wait.For(ShowGamePromo());
        while (!IsHeroAlive) yield return Wait.Frame;
        MoveHeroOffScreen();
        yield return Wait.For(FadeOut());
        Hero.ForceMovePlayer(new Vector3(0, belowScreenY, 0), setTarget: true, belowScreenY);
        LevelEndLogic();
    }

    public void EndLevelSequenceDD() => StartRoutine(EndLevelSequenceCRDD());

    IEnumerator<Wait> EndLevelSequenceCRDD()
    {
        StartEnding();
        CountCompletedArea();
        if (!Background.endSection.Exists()) yield return Wait.Seconds(0.5f);
        yield return Wait.For(ShowGamePromo());
        while (!IsHeroAlive) yield return Wait.Frame;
        Hud.ShowDailyDungeonHud(atBoss: false);
        Hero.useRelativeSpeed = false;
        MoveHeroOffScreen();
        Game.UI.AreaFade(accel: 0.3f, stepSize: 0.125f, toBlack, Color.Black);
        Hero.Controller.canPlayerInput = false;
        while (Game.UI.uiFader.isFading || !IsHeroAlive) yield return Wait.Frame;
        Background.UnhideHiddenSprites();
        Hero.ForceMovePlayer(new Vector3(0, belowScreenY, 0), setTarget: true, belowScreenY);
        LevelEndLogic();
    }

    void StartEnding()
    {
        activeState = E.LevelState.ModeEnding;
        Game.UI.ShouldShowQuit = false;
        Game.KillAllEnemies(reward: true);
        Hud.ShowAreaComplete();
    }

    void CountCompletedArea()
    {
        isAreaCounted = true;
        Game.CurPlayer.statsOverall[(int)E.StatsOverall.AreasCompleted]++;
        Game.SoundM.SetMusicTrack(E.MusicList.Victory);
    }

    /// <summary>Gives the gold of the area a second time, once per run and only in battles on the world map.</summary>
    void DoubleGoldOfMapBattle()
    {
        bool isMapBattle = gameMode?.gameType == E.GameModes.WorldMapBattle;
        if (isMapBattle && !hasDoubledGold) Hero.ModifyGold((int)Hero.areaStats[RunStat.Gold]);
        hasDoubledGold = true;
    }

    /// <summary>
    /// Completes the level immediately if the run is ended during the victory sequence, for example because the player
    /// closes the window. The player has won as soon as the quit button is hidden.
    /// </summary>
    public void SkipVictorySequence()
    {
        if (Game.UI.ShouldShowQuit || gameMode is null || !IsHeroAlive) return;
        if (!isAreaCounted) CountCompletedArea();
        if (IsDungeon || !GetIsModeOver()) return;
        Hero.UpdateCurrencies();
        DoubleGoldOfMapBattle();
        LevelEndLogic();
    }

    /// <summary>Restores health and mana after a boss fight if the hero has the attribute for it.</summary>
    static void HealAfterStage()
    {
        float regeneration = Game.GetAttrib(E.Attribs.RegenStageComplete);
        if (regeneration <= 0) return;
        Hero.ModifyStamina((regeneration + 1) * Game.GetAttrib(E.Attribs.MaxHP));
        Hero.ModifyMagic((regeneration + 1) * Game.GetAttrib(E.Attribs.MaxMana));
    }

    void MoveHeroOffScreen()
    {
        Hero.SetTargetPos(aboveScreenY, runOffSpeed);
        Hero.Controller.forceMoveSpeed = true;
    }

    IEnumerator<Wait> FadeOut()
    {
        yield return Wait.Seconds(IsDungeon ? 0.6f : 1);
        if (IsDungeon) Game.UI.AreaFade(accel: 0.5f, stepSize: 0.2f, toBlack, Color.Black);
        else Game.UI.EndAreaWipe(accel: 100, size: 1500, Color.Black);
        yield return Wait.Seconds(2);
        while (!IsHeroAlive) yield return Wait.Frame;
        if (!IsDungeon) Game.UI.EndAreaWipeReset();
    }

    /// <summary>
    /// Ends the run after its last level. Otherwise shows the results, or the next floor of the dungeon.
    /// </summary>
    public void LevelEndLogic()
    {
        PromoManager.CheckGoldAndEpic();
        Hero.UpdateFinalAttribValues();
        CrusadeManager.UpdateProgress(CrusadeType.CompleteStage, 1);
        if (Hero.Controller.isFrozen) ThawHero();
        activeState = E.LevelState.Inactive;
        if (IsDungeon)
        {
            StartRoutine(NextDailyDungeonLevel());
            return;
        }

        Game.CleanUp();
        if (GetIsModeOver())
        {
            Game.StopGame(finishedGameMode: true, GetNewNodeStatus());
        }
        else if (gameMode!.showAreaComplete)
        {
            Hero.Controller.canPlayerInput = true;
            Hero.Controller.forceMoveSpeed = false;
            Game.UI.ShowPanel(UIManager.Panels.LevelEnd);
        }
    }

    /// <summary>Returns the status that the current map node gets after a victory.</summary>
    int GetNewNodeStatus()
    {
        if (Game.ActiveMapNode is not { } node) return 0;
        if (Game.ActiveGameMode!.isMaster) return Math.Min(node.GetStatus() + 1, MapManager.MasteredStatus);
        return gameMode!.finishStatus;
    }

    static void ThawHero()
    {
        const float coldReduction = 10;
        Hero.Controller.RemoveIce();
        Hero.useRelativeSpeed = true;
        bool isColdLevel = Game.EnviroM.GetCurrentEnviroEffect() is { type: EnviroEffectType.Freeze };
        if (isColdLevel) EnviroEffect.curAmount = MathF.Max(0, EnviroEffect.curAmount - coldReduction);
        Hero.Controller.IsFrozen = false;
    }

    /// <summary>Starts the next level when the player closes the results.</summary>
    public void LoadNextLevel()
    {
        Game.UI.ShowPanel(UIManager.Panels.HUD);
        SetLevel(increment: true);
        SpawnPetLater();
        Hero.SetPlayerVisible(true);
        if (!Hero.atDailyDungeonHub) Hero.SetTargetPos(spawnPosY, speed: 2);
    }

    /// <summary>Makes the pet appear a little later than the hero.</summary>
    static void SpawnPetLater(bool hidePet = true)
    {
        if (!Game.PetM.curPetGO.Exists()) return;
        if (hidePet) Game.PetM.curPetGO.SetActive(false);
        Game.DelayedFunctionInRun(GameDetails.petDelayedSpawnTime, static () =>
        {
            if (!Game.PetM.curPetGO.Exists()) return;
            Game.PetM.curPetGO.SetActive(true);
            Game.PetM.SpawnPet();
        });
        Game.DelayedFunctionInRun(GameDetails.petDelayedSpawnTime + 1, static () => Hud.buttonUsePet.Init());
    }

    /// <summary>Shows the ad for another game, if there is one, and waits until the player has closed it.</summary>
    IEnumerator<Wait> ShowGamePromo()
    {
        if (!TryShowingGamePromo()) yield break;
        while (PopupGamePromo.instance.Exists() && PopupGamePromo.instance.active) yield return Wait.Frame;
    }

    /// <summary>
    /// Shows the ad for another game, if the server's settings contain one. Players see it only once. Returns true if
    /// it is shown.
    /// </summary>
    public bool TryShowingGamePromo()
    {
        if (Game.ServerSettings?.GamePromoDef is not { IsActive: true } promo) return false;
        if (promo.RemainingTime.TotalSeconds <= 0 || !Device.IsLink(promo.FollowURL)) return false;

        var player = Game.CurPlayer;
        if (player.level < promo.MinimumLevel || Time.RealNow <= promo.MinimumTimeMins * 60) return false;
        if (player.GamePromoFollowedURLS?.Contains(promo.FollowURL) == true) return false;
        if (player.GamePromoNoThanksURLS?.Contains(promo.FollowURL) == true) return false;

        promo.IsActive = false;
        PopupManager.ShowGamePromo();
        return true;
    }

    /// <summary>Stops all routines of the run: endings, the dungeon's hub, and the events along the way.</summary>
    public void StopCoroutines() => StopRoutines();

    public bool GetIsModeOver()
    {
        bool isLastLevel = curLevelIndex + 1 >= gameMode!.levelIds!.Length;
        return isLastLevel && !gameMode.loopAllowed;
    }

    /// <summary>True if the levels restart after the current one.</summary>
    public bool GetWillBeLoop()
    {
        if (gameMode?.gameType is not (E.GameModes.Hero or E.GameModes.Endless)) return false;
        bool isFirstEndlessLoop = gameMode.gameType == E.GameModes.Endless && completionLoops == 0;
        int lastLevel = isFirstEndlessLoop ? lastLevelOfFirstLoop : gameMode.levelIds!.Length - 1;
        return curLevelIndex == lastLevel;
    }

    /// <summary>
    /// Returns the rating for the hero's time in this area, as an index of <see cref="GameDetails.areaRatings"/>. A
    /// lower index is a better rating.
    /// </summary>
    public int GetAreaRating()
    {
        int rating = 0;
        var ratingTimes = levelData[activeLevels![curLevelIndex]].ratingTimes;
        for (int i = 0; i < GameDetails.areaRatings.Length; i++)
        {
            if (Hero.areaStats[RunStat.Time] > ratingTimes[i]) rating = i;
        }
        return rating;
    }
}
