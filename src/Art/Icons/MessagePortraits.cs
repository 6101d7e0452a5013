/*
 * Composes portraits by stacking figures with +, where a later term covers an earlier one: the
 * glow lies behind the book, and the twinkles go on top. MessagePortraits pairs each composition
 * with a name and a common size, and builds a new array whenever it is read. Letter carries its
 * own tilt of -8 degrees, so the quill added in dialogue_note keeps its separate angle of 14.
 */
using static Art.Ink.Figure;

namespace Art;

public static partial class Icons
{
    /// <summary>
    /// Portraits for messages that no visible character speaks: a letter, a book of magic, equipment found beside the
    /// road, and a fairy.
    /// </summary>
    static NamedIcon[] MessagePortraits =>
    [
        new("dialogue_note", Letter + Quill.At(44, -26, 1, 14), portraitSide),
        new(
            "dialogue_magic",
            Glow(0, -26, 74, new(0xb0d890ff))
                + OpenBook(purple, Fire(purple, pink).At(0, -34, 0.66f))
                + Twinkle(white).At(-44, -52, 0.34f)
                + Twinkle(yellow.Light).At(46, -58, 0.42f)
                + Twinkle(white).At(24, -84, 0.22f),
            portraitSide),
        new(
            "dialogue_loot",
            Sword(Straight(steel), Bar(bronze), red, Ball(bronze)).At(34, -26, 0.74f, -14)
                + Helmet(steel, red).At(-46, 34, 0.6f, -24)
                + Backpack.At(4, 0, 0.92f)
                + GoldCoin.At(46, 46, 0.34f, 14)
                + GoldCoin.At(30, 54, 0.3f, -20),
            portraitSide),
        new(
            "dialogue_fairy",
            Wing(ice).At(58, -26, 1.15f, -6).MirroredPair
                + Shaded(SvgPath("M-34 62C-38 36 -18 30 0 30C18 30 38 36 34 62Z"), lime)
                + FairyFace(pink)
                + Crown(gold, sky).At(0, -54, 0.3f)
                + Twinkles,
            portraitSide),
    ];

    /// <summary>
    /// Shared by the four portraits, so one change resizes them together. The coordinates inside
    /// the figures do not depend on it.
    /// </summary>
    const float portraitSide = 330;

    /// <summary>A letter with a seal.</summary>
    public static Figure Letter =>
        (Shaded(SvgPath("M-44 -58C-14 -64 14 -50 44 -56L46 50C18 58 -14 44 -46 54Z"), paper)
            + Line(
                SvgPath("M-32 -42C-20 -46 -10 -38 2 -42M-32 -26C-14 -32 8 -20 32 -28M-32 -12C-8 -18 8 -6 30 -14M-32 2C-18 -4 2 8 32 0M-32 16C-20 12 -10 20 0 16"),
                bark.Base,
                4)
            + Shaded(Circle(20, 30, 17).WithTufts(9, 3, 0), red)
            + Spark(wine).At(20, 30, 0.16f)).Rotate(-8);
}
