namespace Tormalyn;

/// Whatever the hero and his helpers throw. It flies where it points, turns toward its target if it has one,
/// and goes back to its pool when it is spent.
public sealed class Projectile : Component
{
    public E.SpellMaterials material = E.SpellMaterials.None;

    /// Degrees a second.
    public float rotateSpeed = 250;
    public int hitCount;
    public float speed, damage = 1;
    public DamageType damageType = DamageType.TrueDamage;
    public StatusEffectDef? statusEffect;
    public SceneObject? target;

    /// Goes on hurting what it lies on.
    public bool persistantDamage;

    /// After so many touches it is spent; -1 never.
    public int destroyAfterHit = -1;
    public string targetType = "Enemy";

    /// Seconds that it flies; -1 for ever.
    public float destroyTime = 5;
    public CreateFX?[]? hitFX;
    public bool ignoreStationary;
    public E.SoundList sound;
    public string projName = "";
    public Vector3 targetDir;

    readonly Touched touched = new();

    public void SetValues(float speed, float damage, DamageType damType, StatusEffectDef? statusEffect,
        SceneObject? target, bool persistDamage,
        int destroyAfterHit, string targetType, float destroyTime, CreateFX?[]? hitFX, bool ignoreStationary)
    {
        (this.speed, this.damage, damageType, this.statusEffect, this.target) = (speed, damage, damType, statusEffect, target);
        (persistantDamage, this.destroyAfterHit, this.targetType, this.destroyTime) =
            (persistDamage, destroyAfterHit, targetType, destroyTime);
        (this.hitFX, this.ignoreStationary, hitCount, targetDir) = (hitFX, ignoreStationary, 0, default);
        touched.Clear();
        SetTargetDirection();
        StopRoutine(nameof(LiveOut));
        if (destroyTime != -1) StartRoutine(LiveOut(destroyTime));
    }

    /// Only what lies ahead is aimed at, and only once.
    public void SetTargetDirection()
    {
        if (!target.Exists()) return;
        var way = target.Transform.Position - Transform.Position;
        if (Vector3.Dot(way, Transform.Up) > 0.5f) targetDir = (way / way.Length()) with { Z = 0 };
    }

    IEnumerator<Wait> LiveOut(float seconds)
    {
        yield return Wait.Seconds(seconds);
        DestroyEffect();
    }

    protected override void OnFrame()
    {
        if (target.Exists() && target.IsActive && targetDir != default)
            TurnTowards(Turn.FromTo(Vector3.UnitY, targetDir), rotateSpeed * Game.Clock.deltaTime);
        Transform.Translate(new Vector3(0, speed * Game.Clock.deltaTime, 0));
    }

    void TurnTowards(Quaternion wanted, float degrees)
    {
        var now = Transform.Rotation;
        float alike = MathF.Min(MathF.Abs(Quaternion.Dot(now, wanted)), 1);
        float angle = 2 * MathF.Acos(alike) * 180 / MathF.PI;
        Transform.Rotation = alike > 0.999999f ? wanted : Quaternion.Slerp(now, wanted, MathF.Min(1, degrees / angle));
    }

    protected override void OnEnter(Collider other)
    {
        if (other.Tag != targetType || !touched.IsNew(other)) return;
        hitCount++;
        if (targetType == "Player") HurtHero(damageType);
        else if (Game.GetMappedEnemy(other.Object) is { } enemy && !HitEnemy(enemy, other.Object)) return;
        if (destroyAfterHit != -1 && hitCount >= destroyAfterHit) DestroyEffect();
        Game.SoundM.Play2DSound(sound, 1, 1);
    }

    /// False when it flies over him. One that is meant for another leaves him unhurt.
    bool HitEnemy(Enemy enemy, SceneObject body)
    {
        if (ignoreStationary && enemy.definition.IsStationary()) return false;
        if (!target.Exists() || !target.IsActive || body == target)
        {
            DoHitFX();
            enemy.TakeDamage(damage, damageType);
        }
        if (statusEffect is { id: -1 }) Game.StatusEffectM.AddCustomEffect(statusEffect, enemy);
        else if (statusEffect is not null) Game.StatusEffectM.AddCreatureEffect(enemy, statusEffect.id);
        return true;
    }

    protected override void OnStay(Collider other)
    {
        if (!persistantDamage || other.Tag != targetType) return;
        if (targetType == "Player")
        {
            if (Game.PlayerM.isAlive) HurtHero(DamageType.Magic);
        }
        else if (Game.GetMappedEnemy(other.Object) is { } enemy && !(ignoreStationary && enemy.definition.IsStationary()))
            enemy.TakeDamage(damage, damageType);
    }

    void HurtHero(DamageType type) => Game.PlayerM.TakeDamage(new DamageDef(null, damage, type) { projSpeed = speed });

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
}
