namespace Tormalyn.Content;

/// <summary>
/// The archery range: a meadow with the hero's bow, four rails with moving targets, and a wall of straw bales at the
/// far end.
/// </summary>
public static class ArcheryRange
{
    const string arrowPath = "Prefabs/Minigame/TargetPractice/mini_TP_Arrow_metal";

    /// <summary>Position of the lower left corner of the ground sprite.</summary>
    const float groundX = -3.84f, groundY = -2.52f;

    const float bowY = 0, wallY = 5.9f, railLength = 6.4f;

    /// <summary>
    /// The position of each rail and its types of targets. Two types per rail are enough for the targets of every
    /// round.
    /// </summary>
    static readonly (float Y, string[] Targets)[] rails =
    [
        (1.9f, ["Dummy", "Bunny"]),
        (2.9f, ["Basic", "Duck"]),
        (3.9f, ["Dummy", "Duck"]),
        (4.9f, ["Ogre", "Bunny"]),
    ];

    public static void Register()
    {
        Resources.Add(arrowPath, () => Arrow);
        Resources.Add(arrowPath + "_broken_0", () => new("mini_TP_Arrow_metal_broken_0", scale: 0.5f)
        {
            ArrowPiece(x: 0.1f, angle: 35),
            ArrowPiece(x: -0.12f, angle: -50),
        });
    }

    /// <summary>All objects of the archery range. Their positions are world positions.</summary>
    public static Node Scenery => new("range")
    {
        With<TargetRange>(),
        new("meadow", at: (groundX, groundY)) { WithSprite("range_loop0", -5000) },
        new("Backwall", at: (0, wallY))
        {
            With<BoxCollider>(box =>
            {
                box.Size = new(12, 0.4f);
                box.Offset = new(0, 0.5f);
            }),
            Each(Enumerable.Range(-3, 7).Select(StrawBale)),
        },
        new("ShootStart", at: (0, bowY)) { Bow },
        new("Tracks") { Each(rails.Select((rail, index) => Rail(index, rail.Y, rail.Targets))) },
        new("GoblinPlush", at: (2.9f, wallY + 0.95f), scale: 0.8f)
        {
            WithSprite("keyItemIcon_16", GetSortingOrder(wallY) + 1),
        },
    };

    static Node StrawBale(int number) => new($"bale{number}", at: (number * 1.2f, 0))
    {
        WithSprite("range_bale", GetSortingOrder(wallY)),
    };

    /// <summary>The hero's bow. Hidden until the hero has arrived.</summary>
    static Node Bow => new("bow", active: false)
    {
        WithSprite("range_bow_0", GetSortingOrder(bowY) - 20),
        With<AnimatedSprite>(bow =>
        {
            bow.spriteCount = 4;
            bow.switchRate = 0.05f;
            bow.repeatTimes = 0;
            bow.destroyOnFinished = false;
            bow.playOnAwake = false;
        }),
    };

    static Node Rail(int index, float y, string[] targets) => new($"track{index}", at: (0, y))
    {
        With<SpriteRenderer>(s =>
        {
            s.Sprite = "range_rail";
            s.Size = new(railLength, 0.12f);
            s.Order = GetSortingOrder(y);
        }),
        Each(targets.Select(type => Target(type, GetSortingOrder(y) + 1))),
    };

    static Node Target(string type, int sortingOrder)
    {
        string sprite = "range_" + type.ToLowerInvariant();
        return new("target" + type)
        {
            WithSprite(sprite, sortingOrder),
            With<SpriteContainer>(broken => broken.Sprites = [sprite + "_broken_0", sprite + "_broken_1"]),
            With<BoxCollider>(box =>
            {
                box.Size = new(0.72f, 0.45f);
                box.Offset = new(0, 0.7f);
            }),
            // The bullseye reaches slightly lower than the rest of the target. Otherwise, arrows from below would
            // always hit the rest first.
            new("Bullseye", at: (0, 0.37f)) { With<BoxCollider>(box => box.Size = new(0.28f, 0.32f)) },
        };
    }

    static Node Arrow => new("mini_TP_Arrow_metal")
    {
        With<SpriteRenderer>(s => s.Sprite = "Proj_Arrow_0"),
        With<BoxCollider>(box =>
        {
            box.Size = new(0.08f, 0.2f);
            box.Offset = new(0, 0.3f);
        }),
    };

    static Node ArrowPiece(float x, float angle) =>
        new("piece", at: (x, 0), angle: angle) { WithSprite("Proj_Arrow_0", 1) };

    static Node WithSprite(string sprite, int sortingOrder) => With<SpriteRenderer>(s =>
    {
        s.Sprite = sprite;
        s.Order = sortingOrder;
    });

    /// <summary>
    /// Returns the sorting order that <see cref="SortOnLayer"/> would use, so that lower objects are drawn in front of
    /// higher ones.
    /// </summary>
    static int GetSortingOrder(float y) => -(int)MathF.Round(y * 25);
}
