namespace Tormalyn;

/// <summary>
/// One of many small bombs that come down from above: it is huge when it is near the eye, and smaller the nearer it is
/// to the ground.
/// </summary>
public sealed class BombBrigade : Component
{
    const float firstSize = 8, shrinks = 10, landsAt = 0.6f, brake = 3;

    public float damage;
    float speed, force, size, timer;
    Collider collider;
    SpriteRenderer? picture;

    protected override void OnCreate() => (collider, picture) = (Get<Collider>()!, Find("picture")?.Get<SpriteRenderer>());

    protected override void OnEnable()
    {
        collider.Enabled = false;
        timer = 0;
        Show(firstSize);
    }

    /// <summary>So near to the eye one sees through it, and whoever is under it stays in sight.</summary>
    void Show(float scale)
    {
        Transform.LocalScale = new Vector3(scale, scale, 1);
        if (picture is not null) picture.Color = Color.White.WithAlpha(Math.Clamp(1.15f - scale / firstSize, 0, 1));
    }

    public void SetValues(float damage, float speed, float force, float explosionSize) =>
        (this.damage, this.speed, this.force, size) = (damage, speed, force, explosionSize);

    protected override void OnFrame()
    {
        float passed = Game.Clock.deltaTime;
        force -= brake * passed;
        timer += passed;
        float scale = firstSize - timer * shrinks;
        Show(scale);
        if (scale < landsAt) collider.Enabled = true;
        Transform.Translate(new Vector3(0, -speed * force * passed, 0));
    }

    protected override void OnEnter(Collider other)
    {
        if (other.Tag != "Ground") return;
        Game.GetGeneric<Explosion>("Explosion", Transform.Position, Quaternion.Identity)?.SetValues(damage, size);
        Game.GenericDead(this, Object.Name);
    }
}
