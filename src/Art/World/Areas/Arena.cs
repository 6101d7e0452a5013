namespace Art;

static partial class World
{
    /// <summary>The arena: sand, banners and a crowd of spectators.</summary>
    sealed class Arena : IScenery
    {
        static readonly uint[] Skins = [0x6fb845, 0x8a6ab0, 0xe0a878, 0x5aa4dc, 0xd0704a, 0xe8e0d0];

        public void DrawFloor(Section section)
        {
            var sand = Tone.FromRgb(section.Area.Road);
            var stone = Tone.FromRgb(section.Area.Stone);
            section.Canvas.DrawColor(sand.Base);
            section.RepeatAlongRoad(90, 11, (random, y) =>
            {
                for (int i = 0; i < 3; i++)
                {
                    DrawWash(
                        section.Pen, random, random.Between(200, 1336), y, random.Between(60, 170),
                        random.Between(14, 40), random.Pick(sand.Light, sand.Shade).WithAlpha(46));
                }
            });

            section.RepeatAlongRoad(130, 32, (random, y) =>
            {
                float x = random.Between(section.GetLeftEdge(y) + 60, section.GetRightEdge(y) - 200);
                section.Pen.DrawLine(Curve(x, y, x + 50, y - 8, x + 110, y + 4), sand.Shade.WithAlpha(110), 5);
            });

            foreach (int side in Sides)
            {
                SKPath Band(float from, float to) => section.CreateStrip(
                    y => section.GetEdge(side, y) + Min(side * from, side * to),
                    y => section.GetEdge(side, y) + Max(side * from, side * to));

                DrawBlurred(section.Pen, Band(-20, 20), Tone.Ink.WithAlpha(100), 10);
                section.Pen.Fill(Band(0, 900), stone.InShade(0.75f).Base);
                section.Pen.Fill(Band(0, 62), stone.Base);
                section.Pen.Fill(Band(44, 62), stone.Light);
            }
        }

        public void DrawRoadside(Section section) => section.RepeatAlongRoad(64, 41, (random, y) =>
        {
            foreach (int side in Sides)
            {
                for (int seat = 0; seat < 3; seat++)
                {
                    var ownRandom = new SeededRandom(random.Next(99999));
                    float x = section.GetEdge(side, y) + side * (108 + seat * 78 + ownRandom.Jitter(9));
                    float foot = y + (seat % 2) * 26;
                    section.AddUpright(
                        x, foot, 0, () => DrawSpectator(section.Pen, ownRandom), ownRandom.Between(0.82f, 1));
                }
            }
        }, 110, 60);

        /// <summary>Draws a spectator, who may be cheering.</summary>
        static void DrawSpectator(Pen pen, SeededRandom random)
        {
            var skin = Tone.FromRgb(random.Pick(Skins));
            var cloth = Tone.FromRgb(random.Pick(0xd9503au, 0x4a76b0u, 0xf2b632u, 0x7db545u, 0x9a5ac0u));
            bool cheers = random.Chance(0.4f);
            pen.DrawOutlined(() =>
            {
                if (cheers)
                {
                    foreach (int side in Sides)
                        pen.FillShaded(Limb(side * 22, -20, 13, side * 34, -76, 12), skin, 2.4f);
                }

                pen.FillShaded(Blob(-34, 8, -28, -26, 0, -34, 28, -26, 34, 8), cloth, 2.4f);
                pen.FillShaded(Circle(0, -50, 25), skin, 2.4f);
                foreach (int side in Sides)
                {
                    pen.Fill(Circle(side * 9, -54, 6), SKColors.White);
                    pen.Fill(Circle(side * 9 + 1, -53, 3.4f), Tone.Ink);
                }

                if (cheers)
                    pen.Fill(Oval(0, -38, 8, 6), Tone.Ink);
                else
                    pen.DrawLine(Curve(-7, -38, 0, -36, 7, -38), Tone.Ink, 3);
            }, 3.5f);
        }

        public void DrawLandmarks(Section section)
        {
            var wood = Tone.FromRgb(section.Area.Wood);
            var pen = section.Pen;
            var red = Tone.FromRgb(section.Area.Accent);
            var gold = Tone.FromRgb(0xf2b632);

            void DrawFlags(float y) => Hall.DrawPair(
                section, y, 30, 60, 340,
                () =>
                    DrawBanner(pen, wood, red, gold, 0.3f, () => pen.FillShaded(Star(0, 0, 5, 32, 15, 4), gold, 2.4f)),
                1.1f);

            switch (section.Kind)
            {
                case SectionKind.Loop0:
                    DrawFlags(-560);
                    DrawFlags(-1300);
                    break;
                case SectionKind.Event0:
                    Hall.DrawPair(section, -900, 30, 60, 240, () => DrawShield(pen, red, gold), 1.2f);
                    break;
                case SectionKind.Event1:
                    DrawFlags(-900);
                    Hall.DrawPair(section, -420, 20, 40, 260, () => DrawTorch(pen, wood, 0.4f), 1.2f);
                    break;
            }
        }

        public void DrawLight(Section section) => DarkenSides(section, Rgb(0xd8c0b8), 300);
    }
}
