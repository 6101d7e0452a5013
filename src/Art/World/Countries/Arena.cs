/*
 * Paints a sand road between two stands full of spectators. The floor pass lays sand and then the
 * wall and stand along each edge, and the roadside pass fills those stands with guests, so the
 * distances from the edge in both have to agree. Banners, shields and torches depend on the kind
 * of section, and a kind without a case gets none. Guests are random, but each has its own
 * generator seeded from the shared dice.
 */
namespace Art;

static partial class World
{
    /// <summary>Sand, banners, and a crowd that has paid to see somebody fall over.</summary>
    sealed class Arena : IScenery
    {
        static readonly uint[] Skins = [0x6fb845, 0x8a6ab0, 0xe0a878, 0x5aa4dc, 0xd0704a, 0xe8e0d0];

        public void DrawFloor(Section s)
        {
            var (sand, stone) = (Tone.FromRgb(s.Area.Road), Tone.FromRgb(s.Area.Stone));
            s.Canvas.DrawColor(sand.Base);
            s.RepeatAlongRoad(90, 11, (dice, y) =>
            {
                for (int i = 0; i < 3; i++)
                    Wash(s.Pen, dice, dice.Between(200, 1336), y, dice.Between(60, 170), dice.Between(14, 40),
                        dice.Pick(sand.Light, sand.Shade).WithAlpha(46));
            });
            s.RepeatAlongRoad(130, 32, (dice, y) =>
            {
                // The scratch runs 110 to the right of x, so stopping 200 short of the right edge
                // still leaves 90 of plain sand after it.
                float x = dice.Between(s.GetLeftEdge(y) + 60, s.GetRightEdge(y) - 200);
                s.Pen.DrawLine(Curve(x, y, x + 50, y - 8, x + 110, y + 4), sand.Shade.WithAlpha(110), 5);
            });
            foreach (int side in (int[])[-1, 1])
            {
                // Takes distances outwards from the road edge. On the left, side turns 0 and 62
                // into 0 and -62, so Min and Max put the smaller one first again and the strip
                // keeps its left and right bounds in order.
                SKPath Band(float from, float to) =>
                    s.CreateStrip(y => s.GetEdge(side, y) + Min(side * from, side * to), y => s.GetEdge(side, y) + Max(side * from, side * to));
                // The order matters: the shadow straddles the edge, and the stand then covers its
                // outer half, so it falls on the sand alone. The wall and its lit outer rim go
                // over the stand.
                DrawBlurred(s.Pen, Band(-20, 20), Tone.Ink.WithAlpha(100), 10);
                s.Pen.Fill(Band(0, 900), stone.InShade(0.75f).Base);
                s.Pen.Fill(Band(0, 62), stone.Base);
                s.Pen.Fill(Band(44, 62), stone.Light);
            }
        }

        public void DrawRoadside(Section s) => s.RepeatAlongRoad(64, 41, (dice, y) =>
        {
            foreach (int side in (int[])[-1, 1])
                for (int seat = 0; seat < 3; seat++)
                {
                    // One draw from the shared dice per guest, so a change to how a guest looks
                    // does not shift the others. Guest reads on from own after the jitter and the
                    // size have been taken.
                    var own = new SeededRandom(dice.Next(99999));
                    // Seats lie 108, 186 and 264 out from the edge before jitter, and the middle
                    // row sits 26 lower so that heads do not line up.
                    float x = s.GetEdge(side, y) + side * (108 + seat * 78 + own.Jitter(9)), foot = y + (seat % 2) * 26;
                    s.AddUpright(x, foot, 0, () => Guest(s.Pen, own), own.Between(0.82f, 1));
                }
        }, 110, 60);

        /// <summary>Two eyes and an opinion.</summary>
        static void Guest(Pen pen, SeededRandom dice)
        {
            // Chosen before the outlined body starts, so skin, cloth and mood stay the same
            // however often that body is run.
            var (skin, cloth, cheers) = (Tone.FromRgb(dice.Pick(Skins)),
                Tone.FromRgb(dice.Pick(0xd9503au, 0x4a76b0u, 0xf2b632u, 0x7db545u, 0x9a5ac0u)), dice.Chance(0.4f));
            pen.DrawOutlined(() =>
            {
                // Raised arms come first, so that the body and head cover the ends at the
                // shoulders.
                if (cheers) foreach (int side in (int[])[-1, 1]) pen.FillShaded(Limb(side * 22, -20, 13, side * 34, -76, 12), skin, 2.4f);
                pen.FillShaded(Blob(-34, 8, -28, -26, 0, -34, 28, -26, 34, 8), cloth, 2.4f);
                pen.FillShaded(Circle(0, -50, 25), skin, 2.4f);
                foreach (int side in (int[])[-1, 1])
                {
                    pen.Fill(Circle(side * 9, -54, 6), SKColors.White);
                    // The shift of 1 is not multiplied by side, so both pupils look the same way.
                    pen.Fill(Circle(side * 9 + 1, -53, 3.4f), Tone.Ink);
                }
                if (cheers) pen.Fill(Oval(0, -38, 8, 6), Tone.Ink); else pen.DrawLine(Curve(-7, -38, 0, -36, 7, -38), Tone.Ink, 3);
            }, 3.5f);
        }

        public void DrawLandmarks(Section s)
        {
            var (wood, pen) = (Tone.FromRgb(s.Area.Wood), s.Pen);
            var (red, gold) = (Tone.FromRgb(s.Area.Accent), Tone.FromRgb(0xf2b632));
            void Flags(float y) =>
                Hall.Pair(s, y, 30, 60, 340,
                    () => Banner(pen, wood, red, gold, 0.3f, () => pen.FillShaded(Star(0, 0, 5, 32, 15, 4), gold, 2.4f)), 1.1f);
            switch (s.Kind)
            {
                case SectionKind.Loop0: Flags(-560); Flags(-1300); break;
                case SectionKind.Event0: Hall.Pair(s, -900, 30, 60, 240, () => Shield(pen, red, gold), 1.2f); break;
                case SectionKind.Event1: Flags(-900); Hall.Pair(s, -420, 20, 40, 260, () => Torch(pen, wood, 0.4f), 1.2f); break;
            }
        }

        public void DrawLight(Section s) => DarkenSides(s, Rgb(0xd8c0b8), 300);
    }
}
