namespace Engine;

/// <summary>Shows a sprite where its object is.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Sprite? Sprite;
    public Color Color = Color.White;
    public Look Look;
    public bool FlipX, FlipY;

    /// <summary>A movement of the drawing alone, which the object takes no part in.</summary>
    public Pose Pose = Pose.Identity;

    /// <summary>Stretches the sprite to this size in units, keeping its border. Zero leaves it as it is.</summary>
    public Vector2 Size;

    /// <summary>
    /// Lets the drawing run past within its own outline, in shares of its size. For a sprite that is not stretched.
    /// </summary>
    public Vector2 ScrollOffset;

    public override Bounds Bounds
    {
        get
        {
            if (Sprite is null) return new Bounds(Transform.Position, Vector3.Zero);
            var place = Transform.WorldMatrix;
            var size = (Size == default ? Sprite.Size / Sprite.PixelsPerUnit : Size) / 2;
            var middle = Size == default ? (Sprite.Size / 2 - Sprite.Pivot) / Sprite.PixelsPerUnit : default;
            return new Bounds(Transform.LocalToWorld(new Vector3(middle.X, -middle.Y, 0)), new Vector3(
                MathF.Abs(place.M11) * size.X + MathF.Abs(place.M21) * size.Y,
                MathF.Abs(place.M12) * size.X + MathF.Abs(place.M22) * size.Y, 0));
        }
    }

    protected internal override void Draw(DrawList list)
    {
        if (Sprite is null || Color.A <= 0) return;
        var place = Transform.WorldMatrix;
        var across = new Vector2(place.M11, place.M12);
        var up = new Vector2(place.M21, place.M22);
        var at = new Vector2(place.M41, place.M42);
        var color = Color;
        if (Pose != Pose.Identity)
        {
            at += across * Pose.Offset.X + up * Pose.Offset.Y;
            if (Pose.Angle != 0)
            {
                var (sin, cos) = Rotations.SinCos(Pose.Angle * MathF.PI / 180);
                (across, up) = (across * cos + up * sin, up * cos - across * sin);
            }
            across *= Pose.Scale.X;
            up *= Pose.Scale.Y;
            color *= Pose.Tint;
        }
        if (FlipX) across = -across;
        if (FlipY) up = -up;
        if (Size != default) list.AddStretched(Sprite, at, across, up, Size, color, Look);
        else DrawWhole(list, Sprite, at, across / Sprite.PixelsPerUnit, up / Sprite.PixelsPerUnit, color);
    }

    void DrawWhole(DrawList list, Sprite sprite, Vector2 at, Vector2 across, Vector2 up, Color color)
    {
        if (ScrollOffset == default) list.Add(sprite, at, across, up, color, Look);
        else list.AddWrapped(sprite, at - across * sprite.Pivot.X + up * sprite.Pivot.Y, across, up, sprite.Size, ScrollOffset, color, Look);
    }
}

/// <summary>A drawing moved, turned, stretched and tinted for a moment.</summary>
public readonly record struct Pose(Vector2 Offset, float Angle, Vector2 Scale, Color Tint)
{
    public static readonly Pose Identity = new(Vector2.Zero, 0, Vector2.One, Color.White);
}
