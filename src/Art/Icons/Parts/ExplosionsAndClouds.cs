/*
 * Supplies effects that decorate or alter other figures. Some are complete shapes, such as Cloud
 * and Halo, while others take a figure and put something behind it, mirror it or recolor it.
 * Placement is mostly left to the caller, since the shapes are drawn around or near the origin.
 */
#pragma warning disable format // Keep the coordinates in pairs, such as 10,20.
using static Art.Ink.Figure;

namespace Art;

// Explosions, clouds, lightning and other effects on or behind a drawing.
public static partial class Icons
{
    /// <summary>Draws a row of stars, which shows the level of an ability.</summary>
    public static Figure LevelStars(int starCount) => Combine(starCount, i =>
    {
        // Centers the row for odd and even counts: three stars give -1, 0, 1 and two give -0.5,
        // 0.5. Dividing by 2f matters, as integer division would shift even rows sideways.
        float fromMiddle = i - (starCount - 1) / 2f;
        // With three stars, the outer ones land at x = -25 and 25, three units higher than the
        // middle one and tilted by 8 degrees, so the row forms a shallow bowl.
        return Spark(gold).At(fromMiddle * 25, 40 - Abs(fromMiddle) * 3, 0.3f, fromMiddle * 8);
    });

    /// <summary>
    /// Both stars share the point count and the angle, so the inner points stay aligned with the
    /// outer ones for any value of points.
    /// </summary>
    public static Figure Explosion(Tone outer, Tone inner, int points = 11) =>
        Shaded(Star(0, 0, points, 62, 36, 2, 8), outer)
        + Fill(Star(0, 0, points, 44, 26, 2, 8), inner.Base);

    /// <summary>
    /// The mirrored copy lies underneath. The shifts of 4 to either side spread the two apart.
    /// </summary>
    public static Figure Crossed(Figure one) => one.Mirrored.At(-4, 0) + one.At(4, 0);

    public static Figure WithSpeedLines(Figure thing, Tone wind) =>
        Shaded(Box(-60, -32, -20, -20, 6), wind)
        + Shaded(Box(-72, -6, -20, 6, 6), wind)
        + Shaded(Box(-62, 20, -20, 32, 6), wind)
        + thing;

    /// <summary>
    /// The numbers come in threes: a position and the thickness there, which swells from 5 at the
    /// ends to 18 in the middle.
    /// </summary>
    public static Figure Wave(Tone tone) => Shaded(Tube.Create(-46,-46,5, 0,-34,15, 26,0,18, 0,34,15, -46,46,5), tone);

    public static Figure Ghostly(Figure thing) => thing.MapColors(new(0xff2a3f7a), new(0xff78c4ee), new(0xfff0fcff));

    public static Figure Halo(Tone tone) => Shaded(Oval(0, 0, 40, 12).Subtract(Oval(0, 0, 27, 5)), tone);

    /// <summary>
    /// The tail runs up to the right, and the head is drawn last to cover its lower left end.
    /// </summary>
    public static Figure Comet(Figure head, SKColor tail) =>
        Fill(
            SvgPath("M-12 -24C10 -44 34 -52 60 -58C48 -44 42 -38 36 -26C46 -30 52 -30 60 -30C46 -16 40 -8 32 8C38 6 42 6 48 8C36 20 24 26 8 28Z"),
            tail)
        + head.At(-10, 10, 0.74f, -12);

    public static Figure Twinkles => Twinkle(white).At(38, -40, 0.34f) + Twinkle(white).At(-40, 34, 0.24f);

    public static Figure Cloud(Tone tone) =>
        Shaded(
            SvgPath("M-40 26C-60 24 -58 -4 -38 -6C-38 -30 -8 -36 2 -20C16 -32 40 -20 36 -2C58 -2 58 26 38 26Z"),
            tone);

    public static Figure Lightning(Tone tone) =>
        Bolt(tone).At(-50, 8, 0.38f, 40)
        + Bolt(tone).At(50, -10, 0.42f, -140)
        + Bolt(tone).At(20, 54, 0.3f, 20);

    public static Figure Icicles =>
        Shaded(Poly(1, -34,0, -27,26, -20,0), ice)
        + Shaded(Poly(1, -20,0, -10,38, 0,0), ice)
        + Shaded(Poly(1, 2,0, 10,24, 18,0), ice)
        + Shaded(Poly(1, 16,0, 26,34, 34,0), ice);
}
