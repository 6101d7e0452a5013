/*
 * Paints buildings around an origin at the centre of their base, with negative y pointing up; the
 * caller places and scales them through the pen. Each method layers its shapes from back to front
 * within DrawThinlyOutlined, so roofs hide the upper edges of walls, and steps or plinths hide the
 * feet of what stands behind them. Changing the order of the calls therefore changes what is
 * visible. Surface details are clipped to the shape they belong to. Nothing here is random, so
 * equal arguments give the same building.
 */
using static Art.Animals;
using static Art.BannersAndSigns;
using static Art.Brushes;
using static Art.SceneryColors;

namespace Art;

/// <summary>Huts, towers, pyramids and crypts.</summary>
static class Buildings
{
    /// <summary>Draws a round goblin hut with a thatched roof and a small door, about 330 pixels high.</summary>
    public static void DrawHut(Pen pen, Tone wood, Tone thatch, uint door) => pen.DrawThinlyOutlined(() =>
    {
        // Wall
        var wall = Blob(-118, 0, -126, -90, -90, -150, 90, -150, 126, -90, 118, 0, 0, 14);
        pen.FillShaded(wall, Tone.FromRgb(0xcfa772));

        // Door
        var doorFrame = Blob(-44, 8, -46, -70, 0, -104, 46, -70, 44, 8);
        pen.FillShaded(doorFrame, wood);
        var doorPanel = Blob(-32, 6, -34, -64, 0, -90, 34, -64, 32, 6);
        pen.FillShaded(doorPanel, Tone.FromRgb(door));
        pen.Fill(Circle(18, -38, 6), Bone.Light);

        // Round window
        pen.FillShaded(Circle(82, -78, 18), wood);
        pen.Fill(Circle(82, -78, 11), Rgb(0xffdf7a));

        // Thatched roof
        var roof = Blob(
            -172, -112, -120, -190, -40, -290, 14, -340, 34, -326,
            60, -260, 128, -180, 176, -108, 120, -122, 84, -100,
            40, -120, 0, -98, -44, -120, -88, -98, -124, -120);
        // The roof comes after the wall because its lower edge, around -100 to -120, has to cover
        // the wall's top at -150.
        pen.FillShaded(roof, thatch);

        (float X, float Y, float Slant)[] stalks =
        [
            (-96, -156, -14), (-40, -180, -8), (20, -170, 3), (76, -166, 12), (-20, -250, -6),
            (30, -240, 6), (-64, -220, -12),
        ];
        // The slant follows the slope of the roof: the stalk at x = -96 leans 14 to the left, the
        // one at x = 76 leans 12 to the right.
        foreach (var (x, y, slant) in stalks)
            pen.FillInside(roof, Limb(x, y, 7, x + slant, y + 40, 3), thatch.Shade);
        pen.FillShaded(Limb(-6, -322, 16, 24, -356, 12, 4), wood);
    });

    /// <summary>Draws a hut on stilts with a crooked roof and a lit window, about 420 pixels high.</summary>
    public static void DrawStiltHut(Pen pen, Tone wood, Tone roof, SKColor window) => pen.DrawThinlyOutlined(() =>
    {
        // Stilts and floor
        foreach (float x in new float[] { -92, -30, 40, 96 })
            pen.FillShaded(Limb(x, 6, 20, x * 0.9f, -130, 18, 3), wood.Darker(0.16f));
        // The floor covers the tops of the stilts, which end at -130, and the wall drawn next
        // stands on it.
        pen.FillShaded(Poly(8, -140, -138, 140, -130, 134, -104, -136, -108), wood.Lighter(0.1f));

        // Wall and door
        var wall = Poly(10, -104, -136, -112, -262, 100, -268, 112, -132);
        pen.FillShaded(wall, wood);
        // The grooves run from -270 to -130, past both ends of the wall, so clipping makes them
        // meet its slanted edges.
        foreach (float x in new float[] { -66, -22, 24, 68 })
            pen.FillInside(wall, Limb(x, -270, 4, x + 3, -130, 4), wood.Shade);
        pen.FillShaded(Box(-78, -222, -22, -134, 14), wood.Darker(0.3f));

        // Window with light
        pen.DrawGlow(48, -196, 110, window.WithAlpha(120));

        // Shade equals Base, so the pane gets no darker side and looks lit from within. The
        // outline is taken from the wood to match the bars.
        var lightTone = new Tone(
            Base: window, Light: Tone.Mix(window, SKColors.White, 0.6f), Shade: window, Line: wood.Line);
        pen.FillShaded(Box(20, -224, 76, -168, 8), lightTone);
        // The two bars cross at (48, -196), the middle of the pane and also the centre of the
        // glow.
        pen.DrawLine(Curve(48, -224, 48, -168), wood.Line, 5);
        pen.DrawLine(Curve(20, -196, 76, -196), wood.Line, 5);

        // Roof and chimney
        var roofShape = Blob(
            -164, -238, -104, -290, -30, -390, 30, -424, 58, -400,
            78, -330, 156, -252, 80, -258, 0, -250, -90, -250);
        // Drawn after the wall and window so that the eaves, at about -250, hide the wall's upper
        // edge at -262 to -268.
        pen.FillShaded(roofShape, roof);

        (float X, float Y)[] shingles =
        [
            (-90, -272), (-30, -280), (36, -280), (96, -272), (-46, -330), (14, -334), (60, -330),
            (10, -384),
        ];
        foreach (var (x, y) in shingles)
            pen.FillInside(roofShape, Curve(x - 20, y, x, y + 14, x + 20, y), roof.Shade);
        pen.FillShaded(Box(66, -380, 92, -322, 4), Iron);
    });

    /// <summary>Draws a gate tower with battlements and a banner, about 480 pixels high.</summary>
    public static void DrawTower(Pen pen, Tone stone, Tone cloth, Tone trim)
    {
        var body = Poly(6, -122, 8, -108, -372, 108, -372, 122, 8);
        pen.DrawThinlyOutlined(() =>
        {
            pen.FillShaded(body, stone);
            // The bricks come before the battlements, windows and base, which cover those they
            // overlap.
            DrawVisibleBricks(pen, body, stone);

            // Battlements
            pen.FillShaded(Box(-134, -418, 134, -364, 6), stone.Lighter(0.08f));
            // Three blocks of 66 with gaps of 35 fill the parapet exactly: -134 to -68, -33 to 33
            // and 68 to 134.
            foreach (float x in new float[] { -134, -33, 68 })
                pen.FillShaded(Box(x, -466, x + 66, -410, 5), stone.Lighter(0.08f));

            // Windows
            foreach (float x in new float[] { -84, 84 }) pen.Fill(Box(x - 9, -230, x + 9, -166, 9), stone.Line);

            // Base and banner
            pen.FillShaded(Box(-134, -30, 134, 12, 6), stone.Darker(0.06f));
            pen.DrawAt(0, -334, () => DrawCloth(pen, 60, 210, cloth, trim, 0.2f, DrawStar));
        });

        // The star is drawn around its own origin and passed to DrawCloth as a callback, so
        // DrawCloth decides when it is painted.
        void DrawStar() => pen.FillShaded(Star(0, 0, 5, 36, 17, 4), trim, 2.4f);
    }

    /// <summary>Draws some of the bricks in the wall of a tower.</summary>
    static void DrawVisibleBricks(Pen pen, SKPath wall, Tone stone)
    {
        for (int row = 0; row < 9; row++)
        {
            float y = -366 + row * 42;
            var color = (row % 2 == 0 ? stone.Light : stone.Shade).WithAlpha(80);
            // Odd rows start 34 further right, half of the 68 step, which gives a running bond.
            // Bricks that stick out at the sides are clipped by the wall.
            for (float x = -130 + row % 2 * 34; x < 130; x += 68)
            {
                // A fixed pattern instead of a random one. Because 68 leaves a remainder of 2 when
                // divided by 3, one brick in three along a row passes: row 0 shows only x = 6, row
                // 2 shows x = -120 + -10 and x = 74.
                bool isVisible = (row * 5 + (int)x) % 3 == 0;
                if (isVisible) pen.FillInside(wall, Box(x + 4, y, x + 62, y + 36, 5), color);
            }
        }
    }

    /// <summary>Draws a small step pyramid, about 270 pixels high.</summary>
    public static void DrawPyramid(Pen pen, Tone stone, Tone gold) => pen.DrawThinlyOutlined(() =>
    {
        // Each step is 52 high but starts only 46 above the one below, so it overlaps it by 6 and
        // leaves no gap. The half widths shrink from 170 to 42.
        for (int i = 0; i < 5; i++)
        {
            float halfWidth = 170 - i * 32;
            float foot = 6 - i * 46;
            pen.FillShaded(Box(-halfWidth, foot - 52, halfWidth, foot, 5), stone.Lighter(i * 0.03f));
            // Odd steps shift their joints by 24 so that they don't line up with those of the step
            // below. The top step has room for just one, at x = -12.
            for (float x = -halfWidth + 30 + i % 2 * 24; x < halfWidth; x += 58)
                pen.Fill(Box(x, foot - 40, x + 4, foot - 3), stone.Shade);
        }

        // The top step ends at -230, so the gold tip with its foot at -222 sits 8 deep in front of
        // it.
        pen.FillShaded(Poly(4, -34, -222, 0, -270, 34, -222), gold);
        pen.FillShaded(Poly(5, -36, 6, -28, -88, 28, -88, 36, 6), stone.Darker(0.4f));
    });

    /// <summary>Draws a crypt with light inside, about 360 pixels high.</summary>
    public static void DrawCrypt(Pen pen, Tone stone, SKColor light) => pen.DrawThinlyOutlined(() =>
    {
        // Walls and roof
        pen.FillShaded(Box(-140, -210, 140, 6, 5), stone);
        var roof = Poly(6, -166, -206, 0, -330, 166, -206);
        pen.FillShaded(roof, stone.Lighter(0.08f));
        var gable = Poly(5, -110, -222, 0, -302, 110, -222);
        pen.FillShaded(gable, stone.Darker(0.14f));
        pen.DrawAt(0, -226, () => DrawSkullMark(pen, Bone.Base, Bone.Line));

        // Columns
        foreach (int side in Sides)
        {
            // The shaft ends at -200, and the wider capital drawn next reaches from -212 to -192
            // and hides that end.
            pen.FillShaded(Box(side * 108 - 20, -200, side * 108 + 20, 0, 4), stone.Lighter(0.12f));
            pen.FillShaded(Box(side * 108 - 28, -212, side * 108 + 28, -192, 4), stone);
        }

        // Dark entrance with two glowing eyes
        var entrance = Blob(-56, 6, -58, -100, 0, -164, 58, -100, 56, 6, 0, 8);
        pen.FillShaded(entrance, Tone.FromRgb(0x2e2740));
        // The glow has to follow the dark entrance, which would otherwise paint over it, and the
        // eyes come last to stay sharp.
        pen.DrawGlow(0, -70, 120, light.WithAlpha(150));
        DrawEyes(pen, 0, -84, 18, light);

        // Step
        pen.FillShaded(Box(-168, -8, 168, 16, 5), stone);
    });
}
