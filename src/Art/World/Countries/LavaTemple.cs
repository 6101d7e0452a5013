/*
 * Paints a paved road over a lava lake with broken crust on either side. Lava fills the whole
 * canvas first, and everything later leaves gaps for it to show through. Cliffs, rocks and torches
 * are planted beside the road in two layers, and obelisks, idols or a cauldron are added by kind
 * of section. The colours Hot and Lava are shared by floor and landmarks, so a change to them
 * reaches both.
 */
namespace Art;

static partial class World
{
    /// <summary>Black plates that swim on fire. The priests have left; the ovens are still on.</summary>
    sealed class LavaTemple : IScenery
    {
        static readonly SKColor Hot = Rgb(0xffb03a);
        /// <summary>
        /// Base comes from the colour given, but Light and Shade are replaced, so lava goes from
        /// yellow to red and not just from pale to dark.
        /// </summary>
        static readonly Tone Lava = Tone.FromRgb(0xff7a2e, 0.6f) with { Light = Rgb(0xffdc6a), Shade = Rgb(0xd8402a) };

        public void DrawFloor(Section s)
        {
            var (crust, road) = (Tone.FromRgb(s.Area.Ground), Tone.FromRgb(s.Area.Road));
            s.Canvas.DrawColor(Lava.Base);
            s.RepeatAlongRoad(60, 10, (dice, y) =>
            {
                foreach (int side in (int[])[-1, 1])
                    Wash(s.Pen, dice, Section.Middle + side * dice.Between(460, 780), y, dice.Between(40, 110), dice.Between(14, 40),
                        dice.Pick(Lava.Light, Lava.Shade).WithAlpha(110));
            });
            s.RepeatAlongRoad(104, 11, (dice, y) =>
            {
                foreach (int side in (int[])[-1, 1])
                    for (int i = 0; i < 3; i++)
                    {
                        // Three plates to a side, at 500, 618 and 736 from the middle before
                        // jitter.
                        var plate = Crag(dice, Section.Middle + side * (500 + i * 118 + dice.Jitter(22)), y + dice.Jitter(18),
                            dice.Between(52, 66), dice.Between(40, 52), 7, 8);
                        // The red copy 7 lower peeks out under the plate as its glowing lower
                        // edge.
                        s.Pen.Fill(plate.Move(0, 7), Lava.Shade);
                        s.Pen.Fill(plate, dice.Pick(crust.Base, crust.InShade(0.3f).Base));
                        // A plate minus itself moved 6 down leaves a thin sliver along the top,
                        // which becomes the lit edge.
                        s.Pen.FillInside(plate, plate.Subtract(plate.Move(0, 6)), crust.Light.WithAlpha(150));
                    }
            });
            // Glow, dark rim and paving all pass 10 as second argument; keep it the same, so that
            // the three outlines stay parallel. They go from large to small, so each leaves a
            // border of the one before.
            DrawBlurred(s.Pen, s.CreateRoad(-12, 10), Hot.WithAlpha(150), 16);
            s.Pen.Fill(s.CreateRoad(-4, 10), road.InShade(0.8f).Base);
            DrawInside(s.Pen, s.CreateRoad(10, 10), () =>
            {
                Paving(s, road, 128, 256);
                s.RepeatAlongRoad(230, 32, (dice, y) =>
                {
                    // fire shows through where the stones have parted
                    float x = dice.Between(s.GetLeftEdge(y) + 60, s.GetRightEdge(y) - 60);
                    // The crack drops 90 and may wander sideways past the road edge, where the
                    // clip around this block cuts it off.
                    var gap = Curve(x, y, x + dice.Jitter(50), y + 30, x + dice.Jitter(70), y + 64, x + dice.Jitter(90), y + 90);
                    // A wide dull line and then a thin hot one on the same path make the glow.
                    s.Pen.DrawLine(gap, Lava.Shade.WithAlpha(150), 8);
                    s.Pen.DrawLine(gap, Hot, 3.5f);
                });
            });
        }

        public void DrawRoadside(Section s)
        {
            var (stone, pen) = (Tone.FromRgb(s.Area.Stone), s.Pen);
            s.PlantRoadsides(300, 40, 150, 220, 330, (dice, x, y, side) =>
            {
                var (seed, half, high) = (dice.Next(9999), dice.Between(100, 150), dice.Between(150, 260));
                // The same half goes to the upright and to the cliff, so the room it claims
                // follows the width that is drawn. side * 40 pushes it away from the road.
                s.AddUpright(x + side * 40, y, half, () => Cliff(pen, stone, half, high, seed, Tone.FromRgb(0xff8a2e, 0.5f)));
            });
            s.PlantRoadsides(126, 42, 20, 200, 230, (dice, x, y, side) =>
            {
                var (seed, kind) = (dice.Next(9999), dice.Next(10));
                // Out of ten, 0 to 3 give a stalagmite, 4 and 5 a rock, 6 crystals and 7 a torch;
                // 8 and 9 leave the spot empty.
                if (kind < 4) s.AddUpright(x, y, 60, () => Stalagmite(pen, stone, seed), dice.Between(0.6f, 1));
                else if (kind < 6) s.AddUpright(x, y, 50, () => Rock(pen, stone, 46, seed), dice.Between(0.7f, 1.2f));
                else if (kind < 7) s.AddUpright(x, y, 60, () => Crystals(pen, Tone.FromRgb(0xff8a2e, 0.5f), seed), 0.7f);
                else if (kind < 8) s.AddUpright(x, y, 40, () => Torch(pen, Iron, seed * 0.1f), 1);
            });
        }

        public void DrawLandmarks(Section s)
        {
            var (stone, pen) = (Tone.FromRgb(s.Area.Stone).Lighter(0.12f), s.Pen);
            void Needle(float y, int side) => s.AddLandmark(s.GetEdge(side, y) + side * 60, y, 60, () => Obelisk(pen, stone, Hot), 1.1f, 370);
            // Stands 80 outside the edge at its own y, so it follows the road. The start section
            // makes it larger and the end smaller than the usual 1.2.
            void Idol(float y, int side, float size = 1.2f) =>
                s.AddLandmark(s.GetEdge(side, y) + side * 80, y, 90, () => Gargoyle(pen, stone, Hot), size, 340);
            switch (s.Kind)
            {
                case SectionKind.Loop0: Idol(-760, 1); Needle(-1120, -1); break;
                case SectionKind.Loop1: s.AddLandmark(180, -720, 90, () => Cauldron(pen, 0xff7a2e, 0.3f), 1.4f, 190); Needle(-1080, 1); break;
                case SectionKind.Start: Idol(-420, -1, 1.5f); Idol(-420, 1, 1.5f); Needle(-880, -1); Needle(-880, 1); break;
                case SectionKind.End:
                    Crossing(s, stone, Lava, Tone.FromRgb(0x8a6a6a), 40);
                    foreach (int side in (int[])[-1, 1]) Idol(-620, side, 1.1f);
                    break;
                case SectionKind.Boss:
                    Castle.Medallion(s, Tone.FromRgb(s.Area.Road), Tone.FromRgb(0xe0602a));
                    // Painted here and not in DrawLight because only the boss room has it; it must
                    // follow the medallion to light it.
                    DrawSoftLight(s.Canvas, Section.Middle, Section.BossCenterY, 500, 380, 0, Hot.WithAlpha(70), SKBlendMode.Screen);
                    s.PlaceAroundBoss(12, (i, x, y) => { if (i % 2 == 0) s.AddLandmark(x, y, 60, () => Obelisk(pen, stone, Hot), 1.05f, 360);
                    else s.AddLandmark(x, y, 40, () => Torch(pen, Iron, i * 0.17f), 1.4f, 290); });
                    break;
            }
        }

        public void DrawLight(Section s)
        {
            DarkenSides(s, Rgb(0xd0a098), 260);
            // Each step picks one of two x values, so the glow falls on one side at a time, in no
            // fixed order. Coming after the darkening, it keeps its strength.
            s.RepeatAlongRoad(300, 51, (dice, y) => DrawSoftLight(s.Canvas, dice.Pick(110, 1430), y, 330, 200, 0, Rgb(0xff8a3a, 0.22f), SKBlendMode.Screen));
        }
    }
}
