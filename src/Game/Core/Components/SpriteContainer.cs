namespace Tormalyn;

/// <summary>Pictures that others choose from.</summary>
public sealed class SpriteContainer : Component
{
    public List<Sprite> Sprites = [];
}

/// <summary>The frames of a prop that moves; the part of the scenery it stands in plays them.</summary>
public sealed class EnviroAnimSprite : Component
{
    public List<Sprite> Sprites = [];
}
