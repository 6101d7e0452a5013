namespace Art;

static partial class World
{
    /// One bridge from hill to hill, with clouds below. Please do not lean over.
    sealed class HighlandsBridge : IScenery
    {
        public void Floor(Section s)
        {
            var (deep, stone, road) = (Tone.Of(s.Country.Land), Tone.Of(s.Country.Stone), Tone.Of(s.Country.Road));
            var wood = Green(s.Country.Leaf).Under(deep.Base, 0.55f);
            s.Canvas.DrawColor(deep.Base);
            // the woods far down, then the clouds between them and us
            s.Along(64, 11, (dice, y) =>
            {
                foreach (int side in (int[])[-1, 1]) for (int i = 0; i < 2; i++)
                    s.Pen.Fill(Puff(dice, Section.Middle + side * dice.Between(490, 780), y + dice.Spread(30), dice.Between(20, 40), 8,
                        0.7f), dice.Of(wood.Base, wood.Light, wood.Shade).WithAlpha(130));
            });
            s.Along(150, 12, (dice, y) =>
            {
                foreach (int side in (int[])[-1, 1])
                {
                    if (dice.Chance(0.3f)) continue;
                    var cloud = Puff(dice, Section.Middle + side * dice.Between(560, 760), y, dice.Between(60, 120), 10, 0.42f);
                    s.Pen.Fill(cloud.Move(0, 10), Rgb(0xbcd8ea, 0.8f));
                    s.Pen.Fill(cloud, Rgb(0xffffff, 0.88f));
                }
            });
            Soft(s.Pen, s.Road(-60).Move(30, 60), Tone.Night.WithAlpha(60), 24);
            s.Pen.Fill(s.Road(-58), stone.Shaded(0.7f).Base);
            s.Pen.Fill(s.Road(-50), stone.Base);
            s.Pen.Fill(s.Road(-44), stone.Light);
            s.Pen.Fill(s.Road(-8), stone.Shaded(0.5f).Base);
            Within(s.Pen, s.Road(4), () => { Paving(s, road, 128, 192); Soft(s.Pen, s.Road(200), road.Light.WithAlpha(60), 60); });
            s.Along(64, 13, (dice, y) =>
            {
                foreach (int side in (int[])[-1, 1])
                    s.Pen.Line(Stroke(s.Edge(side, y) + side * 8, y, s.Edge(side, y) + side * 46, y), stone.Shade.WithAlpha(150), 4);
            });
        }

        public void Border(Section s)
        {
            var (stone, leaf, pen) = (Tone.Of(s.Country.Stone), Green(s.Country.Leaf), s.Pen);
            // posts of the parapet, with whatever has settled there
            s.Along(Section.Height / 6, 41, (dice, y) =>
            {
                foreach (int side in (int[])[-1, 1])
                {
                    int kind = dice.Next(6), seed = dice.Next(9999);
                    float x = s.Edge(side, y) + side * 26;
                    if (!s.Free(x, y, 60, 160)) continue;
                    s.Stand(x, y, 34, () => Post(pen, stone));
                    if (kind == 0)
                        s.Stand(x - side * 4, y + 2, 0,
                            () => pen.At(0, -150, 0, -side * 0.8f, 0.8f, () => Bird(pen, Tone.Of(0x5aa4dc), 0.25f)));
                    else if (kind == 1) s.Stand(x + side * 40, y + 40, 0, () => Bush(pen, leaf, seed, 0xfff0d0), 0.5f);
                }
            }, 260, 60);
        }

        public static void Post(Pen pen, Tone stone) => pen.Sticker(() =>
        {
            pen.Form(Box(-32, -96, 32, 8, 6), stone);
            pen.Form(Box(-40, -116, 40, -88, 8), stone.Lighter(0.12f));
            pen.Form(Circle(0, -134, 22), stone.Lighter(0.06f));
        }, Fine);

        public void Landmarks(Section s)
        {
            var (stone, wood, pen) = (Tone.Of(s.Country.Stone), Tone.Of(s.Country.Wood), s.Pen);
            var (blue, gold) = (Tone.Of(s.Country.Accent), Tone.Of(0xd8b25c));
            void Flag(float y, int side) =>
                s.Mark(s.Edge(side, y) + side * 30, y, 60,
                    () => Banner(pen, wood, blue, gold, 0.3f, () => pen.Form(Star(0, 0, 5, 32, 15, 4), gold, 2.4f)), 1.1f, 360);
            void Guard(float y, int side) =>
                s.Mark(s.Edge(side, y) + side * 44, y, 70, () => Armour(pen, Tone.Of(0xb4bccd, 0.5f), blue), 1, 290);
            void Lamp(float y, int side)
            {
                float x = s.Edge(side, y) + side * 16;
                s.Reserve(x, y, 70, 260);
                s.Stand(x, y, 30, () => Lantern(pen, Iron, Rgb(0xffd27a)), 1.1f, side > 0);
            }
            switch (s.Part)
            {
                case Part.Loop0: Flag(-760, -1); Flag(-760, 1); break;
                case Part.Loop1: Lamp(-700, 1); Lamp(-1120, -1); break;
                case Part.Loop2: Guard(-900, -1); Guard(-900, 1); break;
                case Part.Loop3:
                    s.Mark(s.Right(-800) + 50, -800, 60, () => Crate(pen, wood), 1, 130);
                    s.Mark(s.Right(-860) + 10, -900, 60, () => Barrel(pen, wood), 1, 130);
                    Flag(-1120, -1);
                    break;
                case Part.Loop4: Hall.Pair(s, -860, 110, 130, 480, () => Tower(pen, stone, blue, gold), 0.95f); break;
                case Part.Loop5: Lamp(-640, -1); Lamp(-640, 1); Guard(-1100, 1); break;
                case Part.Start:
                    Hall.Pair(s, -420, 100, 130, 480, () => Tower(pen, stone, blue, gold), 1.1f);
                    Flag(-900, -1);
                    Flag(-900, 1);
                    break;
                case Part.End:
                    Stairs(s, -1420, -560, Rgb(0xffffff, 0.8f));
                    foreach (float y in (float[])[-560, -1400]) Hall.Pair(s, y, 100, 130, 480, () => Tower(pen, stone, blue, gold));
                    break;
                case Part.Boss:
                    Castle.Medallion(s, Tone.Of(s.Country.Road), blue);
                    s.Ring(12, (i, x, y) => { if (i % 2 == 0) s.Mark(x, y, 60, () => Post(pen, stone), 1.8f, 300);
                    else s.Mark(x, y, 60, () => Banner(pen, wood, blue, gold, i * 0.2f), 1, 340); });
                    break;
            }
        }

        public void Light(Section s)
        {
            s.Along(410, 51,
                (dice, y) => Gleam(s.Canvas, dice.Between(200, 1300), y, dice.Between(260, 420), dice.Between(90, 150),
                    -24, Rgb(0xfff8e0, 0.4f), SKBlendMode.SoftLight));
            Frame(s, Rgb(0xc8dcec), 220);
        }
    }
}
