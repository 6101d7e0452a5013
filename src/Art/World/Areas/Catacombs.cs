/*
 * Paints a paved crypt whose pillars carry skull shelves or candles, with graves, bones and urns
 * between them. Hall supplies the pillar positions, and the callbacks here decide what goes on or
 * between them. DrawCandles is reused at several sizes for pillars, gaps and landmarks. The static
 * candle color ties together the candle glow, the gargoyles, the stairs and the side lights, so
 * changing it alters all of these.
 */
using static Art.BarrelsAndCrates;
using static Art.Brushes;
using static Art.FiresAndLanterns;
using static Art.Floors;
using static Art.GravesAndBones;
using static Art.LightAndShade;
using static Art.Statues;

namespace Art;

/// <summary>The catacombs: shelves of skulls, and candlelight.</summary>
sealed class Catacombs : IScenery
{
    static readonly SKColor candle = Rgb(0xffd27a);
    static readonly Tone wax = Tone.FromRgb(0xf6ead0);

    public void DrawFloor(Section section)
    {
        DrawPaving(section, Tone.FromRgb(section.Area.Road), stoneHeight: 128, stoneWidth: 256);
        section.RepeatAlongRoad(spacing: 300, seed: 32, (random, y) =>
        {
            float x = random.Between(section.GetLeftEdge(y) + 120, section.GetRightEdge(y) - 120);
            float halfWidth = random.Between(90, 190);
            float halfHeight = random.Between(30, 60);
            // A stain centered 120 inside the edge with a half width of 190 reaches 70 past it.
            // The curb is drawn after the stains and so lies over them.
            DrawStain(section.Pen, random, x, y, halfWidth, halfHeight, Rgb(0x6a7a50, 0.16f));
        });

        Hall.DrawCurb(section, Tone.FromRgb(section.Area.Stone));
    }

    public void DrawRoadside(Section section)
    {
        var stone = Tone.FromRgb(section.Area.Stone);
        var pen = section.Pen;
        Hall.DrawPillars(section, stone, (kind, side, time) =>
        {
            // Kind 1 gets candles and all other kinds get skulls. Only kind 0 passes the accent
            // color for the eyes; the rest pass the default color.
            if (kind == 1)
                DrawCandles(pen, 0, -60, 1.2f);
            else
                DrawSkullShelves(pen, stone, kind == 0 ? Rgb(section.Area.Accent) : default);
        });

        Hall.PlaceBetweenPillars(section, (random, x, y, side) =>
        {
            // Four equally likely kinds: gravestone, bones, urn and candles. The seed is drawn
            // before the branch even though urn and candles ignore it, so each place uses the same
            // two numbers here.
            int kind = random.Next(4);
            int seed = random.Next(9999);
            if (kind == 0)
            {
                section.AddUpright(
                    x, y, 70,
                    () => DrawGravestone(pen, stone.Lighter(0.15f), GravestoneShape.Cross, seed),
                    scale: 1.3f);
            }
            else if (kind == 1)
            {
                section.AddUpright(x, y, 60, () => DrawBones(pen, seed), scale: 1.2f);
            }
            else if (kind == 2)
            {
                section.AddUpright(
                    x, y, 46, () => DrawUrn(pen, Tone.FromRgb(0xa87a5a), Tone.FromRgb(0x5a6a4a)), scale: 1.3f);
            }
            else
            {
                section.AddUpright(x, y, 50, () => DrawCandles(pen, 0, 0, 1.4f));
            }
        });
    }

    /// <summary>Draws two rows of skulls in a niche. The one in the middle can have glowing eyes.</summary>
    static void DrawSkullShelves(Pen pen, Tone stone, SKColor middleEyes)
    {
        var niche = Poly(10, -96, -46, -96, -190, -60, -226, 60, -226, 96, -190, 96, -46);
        pen.DrawThinlyOutlined(() => pen.FillShaded(niche, stone.Darker(0.5f)));

        for (int row = 0; row < 2; row++)
        {
            // Row 0 lies at -74 and row 1 at -156, so the skull that can glow is the middle one of
            // the upper row.
            float y = -74 - row * 82;
            for (int column = -1; column <= 1; column++)
            {
                bool isInMiddle = row == 1 && column == 0;
                // Tilts are -7, 0 and 7 in the lower row and -11, -4 and 3 in the upper, so the
                // rows do not look copied.
                float tilt = column * 7 - row * 4;
                DrawSkull(pen, column * 56, y, 0.92f, tilt, isInMiddle ? middleEyes : default);
            }

            // The shelf is painted after its skulls and covers whatever reaches below y + 24.
            pen.Fill(Box(-96, y + 24, 96, y + 34), stone.Light);
        }
    }

    /// <summary>Draws three candles of different lengths.</summary>
    public static void DrawCandles(Pen pen, float x, float y, float size) => pen.DrawScaled(x, y, size, () =>
    {
        (float X, float Height)[] candles = [(-30, 44), (30, 58), (0, 84)];
        // The glow uses the static color; inside the loop below, a local of the same name holds
        // the outline of one candle instead. The glow comes first so that it stays behind the wax.
        pen.DrawGlow(0, -80, 130, candle.WithAlpha(120));
        pen.DrawThinlyOutlined(() =>
        {
            foreach (var (candleX, height) in candles)
            {
                var candle = Poly(
                    cornerRadius: 5,
                    candleX - 13, 2, candleX - 11, -height,
                    candleX + 11, -height, candleX + 13, 2);
                pen.FillShaded(candle, wax);
            }
        });

        // Flames start at the candle tops and are drawn outside the outlined group. Their last
        // argument is -0.3, 0.3 and 0, so they do not all get the same value.
        foreach (var (candleX, height) in candles) DrawFlame(pen, candleX, -height, 15, candleX * 0.01f);
    });

    public void DrawLandmarks(Section section)
    {
        var stone = Tone.FromRgb(section.Area.Stone).Lighter(0.1f);
        var pen = section.Pen;
        switch (section.Kind)
        {
            case SectionKind.Start:
                Hall.DrawPair(
                    section, -420, distance: 20, halfWidth: 90, height: 330,
                    () => DrawGargoyle(pen, stone, candle),
                    scale: 1.35f);
                break;
            case SectionKind.End:
                DrawStairs(section, top: -1420, bottom: -560, candle.WithAlpha(190));

                // The pairs flank the stairs, which run from -560 up to -1420: one just below the
                // foot, one midway and one near the top.
                foreach (float y in new float[] { -520, -960, -1400 })
                {
                    Hall.DrawPair(section, y, distance: 40, halfWidth: 90, height: 260, () =>
                        DrawCandles(pen, 0, 0, 2));
                }

                break;
            case SectionKind.Boss:
                DrawMedallion(section, Tone.FromRgb(section.Area.Road), Tone.FromRgb(0x6a5a4a));
                DrawBossSkull(section, Rgb(0x5a4a3a, 0.4f), 6.6f);
                // This reserves the full width from -1500 to -330 around the boss before the ring
                // of landmarks is placed.
                section.KeepClear(0, -1500, Section.Width, -330);
                section.PlaceAroundBoss(12, (i, x, y) =>
                {
                    // Even numbers become gravestones and odd ones candles, so they alternate
                    // around the boss. The number also serves as the gravestone's seed.
                    if (i % 2 == 0)
                    {
                        section.AddLandmark(
                            x, y, 70,
                            () => DrawGravestone(pen, stone, GravestoneShape.Round, i),
                            scale: 1.8f, height: 270);
                    }
                    else
                    {
                        section.AddLandmark(x, y, 60, () => DrawCandles(pen, 0, 0, 2.2f), scale: 1, height: 260);
                    }
                });

                break;
        }
    }

    public void DrawLight(Section section)
    {
        DarkenSides(section, Rgb(0xb09a88), width: 360);
        section.RepeatAlongRoad(spacing: Section.Height / 3, seed: 51, (random, y) =>
        {
            foreach (int side in Sides)
            {
                // Screen blending only brightens. The lights come after DarkenSides so that the
                // darkening does not dim them.
                DrawSoftLight(
                    section.Canvas, Section.Middle + side * 620, y - 90, 300, 240,
                    candle.WithAlpha(60),
                    SKBlendMode.Screen);
            }
        });
    }
}
