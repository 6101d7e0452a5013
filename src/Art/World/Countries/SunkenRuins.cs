namespace Art;

static partial class World
{
    /// A proud city that went for a swim. The high street still keeps its head above the water.
    sealed class SunkenRuins : IScenery
    {
        static readonly uint[] Corals = [0xf08a7a, 0xf0b04a, 0xd07ae0];
        static readonly SKColor Jade = Rgb(0x2fc8b0);

        public void Floor(Section s)
        {
            var (sea, road, moss) = (Tone.Of(s.Country.Land), Tone.Of(s.Country.Road), Green(s.Country.Leaf));
            s.Canvas.DrawColor(sea.Base);
            s.Along(70, 11, (dice, y) =>
            {
                foreach (int side in (int[])[-1, 1])
                {
                    float x = Section.Middle + side * dice.Between(500, 770), wide = dice.Between(50, 130);
                    // drowned paving, and light that plays over it
                    s.Pen.Fill(Poly(12, x - wide, y - 30, x + wide, y - 34, x + wide, y + 26, x - wide, y + 30),
                        dice.Of(sea.Light, sea.Shade).WithAlpha(46));
                    s.Pen.Line(Stroke(x - wide, y + 8, x - wide * 0.4f, y - 5, x, y + 6, x + wide * 0.4f, y - 5, x + wide, y + 8),
                        SKColors.White.WithAlpha(84), 4);
                }
            });
            Soft(s.Pen, s.Road(-26, 8).Move(12, 22), Tone.Night.WithAlpha(90), 9);
            s.Pen.Fill(s.Road(-26, 8), road.Shaded(0.7f).Base);
            Within(s.Pen, s.Road(4, 10), () =>
            {
                Paving(s, road, 128, 192);
                s.Along(150, 32,
                    (dice, y) => Wash(s.Pen, dice, s.Edge(dice.Of(-1, 1), y), y, dice.Between(80, 190),
                        dice.Between(26, 56), moss.Base.WithAlpha(74)));
                s.Along(410, 33,
                    (dice, y) => Wash(s.Pen, dice, dice.Between(s.Left(y) + 160, s.Right(y) - 160), y, dice.Between(70, 130),
                        dice.Between(20, 34), sea.Light.WithAlpha(80)));
            });
            s.Along(84, 13, (dice, y) =>
            {
                foreach (int side in (int[])[-1, 1]) if (dice.Chance(0.6f))
                    LilyPad(s.Pen, dice, s.Edge(side, y) + side * dice.Between(50, 280), y, dice.Between(20, 38), moss);
            });
        }

        public void Border(Section s)
        {
            var (stone, leaf, pen) = (Tone.Of(s.Country.Stone), Green(s.Country.Leaf), s.Pen);
            s.Sides(290, 41, 90, 260, 400, (dice, x, y, side) =>
            {
                bool broken = dice.Chance(0.6f);
                s.Stand(x, y, 60, () => Column(pen, stone, broken), dice.Between(0.8f, 1));
            });
            s.Sides(100, 42, 24, 250, 160, (dice, x, y, side) =>
            {
                var (seed, kind, coral) = (dice.Next(9999), dice.Next(12), Tone.Of(dice.Of(Corals), 0.3f));
                if (kind < 4) s.Stand(x, y, 40, () => Reeds(pen, leaf, seed), dice.Between(0.6f, 0.9f));
                else if (kind < 7) s.Stand(x, y, 50, () => Coral(pen, coral, seed), dice.Between(0.7f, 1.1f));
                else if (kind < 9) s.Stand(x, y, 50, () => Rock(pen, stone, 46, seed, leaf.Base), dice.Between(0.6f, 1.1f));
                else if (kind < 10) s.Stand(x, y, 40, () => Urn(pen, Tone.Of(0xd08a5a), Tone.Of(0x2fa89a)), 0.9f);
            });
        }

        /// Five fingers that grew towards the light.
        public static void Coral(Pen pen, Tone tone, int seed) => pen.Sticker(() =>
        {
            var dice = new Dice(seed);
            for (int i = -2; i <= 2; i++)
            {
                float high = 120 - Abs(i) * 26 + dice.Spread(12), x = i * 27;
                pen.Form(Tube.Along(i * 9, 4, 26, x * 0.8f, -high * 0.5f, 19, x + dice.Spread(8), -high, 21), tone);
                pen.Fill(Circle(x * 0.8f - 3, -high * 0.5f, 3.5f), tone.Light);
            }
        }, Fine);

        public void Landmarks(Section s)
        {
            var (stone, wood, pen) = (Tone.Of(s.Country.Stone), Tone.Of(s.Country.Wood), s.Pen);
            void Needle(float y, int side) => s.Mark(s.Edge(side, y) + side * 80, y, 60, () => Obelisk(pen, stone, Jade), 1.1f, 370);
            switch (s.Part)
            {
                case Part.Loop0: s.Mark(1380, -720, 150, () => Wreck(pen, wood), 1); Needle(-1100, -1); break;
                case Part.Loop1: s.Mark(180, -760, 130, () => Fountain(pen, stone, 0.3f), 1.1f, 260); Needle(-1120, 1); break;
                case Part.Start:
                    Hall.Pair(s, -420, 60, 90, 420, () => Column(pen, stone), 1.15f);
                    Hall.Pair(s, -880, 110, 130, 260, () => Fountain(pen, stone, 0.6f));
                    break;
                case Part.End:
                    Stairs(s, -1420, -560, Rgb(0xe8fff0, 0.8f));
                    foreach (float y in (float[])[-520, -960, -1400]) Hall.Pair(s, y, 40, 90, 440, () => Column(pen, stone));
                    break;
                case Part.Boss:
                    Castle.Medallion(s, Tone.Of(s.Country.Road), Tone.Of(0x2fa89a));
                    s.Ring(12, (i, x, y) => { if (i % 2 == 0) s.Mark(x, y, 70, () => Column(pen, stone, broken: i % 4 == 0), 1, 400);
                    else s.Mark(x, y, 70, () => Coral(pen, Tone.Of(Corals[i % 3], 0.3f), i), 1.7f, 220); });
                    break;
            }
        }

        public void Light(Section s)
        {
            s.Along(410, 51,
                (dice, y) => Gleam(s.Canvas, dice.Between(200, 1300), y, dice.Between(260, 420), dice.Between(90, 150),
                    -24, Rgb(0xd8fff0, 0.4f), SKBlendMode.SoftLight));
            Frame(s, Rgb(0xa8d0cc), 280);
        }
    }
}
