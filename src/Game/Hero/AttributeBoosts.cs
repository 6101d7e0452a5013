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
        Game.PlayerM.finalAttribValues[attrib] = value;
        Game.LaterInRun(delay, () => EndBoost(attrib));
    }

    static void EndBoost(E.Attribs attrib)
    {
        var (own, loans) = boosts[attrib];
        if (loans > 1) boosts[attrib] = (own, loans - 1);
        else
        {
            boosts.Remove(attrib);
            Game.PlayerM.finalAttribValues[attrib] = own;
        }
    }
}
