/*
 * Paints a stone bridge seen from above, with forest and clouds beneath it and a parapet of posts
 * along both edges. DrawFloor depends on painting from the farthest layer to the nearest: forest,
 * clouds, shadow, parapet, paving. DrawRoadside sets the posts where the Section has room, and
 * DrawLandmarks picks flags, guards, lamps or towers by section.Kind. Positions beside the bridge
 * come from its edge at a given y, so they follow its curves.
 */
using static Art.Animals;
using static Art.BannersAndSigns;
using static Art.BarrelsAndCrates;
using static Art.Brushes;
using static Art.Buildings;
using static Art.FiresAndLanterns;
using static Art.Floors;
using static Art.LightAndShade;
using static Art.Plants;
using static Art.SceneryColors;
using static Art.Statues;

namespace Art;

/// <summary>The highlands: one long bridge high above the clouds.</summary>
sealed class HighlandsBridge : IScenery
{
    public void DrawFloor(Section section)
    {
        var deep = Tone.FromRgb(section.Area.Ground);
        var stone = Tone.FromRgb(section.Area.Stone);
        var road = Tone.FromRgb(section.Area.Road);
        // Mixing the leaves more than halfway towards the ground color makes the forest look
        // distant.
        var trees = Green(section.Area.Leaf).Tinted(deep.Base, 0.55f);

        section.Canvas.DrawColor(deep.Base);

        // The forest far below, and then the clouds above it.
        section.RepeatAlongRoad(spacing: 64, seed: 11, (random, y) =>
        {
            foreach (int side in Sides)
            {
                for (int i = 0; i < 2; i++)
                {
                    var treetop = Puff(
                        random,
                        Section.Middle + side * random.Between(490, 780),
                        y + random.Jitter(30),
                        random.Between(20, 40),
                        bumpCount: 8, heightScale: 0.7f);
                    var color = random.Pick(trees.Base, trees.Light, trees.Shade).WithAlpha(130);
                    section.Pen.Fill(treetop, color);
                }
            }
        });

        section.RepeatAlongRoad(spacing: 150, seed: 12, (random, y) =>
        {
            foreach (int side in Sides)
            {
                // This skips the cloud on one side only, about three times in ten; the other side
                // is still decided separately.
                if (random.Chance(0.3f)) continue;

                var cloud = Puff(
                    random,
                    Section.Middle + side * random.Between(560, 760),
                    y,
                    random.Between(60, 120),
                    bumpCount: 10, heightScale: 0.42f);
                // A bluish copy 10 lower goes first, so only its lower rim shows under the white
                // cloud as shading.
                section.Pen.Fill(cloud.Move(0, 10), Rgb(0xbcd8ea, 0.8f));
                section.Pen.Fill(cloud, Rgb(0xffffff, 0.88f));
            }
        });

        // The shadow is shifted by 30 and 60 and blurred, which lifts the bridge above the clouds.
        // It must come before the stone outlines.
        DrawBlurred(section.Pen, section.CreateRoad(inset: -60).Move(30, 60), Tone.Ink.WithAlpha(60), 24);
        // A negative inset widens the outline. Each fill is narrower than the one before and
        // leaves a rim of it visible: dark from 58 to 50 outside the edge, base to 44, light to 8,
        // then a dark groove up to the paving. Reordering the fills would hide the narrower ones.
        section.Pen.Fill(section.CreateRoad(inset: -58), stone.InShade(0.7f).Base);
        section.Pen.Fill(section.CreateRoad(inset: -50), stone.Base);
        section.Pen.Fill(section.CreateRoad(inset: -44), stone.Light);
        section.Pen.Fill(section.CreateRoad(inset: -8), stone.InShade(0.5f).Base);
        DrawInside(section.Pen, section.CreateRoad(inset: 4), () =>
        {
            DrawPaving(section, road, stoneHeight: 128, stoneWidth: 192);
            DrawBlurred(section.Pen, section.CreateRoad(inset: 200), road.Light.WithAlpha(60), 60);
        });

        section.RepeatAlongRoad(spacing: 64, seed: 13, (random, y) =>
        {
            foreach (int side in Sides)
            {
                // The joint runs from 8 to 46 outside the edge, which crosses the light top of the
                // parapet (8 to 44). A change to the insets above needs a change here too.
                var joint = Curve(section.GetEdge(side, y) + side * 8, y, section.GetEdge(side, y) + side * 46, y);
                section.Pen.DrawLine(joint, stone.Shade.WithAlpha(150), 4);
            }
        });
    }

    public void DrawRoadside(Section section)
    {
        var stone = Tone.FromRgb(section.Area.Stone);
        var leaf = Green(section.Area.Leaf);
        var pen = section.Pen;

        // The posts of the parapet. Some have snow, plants or birds on them.
        const float spacing = Section.Height / 6;
        section.RepeatAlongRoad(spacing, seed: 41, heightAbove: 260, heightBelow: 60, (random, y) =>
        {
            foreach (int side in Sides)
            {
                // Both numbers are drawn before the test for free space, so a blocked post on one
                // side does not change what the post on the other side gets.
                int kind = random.Next(6);
                int seed = random.Next(9999);
                float x = section.GetEdge(side, y) + side * 26;
                if (!section.IsFree(x, y, halfWidth: 60, height: 160)) continue;

                section.AddUpright(x, y, 34, () => DrawPost(pen, stone));
                // One post in six gets a bird and one in six a plant; kinds 2 to 5 stay bare.
                // Passing -side mirrors the birds on opposite sides.
                if (kind == 0)
                    section.AddUpright(x - side * 4, y + 2, 0, () => DrawSittingBird(pen, -side));
                else if (kind == 1)
                    section.AddUpright(x + side * 40, y + 40, 0, () => DrawBush(pen, leaf, seed, 0xfff0d0), 0.5f);
            }
        });
    }

    /// <summary>Draws a bird on top of a post.</summary>
    static void DrawSittingBird(Pen pen, int direction) =>
        pen.DrawAt(0, -150, degrees: 0, stretchX: direction * 0.8f, stretchY: 0.8f, () =>
            DrawBird(pen, Tone.FromRgb(0x5aa4dc), 0.25f));

    static void DrawPost(Pen pen, Tone stone) => pen.DrawThinlyOutlined(() =>
    {
        pen.FillShaded(Box(-32, -96, 32, 8, 6), stone);
        pen.FillShaded(Box(-40, -116, 40, -88, 8), stone.Lighter(0.12f));
        // The top of the ball is at -156, and DrawSittingBird puts its bird at -150, slightly sunk
        // into it. Moving the ball means moving the bird.
        pen.FillShaded(Circle(0, -134, 22), stone.Lighter(0.06f));
    });

    public void DrawLandmarks(Section section)
    {
        var stone = Tone.FromRgb(section.Area.Stone);
        var wood = Tone.FromRgb(section.Area.Wood);
        var pen = section.Pen;
        var blue = Tone.FromRgb(section.Area.Accent);
        var gold = Tone.FromRgb(0xd8b25c);

        // The three helpers differ in how far outside the edge they place things: flags 30, guards
        // 44 and lamps 16.
        void AddFlag(float y, int side) =>
            section.AddLandmark(
                section.GetEdge(side, y) + side * 30, y, 60,
                () => DrawBanner(pen, wood, blue, gold, 0.3f, () => DrawStarMark(pen, gold)),
                scale: 1.1f, height: 360);

        void AddGuard(float y, int side) =>
            section.AddLandmark(
                section.GetEdge(side, y) + side * 44, y, 70,
                () => DrawSuitOfArmor(pen, Tone.FromRgb(0xb4bccd, 0.5f), blue),
                scale: 1, height: 290);

        void AddLamp(float y, int side) =>
            AddLantern(section, section.GetEdge(side, y) + side * 16, y, side, Iron, Rgb(0xffd27a));

        // Loop4 and Loop5 are not among the usual sections of Area, so they are drawn only for an
        // area that lists them.
        switch (section.Kind)
        {
            case SectionKind.Loop0:
                AddFlag(-760, -1);
                AddFlag(-760, 1);
                break;
            case SectionKind.Loop1:
                AddLamp(-700, 1);
                AddLamp(-1120, -1);
                break;
            case SectionKind.Loop2:
                AddGuard(-900, -1);
                AddGuard(-900, 1);
                break;
            case SectionKind.Loop3:
                // Crate and barrel stand together on the right, so the flag of this section goes
                // on the left.
                section.AddLandmark(
                    section.GetRightEdge(-800) + 50, -800, 60, () => DrawCrate(pen, wood), scale: 1, height: 130);
                section.AddLandmark(
                    section.GetRightEdge(-860) + 10, -900, 60, () => DrawBarrel(pen, wood), scale: 1, height: 130);
                AddFlag(-1120, -1);
                break;
            case SectionKind.Loop4:
                Hall.DrawPair(
                    section, -860, distance: 110, halfWidth: 130, height: 480,
                    () => DrawTower(pen, stone, blue, gold),
                    scale: 0.95f);
                break;
            case SectionKind.Loop5:
                AddLamp(-640, -1);
                AddLamp(-640, 1);
                AddGuard(-1100, 1);
                break;
            case SectionKind.Start:
                Hall.DrawPair(
                    section, -420, distance: 100, halfWidth: 130, height: 480,
                    () => DrawTower(pen, stone, blue, gold),
                    scale: 1.1f);
                AddFlag(-900, -1);
                AddFlag(-900, 1);
                break;
            case SectionKind.End:
                DrawStairs(section, top: -1420, bottom: -560, Rgb(0xffffff, 0.8f));

                // One pair of towers stands at the foot of the stairs (-560) and one near their
                // top (-1400), framing the climb.
                foreach (float y in new float[] { -560, -1400 })
                {
                    Hall.DrawPair(section, y, distance: 100, halfWidth: 130, height: 480, () =>
                        DrawTower(pen, stone, blue, gold));
                }

                break;
            case SectionKind.Boss:
                DrawMedallion(section, Tone.FromRgb(section.Area.Road), blue);
                section.PlaceAroundBoss(12, (i, x, y) =>
                {
                    // Enlarged parapet posts at even numbers alternate with banners at odd ones.
                    if (i % 2 == 0)
                    {
                        section.AddLandmark(x, y, 60, () => DrawPost(pen, stone), scale: 1.8f, height: 300);
                    }
                    else
                    {
                        // The last argument grows with the number, 0.2 for i = 1 and 0.6 for i =
                        // 3, so that the banners do not all hang alike. They carry no star, unlike
                        // the flags beside the road.
                        section.AddLandmark(
                            x, y, 60, () => DrawBanner(pen, wood, blue, gold, i * 0.2f), scale: 1, height: 340);
                    }
                });

                break;
        }
    }

    public void DrawLight(Section section)
    {
        // The sunlight comes before the darkening, which therefore also tones down the beams near
        // the sides.
        DrawSunlight(section, Rgb(0xfff8e0, 0.4f));
        DarkenSides(section, Rgb(0xc8dcec), width: 220);
    }
}
