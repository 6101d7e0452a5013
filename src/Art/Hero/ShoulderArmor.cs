/*
 * Paints the shoulder pads that an outfit asks for. `DrawShoulders` skips outfits without pads;
 * otherwise it moves the origin to a shoulder, turns the drawing to that side, and calls
 * `DrawPad`. `DrawPad` can therefore use the same coordinates for both shoulders.
 */
using static Art.HeadAndHair;

namespace Art;

/// <summary>The pads on the hero's shoulders.</summary>
static class ShoulderArmor
{
    public static void DrawShoulders(Pen pen, Outfit outfit)
    {
        if (outfit.Pads == ShoulderPads.None) return;
        foreach (int side in Sides)
            pen.DrawFacing(side * 29, -89, side, () => DrawPad(pen, outfit));
    }

    /// <summary>Draws the right shoulder pad. The left one is its mirror image.</summary>
    static void DrawPad(Pen pen, Outfit outfit)
    {
        // Round pads, spikes, fur and gems share this dome; leaves and skulls have their own
        // shapes.
        var dome = Blob(-15, 3, -11, -12, 4, -16, 17, -6, 19, 9, 4, 8);
        switch (outfit.Pads)
        {
            case ShoulderPads.Round:
                pen.FillShaded(dome, outfit.Trim);
                break;
            case ShoulderPads.Spikes:
                // The spikes come before the dome, so that it covers their lower ends.
                pen.FillShaded(CreateSpike(6, -8, 28, 26, 13, 5), Cream, 2.6f);
                pen.FillShaded(CreateSpike(14, -2, 66, 22, 12, 5), Cream, 2.6f);
                pen.FillShaded(dome, outfit.Trim);
                break;
            case ShoulderPads.Fur:
                // Merging the tufts with the dome gives one contour; filled separately, they would
                // show lines where they overlap.
                var fur = dome.Union(CreateSpike(14, 2, 130, 20, 14, 5))
                    .Union(CreateSpike(4, 4, 165, 18, 14, 4))
                    .Union(CreateSpike(14, -6, 84, 19, 14, 5));
                pen.FillShaded(fur, outfit.Style == ArmorStyle.Fur ? outfit.Trim : Tone.FromRgb(0xd9cbb8));
                break;
            case ShoulderPads.Leaves:
                pen.FillShaded(CreateSpike(0, 0, 118, 32, 18, 6), outfit.Cloth.Darker(0.1f), 2.6f);
                pen.FillShaded(CreateSpike(0, -3, 82, 32, 18, -6), outfit.Cloth.Lighter(0.1f), 2.6f);
                break;
            case ShoulderPads.Skulls:
                pen.FillShaded(Blob(-12, 0, -10, -15, 4, -19, 17, -12, 17, 0, 10, 9, -4, 9), Tone.FromRgb(0xf3ead0));
                pen.Fill(Circle(-2, -5, 3.6f), Tone.Ink);
                pen.Fill(Circle(9, -5, 3.6f), Tone.Ink);
                break;
            case ShoulderPads.Gems:
                pen.FillShaded(dome, outfit.Trim);
                // The higher gloss replaces the 0.4 of `AccentTone`, but the color stays the
                // outfit's accent.
                pen.FillShaded(Poly(2, 4, -24, 14, -12, 5, 1, -5, -11), outfit.AccentTone with { Gloss = 0.9f }, 2.6f);
                break;
        }
    }
}
