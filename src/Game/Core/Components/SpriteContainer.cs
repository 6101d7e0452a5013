namespace Tormalyn;

/// Pictures that others choose from.
public sealed class SpriteContainer : Component
{
    public List<Sprite> Sprites = [];
}

/// The frames of a prop that moves; the part of the scenery it stands in plays them.
public sealed class EnviroAnimSprite : Component
{
    public List<Sprite> Sprites = [];
}
