using static Art.EffectSprites;
using static Art.LightRays;

namespace Art;

/// <summary>The light around the hero's shield, hits that he blocks, and the magic shell that protects him.</summary>
static class ShieldEffects
{
    /// <summary>The colors of the light around the hero's shield, with the size of each layer.</summary>
    static readonly (float Size, SKColor Color)[] shieldLight =
        [(1, new(0xff0f9e98)), (0.74f, new(0xff7ff0e6)), (0.46f, SKColors.White)];

    public static IEnumerable<Sprite> All =>
    [
        .. CreateEffect("fxShield", 4, DrawShieldGlow, loops: true),
        .. CreateEffect("fxBlock", 5, DrawBlockedHit),
        .. CreateEffect("Spell_0", 4, DrawMagicShell, loops: true, sheet: "waves"),
    ];

    /// <summary>
    /// Draws the light around a raised shield: a ring that flashes up, gets thinner and breaks apart, and a glint that
    /// runs along it.
    /// </summary>
    static void DrawShieldGlow(Pen pen, float time)
    {
        float flash = (1 - time) * (1 - time);

        // The ring breaks at seven points.
        float gap = 44 * Max(0, time - 0.3f);
        var gaps = new SKPath();
        for (int i = 0; i < 7; i++) gaps = gaps.Union(Box(-gap, -180, gap, 0).Rotate(i * 360f / 7 + 20));

        foreach (var (size, color) in shieldLight)
        {
            // The ring is thickest at the front.
            float width = (16 + 30 * flash) * size;
            var ring = Circle(0, -width * 0.6f, 82 + 22 * time + width).Subtract(Circle(0, 0, 76 + 22 * time));
            pen.Fill(ring.Subtract(gaps), color);
        }

        var (sin, cos) = SinCos(-0.8f + 2 * time);
        foreach (var (size, color) in shieldLight)
        {
            float glint = (46 + 30 * flash) * size;
            pen.Fill(Star(100 * sin, -104 * cos, 4, glint, glint * 0.26f, 1), color);
        }
    }

    /// <summary>Draws splinters of light and a ring, which burst out where a hit meets the shield.</summary>
    static void DrawBlockedHit(Pen pen, float time)
    {
        float spread = Sqrt(time);
        foreach (var (size, color) in shieldLight)
        {
            DrawRays(pen, 14, 100 + 120 * spread + 20 * size, 0.95f * spread, 28 * (1.05f - time) * size, color);
            if (time > 0) pen.DrawLine(Circle(0, 0, 50 + 90 * spread), color, 26 * (1 - time) * size);
        }
    }

    /// <summary>
    /// Draws a shell of transparent hexagons around the hero. It pulsates, and a bright band runs over it.
    /// </summary>
    static void DrawMagicShell(Pen pen, float time)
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
}
