namespace Tormalyn;

/// <summary>Areas to tap. The left and the lower edge belong to them, the others do not.</summary>
static class TapArea
{
    /// <summary>Its middle lies beside a place by an offset.</summary>
    public static Rect Create(Vector3 position, Vector2 offset, Vector2 size) =>
        new(position.X + offset.X - size.X / 2, position.Y + offset.Y - size.Y / 2, size.X, size.Y);

    public static bool Contains(this Rect area, Vector3 point) =>
        point.X >= area.X && point.X < area.X + area.Width && point.Y >= area.Y && point.Y < area.Y + area.Height;
}
