/*
 * Paints a section of the mountain pass: a meadow with a dirt road, snowy cliffs, firs and rocks
 * beside it, landmarks chosen by the kind of section, and sunlight on top. The floor pass lays the
 * base that the other passes build on, and the light pass has to come last. Roadside and landmark
 * objects reach the section as draw actions, while the pool, the brook and the boss ring are drawn
 * straight from the landmark pass. Colors come mostly from the section's area, and fixed seeds
 * drive the variation.
 */
using static Art.BannersAndSigns;
using static Art.Bridges;
using static Art.Brushes;
using static Art.Buildings;
using static Art.FiresAndLanterns;
using static Art.Floors;
using static Art.GoblinCamp;
using static Art.GravesAndBones;
using static Art.LightAndShade;
using static Art.Mine;
using static Art.Plants;
using static Art.RoadEdges;
using static Art.Rocks;
using static Art.SceneryColors;
using static Art.Trees;
using static Art.Water;

namespace Art;

/// <summary>The mountain pass: thin grass, and a path that is marked with small piles of stones.</summary>
sealed class MountainPass : IScenery
{
    /// <summary>
    /// Colors the stone of terraces, brook and pool independently of the area's own stone color,
    /// which cliffs, rocks and cairns use.
    /// </summary>
    static readonly Tone slate = Tone.FromRgb(0x9aa0a8);

    public void DrawFloor(Section section)
    {
        var ground = Green(section.Area.Ground);
        var road = Tone.FromRgb(section.Area.Road);
        DrawMeadow(section, ground, grassDensity: 0.6f);
        DrawDirtRoad(section, ground, road);
        section.RepeatAlongRoad(spacing: 190, seed: 32, (random, y) =>
        {
            for (int i = 0; i < 3; i++)
            {
                // The edges are read at y and not at pebbleY, so where the road bends, a pebble's
                // real distance to the edge can differ from 50.
                float x = random.Between(section.GetLeftEdge(y) + 50, section.GetRightEdge(y) - 50);
                float pebbleY = y + random.Jitter(80);
                float size = random.Between(7, 16);
                DrawPebble(section.Pen, random, x, pebbleY, size, road);
            }
        });

        // Fringe and grass follow the road and its pebbles, so that they overlap the border
        // between dirt and meadow instead of being covered by it.
        DrawFringe(section, ground);
        DrawGrassEdge(section, ground);
        DrawTerraces(section, spacing: 210, slate, ground, minHeight: 60, maxHeight: 110);
    }

    public void DrawRoadside(Section section)
    {
        var leaf = Green(section.Area.Leaf);
        var wood = Tone.FromRgb(section.Area.Wood);
        var stone = Tone.FromRgb(section.Area.Stone);
        var pen = section.Pen;

        section.PlaceBesideRoad(spacing: 300, seed: 40, near: 130, far: 210, height: 340, (random, x, y, side) =>
        {
            int seed = random.Next(9999);
            float halfWidth = random.Between(110, 170);
            float height = random.Between(170, 300);
            section.AddUpright(x + side * 60, y, halfWidth, () =>
            {
                // Cliff and cap share one action and the same halfWidth and height. The cap is
                // placed from these two numbers alone, so passing others would detach it from the
                // peak.
                DrawCliff(pen, stone, halfWidth, height, seed, stone);
                DrawSnowCap(pen, halfWidth, height);
            });
        });

        section.PlaceBesideRoad(spacing: 150, seed: 41, near: 40, far: 260, height: 380, (random, x, y, side) =>
        {
            int seed = random.Next(9999);
            // Snow is decided before the check for a tree, so this random number is used up even
            // where no fir grows. Moving it into the branch would change the scale of the firs.
            bool hasSnow = random.Chance(0.3f);
            if (random.Chance(0.55f))
            {
                section.AddUpright(
                    x, y, 56, () => DrawFir(pen, leaf, wood, seed, hasSnow), scale: random.Between(0.6f, 0.85f));
            }
        });

        section.PlaceBesideRoad(spacing: 110, seed: 42, near: 16, far: 150, height: 120, (random, x, y, side) =>
        {
            int seed = random.Next(9999);
            // Kinds 0 to 4 give a rock and 5 and 6 a bush; from 7 up the place stays empty.
            int kind = random.Next(9);
            if (kind < 5)
            {
                section.AddUpright(
                    x, y, 46, () => DrawRock(pen, stone, 46, seed, leaf.Base), scale: random.Between(0.6f, 1.3f));
            }
            else if (kind < 7)
            {
                section.AddUpright(
                    x, y, 60, () => DrawBush(pen, leaf, seed, 0xb07ae0), scale: random.Between(0.5f, 0.8f));
            }
        });
    }

    /// <summary>Draws a cap of snow on a mountain.</summary>
    static void DrawSnowCap(Pen pen, float halfWidth, float height)
    {
        // The foot of the mountain is at y 0 and its peak near -height. Widths scale with the
        // mountain but the vertical offsets are fixed, so a tall cliff gets no thicker cap. With
        // halfWidth 140 and height 200, the cap spans x -70 to 70, rises to -222, and its lower
        // edge zigzags through -156, -174 and -150.
        var cap = Blob(
            -halfWidth * 0.5f, -height + 30, -halfWidth * 0.42f, -height - 8,
            0, -height - 22, halfWidth * 0.42f, -height - 8,
            halfWidth * 0.5f, -height + 26, halfWidth * 0.2f, -height + 44,
            0, -height + 26, -halfWidth * 0.24f, -height + 50);
        pen.DrawOutlined(() => pen.FillShaded(cap, Snow, 2.6f), outline: 3);
    }

    /// <summary>
    /// Stacks five rocks from the ground at y 0 upward, the widest first, so that a higher rock
    /// overlaps the one below it.
    /// </summary>
    public static void DrawCairn(Pen pen, Tone stone) => pen.DrawThinlyOutlined(() =>
    {
        (float HalfWidth, float Height)[] rocks = [(62, 40), (48, 34), (38, 32), (24, 24), (14, 18)];
        float y = 0;
        foreach (var (halfWidth, height) in rocks)
        {
            // The remainder of a negative y is between -3 and 0, so the factor is between -4 and
            // -1 and the rocks shift left by differing amounts. The first has y 0 and shifts by 62
            // * 0.1 * -1 = -6.2; the second has y -37.6, remainder -1.6, and shifts by 48 * 0.1 *
            // -2.6 = -12.5. The vertical radius of 0.62 exceeds half the height, which closes the
            // joints.
            var rock = Oval(halfWidth * 0.1f * (y % 3 - 1), y - height * 0.5f, halfWidth, height * 0.62f);
            pen.FillShaded(rock, stone.Lighter(-y * 0.001f));
            // A step of less than the full height sinks the next rock into this one. After the
            // first rock, y is -37.6.
            y -= height * 0.94f;
        }
    });

    public void DrawLandmarks(Section section)
    {
        var wood = Tone.FromRgb(section.Area.Wood);
        var stone = Tone.FromRgb(section.Area.Stone);
        var pen = section.Pen;
        uint accent = section.Area.Accent;

        void AddCairn(float x, float y, float size = 1.3f) =>
            section.AddLandmark(x, y, 70, () => DrawCairn(pen, stone), scale: size, height: 220);

        void AddBanner(float x, float y) =>
            section.AddLandmark(
                x, y, 50, () => DrawBanner(pen, wood, Tone.FromRgb(accent), Bone, 0.3f), scale: 1.05f, height: 350);

        // Loop sections use fixed x positions, while the start and end measure from the road's
        // edge to keep both sides matched.
        switch (section.Kind)
        {
            case SectionKind.Loop0:
                AddCairn(210, -720);
                section.AddLandmark(1330, -1060, 70, () => DrawSign(pen, wood, accent), scale: 1.1f, height: 210);
                break;
            case SectionKind.Loop1:
                section.AddLandmark(1360, -700, 90, () => DrawCampfire(pen, 0.2f), scale: 1.1f, height: 130);
                AddBanner(200, -1100);
                break;
            case SectionKind.Loop2:
                AddCairn(1340, -680);
                AddCairn(1250, -600, 0.9f);
                section.AddLandmark(
                    190, -1080, 190, () => DrawHut(pen, wood, Straw, 0x4a76b0), scale: 0.95f, height: 330);
                break;
            case SectionKind.Loop3:
                AddBanner(1340, -760);
                AddBanner(1340, -1060);
                section.AddLandmark(200, -640, 60, () => DrawBones(pen, 6), scale: 1.2f, height: 120);
                break;
            case SectionKind.Loop4:
                DrawPool(section);
                AddCairn(1350, -1080);
                break;
            case SectionKind.Loop5:
                section.AddLandmark(
                    1360, -660, 80, () => DrawTotem(pen, wood, accent, 12), scale: 1.1f, height: 400);
                section.AddLandmark(190, -1040, 70, () => DrawMineCart(pen, stone, 3), scale: 1.1f, height: 170);
                break;
            case SectionKind.Start:
                foreach (int side in Sides)
                {
                    AddCairn(section.GetEdge(side, -420) + side * 70, -420, 1.7f);
                    AddBanner(section.GetEdge(side, -840) + side * 60, -840);
                }

                break;
            case SectionKind.End:
                DrawBrookWithBridge(
                    section, slate, Tone.FromRgb(0x6ac4e0, 0.5f), Tone.FromRgb(0xb09070), depth: 80);
                foreach (int side in Sides) AddBanner(section.GetEdge(side, -650) + side * 40, -650);
                break;
            case SectionKind.Boss:
                DrawRing(section);
                section.PlaceAroundBoss(12, (i, x, y) =>
                {
                    // Cairns and rocks alternate. The place number also serves as the rock's seed,
                    // so the rocks around the ring differ from one another but stay the same on
                    // every drawing.
                    if (i % 2 == 0)
                        section.AddLandmark(x, y, 80, () => DrawCairn(pen, stone), scale: 1.7f, height: 280);
                    else
                        section.AddLandmark(x, y, 70, () => DrawRock(pen, stone, 76, i), scale: 1.4f, height: 150);
                });

                break;
        }
    }

    static void DrawPool(Section section)
    {
        var shape = Dab(new SeededRandom(8), 190, -900, 150, 110);
        DrawWater(section, shape, depth: 26, slate, Tone.FromRgb(0x6ac4e0, 0.5f), seed: 4);
        // The pool is centered on 190, -900 and reaches about 150 sideways and 110 up and down.
        // The reserved area leaves at least 20 around that, so it has to move or grow together
        // with the shape.
        section.KeepClear(0, -1030, 360, -770);
    }

    /// <summary>Draws an uneven ring on the ground where the boss waits.</summary>
    static void DrawRing(Section section)
    {
        const float x = Section.Middle;
        const float y = Section.BossCenterY;
        // A fixed seed keeps the ring's outline the same each time, and the low roughness keeps it
        // close to an ellipse.
        var ring = Dab(new SeededRandom(2), x, y, 450, 340, pointCount: 20, roughness: 0.03f);
        section.Pen.DrawLine(ring, Tone.FromRgb(section.Area.Road).Shade.WithAlpha(110), 20);
    }

    public void DrawLight(Section section)
    {
        DrawSunlight(section, Rgb(0xffffff, 0.4f), minLength: 240);
        DarkenSides(section, Rgb(0xc4cedc), width: 260);
    }
}
