namespace Art;

static partial class World
{
    /// Under the graves: shelves of skulls, candle light, and somebody who keeps it all tidy.
    sealed class Catacombs : IScenery
    {
        static readonly SKColor Candle = Rgb(0xffd27a);
        static readonly Tone Wax = Tone.Of(0xf6ead0);

        public void Floor(Section s)
        {
            Paving(s, Tone.Of(s.Country.Road), 128, 256);
            s.Along(300, 32,
                (dice, y) => Wash(s.Pen, dice, dice.Between(s.Left(y) + 120, s.Right(y) - 120), y, dice.Between(90, 190),
                    dice.Between(30, 60), Rgb(0x6a7a50, 0.16f)));
            Hall.Step(s, Tone.Of(s.Country.Stone));
        }

        public void Border(Section s)
        {
            var (stone, pen) = (Tone.Of(s.Country.Stone), s.Pen);
            Hall.Piers(s, stone, (kind, side, stir) =>
            {
                if (kind == 1) { Candles(pen, 0, -60, 1.2f); return; }
                pen.Sticker(() => pen.Form(Poly(10, -96, -46, -96, -190, -60, -226, 60, -226, 96, -190, 96, -46), stone.Darker(0.5f)),
                    Fine);
                for (int row = 0; row < 2; row++)
                {
                    for (int i = -1; i <= 1; i++)
                        Skull(pen, i * 56, -74 - row * 82, 0.92f, i * 7 - row * 4,
                            kind == 0 && row == 1 && i == 0 ? Rgb(s.Country.Accent) : default);
                    pen.Fill(Box(-96, -50 - row * 82, 96, -40 - row * 82), stone.Light);
                }
            });
            Hall.Between(s, (dice, x, y, side) =>
            {
                int kind = dice.Next(4), seed = dice.Next(9999);
                if (kind == 0) s.Stand(x, y, 70, () => Tomb(pen, stone.Lighter(0.15f), Grave.Cross, seed), 1.3f);
                else if (kind == 1) s.Stand(x, y, 60, () => Bones(pen, seed), 1.2f);
                else if (kind == 2) s.Stand(x, y, 46, () => Urn(pen, Tone.Of(0xa87a5a), Tone.Of(0x5a6a4a)), 1.3f);
                else s.Stand(x, y, 50, () => Candles(pen, 0, 0, 1.4f));
            });
        }

        /// Three that have burnt down by different lengths.
        public static void Candles(Pen pen, float x, float y, float size) => pen.At(x, y, 0, size, size, () =>
        {
            pen.Glow(0, -80, 130, Candle.WithAlpha(120));
            pen.Sticker(() =>
            {
                foreach (var (cx, high) in new[] { (-30f, 44f), (30f, 58f), (0f, 84f) })
                    pen.Form(Poly(5, cx - 13, 2, cx - 11, -high, cx + 11, -high, cx + 13, 2), Wax);
            }, Fine);
            foreach (var (cx, high) in new[] { (-30f, 44f), (30f, 58f), (0f, 84f) }) Flame(pen, cx, -high, 15, cx * 0.01f);
        });

        public void Landmarks(Section s)
        {
            var (stone, pen) = (Tone.Of(s.Country.Stone).Lighter(0.1f), s.Pen);
            switch (s.Part)
            {
                case Part.Start: Hall.Pair(s, -420, 20, 90, 330, () => Gargoyle(pen, stone, Candle), 1.35f); break;
                case Part.End:
                    Stairs(s, -1420, -560, Candle.WithAlpha(190));
                    foreach (float y in (float[])[-520, -960, -1400]) Hall.Pair(s, y, 40, 90, 260, () => Candles(pen, 0, 0, 2));
                    break;
                case Part.Boss:
                    Castle.Medallion(s, Tone.Of(s.Country.Road), Tone.Of(0x6a5a4a));
                    pen.At(Section.Middle, Section.Centre + 40,
                        () => SkullMark(pen, Rgb(0x5a4a3a, 0.4f), Tone.Of(s.Country.Road).Base, 6.6f));
                    s.Close(0, -1500, Section.Width, -330);
                    s.Ring(12, (i, x, y) => { if (i % 2 == 0) s.Mark(x, y, 70, () => Tomb(pen, stone, Grave.Round, i), 1.8f, 270);
                    else s.Mark(x, y, 60, () => Candles(pen, 0, 0, 2.2f), 1, 260); });
                    break;
            }
        }

        public void Light(Section s)
        {
            Frame(s, Rgb(0xb09a88), 360);
            s.Along(Section.Height / 3, 51, (dice, y) =>
            {
                foreach (int side in (int[])[-1, 1])
                    Gleam(s.Canvas, Section.Middle + side * 620, y - 90, 300, 240, 0, Candle.WithAlpha(60), SKBlendMode.Screen);
            });
        }
    }
}
