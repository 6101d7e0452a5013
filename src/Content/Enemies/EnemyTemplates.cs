using static Tormalyn.Content.EnemyBody;

namespace Tormalyn.Content;

/// <summary>
/// Templates for everything that the hero can attack or collect, except for bosses. The abilities and strengths of
/// enemies are defined in <see cref="BattleObjectData"/>.
/// </summary>
public static class EnemyTemplates
{
    const string path = "Prefabs/Enemy/";

    /// <summary>Colliders in the same group don't push each other away, so enemies can overlap.</summary>
    const int enemyGroup = 1;

    /// <summary>Ids of the enemies in <see cref="BattleObjectData"/>, by type of body.</summary>
    static readonly (EnemyBody Body, int[] Ids)[] enemies =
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

    /// <summary>Ids of two enemies whose animations differ from those of the others.</summary>
    const int iceBlock = 84, smallGoblinKing = 54;

    public static void Register()
    {
        foreach (var (body, ids) in enemies)
        {
            foreach (int id in ids) Add(id, () => Enemy(id, body, body.CreateClips(GetSpriteName(id))));
        }

        // The ice block is a single sprite without legs, so it slides.
        Add(iceBlock, () =>
            Enemy(iceBlock, EnemyBody.Steady, EnemyBody.Steady.CreateSlidingClips(GetSpriteName(iceBlock))));
        // This goblin uses the sprites of the goblin king (boss 20), at half their size. It skips the sprite before the
        // blow, in which the king's eyes flash.
        Add(smallGoblinKing, () =>
        {
            var clips = EnemyBody.Heavy.CreateClips("boss_20", windUpFrames: 3, blowFrame: 4);
            return Enemy(smallGoblinKing, EnemyBody.Heavy, clips, scale: 0.5f);
        });

        foreach (int id in obstacles) Add(id, () => Obstacle(id));
        foreach (int id in pickups) Add(id, () => Pickup(id));
        Resources.Add(path + "Enemy_PH", () => Placeholder);
        Resources.Add(path + "CollectItem", () => CollectItemTemplate.CollectItem);
        Resources.Add(path + "FallenBody", () => FallenBody);
        EnemyProjectiles.Register(path);
    }

    static void Add(int id, Func<Node> createTemplate) => Resources.Add(path + GetObjectName(id), createTemplate);

    static string GetObjectName(int id) => "Enemy_" + id;
    static string GetSpriteName(int id) => "enemy_" + id;

    /// <summary>An enemy. Its position is the center of its body, and its sprite starts at its feet.</summary>
    static Node Enemy(int id, EnemyBody body, Clip[] clips, float scale = 1) => new(GetObjectName(id), tag: "Enemy")
    {
        With<BoxCollider>(box =>
        {
            box.Size = new(body.Width, body.Height);
            box.CollisionGroup = enemyGroup;
        }),
        With<Enemy>(),
        new("sprite", at: (0, -body.Height / 2), scale: scale)
        {
            With<SpriteRenderer>(s => s.Sprite = clips[0].SpritePrefix + "_0"),
            With<Animator>(a => a.Clips = clips),
            With<SortOnLayer>(s => s.useParentTransform = true),
            new("dummyHPBar", at: (0, (body.Height + 0.45f) / scale)),
            new("attackSymbol", at: (0, (body.Height + 0.75f) / scale)),
        },
    };

    /// <summary>An object that the hero can destroy, such as a bush. Its remains stay on the ground.</summary>
    static Node Obstacle(int id) => new(GetObjectName(id), tag: "Enemy")
    {
        With<BoxCollider>(box =>
        {
            box.Size = new(1, 0.9f);
            box.CollisionGroup = enemyGroup;
        }),
        With<Enemy>(),
        new("sprite", at: (0, -0.45f))
        {
            With<SpriteRenderer>(s => s.Sprite = GetSpriteName(id) + "_idle_0"),
            With<SortOnLayer>(s => s.useParentTransform = true),
            new("dummyHPBar", at: (0, 1.2f)),
        },
        new("sprite_death", at: (0, -0.45f), active: false)
        {
            With<SpriteRenderer>(s => s.Sprite = GetSpriteName(id) + "_death"),
            // The remains are drawn behind the characters, so that characters can walk over them.
            With<SortOnLayer>(s =>
            {
                s.useParentTransform = true;
                s.offSetY = 1;
            }),
        },
    };

    /// <summary>An item on the road. Its tag "Item" keeps projectiles from aiming at it.</summary>
    static Node Pickup(int id) => new(GetObjectName(id), tag: "Item")
    {
        With<BoxCollider>(box =>
        {
            box.Size = new(0.7f, 0.7f);
            box.CollisionGroup = enemyGroup;
        }),
        With<Enemy>(),
        new("sprite", at: (0, -0.35f))
        {
            With<SpriteRenderer>(s => s.Sprite = GetSpriteName(id) + "_idle_0"),
            With<SortOnLayer>(s => s.useParentTransform = true),
        },
    };

    /// <summary>A question mark that replaces enemies without a template.</summary>
    static Node Placeholder => new("Enemy_PH", tag: "Enemy")
    {
        With<BoxCollider>(box =>
        {
            box.Size = new(0.8f, 1);
            box.CollisionGroup = enemyGroup;
        }),
        With<Enemy>(),
        new("sprite") { With<SpriteRenderer>(s => s.Sprite = "questionMark") },
    };

    static Node FallenBody => new("FallenBody")
    {
        With<FallenBody>(),
        // The body flies in front of the coins, so that the player sees its face.
        With<SpriteRenderer>(s => s.Order = EffectTemplates.CoinOrder + 1),
    };
}
