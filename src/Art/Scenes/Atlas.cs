/*
 * Builds one chart sprite for each world map area and paints it in layers when that sprite is
 * drawn: ground, washes, the ground of the next area, clearings with their trails, the road and
 * finally scattered props. One seeded generator passes through these steps, so an added, dropped
 * or moved random call changes what comes after it. Clearings must come before the props, because
 * they fill the list of circles that props avoid. Map heights count upwards while canvas y goes
 * down, so heights are negated for drawing.
 */
namespace Art;

/// <summary>The world map: six areas above each other, connected by one winding road.</summary>
public static partial class Scenes
{
    const float MapWide = WorldMapLayout.AreaWidth, MapHigh = WorldMapLayout.AreaHeight;

    sealed record Land(uint Ground, uint Path, string[] Tall, string[] Small);

    /// <summary>
    /// The index is the area number, counted from the bottom, which also picks the sprite name, the
    /// seed and the nodes. Each ground color except the first is used twice, because it also shows
    /// at the top of the chart below.
    /// </summary>
    static readonly Land[] Lands =
    [
        new(
            0x9cca62,
            0xe8d0a4,
            ["hills_tree_round", "hills_tree_wide", "hills_tree_tall", "hills_hut"],
            ["hills_bush", "hills_mushrooms", "rock", "hills_totem", "hills_bush"]),
        new(0x468a7c, 0xa8c0b4, ["forest_tree_fir", "forest_tree_old", "forest_tree_fir"], ["forest_mushrooms", "forest_rune", "forest_lantern", "rock"]),
        new(
            0x6a5c96,
            0xb8a8d4,
            ["caverns_stalagmite", "caverns_crystals_pink", "caverns_crystals_blue"],
            ["caverns_cart", "rock", "caverns_crystals_blue", "caverns_stalagmite"]),
        new(0x7f9a4a, 0xc8b48c, ["marsh_willow", "marsh_hut", "marsh_willow"], ["marsh_reeds", "marsh_reeds", "rock", "marsh_reeds"]),
        new(0xc8b088, 0xf0dcb0, ["castle_column", "castle_armour", "hills_tree_round", "fountain_0"], ["barrel", "crate", "hills_bush", "rock"]),
        new(0x4a3e60, 0x8f80a8, ["dark_column", "dark_gargoyle", "forest_tree_old"], ["dark_cage", "bones", "graves_tomb", "rock"]),
    ];

    static IEnumerable<Sprite> Atlas =>
        Lands.Select((land, i) => new Sprite($"worldMap_{i}", pen => DrawChart(pen, i)) { Sheet = $"worldMap_{i}" });

    static void DrawChart(Pen pen, int number)
    {
        var land = Lands[number];
        var random = new World.SeededRandom(number + 40);
        var ground = Tone.FromRgb(land.Ground);
        var path = Tone.FromRgb(land.Path);
        pen.Canvas.Save();
        // The pivot is the lower left corner of the area. The clip cuts off whatever reaches past
        // the edges, such as the ends of the road.
        pen.Canvas.ClipRect(new SKRect(0, -MapHigh, MapWide, 0));
        pen.Canvas.DrawColor(ground.Base);
        for (int i = 0; i < 90; i++)
        {
            World.DrawWash(
                pen, random, random.Between(0, MapWide),
                -random.Between(150, MapHigh - 150),
                random.Between(80, 220), random.Between(30, 80),
                random.Pick(ground.Light, ground.Shade).WithAlpha(40));
        }

        // The next area starts behind a soft border.
        if (number + 1 < Lands.Length)
        {
            var next = Tone.FromRgb(Lands[number + 1].Ground);
            // The center lies 250 pixels above the top edge, so only the lower part of the shape
            // falls inside the clip.
            var edge = World.Dab(random, MapWide / 2, -MapHigh - 250, 1100, 330, 22, 0.05f);
            World.DrawBlurred(pen, edge.Move(0, 14), Tone.Ink.WithAlpha(90), 12);
            pen.Fill(edge, next.Base);
        }

        // Positions that must stay free of trees and other things. Their y goes up, as on the map itself.
        var kept = new List<(float X, float Y, float Room)>();
        foreach (var place in WorldMapLayout.NodesBesideRoad.Where(place => place.Land == number))
            DrawClear(pen, random, place, ground, path, kept);

        // The index runs from -1 to 33, so the road starts 64 pixels below the area and ends 64
        // above it. Both ends are clipped away, and the road continues in the neighboring charts.
        float[] line =
        [
            .. Enumerable.Range(-1, 35).SelectMany(i => new[] { WorldMapLayout.GetRoadX(i / 32f), -i / 32f * MapHigh }),
        ];
        var trail = Curve(line);
        // Widest first: the surface of 102 leaves 8 pixels of the 118 wide border visible on
        // either side.
        pen.DrawLine(trail.Move(0, 10), ground.Shade, 128);
        pen.DrawLine(trail, path.Shade, 118);
        pen.DrawLine(trail, path.Base, 102);
        DrawStitches(pen, trail, path.Light);

        var places = new List<(float X, float Y)>();
        // These are 900 attempts, not 900 props: a position too close to an earlier one, the road
        // or a clearing is dropped.
        for (int i = 0; i < 900; i++)
        {
            float x = random.Between(10, MapWide - 10);
            float y = random.Between(70, MapHigh - 230);
            if (
                places.Exists(place => Abs(place.X - x) < 135 && Abs(place.Y - y) < 92)
                    || Near(x, y) < 160 + (Near(x, y - 100) < 130 ? 60 : 0)
                    || kept.Exists(place => SKPoint.Distance(new(x, y), new(place.X, place.Y)) < place.Room))
                continue;
            places.Add((x, y));
        }

        // Higher positions are drawn first, so that props further down overlap those behind them.
        foreach (var (x, y) in places.OrderByDescending(place => place.Y))
        {
            // Tests a point 130 pixels further up, since a tall sprite reaches upwards and could
            // cover the road there.
            bool roomy = Near(x, y + 130) > 190;
            DrawStand(
                pen,
                "prop_" + random.Pick(roomy && random.Chance(0.55f) ? land.Tall : land.Small),
                x, -y, random.Between(0.46f, 0.6f));
        }

        pen.Canvas.Restore();
    }

    /// <summary>Draws a clearing for a map node beside the road, and the trail that leads to it.</summary>
    static void DrawClear(
        Pen pen, World.SeededRandom random, (int Place, int Land, float X, float Y, int From) place, Tone ground,
        Tone path, List<(float X, float Y, float Room)> kept)
    {
        // A node without a trail has a negative start. It still reserves its circle here, but gets
        // only a faint glade without a shadow.
        kept.Add((place.X, place.Y - 70, 190));
        bool isHidden = place.From < 0;
        if (!isHidden)
        {
            float[] points = Trail(place.From, place.Place, place.Land);
            for (int i = 0; i < points.Length; i += 2) kept.Add((points[i], -points[i + 1], 100));
            var trail = Curve(points);
            pen.DrawLine(trail.Move(0, 6), ground.Shade, 62);
            pen.DrawLine(trail, path.Base, 50);
        }

        var glade = World.Dab(random, place.X, 50 - place.Y, 150, 74, 16, 0.06f);
        if (!isHidden) pen.Fill(glade.Move(0, 7), ground.Shade);
        pen.Fill(glade, path.Base.WithAlpha(isHidden ? (byte)70 : (byte)255));
    }

    /// <summary>Returns the points of a curved trail from one map node to another.</summary>
    static float[] Trail(int from, int to, int land)
    {
        const float bend = 0.16f;
        const int steps = 12;
        var ((ax, ay), (bx, by)) = (WorldMapLayout.GetNodePosition(from), WorldMapLayout.GetNodePosition(to));
        return [.. Enumerable.Range(0, steps + 1).SelectMany(i =>
        {
            float fraction = i / (float)steps;
            // The sine is 0 at both nodes and 1 halfway, where the trail is 16% of its length off
            // the straight line.
            float side = bend * Sin(fraction * PI);
            return new[]
            {
                ax + (bx - ax) * fraction - (by - ay) * side,
                land * MapHigh - ay - (by - ay) * fraction - (bx - ax) * side,
            };
        })];
    }

    /// <summary>Returns the distance between a position and the road.</summary>
    static float Near(float x, float y) => Enumerable.Range(-6, 13).Min(step =>
        SKPoint.Distance(new(x, y), new(WorldMapLayout.GetRoadX((y + step * 28) / MapHigh), y + step * 28)));

    static void DrawStitches(Pen pen, SKPath trail, SKColor color)
    {
        // Round caps add 4.5 pixels to each end of a dash, so 26 on and 34 off look like 35 on and
        // 25 off.
        using var paint = new SKPaint
        {
            Color = color,
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 9,
            StrokeCap = SKStrokeCap.Round,
            PathEffect = SKPathEffect.CreateDash([26, 34], 0),
        };

        pen.Canvas.DrawPath(trail, paint);
    }
}
