/*
 * Paints a stone bridge high above woods and clouds. The floor pass works from the bottom up:
 * depth, trees, clouds, the shadow of the bridge, then its stone and paving. The roadside pass
 * sets posts on the parapet that the floor has painted, so both must use the same distance from
 * the road edge. Landmarks are chosen by the kind of section through small local helpers that take
 * a y and a side, and read the edge at that y so that things follow the bends.
 */
namespace Art;

static partial class World
{
    /// <summary>One bridge from hill to hill, with clouds below. Please do not lean over.</summary>
    sealed class HighlandsBridge : IScenery
    {
        public void DrawFloor(Section s)
        {
            var (deep, stone, road) = (Tone.FromRgb(s.Area.Ground), Tone.FromRgb(s.Area.Stone), Tone.FromRgb(s.Area.Road));
            // Tinting the leaf colour towards the ground colour makes the trees sink into the
            // distance.
            var wood = Green(s.Area.Leaf).Tinted(deep.Base, 0.55f);
            s.Canvas.DrawColor(deep.Base);
            // the woods far down, then the clouds between them and us
            s.RepeatAlongRoad(64, 11, (dice, y) =>
            {
                foreach (int side in (int[])[-1, 1]) for (int i = 0; i < 2; i++)
                    s.Pen.Fill(Puff(dice, Section.Middle + side * dice.Between(490, 780), y + dice.Jitter(30), dice.Between(20, 40), 8,
                        0.7f), dice.Pick(wood.Base, wood.Light, wood.Shade).WithAlpha(130));
            });
            s.RepeatAlongRoad(150, 12, (dice, y) =>
            {
                foreach (int side in (int[])[-1, 1])
                {
                    // About three in ten clouds are left out. The test comes before the cloud
                    // draws its own numbers, so a gap uses up a single one.
                    if (dice.Chance(0.3f)) continue;
                    var cloud = Puff(dice, Section.Middle + side * dice.Between(560, 760), y, dice.Between(60, 120), 10, 0.42f);
                    // The same cloud 10 lower in blue; the white one on top leaves only a rim of
                    // it along the underside.
                    s.Pen.Fill(cloud.Move(0, 10), Rgb(0xbcd8ea, 0.8f));
                    s.Pen.Fill(cloud, Rgb(0xffffff, 0.88f));
                }
            });
            // Shifted 30 right and 60 down and drawn before the stone, so it shows on the clouds
            // beside the bridge.
            DrawBlurred(s.Pen, s.CreateRoad(-60).Move(30, 60), Tone.Ink.WithAlpha(60), 24);
            // Four fills, each smaller than the last, leave the parapet as rims: dark from 58 to
            // 50 outside the road, plain to 44, light to 8, then a deep shade down to the paving.
            // Another order would bury the narrow ones.
            s.Pen.Fill(s.CreateRoad(-58), stone.InShade(0.7f).Base);
            s.Pen.Fill(s.CreateRoad(-50), stone.Base);
            s.Pen.Fill(s.CreateRoad(-44), stone.Light);
            s.Pen.Fill(s.CreateRoad(-8), stone.InShade(0.5f).Base);
            DrawInside(s.Pen, s.CreateRoad(4), () => { Paving(s, road, 128, 192); DrawBlurred(s.Pen, s.CreateRoad(200), road.Light.WithAlpha(60), 60); });
            s.RepeatAlongRoad(64, 13, (dice, y) =>
            {
                // Joints between the parapet stones, from 8 to 46 outside the edge, which spans
                // the light rim.
                foreach (int side in (int[])[-1, 1])
                    s.Pen.DrawLine(Curve(s.GetEdge(side, y) + side * 8, y, s.GetEdge(side, y) + side * 46, y), stone.Shade.WithAlpha(150), 4);
            });
        }

        public void DrawRoadside(Section s)
        {
            var (stone, leaf, pen) = (Tone.FromRgb(s.Area.Stone), Green(s.Area.Leaf), s.Pen);
            // posts of the parapet, with whatever has settled there
            s.RepeatAlongRoad(Section.Height / 6, 41, (dice, y) =>
            {
                foreach (int side in (int[])[-1, 1])
                {
                    // Drawn before the test for a free spot, so a skipped post does not change
                    // what the next ones get.
                    int kind = dice.Next(6), seed = dice.Next(9999);
                    // 26 is the middle of the light rim, which lies between 8 and 44.
                    float x = s.GetEdge(side, y) + side * 26;
                    if (!s.IsFree(x, y, 60, 160)) continue;
                    s.AddUpright(x, y, 34, () => Post(pen, stone));
                    // One post in six has a bird and one in six a bush; the rest stay bare. The
                    // bird stands at -150, just under the top of the ball at -156, and its width
                    // is scaled by -side, so birds on the two sides mirror each other.
                    if (kind == 0)
                        s.AddUpright(x - side * 4, y + 2, 0,
                            () => pen.DrawAt(0, -150, 0, -side * 0.8f, 0.8f, () => Bird(pen, Tone.FromRgb(0x5aa4dc), 0.25f)));
                    else if (kind == 1) s.AddUpright(x + side * 40, y + 40, 0, () => Bush(pen, leaf, seed, 0xfff0d0), 0.5f);
                }
            }, 260, 60);
        }

        /// <summary>
        /// The parts overlap so that no gap opens between them: the slab reaches 8 down over the
        /// shaft, and the ball sinks 4 into the slab.
        /// </summary>
        public static void Post(Pen pen, Tone stone) => pen.DrawOutlined(() =>
        {
            pen.FillShaded(Box(-32, -96, 32, 8, 6), stone);
            pen.FillShaded(Box(-40, -116, 40, -88, 8), stone.Lighter(0.12f));
            pen.FillShaded(Circle(0, -134, 22), stone.Lighter(0.06f));
        }, Fine);

        public void DrawLandmarks(Section s)
        {
            var (stone, wood, pen) = (Tone.FromRgb(s.Area.Stone), Tone.FromRgb(s.Area.Wood), s.Pen);
            var (blue, gold) = (Tone.FromRgb(s.Area.Accent), Tone.FromRgb(0xd8b25c));
            void Flag(float y, int side) =>
                s.AddLandmark(s.GetEdge(side, y) + side * 30, y, 60,
                    () => Banner(pen, wood, blue, gold, 0.3f, () => pen.FillShaded(Star(0, 0, 5, 32, 15, 4), gold, 2.4f)), 1.1f, 360);
            void Guard(float y, int side) =>
                s.AddLandmark(s.GetEdge(side, y) + side * 44, y, 70, () => Armour(pen, Tone.FromRgb(0xb4bccd, 0.5f), blue), 1, 290);
            // Does by hand what the other helpers leave to AddLandmark, because it also passes a
            // flag that is true on the right side only.
            void Lamp(float y, int side)
            {
                float x = s.GetEdge(side, y) + side * 16;
                s.KeepLandmarkVisible(x, y, 70, 260);
                s.AddUpright(x, y, 30, () => Lantern(pen, Iron, Rgb(0xffd27a)), 1.1f, side > 0);
            }
            // A kind without a case gets no landmark. The pairs name both sides one by one, so a
            // single lamp or guard can stand alone.
            switch (s.Kind)
            {
                case SectionKind.Loop0: Flag(-760, -1); Flag(-760, 1); break;
                case SectionKind.Loop1: Lamp(-700, 1); Lamp(-1120, -1); break;
                case SectionKind.Loop2: Guard(-900, -1); Guard(-900, 1); break;
                case SectionKind.Loop3:
                    s.AddLandmark(s.GetRightEdge(-800) + 50, -800, 60, () => Crate(pen, wood), 1, 130);
                    s.AddLandmark(s.GetRightEdge(-860) + 10, -900, 60, () => Barrel(pen, wood), 1, 130);
                    Flag(-1120, -1);
                    break;
                case SectionKind.Loop4: Hall.Pair(s, -860, 110, 130, 480, () => Tower(pen, stone, blue, gold), 0.95f); break;
                case SectionKind.Loop5: Lamp(-640, -1); Lamp(-640, 1); Guard(-1100, 1); break;
                case SectionKind.Start:
                    Hall.Pair(s, -420, 100, 130, 480, () => Tower(pen, stone, blue, gold), 1.1f);
                    Flag(-900, -1);
                    Flag(-900, 1);
                    break;
                case SectionKind.End:
                    Stairs(s, -1420, -560, Rgb(0xffffff, 0.8f));
                    // A pair of towers near each end of the stairs, which run from -560 to -1420.
                    foreach (float y in (float[])[-560, -1400]) Hall.Pair(s, y, 100, 130, 480, () => Tower(pen, stone, blue, gold));
                    break;
                case SectionKind.Boss:
                    Castle.Medallion(s, Tone.FromRgb(s.Area.Road), blue);
                    // Posts on even places, banners on odd ones. i * 0.2 gives each banner its own
                    // value, 0.2 for the first and 0.6 for the next, where the other banners here
                    // use 0.3.
                    s.PlaceAroundBoss(12, (i, x, y) => { if (i % 2 == 0) s.AddLandmark(x, y, 60, () => Post(pen, stone), 1.8f, 300);
                    else s.AddLandmark(x, y, 60, () => Banner(pen, wood, blue, gold, i * 0.2f), 1, 340); });
                    break;
            }
        }

        public void DrawLight(Section s)
        {
            // Sunlight goes down before the sides are darkened, so patches near the border are
            // dimmed along with the ground.
            s.RepeatAlongRoad(410, 51,
                (dice, y) => DrawSoftLight(s.Canvas, dice.Between(200, 1300), y, dice.Between(260, 420), dice.Between(90, 150),
                    -24, Rgb(0xfff8e0, 0.4f), SKBlendMode.SoftLight));
            DarkenSides(s, Rgb(0xc8dcec), 220);
        }
    }
}
