namespace Art;

// The hero's weapons, as they appear in his hand.
public static partial class Icons
{
    /// <summary>The shortest reach of a trail. Without it, daggers would hardly leave one.</summary>
    const float minReach = 90;

    /// <summary>The scale of a weapon in the hero's hand, compared with its icon.</summary>
    const float heldScale = 1.08f;

    /// <summary>
    /// Returns the four sprites of a weapon: at rest, swinging, blurred by a fast swing, and glowing while charged. The
    /// hand is the origin, and the weapon points up. In a swing, it is mirrored, so that a scythe moves edge first.
    /// </summary>
    static IEnumerable<Sprite> CreateHeldWeapon(NumberedIcon weapon)
    {
        var grip = weapon.Drawing.Grip ?? new Joint(0, 44);
        var upright = weapon.Drawing.At(-grip.X, -grip.Y).Rotate(-grip.Degrees).Scale(heldScale / grip.Size);
        float reach = Max(minReach, -upright.Bounds.Top);
        var light = weapon.Drawing.MainTone.Light;
        Action<Pen>[] frames =
        [
            pen => pen.DrawOutlined(() => upright.Draw(pen)),
            pen =>
            {
                DrawSwingTrail(pen, reach * 1.08f, 44, light);
                pen.DrawOutlined(() => upright.Rotate(-4).Stretch(-0.94f, 1.08f).Draw(pen));
            },
            pen =>
            {
                DrawSwingTrail(pen, reach * 1.16f, 128, light);
                pen.DrawOutlined(() => upright.Stretch(-0.86f, 1.16f).Draw(pen));
            },
            pen =>
            {
                pen.DrawGlow(0, -reach * 0.6f, reach * 0.72f, light.WithAlpha(235));
                pen.DrawOutlined(() =>
                    upright.MapColors(Tone.Mix(light, Tone.Ink, 0.6f), light, SKColors.White).Draw(pen));
                (float X, float Y, float Size)[] sparks = [(-34, -0.95f, 13), (32, -0.62f, 10), (-30, -0.34f, 8)];
                foreach (var (x, y, size) in sparks)
                    pen.Fill(Star(x, y * reach, 4, size, size * 0.3f), SKColors.White);
            },
        ];
        return frames.Select((draw, frame) =>
            new Sprite($"weapon{weapon.Id}_{frame}", draw) { Sheet = $"weapon{weapon.Id}" });
    }

    /// <summary>
    /// Draws the blurred trail of a fast blade: an arc that starts at the blade, runs counterclockwise and tapers off.
    /// </summary>
    static void DrawSwingTrail(Pen pen, float reach, float degrees, SKColor color)
    {
        pen.Fill(CreateCrescent(1.05f, 0.38f, degrees), color.WithAlpha(190));
        pen.Fill(CreateCrescent(1.03f, 0.56f, degrees * 0.86f), Tone.Mix(color, SKColors.White, 0.45f).WithAlpha(220));
        pen.Fill(CreateCrescent(1.00f, 0.76f, degrees * 0.7f), SKColors.White);

        // Returns an arc that gets narrower towards its end. Its edges are given as fractions of the reach.
        SKPath CreateCrescent(float outerEdgeAt, float innerEdgeAt, float arcDegrees)
        {
            const int pointCount = 14;
            var outerEdge = new List<float>();
            var innerEdge = new List<float>();
            for (int i = 0; i < pointCount; i++)
            {
                float fraction = i / (pointCount - 1f);
                var (sin, cos) = SinCos(fraction * arcDegrees * PI / 180);
                float outerRadius = reach * outerEdgeAt * (1 - 0.04f * fraction);
                float width = reach * (outerEdgeAt - innerEdgeAt) * (1 - fraction * fraction);
                float innerRadius = outerRadius - width;

                // The inner edge leads back to the start.
                outerEdge.AddRange([-sin * outerRadius, -cos * outerRadius]);
                innerEdge.InsertRange(0, [-sin * innerRadius, -cos * innerRadius]);
            }

            return Poly(1, [.. outerEdge, .. innerEdge]);
        }
    }
}
