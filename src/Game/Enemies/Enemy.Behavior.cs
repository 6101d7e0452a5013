namespace Tormalyn;

/// <summary>The enemy's update in each frame, and the effects of its contact with the hero.</summary>
public partial class Enemy
{
    /// <summary>An enemy touches the hero if the distance between them isn't greater than this.</summary>
    const float contactDistance = 0.75f;

    /// <summary>True while the enemy is counted as one of those that touch the hero and slow him down.</summary>
    bool isCountedAtHero;

    /// <summary>
    /// True if the enemy shoots while it walks, which it does as soon as it is on the screen. Only enemies whose paths
    /// have no position to shoot from do this.
    /// </summary>
    bool ShootsWhileWalking =>
        !IsBoss && Transform.Position.Y < Game.maxY
        && !Array.Exists(definition.movement, static path => Array.IndexOf(path.rangeAttack, true) >= 0);

    bool ShootsAtIntervals => definition.projPrefab != "" && (stopMovement || ShootsWhileWalking);

    bool AttacksOnContact =>
        !IsBoss && definition.GetSpawnType() == E.SpawnTypes.Enemy && definition.AttribDamage > 0;

    /// <summary>
    /// Returns true if the object touches the hero. Also applies the effects of the contact: the hero collects a pickup,
    /// and is slowed or stopped by enemies and large obstacles. Small obstacles break, which doesn't count as a contact.
    /// </summary>
    public bool CheckAtPlayer()
    {
        var heroPosition = Hero.goPlayer.Transform.Position;
        atPlayer = Vector3.DistanceSquared(Transform.Position, heroPosition) <= contactDistance * contactDistance;
        if (!atPlayer)
        {
            EndContactWithHero();
            return false;
        }

        var controller = Hero.Controller;
        if (IsPickup)
        {
            CollectPickup(DamageType.TrueDamage);
        }
        else if (definition.GetSpawnType() == E.SpawnTypes.Enemy)
        {
            bool isBreakable = IsStationary && !definition.StopsPlayer();
            if (isBreakable)
            {
                if (hitPlayer) return false;

                hitPlayer = true;
                controller.HitSomething(Object, definition.AttribSlowDownRate);
                DeathEffect((int)DamageType.TrueDamage, wasDeathBox: true);
                return false;
            }

            if (!IsStationary && !IsBoss)
            {
                controller.curSpeed *= 1 - Math.Clamp(definition.AttribSlowDownRate, 0, 1);
                if (!isCountedAtHero) Game.LevelM.ModifyEnemiesAtPlayer(1);
                isCountedAtHero = true;
            }
        }

        if (definition.StopsPlayer()) controller.curSpeed = 0;
        return true;
    }

    protected override void EndContactWithHero()
    {
        if (isCountedAtHero) Game.LevelM.ModifyEnemiesAtPlayer(-1);
        isCountedAtHero = false;
    }

    void TickObstacle()
    {
        if (!Hero.isAlive || !isAlive)
        {
            state = EnemyState.Idle;
            MoveWithWorld();
            return;
        }

        state = EnemyState.Moving;
        CheckFlashDamage();
        if (!CheckAtPlayer())
        {
            moveTimer += Game.Clock.deltaTime;
            MoveWithWorld();
        }
        else if (isAlive && definition.StopsPlayer() && !stoppedPlayer)
        {
            stoppedPlayer = true;
            CollideWithHero();
        }
    }

    void TickMoving(bool isPlayerDead)
    {
        if (isPlayerDead || !isAlive || IsPickup) SetState(EnemyState.Idle);

        switch (state)
        {
            case EnemyState.Idle:
                MoveWithWorld();
                break;
            case EnemyState.Attacking:
                bool isStillAttacking = animator is not null && animator.State == "Attack"
                    && ZelkUtils.GetNumTimesPlayed(animator) < 1;
                if (isStillAttacking) break;

                state = EnemyState.Moving;
                Play("Idle");
                break;
            case EnemyState.Moving or EnemyState.Stunned:
                TickActive();
                break;
        }
    }

    /// <summary>Updates an enemy that is walking or stunned.</summary>
    void TickActive()
    {
        CheckFlashDamage();
        CheckStatusAilments();

        // If a stun ends in this frame, the enemy can't move until the next frame.
        bool isImmobilized = frozen || stunTimer > 0;

        float deltaTime = Game.Clock.deltaTime;
        if (invincTimer > 0) invincTimer -= deltaTime;
        if (stunTimer > 0) stunTimer -= deltaTime;

        if (state == EnemyState.Moving) MoveOrAttack(isImmobilized);
        else if (stunTimer <= 0) SetState(EnemyState.Moving);

        if (state is EnemyState.Moving or EnemyState.Stunned) UpdateWindUp();
    }

    void MoveOrAttack(bool isImmobilized)
    {
        if (CheckAtPlayer())
        {
            if (!isImmobilized && AttacksOnContact) AttackCheck();
            return;
        }

        if (isImmobilized && !IsBoss)
        {
            MoveWithWorld();
            return;
        }

        moveTimer += Game.Clock.deltaTime;
        if (!IsBoss) Walk();
        if (!stopMovement && CheckAtPlayer() && definition.StopsPlayer() && !IsBoss) CollideWithHero();
        if (ShootsAtIntervals) RangeAttackCheck(fromStop: true);
    }

    void Walk()
    {
        bool isAttacking = animator is { State: "Attack", Progress: < 1 } or { State: "WindUp" };
        string animation = stopMovement ? "Idle" : "Walk";
        if (!isAttacking && animator?.State != animation) Play(animation);

        if (stopMovement)
        {
            MoveWithWorld();
            return;
        }

        bool hasArrived = MoveToward(GetModifiedSpeed(), curTarget);
        if (!hasArrived) return;

        if (!didRangeAttack) RangeAttackCheck(fromStop: false);
        var delays = moveData.positionDelay;
        if (moveIndex < delays.Length && moveTimer > delays[moveIndex]) IncrementMovePos();
    }

    /// <summary>Stops the hero and damages him.</summary>
    void CollideWithHero()
    {
        Hero.Controller.HitSomething(Object, slowRate: 0);
        Hero.TakeDamage(definition.damData);
    }
}
