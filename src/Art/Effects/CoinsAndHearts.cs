/*
 * Builds the pickup sprites: looping coins in two metals, plus a still heart and mana drop.
 * CreateCoin turns the time of a frame into an angle, and DrawSpinningCoin derives the picture
 * from that angle and the metal alone. No state is kept between frames, so a frame can be drawn
 * without the ones before it.
 */
using static Art.Colors;
using static Art.EffectSprites;
using static Art.Outlines;

namespace Art;

/// <summary>Coins, hearts and drops of mana that fly to the hero.</summary>
static class CoinsAndHearts
{
    public static IEnumerable<Sprite> All =>
    [
        .. CreateCoin("coinGold", Gold),
        .. CreateCoin("coinEpic", Epic),
        CreateStillEffect("pickupHeart", DrawHeart),
        CreateStillEffect("pickupMana", DrawManaDrop),
    ];

    /// <summary>Returns half a turn of a coin in eight frames. The other half looks the same.</summary>
    static IEnumerable<Sprite> CreateCoin(string name, Tone metal) =>
        CreateEffect(name, 8, (pen, time) =>
            pen.DrawOutlined(() => DrawSpinningCoin(pen, metal, angle: time * PI)), loops: true);

    static void DrawSpinningCoin(Pen pen, Tone metal, float angle)
    {
        float face = Cos(angle);
        // The face is drawn at -edge, so the change of sign after a quarter turn moves it to the
        // other side of the rim. The added 0.001 keeps the sign positive at the quarter turn
        // itself, where rounding can leave the cosine just below zero.
        float edge = Sin(angle) * 9 * Sign(face + 0.001f);
        float width = Max(3, Abs(face) * 38);
        var rim = Oval(-edge, 0, width, 38).Union(Oval(edge, 0, width, 38)).Union(Box(-Abs(edge), -38, Abs(edge), 38));

        pen.FillShaded(rim, metal.Darker(0.18f));
        // Within about 9 degrees of edge-on, Abs(face) * 38 is below 6, and just the rim is drawn.
        if (width < 6) return;
        pen.FillShaded(Oval(-edge, 0, width, 38), metal with { Gloss = 0 });
        var dish = Oval(-edge, 0, width * 0.74f, 28);
        pen.Fill(dish, Tone.Mix(metal.Base, metal.Shade, 0.55f));
        pen.DrawAt(-edge, 0, degrees: 0, stretchX: width / 38, stretchY: 1, () =>
            pen.Fill(Star(0, 1, 5, 23, 11, 3), metal.Light));

        // A reflection that crosses the coin once in each turn.
        float gleam = (angle / PI * 2 - 0.35f) * 90;
        // gleam runs from -31.5 at angle 0 to 148.5 after half a turn, so the band enters at the
        // left and has left the coin by the end.
        var reflection = Poly(1, gleam - 16, -50, gleam, -50, gleam - 26, 50, gleam - 42, 50);
        pen.FillInside(Oval(-edge, 0, width, 38), reflection, SKColors.White.WithAlpha(170));
    }

    static void DrawHeart(Pen pen)
    {
        // The points mirror each other at x = 0, from the tip at (0, 42) to the notch at (0, -26).
        // Move them in pairs to keep the heart symmetrical.
        var heart = CurvedPoly(
            0, 42, -54, 4, -46, -22, -38, -50, -8, -38, -2, -34,
            0, -26, 2, -34, 8, -38, 38, -50, 46, -22, 54, 4);
        pen.DrawOutlined(() => pen.FillShaded(heart, Tone.FromRgb(0xf0405a, 0.9f)));
    }

    static void DrawManaDrop(Pen pen)
    {
        var drop = CurvedPoly(4, -52, 10, -28, 28, -4, 50, 34, 0, 40, -50, 34, -28, -4, -6, -24);
        pen.DrawOutlined(() =>
        {
            pen.FillShaded(drop, Tone.FromRgb(0x3f8cf2, 0.6f));
            pen.FillInside(drop, Star(0, 12, 4, 18, 7, 2), new SKColor(0xffd8f4ff));
        });
    }
}
