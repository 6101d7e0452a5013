/*
 * Draws the yeti, whose trunk is also its head: one big ball of fur on which the head callback
 * paints only horns, face and a tuft of hair. DrawYeti first sets the proportions on the body and
 * then adds legs, arms, trunk and head as callbacks that paint later. The proportions must come
 * first, because AddArms works out the positions of shoulders and hands immediately.
 */
namespace Art;

static class Yeti
{
    public static IEnumerable<Biped> All =>
    [
        new(85, DrawYeti, new(Weight: 0.8f, Bounce: 1.1f, LimbSwing: 0.9f, HeadTilt: 3, Attack: AttackStyle.Claws)),
    ];

    /// <summary>Draws a yeti: a round ball of white fur with a large mouth.</summary>
    static void DrawYeti(Pen pen, Body body)
    {
        var fur = Tone.FromRgb(0xe4f2ff);
        var face = Tone.FromRgb(0x5a8fd0);
        var horn = Tone.FromRgb(0x6a5a7a);

        body.Hip = 34;
        body.Shoulder = 104;

        // In pain, the face is higher, so that it doesn't hide the wound.
        body.Neck = 66 + body.Pose.Pain * 26;
        // Puts the shoulders 70 to each side, inside the torso's half width of 84, so that the
        // arms grow out of the fur.
        body.Chest = 70;
        body.Stance = 36;
        body.Shadow = 108;
        body.Claws = true;
        // Gives arms and legs tufts of size 6, spaced by 2.6 times that, 15.6. The torso is not
        // affected by this value and sets its own tufts below.
        body.Shaggy = 6;
        body.AddLegs(fur, width: 36, () => body.DrawFoot(face, legWidth: 40, toeCount: 3));
        // The hand tone gives blue hands on white arms. If it were left out, the hands would take
        // the fur's color.
        body.AddArms(
            fur, width: 38, length: 74, hand: face, fistSize: 25, forearmScale: 1.3f, splay: 34, inFront: true);
        body.AddTrunk(() =>
        {
            // Reaches up to -184, far above the shoulders at 104, because it has to serve as the
            // background of the face.
            var torso = Blob(-84, -96, -66, -160, 0, -184, 66, -160, 84, -96, 74, -44, 0, -22, -74, -44)
                .WithTufts(22, 11, 0.7f);
            pen.FillShaded(torso, fur);
        });
        body.AddHead(() => DrawYetiHead(pen, body, fur, face, horn));
    }

    static void DrawYetiHead(Pen pen, Body body, Tone fur, Tone face, Tone horn)
    {
        // Horns
        body.DrawMirroredPair(50, -98, 4, mirrorIfLeft =>
            pen.FillShaded(mirrorIfLeft(Tube.Create(-4, 8, 26, 20, -8, 20, 26, -38, 3)), horn));

        // Face
        var faceShape = Blob(-54, -54, -34, -86, 0, -76, 34, -86, 54, -54, 50, -10, 0, 12, -50, -10);
        pen.FillShaded(faceShape, face);
        body.DrawEyes(22, -54, halfWidth: 15, halfHeight: 18, face, anger: 18, lid: 0.22f, rightScale: 1.2f);
        // The brows use the fur's tone, so they stand out against the blue face. They come after
        // the eyes to lie over them.
        body.DrawBrows(24, -76, halfWidth: 20, fur, anger: 12, thickness: 13);
        var nose = Blob(-9, -36, 0, -40, 9, -36, 6, -28, -6, -28);
        pen.FillShaded(nose, Tone.FromRgb(0x3a3a6a), 2.6f);
        body.DrawMouth(-10, halfWidth: 40, smile: 6, gap: 13, upper: "v    v", lower: "V uu V");

        // Tuft of hair
        var tuft = Blob(-22, -112, -14, -140, 2, -122, 14, -146, 26, -112);
        pen.FillShaded(tuft, fur);
    }
}
