namespace Art;

/// <summary>An obstacle on the road, with one sprite for its intact and one for its broken state.</summary>
sealed record Obstacle(int Id, float Width, Action<Pen, bool> Draw)
{
    public IEnumerable<Sprite> Sprites =>
    [
        CreateSprite("idle_0", isBroken: false),
        CreateSprite("death", isBroken: true),
    ];

    Sprite CreateSprite(string state, bool isBroken)
    {
        return new($"enemy_{Id}_{state}", DrawState) { Sheet = "obstacles" };

        void DrawState(Pen pen)
        {
            pen.DrawGroundShadow(0, 0, Width);
            pen.DrawOutlined(() => Draw(pen, isBroken));
        }
    }
}
