namespace Art;

static partial class World
{
    /// A mown meadow with a fence around it, and straw for what misses.
    sealed class ArcheryRange : IScenery
    {
        static readonly Tone Hay = Tone.Of(0xf0c85a);

        public void Floor(Section s)
        {
            var (land, lawn) = (Green(s.Country.Land), Green(s.Country.Road));
            Meadow(s, land);
            Within(s.Pen, s.Road(), () =>
            {
                for (int i = 0; i < 8; i++)
                    s.Pen.Fill(Box(0, -(i + 1) * 256, Section.Width, -i * 256),
                        i % 2 == 0 ? lawn.Base : Tone.Mix(lawn.Base, lawn.Light, 0.35f));
            });
            s.Pen.Line(s.Road(24), SKColors.White.WithAlpha(200), 8);
            Blades(s, land);
            s.Along(150, 31,
                (dice, y) => Flowers(s.Pen, dice, Section.Middle + dice.Of(-1, 1) * dice.Between(520, 740), y,
                    dice.Of(Rgb(0xfffaea), Rgb(0xffb8d4), Rgb(0xffe05a)), Rgb(0xe79a3a)));
        }

        public void Border(Section s)
        {
            var (leaf, wood, pen) = (Green(s.Country.Leaf), Tone.Of(s.Country.Wood), s.Pen);
            s.Sides(230, 41, 170, 290, 400, (dice, x, y, side) =>
            {
                var (seed, crown) = (dice.Next(9999), dice.Of(Crown.Round, Crown.Wide));
                s.Stand(x, y, 60, () => LeafTree(pen, leaf, wood, seed, crown), dice.Between(0.8f, 1));
            });
            s.Along(170, 42, (dice, y) => { foreach (int side in (int[])[-1, 1])
            {
                float x = s.Edge(side, y) + side * 46;
                if (s.Free(x, y)) s.Stand(x, y, 24, () => Rail(pen, wood));
            } }, 120, 60);
        }

        static void Rail(Pen pen, Tone wood) => pen.Sticker(() =>
        {
            foreach (float y in (float[])[-72, -40]) pen.Form(Limb(0, y, 13, 0, y + 172, 13), wood.Lighter(0.15f), 2.6f);
            pen.Form(Box(-13, -96, 13, 6, 5), wood);
        }, Fine);

        public static void Bale(Pen pen) => pen.Sticker(() =>
        {
            pen.Form(Box(-76, -86, 76, 6, 16).Tufts(22, 5), Hay);
            foreach (float x in (float[])[-34, 34]) pen.Form(Box(x - 6, -88, x + 6, 6), Tone.Of(0xb0703a), 2.6f);
        }, Fine);

        public void Landmarks(Section s)
        {
            var (wood, pen) = (Tone.Of(s.Country.Wood), s.Pen);
            s.Mark(190, -520, 80, () => Bale(pen), 1.1f, 120); s.Mark(130, -600, 80, () => Bale(pen), 1, 110);
            s.Mark(1360, -760, 80, () => Bale(pen), 1.1f, 120);
            s.Mark(1370, -370, 190, () => Hut(pen, wood, Straw, 0x4a76b0), 1);
            Hall.Pair(s, -1640, 70, 60, 340, () => Banner(pen, wood, Tone.Of(s.Country.Accent), Bone, 0.3f), 1.1f);
        }

        public void Light(Section s) => Frame(s, Rgb(0xcfdacb), 260);
    }
}
