namespace Tormalyn;

/// What can be on enemies and on the hero for a while. What is put on them are copies.
public class StatusEffectData
{
    public readonly StatusEffectDef[] creatureEffectData =
    [
        new() { name = "Slow",   effects = [E.StatusEffects.Slow],                        values = [-0.5f], isPercent = true },
        new() { name = "Poison", effects = [E.StatusEffects.Poison],                      values = [5] },
        new() { name = "Burn",   effects = [E.StatusEffects.Burn],                        values = [1], duration = 10 },
        new() { name = "Frost",  effects = [E.StatusEffects.Slow, E.StatusEffects.Frost], values = [-1, 2] },
    ];

    public readonly StatusEffectDef[] playerEffectData =
    [
        new() { name = "Damage Buff",   attribs = [E.Attribs.Damage],                       values = [0.25f], duration = 10, isPercent = true },
        new() { name = "Defense Buff",  attribs = [E.Attribs.Defense],                      values = [0.25f], duration = 10, isPercent = true },
        new() { name = "Speed Buff",    attribs = [E.Attribs.MoveSpeedMax],                 values = [0.25f], duration = 10, isPercent = true },
        new() { name = "Dodge Buff",    attribs = [E.Attribs.Dodge],                        values = [10], duration = 10 },
        new() { name = "Luck Buff",     attribs = [E.Attribs.Luck],                         values = [10], duration = 10 },
        new() { name = "Invincibility", attribs = [E.Attribs.Invincibility],                values = [1] },
        new() { name = "Growth!",       attribs = [E.Attribs.PlayerScale],                  values = [0.5f] },
        new() { name = "Shrinkage",     attribs = [E.Attribs.PlayerScale, E.Attribs.Dodge], values = [-0.5f, 75] },
        new() { name = "Poison",        attribs = [E.Attribs.Poison],                       values = [-0.5f], isNegative = true },
        new() { name = "Gooed",         attribs = [E.Attribs.Gooed],                        values = [1], isNegative = true },
        new() { name = "Derivavir",     attribs = [E.Attribs.DerIvavirDamage],              values = [5], duration = 10 },
        new() { name = "Fire Burn",     attribs = [E.Attribs.EnvironmentDamage],            values = [1], permanent = true },
        new() { name = "Fire!",         attribs = [E.Attribs.FireDamage],                   values = [-0.5f], isNegative = true },
        new() { name = "Frost!",        attribs = [E.Attribs.Frost],                        values = [-0.5f], isNegative = true },
    ];

    public StatusEffectData()
    {
        Number(creatureEffectData);
        Number(playerEffectData);
    }

    static void Number(StatusEffectDef[] rows)
    {
        for (int i = 0; i < rows.Length; i++) (rows[i].id, rows[i].timeRemaining) = (i, rows[i].duration);
    }
}
