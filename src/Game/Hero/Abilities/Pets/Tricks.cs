/*
 * Implements what five pets do when their effect is triggered, and how the ghost attacks on
 * contact. Each DoEffect runs the base version first and then heals, shoots, spawns a PetAction,
 * casts a spell or kills, according to the pet. The ghost's contact attack is split in two:
 * Scratch picks the target and triggers the animation, and DoAttack later deals the damage. The
 * fields isAttacking, timer and enemy carry the state between these two steps.
 */
namespace Tormalyn;

/// <summary>Heals the hero, and later cures him too.</summary>
public sealed class PetFairy : Pet
{
    public override void DoEffect()
    {
        base.DoEffect();
        // Both limits are cut to whole numbers, and the added 1 keeps the maximum within reach: 3
        // and 6 become Range(3, 7), which can give 6.
        Hero.ModifyStamina(Rng.Range((int)GetModifiedValue(1), (int)GetModifiedValue(2) + 1));
        if (GetModifiedValue(3) > 0) Game.StatusEffectM.RemovePlayerNegativeEffect(-1);
        ShowEffect("fxFairySpark", (Transform.Position + new Vector3(0.6f, -0.2f, 0)) with { Z = 0 });
        ShowEffect("fxBeamsGold", Game.PlayerPos);
        PlaySound(E.SoundList.PlayerHealed);
    }
}

/// <summary>Spits three balls of fire at somebody.</summary>
public sealed class PetDragon : Pet
{
    const int spread = 15;
    const float speed = 4, lifetime = 5;
    float damage;

    protected override void OnStart()
    {
        base.OnStart();
        // Fixed at the start: a value of 20 with a fire bonus of 0.25 gives 25 for each later
        // fireball.
        damage = GetModifiedValue(3) * (1 + Game.GetAttrib(E.Attribs.FireDamage));
    }

    public override void DoEffect()
    {
        base.DoEffect();
        var mouth = Transform.Position + new Vector3(0, 0.5f, 0);
        var burn = Game.StatusEffectM.GetEffectByID((int)E.StatusEffects.Burn, creatureEffect: true);
        // Measures the angle from straight up to the enemy. Setting Z to 0 keeps differences in
        // depth out of the aim.
        float aim = Game.GetRandomEnemy(excludeStatic: true) is { } enemy
            ? Rotations.AngleAroundZ(Rotations.Between(Vector3.UnitY, (enemy.Transform.Position - mouth) with { Z = 0 }))
            : 0;
        // Side takes the values -15, 0 and 15. If no projectile is available for one of them, the
        // others are still shot.
        for (int side = -spread; side <= spread; side += spread)
            Game.GetProjectile("PetActionDragon", mouth, Rotations.AroundZ(aim + side))?.SetValues(speed, damage, DamageType.Burn, burn, null,
                persistDamage: false, -1, "Enemy", lifetime, null, ignoreStationary: false);
        PlaySound(E.SoundList.PlayerSpellFireball);
    }
}

/// <summary>Sends his claws up the road.</summary>
public sealed class PetBear : Pet
{
    /// <summary>
    /// The index must stay equal to PetActionBear.DamageIndex, from which the claws take their
    /// damage.
    /// </summary>
    protected override bool HasAction => GetModifiedValue(2) > 0;

    public override void DoEffect()
    {
        base.DoEffect();
        PetAction.Spawn("PetActionBear", Transform.Position);
        PlaySound(E.SoundList.PlayerBluntHit);
    }
}

/// <summary>Knows all the spells that the hero knows.</summary>
public sealed class PetOwl : Pet
{
    protected override bool HasAction => modifiedTriggerRate > 0;

    public override void DoEffect()
    {
        base.DoEffect();
        // This is only the visual part; the spell comes from the call after it.
        PetAction.Spawn("PetActionOwl", Transform.Position);
        Game.SpellM.DoRandomOwnedSpell();
    }
}

/// <summary>Takes some of them with it for good, and scratches whoever comes too near.</summary>
public sealed class PetGhost : Pet
{
    public float timer, attackRate = 3;
    public bool canAttack, isAttacking;
    public Enemy? enemy;

    protected override void OnFrame()
    {
        base.OnFrame();
        timer += Game.Clock.deltaTime;
        // Stays true during an attack, because the timer is reset only in DoAttack. That is why
        // Scratch also checks isAttacking.
        canAttack = timer >= attackRate;
    }

    public override void DoEffect()
    {
        base.DoEffect();
        // An enemy is drawn only while kills are left, and the loop also ends when none is found.
        // A value of 2.9 allows two kills, and zero or less allows none.
        for (int left = (int)GetModifiedValue(2); left > 0
            && Game.GetRandomEnemy(excludeStatic: true, excludeBosses: true) is { } victim; left--)
        {
            ShowEffect("fxReap", victim.Transform.Position);
            victim.DeathEffect((int)DamageType.TrueDamage);
        }
    }

    protected override void OnEnter(Collider other) => Scratch(other);
    /// <summary>
    /// Without this, an enemy that arrived during the waiting time would have to leave and return
    /// to be attacked.
    /// </summary>
    protected override void OnStay(Collider other) => Scratch(other);

    void Scratch(Collider other)
    {
        if (!canAttack || isAttacking || other.Tag != "Enemy"
            || Game.GetMappedEnemy(other.Object) is not { isAlive: true, IsStationary: false, IsPickup: false } near)
            return;
        (isAttacking, enemy) = (true, near);
        animController?.Trigger("trigAttack");
    }

    public override void DoAttack()
    {
        (isAttacking, timer) = (false, 0);
        // The target may have disappeared since the animation began, so it is checked again before
        // the hit.
        if (enemy.Exists()) enemy.TakeDamage(GetModifiedValue(1), DamageType.Physical);
        enemy = null;
    }
}
