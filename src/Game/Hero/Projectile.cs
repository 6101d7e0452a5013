namespace Tormalyn;

/// <summary>
/// A projectile of the hero, his helpers or an enemy. It flies forward, turns toward its target if it has one, and
/// returns to its pool when it is used up.
/// </summary>
public sealed class Projectile : Component
{
    public E.SpellMaterials material = E.SpellMaterials.None;

    /// <summary>The speed at which the projectile turns toward its target, in degrees per second.</summary>
    public float rotateSpeed = 250;
    public int hitCount;
    public float speed, damage = 1;
    public DamageType damageType = DamageType.TrueDamage;
    public StatusEffectDef? statusEffect;
    public SceneObject? target;

    /// <summary>
    /// If true, the projectile does damage in every frame in which it touches a target, not only at the first contact.
    /// </summary>
    public bool persistantDamage;

    /// <summary>The number of hits after which the projectile disappears, or -1 for no limit.</summary>
    public int destroyAfterHit = -1;

    /// <summary>The tag of the objects that the projectile can hit: "Enemy" or "Player".</summary>
    public string targetType = "Enemy";

    /// <summary>Seconds after which the projectile disappears, or -1 for no limit.</summary>
    public float destroyTime = 5;
    public CreateFX?[]? hitFX;

    /// <summary>If true, the projectile doesn't damage obstacles.</summary>
    public bool ignoreStationary;
    public E.SoundList sound;
    public string projName = "";

    /// <summary>The direction to the target, or <c>default</c> if the projectile flies straight on.</summary>
    public Vector3 targetDir;

    readonly HitTargets hitTargets = new();

    /// <summary>
    /// Launches the projectile. Call this each time that you take one from the pool, because it still has the values of
    /// its last use.
    /// </summary>
    /// <param name="statusEffect">The effect that each hit has on an enemy, in addition to the damage.</param>
    /// <param name="target">If set, the projectile turns toward this object and damages nothing else.</param>
    /// <param name="persistDamage">See <see cref="persistantDamage"/>.</param>
    /// <param name="hitFX">The visual effects of each hit.</param>
    public void SetValues(
        float speed, float damage, DamageType damType, StatusEffectDef? statusEffect = null,
        SceneObject? target = null, bool persistDamage = false, int destroyAfterHit = -1, string targetType = "Enemy",
        float destroyTime = 5, CreateFX?[]? hitFX = null, bool ignoreStationary = false)
    {
        this.speed = speed;
        this.damage = damage;
        damageType = damType;
        this.statusEffect = statusEffect;
        this.target = target;
        persistantDamage = persistDamage;
        this.destroyAfterHit = destroyAfterHit;
        this.targetType = targetType;
        this.destroyTime = destroyTime;
        this.hitFX = hitFX;
        this.ignoreStationary = ignoreStationary;

        hitCount = 0;
        targetDir = default;
        hitTargets.Clear();
        SetTargetDirection();
        StopRoutine(nameof(DestroyAfter));
        if (destroyTime != -1) StartRoutine(DestroyAfter(destroyTime));
    }

    /// <summary>
    /// Aims at the target once, when the projectile is launched. Targets behind the projectile are ignored.
    /// </summary>
    public void SetTargetDirection()
    {
        if (!target.Exists()) return;

        var toTarget = target.Transform.Position - Transform.Position;
        bool isAhead = Vector3.Dot(toTarget, Transform.Up) > 0.5f;
        if (isAhead) targetDir = (toTarget / toTarget.Length()) with { Z = 0 };
    }

    public void DoHitFX()
    {
        if (hitFX is null) return;

        foreach (var effect in hitFX) effect?.Init(Transform.Position);
    }

    public void DestroyEffect()
    {
        DoHitFX();
        Game.ProjectileDead(this, projName);
    }

    protected override void OnFrame()
    {
        if (target.Exists() && target.IsActive && targetDir != default)
        {
            RotateTowards(Rotations.Between(Vector3.UnitY, targetDir), rotateSpeed * Game.Clock.deltaTime);
        }

        Transform.Translate(new Vector3(0, speed * Game.Clock.deltaTime, 0));
    }

    protected override void OnEnter(Collider other)
    {
        if (other.Tag != targetType || !hitTargets.TryAdd(other)) return;

        // An obstacle that the projectile ignores also counts as a hit, but the projectile can't disappear there.
        hitCount++;
        if (targetType == "Player")
        {
            DamageHero(damageType);
        }
        else if (Game.GetMappedEnemy(other.Object) is { } enemy)
        {
            if (!CanHit(enemy)) return;

            HitEnemy(enemy, other.Object);
        }

        if (destroyAfterHit != -1 && hitCount >= destroyAfterHit) DestroyEffect();
        Game.SoundM.Play2DSound(sound);
    }

    protected override void OnStay(Collider other)
    {
        if (!persistantDamage || other.Tag != targetType) return;

        if (targetType == "Player")
        {
            if (Game.PlayerM.isAlive) DamageHero(DamageType.Magic);
        }
        else if (Game.GetMappedEnemy(other.Object) is { } enemy)
        {
            if (CanHit(enemy)) enemy.TakeDamage(damage, damageType);
        }
    }

    IEnumerator<Wait> DestroyAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        DestroyEffect();
    }

    void RotateTowards(Quaternion targetRotation, float maxDegrees)
    {
        var rotation = Transform.Rotation;
        float dot = MathF.Min(MathF.Abs(Quaternion.Dot(rotation, targetRotation)), 1);
        float angle = 2 * MathF.Acos(dot) * 180 / MathF.PI;
        Transform.Rotation = dot > 0.999999f
            ? targetRotation
            : Quaternion.Slerp(rotation, targetRotation, MathF.Min(1, maxDegrees / angle));
    }

    bool CanHit(Enemy enemy) => !ignoreStationary || !enemy.definition.IsStationary();

    /// <summary>
    /// Applies the status effect to any enemy, but damages only the target if the projectile has one.
    /// </summary>
    void HitEnemy(Enemy enemy, SceneObject enemyObject)
    {
        bool hasOtherTarget = target.Exists() && target.IsActive && enemyObject != target;
        if (!hasOtherTarget)
        {
            DoHitFX();
            enemy.TakeDamage(damage, damageType);
        }

        if (statusEffect is null) return;

        bool isCustomEffect = statusEffect.id == -1;
        if (isCustomEffect) Game.StatusEffectM.AddCustomEffect(statusEffect, enemy);
        else Game.StatusEffectM.AddCreatureEffect(enemy, statusEffect.id);
    }

    void DamageHero(DamageType type) =>
        Game.PlayerM.TakeDamage(new DamageDef(null, damage, type) { projSpeed = speed });
}
