/*
 * Paints a flooded city around a stretch of road. DrawFloor fills the canvas with the ground color
 * and builds the road on it, so it has to run before the other drawing methods; DrawLight blends
 * with what they left, so it comes last. DrawRoadside scatters objects with seeded dice, while
 * DrawLandmarks places fixed pieces by the section's kind. Nothing is kept between calls: canvas,
 * positions and the main colors come from the Section and its Area.
 */
namespace Art;

static partial class World
{
    /// <summary>A proud city that went for a swim. The high street still keeps its head above the water.</summary>
    sealed class SunkenRuins : IScenery
    {
        /// <summary>
        /// DrawLandmarks indexes this with i % 3, so a shorter list would make it throw, and a
        /// fourth color would not appear around the boss.
        /// </summary>
        static readonly uint[] Corals = [0xf08a7a, 0xf0b04a, 0xd07ae0];
        static readonly SKColor Jade = Rgb(0x2fc8b0);

        public void DrawFloor(Section s)
        {
            var (sea, road, moss) = (Tone.FromRgb(s.Area.Ground), Tone.FromRgb(s.Area.Road), Green(s.Area.Leaf));
            s.Canvas.DrawColor(sea.Base);
            s.RepeatAlongRoad(70, 11, (dice, y) =>
            {
                foreach (int side in (int[])[-1, 1])
                {
                    float x = Section.Middle + side * dice.Between(500, 770), wide = dice.Between(50, 130);
                    // drowned paving, and light that plays over it
                    s.Pen.Fill(Poly(12, x - wide, y - 30, x + wide, y - 34, x + wide, y + 26, x - wide, y + 30),
                        dice.Pick(sea.Light, sea.Shade).WithAlpha(46));
                    s.Pen.DrawLine(Curve(x - wide, y + 8, x - wide * 0.4f, y - 5, x, y + 6, x + wide * 0.4f, y - 5, x + wide, y + 8),
                        SKColors.White.WithAlpha(84), 4);
                }
            });
            // The shadow is the road's outline moved right and down. It goes before the fill,
            // which covers all but the rim that sticks out.
            DrawBlurred(s.Pen, s.CreateRoad(-26, 8).Move(12, 22), Tone.Ink.WithAlpha(90), 9);
            s.Pen.Fill(s.CreateRoad(-26, 8), road.InShade(0.7f).Base);
            DrawInside(s.Pen, s.CreateRoad(4, 10), () =>
            {
                Paving(s, road, 128, 192);
                s.RepeatAlongRoad(150, 32,
                    (dice, y) => Wash(s.Pen, dice, s.GetEdge(dice.Pick(-1, 1), y), y, dice.Between(80, 190),
                        dice.Between(26, 56), moss.Base.WithAlpha(74)));
                s.RepeatAlongRoad(410, 33,
                    (dice, y) => Wash(s.Pen, dice, dice.Between(s.GetLeftEdge(y) + 160, s.GetRightEdge(y) - 160), y, dice.Between(70, 130),
                        dice.Between(20, 34), sea.Light.WithAlpha(80)));
            });
            s.RepeatAlongRoad(84, 13, (dice, y) =>
            {
                // Each side rolls for itself, so a row has no pad in 16% of cases, one in 48% and
                // two in 36%. Multiplying the distance by side moves the pad outwards on either
                // side.
                foreach (int side in (int[])[-1, 1]) if (dice.Chance(0.6f))
                    LilyPad(s.Pen, dice, s.GetEdge(side, y) + side * dice.Between(50, 280), y, dice.Between(20, 38), moss);
            });
        }

        public void DrawRoadside(Section s)
        {
            var (stone, leaf, pen) = (Tone.FromRgb(s.Area.Stone), Green(s.Area.Leaf), s.Pen);
            s.PlantRoadsides(290, 41, 90, 260, 400, (dice, x, y, side) =>
            {
                // Rolled outside the drawing action, so the column's look does not depend on when
                // or how often that action runs.
                bool broken = dice.Chance(0.6f);
                s.AddUpright(x, y, 60, () => Column(pen, stone, broken), dice.Between(0.8f, 1));
            });
            s.PlantRoadsides(100, 42, 24, 250, 160, (dice, x, y, side) =>
            {
                // Of the 12 kinds, 4 give reeds, 3 coral, 2 a rock and 1 an urn; 10 and 11 leave
                // the spot empty.
                var (seed, kind, coral) = (dice.Next(9999), dice.Next(12), Tone.FromRgb(dice.Pick(Corals), 0.3f));
                if (kind < 4) s.AddUpright(x, y, 40, () => Reeds(pen, leaf, seed), dice.Between(0.6f, 0.9f));
                else if (kind < 7) s.AddUpright(x, y, 50, () => Coral(pen, coral, seed), dice.Between(0.7f, 1.1f));
                else if (kind < 9) s.AddUpright(x, y, 50, () => Rock(pen, stone, 46, seed, leaf.Base), dice.Between(0.6f, 1.1f));
                else if (kind < 10) s.AddUpright(x, y, 40, () => Urn(pen, Tone.FromRgb(0xd08a5a), Tone.FromRgb(0x2fa89a)), 0.9f);
            });
        }

        /// <summary>Five fingers that grew towards the light.</summary>
        public static void Coral(Pen pen, Tone tone, int seed) => pen.DrawOutlined(() =>
        {
            // Created inside the action, so that a second run draws the same fingers instead of
            // continuing with new numbers.
            var dice = new SeededRandom(seed);
            for (int i = -2; i <= 2; i++)
            {
                // The middle finger is 108 to 132 high. The outer ones, with i at -2 or 2, start
                // from 120 - 52 = 68 and end up 56 to 80 high.
                float high = 120 - Abs(i) * 26 + dice.Jitter(12), x = i * 27;
                pen.FillShaded(Tube.Create(i * 9, 4, 26, x * 0.8f, -high * 0.5f, 19, x + dice.Jitter(8), -high, 21), tone);
                pen.Fill(Circle(x * 0.8f - 3, -high * 0.5f, 3.5f), tone.Light);
            }
        }, Fine);

        public void DrawLandmarks(Section s)
        {
            var (stone, wood, pen) = (Tone.FromRgb(s.Area.Stone), Tone.FromRgb(s.Area.Wood), s.Pen);
            void Needle(float y, int side) => s.AddLandmark(s.GetEdge(side, y) + side * 80, y, 60, () => Obelisk(pen, stone, Jade), 1.1f, 370);
            // Kinds without a case, such as Loop2, get no landmarks.
            switch (s.Kind)
            {
                case SectionKind.Loop0: s.AddLandmark(1380, -720, 150, () => Wreck(pen, wood), 1); Needle(-1100, -1); break;
                case SectionKind.Loop1: s.AddLandmark(180, -760, 130, () => Fountain(pen, stone, 0.3f), 1.1f, 260); Needle(-1120, 1); break;
                case SectionKind.Start:
                    Hall.Pair(s, -420, 60, 90, 420, () => Column(pen, stone), 1.15f);
                    Hall.Pair(s, -880, 110, 130, 260, () => Fountain(pen, stone, 0.6f));
                    break;
                case SectionKind.End:
                    Stairs(s, -1420, -560, Rgb(0xe8fff0, 0.8f));
                    foreach (float y in (float[])[-520, -960, -1400]) Hall.Pair(s, y, 40, 90, 440, () => Column(pen, stone));
                    break;
                case SectionKind.Boss:
                    Castle.Medallion(s, Tone.FromRgb(s.Area.Road), Tone.FromRgb(0x2fa89a));
                    // With i from 0 to 11, even places get columns, broken at 0, 4 and 8, and odd
                    // places get coral. The corals take colors 1, 0, 2, 1, 0, 2, and i is also
                    // their seed, so that their shapes differ.
                    s.PlaceAroundBoss(12, (i, x, y) => { if (i % 2 == 0) s.AddLandmark(x, y, 70, () => Column(pen, stone, broken: i % 4 == 0), 1, 400);
                    else s.AddLandmark(x, y, 70, () => Coral(pen, Tone.FromRgb(Corals[i % 3], 0.3f), i), 1.7f, 220); });
                    break;
            }
        }

        public void DrawLight(Section s)
        {
            s.RepeatAlongRoad(410, 51,
                (dice, y) => DrawSoftLight(s.Canvas, dice.Between(200, 1300), y, dice.Between(260, 420), dice.Between(90, 150),
                    -24, Rgb(0xd8fff0, 0.4f), SKBlendMode.SoftLight));
            DarkenSides(s, Rgb(0xa8d0cc), 280);
        }
    }
}
