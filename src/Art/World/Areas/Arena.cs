/*
 * Paints a sand floor between stone walls, with rows of spectators behind the edges and landmarks
 * that depend on the section kind. DrawFloor covers the canvas first and then layers stains,
 * streaks and walls over it. DrawRoadside creates spectators through AddSpectator, which places
 * them and leaves their look to DrawSpectator. The random generator of a spectator travels through
 * both methods, so the order of its draws decides the result.
 */
using static Art.BannersAndSigns;
using static Art.Brushes;
using static Art.FiresAndLanterns;
using static Art.LightAndShade;

namespace Art;

/// <summary>The arena: sand, banners and a crowd of spectators.</summary>
sealed class Arena : IScenery
{
    static readonly uint[] skins = [0x6fb845, 0x8a6ab0, 0xe0a878, 0x5aa4dc, 0xd0704a, 0xe8e0d0];

    public void DrawFloor(Section section)
    {
        var sand = Tone.FromRgb(section.Area.Road);
        var stone = Tone.FromRgb(section.Area.Stone);
        section.Canvas.DrawColor(sand.Base);
        section.RepeatAlongRoad(spacing: 90, seed: 11, (random, y) =>
        {
            for (int i = 0; i < 3; i++)
            {
                float x = random.Between(200, 1336);
                float halfWidth = random.Between(60, 170);
                float halfHeight = random.Between(14, 40);
                var color = random.Pick(sand.Light, sand.Shade).WithAlpha(46);
                DrawStain(section.Pen, random, x, y, halfWidth, halfHeight, color);
            }
        });

        section.RepeatAlongRoad(spacing: 130, seed: 32, (random, y) =>
        {
            // The streak is 110 long, so the limit of 200 on the right leaves at least 90 between
            // its end and the edge, against 60 on the left.
            float x = random.Between(section.GetLeftEdge(y) + 60, section.GetRightEdge(y) - 200);
            section.Pen.DrawLine(Curve(x, y, x + 50, y - 8, x + 110, y + 4), sand.Shade.WithAlpha(110), 5);
        });

        foreach (int side in Sides)
        {
            // The shadow straddles the edge, and the wall painted next covers its outer half,
            // leaving 20 on the sand. The strips then overlap on purpose: base color shows from 0
            // to 44, light from 44 to 62 and dark from there to 900.
            var shadow = section.CreateRoadsideStrip(side, -20, 20);
            DrawBlurred(section.Pen, shadow, Tone.Ink.WithAlpha(100), 10);
            section.Pen.Fill(section.CreateRoadsideStrip(side, 0, 900), stone.InShade(0.75f).Base);
            section.Pen.Fill(section.CreateRoadsideStrip(side, 0, 62), stone.Base);
            section.Pen.Fill(section.CreateRoadsideStrip(side, 44, 62), stone.Light);
        }
    }

    public void DrawRoadside(Section section)
    {
        section.RepeatAlongRoad(spacing: 64, seed: 41, heightAbove: 110, heightBelow: 60, (random, y) =>
        {
            foreach (int side in Sides)
            {
                for (int seat = 0; seat < 3; seat++)
                    AddSpectator(section, new SeededRandom(random.Next(99999)), y, side, seat);
            }
        });
    }

    static void AddSpectator(Section section, SeededRandom random, float y, int side, int seat)
    {
        // Seats 0, 1 and 2 lie 108, 186 and 264 outside the edge before jitter. The middle one
        // stands 26 lower, which staggers the rows.
        float x = section.GetEdge(side, y) + side * (108 + seat * 78 + random.Jitter(9));
        float footY = y + seat % 2 * 26;
        // The scale is drawn before AddUpright is entered, so DrawSpectator continues the
        // generator after jitter and scale. An extra draw here would change skins, clothes and
        // cheering.
        section.AddUpright(x, footY, 0, () => DrawSpectator(section.Pen, random), random.Between(0.82f, 1));
    }

    /// <summary>Draws a spectator, who may be cheering.</summary>
    static void DrawSpectator(Pen pen, SeededRandom random)
    {
        var skin = Tone.FromRgb(random.Pick(skins));
        var cloth = Tone.FromRgb(random.Pick(0xd9503au, 0x4a76b0u, 0xf2b632u, 0x7db545u, 0x9a5ac0u));
        // The picks are made outside DrawBody, so they stay the same if the body is drawn more
        // than once.
        bool isCheering = random.Chance(0.4f);
        pen.DrawOutlined(DrawBody, outline: 3.5f);

        void DrawBody()
        {
            if (isCheering)
            {
                // Raised arms come first so that the clothes painted next cover the shoulders.
                foreach (int side in Sides)
                    pen.FillShaded(Limb(side * 22, -20, 13, side * 34, -76, 12), skin, 2.4f);
            }

            pen.FillShaded(Blob(-34, 8, -28, -26, 0, -34, 28, -26, 34, 8), cloth, 2.4f);
            pen.FillShaded(Circle(0, -50, 25), skin, 2.4f);

            foreach (int side in Sides)
            {
                pen.Fill(Circle(side * 9, -54, 6), SKColors.White);
                pen.Fill(Circle(side * 9 + 1, -53, 3.4f), Tone.Ink);
            }

            if (isCheering)
                pen.Fill(Oval(0, -38, 8, 6), Tone.Ink);
            else
                pen.DrawLine(Curve(-7, -38, 0, -36, 7, -38), Tone.Ink, 3);
        }
    }

    public void DrawLandmarks(Section section)
    {
        var wood = Tone.FromRgb(section.Area.Wood);
        var pen = section.Pen;
        var red = Tone.FromRgb(section.Area.Accent);
        var gold = Tone.FromRgb(0xf2b632);

        void AddBanners(float y) =>
            Hall.DrawPair(
                section, y, distance: 30, halfWidth: 60, height: 340,
                () => DrawBanner(pen, wood, red, gold, 0.3f, () => DrawStarMark(pen, gold)),
                scale: 1.1f);

        // Other kinds get no landmarks. Event0 and Event1 are not among the usual sections of
        // Area, so they appear only if the area lists them in ExtraSections or OnlySections.
        switch (section.Kind)
        {
            case SectionKind.Loop0:
                AddBanners(-560);
                AddBanners(-1300);
                break;
            case SectionKind.Event0:
                Hall.DrawPair(
                    section, -900, distance: 30, halfWidth: 60, height: 240,
                    () => DrawShield(pen, red, gold),
                    scale: 1.2f);
                break;
            case SectionKind.Event1:
                AddBanners(-900);
                Hall.DrawPair(
                    section, -420, distance: 20, halfWidth: 40, height: 260,
                    () => DrawTorch(pen, wood, 0.4f),
                    scale: 1.2f);
                break;
        }
    }

    public void DrawLight(Section section) => DarkenSides(section, Rgb(0xd8c0b8), width: 300);
}
