using static Art.HeroBody;

namespace Art;

/// <summary>The hero's shield, at his side or raised in front of him.</summary>
static class HeroShield
{
    /// <summary>The color of the planks on the back of the hero's shield.</summary>
    static readonly Tone shieldWood = Tone.FromRgb(0xc98a4b);

    public static void DrawShield(Pen pen, Outfit outfit, SKPoint hand, float size)
    {
        pen.DrawAt(hand.X, hand.Y, degrees: -8, stretchX: size, stretchY: size, () =>
        {
            pen.FillShaded(Oval(0, 0, 30, 33), outfit.ShieldRim);
            pen.FillShaded(Oval(0, 0, 23, 26), outfit.AccentTone with { Gloss = 0 });
            pen.DrawLine(Curve(-10, -11, 0, 11, 11, -13), outfit.Emblem, 7);
        });
    }

    /// <summary>
    /// Draws the shield that the hero holds up in front of him, seen from behind. It keeps its shape while his body
    /// stretches. While he lowers it, <paramref name="progress"/> goes from 1 to 0, and the shield turns to the side.
    /// </summary>
    public static void DrawRaisedShield(Pen pen, Outfit outfit, Pose pose, float progress)
    {
        var center = GetShieldCenter(progress);
        float width = pose.Squash * Min(1, 0.35f + 0.55f * progress);
        pen.DrawAt(center.X, center.Y, degrees: 0, stretchX: width, stretchY: 1 / pose.Squash, () =>
        {
            pen.FillShaded(Oval(0, 0, 88, 96, -8), outfit.ShieldRim.Lighter(0.45f));
            pen.FillShaded(Oval(0, 0, 74, 81, -8), outfit.AccentTone with { Gloss = 0 });
            var inside = Oval(0, 0, 61, 67, -8);
            pen.FillShaded(inside, shieldWood);
            for (int i = -1; i <= 1; i++) pen.FillInside(inside, Box(i * 30 - 2, -90, i * 30 + 2, 90), shieldWood.Line);
        });
    }

    /// <summary>Draws the arm that holds up the shield. The head hides most of it.</summary>
    public static void DrawShieldArm(Pen pen, Outfit outfit, float progress)
    {
        var center = GetShieldCenter(progress);
        var hand = new SKPoint(center.X + 8, center.Y - 22);
        pen.FillShaded(Limb(-ShoulderX, ShoulderY, 30, hand.X, hand.Y, 30), outfit.Sleeve);
        pen.FillShaded(Circle(hand.X, hand.Y, 17), outfit.Glove);
    }

    static SKPoint GetShieldCenter(float progress) => new(-110 + 76 * progress, -100 - 121 * progress);
}
