namespace Art;

/// <summary>Shapes with curved edges, and shapes of fur, spikes, flames and leaves.</summary>
static class Outlines
{
    /// <summary>
    /// Returns a tooth, claw or icicle that points down from (x, y). With a negative length, it points up.
    /// </summary>
    public static SKPath Spike(float x, float y, float halfWidth, float length, float slant = 0) =>
        Poly(2, x - halfWidth, y, x + halfWidth, y, x + slant, y + length);

    /// <summary>
    /// Returns a shape with sharp corners and curved edges. The numbers are x and y of a corner, then x and y of the
    /// control point of the next edge, and so on.
    /// </summary>
    public static SKPath CurvedPoly(params ReadOnlySpan<float> xy)
    {
        var path = new SKPathBuilder();
        path.MoveTo(xy[0], xy[1]);
        for (int i = 2; i < xy.Length; i += 4)
            path.QuadTo(xy[i], xy[i + 1], xy[(i + 2) % xy.Length], xy[(i + 3) % xy.Length]);
        path.Close();
        return path.Detach();
    }

    /// <summary>
    /// Returns an oval of fur. Each side has <paramref name="tufts"/> tufts of hair, which are flat at the top and
    /// stand out by up to <paramref name="depth"/> at the bottom.
    /// </summary>
    public static SKPath Fur(float x, float y, float halfWidth, float halfHeight, int tufts, float depth)
    {
        (float X, float Y) Around(float angle, float reach, float bulge = 1) =>
            (Sin(angle * PI) * (halfWidth * bulge + reach), -Cos(angle * PI) * (halfHeight * bulge + reach));

        var side = new List<(float X, float Y)> { Around(0, 0) };
        for (int i = 0; i < tufts; i++)
        {
            float from = 0.12f + i * 0.88f / tufts;
            float step = 0.88f / tufts;
            float height = depth * (0.3f + 0.9f * from);
            float tip = from + step * 0.95f;
            bool isFirst = i == 0;
            bool isLast = i == tufts - 1;

            // Tuft
            side.Add(isFirst ? Around(tip / 2, 0, 1 / Cos(tip * PI / 2)) : Around(from + step * 0.45f, height * 0.9f));
            side.Add(Around(tip, height * 1.3f));
            if (isLast) break;

            // Gap before the next tuft
            side.Add(Around(from + step * 0.9f, 0));
            side.Add(Around(from + step, -height * 0.25f));
        }

        var otherSide = side.Skip(1).SkipLast(1).Reverse().Select(point => (X: -point.X, point.Y));
        return CurvedPoly([.. side.Concat(otherSide).SelectMany(point => new[] { x + point.X, y + point.Y })]);
    }

    /// <summary>Returns one flame or puff of steam above (x, y), bent sideways by <paramref name="sway"/>.</summary>
    public static SKPath Flame(float x, float y, float halfWidth, float height, float sway) => CurvedPoly(
        x + sway, y - height, x + halfWidth * 0.2f + sway * 0.2f, y - height * 0.66f,
        x + halfWidth * 0.95f, y - height * 0.42f, x + halfWidth * 1.25f, y + halfWidth * 0.25f,
        x, y + halfWidth * 0.7f, x - halfWidth * 1.4f, y + halfWidth * 0.5f,
        x - halfWidth * 0.85f, y - height * 0.3f, x - halfWidth * 0.1f + sway * 0.2f, y - height * 0.5f);

    /// <summary>Returns a leaf that points up from the origin.</summary>
    public static SKPath Leaf(float length, float halfWidth) =>
        CurvedPoly(0, 0, halfWidth * 1.6f, -length * 0.45f, 0, -length, -halfWidth * 1.6f, -length * 0.45f);
}
