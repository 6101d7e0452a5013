/*
 * Builds looping effects drawn around the hero from small drawing methods that take a pen and a
 * time from 0 to 1. Several go through CreateAilment, which puts one outline around the whole
 * drawing, while the others go straight to CreateEffect and get no such outline. Two helpers place
 * repeated particles, one on a ring and one in a rising column, and call back with a position and
 * a size or closeness; the callback only draws the shape. Nothing is remembered between calls:
 * positions follow from the time and the particle's index, so a frame can be drawn alone and comes
 * out the same.
 */
namespace Art;

static partial class Beasts
{
    /// <summary>
    /// Effects that circle the hero while he is stunned, poisoned, frozen, slowed or otherwise affected.
    /// </summary>
    static IEnumerable<Sprite> Ailments =>
    [
        .. CreateAilment("fxStunned", DrawCirclingStars),
        .. CreateAilment("fxPoison", DrawPoisonBubbles),
        .. CreateAilment("fxFreezing", DrawIceCrystals),
        .. CreateEffect("fxBurning", 4, DrawFlames, loops: true),
        .. CreateAilment("fxSlow", (pen, time) =>
            DrawCirclingParticles(time / 4, 1, -8, (x, y, closeness) => DrawSnail(pen, x, y, time))),
        .. CreateAilment("fxGooed", DrawGoo),
        .. CreateEffect("fxHaste", 4, DrawSpeedLines, loops: true),
        .. CreateEffect("fxDodge", 4, DrawDodgeWind, loops: true),
        .. CreateAilment("fxCurse", DrawCirclingSkulls),
        .. CreateEffect("fxShield", 4, DrawShieldGlow, loops: true),
    ];

    static void DrawCirclingStars(Pen pen, float time)
    {
        // The stars turn by 72 degrees per loop, which is the angle between two points of a
        // five-pointed star, so the last frame leads back to the first without a jump.
        DrawCirclingParticles(time, count: 4, height: -112, (x, y, closeness) =>
        {
            // Closeness changes the size: the outer radius is 14 at the rear, 18 at the sides and
            // 22 in front.
            var star = Star(x, y, 5, 18 + closeness * 4, 8 + closeness * 2, 3, time * 72);
            pen.FillShaded(star, gold with { Gloss = 0 }, 2.6f);
        });
    }

    static void DrawPoisonBubbles(Pen pen, float time)
    {
        DrawRisingParticles(time, count: 7, (x, y, size) =>
            pen.FillShaded(Circle(x, y, 15 * size), Tone.FromRgb(0x9fe03a, 0.8f), 2.6f));
    }

    static void DrawIceCrystals(Pen pen, float time)
    {
        // The reversed time makes the rising particles sink instead. The callback still uses the
        // original time for its rotation.
        DrawRisingParticles(time: 1 - time, count: 6, (x, y, size) =>
        {
            for (int arm = 0; arm < 3; arm++)
            {
                // Three needles through the center give a crystal with six arms. It looks the same
                // after 60 degrees, so one such turn per loop closes without a jump. Only the
                // length follows the size, not the thickness.
                var needle = Limb(-17 * size, 0, 7, 17 * size, 0, 7).Rotate(arm * 60 + time * 60).Move(x, y);
                pen.FillShaded(needle, Tone.FromRgb(0xc8f0ff), 2);
            }
        });
    }

    static void DrawFlames(Pen pen, float time)
    {
        var flames = new[]
        {
            (-50f, -26f, 0.62f, 0.3f), (46f, -18f, 0.7f, 0.6f), (0f, 6f, 0.8f, 0f), (-24f, -92f, 0.42f, 0.5f),
            (34f, -100f, 0.4f, 0.1f),
        };
        // The delay shifts each blaze within its cycle, so that they don't flicker in step. With a
        // delay of 0.6, time 0.7 becomes 0.3. Later entries are painted over earlier ones.
        foreach (var (x, y, size, delay) in flames)
            pen.DrawScaled(x, y, size, () => DrawBlaze(pen, (time + delay) % 1));
    }

    static void DrawSpeedLines(Pen pen, float time)
    {
        for (int i = 0; i < 9; i++)
        {
            float progress = (time + i * 0.37f) % 1;
            int side = i % 2 == 0 ? -1 : 1;
            // The remainder scatters the lines without random numbers, so each keeps its column in
            // all frames. For i = 3, 93 % 44 is 5, and the line is at x = 51 on the right.
            float x = side * (46 + i * 31 % 44);
            float y = -150 + progress * 190;
            // The length is zero at both ends of the way and 78 in the middle, which softens the
            // jump from the bottom back to the top.
            float height = 78 * Sin(progress * PI);
            pen.Fill(Limb(x, y, 11, x, y + height, 2), i % 3 == 0 ? SKColors.White : sky);
        }
    }

    static void DrawDodgeWind(Pen pen, float time)
    {
        for (int i = 0; i < 3; i++)
        {
            // The gusts are a third of a cycle apart. Each sways by up to 16 to either side in one
            // full sine period, so it ends where it began.
            float progress = (time + i / 3f) % 1;
            float angle = progress * 2 * PI;
            var gust = Tube.Create(
                -84, -50 - i * 42, 4, -30, -26 - i * 42, 15, 34, -28 - i * 42, 15, 84, -54 - i * 42, 3)
                .Move(Sin(angle) * 16, 0);
            pen.DrawLine(gust, new SKColor(0xb0ffffff), 2);
            pen.Fill(gust, new SKColor(0x90c8d8ff));
        }
    }

    static void DrawCirclingSkulls(Pen pen, float time)
    {
        var pose = new Pose { Mouth = 0.3f };
        var violet = Tone.FromRgb(0xb98af4);
        DrawCirclingParticles(time, count: 3, height: -64, (x, y, closeness) =>
            pen.DrawScaled(x, y, 0.3f + closeness * 0.05f, () => DrawSkull(pen, pose, violet, Tone.Ink)));
    }

    static IEnumerable<Sprite> CreateAilment(string name, Action<Pen, float> draw) =>
        CreateEffect(name, 4, (pen, time) => pen.DrawOutlined(() => draw(pen, time), 4.5f), loops: true);

    /// <summary>
    /// Draws particles on a ring around the hero, the rear ones first and smaller. <paramref name="draw"/> gets a
    /// position and the closeness, from -1 (rear) to 1 (front).
    /// </summary>
    static void DrawCirclingParticles(float time, int count, float height, Action<float, float, float> draw)
    {
        // During one loop each particle moves only to the place of the next one, a turn of 1 /
        // count. As they look alike, the loop closes. With 4 particles at time 0, the cosines are
        // 1, 0, -1 and 0, so the third is drawn first and the first one last, on top.
        var positions = Enumerable.Range(0, count)
            .Select(i => SinCos((time / count + i / (float)count) * 2 * PI))
            .OrderBy(position => position.Cos);
        foreach (var (side, closeness) in positions)
            draw(side * 70, height + closeness * 16, closeness);
    }

    static void DrawRisingParticles(float time, int count, Action<float, float, float> draw)
    {
        for (int i = 0; i < count; i++)
        {
            float progress = (time + i * 0.37f) % 1;
            // Particles are left out near both ends of their way, roughly below 0.06 and above
            // 0.94. This hides the moment when they jump from the top back to the ground.
            if (Sin(progress * PI) > 0.2f)
            {
                int side = i % 2 == 0 ? -1 : 1;
                // The side alternates, and the remainder gives each particle its own distance: for
                // i = 2, 58 % 50 is 8, so it rises at x = -26. The last term lets it sway by up to
                // 6.
                float x = side * (18 + i * 29 % 50) + Sin(progress * 6 + i) * 6;
                float y = 10 - progress * 170;
                float size = Sin(progress * PI) * (0.7f + 0.4f * GetNoise(i));
                draw(x, y, size);
            }
        }
    }

    static void DrawSnail(Pen pen, float x, float y, float time)
    {
        var skin = Tone.FromRgb(0xc8d87a);
        // Only the points at the head and the eyes add this value, so the snail stretches and
        // shrinks by 5 while its tail and shell stay in place.
        float reach = 5 * Sin(time * 2 * PI);
        var body = Blob(
            x - 42, y + 24, x - 34, y + 10, x + 20, y + 8, x + 36 + reach, y - 14,
            x + 52 + reach, y - 6, x + 44 + reach, y + 22);
        pen.FillShaded(body, skin, 2.6f);
        foreach (float eye in new float[] { 38, 52 })
        {
            pen.DrawLine(Curve(x + eye - 3 + reach, y - 10, x + eye + reach, y - 30), skin.Base, 5);
            pen.FillShaded(Circle(x + eye + reach, y - 32, 6), White, 2);
        }

        // The shell comes after the body, because it must cover the snail's back.
        pen.FillShaded(Circle(x - 4, y - 8, 28), Tone.FromRgb(0xb06fd0, 0.4f), 2.6f);
        var spiral = Curve(x - 4, y + 8, x - 20, y - 4, x - 8, y - 22, x + 8, y - 12, x, y - 2);
        pen.DrawLine(spiral, Tone.FromRgb(0xb06fd0).Line, 4);
    }

    /// <summary>Draws slime that hangs from the hero's shoulders and drips.</summary>
    static void DrawGoo(Pen pen, float time)
    {
        // Returns the length of a drip. The noise gives each one a fixed length of its own, and
        // the sine moves it by up to 9 in a separate phase. Larger y values are lower, so adding
        // the length pulls a point down.
        float Drip(int i) => 30 + 26 * GetNoise(i) + 9 * Sin((time + i * 0.3f) * 2 * PI);

        var slime = Tone.FromRgb(0x9a7fd8, 0.8f);
        var drips = Blob(
            -62, -104, -30, -128, 4, -120, 38, -130, 64, -102, 58, -82 + Drip(1) * 0.5f, 46, -86, 34, -84 + Drip(2),
            20, -84, 6, -86 + Drip(3) * 0.7f, -8, -86, -22, -84 + Drip(4), -36, -84, -52, -80 + Drip(5) * 0.6f);
        pen.FillShaded(drips, slime);
        // A loose drop falls from y = -40 to 6 while its radius shrinks from 8 to 4. Halfway it is
        // at -17 with radius 6.
        pen.FillShaded(Circle(-24, -40 + 46 * time, 8 * (1 - time * 0.5f)), slime, 2.4f);
    }

    /// <summary>Draws the light in front of a raised shield.</summary>
    static void DrawShieldGlow(Pen pen, float time)
    {
        float beat = Sin(time * 2 * PI) * 5;

        var layers = new[]
        {
            (34f, new SKColor(0x805ab4ff)), (22f, new SKColor(0xc0a8e4ff)), (9f, SKColors.White),
        };
        // The layers go from wide and translucent to narrow and white. In another order, the wide
        // ones would cover the bright core.
        foreach (var (halfWidth, color) in layers)
        {
            var arc = Tube.Create(
                -112 - beat, 16, 3, -72, -42, halfWidth * 0.8f, 0, -68 - beat, halfWidth,
                72, -42, halfWidth * 0.8f, 112 + beat, 16, 3);
            pen.Fill(arc, color);
        }

        // The middle star sits 16 higher than the outer two, which follows the arc. The outer
        // radius swings between 8 and 22, each star in its own phase.
        for (int i = -1; i <= 1; i++)
            pen.Fill(Star(i * 58, -62 + Abs(i) * 16, 4, 15 + 7 * Sin((time + i * 0.3f) * 2 * PI), 4), SKColors.White);
    }
}
