/*
 * Paints the toad enemy from simple shapes and lists it, with its gait, for whoever enumerates
 * All. DrawToad works from back to front, so its order of calls decides what covers what: hind
 * legs, body, throat, front legs with the eye bumps, then eyes, mouth and tongue. The helpers keep
 * no state. They get the pen, the tones and, where something moves, the pose, whose Power, Mouth,
 * Pain and leg values shift or scale the coordinates. Smaller y values are higher up.
 */
using static Art.BodyParts;
using static Art.Outlines;

namespace Art;

static class Toad
{
    /// <summary>
    /// Reading this builds a new collection, which only refers to DrawToad. Nothing is painted
    /// until that method is called with a pen and a pose.
    /// </summary>
    public static IEnumerable<Beast> All =>
    [
        new(92, Gait.Hop, DrawToad),
    ];

    /// <summary>Draws a toad that swells before it spits.</summary>
    static void DrawToad(Pen pen, Pose pose) => DrawStanding(pen, pose, halfWidth: 108, () =>
    {
        var skin = Tone.FromRgb(0x7f5ab8, 0.5f);
        var belly = Tone.FromRgb(0xe4e88a);
        // The warts share this tone with the spit and the drool in DrawToadTongue, so a change
        // here recolors them too.
        var wart = Tone.FromRgb(0xb8f03c, 0.7f);

        DrawToadHindLegs(pen, pose, skin);
        DrawToadBody(pen, skin, wart);

        // Throat, which swells before the toad spits
        float swell = 1 + pose.Power * 0.5f;
        // At Power 0 the throat is 50 by 25 at y -26. At Power 1, swell is 1.5, which gives 75 by
        // 37.5 at y -30.
        pen.FillShaded(Oval(0, -26 - pose.Power * 4, 50 * swell, 25 * swell), belly);

        // These legs go over the throat, and their eye bumps must be painted before the eyes,
        // which would otherwise be hidden.
        DrawToadFrontLegs(pen, skin);

        // Face
        DrawEyes(
            pen, pose, 0, -125, offsetX: 46, size: 23, skin, anger: 20, lid: 0.3f, iris: new SKColor(0xffff9a2e),
            hasBrows: false);
        // Full pain lifts the mouth from -70 to -90. Power 1 narrows its half width from 54 to 40
        // and lets the fangs grow from nothing to 16. Even at Mouth 0 a slit of 0.02 stays open.
        DrawMouth(
            pen, pose, 0, -70 - pose.Pain * 20, halfWidth: 54 - pose.Power * 14, openness: 0.02f + pose.Mouth * 0.55f,
            skin, fangLength: pose.Power * 16, smile: 0.16f);

        // Comes last because the tongue hangs out over the mouth.
        DrawToadTongue(pen, pose, wart);
    });

    static void DrawToadHindLegs(Pen pen, Pose pose, Tone skin)
    {
        foreach (int side in Sides)
        {
            // Only the foot follows this lift. The thigh stays put, so a raised foot slides up in
            // front of it: a lift of 10 moves each of its points up by 10.
            float lift = side < 0 ? pose.LeftLeg : pose.RightLeg;
            var thigh = Blob(side * 44, -70, side * 96, -82, side * 118, -40, side * 98, -8, side * 50, -6);
            pen.FillShaded(thigh, skin.Darker(0.1f));
            var foot = CurvedPoly(
                side * 70, -12 - lift, side * 96, -18 - lift, side * 128, -2 - lift,
                side * 112, 2 - lift, side * 112, 11 - lift, side * 98, 4 - lift, side * 90, 12 - lift,
                side * 84, 3 - lift, side * 66, 8 - lift, side * 64, 0 - lift);
            pen.FillShaded(foot, skin);
        }
    }

    static void DrawToadBody(Pen pen, Tone skin, Tone wart)
    {
        var body = Blob(-90, -48, -76, -102, -40, -126, 40, -126, 76, -102, 90, -48, 56, -6, 0, 2, -56, -6);
        pen.FillShaded(body, skin);

        var warts = new[]
        {
            (-70f, -64f, 10f), (-60f, -88f, 7f), (72f, -60f, 9f), (60f, -88f, 8f), (-4f, -122f, 9f), (14f, -112f, 6f),
        };
        foreach (var (x, y, size) in warts)
            pen.FillShaded(Circle(x, y, size), wart, 2.6f);
    }

    /// <summary>Draws the front legs, and the bumps of the eyes.</summary>
    static void DrawToadFrontLegs(Pen pen, Tone skin)
    {
        foreach (int side in Sides)
        {
            pen.FillShaded(Limb(side * 44, -44, 22, side * 40, -8, 17, side * -4), skin);
            // Three toes fan out 15 apart from the end of the leg. On the side where side is 1,
            // they end at x 25, 40 and 55.
            for (int toe = -1; toe <= 1; toe++)
                pen.FillShaded(Limb(side * 40, -5, 10, side * 40 + toe * 15, 5, 11), skin, 2.6f);
            // Each bump is centered almost exactly where DrawToad puts an eye (46, -125), and its
            // size of 31 leaves a rim of skin around the eye's 23. Move both together.
            pen.FillShaded(Circle(side * 46, -124, 31), skin.Lighter(0.05f));
        }
    }

    /// <summary>Draws the tongue and spit while the mouth is open, and a drop of drool while it is closed.</summary>
    static void DrawToadTongue(Pen pen, Pose pose, Tone wart)
    {
        // A Mouth of exactly 0.2 still counts as closed. Above that, the tongue grows with the
        // mouth: its tip is at y 17 for Mouth 0.5 and at y 40 for Mouth 1.
        if (pose.Mouth > 0.2f)
        {
            var tongue = Tube.Create(
                0, -56, 20, 10, -20, 18 + pose.Mouth * 6, -2, -6 + pose.Mouth * 46, 24 + pose.Mouth * 14);
            pen.FillShaded(tongue, Tone.FromRgb(0xf0607a, 0.7f));
            // The drops scale with the mouth, from about 1.6 just above the threshold to 8 when it
            // is wide open, so they don't pop up at full size.
            foreach (var (x, y) in new[] { (-34f, -4f), (36f, -14f), (24f, 16f) })
                pen.FillShaded(Circle(x, y, 8 * pose.Mouth), wart, 2.6f);
        }
        else if (pose.Pain == 0 && !IsThreatening(pose))
        {
            // Reached only with the mouth closed, no pain and no threatening pose. A hurt or
            // threatening toad with a closed mouth gets neither tongue nor drool.
            pen.FillShaded(Limb(30, -66, 7, 31, -50, 12), wart, 2.6f);
        }
    }
}
