namespace Tormalyn;

public enum ReviveBonus
{
    Damage, Intelligence, Defense, NoSpellCost, HundPercCrit, SeventyFivePercCrit, FiftyPercDodge, TwoTimesGold, COUNT,
}

/// <summary>What a revived hero has for some seconds.</summary>
static class ReviveBonuses
{
    /// <summary>Told as a little less than it is.</summary>
    const float bonusTime = 6, lastsLonger = 0.5f, doubled = 2;

    readonly record struct Row(E.Attribs Attrib, Func<float, float> Value, string Text);

    static int Level => Game.CurPlayer.level;

    /// <summary>By <see cref="ReviveBonus"/>, except for the gold. The {0} is the value that he will have.</summary>
    static readonly Row[] rows =
    [
        new(E.Attribs.Damage, static own => own + 5 * Level + 25, "Damage [00FF00]+[-][00FF00]{0}[-]"),
        new(E.Attribs.Int, static own => own + 5 * Level + 20, "Intelligence [00FF00]+[-][00FF00]{0}[-]"),
        new(E.Attribs.Defense, static own => own * 1.25f, "[00FF00]+25%[-] Defense "),
        new(E.Attribs.ManaCost, static _ => -1, "No Spell Cost "),
        new(E.Attribs.CritChance, static _ => 101, "[00FF00]100%[-] Critical Hit Damage "),
        new(E.Attribs.CritChance, static _ => 75, "[00FF00]75%[-] Critical Hit Chance "),
        new(E.Attribs.Dodge, static own => own + 50, "[00FF00]50%[-] Dodge Chance "),
    ];

    static float ValueOf(Row row) => row.Value(Game.GetAttrib(row.Attrib));

    public static string Describe(ReviveBonus bonus) =>
        (bonus == ReviveBonus.TwoTimesGold ? "2x Gold " : rows[(int)bonus].Text.Replace("{0}", Invariant.Format(ValueOf(rows[(int)bonus]))))
        + $" for [00FF00]{Invariant.Format(bonusTime)}[-] seconds!";

    public static void Apply(ReviveBonus bonus)
    {
        const float time = bonusTime + lastsLonger;
        Game.UI.hud.SetReviveBonus("icon_ReviveBonus_" + Invariant.Format((int)bonus), time);
        if (bonus == ReviveBonus.TwoTimesGold) Game.StartCR(DoubleGold(Game.ActiveGameMode!, time));
        else Game.AlterAttribForTime(rows[(int)bonus].Attrib, time, ValueOf(rows[(int)bonus]));
    }

    /// <summary>The mode is the same for every run, so it is itself again when this one ends.</summary>
    static IEnumerator<Wait> DoubleGold(GameModeDef mode, float time)
    {
        var own = mode.goldMultiple;
        mode.goldMultiple = doubled;
        for (; time > 0 && Game.playerActive; time -= Game.Clock.isPaused ? 0 : Time.DeltaTime) yield return Wait.Frame;
        // A dungeon that has begun again meanwhile keeps its raise.
        mode.goldMultiple *= own / doubled;
    }
}
