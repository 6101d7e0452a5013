namespace Tormalyn;

/// <summary>A list of sprites that other components choose from.</summary>
public sealed class SpriteContainer : Component
{
    public List<Sprite> Sprites = [];
}

/// <summary>
/// The frames of an animated prop. They are played by the environment section that contains the prop.
/// </summary>
public sealed class EnviroAnimSprite : Component
{
    public List<Sprite> Sprites = [];
}
