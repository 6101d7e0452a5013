namespace Tormalyn;

/// <summary>The hero's experience and level, and changes of his health and mana.</summary>
public partial class PlayerManager
{
    const int gainLabelSize = 20;

    /// <summary>
    /// Heights above the hero at which the labels for gained health and mana appear. They differ so that the labels
    /// don't overlap.
    /// </summary>
    const float healthLabelHeight = 0.75f, manaLabelHeight = 1.25f;

    /// <summary>Achievements for reaching a level, in ascending order.</summary>
    static readonly (int level, int achievement)[] levelAchievements =
        [(25, AchievementId.LearningToRun), (60, AchievementId.RunningIsEasy), (100, AchievementId.MasterRunner)];

    /// <summary>
    /// Experience toward the next level. Stored in the saved hero, because rewards outside of a run change it too.
    /// </summary>
    public int xp { get => CurPlayer.xp; set => CurPlayer.xp = value; }

    /// <summary>Skill points that the hero gets for each level.</summary>
    public int skillPointsLevel = 3;

    /// <summary>Adds experience, and raises the hero's level when he has enough of it.</summary>
    public void ModifyXP(int value)
    {
        var player = CurPlayer;
        if (player.level - 1 >= GameDetails.maxLevel)
        {
            LevelAchieveCheck();
            return;
        }

        xp += SaveDataManager.Settings.purchaseDoubleXP ? value * 2 : value;
        while (xp >= GameDetails.xpLevels[player.level - 1])
        {
            xp -= GameDetails.xpLevels[player.level - 1];
            player.level++;
            player.skillPoints += skillPointsLevel;
            if (player.level > GameDetails.maxLevel)
            {
                // At the highest level, the experience bar stays full.
                xp = GameDetails.xpLevels[GameDetails.maxLevel - 1];
                break;
            }

            if (player.level == 2)
            {
                if (Game.playerActive) Game.StartCR(ShowLevelUpTipAfterFrame());
                else ShowLevelUpTip();
            }

            if (isAlive) ShowLevelUpEffects();
        }

        LevelAchieveCheck();
    }

    /// <summary>
    /// Awards the first level achievement that the hero has reached and doesn't have yet. The others follow in later
    /// calls.
    /// </summary>
    public void LevelAchieveCheck()
    {
        foreach (var (level, achievement) in levelAchievements)
        {
            if (CurPlayer.level < level || CurPlayer.achievementRewarded[achievement] != 0) continue;

            Game.AchievementM.CheckAndSet(achievement, 1);
            return;
        }
    }

    /// <summary>Changes the hero's health. If he gains health, this is shown on the screen.</summary>
    /// <param name="fromMoving">Has no effect.</param>
    public void ModifyStamina(float value, bool fromMoving = false)
    {
        stamina = MathF.Max(stamina, 0) + value;
        if (value > 0)
        {
            Hud.PopHeart(gainedHealth: true);
            ShowGainLabel(value, E.Colors.HealGreen, healthLabelHeight);
            PlaySound(E.SoundList.PlayerHealed);
        }

        stamina = Math.Clamp(stamina, 0, GetAttribValue(E.Attribs.MaxHP));
        Hud.UpdateStamina();
    }

    /// <summary>Changes the hero's mana. If he gains mana, this is shown on the screen.</summary>
    public void ModifyMagic(float value)
    {
        magic = Math.Clamp(magic + value, 0, GetAttribValue(E.Attribs.MaxMana));
        Hud.UpdateMagic();
        Hud.PopMana(value < 0 ? -0.2f : 0.2f);
        if (value > 0)
        {
            ShowGainLabel(value, E.Colors.ManaBlue, manaLabelHeight);
            PlaySound(E.SoundList.PlayerMana);
        }
    }

    /// <summary>Adds health without showing it or playing a sound.</summary>
    public void IncrementStamina(float amount) =>
        stamina = MathF.Min(stamina + amount, GetAttribValue(E.Attribs.MaxHP));

    /// <summary>Adds mana without showing it or playing a sound.</summary>
    public void IncrementMana(float amount) => magic = MathF.Min(magic + amount, GetAttribValue(E.Attribs.MaxMana));

    /// <summary>
    /// Shows the tip at the end of the frame. The tip pauses the run, and the hero only gets the armor and the sword of
    /// his cheering pose after all animations of the frame.
    /// </summary>
    static IEnumerator<Wait> ShowLevelUpTipAfterFrame()
    {
        yield return Wait.FrameEnd;
        ShowLevelUpTip();
    }

    static void ShowLevelUpTip()
    {
        var tip = Game.Data.tips.tipData[TipId.LevelUp];
        var popup = Game.PopupM.SetActivePopup(E.PopupList.Info, pausesGame: true)?.Get<PopupInfo>();
        popup?.SetValues(tip.title, tip.desc, tip.iconName, _showClose: true);
    }

    void ShowLevelUpEffects()
    {
        if (Resources.FindTemplate("Prefabs/prefabLevelUp") is { } template)
        {
            Game.MakeEffect(template, goPlayer.Transform.Position);
        }

        Hud.EvaluateSkillButton();
        Controller.AnimCheer();
        PlaySound(E.SoundList.PlayerLevelUp);
        Controller.PlayerBlast();
    }

    static void ShowGainLabel(float value, E.Colors color, float height)
    {
        var position = Game.PlayerPos + new Vector3(Rng.Range(-0.2f, 0.2f), height, 0);
        Game.UI.CreateScrollLabel(position, $"+{Invariant.Format(value)}!", GameDetails.GetColor(color), gainLabelSize);
    }
}
