/*
 * Draws trees standing on an origin at the foot of the trunk, with y negative upwards and the
 * light from the upper left. Leaf trees, old trees and willows build their crowns from DrawClump,
 * while firs stack tiers and palms turn one frond to several angles. Paint order gives depth, so
 * the order of the clump and strand lists matters. Clumps draw random numbers while painting, so
 * inside a callback each one gets a new generator with a fixed seed and looks the same however
 * often the callback runs.
 */
using static Art.Animals;
using static Art.Brushes;

namespace Art;

/// <summary>Leafy trees, firs, palms, willows, and old trees with faces.</summary>
static class Trees
{
    /// <summary>
    /// GetCrownClumps has cases for Tall and Wide; Round and other values take its default.
    /// </summary>
    public enum CrownShape { Round, Tall, Wide }

    /// <summary>
    /// Draws a tree of leafy clumps, which are bright towards the sun and dark on the other side. It is 330 to 440
    /// pixels high.
    /// </summary>
    public static void DrawLeafTree(
        Pen pen, Tone leaf, Tone wood, int seed, CrownShape crown = CrownShape.Round, uint fruitColor = 0)
    {
        var random = new SeededRandom(seed);
        float lean = random.Jitter(16);
        // ToArray fixes the clumps once. A lazy query would draw new places and seeds each time
        // the callback went through it.
        var clumps = GetCrownClumps(crown).Select(CreateClump).ToArray();
        // Only the two points at -170 move with lean, so the trunk bends towards the crown while
        // its foot stays put.
        var trunk = Blob(
            -38, 4, -20, -14, -18, -70, -28 + lean, -170,
            28 + lean, -170, 18, -70, 22, -14, 42, 4,
            14, -2, 2, 8, -12, -2);
        (float X, float Y)[] fruits = [(-70, -200), (34, -250), (84, -190), (-30, -290), (0, -178)];

        pen.DrawThinlyOutlined(() =>
        {
            pen.FillShaded(trunk, wood);
            foreach (var (x, y, radius, tint, clumpSeed) in clumps)
                DrawClump(pen, new SeededRandom(clumpSeed), x, y, radius, tint);

            // Zero means no fruit, so black can't be chosen as a fruit color. The return leaves
            // only the callback.
            if (fruitColor == 0) return;
            foreach (var (x, y) in fruits)
                pen.FillShaded(Circle(x + lean, y, 13), Tone.FromRgb(fruitColor, 0.8f), 2);
        });

        (float X, float Y, float Radius, Tone Tint, int Seed) CreateClump((float X, float Y, float Radius) clump)
        {
            float x = clump.X + lean + random.Jitter(9);
            float y = clump.Y + random.Jitter(9);
            float radius = clump.Radius * random.Between(0.92f, 1.1f);

            // Clumps at the bottom and on the right are further from the sun.
            float shade = Math.Clamp(0.22f + clump.X / 420 + (clump.Y + 230) / 420, 0, 0.62f);
            // The shade uses the listed position, without lean or jitter. A clump at (78, -178)
            // gets about 0.53, while one at (-66, -262) falls just below 0 and is clamped to full
            // light.
            return (x, y, radius, leaf.InShade(shade), random.Next(9999));
        }
    }

    /// <summary>
    /// The lists are in paint order: low clumps come first, and later ones overlap them.
    /// </summary>
    static (float X, float Y, float Radius)[] GetCrownClumps(CrownShape crown) => crown switch
    {
        CrownShape.Tall =>
        [
            (46, -160, 56), (-48, -166, 54), (40, -248, 60), (-44, -254, 58),
            (2, -200, 62), (24, -336, 50), (-22, -344, 46), (2, -402, 40),
        ],
        CrownShape.Wide =>
        [
            (112, -186, 56), (-114, -190, 56), (30, -176, 62), (-46, -182, 58),
            (78, -246, 58), (-80, -250, 60), (0, -284, 66), (0, -226, 66),
        ],
        _ =>
        [
            (78, -178, 62), (-82, -182, 60), (4, -160, 66), (66, -258, 62),
            (-66, -262, 64), (4, -312, 62), (8, -226, 80),
        ],
    };

    /// <summary>Draws a clump of leaves, in three layers that get lighter.</summary>
    public static void DrawClump(
        Pen pen, SeededRandom random, float x, float y, float radius, Tone leaf, float heightScale = 1)
    {
        var shape = Puff(random, x, y, radius, bumpCount: 7 + random.Next(3), heightScale);
        // With a radius of 60, this layer has a radius of 54 and moves 7.2 left and 10.2 up. That
        // leaves about 13 pixels of shade on the right and 16 at the bottom, while the overhang on
        // the left is trimmed.
        var middleLayer = CreateLayer(0.12f, 0.17f, 0.9f, bumpCount: 9);
        var topLayer = CreateLayer(0.26f, 0.34f, 0.56f, bumpCount: 7);
        pen.Fill(shape, leaf.Shade);
        pen.FillInside(shape, middleLayer, leaf.Base);
        pen.FillInside(shape, topLayer, Tone.Mix(leaf.Base, leaf.Light, 0.62f));

        for (int i = 0; i < 6; i++)
        {
            float angle = random.Between(0, 6.28f);
            // Keeps leaf spots out of the middle and off the rim.
            float reach = random.Between(0.3f, 0.85f) * radius;
            var spot = Oval(
                x + Cos(angle) * reach,
                y + Sin(angle) * reach * heightScale,
                radius * 0.13f, radius * 0.07f,
                random.Between(-70, 0));
            // The angle 3.9 points up and to the left, as y grows downwards. A spot at 3.14 gives
            // about 0.72 and is light; one at 0.8, on the lower right, gives about -1 and is dark.
            // The limit of -0.1 makes slightly more than half the circle light.
            bool isLit = Cos(angle - 3.9f) > -0.1f;
            pen.FillInside(shape, spot, isLit ? leaf.Light : leaf.Shade);
        }

        // This faint line keeps clumps apart where they overlap in similar colors.
        pen.DrawLine(shape, leaf.Line.WithAlpha(120), 2.2f);

        // Returns a smaller shape that is shifted towards the sun. All arguments are fractions of the radius.
        SKPath CreateLayer(float shiftLeft, float shiftUp, float size, int bumpCount) =>
            Puff(random, x - radius * shiftLeft, y - radius * shiftUp, radius * size, bumpCount, heightScale);
    }

    /// <summary>
    /// Draws an old tree with roots like claws, about 430 pixels high. If <paramref name="eyes"/> has a color, the tree
    /// has a face. Without a <paramref name="leaf"/> tone, its branches are bare.
    /// </summary>
    public static void DrawOldTree(Pen pen, Tone wood, Tone? leaf, int seed, SKColor eyes)
    {
        // The seed picks the way the tree faces, and DrawTreetop uses it again for the leaves. The
        // shape of the wood is fixed.
        int direction = new SeededRandom(seed).Pick(-1, 1);
        var trunk = Blob(
            -66, 8, -46, -30, -44, -130, -56, -220, -84, -300, -50, -310,
            -20, -270, 16, -310, 66, -306, 46, -220, 42, -130, 50, -30,
            78, 8, 34, -4, 4, 12, -26, -2);
        (float X, float Y, float Length)[] grooves =
        [
            (-30, -60, 50), (-8, -36, 30), (26, -80, 64), (-26, -250, 44), (18, -240, 40),
        ];

        pen.DrawFacing(0, 0, direction, () => pen.DrawThinlyOutlined(() =>
        {
            // The roots and the side branch are painted before the trunk, which covers their inner
            // ends.
            pen.FillShaded(Limb(-36, -12, 40, -124, 16, 12, 10), wood.Darker(0.06f));
            pen.FillShaded(Limb(40, -12, 38, 132, 20, 12, -12), wood.Darker(0.12f));
            pen.FillShaded(Limb(-40, -190, 30, -120, -262, 14, -10), wood);
            pen.FillShaded(trunk, wood);
            // Each groove starts at its listed point and runs upwards by its length, leaning 4
            // pixels to the right.
            foreach (var (x, y, length) in grooves)
                pen.FillInside(trunk, Limb(x, y, 5, x + 4, y - length, 3, 3), wood.Shade);

            if (eyes.Alpha > 0) DrawTreeFace(pen, wood, eyes);

            if (leaf is null)
                DrawBareBranches(pen, wood);
            else
                DrawTreetop(pen, leaf, seed);
        }));
    }

    static void DrawTreeFace(Pen pen, Tone wood, SKColor eyes)
    {
        foreach (int side in Sides)
        {
            var socket = Blob(side * 8 - 1, -176, side * 24, -196, side * 38 - 1, -180, side * 22, -164);
            // The sockets come first, as a dark ground for the eyes that DrawEyes puts on them.
            pen.Fill(socket, wood.Line);
        }

        DrawEyes(pen, -1, -179, 20, eyes, 18);
        pen.Fill(Blob(-28, -128, -10, -138, 10, -132, 30, -140, 20, -104, 0, -94, -18, -104), wood.Line);
    }

    static void DrawBareBranches(Pen pen, Tone wood)
    {
        (float X, float Y, float TipShift)[] branches =
        [
            (-66, -296, -30), (-30, -290, 14), (30, -298, -8), (60, -296, 40), (-110, -256, -36),
        ];
        // Each branch starts on the wood already painted and rises 100 pixels. It bends by 0.3 of
        // its sideways shift, so a shift of 40 gives a bend of 12.
        foreach (var (x, y, tipShift) in branches)
            pen.FillShaded(Limb(x, y, 20, x + tipShift, y - 100, 6, tipShift * 0.3f), wood);
    }

    static void DrawTreetop(Pen pen, Tone leaf, int seed)
    {
        (float X, float Y, float Radius, float Shade)[] clumps =
        [
            (96, -318, 54, 0.5f), (-98, -322, 56, 0.3f), (44, -300, 50, 0.5f), (-42, -304, 52, 0.4f),
            (58, -370, 54, 0.25f), (-54, -374, 56, 0), (4, -352, 60, 0.12f),
        ];
        // Adding x gives each clump its own leaves. This works because the listed x values all
        // differ; two equal ones would share a random sequence.
        foreach (var (x, y, radius, shade) in clumps)
            DrawClump(pen, new SeededRandom(seed + (int)x), x, y, radius, leaf.InShade(shade));
    }

    /// <summary>Draws a fir, about 380 pixels high.</summary>
    public static void DrawFir(Pen pen, Tone leaf, Tone wood, int seed, bool hasSnow = false)
    {
        float lean = new SeededRandom(seed).Jitter(10);
        pen.DrawThinlyOutlined(() =>
        {
            pen.FillShaded(Limb(0, 2, 36, 0, -80, 26), wood);
            // Counting from the lowest tier, the shades are 0.42, 0.29, 0.16 and 0.03. A fifth
            // tier would take the value below 0.
            for (int i = 0; i < 4; i++) DrawFirTier(pen, leaf.InShade(0.42f - i * 0.13f), lean, i, hasSnow);
        });
    }

    /// <summary>Draws one of the four tiers of a fir, counted from the lowest.</summary>
    static void DrawFirTier(Pen pen, Tone leaf, float lean, int index, bool hasSnow)
    {
        float x = lean * index * 0.6f;
        // The tiers start at -52, -126, -200 and -274. The lowest has its tip at -184, well above
        // the foot of the next, so the tiers overlap and the upper one, painted later, covers that
        // tip.
        float y = -52 - index * 74;
        float halfWidth = 116 - index * 23;
        var tier = Poly(
            cornerRadius: 9,
            x, y - 132 + index * 8, x + halfWidth * 0.5f, y - 52,
            x + halfWidth, y, x + halfWidth * 0.56f, y - 8,
            x + halfWidth * 0.34f, y + 16, x, y + 2,
            x - halfWidth * 0.3f, y + 18, x - halfWidth * 0.56f, y - 6,
            x - halfWidth, y + 4, x - halfWidth * 0.5f, y - 52);
        // The lit part reaches past the tier at the tip and on the left. Only its jagged lower
        // edge shows as drawn, and with snow the same shape turns white.
        var litPart = Poly(
            cornerRadius: 8,
            x, y - 140, x + halfWidth * 0.44f, y - 62,
            x + halfWidth * 0.2f, y - 46, x + halfWidth * 0.02f, y - 60,
            x - halfWidth * 0.3f, y - 26, x - halfWidth * 0.5f, y - 34,
            x - halfWidth * 0.9f, y + 8, x - halfWidth * 1.2f, y - 20);

        pen.FillShaded(tier, leaf, lineWidth: 2.4f, depth: 10);
        pen.FillInside(tier, litPart, hasSnow ? Rgb(0xf4fbff) : Tone.Mix(leaf.Base, leaf.Light, 0.55f));
    }

    /// <summary>Draws a leaning palm, about 400 pixels high.</summary>
    public static void DrawPalm(Pen pen, Tone leaf, Tone wood, int seed)
    {
        var random = new SeededRandom(seed);
        // The lean is at least 30 to either side, so the palm never stands upright.
        float lean = random.Pick(-1f, 1f) * random.Between(30, 66);
        (float Angle, float Shade)[] fronds =
        [
            (-8, 0.5f), (188, 0.4f), (32, 0.45f), (150, 0.3f), (-42, 0.2f), (222, 0), (-78, 0.05f),
            (62, 0.35f),
        ];
        (float X, float Y)[] coconuts = [(-14, -290), (14, -286), (0, -276)];

        pen.DrawThinlyOutlined(() =>
        {
            // The trunk ends at (lean, -300), the point the fronds turn about, and the coconuts
            // are placed from lean too. Move them together.
            var trunk = Limb(0, 4, 46, lean, -300, 26, lean * 0.2f);
            pen.FillShaded(trunk, wood);
            for (int i = 1; i < 9; i++)
                pen.FillInside(trunk, Limb(-60, -i * 34, 6, 110, -i * 34 - 10, 6, -6), wood.Shade);

            foreach (var (angle, shade) in fronds)
            {
                // Turning a frond to the left would put its arch upside down, so those beyond 90
                // degrees are flipped first. An angle of 150 gives -1, and 32 gives 1.
                int direction = angle > 90 ? -1 : 1;
                pen.DrawAt(lean, -300, degrees: angle, stretchX: 1, stretchY: direction, () =>
                    DrawPalmFrond(pen, leaf.InShade(shade), leaf.Shade));
            }

            foreach (var (x, y) in coconuts)
                pen.FillShaded(Circle(lean + x, y, 15), Tone.FromRgb(0x8a5636), 2.4f);
        });
    }

    static void DrawPalmFrond(Pen pen, Tone leaf, SKColor veinColor)
    {
        // The frond lies along positive x with its base at the origin, so the caller can turn it
        // about the base. It rises to -40 and droops to 26 at the tip.
        var frond = Poly(
            cornerRadius: 7,
            -4, 4, 40, -34, 96, -40, 140, -14, 166, 26, 130, 6,
            122, 22, 100, -4, 88, 14, 68, -8, 52, 10, 34, -4);
        pen.FillShaded(frond, leaf, lineWidth: 2.4f, depth: 7);
        pen.DrawLine(Curve(0, 0, 50, -20, 100, -20, 146, 6), veinColor, 3);
    }

    /// <summary>Draws a willow, about 400 pixels high.</summary>
    public static void DrawWillow(Pen pen, Tone leaf, Tone wood, int seed)
    {
        var random = new SeededRandom(seed);
        // All strands are created in index order before the sort, so sorting doesn't affect their
        // random numbers. The outer ones get key 0 and are painted first, behind the middle ones:
        // index 3 lies near -80 and is outer, index 4 near -60 is inner.
        var strands = Enumerable.Range(0, 15)
            .Select(CreateStrand)
            .OrderBy(strand => Abs(strand.X) < 70 ? 1 : 0)
            .ToArray();
        pen.DrawThinlyOutlined(() =>
        {
            var trunk = Blob(
                -54, 6, -26, -26, -24, -120, -40, -230, 34, -230,
                22, -120, 30, -26, 60, 6, 20, -4, -12, 6);
            pen.FillShaded(trunk, wood);
            foreach (var (x, length, bend) in strands)
            {
                // The starting points follow a parabola that rounds the crown: -330 in the middle
                // and -207.5 at x = 140.
                float top = -330 + x * x / 160;
                var strand = Limb(x, top, 34, x * 1.18f, top + length, 12, bend);
                // Strands get darker to the right: x = -80 is clamped to 0, and x = 120 to 0.6.
                var tint = leaf.InShade(Math.Clamp(0.25f + x / 300, 0, 0.6f));
                pen.FillShaded(strand, tint, lineWidth: 2.2f, depth: 7);
            }

            // The clumps come last to hide the upper ends of the strands. Their different seeds
            // keep them from looking alike.
            DrawClump(pen, new SeededRandom(seed), 62, -318, 62, leaf.InShade(0.35f));
            DrawClump(pen, new SeededRandom(seed + 1), -64, -322, 62, leaf.InShade(0.1f));
            DrawClump(pen, new SeededRandom(seed + 2), 0, -348, 66, leaf);
        });

        (float X, float Length, float Bend) CreateStrand(int index)
        {
            // Index 7 is the middle, so the strands run from about -140 to 140. The outermost lose
            // 28 pixels of length.
            float x = (index - 7) * 20f + random.Jitter(6);
            float length = random.Between(120, 230) - Abs(index - 7) * 4;
            return (x, length, random.Jitter(7));
        }
    }
}
