/*
 * Builds small sprites, most of them still and one, the bubble, animated. The drawing code keeps
 * no state between frames: the bubble works out its shape from the time it is given. Shapes are
 * laid out around the origin, and later fills cover earlier ones, so the order of the pen calls
 * matters.
 */
using static Art.Colors;
using static Art.EffectSprites;

namespace Art;

/// <summary>
/// Stars, snowflakes and bubbles, of which the game often shows many at once, and the shadow below objects.
/// </summary>
static class Particles
{
    public static IEnumerable<Sprite> All =>
    [
        CreateStillEffect("fxStar", pen =>
            pen.DrawOutlined(() => pen.FillShaded(Star(0, 0, 5, 42, 20, 6), Gold), 4.5f)),
        CreateStillEffect("fxSparkle", pen =>
        {
            pen.Fill(Star(0, 0, 4, 44, 9, 1), Yellow);
            pen.Fill(Star(0, 0, 4, 30, 8, 1), SKColors.White);
        }),
        CreateStillEffect("fxSnowflake", DrawSnowflake),
        .. CreateEffect("fxBubble", 7, DrawBubble),
        CreateStillEffect("fxShadow", pen => pen.DrawGroundShadow(0, 0, 100)),
    ];

    static void DrawSnowflake(Pen pen)
    {
        var flake = Circle(0, 0, 9);
        for (int arm = 0; arm < 6; arm++)
        {
            // An arm points up, with two twigs that fork at half its length, and is then turned
            // into place. Six arms at 60 degrees close the circle.
            flake = flake.Union(
                Limb(0, 0, 9, 0, -40, 9)
                    .Union(Limb(0, -20, 7, -13, -33, 7))
                    .Union(Limb(0, -20, 7, 13, -33, 7))
                    .Rotate(arm * 60));
        }

        // The blue copy has to come first, so that the white flake leaves only its lower right
        // edge visible.
        pen.Fill(flake.Move(2, 3), new SKColor(0xff7fb8ea));
        pen.Fill(flake, SKColors.White);
    }

    /// <summary>Draws a bubble that swells, trembles and bursts.</summary>
    static void DrawBubble(Pen pen, float time)
    {
        if (time < 0.7f)
        {
            float width = 1 + 0.07f * Sin(time * 14);
            float size = 92 * Min(1, 0.7f + time);
            // Multiplying one radius and dividing the other keeps the area constant while the
            // bubble trembles.
            var skin = Oval(0, 0, size * width, size / width);

            pen.Fill(skin, new SKColor(0x60c4ecff));
            pen.FillInside(skin, skin.Subtract(skin.Move(-9, -11)), new SKColor(0x907fb8f4));
            var highlight = Oval(-size * 0.42f, -size * 0.46f, size * 0.24f, size * 0.11f, -42);
            pen.FillInside(skin, highlight, SKColors.White.WithAlpha(230));
            pen.FillInside(skin, Circle(-size * 0.66f, -size * 0.1f, size * 0.06f), SKColors.White.WithAlpha(230));
            pen.DrawLine(skin, new SKColor(0xe0ffffff), 5);
            return;
        }

        // At time 0.7 this gives 93, just outside the full radius of 92, so the splashes start
        // where the skin was.
        float distance = (time - 0.6f) * 90 + 84;
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = SinCos(i * PI / 6 + 0.2f);
            var splash = Limb(cos * distance, sin * distance, 3, cos * (distance + 22), sin * (distance + 22), 1);
            pen.DrawLine(splash, new SKColor(0xffe8f8ff), 9 * (1.1f - time));
        }
    }
}
