namespace Tormalyn;

/// <summary>
/// Replaces the sprite of its object with a random frame of the same animation. The last frame is never chosen.
/// </summary>
public sealed class SetRandomSprite : Component
{
    public string resourcePath = "";
    public string spriteName = "";
    SpriteRenderer spriteRenderer;
    Sprite[] sprites = [];

    protected override void OnCreate()
    {
        spriteRenderer = Get<SpriteRenderer>()!;
        spriteName = spriteRenderer.Sprite!.Name[..^2];
        sprites = GameResources.GetSprites(resourcePath + spriteName);
    }

    protected override void OnStart()
    {
        if (sprites.Length > 0) spriteRenderer.Sprite = sprites[Rng.Range(0, sprites.Length - 1)];
    }
}
