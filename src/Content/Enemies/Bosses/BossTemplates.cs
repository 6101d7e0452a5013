namespace Tormalyn.Content;

/// <summary>
/// Templates for the nine bosses. They define the size of each boss and when its attacks hit. What a boss does is
/// defined by its <see cref="Boss"/> component.
/// </summary>
public static partial class BossTemplates
{
    /// <summary>Colliders in the same group don't push each other away, so enemies can overlap.</summary>
    const int enemyGroup = 1;

    public static void Register()
    {
        Add<BossGoblinKing>(20, goblinKing);
        Add<BossBat>(21, bat);
        Add<BossOozeQueen>(22, oozeQueen);
        Add<BossSwampMonster>(23, swampMonster);
        Add<BossDemon>(24, demonKnight);
        Add<BossLich>(25, lich, children: [LichEyes, LichStare]);
        Add<BossWraith>(99, wraith);
        Add<BossStoneDragon>(107, stoneDragon, boss => boss.bossData = CreateStoneDragonData());
        Add<BossCaptain>(108, captain);
    }

    static void Add<T>(int id, BossBody body, Action<T>? setUp = null, Node[]? children = null) where T : Boss, new() =>
        Resources.Add("Prefabs/Enemy/Enemy_" + id, () => CreateTemplate(id, body, setUp, children ?? []));

    static Node CreateTemplate<T>(int id, BossBody body, Action<T>? setUp, Node[] children) where T : Boss, new() =>
        new("Enemy_" + id, tag: "Enemy")
        {
            With<BoxCollider>(box =>
            {
                box.Size = new(body.Width, body.Height);
                box.Offset = new(0, -body.DistanceBelowPosition);
                box.CollisionGroup = enemyGroup;
            }),
            With<Enemy>(),
            With<BossController>(),
            With(setUp),
            // The sprite starts at the feet of the boss.
            new("sprite", at: (0, -body.Height / 2 - body.DistanceBelowPosition), scale: body.Size)
            {
                With<SpriteRenderer>(s => s.Sprite = $"boss_{id}_idle_0"),
                With<Animator>(a => a.Clips = body.CreateClips("boss_" + id)),
                With<BossAnimEvent>(),
                With<SortOnLayer>(s => s.useParentTransform = true),
                new("dummyHPBar", at: (0, body.Height / body.Size)),
                Each(children),
            },
        };
}
