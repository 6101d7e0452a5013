namespace Tormalyn;

/// <summary>Movement along a path, which is a list of positions on the road.</summary>
public partial class BattleObject
{
    /// <summary>Returns the position of the object's feet.</summary>
    public Vector3 GetPivotPosition()
    {
        var position = Transform.Position;
        return collider is null ? position : position with { Y = position.Y - collider.Bounds.Extents.Y };
    }

    /// <summary>Returns the speed on the current part of the path, including slowing effects.</summary>
    public float GetModifiedSpeed()
    {
        var speedFactors = moveData.positionSpeed;
        float speedFactor = moveIndex < speedFactors.Length ? speedFactors[moveIndex] : 1;
        float slowEffect = enemy?.statusAttribs[(int)E.StatusEffects.Slow] ?? 0;
        return MathF.Max((curSpeed + slowEffect) * speedFactor, 0);
    }

    /// <summary>Moves the object toward a position in this frame. Returns true if it has arrived there.</summary>
    public bool MoveToward(float speed, Vector3 target)
    {
        var toTarget = target - GetPivotPosition();
        float distance = toTarget.Length();
        bool hasArrived = distance < moveThreshold;

        if (IsBoss)
        {
            if (hasArrived)
            {
                canMove = false;
            }
            else if (canMove && isAlive)
            {
                if (bossCon is { deathEffectBegun: true }) return true;

                // The speed is proportional to the distance, so bosses start fast and slow down before they arrive.
                Transform.Translate(toTarget * (speed * Game.Clock.deltaTime), inWorld: true);
            }

            return hasArrived;
        }

        if (!hasArrived && canMove && isAlive && distance > 1e-5f)
        {
            float step = MathF.Min(speed * Game.Clock.deltaTime, distance);
            Transform.Translate(toTarget * (step / distance), inWorld: true);
        }

        canMove = !hasArrived;
        return hasArrived;
    }

    /// <summary>
    /// Sends the object to the next position of its path. Returns true if the object has reached the end of the path,
    /// or the position at which it has to stop.
    /// </summary>
    public bool IncrementMovePos()
    {
        if (enemy is null) return false;

        canMove = true;
        didRangeAttack = false;
        moveTimer = 0;
        moveIndex = Math.Min(moveIndex + 1, curMovePos.Length);

        if (moveData.stopIndex != -1 && moveIndex >= moveData.stopIndex)
        {
            stopMovement = true;
            return !IsBoss;
        }

        if (moveIndex == curMovePos.Length)
        {
            bossCon?.boss.activeState?.FinishedMoving();
            return true;
        }

        curTarget = curMovePos[moveIndex];
        // A path position with an X and Z of 0 means the hero's current position.
        if (!IsBoss && curTarget is { X: 0, Z: 0 }) curTarget = Hero.goPlayer.Transform.Position;
        if (bossCon?.boss.activeState is { } bossState) bossState.moveActionCount = 0;
        return false;
    }

    /// <summary>Scrolls the object with the road. Removes a dead object when it leaves the screen.</summary>
    protected void MoveWithWorld()
    {
        if (Hero.useRelativeSpeed)
        {
            float distance = Hero.RelativeSpeed * Game.Clock.deltaTime;
            Transform.Translate(new Vector3(0, -distance, 0), inWorld: true);
        }

        // Below the screen, living objects touch a trigger that removes them. The colliders of dead ones are off.
        if (isAlive || IsBoss) return;

        bool isBelowScreen = Transform.Position.Y < Game.dummyDeath.Position.Y;
        if (isBelowScreen) KillEnemy();
    }
}
