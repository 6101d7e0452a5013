/*
 * Builds rock, raised ground and ice as paths and paints them in layers from back to front.
 * Boulders, cliffs, stalagmites, crystals and ice blocks stand on a local origin at their foot,
 * with y negative upwards. They take a seed and make their random choices before the
 * DrawThinlyOutlined callback starts, so running the callback doesn't change the shape. Details
 * often reach past the body on purpose, and FillInside trims them to it. Pebbles, crags and
 * terraces draw from a generator they are handed, so each call moves its sequence on.
 */
using static Art.Brushes;
using static Art.SceneryColors;

namespace Art;

/// <summary>Rocks, cliffs, terraces, stalagmites, crystals and ice.</summary>
static class Rocks
{
    /// <summary>Draws a boulder with a flat, lit top. <paramref name="size"/> is half its width.</summary>
    public static void DrawRock(Pen pen, Tone stone, float size, int seed, SKColor moss = default)
    {
        var random = new SeededRandom(seed);
        // A seed gives the same boulder only while height is drawn first and tip second. At size
        // 100, a factor of 1.2 makes the rock 120 high.
        float height = size * random.Between(0.95f, 1.35f);
        // Both upper corners get the same shift, so the rock leans but its top keeps a width of
        // 0.78 times the size.
        float tip = random.Jitter(0.25f) * size;
        var body = Poly(
            cornerRadius: size * 0.22f,
            -size, 0, -size * 0.92f, -height * 0.55f,
            -size * 0.4f + tip, -height, size * 0.38f + tip, -height * 0.94f,
            size * 0.95f, -height * 0.45f, size, 0,
            size * 0.3f, size * 0.14f, -size * 0.45f, size * 0.12f);
        // The first three points repeat corners of the body and have to change with them. The last
        // two lie inside the body and form the front edge of the lit top.
        var top = Poly(
            cornerRadius: size * 0.16f,
            -size * 0.92f, -height * 0.55f, -size * 0.4f + tip, -height,
            size * 0.38f + tip, -height * 0.94f, size * 0.5f, -height * 0.6f,
            -size * 0.25f, -height * 0.5f);
        var crack = Curve(size * 0.25f, -height * 0.52f, size * 0.18f, -height * 0.3f, size * 0.32f, -height * 0.12f);
        pen.DrawThinlyOutlined(() =>
        {
            pen.FillShaded(body, stone, 2.6f);
            pen.FillInside(body, top, Tone.Mix(stone.Base, stone.Light, 0.62f));
            pen.DrawLine(crack, Tone.Mix(stone.Shade, stone.Line, 0.5f), 3);

            // The default color has an alpha of 0, so a caller that passes no moss gets bare
            // stone.
            if (moss.Alpha > 0)
            {
                // The patch reaches past the body at the top and left, where it is trimmed. Its
                // uneven lower edge lies on the stone and stays visible.
                var mossPatch = Blob(
                    -size * 1.1f, -height * 0.5f, -size * 0.5f, -height * 1.1f,
                    size * 0.6f, -height * 1.1f, size * 0.5f, -height * 0.78f,
                    size * 0.1f, -height * 0.86f, -size * 0.2f, -height * 0.66f,
                    -size * 0.6f, -height * 0.62f);
                pen.FillInside(body, mossPatch, moss);
            }
        });
    }

    public static void DrawPebble(Pen pen, SeededRandom random, float x, float y, float size, Tone tone)
    {
        // One path serves all three fills, so the shadow and highlight follow the same rough
        // outline as the stone.
        var stone = Dab(random, x, y, size * 1.25f, size * 0.85f, pointCount: 7, roughness: 0.12f);
        pen.Fill(stone.Move(size * 0.25f, size * 0.35f), Tone.Mix(tone.Shade, tone.Line, 0.3f));
        pen.Fill(stone, Tone.Mix(tone.Base, tone.Shade, 0.35f));
        // Scaling about a point up and to the left moves the light spot that way. At size 10 that
        // point is 4.5 left of the center, so a scale of 0.62 puts the spot about 1.7 to the left.
        pen.Fill(stone.Scale(0.62f, x - size * 0.45f, y - size * 0.4f), Tone.Mix(tone.Base, tone.Light, 0.5f));
    }

    /// <summary>
    /// Draws terraces on both sides of the road. <paramref name="minHeight"/> and <paramref name="maxHeight"/> limit
    /// the height of their walls.
    /// </summary>
    public static void DrawTerraces(
        Section section, float spacing, Tone wall, Tone cover, float minHeight, float maxHeight) =>
        section.PlaceBesideRoad(spacing, seed: 30, near: 16, far: 100, height: 250, (random, x, y, side) =>
        {
            float halfWidth = random.Between(130, 210);
            // Pushes the center away from the road by more than half the width. With side 1 and a
            // halfWidth of 150 it lies 171 to the right of x, which leaves about 21 before the
            // terrace begins.
            float centerX = x + side * halfWidth * 1.14f;
            float halfHeight = random.Between(58, 92);
            var top = Dab(random, centerX, y - 60, halfWidth, halfHeight, pointCount: 9, roughness: 0.14f);
            float wallHeight = random.Between(minHeight, maxHeight);
            DrawRaisedGround(section, top, wallHeight, wall, cover);
        });

    /// <summary>Draws raised ground: its top, the wall below it, and its shadow.</summary>
    public static void DrawRaisedGround(Section section, SKPath top, float height, Tone wall, Tone cover)
    {
        // The shadow grows with the wall: a height of 40 moves it 20 right and 52 down. It is
        // painted first so that the wall and top cover its near part.
        var shadow = top.Move(height * 0.5f, height * 1.3f);
        DrawBlurred(section.Pen, shadow, Tone.Ink.WithAlpha(70), 7);

        // The wall gets darker towards its foot.
        for (float depth = height; depth > 0; depth -= 3)
        {
            // Copies of the top are stacked from the foot upwards, and each leaves only a thin
            // strip of the one below visible. At height 30, depth 30 gives 0 (pure shade) and
            // depth 15 gives about 0.62. With a height of 0 or less the loop doesn't run, so
            // nothing is divided by zero.
            float fraction = Pow(1 - depth / height, 0.7f);
            section.Pen.Fill(top.Move(0, depth), Tone.Mix(wall.Shade, wall.Base, fraction));
        }

        var rim = top.Move(0, 5);
        section.Pen.Fill(rim, Tone.Mix(wall.Shade, wall.Line, 0.4f));

        // Top with a soft highlight
        var cap = top.Move(-2, -6);
        var box = top.Bounds;
        // The shift comes before the scaling and shrinks with it. For a box 300 wide, 36 pixels to
        // the left become 28.8, because the scaling is about the center of the unshifted box.
        var highlight = top.Move(-box.Width * 0.12f, -box.Height * 0.2f).Scale(0.8f, box.MidX, box.MidY);
        // The shade color stays visible only where the shifted cap doesn't cover the top, as a
        // narrow band along the lower edge.
        section.Pen.Fill(top, cover.Shade);
        section.Pen.FillInside(top, cap, cover.Base);
        // The blur spreads well past the highlight's outline, so it is confined to the cap to keep
        // light off the wall.
        DrawInside(section.Pen, cap, () =>
            DrawBlurred(section.Pen, highlight, Tone.Mix(cover.Base, cover.Light, 0.7f), 18));
    }

    /// <summary>Returns an angular patch of rock.</summary>
    public static SKPath Crag(
        SeededRandom random, float x, float y, float halfWidth, float halfHeight, int pointCount = 9,
        float cornerRadius = 16)
    {
        var xy = new float[pointCount * 2];
        float startAngle = random.Between(0, 6);
        for (int i = 0; i < pointCount; i++)
        {
            // Each point may stray a quarter of a step from its even place, so the points keep
            // their order around the center and the outline doesn't cross itself. With 9 points a
            // step is 40 degrees and the shift is at most 10.
            float angle = startAngle + (i + random.Jitter(0.25f)) * 2 * PI / pointCount;
            // One factor for both axes moves the point along its own ray, which keeps its angle.
            float scale = 1 + random.Jitter(0.16f);
            xy[i * 2] = x + Cos(angle) * halfWidth * scale;
            xy[i * 2 + 1] = y + Sin(angle) * halfHeight * scale;
        }

        return Poly(cornerRadius, xy);
    }

    /// <summary>
    /// Draws a wall of rock with a flat top and three faces, with gems in its front. <paramref name="halfWidth"/> is
    /// half its width.
    /// </summary>
    public static void DrawCliff(Pen pen, Tone stone, float halfWidth, float height, int seed, Tone gem)
    {
        var random = new SeededRandom(seed);
        // These edges are fractions of halfWidth and bound the front face, while topFront is a
        // fraction of the height. The faces below share them, so neighbors meet along the same
        // lines.
        float leftEdge = random.Between(-0.4f, -0.2f);
        float rightEdge = random.Between(0.25f, 0.45f);
        float topFront = random.Between(0.5f, 0.6f);

        var body = Face(
            -1, -0.02f, -0.94f, 0.7f, -0.5f, 1, 0.3f, 0.97f,
            0.92f, 0.74f, 1, -0.02f, rightEdge, -0.08f, leftEdge, -0.08f);
        // ToArray makes the gems now. A lazy query would draw new random numbers whenever the
        // callback went through it.
        var gems = Enumerable.Range(0, 2 + random.Next(4)).Select(_ => CreateGem()).ToArray();

        pen.DrawThinlyOutlined(() =>
        {
            // The whole body gets the front's tone first. The left and right faces then cover its
            // sides, and what remains between them is the front.
            pen.FillShaded(body, stone.InShade(0.45f));
            var leftFace = Face(-1.1f, -0.1f, -0.98f, 0.74f, leftEdge, topFront, leftEdge - 0.06f, -0.14f);
            pen.FillInside(body, leftFace, stone.Base);
            var rightFace = Face(rightEdge, topFront + 0.04f, 1, 0.74f, 1.1f, -0.1f, rightEdge + 0.08f, -0.14f);
            pen.FillInside(body, rightFace, stone.InShade(0.85f).Base);

            // The back corners repeat those of the body and the front corners those of the side
            // faces, so change them together or gaps appear.
            var top = Face(
                -0.94f, 0.7f, -0.5f, 1,
                0.3f, 0.97f, 0.92f, 0.74f,
                rightEdge, topFront + 0.04f, leftEdge, topFront);
            pen.FillShaded(top, stone.Lighter(0.2f), lineWidth: 2.6f, depth: 8);
            foreach (var (x, y, size) in gems) DrawGem(pen, gem, x, y, size);
        });

        // Returns a face of the rock. Its points are fractions of the width and height.
        SKPath Face(params ReadOnlySpan<float> xy)
        {
            // Even positions are x and odd ones are heights, which are negated because y grows
            // downwards. With a halfWidth of 100 and a height of 200, the pair (-0.5, 1) becomes
            // (-50, -200).
            var points = new float[xy.Length];
            for (int i = 0; i < xy.Length; i++) points[i] = xy[i] * (i % 2 == 0 ? halfWidth : -height);
            return Poly(7, points);
        }

        (float X, float Y, float Size) CreateGem()
        {
            float x = random.Jitter(0.7f) * halfWidth;
            // The limit of 0.44 keeps gem centers below the front edge of the top, which is at 0.5
            // or higher.
            float y = -random.Between(0.12f, 0.44f) * height;
            return (x, y, random.Between(8, 17));
        }
    }

    static void DrawGem(Pen pen, Tone gem, float x, float y, float size)
    {
        var shape = Poly(
            cornerRadius: 1,
            x - size, y, x - size * 0.3f, y - size * 1.5f,
            x + size * 0.8f, y - size * 0.7f, x + size, y + size * 0.6f,
            x - size * 0.1f, y + size * 1.1f);
        // The glow has to come before the gem, or it would veil it. A gem of size 10 gets a glow
        // of 40.
        pen.DrawGlow(x, y, size * 4, gem.Base.WithAlpha(120));
        pen.FillShaded(shape, gem, 2.2f);
    }

    /// <summary>Draws a group of stalagmites, 150 to 260 pixels high.</summary>
    public static void DrawStalagmite(Pen pen, Tone stone, int seed)
    {
        var random = new SeededRandom(seed);
        float height = random.Between(170, 255);
        // Only the points near the tip use this shift, so the spire leans while its foot stays in
        // place.
        float tip = random.Jitter(12);
        var body = Blob(
            -58, 0, -40, -height * 0.32f,
            -26, -height * 0.62f, -9 + tip, -height * 0.96f,
            7 + tip, -height * 0.97f, 24, -height * 0.58f,
            42, -height * 0.3f, 60, 0,
            20, 12, -20, 12);
        // The small stalagmite is painted before the large one, which then hides its inner side.
        var small = Blob(36, 6, 48, -height * 0.22f, 62, -height * 0.44f, 72, -height * 0.22f, 92, 6, 64, 14);
        pen.DrawThinlyOutlined(() =>
        {
            pen.FillShaded(small, stone.Darker(0.1f));
            pen.FillShaded(body, stone);

            foreach (float fraction in new float[] { 0.2f, 0.44f, 0.66f })
            {
                // Each groove runs from -60 to 60, past the sides of the spire, and is trimmed to
                // it. At height 200, the fraction 0.2 starts it at -40 and ends it at -32.
                var groove = Limb(-60, -height * fraction, 7, 60, -height * fraction + 8, 7, -7);
                pen.FillInside(body, groove, stone.Shade.WithAlpha(150));
            }
        });
    }

    /// <summary>Draws a group of glowing crystals, about 210 pixels high.</summary>
    public static void DrawCrystals(Pen pen, Tone crystal, int seed)
    {
        var random = new SeededRandom(seed);
        (float X, float Height, float HalfWidth, float Tilt)[] prisms =
        [
            (30, 120, 18, 26),
            (-34, 132, 20, -24),
            (14, 176, 24, 9),
            (-10, 212, 28, -6),
            (44, 66, 14, 40),
            (-50, 62, 14, -42),
        ];
        float size = random.Between(0.88f, 1.05f);
        // A negative stretchX mirrors the group, so one list of prisms gives two arrangements. The
        // tallest prism ends up between about 187 and 223 high.
        pen.DrawAt(0, 0, degrees: random.Jitter(5), stretchX: random.Pick(-size, size), stretchY: size, () =>
        {
            pen.DrawGlow(0, -90, 190, crystal.Light.WithAlpha(100));
            pen.DrawThinlyOutlined(() =>
            {
                // List order is paint order: the two short outer prisms come last and stand in
                // front of the tall ones.
                foreach (var (x, height, halfWidth, tilt) in prisms)
                    pen.DrawRotated(x, 0, tilt, () => DrawPrism(pen, crystal, height, halfWidth));
            });
        });
    }

    /// <summary>Draws a single crystal with a lit and a shaded face.</summary>
    static void DrawPrism(Pen pen, Tone crystal, float height, float halfWidth)
    {
        // The faces below start up to 1.9 times halfWidth under the tip, so a prism has to be
        // clearly taller than that. The 62 by 14 prism has its lowest such corner 26.6 below the
        // tip.
        var prism = Poly(
            cornerRadius: 3,
            -halfWidth, 4,
            -halfWidth * 1.08f, -height + halfWidth * 1.2f,
            -halfWidth * 0.2f, -height,
            halfWidth * 1.08f, -height + halfWidth * 1.5f,
            halfWidth, 4);
        var litFace = Poly(
            cornerRadius: 1,
            -halfWidth * 1.1f, 8,
            -halfWidth * 1.2f, -height + halfWidth * 1.2f,
            -halfWidth * 0.2f, -height - 2,
            -halfWidth * 0.1f, -height + halfWidth * 1.9f,
            -halfWidth * 0.25f, 8);
        var shadedFace = Poly(
            cornerRadius: 1,
            halfWidth * 0.45f, 8, halfWidth * 0.5f, -height + halfWidth * 1.8f,
            halfWidth * 1.3f, -height + halfWidth * 1.4f, halfWidth * 1.2f, 8);

        pen.FillShaded(prism, crystal, 2.6f);
        pen.FillInside(prism, litFace, Tone.Mix(crystal.Light, SKColors.White, 0.35f));
        pen.FillInside(prism, shadedFace, crystal.Shade);
    }

    /// <summary>Draws a block of ice with something dark inside, about 190 pixels high.</summary>
    public static void DrawIceBlock(Pen pen, Tone ice, int seed)
    {
        var random = new SeededRandom(seed);
        var body = Poly(10, -66, 6, -72, -112, -40, -178, 30, -192, 70, -140, 74, 6);
        // The seed decides nothing but this; the block itself has fixed points.
        bool hasCreature = random.Chance(0.4f);
        pen.DrawThinlyOutlined(() =>
        {
            pen.FillShaded(body, ice);

            if (hasCreature)
            {
                var creature = Blob(-26, -10, -34, -80, -20, -130, 18, -134, 34, -84, 26, -10);
                // The creature is painted before the reflections, so they pass over it and it
                // seems to be inside the ice.
                pen.FillInside(body, creature, ice.Shade.WithAlpha(200));
                foreach (int side in Sides) pen.Fill(Circle(side * 11, -104, 6), Snow.Light);
            }

            // Reflections and snow
            pen.FillInside(body, Poly(3, -80, -60, -64, -190, -34, -190, -58, -20), SKColors.White.WithAlpha(150));
            pen.DrawLine(Curve(26, -170, 40, -120, 34, -60), SKColors.White.WithAlpha(150), 4);

            // The snow is wider than the block and is trimmed to it, so it follows the block's
            // upper corners.
            var snowCap = Blob(
                -90, -150, -46, -200, 30, -214, 90, -160, 50, -158,
                34, -172, 4, -160, -24, -168, -52, -134);
            pen.FillInside(body, snowCap, Snow.Light);
        });
    }
}
