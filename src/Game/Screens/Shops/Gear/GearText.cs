namespace Tormalyn;

using static E.Attribs;

/// <summary>
/// Describes the attributes of gear. Values that are better than those of the equipped gear are green, worse ones are
/// red.
/// </summary>
static class GearText
{
    public const string Unknown = "???";
    const string better = "[4CFF4C]";
    const string worse = "[FF5454]";

    static readonly (string Caption, E.Attribs Attrib)[] weapon = [("DAM", Damage), ("ATK", AtkRate), ("RNG", E.Attribs.Range)];
    static readonly (string Caption, E.Attribs Attrib)[] armor = [("DEF", Defense), ("HP", MaxHP), ("SPD", MoveSpeedMax)];

    /// <summary>Returns the equipped gear that would be replaced by the given one.</summary>
    static GearDef? Worn(GearDef gear) => Game.CurPlayer.curGear[(int)gear.gearType];

    /// <summary>Shows the three main stats of a weapon or an armor. Accessories don't have any.</summary>
    public static void ShowStats(GearDef gear, Label[] captions, Label[] values, bool isLocked)
    {
        var stats = gear.gearType == E.GearTypes.Armor ? armor : weapon;
        bool isShown = gear.gearType != E.GearTypes.Accessory && !isLocked;
        for (int row = 0; row < stats.Length; row++)
        {
            captions[row].Transform.Parent!.Object.SetActive(isShown);
            if (!isShown) continue;

            captions[row].Text = stats[row].Caption;
            ShowStat(gear, stats[row].Attrib, values[row]);
        }
    }

    static void ShowStat(GearDef gear, E.Attribs attrib, Label value)
    {
        if (Worn(gear) is { } worn && worn.id != gear.id)
        {
            float change = Game.PlayerM.GetAttribDiff(attrib, gear, isDiff: true);
            value.Color = change == 0 ? Color.White : GameDetails.GetColor(change > 0 ? E.Colors.HealGreen : E.Colors.DamageRed);
            value.Text = change == 0 ? " -" : (change > 0 ? "+" : "-") + Invariant.Format(MathF.Abs(change));
            return;
        }

        value.Color = Worn(gear) is null ? GameDetails.GetColor(E.Colors.HealGreen) : Color.White;
        value.Text = " " + Invariant.Format(MathF.Abs(Game.UI.GetAttribDisplayValue(attrib, ValueOf(gear, attrib), gear: gear)));
    }

    /// <summary>Shows the special attributes of the gear, or "???" for those that are still secret.</summary>
    public static void ShowSpecials(GearDef gear, Label[] labels, Picture[] icons, bool isLocked = false)
    {
        for (int i = 0; i < labels.Length; i++)
        {
            bool isThere = i < gear.specialAttribs.Length;
            bool isKnown = isThere && !isLocked && IsRevealed(gear, i);
            bool isShown = isThere && (!isKnown || gear.specialAttribs[i] != None);
            labels[i].Object.SetActive(isShown);
            icons[i].Object.SetActive(isShown);
            if (isShown) labels[i].Text = isKnown ? DescribeSpecial(gear, gear.specialAttribs[i]) : Unknown;
        }
    }

    /// <summary>
    /// True if the special attribute is no longer secret. Legendary gear reveals the first two attributes to its owner,
    /// and the last one at the highest level.
    /// </summary>
    static bool IsRevealed(GearDef gear, int row) => !GearManager.IsLegendary(gear)
        || (row < 2 ? gear.GetIsOwned() : PlayerManager.GetLegendaryGearLevel(gear.id) == GearManager.maxLegendaryLevel);

    /// <summary>
    /// Shows what the next level of legendary gear will improve. Other gear has no levels, so the label is hidden.
    /// </summary>
    public static void ShowNextLevel(GearDef gear, Label label)
    {
        label.Object.SetActive(GearManager.IsLegendary(gear));
        (label.Text, label.Color) = !gear.GetIsOwned() ? ("Found in Daily Dungeon", GameDetails.GetColor(E.Colors.DamageRed))
            : PlayerManager.GetLegendaryGearLevel(gear.id) == GearManager.maxLegendaryLevel ? ("Item Is Maxed!",
                GameDetails.GetColor(E.Colors.CautionYellow))
            : ($"[{GameDetails.UIColors[(int)E.UIColors.Yellow]}]Next: [-] {gear.nextText}", Color.White);
    }

    /// <summary>
    /// Describes a special attribute of the gear. If the value is the same as that of the equipped gear, the text ends
    /// with <paramref name="textIfUnchanged"/>.
    /// </summary>
    public static string DescribeSpecial(GearDef gear, E.Attribs attrib, string textIfUnchanged = "-")
    {
        if (attrib == Mystery) return Unknown;

        string name = GameDetails.GetAttribText(attrib);
        float value = Game.UI.GetAttribDisplayValue(attrib, ValueOf(gear, attrib));
        bool isLegendary = GearManager.IsLegendary(gear);
        if (isLegendary) value = value / GearManager.maxLegendaryLevel * PlayerManager.GetLegendaryGearLevel(gear.id);

        var row = Game.Data.attributes.attributeData[(int)attrib];
        bool lessIsMore = row.isLowerBetter && row.displayClamp is null;
        if (gear.gearType != E.GearTypes.Accessory && Worn(gear)?.id == gear.id)
            return $"{name} {(value > 0 ? "+" : "")}{Invariant.Format(MathF.Round(value))}";
        if (Game.GearM.IsGearEquipped(gear)) return $"{name} {(lessIsMore ? "" : "+")}{Invariant.Format(value)}";
        if (isLegendary) return $"{name} +{Invariant.Format(value)}";

        float change = Game.PlayerM.GetAttribDiff(attrib, gear, isDiff: true);
        if (change == 0) return name + textIfUnchanged;

        return $"{name} {(change > 0 != lessIsMore ? better : worse)}{(change > 0 ? "+" : "")}{Invariant.Format(change)}";
    }

    static float ValueOf(GearDef gear, E.Attribs attrib) => gear.TryGetValue(attrib, out float value) ? value : 0;
}
