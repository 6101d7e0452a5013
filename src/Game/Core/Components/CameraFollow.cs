namespace Tormalyn;

/// <summary>Moves the camera a little with the hero, and shakes it.</summary>
public sealed class CameraFollow : Component
{
    static readonly Vector3 reach = new(0.04f, 0.02f, 0.06f);

    /// <summary>How much of the target's way to the side the camera goes along.</summary>
    public float lag = 0.1f;
    public SceneObject? target;
    public Transform? tarPos;
    public bool showCamBounds = true;
    Vector3 origPos;

    public void SetTarget(SceneObject? tar) => (target, tarPos) = (tar, tar?.Transform);

    protected override void OnStart() => origPos = Transform.Position;

    protected override void OnFrame()
    {
        if (tarPos.Exists()) Transform.Position = Transform.Position with { X = origPos.X + tarPos.Position.X * lag };
        if (showCamBounds && Gizmos.IsEnabled && Get<Camera>() is { } camera)
            ZelkUtils.DrawWireCube(camera.VisibleBounds.Center, camera.VisibleBounds.Size, Color.Red);
    }

    /// <summary>A short jolt. After the duration the camera is where it began.</summary>
    public void CameraShake(float amount, float duration) => StartRoutine(Shake(amount, duration));

    IEnumerator<Wait> Shake(float amount, float duration)
    {
        StartRoutine(RandomShake.ShakePosition(Camera.Main!.Transform, reach * amount, duration * 0.03f));
        yield return Wait.Seconds(duration);
        Transform.Position = origPos;
    }
}
