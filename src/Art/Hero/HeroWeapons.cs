using static Art.Icons;

namespace Art;

/// <summary>The hero's weapons, as they appear in his hand.</summary>
static class HeroWeapons
{
    /// <summary>The shortest reach of the glow around a charged weapon, so that daggers glow as well.</summary>
    const float minGlowReach = 90;

    /// <summary>The distance between the hero's hand and the center of a swing, in pixels.</summary>
    const float armLength = 56;

    /// <summary>The scale of a weapon in the hero's hand, compared with its icon.</summary>
    const float heldScale = 1.08f;

    public static IEnumerable<Sprite> All => Weapons.SelectMany(CreateHeldWeapon);

    /// <summary>
    /// Returns the four sprites of a weapon: at rest, swinging, blurred by a fast swing, and glowing while charged. The
    /// hand is the origin, and the weapon points up. In a swing, it is mirrored, so that a scythe moves edge first.
    /// </summary>
    static IEnumerable<Sprite> CreateHeldWeapon(NumberedIcon weapon)
    {
        var grip = weapon.Drawing.Grip ?? new Joint(0, 44);
        var upright = weapon.Drawing.At(-grip.X, -grip.Y).Rotate(-grip.Degrees).Scale(heldScale / grip.Size);
        float reach = -upright.Bounds.Top;
        float glowReach = Max(minGlowReach, reach);
        var light = weapon.Drawing.MainTone.Light;
        Action<Pen>[] frames =
        [
            pen => pen.DrawOutlined(() => upright.Draw(pen)),
            pen =>
            {
                // The follow-through must not look like a second hit, so its trail is thin and pale.
                DrawSwingTrail(pen, reach * 1.1f, 80, 36, alpha: 180);
                pen.DrawOutlined(() => upright.Stretch(-0.92f, 1.1f).Draw(pen));
            },
            pen =>
            {
                DrawSwingTrail(pen, reach * 1.36f, 112, 92, alpha: 255);
                pen.DrawOutlined(() => upright.Stretch(-0.92f, 1.34f).Draw(pen));
            },
            pen =>
            {
                pen.DrawGlow(0, -glowReach * 0.6f, glowReach * 0.72f, light.WithAlpha(235));
                pen.DrawOutlined(() =>
                    upright.MapColors(Tone.Mix(light, Tone.Ink, 0.6f), light, SKColors.White).Draw(pen));
                (float X, float Y, float Size)[] sparks = [(-34, -0.95f, 13), (32, -0.62f, 10), (-30, -0.34f, 8)];
                foreach (var (x, y, size) in sparks)
                    pen.Fill(Star(x, y * glowReach, 4, size, size * 0.3f), SKColors.White);
            },
        ];
        return frames.Select((draw, frame) =>
            new Sprite($"weapon{weapon.Id}_{frame}", draw) { Sheet = $"weapon{weapon.Id}" });
    }

    /// <summary>
    /// Draws the trail of a fast blade: a crescent that starts at the blade, runs counterclockwise, and is widest near
    /// the blade. Its center is the hero's shoulder, since his whole arm swings.
    /// </summary>
    static void DrawSwingTrail(Pen pen, float reach, float degrees, float width, byte alpha)
    {
        pen.Fill(CreateCrescent(1), new SKColor(0xff4aa8ee).WithAlpha(alpha));
        pen.Fill(CreateCrescent(0.78f), new SKColor(0xffbdeaff).WithAlpha(alpha));
        pen.Fill(CreateCrescent(0.52f), SKColors.White.WithAlpha(alpha));

        SKPath CreateCrescent(float widthFraction)
        {
            const int pointCount = 18;
            float radius = reach + armLength;
            var outerEdge = new List<float>();
            var innerEdge = new List<float>();
            for (int i = 0; i < pointCount; i++)
            {
                float fraction = i / (pointCount - 1f);
                var (sin, cos) = SinCos(fraction * degrees * PI / 180);
                float taper = Min(1, 0.5f + 4 * fraction) * (1 - fraction);
                float innerRadius = radius - width * widthFraction * taper;

                // The inner edge leads back to the start.
                outerEdge.AddRange([-sin * radius, armLength - cos * radius]);
                innerEdge.InsertRange(0, [-sin * innerRadius, armLength - cos * innerRadius]);
            }

            return Poly(1, [.. outerEdge, .. innerEdge]);
        }
    }
}
