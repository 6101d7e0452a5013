namespace Art;

static partial class World
{
    /// <summary>The catacombs: shelves of skulls, and candlelight.</summary>
    sealed class Catacombs : IScenery
    {
        static readonly SKColor Candle = Rgb(0xffd27a);
        static readonly Tone Wax = Tone.FromRgb(0xf6ead0);

        public void DrawFloor(Section section)
        {
            DrawPaving(section, Tone.FromRgb(section.Area.Road), 128, 256);
            section.RepeatAlongRoad(300, 32, (random, y) =>
                DrawWash(
                    section.Pen, random, random.Between(section.GetLeftEdge(y) + 120, section.GetRightEdge(y) - 120), y,
                    random.Between(90, 190), random.Between(30, 60), Rgb(0x6a7a50, 0.16f)));
            Hall.DrawStep(section, Tone.FromRgb(section.Area.Stone));
        }

        public void DrawRoadside(Section section)
        {
            var stone = Tone.FromRgb(section.Area.Stone);
            var pen = section.Pen;
            Hall.DrawPiers(section, stone, (kind, side, stir) =>
            {
                if (kind == 1)
                {
                    DrawCandles(pen, 0, -60, 1.2f);
                    return;
                }

                pen.DrawOutlined(
                    () =>
                        pen.FillShaded(
                            Poly(10, -96, -46, -96, -190, -60, -226, 60, -226, 96, -190, 96, -46),
                            stone.Darker(0.5f)),
                    RoadsideOutline);
                for (int row = 0; row < 2; row++)
                {
                    for (int i = -1; i <= 1; i++)
                    {
                        DrawSkull(pen, i * 56, -74 - row * 82, 0.92f, i * 7 - row * 4,
                            kind == 0 && row == 1 && i == 0 ? Rgb(section.Area.Accent) : default);
                    }

                    pen.Fill(Box(-96, -50 - row * 82, 96, -40 - row * 82), stone.Light);
                }
            });

            Hall.PlaceBetweenPillars(section, (random, x, y, side) =>
            {
                int kind = random.Next(4);
                int seed = random.Next(9999);
                if (kind == 0)
                {
                    section.AddUpright(x, y, 70, () => DrawTomb(pen, stone.Lighter(0.15f), Grave.Cross, seed), 1.3f);
                }
                else if (kind == 1)
                {
                    section.AddUpright(x, y, 60, () => DrawBones(pen, seed), 1.2f);
                }
                else if (kind == 2)
                {
                    section.AddUpright(
                        x, y, 46, () => DrawUrn(pen, Tone.FromRgb(0xa87a5a), Tone.FromRgb(0x5a6a4a)), 1.3f);
                }
                else
                {
                    section.AddUpright(x, y, 50, () => DrawCandles(pen, 0, 0, 1.4f));
                }
            });
        }

        /// <summary>Draws three candles of different lengths.</summary>
        public static void DrawCandles(Pen pen, float x, float y, float size) => pen.DrawAt(x, y, 0, size, size, () =>
        {
            pen.DrawGlow(0, -80, 130, Candle.WithAlpha(120));
            pen.DrawOutlined(() =>
            {
                foreach (var (cx, height) in new[] { (-30f, 44f), (30f, 58f), (0f, 84f) })
                    pen.FillShaded(Poly(5, cx - 13, 2, cx - 11, -height, cx + 11, -height, cx + 13, 2), Wax);
            }, RoadsideOutline);

            foreach (var (cx, height) in new[] { (-30f, 44f), (30f, 58f), (0f, 84f) })
                DrawFlame(pen, cx, -height, 15, cx * 0.01f);
        });

        public void DrawLandmarks(Section section)
        {
            var stone = Tone.FromRgb(section.Area.Stone).Lighter(0.1f);
            var pen = section.Pen;
            switch (section.Kind)
            {
                case SectionKind.Start:
                    Hall.DrawPair(section, -420, 20, 90, 330, () => DrawGargoyle(pen, stone, Candle), 1.35f);
                    break;
                case SectionKind.End:
                    DrawStairs(section, -1420, -560, Candle.WithAlpha(190));
                    foreach (float y in new float[] { -520, -960, -1400 })
                        Hall.DrawPair(section, y, 40, 90, 260, () => DrawCandles(pen, 0, 0, 2));
                    break;
                case SectionKind.Boss:
                    Castle.DrawMedallion(section, Tone.FromRgb(section.Area.Road), Tone.FromRgb(0x6a5a4a));
                    pen.DrawAt(Section.Middle, Section.BossCenterY + 40,
                        () => DrawSkullMark(pen, Rgb(0x5a4a3a, 0.4f), Tone.FromRgb(section.Area.Road).Base, 6.6f));
                    section.KeepClear(0, -1500, Section.Width, -330);
                    section.PlaceAroundBoss(12, (i, x, y) =>
                    {
                        if (i % 2 == 0)
                            section.AddLandmark(x, y, 70, () => DrawTomb(pen, stone, Grave.Round, i), 1.8f, 270);
                        else
                            section.AddLandmark(x, y, 60, () => DrawCandles(pen, 0, 0, 2.2f), 1, 260);
                    });

                    break;
            }
        }

        public void DrawLight(Section section)
        {
            DarkenSides(section, Rgb(0xb09a88), 360);
            section.RepeatAlongRoad(Section.Height / 3, 51, (random, y) =>
            {
                foreach (int side in Sides)
                {
                    DrawSoftLight(
                        section.Canvas, Section.Middle + side * 620, y - 90, 300, 240, 0, Candle.WithAlpha(60),
                        SKBlendMode.Screen);
                }
            });
        }
    }
}
