namespace Simulation;

/// <summary>
/// A scene with 2,000 sprites, which is more than the game ever shows: colliding enemies, effects, floating numbers,
/// stretched frames and coins.
/// </summary>
static class StressScene
{
    const int spriteCount = 2000;
    const int backgroundCount = 3;
    const int enemyCount = 60;
    const int effectCount = 300;
    const int frameCount = 40;
    const int numberCount = 100;

    /// <summary>A frame with a border is drawn as nine sprites.</summary>
    const int spritesPerFrame = 9;

    /// <summary>Each number has three digits, and each digit has an outline.</summary>
    const int spritesPerNumber = 6;

    /// <summary>Coins make up the rest of the sprites.</summary>
    const int coinCount = spriteCount - backgroundCount - enemyCount - effectCount
        - frameCount * spritesPerFrame - numberCount * spritesPerNumber;

    /// <summary>
    /// The number of collisions since <see cref="Build"/>. The same seed always leads to the same number.
    /// </summary>
    public static int ContactCount;

    public static void Build()
    {
        ContactCount = 0;
        BuildWorld();
        BuildUserInterface();
    }

    static void BuildWorld()
    {
        new Node("Main Camera", at: (0, 2.6f))
        {
            With<Camera>(camera =>
            {
                camera.IsMain = true;
                camera.Size = 5.12f;
            }),
        }.Build();

        for (int i = 0; i < backgroundCount; i++)
        {
            string sprite = $"forest_loop{i % 2}";
            new Node("road", at: (-3.84f, -2.52f + i * 5))
            {
                With<SpriteRenderer>(renderer => renderer.Sprite = sprite),
            }.Build();
        }
        for (int i = 0; i < coinCount; i++) CreateWalker("coin", "coinGold", order: 1).Build(GetRandomPosition());
        for (int i = 0; i < enemyCount; i++)
        {
            var enemy = CreateWalker("enemy", $"enemy_{2 + i % 6}_walk", order: 2);
            enemy.Add(With<CircleCollider>(collider => collider.Radius = 0.4f));
            enemy.Add(With<ContactCounter>());
            enemy.Build(GetRandomPosition());
        }
        for (int i = 0; i < effectCount; i++) CreateWalker("effect", "fxSlash", order: 3).Build(GetRandomPosition());
    }

    static Vector3 GetRandomPosition() => new(Rng.Range(-3f, 3f), Rng.Range(-2f, 7f), 0);

    static void BuildUserInterface() => new Node("UI Root", scale: 2f / 2048)
    {
        With<Camera>(camera =>
        {
            camera.Size = 1;
            camera.Depth = 1;
        }),
        Each(Enumerable.Range(0, frameCount).Select(CreateFrame)),
        Each(Enumerable.Range(0, numberCount).Select(CreateNumber)),
    }.Build();

    static Node CreateFrame(int index) =>
        new Image("frame", "popUp_frame", at: (index % 5 * 300 - 600, index / 5 * 240 - 840), size: (280, 220));

    static Node CreateNumber(int index) => new("number", at: (index % 10 * 140 - 630, index / 10 * 190 - 860))
    {
        With<Label>(label =>
        {
            label.Text = Invariant.Format(100 + index);
            label.Depth = 1;
            label.Outline = Color.Black;
        }),
        With<FloatingNumber>(),
    };

    /// <summary>Creates an animated sprite that moves around.</summary>
    static Node CreateWalker(string name, string frames, int order) => new(name)
    {
        With<SpriteRenderer>(renderer => renderer.Order = order),
        With<Animator>(animator => animator.Clips = [new("Walk", frames, 0.7f) { Loops = true }]),
        With<Movement>(),
    };

    /// <summary>Moves the object in a straight line, and makes it bounce off the edges of the scene.</summary>
    sealed class Movement : Component
    {
        Vector3 velocity;

        protected override void OnStart() => velocity = new Vector3(Rng.PointInUnitCircle(), 0);

        protected override void OnFrame()
        {
            var position = Transform.Position + velocity * Time.DeltaTime;
            if (MathF.Abs(position.X) > 3.5f) velocity.X = -velocity.X;
            if (position.Y is < -2.5f or > 7.5f) velocity.Y = -velocity.Y;
            Transform.Position = position;
        }
    }

    sealed class ContactCounter : Component
    {
        protected override void OnEnter(Collider other) => ContactCount++;
    }

    /// <summary>Fades the label out once per second.</summary>
    sealed class FloatingNumber : Component
    {
        float progress;

        protected override void OnStart() => progress = Rng.NextFraction();

        protected override void OnFrame()
        {
            progress = (progress + Time.DeltaTime) % 1;
            Transform.LocalPosition = Transform.LocalPosition with { Z = progress };
            Get<Label>()!.Alpha = 1 - progress;
        }
    }
}
