/*
 * Fills the hero tab with portrait, level, experience, gear and stats, read from Game.CurPlayer
 * and the managers. Init runs when the tab opens and adds the music, the area picture and the
 * login check to UpdateInformation, which refreshes progress, gear and stats and can be called
 * alone. The gear cells fill themselves from curGear. The play button picks between the panel of
 * game modes and an immediate run.
 */
namespace Tormalyn;

/// The hero himself: how he looks, how far he has come, and what he is worth.
public sealed class CmpCharacter : CmpActiveTab
{
    const int gearSlots = 4, loopPictures = 4;

    public readonly CmpGearIcon[] cmpGearIcons = new CmpGearIcon[gearSlots];
    public PlayerAnimation playerSprite;
    public Picture spriteArea, spritePlayerFrame, spritePlayerLevel, spriteXPBar, spriteBarFrame, spriteLoop;
    public Label labelLevel, labelXP, labelHP, labelMP, labelStatValues, labelStatValuesTwo;

    /// Asked once in each start of the game, as soon as somebody knows the time.
    public bool checkedDailyLogin;

    static PlayerDef Player => Game.CurPlayer;

    protected override void OnCreate()
    {
        var gear = Find("containerGear")!;
        // The cells are found by name, from cmpGear0 to cmpGear3, so the layout must hold all
        // four. Which piece a cell shows depends on its own gearIndex, not on i.
        for (int i = 0; i < gearSlots; i++) cmpGearIcons[i] = gear.Find("cmpGear" + i)!.Get<CmpGearIcon>()!;
        var picture = Find("containerPlayerIcon")!;
        playerSprite = picture.Find("spritePlayer")!.Get<PlayerAnimation>()!;
        spriteArea = picture.Find("spriteAreaBG")!.Get<Picture>()!;
        spritePlayerFrame = picture.Find("spriteAreaFrame")!.Get<Picture>()!;
        spritePlayerLevel = picture.Find("spriteIcon")!.Get<Picture>()!;
        labelLevel = picture.Find("labelLevel")!.Get<Label>()!;
        spriteLoop = picture.Find("spriteLoop")!.Get<Picture>()!;
        spriteXPBar = Find("containerXP/spriteBarFill")!.Get<Picture>()!;
        spriteBarFrame = Find("containerXP/spriteBarFrame")!.Get<Picture>()!;
        labelXP = Find("containerXP/labelXP")!.Get<Label>()!;
        var stats = Find("containerStats")!;
        labelHP = stats.Find("labelHP")!.Get<Label>()!;
        labelMP = stats.Find("labelMP")!.Get<Label>()!;
        labelStatValues = stats.Find("labelStatValues")!.Get<Label>()!;
        labelStatValuesTwo = stats.Find("labelStatValuesTwo")!.Get<Label>()!;
    }

    public override void Init()
    {
        Object.SetActive(true);
        UpdateInformation();
        playerSprite.Object.SetActive(true);
        playerSprite.Init(-1);
        Game.SoundM.SetMusicTrackFaded(E.MusicList.Menu, 0.5f);
        // The stat becomes an index into levelData, so it has to stay within the range of that
        // list.
        int furthest = (int)Player.statsOverall[(int)E.StatsOverall.FurthestLevel];
        spriteArea.SpriteName = "charScreen_area" + Plain.Text(Game.LevelM.levelData[furthest].charScreenIconID);
        Game.CheckKeyItems();
        // Once LoginCheck has returned true, it isn't called again. While it returns false, the
        // next Init asks again.
        checkedDailyLogin = checkedDailyLogin || DailyLoginManager.LoginCheck(Player);
    }

    public void UpdateInformation()
    {
        // Runs before ShowStats, which reads its values from the same PlayerM.
        Game.PlayerM.Init();
        ShowProgress();
        foreach (var slot in cmpGearIcons) slot.SetContents();
        ShowStats();
    }

    void ShowProgress()
    {
        // Only levels above maxLevel count as grown up. At maxLevel itself, the hero still has a
        // threshold in xpLevels and a bar to fill.
        bool isGrownUp = Player.level > GameDetails.maxLevel;
        labelLevel.Text = Plain.Text(Player.level);
        spritePlayerFrame.SpriteName = SaveDataManager.Settings.recievedBirthdayPackage ? "frame_Bday" : isGrownUp ? "frame_pet_purple" : "frame_pet";
        spritePlayerLevel.SpriteName = Player.LegendInfo.legendLevel > 0 ? "icon_legend" : isGrownUp ? "icon_shield_purple" : "icon_shield";
        spriteBarFrame.SpriteName = isGrownUp ? "frame_xp_purple" : "frame_xp";
        // The list starts with level 1, so level 3 reads entry 2. An xp of 50 with 200 needed
        // fills a quarter of the bar. The 0 of a grown-up hero never becomes a divisor, because
        // the fill amount is then fixed at 1.
        float needed = isGrownUp ? 0 : GameDetails.xpLevels[Player.level - 1];
        labelXP.Text = isGrownUp ? "maxed" : Plain.Text(Player.xp) + "/" + Plain.Text(needed);
        spriteXPBar.FillAmount = isGrownUp ? 1 : Player.xp / needed;
        float loops = Player.statsOverall[(int)E.StatsOverall.MaxLoops];
        spriteLoop.Object.SetActive(loops > 0);
        // There are pictures for 1 to 4 loops, so 7 loops show loop4. With 0 loops the name is
        // loop1, but the line above has hidden the picture.
        spriteLoop.SpriteName = "loop" + Plain.Text((int)Math.Clamp(loops, 1, loopPictures));
    }

    void ShowStats()
    {
        labelHP.Text = Plain.Text(Value(E.Attribs.MaxHP));
        labelMP.Text = Plain.Text(Value(E.Attribs.MaxMana));
        // This uses the plain values, not the display values. Damage 30 with an AtkRate of 0.5
        // shows 60, so a smaller rate gives a higher number.
        string damage = Plain.Text(MathF.Round(Value(E.Attribs.Damage) / Value(E.Attribs.AtkRate)));
        // Each entry becomes a line of the label, so the order here is the order on the screen.
        // Int and Luck ignore their displayClamp.
        string[] first = [damage, Shown(E.Attribs.Defense), Shown(E.Attribs.MoveSpeedMax), Shown(E.Attribs.Int, clamps: false), Shown(E.Attribs.Luck, clamps: false)];
        string[] second = [Shown(E.Attribs.AtkRate), Shown(E.Attribs.Range), Shown(E.Attribs.CritChance), Shown(E.Attribs.Dodge), Shown(E.Attribs.ResistAilment)];
        labelStatValues.Text = string.Join('\n', first);
        // The color tag has no closing tag, so it covers the whole column.
        labelStatValuesTwo.Text = "[4cff4c]" + string.Join('\n', second);
    }

    static float Value(E.Attribs attrib) => Game.PlayerM.GetAttribValue(attrib, true, false);

    /// <summary>
    /// Drops the sign before it applies the limits: with limits of 0 and 75, a display value of -80
    /// shows 75.
    /// </summary>
    static string Shown(E.Attribs attrib, bool clamps = true)
    {
        float value = MathF.Abs(Game.UI.GetAttribDisplayValue(attrib));
        // The pattern only matches exactly two limits; otherwise the value stays unlimited. Min
        // and Max allow them in either order, since Math.Clamp throws if the lower limit is the
        // greater one.
        if (clamps && Game.Data.attributes.attributeData[(int)attrib].displayClamp is [var low, var high]) value = Math.Clamp(value, Math.Min(low, high), Math.Max(low, high));
        return Plain.Text(MathF.Round(value));
    }
}

/// A piece that the hero wears, or the place for one.
public sealed class CmpGearIcon : Component
{
    /// A place of `PlayerDef.curGear`.
    public int gearIndex;
    public Picture spriteIcon, spriteBG;

    public void SetContents()
    {
        spriteIcon ??= Find("spriteIcon")!.Get<Picture>()!;
        spriteBG ??= Find("spriteBG")!.Get<Picture>()!;
        var gear = Game.CurPlayer.curGear[gearIndex];
        Get<Picture>()!.SpriteName = gear is { legendaryLevelCount: > 0 } ? "frame_gear_legend" : "frame_gear";
        // An empty place keeps its old sprite name, which doesn't show because the icon is hidden
        // and the background takes its place.
        if (gear is not null) spriteIcon.SpriteName = "gearIcon_" + Plain.Text(gear.id);
        spriteIcon.Object.SetActive(gear is not null);
        spriteBG.Object.SetActive(gear is null);
    }
}

/// To the next run. Who has no map yet has only one way to go.
public sealed class ButtonCharacterPlay : ButtonOvi
{
    const int worldMap = 14;

    protected override void OnCreate()
    {
        base.OnCreate();
        overrideClickSound = E.SoundList.UIPlayButton;
    }

    public override void OnClick()
    {
        BulgeCallback = static () =>
        {
            if (Game.playerActive) return;
            Game.UI.HidePanel();
            // Without a status above 0 there is no choice of modes, and the run starts with the
            // first one.
            if (Game.KeyItemM.GetKeyItemStatus(worldMap) > 0) Game.UI.ShowPanel(UIManager.Panels.GameMode);
            else Game.StartGame(Game.Data.gameModes.gameModeData[0]);
        };
        base.OnClick();
    }
}
