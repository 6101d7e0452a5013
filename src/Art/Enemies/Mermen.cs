/*
 * Draws two mermen, a warrior with a trident and a knight in shell armor, on a shared base. Each
 * one's method picks its colours and first calls DrawMermanBody, which sets the measurements and
 * adds tail, legs and torso. It then adds its own arms and a head built around DrawMermanHead.
 * What is painted before or after that head decides the layering: the warrior's crest lies behind
 * it, the knight's helmet in front. A change to the shared methods shows in both figures.
 */
using static Art.EnemyMaterials;

namespace Art;

static class Mermen
{
    public static IEnumerable<Biped> All =>
    [
        new(67, DrawMermanWarrior, new(Weight: 0.3f, Bounce: 1.1f, LimbSwing: 1.0f, HeadTilt: 4, Attack: AttackStyle.Thrust)),
        new(68, DrawMermanKnight, new(Weight: 0.5f, Bounce: 0.8f, LimbSwing: 0.8f, HeadTilt: -4)),
    ];

    /// <summary>Draws a merman with a trident.</summary>
    static void DrawMermanWarrior(Pen pen, Body body)
    {
        var scale = Tone.FromRgb(0x2fa8a0, 0.3f);
        var fin = Tone.FromRgb(0xf08050);
        var belly = Tone.FromRgb(0xd8f0b0);

        DrawMermanBody(pen, body, scale, fin, belly);
        body.AddArms(
            scale, width: 20, length: 56, fistSize: 15, splay: 54, tilt: 8, itemLength: 145,
            rightItem: () => pen.DrawTrident(116, 46, Steel));
        body.AddHead(() =>
        {
            // The crest's base at y -90 lies below the top of the head at -108, so the head,
            // painted afterwards, hides it.
            var crest = Poly(
                6,
                -34, -90, -44, -124, -22, -118, -20, -152, 2, -130, 18, -164, 26, -128, 52, -142, 40, -90);
            pen.FillShaded(crest, fin);
            (float X, float Y)[] finRays = [(-18, -138), (14, -150), (42, -132)];
            // The rays start close together and fan out: the one that ends at x 42 begins at 16.8.
            foreach (var (x, y) in finRays)
                pen.DrawLine(Curve(x * 0.4f, -98, x, y), fin.Line, 2.8f);
            DrawMermanHead(pen, body, scale, fin, belly);
        });
    }

    /// <summary>Draws a merman with shells as a helmet and a shield, and the saw of a sawfish as a sword.</summary>
    static void DrawMermanKnight(Pen pen, Body body)
    {
        var scale = Tone.FromRgb(0x4f7fd0, 0.3f);
        var fin = Tone.FromRgb(0x9a5ac0);
        var belly = Tone.FromRgb(0xd0e8f0);
        var shell = Tone.FromRgb(0xf5a98a);

        DrawMermanBody(pen, body, scale, fin, belly);
        body.AddArms(
            scale, width: 22, length: 56, fistSize: 16,
            rightItem: () => pen.DrawSword(118, 17, Tone.FromRgb(0xa9c0dc, 0.8f), shell),
            shield: () => DrawScallop(pen, shell));
        // DrawMermanBody has already added the torso as a trunk layer, so the armor comes second
        // and goes over it.
        body.AddTrunk(() => DrawShellArmor(pen, body, shell));

        body.AddHead(() =>
        {
            DrawMermanHead(pen, body, scale, fin, belly);
            DrawConchHelmet(pen, shell);
        });
    }

    static void DrawShellArmor(Pen pen, Body body, Tone shell)
    {
        body.DrawMirroredPair(34, -112, 30, mirrorIfLeft =>
            pen.DrawAt(0, 0, () =>
                pen.FillShaded(mirrorIfLeft(Blob(-20, 12, -16, -14, 4, -22, 24, -10, 24, 12, 2, 16)), shell)));
        // The breastplate follows the shoulder shells so that it covers their inner ends.
        pen.FillShaded(Blob(-34, -108, 0, -98, 34, -108, 34, -74, 0, -60, -34, -74), shell);
        foreach (float x in new float[] { -16, 0, 16 })
            pen.DrawLine(Curve(x * 1.4f, -100, x, -68), shell.Line, 2.8f);
    }

    static void DrawConchHelmet(Pen pen, Tone shell)
    {
        var conch = Blob(-64, -64, -58, -104, -28, -130, -4, -162, 10, -134, 44, -122, 64, -92, 64, -64, 0, -82);
        pen.FillShaded(conch, shell);
        (float Y, float Bend)[] stripes = [(-92, 14), (-114, 10), (-132, 6)];
        // The tubes are wider than the conch and clipped to it, so the stripes end at its edge.
        // Each one rises in the middle: y -92 with a bend of 14 gives -84, -106 and -78 from left
        // to right.
        foreach (var (y, bend) in stripes)
            pen.FillInside(conch, Tube.Create(-70, y + 8, 4, 0, y - bend, 5, 70, y + 14, 4), shell.Line);
    }

    static void DrawScallop(Pen pen, Tone shell)
    {
        var fan = Blob(-13, 32, -42, 2, -36, -27, -13, -44, 13, -44, 36, -27, 42, 2, 13, 32);
        pen.FillShaded(fan.WithBumps(20, 5), shell);
        // The ribs converge towards the hinge at the bottom: the one that ends at x 28 starts at
        // 7.
        foreach (float x in new float[] { -28, -10, 10, 28 })
            pen.DrawLine(Curve(x * 0.25f, 24, x * 0.8f, -2, x, -32), shell.Line, 3);
    }

    static void DrawMermanBody(Pen pen, Body body, Tone scale, Tone fin, Tone belly)
    {
        body.Hip = 42;
        body.Shoulder = 100;
        body.Neck = 100;
        body.Chest = 38;
        body.Stance = 26;
        body.Shadow = 76;
        body.AddBehindBody(() =>
        {
            // The union merges tail and fluke into one shape, so no outline crosses the joint.
            // Pose.Head moves the end of the tube alone while the fluke stays put, so the two must
            // keep overlapping.
            var tail = Tube.Create(10, -50, 22, 52, -30, 20, 84, -46 - body.Pose.Head * 2, 10)
                .Union(Blob(76, -44, 92, -84, 118, -88, 106, -54, 120, -22, 92, -28));
            pen.FillShaded(tail, scale);
        });
        body.AddLegs(scale, width: 21, () =>
        {
            pen.FillShaded(Poly(5, -9, -8, 9, -8, 18, 12, 4, 7, -8, 14, -18, 7, -34, 11), fin);
        });

        body.AddTrunk(() => DrawMermanTorso(pen, scale, belly));
    }

    static void DrawMermanTorso(Pen pen, Tone scale, Tone belly)
    {
        var torso = Blob(-42, -110, 0, -118, 42, -110, 44, -74, 36, -34, 0, -28, -36, -34, -44, -74);
        pen.FillShaded(torso, scale);
        pen.FillInside(torso, Oval(0, -66, 26, 44), belly.Base);
        for (int i = 0; i < 4; i++)
        {
            // The four folds are 16 apart, with their ends at y -92, -76, -60 and -44 and their
            // middles 6 lower.
            var line = Tube.Create(-24, -92 + i * 16, 3, 0, -86 + i * 16, 3, 24, -92 + i * 16, 3);
            pen.FillInside(torso, line, belly.Shade);
        }

        var seaweed = Blob(-40, -52, 0, -46, 40, -52, 44, -22, 30, -34, 20, -12, 6, -32, -8, -14, -20, -34, -36, -18);
        pen.FillShaded(seaweed, Tone.FromRgb(0x5f8f3a));
    }

    static void DrawMermanHead(Pen pen, Body body, Tone scale, Tone fin, Tone belly)
    {
        // The fins go first so that the head covers their roots.
        DrawMermanFins(pen, body, fin);

        var head = Blob(-64, -44, -54, -90, 0, -108, 54, -90, 64, -44, 56, -4, 0, 10, -56, -4);
        pen.FillShaded(head, scale);
        pen.FillInside(head, Blob(-70, -30, 0, -36, 70, -30, 60, 20, -60, 20), belly.Base);
        // The belly colour reaches the edge of the head and paints over part of its outline, so
        // the outline is drawn again.
        pen.DrawLine(head, scale.Line, 3.2f);
        (float X, float Y)[] scaleMarks = [(-14, -90), (4, -94), (-4, -80)];
        foreach (var (x, y) in scaleMarks)
            pen.DrawLine(Curve(x - 7, y, x, y + 5, x + 7, y), scale.Line, 2.6f);
        body.DrawEyes(
            34, -60, halfWidth: 22, halfHeight: 23, scale, anger: 14, lid: 0.24f, rightScale: 1.1f, white: 0xfff6c0);
        foreach (float x in new float[] { -6, 6 }) pen.Fill(Oval(x, -38, 2.6f, 4), scale.Line);
        body.DrawMouth(-14, halfWidth: 44, smile: -12, gap: 5, upper: "v v vv", lower: "Vv  vV", gape: 0.9f);
    }

    static void DrawMermanFins(Pen pen, Body body, Tone fin)
    {
        body.DrawEars(54, -42, body.Pose.Mouth * -18 - body.Pose.Head, mirrorIfLeft =>
        {
            pen.FillShaded(mirrorIfLeft(Poly(6, -8, -18, 34, -46, 30, -20, 54, -10, 32, 4, 40, 28, -6, 16)), fin);
            (float X, float Y)[] finRays = [(24, -32), (40, -9), (28, 18)];
            // The rays go through the same mirrorIfLeft as the fin, which keeps them on it on both
            // sides.
            foreach (var (x, y) in finRays)
                pen.DrawLine(mirrorIfLeft(Curve(0, 0, x, y)), fin.Line, 2.6f);
        });
    }
}
