namespace Tormalyn;

/// <summary>
/// One of many bombs that fall from the sky. Each one is drawn large at first and becomes smaller, as if it fell away
/// from the camera, and explodes on the ground.
/// </summary>
public sealed class BombBrigade : Component
{
    const float startScale = 8, shrinkPerSecond = 10, deceleration = 3;

    /// <summary>The scale at which the bomb reaches the ground.</summary>
    const float groundScale = 0.6f;

    public float damage;
    float speed, force, timer;

    /// <summary>The scale of the explosion.</summary>
    float size;

    Collider collider;
    SpriteRenderer? renderer;

    /// <param name="force">A factor for the speed, which decreases while the bomb falls.</param>
    public void SetValues(float damage, float speed, float force, float explosionSize)
    {
        this.damage = damage;
        this.speed = speed;
        this.force = force;
        size = explosionSize;
    }

    protected override void OnCreate()
    {
        collider = Get<Collider>()!;
        renderer = Find("picture")?.Get<SpriteRenderer>();
    }

    protected override void OnEnable()
    {
        collider.Enabled = false;
        timer = 0;
        SetScale(startScale);
    }

    protected override void OnFrame()
    {
        float deltaTime = Game.Clock.deltaTime;
        force -= deceleration * deltaTime;
        timer += deltaTime;

        float scale = startScale - timer * shrinkPerSecond;
        SetScale(scale);
        if (scale < groundScale) collider.Enabled = true;
        Transform.Translate(new Vector3(0, -speed * force * deltaTime, 0));
    }

    protected override void OnEnter(Collider other)
    {
        if (other.Tag != "Ground") return;

        var explosion = Game.GetGeneric<Explosion>("Explosion", Transform.Position, Quaternion.Identity);
        explosion?.SetValues(damage, size);
        Game.GenericDead(this, Object.Name);
    }

    /// <summary>Scales the bomb. A large bomb is transparent, so that the objects under it stay visible.</summary>
    void SetScale(float scale)
    {
        Transform.LocalScale = new Vector3(scale, scale, 1);
        if (renderer is null) return;

        float alpha = Math.Clamp(1.15f - scale / startScale, 0, 1);
        renderer.Color = Color.White.WithAlpha(alpha);
    }
}
