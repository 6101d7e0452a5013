/*
 * Paints an underground passage with paved floor, piers holding skulls or candles, and graves
 * between them. Hall spaces out the piers and the things between them and calls back here for what
 * to draw. Candles serves the piers, the gaps and the landmarks alike, at different sizes.
 * Landmarks depend on the kind of section, and the boss room also gets a mark on its floor. The
 * light pass adds candle glow after the sides have been darkened.
 */
namespace Art;

static partial class World
{
    /// <summary>Under the graves: shelves of skulls, candle light, and somebody who keeps it all tidy.</summary>
    sealed class Catacombs : IScenery
    {
        static readonly SKColor Candle = Rgb(0xffd27a);
        static readonly Tone Wax = Tone.FromRgb(0xf6ead0);

        public void DrawFloor(Section s)
        {
            Paving(s, Tone.FromRgb(s.Area.Road), 128, 256);
            s.RepeatAlongRoad(300, 32,
                (dice, y) => Wash(s.Pen, dice, dice.Between(s.GetLeftEdge(y) + 120, s.GetRightEdge(y) - 120), y, dice.Between(90, 190),
                    dice.Between(30, 60), Rgb(0x6a7a50, 0.16f)));
            Hall.Step(s, Tone.FromRgb(s.Area.Stone));
        }

        public void DrawRoadside(Section s)
        {
            var (stone, pen) = (Tone.FromRgb(s.Area.Stone), s.Pen);
            Hall.Piers(s, stone, (kind, side, stir) =>
            {
                // Kind 1 is a pier with candles and nothing else; any other kind gets the dark
                // niche with two rows of skulls.
                if (kind == 1) { Candles(pen, 0, -60, 1.2f); return; }
                pen.DrawOutlined(() => pen.FillShaded(Poly(10, -96, -46, -96, -190, -60, -226, 60, -226, 96, -190, 96, -46), stone.Darker(0.5f)),
                    Fine);
                for (int row = 0; row < 2; row++)
                {
                    // Skulls stand at x -56, 0 and 56, with the lower row at y -74 and the upper
                    // at -156. The tilt is -7, 0, 7 below and -11, -4, 3 above, so the rows do not
                    // look copied. On kind 0 the middle skull of the upper row takes the accent
                    // colour.
                    for (int i = -1; i <= 1; i++)
                        Skull(pen, i * 56, -74 - row * 82, 0.92f, i * 7 - row * 4,
                            kind == 0 && row == 1 && i == 0 ? Rgb(s.Area.Accent) : default);
                    // The ledge is filled after its row, so it covers whatever of the skulls hangs
                    // below y -50.
                    pen.Fill(Box(-96, -50 - row * 82, 96, -40 - row * 82), stone.Light);
                }
            });
            Hall.Between(s, (dice, x, y, side) =>
            {
                // Both numbers are drawn even when the urn or the candles ignore the seed, so each
                // spot uses up the same amount of dice.
                int kind = dice.Next(4), seed = dice.Next(9999);
                if (kind == 0) s.AddUpright(x, y, 70, () => Tomb(pen, stone.Lighter(0.15f), Grave.Cross, seed), 1.3f);
                else if (kind == 1) s.AddUpright(x, y, 60, () => Bones(pen, seed), 1.2f);
                else if (kind == 2) s.AddUpright(x, y, 46, () => Urn(pen, Tone.FromRgb(0xa87a5a), Tone.FromRgb(0x5a6a4a)), 1.3f);
                else s.AddUpright(x, y, 50, () => Candles(pen, 0, 0, 1.4f));
            });
        }

        /// <summary>Three that have burnt down by different lengths.</summary>
        public static void Candles(Pen pen, float x, float y, float size) => pen.DrawAt(x, y, 0, size, size, () =>
        {
            // The glow goes first, so it lies behind the wax.
            pen.DrawGlow(0, -80, 130, Candle.WithAlpha(120));
            pen.DrawOutlined(() =>
            {
                foreach (var (cx, high) in new[] { (-30f, 44f), (30f, 58f), (0f, 84f) })
                    pen.FillShaded(Poly(5, cx - 13, 2, cx - 11, -high, cx + 11, -high, cx + 13, 2), Wax);
            }, Fine);
            // Repeats the list of candles above, since each flame sits at the top of its own
            // candle; change both together. Flames stay out of the outlined group, and lean by cx
            // * 0.01, which is -0.3, 0.3 and 0.
            foreach (var (cx, high) in new[] { (-30f, 44f), (30f, 58f), (0f, 84f) }) Flame(pen, cx, -high, 15, cx * 0.01f);
        });

        public void DrawLandmarks(Section s)
        {
            var (stone, pen) = (Tone.FromRgb(s.Area.Stone).Lighter(0.1f), s.Pen);
            switch (s.Kind)
            {
                case SectionKind.Start: Hall.Pair(s, -420, 20, 90, 330, () => Gargoyle(pen, stone, Candle), 1.35f); break;
                case SectionKind.End:
                    // The stairs run from -560 to -1420, and the candle pairs stand near the foot,
                    // the middle and the top.
                    Stairs(s, -1420, -560, Candle.WithAlpha(190));
                    foreach (float y in (float[])[-520, -960, -1400]) Hall.Pair(s, y, 40, 90, 260, () => Candles(pen, 0, 0, 2));
                    break;
                case SectionKind.Boss:
                    Castle.Medallion(s, Tone.FromRgb(s.Area.Road), Tone.FromRgb(0x6a5a4a));
                    // Has to follow the medallion, which would otherwise be painted over the mark.
                    pen.DrawAt(Section.Middle, Section.BossCenterY + 40,
                        () => SkullMark(pen, Rgb(0x5a4a3a, 0.4f), Tone.FromRgb(s.Area.Road).Base, 6.6f));
                    s.KeepClear(0, -1500, Section.Width, -330);
                    // Even places get a tomb, with i as its seed, and odd ones candles, so the two
                    // alternate around the ring.
                    s.PlaceAroundBoss(12, (i, x, y) => { if (i % 2 == 0) s.AddLandmark(x, y, 70, () => Tomb(pen, stone, Grave.Round, i), 1.8f, 270);
                    else s.AddLandmark(x, y, 60, () => Candles(pen, 0, 0, 2.2f), 1, 260); });
                    break;
            }
        }

        public void DrawLight(Section s)
        {
            // Darkening comes first, so the screened candle light is not dimmed by it.
            DarkenSides(s, Rgb(0xb09a88), 360);
            s.RepeatAlongRoad(Section.Height / 3, 51, (dice, y) =>
            {
                foreach (int side in (int[])[-1, 1])
                    DrawSoftLight(s.Canvas, Section.Middle + side * 620, y - 90, 300, 240, 0, Candle.WithAlpha(60), SKBlendMode.Screen);
            });
        }
    }
}
