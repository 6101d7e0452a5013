namespace Art;

static partial class World
{
    /// <summary>The mountain pass: thin grass, and a path that is marked with small piles of stones.</summary>
    sealed class MountainPass : IScenery
    {
        static readonly Tone Slate = Tone.FromRgb(0x9aa0a8);

        public void DrawFloor(Section section)
        {
            var ground = Green(section.Area.Ground);
            var road = Tone.FromRgb(section.Area.Road);
            DrawMeadow(section, ground, 0.6f);
            DrawTrail(section, ground, road);
            section.RepeatAlongRoad(190, 32, (random, y) =>
            {
                for (int i = 0; i < 3; i++)
                {
                    DrawPebble(
                        section.Pen, random, random.Between(section.GetLeftEdge(y) + 50, section.GetRightEdge(y) - 50),
                        y + random.Jitter(80), random.Between(7, 16), road);
                }
            });

            DrawFringe(section, ground);
            DrawBlades(section, ground);
            DrawTerraces(section, 210, Slate, ground, 60, 110);
        }

        public void DrawRoadside(Section section)
        {
            var leaf = Green(section.Area.Leaf);
            var wood = Tone.FromRgb(section.Area.Wood);
            var stone = Tone.FromRgb(section.Area.Stone);
            var pen = section.Pen;

            section.PlantRoadsides(300, 40, 130, 210, 340, (random, x, y, side) =>
            {
                int seed = random.Next(9999);
                float halfWidth = random.Between(110, 170);
                float height = random.Between(170, 300);
                section.AddUpright(x + side * 60, y, halfWidth, () =>
                {
                    DrawCliff(pen, stone, halfWidth, height, seed, stone);
                    DrawCap(pen, halfWidth, height);
                });
            });

            section.PlantRoadsides(150, 41, 40, 260, 380, (random, x, y, side) =>
            {
                int seed = random.Next(9999);
                bool snow = random.Chance(0.3f);
                if (random.Chance(0.55f))
                {
                    section.AddUpright(
                        x, y, 56, () => DrawFir(pen, leaf, wood, seed, snow), random.Between(0.6f, 0.85f));
                }
            });

            section.PlantRoadsides(110, 42, 16, 150, 120, (random, x, y, side) =>
            {
                int seed = random.Next(9999);
                int kind = random.Next(9);
                if (kind < 5)
                {
                    section.AddUpright(
                        x, y, 46, () => DrawRock(pen, stone, 46, seed, leaf.Base), random.Between(0.6f, 1.3f));
                }
                else if (kind < 7)
                    section.AddUpright(x, y, 60, () => DrawBush(pen, leaf, seed, 0xb07ae0), random.Between(0.5f, 0.8f));
            });
        }

        /// <summary>Draws a cap of snow on a mountain.</summary>
        static void DrawCap(Pen pen, float halfWidth, float height) =>
            pen.DrawOutlined(
                () =>
                    pen.FillShaded(
                        Blob(
                            -halfWidth * 0.5f, -height + 30, -halfWidth * 0.42f, -height - 8, 0, -height - 22,
                            halfWidth * 0.42f, -height - 8, halfWidth * 0.5f, -height + 26,
                            halfWidth * 0.2f, -height + 44, 0, -height + 26, -halfWidth * 0.24f, -height + 50),
                        Snow,
                        2.6f),
                3);

        public static void DrawCairn(Pen pen, Tone stone) => pen.DrawOutlined(() =>
        {
            float y = 0;
            foreach (var (halfWidth, height) in new[] { (62f, 40f), (48f, 34f), (38f, 32f), (24f, 24f), (14f, 18f) })
            {
                pen.FillShaded(
                    Oval(halfWidth * 0.1f * (y % 3 - 1), y - height * 0.5f, halfWidth, height * 0.62f),
                    stone.Lighter(-y * 0.001f));
                y -= height * 0.94f;
            }
        }, RoadsideOutline);

        public void DrawLandmarks(Section section)
        {
            var wood = Tone.FromRgb(section.Area.Wood);
            var stone = Tone.FromRgb(section.Area.Stone);
            var pen = section.Pen;
            uint accent = section.Area.Accent;

            void AddCairn(float x, float y, float size = 1.3f) =>
                section.AddLandmark(x, y, 70, () => DrawCairn(pen, stone), size, 220);

            void AddBanner(float x, float y) =>
                section.AddLandmark(
                    x, y, 50, () => DrawBanner(pen, wood, Tone.FromRgb(accent), Bone, 0.3f), 1.05f, 350);

            switch (section.Kind)
            {
                case SectionKind.Loop0:
                    AddCairn(210, -720);
                    section.AddLandmark(1330, -1060, 70, () => DrawSign(pen, wood, accent), 1.1f, 210);
                    break;
                case SectionKind.Loop1:
                    section.AddLandmark(1360, -700, 90, () => DrawCampfire(pen, 0.2f), 1.1f, 130);
                    AddBanner(200, -1100);
                    break;
                case SectionKind.Loop2:
                    AddCairn(1340, -680);
                    AddCairn(1250, -600, 0.9f);
                    section.AddLandmark(190, -1080, 190, () => DrawHut(pen, wood, Straw, 0x4a76b0), 0.95f, 330);
                    break;
                case SectionKind.Loop3:
                    AddBanner(1340, -760);
                    AddBanner(1340, -1060);
                    section.AddLandmark(200, -640, 60, () => DrawBones(pen, 6), 1.2f, 120);
                    break;
                case SectionKind.Loop4:
                    DrawWater(
                        section, Dab(new SeededRandom(8), 190, -900, 150, 110), 26, Slate, Tone.FromRgb(0x6ac4e0, 0.5f),
                        4);
                    section.KeepClear(0, -1030, 360, -770);
                    AddCairn(1350, -1080);
                    break;
                case SectionKind.Loop5:
                    section.AddLandmark(1360, -660, 80, () => DrawTotem(pen, wood, accent, 12), 1.1f, 400);
                    section.AddLandmark(190, -1040, 70, () => DrawMineCart(pen, stone, 3), 1.1f, 170);
                    break;
                case SectionKind.Start:
                    foreach (int side in Sides)
                    {
                        AddCairn(section.GetEdge(side, -420) + side * 70, -420, 1.7f);
                        AddBanner(section.GetEdge(side, -840) + side * 60, -840);
                    }

                    break;
                case SectionKind.End:
                    DrawBrookWithBridge(section, Slate, Tone.FromRgb(0x6ac4e0, 0.5f), Tone.FromRgb(0xb09070), 80);
                    foreach (int side in Sides) AddBanner(section.GetEdge(side, -650) + side * 40, -650);
                    break;
                case SectionKind.Boss:
                    pen.DrawLine(Dab(new SeededRandom(2), Section.Middle, Section.BossCenterY, 450, 340, 20, 0.03f),
                        Tone.FromRgb(section.Area.Road).Shade.WithAlpha(110), 20);
                    section.PlaceAroundBoss(12, (i, x, y) =>
                    {
                        if (i % 2 == 0)
                            section.AddLandmark(x, y, 80, () => DrawCairn(pen, stone), 1.7f, 280);
                        else
                            section.AddLandmark(x, y, 70, () => DrawRock(pen, stone, 76, i), 1.4f, 150);
                    });

                    break;
            }
        }

        public void DrawLight(Section section)
        {
            DrawSunlight(section, Rgb(0xffffff, 0.4f), minLength: 240);
            DarkenSides(section, Rgb(0xc4cedc), 260);
        }
    }
}
