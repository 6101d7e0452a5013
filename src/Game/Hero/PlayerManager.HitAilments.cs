namespace Tormalyn;

/// <summary>The effects that an enemy's hit can have in addition to its damage.</summary>
public partial class PlayerManager
{
    const float ailmentSeconds = 5;
    static readonly Color coinYellow = new(1, 0.92156863f, 0.015686275f);

    /// <summary>The order in which the effects of a hit are applied.</summary>
    static readonly E.DamageAbilities[] abilityOrder =
    [
        E.DamageAbilities.Slow, E.DamageAbilities.Poison, E.DamageAbilities.Stun,
        E.DamageAbilities.MBurn, E.DamageAbilities.Blind, E.DamageAbilities.Steal,
        E.DamageAbilities.Gooed, E.DamageAbilities.Burn, E.DamageAbilities.Frost,
    ];

    /// <summary>Rolls for one effect of a hit, and applies the effect unless the hero resists.</summary>
    public void HandleDamageAbility(DamageDef def, E.DamageAbilities type)
    {
        float value = def.GetEffectValue(type);
        if (value <= 0 || ResistsElement(type) || !RollPercent(def.GetEffectChance(type))) return;

        if (type == E.DamageAbilities.Steal)
        {
            // Intended: this only shows a number, and the hero keeps his gold.
            MakeDamageLabel(MathF.Min(gold, (int)value), type, coinYellow);
            return;
        }

        if (ResistAilmentCheck()) return;

        switch (type)
        {
            case E.DamageAbilities.MBurn:
                ModifyMagic(-value);
                MakeDamageLabel(MathF.Round(value), type, GameDetails.GetColor(E.Colors.ManaBlue));
                break;
            case E.DamageAbilities.Stun:
                StunPlayer(value);
                break;
            case E.DamageAbilities.Blind:
                AddAttribAilment(E.Attribs.Visibility, value, "Fog");
                break;
            case E.DamageAbilities.Slow:
                AddAttribAilment(E.Attribs.Slow, value, "Slow");
                break;
            case E.DamageAbilities.Gooed:
                Game.StatusEffectM.AddPlayerEffect(PlayerEffectId.Gooed, checkResist: false);
                break;
            case E.DamageAbilities.Poison:
                AddDamageOverTime(E.Attribs.Poison, value, E.StatusEffects.Poison);
                break;
            case E.DamageAbilities.Burn:
                AddDamageOverTime(E.Attribs.FireDamage, value, E.StatusEffects.Burn);
                break;
            case E.DamageAbilities.Frost:
                AddDamageOverTime(E.Attribs.Frost, value, E.StatusEffects.Frost);
                break;
        }
    }

    /// <summary>
    /// Rolls for the hero's resistance to poison, burns or frost. Returns false for all other effects.
    /// </summary>
    bool ResistsElement(E.DamageAbilities type)
    {
        (E.Attribs resistance, string text, E.Colors color) = type switch
        {
            E.DamageAbilities.Poison => (E.Attribs.ResistPoison, "Poison Resisted!", E.Colors.DarkPurple),
            E.DamageAbilities.Burn => (E.Attribs.ResistBurn, "Burn Resisted!", E.Colors.CautionYellow),
            E.DamageAbilities.Frost => (E.Attribs.ResistFrost, "Frost Resisted!", E.Colors.ManaBlue),
            _ => (E.Attribs.None, "", default),
        };
        if (resistance == E.Attribs.None || !RollAttrib(resistance)) return false;

        Hud.ShowEffectText(text, GameDetails.GetColor(color));
        return true;
    }

    /// <summary>Adds a status effect that changes one of the hero's attributes while it lasts.</summary>
    static void AddAttribAilment(E.Attribs attrib, float value, string name)
    {
        var effect = Game.StatusEffectM.CreateCustomEffect(attrib, ailmentSeconds, value, isPercent: false, name,
            E.StatusEffects.None, isNegative: true);
        Game.StatusEffectM.AddCustomEffect(effect, null);
    }

    /// <summary>
    /// Adds a status effect that damages the hero while it lasts. The attribute only identifies the effect and doesn't
    /// change.
    /// </summary>
    void AddDamageOverTime(E.Attribs attrib, float damage, E.StatusEffects type)
    {
        var effect = Game.StatusEffectM.CreateCustomEffect(attrib, ailmentSeconds, damage, isPercent: false, "Custom",
            type, isNegative: true);
        curStatusEffects.Add(effect);
        Controller.ShowStatusEffects();
    }
}
