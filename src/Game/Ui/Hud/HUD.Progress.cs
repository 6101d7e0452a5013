namespace Tormalyn;

/// <summary>Progress through the level, the boss, the daily dungeon and announcements.</summary>
public partial class HUD
{
    /// <summary>Length of the progress bar that the marker moves along.</summary>
    const float progressBarLength = 454;

    const string levelFlagIcon = "icon_levelFlag";

    public void UpdateProgress()
    {
        if (!Hero.isAlive) return;

        // The level's exit stops a few steps before or behind the end of the level, so show the full bar once the exit
        // is there.
        float progress = LevelM.lastWaveSet ? 1 : LevelM.GetLevelProgress();
        float x = progress * progressBarLength - progressBarLength / 2;
        if (float.IsNaN(x)) x = 0;

        spriteDistanceIcon.Transform.LocalPosition = spriteDistanceIcon.Transform.LocalPosition with { X = x };
        spriteDistanceFill.FillAmount = progress;
    }

    public void UpdateWave()
    {
        if (LevelM.curWaveDef is not { } wave) return;

        labelWave.Text = $"Wave - {wave.id} ({Invariant.Format(LevelM.GetWaveRemaining())}m)";
    }

    /// <summary>
    /// Shows the icon for the current loop. There are icons for four loops; later loops are shown as a number.
    /// </summary>
    public void UpdateLoopIcon()
    {
        const int iconCount = 4;

        int loops = LevelM.completionLoops;
        spriteLoopIcon.Object.SetActive(loops > 0);
        spriteLoopIcon.SpriteName = "loop" + Math.Clamp(loops, 1, iconCount);
        labelLoopCount.Text = loops > iconCount ? Invariant.Format(loops - iconCount) : "";
    }

    public void SetEndLevelIcon(string spriteName)
    {
        spriteEndIcon.SpriteName = spriteName;
        spriteEndIcon.Transform.LocalPosition = spriteName == levelFlagIcon ? new(280, 0.1f, 0) : new(243, 0, 0);
    }

    // Boss

    public void SetBossNear(bool turnOn) => containerBossNear.SetActive(turnOn);

    public bool BossIsNear() => containerBossNear.IsActive || containerBossHP.IsActive;

    /// <summary>
    /// Shows the boss's health bar in place of the progress bar if there is a boss, or else the progress bar.
    /// Challenges show neither.
    /// </summary>
    public void EvaluateBossHPToggle(bool isBoss)
    {
        if (Mode == E.GameModes.Challenge)
        {
            containerProgress.SetActive(false);
            containerBossHP.SetActive(false);
        }
        else if (Mode == E.GameModes.DailyDungeon)
        {
            ShowBossBar(isBoss);
            if (isBoss) UpdateBossHP(1);
        }
        else if (isBoss && containerProgress.ActiveSelf)
        {
            if (LevelM.curLevelDef is { bossIcon.Length: > 0 } level) spriteBossIcon.SpriteName = level.bossIcon;
            ShowBossBar(isBoss: true);
            UpdateBossHP(1);
        }
        else if (!isBoss && containerBossHP.ActiveSelf)
        {
            ShowBossBar(isBoss: false);
        }
    }

    void ShowBossBar(bool isBoss)
    {
        containerProgress.SetActive(!isBoss);
        containerBossHP.SetActive(isBoss);

        // The boss icon covers the distance, which doesn't change during the fight.
        containerDistance.SetActive(!isBoss);
    }

    /// <summary>
    /// Updates the boss's health bar. With every hit, the boss's icon bounces and shows another face.
    /// </summary>
    public void UpdateBossHP(float percent)
    {
        spriteBossHP.FillAmount = percent;
        spriteBossHPFlash.FillAmount = percent;
        Restart(ref bossBounce, TYUtils.ScaleBounce(spriteBossIcon.Transform, 0.2f, 0.07f, 0.07f));
        Flash(ref bossFlash, spriteBossHPFlash, 0.1f);
        if (!Object.IsActive || percent <= 0 || LevelM.curLevelDef is not { bossIcon.Length: > 0 } level) return;

        int hitIconNumber = Rng.Range(1, Math.Max(level.bossIconHits, 1) + 1);
        string hitIcon = $"{level.bossIcon}_hit{hitIconNumber}";
        Restart(ref bossFace, TYUtils.SwapSprite(spriteBossIcon, level.bossIcon, hitIcon, 0.15f));
    }

    public void SetBossDeathIcon()
    {
        bossFace?.Stop();
        spriteBossIcon.SpriteName = LevelM.curLevelDef!.bossIcon + "_dead";
    }

    // Daily dungeon

    public void SetDailyDungeonLev(int lev) => labelDailyDLev.Text = "lv. " + Invariant.Format(lev);

    public void ShowDailyDungeonHud(bool atBoss)
    {
        SceneObject[] alwaysHidden =
            [containerProgress, containerBossHP, containerDailyDLevel, containerFrozen, containerDehydrate];
        SceneObject[] onlyForFights = [containerItems, containerSpells, containerStamina, containerSpecialItem];

        foreach (var container in alwaysHidden) container.SetActive(false);
        if (atBoss)
        {
            containerBossHP.SetActive(true);
        }
        else
        {
            foreach (var container in onlyForFights) container.SetActive(false);
        }
    }

    /// <summary>
    /// Hides everything that is only needed in fights while the hero is in the daily dungeon's hub, and shows the hub's
    /// buttons.
    /// </summary>
    public void HideStuffForHub(bool hide)
    {
        SceneObject[] onlyForFights =
            [containerStamina, containerItems, containerSpells, containerUsePet, containerSpecialItem];
        foreach (var container in onlyForFights) container.SetActive(!hide);
        containerDailyDHub.SetActive(hide);

        if (!hide)
        {
            Game.DailyDungeon?.CheckModButton();
            return;
        }

        containerFrozen.SetActive(false);
        containerDehydrate.SetActive(false);
        foreach (var button in dailyDungeonHubButtons) button.Object.SetActive(true);
        if (ButtonDungeonMod.Instance.Exists()) ButtonDungeonMod.Instance.Hide();
    }

    // Announcements

    public void SetEventNear(bool turnOn, string text)
    {
        eventNearLabel.Text = text;
        containerEventNear.SetActive(turnOn);
    }

    public void SetGuideBlock(bool turnOn) => containerGuideBlock.SetActive(turnOn);

    public void ShowAreaComplete()
    {
        bool isFloor = Mode == E.GameModes.DailyDungeon;
        containerAreaComplete.SetActive(true);
        containerAreaComplete.GetBelow<UIObject>(inactive: true)!.SetScaleEffect(0.15f, popAmount);
        labelAreaComplete.Text = isFloor ? "FLOOR COMPLETE!" : "AREA COMPLETE!";
        labelGoldBonus.SetActive(!isFloor);
    }

    /// <summary>Hides the enemy details, because each enemy has its own health bar above its head.</summary>
    public void UpdateEnemyHP(BattleObjectDef? enemy, float curLife) => containerEnemyDetails.SetActive(false);
}
