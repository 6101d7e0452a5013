using static Art.Colors;
using static Art.EffectSprites;

namespace Art;

/// <summary>Waves that spread from the hero over the ground and push enemies away.</summary>
static class ShockWaves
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
                var flame = ElementalShapes.Tongue(0, 0, 48 * size * fraction, length, 18 * Cos(phase))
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
}
