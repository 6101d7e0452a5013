namespace Tormalyn;

/// <summary>
/// Something that changes the hero or an enemy for a while: a row of its table, or the copy that runs out.
/// </summary>
public class StatusEffectDef
{
    public int id;
    public string name = "Status", desc = "Desc";
    public float duration = 5, timeRemaining = 5;
    public bool isPercent, isNegative, permanent;
    public E.StatusEffects[] effects = [];

    /// <summary>One value for each attribute.</summary>
    public E.Attribs[] attribs = [];
    public float[] values = [];

    /// <summary>
    /// The amounts by which this effect has changed the hero's attributes, so that removing it can undo exactly that.
    /// </summary>
    public float[] appliedValues = [];

    /// <summary>
    /// For environment damage: seconds since the hero last took it, and seconds until he takes it again.
    /// </summary>
    public float burnTimer, burnInterval;

    public StatusEffectDef Copy() => (StatusEffectDef)MemberwiseClone();
}
