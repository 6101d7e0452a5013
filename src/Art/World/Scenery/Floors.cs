/*
 * Paints the ground of a Section and the decoration that lies on it. DrawMeadow and DrawPaving
 * fill the canvas with a colour, so they have to run before anything that should stay visible;
 * roads, carpets, stairs, medallions and skulls are then painted over them. Positions come from
 * the section's road edges, and RepeatAlongRoad calls back with a seeded generator and a y for
 * each repetition. Outlines are functions of y built on seeded noise, so layers that share a seed
 * and roughness follow the same contour.
 */
using static Art.BannersAndSigns;
using static Art.Brushes;
using static Art.LightAndShade;
using static Art.Plants;
using static Art.Rocks;

namespace Art;

/// <summary>The ground: meadows, dirt roads, paving, stairs and carpets.</summary>
static class Floors
{
    /// <summary>Draws a meadow: large patches of light and dark green, and tufts of grass.</summary>
    public static void DrawMeadow(Section section, Tone ground, float grassDensity = 1)
    {
        var pen = section.Pen;
        section.Canvas.DrawColor(ground.Base);
        section.RepeatAlongRoad(spacing: 150, seed: 11, (random, y) =>
        {
            foreach (int side in Sides)
            {
                // Distances are measured from the section's middle and not from the road's edge,
                // so stains can reach under the road that is drawn later.
                float x = Section.Middle + side * random.Between(500, 800);
                float stainY = y + random.Jitter(60);
                float halfWidth = random.Between(90, 190);
                float halfHeight = random.Between(40, 90);
                var color = (random.Chance(0.6f) ? ground.Light : ground.Shade).WithAlpha(48);
                DrawStain(pen, random, x, stainY, halfWidth, halfHeight, color);
            }
        });

        var dark = Tone.Mix(ground.Base, ground.Shade, 0.5f);
        var light = Tone.Mix(ground.Base, ground.Light, 0.7f);
        section.RepeatAlongRoad(spacing: 58, seed: 12, (random, y) =>
        {
            foreach (int side in Sides)
            {
                // At a density of 1, 72% of the places get grass; at 0.5 it is 36%, and at 0 none.
                if (!random.Chance(0.72f * grassDensity)) continue;
                float x = Section.Middle + side * random.Between(480, 775);
                // The loop includes zero, so a chosen place gets at least one tuft.
                for (int i = random.Next(4); i >= 0; i--)
                {
                    float tuftX = x + random.Jitter(55);
                    float tuftY = y + random.Jitter(24);
                    DrawTuft(pen, random, tuftX, tuftY, random.Between(13, 24), dark, light);
                }
            }
        });
    }

    /// <summary>
    /// Draws a dirt road: bright and plain in the middle, with stones at the sides. Plants that grow over its edge have
    /// to be drawn afterwards.
    /// </summary>
    public static void DrawDirtRoad(Section section, Tone ground, Tone road, bool hasWheelTracks = false)
    {
        var pen = section.Pen;
        DrawBlurred(pen, section.CreateRoad(inset: -16, roughness: 14), ground.Shade.WithAlpha(120), 12);
        pen.Fill(section.CreateRoad(inset: 0, roughness: 16), Tone.Mix(road.Shade, ground.Shade, 0.3f));
        // Uses the same roughness and default seed as the fill before it, so the darker rim keeps
        // an even width of about 9.
        pen.Fill(section.CreateRoad(inset: 9, roughness: 16), Tone.Mix(road.Base, road.Shade, 0.36f));
        section.Canvas.Save();
        // The clip repeats the outline of the last fill, so the blurred layers, strokes and wheel
        // tracks can't bleed over the rim. It lasts until Restore, which has to stay paired with
        // Save; the pebbles come after it and are not clipped.
        section.Canvas.ClipPath(section.CreateRoad(inset: 9, roughness: 16), antialias: true);
        // The brightness builds up towards the middle: this layer starts 70 inside the edge, the
        // next one 230 inside with a stronger blur.
        DrawBlurred(pen, section.CreateRoad(inset: 70, roughness: 40, seed: 6), road.Base, 26);
        var middle = section.CreateRoad(inset: 230, roughness: 90, seed: 8);
        DrawBlurred(pen, middle, Tone.Mix(road.Base, road.Light, 0.42f), 60);
        section.RepeatAlongRoad(spacing: 74, seed: 21, (random, y) =>
        {
            float x = random.Between(section.GetLeftEdge(y) + 40, section.GetRightEdge(y) - 40);
            float width = random.Between(50, 130);
            var color = random.Chance(0.5f) ? road.Light : road.Shade;
            DrawBrushStrokes(pen, random, x, y, width, color);
        });

        if (hasWheelTracks) DrawWheelTracks(section, road);
        section.Canvas.Restore();
        section.RepeatAlongRoad(spacing: 84, seed: 22, (random, y) =>
        {
            int side = random.Pick(-1, 1);
            for (int i = random.Next(5); i >= 0; i--)
            {
                // Subtracting side times the distance moves inwards from either edge, so pebbles
                // lie 22 to 120 inside the road.
                float x = section.GetEdge(side, y) - side * random.Between(22, 120);
                float pebbleY = y + random.Jitter(30);
                float size = random.Between(4, 13);
                DrawPebble(pen, random, x, pebbleY, size, road);
            }
        });
    }

    /// <summary>Draws three or four broad brush strokes beside each other.</summary>
    static void DrawBrushStrokes(Pen pen, SeededRandom random, float x, float y, float width, SKColor color)
    {
        for (int i = 2 + random.Next(3); i > 0; i--)
        {
            var stroke = Dab(
                random,
                x + random.Jitter(width * 0.5f),
                y + i * 13,
                width * random.Between(0.4f, 1),
                random.Between(5, 12),
                pointCount: 8, roughness: 0.3f);
            // An alpha of 22 keeps a single stroke faint; colour gathers only where strokes
            // overlap.
            pen.Fill(stroke, color.WithAlpha(22));
        }
    }

    /// <summary>Draws two uneven wheel tracks.</summary>
    static void DrawWheelTracks(Section section, Tone road)
    {
        foreach (int side in Sides)
        {
            // The light copy is shifted 8 to the right and drawn first, so the dark track covers
            // most of it and leaves a bright rim on one side.
            DrawBlurred(section.Pen, CreateTrack(side, 8), road.Light.WithAlpha(120), 3);
            DrawBlurred(section.Pen, CreateTrack(side, 0), road.Shade.WithAlpha(90), 3);
        }

        SKPath CreateTrack(int side, float offset) =>
            section.CreateStrip(
                y => GetCenter(side, y) - GetHalfWidth(side, y) + offset,
                y => GetCenter(side, y) + GetHalfWidth(side, y) + offset);

        float GetCenter(int side, float y)
        {
            // The tracks lie 132 to each side of the road's middle, 264 apart. Both add the same
            // offset for a given y, so they wind together.
            float middle = (section.GetLeftEdge(y) + section.GetRightEdge(y)) / 2;
            return middle + side * 132 + Section.GetEdgeOffset(y, 14) * 0.7f;
        }

        static float GetHalfWidth(int side, float y)
        {
            // The seed differs by side, so the tracks swell and thin out independently. A noise of
            // 1 gives 16, while -0.5 gives -0.5, which is raised to 0 and lets the track nearly
            // vanish. The fine noise is added after that limit and roughens the edge even there.
            float width = 5 + 11 * Section.GetNoise(y, seed: 60 + side, cellCount: 14);
            return Max(0, width) + Section.GetNoise(y, seed: 70, cellCount: 120);
        }
    }

    /// <summary>
    /// Draws paving stones in rows. They hardly differ, so that the floor doesn't distract from the creatures on it.
    /// </summary>
    public static void DrawPaving(Section section, Tone stone, float stoneHeight = 128, float stoneWidth = 192)
    {
        // This colour remains visible as the joints, because each stone is drawn 3 smaller on
        // every side.
        section.Canvas.DrawColor(Tone.Mix(stone.Base, stone.Shade, 0.55f));
        section.RepeatAlongRoad(stoneHeight, seed: 20, stoneHeight, stoneHeight, (random, y) =>
        {
            // Every other row is shifted by half a stone.
            bool isShifted = (int)Round(-y / stoneHeight - 0.5f) % 2 != 0;
            // The row number comes from y: with a height of 128, y = -64 gives row 0 and y = -192
            // gives row 1, which is shifted. A shifted row starts at -96 for a width of 192, so
            // its first stone covers the left border. The width must be positive, or the loop
            // would not end.
            for (float x = isShifted ? -stoneWidth / 2 : 0; x < Section.Width; x += stoneWidth)
                DrawPavingStone(section.Pen, random, x, y, stoneWidth, stoneHeight, stone);
        });
    }

    /// <summary>
    /// Draws a paving stone. (x, y) is the middle of its left edge. Some stones have a bright patch or a crack.
    /// </summary>
    static void DrawPavingStone(
        Pen pen, SeededRandom random, float x, float y, float width, float height, Tone stone)
    {
        var shape = Poly(
            cornerRadius: 9,
            x + 3, y - height / 2 + 3, x + width - 3, y - height / 2 + 3,
            x + width - 3, y + height / 2 - 3, x + 3, y + height / 2 - 3);
        var tint = stone.InShade(random.Between(0, 0.13f));
        // The bright fill stays visible only as a lit edge, 4 wide on the left and 5 high at the
        // top, because the base colour is laid over it shifted and clipped.
        pen.Fill(shape, Tone.Mix(tint.Base, tint.Light, 0.35f));
        pen.FillInside(shape, shape.Move(4, 5), tint.Base);

        if (random.Chance(0.3f))
        {
            float patchX = x + random.Between(0, width);
            float patchY = y + random.Jitter(50);
            var patch = Dab(random, patchX, patchY, random.Between(30, 80), random.Between(14, 34));
            pen.FillInside(shape, patch, tint.Light.WithAlpha(50));
        }

        // The crack starts in the middle of the stone and is not clipped to it.
        if (random.Chance(0.14f)) DrawCrack(pen, random, x + width / 2, y, 70, tint);
    }

    /// <summary>Draws stairs over the existing floor. They get brighter towards the top, where the exit is.</summary>
    public static void DrawStairs(Section section, float top, float bottom, SKColor light, float stepHeight = 66)
    {
        // Light goes on before the steps, so their shadows and edges are not tinted by it. Its
        // centre lies 60 above the top step.
        DrawSoftLight(section.Canvas, Section.Middle, top - 60, 640, 520, light, SKBlendMode.SoftLight);

        // Steps are placed from the bottom up, and the top itself is excluded: a bottom of 198 and
        // a top of 0 give steps at 198, 132 and 66. The step height must be positive.
        for (float y = bottom; y > top; y -= stepHeight)
        {
            float left = section.GetLeftEdge(y);
            float right = section.GetRightEdge(y);
            // Three strips form a step: a dark band of 22, a bright edge of 7 above it and a
            // blurred shadow of 9 below, which falls on the next step down.
            section.Pen.Fill(Box(left, y - 22, right, y), Tone.Ink.WithAlpha(74));
            section.Pen.Fill(Box(left, y - 29, right, y - 22), SKColors.White.WithAlpha(80));
            DrawBlurred(section.Pen, Box(left, y, right, y + 9), Tone.Ink.WithAlpha(60), 5);
        }
    }

    /// <summary>
    /// Draws a carpet along the middle of the road, with a border. <paramref name="tearSize"/> is the size of the tears
    /// in its edges.
    /// </summary>
    public static void DrawCarpet(Section section, Tone cloth, Tone trim, float halfWidth = 250, float tearSize = 0)
    {
        DrawBlurred(section.Pen, CreateCarpet(-2).Move(5, 7), Tone.Ink.WithAlpha(80), 5);
        section.Pen.Fill(CreateCarpet(0), Tone.Mix(cloth.Base, cloth.Shade, 0.7f));
        // Each fill leaves a ring of the one before: the trim shows from 10 to 24, and a thin dark
        // line from 42 to 48. A torn carpet gets a trim mixed mostly from the cloth, so it looks
        // faded.
        section.Pen.Fill(CreateCarpet(10), tearSize > 0 ? Tone.Mix(cloth.Base, trim.Base, 0.35f) : trim.Base);
        section.Pen.Fill(CreateCarpet(24), cloth.Base);
        section.Pen.Fill(CreateCarpet(42), Tone.Mix(cloth.Base, cloth.Shade, 0.35f));
        section.Pen.Fill(CreateCarpet(48), cloth.Base);
        // At an inset of 120 the two edges would meet if halfWidth were 120, so it has to be
        // larger. The default of 250 leaves a strip 260 wide.
        DrawBlurred(section.Pen, CreateCarpet(120), Tone.Mix(cloth.Base, cloth.Light, 0.25f), 40);
        section.RepeatAlongRoad(spacing: 256, seed: 28, (random, y) =>
            section.Pen.Fill(Star(Section.Middle, y, 4, 84, 34, 12), Tone.Mix(cloth.Base, cloth.Shade, 0.17f)));

        // The tear depends only on y and side, not on the inset, so the border follows the torn
        // edge in parallel.
        SKPath CreateCarpet(float inset) =>
            section.CreateStrip(
                y => Section.Middle - halfWidth + inset + GetTear(y, 0),
                y => Section.Middle + halfWidth - inset + GetTear(y, 1));

        float GetTear(float y, int side)
        {
            float coarseNoise = Section.GetNoise(y, seed: 80 + side, cellCount: 40);
            float fineNoise = Section.GetNoise(y, seed: 90 + side, cellCount: 110);
            // With a tearSize of 1 and both noises at 0.5, the edge moves by (0.5 + 0.3) * 14 =
            // 11.2. A tearSize of 0 leaves it straight.
            return tearSize * (coarseNoise + 0.6f * fineNoise) * 14;
        }
    }

    /// <summary>Draws a crack that winds and forks.</summary>
    public static void DrawCrack(Pen pen, SeededRandom random, float x, float y, float length, Tone stone)
    {
        float angle = random.Between(0, 6.28f);
        DrawBranch(x, y, angle, length, 3.6f);
        // The second arm leaves from the same point in roughly the opposite direction and is 30%
        // shorter, so the pair reads as one crack through (x, y).
        DrawBranch(x, y, angle + PI + random.Jitter(0.5f), length * 0.7f, 3.6f);

        void DrawBranch(float branchX, float branchY, float direction, float remainingLength, float width)
        {
            var path = new SKPathBuilder();
            path.MoveTo(branchX, branchY);

            // The last step may overshoot the length by less than 26. A branch that starts with
            // nothing left skips the loop and adds no line.
            while (remainingLength > 0)
            {
                float step = random.Between(10, 26);
                direction += random.Jitter(0.7f);
                remainingLength -= step;
                branchX += Cos(direction) * step;
                // Vertical steps are shortened to 70%, which flattens the crack as if the floor
                // were seen at an angle.
                branchY += Sin(direction) * step * 0.7f;
                path.LineTo(branchX, branchY);

                // Main arms are 3.6 wide and may fork, but forks are 2.2 wide and may not. This
                // keeps the recursion one level deep.
                bool canFork = width > 2.5f;
                if (canFork && random.Chance(0.3f))
                    DrawBranch(branchX, branchY, direction + random.Pick(-1f, 1f), remainingLength * 0.6f, 2.2f);
            }

            // Detach hands over the path and empties the builder, so the result is kept for both
            // lines. The light copy goes first, slightly lower and to the right, and looks like
            // the lit edge of the groove.
            var crack = path.Detach();
            pen.DrawLine(crack.Move(1.5f, 3), stone.Light.WithAlpha(80), width);
            pen.DrawLine(crack, Tone.Mix(stone.Shade, stone.Line, 0.25f).WithAlpha(130), width);
        }
    }

    /// <summary>Draws an ornament of inlaid stone in the middle of the floor.</summary>
    public static void DrawMedallion(Section section, Tone stone, Tone inlay)
    {
        const float x = Section.Middle;
        const float y = Section.BossCenterY;
        var pen = section.Pen;
        var line = Tone.Mix(stone.Base, inlay.Shade, 0.55f);

        pen.Fill(Oval(x, y, 500, 384), line);
        // Being smaller than the oval below, it leaves a rim 16 wide at the sides and 14 at the
        // top and bottom.
        pen.Fill(Oval(x, y, 484, 370), stone.Base);
        pen.DrawLine(Oval(x, y, 440, 334), line, 8);
        pen.Fill(Star(0, 0, 8, 420, 170, 6).Move(x, y), Tone.Mix(stone.Base, stone.Shade, 0.22f));
        // Eight points lie 45 degrees apart, so a turn of 22.5 puts the rays of this star between
        // those of the larger one.
        pen.Fill(Star(0, 0, 8, 330, 130, 6, 22.5f).Move(x, y), Tone.Mix(stone.Base, stone.Light, 0.4f));
        pen.DrawLine(Oval(x, y, 130, 98), line, 8);
    }

    /// <summary>Draws a large skull on the ground where a boss waits.</summary>
    public static void DrawBossSkull(Section section, SKColor color, float size)
    {
        // The holes take the area's road colour, so the ground seems to show through the skull.
        var holes = Tone.FromRgb(section.Area.Road).Base;
        section.Pen.DrawAt(Section.Middle, Section.BossCenterY + 40, () =>
            DrawSkullMark(section.Pen, color, holes, size));
    }
}
