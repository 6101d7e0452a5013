/*
 * Defines a flying demon cherub with a trident. DrawDemonCherub sets the body's measures and
 * registers callbacks that paint wings and tail, legs, arms, trunk and head; Biped then calls
 * body.Draw. The wings beat with body.Time, which Biped keeps below 1, and they also react to
 * pain. Tones are created once per frame and passed on to the methods that paint the parts.
 */
using static Art.EnemyMaterials;

namespace Art;

static class DemonCherub
{
    public static IEnumerable<Biped> All =>
    [
        new(39, DrawDemonCherub, new(Weight: 0.0f, Bounce: 1.3f, LimbSwing: 1.1f, HeadTilt: 6, Attack: AttackStyle.Thrust, Flies: true)),
    ];

    /// <summary>Draws a demon cherub with small wings.</summary>
    static void DrawDemonCherub(Pen pen, Body body)
    {
        var skin = Tone.FromRgb(0xf0707a);
        var wing = Tone.FromRgb(0x7a3a8a);
        var hair = Tone.FromRgb(0x4a2a5a);
        var cloth = Tone.FromRgb(0xfff2e0);

        body.Hip = 30;
        body.Shoulder = 68;
        // Neck and shoulders share one height, so the large head sits right on the trunk.
        body.Neck = 68;
        body.Chest = 32;
        body.Stance = 20;
        body.Shadow = 54;
        body.Hover = 34;
        // Wings and tail go behind the body, which hides the places where they are attached.
        body.AddBehindBody(() => DrawCherubWingsAndTail(pen, body, skin, wing));
        body.AddLegs(skin, width: 23, () => body.DrawFoot(skin, legWidth: 20, toeCount: 3), kneeOffset: 3);
        body.AddArms(
            skin, width: 19, length: 40, fistSize: 13, splay: 44, rightItem: () => pen.DrawTrident(66, 34, Steel),
            tilt: 26);
        body.AddTrunk(() => DrawCherubBody(pen, skin, cloth));
        body.AddHead(() => DrawCherubHead(pen, body, skin, hair));
    }

    static void DrawCherubWingsAndTail(Pen pen, Body body, Tone skin, Tone wing)
    {
        // Wings, whose tips follow later
        var (flap, tipFlap) = MathF.SinCos(body.Time * 2 * PI);
        // The cosine runs a quarter of a beat apart from the sine that turns the wings. At time 0
        // the wings pass their middle and the tips hang 24 lower; at 0.25 the wings are at the end
        // of their stroke and the tips are level.
        float tipY = tipFlap * 24;
        // Without pain the angle runs between -42 and 26. Pain adds up to 66, which shifts the
        // range to 24 to 92. The full amount is already reached at a Pain of 0.5, and Min stops it
        // from turning the wings farther.
        body.DrawMirroredPair(20, -58, flap * -34 - 8 + Min(1, body.Pose.Pain * 2) * 66, mirrorIfLeft =>
        {
            var membrane = Blob(
                -4, 6, 34, -54, 118, -64 + tipY, 102, -34 + tipY, 120, -8 + tipY, 86, -8 + tipY * 0.6f,
                80, 20 + tipY * 0.6f, 46, 4, 14, 20);
            pen.FillShaded(mirrorIfLeft(membrane), wing);
        });

        // Tail and pointed tip are joined into one path, so that they are shaded as one shape and
        // no line separates them.
        var tail = Tube.Create(0, -34, 8, 44, -14, 8, 62, -38 - body.Pose.Head, 6)
            .Union(Poly(2, 52, -36, 66, -62, 78, -38));
        pen.FillShaded(tail, skin.Darker(0.12f));
    }

    static void DrawCherubBody(Pen pen, Tone skin, Tone cloth)
    {
        pen.FillShaded(Blob(-34, -78, 34, -78, 44, -44, 28, -22, -28, -22, -44, -44), skin);
        // The cloth comes after the skin and reaches down to -14, past the lower edge of the trunk
        // at -22, so it hides that edge.
        pen.FillShaded(Blob(-42, -48, 0, -42, 42, -48, 36, -24, 14, -14, -14, -14, -36, -24), cloth);
        pen.FillShaded(Circle(0, -40, 5), Steel, 2.4f);
        pen.DrawLine(Curve(-4, -58, 0, -55, 4, -58), skin.Line, 3);
    }

    /// <summary>
    /// Horns and ears are painted first, so that the face covers their roots. The hair comes last,
    /// because its curls fall over the forehead.
    /// </summary>
    static void DrawCherubHead(Pen pen, Body body, Tone skin, Tone hair)
    {
        // Horns
        body.DrawMirroredPair(36, -96, 8, mirrorIfLeft =>
            pen.FillShaded(mirrorIfLeft(Tube.Create(-2, 8, 21, 8, -10, 15, 2, -32, 3)), Bone));

        // Ears
        body.DrawEars(58, -44, 0, mirrorIfLeft =>
            pen.FillShaded(mirrorIfLeft(Blob(-8, -14, 10, -22, 28, -30, 20, -4, 6, 12, -8, 12)), skin));

        // Face
        var face = Blob(-60, -40, -52, -86, 0, -106, 52, -86, 60, -40, 44, -4, 0, 8, -44, -4);
        pen.FillShaded(face, skin);
        body.DrawEyes(25, -46, halfWidth: 20, halfHeight: 23, skin, anger: 20, lid: 0.24f);
        foreach (int side in Sides)
            pen.Fill(Oval(side * 42, -22, 10, 6), new SKColor(0xffd8425a));
        body.DrawMouth(-14, halfWidth: 25, smile: 13, gap: 4, upper: "V  V", lower: "");
        var nose = Blob(-6, -28, 0, -33, 6, -28, 0, -23);
        pen.FillShaded(nose, skin.Lighter(0.12f), 2.4f);

        // Hair
        var curls = Blob(-30, -92, -18, -112, -4, -106, 4, -126, 24, -112, 16, -100, 26, -90, 4, -84, 0, -72, -14, -86);
        pen.FillShaded(curls, hair);
    }
}
