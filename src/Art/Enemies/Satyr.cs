/*
 * Lists one biped with a slashing attack, and draws it with a club in its right hand and pan pipes
 * in its left. DrawSatyr sets the measurements before AddArms, which reads them at once, and then
 * passes callbacks that draw the hoof, the items, the trunk and the head. The colors are created
 * once there and handed to the helpers, so that fur and skin match across the parts.
 */
using static Art.EnemyMaterials;

namespace Art;

static class Satyr
{
    public static IEnumerable<Biped> All =>
    [
        new(100, DrawSatyr, new(Weight: 0.2f, Bounce: 1.6f, LimbSwing: 1.2f, HeadTilt: -7, Attack: AttackStyle.Slash)),
    ];

    /// <summary>Draws a satyr with pan pipes.</summary>
    static void DrawSatyr(Pen pen, Body body)
    {
        var skin = Tone.FromRgb(0xe8a070);
        var fur = Tone.FromRgb(0x7a4438);
        var horn = Tone.FromRgb(0xe8d8b0);
        var leaf = Tone.FromRgb(0x6fae3f);

        body.Hip = 56;
        body.Shoulder = 112;
        body.Neck = 116;
        body.Chest = 40;
        body.Stance = 26;
        body.Shadow = 76;

        // Tail
        body.AddBehindBody(() =>
            pen.FillShaded(Tube.Create(20, -62, 12, 50, -74 - body.Pose.Head, 18, 62, -92, 5).WithTufts(12, 5), fur));
        // The callback draws the left hoof around its ankle, and AddLegs mirrors it for the right
        // leg. The knee offset bends the legs outwards: with no lift, the knees are at 26 * 0.95 +
        // 12 = 36.7, but the ankles at 26.
        body.AddLegs(fur, width: 32, () =>
        {
            // Hoof
            pen.FillShaded(Poly(4, -13, -10, 13, -10, 17, 13, -19, 13), Tone.FromRgb(0x3a2a3a, 0.5f));
            pen.DrawLine(Curve(-1, 0, -2, 12), horn.Base, 3);
        }, kneeOffset: 12);

        // The pipes are passed as the shield, so the left hand never clutches the belly. In pain
        // the right hand does it instead, but beside the belly at 0.85 of the chest width, since
        // it holds the club, which is lowered to the ground.
        body.AddArms(
            skin, width: 20, length: 58, fistSize: 15, forearmScale: 1.1f, splay: 38,
            rightItem: () => pen.DrawClub(size: 0.95f),
            shield: () => pen.DrawAt(-4, -10, degrees: -14, stretchX: 1.15f, stretchY: 1.15f, () => DrawPanPipes(pen)));

        body.AddTrunk(() => DrawSatyrBody(pen, skin, fur));
        body.AddHead(() => DrawSatyrHead(pen, body, skin, fur, horn, leaf));
    }

    static void DrawPanPipes(Pen pen)
    {
        // Each pipe starts where the last one ends and is 9 shorter: the bottoms are at 30, 21, 12
        // and 3. The band ends at -3, so it crosses even the shortest pipe.
        for (int i = 0; i < 4; i++)
            pen.FillShaded(Box(-26 + i * 13, -24, -13 + i * 13, 30 - i * 9, 4), Wood.Lighter(0.35f), 2.8f);
        pen.FillShaded(Box(-30, -13, 30, -3, 3), Tone.FromRgb(0xc8443f), 2.8f);
    }

    static void DrawSatyrBody(Pen pen, Tone skin, Tone fur)
    {
        // Chest
        pen.FillShaded(Blob(-44, -122, 0, -130, 44, -122, 40, -90, 32, -56, -32, -56, -40, -90), skin);
        pen.DrawLine(Curve(-26, -98, -14, -92, -3, -97), skin.Line, 3);
        pen.DrawLine(Curve(26, -98, 14, -92, 3, -97), skin.Line, 3);

        // Fur
        var pelt = Blob(-36, -74, -16, -66, 0, -72, 16, -66, 36, -74, 40, -44, 0, -34, -40, -44).WithTufts(14, 6);
        // The pelt comes after the chest and reaches up to -74, so it hides the chest's lower edge
        // at -56.
        pen.FillShaded(pelt, fur);
    }

    static void DrawSatyrHead(Pen pen, Body body, Tone skin, Tone fur, Tone horn, Tone leaf)
    {
        // Horns
        var rightHorn = Tube.Create(-8, 4, 27, 22, -24, 25, 54, -14, 18, 58, 18, 12, 40, 24, 3);
        body.DrawMirroredPair(36, -82, 0, mirrorIfLeft => pen.FillShaded(mirrorIfLeft(rightHorn), horn));

        // Ears
        body.DrawEars(48, -44, 10, mirrorIfLeft =>
            pen.FillShaded(mirrorIfLeft(Blob(-6, -10, 20, -18, 44, -8, 20, 10, -6, 10)), skin));

        // Face
        var face = Blob(-50, -46, -42, -86, 0, -98, 42, -86, 50, -46, 36, -8, 0, 6, -36, -8);
        // The face is filled after the horns and ears, since it must cover their inner ends.
        pen.FillShaded(face, skin);
        body.DrawEyes(
            21, -50, halfWidth: 16, halfHeight: 18, skin, anger: 14, lid: 0.34f, rightScale: 1.1f, iris: 0xd8a030);
        body.DrawBrows(23, -72, halfWidth: 15, fur, anger: 8, thickness: 9);
        body.DrawMouth(-16, halfWidth: 24, smile: 14, gap: 3, upper: " uu ", lower: "", x: 3);
        var nose = Blob(-13, -30, 0, -46, 13, -30, 0, -20);
        pen.FillShaded(nose, Tone.FromRgb(0xe07a5a));

        // Beard
        var beard = Blob(-16, -4, 0, 0, 16, -4, 12, 16, 2, 36, -8, 18);
        pen.FillShaded(beard, fur);

        // Hair with leaves
        var curls = Blob(-34, -84, -24, -112, -6, -98, 6, -118, 18, -98, 34, -106, 34, -84, 0, -92);
        pen.FillShaded(curls, fur);
        (float X, float Y, float Angle)[] leaves = [(-34, -82, -60), (-14, -92, -25), (10, -94, 15), (32, -84, 55)];
        // Each leaf is shaped around the origin and turned before it is moved, so its angle
        // doesn't change where it sits.
        foreach (var (x, y, angle) in leaves)
            pen.FillShaded(Blob(-8, 2, 0, -16, 8, 2, 0, 8).Rotate(angle).Move(x, y), leaf, 2.6f);
    }
}
