#pragma warning disable format // Keep the coordinates in pairs, such as 10,20.
using static Art.Ink.Figure;

namespace Art;

public static partial class Icons
{
    /// <summary>Sprites of the archery range: targets on rails, the bow and its arrows.</summary>
    static IEnumerable<Sprite> Archery =>
    [
        CreateStandingSprite("targetBasic", Board(wood, Nothing), 170),
        CreateStandingSprite("targetOgre", Board(wood, GoblinFace(orange).Scale(1.25f).At(0, -78)), 250),
        CreateStandingSprite("targetDummy", StrawMan.Scale(1.25f) + Target().At(0, 16, 0.4f), 210),
        CreateStandingSprite("targetBunny", Board(tan, RabbitFace(snow).At(0, -84, 0.95f)), 220),
        CreateStandingSprite(
            "targetDuck",
            Line(SvgPath("M0 40V74"), bark.Base, 12)
                + Shaded(
                    SvgPath("M-58 2C-66 -26 -40 -18 -18 -12C-14 -30 -18 -40 -8 -52C10 -68 38 -54 38 -32C38 -20 32 -14 34 -4C44 24 20 44 -10 42C-38 42 -52 24 -58 2Z"),
                    yellow)
                + Shaded(SvgPath("M34 -40L64 -34L36 -22Z"), orange)
                + Fill(Circle(16, -36, 6), dark)
                + Shaded(SvgPath("M-30 2C-10 -8 14 0 16 14C4 30 -24 24 -30 2Z"), yellow.Darker(0.12f))
                + Target().At(-6, 12, 0.26f),
            150),
        CreateStandingSprite("Bullseye", Target(), 90),
        .. new[] { 0f, 18, 38, -6 }.Select((pull, frame) =>
            new Sprite($"rangeBow_{frame}", Outlined(RangeBow(pull, hasArrow: frame < 3))) { Sheet = "archery" }),
        new Sprite("mini_TP_Arrow_metal", Outlined(Arrow(tan, steel, red).Rotate(-90))) { Sheet = "archery" },
        new Sprite("mini_TP_Arrow_metal_broken_0", Outlined(BrokenArrow)) { Sheet = "archery" },
        new Sprite("rangeRail",
            Outlined(Shaded(Box(-300, -11, 300, 11, 5), wood) + Line(SvgPath("M-290 -4H290"), wood.Light, 3)))
        {
            Sheet = "archery",
        },
    ];

    static Figure BrokenArrow
    {
        get
        {
            var end =
                Shaded(Poly(2, -30,-4, 4,-4, -4,4, -30,4), tan)
                + Shaded(Poly(2, -44,-13, -24,-13, -14,0, -24,13, -44,13, -34,0), red);
            var tip =
                Shaded(Poly(2, 4,-4, 52,-4, 52,4, 12,4), tan)
                + Blade(Poly(2, 44,-15, 76,0, 44,15, 50,0), steel);
            return end.Rotate(-60).At(-14, 20) + tip.Rotate(-120).At(20, 10);
        }
    }

    /// <summary>Draws a round target on a post, with a figure behind it.</summary>
    static Figure Board(Tone wood, Figure figure) =>
        figure
        + Shaded(Box(-8, 40, 8, 86, 3), wood)
        + Shaded(Circle(0, 0, 60), wood)
        + Target().Scale(0.94f);

    /// <summary>
    /// Draws a bow as the archer sees it, with the string pulled back by <paramref name="pull"/> pixels.
    /// </summary>
    static Figure RangeBow(float pull, bool hasArrow) =>
        Line(SvgPath($"M-92 10L0 {10 + pull}L92 10"), cream.Base, 4)
        + Shaded(Tube.Create(-94,12,9, -66,-20,15, 0,-36,21, 66,-20,15, 94,12,9), wood)
        + Shaded(Box(-15, -48, 15, -24, 6), red)
        + (hasArrow ? Arrow(tan, steel, red).Rotate(-90).At(0, pull - 34, 0.9f) : Nothing);
}
