using static Art.BannersAndSigns;
using static Art.Brushes;
using static Art.LightAndShade;
using static Art.PillarsAndWindows;

namespace Art;

/// <summary>
/// The sides of the large halls: pillars at regular distances, things between them, and light on the floor.
/// </summary>
static class Hall
{
    const float pillarSpacing = Section.Height / 3;

    /// <summary>Draws a curb on both sides of the road, and the floor beyond it.</summary>
    public static void DrawCurb(Section section, Tone stone)
    {
        // Shadow of the left curb on the road
        DrawBlurred(section.Pen, section.CreateRoadsideStrip(-1, -26, 6), Tone.Ink.WithAlpha(90), 9);
        DrawSide(-1, stone.Base, lightStart: 36, lightEnd: 44, shadeStart: 0, shadeEnd: 6);
        DrawSide(1, stone.InShade(0.2f).Base, lightStart: 0, lightEnd: 7, shadeStart: 37, shadeEnd: 44);

        void DrawSide(int side, SKColor color, float lightStart, float lightEnd, float shadeStart, float shadeEnd)
        {
            var floorColor = stone.InShade(0.5f).Base.WithAlpha(165);
            section.Pen.Fill(section.CreateRoadsideStrip(side, 4, 900), floorColor);

            section.Pen.Fill(section.CreateRoadsideStrip(side, 0, 44), color);
            section.Pen.Fill(section.CreateRoadsideStrip(side, lightStart, lightEnd), stone.Light);
            section.Pen.Fill(section.CreateRoadsideStrip(side, shadeStart, shadeEnd), stone.Shade);
        }
    }

    /// <summary>
    /// Draws the pillars on both sides. <paramref name="drawFront"/> draws something on the front of a pillar. Its
    /// arguments are the kind of pillar (0 to 2), the side (-1 or 1), and a random time for moving things such as
    /// banners.
    /// </summary>
    public static void DrawPillars(Section section, Tone stone, Action<int, int, float> drawFront)
    {
        int pillarCount = 0;
        section.RepeatAlongRoad(pillarSpacing, seed: 41, heightAbove: 340, heightBelow: 0, (random, y) =>
        {
            pillarCount++;

            foreach (int side in Sides)
            {
                float x = section.GetEdge(side, y) + side * 178;
                float time = random.Between(0, 1);
                int kind = (pillarCount + (side + 1) / 2) % 3;
                if (!section.IsFree(x, y, halfWidth: 130, height: 330)) continue;

                section.AddShadow(Poly(8, x - 130, y - 6, x + 140, y - 30, x + 190, y + 34, x - 60, y + 42));
                section.AddUpright(x, y, 0, () =>
                    DrawPillar(section.Pen, stone, 128, () => drawFront(kind, side, time)));
            }
        });
    }

    /// <summary>Draws a window on the front of a pillar.</summary>
    public static void DrawPillarWindow(Pen pen, Tone frame, SKColor glass, bool isBroken) =>
        pen.DrawThinlyOutlined(() => pen.DrawScaled(0, -20, 1.12f, () => DrawWindow(pen, frame, glass, isBroken)));

    /// <summary>Draws a banner on the front of a pillar.</summary>
    public static void DrawPillarBanner(Pen pen, Tone cloth, Tone trim, float time, Action drawEmblem) =>
        pen.DrawThinlyOutlined(() =>
            pen.DrawAt(0, -232, () => DrawCloth(pen, 58, 176, cloth, trim, time, drawEmblem)));

    public static void PlaceBetweenPillars(Section section, Action<SeededRandom, float, float, int> place)
    {
        const float distanceBelowPillar = 384;
        const float heightAbove = distanceBelowPillar + 300;
        section.RepeatAlongRoad(pillarSpacing, seed: 42, heightAbove, heightBelow: 0, (random, y) =>
        {
            foreach (int side in Sides)
            {
                float footY = y - distanceBelowPillar;
                float x = section.GetEdge(side, footY) + side * random.Between(110, 190);
                var ownRandom = new SeededRandom(random.Next(9999));
                if (section.IsFree(x, footY, halfWidth: 90, height: 260)) place(ownRandom, x, footY, side);
            }
        });
    }

    /// <summary>Draws the light that falls on the road through tall windows on the left.</summary>
    public static void DrawLight(Section section, SKColor color, bool isBroken = false) =>
        section.RepeatAlongRoad(pillarSpacing, seed: 31, heightAbove: 620, heightBelow: 200, (random, y) =>
            DrawWindowLight(section, 560, y - 230, 2.7f, color, isBroken));

    /// <summary>
    /// Draws the same landmark on both sides, <paramref name="distance"/> pixels from the edge of the road.
    /// </summary>
    public static void DrawPair(
        Section section, float y, float distance, float halfWidth, float height, Action draw, float scale = 1)
    {
        foreach (int side in Sides)
        {
            float x = section.GetEdge(side, y) + side * distance;
            section.AddLandmark(x, y, halfWidth, draw, scale, height);
        }
    }
}
