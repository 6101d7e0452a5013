using static Art.Icons;
using static Art.Ink.Figure;

namespace Art;

/// <summary>A hydra with three heads, which the hero summons from the ground.</summary>
static class Hydra
{
    /// <summary>The time at which each head of the hydra starts to sink into the ground, from 0 to 1.</summary>
    static readonly float[] hydraSinkingTimes = [0.4f, 0.2f, 0];

    public static IEnumerable<Sprite> All =>
    [
        .. CreateClip("idle", 6, (_, _) => new()),
        .. CreateClip("attack", 5, (t, _) =>
        {
            float strike = t switch
            {
                < 0.1f => -0.4f,
                < 0.3f => -1,
                < 0.5f => 1,
                < 0.7f => 0.8f,
                _ => 0.2f,
            };
            return new(Strike: strike);
        }),
        .. CreateClip("despawn", 5, (t, head) =>
        {
            // All heads rear up first. Then the ground swallows one after another, and the middle one last.
            float sinking = (t - hydraSinkingTimes[head]) / 0.4f;
            return sinking < 0.1f ? new(Up: 1.05f, Bend: 0.6f) : new(Up: 1 - sinking, Bend: 1);
        }, HydraDust),
    ];

    /// <summary>
    /// The pose of one head of the hydra. <paramref name="Up"/> is the part of its neck above the ground (0 to 1).
    /// <paramref name="Strike"/> goes from drawn back (-1) to biting (1). <paramref name="Bend"/> (0 to 1) bends the
    /// neck and throws the head back.
    /// </summary>
    sealed record HydraPose(float Up = 1, float Strike = 0, float Bend = 0);

    /// <summary>
    /// Returns the frames of the hydra. <paramref name="getPose"/> gets the time and the number of a head: 0 is the
    /// middle one, 1 the left one, and 2 the right one.
    /// </summary>
    static IEnumerable<Sprite> CreateClip(
        string name, int frameCount, Func<float, int, HydraPose> getPose, Func<float, Figure>? drawDust = null) =>
        Enumerable.Range(0, frameCount).Select(frame =>
        {
            float time = frame / (float)frameCount;
            var heads =
                HydraHead(wine, 6, -196, getPose(time, 0), time)
                + HydraHead(red, -74, -140, getPose(time, 1), time - 0.3f, looksLeft: true)
                + HydraHead(orange, 78, -132, getPose(time, 2), time - 0.65f);

            // The heads sink into the hole, behind its front edge.
            var visibleArea = Box(-300, -400, 300, 10).Union(Oval(0, 10, 84, 14));
            var dust = drawDust?.Invoke(time) ?? Nothing;
            var figure = (HydraHole + heads.ClippedTo(visibleArea) + HydraHoleEdge + dust).Scale(0.95f).At(0, -20);
            return new Sprite($"Hydra_{name}_{frame}", Outlined(figure)) { Sheet = "summoned" };
        });

    /// <summary>Draws the dust that each head throws up when it disappears in the ground.</summary>
    static Figure HydraDust(float time)
    {
        var dust = Nothing;
        foreach (var (head, x) in new[] { (0, 4f), (1, -52f), (2, 54f) })
        {
            float age = (time - hydraSinkingTimes[head] - 0.3f) / 0.5f;
            if (age is < 0 or > 0.9f) continue;

            var cloud = new SKPath();
            for (int i = -2; i <= 2; i++)
            {
                float noise = GetNoise(i + head * 5);
                float lumpX = x + i * (15 + 14 * age);
                float lumpY = Abs(i) * 9 - 10 - (30 + 20 * noise) * age;
                float radius = (29 - 5 * Abs(i) + 5 * noise) * (1.1f - 0.85f * age);
                cloud = cloud.Union(Circle(lumpX, lumpY, radius));
            }

            dust += Overlay(Thicken(cloud, 6), cream.Line)
                + Overlay(cloud, cream.Shade)
                + Overlay(cloud.Move(-4, -6).Intersect(cloud), cream.Base);
        }

        return dust;
    }

    /// <summary>
    /// Draws a head of the hydra with its neck. It moves in a circle once while the time goes from 0 to 1, and spits
    /// fire when it bites.
    /// </summary>
    static Figure HydraHead(
        Tone skin, float x, float y, HydraPose pose, float time, bool looksLeft = false)
    {
        var (up, strike, bend) = pose;
        if (up < 0.01f) return Nothing;

        var (sway, bob) = SinCos(time * Tau);

        // The neck follows the head.
        float neckSway = Sin((time - 0.2f) * Tau) * 11;
        int direction = looksLeft ? -1 : 1;
        float size = 0.92f + 0.12f * Max(0, strike);
        float tilt = -30 * Max(0, strike) + 14 * Max(0, -strike) + sway * 5 - 34 * bend;

        x *= 0.45f + 0.55f * up + 0.2f * Max(0, strike);
        float headX = x + sway * 13 - direction * 22 * bend;
        float headY = y * up + 66 * (1 - up) - bob * 7 * up - strike * 30;

        float neckX = x * 0.75f + neckSway + direction * 38 * bend * up;
        var neck = Tube.Create(
            x * 0.3f, 30, 46,
            neckX, headY * 0.42f, 40,
            headX - direction * 16, headY + 34, 34);
        var belly = Curve(
            x * 0.3f + 6, 12, neckX + 10, headY * 0.42f,
            headX - direction * 10, headY + 40);
        // The jaws close before the strike and open wide during it.
        float jawDegrees = strike > 0 ? strike * 46 : strike * 15 + sway * 4 + 34 * bend;
        var face = HydraFace(skin, jawDegrees);
        if (strike > 0.5f) face = FireJet(isEnding: strike < 1).At(18, 15, 1, jawDegrees * 0.35f) + face;

        // The hydra closes its eyes while it sinks into the hole.
        if (up < 0.9f) face += Fill(Oval(10, -20, 11, 12), skin.Shade) + Line(Curve(1, -19, 10, -13, 19, -17), dark, 4);

        var head = face.At(0, 0, size, tilt);
        if (looksLeft) head = head.Mirrored;

        return Shaded(neck, skin) + Line(belly, skin.Lighter(0.4f).Base, 7) + head.At(headX, headY);
    }

    /// <summary>
    /// Draws a head that faces right. Its lower jaw is turned down by <paramref name="jawDegrees"/>, or up if the value
    /// is negative.
    /// </summary>
    static Figure HydraFace(Tone skin, float jawDegrees)
    {
        var jaw = Shaded(SvgPath("M-8 8L12 14C22 20 36 20 52 16C50 30 34 38 14 36C0 38 -14 26 -8 8Z"), skin)
            + Fill(Poly(1, 44, 18, 34, 20, 40, 9), cream.Base);
        var skull = SvgPath(
            "M-42 56C-46 22 -42 -4 -32 -20C-22 -40 2 -46 18 -36C26 -30 36 -32 46 -32C58 -30 64 -20 62 -8"
            + "C56 0 46 2 36 4C26 6 18 8 12 14C8 28 2 44 4 56Z");
        return Shaded(Poly(2, -30, -30, -52, -34, -38, -14, -58, -8, -38, 8, -56, 20, -36, 30), skin.Darker(0.25f))
            + Shaded(SvgPath("M-14 -30C-30 -36 -44 -50 -44 -68C-30 -56 -14 -54 2 -38Z"), bone)
            + jaw.At(-6, -14).Rotate(jawDegrees).At(6, 14)
            + Shaded(skull, skin)
            + Fill(Poly(1, 54, -3, 44, 0, 52, 12), cream.Base)
            + Fill(Poly(1, 38, 2, 28, 5, 35, 14), cream.Base)
            + Fill(Oval(52, -20, 4, 3, 20), dark)
            + Shaded(Oval(10, -20, 10, 11), yellow, 2.6f)
            + Fill(Oval(13, -19, 4, 8), dark)
            + Line(SvgPath("M-4 -34L22 -27"), dark, 5);
    }

    /// <summary>
    /// Draws a jet of fire to the right, which gets wider with the distance. At its end, it breaks off from the mouth
    /// and into pieces.
    /// </summary>
    static Figure FireJet(bool isEnding)
    {
        if (isEnding)
        {
            return Shaded(Tube.Create(62, 0, 8, 92, -6, 30, 122, -14, 18, 146, -28, 0), orange)
                + Fill(Tube.Create(78, -2, 4, 98, -6, 13, 120, -13, 0), yellow.Base)
                + Shaded(Tube.Create(96, 22, 6, 116, 24, 19, 142, 20, 0), orange);
        }

        var flame = Tube.Create(0, 0, 12, 50, 0, 28, 96, 0, 50)
            .Union(Tube.Create(76, -10, 28, 112, -22, 22, 142, -40, 0))
            .Union(Tube.Create(76, 0, 34, 120, 2, 26, 162, -4, 0))
            .Union(Tube.Create(76, 10, 28, 110, 22, 20, 138, 28, 0));
        return Shaded(flame, orange) + Fill(Tube.Create(4, 0, 6, 50, 0, 14, 94, 0, 26, 136, -2, 0), yellow.Base);
    }

    static SKPath HydraHoleOpening => Oval(0, 14, 92, 26);

    /// <summary>The hole in the ground from which the hydra rises.</summary>
    static Figure HydraHole => Fill(HydraHoleOpening, dark);

    static Figure HydraHoleEdge =>
        Shaded(
            SvgPath("M-100 14C-92 0 -70 6 -56 14C-30 26 30 26 56 14C70 6 92 0 100 14C96 40 -96 40 -100 14Z"),
            bark)
        + Rock(stone).At(-84, 24, 0.34f)
        + Rock(stone).At(72, 28, 0.4f);
}
