/*
 * Paints a section of a flooded city: sea with sunken paving, a raised stone street, water plants
 * and columns beside it, and landmarks chosen by the kind of section. The floor pass starts by
 * filling the canvas and works up from the sea to the street and the lily pads, so the other
 * passes have to follow it, with light last. Roadside objects are handed over as draw actions, and
 * their random choices are made beforehand from fixed seeds.
 */
using static Art.BarrelsAndCrates;
using static Art.Brushes;
using static Art.Floors;
using static Art.LightAndShade;
using static Art.PillarsAndWindows;
using static Art.Plants;
using static Art.Rocks;
using static Art.ShipsAndHarbor;
using static Art.Statues;
using static Art.Water;

namespace Art;

/// <summary>The sunken ruins: a city under water, whose main street is still above it.</summary>
sealed class SunkenRuins : IScenery
{
    static readonly uint[] corals = [0xf08a7a, 0xf0b04a, 0xd07ae0];
    static readonly SKColor jade = Rgb(0x2fc8b0);

    public void DrawFloor(Section section)
    {
        var sea = Tone.FromRgb(section.Area.Ground);
        var road = Tone.FromRgb(section.Area.Road);
        var moss = Green(section.Area.Leaf);

        section.Canvas.DrawColor(sea.Base);
        section.RepeatAlongRoad(spacing: 70, seed: 11, (random, y) =>
        {
            foreach (int side in Sides)
            {
                float x = Section.Middle + side * random.Between(500, 770);
                float width = random.Between(50, 130);

                // Paving under the water, with light reflections on it.
                var slab = Poly(12, x - width, y - 30, x + width, y - 34, x + width, y + 26, x - width, y + 30);
                var color = random.Pick(sea.Light, sea.Shade).WithAlpha(46);
                section.Pen.Fill(slab, color);

                var ripple = Curve(
                    x - width, y + 8, x - width * 0.4f, y - 5, x, y + 6,
                    x + width * 0.4f, y - 5, x + width, y + 8);
                section.Pen.DrawLine(ripple, SKColors.White.WithAlpha(84), 4);
            }
        });

        // The shadow uses the same inset and roughness as the stone rim below but is moved 12
        // right and 22 down, so it shows past the rim on those sides. It has to be drawn before
        // the rim.
        var shadow = section.CreateRoad(inset: -26, roughness: 8).Move(12, 22);
        DrawBlurred(section.Pen, shadow, Tone.Ink.WithAlpha(90), 9);
        section.Pen.Fill(section.CreateRoad(inset: -26, roughness: 8), road.InShade(0.7f).Base);
        // Paving starts 4 inside the edge while the rim reaches 26 outside it, which leaves a
        // darker border of stone around the street.
        DrawInside(section.Pen, section.CreateRoad(inset: 4, roughness: 10), () =>
        {
            DrawPaving(section, road, stoneHeight: 128, stoneWidth: 192);
            section.RepeatAlongRoad(spacing: 150, seed: 32, (random, y) =>
            {
                // Moss is centered on the edge itself. Drawn inside the road's outline, only its
                // inner part shows, as if it grew in from the water.
                float x = section.GetEdge(random.Pick(-1, 1), y);
                float halfWidth = random.Between(80, 190);
                float halfHeight = random.Between(26, 56);
                DrawStain(section.Pen, random, x, y, halfWidth, halfHeight, moss.Base.WithAlpha(74));
            });

            section.RepeatAlongRoad(spacing: 410, seed: 33, (random, y) =>
            {
                // The margin of 160 is larger than the greatest half width of 130, which keeps
                // these wet patches away from the moss at the edges.
                float x = random.Between(section.GetLeftEdge(y) + 160, section.GetRightEdge(y) - 160);
                float halfWidth = random.Between(70, 130);
                float halfHeight = random.Between(20, 34);
                DrawStain(section.Pen, random, x, y, halfWidth, halfHeight, sea.Light.WithAlpha(80));
            });
        });

        section.RepeatAlongRoad(spacing: 84, seed: 13, (random, y) =>
        {
            foreach (int side in Sides)
            {
                if (random.Chance(0.6f))
                {
                    // Pads start at least 50 outside the edge, beyond the rim of 26, so that they
                    // float on the water and not on the stone.
                    float x = section.GetEdge(side, y) + side * random.Between(50, 280);
                    float size = random.Between(20, 38);
                    DrawLilyPad(section.Pen, random, x, y, size, moss);
                }
            }
        });
    }

    public void DrawRoadside(Section section)
    {
        var stone = Tone.FromRgb(section.Area.Stone);
        var leaf = Green(section.Area.Leaf);
        var pen = section.Pen;

        section.PlaceBesideRoad(spacing: 290, seed: 41, near: 90, far: 260, height: 400, (random, x, y, side) =>
        {
            // The choice is made outside the action, so a column can't switch between broken and
            // whole when it is drawn again.
            bool isBroken = random.Chance(0.6f);
            section.AddUpright(x, y, 60, () => DrawColumn(pen, stone, isBroken), scale: random.Between(0.8f, 1));
        });

        section.PlaceBesideRoad(spacing: 100, seed: 42, near: 24, far: 250, height: 160, (random, x, y, side) =>
        {
            int seed = random.Next(9999);
            int kind = random.Next(12);
            // The coral color is picked for every place, even where no coral grows. Moving it into
            // the coral branch would change the random numbers that follow, and with them the
            // scales of reeds and rocks.
            var coral = Tone.FromRgb(random.Pick(corals), 0.3f);
            // Kinds 0 to 3 give reeds, 4 to 6 coral, 7 and 8 a rock and 9 an urn; from 10 up the
            // place stays empty.
            if (kind < 4)
            {
                section.AddUpright(x, y, 40, () => DrawReeds(pen, leaf, seed), scale: random.Between(0.6f, 0.9f));
            }
            else if (kind < 7)
            {
                section.AddUpright(x, y, 50, () => DrawCoral(pen, coral, seed), scale: random.Between(0.7f, 1.1f));
            }
            else if (kind < 9)
            {
                section.AddUpright(
                    x, y, 50, () => DrawRock(pen, stone, 46, seed, leaf.Base), scale: random.Between(0.6f, 1.1f));
            }
            else if (kind < 10)
            {
                section.AddUpright(
                    x, y, 40, () => DrawUrn(pen, Tone.FromRgb(0xd08a5a), Tone.FromRgb(0x2fa89a)), scale: 0.9f);
            }
        });
    }

    /// <summary>Draws a coral with five branches.</summary>
    public static void DrawCoral(Pen pen, Tone tone, int seed) => pen.DrawThinlyOutlined(() =>
    {
        var random = new SeededRandom(seed);
        for (int i = -2; i <= 2; i++)
        {
            // The middle branch is the tallest: before jitter the heights are 120 in the middle,
            // then 94, and 68 at the outside. The feet are 9 apart and the tips 27, so the
            // branches fan out from a shared base. For i = 2 the foot is at x 18, the bend at 43.2
            // and the tip near 54.
            float height = 120 - Abs(i) * 26 + random.Jitter(12);
            float x = i * 27;
            var branch = Tube.Create(i * 9, 4, 26, x * 0.8f, -height * 0.5f, 19, x + random.Jitter(8), -height, 21);
            pen.FillShaded(branch, tone);
            pen.Fill(Circle(x * 0.8f - 3, -height * 0.5f, 3.5f), tone.Light);
        }
    });

    public void DrawLandmarks(Section section)
    {
        var stone = Tone.FromRgb(section.Area.Stone);
        var wood = Tone.FromRgb(section.Area.Wood);
        var pen = section.Pen;

        // Multiplying by side moves the obelisk 80 away from the road on the left and right alike.
        void AddObelisk(float y, int side) =>
            section.AddLandmark(
                section.GetEdge(side, y) + side * 80, y, 60,
                () => DrawObelisk(pen, stone, jade),
                scale: 1.1f, height: 370);

        switch (section.Kind)
        {
            case SectionKind.Loop0:
                section.AddLandmark(1380, -720, 150, () => DrawWreck(pen, wood), scale: 1);
                AddObelisk(-1100, -1);
                break;
            case SectionKind.Loop1:
                section.AddLandmark(180, -760, 130, () => DrawFountain(pen, stone, 0.3f), scale: 1.1f, height: 260);
                AddObelisk(-1120, 1);
                break;
            case SectionKind.Start:
                Hall.DrawPair(
                    section, -420, distance: 60, halfWidth: 90, height: 420,
                    () => DrawColumn(pen, stone),
                    scale: 1.15f);
                Hall.DrawPair(section, -880, distance: 110, halfWidth: 130, height: 260, () =>
                    DrawFountain(pen, stone, 0.6f));
                break;
            case SectionKind.End:
                DrawStairs(section, top: -1420, bottom: -560, Rgb(0xe8fff0, 0.8f));

                // The pairs of columns are 440 apart and flank the stairs: the first stands 40
                // below their foot at -560, the last 20 below their top at -1420. Changing the
                // stairs means changing these heights too.
                foreach (float y in new float[] { -520, -960, -1400 })
                {
                    Hall.DrawPair(section, y, distance: 40, halfWidth: 90, height: 440, () =>
                        DrawColumn(pen, stone));
                }

                break;
            case SectionKind.Boss:
                DrawMedallion(section, Tone.FromRgb(section.Area.Road), Tone.FromRgb(0x2fa89a));
                section.PlaceAroundBoss(12, (i, x, y) =>
                {
                    if (i % 2 == 0)
                    {
                        // Columns take the even places, and those divisible by 4 are broken: 0, 4
                        // and 8 are broken, 2, 6 and 10 whole.
                        section.AddLandmark(
                            x, y, 70, () => DrawColumn(pen, stone, isBroken: i % 4 == 0), scale: 1, height: 400);
                    }
                    else
                    {
                        section.AddLandmark(
                            x, y, 70,
                            () => DrawCoral(pen, Tone.FromRgb(corals[i % 3], 0.3f), i),
                            scale: 1.7f, height: 220);
                    }
                });

                break;
        }
    }

    public void DrawLight(Section section)
    {
        // Sunlight goes first, so the darkening also dims the rays near the sides and keeps the
        // street brightest.
        DrawSunlight(section, Rgb(0xd8fff0, 0.4f));
        DarkenSides(section, Rgb(0xa8d0cc), width: 280);
    }
}
