namespace Tormalyn;

/// <summary>
/// Whatever stands on the road: an enemy, a boss, an obstacle or a pickup. Each is made once and then lives many lives.
/// </summary>
public partial class BattleObject : Component
{
    /// <summary>Enemies look the other way than their pictures.</summary>
    static readonly Quaternion turnedRound = Rotations.FromDegrees(0, 180, 0);

    /// <summary>This near to a place counts as being there.</summary>
    public float moveThreshold = 0.1f;
    public SpriteRenderer? renderer;
    public Collider? collider;
    public Animator? animator;

    /// <summary>How large it was when it was made.</summary>
    public Bounds bounds;
    public Transform? sprite;

    /// <summary>Its own copy of the row that it was made from.</summary>
    public BattleObjectDef definition;
    public BossController? bossCon;
    public Enemy? enemy;

    public float curSpeed;
    public int moveIndex;

    /// <summary>Seconds since it set out for the present place.</summary>
    public float moveTimer;
    public bool canMove, didRangeAttack;

    /// <summary>Its way has ended; from now on it only stands on the ground.</summary>
    public bool stopMovement;
    public MovementDef moveData;
    [Show] public Vector3 curTarget;
    [Show] public Vector3[] curMovePos = [];
    public bool isAlive, atPlayer, hitPlayer, ignoreLootDrop;

    /// <summary>Told once who has died.</summary>
    public Action<int>? OnDeathEvent;
    public int spawnedLevel = 1;

    /// <summary>Counts its lives, so that nobody takes it for the one it was before.</summary>
    public int SpawnCount { get; private set; }

    /// <summary>Nothing hurts it for so many seconds.</summary>
    public float invincTimer;
    public EnemyState state;

    public bool IsBoss => definition.IsBoss();
    public bool IsStationary => definition.IsStationary();
    public bool IsPickup => definition.GetSpawnType() == E.SpawnTypes.Item;

    protected static PlayerManager Hero => Game.PlayerM;

    public virtual void OnSpawn() { }
    public virtual void OnTakeDamage() { }
    public virtual void OnHitPlayer() { }

    protected override void OnCreate()
    {
        sprite = Find("sprite")?.Transform;
        renderer = sprite?.Object.Get<SpriteRenderer>();
        animator = sprite?.Object.Get<Animator>();
        collider = Get<Collider>();
        if (collider is not null) bounds = collider.Bounds;
    }

    /// <summary>Begins a life.</summary>
    public virtual void Init(BattleObjectDef definition, int level)
    {
        if (collider is not null) collider.Enabled = true;
        SpawnCount++;
        spawnedLevel = level;
        this.definition = BattleObjectDef.CopyDef(definition);
        float speed = this.definition.AttribSpeed;
        curSpeed = speed + Rng.Range(0, speed * this.definition.moveSpeedVariance) * Game.LevelM.masterEnemySpeed;
        (isAlive, atPlayer, hitPlayer) = (true, false, false);
        if (!IsStationary && Hero.isAlive)
        {
            Transform.LocalRotation = turnedRound;
            SetState(EnemyState.Moving);
        }
        OnSpawn();
    }

    public void SetState(EnemyState newState, bool forceState = false)
    {
        if (newState == state && !forceState) return;
        // Who is let go is not held by what is left of the stun.
        if (state == EnemyState.Stunned && enemy is not null) enemy.stunTimer = 0;
        state = newState;
        if (newState == EnemyState.Idle) Play("Idle");
        else if (newState == EnemyState.Moving) Play("Walk");
        else if (newState == EnemyState.Attacking) Play("Attack");
    }

    /// <summary>Bosses move by their own rules.</summary>
    public void Play(string animation)
    {
        if (animator is not null && !IsBoss) animator.Play(animation);
    }

    /// <summary>Its turn in every frame of the run.</summary>
    public virtual void Tick(bool isPlayerDead)
    {
        if (!isPlayerDead && isAlive && !IsPickup) return;
        MoveWithWorld();
        animator?.Set("isIdle", isOn: true);
    }

    protected override void OnEnter(Collider other)
    {
        if (other.Tag == "Death" && !IsBoss) KillEnemy();
        else if (other.Tag == "Player" && IsPickup) CollectPickup(DamageType.Physical);
    }

    protected void CollectPickup(DamageType damageType)
    {
        if (!isAlive || !Hero.isAlive) return;
        Hero.Controller.AnimCheer();
        DeathEffect((int)damageType);
    }
}
