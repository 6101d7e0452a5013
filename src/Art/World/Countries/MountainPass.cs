/*
 * Paints a stony trail through thin grass, with terraces, snowy cliffs and firs at the sides. The
 * roadside pass plants in three layers, from cliffs through trees to rocks and bushes, each with
 * its own spacing and distance. Landmarks follow the kind of section and are built from cairns and
 * banners, with a pond, a crossing or a boss ring where the case asks for it. Cliff and snow cap
 * are separate drawings that only fit if they get the same measures.
 */
namespace Art;

static partial class World
{
    /// <summary>Thin air, thin grass, and a path that somebody has marked with little towers of stones.</summary>
    sealed class MountainPass : IScenery
    {
        static readonly Tone Slate = Tone.FromRgb(0x9aa0a8);

        public void DrawFloor(Section s)
        {
            var (land, road) = (Green(s.Area.Ground), Tone.FromRgb(s.Area.Road));
            Meadow(s, land, 0.6f);
            Trail(s, land, road);
            // Three pebbles a step, kept 50 inside the edges. They come after the trail, which
            // would cover them, and before the fringe.
            s.RepeatAlongRoad(190, 32, (dice, y) =>
            {
                for (int i = 0; i < 3; i++)
                    Pebble(s.Pen, dice, dice.Between(s.GetLeftEdge(y) + 50, s.GetRightEdge(y) - 50), y + dice.Jitter(80), dice.Between(7, 16), road);
            });
            Fringe(s, land);
            Blades(s, land);
            Terraces(s, 210, Slate, land, 60, 110);
        }

        public void DrawRoadside(Section s)
        {
            var (leaf, wood, stone, pen) = (Green(s.Area.Leaf), Tone.FromRgb(s.Area.Wood), Tone.FromRgb(s.Area.Stone), s.Pen);
            s.PlantRoadsides(300, 40, 130, 210, 340, (dice, x, y, side) =>
            {
                var (seed, half, high) = (dice.Next(9999), dice.Between(110, 170), dice.Between(170, 300));
                // The cap must come second and with the same half and high. For 140 and 200 it
                // spans x -70 to 70, peaks at -222 and hangs down to about -150.
                s.AddUpright(x + side * 60, y, half, () => { Cliff(pen, stone, half, high, seed, stone); Cap(pen, half, high); });
            });
            s.PlantRoadsides(150, 41, 40, 260, 380, (dice, x, y, side) =>
            {
                var (seed, snow) = (dice.Next(9999), dice.Chance(0.3f));
                // Nearly half of the spots stay empty. Seed and snow are drawn before that is
                // decided, so they are used up either way.
                if (dice.Chance(0.55f)) s.AddUpright(x, y, 56, () => Fir(pen, leaf, wood, seed, snow), dice.Between(0.6f, 0.85f));
            });
            s.PlantRoadsides(110, 42, 16, 150, 120, (dice, x, y, side) =>
            {
                var (seed, kind) = (dice.Next(9999), dice.Next(9));
                // Out of nine, 0 to 4 give a rock and 5 or 6 a bush; 7 and 8 leave the spot bare.
                if (kind < 5) s.AddUpright(x, y, 46, () => Rock(pen, stone, 46, seed, leaf.Base), dice.Between(0.6f, 1.3f));
                else if (kind < 7) s.AddUpright(x, y, 60, () => Bush(pen, leaf, seed, 0xb07ae0), dice.Between(0.5f, 0.8f));
            });
        }

        /// <summary>The snow that stays all summer.</summary>
        static void Cap(Pen pen, float half, float high) =>
            pen.DrawOutlined(() => pen.FillShaded(Blob(-half * 0.5f, -high + 30, -half * 0.42f, -high - 8, 0, -high - 22, half * 0.42f,
                -high - 8, half * 0.5f, -high + 26, half * 0.2f, -high + 44,
            0, -high + 26, -half * 0.24f, -high + 50), Snow, 2.6f), 3);

        public static void Cairn(Pen pen, Tone stone) => pen.DrawOutlined(() =>
        {
            // Foot of the next stone, moving up from 0 to -37.6 after the first and to about -139
            // after the last.
            float y = 0;
            foreach (var (half, high) in new[] { (62f, 40f), (48f, 34f), (38f, 32f), (24f, 24f), (14f, 18f) })
            {
                // Each oval is 0.62 of high above and below its centre but the pile climbs only
                // 0.94 of it, so stones overlap. The remainder of a negative y is zero or
                // negative, so every stone shifts left by its own amount: 6.2 for the first, about
                // 12.5 for the second. Higher stones come out lighter.
                pen.FillShaded(Oval(half * 0.1f * (y % 3 - 1), y - high * 0.5f, half, high * 0.62f), stone.Lighter(-y * 0.001f));
                y -= high * 0.94f;
            }
        }, Fine);

        public void DrawLandmarks(Section s)
        {
            var (wood, stone, pen, accent) = (Tone.FromRgb(s.Area.Wood), Tone.FromRgb(s.Area.Stone), s.Pen, s.Area.Accent);
            // Heap and Pole take a plain x, so where the road bends the caller has to work it out
            // from the edge, as the start and end sections do.
            void Heap(float x, float y, float size = 1.3f) => s.AddLandmark(x, y, 70, () => Cairn(pen, stone), size, 220);
            void Pole(float x, float y) => s.AddLandmark(x, y, 50, () => Banner(pen, wood, Tone.FromRgb(accent), Bone, 0.3f), 1.05f, 350);
            switch (s.Kind)
            {
                case SectionKind.Loop0: Heap(210, -720); s.AddLandmark(1330, -1060, 70, () => Sign(pen, wood, accent), 1.1f, 210); break;
                case SectionKind.Loop1: s.AddLandmark(1360, -700, 90, () => Campfire(pen, 0.2f), 1.1f, 130); Pole(200, -1100); break;
                case SectionKind.Loop2:
                    Heap(1340, -680);
                    Heap(1250, -600, 0.9f);
                    s.AddLandmark(190, -1080, 190, () => Hut(pen, wood, Straw, 0x4a76b0), 0.95f, 330);
                    break;
                case SectionKind.Loop3: Pole(1340, -760); Pole(1340, -1060); s.AddLandmark(200, -640, 60, () => Bones(pen, 6), 1.2f, 120); break;
                case SectionKind.Loop4:
                    // The fixed seed gives the pond the same shape each time.
                    Water(s, Dab(new SeededRandom(8), 190, -900, 150, 110), 26, Slate, Tone.FromRgb(0x6ac4e0, 0.5f), 4);
                    // Follows the pond: it reaches 130 above and below its centre and 170 to the
                    // right, 20 more than the sizes given to Dab, and goes to the border on the
                    // left. Move both together.
                    s.KeepClear(0, -1030, 360, -770);
                    Heap(1350, -1080);
                    break;
                case SectionKind.Loop5:
                    s.AddLandmark(1360, -660, 80, () => Totem(pen, wood, accent, 12), 1.1f, 400);
                    s.AddLandmark(190, -1040, 70, () => MineCart(pen, stone, 3), 1.1f, 170);
                    break;
                case SectionKind.Start:
                    foreach (int side in (int[])[-1, 1])
                    {
                        // The edge is read at the same y the cairn is placed at, so both sides
                        // keep 70 from the road.
                        Heap(s.GetEdge(side, -420) + side * 70, -420, 1.7f);
                        Pole(s.GetEdge(side, -840) + side * 60, -840);
                    }
                    break;
                case SectionKind.End:
                    Crossing(s, Slate, Tone.FromRgb(0x6ac4e0, 0.5f), Tone.FromRgb(0xb09070), 80);
                    foreach (int side in (int[])[-1, 1]) Pole(s.GetEdge(side, -650) + side * 40, -650);
                    break;
                case SectionKind.Boss:
                    // The boss place is marked by a rough ring in the road's shade, a line and not
                    // a fill, so the ground stays visible inside.
                    pen.DrawLine(Dab(new SeededRandom(2), Section.Middle, Section.BossCenterY, 450, 340, 20, 0.03f),
                        Tone.FromRgb(s.Area.Road).Shade.WithAlpha(110), 20);
                    // Cairns and rocks take turns around the ring, and i is also the seed of the
                    // rock, so the rocks differ from each other but not from one drawing to the
                    // next.
                    s.PlaceAroundBoss(12, (i, x, y) => { if (i % 2 == 0) s.AddLandmark(x, y, 80, () => Cairn(pen, stone), 1.7f, 280);
                    else s.AddLandmark(x, y, 70, () => Rock(pen, stone, 76, i), 1.4f, 150); });
                    break;
            }
        }

        public void DrawLight(Section s)
        {
            // Light patches come first and the darkening last, so those near the sides are toned
            // down with the rest.
            s.RepeatAlongRoad(410, 51,
                (dice, y) => DrawSoftLight(s.Canvas, dice.Between(200, 1300), y, dice.Between(240, 420), dice.Between(90, 150),
                    -24, Rgb(0xffffff, 0.4f), SKBlendMode.SoftLight));
            DarkenSides(s, Rgb(0xc4cedc), 260);
        }
    }
}
