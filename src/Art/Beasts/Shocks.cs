/*
 * Draws shock waves, rushing air, a level-up burst and ice or light around the hero, each as a
 * function of a time from 0 to 1. The wave, ring and airstream methods take their colors as
 * arguments, so stronger variants reuse them, and the ring also lies under the flying rocks. Bands
 * of light are painted from the widest to the narrowest, so the order of their layers matters.
 * Ovals about half as high as wide make circles appear to lie on the ground. One-time effects
 * often spread with the square root of time, fast at first and then slower.
 */
namespace Art;

static partial class Beasts
{
    /// <summary>Waves that spread from the hero over the ground and push enemies away.</summary>
    static IEnumerable<Sprite> Shocks =>
    [
        .. CreateEffect("ChargeAttack", 6, (pen, time) =>
            DrawRoadWave(pen, time, new(0xff2fb8c8), new(0xffa8fff0), 1), sheet: "waves"),
        .. CreateEffect("ChargeAttack2", 6, (pen, time) =>
        {
            DrawRoadWave(pen, time, orange, yellow, 1.25f);
            // A second, smaller wave follows 66 lower and is painted over the first. It is dropped
            // from time 0.8 on, so the larger one finishes alone.
            if (time < 0.8f) pen.DrawAt(0, 66, () => DrawRoadWave(pen, time, red, orange, 0.9f));
        }, sheet: "waves"),
        .. CreateEffect("PlayerBlast", 6, (pen, time) =>
            DrawShockRing(pen, time, new(0xff4aa8ee), SKColors.White), sheet: "waves"),
        .. CreateEffect("Smash", 6, DrawRockRing, sheet: "waves"),
        .. CreateEffect("derivavir", 4, (pen, time) =>
            DrawAirstream(pen, time, new(0xff8fd8ff), SKColors.White), loops: true, sheet: "waves"),
        .. CreateEffect("derivavir2", 4, (pen, time) =>
            DrawAirstream(pen, time, orange, yellow), loops: true, sheet: "waves"),
        .. CreateEffect("prefabLevelUp", 8, DrawLevelUp, sheet: "waves"),
        .. CreateEffect("Spell_0", 4, DrawBarrier, loops: true, sheet: "waves"),
        .. CreateEffect("Spell_5", 6, DrawNova, sheet: "waves"),
    ];

    /// <summary>Draws a wave that runs up the road.</summary>
    static void DrawRoadWave(Pen pen, float time, SKColor outer, SKColor inner, float size)
    {
        // At size 1, half the wave's width grows from 110 to 180. A quarter of the time already
        // brings it to 145, half of the whole growth.
        float width = (110 + 70 * Sqrt(time)) * size;
        float height = 74 * size;
        float thickness = (54 - 34 * time) * size;

        // The layers share one path and differ only in thickness, so each narrower one leaves a
        // border of the previous color visible.
        foreach (var (fraction, color) in new[] { (1f, outer), (0.66f, inner), (0.3f, SKColors.White) })
        {
            var wave = Tube.Create(
                -width, height * 0.6f, 2, -width * 0.62f, -height * 0.28f, thickness * fraction * 0.8f,
                0, -height * 0.66f, thickness * fraction, width * 0.62f, -height * 0.28f, thickness * fraction * 0.8f,
                width, height * 0.6f, 2);
            pen.Fill(wave, color);
        }

        for (int i = -3; i <= 3; i++)
        {
            // The square of i lowers the outer streaks, by 63 for the last ones, so that they
            // follow the bend of the wave. They get thinner with time, but their width stays at 1
            // or more.
            var streak = Limb(
                i * width * 0.27f, -height * 0.34f + i * i * 7, 12 * (1 - time) + 1,
                i * width * 0.25f, height * (0.5f + time * 0.5f) + i * i * 7, 1);
            pen.Fill(streak, inner);
        }
    }

    static void DrawShockRing(Pen pen, float time, SKColor outer, SKColor inner)
    {
        // The ring grows from 60 to 260 while its outer line thins from 48 to 2. The added 2 keeps
        // a line visible to the end.
        float reach = 60 + 200 * Sqrt(time);
        pen.DrawLine(Oval(0, 0, reach, reach * 0.5f), outer, 46 * (1 - time) + 2);
        pen.DrawLine(Oval(0, -3, reach, reach * 0.5f), inner, 22 * (1 - time) + 1);
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = SinCos(i * PI / 6);
            // The splinters stand slightly outside the ring, at 1.08 of its radius. 0.54 is half
            // of that and keeps them on the same flattened oval. Their height shrinks to zero
            // while they rise by 24.
            var splinter = Poly(1, 0, -30 * (1 - time), 5, 0, 0, 12, -5, 0)
                .Move(cos * reach * 1.08f, sin * reach * 0.54f - 24 * time);
            pen.Fill(splinter, inner);
        }
    }

    /// <summary>
    /// Draws the air around the hero while he runs very fast: it lies around the head and streams off on both sides.
    /// </summary>
    static void DrawAirstream(Pen pen, float time, SKColor outer, SKColor inner)
    {
        // Both sides of a layer are painted before the next layer begins. The streams meet above
        // the head, where the wide band of one side would otherwise cover the white core of the
        // other.
        foreach (var (fraction, color) in new[] { (1f, outer.WithAlpha(190)), (0.6f, inner), (0.24f, SKColors.White) })
        {
            foreach (int side in Sides)
            {
                // The side shifts the phase, so the streams don't sway in step. The beat grows
                // from nothing at the head to its double at the loose end.
                float beat = Sin((time + side * 0.1f) * 2 * PI) * 7;
                var stream = Tube.Create(
                    0, -272, 30 * fraction, side * 72, -232, 46 * fraction, side * (116 + beat), -140, 38 * fraction,
                    side * (134 + beat), -40, 20 * fraction, side * (156 + beat * 2), 56, 2);
                pen.Fill(stream, color);
            }
        }

        for (int i = 0; i < 10; i++)
        {
            float progress = (time + i * 0.37f) % 1;
            int side = i % 2 == 0 ? -1 : 1;
            // The index spreads the streaks over fixed distances, and the progress drives them
            // outward by 40 more. For i = 5, 155 % 70 is 15, so the streak moves from x = 85 to
            // 125.
            float x = side * (70 + i * 31 % 70 + progress * 40);
            var streak = Limb(
                x, -210 + progress * 250, 8 * Sin(progress * PI) + 1, x * 1.06f, -150 + progress * 260, 1);
            pen.Fill(streak, inner);
        }
    }

    /// <summary>Draws light, rings and stars for a new level.</summary>
    static void DrawLevelUp(Pen pen, float time)
    {
        // The rays stay opaque until time 0.58 and then fade to nothing at 1. Without the clamp,
        // the early values would be too large for a byte.
        byte alpha = (byte)(255 * Math.Clamp(2.4f - time * 2.4f, 0, 1));
        float reach = 250 * Min(1, 0.4f + time * 1.4f);
        // The empty middle grows from 0.2 to 0.9 of the reach, so the rays seem to fly outward
        // instead of just fading.
        float hollowFraction = 0.2f + time * 0.7f;
        float width = 34 * (1 - time * 0.6f);
        DrawRays(pen, count: 16, reach, hollowFraction, width, yellow.WithAlpha(alpha), angle: time * 40);
        for (int ring = 0; ring < 3; ring++)
        {
            // Each ring starts 0.125 after the one before and needs 0.625 for its way up. The
            // first is gone at time 0.625, the last at 0.875. Rings that wait or have arrived are
            // clamped to 0 or 1 and not drawn.
            float rise = Math.Clamp(time * 1.6f - ring * 0.2f, 0, 1);
            if (rise is > 0 and < 1)
                pen.DrawLine(Oval(0, 60 - rise * 240, 96 + 20 * rise, 34), paleYellow, 15 * (1 - rise) + 1);
        }

        for (int i = 0; i < 9; i++)
        {
            var (sin, cos) = SinCos(i * 0.7f + 0.3f);
            float distance = 40 + 170 * Sqrt(time);
            // Starting at 1.15 instead of 1 leaves the stars a small size at the end. Each is
            // outlined by itself, because its outline has to shrink with it.
            float size = (1.15f - time) * (0.7f + 0.5f * GetNoise(i));
            pen.DrawOutlined(
                () =>
                {
                    var star = Star(
                        cos * distance, sin * distance * 0.8f - 30 * time, 5, 30 * size, 14 * size, 3,
                        i * 30 + time * 120);
                    pen.FillShaded(star, gold with { Gloss = 0 }, 2.4f);
                },
                4 * size);
        }
    }

    /// <summary>Draws slabs of rock that jump out of the ground in a ring.</summary>
    static void DrawRockRing(Pen pen, float time)
    {
        // The shock ring comes first, so that the rocks fly in front of it.
        DrawShockRing(pen, time, new(0xffd9a050), paleYellow);
        var earth = Tone.FromRgb(0x9a7a5c);
        float reach = 50 + 130 * Sqrt(time);
        // The slabs keep their size for the first half and then shrink to a fifth of it.
        float size = 1 - Max(0, time - 0.5f) * 1.6f;
        pen.DrawOutlined(() =>
        {
            for (int i = 0; i < 10; i++)
            {
                var (sin, cos) = SinCos(i * PI / 5 - PI / 2 + 0.3f);
                // The slabs leave the ground at time 0, are highest at 0.5 and land at 1. The
                // noise gives each its own height.
                float jump = Sin(time * PI) * (46 + 30 * GetNoise(i));
                // The slab is scaled and turned around its own middle and only then moved to its
                // place. Its size uses other noise values than its jump, so the two don't depend
                // on each other directly.
                var slab = Poly(3, -20, 6, -12, -24, 10, -30, 22, -2, 8, 14)
                    .Scale(size * (0.7f + 0.5f * GetNoise(i + 4)))
                    .Rotate(i * 47 + time * 80)
                    .Move(cos * reach, sin * reach * 0.5f - jump);
                pen.FillShaded(slab, earth);
            }
        }, 4.5f);
    }

    /// <summary>Draws a transparent shell of light around the hero.</summary>
    static void DrawBarrier(Pen pen, float time)
    {
        var shell = Oval(0, -100, 128, 142);
        pen.Fill(shell, new SKColor(0x304fb4ff));
        // Subtracting an oval that is 20 smaller on all sides leaves a brighter rim, which makes
        // the shell look round.
        pen.FillInside(shell, shell.Subtract(Oval(0, -100, 108, 122)), new SKColor(0x707fd0ff));
        for (int row = 0; row < 7; row++)
        {
            for (int i = -3; i <= 3; i++)
            {
                // Odd rows are shifted by 23, half the distance between cells, which gives a
                // honeycomb.
                float x = i * 46 + row % 2 * 23;
                float y = -226 + row * 40;
                // The position shifts the phase, so a band of light runs diagonally over the
                // cells. It passes through one full period per loop and therefore closes.
                float shine = 0.5f + 0.5f * Sin((time + (x + y) / 300) * 2 * PI);
                // A star with six points becomes nearly a regular hexagon when its inner radius is
                // about 0.87 of the outer one, as 21.6 is of 25. Subtracting the smaller one
                // leaves just its border.
                var cell = Star(x, y, 6, 25, 21.6f).Subtract(Star(x, y, 6, 21, 18f));
                // Cells at the edge are cut off by the shell. The square keeps the bright band
                // narrow: alpha is 160 at full shine, but only about 62 at half.
                pen.FillInside(shell, cell, SKColors.White.WithAlpha((byte)(30 + 130 * shine * shine)));
            }
        }

        pen.DrawLine(shell, new SKColor(0xffd6f2ff), 6);
        pen.FillInside(shell, Oval(-62, -182, 17, 40, 34), SKColors.White.WithAlpha(220));
    }

    /// <summary>Draws ice that grows out of the ground in all directions, and then melts from the center.</summary>
    static void DrawNova(Pen pen, float time)
    {
        var ice = Tone.FromRgb(0x8fdcff, 0.6f);
        // The ice is fully grown at time 0.38 and begins to melt at 0.55, so it stands still in
        // between. Melt ends at 0.9, not 1, so the factors made from it stay positive.
        float growth = Min(1, 0.35f + time * 1.7f);
        float melt = Max(0, time - 0.55f) * 2;

        pen.Fill(Oval(0, 0, 190 * growth, 96 * growth), new SKColor(0xffc8f0ff).WithAlpha((byte)(190 * (1 - melt))));
        pen.DrawOutlined(() =>
        {
            // The rear spikes come first, so that the front ones cover them.
            var spikes = Enumerable.Range(0, 14)
                .Select(i => (Number: i, Direction: SinCos(i * PI / 7)))
                .OrderBy(spike => spike.Direction.Sin);
            foreach (var (i, direction) in spikes)
            {
                // Even spikes stand at 120 and odd ones at 160, which makes two staggered rings.
                // Melting lowers and narrows them but doesn't move their feet.
                float reach = (120 + 40 * (i % 2)) * growth;
                float height = (78 + 44 * GetNoise(i)) * growth * (1 - melt);
                float halfWidth = 17 * (1 - melt * 0.5f);
                // Spikes that are almost flat are left out, as little more than their outline
                // would remain.
                if (height > 6)
                {
                    var spike = Poly(
                        2,
                        -halfWidth, 4, -halfWidth * 0.7f, -height * 0.5f, direction.Cos * height * 0.5f, -height,
                        halfWidth * 0.8f, -height * 0.45f, halfWidth, 4)
                        .Move(direction.Cos * reach, direction.Sin * reach * 0.5f);
                    pen.FillShaded(spike, ice, 2.8f);
                }
            }
        }, 4.5f);
    }
}
