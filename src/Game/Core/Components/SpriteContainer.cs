namespace Tormalyn;

/// <summary>A list of sprites that other components choose from.</summary>
public sealed class SpriteContainer : Component
{
    public List<Sprite> Sprites = [];
}

/// <summary>
/// The frames of an animated prop. The environment section that contains the prop plays them.
/// </summary>
public sealed class EnviroAnimSprite : Component
{
    public List<Sprite> Sprites = [];
}
