namespace Tormalyn;

/// <summary>Controls the movement, the phases and the death of a boss.</summary>
public sealed partial class BossController : Component
{
    /// <summary>The boss's acceleration up to its target speed, in units per second squared.</summary>
    public float accel = 5;
    public Transform _transform;
    public Enemy enemy;
    public Boss boss;

    /// <summary>The current phase, starting at 0. Never decreases, even if the boss heals itself.</summary>
    public int curPhase;
    public float curSpeed, targetSpeed;
    public bool deathEffectBegun;

    public void Init()
    {
        curSpeed = 0;
        enemy.canMove = true;
        targetSpeed = GetTargetSpeed();
    }

    public float GetTargetSpeed() => boss.moveSpeed * boss.GetPhaseSpeedMod();

    /// <summary>Returns the speed at which the boss moves to the next position on its path.</summary>
    public float GetModifiedSpeed()
    {
        if (boss.activeState is not { } state) return 0;

        float positionSpeed = enemy.moveIndex < state.positionSpeed.Length ? state.positionSpeed[enemy.moveIndex] : 1;
        return positionSpeed * curSpeed * state.stateSpeedMod;
    }

    /// <summary>Starts moving the boss along a state's path.</summary>
    public void StartNewState(State state)
    {
        enemy.canMove = true;
        enemy.moveIndex = 0;
        enemy.moveTimer = 0;
        enemy.curMovePos = state.moveCoords;
        enemy.curTarget = state.moveCoords[0];
    }

    public bool MoveToPosition() => enemy.MoveToward(GetModifiedSpeed(), enemy.curTarget);
    public void FinishedMoving() => enemy.IncrementMovePos();
    public void SetBoss(Boss b) => boss = b;

    /// <summary>Starts the next phase, if there is one.</summary>
    public void UpdatePhase()
    {
        if (curPhase >= boss.phases) return;

        curPhase++;
        targetSpeed = GetTargetSpeed();
    }

    /// <summary>Called after each hit. Starts the next phase if the boss has lost enough health.</summary>
    public void TookDamage(float amount, bool showHitAnim)
    {
        if (boss.activeState is { } state) state.stateDamage += amount;
        if (showHitAnim) boss.AnimTrigger("trigHit");

        bool hasNextPhase = curPhase + 1 < boss.phases;
        if (hasNextPhase && enemy.GetLifePercent() <= boss.GetPhaseHPThreshold()) UpdatePhase();
    }

    protected override void OnCreate()
    {
        _transform = Transform;
        enemy = Get<Enemy>()!;
        boss = Get<Boss>()!;
        Game.AddEffectPrefabToDic(explosionEffect);
    }

    protected override void OnFrame()
    {
        if (deathEffectBegun)
        {
            UpdateDeathColor();
            return;
        }

        if (!Game.PlayerM.isAlive) return;

        if (enemy.hp <= 0 || !enemy.isAlive)
        {
            FinishFight();
            return;
        }

        curSpeed = enemy.frozen ? 0 : ZelkUtils.IncrementTowards(curSpeed, targetSpeed, accel);
        enemy.animator?.Set("floatMoveSpeed", GetModifiedSpeed());
        enemy.animator?.Set("isOnTheWay", enemy.canMove);

        if (enemy.canMove || enemy.frozen || boss.activeState is not { } state) return;

        var delays = state.positionDelay;
        if (enemy.moveIndex < delays.Length && enemy.moveTimer > delays[enemy.moveIndex]) enemy.IncrementMovePos();
    }

    protected override void OnEnter(Collider other)
    {
        if (other.Tag == "Player" && enemy.isAlive) boss.OnCollision();
    }
}
