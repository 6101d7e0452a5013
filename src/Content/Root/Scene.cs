namespace Tormalyn.Content;

/// <summary>The one scene of the game: what is there before the root, for it to find by name.</summary>
public static class Scene
{
    /// <summary>The middle of the view, and half its height in units. The art has 200 pixels for a unit.</summary>
    const float middleY = 2.6f, halfHeight = 5.12f;

    const float viewWidth = halfHeight * 2 * Camera.Aspect, viewHeight = halfHeight * 2;

    /// <summary>The interface counts in pixels of its canvas, which is two units high.</summary>
    public const float UnitsPerPixel = 2 / Camera.ScreenHeight;

    public static void Build()
    {
        foreach (var thing in new[] { View, Interface, Background, Spawners, Curves }) thing.Build();
        foreach (var area in Areas) area.Build();
    }

    static Node View => new("Main Camera", at: (0, middleY))
    {
        With<Camera>(c =>
        {
            c.IsMain = true;
            c.Size = halfHeight;
        }),
        With<CameraFollow>(),
        Shipped("UI/Scene/cmpScreenWipe"),
    };

    static Node Interface => new("UI Root", scale: UnitsPerPixel)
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
                .Select(panel => Shipped("UI/Panels/panel" + panel))),
            Shipped("UI/Panels/panelComponents"),
            Shipped("UI/Scene/cmpFade"),
            Shipped("UI/Scene/cmpDebug"),
        },
    };

    /// <summary>
    /// Sceneries hang here. The rest place and the veil over the hero's sight belong to it from the start.
    /// </summary>
    static Node Background => new("_background")
    {
        Shipped("Enviros/enviroDDHub"),
        Shipped("Enviros/fxPlayerFog"),
    };

    /// <summary>Above the view, side by side. Who comes, comes from one of them.</summary>
    static Node Spawners => new("_spawners")
    {
        Box("spawner0", -2, 8.5f, 1.6f, 0.6f),
        Box("spawner1", 0, 8.5f, 1.6f, 0.6f),
        Box("spawner2", 2, 8.5f, 1.6f, 0.6f),
    };

    static IEnumerable<Node> Areas =>
    [
        Box("prefabBounds", 0, middleY, viewWidth, viewHeight),
        Box("prefabSpellBounds", 0, middleY + 0.6f, viewWidth - 0.8f, viewHeight - 2.4f),
        // What comes this far down has been passed.
        Box("death", 0, middleY - halfHeight - 1.5f, 40, 1, tag: "Death"),
        // Places of the scenery that bring somebody do so when they come to this line.
        Box("spawnLine", 0, 8.5f, 40, 0.2f, tag: "Spawner"),
        Box("ground", 0, middleY, 40, 40, tag: "Ground"),
    ];

    static Node Box(string name, float x, float y, float width, float height, string tag = "") => new(name, at: (x, y), tag: tag)
    {
        With<BoxCollider>(box => box.Size = new(width, height)),
    };

    static Node Curves => new("curves") { With<CurveContainer>(c => c.Curves = SharedCurves.Coins) };

    static Node Shipped(string path) =>
        Resources.FindTemplate(path)?.TemplateNode ?? throw new InvalidOperationException($"The scene has no {path}.");
}
