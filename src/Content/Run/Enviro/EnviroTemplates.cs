namespace Tormalyn.Content;

/// <summary>Templates for the environments that the hero runs through.</summary>
public static class EnviroTemplates
{
    const string path = "Enviros/";

    /// <summary>Size and vertical center of the visible part of the world.</summary>
    const float viewWidth = 7.68f, viewHeight = 10.24f, middleY = 2.6f;

    /// <summary>The largest distance that a camera shake moves the view.</summary>
    const float maxShake = 0.2f;

    /// <summary>
    /// Sorting orders in front of all characters. The fog of <see cref="PlayerFog"/> is in front of the others.
    /// </summary>
    const int lightOrder = 900, airOrder = 950, fogOrder = 1100;

    public static void Register()
    {
        foreach (var area in Areas.All) Resources.Add($"{path}enviro_{area.Id}", () => RoadArea(area));
        Resources.Add(path + "enviro_6", () => MelodyArea);
        Resources.Add(path + "enviro_7", () => ArcheryArea);
        Resources.Add(path + "enviro_Arena", () => Arena);
        Resources.Add(path + "enviroDDHub", () => DungeonRestArea);
        Resources.Add(path + "fxPlayerFog", () => PlayerFog);
        Critters.Register();
        EventItems.Register();
        Storms.Register();
    }

    static Node RoadArea(Area area) => new($"enviro_{area.Id}")
    {
        With<Enviro>(enviro => enviro.id = area.Id),
        EnviroSections.CreateSection(area, SectionType.Start, 0, "start"),
        Each(Enumerable.Range(0, area.LoopSectionCount).Select(i => LoopSection(area, i))),
        Each(Enumerable.Range(0, area.EventSectionCount)
            .Select(i => EnviroSections.CreateSection(area, SectionType.Event, i, $"event{i}"))),
        EnviroSections.CreateExit(area, SectionType.End, "end"),
        EnviroSections.CreateExit(area, SectionType.Boss, "boss"),
        Atmosphere(area.Name, area.AirParticles),
    };

    /// <summary>
    /// A section that repeats during a run. An area with only two such sections has four ground images. So each section
    /// alternates between two images: loop0 and loop2, or loop1 and loop3.
    /// </summary>
    static Node LoopSection(Area area, int index)
    {
        bool hasTwoImages = area.LoopSectionCount == 2;
        string? alternateImage = hasTwoImages ? $"loop{index + 2}" : null;
        return EnviroSections.CreateSection(area, SectionType.Loop, index, $"loop{index}", alternateImage);
    }

    /// <summary>
    /// The light of an area and the particles in its air. Both stay on the screen while the ground scrolls.
    /// </summary>
    static Node Atmosphere(string areaName, AirParticles? particles) => new UprightNode("air")
    {
        new("light", at: (0, middleY))
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = "vignette_" + areaName;
                s.Size = new(viewWidth + 2 * maxShake, viewHeight + 2 * maxShake);
                s.Order = lightOrder;
            }),
        },
        Each(particles is null ? [] : [FloatingParticles(particles)]),
    };

    static Node FloatingParticles(AirParticles air) => new("floating", at: (0, middleY))
    {
        With<Particles>(p =>
        {
            float averageSpeed = MathF.Abs(air.FallSpeed);
            float lifetime = MathF.Min(6, viewHeight / MathF.Max(averageSpeed, 0.5f));
            p.Sprites = [air.Sprite];
            p.Color = Color.FromRgb(air.Color, air.Alpha);
            p.ParticlesPerSecond = air.Rate;
            p.Order = airOrder;
            p.SpawnArea = new(viewWidth, viewHeight);
            p.Lifetime = new(lifetime * 0.6f, lifetime);
            p.MaxCount = (int)(air.Rate * lifetime) + 1;
            p.Direction = air.FallSpeed > 0 ? 180 : 0;
            p.Spread = 40;
            p.Speed = new Vector2(0.7f, 1.3f) * averageSpeed;
            p.Size = new Vector2(0.7f, 1.4f) * air.Size;
            p.Spin = new(-air.Spin, air.Spin);
            p.EndScale = 0.7f;
            p.FadeStart = 0.4f;
        }),
    };

    /// <summary>An area with a single ground sprite that doesn't scroll.</summary>
    static Node MelodyArea => new("enviro_6")
    {
        With<Enviro>(enviro => enviro.id = 6),
        new UprightNode("view")
        {
            new("middle", at: (0, middleY))
            {
                EnviroSections.GroundSprite("melody_loop0", EnviroSections.Width, EnviroSections.Height),
            },
        },
        Atmosphere("melody", new("fxStar", 0xffd0f0, Rate: 2, FallSpeed: 0.4f, Size: 0.3f)),
    };

    /// <summary>
    /// The archery range. All its positions are world positions, so the node "world" compensates for the position of
    /// the environment.
    /// </summary>
    static Node ArcheryArea => new("enviro_7")
    {
        With<Enviro>(enviro => enviro.id = 7),
        new("world", at: (-0.92f, 6.94f)) { ArcheryRange.Scenery },
    };

    static Node Arena
    {
        get
        {
            var area = new Area(-2, "arena", 0xe4c894);
            return new("enviro_Arena")
            {
                With<Enviro>(enviro => enviro.id = area.Id),
                EnviroSections.CreateSection(area, SectionType.Loop, 0, "event0"),
                EnviroSections.CreateSection(area, SectionType.Loop, 1, "event1"),
                Atmosphere("arena", new("fxConfettiBit", 0xffd25a, Rate: 2, FallSpeed: 1.1f, Size: 0.5f, Spin: 200)),
            };
        }
    }

    /// <summary>
    /// The rest area between the floors of the daily dungeon. Part of the scene from the start, and doesn't scroll.
    /// </summary>
    static Node DungeonRestArea => new("enviroDDHub", active: false)
    {
        With<Enviro>(),
        new("staticSection")
        {
            new("view", at: (0, middleY))
            {
                EnviroSections.GroundSprite("hub_loop0", EnviroSections.Width, EnviroSections.Height),
            },
            DungeonHub.Fountain,
            DungeonHub.ShopStand,
        },
    };

    /// <summary>Fog that hides everything except a circle around the hero.</summary>
    static Node PlayerFog => new("fxPlayerFog", at: (0, 0.6f))
    {
        With<SpriteRenderer>(s =>
        {
            const float size = 24, visibleRadius = 3, blur = 1.4f;
            s.Sprite = Sprites.White;
            s.Size = new(size);
            s.Order = fogOrder;
            s.Color = Color.FromRgb(0x1a1626, 0);
            s.Look = Look.Wipe(visibleRadius / size, blur / size);
        }),
    };
}
