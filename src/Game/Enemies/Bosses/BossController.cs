namespace Tormalyn;

/// <summary>Carries a boss through its fight: speed, phases, places, and its end.</summary>
public sealed partial class BossController : Component
{
    /// <summary>How much faster it gets in a second.</summary>
    public float accel = 5;
    public Transform _transform;
    public Enemy enemy;
    public Boss boss;

    /// <summary>Only ever grows.</summary>
    public int curPhase;
    public float curSpeed, targetSpeed;
    public bool deathEffectBegun;

    protected override void OnCreate()
    {
        (_transform, enemy, boss) = (Transform, Get<Enemy>()!, Get<Boss>()!);
        Game.AddEffectPrefabToDic(explosion);
    }

    public void Init()
    {
        curSpeed = 0;
        enemy.canMove = true;
        targetSpeed = GetTargetSpeed();
    }

    public float GetTargetSpeed() => boss.moveSpeed * boss.GetPhaseSpeedMod();

    public float GetModifiedSpeed()
    {
        if (boss.activeState is not { } state) return 0;
        float onThisWay = enemy.moveIndex < state.positionSpeed.Length ? state.positionSpeed[enemy.moveIndex] : 1;
        return onThisWay * curSpeed * state.stateSpeedMod;
    }

    /// <summary>Sets out for the places of a state.</summary>
    public void StartNewState(State state)
    {
        (enemy.canMove, enemy.moveIndex, enemy.moveTimer) = (true, 0, 0);
        enemy.curMovePos = state.moveCoords;
        enemy.curTarget = state.moveCoords[0];
    }

    public bool MoveToPosition() => enemy.MoveToward(GetModifiedSpeed(), enemy.curTarget);

    public void FinishedMoving() => enemy.IncrementMovePos();
    public void SetBoss(Boss b) => boss = b;

    public void UpdatePhase()
    {
        if (curPhase >= boss.phases) return;
        curPhase++;
        targetSpeed = GetTargetSpeed();
    }

    /// <summary>One phase at most for each time that it is hurt.</summary>
    public void TookDamage(float amount, bool showHitAnim)
    {
        if (boss.activeState is { } state) state.stateDamage += amount;
        if (showHitAnim) boss.AnimTrigger("trigHit");
        if (curPhase + 1 < boss.phases && enemy.GetLifePercent() <= boss.GetPhaseHPThreshold()) UpdatePhase();
    }

    protected override void OnFrame()
    {
        if (deathEffectBegun)
        {
            StepDeath();
            return;
        }
        if (!Game.PlayerM.isAlive) return;
        if (enemy.hp <= 0 || !enemy.isAlive)
        {
            FinishDying();
            return;
        }
        curSpeed = enemy.frozen ? 0 : ZelkUtils.IncrementTowards(curSpeed, targetSpeed, accel);
        enemy.animator?.Set("floatMoveSpeed", GetModifiedSpeed());
        enemy.animator?.Set("isOnTheWay", enemy.canMove);
        if (enemy.canMove || enemy.frozen || boss.activeState is not { } state) return;
        if (enemy.moveIndex < state.positionDelay.Length && enemy.moveTimer > state.positionDelay[enemy.moveIndex])
            enemy.IncrementMovePos();
    }

    protected override void OnEnter(Collider other)
    {
        if (other.Tag == "Player" && enemy.isAlive) boss.OnCollision();
    }
}
