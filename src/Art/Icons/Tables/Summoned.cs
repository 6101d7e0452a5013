using static Art.Ink.Figure;

namespace Art;

public static partial class Icons
{
    /// <summary>Summoned helpers of the hero: a hydra, and blades that circle him.</summary>
    static IEnumerable<Sprite> Summoned =>
    [
        .. Hydra("idle", 6, _ => (1, 0)),
        .. Hydra("attack", 5, t =>
        {
            float strike = t switch
            {
                < 0.1f => -0.4f,
                < 0.3f => -1,
                < 0.5f => 1,
                < 0.7f => 0.8f,
                _ => 0.2f,
            };
            return (1, strike);
        }),
        .. Hydra("despawn", 5, t => (1 - t * 1.25f, -0.8f * t)),
        .. Enumerable.Range(0, 4).Select(frame =>
            new Sprite($"Spell_7_{frame}", Outlined(CirclingBlades(frame * 18))) { Sheet = "summoned" }),
    ];

    static Figure CirclingBlades(float startDegrees)
    {
        var blade = Grip(red) + Short(steel) + Disc(gold).Scale(0.7f);
        return blade.At(0, -112, 1.05f).RepeatAround(5, startDegrees);
    }

    /// <summary>
    /// Returns the frames of the hydra. <c>Up</c> is the part of its body above the ground (0 to 1), and <c>Strike</c>
    /// goes from drawn back (-1) to biting (1).
    /// </summary>
    static IEnumerable<Sprite> Hydra(string name, int frameCount, Func<float, (float Up, float Strike)> getPose) =>
        Enumerable.Range(0, frameCount).Select(frame =>
        {
            float time = frame / (float)frameCount;
            var (up, strike) = getPose(time);
            var heads =
                HydraHead(wine, 6, -196, up, time, strike)
                + HydraHead(red, -74, -140, up, time - 0.3f, strike, looksLeft: true)
                + HydraHead(orange, 78, -132, up, time - 0.65f, strike);

            // The heads sink into the hole, behind its front edge.
            var visibleArea = Box(-300, -400, 300, 10).Union(Oval(0, 10, 84, 14));
            var figure = (HydraHole + heads.ClippedTo(visibleArea) + HydraHoleEdge).Scale(0.95f).At(0, -20);
            return new Sprite($"Hydra_{name}_{frame}", Outlined(figure)) { Sheet = "summoned" };
        });

    /// <summary>
    /// Draws a head of the hydra with its neck. It moves in a circle once while the time goes from 0 to 1, and spits
    /// fire when it bites.
    /// </summary>
    static Figure HydraHead(
        Tone skin, float x, float y, float up, float time, float strike, bool looksLeft = false)
    {
        var (sway, bob) = SinCos(time * Tau);

        // The neck follows the head.
        float neckSway = Sin((time - 0.2f) * Tau) * 11;
        int direction = looksLeft ? -1 : 1;
        float size = 0.92f + 0.12f * Max(0, strike);
        float tilt = -24 * Max(0, strike) + 14 * Max(0, -strike) + sway * 5;

        x *= 0.45f + 0.55f * up + 0.2f * Max(0, strike);
        float headX = x + sway * 13;
        float headY = y * up + 66 * (1 - up) - bob * 7 * up - strike * 30;

        var neck = Tube.Create(
            x * 0.3f, 30, 46,
            x * 0.75f + neckSway, headY * 0.42f, 40,
            headX - direction * 16, headY + 34, 34);
        var belly = Curve(
            x * 0.3f + 6, 12, x * 0.75f + 10 + neckSway, headY * 0.42f,
            headX - direction * 10, headY + 40);
        var face = DragonFace(skin, bone);

        // The hydra closes its eyes while it sinks into the hole.
        if (up < 0.9f) face += Fill(Oval(10, -20, 11, 12), skin.Shade) + Line(Curve(1, -19, 10, -13, 19, -17), dark, 4);

        var head = face.At(0, 0, size, tilt);
        if (looksLeft) head = head.Mirrored;

        var figure = Shaded(neck, skin) + Line(belly, skin.Lighter(0.4f).Base, 7) + head.At(headX, headY);
        if (strike > 0.5f) figure += Fire().At(headX + direction * 92, headY - 46, 0.95f * strike, direction * 46);
        return figure;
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
