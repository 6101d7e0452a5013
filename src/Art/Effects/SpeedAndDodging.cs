using static Art.Colors;
using static Art.EffectSprites;

namespace Art;

/// <summary>The wind around the hero while he runs fast or dodges attacks.</summary>
static class SpeedAndDodging
{
    public static IEnumerable<Sprite> All =>
    [
        .. CreateEffect("fxHaste", 4, DrawSpeedLines, loops: true),
        .. CreateEffect("fxDodge", 4, DrawDodgeWind, loops: true),
        .. CreateEffect("derivavir", 4, (pen, time) =>
            DrawAirstream(pen, time, new(0xff8fd8ff), SKColors.White), loops: true, sheet: "waves"),
        .. CreateEffect("derivavir2", 4, (pen, time) =>
            DrawAirstream(pen, time, Orange, Yellow), loops: true, sheet: "waves"),
    ];

    /// <summary>Draws arrowheads that shoot up on both sides of the hero and leave streaks behind.</summary>
    static void DrawSpeedLines(Pen pen, float time)
    {
        const int arrowCount = 2;
        foreach (int side in Sides)
        {
            for (int i = 0; i < arrowCount; i++)
            {
                // Each arrowhead takes the place of the next one while the animation plays once. Those on the right are
                // half a step behind.
                float rise = (time + i + (side > 0 ? 0.5f : 0)) / arrowCount % 1;

                // An arrowhead appears quickly, and then gets smaller on its way up.
                float size = Min(0.5f + rise * 4, 1.25f - rise * 0.75f);
                float x = side * (74 - 8 * rise);
                float y = 14 - rise * 190;
                foreach (var (offset, length) in new[] { (-15f, 46f), (2f, 74f), (17f, 36f) })
                {
                    float tail = length * Min(1, rise * 3);
                    var streak = Poly(1, -4, 12, 4, 12, 0, 12 + tail).Move(offset, 0).Scale(size).Move(x, y);
                    pen.Fill(streak, offset == 2 ? SKColors.White : Sky);
                }

                var arrowhead = Poly(3, 0, -20, 27, 8, 27, 26, 0, 0, -27, 26, -27, 8).Scale(size).Move(x, y);
                pen.DrawLine(arrowhead, new SKColor(0xff2f7fd0), 7 * size);
                pen.Fill(arrowhead, IceLight);
            }
        }
    }

    /// <summary>Draws a whirlwind of three rings that turns around the hero.</summary>
    static void DrawDodgeWind(Pen pen, float time)
    {
        for (int ring = 0; ring < 3; ring++)
        {
            // Each ring consists of two equal gusts, so that the animation repeats after half a turn.
            foreach (int half in new[] { 0, 1 })
            {
                float start = (time + half + ring * 0.3f) * PI;
                float radius = 96 - ring * 13;
                float y = -26 - ring * 52;
                pen.Fill(ElementalShapes.CirclingGust(start, radius, 24).Move(0, y), new SKColor(0xd07cb8e8));
                pen.Fill(ElementalShapes.CirclingGust(start, radius, 13).Move(0, y), SKColors.White);
            }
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
}
