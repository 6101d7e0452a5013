namespace Art;

// The hero's weapons, as they appear in his hand.
public static partial class Icons
{
    /// <summary>The distance from the hand to the tip of a weapon, and the scale of its icon for that.</summary>
    const float Reach = 138;
    const float ArmSize = 1.08f;

    /// <summary>
    /// Returns the four sprites of a weapon: at rest, in a swing, as a blurred arc in the hit, and charged. The hand is
    /// the origin, and the weapon points up.
    /// </summary>
    static IEnumerable<Sprite> Held(NumberedIcon weapon)
    {
        var grip = weapon.Drawing.Grip ?? new Joint(0, 44);
        var upright = weapon.Drawing.At(-grip.X, -grip.Y).Rotate(-grip.Degrees).Scale(ArmSize / grip.Size);
        var light = weapon.Drawing.MainTone.Light;
        Action<Pen>[] frames =
        [
            pen => pen.DrawOutlined(() => upright.Draw(pen)),
            pen =>
            {
                DrawSweep(pen, Reach, 44, light);
                pen.DrawOutlined(() => upright.Rotate(-4).Stretch(0.94f, 1.08f).Draw(pen));
            },
            pen =>
            {
                DrawSweep(pen, Reach * 1.12f, 128, light);
                pen.DrawOutlined(() => upright.Stretch(0.86f, 1.16f).Draw(pen));
            },
            pen =>
            {
                pen.DrawGlow(0, -Reach * 0.6f, Reach * 0.72f, light.WithAlpha(235));
                pen.DrawOutlined(() =>
                    upright.MapColors(Tone.Mix(light, Tone.Ink, 0.6f), light, SKColors.White).Draw(pen));
                (float X, float Y, float Size)[] spots = [(-34, -0.95f, 13), (32, -0.62f, 10), (-30, -0.34f, 8)];
                foreach (var (x, y, size) in spots)
                    pen.Fill(Star(x, y * Reach, 4, size, size * 0.3f), SKColors.White);
            },
        ];
        return frames.Select((draw, frame) =>
            new Sprite($"weapon{weapon.Id}_{frame}", draw) { Sheet = $"weapon{weapon.Id}" });
    }

    /// <summary>Draws the blurred arc of a fast blade, clockwise behind it and with a soft end.</summary>
    static void DrawSweep(Pen pen, float reach, float degrees, SKColor color)
    {
        SKPath Sickle(float outer, float inner, float spread)
        {
            const int steps = 14;
            var xy = new float[steps * 4];
            for (int i = 0; i < steps; i++)
            {
                float t = i / (steps - 1f);
                var (sin, cos) = SinCos(t * spread * PI / 180);
                float distance = reach * outer * (1 - 0.04f * t);
                float near = distance - reach * (outer - inner) * (1 - t * t);
                xy[i * 2] = sin * distance;
                xy[i * 2 + 1] = -cos * distance;
                int back = steps * 2 - 1 - i;
                xy[back * 2] = sin * near;
                xy[back * 2 + 1] = -cos * near;
            }

            return Poly(1, xy);
        }

        pen.Fill(Sickle(1.05f, 0.38f, degrees), color.WithAlpha(190));
        pen.Fill(Sickle(1.03f, 0.56f, degrees * 0.86f), Tone.Mix(color, SKColors.White, 0.45f).WithAlpha(220));
        pen.Fill(Sickle(1.00f, 0.76f, degrees * 0.7f), SKColors.White);
    }
}
