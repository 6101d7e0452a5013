namespace Tormalyn;

/// <summary>Turns about all its axes, each about as fast as it says.</summary>
public sealed class RotateMesh : Component
{
    /// <summary>Degrees a second.</summary>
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

/// <summary>Turns on the screen, and another object with it.</summary>
public sealed class RotateObject2D : Component
{
    /// <summary>Degrees a second, and by how many percent of that they differ.</summary>
    public float rotateSpeed, variance;
    public SceneObject? linkedObject;
    float newSpeed;

    protected override void OnStart() => newSpeed = rotateSpeed + rotateSpeed * Rng.Range(-variance, variance) / 100;

    protected override void OnFrame()
    {
        Turn(Transform);
        if (linkedObject.Exists()) Turn(linkedObject.Transform);
    }

    /// <summary>Up to a degree a second faster or slower, as this one is turned.</summary>
    void Turn(Transform other) => other.Rotate(new Vector3(0, 0, (Transform.Rotation.Z + newSpeed) * Game.Clock.deltaTime));
}
