namespace Tormalyn;

/// Attributes of the hero that have another value for some seconds of a run.
static class AttributeBoosts
{
    /// Attributes that are lent for a while: what they are without it, and how many loans are running.
    static readonly Dictionary<E.Attribs, (float Own, int Loans)> boosts = [];

    public static void Forget() => boosts.Clear();

    /// Gives the hero another value for some seconds. With several at once, his own comes back after the last.
    public static void AlterAttribForTime(E.Attribs attrib, float delay, float value)
    {
        var (own, loans) = boosts.GetValueOrDefault(attrib, (Game.PlayerM.finalAttribValues[attrib], 0));
        boosts[attrib] = (own, loans + 1);
        Set(attrib, value);
        Game.LaterInRun(delay, () => EndBoost(attrib));
    }

    /// An attribute whose own part was summed up anew, after a level gained for instance. What is lent stays on top of that,
    /// but mana cost and critical chance were promised as a fixed figure.
    public static float WithLoan(E.Attribs attrib, float own)
    {
        if (!boosts.TryGetValue(attrib, out var before)) return own;
        boosts[attrib] = (own, before.Loans);
        return Game.PlayerM.finalAttribValues[attrib] + (attrib is E.Attribs.ManaCost or E.Attribs.CritChance ? 0 : own - before.Own);
    }

    static void EndBoost(E.Attribs attrib)
    {
        var (own, loans) = boosts[attrib];
        if (loans > 1) boosts[attrib] = (own, loans - 1);
        else
        {
            boosts.Remove(attrib);
            Set(attrib, own);
        }
    }

    static void Set(E.Attribs attrib, float value)
    {
        Game.PlayerM.finalAttribValues[attrib] = value;
        Game.UI.hud.UpdateSpells();
    }
}
