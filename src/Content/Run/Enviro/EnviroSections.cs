namespace Tormalyn.Content;

/// <summary>
/// Creates the sections of an area, which scroll down the screen one after the other. A section has a ground and props
/// beside the road.
/// </summary>
static class EnviroSections
{
    /// <summary>
    /// The ground sprites are drawn slightly larger than the screen. So the next section is in place before the last
    /// one has left the screen, and no gaps appear at the sides when the camera shakes.
    /// </summary>
    const float groundScale = 1.07f;

    public const float Width = 7.68f * groundScale, Height = 10.24f * groundScale;

    /// <summary>
    /// The sections overlap slightly, since the uppermost pixel row of each ground sprite is partly transparent.
    /// </summary>
    const float overlap = 0.01f;

    public const int GroundOrder = -5000;

    /// <summary>Horizontal distance of the props from the middle of the road.</summary>
    const float propX = 2.62f;

    /// <summary>
    /// Vertical distance of the props from the center of their section, where they don't hide anything in the ground
    /// sprite.
    /// </summary>
    const float propY = 4.4f;

    /// <summary>Creates a section. If it has two images, they alternate each time the section appears.</summary>
    /// <param name="image">Name of the ground sprite, without the name of the area.</param>
    public static Node CreateSection(
        Area area, SectionType type, int id, string image, string? alternateImage = null) =>
        new($"{type}_{id}")
        {
            With<EnviroSection>(section => section.settings.type = type),
            new UprightNode("background")
            {
                GroundColor(Width, Height, area.GroundColor),
                AreaSprite(area, image, alternateImage),
            },
            new UprightNode("Entities")
            {
                Each(type is SectionType.Loop or SectionType.Event ? Props(area) : []),
                Each(Landmarks.GetLandmarks(area, type)),
            },
        };

    /// <summary>
    /// Creates the last section of a level. The game adds it 20 meters before the end of the level. So it begins with
    /// two normal images, and its own image appears at the end of the level.
    /// </summary>
    public static Node CreateExit(Area area, SectionType type, string image) => new($"{type}_0")
    {
        With<EnviroSection>(section => section.settings.type = type),
        new UprightNode("background")
        {
            GroundColor(Width, 3 * Height, area.GroundColor),
            new("far", at: (0, -Height)) { AreaSprite(area, "loop0") },
            new("near") { AreaSprite(area, "loop1") },
            new("last", at: (0, Height)) { AreaSprite(area, image) },
        },
        new UprightNode("Entities") { Each(Props(area)), Each(Landmarks.GetLandmarks(area, type)) },
    };

    static Node AreaSprite(Area area, string image, string? alternateImage = null)
    {
        string? alternateSprite = alternateImage is null ? null : $"{area.Name}_{alternateImage}";
        return GroundSprite($"{area.Name}_{image}", Width, Height + overlap, alternateSprite);
    }

    /// <summary>A rectangle of one color that is only visible until the ground sprite is loaded.</summary>
    public static Node GroundColor(float width, float height, uint color) => new("solidBG")
    {
        With<SpriteRenderer>(s =>
        {
            s.Sprite = Sprites.White;
            s.Size = new(width, height);
            s.Color = Color.FromRgb(color);
            s.Order = GroundOrder - 1;
        }),
    };

    public static Node GroundSprite(string sprite, float width, float height, string? alternateSprite = null) =>
        new("picture")
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = sprite;
                s.Size = new(width, height);
                s.Order = GroundOrder;
            }),
            Each(alternateSprite is null
                ? []
                : [With<SpriteCycler>(cycler => cycler.sprites = [sprite, alternateSprite])]),
        };

    /// <summary>Four random props, on both sides of the road near both ends of the section.</summary>
    static IEnumerable<Node> Props(Area area)
    {
        if (area.Props.Length == 0) yield break;

        var choices = Array.ConvertAll(area.Props, GetPropFrames);
        for (int i = 0; i < 4; i++)
        {
            float x = i % 2 == 0 ? -propX : propX;
            float y = i < 2 ? -propY : propY;
            yield return new Node($"place{i}", at: (x, y))
            {
                new("prop", scale: 0.9f)
                {
                    With<SpriteRenderer>(),
                    With<EnviroAnimSprite>(),
                    With<RoadsideProp>(prop => prop.choices = choices),
                    With<SortOnLayer>(),
                },
            };
        }
    }

    /// <summary>Returns all frames if the prop is animated, otherwise its only sprite.</summary>
    static List<Sprite> GetPropFrames(string prop) => Sprites.Has(prop) ? [prop] : [.. Sprites.GetFrames(prop)];
}
