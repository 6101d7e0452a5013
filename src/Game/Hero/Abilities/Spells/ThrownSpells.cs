/*
 * Casts spells that hit enemies through projectiles. Cast sets speed and destroyTime, takes
 * projectiles from Game.GetProjectile and gives them their speed, damage and effects with
 * SetValues. If it gets no projectile, only that shot is left out, and the rest of the cast goes
 * on. Preload prepares projectiles of the same name beforehand.
 */
namespace Tormalyn;

/// <summary>Magic Missile: a swarm, each of them aimed at somebody of its own.</summary>
public sealed class Spell_1() : Spell(SpellId.MagicMissile)
{
    const string missile = "MagicMissile";
    const int spread = 25;

    static readonly CreateFX[] hit = [new("fxBurstShort", E.SoundList.MagicDamage, 0.25f), new("fxMagicMissileHit", E.SoundList.None)];

    /// <summary>
    /// Each part is cut to a whole number before adding, so 3.6 and 1.6 give 4, not 5.
    /// </summary>
    int Missiles => (int)Value1 + (int)Game.GetAttrib(E.Attribs.MissileCount);

    protected override void Cast()
    {
        (speed, destroyTime) = (5, 10);
        float damage = Spells.GetModifiedDamage(Value2);
        for (int i = Missiles; i > 0; i--)
        {
            // The factor 2 widens the spread, so the angle lies between -50 and 50.
            if (Game.GetProjectile(missile, Transform.Position, Rotations.AroundZ(2 * Rng.Range(-spread, spread))) is not { } shot) continue;
            // Drawn anew for each missile, so several can go for the same enemy.
            var target = Game.GetRandomEnemyGO(excludeStatic: true);
            shot.SetValues(speed, damage, DamageType.Magic, null, target, persistDamage: false, 1, "Enemy", 5, hit, ignoreStationary: true);
        }
        PlaySound(E.SoundList.PlayerSpellMagicMissile);
    }

    protected override void Preload() => AttackUtils.PreloadProjectiles(missile, Missiles);
}

/// <summary>Fireball: rolls up the road, and whoever it touches burns.</summary>
public sealed class Spell_3() : Spell(SpellId.Fireball)
{
    const string ball = "Fireball";

    protected override void Cast()
    {
        (speed, destroyTime) = (3, 5);
        Transform.Position = Game.PlayerPos;
        // An attribute of 0.2 gives 1.2, which raises both the hit and the burn. Intelligence
        // raises only the hit.
        float fire = 1 + Game.GetAttrib(E.Attribs.FireDamage);
        if (Game.GetProjectile(ball, Game.PlayerPos, Quaternion.Identity) is { } shot)
        {
            shot.Transform.LocalScale = new Vector3(Value2);
            var burn = Game.StatusEffectM.CreateCustomEffect(E.Attribs.None, Value4, Value3 * fire, isPercent: false,
                spellDef.name, E.StatusEffects.Burn, isNegative: false);
            shot.SetValues(speed, Spells.GetModifiedDamage(Value1) * fire, DamageType.Burn, burn, null, persistDamage: false,
                -1, "Enemy", 5, null, ignoreStationary: false);
        }
        PlaySound(E.SoundList.PlayerSpellFireball);
        // By chance, a Hydra follows at level 1, whatever level the hero has learned, and costs no
        // mana.
        if (Game.GetAttrib(E.Attribs.HydraFireSummon) > Rng.Range(0, 100)) Spells.UseSpell(SpellId.Hydra, isFreeCast: true, 1);
    }

    protected override void Preload() => AttackUtils.PreloadProjectiles(ball, 1);
}

/// <summary>Ice Nova: everybody shivers, and frost grows around the hero.</summary>
public sealed class Spell_5() : Spell(SpellId.IceNova)
{
    const string blast = "Iceblast";

    protected override void Cast()
    {
        (speed, destroyTime) = (0, Value2);
        // Has to come before GetProjectile, which takes the position that this sets.
        AttachToHero(new Vector3(0, -0.5f, 0));
        // Reaches the enemies even if no projectile is available below.
        Game.StatusEffectToAllEnemies((int)E.StatusEffects.Frost);
        if (Game.GetProjectile(blast, Transform.Position, Quaternion.Identity) is { } ring)
        {
            // The longer it lasts, the wider it is.
            ring.Transform.LocalScale = new Vector3(Value2);
            var slow = Game.StatusEffectM.CreateCustomEffect(E.Attribs.MaxHP, Value4, Value3, isPercent: true,
                "Frost Nova", E.StatusEffects.Slow, isNegative: false);
            // With a Value1 of 100, 25 points of intelligence, an intModDam of 50 and 0.2
            // IceDamage, 100 becomes 150, then 180.
            float damage = Spells.GetModifiedDamage(Value1) * (1 + Game.GetAttrib(E.Attribs.IceDamage));
            ring.SetValues(speed, damage, DamageType.Frost, slow, null, persistDamage: false, -1,
                "Enemy", 5, null, ignoreStationary: false);
        }
        Hud.ScreenFlash(0.2f);
        PlaySound(E.SoundList.PlayerSpellFrostnova);
    }

    protected override void Preload() => AttackUtils.PreloadProjectiles(blast, 1);
}
