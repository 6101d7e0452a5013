namespace Tormalyn;

/// <summary>Shows one of the series that its sprite belongs to, never the last one.</summary>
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
