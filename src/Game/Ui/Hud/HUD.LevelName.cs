namespace Tormalyn;

/// <summary>The name of a level and the icons of the active buffs, which are shown when the level begins.</summary>
public partial class HUD
{
    /// <summary>Seconds for which the name is visible. It fades out during the last second.</summary>
    const float levelNameDuration = 4;

    const int iconsPerRow = 4;
    const int iconWidth = 163;
    const int rowHeight = 203;
    const int maxMasterLevel = 5;

    /// <summary>Remaining seconds for which the name is visible. Also its opacity.</summary>
    public float levelLblTimer;

    /// <summary>One icon for each type of buff.</summary>
    public readonly cmpBuff[] cmpBuffs = new cmpBuff[(int)TimedBuffTypes.COUNT];

    void CreateBuffIcons()
    {
        for (int i = 0; i < cmpBuffs.Length; i++)
        {
            var icon = Resources.GetTemplateNode("Prefabs/cmpBuff").BuildAsChildOf(containerBuffs.Transform);
            cmpBuffs[i] = new cmpBuff(icon);
            cmpBuffs[i].obj.SetActive(false);
        }
    }

    /// <summary>
    /// Shows the name of the level, or <paramref name="overrideText"/> if it isn't empty. From the second loop on, the
    /// number of the loop is added.
    /// </summary>
    public void ShowLevel(string overrideText)
    {
        string levelName = LevelM.curLevelDef?.name.ToLowerInvariant() ?? "";
        string text = overrideText == "" ? levelName : overrideText;
        InitBuffIcons();

        if (Game.ActiveGameMode is { gameType: E.GameModes.WorldMapBattle, isMaster: true })
        {
            string color = ZelkUtils.ColorToHex(GameDetails.GetColor(E.Colors.DarkPurple));
            int masterLevel = Math.Min(Game.ActiveMapNode?.GetStatus() ?? 0, maxMasterLevel);
            text += $"[{color}]\nMaster {ZelkUtils.ConvertIntToRomanNumeral(masterLevel)}[-]";
        }

        bool isFirstLoop = LevelM.completionLoops <= 0;
        bool isChallenge = Mode == E.GameModes.Challenge;
        if (!isFirstLoop && !isChallenge)
        {
            text += " " + ZelkUtils.ConvertIntToRomanNumeral(LevelM.completionLoops + 1);
        }

        labelLevelName.Text = text;

        // A challenge repeats its level. Show the name only in the first loop.
        if (isChallenge && !isFirstLoop) return;

        levelLblTimer = levelNameDuration;
        if (Mode == E.GameModes.DailyDungeon) Game.DailyDungeon?.CheckModButton();
    }

    void FadeLevelName(float deltaTime)
    {
        if (levelLblTimer <= 0) return;

        levelLblTimer -= deltaTime;
        containerLevelName.Alpha = levelLblTimer;
    }

    public void InitBuffIcons()
    {
        var activeTypes = TimedBuffManager.GetActiveTypes();
        StopRoutine(nameof(SlamIn));
        foreach (var icon in cmpBuffs) icon.obj.SetActive(false);

        for (int i = 0; i < activeTypes.Count; i++)
        {
            int row = i / iconsPerRow;
            int column = i % iconsPerRow;
            int iconsInThisRow = Math.Min(activeTypes.Count - row * iconsPerRow, iconsPerRow);
            float columnFromCenter = column - (iconsInThisRow - 1) / 2f;
            cmpBuffs[i].SetFromDef(TimedBuffManager.GetDefOfType(activeTypes[i]));
            cmpBuffs[i].t.LocalPosition = new Vector3(columnFromCenter * iconWidth, -rowHeight * row, 0);
        }

        if (activeTypes.Count > 0 && Object.IsActive) StartRoutine(SlamIn(activeTypes.Count));
    }

    /// <summary>Shows the icons one after the other, each with an impact sound.</summary>
    IEnumerator<Wait> SlamIn(int count)
    {
        yield return Wait.Seconds(0.5f);
        for (int i = 0; i < count; i++)
        {
            var icon = cmpBuffs[i];
            icon.obj.SetActive(true);
            yield return Wait.For(ZelkUtils.Scale(icon.t, new(1.7f, 1.7f, 0), Vector3.One, 0.15f, Game.curves.transIn));

            Game.SoundM.Play2DSound(E.SoundList.PlayerBluntHit);
            icon.flame.Object.SetActive(true);
        }

        Game.SoundM.Play2DSound(E.SoundList.UINewBest);
    }
}

/// <summary>The icon of a buff, with a flame that appears when the icon has reached its normal size.</summary>
public sealed class cmpBuff(SceneObject obj)
{
    public readonly SceneObject obj = obj;
    public readonly Transform t = obj.Transform;
    public readonly Picture sprite = obj.Get<Picture>("sprite");
    public readonly Picture flame = obj.Get<Picture>("Flame");

    public void SetFromDef(TimedBuff def)
    {
        sprite.SpriteName = def.icon;
        flame.Object.SetActive(false);
    }
}
