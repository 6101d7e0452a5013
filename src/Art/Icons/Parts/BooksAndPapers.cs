/*
 * Draws paper goods and books from layered shapes, with a symbol supplied by the caller as the
 * variable part. Book, Scroll, Tag and Card shrink and place that symbol themselves, whereas
 * OpenBook and Poster add it as it is, so their callers must scale and position it first.
 */
#pragma warning disable format // Keep the coordinates in pairs, such as 10,20.
using static Art.Ink.Figure;

namespace Art;

// Books, scrolls, cards and posters.
public static partial class Icons
{
    /// <summary>
    /// The symbol is centered on the part of the cover beside the spine: x runs from -28 to 38 and
    /// y from -54 to 38, which gives (5, -8).
    /// </summary>
    public static Figure Book(Tone cover, Tone metal, Figure symbol) =>
        (Shaded(Box(-38, -46, 46, 54, 6), cover.Darker(0.25f))
            + Shaded(Box(-34, -44, 42, 47, 2), cream)
            + Line(SvgPath("M-30 44H40M-30 39H40"), cream.Shade, 2.5f)
            + Shaded(Box(-44, -54, 38, 38, 6), cover)
            + Fill(Box(-42, -52, -28, 36, 4), cover.Shade)
            + Line(SvgPath("M-27 -52V36"), cover.Line, 3)
            + Shaded(Poly(2, 38,-54, 38,-32, 16,-54), metal, 2.4f)
            + Shaded(Poly(2, 38,38, 38,16, 16,38), metal, 2.4f)
            + symbol.At(5, -8, 0.52f))
            .Rotate(-10);

    /// <summary>
    /// Only the left page is described; MirroredPair adds the right one, so its path must end at
    /// the fold, x = 0.
    /// </summary>
    public static Figure OpenBook(Tone cover, Figure symbol) =>
        Shaded(SvgPath("M-60 -28L0 -18L60 -28V40L0 50L-60 40Z"), cover)
        + (Shaded(SvgPath("M0 -20C-14 -34 -36 -36 -54 -32V32C-36 28 -14 30 0 42Z"), cream)
            + Line(
                SvgPath("M-44 -16C-32 -18 -22 -16 -12 -10M-44 -2C-32 -4 -22 -2 -12 4M-44 12C-32 10 -22 12 -12 18"),
                tan.Base,
                3.5f)).MirroredPair
        + symbol;

    public static Figure Scroll(Figure symbol, Tone seal) =>
        (Shaded(Box(-41, -40, 41, 42), paper)
            + symbol.At(0, 1, 0.64f)
            + Shaded(Box(-50, -57, 50, -35, 11), paper.Lighter(0.15f))
            + Shaded(Box(-50, 35, 50, 57, 11), paper)
            + Shaded(Oval(-48, -46, 7, 11), seal)
            + Shaded(Oval(48, -46, 7, 11), seal)
            + Shaded(Oval(-48, 46, 7, 11), seal)
            + Shaded(Oval(48, 46, 7, 11), seal)).Rotate(-10);

    public static Figure Tag(Tone paper, Figure symbol) =>
        (Line(SvgPath("M-34 0C-56 -10 -60 -34 -44 -44"), bark.Base, 5)
            + Shaded(Poly(6, -50,0, -26,-34, 56,-34, 56,34, -26,34), paper)
            + Shaded(Circle(-30, 0, 8), bark, 2.4f)
            + symbol.At(14, 0, 0.5f))
            .Rotate(-28);

    /// <summary>
    /// The small corner symbols sit at opposite points, (-18, -31) and (18, 31), but neither is
    /// turned upside down.
    /// </summary>
    public static Figure Card(Tone back, Figure symbol) =>
        Shaded(Box(-30, -44, 30, 44, 7), back)
        + symbol.Scale(0.46f)
        + symbol.At(-18, -31, 0.15f)
        + symbol.At(18, 31, 0.15f);

    /// <summary>Draws a tall poster with rays, for an announcement.</summary>
    public static Figure Poster(Tone background, Figure symbol)
    {
        var card = Box(-70, -105, 70, 105, 10);
        // A ray is 160 long, more than the 126 or so from the center to a corner of the card, so
        // it reaches past the edge in every direction.
        var ray = Fill(Poly(0, 0,0, -18,-160, 18,-160), background.Light.WithAlpha(110));
        // Twelve rays stand 30 degrees apart. Clipping them 10 inside the card keeps them off the
        // gold rim, which is 8 wide.
        return Shaded(card, gold)
            + Shaded(Inset(card, 8), background)
            + ray.RepeatAround(12).ClippedTo(Inset(card, 10))
            + symbol
            + Twinkle(white).At(-46, -78, 0.3f)
            + Twinkle(white).At(48, -60, 0.22f)
            + Twinkle(white).At(44, 80, 0.3f)
            + Twinkle(white).At(-48, 68, 0.2f);
    }
}
