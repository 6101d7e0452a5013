/*
 * Draws two upright beasts, a werewolf and a were-rabbit, on one shared body. Each creature's
 * method first calls DrawWereBody, which sets the proportions and adds legs and trunk, and then
 * adds its arms and head. That order matters, since AddArms reads the shoulder height and chest
 * width at once, while the parts themselves are callbacks that paint later. The heads are
 * separate, and within each of them later shapes cover earlier ones.
 */
namespace Art;

static class WerewolfAndWereRabbit
{
    /// <summary>
    /// Each entry pairs a drawing method with the way the creature moves. The rabbit has the lower
    /// Weight and the higher Bounce, so it stamps less and jumps higher than the wolf.
    /// </summary>
    public static IEnumerable<Biped> All =>
    [
        new(65, DrawWerewolf, new(Weight: 0.5f, Bounce: 1.2f, LimbSwing: 1.2f, HeadTilt: -4, Attack: AttackStyle.Claws), Size: 0.93f),
        new(27, DrawWereRabbit, new(Weight: 0.3f, Bounce: 1.8f, LimbSwing: 1.3f, HeadTilt: 6, Attack: AttackStyle.Slash), Size: 0.845f),
    ];

    /// <summary>Draws a werewolf with torn trousers.</summary>
    static void DrawWerewolf(Pen pen, Body body)
    {
        var fur = Tone.FromRgb(0x6f6a88);
        var pale = Tone.FromRgb(0xc9bfd0);

        // Tail
        body.AddBehindBody(() =>
        {
            // The middle and the tip move in opposite directions as the head turns, which makes
            // the tail wag. With Head at 5, the middle drops from -44 to -39 and the tip rises
            // from -84 to -94.
            var tail = Tube.Create(20, -52, 18, 70, -44 + body.Pose.Head, 34, 104, -84 - body.Pose.Head * 2, 8)
                .WithTufts(14, 6);
            pen.FillShaded(tail, fur);
        });
        // Must precede AddArms, which places shoulders and hands from body.Shoulder and body.Chest
        // as soon as it is called.
        DrawWereBody(pen, body, fur, pale, Tone.FromRgb(0x3f7fb0));
        // A forearmScale of 1.3 makes the arm widen towards the hand: 28 at the shoulder, 32.2 at
        // the elbow and 36.4 at the wrist. Without the explicit fistSize, the fist would be only
        // 0.62 of the width, about 17.
        body.AddArms(fur, width: 28, length: 80, fistSize: 21, forearmScale: 1.3f, splay: 34, inFront: true);
        body.AddHead(() => DrawWerewolfHead(pen, body, fur, pale));
    }

    static void DrawWerewolfHead(Pen pen, Body body, Tone fur, Tone pale)
    {
        // Ears
        body.DrawEars(36, -88, 12, mirrorIfLeft =>
        {
            // The outline is given for one ear only, and mirrorIfLeft flips it for the other. The
            // inner ear has to go through the same function, or it would miss its ear on the left.
            var ear = Blob(-22, 10, -14, -26, 4, -58, 22, -22, 22, 12);
            pen.FillShaded(mirrorIfLeft(ear), fur);
            var innerEar = Blob(-9, 4, -5, -20, 4, -38, 12, -16, 12, 4);
            pen.Fill(mirrorIfLeft(innerEar), Tone.FromRgb(0xd88a90).Base);
        });

        var head = Blob(-50, -52, -42, -92, 0, -106, 42, -92, 50, -52, 74, -26, 40, 2, 0, 10, -40, 2, -74, -26)
            .WithTufts(21, 8);
        // Painted after the ears so that the fur hides their lower ends.
        pen.FillShaded(head, fur);
        body.DrawEyes(24, -62, halfWidth: 15, halfHeight: 16, fur, anger: 26, lid: 0.3f, white: 0xffe88a);

        // Muzzle
        var muzzle = Blob(-28, -44, 0, -60, 28, -44, 42, -18, 26, 4, 0, 8, -26, 4, -42, -18);
        // The muzzle overlaps the lower inner corners of the eyes, so it follows them. Mouth and
        // nose lie on top of it and must come later.
        pen.FillShaded(muzzle, pale);
        body.DrawMouth(-14, halfWidth: 38, smile: 12, gap: 9, upper: "V vv V", lower: " v  v ");
        var nose = Blob(-15, -48, 0, -54, 15, -48, 9, -36, 0, -31, -9, -36);
        pen.FillShaded(nose, Tone.FromRgb(0x3a2a44, 0.6f), 2.8f);
    }

    /// <summary>Draws a were-rabbit.</summary>
    static void DrawWereRabbit(Pen pen, Body body)
    {
        var fur = Tone.FromRgb(0xb98a62);
        var pale = Tone.FromRgb(0xffeed0);
        // SKColor takes the alpha value first, so the leading ff makes this opaque. The Tone
        // colors have only six digits.
        var pink = new SKColor(0xfff09a9a);

        DrawWereBody(pen, body, fur, pale, Tone.FromRgb(0x6f5aa8));
        // The carrot closes the right hand into a fist, and DrawHand gives claws only to open
        // hands. So only the left hand shows the claws that DrawWereBody turns on.
        body.AddArms(
            fur, width: 26, length: 66, fistSize: 20, forearmScale: 1.3f, splay: 34, inFront: true,
            rightItem: () => pen.DrawCarrot());
        body.AddHead(() => DrawWereRabbitHead(pen, body, fur, pale, pink));
    }

    static void DrawWereRabbitHead(Pen pen, Body body, Tone fur, Tone pale, SKColor pink)
    {
        // Adds up head turn, jump height and fidgeting. With Head 5, Rise 20 and Fidget 0.5, this
        // is 10 + 8 + 6 = 24, which DrawRabbitEars applies to the ear tips.
        float flop = body.Pose.Head * 2 + body.Pose.Rise * 0.4f + body.Fidget * 12;

        DrawRabbitEars(pen, fur, pink, flop);

        var head = Blob(-50, -56, -38, -92, 0, -102, 38, -92, 50, -56, 66, -24, 36, 4, 0, 10, -36, 4, -66, -24)
            .WithTufts(26, 6);
        // Covers the roots of the ears, which are already painted.
        pen.FillShaded(head, fur);
        body.DrawEyes(
            22, -58, halfWidth: 17, halfHeight: 20, fur, anger: 24, lid: 0.3f, rightScale: 0.86f, iris: 0xe0485a);
        // The brows appear only while the pose has Power, so the resting face has none.
        if (body.Pose.Power > 0) body.DrawBrows(22, -76, halfWidth: 18, fur.Darker(0.4f), anger: 20);
        body.DrawMouth(-12, halfWidth: 24, smile: 10, gap: 10, upper: " UU ", lower: "");

        // Muzzle
        pen.FillShaded(Blob(-26, -30, -12, -38, 0, -32, 12, -38, 26, -30, 24, -14, 0, -16, -24, -14), pale);
        // The nose sits on the muzzle's upper edge and therefore follows it.
        pen.FillShaded(Blob(-9, -39, 0, -42, 9, -39, 0, -29), Tone.FromRgb(0xe8707a), 2.6f);

        // Whiskers
        foreach (int side in Sides)
        {
            // The start is y + 4 and the end y * 1.5 + 14, so the whiskers fan out: the upper one
            // rises from -26 to -31, and the lower one stays level at -16.
            foreach (float y in new float[] { -30, -20 })
                pen.DrawLine(Curve(side * 28, y + 4, side * 62, y * 1.5f + 14), fur.Line, 2.2f);
        }
    }

    /// <summary>
    /// The ears are drawn one by one and not mirrored, because the left one stands upright and the
    /// right one is bent over.
    /// </summary>
    static void DrawRabbitEars(Pen pen, Tone fur, SKColor pink, float flop)
    {
        // Flop pushes only the tip outwards, from x -34 to -58 for a flop of 24. The root stays on
        // the head, and the inner ear's tip moves by the same amount.
        var leftEar = Tube.Create(-22, -78, 22, -32, -128, 36, -34 - flop, -182, 14);
        pen.FillShaded(leftEar, fur);
        var leftInnerEar = Tube.Create(-25, -96, 8, -32, -130, 17, -33 - flop, -166, 5);
        pen.Fill(leftInnerEar, pink);
        // Here flop lowers the tip beyond the bend, from y -118 to -94 for a flop of 24. The inner
        // ear ends before the bend, so it needs no flop.
        var rightEar = Tube.Create(22, -78, 22, 34, -126, 34, 62, -148, 30, 88, -118 + flop, 14);
        pen.FillShaded(rightEar, fur);
        var rightInnerEar = Tube.Create(25, -94, 8, 36, -124, 15, 56, -138, 9);
        pen.Fill(rightInnerEar, pink);
    }

    static void DrawWereBody(Pen pen, Body body, Tone fur, Tone pale, Tone trousers)
    {
        // These values place the parts of both creatures. Legs read Hip and Stance when they are
        // painted, but arms read Shoulder and Chest when they are added, so set them all before
        // adding anything.
        body.Hip = 50;
        body.Shoulder = 122;
        body.Neck = 122;
        body.Chest = 50;
        body.Stance = 28;
        body.Shadow = 88;
        // Adds claws to open hands, and also selects the claw version of the trail when a hit is
        // made with the hand.
        body.Claws = true;
        // The legs are in the color of the trousers but the feet in fur, so the creature looks
        // barefoot. The callback draws a left foot, and AddLegs mirrors it for the right.
        body.AddLegs(trousers, width: 27, () => body.DrawFoot(fur, legWidth: 32, toeCount: 3));
        body.AddTrunk(() =>
        {
            // The shorts come first, so that the shaggy lower edge of the torso, which reaches
            // down to about -56, hangs over their waist at -76. Their zigzag lower edge is the
            // tear.
            var shorts = Blob(-36, -76, 36, -76, 42, -44, 30, -32, 16, -40, 0, -30, -16, -40, -30, -32, -42, -44);
            pen.FillShaded(shorts, trousers);
            var torso = Blob(
                -58, -136, 0, -146, 58, -136, 60, -104, 40, -72, 30, -60, 0, -56, -30, -60, -40, -72, -60, -104)
                .WithTufts(18, 6);
            pen.FillShaded(torso, fur);
            // Filled flat with the base color, so the chest patch has no shading of its own on the
            // fur.
            pen.Fill(Blob(-32, -120, 0, -126, 32, -120, 26, -84, 0, -66, -26, -84).WithTufts(15, 5), pale.Base);
        });
    }
}
