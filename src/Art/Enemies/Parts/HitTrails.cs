namespace Art;

/// <summary>The light trails that show where a weapon or a claw has hit.</summary>
static class HitTrails
{
    static readonly SKColor trailColor = new(0xc0fff6dc);

    /// <summary>
    /// Draws the trail of an attack around (x, y): a broad one for a weapon or a fist, or three thin ones for claws.
    /// </summary>
    public static void DrawArc(Pen pen, int side, float x, float y, float tipX, float tipY, bool claws)
    {
        float endAngle = Atan2(tipY - y, tipX - x) - side * 0.07f;
        float radius = SKPoint.Distance(new(x, y), new(tipX, tipY));
        if (claws)
        {
            foreach (int offset in new[] { -15, 0, 15 })
                DrawLine(angleStep: 0.22f, widthStep: 1.8f, getDistance: _ => radius + offset);
        }
        else
        {
            DrawLine(angleStep: 0.2f, widthStep: radius * 0.055f, getDistance: i => radius * (0.72f + 0.024f * i));
        }

        // Draws a line that gets wider towards the tip. The distance of each point is measured from (x, y).
        void DrawLine(float angleStep, float widthStep, Func<int, float> getDistance)
        {
            const int lastPoint = 5;
            var points = new List<float>();
            for (int i = 0; i <= lastPoint; i++)
            {
                var (sin, cos) = MathF.SinCos(endAngle - side * (lastPoint - i) * angleStep);
                float distance = getDistance(i);
                points.AddRange([x + cos * distance, y + sin * distance, i * widthStep]);
            }

            var trail = Tube.Create([.. points]);
            pen.FillInside(trail, trail, trailColor);
        }
    }

    /// <summary>
    /// Draws straight lines on both sides of a weapon, <paramref name="gap"/> pixels away from its middle. Its tip is
    /// at (x, y), and <paramref name="grip"/> is its angle.
    /// </summary>
    public static void DrawStraightLines(Pen pen, float x, float y, float grip, float length, float gap)
    {
        pen.DrawRotated(x, y, grip, () =>
        {
            foreach (int side in Sides)
            {
                var longLine = Tube.Create(side * gap, length * 0.16f, 10, side * (gap + 4), length * 0.8f, 1);
                pen.FillInside(longLine, longLine, trailColor);
                var shortLine = Tube.Create(
                    side * (gap + 16), length * 0.34f, 7, side * (gap + 20), length * 0.72f, 1);
                pen.FillInside(shortLine, shortLine, trailColor);
            }
        });
    }
}
