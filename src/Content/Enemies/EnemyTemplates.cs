using static Tormalyn.Content.EnemyBody;

namespace Tormalyn.Content;

/// <summary>
/// The bodies of all that the hero meets on the road but the bosses. What they can do stands in the table of battle
/// objects.
/// </summary>
public static class EnemyTemplates
{
    const string path = "Prefabs/Enemy/";

    /// <summary>Bodies on the road pass through each other.</summary>
    const int crowd = 1;

    /// <summary>Those who come as they are drawn, by their ids in <see cref="BattleObjectData"/>.</summary>
    static readonly (EnemyBody Body, int[] Ids)[] foes =
    [
        (Small,  [4, 62, 77, 111]),
        (Light,  [2, 5, 8, 9, 14, 27, 55, 76, 87, 93, 96, 98, 100, 110]),
        (Steady, [3, 12, 13, 16, 18, 29, 41, 42, 60, 64, 67, 68, 75, 79, 92, 95, 97]),
        (Heavy,  [11, 17, 28, 59, 66, 85, 86, 91, 105, 109]),
        (Winged, [10, 19, 26, 30, 39, 40, 56, 57, 101, 102, 106]),
        (Airy,   [6, 15, 61, 63, 78]),
        (Beast,  [7, 58, 65, 103, 104]),
    ];

    static readonly int[] obstacles =
        [0, 1, 43, 44, 45, 46, 47, 48, 49, 50, 51, 52, 69, 70, 71, 72, 73, 74, 80, 81, 82, 83, 88, 89, 90, 94];
    static readonly int[] pickups = [31, 32, 33, 34, 35, 36, 37, 38, 53];

    public static void Register()
    {
        foreach (var (body, ids) in foes)
            foreach (int id in ids) Add(id, () => Foe(Name(id), body, body.CreateClips(Picture(id))));
        // The chunk of ice has no legs.
        Add(84, () => Foe(Name(84), Steady, Steady.CreateSlidingClips(Picture(84))));
        // In the hordes of goblins runs one who only looks like their king.
        Add(54, () => Foe(Name(54), Heavy, Heavy.CreateClips("boss_20"), 0.5f));
        foreach (int id in obstacles) Add(id, () => Obstacle(id));
        foreach (int id in pickups) Add(id, () => Pickup(id));
        Resources.Add(path + "Enemy_PH", () => Unknown);
        Resources.Add(path + "CollectItem", () => CollectItemTemplate.Pickup);
        Resources.Add(path + "FallenBody", () => Fallen);
        EnemyProjectiles.Register(path);
    }

    static void Add(int id, Func<Node> template) => Resources.Add(path + Name(id), template);
    static string Name(int id) => "Enemy_" + id;
    static string Picture(int id) => "enemy_" + id;

    /// <summary>Its own place is the middle of the body; it stands half its height below.</summary>
    static Node Foe(string name, EnemyBody body, Clip[] clips, float scale = 1) => new(name, tag: "Enemy")
    {
        With<BoxCollider>(box =>
        {
            box.Size = new(body.Width, body.Height);
            box.CollisionGroup = crowd;
        }),
        With<Enemy>(),
        new("sprite", at: (0, -body.Height / 2), scale: scale)
        {
            With<SpriteRenderer>(s => s.Sprite = clips[0].Frames + "_0"),
            With<Animator>(a => a.Clips = clips),
            With<SortOnLayer>(s => s.useParentTransform = true),
            new("dummyHPBar", at: (0, (body.Height + 0.45f) / scale)),
            new("attackSymbol", at: (0, (body.Height + 0.75f) / scale)),
        },
    };

    /// <summary>Breaks into what lies there afterwards.</summary>
    static Node Obstacle(int id) => new(Name(id), tag: "Enemy")
    {
        With<BoxCollider>(box =>
        {
            box.Size = new(1, 0.9f);
            box.CollisionGroup = crowd;
        }),
        With<Enemy>(),
        new("sprite", at: (0, -0.45f))
        {
            With<SpriteRenderer>(s => s.Sprite = Picture(id) + "_idle_0"),
            With<SortOnLayer>(s => s.useParentTransform = true),
            new("dummyHPBar", at: (0, 1.2f)),
        },
        new("sprite_death", at: (0, -0.45f), active: false)
        {
            With<SpriteRenderer>(s => s.Sprite = Picture(id) + "_death"),
            // Whoever comes along walks over it.
            With<SortOnLayer>(s =>
            {
                s.useParentTransform = true;
                s.offSetY = 1;
            }),
        },
    };

    /// <summary>No missile is meant for it.</summary>
    static Node Pickup(int id) => new(Name(id), tag: "Item")
    {
        With<BoxCollider>(box =>
        {
            box.Size = new(0.7f, 0.7f);
            box.CollisionGroup = crowd;
        }),
        With<Enemy>(),
        new("sprite", at: (0, -0.35f))
        {
            With<SpriteRenderer>(s => s.Sprite = Picture(id) + "_idle_0"),
            With<SortOnLayer>(s => s.useParentTransform = true),
        },
    };

    static Node Unknown => new("Enemy_PH", tag: "Enemy")
    {
        With<BoxCollider>(box =>
        {
            box.Size = new(0.8f, 1);
            box.CollisionGroup = crowd;
        }),
        With<Enemy>(),
        new("sprite") { With<SpriteRenderer>(s => s.Sprite = "questionMark") },
    };

    static Node Fallen => new("FallenBody")
    {
        With<FallenBody>(),
        With<SpriteRenderer>(),
        With<SortOnLayer>(s => s.offSetY = 0.5f),
    };
}
