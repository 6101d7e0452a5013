namespace Tormalyn;

/// <summary>
/// How levels end: with a boss, or with the hero running off. All of it leads to <see cref="LevelEndLogic"/>. Who falls
/// on the way there waits for his second chance, or for the end of the run, which stops these routines.
/// </summary>
public partial class LevelManager
{
    const float offScreenY = 10, belowScreenY = -3, runOffSpeed = 4;

    bool paidAgain, areaCounted;

    static bool IsHeroUp => Hero.isAlive && !Hero.isDying;

    IEnumerator<Wait> StartBossSequence()
    {
        activeState = E.LevelState.Boss;
        while (!Scenery.ExitDone) yield return Wait.Frame;
        Hero.Controller.IsStopped = true;
        if (IsDungeon) Hud.ShowDailyDungeonHud(atBoss: true);

        var wave = curWaveDef!;
        activeBoss = SpawnSpecific(wave.spawnIDS[0], wave.GetRandomLevelAtIndex(0), Vector3.Zero, 0)?.Get<Boss>();
        if (!activeBoss.Exists())
        {
            // Nobody stands in the way, so the level is over.
            Game.LogError($"There is no boss {wave.spawnIDS[0]}.");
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

    /// <summary>The boss has fallen. When the run is over already, that changes nothing any more.</summary>
    public void EndBossSequence(Enemy enemy)
    {
        if (Game.playerActive && gameMode is not null) StartRoutine(EndBossSequenceCR(enemy));
    }

    IEnumerator<Wait> EndBossSequenceCR(Enemy enemy)
    {
        (activeState, killedBoss) = (E.LevelState.Inactive, true);
        CountArea();
        if (enemy.definition is { } def)
        {
            SpawnSpecific(ZelkUtils.GetWeightedChoice(def.spawnOnDeathIDs, def.spawnOnDeathChances), 1, new Vector3(0, 3, 0), 0);
            Game.SoundM.Play2DSound(E.SoundList.ItemAppeared);
        }
        BonusBox.TrySpawnMegaBonusChest(enemy.renderer?.Bounds.Center ?? enemy.Transform.Position);
        yield return Wait.Seconds(0.35f);
        while (!IsHeroUp) yield return Wait.Frame;

        PayAreaAgain();
        RestAfterStage();
        Hero.Controller.AnimCheer();
        yield return Wait.Seconds(0.65f);
        Hero.itemMagnetOn = true;
        yield return Wait.For(ShowPromo());
        while (!IsHeroUp) yield return Wait.Frame;

        Hero.Controller.IsStopped = false;
        Hero.useRelativeSpeed = false;
        RunOff();
        Hero.Controller.SetDefaultState();
        if (IsDungeon)
        {
            Game.AchievementM.CheckAndSet(AchievementId.FloorMaster, 1);
            Hud.ShowDailyDungeonHud(atBoss: false);
        }
        yield return Wait.For(CloseCurtain());
        bool atHub = Hero.atDailyDungeonHub;
        Hero.ForceMovePlayer(new Vector3(0, belowScreenY, 0), !atHub, atHub ? 0 : belowScreenY);
        LevelEndLogic();
        activeBoss = null;
    }

    public void EndLevelSequence() => StartRoutine(EndLevelSequenceCR());

    IEnumerator<Wait> EndLevelSequenceCR()
    {
        BeginEnding();
        PayAreaAgain();
        yield return Wait.Seconds(0.5f);
        while (!IsHeroUp) yield return Wait.Frame;
        CountArea();
        Hero.Controller.AnimCheer();
        yield return Wait.Seconds(0.65f);
        yield return Wait.For(ShowPromo());
        while (!IsHeroUp) yield return Wait.Frame;
        RunOff();
        yield return Wait.For(CloseCurtain());
        Hero.ForceMovePlayer(new Vector3(0, belowScreenY, 0), setTarget: true, belowScreenY);
        LevelEndLogic();
    }

    public void EndLevelSequenceDD() => StartRoutine(EndLevelSequenceCRDD());

    IEnumerator<Wait> EndLevelSequenceCRDD()
    {
        BeginEnding();
        CountArea();
        if (!Scenery.endSection.Exists()) yield return Wait.Seconds(0.5f);
        yield return Wait.For(ShowPromo());
        while (!IsHeroUp) yield return Wait.Frame;
        Hud.ShowDailyDungeonHud(atBoss: false);
        Hero.useRelativeSpeed = false;
        RunOff();
        Game.UI.AreaFade(0.3f, 0.125f, 1, Color.Black);
        Hero.Controller.canPlayerInput = false;
        while (Game.UI.uiFader.isFading || !IsHeroUp) yield return Wait.Frame;
        Scenery.UnhideHiddenSprites();
        Hero.ForceMovePlayer(new Vector3(0, belowScreenY, 0), setTarget: true, belowScreenY);
        LevelEndLogic();
    }

    void BeginEnding()
    {
        activeState = E.LevelState.ModeEnding;
        Game.UI.ShouldShowQuit = false;
        Game.KillAllEnemies(reward: true);
        Hud.ShowAreaComplete();
    }

    void CountArea()
    {
        areaCounted = true;
        Game.CurPlayer.statsOverall[(int)E.StatsOverall.AreasCompleted]++;
        Game.SoundM.SetMusicTrack(E.MusicList.Victory);
    }

    /// <summary>Battles on the map pay double.</summary>
    void PayAreaAgain()
    {
        if (gameMode?.gameType == E.GameModes.WorldMapBattle && !paidAgain) Hero.ModifyGold((int)Hero.areaStats[RunStat.Gold]);
        paidAgain = true;
    }

    /// <summary>
    /// A level is won from the moment in which it can't be given up any more, however much of the show is still to
    /// come.
    /// </summary>
    public void SkipVictorySequence()
    {
        if (Game.UI.ShouldShowQuit || gameMode is null || !IsHeroUp) return;
        if (!areaCounted) CountArea();
        if (IsDungeon || !GetIsModeOver()) return;
        Hero.UpdateCurrencies();
        PayAreaAgain();
        LevelEndLogic();
    }

    static void RestAfterStage()
    {
        float regen = Game.GetAttrib(E.Attribs.RegenStageComplete);
        if (regen <= 0) return;
        Hero.ModifyStamina((regen + 1) * Game.GetAttrib(E.Attribs.MaxHP));
        Hero.ModifyMagic((regen + 1) * Game.GetAttrib(E.Attribs.MaxMana));
    }

    void RunOff()
    {
        Hero.SetTargetPos(offScreenY, runOffSpeed);
        Hero.Controller.forceMoveSpeed = true;
    }

    IEnumerator<Wait> CloseCurtain()
    {
        yield return Wait.Seconds(IsDungeon ? 0.6f : 1);
        if (IsDungeon) Game.UI.AreaFade(0.5f, 0.2f, 1, Color.Black);
        else Game.UI.EndAreaWipe(100, 1500, Color.Black);
        yield return Wait.Seconds(2);
        while (!IsHeroUp) yield return Wait.Frame;
        if (!IsDungeon) Game.UI.EndAreaWipeReset();
    }

    /// <summary>The run ends, the dungeon goes on, or the player looks at what he has done.</summary>
    public void LevelEndLogic()
    {
        PromoManager.CheckGoldAndEpic();
        Hero.UpdateFinalAttribValues();
        CrusadeManager.UpdateProgress(CrusadeType.CompleteStage, 1);
        if (Hero.Controller.isFrozen) Thaw();
        activeState = E.LevelState.Inactive;
        if (IsDungeon)
        {
            StartRoutine(NextDailyDungeonLevel());
            return;
        }
        Game.CleanUp();
        if (GetIsModeOver())
        {
            var node = Game.ActiveMapNode;
            Game.StopGame(finishedGameMode: true, Game.ActiveGameMode!.isMaster && node is not null ? Math.Min(node.GetStatus() + 1, 6)
                : node is not null ? gameMode!.finishStatus : 0);
        }
        else if (gameMode!.showAreaComplete)
        {
            Hero.Controller.canPlayerInput = true;
            Hero.Controller.forceMoveSpeed = false;
            Game.UI.ShowPanel(UIManager.Panels.LevelEnd);
        }
    }

    static void Thaw()
    {
        Hero.Controller.RemoveIce();
        Hero.useRelativeSpeed = true;
        if (Game.EnviroM.GetCurrentEnviroEffect() is { type: EnviroEffectType.Freeze })
            EnviroEffect.curAmount = MathF.Max(0, EnviroEffect.curAmount - 10);
        Hero.Controller.IsFrozen = false;
    }

    /// <summary>When the player has seen enough of what he has done.</summary>
    public void LoadNextLevel()
    {
        Game.UI.ShowPanel(UIManager.Panels.HUD);
        SetLevel(increment: true);
        LetPetFollow();
        Hero.SetPlayerVisible(true);
        if (!Hero.atDailyDungeonHub) Hero.SetTargetPos(spawnPosY, 2);
    }

    /// <summary>The pet comes a little after the hero.</summary>
    static void LetPetFollow(bool hideFirst = true)
    {
        if (!Game.PetM.curPetGO.Exists()) return;
        if (hideFirst) Game.PetM.curPetGO.SetActive(false);
        Game.DelayedFunctionInRun(GameDetails.petDelayedSpawnTime, static () =>
        {
            if (!Game.PetM.curPetGO.Exists()) return;
            Game.PetM.curPetGO.SetActive(true);
            Game.PetM.SpawnPet();
        });
        Game.DelayedFunctionInRun(GameDetails.petDelayedSpawnTime + 1, static () => Hud.buttonUsePet.Init());
    }

    IEnumerator<Wait> ShowPromo()
    {
        if (!TryShowingGamePromo()) yield break;
        while (PopupGamePromo.instance.Exists() && PopupGamePromo.instance.active) yield return Wait.Frame;
    }

    /// <summary>True when another game is shown to the player. He sees it once.</summary>
    public bool TryShowingGamePromo()
    {
        if (Game.ServerSettings?.GamePromoDef is not { IsActive: true } promo || promo.RemainingTime.TotalSeconds <= 0) return false;
        if (!Device.IsLink(promo.FollowURL)) return false;
        var player = Game.CurPlayer;
        if (player.level < promo.MinimumLevel || Time.RealNow <= promo.MinimumTimeMins * 60) return false;
        if (player.GamePromoFollowedURLS?.Contains(promo.FollowURL) == true
            || player.GamePromoNoThanksURLS?.Contains(promo.FollowURL) == true)
            return false;
        promo.IsActive = false;
        PopupManager.ShowGamePromo();
        return true;
    }

    /// <summary>The endings, the way through the dungeon's resting place, and the scenes along the road.</summary>
    public void StopCoroutines() => StopRoutines();

    public bool GetIsModeOver() => curLevelIndex + 1 >= gameMode!.levelIds!.Length && !gameMode.loopAllowed;

    /// <summary>Whether the levels begin again after this one.</summary>
    public bool GetWillBeLoop() => gameMode?.gameType switch
    {
        E.GameModes.Hero => curLevelIndex == gameMode.levelIds!.Length - 1,
        E.GameModes.Endless => curLevelIndex == (completionLoops == 0 ? lastLevelOfFirstLoop : gameMode.levelIds!.Length - 1),
        _ => false,
    };

    /// <summary>An index of <see cref="GameDetails.areaRatings"/>: the faster, the lower.</summary>
    public int GetAreaRating()
    {
        int rating = 0;
        var times = levelData[activeLevels![curLevelIndex]].ratingTimes;
        for (int i = 0; i < GameDetails.areaRatings.Length; i++)
            if (Hero.areaStats[RunStat.Time] > times[i]) rating = i;
        return rating;
    }
}
