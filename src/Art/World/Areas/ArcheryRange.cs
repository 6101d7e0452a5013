/*
 * Paints a grassy road section with striped lawn, trees, rails, straw bales, a hut and banners.
 * DrawFloor lays the ground back to front, DrawRoadside and DrawLandmarks hand upright objects to
 * the Section with a position and a drawing callback, and DrawLight shades the sides. Colors come
 * mostly from section.Area, and no state is kept between calls. DrawLandmarks does not look at
 * section.Kind, so its objects stand at the same places whatever the kind.
 */
using static Art.BannersAndSigns;
using static Art.Brushes;
using static Art.Buildings;
using static Art.Floors;
using static Art.LightAndShade;
using static Art.Plants;
using static Art.RoadEdges;
using static Art.SceneryColors;
using static Art.Trees;

namespace Art;

/// <summary>The archery range: a meadow with a fence around it, and bales of straw behind the targets.</summary>
sealed class ArcheryRange : IScenery
{
    static readonly Tone hay = Tone.FromRgb(0xf0c85a);

    public void DrawFloor(Section section)
    {
        var ground = Green(section.Area.Ground);
        var lawn = Green(section.Area.Road);
        DrawMeadow(section, ground);
        DrawInside(section.Pen, section.CreateRoad(), () =>
        {
            for (int i = 0; i < 8; i++)
            {
                // Y is negative going up: i = 0 gives the band from -256 to 0, and i = 7 ends at
                // -2048. The bands span the full width, so DrawInside has to keep them within the
                // road outline.
                var stripe = Box(0, -(i + 1) * 256, Section.Width, -i * 256);
                var color = i % 2 == 0 ? lawn.Base : Tone.Mix(lawn.Base, lawn.Light, 0.35f);
                section.Pen.Fill(stripe, color);
            }
        });

        section.Pen.DrawLine(section.CreateRoad(inset: 24), SKColors.White.WithAlpha(200), 8);
        DrawGrassEdge(section, ground);
        section.RepeatAlongRoad(spacing: 150, seed: 31, (random, y) =>
        {
            float x = Section.Middle + random.Pick(-1, 1) * random.Between(520, 740);
            var petal = random.Pick(Rgb(0xfffaea), Rgb(0xffb8d4), Rgb(0xffe05a));
            DrawFlowers(section.Pen, random, x, y, petal, Rgb(0xe79a3a));
        });
    }

    public void DrawRoadside(Section section)
    {
        var leaf = Green(section.Area.Leaf);
        var wood = Tone.FromRgb(section.Area.Wood);
        var pen = section.Pen;

        section.PlaceBesideRoad(spacing: 230, seed: 41, near: 170, far: 290, height: 400, (random, x, y, side) =>
        {
            // Seed and crown are picked before the callback, so the tree looks the same whenever
            // its drawing runs.
            int seed = random.Next(9999);
            var crown = random.Pick(CrownShape.Round, CrownShape.Wide);
            section.AddUpright(
                x, y, 60, () => DrawLeafTree(pen, leaf, wood, seed, crown), scale: random.Between(0.8f, 1));
        });

        section.RepeatAlongRoad(spacing: 170, seed: 42, heightAbove: 120, heightBelow: 60, (random, y) =>
        {
            foreach (int side in Sides)
            {
                // Multiplying by side moves the rail outwards on both sides: an edge at 300 on the
                // left (-1) gives 254.
                float x = section.GetEdge(side, y) + side * 46;
                if (section.IsFree(x, y)) section.AddUpright(x, y, 24, () => DrawRail(pen, wood));
            }
        });
    }

    static void DrawRail(Pen pen, Tone wood) => pen.DrawThinlyOutlined(() =>
    {
        // The rails run 172 down the picture, just more than the spacing of 170 in DrawRoadside,
        // so they reach the next post. The post is painted last to cover their upper ends.
        foreach (float y in new float[] { -72, -40 })
            pen.FillShaded(Limb(0, y, 13, 0, y + 172, 13), wood.Lighter(0.15f), 2.6f);
        pen.FillShaded(Box(-13, -96, 13, 6, 5), wood);
    });

    static void DrawBale(Pen pen) => pen.DrawThinlyOutlined(() =>
    {
        pen.FillShaded(Box(-76, -86, 76, 6, 16).WithTufts(22, 5), hay);
        foreach (float x in new float[] { -34, 34 })
            pen.FillShaded(Box(x - 6, -88, x + 6, 6), Tone.FromRgb(0xb0703a), 2.6f);
    });

    public void DrawLandmarks(Section section)
    {
        var wood = Tone.FromRgb(section.Area.Wood);
        var pen = section.Pen;
        section.AddLandmark(190, -520, 80, () => DrawBale(pen), scale: 1.1f, height: 120);
        section.AddLandmark(130, -600, 80, () => DrawBale(pen), scale: 1, height: 110);
        section.AddLandmark(1360, -760, 80, () => DrawBale(pen), scale: 1.1f, height: 120);
        section.AddLandmark(1370, -370, 190, () => DrawHut(pen, wood, Straw, 0x4a76b0), scale: 1);
        Hall.DrawPair(
            section, -1640, distance: 70, halfWidth: 60, height: 340,
            () => DrawBanner(pen, wood, Tone.FromRgb(section.Area.Accent), Bone, 0.3f),
            scale: 1.1f);
    }

    public void DrawLight(Section section) => DarkenSides(section, Rgb(0xcfdacb), width: 260);
}
