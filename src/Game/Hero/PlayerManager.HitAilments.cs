namespace Tormalyn;

/// What a hit may do beside hurting.
public partial class PlayerManager
{
    const float ailmentSeconds = 5;
    static readonly Color coinYellow = new(1, 0.92156863f, 0.015686275f);

    static readonly E.DamageAbilities[] abilityOrder =
    [
        E.DamageAbilities.Slow, E.DamageAbilities.Poison, E.DamageAbilities.Stun, E.DamageAbilities.MBurn, E.DamageAbilities.Blind,
        E.DamageAbilities.Steal, E.DamageAbilities.Gooed, E.DamageAbilities.Burn, E.DamageAbilities.Frost,
    ];

    public void HandleDamageAbility(DamageDef def, E.DamageAbilities type)
    {
        float value = def.GetEffectValue(type);
        if (value <= 0 || ResistsKind(type) || !Beats(def.GetEffectChance(type))) return;
        if (type == E.DamageAbilities.Steal)
        {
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
            case E.DamageAbilities.Stun: StunPlayer(value); break;
            case E.DamageAbilities.Blind: AddAilment(E.Attribs.Visibility, value, "Fog"); break;
            case E.DamageAbilities.Slow:
                AddAilment(E.Attribs.Slow, value, "Slow");
                Controller.IsSlowed = true;
                break;
            case E.DamageAbilities.Gooed:
                Game.StatusEffectM.AddPlayerEffect(PlayerEffectId.Gooed, checkResist: false);
                Controller.IsGooed = true;
                break;
            case E.DamageAbilities.Poison:
                Infect(E.Attribs.Poison, value, E.StatusEffects.Poison);
                Controller.IsPoisoned = true;
                break;
            case E.DamageAbilities.Burn:
                Infect(E.Attribs.FireDamage, value, E.StatusEffects.Burn);
                Controller.IsBurning = true;
                break;
            case E.DamageAbilities.Frost:
                Infect(E.Attribs.Frost, value, E.StatusEffects.Frost);
                Controller.IsFreezing = true;
                break;
        }
    }

    bool ResistsKind(E.DamageAbilities type)
    {
        (E.Attribs resistance, string text, E.Colors color) = type switch
        {
            E.DamageAbilities.Poison => (E.Attribs.ResistPoison, "Poison Resisted!", E.Colors.DarkPurple),
            E.DamageAbilities.Burn => (E.Attribs.ResistBurn, "Burn Resisted!", E.Colors.CautionYellow),
            E.DamageAbilities.Frost => (E.Attribs.ResistFrost, "Frost Resisted!", E.Colors.ManaBlue),
            _ => (E.Attribs.None, "", default),
        };
        if (resistance == E.Attribs.None || !Rolls(resistance)) return false;
        Hud.ShowEffectText(text, GameDetails.GetColor(color));
        return true;
    }

    /// Changes an attribute.
    static void AddAilment(E.Attribs attrib, float value, string name) => Game.StatusEffectM.AddCustomEffect(
        Game.StatusEffectM.CreateCustomEffect(attrib, ailmentSeconds, value, isPercent: false, name,
            E.StatusEffects.None, isNegative: true), null);

    /// Changes none, but hurts him again and again.
    void Infect(E.Attribs attrib, float value, E.StatusEffects kind) =>
        curStatusEffects.Add(Game.StatusEffectM.CreateCustomEffect(attrib, ailmentSeconds, value,
            isPercent: false, "Custom", kind, isNegative: true));
}
