namespace Tormalyn;

/// <summary>Magic Missile: several missiles, each with a random enemy as its target.</summary>
public sealed class Spell_1() : Spell(SpellId.MagicMissile)
{
    const string missileName = "MagicMissile";

    /// <summary>
    /// Missiles start in a random direction, which differs from straight up by at most twice this many degrees.
    /// </summary>
    const int halfMaxAngle = 25;
    static readonly CreateFX[] hitEffects =
        [new("fxBurstShort", E.SoundList.MagicDamage, 0.25f), new("fxMagicMissileHit", E.SoundList.None)];

    int MissileCount => (int)Value1 + (int)Game.GetAttrib(E.Attribs.MissileCount);
    float BaseDamage => Value2;

    protected override void Cast()
    {
        speed = 5;
        destroyTime = 10;
        float damage = Spells.GetModifiedDamage(BaseDamage);
        int missileCount = MissileCount;
        for (int i = 0; i < missileCount; i++)
        {
            var rotation = Rotations.AroundZ(2 * Rng.Range(-halfMaxAngle, halfMaxAngle));
            if (Game.GetProjectile(missileName, Transform.Position, rotation) is not { } missile) continue;

            var target = Game.GetRandomEnemyGO(excludeStatic: true);
            missile.SetValues(speed, damage, DamageType.Magic, target: target, destroyAfterHit: 1, hitFX: hitEffects,
                ignoreStationary: true);
        }

        PlaySound(E.SoundList.PlayerSpellMagicMissile);
    }

    protected override void Preload() => AttackUtils.PreloadProjectiles(missileName, MissileCount);
}

/// <summary>Fireball: flies straight up the screen, and burns all enemies in its way.</summary>
public sealed class Spell_3() : Spell(SpellId.Fireball)
{
    const string fireballName = "Fireball";

    float BaseDamage => Value1;
    float Size => Value2;
    float BurnStrength => Value3;
    float BurnSeconds => Value4;

    protected override void Cast()
    {
        speed = 3;
        destroyTime = 5;
        Transform.Position = Game.PlayerPos;

        float fireFactor = 1 + Game.GetAttrib(E.Attribs.FireDamage);
        if (Game.GetProjectile(fireballName, Game.PlayerPos, Quaternion.Identity) is { } fireball)
        {
            fireball.Transform.LocalScale = new Vector3(Size);
            var burn = Game.StatusEffectM.CreateCustomEffect(E.Attribs.None, BurnSeconds, BurnStrength * fireFactor,
                isPercent: false, spellDef.name, E.StatusEffects.Burn, isNegative: false);
            float damage = Spells.GetModifiedDamage(BaseDamage) * fireFactor;
            fireball.SetValues(speed, damage, DamageType.Burn, burn);
        }

        PlaySound(E.SoundList.PlayerSpellFireball);

        bool summonsHydra = Game.GetAttrib(E.Attribs.HydraFireSummon) > Rng.Range(0, 100);
        if (summonsHydra) Spells.UseSpell(SpellId.Hydra, isFreeCast: true, 1);
    }

    protected override void Preload() => AttackUtils.PreloadProjectiles(fireballName, 1);
}

/// <summary>Ice Nova: chills all enemies, and damages and slows those near the hero.</summary>
public sealed class Spell_5() : Spell(SpellId.IceNova)
{
    const string iceBlastName = "Iceblast";

    float BaseDamage => Value1;

    /// <summary>The duration of the spell in seconds, and also its size.</summary>
    float DurationAndSize => Value2;

    /// <summary>The change of the enemies' speed as a fraction. Negative, so that they become slower.</summary>
    float SpeedChange => Value3;
    float SlowSeconds => Value4;

    protected override void Cast()
    {
        speed = 0;
        destroyTime = DurationAndSize;
        AttachToHero(new Vector3(0, -0.5f, 0));
        Game.StatusEffectToAllEnemies((int)E.StatusEffects.Frost);

        if (Game.GetProjectile(iceBlastName, Transform.Position, Quaternion.Identity) is { } iceBlast)
        {
            iceBlast.Transform.LocalScale = new Vector3(DurationAndSize);
            var slow = Game.StatusEffectM.CreateCustomEffect(E.Attribs.MaxHP, SlowSeconds, SpeedChange, isPercent: true,
                "Frost Nova", E.StatusEffects.Slow, isNegative: false);
            float damage = Spells.GetModifiedDamage(BaseDamage) * (1 + Game.GetAttrib(E.Attribs.IceDamage));
            iceBlast.SetValues(speed, damage, DamageType.Frost, slow);
        }

        Hud.ScreenFlash(0.2f);
        PlaySound(E.SoundList.PlayerSpellFrostnova);
    }

    protected override void Preload() => AttackUtils.PreloadProjectiles(iceBlastName, 1);
}
