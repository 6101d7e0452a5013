/*
 * Paints the road as a piano keyboard floating over clouds, with notes standing along both sides.
 * The keys are plain boxes laid from the edges read at y 0, so they run straight for the whole
 * section. Notes are handed to the section as callbacks, with colour, size and shape already
 * chosen. The kind of section is never read, and the light pass only brightens.
 */
namespace Art;

static partial class World
{
    /// <summary>Where the magic accordion leads: the road is a keyboard, and the weather hums along.</summary>
    sealed class Melody : IScenery
    {
        static readonly uint[] Candy = [0xf060b8, 0xffc92e, 0x4fc3f2, 0x8fd84a, 0xb45cf0];

        public void DrawFloor(Section s)
        {
            s.Canvas.DrawColor(Tone.FromRgb(s.Area.Ground).Base);
            s.RepeatAlongRoad(120, 11, (dice, y) =>
            {
                foreach (int side in (int[])[-1, 1])
                {
                    var cloud = Puff(dice, Section.Middle + side * dice.Between(520, 760), y, dice.Between(80, 140), 10, 0.5f);
                    s.Pen.Fill(cloud.Move(0, 12), Rgb(0xa8c8f0, 0.7f));
                    s.Pen.Fill(cloud, Rgb(0xffffff, 0.9f));
                }
            });
            // Read once, at y 0, and used for each key and for the shadow.
            var (left, right) = (s.GetLeftEdge(0), s.GetRightEdge(0));
            DrawBlurred(s.Pen, Box(left - 20, -Section.Height - 40, right + 40, 40).Move(20, 20), Tone.Ink.WithAlpha(70), 14);
            // Fourteen white keys are two rounds of the seven that the black keys count in, so the
            // pattern starts afresh where the section ends.
            const float key = Section.Height / 14;
            var (ivory, ebony) = (Tone.FromRgb(0xfff6e4), Tone.FromRgb(0x4a3f64));
            // One key too many at both ends, -1 below y 0 and 14 above the top, so no gap shows at
            // the border.
            for (int i = -1; i <= 14; i++)
            {
                var white = Box(left, -(i + 1) * key + 3, right, -i * key - 3, 14);
                s.Pen.Fill(white, ivory.Shade);
                // Ends 10 earlier on the right and 9 higher at the bottom than the shaded key
                // below it, which leaves a rim there as thickness.
                s.Pen.Fill(Box(left, -(i + 1) * key + 3, right - 10, -i * key - 12, 14), ivory.Base);
            }
            // Black keys lie over the line between two white ones. Leaving out 0 and 3 of each
            // seven keeps 1, 2 and 4, 5, 6: the groups of two and three on a real keyboard.
            for (int i = 0; i <= 14; i++)
                if (i % 7 is not (0 or 3))
                {
                    s.Pen.Fill(Box(left, -i * key - 40, left + 330, -i * key + 46, 12), ebony.Line);
                    s.Pen.Fill(Box(left, -i * key - 40, left + 320, -i * key + 32, 12), ebony.Base);
                    s.Pen.Fill(Box(left + 16, -i * key - 32, left + 300, -i * key - 20, 6), ebony.Light.WithAlpha(120));
                }
        }

        public void DrawRoadside(Section s) => s.RepeatAlongRoad(170, 41, (dice, y) =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                var (tone, size, twin) = (Tone.FromRgb(dice.Pick(Candy), 0.6f), dice.Between(0.9f, 1.5f), dice.Chance(0.4f));
                s.AddUpright(s.GetEdge(side, y) + side * dice.Between(90, 240), y, 40, () => Note(s.Pen, tone, twin), size);
            }
        }, 240, 60);

        static void Note(Pen pen, Tone tone, bool twin) => pen.DrawOutlined(() =>
        {
            pen.FillShaded(Box(18, -120, 30, -14, 5), tone);
            if (twin)
            {
                // The second note is the first moved by 74 and -14, stem and head alike; the beam
                // then joins both stems at a slant.
                pen.FillShaded(Box(92, -134, 104, -28, 5), tone);
                pen.FillShaded(Poly(4, 18, -122, 104, -138, 104, -112, 18, -96), tone);
                pen.FillShaded(Oval(82, -26, 25, 18, -18), tone);
            }
            else pen.FillShaded(Blob(26, -120, 60, -96, 64, -62, 50, -78, 26, -90), tone);
            pen.FillShaded(Oval(8, -12, 25, 18, -18), tone);
        }, Fine);

        /// <summary>
        /// No kind of section gets a landmark here.
        /// </summary>
        public void DrawLandmarks(Section s) { }

        public void DrawLight(Section s) =>
            s.RepeatAlongRoad(410, 51,
                (dice, y) => DrawSoftLight(s.Canvas, dice.Between(200, 1300), y, dice.Between(260, 420), dice.Between(90, 150),
                    -24, Rgb(0xfff0f8, 0.5f), SKBlendMode.SoftLight));
    }
}
