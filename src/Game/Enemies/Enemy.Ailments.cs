namespace Tormalyn;

/// <summary>What slows, poisons, burns and freezes it.</summary>
public partial class Enemy
{
    const float burnDamage = 5, frostDamage = 5;

    public void SetAttribute(E.StatusEffects effect, float value, bool isPercent, bool remove)
    {
        if ((uint)effect >= (uint)statusAttribs.Length) return;
        float change = isPercent ? curSpeed * value : value;
        statusAttribs[(int)effect] += remove ? -change : change;
    }

    /// <summary>Holds it where it is for so many seconds.</summary>
    public void Stun(int amount) => stunTimer += amount;

    public void CheckStatusAilments()
    {
        float passed = Game.Clock.deltaTime;
        for (int i = 0; i < curStatusEffects.Count; i++)
        {
            var ailment = curStatusEffects[i];
            ailment.timeRemaining -= passed;
            foreach (var effect in ailment.effects)
                switch (effect)
                {
                    case E.StatusEffects.Slow: IsDue(ref slowTimer, effect, passed); break;
                    case E.StatusEffects.Poison when IsDue(ref poisonTimer, effect, passed):
                        Ache(Game.GetAttrib(E.Attribs.PoisonDamage), DamageType.Poison);
                        break;
                    case E.StatusEffects.Burn when IsDue(ref burnTimer, effect, passed): Ache(burnDamage, DamageType.Burn); break;
                    case E.StatusEffects.Frost when IsDue(ref frostTimer, effect, passed): Ache(frostDamage, DamageType.Frost); break;
                }
            if (ailment.timeRemaining <= 0) Game.StatusEffectM.RemoveCreatureEffect(this, i--);
        }
    }

    bool IsDue(ref float timer, E.StatusEffects effect, float passed)
    {
        if ((timer += passed) <= dotThreshold || statusAttribs[(int)effect] == 0) return false;
        timer = 0;
        return true;
    }

    void Ache(float damage, DamageType type) => TakeDamage(damage, type, showHitAnim: false);
}
