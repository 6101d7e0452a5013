namespace Tormalyn;

/// <summary>
/// A path along which an enemy moves. For each point, it defines how long the enemy waits there, how fast he goes
/// there, and whether he attacks from there.
/// </summary>
public class MovementDef(
    Vector3[] movePos, float[] positionDelay, float[] positionSpeed, bool[] rangeAttack, int stopIndex)
{
    public Vector3[] movePos = movePos;
    public float[] positionDelay = positionDelay, positionSpeed = positionSpeed;
    public bool[] rangeAttack = rangeAttack;

    /// <summary>The index of the point where the enemy stops, or -1 if he doesn't stop.</summary>
    public int stopIndex = stopIndex;
}
