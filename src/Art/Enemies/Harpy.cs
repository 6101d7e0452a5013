/*
 * Draws a flying harpy with clawed feet and a feathered head, and lists her in All. DrawHarpy sets
 * the body's measurements and hands it callbacks for the layers: wings and tail behind, then legs,
 * trunk and head. The wings take the place of arms, so AddArms isn't called and the pose's arm
 * angles steer DrawHarpyWing instead. In DrawHarpyHead, the crest from DrawHeadFeathers goes
 * first, so that the face covers the feather roots, and the front hair goes last.
 */
namespace Art;

static class Harpy
{
    public static IEnumerable<Biped> All =>
    [
        new(102, DrawHarpy, new(Weight: 0.1f, Bounce: 1.4f, LimbSwing: 1.1f, HeadTilt: 6, Attack: AttackStyle.Talons, Flies: true), Size: 0.93f),
    ];

    /// <summary>Draws a harpy, who attacks by singing.</summary>
    static void DrawHarpy(Pen pen, Body body)
    {
        var plume = Tone.FromRgb(0xb8487f);
        var pale = Tone.FromRgb(0xffd0b0);
        var skin = Tone.FromRgb(0xf5c8b0);
        var hair = Tone.FromRgb(0x3f4f8f);
        var claw = Tone.FromRgb(0xe8a04a);

        body.Hip = 44;
        body.Shoulder = 98;
        body.Neck = 104;
        body.Chest = 30;
        body.Stance = 20;
        body.Shadow = 66;
        body.Hover = 10;

        // Wings and tail
        body.AddBehindBody(() =>
        {
            body.DrawImpact(0, 34, 58);
            // In pain, the wings wrap themselves around the body.
            float wrap = Min(1, body.Pose.Pain * 2) * 200;
            // The sine swings by 50 either way. The wrap reaches its full 200 at Pain 0.5, and Min
            // keeps stronger pain from turning the wings further.
            float flap = Sin(body.Time * 2 * PI) * 50 - wrap;
            DrawHarpyWing(pen, plume, -1, body.Pose.LeftArm + flap);
            // The flap is added on the left but subtracted here, since opposite turns move the
            // wings as mirror images.
            DrawHarpyWing(pen, plume, 1, body.Pose.RightArm - flap);
            var tail = Blob(-16, -50, 16, -50, 34, -6, 14, -14, 0, 0, -14, -14, -34, -6);
            pen.FillShaded(tail, plume.Darker(0.15f));
        });

        // Feet with claws
        body.AddLegs(claw, width: 10, () =>
        {
            foreach (float x in new float[] { -20, -2, 14 })
                pen.FillShaded(Tube.Create(0, -4, 10, x * 0.8f, 4, 9, x * 1.1f, 15, 3), claw, 2.8f);
        }, kneeOffset: 3);

        body.AddTrunk(() =>
        {
            var torso = Blob(-32, -110, 0, -114, 32, -110, 36, -76, 34, -42, 0, -32, -34, -42, -36, -76)
                .WithTufts(16, 6);
            pen.FillShaded(torso, plume);
            var chest = Blob(-18, -98, 18, -98, 22, -66, 0, -46, -22, -66).WithTufts(13, 4);
            pen.Fill(chest, pale.Base);
        });

        body.AddHead(() => DrawHarpyHead(pen, body, skin, hair, claw));
    }

    static void DrawHarpyWing(Pen pen, Tone plume, int side, float armAngle)
    {
        // Just 42 percent of the angle reaches the wing, so the full wrap of 200 turns it by 84
        // degrees. The term with side raises each wing by 26 degrees, which takes opposite signs
        // on the two sides.
        pen.DrawAt(side * 26, -98, degrees: armAngle * 0.42f + side * -26, stretchX: 1.12f, stretchY: 1.12f, () =>
        {
            // The shapes are outlined for the right wing and mirrored for the left. The rotation
            // isn't mirrored, which is why its sign has to depend on the side.
            SKPath OnSide(SKPath shape) => side < 0 ? shape.Mirror() : shape;

            var wing = Blob(
                -6, 10, 20, -26, 76, -50, 118, -30, 124, 10, 106, 6, 102, 36,
                82, 26, 72, 52, 52, 34, 36, 48, 20, 28, 4, 34);
            pen.FillShaded(OnSide(wing), plume);
            var innerWing = Blob(4, 6, 24, -12, 72, -34, 104, -24, 88, -4, 54, 6, 24, 16);
            pen.Fill(OnSide(innerWing), new SKColor(0xfff08aa0));
            (float X, float Y)[] featherLines = [(102, -6), (76, 6), (50, 12)];
            foreach (var (x, y) in featherLines)
                pen.DrawLine(OnSide(Curve(x - 2, y, x + 2, y + 11, x + 1, y + 22)), plume.Line, 3);
        });
    }

    static void DrawHarpyHead(Pen pen, Body body, Tone skin, Tone hair, Tone claw)
    {
        float windAngle = body.Pose.Head * 0.8f;

        DrawHeadFeathers(pen, body, hair, windAngle);

        body.DrawMirroredPair(40, -70, 0, mirrorIfLeft =>
            pen.FillShaded(mirrorIfLeft(Tube.Create(-8, -8, 26, 16, 30, 30, 8 + body.Pose.Power * 14, 78, 5)), hair));

        // Face
        var face = Blob(-46, -46, -38, -84, 0, -94, 38, -84, 46, -46, 30, -8, 0, 8, -30, -8);
        pen.FillShaded(face, skin);
        body.DrawEyes(
            21, -48, halfWidth: 16, halfHeight: 18, Tone.FromRgb(0xc8587f), anger: 22, lid: 0.3f, iris: 0xe8a030);
        body.DrawMouth(-12, halfWidth: 22, smile: -4, gap: 6, upper: "v  v", lower: "", gape: 1.1f);
        var beak = Blob(-10, -38, 0, -46, 10, -38, 3, -20, 0, -14, -3, -20);
        pen.FillShaded(beak, claw, 2.8f);
        // Both halves reach 3 past the middle, so they overlap and leave no gap at the parting.
        body.DrawMirroredPair(0, 0, 0, mirrorIfLeft =>
            pen.FillShaded(mirrorIfLeft(Blob(-3, -98, 30, -98, 52, -70, 50, -36, 36, -62, 14, -74, -2, -84)), hair));
    }

    static void DrawHeadFeathers(Pen pen, Body body, Tone hair, float windAngle)
    {
        float spread = 1 + body.Pose.Power * 0.2f;
        (float Angle, float Height)[] feathers = [(-64, 66), (64, 66), (-34, 84), (34, 84), (0, 96)];
        // The outer feathers come first and the tallest last, so it lies in front.
        foreach (var (angle, height) in feathers)
        {
            var feather = Blob(-10, 0, -14, -height * 0.66f, 0, -height, 14, -height * 0.66f, 10, 0);
            var spot = Oval(0, -height * 0.72f, 6, 11);
            pen.FillShaded(PlaceOnHead(feather), hair);
            pen.Fill(PlaceOnHead(spot), new SKColor(0xfff08aa0));

            // Turning each shape about the feather's root before moving it makes the roots meet at
            // (0, -74), and keeps the spot on its feather. At Power 1, the outer feathers go from
            // 64 to 76.8 degrees.
            SKPath PlaceOnHead(SKPath shape) => shape.Rotate(angle * spread + windAngle).Move(0, -74);
        }
    }
}
