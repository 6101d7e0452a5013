namespace Tormalyn;

/// <summary>
/// A bomb that the hero throws. It grows and then shrinks, as if it flew toward the camera and fell back, and explodes
/// on the ground.
/// </summary>
public sealed class ObjectLauncher : Component
{
    const string defaultExplosion = "Explosion", explosionFolder = "Prefabs/FX/";

    /// <summary>The distances after which the bomb begins to fall, and after which it reaches the ground.</summary>
    const float riseDistance = 1.17f, groundDistance = 3.9f;
    const float startScale = 0.5f, growthPerSecond = 1.5f, shrinkPerSecond = 2, deceleration = 3;

    public float damage;
    float speed, accel, distance, scale;

    /// <summary>The scale of the explosion.</summary>
    float size;

    string explosionPrefab = defaultExplosion;
    Collider collider;

    public void SetValues(float damage, float speed, float force, float explosionSize, string explosionPrefab)
    {
        this.damage = damage;
        this.speed = speed;
        accel = force;
        size = explosionSize;
        this.explosionPrefab = RegisterExplosion(explosionPrefab);
    }

    /// <summary>Creates an explosion in advance, so that the first bomb of a run explodes without delay.</summary>
    public static void PreloadExplosion(string name) => Game.GenericFill<Explosion>(RegisterExplosion(name), 1);

    protected override void OnCreate() => collider = Get<Collider>()!;

    protected override void OnEnable()
    {
        collider.Enabled = false;
        distance = 0;
        SetScale(startScale);
    }

    protected override void OnFrame()
    {
        float deltaTime = Game.Clock.deltaTime;
        accel -= deceleration * deltaTime;
        float step = -speed * accel * deltaTime;

        float scalePerSecond = distance < riseDistance ? growthPerSecond : -shrinkPerSecond;
        SetScale(scale + scalePerSecond * deltaTime);
        distance += MathF.Abs(step);
        if (distance >= groundDistance) collider.Enabled = true;
        Transform.Translate(new Vector3(0, step, 0));
    }

    protected override void OnEnter(Collider other)
    {
        if (other.Tag != "Ground") return;

        var explosion = Game.GetGeneric<Explosion>(explosionPrefab, Transform.Position, Quaternion.Identity);
        explosion?.SetValues(damage, size);
        Game.GenericDead(this, Object.Name);
    }

    void SetScale(float scale)
    {
        this.scale = scale;
        Transform.LocalScale = new Vector3(scale, scale, 1);
    }

    /// <summary>
    /// Registers the template of an explosion. Returns its name, or the default one for an empty name.
    /// </summary>
    static string RegisterExplosion(string name)
    {
        if (name == "") name = defaultExplosion;
        Game.AddGenericPrefabToDic<Explosion>(explosionFolder, name);
        return name;
    }
}
