namespace Tormalyn;

/// <summary>An arrow of the archery range.</summary>
public class TargetRangeArrow : Component
{
    const float gravity = 9.81f;

    public Vector3 Velocity;
    public float Lifetime = 10;
    public Action<TargetRangeArrow>? OnDead;

    /// <summary>It flies on through targets.</summary>
    public bool PassThrough;

    /// <summary>It has bounced off and comes down again.</summary>
    public bool IsFalling;

    float _LifeTimer;

    /// <summary>From now on.</summary>
    public void SetLifetime(float value) => (Lifetime, _LifeTimer) = (value, 0);
    public void Terminate() => SetLifetime(0);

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

    /// <summary>Turns over as it falls.</summary>
    public IEnumerator<Wait> SmoothRotate()
    {
        float from = Transform.Angle, by = Rng.Range(10, 100), seconds = Rng.Range(0.3f, 0.8f);
        for (var way = new TweenProgress(seconds); way.Advance();)
        {
            Transform.Angle = from + by * way.Fraction;
            yield return Wait.Frame;
        }
    }
}
