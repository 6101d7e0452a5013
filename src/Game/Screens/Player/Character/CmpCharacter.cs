/*
 * Fills the tab with the data of the current hero. OnCreate looks up the parts of the screen once,
 * and everything else relies on them. Init is the full opening: it also starts the music, picks
 * the area picture and shows the messages. Refresh repeats only the hero's data, the animation and
 * the rune button, so it can be called while the tab is open without bringing the messages up
 * again. Both go through UpdateInformation, which hands over to one method for each group of
 * values.
 */
namespace Tormalyn;

/// <summary>The first tab of the hero screen: the hero's look, gear, level and stats.</summary>
public sealed partial class CmpCharacter : CmpActiveTab, IRefreshable
{
    const int gearSlotCount = 4;
    /// <summary>
    /// The loop sprites are named "loop1" to "loop4".
    /// </summary>
    const int loopIconCount = 4;

    /// <summary>
    /// The order matters: CheckTips uses the index of a button for its lock, for its level in
    /// GameDetails.shopUnlockLevels and for its tip, counted from TipId.GearShop.
    /// </summary>
    static readonly string[] shopButtonNames = ["buttonGear", "buttonItems", "buttonSpells"];

    /// <summary>Colors for the levels of a bonus.</summary>
    static readonly Color[] bonusColors =
    [
        new(0.2f, 0.2f, 0.2f),
        new(0.31f, 0.22f, 0.05f),
        new(0.6f, 0.6f, 0.6f),
        new(0.97f, 0.7f, 0.05f),
        new(0.7f, 0.05f, 0.97f),
    ];

    static readonly Color notBoughtColor = new(0.25f, 0.25f, 0.25f);

    public readonly CmpGearIcon[] cmpGearIcons = new CmpGearIcon[gearSlotCount];
    public Picture[] spriteBonuses;
    public SceneObject[] shopButtons, shopLocks;
    public PlayerAnimation playerSprite;
    public Picture spriteArea, spritePlayerFrame, spritePlayerLevel;
    public Picture spriteXPBar, spriteBarFrame, spriteLoop, spriteDoubleXP;
    public Picture spriteSkillsFlash, spritePoints, spriteSale;
    public Label labelLevel, labelXP, labelHP, labelMP, labelStatValues, labelStatValuesTwo, labelPoints;
    public SceneObject buttonRunes, runesNotif;
    public ButtonOvi buttonQuillop, buttonLevelUp;

    /// <summary>
    /// Looked up again at each use, so after a change of hero the next update shows the new one.
    /// </summary>
    static PlayerDef Player => Game.CurPlayer;

    protected override void OnCreate()
    {
        var gear = GetChild("containerGear");
        for (int i = 0; i < gearSlotCount; i++) cmpGearIcons[i] = gear.Get<CmpGearIcon>("cmpGear" + i);

        var playerIcon = GetChild("containerPlayerIcon");
        playerSprite = playerIcon.Get<PlayerAnimation>("spritePlayer");
        spriteArea = playerIcon.Get<Picture>("spriteAreaBG");
        spritePlayerFrame = playerIcon.Get<Picture>("spriteAreaFrame");
        spritePlayerLevel = playerIcon.Get<Picture>("spriteIcon");
        labelLevel = playerIcon.Get<Label>("labelLevel");
        spriteLoop = playerIcon.Get<Picture>("spriteLoop");
        // Filled in the order of the table, but ShowBonuses looks sprites up by row.id. The ids
        // must therefore be 0, 1, 2 and so on, in table order.
        spriteBonuses = [.. Game.Data.bonuses.bonusData.Select(row => playerIcon.Get<Picture>("spriteBonus" + row.id))];

        spriteXPBar = Get<Picture>("containerXP/spriteBarFill");
        spriteBarFrame = Get<Picture>("containerXP/spriteBarFrame");
        labelXP = Get<Label>("containerXP/labelXP");
        spriteDoubleXP = Get<Picture>("containerXP/spriteDoubleXP");

        var stats = GetChild("containerStats");
        labelHP = stats.Get<Label>("labelHP");
        labelMP = stats.Get<Label>("labelMP");
        labelStatValues = stats.Get<Label>("labelStatValues");
        labelStatValuesTwo = stats.Get<Label>("labelStatValuesTwo");

        FindButtons();
    }

    void FindButtons()
    {
        var shopContainer = GetChild("containerShops");
        shopButtons = [.. shopButtonNames.Select(name => shopContainer.GetChild(name))];
        shopLocks = [.. shopButtons.Select(button => button.GetChild("lock"))];
        spriteSale = shopContainer.Get<Picture>("buttonGoldShop/spriteSale");

        var moreButtons = GetChild("containerMoreButtons");
        spriteSkillsFlash = moreButtons.Get<Picture>("buttonSkills/spriteFlash");
        spritePoints = moreButtons.Get<Picture>("buttonSkills/spritePoints");
        // A child of spritePoints, so it is hidden together with it when there is no skill to
        // learn.
        labelPoints = spritePoints.Get<Label>("labelPoints");

        buttonRunes = moreButtons.GetChild("buttonRunes");
        runesNotif = buttonRunes.GetChild("runesNotif");

        buttonQuillop = Get<ButtonOvi>("buttonQuillop");
        buttonLevelUp = Get<ButtonOvi>("buttonLevelUp");
    }

    public override void Init()
    {
        // Comes first because the steps below use parts found by OnCreate, and because
        // ShowVipOffer gives up if the object isn't active.
        Object.SetActive(true);
        UpdateInformation();
        playerSprite.Object.SetActive(true);
        playerSprite.Init(-1);
        Game.SoundM.SetMusicTrackFaded(E.MusicList.Menu, 0.5f);
        int furthestLevel = (int)Player.statsOverall[(int)E.StatsOverall.FurthestLevel];
        int areaIcon = Game.LevelM.levelData[furthestLevel].charScreenIconID;
        spriteArea.SpriteName = "charScreen_area" + Invariant.Format(areaIcon);
        // Also locks and unlocks the shop buttons, through CheckTips. Refresh doesn't do this.
        ShowMessages();
        UpdateRuneButton();
    }

    public void Refresh()
    {
        UpdateInformation();
        playerSprite.Init(-1);
        UpdateRuneButton();
    }

    void UpdateRuneButton()
    {
        RuneManager.SetUnlockedRuneSlotStatus(0);
        buttonRunes.SetActive(!RuneSlot.IsLocked(0));
        runesNotif.SetActive(RuneManager.GetARuneIsUnlocked());
        // The grid has to be laid out after the button was shown or hidden, or its place would not
        // match.
        buttonRunes.Transform.Parent!.Object.Get<Grid>()!.Reposition();
    }

    public void UpdateInformation()
    {
        // Runs before the values are read, so that whatever it changes is already in what the
        // labels show.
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
        // The hero is past the last level only above maxLevel. If that were 50, level 50 would
        // still show a normal XP bar, and level 51 would show "maxed".
        bool isMaxLevel = Player.level > GameDetails.maxLevel;
        labelLevel.Text = Invariant.Format(Player.level);

        // The birthday frame takes precedence, even over the purple one for the maximum level. The
        // legend icon below does the same for the shield.
        if (SaveDataManager.Settings.recievedBirthdayPackage) spritePlayerFrame.SpriteName = "frame_Bday";
        else spritePlayerFrame.SpriteName = isMaxLevel ? "frame_pet_purple" : "frame_pet";

        if (Player.LegendInfo.legendLevel > 0) spritePlayerLevel.SpriteName = "icon_legend";
        else spritePlayerLevel.SpriteName = isMaxLevel ? "icon_shield_purple" : "icon_shield";

        spriteBarFrame.SpriteName = isMaxLevel ? "frame_xp_purple" : "frame_xp";
        // Level 1 uses entry 0, so the table needs an entry for each level up to maxLevel. The 0
        // at the maximum level is never divided by, because the text and the bar below don't use
        // it then.
        float requiredXP = isMaxLevel ? 0 : GameDetails.xpLevels[Player.level - 1];
        labelXP.Text = isMaxLevel ? "maxed" : Invariant.Format(Player.xp) + "/" + Invariant.Format(requiredXP);
        // With 150 of 600 XP, the bar is filled to 0.25.
        spriteXPBar.FillAmount = isMaxLevel ? 1 : Player.xp / requiredXP;

        float loops = Player.statsOverall[(int)E.StatsOverall.MaxLoops];
        spriteLoop.Object.SetActive(loops > 0);
        // Limited to the sprites that exist: 7 loops give "loop4". With 0 loops the name becomes
        // "loop1", but the sprite is hidden.
        spriteLoop.SpriteName = "loop" + Invariant.Format((int)Math.Clamp(loops, 1, loopIconCount));
        spriteDoubleXP.Color = SaveDataManager.Settings.purchaseDoubleXP ? Color.White : notBoughtColor;
    }

    void ShowBonuses()
    {
        foreach (var row in Game.Data.bonuses.bonusData)
        {
            // A row with -1 needs no key item.
            bool isUnlocked = row.requireKeyItem == -1 || Game.KeyItemM.GetKeyItemStatus(row.requireKeyItem) > 0;
            spriteBonuses[row.id].Object.SetActive(row.enabled && isUnlocked);
            // The status is used directly as an index, so it must be from 0 to 4, one for each of
            // the five colors.
            spriteBonuses[row.id].Color = bonusColors[Game.BonusM.GetCachedBonusStatus(row.bonus)];
        }
    }

    void ShowStats()
    {
        labelHP.Text = Invariant.Format(Game.GetAttrib(E.Attribs.MaxHP));
        labelMP.Text = Invariant.Format(Game.GetAttrib(E.Attribs.MaxMana));

        // AtkRate is a divisor here, so a lower value means more damage per second: 30 damage at a
        // rate of 0.5 gives 60.
        float damagePerSecond = Game.GetAttrib(E.Attribs.Damage) / Game.GetAttrib(E.Attribs.AtkRate);
        string damage = Invariant.Format(MathF.Round(damagePerSecond));
        // Each entry becomes one line of a single label, so the order here is the order of the
        // rows on the screen. The same goes for the second column.
        string[] firstColumn =
        [
            damage,
            FormatAttrib(E.Attribs.Defense),
            FormatAttrib(E.Attribs.MoveSpeedMax),
            FormatAttrib(E.Attribs.Int, isClamped: false),
            FormatAttrib(E.Attribs.Luck, isClamped: false),
        ];
        string[] secondColumn =
        [
            FormatAttrib(E.Attribs.AtkRate),
            FormatAttrib(E.Attribs.Range),
            FormatAttrib(E.Attribs.CritChance),
            FormatAttrib(E.Attribs.Dodge),
            FormatAttrib(E.Attribs.ResistAilment),
        ];
        labelStatValues.Text = string.Join('\n', firstColumn);
        labelStatValuesTwo.Text = "[4cff4c]" + string.Join('\n', secondColumn);
    }

    /// <summary>
    /// Formats the hero's value of the attribute. By default, the value is limited to its normal range.
    /// </summary>
    static string FormatAttrib(E.Attribs attrib, bool isClamped = true)
    {
        // The sign is dropped before the range is applied, so the limits are compared with the
        // positive value: -35.4 becomes 35.4 and is shown as 35.
        float value = MathF.Abs(Game.UI.GetAttribDisplayValue(attrib));
        var displayRange = Game.Data.attributes.attributeData[(int)attrib].displayClamp;
        // Matches only a range of exactly two entries. If it is null, empty or of another length,
        // the value stays unlimited.
        if (isClamped && displayRange is [var displayMin, var displayMax])
        {
            // With a range of 0 to 75, a value of 80.4 is shown as 75. Math.Clamp throws if the
            // minimum is above the maximum.
            value = Math.Clamp(value, displayMin, displayMax);
        }

        // Halves are rounded to the even number: 12.5 gives 12, and 13.5 gives 14.
        return Invariant.Format(MathF.Round(value));
    }
}
