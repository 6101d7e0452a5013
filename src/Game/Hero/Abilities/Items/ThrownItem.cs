namespace Tormalyn;

/// <summary>
/// What a weapon among the items sends up the road. It stands still with the game, and goes back into its pool when its
/// time is over.
/// </summary>
public abstract class ThrownItem : Component
{
    const float lifetime = 5, beyond = 1;

    /// <summary>From the middle of the hero.</summary>
    static readonly Vector3 hand = new(0, 0.3f, 0);

    /// <summary>Units a second.</summary>
    public float maxAccel = 8;
    float timeLeft;

    readonly HitTargets touched = new();

    /// <summary>The item whose numbers say how much it hurts.</summary>
    protected abstract int Item { get; }
    protected abstract DamageType Kind { get; }

    protected override void OnEnable()
    {
        timeLeft = lifetime;
        touched.Clear();
        Launch();
    }

    protected override void OnFrame()
    {
        if ((timeLeft -= Game.Clock.deltaTime) <= 0 || Transform.Position.Y > Game.maxY + beyond) GoBack();
        else Fly(Game.Clock.deltaTime);
    }

    protected override void OnEnter(Collider other)
    {
        if (other.Tag != "Enemy" || Game.GetMappedEnemy(other.Object) is not { isAlive: true } enemy || !touched.TryAdd(other)) return;
        float[] values = Game.UseItemM.useItemData.useItemData[Item].values!;
        enemy.TakeDamage(Rng.Range(values[1], values[2]), Kind);
        Hit(enemy);
    }

    protected virtual void Launch() { }

    protected void LeaveHand()
    {
        if (Game.PlayerM.goPlayer.Exists()) Transform.Position = Game.PlayerPos + hand;
    }

    protected virtual void Fly(float passed) => Transform.Translate(new Vector3(0, maxAccel * passed, 0));
    protected virtual void Hit(Enemy enemy) { }

    /// <summary>It may strike everybody again.</summary>
    protected void ForgetAll() => touched.Clear();

    protected void GoBack() => Game.GenericDead(this, Object.Name);
}

/// <summary>Flies through all whom it meets.</summary>
public sealed class FlameStaffLauncher : ThrownItem
{
    public bool heroVersion;

    protected override int Item => heroVersion ? 65 : 64;
    protected override DamageType Kind => DamageType.Burn;
}

/// <summary>Throws back whom it meets.</summary>
public sealed class WindProj : ThrownItem
{
    const float force = 0.5f;

    public bool heroVersion;

    protected override int Item => heroVersion ? 76 : 75;
    protected override DamageType Kind => DamageType.Physical;
    protected override void Hit(Enemy enemy) => enemy.Knockback(force, -1);
}

/// <summary>Sticks in the first whom it meets.</summary>
public sealed class HerosBowLauncher : ThrownItem
{
    public bool isEpic;

    protected override int Item => isEpic ? 58 : 49;
    protected override DamageType Kind => DamageType.TrueDamage;
    protected override void Launch() => LeaveHand();
    protected override void Hit(Enemy enemy) => GoBack();
}

/// <summary>Flies to where somebody stood, faster and faster, and bursts on the first whom it meets.</summary>
public sealed class SlingShotLauncher : ThrownItem
{
    const string blast = "fxExplosionSm";
    static readonly Vector3 upTheRoad = new(0, 5, 0);

    public bool isEpicVersion;
    public float accel = 0.1f;
    float curAccel;
    Vector3 way;

    protected override int Item => isEpicVersion ? 59 : 50;
    protected override DamageType Kind => DamageType.TrueDamage;

    protected override void Launch()
    {
        Game.AddEffectPrefabToDic(blast);
        LeaveHand();
        way = (Game.GetRandomEnemy(excludeStatic: true)?.Transform.Position ?? upTheRoad) - Transform.Position;
        way = way.Length() is > 1e-5f and var length ? way / length : default;
        curAccel = 0;
    }

    protected override void Fly(float passed)
    {
        if (curAccel < maxAccel) curAccel += accel * passed;
        Transform.Translate(way * (curAccel * passed), inWorld: true);
    }

    protected override void Hit(Enemy enemy)
    {
        Game.GetEffect(blast, Transform.Position, Quaternion.Identity);
        GoBack();
    }
}

/// <summary>Flies from place to place, out and back, and strikes everybody on its way once each time.</summary>
public sealed class BoomerangLauncher : ThrownItem
{
    const float near = 1, speed = 7.4f;

    public bool isEpic;
    public Vector3[] destinationsBig = [];

    /// <summary>Where it sets out and comes home.</summary>
    public Vector3 startPos;
    int next;

    protected override int Item => isEpic ? 60 : 51;
    protected override DamageType Kind => isEpic ? DamageType.Magic : DamageType.Physical;

    protected override void Launch()
    {
        Transform.Position = startPos;
        (next, maxAccel) = (0, speed);
    }

    protected override void Fly(float passed)
    {
        if (next > destinationsBig.Length)
        {
            GoBack();
            return;
        }
        var way = (next == destinationsBig.Length ? startPos : destinationsBig[next]) - Transform.Position;
        Transform.Up = way with { Z = 0 };
        if (new Vector2(way.X, way.Y).Length() < near && ++next == destinationsBig.Length / 2 + 1) ForgetAll();
        base.Fly(passed);
    }
}
