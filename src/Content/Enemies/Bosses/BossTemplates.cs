namespace Tormalyn.Content;

/// <summary>
/// The bodies of the nine bosses. What they do there stands in the rules; here is how large they are and when their
/// blows land.
/// </summary>
public static partial class BossTemplates
{
    /// <summary>Bodies on the road pass through each other.</summary>
    const int crowd = 1;

    public static void Register()
    {
        Add<BossGoblinKing>(20, King);
        Add<BossBat>(21, Bat);
        Add<BossOozeQueen>(22, Queen);
        Add<BossSwampMonster>(23, Swamp);
        Add<BossDemon>(24, Knight);
        Add<BossLich>(25, Lich, parts: [Eyes, Stare]);
        Add<BossWraith>(99, Wraith);
        Add<BossStoneDragon>(107, Dragon, boss => boss.bossData = DragonMoods);
        Add<BossCaptain>(108, Captain);
    }

    static void Add<T>(int id, BossBody body, Action<T>? setUp = null, Node[]? parts = null) where T : Boss, new() =>
        Resources.Add("Prefabs/Enemy/Enemy_" + id, () => Body(id, body, setUp, parts ?? []));

    /// <summary>
    /// Its own place is the middle of the body, or above it for those who hang low; from there half its height down is
    /// what reaches its places.
    /// </summary>
    static Node Body<T>(int id, BossBody body, Action<T>? setUp, Node[] parts) where T : Boss, new() => new("Enemy_" + id, tag: "Enemy")
    {
        With<BoxCollider>(box =>
        {
            box.Size = new(body.Width, body.Height);
            box.Offset = new(0, -body.DistanceBelowPosition);
            box.CollisionGroup = crowd;
        }),
        With<Enemy>(),
        With<BossController>(),
        With(setUp),
        new("sprite", at: (0, -body.Height / 2 - body.DistanceBelowPosition), scale: body.Size)
        {
            With<SpriteRenderer>(s => s.Sprite = $"boss_{id}_idle_0"),
            With<Animator>(a => a.Clips = body.CreateClips("boss_" + id)),
            With<BossAnimEvent>(),
            With<SortOnLayer>(s => s.useParentTransform = true),
            new("dummyHPBar", at: (0, body.Height / body.Size)),
            Each(parts),
        },
    };
}
