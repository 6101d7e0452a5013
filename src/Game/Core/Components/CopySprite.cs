namespace Tormalyn;

/// <summary>Always shows the same sprite as another sprite renderer.</summary>
public sealed class CopySprite : Component
{
    public SpriteRenderer? sourceRenderer;
    SpriteRenderer myRenderer;

    protected override void OnCreate() => myRenderer = Get<SpriteRenderer>()!;

    protected override void OnFrame()
    {
        if (sourceRenderer.Exists()) myRenderer.Sprite = sourceRenderer.Sprite;
    }
}
