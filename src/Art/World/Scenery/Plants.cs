/*
 * Draws plants in two ways. Methods with a seed draw one plant around an origin at its foot and
 * give the same plant for the same seed. DrawTuft, DrawFlowers and DrawLilyPad take a position and
 * the caller's generator instead, and each call moves that generator on. Seeded methods settle
 * their random values before DrawThinlyOutlined, whose callback can run more than once; DrawBush
 * also creates generators inside it, but from fixed seeds.
 */
using static Art.Brushes;
using static Art.Trees;

namespace Art;

/// <summary>Grass, bushes, mushrooms, flowers, ferns, reeds, water lilies and cactuses.</summary>
static class Plants
{
    /// <summary>Draws a few blades of grass: dark ones behind, light ones in front.</summary>
    public static void DrawTuft(Pen pen, SeededRandom random, float x, float y, float size, SKColor dark, SKColor light)
    {
        // Both calls read the same generator, so swapping them would change the shapes as well as
        // the order of painting.
        pen.Fill(CreateBlades(5, 1.25f), dark);
        pen.Fill(CreateBlades(4, 1), light);

        SKPath CreateBlades(int count, float heightScale)
        {
            var path = new SKPathBuilder();
            for (int i = 0; i < count; i++)
            {
                // Spreads the blades evenly from left to right. Five blades get -0.8, -0.4, 0, 0.4
                // and 0.8 before the jitter.
                float direction = (i + 0.5f) / count * 2 - 1 + random.Jitter(0.15f);
                // Blades in the middle are tallest: the factor is 1.15 at direction 0 and 0.75 at
                // 0.8.
                float height = size * heightScale * (1.15f - 0.5f * Abs(direction)) * random.Between(0.85f, 1.15f);
                float footX = x + direction * size * 0.45f;
                // Tips spread further than feet, so the tuft fans out. The last term bends all
                // blades slightly to the right.
                float tipX = x + direction * size * 1.05f + size * 0.12f;

                path.MoveTo(footX - size * 0.13f, y);
                path.QuadTo(footX - size * 0.1f, y - height * 0.6f, tipX, y - height);
                path.QuadTo(footX + size * 0.2f, y - height * 0.45f, footX + size * 0.15f, y);
                path.Close();
            }

            return path.Detach();
        }
    }

    /// <summary>Draws a low bush, about 110 pixels high, with berries or flowers in one color.</summary>
    public static void DrawBush(Pen pen, Tone leaf, int seed, uint dotColor = 0)
    {
        var random = new SeededRandom(seed);
        (float X, float Y, float Radius)[] clumps = [(46, -34, 38), (-48, -32, 36), (0, -56, 46), (4, -26, 40)];
        // ToArray fixes the circles here. Without it, each pass would run the query again and get
        // other random numbers.
        var dots = Enumerable.Range(0, 7)
            .Select(_ => Circle(random.Jitter(58), random.Between(-78, -16), random.Between(5, 8)))
            .ToArray();
        pen.DrawThinlyOutlined(() =>
        {
            // The clumps are listed from back to front, and the first is darker for depth. Each
            // gets a new generator from seed + i, so it looks the same in each pass.
            foreach (var (i, (x, y, radius)) in clumps.Index())
            {
                var tint = i == 0 ? leaf.InShade(0.35f) : leaf;
                DrawClump(pen, new SeededRandom(seed + i), x, y, radius, tint, heightScale: 0.88f);
            }

            // A dotColor of 0 means no dots, so pure black cannot be used as their color.
            if (dotColor == 0) return;
            foreach (var dot in dots) pen.FillShaded(dot, Tone.FromRgb(dotColor), 1.5f);
        });
    }

    /// <summary>Draws a mushroom that is <paramref name="height"/> pixels high.</summary>
    static void DrawMushroom(Pen pen, float x, float height, Tone cap, Tone stem, float lean = 0) =>
        pen.DrawAt(x, 0, lean, stretchX: height / 100, stretchY: height / 100, () =>
        {
            // Drawn about 100 pixels high and scaled by height / 100. The stem comes first, so
            // that the hat covers its upper end.
            pen.FillShaded(Blob(-16, 2, -12, -40, -10, -62, 10, -62, 12, -40, 18, 2), stem, 2.6f);
            var hat = Blob(-50, -52, -40, -84, 0, -102, 40, -84, 50, -52, 22, -44, -22, -44);
            pen.FillShaded(hat, cap, 2.6f);
            (float X, float Y, float Radius)[] dots = [(-24, -74, 9), (6, -88, 7), (20, -64, 10), (-4, -58, 6)];
            foreach (var dot in dots)
                pen.FillInside(hat, Oval(dot.X, dot.Y, dot.Radius, dot.Radius * 0.8f), stem.Light);
        });

    /// <summary>Draws two to four mushrooms, with the largest in the middle.</summary>
    public static void DrawMushrooms(Pen pen, Tone cap, Tone stem, int seed)
    {
        var random = new SeededRandom(seed);
        (float X, float Height)[] mushrooms =
        [
            (random.Jitter(10), random.Between(84, 116)),
            (random.Between(-64, -50), random.Between(44, 72)),
            (random.Between(40, 58), random.Between(36, 64)),
            (random.Between(-30, -20), random.Between(26, 36)),
        ];
        // All four mushrooms already have their numbers, so the count does not affect their
        // shapes. The largest is first in the list, so it is always drawn, and the smaller ones
        // stand in front of it.
        int count = 2 + random.Next(3);
        pen.DrawFacing(0, 0, random.Pick(-1, 1), () => pen.DrawThinlyOutlined(() =>
        {
            // The lean grows with the distance from the middle, so outer mushrooms tip outwards: x
            // = -60 gives -12 degrees.
            foreach (var (x, height) in mushrooms.Take(count)) DrawMushroom(pen, x, height, cap, stem, x * 0.2f);
        }));
    }

    /// <summary>Draws a patch of small flowers.</summary>
    public static void DrawFlowers(
        Pen pen, SeededRandom random, float x, float y, SKColor petal, SKColor center, int count = 7)
    {
        for (int i = 0; i < count; i++)
        {
            float flowerX = x + random.Jitter(60);
            float flowerY = y + random.Jitter(26);
            float size = random.Between(5, 8.5f);
            // 1.257 is about a fifth of a full turn in radians. The factor 0.8 flattens the ring
            // of petals, and the center drawn afterwards covers the gap between them.
            for (int petalIndex = 0; petalIndex < 5; petalIndex++)
            {
                float petalX = flowerX + Cos(petalIndex * 1.257f) * size;
                float petalY = flowerY + Sin(petalIndex * 1.257f) * size * 0.8f;
                pen.Fill(Circle(petalX, petalY, size * 0.72f), petal);
            }

            pen.Fill(Circle(flowerX, flowerY, size * 0.6f), center);
        }
    }

    /// <summary>
    /// Draws seven fronds that fan out from the origin.
    /// </summary>
    public static void DrawFern(Pen pen, Tone leaf, int seed)
    {
        var random = new SeededRandom(seed);
        // Angles run from -75 to 75 before the jitter, and each step from the middle shortens a
        // frond by 5. Sorting puts the outer fronds first, so the middle ones lie on top.
        var fronds = Enumerable.Range(0, 7)
            .Select(i => (Angle: (i - 3) * 25f + random.Jitter(6), Length: random.Between(66, 92) - Abs(i - 3) * 5))
            .OrderByDescending(frond => Abs(frond.Angle))
            .ToArray();
        pen.DrawThinlyOutlined(() =>
        {
            foreach (var (angle, length) in fronds)
            {
                // Shade increases from one side to the other: an angle of -75 is clamped to 0, 0
                // gives 0.2, and 75 is clamped to 0.6.
                var tint = leaf.InShade(Math.Clamp(0.2f + angle / 160, 0, 0.6f));
                pen.DrawRotated(0, 0, angle, () => DrawFrond(pen, tint, leaf.Shade, length));
            }
        });
    }

    /// <summary>
    /// Draws one frond straight up from the origin, for DrawFern to rotate. Only its height follows
    /// length; the width stays the same.
    /// </summary>
    static void DrawFrond(Pen pen, Tone leaf, SKColor veinColor, float length)
    {
        var frond = Blob(
            0, 4, -12, -length * 0.4f, -8, -length * 0.75f,
            2, -length, 12, -length * 0.7f, 12, -length * 0.35f);
        pen.FillShaded(frond, leaf, 2.2f);
        pen.DrawLine(Curve(0, 0, 1, -length * 0.5f, 2, -length * 0.85f), veinColor, 2.4f);
    }

    /// <summary>Draws reeds, about 190 pixels high.</summary>
    public static void DrawReeds(Pen pen, Tone leaf, int seed)
    {
        var random = new SeededRandom(seed);
        // Tallest first, so that shorter reeds stand in front. ToArray keeps the random values the
        // same for each pass.
        var reeds = Enumerable.Range(0, 8).Select(CreateReed).OrderByDescending(reed => reed.Height).ToArray();
        pen.DrawThinlyOutlined(() =>
        {
            foreach (var (x, height, lean, hasHead) in reeds)
            {
                var blade = Blob(
                    x - 7, 4, x - 6 + lean * 0.4f, -height * 0.5f,
                    x + lean, -height, x + 7 + lean * 0.4f, -height * 0.5f,
                    x + 7, 4);
                pen.FillShaded(blade, leaf.InShade(Math.Clamp(x / 90, 0, 0.5f)), 2.2f);
                if (!hasHead) continue;

                // The head follows the lean and reaches past the tip of the blade, to 1.14 times
                // its height: about 205 for a reed of 180.
                var head = Limb(x + lean * 0.8f, -height * 0.92f, 17, x + lean * 1.05f, -height * 1.14f, 15);
                pen.FillShaded(head, Tone.FromRgb(0x8a5a3c), 2.2f);
            }
        });

        (float X, float Height, float Lean, bool HasHead) CreateReed(int index)
        {
            // Runs from -3.5 to 3.5, so that position and lean both point away from the middle.
            // Odd indexes get a head, which makes four of the eight.
            float fromMiddle = index - 3.5f;
            float x = fromMiddle * 12 + random.Jitter(4);
            float height = random.Between(90, 180);
            float lean = fromMiddle * 7 + random.Jitter(10);
            return (x, height, lean, index % 2 == 1);
        }
    }

    /// <summary>Draws a water lily, sometimes with a flower.</summary>
    public static void DrawLilyPad(Pen pen, SeededRandom random, float x, float y, float size, Tone leaf)
    {
        // Reaches from the center to 1.2 times the radius, so the cut goes right through the rim.
        var notch = Poly(0, x, y, x + size * 1.2f, y - size * 0.34f, x + size * 1.2f, y + size * 0.1f);
        var pad = Oval(x, y, size, size * 0.56f).Subtract(notch);
        var highlight = Oval(x - size * 0.3f, y - size * 0.24f, size * 0.5f, size * 0.22f);
        pen.Fill(pad.Move(4, 8), Tone.Ink.WithAlpha(70));
        pen.Fill(pad, leaf.Shade);
        // Moved up a little, so that the darker shape below shows as a rim along the lower edge.
        pen.Fill(pad.Move(-1.5f, -4), leaf.Base);
        pen.FillInside(pad, highlight, Tone.Mix(leaf.Base, leaf.Light, 0.5f));

        if (random.Chance(0.35f)) DrawWaterFlower(pen, x - 4, y - 4);
    }

    /// <summary>
    /// Draws the petals in pairs from the outside in, so the upright one lies on top. Each is
    /// rotated around its foot at the origin before it is moved; the other order would swing it
    /// away from the flower.
    /// </summary>
    static void DrawWaterFlower(Pen pen, float x, float y)
    {
        foreach (float angle in new float[] { -60, 60, -28, 28, 0 })
        {
            var petal = Blob(0, 0, -9, -14, 0, -30, 9, -14).Rotate(angle).Move(x, y);
            pen.FillShaded(petal, Tone.FromRgb(0xf5b8d0), 2);
        }

        pen.Fill(Circle(x, y - 4, 6), Rgb(0xffe27a));
    }

    /// <summary>Draws a cactus with one flower, about 220 pixels high.</summary>
    public static void DrawCactus(Pen pen, Tone skin, int seed)
    {
        var random = new SeededRandom(seed);
        float leftY = random.Between(-120, -80);
        float rightY = random.Between(-150, -100);
        // Each arm is a short piece outwards and a longer one upwards, joined so that no seam
        // shows at the elbow.
        var leftArm = Limb(0, leftY + 20, 34, -62, leftY + 8, 34).Union(Limb(-62, leftY + 10, 36, -64, leftY - 50, 30));
        var rightArm = Limb(0, rightY + 30, 30, 58, rightY + 18, 30)
            .Union(Limb(58, rightY + 20, 32, 60, rightY - 40, 28));

        pen.DrawFacing(0, 0, random.Pick(-1, 1), () => pen.DrawThinlyOutlined(() =>
        {
            // The arms start at x = 0 and come before the body, which hides where they join.
            pen.FillShaded(leftArm, skin.InShade(0.1f));
            pen.FillShaded(rightArm, skin.InShade(0.3f));

            var body = Limb(0, 0, 64, 0, -188, 56);
            pen.FillShaded(body, skin);
            // The ribs lean inwards and run past the top, where they are cut to the body.
            foreach (float x in new float[] { -14, 4, 20 })
                pen.FillInside(body, Limb(x, 0, 4, x * 0.8f, -210, 4), skin.Shade);

            foreach (float angle in new float[] { -50, 0, 50 })
            {
                var petal = Blob(0, 0, -10, -14, 0, -30, 10, -14).Rotate(angle).Move(4, -210);
                pen.FillShaded(petal, Tone.FromRgb(0xf07aa0), 2);
            }
        }));
    }
}
