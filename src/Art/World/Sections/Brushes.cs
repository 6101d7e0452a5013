namespace Art;

/// <summary>Colors, uneven shapes and strokes, from which the areas are painted.</summary>
static class Brushes
{
    /// <summary>
    /// The width of the outline around things beside the road. It is thinner than the outline of the creatures on the
    /// road.
    /// </summary>
    const float roadsideOutline = 4.5f;

    /// <summary>Returns a color from a number such as 0xff8040.</summary>
    public static SKColor Rgb(uint rgb, float opacity = 1) =>
        new SKColor(0xff000000 | rgb).WithAlpha((byte)(255 * opacity));

    /// <summary>Returns a tone for plants, with a cool green shade and a yellow light.</summary>
    public static Tone Green(uint rgb)
    {
        var tone = Tone.FromRgb(rgb);
        return tone with
        {
            Shade = Tone.Mix(tone.Base, Rgb(0x1f6a62), 0.42f),
            Light = Tone.Mix(tone.Base, Rgb(0xfff27a), 0.42f),
        };
    }

    public static Tone InShade(this Tone tone, float fraction) =>
        tone with
        {
            Base = Tone.Mix(tone.Base, tone.Shade, fraction),
            Light = Tone.Mix(tone.Light, tone.Shade, fraction),
            Shade = Tone.Mix(tone.Shade, tone.Line, fraction * 0.35f),
        };

    /// <summary>
    /// Returns an uneven patch, like a dab of paint. <paramref name="roughness"/> is the deviation of its edge from an
    /// oval, as a fraction of its size.
    /// </summary>
    public static SKPath Dab(
        SeededRandom random, float x, float y, float halfWidth, float halfHeight, int pointCount = 9,
        float roughness = 0.22f)
    {
        var xy = new float[pointCount * 2];
        float startAngle = random.Between(0, 6);
        for (int i = 0; i < pointCount; i++)
        {
            float angle = startAngle + i * 2 * PI / pointCount;
            float scale = 1 + random.Jitter(roughness);
            xy[i * 2] = x + Cos(angle) * halfWidth * scale;
            xy[i * 2 + 1] = y + Sin(angle) * halfHeight * scale;
        }

        return Blob(xy);
    }

    /// <summary>Returns a round shape with a scalloped edge, for leaves, clouds and moss.</summary>
    public static SKPath Puff(
        SeededRandom random, float x, float y, float radius, int bumpCount = 9, float heightScale = 1)
    {
        var path = new SKPathBuilder();
        float startAngle = random.Between(0, 6);
        float bumpRadius = radius * 2 * Sin(PI / bumpCount) * 0.56f;

        path.MoveTo(GetCorner(0));

        for (int i = 1; i <= bumpCount; i++)
        {
            var corner = GetCorner(i % bumpCount);
            path.ArcTo(bumpRadius, bumpRadius, 0, SKPathArcSize.Small, SKPathDirection.Clockwise, corner.X, corner.Y);
        }

        path.Close();
        return path.Detach();

        SKPoint GetCorner(int index)
        {
            float angle = startAngle + index * 2 * PI / bumpCount;
            return new(x + Cos(angle) * radius, y + Sin(angle) * radius * heightScale);
        }
    }

    /// <summary>Draws a stain like watercolor, in three layers that overlap in the middle.</summary>
    public static void DrawStain(
        Pen pen, SeededRandom random, float x, float y, float halfWidth, float halfHeight, SKColor color)
    {
        for (float size = 1; size > 0.4f; size -= 0.24f)
            pen.Fill(Dab(random, x, y, halfWidth * size, halfHeight * size, pointCount: 11, roughness: 0.16f), color);
    }

    /// <summary>Limits a drawing to the inside of a shape.</summary>
    public static void DrawInside(Pen pen, SKPath shape, Action draw)
    {
        pen.Canvas.Save();
        pen.Canvas.ClipPath(shape, antialias: true);
        draw();
        pen.Canvas.Restore();
    }

    /// <summary>Draws a shape with a blurred edge.</summary>
    public static void DrawBlurred(Pen pen, SKPath shape, SKColor color, float blurRadius)
    {
        using var paint = new SKPaint
        {
            Color = color,
            IsAntialias = true,
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blurRadius),
        };

        pen.Canvas.DrawPath(shape, paint);
    }

    /// <summary>Draws something with one thin outline around the whole, for things beside the road.</summary>
    public static void DrawThinlyOutlined(this Pen pen, Action draw) => pen.DrawOutlined(draw, roadsideOutline);
}
