namespace Tormalyn;

/// <summary>Rotates its object around all three axes, at speeds that are chosen at random once.</summary>
public sealed class RotateMesh : Component
{
    /// <summary>Average speed around each axis, and the largest difference from it, in degrees per second.</summary>
    public Vector3 rotateSpeeds, variance;
    Vector3 newSpeed;

    protected override void OnStart()
    {
        var min = rotateSpeeds - variance;
        var max = rotateSpeeds + variance;
        newSpeed = new Vector3(Rng.Range(min.X, max.X), Rng.Range(min.Y, max.Y), Rng.Range(min.Z, max.Z));
    }

    protected override void OnFrame()
    {
        Transform.Rotate(newSpeed * Game.Clock.deltaTime);
    }
}

/// <summary>Rotates its object, and optionally a second one, in the plane of the screen.</summary>
public sealed class RotateObject2D : Component
{
    /// <summary>Average speed, in degrees per second.</summary>
    public float rotateSpeed;

    /// <summary>The largest difference from <see cref="rotateSpeed"/>, in percent.</summary>
    public float variance;
    public SceneObject? linkedObject;
    float newSpeed;

    protected override void OnStart() => newSpeed = rotateSpeed + rotateSpeed * Rng.Range(-variance, variance) / 100;

    protected override void OnFrame()
    {
        RotateByOneFrame(Transform);
        if (linkedObject.Exists()) RotateByOneFrame(linkedObject.Transform);
    }

    void RotateByOneFrame(Transform rotated)
    {
        // The current rotation, a number from -1 to 1, changes the speed by up to one degree per second.
        float speed = Transform.Rotation.Z + newSpeed;
        rotated.Rotate(new Vector3(0, 0, speed * Game.Clock.deltaTime));
    }
}
