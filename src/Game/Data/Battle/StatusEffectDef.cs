namespace Tormalyn;

/// <summary>
/// An effect that changes the hero or an enemy for a limited time. The tables contain one of each, and active effects
/// are copies.
/// </summary>
public class StatusEffectDef
{
    public int id;
    public string name = "Status", desc = "Desc";
    public float duration = 5, timeRemaining = 5;
    public bool isPercent, isNegative, permanent;
    public E.StatusEffects[] effects = [];

    /// <summary>The attributes of the hero that change while the effect is active.</summary>
    public E.Attribs[] attribs = [];

    /// <summary>
    /// The amount that is added to each attribute. If <see cref="isPercent"/> is true, the amount is a fraction of the
    /// attribute.
    /// </summary>
    public float[] values = [];

    /// <summary>
    /// The amounts by which this effect has changed the hero's attributes. They are subtracted again when it ends.
    /// </summary>
    public float[] appliedValues = [];

    /// <summary>For damage from the environment: seconds since the environment last hurt the hero.</summary>
    public float burnTimer;

    /// <summary>For damage from the environment: seconds between two hits.</summary>
    public float burnInterval;

    public StatusEffectDef Copy() => (StatusEffectDef)MemberwiseClone();
}
