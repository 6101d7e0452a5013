namespace Art.Ink;

/// <summary>Creates the shapes of fire, lightning, wind and snow.</summary>
public static class ElementalShapes
{
    /// <summary>
    /// Returns a fire with five tongues that stands at (x, y). Each tongue rises and falls once while <paramref
    /// name="time"/> goes from 0 to 1, so that the animation loops.
    /// </summary>
    public static SKPath Fire(float x, float y, float halfWidth, float height, float time)
    {
        var fire = Oval(x, y, halfWidth * 0.9f, halfWidth * 0.3f);
        for (int i = -2; i <= 2; i++)
        {
            float phase = (time + i * 0.39f) * 2 * PI;
            float reach = height * (1 - Abs(i) * 0.17f) * (0.72f + 0.28f * Sin(phase));
            float sway = Cos(phase) * halfWidth * 0.34f - i * halfWidth * 0.1f;
            fire = fire.Union(Tongue(x + i * halfWidth * 0.36f, y, halfWidth * 0.74f, reach, sway));
        }

        return fire;
    }

    /// <summary>
    /// Returns a tongue of fire that rises from (x, y) to a thin tip. <paramref name="sway"/> bends the tip sideways,
    /// and the middle to the other side.
    /// </summary>
    public static SKPath Tongue(float x, float y, float width, float height, float sway) => Tube.Create(
        x, y, width,
        x - sway * 0.35f, y - height * 0.42f, width * 0.72f,
        x + sway * 0.3f, y - height * 0.78f, width * 0.26f,
        x + sway, y - height, 0);

    /// <summary>
    /// Returns a wisp of fire around (x, y) that has torn off the tip of a flame. It is pointed at both ends, and
    /// <paramref name="sway"/> bends the upper one sideways.
    /// </summary>
    public static SKPath Wisp(float x, float y, float width, float sway) =>
        Tube.Create(x, y + width, 0, x, y, width, x + sway, y - width * 1.6f, 0);

    /// <summary>
    /// Returns a jagged arc of lightning between two points. It has a corner about every <paramref name="spacing"/>
    /// pixels, and each <paramref name="seed"/> gives a different path. The arc tapers to the fraction <paramref
    /// name="endWidth"/> of its <paramref name="width"/>.
    /// </summary>
    public static SKPath Arc(
        float startX, float startY, float endX, float endY, float width, int seed, float spacing = 30,
        float endWidth = 0.15f)
    {
        // The arc is drawn downwards and then rotated.
        float length = SKPoint.Distance(new(startX, startY), new(endX, endY));
        int count = Math.Max(3, (int)Round(length / spacing));
        float[] edge = new float[(count + 1) * 4];
        for (int i = 0; i <= count; i++)
        {
            float progress = i / (float)count;
            float halfWidth = width / 2 * (1 - progress * (1 - endWidth));
            float x = 0;
            float y = progress * length;

            bool isEnd = i == 0 || i == count;
            if (!isEnd)
            {
                int side = i % 2 == 0 ? 1 : -1;
                x = side * spacing * (0.15f + 0.6f * GetNoise(seed * 31 + i));
                y += spacing * (GetNoise(seed * 17 + i) - 0.5f) * 0.6f;
            }

            // The left edge runs down, and the right one back up.
            edge[i * 2] = x - halfWidth;
            edge[i * 2 + 1] = y + halfWidth * 0.25f;
            edge[^(i * 2 + 2)] = x + halfWidth;
            edge[^(i * 2 + 1)] = y - halfWidth * 0.25f;
        }

        float degrees = Atan2(endY - startY, endX - startX) * 180 / PI - 90;
        return Poly(1, edge).Rotate(degrees).Move(startX, startY);
    }

    /// <summary>
    /// Returns a gust of wind that runs almost halfway around (0, 0), from <paramref name="startAngle"/> in radians. It
    /// is wider at the front than at the back, and rises a little.
    /// </summary>
    public static SKPath CirclingGust(float startAngle, float radius, float width)
    {
        const int pointCount = 8;
        var points = new float[pointCount * 3];
        for (int i = 0; i < pointCount; i++)
        {
            float progress = i / (pointCount - 1f);
            var (sin, cos) = SinCos(startAngle + progress * 2.5f);
            points[i * 3] = cos * radius;
            points[i * 3 + 1] = sin * radius * 0.3f - progress * 16;
            points[i * 3 + 2] = width * (0.62f + 0.38f * sin) * Sin(Pow(progress, 1.5f) * PI);
        }

        return Tube.Create(points);
    }

    /// <summary>Returns a snowflake with six thick arms, which stay visible at a small size.</summary>
    public static SKPath Snowflake(float radius)
    {
        var arm = Limb(0, 0, 0.24f, 0, -0.9f, 0.22f)
            .Union(Limb(0, -0.46f, 0.18f, -0.33f, -0.78f, 0.17f))
            .Union(Limb(0, -0.46f, 0.18f, 0.33f, -0.78f, 0.17f));
        return Enumerable.Range(0, 6)
            .Aggregate(new SKPath(), (flake, number) => flake.Union(arm.Rotate(number * 60)))
            .Scale(radius);
    }
}
