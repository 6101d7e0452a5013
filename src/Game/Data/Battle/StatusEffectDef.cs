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

    /// <summary>The attributes that change. <see cref="values"/> contains a value for each of them.</summary>
    public E.Attribs[] attribs = [];
    public float[] values = [];

    /// <summary>
    /// The amounts by which this effect has changed the hero's attributes. They are subtracted again when it ends.
    /// </summary>
    public float[] appliedValues = [];

    /// <summary>
    /// For damage from the environment: seconds since the hero was last hurt, and seconds between two hits.
    /// </summary>
    public float burnTimer, burnInterval;

    public StatusEffectDef Copy() => (StatusEffectDef)MemberwiseClone();
}
