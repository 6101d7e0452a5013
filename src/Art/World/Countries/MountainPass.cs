namespace Art;

static partial class World
{
    /// Thin air, thin grass, and a path that somebody has marked with little towers of stones.
    sealed class MountainPass : IScenery
    {
        static readonly Tone Slate = Tone.Of(0x9aa0a8);

        public void Floor(Section s)
        {
            var (land, road) = (Green(s.Country.Land), Tone.Of(s.Country.Road));
            Meadow(s, land, 0.6f);
            Trail(s, land, road);
            s.Along(190, 32, (dice, y) =>
            {
                for (int i = 0; i < 3; i++)
                    Pebble(s.Pen, dice, dice.Between(s.Left(y) + 50, s.Right(y) - 50), y + dice.Spread(80), dice.Between(7, 16), road);
            });
            Fringe(s, land);
            Blades(s, land);
            Terraces(s, 210, Slate, land, 60, 110);
        }

        public void Border(Section s)
        {
            var (leaf, wood, stone, pen) = (Green(s.Country.Leaf), Tone.Of(s.Country.Wood), Tone.Of(s.Country.Stone), s.Pen);
            s.Sides(300, 40, 130, 210, 340, (dice, x, y, side) =>
            {
                var (seed, half, high) = (dice.Next(9999), dice.Between(110, 170), dice.Between(170, 300));
                s.Stand(x + side * 60, y, half, () => { Cliff(pen, stone, half, high, seed, stone); Cap(pen, half, high); });
            });
            s.Sides(150, 41, 40, 260, 380, (dice, x, y, side) =>
            {
                var (seed, snow) = (dice.Next(9999), dice.Chance(0.3f));
                if (dice.Chance(0.55f)) s.Stand(x, y, 56, () => Fir(pen, leaf, wood, seed, snow), dice.Between(0.6f, 0.85f));
            });
            s.Sides(110, 42, 16, 150, 120, (dice, x, y, side) =>
            {
                var (seed, kind) = (dice.Next(9999), dice.Next(9));
                if (kind < 5) s.Stand(x, y, 46, () => Rock(pen, stone, 46, seed, leaf.Base), dice.Between(0.6f, 1.3f));
                else if (kind < 7) s.Stand(x, y, 60, () => Bush(pen, leaf, seed, 0xb07ae0), dice.Between(0.5f, 0.8f));
            });
        }

        /// The snow that stays all summer.
        static void Cap(Pen pen, float half, float high) =>
            pen.Sticker(() => pen.Form(Blob(-half * 0.5f, -high + 30, -half * 0.42f, -high - 8, 0, -high - 22, half * 0.42f,
                -high - 8, half * 0.5f, -high + 26, half * 0.2f, -high + 44,
            0, -high + 26, -half * 0.24f, -high + 50), Snow, 2.6f), 3);

        public static void Cairn(Pen pen, Tone stone) => pen.Sticker(() =>
        {
            float y = 0;
            foreach (var (half, high) in new[] { (62f, 40f), (48f, 34f), (38f, 32f), (24f, 24f), (14f, 18f) })
            {
                pen.Form(Oval(half * 0.1f * (y % 3 - 1), y - high * 0.5f, half, high * 0.62f), stone.Lighter(-y * 0.001f));
                y -= high * 0.94f;
            }
        }, Fine);

        public void Landmarks(Section s)
        {
            var (wood, stone, pen, accent) = (Tone.Of(s.Country.Wood), Tone.Of(s.Country.Stone), s.Pen, s.Country.Accent);
            void Heap(float x, float y, float size = 1.3f) => s.Mark(x, y, 70, () => Cairn(pen, stone), size, 220);
            void Pole(float x, float y) => s.Mark(x, y, 50, () => Banner(pen, wood, Tone.Of(accent), Bone, 0.3f), 1.05f, 350);
            switch (s.Part)
            {
                case Part.Loop0: Heap(210, -720); s.Mark(1330, -1060, 70, () => Sign(pen, wood, accent), 1.1f, 210); break;
                case Part.Loop1: s.Mark(1360, -700, 90, () => Campfire(pen, 0.2f), 1.1f, 130); Pole(200, -1100); break;
                case Part.Loop2:
                    Heap(1340, -680);
                    Heap(1250, -600, 0.9f);
                    s.Mark(190, -1080, 190, () => Hut(pen, wood, Straw, 0x4a76b0), 0.95f, 330);
                    break;
                case Part.Loop3: Pole(1340, -760); Pole(1340, -1060); s.Mark(200, -640, 60, () => Bones(pen, 6), 1.2f, 120); break;
                case Part.Loop4:
                    Water(s, Dab(new Dice(8), 190, -900, 150, 110), 26, Slate, Tone.Of(0x6ac4e0, 0.5f), 4);
                    s.Close(0, -1030, 360, -770);
                    Heap(1350, -1080);
                    break;
                case Part.Loop5:
                    s.Mark(1360, -660, 80, () => Totem(pen, wood, accent, 12), 1.1f, 400);
                    s.Mark(190, -1040, 70, () => MineCart(pen, stone, 3), 1.1f, 170);
                    break;
                case Part.Start:
                    foreach (int side in (int[])[-1, 1])
                    {
                        Heap(s.Edge(side, -420) + side * 70, -420, 1.7f);
                        Pole(s.Edge(side, -840) + side * 60, -840);
                    }
                    break;
                case Part.End:
                    Crossing(s, Slate, Tone.Of(0x6ac4e0, 0.5f), Tone.Of(0xb09070), 80);
                    foreach (int side in (int[])[-1, 1]) Pole(s.Edge(side, -650) + side * 40, -650);
                    break;
                case Part.Boss:
                    pen.Line(Dab(new Dice(2), Section.Middle, Section.Centre, 450, 340, 20, 0.03f),
                        Tone.Of(s.Country.Road).Shade.WithAlpha(110), 20);
                    s.Ring(12, (i, x, y) => { if (i % 2 == 0) s.Mark(x, y, 80, () => Cairn(pen, stone), 1.7f, 280);
                    else s.Mark(x, y, 70, () => Rock(pen, stone, 76, i), 1.4f, 150); });
                    break;
            }
        }

        public void Light(Section s)
        {
            s.Along(410, 51,
                (dice, y) => Gleam(s.Canvas, dice.Between(200, 1300), y, dice.Between(240, 420), dice.Between(90, 150),
                    -24, Rgb(0xffffff, 0.4f), SKBlendMode.SoftLight));
            Frame(s, Rgb(0xc4cedc), 260);
        }
    }
}
