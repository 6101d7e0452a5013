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

    /// The amounts by which this effect has changed the hero's attributes, so that removing it can undo exactly that.
    public float[] appliedValues = [];

    /// For environment damage: seconds since the hero last took it, and seconds until he takes it again.
    public float burnTimer, burnInterval;

    public StatusEffectDef Copy() => (StatusEffectDef)MemberwiseClone();
}
