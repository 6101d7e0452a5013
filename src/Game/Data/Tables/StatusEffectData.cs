/*
 * Defines the status effects that can be applied, with one table for enemies and one for the hero.
 * Both tables use StatusEffectDef, but enemy rows fill effects with members of E.StatusEffects,
 * while hero rows fill attribs with the attributes they change. In both tables, values runs
 * parallel to that list. The field initializers build the tables first, and then the constructor
 * sets the timer of every row.
 */
using static Tormalyn.PlayerEffectId;

namespace Tormalyn;

/// <summary>The status effects of enemies and of the hero. Active effects are copies of these.</summary>
public class StatusEffectData
{
    /// <summary>
    /// Effects and values are paired by index: Frost applies Slow with -1 and Frost with 2. A new
    /// entry in one list needs its partner in the other.
    /// </summary>
    public readonly StatusEffectDef[] creatureEffectData =
    [
        new() { id = (int)E.StatusEffects.Slow,   name = "Slow",   effects = [E.StatusEffects.Slow],                        values = [-0.5f], isPercent = true },
        new() { id = (int)E.StatusEffects.Poison, name = "Poison", effects = [E.StatusEffects.Poison],                      values = [5] },
        new() { id = (int)E.StatusEffects.Burn,   name = "Burn",   effects = [E.StatusEffects.Burn],                        values = [1], duration = 10 },
        new() { id = (int)E.StatusEffects.Frost,  name = "Frost",  effects = [E.StatusEffects.Slow, E.StatusEffects.Frost], values = [-1, 2] },
    ];

    /// <summary>
    /// These ids come from PlayerEffectId and not from E.StatusEffects, so an id has a meaning only
    /// together with its table.
    /// </summary>
    public readonly StatusEffectDef[] playerEffectData =
    [
        new() { id = DamageBuff,    name = "Damage Buff",   attribs = [E.Attribs.Damage],                       values = [0.25f], duration = 10, isPercent = true },
        new() { id = DefenseBuff,   name = "Defense Buff",  attribs = [E.Attribs.Defense],                      values = [0.25f], duration = 10, isPercent = true },
        new() { id = SpeedBuff,     name = "Speed Buff",    attribs = [E.Attribs.MoveSpeedMax],                 values = [0.25f], duration = 10, isPercent = true },
        new() { id = DodgeBuff,     name = "Dodge Buff",    attribs = [E.Attribs.Dodge],                        values = [10], duration = 10 },
        new() { id = LuckBuff,      name = "Luck Buff",     attribs = [E.Attribs.Luck],                         values = [10], duration = 10 },
        new() { id = Invincibility, name = "Invincibility", attribs = [E.Attribs.Invincibility],                values = [1] },
        new() { id = Growth,        name = "Growth!",       attribs = [E.Attribs.PlayerScale],                  values = [0.5f] },
        new() { id = Shrinkage,     name = "Shrinkage",     attribs = [E.Attribs.PlayerScale, E.Attribs.Dodge], values = [-0.5f, 75] },
        new() { id = Poison,        name = "Poison",        attribs = [E.Attribs.Poison],                       values = [-0.5f], isNegative = true },
        new() { id = Gooed,         name = "Gooed",         attribs = [E.Attribs.Gooed],                        values = [1], isNegative = true },
        new() { id = PlayerEffectId.Derivavir, name = "Derivavir",     attribs = [E.Attribs.DerIvavirDamage],              values = [5], duration = 10 },
        new() { id = FireBurn,      name = "Fire Burn",     attribs = [E.Attribs.EnvironmentDamage],            values = [1], permanent = true },
        new() { id = Fire,          name = "Fire!",         attribs = [E.Attribs.FireDamage],                   values = [-0.5f], isNegative = true },
        new() { id = Frost,         name = "Frost!",        attribs = [E.Attribs.Frost],                        values = [-0.5f], isNegative = true },
    ];

    public StatusEffectData()
    {
        // Sets the timer so that a copy of a row starts with its full time, for example 10 for
        // Damage Buff. The rows are objects, so the assignment through the loop variable reaches
        // the tables themselves.
        foreach (var effect in creatureEffectData.Concat(playerEffectData)) effect.timeRemaining = effect.duration;
    }
}
