using Tormalyn;

namespace Tests.Balance;

/// One creature against one hero: how long it stands, and what it costs him.
readonly record struct Encounter(float Seconds, float Hurts)
{
    const float blocked = 0.5f, blockedOfBosses = 0.75f;

    /// Now and then somebody slips past the sword.
    const float slips = 0.1f;

    /// The keepsake with which every hero sets out takes this from the Lich before the first blow.
    const float memento = 10_000;

    public static Encounter Of(TypicalHero hero, BattleObjectDef foe, int level)
    {
        float hp = foe.AttribHP + foe.GrowthHP * (level - 1);
        if (foe.GetID() == (int)E.Boss.Lich) hp = Math.Max(hp - memento, 1);

        // Bosses grow in health only.
        float blow = (foe.AttribDamage + (foe.IsBoss() ? 0 : foe.GrowthDamage * (level - 1))) * (1 - hero.Defense);

        // Steel, or charged waves with a spell between them, whichever is quicker against this skin.
        float seconds = Math.Min(
            Against(foe, hero.Damage, DamageType.Physical, hp) * hero.SecondsPerSwing,
            Against(foe, hero.MagicDamage, DamageType.Magic, hp) * 1.75f);

        // The first swing meets it on its way in, and each hit throws it back a little. A boss comes and goes.
        float near = Math.Max(seconds - hero.SecondsPerSwing, 0) * (foe.IsBoss() ? 0.5f : 0.75f);
        float rate = Math.Max(foe.AttribAttackRate, 0.1f), first = rate / 4;
        float blows = near < first ? near / first * 0.25f : 1 + (near - first) / rate;
        float landed = blows * (1 - (foe.IsBoss() ? blockedOfBosses : blocked)) + slips;

        float shot = foe.projDamData.damType == DamageType.Physical ? Shot(foe, level) * (1 - hero.Defense) : Shot(foe, level);
        return new(seconds, landed * blow + Shots(foe) * shot * (1 - blocked));
    }

    /// Hits needed, misses counted.
    static float Against(BattleObjectDef foe, float damage, DamageType type, float hp)
    {
        float armour = type == DamageType.Physical ? foe.GetAbilityDef() : foe.GetAbilityMDef();
        float hit = damage * (1 - armour + (foe.weakness == type ? 0.1f : 0));
        float hits = MathF.Ceiling(hp / Math.Max(hit, 0.01f));
        return type == DamageType.Physical ? hits / (1 - foe.GetAbilityDodge() / 100) : hits;
    }

    static float Shot(BattleObjectDef foe, int level) => foe.projDamData.damage + foe.GrowthDamage * (level - 1);

    /// From the places where a walk lets it shoot, over all its walks.
    static float Shots(BattleObjectDef foe) =>
        foe.projPrefab == "" ? 0 : (float)foe.movement.Average(walk => walk.rangeAttack.Count(fires => fires));
}
