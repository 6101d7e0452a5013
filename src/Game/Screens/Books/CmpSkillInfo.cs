namespace Tormalyn;

/// <summary>The chosen skill: what it gives now, what the next point adds, and the way to that.</summary>
public sealed class CmpSkillInfo : LearnableInfo
{
    /// <summary>Up to this level somebody shows him where to press.</summary>
    const int beginner = 4;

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
        int points = skill.GetLevel(), most = skill.GetPropsMaxPoints();
        bool isOpen = Game.SkillM.IsSkillUnlocked(skill), isUnfinished = points < most;

        spriteIcon.SpriteName = CmpSkillIcon.GetSpriteName(skill);
        labelButton.Text = Invariant.Format(skill.cost);
        labelName.Text = skill.name;
        labelDesc.Text = Fill(skill.desc, skill, points > 0 ? Game.SkillM.GetPlayerSkillValue(skill.id) : skill.GetPropsValue());
        labelNext.Text = Fill(skill.nextDesc, skill, Game.SkillM.GetNextSkillDifference(skill), sign: "+");
        labelLevel.Color = LearnableIcon.GetTextColor(points == 0);
        labelLevel.Text = points == 0 ? "not learned" : isUnfinished ? $"Lv. {points}/{most}" : "[4CFF4C]Maxed";
        labelReqSkill.Text = isOpen ? "" : "req " + Game.SkillM.GetSkillReq(skill);
        spriteArrow.Object.SetActive(isOpen && isUnfinished && Hero.skillPoints >= 1 && Hero.level <= beginner);
        labelNext.Object.SetActive(points > 0 && isUnfinished);
        labelNextTitle.Object.SetActive(points > 0 && isUnfinished);
        buttonUpgrade.SetContents(skill, popup);
    }

    static string Fill(string text, SkillDef skill, float value, string sign = "") =>
        text.Replace("[value]", $"[4CFF4C]{sign}{Invariant.Format(MathF.Abs(Game.UI.GetAttribDisplayValue(skill.GetPropsAttrib(), value)))}[-]");
}

/// <summary>Learns the chosen skill a little better.</summary>
public sealed class ButtonUpgradeSkill : ButtonOvi
{
    public SkillDef skill;
    public Label labelButton;
    public PopupSkills popup;
    public CmpSkillIcon skillIcon;

    /// <summary>It glows as long as there are points for it.</summary>
    SceneObject glow;

    static PlayerDef Hero => PlayerManager.CurPlayer;
    bool CanPay => Hero.skillPoints > 0 && Hero.skillPoints >= skill.cost;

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
        glow.SetActive(CanPay);
        labelButton.Color = LearnableIcon.GetTextColor(!CanPay);
        Object.SetActive(!Game.SkillM.IsSkillMaxed(skill.id) && Game.SkillM.IsSkillUnlocked(skill));
        popup.UpdateRespec();
    }

    public override void OnClick()
    {
        if (CanPay && (Game.SkillM.IsSkillMaxed(skill.id) || !Game.SkillM.IsSkillUnlocked(skill))) return;
        BulgeCallback = CanPay ? Learn : static () => Game.PopupM.ShowNotice("OUT OF POINTS", "Level up to receive more Skill Points");
        base.OnClick();
    }

    void Learn()
    {
        Game.SkillM.AcquiredSkill(skill);
        bool isMaxed = Game.SkillM.IsSkillMaxed(skill.id);
        if (isMaxed) popup.UpdateUnlockedSkills();
        else popup.UpdateSelectedIcon();
        popup.UpdateSkillInformation(skill);
        Game.SoundM.Play2DSound(isMaxed ? E.SoundList.UIAchievementComplete : E.SoundList.PlayerUseItem);
        skillIcon = popup.gridIcons[popup.selectedID];
        skillIcon.Flash();
        ShopStyle.Bounce(popup.labelSkillPoints.Transform);
    }
}
