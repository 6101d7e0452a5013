namespace Tormalyn;

/// <summary>Status effects of an enemy, such as poison, burns and stuns.</summary>
public partial class Enemy
{
    const float burnDamage = 5, frostDamage = 5;

    /// <summary>Adds a value to the enemy's strength of a status effect, or subtracts the value again.</summary>
    /// <param name="isPercent">If true, <paramref name="value"/> is a fraction of the enemy's speed.</param>
    /// <param name="remove">If true, subtracts the value, because the effect has ended.</param>
    public void SetAttribute(E.StatusEffects effect, float value, bool isPercent, bool remove)
    {
        if ((uint)effect >= (uint)statusAttribs.Length) return;

        float change = isPercent ? curSpeed * value : value;
        statusAttribs[(int)effect] += remove ? -change : change;
    }

    /// <summary>Stops the enemy for a number of seconds, in addition to earlier stuns.</summary>
    public void Stun(int amount) => stunTimer += amount;

    /// <summary>Applies the damage of all status effects, and removes those that have ended.</summary>
    public void CheckStatusAilments()
    {
        float deltaTime = Game.Clock.deltaTime;
        for (int i = 0; i < curStatusEffects.Count; i++)
        {
            var statusEffect = curStatusEffects[i];
            statusEffect.timeRemaining -= deltaTime;
            foreach (var type in statusEffect.effects) UpdateAilment(type, deltaTime);

            if (statusEffect.timeRemaining <= 0)
            {
                Game.StatusEffectM.RemoveCreatureEffect(this, i);
                i--;
            }
        }
    }

    void UpdateAilment(E.StatusEffects type, float deltaTime)
    {
        switch (type)
        {
            case E.StatusEffects.Slow:
                TryStartNextTick(ref slowTimer, type, deltaTime);
                break;
            case E.StatusEffects.Poison:
                if (TryStartNextTick(ref poisonTimer, type, deltaTime))
                {
                    TakeAilmentDamage(Game.GetAttrib(E.Attribs.PoisonDamage), DamageType.Poison);
                }
                break;
            case E.StatusEffects.Burn:
                if (TryStartNextTick(ref burnTimer, type, deltaTime)) TakeAilmentDamage(burnDamage, DamageType.Burn);
                break;
            case E.StatusEffects.Frost:
                if (TryStartNextTick(ref frostTimer, type, deltaTime)) TakeAilmentDamage(frostDamage, DamageType.Frost);
                break;
        }
    }

    /// <summary>
    /// Advances the timer of an ailment. Returns true and restarts the timer when the next damage is due.
    /// </summary>
    bool TryStartNextTick(ref float timer, E.StatusEffects type, float deltaTime)
    {
        timer += deltaTime;
        if (timer <= dotThreshold || statusAttribs[(int)type] == 0) return false;

        timer = 0;
        return true;
    }

    void TakeAilmentDamage(float damage, DamageType type) => TakeDamage(damage, type, showHitAnim: false);
}
