using static Art.Brushes;

namespace Art;

/// <summary>Ponds, brooks and fountains.</summary>
static class Water
{
    /// <summary>
    /// Draws water that is <paramref name="depth"/> pixels lower than its bank, with the wall of the far bank, ripples
    /// and a bright rim.
    /// </summary>
    public static void DrawWater(Section section, SKPath shape, float depth, Tone bank, Tone water, int seed)
    {
        var pen = section.Pen;
        var box = shape.Bounds;
        var random = new SeededRandom(seed);

        DrawBlurred(pen, shape.Move(0, -3), bank.Line.WithAlpha(120), 5);
        pen.Fill(shape, Tone.Mix(bank.Shade, bank.Line, 0.25f));
        section.Canvas.Save();
        section.Canvas.ClipPath(shape, antialias: true);
        pen.Fill(shape.Move(0, depth), water.Base);
        DrawBlurred(pen, shape.Move(0, depth - 8).Subtract(shape.Move(0, depth + 16)), water.Shade, 8);
        section.Canvas.ClipPath(shape.Move(0, depth), antialias: true);

        for (int i = (int)(box.Width * box.Height / 14000); i >= 0; i--)
        {
            float x = random.Between(box.Left, box.Right);
            float y = random.Between(box.Top + depth, box.Bottom);
            float width = random.Between(24, 74);

            var patch = Dab(random, x, y, width, width * 0.13f, pointCount: 8, roughness: 0.15f);
            var color = (random.Chance(0.6f) ? water.Light : water.Shade).WithAlpha(100);
            pen.Fill(patch, color);

            if (random.Chance(0.35f))
            {
                var ripple = Curve(x - width * 0.7f, y + 9, x, y + 5, x + width * 0.7f, y + 9);
                pen.DrawLine(ripple, SKColors.White.WithAlpha(110), 3);
            }
        }

        section.Canvas.Restore();
        pen.DrawLine(shape.Move(0, depth).Intersect(shape), water.Light.WithAlpha(150), 3);
    }

    /// <summary>Returns the shape of a brook that crosses the whole section.</summary>
    public static SKPath Brook(float centerY, float halfWidth, int seed)
    {
        const int step = 32;
        const int left = -64;
        const int right = (int)Section.Width + 64;
        var points = new List<SKPoint>();
        for (int x = left; x <= right; x += step) points.Add(new(x, GetBankY(x, -1)));
        for (int x = right; x >= left; x -= step) points.Add(new(x, GetBankY(x, 1)));

        var path = new SKPathBuilder();
        path.AddPoly([.. points], true);
        return path.Detach();

        float GetBankY(float x, int side)
        {
            float wave = 34 * Sin(x / 260 + seed);
            return centerY + side * halfWidth + wave + 14 * Section.GetNoise(x, seed + side, cellCount: 24);
        }
    }

    /// <summary>
    /// Draws a fountain with two bowls. The animation of its water loops, with a <c>time</c> from 0 to 1.
    /// </summary>
    public static void DrawFountain(Pen pen, Tone stone, float time)
    {
        var water = Tone.FromRgb(0x6fc8e4, 0.3f);
        pen.DrawThinlyOutlined(() =>
        {
            // Lower basin, with ripples that run outwards
            pen.FillShaded(Blob(-122, -50, -104, 2, -50, 18, 50, 18, 104, 2, 122, -50, 0, -40), stone);
            pen.FillShaded(Oval(0, -52, 124, 36), stone.Lighter(0.1f));
            var pool = Oval(0, -50, 106, 27);
            pen.Fill(pool, water.Base);
            for (int i = 0; i < 3; i++)
            {
                float spread = (time + i) / 3;
                var ripple = Thicken(Oval(0, -50, 34 + 76 * spread, 6 + 23 * spread), 5 * (1.1f - spread));
                pen.FillInside(pool, ripple, SKColors.White.WithAlpha(190));
            }

            // Column and upper basin
            pen.FillShaded(Limb(0, -44, 44, 0, -130, 30), stone);
            pen.FillShaded(Blob(-62, -146, -40, -112, 40, -112, 62, -146, 0, -138), stone);
            pen.FillShaded(Oval(0, -146, 62, 17), stone.Lighter(0.1f));
            pen.Fill(Oval(0, -145, 50, 11), water.Base);

            foreach (int side in Sides)
            {
                DrawFallingWater(pen, water, side * 58, side * 82, time);
                DrawFallingWater(pen, water, side * 26, side * 34, (time + 0.5f) % 1);
            }

            DrawWaterJet(pen, water, time);
        });
    }

    /// <summary>Draws water that runs over the edge of the upper basin, and its splash in the lower one.</summary>
    static void DrawFallingWater(Pen pen, Tone water, float startX, float endX, float time)
    {
        const float top = -140;
        const float bottom = -48;
        pen.FillShaded(Limb(startX, top, 15, endX, bottom, 19, (startX - endX) * 0.12f), water with { Gloss = 0 }, 2);

        // White foam runs down with the water.
        for (int i = 0; i < 2; i++)
        {
            float fall = (time + i * 0.5f) % 1;
            float x = startX + (endX - startX) * fall;
            float y = top + (bottom - top) * fall;
            pen.Fill(Limb(x, y - 9, 3, x + (endX - startX) * 0.1f, y + 9, 7), SKColors.White);
        }

        for (int i = -1; i <= 1; i++)
        {
            float leap = Sin((time + i * 0.3f + 1) % 1 * PI);
            pen.Fill(Circle(endX + i * (9 + 6 * leap), bottom - 13 * leap, 6.5f), SKColors.White);
        }
    }

    /// <summary>Draws the jet of water at the top of the fountain, with drops that fall to both sides.</summary>
    static void DrawWaterJet(Pen pen, Tone water, float time)
    {
        float rise = 12 * Sin(time * 2 * PI);
        float sway = 4 * Cos(time * 2 * PI);
        pen.FillShaded(Tube.Create(0, -144, 24, sway * 0.4f, -174, 16, sway, -196 - rise, 21), water, 2.4f);
        for (int i = 0; i < 4; i++)
        {
            // The drops follow a parabola from the top of the jet to the upper basin.
            float flight = (time + i * 0.5f) % 1;
            int side = i < 2 ? -1 : 1;
            float x = side * (8 + 36 * flight);
            float y = -200 - 34 * flight + 86 * flight * flight;
            pen.FillShaded(Oval(x, y, 6.5f, 8.5f, side * -20), water, 2);
        }
    }
}
