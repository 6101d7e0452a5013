namespace Tormalyn;

/// Something that changes the hero or an enemy for a while: a row of its table, or the copy that runs out.
public class StatusEffectDef
{
    public int id;
    public string name = "Status", desc = "Desc";
    public float duration = 5, timeRemaining = 5;
    public bool isPercent, isNegative, permanent;
    public E.StatusEffects[] effects = [];

    /// One value for each attribute.
    public E.Attribs[] attribs = [];
    public float[] values = [];

    /// What it has added to the attributes of the hero who has it.
    public float[] given = [];

    /// The heat of a place: seconds since it burnt him, and how many there are between two burns.
    public float clock, nextBurn;

    public StatusEffectDef Copy() => (StatusEffectDef)MemberwiseClone();
}
