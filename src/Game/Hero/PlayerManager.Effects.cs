namespace Tormalyn;

/// What is on the hero for a while, frame by frame.
public partial class PlayerManager
{
    const float ailmentTick = 0.5f;

    public List<StatusEffectDef> curStatusEffects = [];

    /// One clock for all ailments of a kind: two poisons bite twice as often.
    public float poisonTimer, burnTimer, frostTimer;

    /// Filled anew for each bite.
    readonly DamageDef bite = new();

    void TickStatusEffects(float dt)
    {
        for (int i = 0; i < curStatusEffects.Count; i++)
        {
            var effect = curStatusEffects[i];
            if (!effect.permanent) effect.timeRemaining -= dt;
            for (int j = 0; j < effect.effects.Length; j++)
            {
                float strength = j < effect.values.Length ? effect.values[j] : 1;
                switch (effect.effects[j])
                {
                    case E.StatusEffects.Poison: Gnaw(ref poisonTimer, dt, strength, DamageType.Poison); break;
                    case E.StatusEffects.Burn: Gnaw(ref burnTimer, dt, strength, DamageType.Burn); break;
                    case E.StatusEffects.Frost: Gnaw(ref frostTimer, dt, strength, DamageType.Frost); break;
                }
            }
            var first = effect.attribs.Length > 0 ? effect.attribs[0] : E.Attribs.None;
            if (first == E.Attribs.EnvironmentDamage) Smoulder(effect, dt);
            // A bite may have ended the run, or whatever it set off may have changed the list.
            if (i >= curStatusEffects.Count || curStatusEffects[i] != effect || effect.timeRemaining > 0) continue;
            EndMark(first);
            Game.StatusEffectM.RemovePlayerEffect(i--);
        }
    }

    void Gnaw(ref float timer, float dt, float damage, DamageType type)
    {
        timer += dt;
        if (timer <= ailmentTick) return;
        timer = 0;
        Bite(damage, type);
    }

    void Bite(float damage, DamageType type)
    {
        (bite.damage, bite.damType) = (damage, type);
        TakeDamage(bite);
    }

    /// The heat of the place burns him now and then.
    void Smoulder(StatusEffectDef effect, float dt)
    {
        effect.clock += dt;
        if (effect.clock <= effect.nextBurn) return;
        Bite(effect.values[0], DamageType.Magic);
        (effect.clock, effect.nextBurn) = (0, Chance.Range(1, 5));
    }

    void EndMark(E.Attribs attrib)
    {
        switch (attrib)
        {
            case E.Attribs.Poison: Controller.IsPoisoned = false; break;
            case E.Attribs.Slow: Controller.IsSlowed = false; break;
            case E.Attribs.Gooed: Controller.IsGooed = false; break;
            case E.Attribs.Frost: Controller.IsFreezing = false; break;
            case E.Attribs.FireDamage: Controller.IsBurning = false; break;
        }
    }
}
