namespace Tormalyn;

/// <summary>The popup in which the hero spends skill points, or resets his skills to get all points back.</summary>
public sealed class PopupSkills : OviPopup
{
    public Grid grid;
    public ScrollView scrollView;
    public Label labelRespec, labelSkillPoints;
    public Picture buttonRespec;
    public CmpSkillInfo cmpSkillInfo;

    /// <summary>The tiles, in the order of the list.</summary>
    public readonly List<CmpSkillIcon> gridIcons = [];

    /// <summary>The index of the selected tile in <see cref="gridIcons"/>.</summary>
    public int selectedID;

    internal static PlayerDef Hero => PlayerManager.CurPlayer;

    protected override void OnCreate()
    {
        base.OnCreate();
        scrollView = Get<ScrollView>("containerSkills");
        grid = scrollView.Get<Grid>("panelGrid");
        cmpSkillInfo = Get<CmpSkillInfo>("containerInfo/cmpSkillInfo");
        labelSkillPoints = Get<Label>("containerSkillPoints/labelSkillPoints");
        buttonRespec = Get<Picture>("containerSkillPoints/buttonRespec");
        labelRespec = buttonRespec.Get<Label>("labelButton");
        buttonRespec.Get<ButtonRespec>()!.popup = this;
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (Hero is null)
        {
            this.ClosePopup();
            return;
        }

        SetContents();
        if (Game.SkillM.CheckIfSkillsExceeed())
        {
            Game.PopupM.ShowNotice("Error",
                "A skill has more points than it should, your skills have been reset at no cost",
                TooManySkillsCallback);
        }
    }

    public void TooManySkillsCallback()
    {
        ResetSkills();
        this.ClosePopup();
    }

    /// <summary>
    /// Resets all skills. The hero also loses the item and spell slots that he had because of them, so the HUD is
    /// updated too.
    /// </summary>
    internal static void ResetSkills()
    {
        Game.SkillM.RespecSkills(-1, all: true);
        SaveDataManager.SavePlayerData();
        if (Game.UI.curPanel == UIManager.Panels.HUD) Game.UI.hud.SetSpellsAndItems();
    }

    public void SetContents()
    {
        UpdateRespec();
        Populate(Game.SkillM.skillData.sortedList);
        var firstSkill = Game.SkillM.skillData.skillData[SkillId.HP];
        SetSelectedIcon(firstSkill.id);
        UpdateSkillInformation(firstSkill);
    }

    public void Populate(List<SkillDef> list) =>
        grid.Fill(gridIcons, "UI/Cmps/cmpSkillIcon", list, (icon, skill) => icon.SetContents(skill, this));

    public void ClearList() => grid.Clear(gridIcons);

    public void SetSelectedIcon(int id) => selectedID = LearnableIcon.SelectById(gridIcons, id, selectedID);

    public void UpdateSkillInformation(SkillDef skill)
    {
        cmpSkillInfo.SetContents(skill, this);
        labelSkillPoints.Text = Invariant.Format(Hero.skillPoints);
        labelSkillPoints.Color = LearnableIcon.GetTextColor(isUnavailable: Hero.skillPoints <= 0);
    }

    /// <summary>Updates all tiles, since a skill at its maximum level can unlock others.</summary>
    public void UpdateUnlockedSkills()
    {
        for (int i = 0; i < gridIcons.Count; i++) gridIcons[i].SetContents(Game.SkillM.skillData.sortedList[i], this);
    }

    public void UpdateSelectedIcon() => gridIcons[selectedID].SetContents(gridIcons[selectedID].mySkill, this);

    public void UpdateRespec()
    {
        int cost = Game.SkillM.GetRespecCost();
        labelRespec.Text = Invariant.FormatWithCommas(cost);
        labelRespec.Color = LearnableIcon.GetTextColor(isUnavailable: Hero.currentGold < cost);
        buttonRespec.Object.SetActive(cost > 0);
    }

    /// <summary>Fills the list again after a frame, so that the player notices the change.</summary>
    public IEnumerator<Wait> Delay()
    {
        ClearList();
        yield return Wait.FrameEnd;
        SetContents();
    }
}

/// <summary>The tile of a skill.</summary>
public sealed class CmpSkillIcon : LearnableIcon
{
    static readonly Color notLearnedColor = new(0.8f, 0.8f, 0.8f);

    public Picture spriteSkillIcon;
    public ButtonSelectSkill buttonSelect;
    public SkillDef mySkill;

    protected override void OnCreate()
    {
        base.OnCreate();
        spriteSkillIcon = Get<Picture>("spriteSkillIcon");
        buttonSelect = Get<ButtonSelectSkill>("buttonSelect");
    }

    public void SetContents(SkillDef skill, PopupSkills popup)
    {
        id = skill.id;
        mySkill = skill;
        spriteSkillIcon.SpriteName = GetSpriteName(skill);
        spriteSkillIcon.Color = skill.GetLevel() > 0 ? Color.White : notLearnedColor;
        spriteLock.Object.SetActive(!Game.SkillM.IsSkillUnlocked(skill));
        spriteFill.FillAmount = (float)skill.GetLevel() / skill.GetPropsMaxPoints();
        spriteFill.Color = Color.White;
        buttonSelect.cmpSkill = this;
        buttonSelect.thisSkill = skill;
        buttonSelect.parentPopup = popup;
    }

    internal static string GetSpriteName(SkillDef skill)
    {
        string sprite = "skillIcon_" + skill.id;
        return Game.SkillM.IsSkillMaxed(skill.id) ? sprite + "_gold" : sprite;
    }
}

/// <summary>Selects a skill in the list.</summary>
public sealed class ButtonSelectSkill : ButtonOvi
{
    public CmpSkillIcon cmpSkill;
    public SkillDef thisSkill;
    public PopupSkills parentPopup;

    protected override void OnCreate()
    {
        base.OnCreate();
        dontRunPopOnClick = true;
        BulgeCallback = () =>
        {
            parentPopup.UpdateSkillInformation(thisSkill);
            parentPopup.SetSelectedIcon(cmpSkill.id);
        };
    }
}

/// <summary>Resets all skills for gold.</summary>
public sealed class ButtonRespec : ButtonOvi
{
    public PopupSkills popup;

    public override void OnClick()
    {
        BulgeCallback = ConfirmReset;
        base.OnClick();
    }

    void ConfirmReset()
    {
        int cost = Game.SkillM.GetRespecCost();
        if (PopupSkills.Hero.currentGold < cost) return;

        Game.PopupM.CreateConfirmation(["CONFIRM", $"Do you want to reset your skills for {cost}?"],
            callBackYes: CallbackPurchase);
    }

    /// <summary>Pays for the reset, and resets the skills.</summary>
    public void CallbackPurchase()
    {
        Game.PlayerM.DecreaseCurrency(E.Currency.Gold, Game.SkillM.GetRespecCost());
        PopupSkills.ResetSkills();
        Game.PopupM.ShowNotice("RESPECT!", $"You now have {PopupSkills.Hero.skillPoints} skill points to spend!");
        popup.StartRoutine(popup.Delay());
    }
}

/// <summary>The tab above the list of skills. Selects the first skill again.</summary>
public sealed class ButtonSkillTab : ButtonOvi
{
    public PopupSkills popup;
    public bool isSelected;
    public Picture spriteSelected;
    public int index;

    protected override void OnCreate()
    {
        base.OnCreate();
        spriteSelected = Get<Picture>("spriteTabSelected");
        popup ??= Object.GetAbove<PopupSkills>()!;
    }

    public void SetSelected(bool on)
    {
        isSelected = on;
        spriteSelected.Object.SetActive(on);
    }

    public override void OnClick()
    {
        BulgeCallback = () =>
        {
            if (isSelected) return;

            // There is only one tab. It never counts as selected, so that it reacts to every tap.
            SetSelected(false);
            popup.SetContents();
        };
        base.OnClick();
    }
}
