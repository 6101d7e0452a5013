namespace Tormalyn.Content;

/// <summary>All sceneries by the numbers that levels know them by.</summary>
public static class EnviroTemplates
{
    const string path = "Enviros/";

    /// <summary>The view, which scenery that doesn't move fills, and how far a blast shakes it.</summary>
    const float viewWidth = 7.68f, viewHeight = 10.24f, middleY = 2.6f, shaken = 0.2f;

    /// <summary>Over everybody who fights; the veil over the hero's sight lies above that.</summary>
    const int light = 900, air = 950, fog = 1100;

    public static void Register()
    {
        foreach (var country in Areas.All) Resources.Add($"{path}enviro_{country.Id}", () => Scenery(country));
        Resources.Add(path + "enviro_6", () => Still);
        Resources.Add(path + "enviro_7", () => Range);
        Resources.Add(path + "enviro_Arena", () => Arena);
        Resources.Add(path + "enviroDDHub", () => RestingPlace);
        Resources.Add(path + "fxPlayerFog", () => PlayerFog);
        Critters.Register();
        EventItems.Register();
        Storms.Register();
    }

    static Node Scenery(Area country) => new($"enviro_{country.Id}")
    {
        With<Enviro>(enviro => enviro.id = country.Id),
        EnviroSections.CreateSection(country, SectionType.Start, 0, "start"),
        Each(Enumerable.Range(0, country.LoopSectionCount)
            .Select(i => EnviroSections.CreateSection(country, SectionType.Loop, i, $"loop{i}", country.LoopSectionCount == 2 ? $"loop{i + 2}" : null))),
        Each(Enumerable.Range(0, country.EventSectionCount).Select(i => EnviroSections.CreateSection(country, SectionType.Event, i, $"event{i}"))),
        EnviroSections.CreateExit(country, SectionType.End, "end"),
        EnviroSections.CreateExit(country, SectionType.Boss, "boss"),
        Atmosphere(country.Name, country.Air),
    };

    /// <summary>The light of a country and what floats in it. It stays with the view.</summary>
    static Node Atmosphere(string name, AirParticles? floating) => new UprightNode("air")
    {
        new("light", at: (0, middleY))
        {
            With<SpriteRenderer>(s => (s.Sprite, s.Size, s.Order) = ("vignette_" + name, new(viewWidth + 2 * shaken, viewHeight + 2 * shaken), light)),
        },
        Each(floating is null ? [] : [Floating(floating)]),
    };

    static Node Floating(AirParticles floating) => new("floating", at: (0, middleY))
    {
        With<Particles>(p =>
        {
            float life = MathF.Min(6, viewHeight / MathF.Max(MathF.Abs(floating.FallSpeed), 0.5f));
            (p.Sprites, p.Color, p.ParticlesPerSecond, p.Order) = ([floating.Sprite], Color.FromRgb(floating.Color, floating.Alpha), floating.Rate, air);
            (p.SpawnArea, p.Lifetime, p.MaxCount) = (new(viewWidth, viewHeight), new(life * 0.6f, life), (int)(floating.Rate * life) + 1);
            (p.Direction, p.Spread) = (floating.FallSpeed > 0 ? 180 : 0, 40);
            (p.Speed, p.Size) = (new Vector2(0.7f, 1.3f) * MathF.Abs(floating.FallSpeed), new Vector2(0.7f, 1.4f) * floating.Size);
            (p.Spin, p.EndScale, p.FadeStart) = (new(-floating.Spin, floating.Spin), 0.7f, 0.4f);
        }),
    };

    /// <summary>The place of songs, where nobody runs.</summary>
    static Node Still => new("enviro_6")
    {
        With<Enviro>(enviro => enviro.id = 6),
        new UprightNode("view") { new("middle", at: (0, middleY))
        {
            EnviroSections.GroundSprite("melody_loop0", EnviroSections.Width, EnviroSections.Height),
        } },
        Atmosphere("melody", new("fxStar", 0xffd0f0, 2, 0.4f, 0.3f)),
    };

    /// <summary>The archers' meadow counts in places of the world, but is put elsewhere.</summary>
    static Node Range => new("enviro_7")
    {
        With<Enviro>(enviro => enviro.id = 7),
        new("world", at: (-0.92f, 6.94f)) { ArcheryRange.Scenery },
    };

    static Node Arena
    {
        get
        {
            var country = new Area(-2, "arena", 0xe4c894);
            return new("enviro_Arena")
            {
                With<Enviro>(enviro => enviro.id = country.Id),
                EnviroSections.CreateSection(country, SectionType.Loop, 0, "event0"),
                EnviroSections.CreateSection(country, SectionType.Loop, 1, "event1"),
                Atmosphere("arena", new("fxConfettiBit", 0xffd25a, 2, 1.1f, 0.5f, 200)),
            };
        }
    }

    /// <summary>Between the floors of the dungeon. It is there from the start and never moves.</summary>
    static Node RestingPlace => new("enviroDDHub", active: false)
    {
        With<Enviro>(),
        new("staticSection")
        {
            new("view", at: (0, middleY)) { EnviroSections.GroundSprite("hub_loop0", EnviroSections.Width, EnviroSections.Height) },
            DungeonHub.Fountain,
            DungeonHub.ShopStand,
        },
    };

    /// <summary>What a hero with bad sight doesn't see: all but a circle around himself.</summary>
    static Node PlayerFog => new("fxPlayerFog", at: (0, 0.6f))
    {
        With<SpriteRenderer>(s =>
        {
            const float size = 24, sight = 3, blur = 1.4f;
            (s.Sprite, s.Size, s.Order) = (Sprites.White, new(size), fog);
            (s.Color, s.Look) = (Color.FromRgb(0x1a1626, 0), Look.Wipe(sight / size, blur / size));
        }),
    };
}
