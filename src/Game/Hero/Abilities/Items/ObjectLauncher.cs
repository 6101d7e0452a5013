namespace Tormalyn;

/// <summary>
/// A bomb that the hero throws: he swings back, it rises toward the eye and comes down some steps ahead, where it
/// bursts.
/// </summary>
public sealed class ObjectLauncher : Component
{
    const string plainExplosion = "Explosion", explosions = "Prefabs/FX/";

    /// <summary>Units of its way until it begins to fall, and until it lies on the ground.</summary>
    const float rises = 1.17f, lands = 3.9f;
    const float firstSize = 0.5f, grows = 1.5f, shrinks = 2, gravity = 3;

    public float damage;
    float speed, accel, size, way, scale;
    string explosionPrefab = plainExplosion;
    Collider collider;

    protected override void OnCreate() => collider = Get<Collider>()!;

    protected override void OnEnable()
    {
        collider.Enabled = false;
        way = 0;
        Show(firstSize);
    }

    public void SetValues(float damage, float speed, float force, float explosionSize, string explosionPrefab)
    {
        (this.damage, this.speed, accel, size) = (damage, speed, force, explosionSize);
        this.explosionPrefab = Known(explosionPrefab);
    }

    /// <summary>So that the first one doesn't have to be made while it bursts.</summary>
    public static void PreloadExplosion(string name) => Game.GenericFill<Explosion>(Known(name), 1);

    static string Known(string name)
    {
        if (name == "") name = plainExplosion;
        Game.AddGenericPrefabToDic<Explosion>(explosions, name);
        return name;
    }

    protected override void OnFrame()
    {
        float passed = Game.Clock.deltaTime;
        accel -= gravity * passed;
        float step = -speed * accel * passed;
        Show(scale + (way < rises ? grows : -shrinks) * passed);
        way += MathF.Abs(step);
        if (way >= lands) collider.Enabled = true;
        Transform.Translate(new Vector3(0, step, 0));
    }

    void Show(float scale)
    {
        this.scale = scale;
        Transform.LocalScale = new Vector3(scale, scale, 1);
    }

    protected override void OnEnter(Collider other)
    {
        if (other.Tag != "Ground") return;
        Game.GetGeneric<Explosion>(explosionPrefab, Transform.Position, Quaternion.Identity)?.SetValues(damage, size);
        Game.GenericDead(this, Object.Name);
    }
}
