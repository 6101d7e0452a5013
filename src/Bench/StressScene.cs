/*
 * Builds a crowded scene of fixed size: road, coins, enemies and effects that wander about, and
 * frames and rising numbers under a second camera. Build creates all nodes once, and the nested
 * components then move them in each frame. Places, directions and heights come from Rng, so its
 * seed shapes the scene. Meeter raises the shared ContactCount, which Build resets.
 */
namespace Bench;

/// <summary>
/// More than a run ever shows at once: 60 enemies that touch each other, 300 effects, 100 floating numbers, frames, and
/// coins up to 2,000 sprites.
/// </summary>
static class StressScene
{
    const int Enemies = 60, Effects = 300, Numbers = 100, Frames = 40, Sprites = 2000;

    // A number has three digits, each with its rim; a frame has nine pieces.
    const int Coins = Sprites - 3 - Enemies - Effects - Numbers * 6 - Frames * 9;

    /// <summary>Meetings so far: two plays of the same seed must agree on them.</summary>
    public static int ContactCount;

    public static void Build()
    {
        ContactCount = 0;
        new Node("Main Camera", at: (0, 2.6f)) { With<Camera>(c => (c.IsMain, c.Size) = (true, 5.12f)) }.Build();
        // Three road pieces at heights -2.52, 2.48 and 7.48, with pictures 0, 1 and 0.
        for (int i = 0; i < 3; i++)
            new Node("road", at: (-3.84f, -2.52f + i * 5)) { With<SpriteRenderer>(s => s.Sprite = $"forest_loop{i % 2}") }.Build();
        // Coins fill up the total: 2000 - 3 - 60 - 300 - 600 - 360 = 677.
        for (int i = 0; i < Coins; i++) Walker("coin", "coinGold", order: 1).Build(Anywhere);
        for (int i = 0; i < Enemies; i++)
        {
            // Runs through enemy_2 to enemy_7, ten enemies of each.
            var enemy = Walker("enemy", $"enemy_{2 + i % 6}_walk", order: 2);
            enemy.Add(With<CircleCollider>(c => c.Radius = 0.4f));
            enemy.Add(With<Meeter>());
            enemy.Build(Anywhere);
        }
        for (int i = 0; i < Effects; i++) Walker("effect", "fxSlash", order: 3).Build(Anywhere);

        // The scale makes 2048 local units 2 world units. Frames stand five to a row, so number 7
        // is at (0, -600); numbers stand ten to a row and show 100 to 199, which keeps them at
        // three digits.
        new Node("UI Root", scale: 2f / 2048)
        {
            With<Camera>(c => (c.Size, c.Depth) = (1, 1)),
            Each(Enumerable.Range(0, Frames)
                .Select(i => new Image("frame", "popUp_frame", at: (i % 5 * 300 - 600, i / 5 * 240 - 840), size: (280, 220)))),
            Each(Enumerable.Range(0, Numbers).Select(i => new Node("number", at: (i % 10 * 140 - 630, i / 10 * 190 - 860))
            {
                With<Label>(l => (l.Text, l.Depth, l.Outline) = (Invariant.Format(100 + i), 1, Color.Black)),
                With<Rise>(),
            })),
        }.Build();
    }

    static Vector3 Anywhere => new(Rng.Range(-3f, 3f), Rng.Range(-2f, 7f), 0);

    /// <summary>
    /// Returns the node unbuilt, so that the caller can still add components, as for the enemies.
    /// </summary>
    static Node Walker(string name, string frames, int order) => new(name)
    {
        With<SpriteRenderer>(s => s.Order = order),
        With<Animator>(a => a.Clips = [new("Walk", frames, 0.7f) { Loops = true }]),
        With<Wander>(),
    };

    sealed class Wander : Component
    {
        Vector3 way;

        protected override void OnStart() => way = new(Rng.PointInUnitCircle(), 0);

        protected override void OnFrame()
        {
            // Walkers turn back half a unit outside the area in which Anywhere places them.
            var at = Transform.Position + way * Time.DeltaTime;
            if (MathF.Abs(at.X) > 3.5f) way.X = -way.X;
            if (at.Y is < -2.5f or > 7.5f) way.Y = -way.Y;
            Transform.Position = at;
        }
    }

    sealed class Meeter : Component
    {
        protected override void OnEnter(Collider other) => ContactCount++;
    }

    sealed class Rise : Component
    {
        float height;

        /// <summary>
        /// A random start keeps the numbers from rising and fading in step.
        /// </summary>
        protected override void OnStart() => height = Rng.NextFraction;

        protected override void OnFrame()
        {
            // Height runs from 0 to 1 in one second and wraps: 0.95 plus 0.1 becomes 0.05, and the
            // label jumps from nearly invisible back to nearly opaque.
            height = (height + Time.DeltaTime) % 1;
            Transform.LocalPosition = Transform.LocalPosition with { Z = height };
            Get<Label>()!.Alpha = 1 - height;
        }
    }
}
