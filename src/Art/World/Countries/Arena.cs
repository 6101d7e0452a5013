namespace Art;

static partial class World
{
    /// Sand, banners, and a crowd that has paid to see somebody fall over.
    sealed class Arena : IScenery
    {
        static readonly uint[] Skins = [0x6fb845, 0x8a6ab0, 0xe0a878, 0x5aa4dc, 0xd0704a, 0xe8e0d0];

        public void Floor(Section s)
        {
            var (sand, stone) = (Tone.Of(s.Country.Road), Tone.Of(s.Country.Stone));
            s.Canvas.DrawColor(sand.Base);
            s.Along(90, 11, (dice, y) =>
            {
                for (int i = 0; i < 3; i++)
                    Wash(s.Pen, dice, dice.Between(200, 1336), y, dice.Between(60, 170), dice.Between(14, 40),
                        dice.Of(sand.Light, sand.Shade).WithAlpha(46));
            });
            s.Along(130, 32, (dice, y) =>
            {
                float x = dice.Between(s.Left(y) + 60, s.Right(y) - 200);
                s.Pen.Line(Stroke(x, y, x + 50, y - 8, x + 110, y + 4), sand.Shade.WithAlpha(110), 5);
            });
            foreach (int side in (int[])[-1, 1])
            {
                SKPath Band(float from, float to) =>
                    s.Strip(y => s.Edge(side, y) + Min(side * from, side * to), y => s.Edge(side, y) + Max(side * from, side * to));
                Soft(s.Pen, Band(-20, 20), Tone.Night.WithAlpha(100), 10);
                s.Pen.Fill(Band(0, 900), stone.Shaded(0.75f).Base);
                s.Pen.Fill(Band(0, 62), stone.Base);
                s.Pen.Fill(Band(44, 62), stone.Light);
            }
        }

        public void Border(Section s) => s.Along(64, 41, (dice, y) =>
        {
            foreach (int side in (int[])[-1, 1])
                for (int seat = 0; seat < 3; seat++)
                {
                    var own = new Dice(dice.Next(99999));
                    float x = s.Edge(side, y) + side * (108 + seat * 78 + own.Spread(9)), foot = y + (seat % 2) * 26;
                    s.Stand(x, foot, 0, () => Guest(s.Pen, own), own.Between(0.82f, 1));
                }
        }, 110, 60);

        /// Two eyes and an opinion.
        static void Guest(Pen pen, Dice dice)
        {
            var (skin, cloth, cheers) = (Tone.Of(dice.Of(Skins)),
                Tone.Of(dice.Of(0xd9503au, 0x4a76b0u, 0xf2b632u, 0x7db545u, 0x9a5ac0u)), dice.Chance(0.4f));
            pen.Sticker(() =>
            {
                if (cheers) foreach (int side in (int[])[-1, 1]) pen.Form(Limb(side * 22, -20, 13, side * 34, -76, 12), skin, 2.4f);
                pen.Form(Blob(-34, 8, -28, -26, 0, -34, 28, -26, 34, 8), cloth, 2.4f);
                pen.Form(Circle(0, -50, 25), skin, 2.4f);
                foreach (int side in (int[])[-1, 1])
                {
                    pen.Fill(Circle(side * 9, -54, 6), SKColors.White);
                    pen.Fill(Circle(side * 9 + 1, -53, 3.4f), Tone.Night);
                }
                if (cheers) pen.Fill(Oval(0, -38, 8, 6), Tone.Night); else pen.Line(Stroke(-7, -38, 0, -36, 7, -38), Tone.Night, 3);
            }, 3.5f);
        }

        public void Landmarks(Section s)
        {
            var (wood, pen) = (Tone.Of(s.Country.Wood), s.Pen);
            var (red, gold) = (Tone.Of(s.Country.Accent), Tone.Of(0xf2b632));
            void Flags(float y) =>
                Hall.Pair(s, y, 30, 60, 340,
                    () => Banner(pen, wood, red, gold, 0.3f, () => pen.Form(Star(0, 0, 5, 32, 15, 4), gold, 2.4f)), 1.1f);
            switch (s.Part)
            {
                case Part.Loop0: Flags(-560); Flags(-1300); break;
                case Part.Event0: Hall.Pair(s, -900, 30, 60, 240, () => Shield(pen, red, gold), 1.2f); break;
                case Part.Event1: Flags(-900); Hall.Pair(s, -420, 20, 40, 260, () => Torch(pen, wood, 0.4f), 1.2f); break;
            }
        }

        public void Light(Section s) => Frame(s, Rgb(0xd8c0b8), 300);
    }
}
