namespace Tormalyn;

/// <summary>An arrow that the hero shoots in the archery minigame.</summary>
public class TargetRangeArrow : Component
{
    const float gravity = 9.81f;

    public Vector3 Velocity;
    public float Lifetime = 10;
    public Action<TargetRangeArrow>? OnDead;

    /// <summary>True if the arrow flies through targets instead of stopping at the first one.</summary>
    public bool PassThrough;

    /// <summary>True if the arrow has bounced off the wall and is falling to the ground.</summary>
    public bool IsFalling;

    float _LifeTimer;

    /// <summary>Removes the arrow after this many seconds from now.</summary>
    public void SetLifetime(float value)
    {
        Lifetime = value;
        _LifeTimer = 0;
    }

    /// <summary>Removes the arrow in the next frame.</summary>
    public void Terminate() => SetLifetime(0);

    /// <summary>Rotates the arrow by a random angle while it falls.</summary>
    public IEnumerator<Wait> SmoothRotate()
    {
        float startAngle = Transform.Angle;
        float rotation = Rng.Range(10, 100);
        float duration = Rng.Range(0.3f, 0.8f);

        for (var progress = new TweenProgress(duration); progress.Advance();)
        {
            Transform.Angle = startAngle + rotation * progress.Fraction;
            yield return Wait.Frame;
        }
    }

    protected override void OnFrame()
    {
        _LifeTimer += Time.DeltaTime;
        if (_LifeTimer > Lifetime)
        {
            OnDead?.Invoke(this);
            Game.ZelkDestroy(Object);
            return;
        }

        if (IsFalling) Velocity.Y -= gravity * Time.DeltaTime;
        if (Velocity != Vector3.Zero) Transform.Position += Velocity * Time.DeltaTime;
    }
}
