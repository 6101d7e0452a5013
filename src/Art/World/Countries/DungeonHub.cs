/*
 * Paints a paved hall with a medallion on the floor, piers along the sides and stairs at the far
 * end. Unlike most scenery it never looks at the kind of section, so each hub gets the same
 * landmarks. One violet, Magic, ties the stairs, the gargoyles and the glow together.
 */
namespace Art;

static partial class World
{
    /// <summary>The hall between two dungeons: a place to breathe, to spend, and to change one's mind.</summary>
    sealed class DungeonHub : IScenery
    {
        static readonly SKColor Magic = Rgb(0xc88aff);

        public void DrawFloor(Section s)
        {
            var stone = Tone.FromRgb(s.Area.Road);
            Paving(s, stone);
            Castle.Medallion(s, stone, Tone.FromRgb(0x8e5bd6));
            Hall.Step(s, Tone.FromRgb(s.Area.Stone));
        }

        public void DrawRoadside(Section s)
        {
            var (stone, pen) = (Tone.FromRgb(s.Area.Stone), s.Pen);
            Hall.Piers(s, stone, (kind, side, stir) =>
            {
                // Kind 1 carries a hanging cloth with a star, all other kinds a violet torch; both
                // pass stir on, so neighbours need not move alike.
                if (kind == 1)
                    pen.DrawOutlined(() => pen.DrawAt(0, -232,
                        () => Cloth(pen, 58, 176, Tone.FromRgb(0x7a3fc0), Gold, stir, () => pen.FillShaded(Star(0, 0, 5, 32, 15, 4), Gold, 2.4f))),
                            Fine);
                else pen.DrawAt(0, -60, 0, 1.1f, 1.1f, () => Torch(pen, Iron, stir, 0x7a3fc0, 0xe0b0ff));
            });
        }

        public void DrawLandmarks(Section s)
        {
            var (stone, pen) = (Tone.FromRgb(s.Area.Stone).Lighter(0.12f), s.Pen);
            Stairs(s, -2020, -1560, Magic.WithAlpha(170));
            // The gargoyles stand at -1500, 60 in front of the stairs that begin at -1560.
            Hall.Pair(s, -1500, 30, 90, 330, () => Gargoyle(pen, stone, Magic), 1.3f);
            Hall.Pair(s, -330, 70, 70, 130, () => Crate(pen, Oak), 1.1f);
        }

        public void DrawLight(Section s)
        {
            DarkenSides(s, Rgb(0xa898c8), 340);
            // Screened on after the darkening, so it keeps its full strength over the middle of
            // the hall.
            DrawSoftLight(s.Canvas, Section.Middle, Section.BossCenterY, 560, 430, 0, Magic.WithAlpha(50), SKBlendMode.Screen);
        }
    }
}
