namespace Art.Ink;

/// <summary>Creates shapes with bumpy edges, such as wool, smoke, foam and treetops.</summary>
public static class BumpyEdge
{
    /// <summary>
    /// Returns the shape with a round bump every <paramref name="spacing"/> pixels along its edge. The bumps are at
    /// least <paramref name="minHeight"/> pixels high.
    /// </summary>
    public static SKPath WithBumps(this SKPath shape, float spacing, float minHeight)
    {
        using var edge = new SKPathMeasure(shape, forceClosed: true);
        int count = Math.Max(3, (int)Round(edge.Length / spacing));
        spacing = edge.Length / count;

        var bumps = new SKPathBuilder();
        for (int i = 0; i < count; i++)
        {
            edge.GetPosition(i * spacing, out var center);
            float radius = Max(minHeight, spacing * 0.56f) * (i % 2 == 0 ? 1 : 0.88f);
            bumps.AddOval(new SKRect(center.X - radius, center.Y - radius, center.X + radius, center.Y + radius));
        }

        return shape.Union(bumps.Detach().Simplify());
    }
}
