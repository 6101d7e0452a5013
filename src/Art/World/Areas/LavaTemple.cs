/*
 * Paints one section of the lava temple in separate passes for floor, roadside, landmarks and
 * light. The floor pass fills the canvas with lava before it adds plates and road, so it has to
 * run ahead of whatever is to stay visible; the light pass blends over the finished picture.
 * Upright objects go to the section as draw actions with a foot position. The passes change no
 * shared state of this class and take their variation from fixed seeds.
 */
using static Art.Bridges;
using static Art.Brushes;
using static Art.FiresAndLanterns;
using static Art.Floors;
using static Art.LightAndShade;
using static Art.Rocks;
using static Art.SceneryColors;
using static Art.Statues;

namespace Art;

/// <summary>The lava temple: black stone plates that float on lava.</summary>
sealed class LavaTemple : IScenery
{
    static readonly SKColor hot = Rgb(0xffb03a);
    /// <summary>
    /// The with expression replaces the light and shade that FromRgb derived; Base keeps its
    /// derived value and fills the canvas.
    /// </summary>
    static readonly Tone lava = Tone.FromRgb(0xff7a2e, 0.6f) with { Light = Rgb(0xffdc6a), Shade = Rgb(0xd8402a) };

    public void DrawFloor(Section section)
    {
        var crust = Tone.FromRgb(section.Area.Ground);
        var road = Tone.FromRgb(section.Area.Road);
        section.Canvas.DrawColor(lava.Base);
        section.RepeatAlongRoad(spacing: 60, seed: 10, (random, y) =>
        {
            foreach (int side in Sides)
            {
                float x = Section.Middle + side * random.Between(460, 780);
                float halfWidth = random.Between(40, 110);
                float halfHeight = random.Between(14, 40);
                var color = random.Pick(lava.Light, lava.Shade).WithAlpha(110);
                DrawStain(section.Pen, random, x, y, halfWidth, halfHeight, color);
            }
        });

        section.RepeatAlongRoad(spacing: 104, seed: 11, (random, y) =>
        {
            foreach (int side in Sides)
            {
                // Plate centers start 500 from the middle and lie 118 apart, so they are near 500,
                // 618 and 736 before jitter.
                for (int i = 0; i < 3; i++)
                {
                    var plate = Crag(
                        random,
                        Section.Middle + side * (500 + i * 118 + random.Jitter(22)),
                        y + random.Jitter(18),
                        random.Between(52, 66),
                        random.Between(40, 52),
                        pointCount: 7, cornerRadius: 8);
                    // The copy 7 lower is drawn first and stays visible as a lower rim.
                    // Subtracting a copy moved 6 down leaves a thin strip along the upper edge,
                    // which gets the light color.
                    section.Pen.Fill(plate.Move(0, 7), lava.Shade);
                    section.Pen.Fill(plate, random.Pick(crust.Base, crust.InShade(0.3f).Base));
                    section.Pen.FillInside(plate, plate.Subtract(plate.Move(0, 6)), crust.Light.WithAlpha(150));
                }
            }
        });

        // The layers go from wide to narrow: glow 12 outside the road's edge, dark rim 4 outside,
        // paving 10 inside. In another order the wider ones would hide the paving.
        DrawBlurred(section.Pen, section.CreateRoad(inset: -12, roughness: 10), hot.WithAlpha(150), 16);
        section.Pen.Fill(section.CreateRoad(inset: -4, roughness: 10), road.InShade(0.8f).Base);
        DrawInside(section.Pen, section.CreateRoad(inset: 10, roughness: 10), () =>
        {
            DrawPaving(section, road, stoneHeight: 128, stoneWidth: 256);
            section.RepeatAlongRoad(spacing: 230, seed: 32, (random, y) =>
            {
                // Fire is visible in the gaps between the stones.
                float x = random.Between(section.GetLeftEdge(y) + 60, section.GetRightEdge(y) - 60);
                var gap = Curve(
                    x, y, x + random.Jitter(50), y + 30,
                    x + random.Jitter(70), y + 64, x + random.Jitter(90), y + 90);
                // The wide, dull line has to come first, so that it frames the narrow hot one.
                section.Pen.DrawLine(gap, lava.Shade.WithAlpha(150), 8);
                section.Pen.DrawLine(gap, hot, 3.5f);
            });
        });
    }

    public void DrawRoadside(Section section)
    {
        var stone = Tone.FromRgb(section.Area.Stone);
        var pen = section.Pen;
        section.PlaceBesideRoad(spacing: 300, seed: 40, near: 150, far: 220, height: 330, (random, x, y, side) =>
        {
            // Random values are drawn before the action is created, so the cliff keeps one shape
            // no matter when or how often the action runs.
            int seed = random.Next(9999);
            float halfWidth = random.Between(100, 150);
            float height = random.Between(150, 260);
            section.AddUpright(x + side * 40, y, halfWidth, () =>
                DrawCliff(pen, stone, halfWidth, height, seed, Tone.FromRgb(0xff8a2e, 0.5f)));
        });

        section.PlaceBesideRoad(spacing: 126, seed: 42, near: 20, far: 200, height: 230, (random, x, y, side) =>
        {
            int seed = random.Next(9999);
            // Kinds 0 to 3 give a stalagmite, 4 and 5 a rock, 6 crystals and 7 a torch; from 8 up
            // the place stays empty, which leaves gaps in the row.
            int kind = random.Next(10);
            if (kind < 4)
            {
                section.AddUpright(
                    x, y, 60, () => DrawStalagmite(pen, stone, seed), scale: random.Between(0.6f, 1));
            }
            else if (kind < 6)
            {
                section.AddUpright(
                    x, y, 50, () => DrawRock(pen, stone, 46, seed), scale: random.Between(0.7f, 1.2f));
            }
            else if (kind < 7)
            {
                section.AddUpright(
                    x, y, 60, () => DrawCrystals(pen, Tone.FromRgb(0xff8a2e, 0.5f), seed), scale: 0.7f);
            }
            else if (kind < 8)
            {
                section.AddUpright(x, y, 40, () => DrawTorch(pen, Iron, seed * 0.1f), scale: 1);
            }
        });
    }

    public void DrawLandmarks(Section section)
    {
        var stone = Tone.FromRgb(section.Area.Stone).Lighter(0.12f);
        var pen = section.Pen;

        // Side is -1 on the left and 1 on the right, so one formula moves the obelisk 60 outward
        // from either edge.
        void AddObelisk(float y, int side) =>
            section.AddLandmark(
                section.GetEdge(side, y) + side * 60, y, 60,
                () => DrawObelisk(pen, stone, hot),
                scale: 1.1f, height: 370);

        void AddIdol(float y, int side, float size = 1.2f) =>
            section.AddLandmark(
                section.GetEdge(side, y) + side * 80, y, 90,
                () => DrawGargoyle(pen, stone, hot),
                scale: size, height: 340);

        // A kind without a case gets no landmarks. Heights run upward from 0 at the lower end of
        // the section, so -1120 lies farther up than -760.
        switch (section.Kind)
        {
            case SectionKind.Loop0:
                AddIdol(-760, 1);
                AddObelisk(-1120, -1);
                break;
            case SectionKind.Loop1:
                section.AddLandmark(
                    180, -720, 90, () => DrawCauldron(pen, 0xff7a2e, 0.3f), scale: 1.4f, height: 190);
                AddObelisk(-1080, 1);
                break;
            case SectionKind.Start:
                AddIdol(-420, -1, 1.5f);
                AddIdol(-420, 1, 1.5f);
                AddObelisk(-880, -1);
                AddObelisk(-880, 1);
                break;
            case SectionKind.End:
                DrawBrookWithBridge(section, stone, lava, Tone.FromRgb(0x8a6a6a), depth: 40);
                foreach (int side in Sides) AddIdol(-620, side, 1.1f);
                break;
            case SectionKind.Boss:
                DrawMedallion(section, Tone.FromRgb(section.Area.Road), Tone.FromRgb(0xe0602a));
                DrawBossLight(section, 500, 380, hot.WithAlpha(70), SKBlendMode.Screen);
                section.PlaceAroundBoss(12, (i, x, y) =>
                {
                    // Obelisks and torches alternate around the boss. The factor gives each torch
                    // its own value, such as 0.17 at place 1 and 0.51 at place 3.
                    if (i % 2 == 0)
                    {
                        section.AddLandmark(
                            x, y, 60, () => DrawObelisk(pen, stone, hot), scale: 1.05f, height: 360);
                    }
                    else
                    {
                        section.AddLandmark(
                            x, y, 40, () => DrawTorch(pen, Iron, i * 0.17f), scale: 1.4f, height: 290);
                    }
                });

                break;
        }
    }

    public void DrawLight(Section section)
    {
        DarkenSides(section, Rgb(0xd0a098), width: 260);
        // The glows come after the darkening because Screen can only brighten what is already
        // there; darkened afterwards, they would lose strength.
        section.RepeatAlongRoad(spacing: 300, seed: 51, (random, y) =>
        {
            float x = random.Pick(110, 1430);
            DrawSoftLight(section.Canvas, x, y, 330, 200, Rgb(0xff8a3a, 0.22f), SKBlendMode.Screen);
        });
    }
}
