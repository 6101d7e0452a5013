namespace Tormalyn;

/// Experience and levels, health and mana.
public partial class PlayerManager
{
    const int labelSize = 20;

    /// Above the hero, and a line apart, so that both can be read when they come together.
    const float healthRisesFrom = 0.75f, manaRisesFrom = 1.25f;

    /// Levels at which he earns an achievement, the first one first.
    static readonly (int level, int achievement)[] levelAchievements =
        [(25, AchievementId.LearningToRun), (60, AchievementId.RunningIsEasy), (100, AchievementId.MasterRunner)];

    /// Toward the next level. It is the saved hero's own figure, which prizes and a new beginning change too.
    public int xp { get => CurPlayer.xp; set => CurPlayer.xp = value; }
    public int skillPointsLevel = 3;

    public void ModifyXP(int value)
    {
        var hero = CurPlayer;
        if (hero.level - 1 >= GameDetails.maxLevel)
        {
            LevelAchieveCheck();
            return;
        }
        xp += SaveDataManager.Settings.purchaseDoubleXP ? value * 2 : value;
        while (xp >= GameDetails.xpLevels[hero.level - 1])
        {
            xp -= GameDetails.xpLevels[hero.level - 1];
            hero.level++;
            hero.skillPoints += skillPointsLevel;
            if (hero.level > GameDetails.maxLevel)
            {
                // There is nothing above: the bar stays full.
                xp = GameDetails.xpLevels[GameDetails.maxLevel - 1];
                break;
            }
            if (hero.level == 2) ExplainLevels();
            if (isAlive) CelebrateLevel();
        }
        LevelAchieveCheck();
    }

    void ExplainLevels()
    {
        var tip = Game.Data.tips.tipData[TipId.LevelUp];
        Game.PopupM.SetActivePopup(E.PopupList.Info, pauses: true)?.Get<PopupInfo>()?.SetValues(tip.title,
            tip.desc, tip.iconName, _showClose: true);
    }

    void CelebrateLevel()
    {
        if (Resources.Template("Prefabs/prefabLevelUp") is { } flourish) Game.MakeEffect(flourish, goPlayer.Transform.Position);
        Hud.EvaluateSkillButton();
        Controller.AnimCheer();
        Sound(E.SoundList.PlayerLevelUp);
        Controller.PlayerBlast();
    }

    public void LevelAchieveCheck()
    {
        foreach (var (level, achievement) in levelAchievements)
        {
            if (CurPlayer.level < level || CurPlayer.achievementRewarded[achievement] != 0) continue;
            Game.AchievementM.CheckAndSet(achievement, 1);
            return;
        }
    }

    public void ModifyStamina(float value, bool fromMoving = false)
    {
        stamina = MathF.Max(stamina, 0) + value;
        if (value > 0)
        {
            Hud.PopHeart(gainedHealth: true);
            Rise(value, E.Colors.HealGreen, healthRisesFrom);
            Sound(E.SoundList.PlayerHealed);
        }
        stamina = Math.Clamp(stamina, 0, GetAttribValue(E.Attribs.MaxHP));
        Hud.UpdateStamina();
    }

    public void ModifyMagic(float value)
    {
        magic = Math.Clamp(magic + value, 0, GetAttribValue(E.Attribs.MaxMana));
        Hud.UpdateMagic();
        Hud.PopMana(value < 0 ? -0.2f : 0.2f);
        if (value <= 0) return;
        Rise(value, E.Colors.ManaBlue, manaRisesFrom);
        Sound(E.SoundList.PlayerMana);
    }

    static void Rise(float value, E.Colors color, float height) => Game.UI.CreateScrollLabel(
        Game.PlayerPos + new Vector3(Chance.Range(-0.2f, 0.2f), height, 0),
        $"+{Plain.Text(value)}!", GameDetails.GetColor(color), labelSize);

    /// Without any sign of it.
    public void IncrementStamina(float amount) => stamina = MathF.Min(stamina + amount, GetAttribValue(E.Attribs.MaxHP));
    public void IncrementMana(float amount) => magic = MathF.Min(magic + amount, GetAttribValue(E.Attribs.MaxMana));
}
