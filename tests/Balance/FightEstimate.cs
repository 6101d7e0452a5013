using Tormalyn;

namespace Tests.Balance;

/// <summary>One creature against one hero: how long it stands, and what it costs him.</summary>
readonly record struct FightEstimate(float Seconds, float HealthLost)
{
    const float blocked = 0.5f, blockedOfBosses = 0.75f;

    /// <summary>Now and then somebody slips past the sword.</summary>
    const float slips = 0.1f;

    /// <summary>The keepsake with which every hero sets out takes this from the Lich before the first blow.</summary>
    const float memento = 10_000;

    public static FightEstimate Estimate(TypicalHero hero, BattleObjectDef enemy, int level)
    {
        float hp = enemy.AttribHP + enemy.GrowthHP * (level - 1);
        if (enemy.GetID() == (int)E.Boss.Lich) hp = Math.Max(hp - memento, 1);

        // Bosses grow in health only.
        float blow = (enemy.AttribDamage + (enemy.IsBoss() ? 0 : enemy.GrowthDamage * (level - 1))) * (1 - hero.Defense);

        // Steel, or charged waves with a spell between them, whichever is quicker against this skin.
        float seconds = Math.Min(
            Against(enemy, hero.Damage, DamageType.Physical, hp) * hero.SecondsPerSwing,
            Against(enemy, hero.MagicDamage, DamageType.Magic, hp) * 1.75f);

        // The first swing meets it on its way in, and each hit throws it back a little. A boss comes and goes.
        float near = Math.Max(seconds - hero.SecondsPerSwing, 0) * (enemy.IsBoss() ? 0.5f : 0.75f);
        float rate = Math.Max(enemy.AttribAttackRate, 0.1f), first = rate / 4;
        float blows = near < first ? near / first * 0.25f : 1 + (near - first) / rate;
        float landed = blows * (1 - (enemy.IsBoss() ? blockedOfBosses : blocked)) + slips;

        float shot = enemy.projDamData.damType == DamageType.Physical ? Shot(enemy, level) * (1 - hero.Defense) : Shot(enemy, level);
        return new(seconds, landed * blow + Shots(enemy) * shot * (1 - blocked));
    }

    /// <summary>Hits needed, misses counted.</summary>
    static float Against(BattleObjectDef foe, float damage, DamageType type, float hp)
    {
        float armour = type == DamageType.Physical ? foe.GetAbilityDef() : foe.GetAbilityMDef();
        float hit = damage * (1 - armour + (foe.weakness == type ? 0.1f : 0));
        float hits = MathF.Ceiling(hp / Math.Max(hit, 0.01f));
        return type == DamageType.Physical ? hits / (1 - foe.GetAbilityDodge() / 100) : hits;
    }

    static float Shot(BattleObjectDef foe, int level) => foe.projDamData.damage + foe.GrowthDamage * (level - 1);

    /// <summary>From the places where a walk lets it shoot, over all its walks.</summary>
    static float Shots(BattleObjectDef foe) =>
        foe.projPrefab == "" ? 0 : (float)foe.movement.Average(walk => walk.rangeAttack.Count(fires => fires));
}
