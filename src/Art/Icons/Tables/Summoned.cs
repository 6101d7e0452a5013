using static Art.Ink.Figure;

namespace Art;

public static partial class Icons
{
    /// <summary>Summoned helpers of the hero: a hydra, and blades that circle him.</summary>
    static IEnumerable<Sprite> Summoned =>
    [
        .. Hydra("idle", 6, t => (1, Sin(t * Tau), 0)),
        .. Hydra("attack", 5, t =>
        {
            float strike = t switch
            {
                < 0.1f => -0.4f,
                < 0.3f => -1,
                < 0.5f => 1,
                < 0.7f => 0.8f,
                _ => 0.2f,
            };
            return (1, 0, strike);
        }),
        .. Hydra("despawn", 5, t => (1 - t, t * 2, 0)),
        .. Enumerable.Range(0, 4).Select(frame =>
            new Sprite($"Spell_7_{frame}",
                Outlined(
                    (Grip(Red) + Short(Steel) + Disc(Gold).Scale(0.7f))
                        .At(0, -112, 1.05f)
                        .RepeatAround(5, frame * 18))) { Sheet = "summoned" }),
    ];

    /// <summary>
    /// Returns the frames of the hydra. <c>Up</c> is the part of its body above the ground (0 to 1), and <c>Strike</c>
    /// goes from drawn back (-1) to biting (1).
    /// </summary>
    static IEnumerable<Sprite> Hydra(string name, int frames, Func<float, (float Up, float Sway, float Strike)> move) =>
        Enumerable.Range(0, frames).Select(frame =>
        {
            var (up, sway, strike) = move(frame / (float)frames);
            var beast = Nothing;
            (Tone Skin, float X, float Y, bool Flip, float Beat)[] heads =
                [(Wine, 6, -196, false, 1), (Red, -74, -140, true, -0.7f), (Orange, 78, -132, false, 0.5f)];
            foreach (var (skin, x, y, flip, beat) in heads)
            {
                float hx = x + sway * beat * 12;
                float hy = y * up - strike * 26;
                float side = flip ? -1 : 1;

                beast +=
                    Shaded(
                        Tube.Create(
                            x * 0.3f, 10, 46, x * 0.75f + sway * beat * 4, hy * 0.42f, 40, hx - side * 16, hy + 34, 34),
                        skin)
                    + Line(
                        Curve(x * 0.3f + 6, -8, x * 0.75f + 10, hy * 0.42f, hx - side * 10, hy + 40),
                        skin.Lighter(0.4f).Base,
                        7);
                var head = DragonFace(skin, Bone).At(0, 0, 0.92f, -24 * Max(0, strike) + 14 * Max(0, -strike));
                beast += (flip ? head.Mirrored : head).At(hx, hy);
                if (strike > 0.5f) beast += Fire().At(hx + side * 76, hy - 34, 0.8f * strike, side * 46);
            }

            var hole =
                Fill(Oval(0, 14, 92, 26), Dark)
                + Shaded(
                    SvgPath("M-100 14C-92 0 -70 6 -56 14C-30 26 30 26 56 14C70 6 92 0 100 14C96 40 -96 40 -100 14Z"),
                    Bark)
                + Rock(Stone).At(-84, 24, 0.34f)
                + Rock(Stone).At(72, 28, 0.4f);
            var figure = (up < 0.1f ? Nothing : beast) + hole;
            return new Sprite($"Hydra_{name}_{frame}", Outlined(figure.Scale(0.95f).At(0, -20))) { Sheet = "summoned" };
        });
}
