namespace Engine;

/// <summary>Draws a sprite at the position of its object.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Sprite? Sprite;
    public Color Color = Color.White;
    public Look Look;
    public bool FlipX, FlipY;

    /// <summary>Moves or changes the drawing, but not the object itself.</summary>
    public Pose Pose = Pose.Identity;

    /// <summary>
    /// Stretches the sprite to this size in units, except for its border. By default, the sprite isn't stretched.
    /// </summary>
    public Vector2 Size;

    /// <summary>
    /// Shifts the sprite to the left and down, as a fraction of its size. The part that leaves the sprite's rectangle
    /// on one side is drawn on the opposite side. Has no effect on stretched sprites.
    /// </summary>
    public Vector2 ScrollOffset;

    public override Bounds Bounds
    {
        get
        {
            if (Sprite is null) return new Bounds(Transform.Position, Vector3.Zero);

            var matrix = Transform.WorldMatrix;
            bool isStretched = Size != default;
            var halfSize = (isStretched ? Size : Sprite.Size / Sprite.PixelsPerUnit) / 2;
            var center = isStretched ? default : (Sprite.Size / 2 - Sprite.Pivot) / Sprite.PixelsPerUnit;
            var extents = new Vector3(
                MathF.Abs(matrix.M11) * halfSize.X + MathF.Abs(matrix.M21) * halfSize.Y,
                MathF.Abs(matrix.M12) * halfSize.X + MathF.Abs(matrix.M22) * halfSize.Y,
                0);
            return new Bounds(Transform.LocalToWorld(new Vector3(center.X, -center.Y, 0)), extents);
        }
    }

    protected internal override void Draw(DrawList list)
    {
        if (Sprite is null || Color.A <= 0) return;

        // The vectors in the world for one unit to the right and one unit up.
        var matrix = Transform.WorldMatrix;
        var right = new Vector2(matrix.M11, matrix.M12);
        var up = new Vector2(matrix.M21, matrix.M22);
        var position = new Vector2(matrix.M41, matrix.M42);
        var color = Color;
        if (Pose != Pose.Identity)
        {
            position += right * Pose.Offset.X + up * Pose.Offset.Y;
            if (Pose.Angle != 0)
            {
                var (sin, cos) = Rotations.SinCos(Pose.Angle * MathF.PI / 180);
                var rotatedRight = right * cos + up * sin;
                up = up * cos - right * sin;
                right = rotatedRight;
            }
            right *= Pose.Scale.X;
            up *= Pose.Scale.Y;
            color *= Pose.Tint;
        }
        if (FlipX) right = -right;
        if (FlipY) up = -up;

        if (Size != default) list.AddStretched(Sprite, position, right, up, Size, color, Look);
        else DrawInNaturalSize(list, Sprite, position, right / Sprite.PixelsPerUnit, up / Sprite.PixelsPerUnit, color);
    }

    void DrawInNaturalSize(DrawList list, Sprite sprite, Vector2 position, Vector2 pixelRight, Vector2 pixelUp,
        Color color)
    {
        if (ScrollOffset == default)
        {
            list.Add(sprite, position, pixelRight, pixelUp, color, Look);
            return;
        }
        var topLeft = position - pixelRight * sprite.Pivot.X + pixelUp * sprite.Pivot.Y;
        list.AddWrapped(sprite, topLeft, pixelRight, pixelUp, sprite.Size, ScrollOffset, color, Look);
    }
}

/// <summary>An offset, rotation, scale and tint that is applied to a drawing. The angle is in degrees.</summary>
public readonly record struct Pose(Vector2 Offset, float Angle, Vector2 Scale, Color Tint)
{
    public static readonly Pose Identity = new(Vector2.Zero, 0, Vector2.One, Color.White);
}
