namespace Art.Ink;

/// <summary>Creates shapes with ragged edges, such as fur, torn cloth, feathers and flames.</summary>
public static class TuftedEdge
{
    /// <summary>
    /// Returns the shape with a tuft every <paramref name="spacing"/> pixels along its edge. The tufts are up to
    /// <paramref name="maxHeight"/> pixels high, and <paramref name="slant"/> bends them along the edge, from -1 to 1.
    /// </summary>
    public static SKPath WithTufts(this SKPath shape, float spacing, float maxHeight, float slant = 0.4f)
    {
        using var edge = new SKPathMeasure(shape, forceClosed: true);
        int count = Math.Max(3, (int)Round(edge.Length / spacing));
        spacing = edge.Length / count;
        float outward = GetOutwardSign(shape, edge);

        var path = new SKPathBuilder();
        path.MoveTo(GetPoint(0, 0));

        for (int i = 0; i < count; i++)
        {
            float start = i * spacing;
            float tip = start + spacing * (0.5f + slant * 0.5f);
            float height = maxHeight * (i % 3 == 1 ? 0.65f : 1);

            path.QuadTo(GetPoint(start + spacing * (0.2f + slant * 0.15f), height * 0.55f), GetPoint(tip, height));
            path.QuadTo(
                GetPoint(start + spacing * (0.8f + slant * 0.15f), height * 0.45f), GetPoint(start + spacing, 0));
        }

        path.Close();
        return path.Detach();

        // Returns the point at a distance along the edge, and at a height above it.
        SKPoint GetPoint(float distance, float height)
        {
            edge.GetPositionAndTangent((distance + edge.Length) % edge.Length, out var point, out var direction);
            return new(point.X + direction.Y * outward * height, point.Y - direction.X * outward * height);
        }
    }

    /// <summary>
    /// Returns 1 if the edge runs clockwise around the shape, and -1 if not. Heights are multiplied by this value, so
    /// that the tufts always point outward.
    /// </summary>
    static float GetOutwardSign(SKPath shape, SKPathMeasure edge)
    {
        edge.GetPositionAndTangent(edge.Length * 0.37f, out var point, out var direction);
        return shape.Contains(point.X + direction.Y * 2, point.Y - direction.X * 2) ? -1 : 1;
    }
}
