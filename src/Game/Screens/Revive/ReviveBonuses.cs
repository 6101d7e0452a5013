namespace Tormalyn;

public enum ReviveBonus
{
    Damage, Intelligence, Defense, NoSpellCost, HundPercCrit, SeventyFivePercCrit, FiftyPercDodge, TwoTimesGold, COUNT,
}

/// <summary>The bonuses that a hero gets for a few seconds after he has been revived.</summary>
static class ReviveBonuses
{
    /// <summary>The duration that the popup promises, in seconds.</summary>
    const float bonusTime = 6;

    /// <summary>Seconds that each bonus lasts longer than promised, in the player's favor.</summary>
    const float extraTime = 0.5f;

    const float goldMultiplier = 2;

    /// <param name="GetValue">Returns the value with the bonus from the value without it.</param>
    /// <param name="Text">The description, with {0} in place of the value with the bonus.</param>
    readonly record struct AttribBonus(E.Attribs Attrib, Func<float, float> GetValue, string Text);

    static int Level => Game.CurPlayer.level;

    /// <summary>
    /// The bonus for each <see cref="ReviveBonus"/>, except for <see cref="ReviveBonus.TwoTimesGold"/>, which doesn't
    /// change an attribute.
    /// </summary>
    static readonly AttribBonus[] attribBonuses =
    [
        new(E.Attribs.Damage, static value => value + 5 * Level + 25, "Damage [00FF00]+[-][00FF00]{0}[-]"),
        new(E.Attribs.Int, static value => value + 5 * Level + 20, "Intelligence [00FF00]+[-][00FF00]{0}[-]"),
        new(E.Attribs.Defense, static value => value * 1.25f, "[00FF00]+25%[-] Defense "),
        new(E.Attribs.ManaCost, static _ => -1, "No Spell Cost "),
        // Intended: this bonus makes every hit critical, although the text says that it increases the damage.
        new(E.Attribs.CritChance, static _ => 101, "[00FF00]100%[-] Critical Hit Damage "),
        new(E.Attribs.CritChance, static _ => 75, "[00FF00]75%[-] Critical Hit Chance "),
        new(E.Attribs.Dodge, static value => value + 50, "[00FF00]50%[-] Dodge Chance "),
    ];

    public static string Describe(ReviveBonus bonus)
    {
        string description = "2x Gold ";
        if (bonus != ReviveBonus.TwoTimesGold)
        {
            var attribBonus = attribBonuses[(int)bonus];
            description = attribBonus.Text.Replace("{0}", Invariant.Format(GetBoostedValue(attribBonus)));
        }
        return $"{description} for [00FF00]{Invariant.Format(bonusTime)}[-] seconds!";
    }

    public static void Apply(ReviveBonus bonus)
    {
        const float duration = bonusTime + extraTime;
        Game.UI.hud.SetReviveBonus("icon_ReviveBonus_" + Invariant.Format((int)bonus), duration);
        if (bonus == ReviveBonus.TwoTimesGold)
        {
            Game.StartCR(DoubleGold(Game.ActiveGameMode!, duration));
            return;
        }
        var attribBonus = attribBonuses[(int)bonus];
        Game.AlterAttribForTime(attribBonus.Attrib, duration, GetBoostedValue(attribBonus));
    }

    static float GetBoostedValue(AttribBonus bonus) => bonus.GetValue(Game.GetAttrib(bonus.Attrib));

    /// <summary>
    /// Doubles the gold until the time is over or the run ends. Later runs use the same <see cref="GameModeDef"/>, so
    /// the change has to be undone even if the run ends early.
    /// </summary>
    static IEnumerator<Wait> DoubleGold(GameModeDef mode, float duration)
    {
        float originalMultiplier = mode.goldMultiple;
        mode.goldMultiple = goldMultiplier;

        float remainingTime = duration;
        while (remainingTime > 0 && Game.playerActive)
        {
            yield return Wait.Frame;
            if (!Game.Clock.isPaused) remainingTime -= Time.DeltaTime;
        }

        // Divides instead of restoring the old value. In a dungeon, the next round may have started in the meantime and
        // raised the multiplier.
        mode.goldMultiple *= originalMultiplier / goldMultiplier;
    }
}
