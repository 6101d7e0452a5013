namespace Tormalyn.Content;

/// <summary>
/// Stretches of land as the scenery wants them: a ground that says how far they reach, a picture, and what stands in
/// them.
/// </summary>
static class EnviroSections
{
    /// <summary>
    /// The pictures are as large as the view. Drawn a little larger, the next one is above the view before the last one
    /// has left it, and nothing shows at the sides when the camera shakes.
    /// </summary>
    const float larger = 1.07f;

    public const float Width = 7.68f * larger, Height = 10.24f * larger;

    /// <summary>The uppermost line of a picture is see-through, so they overlap by as much.</summary>
    const float overlap = 0.01f;

    public const int GroundOrder = -5000;

    /// <summary>
    /// The road's edges; and how far from its middle a section has nothing drawn at them that props would hide.
    /// </summary>
    const float edge = 2.62f, clear = 4.4f;

    /// <summary>A stretch with two views shows them in turn.</summary>
    public static Node CreateSection(Area country, SectionType type, int id, string part, string? otherPart = null) => new($"{type}_{id}")
    {
        With<EnviroSection>(section => section.settings.type = type),
        new UprightNode("background") { GroundColor(Width, Height, country.Ground), View(country, part, otherPart) },
        new UprightNode("Entities") { Each(type is SectionType.Loop or SectionType.Event ? Places(country) : []),
            Each(Landmarks.GetLandmarks(country, type)) },
    };

    /// <summary>
    /// The way out is called for twenty meters before a level's end. Two stretches of road lead up to it, so that it
    /// stands at that end.
    /// </summary>
    public static Node CreateExit(Area country, SectionType type, string part) => new($"{type}_0")
    {
        With<EnviroSection>(section => section.settings.type = type),
        new UprightNode("background")
        {
            GroundColor(Width, 3 * Height, country.Ground),
            new("far", at: (0, -Height)) { View(country, "loop0") },
            new("near") { View(country, "loop1") },
            new("last", at: (0, Height)) { View(country, part) },
        },
        new UprightNode("Entities") { Each(Places(country)), Each(Landmarks.GetLandmarks(country, type)) },
    };

    static Node View(Area country, string part, string? otherPart = null) =>
        GroundSprite($"{country.Name}_{part}", Width, Height + overlap, otherPart is null ? null : $"{country.Name}_{otherPart}");

    /// <summary>Seen only until the picture is there.</summary>
    public static Node GroundColor(float width, float height, uint color) => new("solidBG")
    {
        With<SpriteRenderer>(s => (s.Sprite, s.Size, s.Color, s.Order) =
            (Sprites.White, new(width, height), Color.FromRgb(color), GroundOrder - 1)),
    };

    public static Node GroundSprite(string sprite, float width, float height, string? other = null) => new("picture")
    {
        With<SpriteRenderer>(s => (s.Sprite, s.Size, s.Order) = (sprite, new(width, height), GroundOrder)),
        Each(other is null ? [] : [With<SpriteCycler>(o => o.sprites = [sprite, other])]),
    };

    /// <summary>Left and right, near both ends.</summary>
    static IEnumerable<Node> Places(Area country)
    {
        if (country.Props.Length == 0) yield break;
        var choices = Array.ConvertAll(country.Props, static prop => new List<Sprite>(Sprites.Has(prop) ? [prop] : Sprites.GetFrames(prop)));
        for (int i = 0; i < 4; i++)
            yield return new Node($"place{i}", at: (i % 2 == 0 ? -edge : edge, i < 2 ? -clear : clear))
            {
                new("prop", scale: 0.9f)
                {
                    With<SpriteRenderer>(),
                    With<EnviroAnimSprite>(),
                    With<RoadsideProp>(place => place.choices = choices),
                    With<SortOnLayer>(),
                },
            };
    }
}
