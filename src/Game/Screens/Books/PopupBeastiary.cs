namespace Tormalyn;

/// <summary>Everybody the hero has met on the road, one a page. Who was never beaten is a shadow.</summary>
public sealed class PopupBeastiary : OviPopup
{
    const int bossHeight = 392, height = 240;
    const string unknown = "???";

    /// <summary>By area, with the bosses and the dungeons behind.</summary>
    public static readonly int[] displayIDs =
    [
        5, 55, 3, 4, 2, 26, 7, 58, 6, 8, 9, 27, 10, 56, 40, 57, 12, 41, 42, 11, 59, 13, 28, 14, 91,
        92, 60, 15, 61, 29, 16, 17, 18, 19, 93, 30, 39,
        20, 21, 22, 23, 24, 25, 64, 65, 66, 67, 68, 75, 76, 77, 78, 79, 84, 85, 86, 87, 91, 92, 93,
        95, 96, 97, 98, 99, 100, 101, 102, 103, 104,
        105, 106, 107, 108, 109, 110, 111,
    ];

    static readonly Color shadow = new(0.05f, 0.05f, 0.05f);

    /// <summary>The page that is open.</summary>
    public int curIndex;

    /// <summary>How many he has met, and how many there are.</summary>
    public readonly int[] discovered = new int[2];

    public SceneObject cmpMonsterInfo;
    public Label labelName, labelStats, labelSpecial, labelWeakness, labelAppears, labelXP, labelGold, labelDefeated, labelFound;
    public Picture spriteEnemy, spriteBossIcon, spriteEnemyIconBG;

    static BattleObjectDef[] Creatures => Game.Data.battleObjects.battleObjectData;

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
        foreach (var creature in Creatures)
        {
            if (!creature.GetShowInBeastiary()) continue;
            discovered[1]++;
            if (creature.GetCollectCount() > 0) discovered[0]++;
        }
        labelFound.Text = $"{discovered[0]}/{discovered[1]} DISCOVERED";
        SetContents(displayIDs[curIndex]);
    }

    /// <summary>To the next page in that direction, once round at most.</summary>
    public void Cycle(int dir)
    {
        for (int turned = 0; turned < displayIDs.Length; turned++)
        {
            curIndex += dir;
            if (curIndex < 0) curIndex = displayIDs.Length - 1;
            else if (curIndex >= displayIDs.Length) curIndex = 0;
            if (Creatures[displayIDs[curIndex]].GetShowInBeastiary()) break;
        }
        SetContents(displayIDs[curIndex]);
    }

    public void SetContents(int id)
    {
        var creature = Creatures[id];
        int beaten = creature.GetCollectCount();
        bool isKnown = beaten > 0;
        string IfKnown(string text) => isKnown ? text : unknown;

        labelName.Text = IfKnown(creature.GetName().ToUpperInvariant());
        labelDefeated.Text = Invariant.Format(beaten);
        labelGold.Text = IfKnown(Invariant.Format(creature.GetLootGold()));
        labelXP.Text = IfKnown(Invariant.Format(creature.GetLootXP()));
        labelStats.Text = isKnown
            ? string.Join('\n', Stat(creature.AttribHP), Stat(creature.damData.damage), Stat(creature.GetAbilityDef() * 100, "%"),
                Stat(creature.GetAbilityMDef() * 100, "%"))
            : "?\n?\n?\n?";
        labelSpecial.Text = IfKnown(BuildSpecialString(creature));
        labelWeakness.Text = IfKnown(creature.weakness == DamageType.TrueDamage ? " -" : creature.weakness.ToString());
        labelAppears.Text = IfKnown(creature.appearsIn.Length == 0 ? unknown : string.Join(", ", creature.appearsIn.Select(AreaName)));

        spriteBossIcon.Object.SetActive(creature.IsBoss());
        spriteEnemy.SpriteName = "enemy_" + id;
        spriteEnemy.Color = isKnown ? Color.White : shadow;
        var drawn = spriteEnemy.Sprite!.Size;
        float scale = (creature.IsBoss() ? bossHeight : height) / drawn.Y;
        spriteEnemy.Width = (int)MathF.Round(drawn.X * scale);
        spriteEnemy.Height = (int)MathF.Round(drawn.Y * scale);
        if (creature.appearsIn is [var home, ..]) spriteEnemyIconBG.SpriteName = "charScreen_area" + home;
    }

    static string Stat(float value, string unit = "") => value > 0 ? Invariant.Format(value) + unit : "-";

    /// <summary>
    /// Of the classic road only as far as he has been himself. Nobody counts how far he came in the dungeons.
    /// </summary>
    static string AreaName(int area)
    {
        if (area >= (int)E.LevelEnviro.Catacombs) return GameDetails.dungeonAreaText[area - (int)E.LevelEnviro.Catacombs];
        bool hasBeenThere = PlayerManager.CurPlayer.statsOverall[(int)E.StatsOverall.FurthestLevel] >= area;
        return hasBeenThere && area < GameDetails.areaText.Length ? GameDetails.areaText[area] : unknown;
    }

    /// <summary>What it may do to him.</summary>
    public string BuildSpecialString(BattleObjectDef creature)
    {
        const int firstSpecial = 2;
        var gifts = GameDetails.enemyAbilityText.Where((_, ability) => ability >= firstSpecial && creature.abilities[ability] > 0);
        return string.Join(", ", gifts.DefaultIfEmpty("-"));
    }
}

/// <summary>Turns the page.</summary>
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
