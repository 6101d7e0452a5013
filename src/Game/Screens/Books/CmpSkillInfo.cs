/*
 * Shows one skill in the skill popup and lets the hero spend skill points on it. SetContents on
 * the panel computes the texts from the skill's level and Game.SkillM, then passes the skill to
 * the upgrade button, which decides for itself whether to appear. A click on the button either
 * learns a level or shows a notice about missing points. After learning, the button has the popup
 * refresh its icons and this description, so the shown values follow the new level.
 */
namespace Tormalyn;

/// <summary>Describes the selected skill, with its current effect and the effect of the next level.</summary>
public sealed class CmpSkillInfo : LearnableInfo
{
    /// <summary>For heroes up to this level, an arrow points at the button that learns a skill.</summary>
    const int maxLevelForHint = 4;

    public Label labelReqSkill;
    public Picture spriteArrow;
    public ButtonUpgradeSkill buttonUpgrade;
    public PopupSkills popup;

    static PlayerDef Hero => PlayerManager.CurPlayer;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelReqSkill = Get<Label>("labelReqSkill");
        spriteArrow = Get<Picture>("spriteArrow");
        buttonUpgrade = Get<ButtonUpgradeSkill>("buttonBuy");
        labelButton = buttonUpgrade.Get<Label>("labelButton");
    }

    public void SetContents(SkillDef skill, PopupSkills popup)
    {
        this.popup = popup;
        int level = skill.GetLevel();
        int maxLevel = skill.GetPropsMaxPoints();
        bool isUnlocked = Game.SkillM.IsSkillUnlocked(skill);
        bool isMaxed = level >= maxLevel;

        spriteIcon.SpriteName = CmpSkillIcon.GetSpriteName(skill);
        labelButton.Text = Invariant.Format(skill.cost);
        labelName.Text = skill.name;
        // An unlearned skill has no value for the hero yet, so its description uses the value from
        // the skill's own definition.
        float value = level > 0 ? Game.SkillM.GetPlayerSkillValue(skill.id) : skill.GetPropsValue();
        labelDesc.Text = FillInValue(skill.desc, skill, value);
        labelNext.Text = FillInValue(skill.nextDesc, skill, Game.SkillM.GetNextSkillDifference(skill), sign: "+");

        labelLevel.Color = LearnableIcon.GetTextColor(isUnavailable: level == 0);
        if (level == 0) labelLevel.Text = "not learned";
        else labelLevel.Text = isMaxed ? "[4CFF4C]Maxed" : $"Lv. {level}/{maxLevel}";
        labelReqSkill.Text = isUnlocked ? "" : "req " + Game.SkillM.GetSkillReq(skill);

        // Asks for one point, whatever the skill costs; this decides only about the hint arrow,
        // while the button goes by its own CanAfford.
        bool canLearn = isUnlocked && !isMaxed && Hero.skillPoints >= 1;
        spriteArrow.Object.SetActive(canLearn && Hero.level <= maxLevelForHint);
        bool hasNextLevel = level > 0 && !isMaxed;
        labelNext.Object.SetActive(hasNextLevel);
        labelNextTitle.Object.SetActive(hasNextLevel);
        buttonUpgrade.SetContents(skill, popup);
    }

    /// <summary>
    /// Puts the converted value in place of "[value]"; a text without that marker stays unchanged.
    /// The absolute value drops a minus, so a display value of -5 reads "5", or "+5" when the sign
    /// is "+".
    /// </summary>
    static string FillInValue(string text, SkillDef skill, float value, string sign = "")
    {
        float displayValue = MathF.Abs(Game.UI.GetAttribDisplayValue(skill.GetPropsAttrib(), value));
        return text.Replace("[value]", $"[4CFF4C]{sign}{Invariant.Format(displayValue)}[-]");
    }
}

/// <summary>Learns the next level of the selected skill.</summary>
public sealed class ButtonUpgradeSkill : ButtonOvi
{
    public SkillDef skill;
    public Label labelButton;
    public PopupSkills popup;
    public CmpSkillIcon skillIcon;

    /// <summary>Makes the button glow if the hero has enough skill points.</summary>
    SceneObject glow;

    static PlayerDef Hero => PlayerManager.CurPlayer;
    /// <summary>
    /// The first test matters for a skill that costs 0: it still can't be learned with 0 points.
    /// </summary>
    bool CanAfford => Hero.skillPoints > 0 && Hero.skillPoints >= skill.cost;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelButton = Get<Label>("labelButton");
        glow = GetChild("spriteFlash");
    }

    public void SetContents(SkillDef skill, PopupSkills popup)
    {
        this.skill = skill;
        this.popup = popup;
        glow.SetActive(CanAfford);
        labelButton.Color = LearnableIcon.GetTextColor(isUnavailable: !CanAfford);
        Object.SetActive(!Game.SkillM.IsSkillMaxed(skill.id) && Game.SkillM.IsSkillUnlocked(skill));
        popup.UpdateRespec();
    }

    public override void OnClick()
    {
        bool isAvailable = Game.SkillM.IsSkillUnlocked(skill) && !Game.SkillM.IsSkillMaxed(skill.id);
        // With enough points, a click on a locked or maxed skill is ignored. Without them the
        // click goes on, to show the notice.
        if (CanAfford && !isAvailable) return;

        BulgeCallback = CanAfford ? Learn : ShowOutOfPoints;
        base.OnClick();
    }

    static void ShowOutOfPoints() =>
        Game.PopupM.ShowNotice("OUT OF POINTS", "Level up to receive more Skill Points");

    void Learn()
    {
        Game.SkillM.AcquiredSkill(skill);
        // Read after learning, so it tells whether this very level was the last one; it picks both
        // the refresh and the sound.
        bool isMaxed = Game.SkillM.IsSkillMaxed(skill.id);
        // Reaching the maximum refreshes the unlocked state of the skills; any other level needs
        // only the selected tile redrawn.
        if (isMaxed) popup.UpdateUnlockedSkills();
        else popup.UpdateSelectedIcon();
        popup.UpdateSkillInformation(skill);

        Game.SoundM.Play2DSound(isMaxed ? E.SoundList.UIAchievementComplete : E.SoundList.PlayerUseItem);
        skillIcon = popup.gridIcons[popup.selectedID];
        skillIcon.Flash();
        ShopStyle.Bounce(popup.labelSkillPoints.Transform);
    }
}
