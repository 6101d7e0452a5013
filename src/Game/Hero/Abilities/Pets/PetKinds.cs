/*
 * Gives five pets their special effects, plus a contact attack for the ghost. DoEffect calls the
 * base class first, then does the pet's own work, mostly with numbers that GetModifiedValue reads
 * by index. The bear and the owl also override HasAction, so that it depends on their current
 * numbers. The ghost has a second path: OnFrame runs a timer, touching an enemy starts the
 * animation, and DoAttack, called from that animation, deals the damage and restarts the timer.
 */
namespace Tormalyn;

/// <summary>Heals the hero, and at higher levels also cures his ailments.</summary>
public sealed class PetFairy : Pet
{
    public override void DoEffect()
    {
        base.DoEffect();
        int minHealth = (int)GetModifiedValue(1);
        int maxHealth = (int)GetModifiedValue(2);
        // The casts drop fractions before 1 is added: values of 5.5 and 8.9 give Range(5, 9), so
        // that the maximum of 8 can itself be drawn.
        Hero.ModifyStamina(Rng.Range(minHealth, maxHealth + 1));
        // Value 3 is only a switch: its size makes no difference once it is above zero.
        bool curesAilments = GetModifiedValue(3) > 0;
        if (curesAilments) Game.StatusEffectM.RemovePlayerNegativeEffect(id: -1);

        ShowEffect("fxFairySpark", (Transform.Position + new Vector3(0.6f, -0.2f, 0)) with { Z = 0 });
        ShowEffect("fxBeamsGold", Game.PlayerPos);
        PlaySound(E.SoundList.PlayerHealed);
    }
}

/// <summary>Shoots three fireballs toward a random enemy.</summary>
public sealed class PetDragon : Pet
{
    const int degreesBetweenFireballs = 15;
    const float fireballSpeed = 4;

    /// <summary>
    /// Computed once in OnStart, so a later change of the fire bonus doesn't reach it.
    /// </summary>
    float damage;

    public override void DoEffect()
    {
        base.DoEffect();
        var mouthPosition = Transform.Position + new Vector3(0, 0.5f, 0);
        var burn = Game.StatusEffectM.GetEffectByID((int)E.StatusEffects.Burn, creatureEffect: true);

        // Zero is straight up, the direction of the middle fireball if no enemy is found.
        float aimAngle = 0;
        if (Game.GetRandomEnemy(excludeStatic: true) is { } enemy)
        {
            var toEnemy = (enemy.Transform.Position - mouthPosition) with { Z = 0 };
            aimAngle = Rotations.AngleAroundZ(Rotations.Between(Vector3.UnitY, toEnemy));
        }

        // An aim of 30 degrees gives fireballs at 15, 30 and 45 degrees.
        for (int i = -1; i <= 1; i++)
        {
            var rotation = Rotations.AroundZ(aimAngle + i * degreesBetweenFireballs);
            var fireball = Game.GetProjectile("PetActionDragon", mouthPosition, rotation);
            fireball?.SetValues(fireballSpeed, damage, DamageType.Burn, burn);
        }

        PlaySound(E.SoundList.PlayerSpellFireball);
    }

    protected override void OnStart()
    {
        base.OnStart();
        damage = GetModifiedValue(3) * (1 + Game.GetAttrib(E.Attribs.FireDamage));
    }
}

/// <summary>Attacks the enemies in front of it with its claws.</summary>
public sealed class PetBear : Pet
{
    /// <summary>
    /// Shares its index with PetActionBear, which reads the same value when its claws touch an
    /// enemy.
    /// </summary>
    protected override bool HasAction => GetModifiedValue(PetActionBear.DamageIndex) > 0;

    public override void DoEffect()
    {
        base.DoEffect();
        PetAction.Spawn("PetActionBear", Transform.Position);
        PlaySound(E.SoundList.PlayerBluntHit);
    }
}

/// <summary>Casts a random one of the spells that the hero has learned.</summary>
public sealed class PetOwl : Pet
{
    protected override bool HasAction => modifiedTriggerRate > 0;

    public override void DoEffect()
    {
        base.DoEffect();
        PetAction.Spawn("PetActionOwl", Transform.Position);
        Game.SpellM.DoRandomOwnedSpell();
    }
}

/// <summary>Kills random enemies at regular intervals. In the meantime, it attacks enemies that touch it.</summary>
public sealed class PetGhost : Pet
{
    /// <summary>Indexes into the ghost's values.</summary>
    const int damageIndex = 1, maxKillsIndex = 2;

    /// <summary>
    /// The attack rate is a waiting time in seconds, so a higher number means fewer attacks.
    /// </summary>
    public float timer, attackRate = 3;
    public bool canAttack, isAttacking;

    /// <summary>The enemy that the current attack will hit.</summary>
    public Enemy? enemy;

    public override void DoEffect()
    {
        base.DoEffect();
        int maxKills = (int)GetModifiedValue(maxKillsIndex);
        for (int i = 0; i < maxKills; i++)
        {
            var randomEnemy = Game.GetRandomEnemy(excludeStatic: true, excludeBosses: true);
            // Fewer suitable enemies than maxKills end the loop early.
            if (randomEnemy is null) break;

            ShowEffect("fxReap", randomEnemy.Transform.Position);
            randomEnemy.DeathEffect((int)DamageType.TrueDamage);
        }
    }

    /// <summary>Hits the enemy that the ghost is attacking. Called by an event in the attack animation.</summary>
    public override void DoAttack()
    {
        // Reset even if the target is gone by now; otherwise isAttacking would stay true and block
        // further attacks.
        isAttacking = false;
        timer = 0;
        if (enemy.Exists())
        {
            float damage = GetModifiedValue(damageIndex);
            enemy.TakeDamage(damage, DamageType.Physical);
        }

        enemy = null;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        timer += Game.Clock.deltaTime;
        canAttack = timer >= attackRate;
    }

    protected override void OnEnter(Collider other) => TryStartAttack(other);
    /// <summary>
    /// Catches an enemy that was already touching the ghost when the waiting time ran out.
    /// </summary>
    protected override void OnStay(Collider other) => TryStartAttack(other);

    void TryStartAttack(Collider other)
    {
        if (!canAttack || isAttacking || other.Tag != "Enemy") return;

        var touchedEnemy = Game.GetMappedEnemy(other.Object);
        // The pattern also rejects null, when no enemy is mapped to the object.
        if (touchedEnemy is not { isAlive: true, IsStationary: false, IsPickup: false }) return;

        // Blocks further contacts from replacing the target until DoAttack has run.
        isAttacking = true;
        enemy = touchedEnemy;
        animController?.Trigger("trigAttack");
    }
}
