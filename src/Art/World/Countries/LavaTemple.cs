namespace Art;

static partial class World
{
    /// Black plates that swim on fire. The priests have left; the ovens are still on.
    sealed class LavaTemple : IScenery
    {
        static readonly SKColor Hot = Rgb(0xffb03a);
        static readonly Tone Lava = Tone.Of(0xff7a2e, 0.6f) with { Light = Rgb(0xffdc6a), Shade = Rgb(0xd8402a) };

        public void Floor(Section s)
        {
            var (crust, road) = (Tone.Of(s.Country.Land), Tone.Of(s.Country.Road));
            s.Canvas.DrawColor(Lava.Base);
            s.Along(60, 10, (dice, y) =>
            {
                foreach (int side in (int[])[-1, 1])
                    Wash(s.Pen, dice, Section.Middle + side * dice.Between(460, 780), y, dice.Between(40, 110), dice.Between(14, 40),
                        dice.Of(Lava.Light, Lava.Shade).WithAlpha(110));
            });
            s.Along(104, 11, (dice, y) =>
            {
                foreach (int side in (int[])[-1, 1])
                    for (int i = 0; i < 3; i++)
                    {
                        var plate = Crag(dice, Section.Middle + side * (500 + i * 118 + dice.Spread(22)), y + dice.Spread(18),
                            dice.Between(52, 66), dice.Between(40, 52), 7, 8);
                        s.Pen.Fill(plate.Move(0, 7), Lava.Shade);
                        s.Pen.Fill(plate, dice.Of(crust.Base, crust.Shaded(0.3f).Base));
                        s.Pen.Patch(plate, plate.Without(plate.Move(0, 6)), crust.Light.WithAlpha(150));
                    }
            });
            Soft(s.Pen, s.Road(-12, 10), Hot.WithAlpha(150), 16);
            s.Pen.Fill(s.Road(-4, 10), road.Shaded(0.8f).Base);
            Within(s.Pen, s.Road(10, 10), () =>
            {
                Paving(s, road, 128, 256);
                s.Along(230, 32, (dice, y) =>
                {
                    // fire shows through where the stones have parted
                    float x = dice.Between(s.Left(y) + 60, s.Right(y) - 60);
                    var gap = Stroke(x, y, x + dice.Spread(50), y + 30, x + dice.Spread(70), y + 64, x + dice.Spread(90), y + 90);
                    s.Pen.Line(gap, Lava.Shade.WithAlpha(150), 8);
                    s.Pen.Line(gap, Hot, 3.5f);
                });
            });
        }

        public void Border(Section s)
        {
            var (stone, pen) = (Tone.Of(s.Country.Stone), s.Pen);
            s.Sides(300, 40, 150, 220, 330, (dice, x, y, side) =>
            {
                var (seed, half, high) = (dice.Next(9999), dice.Between(100, 150), dice.Between(150, 260));
                s.Stand(x + side * 40, y, half, () => Cliff(pen, stone, half, high, seed, Tone.Of(0xff8a2e, 0.5f)));
            });
            s.Sides(126, 42, 20, 200, 230, (dice, x, y, side) =>
            {
                var (seed, kind) = (dice.Next(9999), dice.Next(10));
                if (kind < 4) s.Stand(x, y, 60, () => Stalagmite(pen, stone, seed), dice.Between(0.6f, 1));
                else if (kind < 6) s.Stand(x, y, 50, () => Rock(pen, stone, 46, seed), dice.Between(0.7f, 1.2f));
                else if (kind < 7) s.Stand(x, y, 60, () => Crystals(pen, Tone.Of(0xff8a2e, 0.5f), seed), 0.7f);
                else if (kind < 8) s.Stand(x, y, 40, () => Torch(pen, Iron, seed * 0.1f), 1);
            });
        }

        public void Landmarks(Section s)
        {
            var (stone, pen) = (Tone.Of(s.Country.Stone).Lighter(0.12f), s.Pen);
            void Needle(float y, int side) => s.Mark(s.Edge(side, y) + side * 60, y, 60, () => Obelisk(pen, stone, Hot), 1.1f, 370);
            void Idol(float y, int side, float size = 1.2f) =>
                s.Mark(s.Edge(side, y) + side * 80, y, 90, () => Gargoyle(pen, stone, Hot), size, 340);
            switch (s.Part)
            {
                case Part.Loop0: Idol(-760, 1); Needle(-1120, -1); break;
                case Part.Loop1: s.Mark(180, -720, 90, () => Cauldron(pen, 0xff7a2e, 0.3f), 1.4f, 190); Needle(-1080, 1); break;
                case Part.Start: Idol(-420, -1, 1.5f); Idol(-420, 1, 1.5f); Needle(-880, -1); Needle(-880, 1); break;
                case Part.End:
                    Crossing(s, stone, Lava, Tone.Of(0x8a6a6a), 40);
                    foreach (int side in (int[])[-1, 1]) Idol(-620, side, 1.1f);
                    break;
                case Part.Boss:
                    Castle.Medallion(s, Tone.Of(s.Country.Road), Tone.Of(0xe0602a));
                    Gleam(s.Canvas, Section.Middle, Section.Centre, 500, 380, 0, Hot.WithAlpha(70), SKBlendMode.Screen);
                    s.Ring(12, (i, x, y) => { if (i % 2 == 0) s.Mark(x, y, 60, () => Obelisk(pen, stone, Hot), 1.05f, 360);
                    else s.Mark(x, y, 40, () => Torch(pen, Iron, i * 0.17f), 1.4f, 290); });
                    break;
            }
        }

        public void Light(Section s)
        {
            Frame(s, Rgb(0xd0a098), 260);
            s.Along(300, 51, (dice, y) => Gleam(s.Canvas, dice.Of(110, 1430), y, 330, 200, 0, Rgb(0xff8a3a, 0.22f), SKBlendMode.Screen));
        }
    }
}
