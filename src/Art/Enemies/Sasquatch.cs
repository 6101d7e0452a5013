/*
 * Lists one biped that attacks with its bare hands, and draws it. DrawSasquatch sets the body's
 * measurements, then adds legs, arms, trunk and head. The measurements must come first: AddArms
 * reads Chest and Shoulder at once to place the hands. Within the trunk and head callbacks, shapes
 * are painted from back to front, so the order of the calls decides what covers what.
 */
namespace Art;

static class Sasquatch
{
    public static IEnumerable<Biped> All =>
    [
        new(28, DrawSasquatch, new(Weight: 0.7f, Bounce: 0.8f, LimbSwing: 1.1f, HeadTilt: -5, Attack: AttackStyle.Claws), Size: 0.915f),
    ];

    /// <summary>Draws a sasquatch with very large feet.</summary>
    static void DrawSasquatch(Pen pen, Body body)
    {
        var fur = Tone.FromRgb(0xf6f0e4);
        var skin = Tone.FromRgb(0xb98878);
        body.Hip = 62;
        body.Shoulder = 168;
        body.Neck = 172;
        body.Chest = 46;
        body.Stance = 34;
        body.Shadow = 92;
        body.Shaggy = 6;
        // The foot gets its own leg width of 46 instead of the real 32, which makes it 35.9 wide
        // on each side of the ankle instead of 25.
        body.AddLegs(fur, width: 32, () => body.DrawFoot(skin, legWidth: 46, toeCount: 4));
        // Without an item or a shield, both hands count as free, so both clutch the belly when the
        // pose shows pain.
        body.AddArms(
            fur, width: 30, length: 112, hand: skin, fistSize: 22, forearmScale: 1.2f, splay: 20, inFront: true);
        body.AddTrunk(() =>
        {
            var torso = Blob(
                -46, -184, 0, -196, 46, -184, 58, -130, 58, -76, 40, -46, 0, -40, -40, -46, -58, -76, -58, -130)
                .WithTufts(20, 9, 0.8f);
            pen.FillShaded(torso, fur);
            (float X, float Y)[] tufts = [(-24, -126), (14, -112), (-8, -84), (26, -78)];
            foreach (var (x, y) in tufts)
                pen.DrawLine(Curve(x - 8, y - 5, x, y + 5, x + 8, y - 5), fur.Shade, 4);
        });

        body.AddHead(() => DrawSasquatchHead(pen, body, fur, skin));
    }

    static void DrawSasquatchHead(Pen pen, Body body, Tone fur, Tone skin)
    {
        var head = Blob(-53, -30, -44, -70, -12, -96, 12, -96, 44, -70, 53, -30, 44, 14, 0, 30, -44, 14)
            .WithTufts(17, 8, 0.7f);
        pen.FillShaded(head, fur);
        var face = Blob(-42, -36, -23, -62, 0, -52, 23, -62, 42, -36, 35, 8, 0, 18, -35, 8);
        pen.FillShaded(face, skin);
        // Anger follows the attack: -8 at rest, 32 at full power.
        body.DrawEyes(17, -33, halfWidth: 13, halfHeight: 15, skin, anger: -8 + body.Pose.Power * 40, lid: 0.2f);
        var nose = Blob(-9, -20, 0, -25, 9, -20, 11, -11, -11, -11);
        pen.FillShaded(nose, skin.Darker(0.12f), 2.6f);
        body.DrawMouth(2, halfWidth: 20, smile: -5, gap: 2, upper: "", lower: "u  u", gape: 1.2f);

        // Leaf in the hair
        var leafInHair = Blob(6, -92, 26, -112, 44, -106, 30, -90);
        pen.FillShaded(leafInHair, Tone.FromRgb(0x7fb84a), 2.8f);
    }
}
