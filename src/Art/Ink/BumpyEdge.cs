namespace Art.Ink;

/// <summary>Creates shapes with bumpy edges, such as wool, smoke, foam and treetops.</summary>
public static class BumpyEdge
{
    /// <summary>
    /// Returns the shape with a round bump every <paramref name="step"/> pixels along its edge. The bumps are <paramref
    /// name="depth"/> pixels high.
    /// </summary>
    public static SKPath WithBumps(this SKPath shape, float step, float depth)
    {
        using var measure = new SKPathMeasure(shape, forceClosed: true);
        int count = Math.Max(3, (int)Round(measure.Length / step));
        step = measure.Length / count;
        var bumps = new SKPathBuilder();
        for (int i = 0; i < count; i++)
        {
            measure.GetPosition(i * step, out var at);
            float radius = Max(depth, step * 0.56f) * (i % 2 == 0 ? 1 : 0.88f);
            bumps.AddOval(new SKRect(at.X - radius, at.Y - radius, at.X + radius, at.Y + radius));
        }

        return shape.Union(bumps.Detach().Simplify());
    }
}
