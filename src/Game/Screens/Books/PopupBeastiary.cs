namespace Tormalyn;

/// <summary>
/// The bestiary, with one enemy per page. Enemies that the hero hasn't defeated yet are shown as silhouettes.
/// </summary>
public sealed class PopupBeastiary : OviPopup
{
    const int bossHeight = 392, enemyHeight = 240;
    const string unknownText = "???";

    /// <summary>The ids of the enemies in the order of the pages: by area, then the bosses and the dungeons.</summary>
    public static readonly int[] displayIDs =
    [
        5, 55, 3, 4, 2, 26, 7, 58, 6, 8, 9, 27, 10, 56, 40, 57, 12, 41, 42, 11, 59, 13, 28, 14, 91,
        92, 60, 15, 61, 29, 16, 17, 18, 19, 93, 30, 39,
        20, 21, 22, 23, 24, 25, 64, 65, 66, 67, 68, 75, 76, 77, 78, 79, 84, 85, 86, 87, 91, 92, 93,
        95, 96, 97, 98, 99, 100, 101, 102, 103, 104,
        105, 106, 107, 108, 109, 110, 111,
    ];

    static readonly Color silhouetteColor = new(0.05f, 0.05f, 0.05f);

    /// <summary>The index of the current page in <see cref="displayIDs"/>.</summary>
    public int curIndex;

    /// <summary>The number of enemies that the hero has defeated, and the total number.</summary>
    public readonly int[] discovered = new int[2];

    public SceneObject cmpMonsterInfo;
    public Label labelName, labelStats, labelSpecial, labelWeakness, labelAppears;
    public Label labelXP, labelGold, labelDefeated, labelFound;
    public Picture spriteEnemy, spriteBossIcon, spriteEnemyIconBG;

    static BattleObjectDef[] Enemies => Game.Data.battleObjects.battleObjectData;

    protected override void OnCreate()
    {
        base.OnCreate();
        cmpMonsterInfo = GetChild("cmpMonsterInfo");
        labelName = cmpMonsterInfo.Get<Label>("labelName");
        labelStats = cmpMonsterInfo.Get<Label>("labelStatValues");
        labelSpecial = cmpMonsterInfo.Get<Label>("labelSpecial");
        labelWeakness = cmpMonsterInfo.Get<Label>("labelWeakness");
        labelAppears = cmpMonsterInfo.Get<Label>("labelAppears");
        labelXP = cmpMonsterInfo.Get<Label>("containerRewards/labelXP");
        labelGold = cmpMonsterInfo.Get<Label>("containerRewards/labelGold");
        labelDefeated = cmpMonsterInfo.Get<Label>("containerRewards/labelDefeated");
        spriteEnemy = cmpMonsterInfo.Get<Picture>("spriteEnemy");
        spriteBossIcon = cmpMonsterInfo.Get<Picture>("spriteBossIcon");
        labelFound = Get<Label>("labelFound");
        spriteEnemyIconBG = Get<Picture>("spriteEnemyIconBG");
    }

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var enemy in Enemies)
        {
            if (!enemy.GetShowInBeastiary()) continue;

            discovered[1]++;
            if (enemy.GetCollectCount() > 0) discovered[0]++;
        }
        labelFound.Text = $"{discovered[0]}/{discovered[1]} DISCOVERED";
        SetContents(displayIDs[curIndex]);
    }

    /// <summary>
    /// Turns to the next page, or to the previous one if the direction is -1. Skips enemies that aren't shown in the
    /// bestiary.
    /// </summary>
    public void Cycle(int dir)
    {
        for (int skippedCount = 0; skippedCount < displayIDs.Length; skippedCount++)
        {
            curIndex += dir;
            if (curIndex < 0) curIndex = displayIDs.Length - 1;
            else if (curIndex >= displayIDs.Length) curIndex = 0;
            if (Enemies[displayIDs[curIndex]].GetShowInBeastiary()) break;
        }
        SetContents(displayIDs[curIndex]);
    }

    public void SetContents(int id)
    {
        var enemy = Enemies[id];
        int defeatedCount = enemy.GetCollectCount();
        bool isKnown = defeatedCount > 0;
        string IfKnown(string text) => isKnown ? text : unknownText;

        labelName.Text = IfKnown(enemy.GetName().ToUpperInvariant());
        labelDefeated.Text = Invariant.Format(defeatedCount);
        labelGold.Text = IfKnown(Invariant.Format(enemy.GetLootGold()));
        labelXP.Text = IfKnown(Invariant.Format(enemy.GetLootXP()));
        labelStats.Text = isKnown ? GetStatsText(enemy) : "?\n?\n?\n?";
        labelSpecial.Text = IfKnown(BuildSpecialString(enemy));
        labelWeakness.Text = IfKnown(enemy.weakness == DamageType.TrueDamage ? " -" : enemy.weakness.ToString());
        string areas = string.Join(", ", enemy.appearsIn.Select(GetAreaName));
        labelAppears.Text = IfKnown(areas == "" ? unknownText : areas);

        ShowSprite(enemy, id, isKnown);
    }

    void ShowSprite(BattleObjectDef enemy, int id, bool isKnown)
    {
        spriteBossIcon.Object.SetActive(enemy.IsBoss());
        spriteEnemy.SpriteName = "enemy_" + id;
        spriteEnemy.Color = isKnown ? Color.White : silhouetteColor;
        var spriteSize = spriteEnemy.Sprite!.Size;
        float scale = (enemy.IsBoss() ? bossHeight : enemyHeight) / spriteSize.Y;
        spriteEnemy.Width = (int)MathF.Round(spriteSize.X * scale);
        spriteEnemy.Height = (int)MathF.Round(spriteSize.Y * scale);
        if (enemy.appearsIn is [var firstArea, ..]) spriteEnemyIconBG.SpriteName = "charScreen_area" + firstArea;
    }

    static string GetStatsText(BattleObjectDef enemy) => string.Join('\n',
        FormatStat(enemy.AttribHP),
        FormatStat(enemy.damData.damage),
        FormatStat(enemy.GetAbilityDef() * 100, "%"),
        FormatStat(enemy.GetAbilityMDef() * 100, "%"));

    static string FormatStat(float value, string unit = "") => value > 0 ? Invariant.Format(value) + unit : "-";

    /// <summary>
    /// Returns the name of an area, or question marks for areas that the hero hasn't reached yet. The names of dungeon
    /// areas are always shown, since the game doesn't save how far the hero has come there.
    /// </summary>
    static string GetAreaName(int area)
    {
        const int firstDungeonArea = (int)E.LevelEnviro.Catacombs;
        if (area >= firstDungeonArea) return GameDetails.dungeonAreaText[area - firstDungeonArea];

        bool hasReachedArea = PlayerManager.CurPlayer.statsOverall[(int)E.StatsOverall.FurthestLevel] >= area;
        return hasReachedArea && area < GameDetails.areaText.Length ? GameDetails.areaText[area] : unknownText;
    }

    /// <summary>Lists the enemy's special abilities, such as stunning the hero.</summary>
    public string BuildSpecialString(BattleObjectDef enemy)
    {
        const int firstSpecialAbility = 2;
        var abilities = GameDetails.enemyAbilityText
            .Where((_, ability) => ability >= firstSpecialAbility && enemy.abilities[ability] > 0);
        return string.Join(", ", abilities.DefaultIfEmpty("-"));
    }
}

/// <summary>Turns to the next or the previous page of the bestiary.</summary>
public sealed class ButtonCycle : ButtonOvi
{
    public int direction = 1;
    public PopupBeastiary popup;

    protected override void OnCreate()
    {
        base.OnCreate();
        popup = Transform.Parent!.Object.Get<PopupBeastiary>()!;
        BulgeCallback = () => popup.Cycle(direction);
    }
}
