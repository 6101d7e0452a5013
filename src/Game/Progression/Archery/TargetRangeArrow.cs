namespace Tormalyn;

/// An arrow of the archery range.
public class TargetRangeArrow : Component
{
    const float gravity = 9.81f;

    public Vector3 Velocity;
    public float Lifetime = 10;
    public Action<TargetRangeArrow>? OnDead;

    /// It flies on through targets.
    public bool PassThrough;

    /// It has bounced off and comes down again.
    public bool IsFalling;

    float _LifeTimer;

    /// From now on.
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

    /// Turns over as it falls.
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
