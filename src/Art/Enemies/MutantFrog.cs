/*
 * Draws a frog with three eyes, whose tongue shoots out in an attack. DrawMutantFrog sets the
 * body's measurements and adds legs, arms, trunk and head. DrawFrogHead paints from back to front:
 * eye bumps and stalk, the head over their lower parts, then spots, eyes and mouth, and at the end
 * DrawFrogTongue, so that the tongue lies over the mouth. Power slants the side eyes and drives
 * the tongue.
 */
namespace Art;

static class MutantFrog
{
    public static IEnumerable<Biped> All =>
    [
        new(29, DrawMutantFrog, new(Weight: 0.5f, Bounce: 1.7f, LimbSwing: 1.2f, HeadTilt: -3, Attack: AttackStyle.Bite)),
    ];

    /// <summary>Draws a mutant frog with three eyes and a long tongue.</summary>
    static void DrawMutantFrog(Pen pen, Body body)
    {
        var skin = Tone.FromRgb(0xb8cc3a, 0.35f);
        var belly = Tone.FromRgb(0xfff0b0);
        var spot = new SKColor(0xffc8588a);

        body.Hip = 34;
        body.Shoulder = 74;
        body.Neck = 72;
        body.Chest = 44;
        body.Stance = 40;
        body.Shadow = 96;
        body.AddLegs(
            skin,
            width: 28,
            () => pen.FillShaded(Blob(-44, 12, -30, 2, -24, -2, -8, -12, 12, -8, 16, 10, 4, 6, -8, 14, -20, 7), skin),
            kneeOffset: 16);
        body.AddArms(skin, width: 24, length: 58, fistSize: 18, forearmScale: 1.3f, splay: 36, inFront: true);
        body.AddTrunk(() =>
        {
            pen.FillShaded(Blob(-50, -84, 0, -92, 50, -84, 54, -50, 40, -26, 0, -20, -40, -26, -54, -50), skin);
            pen.Fill(Oval(0, -50, 34, 26), belly.Base);
        });

        body.AddHead(() => DrawFrogHead(pen, body, skin, spot));
    }

    static void DrawFrogHead(Pen pen, Body body, Tone skin, SKColor spot)
    {
        // Bumps of the two side eyes
        body.DrawMirroredPair(46, -70, 0, mirrorIfLeft => pen.FillShaded(mirrorIfLeft(Circle(0, 0, 31)), skin));

        // Stalk of the third eye
        pen.FillShaded(Tube.Create(6, -70, 14, 0, -96, 11, 4 + body.Pose.Head, -112, 12), skin);

        // Head with spots
        var head = Blob(-88, -34, -62, -74, 0, -80, 62, -74, 88, -34, 62, 6, 0, 16, -62, 6);
        pen.FillShaded(head, skin);
        (float X, float Y, float Size)[] spots = [(-72, -40, 9), (-62, -56, 6), (70, -46, 10), (14, -62, 7)];
        // Clipping to the head lets spots near the edge be moved or enlarged without spilling over
        // the outline.
        foreach (var (x, y, size) in spots)
            pen.FillInside(head, Oval(x, y, size, size * 0.8f), spot);

        // Three eyes
        float anger = 12 + body.Pose.Power * 16;
        // Anger goes from 12 to 28 at Power 1. The other side eye gets it negated, so the two
        // slant as mirror images.
        body.DrawEye(-46, -74, halfWidth: 23, halfHeight: 24, skin, anger, lid: 0.2f, look: 0.2f, iris: 0xf0a030);
        body.DrawEye(46, -74, halfWidth: 23, halfHeight: 24, skin, -anger, lid: 0.36f, look: -0.2f, iris: 0xf0a030);
        // The eye adds Pose.Head to x just as the tip of the stalk does. The two must change
        // together, or the eye would slide off its stalk.
        body.DrawEye(
            4 + body.Pose.Head, -120, halfWidth: 15, halfHeight: 16, skin, slant: 0, lid: 0.15f, look: 0,
            iris: 0xf0a030);
        body.DrawMouth(-20, halfWidth: 72, smile: 16, gap: 4, upper: "v   v  v", lower: "", gape: 0.62f);
        foreach (float x in new float[] { -7, 7 }) pen.Fill(Oval(x, -50, 3, 4.5f), skin.Line);

        DrawFrogTongue(pen, body);
    }

    /// <summary>Draws the tongue, which shoots out in an attack.</summary>
    static void DrawFrogTongue(Pen pen, Body body)
    {
        // The tongue stays in until Power passes 0.6, and is fully out at Power 1. At 0.8, lash is
        // 0.5, which puts the tip at y 58.
        float lash = Max(0, body.Pose.Power - 0.6f) * 2.5f;
        if (lash > 0)
        {
            // The impact comes before the tongue, so the tongue lies over it. Its centre runs
            // slightly ahead of the tip, at 128 against 116 when lash is 1.
            body.DrawImpact(0, 128 * lash, 48);
            var tongue = Tube.Create(0, 2, 26, -16 * lash, 40 * lash, 22, 6, 86 * lash, 22, 0, 116 * lash, 38);
            pen.FillShaded(tongue, Tone.FromRgb(0xe8587a, 0.6f));
        }
        else
        {
            // At rest, a small piece of tongue hangs out to the right of the middle.
            pen.FillShaded(Blob(16, -10, 36, -13, 40, 6, 28, 16, 18, 8), Tone.FromRgb(0xe8587a, 0.5f), 2.8f);
        }
    }
}
