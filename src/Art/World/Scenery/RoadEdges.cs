/*
 * Draws what grows or lies over both edges of the road in a section. DrawFringe gets a scalloped
 * area from CreateFringe and paints only the band near the road, as CreateAreaBehindFringe marks
 * the rest to be left out. DrawGrassEdge scatters tufts separately. Multiplying by side, -1 or 1,
 * turns a distance into one away from the road.
 */
using static Art.Brushes;
using static Art.Plants;

namespace Art;

/// <summary>The edges where grass, rock or snow meets the road.</summary>
static class RoadEdges
{
    /// <summary>Draws a soft, scalloped border over the edge of the road, such as grass, sand or snow.</summary>
    public static void DrawFringe(Section section, Tone cover, float unevenness = 22, float spacing = 62)
    {
        foreach (int side in Sides)
        {
            var border = CreateFringe(section, side, unevenness, spacing);
            var areaBehind = CreateAreaBehindFringe(section, side);
            // Subtracting the border moved outwards leaves a strip about 34 wide along its edge,
            // which is then shifted outwards for the highlight.
            var litEdge = border.Subtract(border.Move(side * 34, -10)).Move(side * 8, -8);

            // Clips only ever shrink the area, so without Save and Restore the left side's clip
            // would also apply to the right.
            section.Canvas.Save();
            section.Canvas.ClipPath(areaBehind, SKClipOperation.Difference, antialias: true);
            DrawBlurred(section.Pen, border.Move(7, 12), Tone.Ink.WithAlpha(60), 5);
            section.Pen.Fill(border.Move(1, 7), Tone.Mix(cover.Base, cover.Shade, 0.75f));
            section.Pen.Fill(border, cover.Base);
            // Set only now, because the shadow and the dark rim must show outside the border,
            // while the blurred light must not.
            section.Canvas.ClipPath(border, antialias: true);
            DrawBlurred(section.Pen, litEdge, Tone.Mix(cover.Base, cover.Light, 0.5f), 8);
            section.Canvas.Restore();
        }
    }

    /// <summary>Returns the area beside the road, with a scalloped edge towards the road.</summary>
    static SKPath CreateFringe(Section section, int side, float unevenness, float spacing)
    {
        var tips = new List<SKPoint>();
        section.RepeatAlongRoad(spacing, seed: 230 + side, (random, y) =>
        {
            float tipY = y + random.Jitter(spacing * 0.42f);
            tips.Add(new(section.GetEdge(side, tipY) + side * random.Jitter(unevenness), tipY));
        });

        // The arcs join neighbors, and the first and last tips close the shape at top and bottom,
        // so the order must follow y. At least one tip is needed.
        tips.Sort((a, b) => a.Y.CompareTo(b.Y));

        float outsideX = side < 0 ? -80 : Section.Width + 80;
        var arcDirection = side < 0 ? SKPathDirection.Clockwise : SKPathDirection.CounterClockwise;
        var path = new SKPathBuilder();
        path.MoveTo(outsideX, tips[0].Y);
        path.LineTo(tips[0]);

        for (int i = 1; i < tips.Count; i++)
        {
            // Tips 62 apart vertically give radii of about 31 and 38, and an arc that bulges about
            // 13 pixels towards the road.
            float radius = SKPoint.Distance(tips[i - 1], tips[i]) * 0.62f;
            path.ArcTo(radius * 0.8f, radius, 0, SKPathArcSize.Small, arcDirection, tips[i].X, tips[i].Y);
        }

        path.LineTo(outsideX, tips[^1].Y);
        path.Close();
        return path.Detach();
    }

    /// <summary>Returns the area further away from the road, over which the fringe is not drawn.</summary>
    static SKPath CreateAreaBehindFringe(Section section, int side)
    {
        // The limit lies 74 pixels from the road where the noise is 0, and wavers with it.
        if (side < 0)
        {
            return section.CreateStrip(
                _ => -80,
                y => section.GetLeftEdge(y) - 74 + 30 * Section.GetNoise(y, seed: 34, cellCount: 20));
        }

        return section.CreateStrip(
            y => section.GetRightEdge(y) + 74 + 30 * Section.GetNoise(y, seed: 33, cellCount: 20),
            _ => Section.Width + 80);
    }

    /// <summary>Draws blades of grass along the edge of the road.</summary>
    public static void DrawGrassEdge(Section section, Tone ground)
    {
        var dark = Tone.Mix(ground.Base, ground.Shade, 0.6f);
        var light = Tone.Mix(ground.Base, ground.Light, 0.6f);
        section.RepeatAlongRoad(spacing: 34, seed: 25, (random, y) =>
        {
            foreach (int side in Sides)
            {
                if (!random.Chance(0.7f)) continue;

                // Up to 10 pixels onto the road, or up to 60 away from it.
                float x = section.GetEdge(side, y) + side * random.Between(-10, 60);
                float tuftY = y + random.Jitter(14);
                DrawTuft(section.Pen, random, x, tuftY, random.Between(13, 32), dark, light);
            }
        });
    }
}
