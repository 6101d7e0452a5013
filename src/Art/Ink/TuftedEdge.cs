namespace Art.Ink;

/// <summary>Creates shapes with ragged edges, such as fur, torn cloth, feathers and flames.</summary>
public static class TuftedEdge
{
    /// <summary>
    /// Returns the shape with a tuft every <paramref name="step"/> pixels along its edge. The tufts are up to
    /// <paramref name="depth"/> pixels high, and <paramref name="sweep"/> bends them along the edge, from -1 to 1.
    /// </summary>
    public static SKPath WithTufts(this SKPath shape, float step, float depth, float sweep = 0.4f)
    {
        using var edge = new SKPathMeasure(shape, forceClosed: true);
        int count = Math.Max(3, (int)Round(edge.Length / step));
        step = edge.Length / count;
        float outward = GetOutwardSign(shape, edge);

        var path = new SKPathBuilder();
        path.MoveTo(GetPoint(0, 0));
        for (int i = 0; i < count; i++)
        {
            float start = i * step;
            float tip = start + step * (0.5f + sweep * 0.5f);
            float height = depth * (i % 3 == 1 ? 0.65f : 1);

            path.QuadTo(GetPoint(start + step * (0.2f + sweep * 0.15f), height * 0.55f), GetPoint(tip, height));
            path.QuadTo(GetPoint(start + step * (0.8f + sweep * 0.15f), height * 0.45f), GetPoint(start + step, 0));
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

    /// <summary>Returns 1 or -1, depending on the direction in which the edge runs around the shape.</summary>
    static float GetOutwardSign(SKPath shape, SKPathMeasure edge)
    {
        edge.GetPositionAndTangent(edge.Length * 0.37f, out var point, out var direction);
        return shape.Contains(point.X + direction.Y * 2, point.Y - direction.X * 2) ? -1 : 1;
    }
}
