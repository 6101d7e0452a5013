namespace Tormalyn;

/// <summary>Moves the camera sideways with its target, the hero, and shakes the camera.</summary>
public sealed class CameraFollow : Component
{
    /// <summary>Largest movement of the camera during a shake with an amount of 1, in world units.</summary>
    static readonly Vector3 shakeDistance = new(0.04f, 0.02f, 0.06f);

    /// <summary>Fraction of the target's sideways movement that the camera follows.</summary>
    public float lag = 0.1f;
    public SceneObject? target;
    public Transform? tarPos;
    public bool showCamBounds = true;
    Vector3 origPos;

    public void SetTarget(SceneObject? tar)
    {
        target = tar;
        tarPos = tar?.Transform;
    }

    protected override void OnStart() => origPos = Transform.Position;

    protected override void OnFrame()
    {
        if (tarPos.Exists()) Transform.Position = Transform.Position with { X = origPos.X + tarPos.Position.X * lag };

        if (showCamBounds && Gizmos.IsEnabled && Get<Camera>() is { } camera)
        {
            ZelkUtils.DrawWireCube(camera.VisibleBounds.Center, camera.VisibleBounds.Size, Color.Red);
        }
    }

    /// <summary>
    /// Shakes the camera for a small fraction of <paramref name="duration"/>. At the end of the duration, moves the
    /// camera to its original position, which corrects it if several shakes have overlapped.
    /// </summary>
    public void CameraShake(float amount, float duration) => StartRoutine(Shake(amount, duration));

    IEnumerator<Wait> Shake(float amount, float duration)
    {
        const float shakingFraction = 0.03f;
        float shakeSeconds = duration * shakingFraction;
        StartRoutine(RandomShake.ShakePosition(Camera.Main!.Transform, shakeDistance * amount, shakeSeconds));
        yield return Wait.Seconds(duration);
        Transform.Position = origPos;
    }
}
