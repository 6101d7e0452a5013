namespace Tormalyn;

public enum TimedBuffTypes { MeleeDamage, Intelligence, Defence, ReducedSpellCost, CritDamage, CritChance, DodgeChance, BonusGold, COUNT }

/// <summary>A buff that runs by the clock. One that a hero has knows only its kind and its end.</summary>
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
