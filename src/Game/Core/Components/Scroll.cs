namespace Tormalyn;

/// <summary>Lets its picture run past without end, while it stays in its place.</summary>
public sealed class BackgroundScroll : Component
{
    const float Fastest = 0.5f;

    /// <summary>Pictures a second.</summary>
    public float scrollSpeed = -0.25f, sideScrollSpeed;
    public float offsetX, offsetY;
    SpriteRenderer spriteRenderer;

    protected override void OnStart()
    {
        spriteRenderer = Get<SpriteRenderer>()!;
        (offsetX, offsetY) = (spriteRenderer.ScrollOffset.X, spriteRenderer.ScrollOffset.Y);
    }

    public void IncreaseSpeed(float val) => scrollSpeed = MathF.Min(scrollSpeed + val, Fastest);

    public void SetSpeed(float speed, bool isSideScroll = false)
    {
        if (isSideScroll) sideScrollSpeed = speed;
        else scrollSpeed = speed;
    }

    protected override void OnFrame()
    {
        offsetX = Fraction(offsetX + Game.Clock.deltaTime * sideScrollSpeed);
        offsetY = Fraction(offsetY + Game.Clock.deltaTime * scrollSpeed);
        spriteRenderer.ScrollOffset = new Vector2(offsetX, offsetY);
    }

    static float Fraction(float offset) => offset - MathF.Floor(offset);
}

/// <summary>Goes from side to side of a band and jumps back to its other end.</summary>
public sealed class ScrollingObject : Component
{
    public float scrollSpeed = 1, distance = 4;
    float startPos;

    protected override void OnStart() => startPos = Transform.Position.X;

    protected override void OnFrame()
    {
        float x = Transform.Position.X + scrollSpeed * Game.Clock.deltaTime, end = startPos + distance;
        if (scrollSpeed >= 0 ? x > end : x < -end) x = -x;
        ZelkUtils.SetX(Transform, x);
    }
}
