/*
 * Builds reusable figures around the origin, with y growing downwards, for other icon code to
 * move, scale and combine. The + operator stacks layers, so reordering the terms changes what is
 * hidden. Figure parameters such as symbol, flame, seen and load are shrunk to fit a fixed spot in
 * the drawing. A call such as Rotate binds only to the term before it, unless parentheses group
 * the whole sum.
 */
#pragma warning disable format // Keep the coordinates in pairs, such as 10,20.
using static Art.Ink.Figure;

namespace Art;

// Bombs, tools and other small objects.
public static partial class Icons
{
    /// <summary>
    /// The point (x, y) is where the cord leaves the bomb. The spark sits at (x + 27, y - 27),
    /// which is (39, -65) for the defaults; Lit in the flights draws its flickering spark at that
    /// same point, so move both together.
    /// </summary>
    public static Figure Fuse(float x = 12, float y = -38) =>
        Line(Curve(x,y, x + 4,y - 14, x + 18,y - 16, x + 24,y - 24), tan.Shade, 6)
        + Shaded(Star(x + 27, y - 27, 8, 19, 8, 1, 12), orange)
        + Fill(Star(x + 27, y - 27, 6, 10, 5, 1), yellow.Light);

    /// <summary>
    /// Only the neck is turned by 14 degrees, which brings it under the start of the fuse at (12,
    /// -38). The shell comes later and hides the lower end of the neck.
    /// </summary>
    public static Figure Bomb(Tone shell, Tone band) =>
        Fuse()
        + Shaded(Box(-14, -46, 14, -26, 4), band).Rotate(14)
        + Shaded(Circle(0, 10, 42), shell)
        + Glint(-18, -8, 12, 45)
        + Overlay(Circle(-27, 12, 4), shine);

    /// <summary>
    /// One blade and its dark half are repeated at steps of 90 degrees, so a quarter turn looks the
    /// same as no turn.
    /// </summary>
    public static Figure Shuriken(Tone metal) =>
        (Shaded(SvgPath("M-12 -10C-14 -28 -4 -44 16 -54C12 -38 14 -24 14 -8Z"), metal)
            + Fill(SvgPath("M2 -10C2 -26 6 -38 14 -50C11 -38 12 -24 12 -10Z"), metal.Shade)).RepeatAround(4)
        + Shaded(Circle(0, 0, 17), metal.Darker(0.2f))
        + Fill(Circle(0, 0, 7), dark);

    /// <summary>
    /// The caps come after the glass and sand because they cover their ends: the lower sand reaches
    /// y = 43, while the cap starts at 42.
    /// </summary>
    public static Figure Hourglass(Tone frame, Tone sand) =>
        Shaded(
            SvgPath("M-34 -46C-34 -16 -10 -12 -10 0C-10 12 -34 16 -34 46L34 46C34 16 10 12 10 0C10 -12 34 -16 34 -46Z"),
            glass)
        + Fill(SvgPath("M-27 -26C-20 -10 -5 -8 -4 0L4 0C5 -8 20 -10 27 -26C10 -20 -10 -32 -27 -26Z"), sand.Base)
        + Fill(SvgPath("M-28 43C-24 26 -8 24 0 16C8 24 24 26 28 43Z"), sand.Base)
        + Line(SvgPath("M0 0V20"), sand.Base, 4)
        + Shaded(Box(-44, -57, 44, -42, 6), frame)
        + Shaded(Box(-44, 42, 44, 57, 6), frame)
        + Shaded(Box(-42, -42, -34, 42, 2), frame.Darker(0.1f))
        + Shaded(Box(34, -42, 42, 42, 2), frame.Darker(0.1f))
        + Overlay(Oval(-22, -30, 3.5f, 9, -14), shine);

    /// <summary>
    /// The clapper is drawn first, so the body hides its upper part and only the bottom shows below
    /// the rim.
    /// </summary>
    public static Figure Bell(Tone metal, Figure symbol) =>
        Shaded(Circle(0, 40, 12), metal.Darker(0.25f))
        + Shaded(Circle(0, -44, 11).Subtract(Circle(0, -44, 4)), metal)
        + Shaded(
            SvgPath("M0 -38C-30 -38 -30 -8 -34 12C-36 24 -50 30 -50 38C-30 44 30 44 50 38C50 30 36 24 34 12C30 -8 30 -38 0 -38Z"),
            metal)
        + Line(SvgPath("M-36 20C-16 26 16 26 36 20"), metal.Line, 3)
        + symbol.At(0, -4, 0.32f)
        + Glint(-18, -12, 12, 12);

    public static Figure Horseshoe(Tone metal) =>
        Shaded(Thicken(SvgPath("M-26 44C-56 -4 -34 -44 0 -44C34 -44 56 -4 26 44"), 22), metal)
        + Fill(Circle(-37, 6, 4), dark).MirroredPair
        + Fill(Circle(-33, -20, 4), dark).MirroredPair
        + Fill(Circle(-30, 30, 4), dark).MirroredPair;

    /// <summary>
    /// The flame comes first, so the handle and its iron ring cover its base.
    /// </summary>
    public static Figure Torch(Tone wood, Figure flame) =>
        (flame.At(0, -38, 0.85f)
            + Shaded(Poly(3, -19,-8, 19,-8, 9,62, -9,62), wood)
            + Shaded(Box(-23, -14, 23, 2, 5), iron)
            + Shaded(Box(-15, 22, 15, 32, 3), iron)).Rotate(22);

    /// <summary>
    /// The glass has a radius of 38 on a gold disc of 48, which leaves a rim 10 wide. The seen
    /// figure tilts with the lens.
    /// </summary>
    public static Figure Magnifier(Figure seen) =>
        (Shaded(Box(-8, 40, 8, 82, 6), wood)
            + Shaded(Circle(0, 0, 48), gold)
            + Shaded(Circle(0, 0, 38), glass)
            + seen.At(0, 0, 0.66f)
            + Overlay(Oval(-20, -20, 5, 13, 45), shine)).Rotate(-36);

    public static Figure Backpack =>
        Shaded(Box(-38, -62, 38, -40, 10), tan)
        + Shaded(Circle(-38, -51, 9), tan)
        + Shaded(SvgPath("M-44 -36C-44 -52 44 -52 44 -36L48 42C48 54 -48 54 -48 42Z"), leather)
        + Shaded(Box(-32, 10, 32, 46, 8), leather.Lighter(0.12f))
        + Shaded(SvgPath("M-46 -34C-46 -52 46 -52 46 -34L44 -2C20 8 -20 8 -44 -2Z"), copper)
        + Shaded(Box(-26, -30, -14, 18, 3), bark)
        + Shaded(Box(14, -30, 26, 18, 3), bark)
        + Shaded(Box(-29, 6, -11, 20, 3), gold, 2.4f)
        + Shaded(Box(11, 6, 29, 20, 3), gold, 2.4f);

    /// <summary>
    /// The cords meet at (0, 34), just above the center of the load at y = 38. The white panel
    /// repeats the middle scallop of the red canopy, so change both paths together.
    /// </summary>
    public static Figure Parachute(Figure load) =>
        Line(SvgPath("M-48 -24L0 34L48 -24M-16 -18L0 34L16 -18"), cream.Base, 3.5f)
        + Shaded(
            SvgPath("M-56 -20C-56 -62 -28 -74 0 -74C28 -74 56 -62 56 -20C44 -30 30 -30 18 -20C8 -30 -8 -30 -18 -20C-30 -30 -44 -30 -56 -20Z"),
            red)
        + Shaded(SvgPath("M-18 -20C-18 -52 -10 -74 0 -74C10 -74 18 -52 18 -20C8 -30 -8 -30 -18 -20Z"), snow)
        + load.At(0, 38, 0.62f);
}
