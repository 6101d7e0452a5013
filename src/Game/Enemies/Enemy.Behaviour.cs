/*
 * Drives an enemy, obstacle or pickup each frame and settles what contact with the hero does. Tick
 * calls TickObstacle for stationary objects and TickMoving for the rest, which hands over to Go
 * and Walk while the state is Moving. Both paths rely on CheckAtPlayer, which is more than a
 * query: it slows or stops the hero, collects pickups and can destroy an obstacle, so an extra
 * call has effects.
 */
namespace Tormalyn;

/// <summary>What it does from frame to frame, and what it means to the hero to have it at his feet.</summary>
public partial class Enemy
{
    const float reach = 0.75f;

    /// <summary>One of those who press on the hero and slow him down.</summary>
    bool isPressing;

    /// <summary>Stands still, whatever it had in mind.</summary>
    bool IsRooted => frozen || stunTimer > 0;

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
            // The flag limits the collision to one per spawn, until ResetForSpawn clears it, while
            // CheckAtPlayer still sets the hero's speed to 0 on every frame of contact.
            stoppedPlayer = true;
            RunInto();
        }
    }

    void TickMoving(bool isPlayerDead)
    {
        if (isPlayerDead || !isAlive || IsPickup) SetState(EnemyState.Idle);
        if (state == EnemyState.Idle) MoveWithWorld();
        else if (state == EnemyState.Attacking)
        {
            // Holds the enemy in place until the attack animation has played through once; without
            // an animator the state ends at once.
            if (animator is not null && animator.State == "Attack" && ZelkUtils.GetNumTimesPlayed(animator) < 1) return;
            state = EnemyState.Moving;
            Play("Idle");
        }
        else if (state != EnemyState.Dead)
        {
            CheckFlashDamage();
            CheckStatusAilments();
            float passed = Game.Clock.deltaTime;
            if (invincTimer > 0) invincTimer -= passed;
            // Read before the stun timer drops, so the frame in which a stun runs out still counts
            // as held.
            bool isHeld = IsRooted;
            if (stunTimer > 0) stunTimer -= passed;
            if (state == EnemyState.Moving) Go(isHeld);
            else if (stunTimer <= 0) SetState(EnemyState.Moving);
        }
    }

    void Go(bool isHeld)
    {
        if (CheckAtPlayer())
        {
            if (!isHeld && !IsBoss && definition.GetSpawnType() == E.SpawnTypes.Enemy && definition.AttribDamage > 0) AttackCheck();
            return;
        }
        if (isHeld && !IsBoss)
        {
            MoveWithWorld();
            return;
        }
        moveTimer += Game.Clock.deltaTime;
        if (!IsBoss) Walk();
        // Reached only if the check above found no contact, so this collision happens in the frame
        // in which the step brings the enemy to the hero. In later frames of contact the method
        // returns earlier.
        if (!stopMovement && CheckAtPlayer() && definition.StopsPlayer() && !IsBoss) RunInto();
        if (definition.projPrefab != "" && (stopMovement || ShootsOnTheWay)) RangeAttackCheck(fromStop: true);
    }

    /// <summary>Who has no place on his ways to shoot from does so as soon as he is seen.</summary>
    bool ShootsOnTheWay =>
        !IsBoss && Transform.Position.Y < Game.maxY
        && !Array.Exists(definition.movement, static way => Array.IndexOf(way.rangeAttack, true) >= 0);

    void Walk()
    {
        if (stopMovement)
        {
            MoveWithWorld();
            return;
        }
        if (animator is not null && (animator.State == "Idle" || animator.State == "Attack" && animator.Progress >= 1)) Play("Walk");
        if (!MoveToward(GetModifiedSpeed(), curTarget)) return;
        if (!didRangeAttack) RangeAttackCheck(fromStop: false);
        // The length check covers a path with fewer delays than positions; past the last delay the
        // enemy doesn't advance from here.
        if (moveIndex < moveData.positionDelay.Length && moveTimer > moveData.positionDelay[moveIndex]) IncrementMovePos();
    }

    void RunInto()
    {
        Hero.Controller.HitSomething(Object, 0);
        Hero.TakeDamage(definition.damData);
    }

    /// <summary>Whether it stands at the hero, with all that follows from that.</summary>
    public bool CheckAtPlayer()
    {
        // Compares squares, 0.75 * 0.75 = 0.5625: an offset of (0.6, 0.4) gives 0.52 and touches,
        // (0.6, 0.5) gives 0.61 and doesn't.
        atPlayer = Vector3.DistanceSquared(Transform.Position, Hero.goPlayer.Transform.Position) <= reach * reach;
        if (!atPlayer)
        {
            EndContactWithHero();
            return false;
        }
        var controller = Hero.Controller;
        if (IsPickup) CollectPickup(DamageType.TrueDamage);
        else if (definition.GetSpawnType() == E.SpawnTypes.Enemy)
        {
            if (IsStationary && !definition.StopsPlayer())
            {
                // Returning false despite the contact lets TickObstacle keep moving the obstacle
                // with the world, and hitPlayer prevents a second hit.
                if (hitPlayer) return false;
                hitPlayer = true;
                controller.HitSomething(Object, definition.AttribSlowDownRate);
                DeathEffect((int)DamageType.TrueDamage, wasDeathBox: true);
                return false;
            }
            if (!IsStationary && !IsBoss)
            {
                // Slowdowns multiply: two enemies with a rate of 0.3 leave 0.7 * 0.7 = 0.49 of the
                // speed. The clamp keeps the factor from turning negative.
                controller.curSpeed *= 1 - Math.Clamp(definition.AttribSlowDownRate, 0, 1);
                if (!isPressing) Game.LevelM.ModifyEnemiesAtPlayer(1);
                isPressing = true;
            }
        }
        if (definition.StopsPlayer()) controller.curSpeed = 0;
        return true;
    }

    protected override void EndContactWithHero()
    {
        // Takes back only this enemy's own count, so repeated calls without contact change
        // nothing.
        if (isPressing) Game.LevelM.ModifyEnemiesAtPlayer(-1);
        isPressing = false;
    }
}
