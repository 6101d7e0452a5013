using static Art.Ink.Figure;

namespace Art;

public static partial class Icons
{
    /// <summary>Sprites of the archery range: targets on rails, the bow and its arrows.</summary>
    static IEnumerable<Sprite> Archery =>
    [
        Find("targetBasic", Board(Wood, Nothing), 170),
        Find("targetOgre", Board(Wood, GoblinFace(Orange).Scale(1.25f).At(0, -78)), 250),
        Find("targetDummy", StrawMan.Scale(1.25f) + Target().At(0, 16, 0.4f), 210),
        Find("targetBunny", Board(Tan, RabbitFace(Snow).At(0, -84, 0.95f)), 220),
        Find(
            "targetDuck",
            Line(SvgPath("M0 40V74"), Bark.Base, 12)
                + Shaded(
                    SvgPath("M-58 2C-66 -26 -40 -18 -18 -12C-14 -30 -18 -40 -8 -52C10 -68 38 -54 38 -32C38 -20 32 -14 34 -4C44 24 20 44 -10 42C-38 42 -52 24 -58 2Z"),
                    Yellow)
                + Shaded(SvgPath("M34 -40L64 -34L36 -22Z"), Orange)
                + Fill(Circle(16, -36, 6), Dark)
                + Shaded(SvgPath("M-30 2C-10 -8 14 0 16 14C4 30 -24 24 -30 2Z"), Yellow.Darker(0.12f))
                + Target().At(-6, 12, 0.26f),
            150),
        Find("Bullseye", Target(), 90),
        .. Enumerable.Range(0, 4).Select(
            frame => new Sprite($"rangeBow_{frame}", Outlined(Drawn(new[] { 0f, 18, 38, -6 }[frame], frame < 3)))
        {
            Sheet = "archery",
        }),
        new Sprite("mini_TP_Arrow_metal", Outlined(Arrow(Tan, Steel, Red).Rotate(-90))) { Sheet = "archery" },
        new Sprite(
            "mini_TP_Arrow_metal_broken_0",
            Outlined(
                (Shaded(Poly(2, -30,-4, 4,-4, -4,4, -30,4), Tan)
                    + Shaded(Poly(2, -44,-13, -24,-13, -14,0, -24,13, -44,13, -34,0), Red))
                    .Rotate(-60)
                    .At(-14, 20)
                    + (Shaded(Poly(2, 4,-4, 52,-4, 52,4, 12,4), Tan) + Edged(Poly(2, 44,-15, 76,0, 44,15, 50,0), Steel))
                        .Rotate(-120)
                        .At(20, 10)))
            {
                Sheet = "archery",
            },
        new Sprite("rangeRail",
            Outlined(Shaded(Box(-300, -11, 300, 11, 5), Wood) + Line(SvgPath("M-290 -4H290"), Wood.Light, 3)))
        {
            Sheet = "archery",
        },
    ];

    static Figure Board(Tone wood, Figure guest) =>
        guest
        + Shaded(Box(-8, 40, 8, 86, 3), wood)
        + Shaded(Circle(0, 0, 60), wood)
        + Target().Scale(0.94f);

    /// <summary>Draws a bow from behind, with its string pulled back by <paramref name="pull"/>.</summary>
    static Figure Drawn(float pull, bool loaded) =>
        Line(SvgPath($"M-92 10L0 {10 + pull}L92 10"), Cream.Base, 4)
        + Shaded(Tube.Create(-94,12,9, -66,-20,15, 0,-36,21, 66,-20,15, 94,12,9), Wood)
        + Shaded(Box(-15, -48, 15, -24, 6), Red)
        + (loaded ? Arrow(Tan, Steel, Red).Rotate(-90).At(0, pull - 34, 0.9f) : Nothing);
}
