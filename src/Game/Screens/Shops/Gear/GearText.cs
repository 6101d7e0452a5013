namespace Tormalyn;

using static E.Attribs;

/// <summary>
/// Describes the attributes of gear. Values that are better than those of the equipped gear are green, worse ones are
/// red.
/// </summary>
static class GearText
{
    public const string Unknown = "???";
    const string betterColor = "[4CFF4C]";
    const string worseColor = "[FF5454]";

    static readonly (string Caption, E.Attribs Attrib)[] weaponStats =
        [("DAM", Damage), ("ATK", AtkRate), ("RNG", E.Attribs.Range)];

    static readonly (string Caption, E.Attribs Attrib)[] armorStats =
        [("DEF", Defense), ("HP", MaxHP), ("SPD", MoveSpeedMax)];

    /// <summary>Returns the equipped gear that would be replaced by the given one.</summary>
    static GearDef? GetEquippedGear(GearDef gear) => Game.CurPlayer.curGear[(int)gear.gearType];

    /// <summary>Shows the three main stats of a weapon or an armor. Accessories don't have any.</summary>
    public static void ShowStats(GearDef gear, Label[] captions, Label[] values, bool isLocked)
    {
        var stats = gear.gearType == E.GearTypes.Armor ? armorStats : weaponStats;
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
        var equipped = GetEquippedGear(gear);
        if (equipped is not null && equipped.id != gear.id)
        {
            ShowChange(Game.PlayerM.GetAttribDiff(attrib, gear, isDiff: true), value);
            return;
        }

        float displayValue = Game.UI.GetAttribDisplayValue(attrib, GetValue(gear, attrib), gear: gear);
        value.Color = equipped is null ? GameDetails.GetColor(E.Colors.HealGreen) : Color.White;
        value.Text = " " + Invariant.Format(MathF.Abs(displayValue));
    }

    static void ShowChange(float change, Label label)
    {
        if (change == 0)
        {
            label.Color = Color.White;
            label.Text = " -";
            return;
        }

        label.Color = GameDetails.GetColor(change > 0 ? E.Colors.HealGreen : E.Colors.DamageRed);
        label.Text = (change > 0 ? "+" : "-") + Invariant.Format(MathF.Abs(change));
    }

    /// <summary>Shows the special attributes of the gear, or "???" for those that are still secret.</summary>
    public static void ShowSpecials(GearDef gear, Label[] labels, Picture[] icons, bool isLocked = false)
    {
        for (int i = 0; i < labels.Length; i++)
        {
            bool hasAttribute = i < gear.specialAttribs.Length;
            bool isRevealed = hasAttribute && !isLocked && IsRevealed(gear, i);
            bool isShown = hasAttribute && (!isRevealed || gear.specialAttribs[i] != None);
            labels[i].Object.SetActive(isShown);
            icons[i].Object.SetActive(isShown);
            if (!isShown) continue;

            labels[i].Text = isRevealed ? DescribeSpecial(gear, gear.specialAttribs[i]) : Unknown;
        }
    }

    /// <summary>
    /// True if the special attribute is no longer secret. Legendary gear reveals the first two attributes to its owner,
    /// and the last one at the highest level.
    /// </summary>
    static bool IsRevealed(GearDef gear, int index)
    {
        if (!GearManager.IsLegendary(gear)) return true;

        return index < 2 ? gear.GetIsOwned() : IsFullyUpgraded(gear);
    }

    static bool IsFullyUpgraded(GearDef gear) =>
        PlayerManager.GetLegendaryGearLevel(gear.id) == GearManager.maxLegendaryLevel;

    /// <summary>
    /// Shows what the next level of legendary gear will improve. Other gear has no levels, so the label is hidden.
    /// </summary>
    public static void ShowNextLevel(GearDef gear, Label label)
    {
        label.Object.SetActive(GearManager.IsLegendary(gear));
        if (!gear.GetIsOwned())
        {
            label.Text = "Found in Daily Dungeon";
            label.Color = GameDetails.GetColor(E.Colors.DamageRed);
        }
        else if (IsFullyUpgraded(gear))
        {
            label.Text = "Item Is Maxed!";
            label.Color = GameDetails.GetColor(E.Colors.CautionYellow);
        }
        else
        {
            label.Text = $"[{GameDetails.UIColors[(int)E.UIColors.Yellow]}]Next: [-] {gear.nextText}";
            label.Color = Color.White;
        }
    }

    /// <summary>
    /// Describes a special attribute of the gear. If the value is the same as that of the equipped gear, the text ends
    /// with <paramref name="textIfUnchanged"/>.
    /// </summary>
    public static string DescribeSpecial(GearDef gear, E.Attribs attrib, string textIfUnchanged = "-")
    {
        if (attrib == Mystery) return Unknown;

        string name = GameDetails.GetAttribText(attrib);
        var row = Game.Data.attributes.attributeData[(int)attrib];
        bool isLowerBetter = row.isLowerBetter && row.displayClamp is null;
        if (Game.GearM.IsGearEquipped(gear) || GearManager.IsLegendary(gear))
        {
            return $"{name} {FormatValue(gear, attrib, isLowerBetter)}";
        }

        float change = Game.PlayerM.GetAttribDiff(attrib, gear, isDiff: true);
        return change == 0 ? name + textIfUnchanged : $"{name} {FormatChange(change, isLowerBetter)}";
    }

    /// <summary>Formats the value that the gear adds to an attribute of the hero.</summary>
    static string FormatValue(GearDef gear, E.Attribs attrib, bool isLowerBetter)
    {
        float value = Game.UI.GetAttribDisplayValue(attrib, GetValue(gear, attrib));
        if (GearManager.IsLegendary(gear))
        {
            value = value / GearManager.maxLegendaryLevel * PlayerManager.GetLegendaryGearLevel(gear.id);
        }

        bool isEquipped = Game.GearM.IsGearEquipped(gear);
        if (isEquipped && gear.gearType != E.GearTypes.Accessory)
        {
            string signIfPositive = value > 0 ? "+" : "";
            return signIfPositive + Invariant.Format(MathF.Round(value));
        }

        string sign = isEquipped && isLowerBetter ? "" : "+";
        return sign + Invariant.Format(value);
    }

    /// <summary>Formats the change of an attribute, in green if it is better for the hero, or else in red.</summary>
    static string FormatChange(float change, bool isLowerBetter)
    {
        bool isIncrease = change > 0;
        bool isBetter = isIncrease != isLowerBetter;
        string color = isBetter ? betterColor : worseColor;
        string sign = isIncrease ? "+" : "";
        return color + sign + Invariant.Format(change);
    }

    static float GetValue(GearDef gear, E.Attribs attrib) => gear.TryGetValue(attrib, out float value) ? value : 0;
}
