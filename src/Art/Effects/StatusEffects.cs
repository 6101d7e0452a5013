using static Art.BodyParts;
using static Art.Colors;
using static Art.EffectSprites;
using static Art.BuffIconFlame;

namespace Art;

/// <summary>
/// Effects around the hero while he is stunned, poisoned, frozen, burning, slowed, covered in slime or cursed.
/// </summary>
static class StatusEffects
{
    public static IEnumerable<Sprite> All =>
    [
        .. CreateAilment("fxStunned", DrawCirclingStars),
        .. CreateAilment("fxPoison", DrawPoisonBubbles),
        .. CreateEffect("fxFreezing", 4, DrawFallingFlakes, loops: true),
        .. CreateEffect("fxBurning", 4, DrawFlames, loops: true),
        .. CreateAilment("fxSlow", DrawSnail),
        .. CreateAilment("fxGooed", DrawGoo),
        .. CreateAilment("fxCurse", DrawCirclingSkulls),
    ];

    static void DrawCirclingStars(Pen pen, float time)
    {
        DrawCirclingParticles(time, count: 4, height: -112, (x, y, closeness) =>
        {
            var star = Star(x, y, 5, 18 + closeness * 4, 8 + closeness * 2, 3, time * 72);
            pen.FillShaded(star, Gold with { Gloss = 0 }, 2.6f);
        });
    }

    /// <summary>Draws bubbles that rise and swell until they burst.</summary>
    static void DrawPoisonBubbles(Pen pen, float time)
    {
        var poison = Tone.FromRgb(0x9fe03a, 0.9f);
        for (int i = 0; i < 6; i++)
        {
            float age = (time + i * 0.37f) % 1;
            float x = -75 + i * 30 + Sin(age * 6 + i) * 5;
            float y = 4 - 150 * age;
            float size = 9 + 15 * age;
            if (age < 0.8f)
            {
                pen.FillShaded(Circle(x, y, size), poison, 2.6f);
                continue;
            }

            for (int drop = 0; drop < 6; drop++)
            {
                var (sin, cos) = SinCos((drop + 0.6f * GetNoise(drop + i)) * PI / 3);
                float distance = 22 + 14 * GetNoise(drop + i + 3);
                var splash = Circle(x + cos * distance, y + sin * distance, 3 + 5 * GetNoise(drop + i + 7));
                pen.FillInside(splash, splash, drop % 2 == 0 ? poison.Base : poison.Light);
            }
        }
    }

    /// <summary>Draws large snowflakes that fall around the hero.</summary>
    static void DrawFallingFlakes(Pen pen, float time)
    {
        for (int i = 0; i < 6; i++)
        {
            float fall = (time + i * 0.37f) % 1;
            float x = -80 + i * 32 + Sin(fall * 2 * PI + i) * 8;
            float y = -158 + 166 * fall;
            float size = 24 * Pow(Sin(fall * PI), 0.6f);
            if (size < 9) continue;

            var flake = ElementalShapes.Snowflake(size).Rotate(fall * 120 + i * 20).Move(x, y);
            pen.DrawLine(flake, new SKColor(0xff3f86d0), 7);
            pen.Fill(flake, SKColors.White);
        }
    }

    /// <summary>Draws fires on the hero that flare up, climb and shrink again, one after another.</summary>
    static void DrawFlames(Pen pen, float time)
    {
        // The position, the size and the delay of each fire
        var fires = new[]
        {
            (34f, -84f, 0.52f, 0.1f), (-30f, -76f, 0.54f, 0.6f), (-52f, -14f, 0.72f, 0.3f), (50f, -8f, 0.76f, 0.8f),
            (0f, 10f, 0.86f, 0.05f),
        };
        foreach (var (x, y, size, delay) in fires)
        {
            float age = (time + delay) % 1;
            float flare = Sin(age * PI);
            float width = size * (0.7f + 0.3f * flare);
            float height = size * (0.4f + 0.6f * flare);
            pen.DrawAt(x, y - 22 * age, degrees: 0, width, height, () => DrawBlaze(pen, age));
        }
    }

    /// <summary>Draws chattering skulls that circle the hero and trail violet fire.</summary>
    static void DrawCirclingSkulls(Pen pen, float time)
    {
        var bone = Tone.FromRgb(0xc9a0f8);
        var pose = new Pose { Mouth = 0.52f + 0.3f * Cos(time * 4 * PI) };

        // The circle starts a bit later, so that no skull is ever exactly behind another one.
        DrawCirclingParticles(time + 0.125f, count: 3, height: -64, (x, y, closeness) =>
        {
            DrawTrailingFire(pen, x, y, closeness);
            pen.DrawRotated(x, y, x * 0.2f + closeness * 8, () =>
                pen.DrawScaled(0, 0, 0.33f + closeness * 0.05f, () =>
                    Skull.DrawSkull(pen, pose, bone, spark: new SKColor(0xffff7ce0))));
        });
    }

    /// <summary>
    /// Draws the fire behind a skull. Skulls in front of the hero move to the right, and those behind him to the left.
    /// </summary>
    static void DrawTrailingFire(Pen pen, float x, float y, float closeness)
    {
        foreach (var (size, color) in new[] { (1f, new SKColor(0xff7a35d8)), (0.6f, new(0xffe07cff)) })
        {
            var fire = new SKPath();
            for (int i = -1; i <= 1; i++)
            {
                var flame = ElementalShapes.Tongue(0, 0, 40 * size, (52 - 10 * Abs(i)) * size, 0);
                fire = fire.Union(flame.Rotate(closeness * (i * 28 - 66)));
            }

            FillWithoutOutline(pen, fire.Move(x, y), color);
        }
    }

    static IEnumerable<Sprite> CreateAilment(string name, Action<Pen, float> draw) =>
        CreateEffect(name, 4, (pen, time) => pen.DrawOutlined(() => draw(pen, time), 4.5f), loops: true);

    /// <summary>
    /// Draws particles on a ring around the hero, the rear ones first and smaller. <paramref name="draw"/> gets a
    /// position and the closeness, from -1 (rear) to 1 (front).
    /// </summary>
    static void DrawCirclingParticles(float time, int count, float height, Action<float, float, float> draw)
    {
        var positions = Enumerable.Range(0, count)
            .Select(i => SinCos((time / count + i / (float)count) * 2 * PI))
            .OrderBy(position => position.Cos);
        foreach (var (side, closeness) in positions)
            draw(side * 70, height + closeness * 16, closeness);
    }

    /// <summary>
    /// Draws a snail that crawls in front of the hero's feet: it stretches, and then pulls its tail forward.
    /// </summary>
    static void DrawSnail(Pen pen, float time)
    {
        var skin = Tone.FromRgb(0xc8d87a);
        var shell = Tone.FromRgb(0xb06fd0, 0.4f);
        float reach = 10 * Sin(time * 2 * PI);
        float pull = 9 * Cos(time * 2 * PI);
        float nod = 5 * Cos(time * 2 * PI);

        var body = Blob(
            -52 + pull, 34, -40 + pull, 20, 14, 16, 30 + reach, -6 + nod, 50 + reach, 0 + nod, 44 + reach, 32, 0, 35);
        pen.FillShaded(body, skin, 2.6f);
        foreach (float eye in new float[] { 34, 50 })
        {
            float tipX = eye + reach * 1.5f;
            float tipY = -28 + nod * 1.6f;
            pen.DrawLine(Curve(eye - 2 + reach, 0 + nod, tipX, tipY), skin.Base, 5);
            pen.FillShaded(Circle(tipX, tipY, 8), White, 2);
            pen.Fill(Circle(tipX + 2, tipY, 3.5f), Tone.Ink);
        }

        float shellX = -8 + reach * 0.3f;
        float shellY = -2 - pull * 0.5f;
        pen.FillShaded(Circle(shellX, shellY, 31), shell, 2.6f);
        var spiral = Curve(4, 25, -20, 14, -20, -10, 2, -19, 16, -4, 8, 10, -5, 5, -4, -4).Rotate(reach * 1.6f);
        pen.DrawLine(spiral.Move(shellX, shellY), shell.Line, 4);
    }

    /// <summary>Draws slime that hangs from the hero's shoulders and drips.</summary>
    static void DrawGoo(Pen pen, float time)
    {
        // Each drip becomes longer until its drop falls off.
        float Phase(int i) => (time + i * 0.39f) % 1;
        float Drip(int i) => 22 + 16 * GetNoise(i) + 40 * Phase(i);

        var slime = Tone.FromRgb(0x9a7fd8, 0.8f);
        var drips = Blob(
            -62, -104, -30, -128, 4, -120, 38, -130, 64, -102, 58, -82 + Drip(1) * 0.5f, 46, -86, 34, -84 + Drip(2),
            20, -84, 6, -86 + Drip(3) * 0.7f, -8, -86, -22, -84 + Drip(4), -36, -84, -52, -80 + Drip(5) * 0.6f);
        pen.FillShaded(drips, slime);

        foreach (var (i, x) in new[] { (2, 34f), (3, 6f), (4, -22f), (5, -52f) })
        {
            float fall = Phase(i);
            if (fall > 0.7f) continue;
            var drop = ElementalShapes.Tongue(x, 2 + 60 * fall, 19 - 8 * fall, 30, 0);
            pen.FillShaded(drop, slime with { Gloss = 0 }, 2.4f);
        }
    }
}
