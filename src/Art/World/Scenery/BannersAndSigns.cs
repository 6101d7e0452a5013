using static Art.Brushes;
using static Art.SceneryColors;

namespace Art;

/// <summary>Banners, flags, signs and shields, and the emblems on them.</summary>
static class BannersAndSigns
{
    /// <summary>Draws a signpost with two boards that point in different directions.</summary>
    public static void DrawSign(Pen pen, Tone wood, uint paint) => pen.DrawThinlyOutlined(() =>
    {
        pen.FillShaded(Limb(0, 0, 24, 4, -196, 18, 2), wood.Darker(0.1f));
        pen.DrawRotated(0, -150, -5, () =>
        {
            var upperBoard = Poly(6, -62, -26, 60, -26, 92, 0, 60, 26, -62, 26);
            pen.FillShaded(upperBoard, wood);
            var arrow = Poly(3, -40, -7, 26, -7, 26, -16, 52, 0, 26, 16, 26, 7, -40, 7);
            pen.Fill(arrow, Rgb(paint));
        });

        pen.DrawRotated(0, -92, 6, () =>
        {
            var lowerBoard = Poly(6, 54, -20, -50, -20, -78, 0, -50, 20, 54, 20);
            pen.FillShaded(lowerBoard, wood.Lighter(0.08f));
            pen.Fill(Box(-40, -4, 30, 4, 3), wood.Shade);
        });
    });

    /// <summary>Draws a hanging cloth that moves in the wind. Its upper edge is at y = 0.</summary>
    public static void DrawCloth(
        Pen pen, float halfWidth, float length, Tone cloth, Tone trim, float time, Action? drawEmblem = null)
    {
        // A wave runs down the cloth, which is about three quarters as long as the wave.
        const float waveCount = 0.73f;

        // The tips of the lower edge rise and fall in turn, shortly after the wave has reached them.
        float flutter = Sin(GetPhase(length) - 1) * 14;
        var shape = CreateClothStrip(
            GetSway, -halfWidth, halfWidth, length + flutter, length - halfWidth * 0.6f, length - flutter);
        pen.FillShaded(shape, cloth);

        // Shaded and bright folds run down with the wave.
        for (int i = -1; i <= 2; i++)
        {
            float y = (time + i * 0.5f) / waveCount * length;
            var fold = Limb(-halfWidth - 24, y + 16, 20, halfWidth + 24, y - 16, 34, 6);
            var color = i % 2 == 0 ? cloth.Shade : cloth.Light;
            pen.FillInside(shape, fold, color.WithAlpha(130));
        }

        foreach (int side in Sides)
        {
            float x = side * (halfWidth - 7);
            float end = length + 20;
            pen.FillInside(shape, CreateClothStrip(GetSway, x - 3, x + 3, end, end, end), trim.Base);
        }

        if (drawEmblem is not null) DrawOnCloth(pen, GetSway, length * 0.42f, drawEmblem);
        pen.FillShaded(Limb(-halfWidth - 12, 0, 13, halfWidth + 12, 0, 13), Oak, 2.6f);

        float GetPhase(float y) => (time - y / length * waveCount) * 2 * PI;

        // Returns how far the cloth is moved sideways at this height. The wave grows on its way down.
        float GetSway(float y) => Sin(GetPhase(y)) * Sqrt(Max(0, y / length)) * 17;
    }

    /// <summary>
    /// Returns a vertical strip of a hanging cloth, with the lengths of its left edge, middle and right edge. <paramref
    /// name="getSway"/> returns how far the cloth is moved sideways at a height.
    /// </summary>
    static SKPath CreateClothStrip(
        Func<float, float> getSway, float left, float right, float leftLength, float middleLength, float rightLength)
    {
        const int rowCount = 7;
        var points = new List<(float X, float Y)>();
        for (int i = 0; i <= rowCount; i++) points.Add((right, rightLength * i / rowCount));
        points.Add(((left + right) / 2, middleLength));
        for (int i = rowCount; i >= 0; i--) points.Add((left, leftLength * i / rowCount));
        return Poly(cornerRadius: 7, [.. points.SelectMany(point => new[] { point.X + getSway(point.Y), point.Y })]);
    }

    /// <summary>
    /// Draws an emblem up to 120 pixels high in the middle of a hanging cloth. The emblem is drawn in slices, each of
    /// which is moved and slanted like the cloth behind it.
    /// </summary>
    static void DrawOnCloth(Pen pen, Func<float, float> getSway, float centerY, Action drawEmblem)
    {
        const float sliceHeight = 12;
        for (float y = centerY - 60; y < centerY + 60; y += sliceHeight)
        {
            float sway = getSway(y);
            float slant = (getSway(y + sliceHeight) - sway) / sliceHeight;
            pen.Canvas.Save();
            pen.Canvas.ClipRect(new SKRect(-100, y, 100, y + sliceHeight));
            pen.Canvas.Translate(sway, y);
            pen.Canvas.Skew(slant, 0);
            pen.Canvas.Translate(0, centerY - y);
            drawEmblem();
            pen.Canvas.Restore();
        }
    }

    /// <summary>Draws a banner on a pole, about 330 pixels high.</summary>
    public static void DrawBanner(Pen pen, Tone pole, Tone cloth, Tone trim, float time, Action? drawEmblem = null)
    {
        pen.DrawThinlyOutlined(() =>
        {
            pen.FillShaded(Limb(0, 0, 20, 0, -318, 15), pole);
            pen.FillShaded(Circle(0, -326, 14), Tone.FromRgb(0xf2b632, 0.6f));
            pen.DrawAt(0, -286, () => DrawCloth(pen, 52, 170, cloth, trim, time, drawEmblem));
        });
    }

    /// <summary>Draws a flag that flies to the right. The game marks the best distance ever run with it.</summary>
    public static void DrawFlag(Pen pen, Tone cloth, float time) => pen.DrawThinlyOutlined(() =>
    {
        // A wave runs through the cloth, from the pole to the tip, where it is highest.
        float GetWave(float x) => Sin(time * 2 * PI - x * 0.034f) * (2 + x * 0.12f);

        pen.FillShaded(Limb(0, 0, 18, 0, -250, 13), Oak);
        pen.FillShaded(Circle(0, -256, 13), Tone.FromRgb(0xf2b632, 0.6f));

        var flag = Blob(
            4, -240, 36, -241 + GetWave(36), 70, -242 + GetWave(70), 104, -240 + GetWave(104),
            156, -236 + GetWave(156), 134, -202 + GetWave(134), 154, -164 + GetWave(154),
            104, -166 + GetWave(104), 70, -168 + GetWave(70), 36, -168 + GetWave(36), 4, -168);
        pen.FillShaded(flag, cloth);
        var star = Star(66, -205 + GetWave(66), 5, 25, 12, 4, degrees: GetWave(86) - GetWave(46));
        pen.FillShaded(star, Tone.FromRgb(0xffd24a), 2.4f);
    });

    /// <summary>Draws a shield over two crossed swords, centered on the origin.</summary>
    public static void DrawShield(Pen pen, Tone paint, Tone rim) => pen.DrawThinlyOutlined(() =>
    {
        // Crossed swords
        foreach (int side in Sides)
        {
            var blade = Poly(4, -9, 60, -9, -84, 0, -104, 9, -84, 9, 60);
            pen.DrawRotated(0, 0, side * 42, () =>
            {
                pen.FillShaded(blade, Tone.FromRgb(0xc2cadb, 0.5f), 2.6f);
                pen.FillShaded(Box(-28, 56, 28, 70, 5), rim, 2.6f);
                pen.FillShaded(Limb(0, 72, 14, 0, 96, 12), Oak, 2.6f);
            });
        }

        // Shield
        var face = Blob(-58, -62, 0, -74, 58, -62, 56, 6, 34, 52, 0, 78, -34, 52, -56, 6);
        pen.FillShaded(face, rim);
        var inner = face.Scale(0.82f);
        pen.FillShaded(inner, paint);
        pen.FillInside(inner, Box(0, -90, 80, 0), rim.Base);
        pen.FillInside(inner, Box(-80, 0, 0, 90), rim.Base);
    });

    /// <summary>Draws a star as the emblem of a banner, centered on the cloth.</summary>
    public static void DrawStarMark(Pen pen, Tone tone) => pen.FillShaded(Star(0, 0, 5, 32, 15, 4), tone, 2.4f);

    /// <summary>Draws a skull as the emblem of a banner, centered on the cloth.</summary>
    public static void DrawSkullMark(Pen pen, SKColor color, SKColor holes, float size = 1)
    {
        pen.DrawScaled(0, 0, size, () =>
        {
            pen.Fill(Blob(-26, -6, -18, -28, 0, -34, 18, -28, 26, -6, 15, 8, 13, 22, -13, 22, -15, 8), color);
            pen.Fill(Oval(-10, -8, 7, 8), holes);
            pen.Fill(Oval(10, -8, 7, 8), holes);
            pen.Fill(Poly(1, 0, 2, 4, 10, -4, 10), holes);
        });
    }
}
