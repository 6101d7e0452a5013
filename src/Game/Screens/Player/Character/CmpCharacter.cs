namespace Tormalyn;

/// <summary>The first tab of the hero screen: the hero's look, gear, level and stats.</summary>
public sealed partial class CmpCharacter : CmpActiveTab, IRefreshable
{
    const int gearSlots = 4;
    const int loopPictures = 4;

    static readonly string[] shops = ["buttonGear", "buttonItems", "buttonSpells"];

    /// <summary>Colors for the levels of a bonus.</summary>
    static readonly Color[] medals =
        [new(0.2f, 0.2f, 0.2f), new(0.31f, 0.22f, 0.05f), new(0.6f, 0.6f, 0.6f), new(0.97f, 0.7f, 0.05f), new(0.7f, 0.05f, 0.97f)];
    static readonly Color notTaken = new(0.25f, 0.25f, 0.25f);

    public readonly CmpGearIcon[] cmpGearIcons = new CmpGearIcon[gearSlots];
    public Picture[] spriteBonuses;
    public SceneObject[] shopButtons, shopLocks;
    public PlayerAnimation playerSprite;
    public Picture spriteArea, spritePlayerFrame, spritePlayerLevel, spriteXPBar, spriteBarFrame, spriteLoop, spriteDoubleXP;
    public Picture spriteSkillsFlash, spritePoints, spriteSale;
    public Label labelLevel, labelXP, labelHP, labelMP, labelStatValues, labelStatValuesTwo, labelPoints;
    public SceneObject buttonRunes, runesNotif;
    public ButtonOvi buttonQuillop, buttonLevelUp;

    static PlayerDef Player => Game.CurPlayer;

    protected override void OnCreate()
    {
        var gear = GetChild("containerGear");
        for (int i = 0; i < gearSlots; i++) cmpGearIcons[i] = gear.Get<CmpGearIcon>("cmpGear" + i);
        var picture = GetChild("containerPlayerIcon");
        playerSprite = picture.Get<PlayerAnimation>("spritePlayer");
        spriteArea = picture.Get<Picture>("spriteAreaBG");
        spritePlayerFrame = picture.Get<Picture>("spriteAreaFrame");
        spritePlayerLevel = picture.Get<Picture>("spriteIcon");
        labelLevel = picture.Get<Label>("labelLevel");
        spriteLoop = picture.Get<Picture>("spriteLoop");
        spriteBonuses = [.. Game.Data.bonuses.bonusData.Select(row => picture.Get<Picture>("spriteBonus" + row.id))];
        spriteXPBar = Get<Picture>("containerXP/spriteBarFill");
        spriteBarFrame = Get<Picture>("containerXP/spriteBarFrame");
        labelXP = Get<Label>("containerXP/labelXP");
        spriteDoubleXP = Get<Picture>("containerXP/spriteDoubleXP");
        var stats = GetChild("containerStats");
        labelHP = stats.Get<Label>("labelHP");
        labelMP = stats.Get<Label>("labelMP");
        labelStatValues = stats.Get<Label>("labelStatValues");
        labelStatValuesTwo = stats.Get<Label>("labelStatValuesTwo");
        FindWays();
    }

    void FindWays()
    {
        var shopping = GetChild("containerShops");
        shopButtons = [.. shops.Select(name => shopping.GetChild(name))];
        shopLocks = [.. shopButtons.Select(button => button.GetChild("lock"))];
        spriteSale = shopping.Get<Picture>("buttonGoldShop/spriteSale");
        var more = GetChild("containerMoreButtons");
        spriteSkillsFlash = more.Get<Picture>("buttonSkills/spriteFlash");
        spritePoints = more.Get<Picture>("buttonSkills/spritePoints");
        labelPoints = spritePoints.Get<Label>("labelPoints");
        buttonRunes = more.GetChild("buttonRunes");
        runesNotif = buttonRunes.GetChild("runesNotif");
        buttonQuillop = Get<ButtonOvi>("buttonQuillop");
        buttonLevelUp = Get<ButtonOvi>("buttonLevelUp");
    }

    public override void Init()
    {
        Object.SetActive(true);
        UpdateInformation();
        playerSprite.Object.SetActive(true);
        playerSprite.Init(-1);
        Game.SoundM.SetMusicTrackFaded(E.MusicList.Menu, 0.5f);
        int furthest = (int)Player.statsOverall[(int)E.StatsOverall.FurthestLevel];
        spriteArea.SpriteName = "charScreen_area" + Invariant.Format(Game.LevelM.levelData[furthest].charScreenIconID);
        Greet();
        ShowRunes();
    }

    public void Refresh()
    {
        UpdateInformation();
        playerSprite.Init(-1);
        ShowRunes();
    }

    void ShowRunes()
    {
        RuneManager.SetUnlockedRuneSlotStatus(0);
        buttonRunes.SetActive(RuneManager.EquipUnlockStatus[0] != -1);
        runesNotif.SetActive(RuneManager.GetARuneIsUnlocked());
        buttonRunes.Transform.Parent!.Object.Get<Grid>()!.Reposition();
    }

    public void UpdateInformation()
    {
        Game.PlayerM.Init();
        ShowProgress();
        foreach (var slot in cmpGearIcons) slot.SetContents();
        bool canLearn = Game.SkillM.CanLearnSkill;
        spriteSkillsFlash.Object.SetActive(canLearn);
        spritePoints.Object.SetActive(canLearn);
        buttonLevelUp.Object.SetActive(canLearn);
        labelPoints.Text = Invariant.Format(Player.skillPoints);
        ShowStats();
        ShowBonuses();
        spriteSale.Object.SetActive(Game.Server.IsSaleActive());
    }

    void ShowProgress()
    {
        bool isGrownUp = Player.level > GameDetails.maxLevel;
        labelLevel.Text = Invariant.Format(Player.level);
        spritePlayerFrame.SpriteName = SaveDataManager.Settings.recievedBirthdayPackage ? "frame_Bday"
            : isGrownUp ? "frame_pet_purple" : "frame_pet";
        spritePlayerLevel.SpriteName = Player.LegendInfo.legendLevel > 0 ? "icon_legend" : isGrownUp ? "icon_shield_purple" : "icon_shield";
        spriteBarFrame.SpriteName = isGrownUp ? "frame_xp_purple" : "frame_xp";
        float needed = isGrownUp ? 0 : GameDetails.xpLevels[Player.level - 1];
        labelXP.Text = isGrownUp ? "maxed" : Invariant.Format(Player.xp) + "/" + Invariant.Format(needed);
        spriteXPBar.FillAmount = isGrownUp ? 1 : Player.xp / needed;
        float loops = Player.statsOverall[(int)E.StatsOverall.MaxLoops];
        spriteLoop.Object.SetActive(loops > 0);
        spriteLoop.SpriteName = "loop" + Invariant.Format((int)Math.Clamp(loops, 1, loopPictures));
        spriteDoubleXP.Color = SaveDataManager.Settings.purchaseDoubleXP ? Color.White : notTaken;
    }

    void ShowBonuses()
    {
        foreach (var row in Game.Data.bonuses.bonusData)
        {
            spriteBonuses[row.id].Object.SetActive(row.enabled
                && (row.requireKeyItem == -1 || Game.KeyItemM.GetKeyItemStatus(row.requireKeyItem) > 0));
            spriteBonuses[row.id].Color = medals[Game.BonusM.GetCachedBonusStatus(row.bonus)];
        }
    }

    void ShowStats()
    {
        labelHP.Text = Invariant.Format(Game.GetAttrib(E.Attribs.MaxHP));
        labelMP.Text = Invariant.Format(Game.GetAttrib(E.Attribs.MaxMana));
        string damage = Invariant.Format(MathF.Round(Game.GetAttrib(E.Attribs.Damage) / Game.GetAttrib(E.Attribs.AtkRate)));
        string[] first =
        [
            damage, Shown(E.Attribs.Defense), Shown(E.Attribs.MoveSpeedMax), Shown(E.Attribs.Int, clamps: false),
            Shown(E.Attribs.Luck, clamps: false)
        ];
        string[] second =
        [
            Shown(E.Attribs.AtkRate), Shown(E.Attribs.Range), Shown(E.Attribs.CritChance),
            Shown(E.Attribs.Dodge), Shown(E.Attribs.ResistAilment)
        ];
        labelStatValues.Text = string.Join('\n', first);
        labelStatValuesTwo.Text = "[4cff4c]" + string.Join('\n', second);
    }

    static string Shown(E.Attribs attrib, bool clamps = true)
    {
        float value = MathF.Abs(Game.UI.GetAttribDisplayValue(attrib));
        if (clamps && Game.Data.attributes.attributeData[(int)attrib].displayClamp is [var low, var high])
        {
            value = Math.Clamp(value, Math.Min(low, high), Math.Max(low, high));
        }

        return Invariant.Format(MathF.Round(value));
    }
}
