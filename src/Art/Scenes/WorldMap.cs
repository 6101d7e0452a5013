/*
 * Offers one sprite for each area of the world map and paints the area when that sprite is drawn.
 * DrawMapArea sets up the colors, the clip and a seeded generator, then calls the painting steps
 * from back to front. They share the generator, so the number and order of random calls in one
 * step decide what the later ones get. The clearing step also fills a list of circles, which the
 * props step reads to keep nodes and trails free. Positions come from WorldMapLayout, whose y goes
 * up, and are negated for the canvas.
 */
using static Art.Brushes;
using static Art.ExistingSprites;

namespace Art;

/// <summary>The world map: six areas above each other, connected by one winding road.</summary>
static class WorldMap
{
    const float mapWidth = WorldMapLayout.AreaWidth;
    const float mapHeight = WorldMapLayout.AreaHeight;

    /// <summary>
    /// Ordered from the bottom of the map to the top, with the index as the area number in
    /// WorldMapLayout. A name that is listed more than once, such as marsh_reeds, is picked more
    /// often.
    /// </summary>
    static readonly MapArea[] mapAreas =
    [
        new(
            0x9cca62, 0xe8d0a4,
            ["hills_tree_round", "hills_tree_wide", "hills_tree_tall", "hills_hut"],
            ["hills_bush", "hills_mushrooms", "rock", "hills_totem", "hills_bush"]),
        new(
            0x468a7c, 0xa8c0b4,
            ["forest_tree_fir", "forest_tree_old", "forest_tree_fir"],
            ["forest_mushrooms", "forest_rune", "forest_lantern", "rock"]),
        new(
            0x6a5c96, 0xb8a8d4,
            ["caverns_stalagmite", "caverns_crystals_pink", "caverns_crystals_blue"],
            ["caverns_cart", "rock", "caverns_crystals_blue", "caverns_stalagmite"]),
        new(
            0x7f9a4a, 0xc8b48c,
            ["marsh_willow", "marsh_hut", "marsh_willow"],
            ["marsh_reeds", "marsh_reeds", "rock", "marsh_reeds"]),
        new(
            0xc8b088, 0xf0dcb0,
            ["castle_column", "castle_armour", "hills_tree_round", "fountain_0"],
            ["barrel", "crate", "hills_bush", "rock"]),
        new(
            0x4a3e60, 0x8f80a8,
            ["dark_column", "dark_gargoyle", "forest_tree_old"],
            ["dark_cage", "bones", "graves_tomb", "rock"]),
    ];

    /// <summary>
    /// The colors of an area on the map, and the sprites on it: <paramref name="Large"/> contains the sprites that need
    /// much space.
    /// </summary>
    sealed record MapArea(uint Ground, uint Road, string[] Large, string[] Small);

    public static IEnumerable<Sprite> Areas => Enumerable.Range(0, mapAreas.Length).Select(area =>
        new Sprite($"worldMap_{area}", pen => DrawMapArea(pen, area)) { Sheet = $"worldMap_{area}" });

    static void DrawMapArea(Pen pen, int areaIndex)
    {
        var area = mapAreas[areaIndex];
        // The seed depends only on the area, so its scenery doesn't change from one drawing to the
        // next.
        var random = new SeededRandom(areaIndex + 40);
        var ground = Tone.FromRgb(area.Ground);
        var road = Tone.FromRgb(area.Road);

        pen.Canvas.Save();
        pen.Canvas.ClipRect(new SKRect(0, -mapHeight, mapWidth, 0));
        pen.Canvas.DrawColor(ground.Base);
        DrawGroundStains(pen, random, ground);
        // The topmost area has no next one, so its ground continues to the edge.
        if (areaIndex + 1 < mapAreas.Length) DrawNextArea(pen, random, Tone.FromRgb(mapAreas[areaIndex + 1].Ground));

        // Circles without trees and other things. As on the map itself, their y goes up.
        var clearings = new List<(float X, float Y, float Radius)>();
        foreach (var node in WorldMapLayout.NodesBesideRoad.Where(node => node.Area == areaIndex))
            DrawClearing(pen, random, node, ground, road, clearings);
        // Drawn after the clearings, so that the road covers the ends of trails that start at its
        // nodes.
        DrawMapRoad(pen, ground, road);
        DrawMapProps(pen, random, area, clearings);
        pen.Canvas.Restore();
    }

    static void DrawGroundStains(Pen pen, SeededRandom random, Tone ground)
    {
        for (int i = 0; i < 90; i++)
        {
            // The order of these random calls is part of the result: swapping two of them moves
            // the stains and changes the rest of the area.
            float x = random.Between(0, mapWidth);
            float y = -random.Between(150, mapHeight - 150);
            float halfWidth = random.Between(80, 220);
            float halfHeight = random.Between(30, 80);
            var color = random.Pick(ground.Light, ground.Shade).WithAlpha(40);
            DrawStain(pen, random, x, y, halfWidth, halfHeight, color);
        }
    }

    /// <summary>Draws the ground of the next area at the upper edge, with a soft border.</summary>
    static void DrawNextArea(Pen pen, SeededRandom random, Tone ground)
    {
        var edge = Dab(random, mapWidth / 2, -mapHeight - 250, 1100, 330, pointCount: 22, roughness: 0.05f);
        DrawBlurred(pen, edge.Move(0, 14), Tone.Ink.WithAlpha(90), 12);
        pen.Fill(edge, ground.Base);
    }

    /// <summary>Draws a clearing for a map node beside the road, and the trail that leads to it.</summary>
    static void DrawClearing(
        Pen pen, SeededRandom random, (int Node, int Area, float X, float Y, int TrailFrom) node, Tone ground,
        Tone road, List<(float X, float Y, float Radius)> clearings)
    {
        // The circle is centered 70 pixels below the node. For node 0 at (690, 410), no prop may
        // stand within 190 pixels of (690, 340).
        clearings.Add((node.X, node.Y - 70, 190));
        bool isHidden = node.TrailFrom < 0;
        if (!isHidden)
        {
            float[] points = CreateTrail(node.TrailFrom, node.Node, node.Area);
            // The trail has canvas coordinates, so y is negated again to match the other circles.
            for (int i = 0; i < points.Length; i += 2) clearings.Add((points[i], -points[i + 1], 100));
            var trail = Curve(points);
            pen.DrawLine(trail.Move(0, 6), ground.Shade, 62);
            pen.DrawLine(trail, road.Base, 50);
        }

        // Drawn over the end of the trail, so the trail seems to run into the glade.
        var glade = Dab(random, node.X, 50 - node.Y, 150, 74, pointCount: 16, roughness: 0.06f);
        if (!isHidden) pen.Fill(glade.Move(0, 7), ground.Shade);
        pen.Fill(glade, road.Base.WithAlpha(isHidden ? (byte)70 : (byte)255));
    }

    /// <summary>Returns the points of a curved trail from one map node to another.</summary>
    static float[] CreateTrail(int fromNode, int toNode, int areaIndex)
    {
        const float bend = 0.16f;
        const int steps = 12;
        var from = WorldMapLayout.GetNodePosition(fromNode);
        var to = WorldMapLayout.GetNodePosition(toNode);
        float dx = to.X - from.X;
        float dy = to.Y - from.Y;
        var points = new List<float>();

        for (int i = 0; i <= steps; i++)
        {
            float fraction = i / (float)steps;
            // 0 at both nodes and 0.16 halfway, so the trail meets the nodes exactly and bends
            // most in the middle.
            float sideways = bend * Sin(fraction * PI);
            // Shifts the point at a right angle to the straight line. From node 60 to 47, dx is
            // 310 and dy is -130, so the midpoint (1075, 1705) moves to about (1096, 1755) in map
            // coordinates.
            points.Add(from.X + dx * fraction - dy * sideways);
            // Node positions count from the bottom of the whole map, so the height of the areas
            // below is taken off.
            points.Add(areaIndex * mapHeight - from.Y - dy * fraction - dx * sideways);
        }

        return [.. points];
    }

    static void DrawMapRoad(Pen pen, Tone ground, Tone road)
    {
        const int pointsPerArea = 32;
        var points = new List<float>();
        // One point below the area and one above it, at -64 and 2112 pixels, let the road run past
        // both edges. Its x repeats with each area, so neighboring images join.
        for (int i = -1; i < pointsPerArea + 2; i++)
        {
            float height = i / (float)pointsPerArea;
            points.Add(WorldMapLayout.GetRoadX(height));
            points.Add(-height * mapHeight);
        }

        var line = Curve([.. points]);
        pen.DrawLine(line.Move(0, 10), ground.Shade, 128);
        pen.DrawLine(line, road.Shade, 118);
        pen.DrawLine(line, road.Base, 102);
        DrawDashes(pen, line, road.Light);
    }

    /// <summary>Draws the dashed line in the middle of the road.</summary>
    static void DrawDashes(Pen pen, SKPath road, SKColor color)
    {
        using var paint = new SKPaint
        {
            Color = color,
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 9,
            StrokeCap = SKStrokeCap.Round,
            PathEffect = SKPathEffect.CreateDash([26, 34], 0),
        };
        pen.Canvas.DrawPath(road, paint);
    }

    /// <summary>Draws trees, rocks and other scenery at random free positions.</summary>
    static void DrawMapProps(
        Pen pen, SeededRandom random, MapArea area, List<(float X, float Y, float Radius)> clearings)
    {
        var positions = new List<(float X, float Y)>();
        for (int i = 0; i < 900; i++)
        {
            float x = random.Between(10, mapWidth - 10);
            // Keeps the top 230 pixels free, where the ground of the next area begins.
            float y = random.Between(70, mapHeight - 230);
            if (IsFree(x, y)) positions.Add((x, y));
        }

        // Draws from the top down, so that nearer props cover those behind. The picks below follow
        // this order, too.
        foreach (var (x, y) in positions.OrderByDescending(position => position.Y))
        {
            // Large sprites reach far up, so the road must also be distant from a point 130 pixels
            // higher. Otherwise only small ones are picked.
            bool hasSpace = GetDistanceFromRoad(x, y + 130) > 190;
            string[] names = hasSpace && random.Chance(0.55f) ? area.Large : area.Small;
            DrawExistingSprite(pen, "prop_" + random.Pick(names), x, -y, random.Between(0.46f, 0.6f));
        }

        bool IsFree(float x, float y)
        {
            // Both distances must be short for a conflict: a prop 100 pixels to the side is
            // allowed if it is also 92 or more higher or lower.
            if (positions.Exists(other => Abs(other.X - x) < 135 && Abs(other.Y - y) < 92)) return false;

            // Landmarks above the road keep more distance from it.
            float minDistance = GetDistanceFromRoad(x, y - 100) < 130 ? 220 : 160;
            if (GetDistanceFromRoad(x, y) < minDistance) return false;
            return !clearings.Exists(clearing =>
                SKPoint.Distance(new(x, y), new(clearing.X, clearing.Y)) < clearing.Radius);
        }
    }

    /// <summary>
    /// Takes the nearest of 13 road points within 168 pixels above and below. The result is never
    /// less than the true distance, but can be slightly more between two points. Larger limits in
    /// the callers may need a wider range.
    /// </summary>
    static float GetDistanceFromRoad(float x, float y) => Enumerable.Range(-6, 13).Min(step =>
    {
        float roadY = y + step * 28;
        return SKPoint.Distance(new(x, y), new(WorldMapLayout.GetRoadX(roadY / mapHeight), roadY));
    });
}
