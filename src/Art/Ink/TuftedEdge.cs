namespace Art.Ink;

/// <summary>Creates shapes with ragged edges, such as fur, torn cloth, feathers and flames.</summary>
public static class TuftedEdge
{
    /// <summary>
    /// Returns the shape with a tuft every <paramref name="step"/> pixels along its edge. The tufts are <paramref
    /// name="depth"/> pixels high, and <paramref name="sweep"/> bends them along the edge, from -1 to 1.
    /// </summary>
    public static SKPath WithTufts(this SKPath shape, float step, float depth, float sweep = 0.4f)
    {
        using var measure = new SKPathMeasure(shape, forceClosed: true);
        int count = Math.Max(3, (int)Round(measure.Length / step));
        step = measure.Length / count;
        float outward = Outward(shape, measure);
        SKPoint Edge(float at, float height)
        {
            measure.GetPositionAndTangent((at + measure.Length) % measure.Length, out var point, out var way);
            return new(point.X + way.Y * outward * height, point.Y - way.X * outward * height);
        }

        var path = new SKPathBuilder();
        path.MoveTo(Edge(0, 0));
        for (int i = 0; i < count; i++)
        {
            float start = i * step;
            float tall = depth * (i % 3 == 1 ? 0.65f : 1);
            float tip = start + step * (0.5f + sweep * 0.5f);
            path.QuadTo(Edge(start + step * (0.2f + sweep * 0.15f), tall * 0.55f), Edge(tip, tall));
            path.QuadTo(Edge(start + step * (0.8f + sweep * 0.15f), tall * 0.45f), Edge(start + step, 0));
        }

        path.Close();
        return path.Detach();
    }

    static float Outward(SKPath shape, SKPathMeasure measure)
    {
        measure.GetPositionAndTangent(measure.Length * 0.37f, out var point, out var way);
        return shape.Contains(point.X + way.Y * 2, point.Y - way.X * 2) ? -1 : 1;
    }
}
