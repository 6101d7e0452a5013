namespace Tormalyn;

/// <summary>Helper methods for rectangles that react to taps.</summary>
static class TapArea
{
    /// <summary>
    /// Creates a rectangle whose center is at <paramref name="position"/> plus <paramref name="offset"/>.
    /// </summary>
    public static Rect Create(Vector3 position, Vector2 offset, Vector2 size) =>
        new(position.X + offset.X - size.X / 2, position.Y + offset.Y - size.Y / 2, size.X, size.Y);

    /// <summary>
    /// True if a point is inside the area. The left and lower edges are part of the area, the right and upper edges
    /// aren't.
    /// </summary>
    public static bool Contains(this Rect area, Vector3 point)
    {
        bool isInsideX = point.X >= area.X && point.X < area.X + area.Width;
        bool isInsideY = point.Y >= area.Y && point.Y < area.Y + area.Height;
        return isInsideX && isInsideY;
    }
}
