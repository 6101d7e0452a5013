namespace Tormalyn;

/// <summary>The hero's status effects: their duration and the damage that they do.</summary>
public partial class PlayerManager
{
    const float ailmentTickSeconds = 0.5f;

    public List<StatusEffectDef> curStatusEffects = [];

    /// <summary>
    /// Seconds since each kind of ailment last did damage. Ailments of the same kind share a timer, so two poisons hurt
    /// twice as often.
    /// </summary>
    public float poisonTimer, burnTimer, frostTimer;

    /// <summary>Reused for each damage of a status effect, to avoid allocations.</summary>
    readonly DamageDef effectDamage = new();

    void TickStatusEffects(float deltaTime)
    {
        for (int i = 0; i < curStatusEffects.Count; i++)
        {
            var effect = curStatusEffects[i];
            if (!effect.permanent) effect.timeRemaining -= deltaTime;

            for (int j = 0; j < effect.effects.Length; j++)
            {
                float damage = j < effect.values.Length ? effect.values[j] : 1;
                TickAilment(effect.effects[j], deltaTime, damage);
            }

            if (effect.attribs is [E.Attribs.EnvironmentDamage, ..]) TickEnvironmentDamage(effect, deltaTime);

            // The damage may have ended the run or changed the list in another way.
            bool isStillInList = i < curStatusEffects.Count && curStatusEffects[i] == effect;
            if (isStillInList && effect.timeRemaining <= 0)
            {
                Game.StatusEffectM.RemovePlayerEffect(i);
                i--;
            }
        }
    }

    void TickAilment(E.StatusEffects ailment, float deltaTime, float damage)
    {
        switch (ailment)
        {
            case E.StatusEffects.Poison: TickAilment(ref poisonTimer, deltaTime, damage, DamageType.Poison); break;
            case E.StatusEffects.Burn: TickAilment(ref burnTimer, deltaTime, damage, DamageType.Burn); break;
            case E.StatusEffects.Frost: TickAilment(ref frostTimer, deltaTime, damage, DamageType.Frost); break;
        }
    }

    void TickAilment(ref float timer, float deltaTime, float damage, DamageType type)
    {
        timer += deltaTime;
        if (timer <= ailmentTickSeconds) return;

        timer = 0;
        TakeEffectDamage(damage, type);
    }

    /// <summary>Burns the hero at random intervals. Some floors of the dungeon have this effect as a rule.</summary>
    void TickEnvironmentDamage(StatusEffectDef effect, float deltaTime)
    {
        effect.burnTimer += deltaTime;
        if (effect.burnTimer <= effect.burnInterval) return;

        TakeEffectDamage(effect.values[0], DamageType.Magic);
        effect.burnTimer = 0;
        effect.burnInterval = Rng.Range(1, 5);
    }

    void TakeEffectDamage(float damage, DamageType type)
    {
        effectDamage.damage = damage;
        effectDamage.damType = type;
        TakeDamage(effectDamage);
    }
}
