namespace Tormalyn;

/// <summary>A way to walk: where to, how long to wait there, how fast, and whether to attack from there.</summary>
public class MovementDef(Vector3[] movePos, float[] positionDelay, float[] positionSpeed, bool[] rangeAttack, int stopIndex)
{
    public Vector3[] movePos = movePos;
    public float[] positionDelay = positionDelay, positionSpeed = positionSpeed;
    public bool[] rangeAttack = rangeAttack;

    /// <summary>The point where the walk ends; -1 for never.</summary>
    public int stopIndex = stopIndex;
}
