namespace Tormalyn;

/// <summary>Scrolls the image of its sprite endlessly, while the sprite itself doesn't move.</summary>
public sealed class BackgroundScroll : Component
{
    const float maxSpeed = 0.5f;

    /// <summary>Vertical and horizontal speed, in image sizes per second.</summary>
    public float scrollSpeed = -0.25f, sideScrollSpeed;
    public float offsetX, offsetY;
    SpriteRenderer spriteRenderer;

    protected override void OnStart()
    {
        spriteRenderer = Get<SpriteRenderer>()!;
        offsetX = spriteRenderer.ScrollOffset.X;
        offsetY = spriteRenderer.ScrollOffset.Y;
    }

    public void IncreaseSpeed(float val) => scrollSpeed = MathF.Min(scrollSpeed + val, maxSpeed);

    public void SetSpeed(float speed, bool isSideScroll = false)
    {
        if (isSideScroll) sideScrollSpeed = speed;
        else scrollSpeed = speed;
    }

    protected override void OnFrame()
    {
        offsetX = GetFraction(offsetX + Game.Clock.deltaTime * sideScrollSpeed);
        offsetY = GetFraction(offsetY + Game.Clock.deltaTime * scrollSpeed);
        spriteRenderer.ScrollOffset = new Vector2(offsetX, offsetY);
    }

    static float GetFraction(float offset) => offset - MathF.Floor(offset);
}

/// <summary>Moves its object sideways. At the end of its track, the object jumps back to the other end.</summary>
public sealed class ScrollingObject : Component
{
    public float scrollSpeed = 1, distance = 4;
    float startPos;

    protected override void OnStart() => startPos = Transform.Position.X;

    protected override void OnFrame()
    {
        float x = Transform.Position.X + scrollSpeed * Game.Clock.deltaTime;
        float end = startPos + distance;
        bool isPastEnd = scrollSpeed >= 0 ? x > end : x < -end;
        ZelkUtils.SetX(Transform, isPastEnd ? -x : x);
    }
}
