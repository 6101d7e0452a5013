namespace Tormalyn.Content;

/// <summary>
/// The archery range: a meadow, straw at its far end, four rails with targets in between, and the bow.
/// </summary>
public static class ArcheryRange
{
    const string arrow = "Prefabs/Minigame/TargetPractice/mini_TP_Arrow_metal";

    /// <summary>The middle of the view and its lower left corner, from which the meadow is drawn.</summary>
    const float left = -3.84f, bottom = -2.52f;

    const float bowY = 0, wallY = 5.9f, railLength = 6.4f;

    /// <summary>Where each rail runs, and what waits on it. Two of a kind are enough for every round.</summary>
    static readonly (float Y, string[] Targets)[] rails =
    [
        (1.9f, ["Dummy", "Bunny"]),
        (2.9f, ["Basic", "Duck"]),
        (3.9f, ["Dummy", "Duck"]),
        (4.9f, ["Ogre", "Bunny"]),
    ];

    public static void Register()
    {
        Resources.Add(arrow, () => Arrow("mini_TP_Arrow_metal", Color.White));
        Resources.Add(arrow + "_broken_0", () => new("mini_TP_Arrow_metal_broken_0", scale: 0.5f)
        {
            Piece(0.1f, 35), Piece(-0.12f, -50),
        });
    }

    /// <summary>Everything in places of the world.</summary>
    public static Node Scenery => new("range")
    {
        With<TargetRange>(),
        new("meadow", at: (left, bottom)) { Picture("range_loop0", -5000) },
        new("Backwall", at: (0, wallY))
        {
            With<BoxCollider>(box =>
            {
                box.Size = new(12, 0.4f);
                box.Offset = new(0, 0.5f);
            }),
            Each(Enumerable.Range(-3, 7).Select(i => new Node($"bale{i}", at: (i * 1.2f, 0)) { Picture("range_bale", Order(wallY)) })),
        },
        new("ShootStart", at: (0, bowY))
        {
            // The hero brings it along.
            new("bow", active: false)
            {
                Picture("range_bow_0", Order(bowY) - 20),
                With<AnimatedSprite>(bow =>
                {
                    bow.spriteCount = 4;
                    bow.switchRate = 0.05f;
                    bow.repeatTimes = 0;
                    bow.destroyOnFinished = false;
                    bow.playOnAwake = false;
                }),
            },
        },
        new("Tracks") { Each(rails.Select((rail, index) => Rail(index, rail.Y, rail.Targets))) },
        new("GoblinPlush", at: (2.9f, wallY + 0.95f), scale: 0.8f) { Picture("keyItemIcon_16", Order(wallY) + 1) },
    };

    static Node Rail(int index, float y, string[] targets) => new($"track{index}", at: (0, y))
    {
        With<SpriteRenderer>(s =>
        {
            s.Sprite = "range_rail";
            s.Size = new(railLength, 0.12f);
            s.Order = Order(y);
        }),
        Each(targets.Select(kind => Target(kind, Order(y) + 1))),
    };

    /// <summary>
    /// The bullseye reaches a little further down than the board, or no arrow would ever get to it first.
    /// </summary>
    static Node Target(string kind, int order)
    {
        string picture = "range_" + kind.ToLowerInvariant();
        return new("target" + kind)
        {
            Picture(picture, order),
            With<SpriteContainer>(broken => broken.Sprites = [picture + "_broken_0", picture + "_broken_1"]),
            With<BoxCollider>(box =>
            {
                box.Size = new(0.72f, 0.45f);
                box.Offset = new(0, 0.7f);
            }),
            new("Bullseye", at: (0, 0.37f)) { With<BoxCollider>(box => box.Size = new(0.28f, 0.32f)) },
        };
    }

    static Node Arrow(string name, Color color) => new(name)
    {
        With<SpriteRenderer>(s =>
        {
            s.Sprite = "Proj_Arrow_0";
            s.Color = color;
        }),
        With<BoxCollider>(box =>
        {
            box.Size = new(0.08f, 0.2f);
            box.Offset = new(0, 0.3f);
        }),
    };

    static Node Piece(float x, float angle) => new("piece", at: (x, 0), angle: angle) { Picture("Proj_Arrow_0", 1) };

    static Node Picture(string sprite, int order) => With<SpriteRenderer>(s =>
    {
        s.Sprite = sprite;
        s.Order = order;
    });

    /// <summary>As the hero is sorted, who stands further down in front of what is further up.</summary>
    static int Order(float y) => -(int)MathF.Round(y * 25);
}
