namespace Art;

/// <summary>Sunlight, rays and shade on top of a section of the road.</summary>
static class LightAndShade
{
    /// <summary>Draws a soft patch of light or shade over everything below it.</summary>
    public static void DrawSoftLight(
        SKCanvas canvas, float x, float y, float halfWidth, float halfHeight, SKColor color, SKBlendMode mode,
        float degrees = 0)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(degrees);
        canvas.Scale(halfWidth, halfHeight);

        using var paint = new SKPaint
        {
            BlendMode = mode,
            Shader = SKShader.CreateRadialGradient(
                default, 1,
                [color, color.WithAlpha((byte)(color.Alpha * 0.55f)), color.WithAlpha(0)],
                [0, 0.55f, 1], SKShaderTileMode.Clamp),
        };

        canvas.DrawCircle(0, 0, 1, paint);
        canvas.Restore();
    }

    /// <summary>Draws a soft patch of light on the round place where a boss waits.</summary>
    public static void DrawBossLight(
        Section section, float halfWidth, float halfHeight, SKColor color, SKBlendMode mode) =>
        DrawSoftLight(section.Canvas, Section.Middle, Section.BossCenterY, halfWidth, halfHeight, color, mode);

    /// <summary>
    /// Draws a slanted ray of light from the upper left. <paramref name="x"/> and <paramref name="y"/> are its middle.
    /// </summary>
    public static void DrawLightRay(Section section, float x, float y, float halfWidth, float length, SKColor color)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true,
            BlendMode = SKBlendMode.Screen,
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, halfWidth * 0.12f),
            Shader = SKShader.CreateLinearGradient(
                new(0, y - length / 2), new(0, y + length / 2),
                [color.WithAlpha(0), color, color.WithAlpha(0)],
                [0, 0.45f, 1], SKShaderTileMode.Clamp),
        };

        float slant = length * 0.24f;
        var ray = Poly(
            cornerRadius: 0,
            x - slant - halfWidth * 0.35f, y - length / 2,
            x - slant + halfWidth * 0.35f, y - length / 2,
            x + slant + halfWidth * 0.6f, y + length / 2,
            x + slant - halfWidth * 0.6f, y + length / 2);
        section.Canvas.DrawPath(ray, paint);
    }

    /// <summary>Draws long patches of sunlight on the ground, at random positions along the road.</summary>
    public static void DrawSunlight(Section section, SKColor color, float minLength = 260, float minWidth = 90)
    {
        section.RepeatAlongRoad(spacing: 410, seed: 51, (random, y) =>
        {
            float x = random.Between(200, 1300);
            float length = random.Between(minLength, 420);
            float width = random.Between(minWidth, minWidth + 60);
            DrawSoftLight(section.Canvas, x, y, length, width, color, SKBlendMode.SoftLight, degrees: -24);
        });
    }

    /// <summary>Darkens the left and right side of a section, so that players look at the road.</summary>
    public static void DarkenSides(Section section, SKColor color, float width = 330)
    {
        using var paint = new SKPaint
        {
            BlendMode = SKBlendMode.Multiply,
            Shader = SKShader.CreateLinearGradient(
                new(0, 0), new(Section.Width, 0),
                [color, SKColors.White, SKColors.White, color],
                [0, width / Section.Width, 1 - width / Section.Width, 1],
                SKShaderTileMode.Clamp),
        };

        section.Canvas.DrawRect(0, -Section.Height, Section.Width, Section.Height, paint);
    }

    /// <summary>Draws the light that falls on the floor through a tall window, with the shadow of its bars.</summary>
    public static void DrawWindowLight(
        Section section, float x, float y, float size, SKColor light, bool isBroken = false)
    {
        using var paint = new SKPaint
        {
            Color = light,
            IsAntialias = true,
            BlendMode = SKBlendMode.Screen,
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5),
        };

        var skew = new SKMatrix(size, -size * 0.55f, x, size * 0.34f, size * 0.62f, y, 0, 0, 1);
        foreach (var pane in isBroken ? CreateBrokenPanes() : CreateWholePanes())
        {
            var lightOnFloor = new SKPath(pane);
            lightOnFloor.Transform(skew);
            section.Canvas.DrawPath(lightOnFloor, paint);
        }
    }

    static SKPath[] CreateWholePanes() =>
    [
        Box(-60, 20, -6, 96),
        Box(6, 20, 60, 96),
        Box(-60, -46, -6, 10),
        Box(6, -46, 60, 10),
        Blob(-58, -56, -48, -84, -6, -112, -6, -56),
        Blob(58, -56, 48, -84, 6, -112, 6, -56),
    ];

    static SKPath[] CreateBrokenPanes() =>
    [
        Poly(2, -60, 96, -60, -30, -34, -50, -8, 20, -8, 96),
        Poly(2, 8, 96, 8, 34, 40, 6, 60, 40, 60, 96),
        Poly(2, 8, -16, 20, -96, 50, -66, 58, -20, 34, -36),
        Poly(2, -54, -56, -30, -86, -14, -98, -20, -60),
    ];
}
