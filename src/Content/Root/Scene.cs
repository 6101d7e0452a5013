namespace Tormalyn.Content;

/// <summary>
/// Creates the scene of the game: the cameras, the user interface and the areas that <see cref="Game"/> looks up by
/// name.
/// </summary>
public static class Scene
{
    /// <summary>Center and half the height of the visible part of the world, in units. A unit has 200 pixels.</summary>
    const float middleY = 2.6f, halfHeight = 5.12f;
    const float viewWidth = halfHeight * 2 * Camera.Aspect, viewHeight = halfHeight * 2;

    /// <summary>Vertical position at which enemies appear, above the visible part of the world.</summary>
    const float spawnY = 8.5f;

    /// <summary>Size of a pixel of the user interface. The whole screen is two units high.</summary>
    public const float UnitsPerPixel = 2 / Camera.ScreenHeight;

    public static void Build()
    {
        foreach (var node in new[] { MainCamera, UserInterface, Background, Spawners, Curves }) node.Build();
        foreach (var area in CollisionAreas) area.Build();
    }

    static Node MainCamera => new("Main Camera", at: (0, middleY))
    {
        With<Camera>(c =>
        {
            c.IsMain = true;
            c.Size = halfHeight;
        }),
        With<CameraFollow>(),
        GetTemplate("UI/Scene/cmpScreenWipe"),
    };

    static Node UserInterface => new("UI Root", scale: UnitsPerPixel)
    {
        Do(root => root.RunsWhilePaused = true),
        new("Camera")
        {
            With<Camera>(c =>
            {
                c.Size = 1;
                c.Depth = 1;
            }),
            Each(Enum.GetValues<UIManager.Panels>().Where(panel => panel != UIManager.Panels.none)
                .Select(panel => GetTemplate("UI/Panels/panel" + panel))),
            GetTemplate("UI/Panels/panelComponents"),
            GetTemplate("UI/Scene/cmpFade"),
            GetTemplate("UI/Scene/cmpDebug"),
        },
    };

    /// <summary>
    /// The parent of all environments. The rest area of the dungeon and the fog around the hero always exist. The
    /// other environments are created when they are needed.
    /// </summary>
    static Node Background => new("_background")
    {
        GetTemplate("Enviros/enviroDDHub"),
        GetTemplate("Enviros/fxPlayerFog"),
    };

    /// <summary>The areas above the screen where enemies appear.</summary>
    static Node Spawners => new("_spawners")
    {
        CollisionArea("spawner0", x: -2, y: spawnY, width: 1.6f, height: 0.6f),
        CollisionArea("spawner1", x: 0, y: spawnY, width: 1.6f, height: 0.6f),
        CollisionArea("spawner2", x: 2, y: spawnY, width: 1.6f, height: 0.6f),
    };

    static IEnumerable<Node> CollisionAreas =>
    [
        CollisionArea("prefabBounds", x: 0, y: middleY, width: viewWidth, height: viewHeight),
        CollisionArea("prefabSpellBounds", x: 0, y: middleY + 0.6f, width: viewWidth - 0.8f, height: viewHeight - 2.4f),
        // Objects that the hero has passed are removed when they reach this area below the screen.
        CollisionArea("death", x: 0, y: middleY - halfHeight - 1.5f, width: 40, height: 1, tag: "Death"),
        // An EnviroSpawner creates its enemy when it touches this line.
        CollisionArea("spawnLine", x: 0, y: spawnY, width: 40, height: 0.2f, tag: "Spawner"),
        CollisionArea("ground", x: 0, y: middleY, width: 40, height: 40, tag: "Ground"),
    ];

    static Node CollisionArea(string name, float x, float y, float width, float height, string tag = "") =>
        new(name, at: (x, y), tag: tag)
        {
            With<BoxCollider>(box => box.Size = new(width, height)),
        };

    static Node Curves => new("curves") { With<CurveContainer>(c => c.Curves = SharedCurves.Coins) };

    static Node GetTemplate(string path) =>
        Resources.FindTemplate(path)?.TemplateNode ?? throw new InvalidOperationException($"The scene has no {path}.");
}
