namespace Tormalyn;

/// <summary>
/// An enemy, boss, obstacle or pickup on the road. The objects are pooled, so the same one can spawn many times.
/// </summary>
public partial class BattleObject : Component
{
    /// <summary>Turns moving enemies around, because their sprites are drawn facing the other way.</summary>
    static readonly Quaternion facingRotation = Rotations.FromDegrees(0, 180, 0);

    /// <summary>The object has arrived at its target if the distance is smaller than this.</summary>
    public float moveThreshold = 0.1f;
    public SpriteRenderer? renderer;
    public Collider? collider;
    public Animator? animator;

    /// <summary>The collider's bounds at the time when the object was created.</summary>
    public Bounds bounds;
    public Transform? sprite;

    /// <summary>The object's own copy of its row in <see cref="BattleObjectData"/>.</summary>
    public BattleObjectDef definition;
    public BossController? bossCon;
    public Enemy? enemy;

    public float curSpeed;
    public int moveIndex;

    /// <summary>Seconds since the object started to move to its current target.</summary>
    public float moveTimer;
    public bool canMove, didRangeAttack;

    /// <summary>True if the object has reached the end of its path. It then only scrolls with the road.</summary>
    public bool stopMovement;
    public MovementDef moveData;
    [Show] public Vector3 curTarget;
    [Show] public Vector3[] curMovePos = [];
    public bool isAlive, atPlayer, hitPlayer, ignoreLootDrop;

    /// <summary>Called once, when the object dies, with the id of its definition.</summary>
    public Action<int>? OnDeathEvent;
    public int spawnedLevel = 1;

    /// <summary>
    /// The number of times that the object has spawned. Distinguishes a new enemy from an earlier one that used the
    /// same object.
    /// </summary>
    public int SpawnCount { get; private set; }

    /// <summary>Seconds for which the object can't be damaged.</summary>
    public float invincTimer;
    public EnemyState state;

    public bool IsBoss => definition.IsBoss();
    public bool IsStationary => definition.IsStationary();
    public bool IsPickup => definition.GetSpawnType() == E.SpawnTypes.Item;

    protected static PlayerManager Hero => Game.PlayerM;

    /// <summary>Prepares the object for a new spawn.</summary>
    public virtual void Init(BattleObjectDef definition, int level)
    {
        if (collider is not null) collider.Enabled = true;
        SpawnCount++;
        spawnedLevel = level;
        this.definition = BattleObjectDef.CopyDef(definition);

        float speed = this.definition.AttribSpeed;
        float extraSpeed = Rng.Range(0, speed * this.definition.moveSpeedVariance);
        curSpeed = speed + extraSpeed * Game.LevelM.masterEnemySpeed;

        isAlive = true;
        atPlayer = false;
        hitPlayer = false;
        if (!IsStationary && Hero.isAlive)
        {
            Transform.LocalRotation = facingRotation;
            SetState(EnemyState.Moving);
        }

        OnSpawn();
    }

    public virtual void OnSpawn() { }
    public virtual void OnTakeDamage() { }
    public virtual void OnHitPlayer() { }

    public void SetState(EnemyState newState, bool forceState = false)
    {
        if (newState == state && !forceState) return;

        // A stun can end early. Clear its remaining time, which would still hold the enemy in place.
        if (state == EnemyState.Stunned && enemy is not null) enemy.stunTimer = 0;

        state = newState;
        switch (newState)
        {
            case EnemyState.Idle: Play("Idle"); break;
            case EnemyState.Moving: Play("Walk"); break;
            case EnemyState.Attacking: Play("Attack"); break;
        }
    }

    /// <summary>Plays an animation. Does nothing for bosses, whose states control their animations.</summary>
    public void Play(string animation)
    {
        if (animator is not null && !IsBoss) animator.Play(animation);
    }

    /// <summary>Updates the object in each frame of a run.</summary>
    public virtual void Tick(bool isPlayerDead)
    {
        if (!isPlayerDead && isAlive && !IsPickup) return;

        MoveWithWorld();
        animator?.Set("isIdle", isOn: true);
    }

    protected override void OnCreate()
    {
        sprite = Find("sprite")?.Transform;
        renderer = sprite?.Object.Get<SpriteRenderer>();
        animator = sprite?.Object.Get<Animator>();
        collider = Get<Collider>();
        if (collider is not null) bounds = collider.Bounds;
    }

    protected override void OnEnter(Collider other)
    {
        if (other.Tag == "Death" && !IsBoss) KillEnemy();
        else if (other.Tag == "Player" && IsPickup) CollectPickup(DamageType.Physical);
    }

    /// <summary>Gives the hero the content of this pickup.</summary>
    protected void CollectPickup(DamageType damageType)
    {
        if (!isAlive || !Hero.isAlive) return;

        Hero.Controller.AnimCheer();
        DeathEffect((int)damageType);
    }
}
