namespace Art;

static partial class World
{
    /// The hall between two dungeons: a place to breathe, to spend, and to change one's mind.
    sealed class DungeonHub : IScenery
    {
        static readonly SKColor Magic = Rgb(0xc88aff);

        public void Floor(Section s)
        {
            var stone = Tone.Of(s.Country.Road);
            Paving(s, stone);
            Castle.Medallion(s, stone, Tone.Of(0x8e5bd6));
            Hall.Step(s, Tone.Of(s.Country.Stone));
        }

        public void Border(Section s)
        {
            var (stone, pen) = (Tone.Of(s.Country.Stone), s.Pen);
            Hall.Piers(s, stone, (kind, side, stir) =>
            {
                if (kind == 1)
                    pen.Sticker(() => pen.At(0, -232,
                        () => Cloth(pen, 58, 176, Tone.Of(0x7a3fc0), Gold, stir, () => pen.Form(Star(0, 0, 5, 32, 15, 4), Gold, 2.4f))),
                            Fine);
                else pen.At(0, -60, 0, 1.1f, 1.1f, () => Torch(pen, Iron, stir, 0x7a3fc0, 0xe0b0ff));
            });
        }

        public void Landmarks(Section s)
        {
            var (stone, pen) = (Tone.Of(s.Country.Stone).Lighter(0.12f), s.Pen);
            Stairs(s, -2020, -1560, Magic.WithAlpha(170));
            Hall.Pair(s, -1500, 30, 90, 330, () => Gargoyle(pen, stone, Magic), 1.3f);
            Hall.Pair(s, -330, 70, 70, 130, () => Crate(pen, Oak), 1.1f);
        }

        public void Light(Section s)
        {
            Frame(s, Rgb(0xa898c8), 340);
            Gleam(s.Canvas, Section.Middle, Section.Centre, 560, 430, 0, Magic.WithAlpha(50), SKBlendMode.Screen);
        }
    }
}
