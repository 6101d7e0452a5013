using Tormalyn;

namespace Tests.Balance;

/// <summary>The estimated duration of a fight against one enemy, and the health that the hero loses in it.</summary>
readonly record struct FightEstimate(float Seconds, float HealthLost)
{
    /// <summary>The fractions of attacks that the hero blocks.</summary>
    const float blockedFraction = 0.5f, blockedFractionOfBosses = 0.75f;

    /// <summary>Hits per enemy that the hero takes by mistake, in addition to the calculated ones.</summary>
    const float extraHits = 0.1f;

    /// <summary>
    /// The damage that the Lich takes at the start, if the hero wears the Memento. All heroes own it.
    /// </summary>
    const float mementoDamage = 10_000;

    public static FightEstimate Estimate(TypicalHero hero, BattleObjectDef enemy, int level)
    {
        bool isBoss = enemy.IsBoss();
        float health = enemy.AttribHP + enemy.GrowthHP * (level - 1);
        if (enemy.GetID() == (int)E.Boss.Lich) health = Math.Max(health - mementoDamage, 1);

        // The damage of bosses doesn't grow with their level.
        float damageGrowth = isBoss ? 0 : enemy.GrowthDamage * (level - 1);
        float damagePerAttack = (enemy.AttribDamage + damageGrowth) * (1 - hero.Defense);

        // The hero uses either his weapon or charged attacks and spells, whichever is faster.
        float weaponSeconds = CountHits(enemy, hero.Damage, DamageType.Physical, health) * hero.SecondsPerSwing;
        float magicSeconds = CountHits(enemy, hero.MagicDamage, DamageType.Magic, health) * 1.75f;
        float seconds = Math.Min(weaponSeconds, magicSeconds);

        // The enemy can't attack all the time: the hero's first swing hits it before it reaches him, each hit pushes it
        // back, and bosses move away between their attacks.
        float contactSeconds = Math.Max(seconds - hero.SecondsPerSwing, 0) * (isBoss ? 0.5f : 0.75f);
        float attackInterval = Math.Max(enemy.AttribAttackRate, 0.1f);
        float secondsToFirstAttack = attackInterval / 4;
        float attackCount = contactSeconds < secondsToFirstAttack
            ? contactSeconds / secondsToFirstAttack * 0.25f
            : 1 + (contactSeconds - secondsToFirstAttack) / attackInterval;
        float hitCount = attackCount * (1 - (isBoss ? blockedFractionOfBosses : blockedFraction)) + extraHits;

        float damagePerShot = enemy.projDamData.damage + enemy.GrowthDamage * (level - 1);
        if (enemy.projDamData.damType == DamageType.Physical) damagePerShot *= 1 - hero.Defense;
        float shotDamage = GetAverageShotCount(enemy) * damagePerShot * (1 - blockedFraction);
        return new(seconds, hitCount * damagePerAttack + shotDamage);
    }

    /// <summary>Returns how often the hero has to attack to kill an enemy, including the attacks that miss.</summary>
    static float CountHits(BattleObjectDef enemy, float damage, DamageType type, float health)
    {
        bool isPhysical = type == DamageType.Physical;
        float armor = isPhysical ? enemy.GetAbilityDef() : enemy.GetAbilityMDef();
        float weaknessBonus = enemy.weakness == type ? 0.1f : 0;
        float damagePerHit = damage * (1 - armor + weaknessBonus);
        float hits = MathF.Ceiling(health / Math.Max(damagePerHit, 0.01f));
        return isPhysical ? hits / (1 - enemy.GetAbilityDodge() / 100) : hits;
    }

    /// <summary>Returns the number of positions from which an enemy shoots, as the average of its paths.</summary>
    static float GetAverageShotCount(BattleObjectDef enemy)
    {
        if (enemy.projPrefab == "") return 0;
        return (float)enemy.movement.Average(path => path.rangeAttack.Count(isShooting => isShooting));
    }
}
