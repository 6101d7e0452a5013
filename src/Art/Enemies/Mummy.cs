/*
 * Draws a mummy whose loose bandages swing with the pose. DrawMummy sets the body's measurements,
 * derives one sway value from Lean and Head, and hands the body callbacks for each layer.
 * DrawStrip makes the loose ends behind the torso and in both hands, and DrawBandages lays seams
 * over torso and head, clipped to the outline it is given. Amulet, eyes and mouth are painted
 * after the seams, so that these don't cross them.
 */
namespace Art;

static class Mummy
{
    static readonly Tone lapis = Tone.FromRgb(0x2f6fc0);

    public static IEnumerable<Biped> All =>
    [
        new(64, DrawMummy, new(Weight: 0.6f, Bounce: 0.5f, LimbSwing: 0.6f, HeadTilt: 9, Attack: AttackStyle.Claws)),
    ];

    /// <summary>Draws a mummy with loose bandages.</summary>
    static void DrawMummy(Pen pen, Body body)
    {
        var wrap = Tone.FromRgb(0xe8dcb8);
        body.Hip = 46;
        body.Shoulder = 112;
        body.Neck = 112;
        body.Chest = 42;
        body.Stance = 24;
        body.Shadow = 76;
        float sway = body.Pose.Lean * 2 + body.Pose.Head;

        // Loose strips behind the torso
        body.AddBehindBody(() =>
        {
            // Sway is added on the right and subtracted on the left, so both ends swing outward
            // together: a sway of 5 moves them to x 125 and -109.
            DrawStrip(pen, wrap, 30, -196, 92 + sway, -216, 120 + sway, -176);
            DrawStrip(pen, wrap, -30, -60, -78 - sway, -44, -104 - sway, -10);
        });

        body.AddLegs(wrap, width: 25);

        // Arms with loose strips, which are stretched out until the mummy attacks
        float splay = body.Pose.Power > 0 ? 30 : 76;
        // Sway shortens the strip in the left hand while it lengthens the right one, so the two
        // don't move alike.
        body.AddArms(
            wrap, width: 24, length: 62, fistSize: 17, splay: splay, inFront: true,
            leftItem: () => DrawStrip(pen, wrap, 0, 0, -9, 34, 5, 62 - sway),
            rightItem: () => DrawStrip(pen, wrap, 0, 0, 8, 30, -4, 48 + sway));
        body.AddTrunk(() => DrawMummyTorso(pen, body, wrap));
        body.AddHead(() => DrawMummyHead(pen, body, wrap));
    }

    /// <summary>Draws the loose end of a bandage.</summary>
    static void DrawStrip(
        Pen pen, Tone wrap, float x, float y, float midX, float midY, float endX, float endY)
    {
        float dx = (endX - midX) * 0.22f;
        float dy = (endY - midY) * 0.22f;
        // The notch is a triangle along the strip's last stretch, with its tip inside the strip
        // and its base beyond the end. For a stretch from (0, 0) to (0, 100), dy is 22, so the tip
        // is at y 78 and the base corners at (-44, 166) and (44, 166). Subtracting it leaves a
        // forked end. If the middle and end points coincide, the triangle shrinks to a point.
        var notch = Poly(
            1,
            endX - dx, endY - dy, endX + dx * 3 - dy * 2, endY + dy * 3 + dx * 2,
            endX + dx * 3 + dy * 2, endY + dy * 3 - dx * 2);

        pen.FillShaded(Tube.Create(x, y, 15, midX, midY, 18, endX, endY, 22).Subtract(notch), wrap);
        pen.DrawLine(Curve(x, y, midX, midY, endX, endY), wrap.Shade, 2.6f);
    }

    static void DrawMummyTorso(Pen pen, Body body, Tone wrap)
    {
        var torso = Blob(-50, -122, 0, -132, 50, -122, 46, -84, 33, -40, 0, -34, -33, -40, -46, -84);
        pen.FillShaded(torso, wrap);
        DrawBandages(pen, torso, wrap, -118, 6);

        // Scarab amulet
        body.DrawMirroredPair(0, -84, 0, mirrorIfLeft =>
            pen.FillShaded(mirrorIfLeft(Tube.Create(4, 2, 9, 20, -2, 9, 32, -18, 4)), lapis, 2.8f));
        var scarab = Blob(-10, -88, 0, -96, 10, -88, 11, -74, 0, -66, -11, -74);
        pen.FillShaded(scarab, Tone.FromRgb(0x3fc0b0, 0.7f), 2.8f);
        pen.DrawLine(Curve(0, -88, 0, -70), Tone.Ink, 2.2f);
    }

    static void DrawMummyHead(Pen pen, Body body, Tone wrap)
    {
        // Bandaged head
        var head = Blob(-54, -48, -46, -96, 0, -112, 46, -96, 54, -48, 44, -4, 0, 8, -44, -4);
        pen.FillShaded(head, wrap);
        DrawBandages(pen, head, wrap, -98, 7);

        // Gap in the bandages, with two glowing eyes
        pen.Fill(Blob(-48, -54, -16, -70, 14, -66, 48, -74, 46, -40, 10, -34, -16, -40, -46, -32), Tone.Ink);
        // The slants are uneven at rest, 8 and -14, and become a matching 26 and -26 at Power 1.
        body.DrawEye(
            -22, -51, halfWidth: 14, halfHeight: 15, Tone.FromRgb(0x4a3a4a), slant: 8 + body.Pose.Power * 18,
            lid: 0.2f, look: 0.2f, white: 0xd8ffb0);
        body.DrawEye(
            22, -54, halfWidth: 18, halfHeight: 19, Tone.FromRgb(0x4a3a4a), slant: -14 - body.Pose.Power * 12,
            lid: 0.2f, look: -0.2f, white: 0xd8ffb0);
        // This bandage is painted after the eyes, so it hangs over the upper edge of the gap.
        pen.FillShaded(Tube.Create(-50, -76, 13, -10, -66, 14, 50, -84, 13), wrap, 2.8f);
        body.DrawMouth(-16, halfWidth: 22, smile: -4, gap: 6, upper: "u  u", lower: " u  ");
    }

    static void DrawBandages(Pen pen, SKPath body, Tone wrap, float top, int turns)
    {
        for (int i = 0; i < turns; i++)
        {
            float y = top + i * 16;
            float tilt = i % 2 == 0 ? 7 : -5;
            // The tilt changes sign from turn to turn, so neighbouring seams slant in opposite
            // ways. With top -118, the first runs through y -111, -113 and -125, the second
            // through -107, -97 and -97. The ends at 70 on both sides lie outside the outlines of
            // torso and head, so the clipping cuts them off there.
            var seam = Tube.Create(-70, y + tilt, 3, 0, y + 5, 3, 70, y - tilt, 3);
            pen.FillInside(body, seam, Tone.Mix(wrap.Shade, wrap.Line, 0.25f));
        }
    }
}
