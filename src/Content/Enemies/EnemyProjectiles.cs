using static Tormalyn.E.SpellMaterials;

namespace Tormalyn.Content;

/// <summary>
/// Templates for the projectiles of enemies and bosses. Most of them can be destroyed by attacks of a certain material.
/// </summary>
static class EnemyProjectiles
{
    //                       name            destroyed by  radius  seconds per animation loop
    static readonly (string Name, E.SpellMaterials Weakness, float Radius, float LoopSeconds)[] all =
    [
        ("Proj_SpiderSpit",   Physical,  0.22f, 0.4f),
        ("Proj_Arrow",        Physical,  0.16f, 0.4f),
        ("Proj_MudFling",     Physical,  0.26f, 0.4f),
        ("Proj_Spell",        Holy,      0.22f, 0.35f),
        ("Proj_Fireball",     Ice,       0.24f, 0.3f),
        ("Proj_AcidSpit",     Lightning, 0.22f, 0.4f),
        ("Proj_Iceball",      Fire,      0.24f, 0.4f),
        ("Proj_Rock",         Physical,  0.3f,  0.5f),
        ("Proj_Slice",        None,      0.35f, 0.3f),
        ("Proj_DoomSkulls",   Holy,      0.3f,  0.4f),
        ("Proj_WraithMissile", Holy,     0.26f, 0.35f),
        ("Proj_SonicWave",    None,      0.5f,  0.3f),
        ("Proj_GroundPound",  None,      0.5f,  0.3f),
    ];

    public static void Register(string path)
    {
        foreach (var (name, weakness, radius, loopSeconds) in all)
            Resources.Add(path + name, () => CreateTemplate(name, weakness, radius, loopSeconds));
    }

    static Node CreateTemplate(string name, E.SpellMaterials weakness, float radius, float loopSeconds) => new(name)
    {
        With<CircleCollider>(circle => circle.Radius = radius),
        With<EnemyProjectile>(projectile => projectile.weakness = weakness),
        With<SpriteRenderer>(s => s.Sprite = name + "_0"),
        With<Animator>(a => a.Clips = [new("Fly", name, loopSeconds) { Loops = true }]),
        // Projectiles fly in front of all characters on the ground.
        With<SortOnLayer>(s => s.offSetY = -1),
    };
}
