/*
 * Paints one road section as a mown meadow with a striped range down the middle, in separate
 * passes for floor, roadside, landmarks and light. The floor goes straight onto the pen, while
 * trees, fence and bales are handed to the section as callbacks with a position. Each callback
 * draws around its own origin, with the foot near y 0 and height going negative. The passes keep
 * nothing in the class, so whatever they share lives in the Section.
 */
namespace Art;

static partial class World
{
    /// <summary>A mown meadow with a fence around it, and straw for what misses.</summary>
    sealed class ArcheryRange : IScenery
    {
        static readonly Tone Hay = Tone.FromRgb(0xf0c85a);

        public void DrawFloor(Section s)
        {
            var (land, lawn) = (Green(s.Area.Ground), Green(s.Area.Road));
            Meadow(s, land);
            DrawInside(s.Pen, s.CreateRoad(), () =>
            {
                // Eight bands of 256 run from y 0 to -2048, the odd ones lighter; band 1 is -512
                // to -256. The boxes can span the full width because the road shape clips them.
                for (int i = 0; i < 8; i++)
                    s.Pen.Fill(Box(0, -(i + 1) * 256, Section.Width, -i * 256),
                        i % 2 == 0 ? lawn.Base : Tone.Mix(lawn.Base, lawn.Light, 0.35f));
            });
            s.Pen.DrawLine(s.CreateRoad(24), SKColors.White.WithAlpha(200), 8);
            Blades(s, land);
            s.RepeatAlongRoad(150, 31,
                (dice, y) => Flowers(s.Pen, dice, Section.Middle + dice.Pick(-1, 1) * dice.Between(520, 740), y,
                    dice.Pick(Rgb(0xfffaea), Rgb(0xffb8d4), Rgb(0xffe05a)), Rgb(0xe79a3a)));
        }

        public void DrawRoadside(Section s)
        {
            var (leaf, wood, pen) = (Green(s.Area.Leaf), Tone.FromRgb(s.Area.Wood), s.Pen);
            s.PlantRoadsides(230, 41, 170, 290, 400, (dice, x, y, side) =>
            {
                // Drawn here and not in the callback, so a tree keeps its look whenever the
                // callback runs.
                var (seed, crown) = (dice.Next(9999), dice.Pick(Crown.Round, Crown.Wide));
                s.AddUpright(x, y, 60, () => LeafTree(pen, leaf, wood, seed, crown), dice.Between(0.8f, 1));
            });
            s.RepeatAlongRoad(170, 42, (dice, y) => { foreach (int side in (int[])[-1, 1])
            {
                float x = s.GetEdge(side, y) + side * 46;
                // Post and rails are one upright, so a spot that is not free loses both.
                if (s.IsFree(x, y)) s.AddUpright(x, y, 24, () => Rail(pen, wood));
            } }, 120, 60);
        }

        /// <summary>
        /// The rails run 172 downwards against a post step of 170, so they end 2 past the start of
        /// the next post's rails. The post is filled last to cover their upper ends.
        /// </summary>
        static void Rail(Pen pen, Tone wood) => pen.DrawOutlined(() =>
        {
            foreach (float y in (float[])[-72, -40]) pen.FillShaded(Limb(0, y, 13, 0, y + 172, 13), wood.Lighter(0.15f), 2.6f);
            pen.FillShaded(Box(-13, -96, 13, 6, 5), wood);
        }, Fine);

        public static void Bale(Pen pen) => pen.DrawOutlined(() =>
        {
            pen.FillShaded(Box(-76, -86, 76, 6, 16).WithTufts(22, 5), Hay);
            foreach (float x in (float[])[-34, 34]) pen.FillShaded(Box(x - 6, -88, x + 6, 6), Tone.FromRgb(0xb0703a), 2.6f);
        }, Fine);

        public void DrawLandmarks(Section s)
        {
            var (wood, pen) = (Tone.FromRgb(s.Area.Wood), s.Pen);
            s.AddLandmark(190, -520, 80, () => Bale(pen), 1.1f, 120); s.AddLandmark(130, -600, 80, () => Bale(pen), 1, 110);
            s.AddLandmark(1360, -760, 80, () => Bale(pen), 1.1f, 120);
            s.AddLandmark(1370, -370, 190, () => Hut(pen, wood, Straw, 0x4a76b0), 1);
            Hall.Pair(s, -1640, 70, 60, 340, () => Banner(pen, wood, Tone.FromRgb(s.Area.Accent), Bone, 0.3f), 1.1f);
        }

        public void DrawLight(Section s) => DarkenSides(s, Rgb(0xcfdacb), 260);
    }
}
