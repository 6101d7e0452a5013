namespace Tormalyn;

using static E.Attribs;

/// <summary>
/// What a piece of gear does, as the shops write it: better than what the hero wears in green, worse in red.
/// </summary>
static class GearText
{
    public const string Unknown = "???";
    const string better = "[4CFF4C]", worse = "[FF5454]";

    static readonly (string Caption, E.Attribs Attrib)[] weapon = [("DAM", Damage), ("ATK", AtkRate), ("RNG", E.Attribs.Range)],
        armor = [("DEF", Defense), ("HP", MaxHP), ("SPD", MoveSpeedMax)];

    /// <summary>The piece that would make room for it.</summary>
    static GearDef? Worn(GearDef gear) => Game.CurPlayer.curGear[(int)gear.gearType];

    /// <summary>The three numbers that count for every weapon and every armor. Accessories have none.</summary>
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

    /// <summary>The things that only this piece does, or what is known of them.</summary>
    public static void ShowSpecials(GearDef gear, Label[] labels, Picture[] icons, bool isLocked = false)
    {
        for (int i = 0; i < labels.Length; i++)
        {
            bool isThere = i < gear.specialAttribs.Length, isKnown = isThere && !isLocked && IsRevealed(gear, i);
            bool isShown = isThere && (!isKnown || gear.specialAttribs[i] != None);
            labels[i].Object.SetActive(isShown);
            icons[i].Object.SetActive(isShown);
            if (isShown) labels[i].Text = isKnown ? DescribeSpecial(gear, gear.specialAttribs[i]) : Unknown;
        }
    }

    /// <summary>A legend shows two of its powers to who owns it, and the last one when it is full-grown.</summary>
    static bool IsRevealed(GearDef gear, int row) => !GearManager.IsLegendary(gear)
        || (row < 2 ? gear.GetIsOwned() : PlayerManager.GetLegendaryGearLevel(gear.id) == GearManager.maxLegendaryLevel);

    /// <summary>What a legend will have with its next level. Other gear doesn't grow.</summary>
    public static void ShowNextLevel(GearDef gear, Label label)
    {
        label.Object.SetActive(GearManager.IsLegendary(gear));
        (label.Text, label.Color) = !gear.GetIsOwned() ? ("Found in Daily Dungeon", GameDetails.GetColor(E.Colors.DamageRed))
            : PlayerManager.GetLegendaryGearLevel(gear.id) == GearManager.maxLegendaryLevel ? ("Item Is Maxed!",
                GameDetails.GetColor(E.Colors.CautionYellow))
            : ($"[{GameDetails.UIColors[(int)E.UIColors.Yellow]}]Next: [-] {gear.nextText}", Color.White);
    }

    /// <summary>
    /// One of the things that only this piece does. What is no different from what he wears has <paramref name="textIfUnchanged"/>
    /// behind its name.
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
