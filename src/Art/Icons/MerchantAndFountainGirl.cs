using static Art.Ink.Figure;

namespace Art;

public static partial class Icons
{
    /// <summary>The merchant with his offers, and the girl in the fountain with her gifts.</summary>
    static IEnumerable<Sprite> MerchantAndFountainGirl =>
    [
        CreateIcon("merchant", Merchant, 620, "people"),
        CreateIcon("fountainGirl", FountainGirl, 420, "people"),
    ];

    /// <summary>The merchant, with a huge backpack full of items.</summary>
    static Figure Merchant =>
        Backpack.At(0, 18, 1.5f)
        + Sword(Straight(steel), Bar(gold), red, Ball(gold)).At(66, -40, 0.7f, -8)
        + Staff(wood, gold, MountedGem(Orb(sky), gold)).At(-70, -34, 0.7f, -56)
        + Shaded(SvgPath("M-64 120C-62 70 -40 48 0 48C40 48 62 70 64 120Z"), purple)
        + Shaded(SvgPath("M-22 52L0 84L22 52L14 46H-14Z"), cream)
        + Shaded(Circle(0, 96, 9), gold)
        + Shaded(Oval(-45, 2, 10, 14), skin).MirroredPair
        + Shaded(SvgPath("M0 -44C-34 -44 -44 -20 -42 8C-40 38 -20 54 0 54C20 54 40 38 42 8C44 -20 34 -44 0 -44Z"), skin)
        + Eyes(17, -2, 10, 0.7f, hasWhites: false)
        + Shaded(Oval(0, 16, 13, 11), skin.Darker(0.08f))
        + Shaded(SvgPath("M0 24C-14 16 -36 20 -48 6C-50 34 -22 44 0 34C22 44 50 34 48 6C36 20 14 16 0 24Z"), bark)
        + Shaded(SvgPath("M-12 38C-4 42 4 42 12 38C10 50 -10 50 -12 38Z"), wine, 2.4f)
        + Shaded(SvgPath("M-50 -20C-54 -58 -30 -76 0 -76C30 -76 54 -58 50 -20C30 -32 -30 -32 -50 -20Z"), teal)
        + Line(SvgPath("M-44 -40C-20 -54 20 -54 44 -40M-36 -58C-14 -68 14 -68 36 -58"), teal.Light, 4)
        + Gem(red).At(0, -42, 0.26f)
        + Feather(yellow).At(14, -84, 0.5f, -14);

    /// <summary>The girl in the fountain, who gives presents.</summary>
    static Figure FountainGirl =>
        Shaded(SvgPath("M-70 110C-60 74 60 74 70 110C40 122 -40 122 -70 110Z"), sky)
        + Shaded(SvgPath("M-38 96C-44 62 -22 46 0 46C22 46 44 62 38 96Z"), ice)
        + Shaded(Limb(-30, 64, 15, -62, 44, 13), skin).MirroredPair
        + Shaded(SvgPath("M-84 38C-80 26 -56 26 -52 38L-58 56H-78Z"), pink)
        + Ribbon(yellow).At(-68, 32, 0.3f)
        + Drop(sky).At(70, 32, 0.36f)
        + FairyFace(teal).At(0, 2)
        + Shaded(Circle(-40, -36, 9), snow).MirroredPair
        + Shell(pink).At(0, -52, 0.4f)
        + Drop(sky).At(-58, -60, 0.22f, -20)
        + Drop(ice).At(60, -52, 0.26f, 24);
}
