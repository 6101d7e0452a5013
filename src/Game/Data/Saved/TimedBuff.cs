namespace Tormalyn;

public enum TimedBuffTypes
{
    MeleeDamage, Intelligence, Defence, ReducedSpellCost, CritDamage, CritChance, DodgeChance, BonusGold, COUNT,
}

/// <summary>
/// A buff that lasts for a given time, even while the game is closed. For the buffs of a hero, only the type and the
/// end time are set.
/// </summary>
public class TimedBuff
{
    public enum DefValues { name, desc, descPlusMins, cost, icon, minsActive, innerIconFrame, miniIcon, useDesc }

    public TimedBuffTypes type;
    public string? endTime;

    public E.Attribs attrib;
    public float amount;
    public string name, desc, useDesc, icon;
    public int cost, minsActive;
}
