/*
 * Paints a slab road through sand, with palms and small finds beside it and statues, obelisks or a
 * pyramid as landmarks. DrawFloor works from the sand upwards: ripples, then paving with drifts
 * held inside the road outline, then the fringe and terraces that cover the border. DrawRoadside
 * scatters random objects, while DrawLandmarks puts fixed ones according to section.Kind through
 * two local helpers. The static jade and gold are shared by the statues in all kinds of section
 * that have them.
 */
using static Art.BarrelsAndCrates;
using static Art.Brushes;
using static Art.Buildings;
using static Art.Floors;
using static Art.GravesAndBones;
using static Art.LightAndShade;
using static Art.Plants;
using static Art.RoadEdges;
using static Art.Rocks;
using static Art.Statues;
using static Art.Trees;

namespace Art;

/// <summary>The desert: palms, stone statues, and a road of slabs half covered in sand.</summary>
sealed class DesertRuins : IScenery
{
    static readonly SKColor jade = Rgb(0x2fa89a);
    static readonly Tone gold = Tone.FromRgb(0xe8b84a, 0.4f);

    public void DrawFloor(Section section)
    {
        var sand = Tone.FromRgb(section.Area.Ground);
        var road = Tone.FromRgb(section.Area.Road);
        section.Canvas.DrawColor(sand.Base);
        section.RepeatAlongRoad(spacing: 70, seed: 11, (random, y) =>
        {
            foreach (int side in Sides)
            {
                float x = Section.Middle + side * random.Between(500, 760);
                float width = random.Between(50, 120);
                var color = random.Pick(sand.Light, sand.Shade).WithAlpha(34);
                DrawStain(section.Pen, random, x, y, width * 1.4f, 40, color);

                // The curve passes through four points from x - width to x + width, whose heights
                // go down, up, down and up (8, -4, 5, -5), which gives a shallow wave.
                var ripple = Curve(
                    x - width, y + 8, x - width * 0.3f, y - 4,
                    x + width * 0.3f, y + 5, x + width, y - 5);
                section.Pen.DrawLine(ripple, sand.Shade.WithAlpha(90), 4);
            }
        });

        DrawInside(section.Pen, section.CreateRoad(inset: 0, roughness: 10), () =>
        {
            DrawPaving(section, road, stoneHeight: 128, stoneWidth: 256);
            section.RepeatAlongRoad(spacing: 160, seed: 32, (random, y) =>
            {
                // The drift is centered on one edge of the road. DrawInside cuts off the part
                // outside, so the sand seems to creep in over the slabs from the side.
                float x = section.GetEdge(random.Pick(-1, 1), y);
                float halfWidth = random.Between(90, 220);
                float halfHeight = random.Between(30, 60);
                DrawStain(section.Pen, random, x, y, halfWidth, halfHeight, sand.Base.WithAlpha(110));
            });
        });

        // Fringe and terraces must follow the paving, because they cover the seam between slabs
        // and sand.
        DrawFringe(section, sand, unevenness: 40, spacing: 90);
        DrawTerraces(section, spacing: 270, sand.InShade(0.3f), sand, minHeight: 20, maxHeight: 36);
    }

    public void DrawRoadside(Section section)
    {
        var leaf = Green(section.Area.Leaf);
        var wood = Tone.FromRgb(section.Area.Wood);
        var stone = Tone.FromRgb(section.Area.Stone);
        var pen = section.Pen;

        section.PlaceBesideRoad(spacing: 410, seed: 41, near: 100, far: 260, height: 430, (random, x, y, side) =>
        {
            int seed = random.Next(9999);
            float size = random.Between(0.84f, 1);
            section.AddUpright(x, y, 40, () => DrawPalm(pen, leaf, wood, seed), scale: size);
            // The shadow falls to the right, centered 180 from the trunk. The star reaches 140
            // from its center, but the oval allows only 56 up and down, so the intersection looks
            // like a palm crown lying flat on the ground.
            section.AddShadow(Star(x + 180, y + 6, 8, 140, 50, 12).Intersect(Oval(x + 180, y + 6, 150, 56)));
        });

        section.PlaceBesideRoad(spacing: 120, seed: 42, near: 20, far: 220, height: 220, (random, x, y, side) =>
        {
            int seed = random.Next(9999);
            // The limits below split 12 equal chances: cactus 3, rock 3, urn 1, fern 2 and bones
            // 1. Values 10 and 11 match no branch and leave the place empty. The tests rely on
            // rising limits, so a new kind needs its own range and moves those after it.
            int kind = random.Next(12);
            if (kind < 3)
            {
                section.AddUpright(x, y, 50, () => DrawCactus(pen, leaf, seed), scale: random.Between(0.7f, 1));
            }
            else if (kind < 6)
            {
                section.AddUpright(
                    x, y, 50, () => DrawRock(pen, stone, 50, seed), scale: random.Between(0.6f, 1.2f));
            }
            else if (kind < 7)
            {
                section.AddUpright(
                    x, y, 40, () => DrawUrn(pen, Tone.FromRgb(0xc9744a), Tone.FromRgb(0x2fa89a)), scale: 0.9f);
            }
            else if (kind < 9)
            {
                section.AddUpright(x, y, 50, () => DrawFern(pen, Green(0xa8b04a), seed), scale: 0.8f);
            }
            else if (kind < 10)
            {
                section.AddUpright(x, y, 50, () => DrawBones(pen, seed), scale: 0.9f);
            }
        });
    }

    public void DrawLandmarks(Section section)
    {
        var stone = Tone.FromRgb(section.Area.Stone);
        var pen = section.Pen;

        // The position follows the curved edge at this y and lies 60 outside it, so statues given
        // the same y on both sides flank the road even where it bends.
        void AddJackalStatue(float y, int side, float size = 1.1f) =>
            section.AddLandmark(
                section.GetEdge(side, y) + side * 60, y, 90,
                () => DrawJackal(pen, stone, gold, jade),
                scale: size, height: 340);

        void AddObelisk(float y, int side, float size = 1.1f) =>
            section.AddLandmark(
                section.GetEdge(side, y) + side * 50, y, 60,
                () => DrawObelisk(pen, stone, jade),
                scale: size, height: 370);

        // Loop2 and Loop3 have no case, so those sections get only the random objects beside the
        // road.
        switch (section.Kind)
        {
            case SectionKind.Loop0:
                AddJackalStatue(-760, -1);
                AddObelisk(-1130, 1);
                break;
            case SectionKind.Loop1:
                // The pyramid has a fixed x on the right instead of following the edge, so the
                // obelisk of this section goes on the left.
                section.AddLandmark(1370, -700, 180, () => DrawPyramid(pen, stone, gold), scale: 1.1f, height: 290);
                AddObelisk(-1060, -1);
                break;
            case SectionKind.Start:
                AddJackalStatue(-420, -1, 1.4f);
                AddJackalStatue(-420, 1, 1.4f);
                AddObelisk(-900, -1);
                AddObelisk(-900, 1);
                break;
            case SectionKind.End:
                DrawStairs(section, top: -1420, bottom: -560, Rgb(0xfff2c0, 0.8f));

                // Each side gets an obelisk below the foot of the stairs, a statue midway and an
                // obelisk near the top, mirrored across the road.
                foreach (int side in Sides)
                {
                    AddObelisk(-520, side);
                    AddJackalStatue(-960, side, 1.2f);
                    AddObelisk(-1400, side);
                }

                break;
            case SectionKind.Boss:
                DrawMedallion(section, Tone.FromRgb(section.Area.Road), Tone.FromRgb(0x2fa89a));
                section.PlaceAroundBoss(12, (i, x, y) =>
                {
                    // Twelve landmarks stand around the boss: obelisks at even numbers and statues
                    // at odd ones. Both have a scale of 1.05, which keeps the ring even.
                    if (i % 2 == 0)
                    {
                        section.AddLandmark(
                            x, y, 60, () => DrawObelisk(pen, stone, jade), scale: 1.05f, height: 360);
                    }
                    else
                    {
                        section.AddLandmark(
                            x, y, 90, () => DrawJackal(pen, stone, gold, jade), scale: 1.05f, height: 330);
                    }
                });

                break;
        }
    }

    public void DrawLight(Section section)
    {
        // Sunlight goes first, so the darkening of the sides also falls on the outer parts of the
        // beams.
        DrawSunlight(section, Rgb(0xfff2b0, 0.4f), minWidth: 100);
        DarkenSides(section, Rgb(0xe8c8a8), width: 260);
    }
}
