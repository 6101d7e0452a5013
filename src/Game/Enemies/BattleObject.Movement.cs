namespace Tormalyn;

/// <summary>Its way down the road, from place to place.</summary>
public partial class BattleObject
{
    /// <summary>Its feet.</summary>
    public Vector3 GetPivotPosition()
    {
        var place = Transform.Position;
        return collider is null ? place : place with { Y = place.Y - collider.Bounds.Extents.Y };
    }

    /// <summary>As fast as it is on this part of its way, less what slows it down.</summary>
    public float GetModifiedSpeed()
    {
        var speeds = moveData.positionSpeed;
        float pace = moveIndex < speeds.Length ? speeds[moveIndex] : 1;
        float slow = enemy?.statusAttribs[(int)E.StatusEffects.Slow] ?? 0;
        return MathF.Max((curSpeed + slow) * pace, 0);
    }

    /// <summary>One step on the way. True when it is there.</summary>
    public bool MoveToward(float speed, Vector3 target)
    {
        var way = target - GetPivotPosition();
        float distance = way.Length();
        bool hasArrived = distance < moveThreshold;
        if (IsBoss)
        {
            if (hasArrived) canMove = false;
            else if (canMove && isAlive)
            {
                if (bossCon is { deathEffectBegun: true }) return true;
                // Bosses rush off and come to rest gently.
                Transform.Translate(way * (speed * Game.Clock.deltaTime), inWorld: true);
            }
            return hasArrived;
        }
        if (!hasArrived && canMove && isAlive && distance > 1e-5f)
            Transform.Translate(way * (MathF.Min(speed * Game.Clock.deltaTime, distance) / distance), inWorld: true);
        canMove = !hasArrived;
        return hasArrived;
    }

    /// <summary>On to the next place. True when there is none, or when an enemy stays where it is.</summary>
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
        // No place at all stands for the hero, where he is now.
        if (!IsBoss && curTarget is { X: 0, Z: 0 }) curTarget = Hero.goPlayer.Transform.Position;
        if (bossCon?.boss.activeState is { } mood) mood.moveActionCount = 0;
        return false;
    }

    protected void MoveWithWorld()
    {
        if (Hero.useRelativeSpeed) Transform.Translate(new Vector3(0, -Hero.RelativeSpeed * Game.Clock.deltaTime, 0), inWorld: true);
        // What is dead touches nothing, also not the line below the view.
        if (!isAlive && !IsBoss && Transform.Position.Y < Game.dummyDeath.Position.Y) KillEnemy();
    }
}
