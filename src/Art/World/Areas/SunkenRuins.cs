namespace Art;

static partial class World
{
    /// <summary>The sunken ruins: a city under water, whose main street is still above it.</summary>
    sealed class SunkenRuins : IScenery
    {
        static readonly uint[] Corals = [0xf08a7a, 0xf0b04a, 0xd07ae0];
        static readonly SKColor Jade = Rgb(0x2fc8b0);

        public void DrawFloor(Section section)
        {
            var sea = Tone.FromRgb(section.Area.Ground);
            var road = Tone.FromRgb(section.Area.Road);
            var moss = Green(section.Area.Leaf);

            section.Canvas.DrawColor(sea.Base);
            section.RepeatAlongRoad(70, 11, (random, y) =>
            {
                foreach (int side in Sides)
                {
                    float x = Section.Middle + side * random.Between(500, 770);
                    float width = random.Between(50, 130);

                    // Paving under the water, with light reflections on it.
                    section.Pen.Fill(
                        Poly(12, x - width, y - 30, x + width, y - 34, x + width, y + 26, x - width, y + 30),
                        random.Pick(sea.Light, sea.Shade).WithAlpha(46));
                    section.Pen.DrawLine(
                        Curve(
                            x - width, y + 8, x - width * 0.4f, y - 5, x, y + 6, x + width * 0.4f, y - 5,
                            x + width, y + 8),
                        SKColors.White.WithAlpha(84),
                        4);
                }
            });

            DrawBlurred(section.Pen, section.CreateRoad(-26, 8).Move(12, 22), Tone.Ink.WithAlpha(90), 9);
            section.Pen.Fill(section.CreateRoad(-26, 8), road.InShade(0.7f).Base);
            DrawInside(section.Pen, section.CreateRoad(4, 10), () =>
            {
                DrawPaving(section, road, 128, 192);
                section.RepeatAlongRoad(150, 32, (random, y) =>
                    DrawWash(
                        section.Pen, random, section.GetEdge(random.Pick(-1, 1), y), y, random.Between(80, 190),
                        random.Between(26, 56), moss.Base.WithAlpha(74)));
                section.RepeatAlongRoad(410, 33, (random, y) =>
                    DrawWash(
                        section.Pen, random,
                        random.Between(section.GetLeftEdge(y) + 160, section.GetRightEdge(y) - 160), y,
                        random.Between(70, 130), random.Between(20, 34), sea.Light.WithAlpha(80)));
            });

            section.RepeatAlongRoad(84, 13, (random, y) =>
            {
                foreach (int side in Sides)
                {
                    if (random.Chance(0.6f))
                    {
                        DrawLilyPad(
                            section.Pen, random, section.GetEdge(side, y) + side * random.Between(50, 280), y,
                            random.Between(20, 38), moss);
                    }
                }
            });
        }

        public void DrawRoadside(Section section)
        {
            var stone = Tone.FromRgb(section.Area.Stone);
            var leaf = Green(section.Area.Leaf);
            var pen = section.Pen;

            section.PlantRoadsides(290, 41, 90, 260, 400, (random, x, y, side) =>
            {
                bool broken = random.Chance(0.6f);
                section.AddUpright(x, y, 60, () => DrawColumn(pen, stone, broken), random.Between(0.8f, 1));
            });

            section.PlantRoadsides(100, 42, 24, 250, 160, (random, x, y, side) =>
            {
                int seed = random.Next(9999);
                int kind = random.Next(12);
                var coral = Tone.FromRgb(random.Pick(Corals), 0.3f);
                if (kind < 4)
                {
                    section.AddUpright(x, y, 40, () => DrawReeds(pen, leaf, seed), random.Between(0.6f, 0.9f));
                }
                else if (kind < 7)
                {
                    section.AddUpright(x, y, 50, () => DrawCoral(pen, coral, seed), random.Between(0.7f, 1.1f));
                }
                else if (kind < 9)
                {
                    section.AddUpright(
                        x, y, 50, () => DrawRock(pen, stone, 46, seed, leaf.Base), random.Between(0.6f, 1.1f));
                }
                else if (kind < 10)
                {
                    section.AddUpright(
                        x, y, 40, () => DrawUrn(pen, Tone.FromRgb(0xd08a5a), Tone.FromRgb(0x2fa89a)), 0.9f);
                }
            });
        }

        /// <summary>Draws a coral with five branches.</summary>
        public static void DrawCoral(Pen pen, Tone tone, int seed) => pen.DrawOutlined(() =>
        {
            var random = new SeededRandom(seed);
            for (int i = -2; i <= 2; i++)
            {
                float height = 120 - Abs(i) * 26 + random.Jitter(12);
                float x = i * 27;
                pen.FillShaded(
                    Tube.Create(i * 9, 4, 26, x * 0.8f, -height * 0.5f, 19, x + random.Jitter(8), -height, 21),
                    tone);
                pen.Fill(Circle(x * 0.8f - 3, -height * 0.5f, 3.5f), tone.Light);
            }
        }, RoadsideOutline);

        public void DrawLandmarks(Section section)
        {
            var stone = Tone.FromRgb(section.Area.Stone);
            var wood = Tone.FromRgb(section.Area.Wood);
            var pen = section.Pen;

            void AddObelisk(float y, int side) => section.AddLandmark(
                section.GetEdge(side, y) + side * 80,
                y, 60,
                () => DrawObelisk(pen, stone, Jade),
                1.1f, 370);

            switch (section.Kind)
            {
                case SectionKind.Loop0:
                    section.AddLandmark(1380, -720, 150, () => DrawWreck(pen, wood), 1);
                    AddObelisk(-1100, -1);
                    break;
                case SectionKind.Loop1:
                    section.AddLandmark(180, -760, 130, () => DrawFountain(pen, stone, 0.3f), 1.1f, 260);
                    AddObelisk(-1120, 1);
                    break;
                case SectionKind.Start:
                    Hall.DrawPair(section, -420, 60, 90, 420, () => DrawColumn(pen, stone), 1.15f);
                    Hall.DrawPair(section, -880, 110, 130, 260, () => DrawFountain(pen, stone, 0.6f));
                    break;
                case SectionKind.End:
                    DrawStairs(section, -1420, -560, Rgb(0xe8fff0, 0.8f));
                    foreach (float y in new float[] { -520, -960, -1400 })
                        Hall.DrawPair(section, y, 40, 90, 440, () => DrawColumn(pen, stone));
                    break;
                case SectionKind.Boss:
                    Castle.DrawMedallion(section, Tone.FromRgb(section.Area.Road), Tone.FromRgb(0x2fa89a));
                    section.PlaceAroundBoss(12, (i, x, y) =>
                    {
                        if (i % 2 == 0)
                        {
                            section.AddLandmark(x, y, 70, () => DrawColumn(pen, stone, broken: i % 4 == 0), 1, 400);
                        }
                        else
                        {
                            section.AddLandmark(
                                x, y, 70, () => DrawCoral(pen, Tone.FromRgb(Corals[i % 3], 0.3f), i), 1.7f, 220);
                        }
                    });

                    break;
            }
        }

        public void DrawLight(Section section)
        {
            DrawSunlight(section, Rgb(0xd8fff0, 0.4f));
            DarkenSides(section, Rgb(0xa8d0cc), 280);
        }
    }
}
