namespace Tormalyn;

/// <summary>
/// A projectile that a weapon item throws or shoots. It hits each enemy once, and returns to its pool after a few
/// seconds or when it leaves the screen.
/// </summary>
public abstract class ThrownItem : Component
{
    const float maxFlightSeconds = 5;

    /// <summary>The distance above the upper edge of the screen at which the projectile disappears.</summary>
    const float maxDistanceAboveScreen = 1;

    /// <summary>The position of the hero's hand, relative to his center.</summary>
    static readonly Vector3 handOffset = new(0, 0.3f, 0);

    /// <summary>The speed in units per second.</summary>
    public float maxAccel = 8;
    float secondsLeft;
    readonly HitTargets hitTargets = new();

    /// <summary>The id of the item whose values contain the damage.</summary>
    protected abstract int DamageItemId { get; }
    protected abstract DamageType DamageKind { get; }

    protected override void OnEnable()
    {
        secondsLeft = maxFlightSeconds;
        hitTargets.Clear();
        Launch();
    }

    protected override void OnFrame()
    {
        secondsLeft -= Game.Clock.deltaTime;
        bool hasLeftScreen = Transform.Position.Y > Game.maxY + maxDistanceAboveScreen;
        if (secondsLeft <= 0 || hasLeftScreen) ReturnToPool();
        else Fly(Game.Clock.deltaTime);
    }

    protected override void OnEnter(Collider other)
    {
        if (other.Tag != "Enemy") return;
        if (Game.GetMappedEnemy(other.Object) is not { isAlive: true } enemy) return;
        if (!hitTargets.TryAdd(other)) return;

        float[] values = Game.UseItemM.useItemData.useItemData[DamageItemId].values!;
        float minDamage = values[1];
        float maxDamage = values[2];
        enemy.TakeDamage(Rng.Range(minDamage, maxDamage), DamageKind);
        OnHit(enemy);
    }

    /// <summary>Called when the projectile is thrown.</summary>
    protected virtual void Launch() { }

    /// <summary>Moves the projectile. Called in each frame.</summary>
    protected virtual void Fly(float deltaTime) => Transform.Translate(new Vector3(0, maxAccel * deltaTime, 0));

    /// <summary>Called after the projectile has damaged an enemy.</summary>
    protected virtual void OnHit(Enemy enemy) { }

    /// <summary>Moves the projectile to the hero's hand.</summary>
    protected void StartAtHand()
    {
        if (Game.PlayerM.goPlayer.Exists()) Transform.Position = Game.PlayerPos + handOffset;
    }

    /// <summary>Allows the projectile to hit all enemies again.</summary>
    protected void ResetHitTargets() => hitTargets.Clear();

    protected void ReturnToPool() => Game.GenericDead(this, Object.Name);
}

/// <summary>A fireball that flies through all enemies in its way.</summary>
public sealed class FlameStaffLauncher : ThrownItem
{
    public bool heroVersion;

    protected override int DamageItemId => heroVersion ? ItemId.HerosFlameStaff : ItemId.FlameStaff;
    protected override DamageType DamageKind => DamageType.Burn;
}

/// <summary>A gust of wind that pushes enemies back.</summary>
public sealed class WindProj : ThrownItem
{
    const float knockback = 0.5f;

    public bool heroVersion;

    protected override int DamageItemId => heroVersion ? ItemId.HerosWindRod : ItemId.WindRod;
    protected override DamageType DamageKind => DamageType.Physical;

    protected override void OnHit(Enemy enemy) => enemy.Knockback(knockback, -1);
}

/// <summary>An arrow that disappears after its first hit.</summary>
public sealed class HerosBowLauncher : ThrownItem
{
    public bool isEpic;

    protected override int DamageItemId => isEpic ? ItemId.HerosBow : ItemId.ApprenticesBow;
    protected override DamageType DamageKind => DamageType.TrueDamage;

    protected override void Launch() => StartAtHand();
    protected override void OnHit(Enemy enemy) => ReturnToPool();
}

/// <summary>
/// A stone that accelerates toward the position where a random enemy was, and explodes on the first enemy in its way.
/// </summary>
public sealed class SlingShotLauncher : ThrownItem
{
    const string explosionEffect = "fxExplosionSm";

    /// <summary>The position that the stone flies to if there is no enemy.</summary>
    static readonly Vector3 defaultTarget = new(0, 5, 0);

    public bool isEpicVersion;
    public float accel = 0.1f;
    float curAccel;
    Vector3 direction;

    protected override int DamageItemId => isEpicVersion ? ItemId.HerosSlingshot : ItemId.BasicSlingshot;
    protected override DamageType DamageKind => DamageType.TrueDamage;

    protected override void Launch()
    {
        Game.AddEffectPrefabToDic(explosionEffect);
        StartAtHand();

        var target = Game.GetRandomEnemy(excludeStatic: true)?.Transform.Position ?? defaultTarget;
        var toTarget = target - Transform.Position;
        float distance = toTarget.Length();
        direction = distance > 1e-5f ? toTarget / distance : default;
        curAccel = 0;
    }

    protected override void Fly(float deltaTime)
    {
        if (curAccel < maxAccel) curAccel += accel * deltaTime;
        Transform.Translate(direction * (curAccel * deltaTime), inWorld: true);
    }

    protected override void OnHit(Enemy enemy)
    {
        Game.GetEffect(explosionEffect, Transform.Position, Quaternion.Identity);
        ReturnToPool();
    }
}

/// <summary>
/// A boomerang that flies along a path and back to its start. It can hit each enemy once on the way out and once on the
/// way back.
/// </summary>
public sealed class BoomerangLauncher : ThrownItem
{
    /// <summary>The distance from a position of the path at which the boomerang turns to the next one.</summary>
    const float arrivalDistance = 1;
    const float speed = 7.4f;

    public bool isEpic;

    /// <summary>The positions of the path, without <see cref="startPos"/>.</summary>
    public Vector3[] destinationsBig = [];

    /// <summary>The first and last position of the path.</summary>
    public Vector3 startPos;
    int destinationIndex;

    protected override int DamageItemId => isEpic ? ItemId.HerosBoomerang : ItemId.WoodenBoomerang;
    protected override DamageType DamageKind => isEpic ? DamageType.Magic : DamageType.Physical;

    protected override void Launch()
    {
        Transform.Position = startPos;
        destinationIndex = 0;
        maxAccel = speed;
    }

    protected override void Fly(float deltaTime)
    {
        // After the last destination, the boomerang flies back to its start.
        int startPosIndex = destinationsBig.Length;
        if (destinationIndex > startPosIndex)
        {
            ReturnToPool();
            return;
        }

        var destination = destinationIndex == startPosIndex ? startPos : destinationsBig[destinationIndex];
        var toDestination = destination - Transform.Position;
        Transform.Up = toDestination with { Z = 0 };
        if (new Vector2(toDestination.X, toDestination.Y).Length() < arrivalDistance)
        {
            destinationIndex++;
            bool isHalfway = destinationIndex == destinationsBig.Length / 2 + 1;
            if (isHalfway) ResetHitTargets();
        }

        base.Fly(deltaTime);
    }
}
