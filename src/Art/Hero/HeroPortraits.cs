/*
 * Builds still sprites of the hero's head and chest from a mood, a pose and a hand position.
 * `CreatePortrait` returns a sprite whose drawing callback makes a facing `HeroFrame`, enlarges
 * the canvas, and draws a sword first if the mood is `Bold`. `DrawBust` then paints from back to
 * front, so the raised arm ends up over the head. The sign of the hand's X picks the raised arm,
 * so X must not be 0.
 */
using static Art.HeadAndHair;
using static Art.Outfits;
using static Art.Scarf;
using static Art.PortraitSword;

namespace Art;

/// <summary>
/// Portraits of the hero for dialogs and the title screen. They use the same head as his animations, with more details.
/// </summary>
static class HeroPortraits
{
    const float portraitScale = 1.55f;
    /// <summary>
    /// Dividing by the scale cancels the enlargement, so these lines end up `Pen.Inline` wide.
    /// </summary>
    const float portraitLine = Pen.Inline / portraitScale;

    // Each mood also has its own hand position: on the sword, or in the hair.
    public static IEnumerable<Sprite> All =>
    [
        CreatePortrait("determined", HeroMood.Bold, new() { Head = -4 }, new(-74, -100)),
        CreatePortrait("laughing", HeroMood.Joy, new() { Head = 9, Mouth = 1.2f, Blink = 1 }, new(70, -122)),
    ];

    static Sprite CreatePortrait(string name, HeroMood mood, Pose pose, SKPoint hand)
    {
        return new($"portrait_vell_{name}", Draw) { Sheet = "portraits" };

        void Draw(Pen pen)
        {
            // The pose also serves as its own lagging pose, which makes both drags 0.
            var frame = new HeroFrame(HeroView.Facing, pose, pose, 0.12f, 0.85f, mood);
            pen.DrawScaled(0, 0, portraitScale, () => pen.DrawAt(0, 46, () =>
            {
                if (mood == HeroMood.Bold)
                {
                    // The sword turns about the hand and has its own outline. It comes before the
                    // bust, so the fist covers it at the hand.
                    pen.DrawRotated(hand.X, hand.Y, -13, () =>
                        pen.DrawOutlined(() => DrawSword(pen), Pen.Outline / portraitScale));
                }

                pen.DrawOutlined(() => DrawBust(pen, frame, hand), Pen.Outline / portraitScale);
            }));
        }
    }

    static void DrawBust(Pen pen, HeroFrame frame, SKPoint hand)
    {
        DrawScarfTails(pen, frame, portraitLine);
        DrawChest(pen, armSide: Sign(hand.X));
        DrawHead(pen, DefaultOutfit, frame, portraitLine);
        pen.DrawAt(0, 7, () => DrawScarfWrap(pen, portraitLine));
        DrawRaisedArm(pen, hand);
    }

    static void DrawChest(Pen pen, int armSide)
    {
        var chest = Blob(-58, -52, -56, -72, -34, -90, 0, -95, 34, -90, 56, -72, 58, -52, 30, -46, 0, -45, -30, -46);
        var strap = Limb(-36, -92, 11, 34, -40, 11);
        // The lowered arm is just a line, opposite the raised one: a hand at X = -74 gives
        // `armSide` -1, and the line starts at X = 41.
        var loweredArm = Curve(-armSide * 41, -72, -armSide * 38, -60, -armSide * 39, -49);
        pen.FillShaded(chest, DefaultOutfit.Cloth, portraitLine);
        pen.FillInside(chest, strap, DefaultOutfit.Trim.Base);
        pen.DrawLine(loweredArm, DefaultOutfit.Cloth.Line, portraitLine);
    }

    static void DrawRaisedArm(Pen pen, SKPoint hand)
    {
        int side = Sign(hand.X);
        var arm = Limb(side * 45, -66, 30, hand.X, hand.Y, 21, side * 4);
        var fist = Circle(hand.X, hand.Y, 14);
        pen.FillShaded(arm, DefaultOutfit.Sleeve, portraitLine);
        pen.FillShaded(fist, DefaultOutfit.Glove, portraitLine);

        foreach (float x in new float[] { -5, 0.5f, 6 })
        {
            var finger = Curve(hand.X + x, hand.Y - 8, hand.X + x + 1, hand.Y - 1);
            pen.DrawLine(finger, DefaultOutfit.Glove.Line, portraitLine * 0.8f);
        }
    }
}
