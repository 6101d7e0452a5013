using static Tormalyn.E.SpellMaterials;

namespace Tormalyn.Content;

/// <summary>What enemies and bosses throw. Some of it can be struck, burnt or frozen out of the air.</summary>
static class EnemyProjectiles
{
    //                       picture          destroyed by  reach   seconds for a round
    static readonly (string Name, E.SpellMaterials Weakness, float Reach, float Round)[] all =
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
        foreach (var (name, weakness, reach, round) in all)
            Resources.Add(path + name, () => new Node(name)
            {
                With<CircleCollider>(circle => circle.Radius = reach),
                With<EnemyProjectile>(shot => shot.weakness = weakness),
                With<SpriteRenderer>(s => s.Sprite = name + "_0"),
                With<Animator>(a => a.Clips = [new("Fly", name, round) { Loops = true }]),
                // It flies above the heads of those on the ground.
                With<SortOnLayer>(s => s.offSetY = -1),
            });
    }
}
