namespace Tormalyn;

/// Turns about all its axes, each about as fast as it says.
public sealed class RotateMesh : Component
{
    /// Degrees a second.
    public Vector3 rotateSpeeds, variance;
    Vector3 newSpeed;

    protected override void OnStart()
    {
        var (low, high) = (rotateSpeeds - variance, rotateSpeeds + variance);
        newSpeed = new Vector3(Rng.Range(low.X, high.X), Rng.Range(low.Y, high.Y), Rng.Range(low.Z, high.Z));
    }

    protected override void OnFrame()
    {
        Transform.Rotate(newSpeed * Game.Clock.deltaTime);
    }
}

/// Turns on the screen, and another object with it.
public sealed class RotateObject2D : Component
{
    /// Degrees a second, and by how many percent of that they differ.
    public float rotateSpeed, variance;
    public SceneObject? linkedObject;
    float newSpeed;

    protected override void OnStart() => newSpeed = rotateSpeed + rotateSpeed * Rng.Range(-variance, variance) / 100;

    protected override void OnFrame()
    {
        Turn(Transform);
        if (linkedObject.Exists()) Turn(linkedObject.Transform);
    }

    /// Up to a degree a second faster or slower, as this one is turned.
    void Turn(Transform other) => other.Rotate(new Vector3(0, 0, (Transform.Rotation.Z + newSpeed) * Game.Clock.deltaTime));
}
