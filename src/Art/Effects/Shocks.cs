using static Art.Colors;
using static Art.EffectParts;

namespace Art;

/// <summary>Waves that spread from the hero over the ground and push enemies away.</summary>
static class Shocks
{
    public static IEnumerable<Sprite> All =>
    [
        .. CreateEffect("ChargeAttack", 6, (pen, time) =>
            DrawRoadWave(pen, time, new(0xff2fb8c8), new(0xffa8fff0), 1), loops: true, sheet: "waves"),
        .. CreateEffect("ChargeAttack2", 6, (pen, time) =>
        {
            DrawWaveFlames(pen, time, 1.25f);
            DrawRoadWave(pen, time, Orange, Yellow, 1.25f);
        }, loops: true, sheet: "waves"),
        .. CreateEffect("PlayerBlast", 6, (pen, time) =>
            DrawShockRing(pen, time, new(0xff4aa8ee), SKColors.White), sheet: "waves"),
        .. CreateEffect("Smash", 6, DrawRockRing, sheet: "waves"),
        .. CreateEffect("derivavir", 4, (pen, time) =>
            DrawAirstream(pen, time, new(0xff8fd8ff), SKColors.White), loops: true, sheet: "waves"),
        .. CreateEffect("derivavir2", 4, (pen, time) =>
            DrawAirstream(pen, time, Orange, Yellow), loops: true, sheet: "waves"),
        .. CreateEffect("prefabLevelUp", 8, DrawLevelUp, sheet: "waves"),
        .. CreateEffect("Spell_0", 4, DrawBarrier, loops: true, sheet: "waves"),
        .. CreateEffect("Spell_5", 6, DrawNova, sheet: "waves"),
    ];

    /// <summary>
    /// Draws a wave that runs up the road. Smaller waves stay behind it and break up, and sparks fly ahead.
    /// </summary>
    static void DrawRoadWave(Pen pen, float time, SKColor outer, SKColor inner, float size)
    {
        float halfWidth = 160 * size;
        float height = 74 * size;
        for (int i = 3; i >= 0; i--)
        {
            // The front wave stays where it is, and each of the others takes the place of the one behind it.
            float age = i == 0 ? 0 : (i - 1 + time) / 3;
            float scale = 1 - 0.5f * age;
            float thickness = i == 0 ? 56 + 7 * Sin(time * 2 * PI) : 44 * (1 - age) + 3;
            float gap = Max(0, age - 0.5f) * 1.8f;
            float y = 120 * size * age;
            foreach (var (fraction, color) in new[] { (1f, outer), (0.64f, inner), (0.28f, SKColors.White) })
            {
                var crest = CreateCrest(halfWidth * scale, height * scale, thickness * size * fraction, gap);
                pen.Fill(crest.Move(0, y), color);
            }
        }

        for (int i = 0; i < 7; i++)
        {
            float flight = (time + i * 0.37f) % 1;
            float position = (i - 3) * 0.27f + 0.2f * (GetNoise(i) - 0.5f);
            float length = (18 + 16 * GetNoise(i + 2)) * Sin((0.15f + 0.85f * flight) * PI) * size;
            float crestY = height * (1.26f * position * position - 0.66f);
            var spark = Poly(1, 0, -length, length * 0.25f, 0, 0, length * 0.6f, -length * 0.25f, 0)
                .Rotate(position * 50)
                .Move(position * halfWidth * (1 + 0.15f * flight), crestY - (30 + 50 * flight) * size);
            pen.Fill(spark, inner);
        }
    }

    /// <summary>
    /// Returns the crest of a wave, which bends back at both ends. It consists of seven pieces. <paramref name="gap"/>
    /// is the missing fraction of each piece.
    /// </summary>
    static SKPath CreateCrest(float halfWidth, float height, float thickness, float gap)
    {
        const int pieceCount = 7;
        var crest = new SKPath();
        if (gap >= 1) return crest;
        for (int i = 0; i < pieceCount; i++)
        {
            var points = new float[12];
            for (int point = 0; point < 4; point++)
            {
                float fraction = 0.5f + (point / 3f - 0.5f) * (1 - gap);
                float position = (i + fraction) / pieceCount * 2 - 1;
                float taper = gap > 0 ? Sin(point / 3f * PI) : 1;
                points[point * 3] = position * halfWidth;
                points[point * 3 + 1] = height * (1.26f * position * position - 0.66f);
                points[point * 3 + 2] = thickness * (1 - position * position) * taper;
            }

            crest = crest.Union(Tube.Create(points));
        }

        return crest;
    }

    /// <summary>Draws flames that trail behind a wave.</summary>
    static void DrawWaveFlames(Pen pen, float time, float size)
    {
        foreach (var (fraction, color) in new[] { (1f, Red), (0.62f, Orange) })
        {
            for (int i = -3; i <= 3; i++)
            {
                float position = i * 0.27f;
                float phase = (time + i * 0.37f) * 2 * PI;
                float length = (112 + 34 * Sin(phase)) * size * fraction;
                var flame = Elements.Tongue(0, 0, 48 * size * fraction, length, 18 * Cos(phase))
                    .Rotate(180)
                    .Move(position * 160 * size, 74 * size * (1.26f * position * position - 0.6f));
                pen.Fill(flame, color);
            }
        }
    }

    /// <summary>Draws a flash on the ground and a ring that spreads from it, with streaks of air behind it.</summary>
    static void DrawShockRing(Pen pen, float time, SKColor outer, SKColor inner)
    {
        float reach = 84 + 176 * Sqrt(time);
        byte alpha = (byte)(255 - 195 * Pow(time, 6));
        if (time < 0.1f)
        {
            pen.Fill(Star(0, 0, 16, reach * 1.45f, reach * 1.05f, 2).Flatten(), inner);
            pen.Fill(Oval(0, 0, reach, reach * 0.5f), outer);
            pen.Fill(Oval(0, 0, reach * 0.78f, reach * 0.39f), SKColors.White);
            return;
        }

        pen.DrawLine(Oval(0, 0, reach, reach * 0.5f), outer.WithAlpha(alpha), 46 * (1 - time) + 2);
        pen.DrawLine(Oval(0, -3, reach, reach * 0.5f), inner.WithAlpha(alpha), 22 * (1 - time) + 1);
        for (int i = 0; i < 18; i++)
        {
            float start = reach * (0.5f + 0.25f * GetNoise(i) + 0.15f * time);
            float halfWidth = 8 * (1 - time);
            float middle = start + (reach - start) * 0.7f;
            var streak = Poly(1, 0, -start, halfWidth, -middle, 0, -reach, -halfWidth, -middle);
            pen.Fill(streak.Rotate(i * 20 + 7 * GetNoise(i + 4)).Flatten(), i % 2 == 0 ? outer : inner);
        }
    }

    /// <summary>
    /// Draws the air around the hero while he runs very fast: a bright wave ahead of him, and streaks that tear off it
    /// and stay behind.
    /// </summary>
    static void DrawAirstream(Pen pen, float time, SKColor outer, SKColor inner)
    {
        // The wave leans to one side and then to the other.
        float sway = Sin(time * 2 * PI);
        for (int i = 0; i < 6; i++)
        {
            int side = i % 2 == 0 ? -1 : 1;
            float age = (time + i * 0.37f) % 1;
            float length = 150 * Sin((0.25f + 0.65f * age) * PI);
            float x = side * (48 + i / 2 * 32 + 12 * age);
            float y = -206 + i / 2 * 50 + 130 * age;
            foreach (var (width, color) in new[] { (27f, outer), (13f, inner) })
            {
                var streak = Tube.Create(
                    x, y, 0, x + side * length * 0.12f, y + length * 0.4f, width * (1.1f - age),
                    x + side * length * 0.2f, y + length, 0);
                pen.Fill(streak, color);
            }
        }

        foreach (var (fraction, color) in new[] { (1f, outer), (0.62f, inner), (0.26f, SKColors.White) })
        {
            float thickness = (62 + 8 * Cos(time * 2 * PI)) * fraction;
            float left = 40 + 60 * sway;
            float right = 40 - 60 * sway;
            var wave = Tube.Create(
                -158, left, 0, -128, -96, thickness * 0.4f, -76, -206, thickness * 0.8f, 0, -248, thickness,
                76, -206, thickness * 0.8f, 128, -96, thickness * 0.4f, 158, right, 0);
            pen.Fill(wave, color);
        }
    }

    /// <summary>Draws light, rings and stars for a new level.</summary>
    static void DrawLevelUp(Pen pen, float time)
    {
        byte alpha = (byte)(255 * Math.Clamp(2.4f - time * 2.4f, 0, 1));
        float reach = 250 * Min(1, 0.4f + time * 1.4f);
        float hollowFraction = 0.2f + time * 0.7f;
        float width = 34 * (1 - time * 0.6f);
        DrawRays(pen, count: 16, reach, hollowFraction, width, Yellow.WithAlpha(alpha), angle: time * 40);
        for (int ring = 0; ring < 3; ring++)
        {
            float rise = Math.Clamp(time * 1.6f - ring * 0.2f, 0, 1);
            if (rise is > 0 and < 1)
                pen.DrawLine(Oval(0, 60 - rise * 240, 96 + 20 * rise, 34), PaleYellow, 15 * (1 - rise) + 1);
        }

        for (int i = 0; i < 9; i++)
        {
            var (sin, cos) = SinCos(i * 0.7f + 0.3f);
            float distance = 40 + 170 * Sqrt(time);
            float size = (1.15f - time) * (0.7f + 0.5f * GetNoise(i));
            pen.DrawOutlined(
                () =>
                {
                    var star = Star(
                        cos * distance, sin * distance * 0.8f - 30 * time, 5, 30 * size, 14 * size, 3,
                        i * 30 + time * 120);
                    pen.FillShaded(star, Gold with { Gloss = 0 }, 2.4f);
                },
                4 * size);
        }
    }

    /// <summary>Draws slabs of rock that jump out of the ground in a ring.</summary>
    static void DrawRockRing(Pen pen, float time)
    {
        DrawShockRing(pen, time, new(0xffd9a050), PaleYellow);
        var earth = Tone.FromRgb(0x9a7a5c);
        float reach = 50 + 130 * Sqrt(time);
        float size = 1 - Max(0, time - 0.5f) * 1.6f;
        pen.DrawOutlined(() =>
        {
            for (int i = 0; i < 10; i++)
            {
                var (sin, cos) = SinCos(i * PI / 5 - PI / 2 + 0.3f);
                float jump = Sin(time * PI) * (46 + 30 * GetNoise(i));
                var slab = Poly(3, -20, 6, -12, -24, 10, -30, 22, -2, 8, 14)
                    .Scale(size * (0.7f + 0.5f * GetNoise(i + 4)))
                    .Rotate(i * 47 + time * 80)
                    .Move(cos * reach, sin * reach * 0.5f - jump);
                pen.FillShaded(slab, earth);
            }
        }, 4.5f);
    }

    /// <summary>
    /// Draws a shell of transparent hexagons around the hero. It pulsates, and a bright band runs over it.
    /// </summary>
    static void DrawBarrier(Pen pen, float time)
    {
        const float centerY = -100;
        float pulse = Sin(time * 2 * PI) * 4;
        var shell = Oval(0, centerY, 128 + pulse, 142 - pulse);
        var inside = Oval(0, centerY, 106 + pulse * 2, 120);
        pen.Fill(shell, new SKColor(0x304fb4ff));
        pen.FillInside(shell, shell.Subtract(inside), new SKColor(0x707fd0ff));

        for (int row = 0; row < 7; row++)
        {
            for (int i = -3; i <= 3; i++)
            {
                float x = i * 46 + row % 2 * 23;
                float y = -226 + row * 40;
                float shine = Pow(0.5f + 0.5f * Sin((time + (x + y) / 420) * 2 * PI), 3);
                var cell = Star(x, y, 6, 25, 21.6f);
                pen.FillInside(shell, cell, SKColors.White.WithAlpha((byte)(120 * shine)));
                var rim = cell.Subtract(Star(x, y, 6, 21, 18));
                pen.FillInside(shell, rim, SKColors.White.WithAlpha((byte)(50 + 200 * shine)));
            }
        }

        pen.DrawLine(shell, new SKColor(0xffd6f2ff), 6);
        pen.FillInside(shell, Oval(-62, -182, 17, 40, 34), SKColors.White.WithAlpha(220));

        // Twinkles run around the edge.
        for (int i = 0; i < 4; i++)
        {
            var (sin, cos) = SinCos((time + i) * PI / 2);
            float size = 24 + 8 * Sin((time + i * 0.37f) * 2 * PI);
            pen.Fill(Star(cos * 128, centerY + sin * 142, 4, size, size * 0.24f, 1), SKColors.White);
        }
    }

    /// <summary>
    /// Draws spikes of ice that shoot out of the ground, first in the center and then around it. In the end, they
    /// shatter.
    /// </summary>
    static void DrawNova(Pen pen, float time)
    {
        float spread = Min(1, 0.4f + time * 1.5f);
        float shattering = Max(0, time * 2 - 1);

        // The frost covers the ground in long points.
        byte frostAlpha = (byte)(255 * (1 - 0.8f * shattering * shattering));
        var frost = Star(0, 0, 15, 192 * spread, 148 * spread, 6, 6).Flatten();
        pen.Fill(frost, new SKColor(0xff8fcdf0).WithAlpha(frostAlpha));
        pen.FillInside(frost, frost.Scale(0.86f), IceLight.WithAlpha(frostAlpha));

        const int spikeCount = 15;
        var spikes = Enumerable.Range(0, spikeCount).Select(i =>
        {
            bool isInner = i % 3 == 0;
            float reach = isInner ? 86 : 146;
            var (sin, cos) = SinCos(i * 2 * PI / spikeCount + 0.1f);
            return (Number: i, IsInner: isInner, X: cos * reach, Y: sin * reach * 0.5f);
        });

        // The rear spikes come first, so that the front ones cover them.
        foreach (var (i, isInner, x, y) in spikes.OrderBy(spike => spike.Y))
        {
            float delay = isInner ? 0 : 0.15f + 0.16f * GetNoise(i + 3);
            float growth = Math.Clamp((time - delay) * 5 + 0.7f, 0, 1);
            float height = (isInner ? 68 : 86 + 40 * GetNoise(i)) * growth;
            if (height > 0) pen.DrawAt(x, y, () => DrawIceSpike(pen, height, lean: x * 0.3f * growth, shattering, i));
        }
    }

    /// <summary>
    /// Draws a spike of ice with snow at its foot. It breaks into pieces while <paramref name="shattering"/> goes from
    /// 0 to 1.
    /// </summary>
    static void DrawIceSpike(Pen pen, float height, float lean, float shattering, int seed)
    {
        var ice = Tone.FromRgb(0x8fdcff, 0.6f);
        var spike = Poly(
            2,
            -21, 8, lean * 0.5f - 16, -height * 0.55f, lean, -height, lean * 0.5f + 14, -height * 0.5f, 21, 8);
        SKPath[] pieces = shattering > 0 ? [.. Shatter(spike, height, shattering, seed)] : [spike];
        pen.DrawOutlined(() =>
        {
            foreach (var piece in pieces) pen.FillShaded(piece, ice, 2.6f);
        }, 4.5f - 2 * shattering);

        var mound = Oval(0, 9, 27, 9).Union(Circle(-13, 5, 8)).Union(Circle(12, 4, 9));
        if (shattering < 0.9f) pen.Fill(mound, IceLight);
    }

    /// <summary>
    /// Returns the three pieces of a spike of ice. While <paramref name="progress"/> goes from 0 to 1, they shrink, and
    /// the upper ones jump off and fall.
    /// </summary>
    static IEnumerable<SKPath> Shatter(SKPath spike, float height, float progress, int seed)
    {
        // The cuts are slanted in opposite directions.
        float lowerCut = -height * 0.3f;
        float upperCut = -height * 0.62f;
        var areas = new[]
        {
            Poly(0, -150, 20, -150, lowerCut + 90, 150, lowerCut - 90, 150, 20),
            Poly(0, -150, lowerCut + 90, -150, upperCut - 60, 150, upperCut + 60, 150, lowerCut - 90),
            Poly(0, -150, upperCut - 60, -150, -200, 150, -200, 150, upperCut + 60),
        };

        for (int i = 0; i < areas.Length; i++)
        {
            var piece = spike.Intersect(areas[i]);
            var box = piece.TightBounds;
            float jump = i * 36 * progress * (1 - progress);
            float fall = box.MidY * -0.7f * progress * progress;
            float spin = i * progress * (GetNoise(seed + i) - 0.5f);
            yield return piece
                .Scale(1 - 0.6f * progress * progress, box.MidX, box.MidY)
                .Rotate(spin * 150, box.MidX, box.MidY)
                .Move(spin * 44, fall - jump);
        }
    }
}
